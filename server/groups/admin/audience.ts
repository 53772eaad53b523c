import { z } from "zod";
import { isProfileComplete } from "@/lib/app-state/completeness";
import type { Child } from "@/lib/app-state/types";
import { placeOf } from "../../accounts";
import { partnersOf } from "../../partnerships";
import { emptyProfile } from "../../profile-data";
import type { Account, Records } from "../../records";
import { rolesOf } from "../../roles";

/** Whom a message is for. What is absent, false or empty narrows nothing. */
export const audience = z.object({
  countries: z.array(z.string()).optional(),
  cities: z.array(z.string()).optional(),
  incompletePersonal: z.boolean().optional(),
  incompleteAnalytical: z.boolean().optional(),
  incompleteChildren: z.boolean().optional(),
  gender: z.enum(["vrouw", "man"]).optional(),
  notLinkedSpouse: z.literal(true).optional(),
});

export const CATEGORIES = [
  "incompleteAnalytical",
  "incompleteChildren",
  "incompletePersonal",
  "notLinkedSpouse",
] as const satisfies (keyof z.infer<typeof audience>)[];
export type Category = (typeof CATEGORIES)[number];

const profileOf = ({ profiles }: Records, { id }: Account) => profiles[id] ?? emptyProfile();

/** Those for whom the app itself asks to fill in more. */
const needsProfile = ({ profileCompleted, laterInvullen, birthDate }: Child) =>
  !profileCompleted || laterInvullen || !birthDate;

export const incompleteChildrenOf = (records: Records, account: Account): string[] =>
  profileOf(records, account)
    .children.filter(needsProfile)
    .map(({ name }) => name);

/** Whom a ready-made message asks for something that they have yet to do. */
const CONCERNS: Record<Category, (records: Records, account: Account) => boolean> = {
  incompletePersonal: (records, account) => !isProfileComplete(profileOf(records, account)),
  incompleteAnalytical: (records, account) => !profileOf(records, account).parentProfileCompleted,
  incompleteChildren: (records, account) => incompleteChildrenOf(records, account).length > 0,
  notLinkedSpouse: (records, account) =>
    profileOf(records, account).parentProfile.maritalStatus === "getrouwd" && partnersOf(records, account).length === 0,
};

const isAmong = (list: string[] | undefined, value: string) => !list?.length || list.includes(value);

/** All conditions have to hold; of one list any value will do. */
export const reachedBy = (records: Records, wanted: z.infer<typeof audience>, roles: string[] = []): Account[] =>
  records.accounts.filter((account) => {
    const { city, country } = placeOf(records, account);
    return (
      isAmong(wanted.countries, country) &&
      isAmong(wanted.cities, city) &&
      (!wanted.gender || account.gender === wanted.gender) &&
      (roles.length === 0 || rolesOf(account).some((role) => roles.includes(role))) &&
      CATEGORIES.every((category) => !wanted[category] || CONCERNS[category](records, account))
    );
  });
