import { MINUTE_MS } from "@/constants/time";
import { useAuth } from "@/lib/auth/auth-provider";
import { isCallForHelp } from "@/lib/child-mode/call-for-help";
import { FAMILY_CHAT_LIMIT } from "@/lib/child-mode/family-chat";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { isRecord, parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { updateItem } from "@/platform/store";

/** By child account, when the newest call for help was sent that this user has looked at. */
type SeenCalls = Record<string, number>;

const seenCallsKey = (accountId: number) => `@seen_calls_${accountId}` as const;

function parseSeen(text: string | null): SeenCalls {
  const stored = parseStored<SeenCalls>(text);
  return isRecord(stored) ? (stored as SeenCalls) : {};
}

/** Whether a child asks its parents for help and this one hasn't looked yet; 0 stands for a child without an account. */
export function useCallForHelp(childAccountId: number) {
  const { user } = useAuth();
  const key = seenCallsKey(user?.id ?? 0);
  const seen = useStored(key, parseSeen);
  const { data: messages } = trpc.familyChat.getMessages.useQuery(
    { childAccountId, limit: FAMILY_CHAT_LIMIT },
    { ...useLive(MINUTE_MS), enabled: user !== null && childAccountId > 0 },
  );
  const newest = messages?.findLast(isCallForHelp);
  const calledAt = newest ? new Date(newest.createdAt).getTime() : 0;
  return {
    isCalling: seen !== undefined && calledAt > (seen[childAccountId] ?? 0),
    look: () =>
      updateItem(key, (text) => JSON.stringify({ ...parseSeen(text), [childAccountId]: calledAt })).catch(() => {}),
  };
}
