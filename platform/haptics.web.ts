import type { Feel } from "./haptics";

export type { Feel };

/** Everything the hand felt in this run, newest last, for tests to read. */
export const feltHaptics: Feel[] = [];

export async function giveHaptic(feel: Feel) {
  feltHaptics.push(feel);
}
