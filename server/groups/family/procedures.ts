/*
 * Derives families from partnerships and open invitations, and offers procedures to read them,
 * change a wife's permissions and invite the other parent. No family is stored: familyOf works it
 * out anew at each call, and both reading procedures rely on it. An invitation is saved first, and
 * becomes a link request at once if the address belongs to a verified account.
 */
import { z } from "zod";
import { findAccount } from "../../accounts";
import { isFree, linkBetween, partnersOf } from "../../partnerships";
import { type Account, nextId, type Permissions, type Records } from "../../records";
import { signedInProcedure, verifiedProcedure } from "../../trpc";
import { coWivesOf } from "../links/co-parents";
import { refuse } from "../links/refusals";
import { invitations, turnInvitationsIntoRequests } from "./invitations";

export type FamilyMember = {
  /**
   * An account's id as text, or "invited-3" for invitation 3. The prefix keeps the two kinds
   * apart, as their numbers may coincide.
   */
  id: string;
  /** Nobody's for a parent who is only a name yet. */
  userId: number | null;
  role: "vader" | "moeder";
  stubAccount: boolean;
  permissions?: Permissions;
};

const memberOf = (account: Account, role: FamilyMember["role"], permissions?: Permissions): FamilyMember => ({
  id: String(account.id),
  userId: account.id,
  role,
  stubAccount: false,
  permissions,
});

/** A family goes by its father; a mother's whose husband has no account by her. */
export function familyOf(records: Records, account: Account): { id: number; members: FamilyMember[] } | null {
  const partners = partnersOf(records, account);
  const invited = invitations(records)
    .filter(({ senderId }) => senderId === account.id)
    .map(({ id, relationship }): FamilyMember => {
      const role = relationship === "biological_father" ? "vader" : "moeder";
      return { id: `invited-${id}`, userId: null, role, stubAccount: true };
    });
  // Without a partner or an invitation there is no family: list then answers with an empty array,
  // and members refuses.
  if (partners.length + invited.length === 0) return null;

  const asWife = (wife: Account, husband: Account) =>
    memberOf(wife, "moeder", linkBetween(records, husband, wife)?.permissions);
  if (account.gender === "man") {
    const wives = partners.map((wife) => asWife(wife, account));
    return { id: account.id, members: [memberOf(account, "vader"), ...wives, ...invited] };
  }
  const [husband] = partners;
  // Her own id serves until she has a husband. If she is 7 and is then linked to account 3, the
  // family's id changes from 7 to 3, and members refuses the old one.
  if (!husband) return { id: account.id, members: [memberOf(account, "moeder"), ...invited] };
  const known = coWivesOf(records, account).map(({ id }) => id);
  const coWives = records.accounts.filter(({ id }) => known.includes(id));
  return {
    id: husband.id,
    // What her husband lets a co-wife do is between those two.
    members: [memberOf(husband, "vader"), asWife(account, husband), ...coWives.map((wife) => memberOf(wife, "moeder"))],
  };
}

const permission = z.boolean().optional();

export const procedures = {
  list: signedInProcedure.query(({ ctx: { records, account } }) => {
    const family = familyOf(records, account);
    if (!family) return [];
    // Each branch of familyOf puts the account itself among the members, which is what the
    // assertion rests on.
    const role = family.members.find(({ userId }) => userId === account.id)!.role;
    return [{ id: family.id, membership: { role, userId: account.id } }];
  }),

  members: signedInProcedure
    .input(z.object({ familyId: z.number() }))
    .query(({ ctx: { records, account }, input }): FamilyMember[] => {
      const family = familyOf(records, account);
      // A missing family gives undefined here, which differs from any number, so it is refused in
      // the same way.
      if (family?.id !== input.familyId) throw refuse(account, "notYourFamily", 403);
      return family.members;
    }),

  /** Only a father changes what his wives may do. */
  updatePermissions: verifiedProcedure
    .input(
      z
        .object({ memberId: z.string(), canEditChildren: permission, canManageGoals: permission })
        .refine(
          ({ canEditChildren, canManageGoals }) => (canEditChildren === undefined) !== (canManageGoals === undefined),
          "must hold exactly one permission",
        ),
    )
    .mutation(({ ctx: { records, account }, input: { memberId, ...given } }) => {
      // Only partners with an account are searched, so the id of an invited member finds nobody
      // and is refused.
      const wife = partnersOf(records, account).find(({ id }) => String(id) === memberId);
      if (account.gender !== "man" || !wife) throw refuse(account, "onlyFather", 403);
      const link = linkBetween(records, account, wife)!;
      // The refinement above leaves exactly one defined value. The test is for undefined and not
      // for truth, because false is a valid choice: it withdraws the permission.
      const [[name, isAllowed]] = Object.entries(given).filter(([, value]) => value !== undefined);
      // The spread keeps the other permission as it was.
      link.permissions = { ...link.permissions, [name]: isAllowed };
    }),

  invitePartner: verifiedProcedure
    .input(
      z.object({
        email: z.string().trim().toLowerCase(),
        name: z.string().trim().min(1),
        relationship: z.enum(["biological_father", "biological_mother"]),
      }),
    )
    .mutation(({ ctx: { service, records, account }, input }) => {
      // Checked here and not in the schema, so that the sender gets a refusal of the app's own.
      if (!z.email().safeParse(input.email).success) throw refuse(account, "noEmail");
      if (input.email === account.email) throw refuse(account, "ownEmail");
      if (!isFree(records, account)) {
        throw refuse(account, account.gender === "man" ? "hasFourWives" : "hasPartner");
      }
      const all = invitations(records);
      // Inviting the same address again updates the name and the relationship under the same id.
      // Another sender's invitation to that address is a separate one.
      const known = all.find(({ senderId, email }) => senderId === account.id && email === input.email);
      if (known) Object.assign(known, input);
      else all.push({ id: nextId(all), senderId: account.id, ...input });
      // Whether the address has an account already is nobody's business: the answer is the same.
      const invited = findAccount(records, input.email);
      // The invitation must be in the list by now, since this call reads it from there and removes
      // it. An account with an unverified address is treated like no account.
      if (invited?.emailVerified) turnInvitationsIntoRequests(records, invited, service.now());
      else service.log(`Mail to ${input.email}: an invitation to link as parents.`);
    }),
};
