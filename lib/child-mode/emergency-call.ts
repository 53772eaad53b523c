import { withTimeout } from "@/lib/async/with-timeout";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { isTakenAway } from "@/lib/server/query-client";
import { isRecord } from "@/lib/store/records";
import { isCallForHelp } from "./call-for-help";

const CHECK_LIMIT_MS = 5000;

/** "refused": this phone's parent has no say in the child any more. */
type CallOutcome = "sent" | "failed" | "refused";

/** A child's call for help to its parents, tried until they have it, and then not once more. */
export function createCall() {
  /** Which calls stood in the chat before the first try; null while that isn't known. */
  let earlier: number[] | null = null;
  let isTried = false;

  const hasArrived = async (childAccountId: number) => {
    const known = earlier;
    return known !== null && (await readCalls(childAccountId))?.some((id) => !known.includes(id)) === true;
  };

  return {
    /** For when the child is still choosing: a call must never wait for this. */
    async prepare(childAccountId: number) {
      earlier = null;
      isTried = false;
      const calls = await readCalls(childAccountId);
      if (!isTried) earlier = calls;
    },

    /** "failed" also when no answer comes: better sent twice than never. */
    async send(childAccountId: number, content: string): Promise<CallOutcome> {
      if (childAccountId === 0) return "failed";
      // The first try may have arrived without an answer.
      if (isTried && (await hasArrived(childAccountId))) return "sent";
      isTried = true;
      const message = { childAccountId, senderType: "child", content } as const;
      const answer = await callProcedure("familyChat.send", message).catch(() => null);
      // The sign-in page of a public network answers everything with a success, too.
      if (answer?.ok && isRecord(answer.body) && "result" in answer.body) return "sent";
      return isTakenAway(answer?.error ?? {}) ? "refused" : "failed";
    },
  };
}

async function readCalls(childAccountId: number): Promise<number[] | null> {
  if (childAccountId === 0) return null;
  try {
    const { output } = await withTimeout(
      queryProcedure("familyChat.getMessages", { childAccountId, limit: 50 }),
      CHECK_LIMIT_MS,
    );
    return Array.isArray(output) ? output.filter(isCallForHelp).map(({ id }) => id) : null;
  } catch {
    return null;
  }
}
