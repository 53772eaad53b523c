/** An e-mail address as the server knows it. */
export const normalEmail = (email: string) => email.trim().toLowerCase();

export const buildSendVerificationPayload = (email: string) => ({ email: normalEmail(email) });

export const buildVerifyEmailPayload = (email: string, code: string) => ({
  email: normalEmail(email),
  code: code.trim(),
});

export const isValidVerificationCode = (code: string) => /^[0-9]{6}$/.test(code.trim());

/** Whether the server refused a call because the account's address isn't confirmed yet. */
export const isEmailNotVerifiedError = (value: unknown): boolean =>
  typeof value === "object" && value !== null && "message" in value && value.message === "email_not_verified";
