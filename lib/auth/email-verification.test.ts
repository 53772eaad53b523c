/*
 * Pins how addresses and codes are normalised, the six-digit rule, and the exact match that marks
 * an unconfirmed address.
 */
import { buildVerifyEmailPayload, isEmailNotVerifiedError, isValidVerificationCode } from "./email-verification";

test("an address and a code go out as the server knows them", () => {
  expect(buildVerifyEmailPayload("  Umm.Yusuf@Mail.NL ", " 123456\n")).toEqual({
    email: "umm.yusuf@mail.nl",
    code: "123456",
  });
});

// Only outer spaces are trimmed, so "123 56" fails on its inner one; Arabic-Indic digits fail
// because the pattern takes 0-9 alone.
test.each([
  ["123456", true],
  [" 123456 ", true],
  ["12345", false],
  ["1234567", false],
  ["123 56", false],
  ["12345a", false],
  ["١٢٣٤٥٦", false],
])("%j is a code: %s", (code, expected) => {
  expect(isValidVerificationCode(code)).toBe(expected);
});

test("only the server's own failure opens the verification", () => {
  const failures = [new Error("email_not_verified"), null, "email_not_verified", { message: "Email_not_verified" }];
  expect(failures.map(isEmailNotVerifiedError)).toEqual([true, false, false, false]);
});
