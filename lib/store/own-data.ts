import { createSerialQueue } from "@/lib/async/serial";
import { getAllKeys, getItem, removeItem, setItem, updateItem } from "@/platform/store";
import { type KeyOwner, STORE_KEYS, type StoreKey } from "@/platform/store-keys";
import { isRecord, parseList, parseStored } from "./records";

// While an account is signed in, its data lies under the plain names of its keys; while somebody else may be, in one
// entry of its own. So whoever reads a key finds only what is theirs, and needn't ask whose it is.

/** Whose data lies under the plain names: of the account that signed in last, also after its sign-out. */
const OWNER_KEY = "@account_data_owner";
const awayKey = (accountId: number) => `@account_data_${accountId}` as const;
/** The family's record of an account lies here, whoever is signed in. */
const recordKey = (accountId: number) => `tovrendel_app_state_${accountId}` as const;

/** Owns what is written on behalf of an account that exists no more. */
const NOBODY = 0;

/** Until when all that the phone had was of this account: nobody noted before whose it was. */
export const SOLE_OWNER_UNTIL_KEY = "@sole_owner_until";

const inTurn = createSerialQueue();

const readOwner = async () => {
  const text = await getItem(OWNER_KEY);
  return text === null ? null : Number(text);
};

/** Before anybody was noted, it is whoever asks. */
const isHere = async (accountId: number) => [null, accountId].includes(await readOwner());

/**
 * What lies there before any owner was noted, as an earlier version left it, belongs to an account of which the phone has
 * a family's record: to the one who comes, if there are several. Without any, it is of the first who comes.
 */
async function ownerBefore(accountId: number) {
  const noted = await readOwner();
  if (noted !== null) return noted;
  const known = await recordOwners();
  const owner = known.length === 0 || known.includes(accountId) ? accountId : known[0];
  await setItem(SOLE_OWNER_UNTIL_KEY, new Date().toISOString());
  await setItem(OWNER_KEY, String(owner));
  return owner;
}

/** The accounts of which the phone has a family's record. */
const recordOwners = async () =>
  (await presentKeys()).flatMap(({ key, account }) => (account && key === recordKey(account) ? account : []));

/** Brings an account's data back to the plain names, and puts that of the one before it away. */
export const bringBack = (accountId: number) =>
  inTurn(async () => {
    const [owner, away] = await Promise.all([ownerBefore(accountId), getItem(awayKey(accountId))]);
    if (owner !== accountId) {
      await leave(owner);
      await setItem(OWNER_KEY, String(accountId));
    }
    if (away === null) return;
    for (const [key, text] of Object.entries(parseTexts(away))) await setItem(key as StoreKey, text);
    await removeItem(awayKey(accountId));
  });

/** Leaves nothing of the account that was here where the next one would find it. */
export const putAway = (accountId?: number) =>
  inTurn(async () => {
    const owner = accountId === undefined ? await readOwner() : await ownerBefore(accountId);
    if (owner !== null) await leave(owner);
  });

/** Puts away also what a sign-out removes: for who has to make room without having asked for that. */
export const putAllAway = (accountId: number) => inTurn(() => leave(accountId, { visitEnds: false }));

async function leave(accountId: number, { visitEnds = true } = {}) {
  const keys = await presentKeys();
  const texts: Texts = {};
  for (const { key, owner, account } of keys) {
    const waits =
      owner === "visit" ? !visitEnds && isOf(accountId, account) : owner === "account" && account === undefined;
    const text = waits ? await getItem(key) : null;
    if (text !== null) texts[key] = text;
  }
  if (accountId !== NOBODY) {
    // What was put away before is whole: beside it lies only what an interruption left, or what came too late.
    await updateItem(awayKey(accountId), (away) => JSON.stringify({ ...texts, ...parseTexts(away) }));
  }
  for (const { key, owner, account } of keys) {
    if (key in texts || (owner === "visit" && isOf(accountId, account))) await removeItem(key);
  }
}

/** Of a key that names no account, while this one is here. */
const isOf = (accountId: number, named = accountId) => named === accountId;

