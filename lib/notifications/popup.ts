import type { GlyphName } from "@/constants/glyphs";
import { MINUTE_MS } from "@/constants/time";
import { RECOMMENDED } from "@/data/rulings";
import { createSharedState } from "@/lib/store/shared-state";
import type { NotificationData, ShownNotification } from "@/platform/notifications";
import { kindOf } from "./kinds";

/** A notification as a card in the middle of the screen. */
export type PopupNotification = {
  id: string;
  title: string;
  body: string;
  /** One of ours, or whatever the notification says. */
  ruling: string;
  icon?: GlyphName;
  /** The route that belongs to it; the card itself leads nowhere. */
  deepLink?: string;
  /** Whether it can come back later. */
  followUpEnabled: boolean;
  /** It rests once a woman is excused from prayer, also when it waits already. */
  callsToPrayer?: boolean;
  /** The moment from which it has nothing to say any more. */
  until: number;
};

export type Popup = { notification: PopupNotification; isFollowUp: boolean };

const BETWEEN_POPUPS_MS = 500;
const FIRST_WAIT_MS = 10 * MINUTE_MS;
const NEXT_WAIT_MS = 15 * MINUTE_MS;

/** The card on the screen, if one is. The others wait for their turn. */
export const currentPopup = createSharedState<Popup | null>(null);

let queue: Popup[] = [];
const followUps = new Set<ReturnType<typeof setTimeout>>();
let newestFollowUp: ReturnType<typeof setTimeout> | undefined;

export function showNotification(notification: PopupNotification, isFollowUp = false) {
  const popup = { notification, isFollowUp };
  const current = currentPopup.get();
  // Whoever taps what has just come up as a card needs no second one.
  if ([current, ...queue].some((other) => other?.notification.id === notification.id)) return;
  if (current) queue.push(popup);
  else currentPopup.set(popup);
}

export function dismissCurrent() {
  currentPopup.set(null);
  setTimeout(() => {
    queue = queue.filter(({ notification }) => notification.until > Date.now());
    const next = queue.shift();
    if (next) showNotification(next.notification, next.isFollowUp);
  }, BETWEEN_POPUPS_MS);
}

/** The user does what the card asks, so it needn't come back. */
export function handleDoNow() {
  clearTimeout(newestFollowUp);
  dismissCurrent();
}

/** Whoever wants to be reminded is: of a prayer while there is still time for it, of all else also on the next day. */
export function handleRemindLater({ notification, isFollowUp }: Popup) {
  dismissCurrent();
  const { followUpEnabled, callsToPrayer, until } = notification;
  if (!followUpEnabled) return;
  const wait = isFollowUp ? NEXT_WAIT_MS : FIRST_WAIT_MS;
  const left = callsToPrayer ? until - Date.now() : Number.POSITIVE_INFINITY;
  const timer = setTimeout(
    () => {
      followUps.delete(timer);
      showNotification(callsToPrayer ? notification : { ...notification, until: endOfDay(new Date()) }, true);
    },
    left > wait ? wait : left / 2,
  );
  followUps.add(timer);
  newestFollowUp = timer;
}

/** For a sign-out: the cards that still wait were meant for the former user. */
export function clearPopups() {
  queue = [];
  for (const timer of followUps) clearTimeout(timer);
  followUps.clear();
  currentPopup.set(null);
}

const endOfDay = (time: Date) => new Date(time).setHours(24, 0, 0, 0);

/** A call to prayer holds while that prayer can be prayed, all else on the day on which it came. */
export function holdsUntil(data: NotificationData | null, came = new Date()): number {
  if (kindOf(data).callsToPrayer && typeof data?.until === "number") return data.until;
  return endOfDay(came);
}

export const popupOf = ({ id, title, body, data }: ShownNotification): PopupNotification => ({
  id,
  title,
  body,
  // What the card says when that differs.
  ...(data?.card as Partial<PopupNotification> | undefined),
  ruling: textOf(data?.ruling) ?? RECOMMENDED,
  icon: textOf(data?.icon) as GlyphName | undefined,
  deepLink: textOf(data?.url),
  followUpEnabled: true,
  callsToPrayer: kindOf(data).callsToPrayer,
  until: holdsUntil(data),
});

const textOf = (value: unknown) => (typeof value === "string" && value ? value : undefined);
