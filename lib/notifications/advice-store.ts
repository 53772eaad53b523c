import { getUserInfo } from "@/lib/session/session-store";
import { belongsTo } from "@/lib/store/own-records";
import { readList, updateList } from "@/lib/store/records";
import { getItem, setItem } from "@/platform/store";

/** A piece of advice that the user wants to keep. */
export type FavoriteAdvice = {
  id: string;
  title: string;
  content: string;
  icon: string;
  /** The day of saving in UTC, "YYYY-MM-DD". */
  date: string;
};

export const ADVICE_FAVORITES_KEY = "@advice_favorites";
export const ADVICE_ANIMATION_KEY = "@advice_animation_enabled";
export const ADVICE_WIDGET_KEY = "@widget_notification_enabled";

/** What one parent keeps, the other doesn't find, though both use this phone. */
export type KeptAdvice = FavoriteAdvice & { accountId?: number };

async function changeFavorites(change: (list: KeptAdvice[], accountId?: number) => KeptAdvice[]) {
  const user = await getUserInfo();
  const list = await updateList<KeptAdvice>(ADVICE_FAVORITES_KEY, (list) => [
    ...change(list.filter(belongsTo(user?.id)), user?.id),
    ...list.filter((advice) => !belongsTo(user?.id)(advice)),
  ]);
  return list.filter(belongsTo(user?.id));
}

/** Newest first. */
export async function loadFavorites(): Promise<FavoriteAdvice[]> {
  const user = await getUserInfo();
  return (await readList<KeptAdvice>(ADVICE_FAVORITES_KEY)).filter(belongsTo(user?.id));
}

/** Gives the new list. */
export const addFavorite = (advice: FavoriteAdvice): Promise<FavoriteAdvice[]> =>
  changeFavorites((list, accountId) =>
    list.some(({ id }) => id === advice.id) ? list : [{ ...advice, accountId }, ...list],
  );

/** Gives the new list. */
export const removeFavorite = (id: string): Promise<FavoriteAdvice[]> =>
  changeFavorites((list) => list.filter((advice) => advice.id !== id));

/** For `useStored` too: on until it is switched off. */
export const parseFlag = (text: string | null) => text === null || text === "true";

const loadFlag = (key: string) => getItem(key).then(parseFlag, () => true);

export const loadAnimationEnabled = () => loadFlag(ADVICE_ANIMATION_KEY);
export const saveAnimationEnabled = (enabled: boolean) => setItem(ADVICE_ANIMATION_KEY, String(enabled));
/** Whether the newest advice stands in the phone's list of notifications. */
export const loadWidgetEnabled = () => loadFlag(ADVICE_WIDGET_KEY);
export const saveWidgetEnabled = (enabled: boolean) => setItem(ADVICE_WIDGET_KEY, String(enabled));

/** A plain text, and under a key of its own the account that it belongs to: nobody else on the phone may read it. */
function personalText(key: string) {
  const ownerKey = `${key}_owner`;
  return {
    async save(text: string) {
      const user = await getUserInfo();
      // Until the new owner is known, the text belongs to nobody.
      await setItem(ownerKey, "");
      await setItem(key, text);
      await setItem(ownerKey, String(user?.id ?? ""));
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
export const saveLastSpouseTip = (tip: string) => spouseTip.save(tip).catch(() => {});
export const loadLastSpouseTip = spouseTip.load;