/**
 * Removes all that the phone keeps of an account, whoever is signed in by now. What children did stays as far as somebody
 * else on this phone has them: their other parent, or another family.
 */
export const forgetAccount = (accountId: number) =>
  inTurn(async () => {
    const isOwner = await isHere(accountId);
    const hasLeft = (await getItem(awayKey(accountId))) !== null;
    const keys = await presentKeys();
    const othersChildren = await childrenOfOthers(accountId);
    const children = await childrenOf(accountId);
    /** The logs don't say whose child they are about. When a phone that died on the way goes on, only shared ones are left. */
    const isShared = children
      ? children.flatMap(({ id, formerIds = [] }) => [id, ...formerIds]).some((id) => othersChildren.has(id))
      : othersChildren.size > 0;
    const stays = (entry: unknown) =>
      typeof entry === "string" ? othersChildren.has(GOAL.exec(entry)?.[1]) : isShared;
    for (const { key, owner, account } of keys) {
      const isGone = owner !== "phone" && (account === undefined ? isOwner : account === accountId);
      // It goes last: it says who the children are.
      if (key === recordKey(accountId)) continue;
      if (isGone && owner === "child") await updateItem(key, (text) => filled(parseList(text).filter(stays)));
      else if (isGone) await removeItem(key);
    }
    await removeItem(recordKey(accountId));
    if (isOwner && hasLeft) await setItem(OWNER_KEY, String(NOBODY));
  });

const filled = (list: unknown[]) => (list.length > 0 ? JSON.stringify(list) : null);

/** The ids of the children in the records that the phone has of other accounts. */
async function childrenOfOthers(accountId: number): Promise<Set<unknown>> {
  const others = (await recordOwners()).filter((id) => id !== accountId);
  const families = await Promise.all(others.map(childrenOf));
  return new Set(families.flatMap((children) => children ?? []).map(({ id }) => id));
}

/** Null when the phone has no record of the account. */
async function childrenOf(accountId: number) {
  const record = parseStored<{ children?: { id: string; formerIds?: string[] }[] }>(
    await getItem(recordKey(accountId)),
  );
  return record && (record.children ?? []);
}

/** The text of a key for an account; null while somebody else is there. */
export const readOwn = (accountId: number, key: StoreKey) =>
  inTurn(async () => ((await isHere(accountId)) ? getItem(key) : null));

/**
 * Changes the text of a key for an account, wherever it lies: what was asked for may come after a sign-out. Gives the
 * new text. Does nothing for an account that is gone from this phone.
 */
export const updateOwn = (accountId: number, key: StoreKey, change: (text: string | null) => string | null) =>
  inTurn(async () => {
    let changed: string | null = null;
    const away = await updateItem(awayKey(accountId), (away) => {
      if (away === null) return null;
      const { [key]: text = null, ...others } = parseTexts(away);
      changed = change(text);
      return JSON.stringify(changed === null ? others : { ...others, [key]: changed });
    });
    if (away !== null) return changed;
    return (await isHere(accountId)) ? updateItem(key, change) : null;
  });

/**
 * For an account's children whose ids change: old ids and new ones. Whatever the phone keeps about them goes along, also
 * when two have swapped their ids. Another account may know the same child under another name.
 */
export const moveChildren = (newIds: NewIds, accountId: number) =>
  inTurn(async () => {
    if (!(await isHere(accountId))) return;
    const othersChildren = await childrenOfOthers(accountId);
    // Not what is left of a removed child, and not where a brother goes by that id now: they would get it.
    const isFree = (id: string) => newIds[id] !== `${id}_` && !Object.values(newIds).includes(id);
    const stillKnown = Object.keys(newIds).filter((id) => othersChildren.has(id) && isFree(id));
    const moving = new Map<StoreKey, { is: StoreKey; text: string | null }>();
    for (const { key, owner, account, child = "", nameFor } of await presentKeys()) {
      if ((owner !== "account" && owner !== "child") || account !== undefined) continue;
      const text = await updateItem(
        key,
        (before) => before && withTicksOf(stillKnown, before, withNewIds(before, newIds)),
      );
      if (newIds[child]) moving.set(key, { is: nameFor(newIds[child]), text });
    }
    const arriving = new Map<StoreKey, string | null>();
    for (const { is, text } of moving.values()) {
      const present = arriving.get(is) ?? (moving.has(is) ? null : await getItem(is));
      arriving.set(is, joined(present, text));
    }
    for (const [key, text] of arriving) if (text !== null) await setItem(key, text);
    for (const key of moving.keys()) if (!arriving.has(key)) await removeItem(key);
  });

