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
 * then `find` looks for what was done. `unanswered` holds the address of such a try.
 */
export async function postOnce<Input extends { email: string }>(
  path: `/auth/${string}`,
  input: Input,
  unanswered: { current: string | null },
  find: () => Promise<AccountAnswer | null>,
): Promise<AccountAnswer> {
  try {
    const answer = await postToAccount(path, input);
    const isRefused = !answer.ok || answer.body?.success === false;
    return (isRefused && unanswered.current === input.email && (await find())) || answer;
  } catch (error) {
    unanswered.current = input.email;
    const found = await find();
    if (found) return found;
    throw error;
  }
}

/** A member of an answer when it is a text that says something, else null. */
export const textOf = (value: unknown) => (typeof value === "string" && value !== "" ? value : null);
