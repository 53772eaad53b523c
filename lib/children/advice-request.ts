import type { AppState, Child } from "@/lib/app-state/types";
import { withAbort } from "@/lib/async/abort";
import { type Language, type Texts, tx, type Wording } from "@/lib/i18n/tx";
import { accessDeniedMessage, authedFetch } from "@/lib/server/requests";
import { isRecord, parseStored } from "@/lib/store/records";
import { calendarAge, programmePlace } from "./age";
import { findEnvironment } from "./environment";

/** A plan is long, and the server's AI takes its time over it. */
const LIMIT_MS = 180_000;

const UNREACHABLE: Texts = [
  "De server is niet bereikbaar. Controleer uw internetverbinding en probeer het opnieuw.",
  "The server can't be reached. Check your internet connection and try again.",
  "تعذّر الوصول إلى الخادم. تحقق من اتصالك بالإنترنت ثم حاول مرة أخرى.",
];

/** A request that brought no advice, and why, where the user can do something about it. */
export class AdviceError extends Error {
  constructor(readonly reason?: Wording) {
    super("The server gave no advice");
  }
}

/** What the server's AI learns of the child that it advises on. */
export function aboutChild(child: Child, state: AppState, language: Language, now = new Date()) {
  const unknown = tx(language, "onbekend", "unknown", "غير معروف");
  const place = programmePlace(child.birthDate, now);
  const { years, months } = calendarAge(child.birthDate, now);
  return {
    childName: child.name,
    childAge: child.birthDate
      ? tx(
          language,
          `${years} jaar en ${months} maanden`,
          `${years} years and ${months} months`,
          `${years} سنة و${months} أشهر`,
        )
      : unknown,
    childGender: child.gender || unknown,
    yearKey: place?.yearKey ?? unknown,
    weekInYear: place?.week ?? 0,
    language,
    environment: findEnvironment(state.environments, child.id) ?? null,
    parentProfile: state.parentProfile,
  };
}

/** Asks the server's AI about a child. Anything but a record that it gave with success is an `AdviceError`. */
export async function askAdvice(
  path: "/api/advice/treatment" | "/api/advice/weekplan",
  question: object,
  language: Language,
): Promise<Record<string, unknown>> {
  const { response, text } = await withAbort(LIMIT_MS, async (signal) => {
    const response = await authedFetch(path, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(question),
      signal,
    });
    return { response, text: await response.text() };
  }).catch(() => {
    throw new AdviceError(UNREACHABLE);
  });
  const answer = parseStored<unknown>(text);
  if (!response.ok) {
    // What a server says when it fails is meant for those who run it.
    const refusal = response.status < 500 ? refusalIn(answer) : undefined;
    throw new AdviceError(accessDeniedMessage(response.status, language) ?? refusal);
  }
  if (!isRecord(answer)) throw new AdviceError();
  return answer;
}

/** A sentence for the user; a machine's code tells them nothing. */
function refusalIn(answer: unknown): string | undefined {
  const words = isRecord(answer) && (answer.error || answer.message);
  return typeof words === "string" && words.includes(" ") ? words : undefined;
}