type Texts = { [key: string]: string };
type NewIds = { [id: string]: string };

function parseTexts(away: string | null): Texts {
  const texts = parseStored<Texts>(away);
  return isRecord(texts) ? texts : {};
}

/** Two lists about the same child become one; of anything else the one that moves counts. */
function joined(present: string | null, moved: string | null): string | null {
  const lists = [parseStored<unknown>(present), parseStored<unknown>(moved)];
  return lists.every(Array.isArray) ? JSON.stringify(lists.flat()) : (moved ?? present);
}

/** A goal of a child's week begins with the child's id. */
const GOAL = /^(.+)(_y-?\d+_w\d+_g-?\d+)$/s;

/** The stored value with the children's new ids; the very same text where it names none of them. */
function withNewIds(text: string, newIds: NewIds): string {
  let isChanged = false;
  const replace = (id: string) => {
    isChanged ||= Object.hasOwn(newIds, id);
    return newIds[id] ?? id;
  };
  const value = parseStored<unknown>(text);
  const renamed = JSON.stringify(value, (name, part) => {
    if (typeof part !== "string") return part;
    const [, child, goal] = GOAL.exec(part) ?? [];
    if (child) return replace(child) + goal;
    return name === "childId" ? replace(part) : part;
  });
  return isChanged ? renamed : text;
}

/** The other parent finds the ticked goals of these children by their old ids, until that record has heard of it. */
function withTicksOf(ids: string[], before: string, after: string): string {
  const isTheirs = (entry: unknown) => typeof entry === "string" && ids.includes(GOAL.exec(entry)?.[1] ?? "");
  const ticks = parseList<unknown>(before).filter(isTheirs);
  return ticks.length === 0 ? after : JSON.stringify([...new Set([...ticks, ...parseList<unknown>(after)])]);
}

type PresentKey = {
  key: StoreKey;
  owner: KeyOwner;
  /** Whom its name tells of. */
  account?: number;
  child?: string;
  /** The same key for another child. */
  nameFor: (child: string) => StoreKey;
};

const PART = /\{(\w+)\}/g;
/** What may stand for a part of a key's name, where not just anything does. */
const PARTS: { [part: string]: string | undefined } = { account: "\\d+", language: "nl|en|ar" };

/** Reads keys that are named after a line of the table: gives what stands for each part of its name. */
function readerOf(name: string): (key: string) => { [part: string]: string } | null {
  if (!name.includes("{")) return (key) => (key === name ? {} : null);
  const parts = [...name.matchAll(PART)].map(([, part]) => part);
  const pattern = new RegExp(`^${name.replace(PART, (_, part: string) => `(${PARTS[part] ?? ".+"})`)}$`, "s");
  return (key) => {
    const found = pattern.exec(key);
    return found && Object.fromEntries(parts.map((part, place) => [part, found[place + 1]]));
  };
}

/** What the table says about the keys that the phone holds now. What it doesn't name is left alone. */
async function presentKeys(): Promise<PresentKey[]> {
  const lines = Object.entries<KeyOwner>(STORE_KEYS).map(([name, owner]) => ({ name, owner, read: readerOf(name) }));
  // A whole name comes before one with parts, which may fit it too.
  lines.sort((one, other) => Number(one.name.includes("{")) - Number(other.name.includes("{")));
  return (await getAllKeys()).flatMap((key): PresentKey[] => {
    for (const { name, owner, read } of lines) {
      const parts = read(key);
      if (!parts) continue;
      const nameFor = (child: string) =>
        name.replace(PART, (_, part) => (part === "child" ? child : parts[part])) as StoreKey;
      return [{ key, owner, nameFor, child: parts.child, account: parts.account ? Number(parts.account) : undefined }];
    }
    return [];
  });
}
