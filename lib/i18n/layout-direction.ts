import { type Language, tx } from "./tx";

export type DirectionControl = {
  getConstants: () => { isRTL: boolean };
  allowRTL: (allow: boolean) => void;
  forceRTL: (force: boolean) => void;
  /** A browser lacks it. */
  swapLeftAndRightInRTL?: (swap: boolean) => void;
};

/**
 * Screens mirror themselves in Arabic, so the platform must not mirror them again.
 * Tells whether it still does: the switch takes effect from the next start on.
 */
export function disableNativeRTL(control: DirectionControl): boolean {
  const { isRTL } = control.getConstants();
  control.allowRTL(false);
  control.forceRTL(false);
  // With the root running from the left, Android would take all that runs from the right for changed, at every change.
  control.swapLeftAndRightInRTL?.(false);
  return isRTL;
}

export function rtlRestartNotice(language: Language, wasRTL: boolean): { title: string; body: string } | null {
  if (!wasRTL) return null;
  return {
    title: tx(language, "Herstart vereist", "Restart required", "أعد تشغيل التطبيق"),
    body: tx(
      language,
      "Sluit de app en open hem opnieuw om de lay-outrichting volledig te wijzigen.",
      "Close and reopen the app to finish switching the layout direction.",
      "أغلق التطبيق وافتحه من جديد ليكتمل تغيير اتجاه الشاشة.",
    ),
  };
}
