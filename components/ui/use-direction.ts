import { createContext, useContext } from "react";
import { useTexts } from "@/lib/i18n/use-texts";

/** Whether a part of a screen runs from the right, where its own letters decide that: see `DirectionOf`. */
export const OwnDirection = createContext<boolean | undefined>(undefined);

/** The reading direction as style values: the platform never mirrors a layout, so each row and text does. */
export function useDirection() {
  const texts = useTexts();
  const own = useContext(OwnDirection);
  const isRTL = own ?? texts.isRTL;
  return {
    isRTL,
    row: isRTL ? ("row-reverse" as const) : ("row" as const),
    start: isRTL ? ("right" as const) : ("left" as const),
    end: isRTL ? ("left" as const) : ("right" as const),
    /** Undefined where each text's first letter decides. */
    writing: own === undefined ? undefined : own ? ("rtl" as const) : ("ltr" as const),
  };
}
