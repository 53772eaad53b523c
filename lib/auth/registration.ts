/*
 * Checks a registration form and shapes it for sending. The check gives the first problem as a
 * wording, or null, and the payload leaves the repeated password out.
 */
import type { Language, Wording } from "@/lib/i18n/tx";
import { normalEmail } from "./email-verification";
import { registrationMessages } from "./messages";

export type RegistrationForm = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  repeatedPassword: string;
};

/**
 * The repeated password isn't listed: leaving it empty shows up as a difference instead.
 */
export const REQUIRED_REGISTRATION_FIELDS = ["firstName", "lastName", "email", "password"] as const;
export const MIN_PASSWORD_LENGTH = 6;

/**
 * Absent fields and fields of spaces alone count as empty.
 */
export const isRegistrationComplete = (form: Partial<RegistrationForm>) =>
  REQUIRED_REGISTRATION_FIELDS.every((field) => (form[field] ?? "").trim() !== "");

/** What the user has to mend before the form can be sent. */
export function registrationProblem(form: RegistrationForm): Wording | null {
  if (!isRegistrationComplete(form)) return registrationMessages.fieldsMissing;
  // Counts the untrimmed password, so "abc" with three spaces has 6 and passes.
  if (form.password.length < MIN_PASSWORD_LENGTH) return registrationMessages.passwordShort;
  return form.repeatedPassword === form.password ? null : registrationMessages.passwordsDiffer;
}

/** The password goes out exactly as typed. */
export const buildRegistrationPayload = (form: RegistrationForm, language: Language) => ({
  firstName: form.firstName.trim(),
  lastName: form.lastName.trim(),
  email: normalEmail(form.email),
  password: form.password,
  language,
});
