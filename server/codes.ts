import { randomInt } from "node:crypto";

const MINUTE_MS = 60_000;
const CODE_LIFETIME_MS = 15 * MINUTE_MS;
const WINDOW_MS = 15 * MINUTE_MS;
const MOST_TRIES = 5;
const MOST_CODES = 10;

/** Without letters and digits that look alike. */
const CODE_LETTERS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

/** For people to tell each other. */
export const newCode = () => Array.from({ length: 8 }, () => CODE_LETTERS[randomInt(CODE_LETTERS.length)]).join("");

/** The six-digit codes that are under way, and how often somebody tried. A restart forgets them. */
export class Codes {
  private codes = new Map<string, { code: string; expiresAt: number }>();
  private counts = new Map<string, { count: number; endsAt: number }>();

  constructor(private now: () => Date) {}

  /** False once something was tried too often within a quarter of an hour. */
  mayTry(what: string, most = MOST_TRIES): boolean {
    const time = this.now().getTime();
    const known = this.counts.get(what);
    const current = known && known.endsAt > time ? known : { count: 0, endsAt: time + WINDOW_MS };
    this.counts.set(what, { ...current, count: current.count + 1 });
    return current.count < most;
  }

  forgetTries(what: string) {
    this.counts.delete(what);
  }

  /** A new code in place of an earlier one, or null when too many were asked for. */
  issue(purpose: string): string | null {
    if (!this.mayTry(`issue ${purpose}`, MOST_CODES)) return null;
    const code = String(randomInt(1_000_000)).padStart(6, "0");
    this.codes.set(purpose, { code, expiresAt: this.now().getTime() + CODE_LIFETIME_MS });
    this.forgetTries(purpose);
    return code;
  }

  /** Uses a code up when it is right. */
  redeem(purpose: string, code: string): "right" | "wrong" | "too many tries" {
    if (!this.mayTry(purpose)) return "too many tries";
    const issued = this.codes.get(purpose);
    if (!issued || issued.expiresAt <= this.now().getTime() || issued.code !== code) return "wrong";
    this.codes.delete(purpose);
    this.forgetTries(purpose);
    return "right";
  }
}
