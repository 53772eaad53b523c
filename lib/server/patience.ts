import { MINUTE_MS, SECOND_MS } from "@/constants/time";

const ANSWER_MS = 20 * SECOND_MS;

/** What an AI writes or reads, and what goes out to everybody, takes minutes. */
const LONG_ANSWER_MS = 3 * MINUTE_MS;
const TAKES_LONG =
  /\/api\/(advice|support)\/|aiChat\.(start|send)|translate\.|generateArticle|addBook|dailyDiagnostic\.getToday|send(Digest|Broadcast)/i;

export const takesLong = (path: string) => TAKES_LONG.test(path);

/** How long the server may think about a request. */
export const thinkingTime = (path: string) => (takesLong(path) ? LONG_ANSWER_MS : ANSWER_MS);

/** How long it is looked for what came of a request without an answer: its user has waited for long already. */
export const LOOK_MS = 8 * SECOND_MS;

/** A fifth of a megabit a second: a line that is slower counts as none. */
const CHARACTERS_PER_MS = 25;

/** An answer that doesn't tell its length may be a whole family's record. */
const LONGEST_ANSWER = 5_000_000;

/** How long a text of this length may be on its way. */
export const travelTime = (length = LONGEST_ANSWER) => length / CHARACTERS_PER_MS;
