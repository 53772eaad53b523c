import { useEffect, useEffectEvent } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { untilDone } from "@/lib/async/until-done";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { isStillSignedIn } from "@/lib/session/session-store";
import { forgetAccount } from "@/lib/store/own-data";
import { isRecord } from "@/lib/store/records";
import { createSharedState, useSharedState } from "@/lib/store/shared-state";
import { getItem, removeItem, setItem } from "@/platform/store";
import { useAuth } from "./auth-provider";

/** Stands there from the moment an account's deletion is asked for until its outcome is known. */
const askedKey = (userId: number) => `@deletion_asked_${userId}` as const;

/** How often the outcome wasn't known at once. */
const unknownOutcomes = createSharedState(0);

/** Has the server delete the signed-in account, and tells whether it is known to have done so. */
export async function askForDeletion(userId: number): Promise<boolean> {
  const wasAsked = (await getItem(askedKey(userId))) !== null;
  // A phone without room for this note can still have the account deleted.
  await setItem(askedKey(userId), "1").catch(() => {});
  const answer = await callProcedure("profile.deleteAccount").catch(() => null);
  if (answer?.ok && isRecord(answer.body) && "result" in answer.body) return true;
  if (answer && !wasAsked) await removeItem(askedKey(userId));
  return hasGone(userId).catch(() => {
    unknownOutcomes.set(unknownOutcomes.get() + 1);
    return false;
  });
}

/** Whether the server deleted the account although no answer came: then it knows it no more. Fails without an answer. */
async function hasGone(userId: number): Promise<boolean> {
  if ((await getItem(askedKey(userId))) === null) return false;
  const { ok, output } = await queryProcedure("auth.me");
  if (!(await isStillSignedIn(userId))) return false;
  if (!ok || output === undefined) throw new Error("The server doesn't say whose session this is.");
  if (output) await removeItem(askedKey(userId));
  return !output;
}

/** Finds out what became of a deletion, each minute until it is known. An account that has gone leaves the phone, too. */
export function useAskedDeletion() {
  const { user, logoutAfter } = useAuth();
  const { resetState } = useAppState();
  const userId = user?.id;
  const unknown = useSharedState(unknownOutcomes);

  const finish = useEffectEvent(async (accountId: number) => {
    if (!(await hasGone(accountId))) return;
    await logoutAfter(resetState);
    await forgetAccount(accountId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try begins another search
  useEffect(() => {
    if (userId !== undefined) return untilDone(() => finish(userId));
  }, [userId, unknown]);
}
