import { updateOwn } from "@/lib/store/own-data";
import { getItem, setItem } from "@/platform/store";

export const ADVICE_ANIMATION_KEY = "@advice_animation_enabled";
export const ADVICE_WIDGET_KEY = "@widget_notification_enabled";

/** For `useStored` too: on until it is switched off. */
export const parseFlag = (text: string | null) => text === null || text === "true";

export const saveAnimationEnabled = (enabled: boolean) => setItem(ADVICE_ANIMATION_KEY, String(enabled));
/** Whether the newest advice stands in the phone's list of notifications. */
export const loadWidgetEnabled = () => getItem(ADVICE_WIDGET_KEY).then(parseFlag, () => true);
export const saveWidgetEnabled = (enabled: boolean) => setItem(ADVICE_WIDGET_KEY, String(enabled));

/** A plain text of one account, which may have left the phone by the time of the answer that brings it. */
const personalText = (key: "@last_advice_title" | "@last_spouse_tip") => ({
  save: (text: string, accountId = 0) => updateOwn(accountId, key, () => text),
  load: () => getItem(key).catch(() => null),
});

const adviceTitle = personalText("@last_advice_title");
const spouseTip = personalText("@last_spouse_tip");

/** The title of the newest personal advice, which the daily reminder shows. */
export const saveLastAdviceTitle = adviceTitle.save;
export const loadLastAdviceTitle = adviceTitle.load;

/** The newest tip for the marriage, which the evening's reminder shows. Never fails. */
export const saveLastSpouseTip = (tip: string, accountId: number) => spouseTip.save(tip, accountId).catch(() => {});
export const loadLastSpouseTip = spouseTip.load;
