import { useEffect, useEffectEvent } from "react";
import { onBackButton } from "@/platform/back-button";

/**
 * What the phone's back button does while something is open on a screen; what opened last goes first. It stays on that
 * screen: a browser that is on its way back would lose its place.
 */
export function useOwnBack(isOpen: boolean, goBack: () => void) {
  const press = useEffectEvent(goBack);
  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      press();
      return true;
    });
  }, [isOpen]);
}
