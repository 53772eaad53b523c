import { useTexts } from "@/lib/i18n/use-texts";

/** The reading direction as style values: the platform never mirrors a layout, so each row and text does. */
export function useDirection() {
  const { isRTL } = useTexts();
  return {
    isRTL,
    row: isRTL ? ("row-reverse" as const) : ("row" as const),
    start: isRTL ? ("right" as const) : ("left" as const),
    end: isRTL ? ("left" as const) : ("right" as const),
  };
}
