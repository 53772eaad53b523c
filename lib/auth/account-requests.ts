import { withTimeout } from "@/lib/async/with-timeout";
import { LOOK_MS } from "@/lib/server/patience";
import { publicFetch } from "@/lib/server/requests";
import { isRecord, parseStored } from "@/lib/store/records";

/** The server's answer to a request about an account. `body` is null when it isn't a JSON record. */
export type AccountAnswer = { ok: boolean; status: number; body: Record<string, unknown> | null };

/** Sends a request about an account. It carries no token, and fails only when the server can't be reached. */
export async function postToAccount(path: `/auth/${string}`, input: object): Promise<AccountAnswer> {
  const response = await publicFetch(path, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(input),
  });
  const body = parseStored<unknown>(await response.text());
  return { ok: response.ok, status: response.status, body: isRecord(body) ? body : null };
}

/** In place of an answer that got lost. */
export const DONE: AccountAnswer = { ok: true, status: 200, body: { success: true } };

/**
 * Sends what the server does only once, as with a code. It may have done so though no answer came, and refuses a repeat:
 * then `find` looks for what was done. `unanswered` holds the address of such a try. The error page of a gateway on the
 * way is no answer either.
 */
export async function postOnce<Input extends { email: string }>(
  path: `/auth/${string}`,
  input: Input,
  unanswered: { current: string | null },
  find: () => Promise<AccountAnswer | null>,
): Promise<AccountAnswer> {
  const answer = await postToAccount(path, input).catch((error: Error) => error);
  if (answer instanceof Error || !answer.body) unanswered.current = input.email;
  else if (answer.ok && answer.body.success !== false) return answer;
  const found = unanswered.current === input.email && (await withTimeout(find(), LOOK_MS));
  if (found) return found;
  if (answer instanceof Error) throw answer;
  return answer;
}

/** A member of an answer when it is a text that says something, else null. */
export const textOf = (value: unknown) => (typeof value === "string" && value !== "" ? value : null);
