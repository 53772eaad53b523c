import { useEffect } from "react";
import { createSerialQueue } from "@/lib/async/serial";
import { untilDone } from "@/lib/async/until-done";
import { publicFetch } from "@/lib/server/requests";
import { parseList } from "@/lib/store/records";
import { getSecret, removeSecret, setSecret } from "@/platform/secure-store";

/** The tokens of sessions that ended here without the server: it goes on sending their messages to this phone. */
const ENDED_SESSIONS_KEY = "app_ended_sessions";

const inTurn = createSerialQueue();
const readEnded = async () => parseList<string>(await getSecret(ENDED_SESSIONS_KEY));

const changeEnded = (change: (tokens: string[]) => string[]) =>
  inTurn(async () => {
    const tokens = change(await readEnded());
    if (tokens.length > 0) await setSecret(ENDED_SESSIONS_KEY, JSON.stringify(tokens));
    else await removeSecret(ENDED_SESSIONS_KEY);
  });

/** Keeps a token for when the server can be reached. */
export const rememberEndedSession = (token: string) =>
  changeEnded((others) => [...others.filter((other) => other !== token), token]);

/** Tells the server of every sign-out that it hasn't heard of. Fails while it can't be reached. */
export async function reportEndedSessions() {
  for (const token of await readEnded()) {
    const headers = { Authorization: `Bearer ${token}` };
    // The cookie is that of whoever is signed in now.
    const { status } = await publicFetch("/api/auth/logout", { method: "POST", headers, credentials: "omit" });
    if (status >= 500) throw new Error(`Answer ${status}`);
    await changeEnded((tokens) => tokens.filter((other) => other !== token));
  }
}

/** Does so at every start and after every sign-out, each minute until the server has heard it. */
export function useEndedSessions(userId: number | undefined) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-out may have added one
  useEffect(() => untilDone(reportEndedSessions), [userId]);
}
