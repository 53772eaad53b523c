import { useEffect, useEffectEvent } from "react";
import { MINUTE_MS } from "@/constants/time";
import { useAppState } from "@/lib/app-state/app-provider";
import { untilDone } from "@/lib/async/until-done";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { isStillSignedIn, sessionEnded } from "@/lib/session/session-store";
import { forgetAccount } from "@/lib/store/own-data";
import { isRecord } from "@/lib/store/records";
import { createSharedState, useSharedState } from "@/lib/store/shared-state";
import { getAllKeys, getItem, removeItem, setItem } from "@/platform/store";
import { useAuth } from "./auth-provider";

/** Says when an account's deletion was asked for, until its outcome is known. */
const askedKey = (userId: number) => `@deletion_asked_${userId}` as const;
/** Stands there in place of the time once the account has gone, until the phone has nothing of it any more. */
const GONE = "gone";

/** How often the outcome wasn't known at once. */
const unknownOutcomes = createSharedState(0);

/** Has the server delete the signed-in account, and tells whether it is known to have done so. */
export async function askForDeletion(userId: number): Promise<boolean> {
  try {
    // Only after a session that still counted does an unknown account mean that it was deleted: sessions end, too.
    if (!(await isKnown(userId))) {
      const isDeleted = (await getItem(askedKey(userId))) !== null;
      if (!isDeleted) sessionEnded.set(true);
      return isDeleted;
    }
    // A phone without room for this note can still have the account deleted.
    await setItem(askedKey(userId), String(Date.now())).catch(() => {});
    const answer = await callProcedure("profile.deleteAccount").catch(() => null);
    const body = isRecord(answer?.body) ? answer.body : {};
    if ("result" in body) return true;
    if (!("error" in body)) return await hasGone(userId);
    await removeItem(askedKey(userId));
  } catch {
    unknownOutcomes.set(unknownOutcomes.get() + 1);
  }
  return false;
}

/** Whether the server deleted the account although no answer came. Fails while nobody can tell. */
async function hasGone(userId: number): Promise<boolean> {
  const askedAt = await getItem(askedKey(userId));
  if (askedAt === null) return false;
  if (!(await isKnown(userId))) return true;
  if (Date.now() - Number(askedAt) < MINUTE_MS) throw new Error("A slow server may still be at it.");
  await removeItem(askedKey(userId));
  return false;
}

/** Whether the phone's session opens its account. Fails without an answer, and once somebody else has signed in. */
async function isKnown(userId: number): Promise<boolean> {
  const { ok, output } = await queryProcedure("auth.me");
  if (!ok || output === undefined || !(await isStillSignedIn(userId))) throw new Error("Nobody knows this session.");
  return output !== null;
}

/** Gives the way to take a deleted account off the phone, also after somebody else has signed in. */
export function useForgetting() {
  const { logout } = useAuth();
  const { putRecordAway } = useAppState();
  return async (accountId: number) => {
    await setItem(askedKey(accountId), GONE).catch(() => {});
    if (await isStillSignedIn(accountId)) {
      await logout();
      await putRecordAway();
    }
    await forgetAccount(accountId);
    await removeItem(askedKey(accountId));
  };
}

/** The accounts that have gone, but not yet all that the phone had of them: it died on the way. */
async function halfForgotten(): Promise<number[]> {
  const ids = (await getAllKeys()).flatMap((key) => /^@deletion_asked_(\d+)$/.exec(key)?.[1] ?? []).map(Number);
  const notes = await Promise.all(ids.map((id) => getItem(askedKey(id))));
  return ids.filter((_id, place) => notes[place] === GONE);
}

/** Finds out what became of a deletion, each minute until it is known. An account that has gone leaves the phone, too. */
export function useAskedDeletion() {
  const { user, loading } = useAuth();
  const userId = user?.id;
  const unknown = useSharedState(unknownOutcomes);
  const forget = useForgetting();

  const finish = useEffectEvent(async (accountId: number | undefined) => {
    for (const forgotten of await halfForgotten()) await forget(forgotten);
    if (accountId !== undefined && (await hasGone(accountId))) await forget(accountId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try begins another search
  useEffect(() => {
    if (!loading) return untilDone(() => finish(userId));
  }, [loading, userId, unknown]);
}
