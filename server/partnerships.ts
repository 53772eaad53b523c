import type { Account, Partnership, Records } from "./records";
import { refusalFor } from "./refusal";

type Id = Pick<Account, "id">;

export const otherIn = ({ senderId, recipientId }: Pick<Partnership, "senderId" | "recipientId">, { id }: Id) =>
  senderId === id ? recipientId : senderId;

/** All that an account ever had with spouses: waiting, good or ended. */
export const allLinksOf = ({ partnerships }: Records, { id }: Id) =>
  partnerships.filter(({ senderId, recipientId }) => senderId === id || recipientId === id);

/** The account's links to spouses, also those that wait for a confirmation. */
export const linksOf = (records: Records, account: Id) =>
  allLinksOf(records, account).filter(({ dissolved }) => !dissolved);

export const linkBetween = (records: Records, account: Id, other: Id) =>
  linksOf(records, account).find((link) => otherIn(link, account) === other.id);

/** The confirmed spouses, in the order in which they were linked. */
export const partnersOf = (records: Records, account: Id): Account[] =>
  linksOf(records, account)
    .filter(({ confirmed }) => confirmed)
    .flatMap((link) => records.accounts.filter(({ id }) => id === otherIn(link, account)));

/** Whether both are married to the same husband: what they know of each other is his to decide. */
export const isCoWife = (records: Records, one: Id, other: Id) => {
  const husbands = partnersOf(records, one);
  return one.id !== other.id && partnersOf(records, other).some((husband) => husbands.includes(husband));
};

/** The confirmed spouse whom a call is about: the one that it names, else the only one. */
export function partnerFor(records: Records, account: Account, partnerId?: number): Account {
  const partners = partnersOf(records, account);
  if (partnerId === undefined && partners.length > 1) {
    const texts = ["Kies eerst een partner.", "Choose a partner first.", "اختر الشريك أولًا."] as const;
    throw refusalFor(account, texts);
  }
  const partner = partners.find(({ id }) => partnerId === undefined || id === partnerId);
  if (partner) return partner;
  throw refusalFor(
    account,
    ["U bent niet met deze persoon gekoppeld.", "You aren't linked with this person.", "لست مرتبطًا بهذا الشخص."],
    403,
  );
}

const spousesAllowed = ({ gender }: Account) => (gender === "man" ? 4 : 1);

/** A woman has one husband, a man up to four wives. */
export const isFree = (records: Records, account: Account) =>
  partnersOf(records, account).length < spousesAllowed(account);

export const isCouple = (one: Account, other: Account) => one.gender === undefined || one.gender !== other.gender;

/**
 * Whether an account may change its gender to this one: not to that of a spouse. What spouses may read of each other
 * depends on which of them is the husband.
 */
export const mayBe = (records: Records, account: Account, gender: Account["gender"]) =>
  partnersOf(records, account).every((partner) => isCouple({ ...account, gender }, partner));
