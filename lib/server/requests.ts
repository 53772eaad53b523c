import { INSTALLED_VERSION } from "@/constants/build";
import { withTimeout } from "@/lib/async/with-timeout";
import { tx } from "@/lib/i18n/tx";
import { getSessionToken, type SessionUser, sessionEnded } from "@/lib/session/session-store";
import { parseStored } from "@/lib/store/records";
import { getApiBaseUrl } from "./address";
import { thinkingTime, travelTime } from "./patience";
import { markIfVersionBlocked } from "./version-block";

/** Every request to our server carries these, so that it can refuse an outdated version. */
export const CLIENT_VERSION_HEADERS = { "X-App-Version": INSTALLED_VERSION, "X-App-Platform": "android" };

export type RequestOptions = Omit<RequestInit, "body"> & {
  body?: string;
  /** How long the server may think, where that differs from what `patience.ts` says of its kind. */
  limitMs?: number;
};

/** Asks with the signed-in user's token. Gives the answer whatever its status; fails only without one. */
export const authedFetch = async (path: string, options: RequestOptions = {}): Promise<Response> =>
  send(path, options, await getSessionToken());

/** Asks without a token: for whatever must work signed out. */
export const publicFetch = (path: string, options: RequestOptions = {}): Promise<Response> => send(path, options, null);

/** The server says so to whoever has to sign in. */
const REFUSED = 401;

/**
 * Every request to our server goes through here. It always ends: with an answer that has arrived whole, or as a failure
 * once the server has thought for too long or the line is too slow.
 */
async function send(
  path: string,
  { limitMs = thinkingTime(path), signal, ...options }: RequestOptions,
  token: string | null,
): Promise<Response> {
  const address = addressOf(path);
  const ours = address.startsWith(`${getApiBaseUrl()}/`);
  const headers = new Headers(options.headers);
  for (const [name, value] of Object.entries(CLIENT_VERSION_HEADERS)) headers.set(name, value);
  // The phone would keep the answer in a plain file, which no sign-out removes. A browser goes by its own setting.
  headers.set("Cache-Control", "no-store");
  // The token opens the account: no other server may see it.
  if (token && ours) headers.set("Authorization", `Bearer ${token}`);

  const connection = new AbortController();
  signal?.addEventListener("abort", () => connection.abort());
  const request: RequestInit = {
    credentials: "include",
    ...options,
    headers,
    cache: "no-store",
    signal: connection.signal,
  };
  try {
    const response = await withTimeout(fetch(address, request), limitMs + travelTime(options.body?.length ?? 0));
    if (ours) markIfVersionBlocked(response.status);
    if (ours && token && response.status === REFUSED) noticeEndedSession(token);
    const text = await withTimeout(response.text(), limitMs + travelTime(lengthOf(response)));
    return new Response(text || null, response);
  } catch (error) {
    connection.abort();
    throw error;
  }
}

const lengthOf = (response: Response) => Number(response.headers.get("Content-Length")) || undefined;

function addressOf(path: string) {
  if (/^https?:\/\//.test(path)) return path;
  return getApiBaseUrl() + (path.startsWith("/") ? path : `/${path}`);
}

/** Asks for a JSON record; fails with the server's own words when it refuses. */
export async function apiCall<T extends object>(endpoint: string, options: RequestOptions = {}): Promise<T> {
  const token = await getSessionToken();
  const headers = new Headers(options.headers);
  if (!headers.has("Content-Type")) headers.set("Content-Type", "application/json");
  // Neither an answer nor a query is logged: they may hold a token, a code or what a family wrote.
  console.log("[API] apiCall:", {
    endpoint: endpoint.split("?")[0],
    hasToken: Boolean(token),
    method: options.method ?? "GET",
  });
  if (token) console.log("[API] Authorization header added");
  try {
    console.log("[API] Making request...");
    const response = await send(endpoint, { ...options, headers }, token);
    console.log("[API] Response status:", response.status, response.statusText);
    const text = await response.text();
    if (!response.ok) {
      console.error("[API] Error response:", response.status);
      throw new Error(refusalOf(text) || `API call failed: ${response.statusText}`);
    }
    const isJson = response.headers.get("Content-Type")?.includes("application/json");
    console.log(isJson ? "[API] JSON response received" : "[API] Text response received");
    return (text ? JSON.parse(text) : {}) as T;
  } catch (error) {
    console.error("[API] Request failed:", error instanceof Error ? error.name : typeof error);
    throw error instanceof Error ? error : new Error("Unknown error occurred");
  }
}

/** What a refusal says: a text for the user, or a machine code. */
function refusalOf(text: string): string {
  const body = parseStored<Record<string, unknown>>(text);
  const words = body?.error || body?.message;
  return typeof words === "string" ? words : text;
}

/** Asks the server to end the session of the stored token. */
export async function logout(): Promise<void> {
  await apiCall("/api/auth/logout", { method: "POST" });
}

let isAskingWhose = false;

/**
 * What was refused may only be closed to this user. So the server is asked whose session it is before anybody hears that
 * theirs is over. Never fails: without an answer the next refusal leads here again.
 */
async function noticeEndedSession(token: string) {
  if (isAskingWhose || sessionEnded.get()) return;
  isAskingWhose = true;
  try {
    const answer = await askWhoseSession(token);
    const isOver = answer.status === REFUSED || (answer.ok && (await userIn(answer)) === null);
    // By now somebody may have signed in.
    if (isOver && (await getSessionToken()) === token) sessionEnded.set(true);
  } catch (error) {
    console.warn("[Auth] Whether the session is over is unknown:", error);
  } finally {
    isAskingWhose = false;
  }
}

/** Asks the server whose session a fresh token opens. Stores nothing. */
export async function verifySessionToken(token: string): Promise<SessionUser> {
  if (!token.trim()) throw new Error("Session token is missing");

  const answer = await askWhoseSession(token);
  if (!answer.ok) throw new Error("Session verification failed");
  const user = await userIn(answer);
  if (!user || typeof user !== "object") throw new Error("Session is invalid or expired");
  if (typeof user.id !== "number" || typeof user.openId !== "string" || !user.openId) {
    throw new Error("Session user is invalid");
  }
  return {
    id: user.id,
    openId: user.openId,
    name: textOrNull(user.name),
    email: textOrNull(user.email),
    loginMethod: textOrNull(user.loginMethod),
    lastSignedIn: isoTimeOf(user.lastSignedIn),
  };
}

function askWhoseSession(token: string): Promise<Response> {
  const input = encodeURIComponent(JSON.stringify({ json: null }));
  // A cookie of an earlier session could answer in the token's place.
  return send(`/api/trpc/auth.me?input=${input}`, { credentials: "omit" }, token);
}

/** Null when the session is nobody's; absent in an answer that isn't our server's. */
const userIn = async (answer: Response): Promise<Record<string, unknown> | null | undefined> =>
  (await answer.json())?.result?.data?.json;

const textOrNull = (value: unknown) => (typeof value === "string" ? value : null);

function isoTimeOf(value: unknown): string {
  const time = new Date(typeof value === "string" ? value : Date.now());
  return (Number.isNaN(time.getTime()) ? new Date() : time).toISOString();
}

/** What to tell a user whose call the server refused; null when the status doesn't say that they must sign in. */
export function accessDeniedMessage(status: number, language: string): string | null {
  if (status !== REFUSED) return null;
  return tx(
    language,
    "Je sessie is verlopen. Log opnieuw in om verder te gaan.",
    "Your session has ended. Please sign in again to continue.",
    "انتهت جلستك. يرجى تسجيل الدخول مرة أخرى للمتابعة.",
  );
}
