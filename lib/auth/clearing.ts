import { useEffect } from "react";
import { isOwnRow, type OwnRows } from "@/lib/advisor/own-rows";
import { untilDone } from "@/lib/async/until-done";
import { isoToday } from "@/lib/calendar/dates";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { getDeviceId } from "@/lib/server/device-id";
import { isStillSignedIn } from "@/lib/session/session-store";
import { readRecord, writeRecord } from "@/lib/store/records";
import { removeItem, watchItem } from "@/platform/store";

/** What the server keeps beside the family's record, and has yet to remove since an account has cleared all its data. */
type Clearing = {
  /** The day of it. What was noted since, on another phone, stays. */
  on: string;
  talks: OwnRows;
};

const clearingKey = (accountId: number) => `@clearing_${accountId}` as const;

/** Has the server remove what an account has cleared, too. */
export const clearOnServer = (accountId: number, talks: OwnRows) =>
  writeRecord(clearingKey(accountId), { on: isoToday(), talks } satisfies Clearing);

/** Does so at once, at every start and after every sign-in, each minute until the server has done it. */
export function useClearing(userId: number | undefined) {
  useEffect(() => {
    if (userId === undefined) return;
    let stop = () => {};
    const begin = () => {
      stop();
      stop = untilDone(() => finishClearing(userId));
    };
    begin();
    const unwatch = watchItem(clearingKey(userId), (text) => text && begin());
    return () => {
      unwatch();
      stop();
    };
  }, [userId]);
}

/** Fails until the server has removed everything. */
async function finishClearing(accountId: number) {
  const clearing = await readRecord<Clearing>(clearingKey(accountId));
  if (!clearing) return;

  /** Somebody else who has signed in meanwhile loses nothing by it. */
  async function ask<Answer extends { ok: boolean; status: number }>(call: () => Promise<Answer>): Promise<Answer> {
    if (!(await isStillSignedIn(accountId))) throw new Error("Somebody else is signed in");
    const answer = await call();
    if (!answer.ok) throw new Error(`Answer ${answer.status}`);
    return answer;
  }

  const deviceId = await getDeviceId();
  const { output: rows } = await ask(() => queryProcedure("aiChat.listConversationsFromDb", { deviceId }));
  for (const { dbId } of (rows ?? []).filter((row) => isOwnRow(clearing.talks, row))) {
    await ask(() => callProcedure("aiChat.deleteConversationFromDb", { dbId, deviceId }));
  }

  const { output: tracker } = await ask(() => queryProcedure("cycle.getMine"));
  const days = tracker?.days ?? [];
  const cleared = days.filter(({ date }) => date <= clearing.on);
  if (tracker?.enabled && cleared.length === days.length) await ask(() => callProcedure("cycle.disable"));
  else for (const { date } of cleared) await ask(() => callProcedure("cycle.deleteDay", { date }));
  await removeItem(clearingKey(accountId));
}
