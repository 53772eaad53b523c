import { z } from "zod";
import { isProfileComplete, missingFields } from "@/lib/app-state/completeness";
import { addAccount, displayName, findAccount, placeOf } from "../../accounts";
import { checkRoles, consoleRole, keepLastOwner } from "../../console";
import { hashPassword } from "../../passwords";
import { emptyProfile } from "../../profile-data";
import { phonesOf } from "../../pushes";
import type { Account, Records } from "../../records";
import { entryOf, refusalFor } from "../../refusal";
import { rolesOf, setRoles } from "../../roles";
import { consoleProcedure } from "../../trpc";
import { consultationsOf } from "../aiChat/procedures";
import { endAccount } from "../children/removal";
import { refuse } from "../links/refusals";
import { allFamilies } from "../specialist/families";
import { dismiss, giveProfile, isSpecialist } from "../specialist/records";
import { allChildren } from "./families";

/** Teachers are only kept: no screen gives that role. */
const ROLE_KEYS = ["user", "parent", "specialist", "teacher", "moderator", "admin", "super_admin"];
const role = z.string().refine((key) => ROLE_KEYS.includes(key), "is no role");

/** An account as the console lists it. The service may leave out every field but the number. */
export type AdminUser = {
  id: number;
  name?: string;
  email?: string;
  publicId?: string;
  role?: string;
  roles?: string[];
  profileComplete?: boolean;
  missingProfileFields?: string[];
  loginMethod?: string;
  provider?: string;
  createdAt?: string;
  lastSignedIn?: string;
  lastLoginAt?: string;
  lastActive?: string;
  /** Says no more than that there is one. */
  pushToken?: string;
  city?: string;
  lat?: number;
  lng?: number;
};

function describeUser(records: Records, account: Account): AdminUser {
  const { id, email, publicId, role, loginMethod, createdAt, lastSignedIn, place } = account;
  const profile = records.profiles[id] ?? emptyProfile();
  return {
    id,
    name: displayName(account),
    email,
    publicId,
    role,
    roles: rolesOf(account),
    profileComplete: isProfileComplete(profile),
    missingProfileFields: missingFields(profile),
    loginMethod,
    createdAt,
    lastSignedIn,
    lastActive: lastSignedIn,
    pushToken: phonesOf(records, account) > 0 ? "set" : undefined,
    city: placeOf(records, account).city || undefined,
    lat: place && Number(place.lat),
    lng: place && Number(place.lng),
  };
}

function changeRoles(records: Records, account: Account, roles: string[]) {
  setRoles(account, roles);
  if (isSpecialist(account)) giveProfile(records, account);
  else dismiss(records, account);
}

const userId = z.int().positive();

export const userProcedures = {
  dashboard: consoleProcedure.query(({ ctx: { records } }) => ({
    totalUsers: records.accounts.length,
    totalFamilies: allFamilies(records).length,
    totalChildren: allChildren(records).length,
    totalMessages: records.messages.length,
    totalConversations: records.accounts.reduce((sum, account) => sum + consultationsOf(records, account).length, 0),
  })),

  users: consoleProcedure.query(({ ctx: { records } }) =>
    records.accounts.map((account) => describeUser(records, account)),
  ),

  /** All that the account is from now on. */
  updateUserRoles: consoleProcedure
    .input(z.object({ userId, roles: z.array(role).min(1) }))
    .mutation(({ ctx: { records, account, role }, input: { userId, roles } }) => {
      const user = entryOf(records.accounts, userId);
      checkRoles(records, account, role, user, roles);
      changeRoles(records, user, roles);
    }),

  /** Leaves the account this one role. */
  updateUserRole: consoleProcedure
    .input(z.object({ userId, role: z.literal("user") }))
    .mutation(({ ctx: { records, account, role }, input: { userId, role: only } }) => {
      const user = entryOf(records.accounts, userId);
      checkRoles(records, account, role, user, [only]);
      changeRoles(records, user, [only]);
    }),

  deleteUser: consoleProcedure.input(z.object({ userId })).mutation(({ ctx: { records, account, role }, input }) => {
    const user = entryOf(records.accounts, input.userId);
    // Everybody may give up their own account.
    if (user === account) keepLastOwner(records, account, user);
    else checkRoles(records, account, role, user, []);
    endAccount(records, user);
  }),

  createSpecialist: consoleProcedure
    .input(
      z.object({
        name: z.string().trim().min(1),
        email: z.string().trim().toLowerCase().min(1),
        password: z.string().min(6),
      }),
    )
    .mutation(async ({ ctx, input: { name, email, password } }) => {
      const { service, records, account } = ctx;
      if (!z.email().safeParse(email).success) throw refuse(account, "noEmail");
      const hash = await hashPassword(password);
      // A colleague can have taken the right meanwhile.
      consoleRole(ctx);
      if (findAccount(records, email)) {
        throw refusalFor(account, [
          "Er is al een account met dit e-mailadres.",
          "There is an account with this email address already.",
          "يوجد حساب بهذا البريد الإلكتروني.",
        ]);
      }
      const [firstName, ...rest] = name.split(/\s+/);
      const { language } = account;
      const fields = { email, firstName, lastName: rest.join(" "), language, password: hash };
      const created = addAccount(records, { ...fields, loginMethod: "email" }, service.now());
      changeRoles(records, created, ["specialist"]);
      return { id: created.id };
    }),
};
