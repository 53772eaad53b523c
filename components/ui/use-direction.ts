import { createContext, useContext } from "react";
import { Platform } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";

/** Whether a part of a screen runs from the right, where its own letters decide that: see `DirectionOf`. */
export const OwnDirection = createContext<boolean | undefined>(undefined);

/** The reading direction. Layouts have it from `DirectedView`; texts, places and arrows take their side from here. */
export function useDirection() {
  const texts = useTexts();
  const own = useContext(OwnDirection);
  const isRTL = own ?? texts.isRTL;
  return {
    isRTL,
    direction: isRTL ? ("rtl" as const) : ("ltr" as const),
    start: isRTL ? ("right" as const) : ("left" as const),
    end: isRTL ? ("left" as const) : ("right" as const),
    /** Undefined where each text's first letter decides. */
    writing: own === undefined ? undefined : own ? ("rtl" as const) : ("ltr" as const),
  };
}

/** For whatever aligns its letters by itself: Android would take left for right in a layout that runs from the right. */
export const OWN_SIDES = Platform.OS === "android" && ({ direction: "ltr" } as const);
