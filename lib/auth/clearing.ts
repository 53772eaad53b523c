import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { isOwnRow, type OwnRows } from "@/lib/advisor/own-rows";
import { findOwnRows } from "@/lib/advisor/talks";
import { useAppState } from "@/lib/app-state/app-provider";
import { untilDone } from "@/lib/async/until-done";
import { isoDate } from "@/lib/calendar/dates";
import { silenceCycle } from "@/lib/haid/cycle-reminders";
import { readStoredLanguage } from "@/lib/i18n/choices";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { getDeviceId } from "@/lib/server/device-id";
import { isStillSignedIn } from "@/lib/session/session-store";
import { forgetAccount } from "@/lib/store/own-data";
import { parseStored, readRecord, writeRecord } from "@/lib/store/records";
import { removeSharedFiles } from "@/platform/files";
import { removeItem, watchItem } from "@/platform/store";
import { useAuth } from "./auth-provider";

/** What is yet to be removed since an account has cleared all its data. */
type Clearing = {
  /** When it did. What was noted since, on another phone, stays. */
  at: number;
  /** The talks that the server keeps of it. */
  talks: OwnRows;
  /** Only the server is left. */
  isPhoneClear?: boolean;
};

const clearingKey = (accountId: number) => `@clearing_${accountId}` as const;

/** Gives the way to clear all data of whoever uses the phone. What the server keeps follows when it can be reached. */
export function useClearAll() {
  const userId = useAuth().user?.id;
  const clearPhone = useClearPhone();
  return async () => {
    if (userId === undefined) return clearPhone();
    const [found, earlier] = await Promise.all([findOwnRows(userId), readRecord<Clearing>(clearingKey(userId))]);
    // The server may not have heard of an earlier clearing yet, and the phone has forgotten those talks.
    const numbers = [...found.numbers, ...(earlier?.talks.numbers ?? [])];
    const talks = { numbers, until: Math.max(found.until, earlier?.talks.until ?? found.until) };
    const clearing = { at: Date.now(), talks };
    // A full phone has room for this only afterwards.
    await writeRecord(clearingKey(userId), clearing).catch(() => {});
    await clearPhone(userId, clearing);
  };
}

function useClearPhone() {
  const queryClient = useQueryClient();
  const { resetState, sendUnsentChanges } = useAppState();

  async function clearPhone(accountId?: number, clearing?: Clearing) {
    // First, or the reminders that follow the emptied record would ring for appointments that are gone.
    if (accountId !== undefined) await forgetAccount(accountId);
    queryClient.clear();
    await removeSharedFiles().catch((error) => console.warn("[Auth] Shared files stay for now:", error));
    await resetState({ everywhere: true, at: clearing && new Date(clearing.at) });
    if (accountId !== undefined) await writeRecord(clearingKey(accountId), { ...clearing, isPhoneClear: true });
    // Without a connection the empty record goes out later.
    sendUnsentChanges().catch(() => {});
  }

  return async (accountId?: number, clearing?: Clearing) => {
    try {
      await clearPhone(accountId, clearing);
    } catch (error) {
      // The user goes on, and may enter a family anew: the next start mustn't clear that.
      if (accountId !== undefined) await removeItem(clearingKey(accountId));
      throw error;
    }
  };
}

/** Finishes a clearing: at once, at every start and after every sign-in, each minute until all is removed. */
export function useClearing() {
  const userId = useAuth().user?.id;
  const clearPhone = useClearPhone();

  const finish = useEffectEvent(async (accountId: number) => {
    const clearing = await readRecord<Clearing>(clearingKey(accountId));
    if (clearing?.isPhoneClear) await clearServer(accountId, clearing);
    // The phone died on the way.
    else if (clearing && (await isStillSignedIn(accountId))) await clearPhone(accountId, clearing);
  });

  useEffect(() => {
    if (userId === undefined) return;
    const begin = () => untilDone(() => finish(userId));
    let stop = begin();
    const unwatch = watchItem(clearingKey(userId), (text) => {
      if (!parseStored<Clearing>(text)?.isPhoneClear) return;
      stop();
      stop = begin();
    });
    return () => {
      unwatch();
      stop();
    };
  }, [userId]);
}

/** Fails until the server has removed everything. */
async function clearServer(accountId: number, { at, talks }: Clearing) {
  /** Somebody else who has signed in meanwhile loses nothing by it. */
  async function ask<Answer extends { ok: boolean; status: number }>(call: () => Promise<Answer>): Promise<Answer> {
    if (!(await isStillSignedIn(accountId))) throw new Error("Somebody else is signed in");
    const answer = await call();
    if (!answer.ok) throw new Error(`Answer ${answer.status}`);
    return answer;
  }

  const deviceId = await getDeviceId();
  const { output: rows } = await ask(() => queryProcedure("aiChat.listConversationsFromDb", { deviceId }));
  for (const { dbId } of (rows ?? []).filter((row) => isOwnRow(talks, row))) {
    await ask(() => callProcedure("aiChat.deleteConversationFromDb", { dbId, deviceId }));
  }

  const { output: tracker } = await ask(() => queryProcedure("cycle.getMine"));
  const days = tracker?.days ?? [];
  const cleared = days.filter(({ date }) => date <= isoDate(new Date(at)));
  if (tracker?.enabled && cleared.length === days.length) {
    await ask(() => callProcedure("cycle.disable"));
    await silenceCycle(accountId, await readStoredLanguage());
  } else for (const { date } of cleared) await ask(() => callProcedure("cycle.deleteDay", { date }));
  await removeItem(clearingKey(accountId));
}
