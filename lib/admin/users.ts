/*
 * Narrows the list of accounts by role, unfinished profile and typed text, which must all hold
 * together, and gives the names of profile fields in three languages. Both parts are plain lookups
 * that keep no state.
 */
import { asTyped } from "@/lib/i18n/as-typed";
import type { Texts } from "@/lib/i18n/tx";
import type { AdminUser } from "./records";
import { effectiveRoles } from "./roles";

export type UserFilter = {
  search: string;
  /** Empty for all. */
  role: string;
  /**
   * Leaves accounts whose profileComplete is exactly false; one without that value is dropped too.
   */
  incompleteOnly: boolean;
};

/** What is typed finds names and addresses, and nothing else. */
export const filterUsers = (users: readonly AdminUser[], { search, role, incompleteOnly }: UserFilter) => {
  // Goes through the same conversion as the names and addresses below, so that both sides compare
  // alike.
  const text = asTyped(search.trim());
  return users.filter(
    (user) =>
      (!role || effectiveRoles(user).includes(role)) &&
      (!incompleteOnly || user.profileComplete === false) &&
      [user.name, user.email].some((known) => asTyped(known ?? "").includes(text)),
  );
};

/**
 * Texts in the order Dutch, English, Arabic. Just own keys are looked up, so "constructor" doesn't
 * find something inherited.
 */
const PROFILE_FIELDS: Record<string, Texts> = {
  firstName: ["Voornaam", "First name", "الاسم الأول"],
  lastName: ["Achternaam", "Last name", "اسم العائلة"],
  birthDate: ["Geboortedatum", "Date of birth", "تاريخ الميلاد"],
  address: ["Adres", "Address", "العنوان"],
  phoneNumber: ["Telefoonnummer", "Phone number", "رقم الهاتف"],
  gender: ["Geslacht", "Gender", "الجنس"],
  maritalStatus: ["Burgerlijke staat", "Marital status", "الحالة الاجتماعية"],
  children: ["Aantal kinderen", "Number of children", "عدد الأبناء"],
};

/** A field that this version doesn't know goes by its key. */
export const profileField = (key: string): Texts =>
  Object.hasOwn(PROFILE_FIELDS, key) ? PROFILE_FIELDS[key] : [key, key, key];
