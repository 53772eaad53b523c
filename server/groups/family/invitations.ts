import { linkBetween } from "../../partnerships";
import { type Account, keep, type Records } from "../../records";
import { askPartner } from "../links/requests";

/** Somebody without an account, invited by mail as the other parent. */
export type Invitation = {
  id: number;
  senderId: number;
  email: string;
  name: string;
  relationship: "biological_father" | "biological_mother";
};

export const invitations = keep<Invitation[]>("invitations", []);

/** Whoever proves to own an invited address finds the invitations as link requests. */
export function turnInvitationsIntoRequests(records: Records, account: Account, now: Date) {
  const all = invitations(records);
  for (const invitation of all.filter(({ email }) => email === account.email)) {
    all.splice(all.indexOf(invitation), 1);
    const sender = records.accounts.find(({ id }) => id === invitation.senderId);
    if (sender && sender !== account && !linkBetween(records, account, sender)) {
      askPartner(records, sender, account, now);
    }
  }
}
