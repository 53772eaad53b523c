import type { Texts } from "@/lib/i18n/tx";
import { displayName } from "../../accounts";
import { addMessage } from "../../messages";
import { isCoWife } from "../../partnerships";
import { type Account, nextId, type Partnership, type Records } from "../../records";
import { type ChildLink, childLinks, parentsOf } from "./children";

export type LinkRequest = { senderId: number; senderName: string; partnershipId: number };

const ASKS: Texts = ["Ik wil graag met u koppelen.", "I would like to link with you.", "أود الارتباط بك."];

/** Nothing is shared before the other has accepted. */
export function askPartner(records: Records, from: Account, to: Account, now: Date) {
  records.partnerships.push({ id: nextLinkId(records), senderId: from.id, recipientId: to.id, confirmed: false });
  addMessage(records, { from, to, type: "link_request", content: ASKS }, now);
}

/** One count for both kinds, since a request goes by the number of either. */
export const nextLinkId = (records: Records) => nextId([...records.partnerships, ...childLinks(records)]);

type Asked = { sender: Account; partnership?: Partnership; children: ChildLink[] };

/** Who waits for this account's answer: to marry, to be a parent of one of its children, or both at once. */
export function requestsFor(records: Records, account: Account): Asked[] {
  const partnerships = records.partnerships.filter(
    ({ recipientId, confirmed, dissolved }) => recipientId === account.id && !confirmed && !dissolved,
  );
  const children = childLinks(records).filter(
    ({ publicId, acceptedBy, parentId }) =>
      acceptedBy === undefined &&
      parentId !== account.id &&
      parentsOf(records, publicId).some(({ id }) => id === account.id),
  );
  return records.accounts.flatMap((sender) => {
    // Their husband answers for a child that she wants to be linked with.
    if (isCoWife(records, account, sender)) return [];
    const asked = {
      sender,
      partnership: partnerships.find(({ senderId }) => senderId === sender.id),
      children: children.filter(({ parentId }) => parentId === sender.id),
    };
    return asked.partnership || asked.children.length > 0 ? [asked] : [];
  });
}

export const describeRequest = ({ sender, partnership, children: [child] }: Asked): LinkRequest => ({
  senderId: sender.id,
  senderName: displayName(sender),
  partnershipId: (partnership ?? child).id,
});
