import { useTexts } from "@/lib/i18n/use-texts";

/** On which day a time falls that isn't the one shown; null for that one. */
export function useDayOffsetLabel(dayOffset: number): string | null {
  const { tx } = useTexts();
  if (dayOffset === 0) return null;
  return dayOffset > 0
    ? tx("+ volgende dag", "+ next day", "+ اليوم التالي")
    : tx("− vorige dag", "− previous day", "− اليوم السابق");
}
