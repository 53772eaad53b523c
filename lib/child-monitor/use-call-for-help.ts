import { useEffect, useEffectEvent } from "react";
import { DAY_MS, MINUTE_MS } from "@/constants/time";
import { useAuth } from "@/lib/auth/auth-provider";
import { isCallForHelp } from "@/lib/child-mode/call-for-help";
import { FAMILY_CHAT_LIMIT } from "@/lib/child-mode/family-chat";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { isRecord, parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { updateItem } from "@/platform/store";

/** When the newest call for help was sent that asks nothing of this user any more, and the newest of all. */
type Note = { settled: number; newest: number };

/** By child account. */
type Notes = Record<string, Note>;

const seenCallsKey = (accountId: number) => `@seen_calls_${accountId}` as const;

function parseNotes(text: string | null): Notes {
  const stored = parseStored<Record<string, Note | number>>(text);
  if (!isRecord(stored)) return {};
  // An earlier version kept only what was looked at.
  const entries = Object.entries(stored as Record<string, Note | number>).map(
    ([child, note]) => [child, typeof note === "number" ? { settled: note, newest: note } : note] as const,
  );
  return Object.fromEntries(entries);
}

type Message = Parameters<typeof isCallForHelp>[0] & { createdAt: string | Date };

/** What is older on a phone that knows nothing of the child yet, its user has looked at on an earlier one. */
const NEWS_MS = 3 * DAY_MS;

/** What to know of a child's calls once its chat was read: one after which a parent has written needs nobody else. */
export function noteCalls(messages: readonly Message[], former: Note | undefined, now: number): Note {
  const place = messages.findLastIndex(isCallForHelp);
  // So many messages may have come after a call that it isn't among them any more.
  const newest = place < 0 ? (former?.newest ?? 0) : new Date(messages[place].createdAt).getTime();
  const isAnswered = messages.slice(place + 1).some(({ senderType }) => senderType === "parent");
  const isSettled = isAnswered || (!former && newest < now - NEWS_MS);
  return { settled: isSettled ? newest : (former?.settled ?? 0), newest };
}

/** Whether a child asks its parents for help and this one hasn't looked yet; 0 stands for a child without an account. */
export function useCallForHelp(childAccountId: number) {
  const { user } = useAuth();
  const key = seenCallsKey(user?.id ?? 0);
  const notes = useStored(key, parseNotes);
  const { data: messages } = trpc.familyChat.getMessages.useQuery(
    { childAccountId, limit: FAMILY_CHAT_LIMIT },
    { ...useLive(MINUTE_MS), enabled: user !== null && childAccountId > 0 },
  );
  const former = notes?.[childAccountId];
  const { settled, newest } = notes && messages ? noteCalls(messages, former, Date.now()) : NO_CALL;

  const keep = (note: Note) => {
    const change = (text: string | null) => {
      const now = parseNotes(text);
      // Another screen may have settled more meanwhile.
      const settled = Math.max(note.settled, now[childAccountId]?.settled ?? 0);
      return JSON.stringify({ ...now, [childAccountId]: { ...note, settled } });
    };
    return updateItem(key, change).catch(() => {});
  };
  const isNews = notes && messages && (former?.settled !== settled || former.newest !== newest);
  const keepNews = useEffectEvent(keep);
  useEffect(() => {
    if (isNews) keepNews({ settled, newest });
  }, [isNews, settled, newest]);

  return { isCalling: newest > settled, calledAt: newest, look: () => keep({ settled: newest, newest }) };
}

const NO_CALL: Note = { settled: 0, newest: 0 };
