import type { Language, Texts, Wording } from "@/lib/i18n/tx";
import { accessDeniedMessage, authedFetch } from "@/lib/server/requests";
import { isRecord, parseStored } from "@/lib/store/records";

const UNREACHABLE: Texts = [
  "De server is niet bereikbaar. Controleer uw internetverbinding en probeer het opnieuw.",
  "The server can't be reached. Check your internet connection and try again.",
  "تعذّر الوصول إلى الخادم. تحقق من اتصالك بالإنترنت ثم حاول مرة أخرى.",
];

/** A question that brought no answer, and why, where the user can do something about it. */
export class NoAnswer extends Error {
  constructor(readonly reason?: Wording) {
    super("The server's AI gave no answer");
  }
}

export type Answer = Record<string, unknown>;

/** Asks the server's AI. Gives the record that it answered with; anything else is `NoAnswer`. */
export async function askAI(
  path: `/api/advice/${string}`,
  question: object,
  language: Language,
  limitMs?: number,
): Promise<Answer> {
  const response = await authedFetch(path, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(question),
    limitMs,
  }).catch(() => {
    throw new NoAnswer(UNREACHABLE);
  });
  const answer = parseStored<unknown>(await response.text());
  if (!response.ok) {
    // What a server says when it fails is meant for those who run it.
    const refusal = response.status < 500 ? refusalIn(answer) : undefined;
    throw new NoAnswer(accessDeniedMessage(response.status, language) ?? refusal);
  }
  if (!isRecord(answer)) throw new NoAnswer();
  return answer;
}

/** A sentence for the user; a machine's code tells them nothing. */
function refusalIn(answer: unknown): string | undefined {
  const words = isRecord(answer) && (answer.error || answer.message);
  return typeof words === "string" && words.includes(" ") ? words : undefined;
}
