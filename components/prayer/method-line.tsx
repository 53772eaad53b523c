import { Hint } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { CalcMethod } from "@/lib/prayer/methods";

/** How the times are reckoned, in the terms that people compare time tables by. */
export function MethodLine({ method }: { method: CalcMethod }) {
  const { t } = useTexts();
  const isha = method.ishaMinutes ? `${method.ishaMinutes}m` : `${method.ishaAngle}°`;
  const school = method.asrFactor === 1 ? "Shafi'i" : "Hanafi";
  return (
    <Hint align="center">
      {t("prayer.method")}: {method.name} — Fajr: {method.fajrAngle}° | Isha: {isha} | Asr: {school}
    </Hint>
  );
}
