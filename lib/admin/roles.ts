import type { Texts } from "@/lib/i18n/tx";

type RoleLook = { title: Texts; color: `#${string}` };

/** What an account can be, from the least to the most. */
export const ROLES = {
  user: { title: ["Gebruiker", "User", "مستخدم"], color: "#6B7280" },
  parent: { title: ["Ouder", "Parent", "والد"], color: "#0891B2" },
  specialist: { title: ["Pedagogisch begeleider", "Educational specialist", "مشرف تربوي"], color: "#E65100" },
  moderator: { title: ["Moderator", "Moderator", "مشرف"], color: "#7C3AED" },
  admin: { title: ["Beheerder", "Admin", "مدير"], color: "#2563EB" },
  super_admin: { title: ["Eigenaar", "Owner", "مالك"], color: "#059669" },
} satisfies Record<string, RoleLook>;

export type UserRole = keyof typeof ROLES;
export const ROLE_KEYS = Object.keys(ROLES) as UserRole[];

/** A role that this version doesn't know goes by its key. */
export const roleLook = (key: string): RoleLook =>
  Object.hasOwn(ROLES, key) ? ROLES[key as UserRole] : { title: [key, key, key], color: ROLES.user.color };

export const effectiveRoles = ({ roles, role }: { roles?: string[]; role?: string }): string[] =>
  roles?.length ? roles : role ? [role] : [];

/** The roles of an account once one is given or taken: never none. */
export function withRole(held: string[], key: string, isGiven: boolean): string[] {
  const others = held.filter((role) => role !== key);
  if (isGiven) return [...others, key];
  return others.length > 0 ? others : ["user"];
}
