import { getItem, setItem } from "@/platform/store";

export const ADVICE_ANIMATION_KEY = "@advice_animation_enabled";
export const ADVICE_WIDGET_KEY = "@widget_notification_enabled";

/** For `useStored` too: on until it is switched off. */
export const parseFlag = (text: string | null) => text === null || text === "true";

export const saveAnimationEnabled = (enabled: boolean) => setItem(ADVICE_ANIMATION_KEY, String(enabled));
/** Whether the newest advice stands in the phone's list of notifications. */
export const loadWidgetEnabled = () => getItem(ADVICE_WIDGET_KEY).then(parseFlag, () => true);
export const saveWidgetEnabled = (enabled: boolean) => setItem(ADVICE_WIDGET_KEY, String(enabled));
