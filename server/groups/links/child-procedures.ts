/*
 * Lets an account ask for a link to a child by its code, list its children and see a child's
 * parents. A request is a child link without acceptedBy; while it waits, the answers show the code
 * in place of the child's name. The two queries look at the waiting links as well as at the
 * account's own record, so a request shows up in both straight away.
 */
import { z } from "zod";
import type { Child } from "@/lib/app-state/types";
import type { Texts } from "@/lib/i18n/tx";
import { displayName, textFor } from "../../accounts";
import type { Account, Records } from "../../records";
import { signedInProcedure, verifiedProcedure } from "../../trpc";
import { type ChildLink, childIn, childLinks, childrenOf, isRaising, parentsOf, RELATIONSHIPS } from "./children";
import { coParentsOf } from "./co-parents";
import { refuse } from "./refusals";
import { nextLinkId, requestsFor } from "./requests";

/**
 * For a child whose link still waits, id and name both hold the code and the birth date is empty.
 */
export type LinkedChild = { id: string; name: string; birthDate: string; publicId?: string };

export type ChildParent = {
  id: number;
  name: string;
  publicId?: string;
  link?: { confirmed: boolean; relationship: ChildLink["relationship"] };
};

const WAITS: Texts = ["wacht op bevestiging", "waits for confirmation", "في انتظار التأكيد"];

/** The code that a phone makes by itself: the birth date, its weekday and the child's place in a list. */
const LOCAL_CODE = /^(\d{4})(\d{2})(\d{2})_[A-Z]{2}_(\d{3,})$/;

/** An account's own child by such a code. Some screens count the children by age, others as they were entered. */
function findByLocalCode(children: Child[], code: string): Child | undefined {
  // Any other form of code leaves year undefined and ends the search.
  const [, year, month, day, number] = LOCAL_CODE.exec(code) ?? [];
  if (!year) return;
  // Sorts a copy, as sort would reorder the record itself. A child without a birth date gets "9"
  // and so comes after the dated ones.
  const byAge = [...children].sort((one, other) => (one.birthDate || "9").localeCompare(other.birthDate || "9"));
  const place = Number(number) - 1;
  // The birth date must match in each case; the place only decides which child is tried first.
  // Take children entered as 2018-05-01 and 2015-03-10, and a code for 2015-03-10 ending in 002:
  // place 1 by age is the child of 2018, which fails, and place 1 as entered is the right one.
  return [byAge[place], children[place], ...children].find((child) => child?.birthDate === `${year}-${month}-${day}`);
}

const waitingLinks = (records: Records, account: Account) =>
  childLinks(records).filter(({ parentId, acceptedBy }) => parentId === account.id && acceptedBy === undefined);

export const childProcedures = {
  /** A child of another record is linked once a parent of it has agreed. Until then not even its name is told. */
  linkChildByPublicId: verifiedProcedure
    .input(z.object({ childPublicId: z.string(), relationship: z.enum(RELATIONSHIPS) }))
    .mutation(({ ctx: { records, account }, input }): { childName?: string } => {
      // Public codes and the pattern for local ones both use capitals, so small letters would find
      // nothing.
      const code = input.childPublicId.trim().toUpperCase();
      const children = childrenOf(records, account);
      const own = children.find(({ publicId }) => publicId === code) ?? findByLocalCode(children, code);
      // Who has only a copy of a child asks its parents as anybody else.
      if (own && isRaising(records, account, own)) {
        // The general "parent" doesn't overwrite a more precise relationship.
        if (input.relationship !== "parent") own.relationship = input.relationship;
        return { childName: own.name };
      }
      // A code counts as known only if a parent has that child on record. Somebody else's local
      // code therefore ends here, too.
      if (parentsOf(records, code).length === 0) throw refuse(account, "unknownChild", 404);
      const { relationship } = input;
      // Asking again changes the waiting request and adds no second one.
      const known = waitingLinks(records, account).find(({ publicId }) => publicId === code);
      if (known) known.relationship = relationship;
      else {
        const id = nextLinkId(records);
        childLinks(records).push({ id, publicId: code, parentId: account.id, relationship });
      }
      // Gives for instance "K0007-20150310 (waits for confirmation)".
      return { childName: `${code} (${textFor(account, WAITS)})` };
    }),

  myLinkedChildren: signedInProcedure.query(({ ctx: { records, account } }): LinkedChild[] => {
    // A child that is on record and also has a waiting link is listed once, as waiting.
    const waiting = waitingLinks(records, account);
    return [
      ...childrenOf(records, account).flatMap(({ name, birthDate, publicId }) =>
        publicId && !waiting.some((link) => link.publicId === publicId)
          ? [{ id: publicId, name, birthDate, publicId }]
          : [],
      ),
      ...waiting.map(({ publicId }) => ({ id: publicId, name: publicId, birthDate: "" })),
    ];
  }),

  /** Of a child's parents everyone sees those with whom they are linked, and who asks them for a link. */
  childParents: verifiedProcedure
    .input(z.object({ childId: z.string() }))
    .query(({ ctx: { records, account }, input: { childId } }): ChildParent[] => {
      const describe = (parent: Account, link: ChildParent["link"]) => {
        const { id, publicId } = parent;
        return { id, name: displayName(parent), publicId, link };
      };
      // Comes before the look at the own record: even with a copy of the child there, somebody who
      // waits sees only themselves.
      const waiting = waitingLinks(records, account).find(({ publicId }) => publicId === childId);
      if (waiting) return [describe(account, { confirmed: false, relationship: waiting.relationship })];

      const own = childIn(records, account, childId);
      if (!own) throw refuse(account, "notYourChild", 403);
      const links = childLinks(records).filter(({ publicId }) => publicId === childId);
      const parents = parentsOf(records, childId);
      const known = new Set([
        account.id,
        ...coParentsOf(records, account).map(({ id }) => id),
        ...requestsFor(records, account).map(({ sender }) => sender.id),
      ]);
      return records.accounts
        .filter(({ id }) => known.has(id))
        .flatMap((parent) => {
          // A link goes before parentage, so somebody whose request is still open shows as
          // unconfirmed.
          const link = links.find(({ parentId }) => parentId === parent.id);
          if (link) {
            const { relationship, acceptedBy } = link;
            return [describe(parent, { confirmed: acceptedBy !== undefined, relationship })];
          }
          // Drops, for example, a co-parent who shares other children with the account but not
          // this one.
          if (!parents.includes(parent)) return [];
          const relationship = parent.gender === "man" ? "biological_father" : "biological_mother";
          return [describe(parent, { confirmed: true, relationship })];
        });
    }),
};
