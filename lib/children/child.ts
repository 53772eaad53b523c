import type { Child } from "@/lib/app-state/types";
import { tx } from "@/lib/i18n/tx";
import { textHash } from "@/lib/store/text-hash";

/** How long a child's name may be, in letters. */
export const NAME_LENGTH = 100;

const MADE_UP_NAME = /^(Kind|Child|طفل)\s*(\d+)$/;
const MADE_UP_NAME_IN_ANY_CASE = new RegExp(MADE_UP_NAME, "i");

/**
 * A child's name on the screen. One that the app once made up, such as "Kind 2", is written in the reader's language;
 * `anyCase` also knows it as "kind 2".
 */
export function childDisplayName(name: string, language: string, { anyCase = false } = {}): string {
  const number = (anyCase ? MADE_UP_NAME_IN_ANY_CASE : MADE_UP_NAME).exec(name)?.[2];
  return number ? `${tx(language, "Kind", "Child", "طفل")} ${number}` : name;
}

/**
 * The number under which the child's own account is known: a positive one of 31 bits. Before a child gets another id,
 * the number that it had is written into `profileNumber`.
 */
export function childProfileNumber({ id, profileNumber }: Pick<Child, "id"> & { profileNumber?: number }): number {
  return profileNumber ?? (Number.parseInt(textHash(id), 36) & 0x7fffffff || 1);
}
