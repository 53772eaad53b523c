import { leftToRight, RIGHT_TO_LEFT_MARK } from "@/lib/i18n/bidi";
import { useI18n } from "@/lib/i18n/i18n-provider";

/** Writes temperatures in the figures that the user reads. */
export function useDegrees() {
  const { dig, isRTL, numeralSystem } = useI18n();
  const isPlain = !isRTL && numeralSystem === "western";
  const degrees = (value: number) => (isPlain ? `${value}°` : leftToRight(`${dig(value)}°`));
  const range = (max: number, min: number) => `${isRTL ? RIGHT_TO_LEFT_MARK : ""}${degrees(max)} / ${degrees(min)}`;
  return { degrees, range };
}
