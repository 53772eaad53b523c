import { useI18n } from "@/lib/i18n/i18n-provider";

/** Keeps the minus before its number when the text around it runs from right to left. */
const LEFT_TO_RIGHT_MARK = "\u200e";

/** Writes temperatures in the figures that the user reads. */
export function useDegrees() {
  const { dig } = useI18n();
  const degrees = (value: number) => `${value < 0 ? LEFT_TO_RIGHT_MARK : ""}${dig(value)}°`;
  return { degrees, range: (max: number, min: number) => `${degrees(max)} / ${degrees(min)}` };
}
