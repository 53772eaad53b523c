import type { Account, Records } from "./records";

const other = (account: Account, { senderId, recipientId }: { senderId: number; recipientId: number }) =>
  senderId === account.id ? recipientId : senderId;

/** The account's links to spouses, also those that wait for a confirmation. */
export const linksOf = ({ partnerships }: Records, account: Account) =>
  partnerships.filter(({ senderId, recipientId }) => senderId === account.id || recipientId === account.id);

/** The confirmed spouses, in the order in which they were linked. */
export const partnersOf = (records: Records, account: Account): Account[] =>
  linksOf(records, account)
    .filter(({ confirmed }) => confirmed)
    .flatMap((link) => records.accounts.filter(({ id }) => id === other(account, link)));
