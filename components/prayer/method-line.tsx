import { Text } from "@/components/ui/text";
import { useI18n } from "@/lib/i18n/i18n-provider";
import type { CalcMethod } from "@/lib/prayer/methods";

/** How the times are reckoned, in the terms that people compare time tables by. */
export function MethodLine({ method }: { method: CalcMethod }) {
  const { t } = useI18n();
  const isha = method.ishaMinutes ? `${method.ishaMinutes}m` : `${method.ishaAngle}°`;
  const school = method.asrFactor === 1 ? "Shafi'i" : "Hanafi";
  return (
    <Text size="small" tone="muted" align="center">
      {t("prayer.method")}: {method.name} — Fajr: {method.fajrAngle}° | Isha: {isha} | Asr: {school}
    </Text>
  );
}
