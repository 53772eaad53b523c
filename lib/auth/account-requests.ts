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

/** A member of an answer when it is a text that says something, else null. */
export const textOf = (value: unknown) => (typeof value === "string" && value !== "" ? value : null);
