import { withAbort } from "@/lib/async/abort";
import { parseStored } from "@/lib/store/records";
import { authedFetch } from "./requests";

/** A request that hangs would hold up all that wait behind it. */
const LIMIT_MS = 15_000;

export type ProcedureAnswer = {
  ok: boolean;
  status: number;
  /** Absent when the answer doesn't come from our server, as in a hotel's network. */
  result?: { data?: { json?: unknown } };
};

/** Calls one of our server's procedures from code that runs without screens: by POST with a body, by GET without. */
export const callProcedure = (procedure: string, body?: object): Promise<ProcedureAnswer> =>
  withAbort(LIMIT_MS, async (signal) => {
    const response = await authedFetch(`/api/trpc/${procedure}`, {
      method: body ? "POST" : "GET",
      headers: { "Content-Type": "application/json" },
      body: body && JSON.stringify(body),
      signal,
    });
    const answer = parseStored<Pick<ProcedureAnswer, "result">>(await response.text());
    return { ok: response.ok, status: response.status, result: answer?.result };
  });
