import { getUserInfo } from "@/lib/session/session-store";
import { getItem, setItem } from "@/platform/store";

export const ADVICE_ANIMATION_KEY = "@advice_animation_enabled";
export const ADVICE_WIDGET_KEY = "@widget_notification_enabled";

/** For `useStored` too: on until it is switched off. */
export const parseFlag = (text: string | null) => text === null || text === "true";

export const saveAnimationEnabled = (enabled: boolean) => setItem(ADVICE_ANIMATION_KEY, String(enabled));
/** Whether the newest advice stands in the phone's list of notifications. */
export const loadWidgetEnabled = () => getItem(ADVICE_WIDGET_KEY).then(parseFlag, () => true);
export const saveWidgetEnabled = (enabled: boolean) => setItem(ADVICE_WIDGET_KEY, String(enabled));

/** A plain text, and under a key of its own the account that it belongs to: nobody else on the phone may read it. */
function personalText(key: "@last_advice_title" | "@last_spouse_tip") {
  const ownerKey = `${key}_owner` as const;
  return {
    async save(text: string, accountId: number | undefined) {
      // Until the new owner is known, the text belongs to nobody.
      await setItem(ownerKey, "");
      await setItem(key, text);
      await setItem(ownerKey, String(accountId ?? ""));
    },
    async load(): Promise<string | null> {
      try {
        const user = await getUserInfo();
        return user && (await getItem(ownerKey)) === String(user.id) ? await getItem(key) : null;
      } catch {
        return null;
      }
    },
  };
}

const adviceTitle = personalText("@last_advice_title");
const spouseTip = personalText("@last_spouse_tip");

/** The title of the newest personal advice, which the daily reminder shows. */
export const saveLastAdviceTitle = adviceTitle.save;
export const loadLastAdviceTitle = adviceTitle.load;

/** The newest tip for the marriage, which the evening's reminder shows. Never fails. */
export const saveLastSpouseTip = (tip: string, accountId: number) => spouseTip.save(tip, accountId).catch(() => {});
export const loadLastSpouseTip = spouseTip.load;
