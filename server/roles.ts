import type { Account, Role, Session } from "./records";

/** From the least to the most. */
const ORDER: readonly Role[] = ["user", "parent", "specialist", "moderator", "admin", "super_admin"];

/** Whoever holds one of these runs the service, and so always signs in with a second factor. */
export const CONSOLE_ROLES: readonly string[] = ["moderator", "admin", "super_admin"];

export const rolesOf = ({ roles, role }: Pick<Account, "roles" | "role">): string[] =>
  roles && roles.length > 0 ? roles : [role];

/** Keeps the one role, which the session's token names, the highest of all. */
export function setRoles(account: Account, roles: string[]) {
  account.roles = roles.length > 0 ? [...new Set(roles)] : ["user"];
  account.role = ORDER.findLast((role) => account.roles?.includes(role)) ?? "user";
}

export const isOnTeam = (account: Account) => rolesOf(account).some((role) => CONSOLE_ROLES.includes(role));

/** How a second factor is asked for; undefined for who needs none. */
export const factorOf = (account: Account) => account.secondFactor ?? (isOnTeam(account) ? "email" : undefined);

/** A new right begins with the next sign-in, a lost one ends at once. */
export const actingRole = (account: Account, session?: Session) =>
  session?.role && rolesOf(account).includes(session.role) ? session.role : "user";
