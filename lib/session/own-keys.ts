import { getAllKeys, removeItem } from "@/platform/store";
import { type KeyOwner, STORE_KEYS, type StoreKey } from "@/platform/store-keys";

/** What may stand for a part in braces, where not just anything does. */
const PARTS: { [part: string]: string | undefined } = { account: "\\d+", language: "nl|en|ar" };

const patternOf = (name: string) =>
  new RegExp(`^${name.replace(/\{(\w+)\}/g, (_, part: string) => `(?<${part}>${PARTS[part] ?? ".+"})`)}$`, "s");

type KnownKey = { key: StoreKey; owner: KeyOwner; parts: { [part: string]: string | undefined } };

/** What the table of keys says about those that the phone holds now; others are nobody's business. */
async function presentKeys(): Promise<KnownKey[]> {
  const names = Object.entries<KeyOwner>(STORE_KEYS);
  const patterns = names
    .filter(([name]) => name.includes("{"))
    .map(([name, owner]) => [patternOf(name), owner] as const);
  const fixed = new Map(names);
  return (await getAllKeys()).flatMap((key) => {
    const owner = fixed.get(key);
    if (owner) return { key, owner, parts: {} };
    for (const [pattern, owner] of patterns) {
      const found = pattern.exec(key);
      if (found) return { key, owner, parts: { ...found.groups } };
    }
    return [];
  });
}

/** Removes what nobody else may find on the phone after a sign-out. */
export async function endVisit(accountId: number) {
  for (const { key, owner, parts } of await presentKeys()) {
    if (owner === "visit" && (parts.account ?? String(accountId)) === String(accountId)) await removeItem(key);
  }
}
