/*
 * Holds the wordings that the login, Google, registration, verification and reset steps answer
 * with, grouped by step. A translated entry is a triple in the order Dutch, English, Arabic, the
 * order in which tx takes its arguments too, while textsOf fetches an entry by its key. The
 * checking functions and hooks return an entry as it is, without choosing a language. Groups may
 * borrow from one another, so a lending group has to stand above the group that borrows.
 */
import { textsOf } from "@/lib/i18n/translate";
import type { Texts, Wording } from "@/lib/i18n/tx";

/**
 * Used with satisfies, not as an annotation: the values are checked as wordings, yet each group
 * keeps its own keys, so a misspelled key still fails to compile.
 */
type Messages = Record<string, Wording>;

export const SIGN_IN_AGAIN: Texts = ["Opnieuw inloggen", "Sign in again", "تسجيل الدخول مجددًا"];

/**
 * A plain string, as in refused and tokenMissing, reads the same in each language. The refused and
 * codeRefused entries are fallbacks for answers in which the server gives no text of its own.
 */
export const loginMessages = {
  codeMissing: [
    "Voer uw 2FA-code of back-upcode in",
    "Enter your 2FA or backup code",
    "أدخل رمز التحقق أو الرمز الاحتياطي",
  ],
  fieldsMissing: textsOf("auth.error_empty"),
  codeRefused: [
    "Ongeldige of verlopen verificatiecode",
    "Invalid or expired verification code",
    "رمز التحقق غير صالح أو منتهٍ",
  ],
  wrongPassword: textsOf("auth.error_wrong"),
  noAccount: textsOf("auth.error_not_found"),
  refused: "Login failed",
  tokenMissing: "Login response missing token",
  unreachable: textsOf("auth.error_connection"),
  resendRefused: [
    "Opnieuw versturen mislukt. Probeer het later nog eens.",
    "Could not resend the code. Please try again shortly.",
    "تعذّر إعادة إرسال الرمز. حاول مرة أخرى لاحقًا.",
  ],
} satisfies Messages;

/**
 * For the reason no_account, googleRefusal picks noAccount on a plain sign-in and
 * creationUnavailable when creating the account was already asked for. The texts say "above" and
 * "below", so they depend on where the screen puts its forms.
 */
export const googleMessages = {
  creationUnavailable: [
    "Account aanmaken met Google is nu niet beschikbaar. Maak hieronder een account aan met uw e-mailadres.",
    "Creating an account with Google is unavailable right now. Please create one with your email below.",
    "إنشاء حساب بواسطة Google غير متاح الآن. أنشئ حسابًا ببريدك الإلكتروني أدناه.",
  ],
  noAccount: [
    "Nog geen Veltari-account voor dit Google-account. Maak er direct een aan.",
    "No Veltari account yet for this Google account. Create one now.",
    "لا يوجد حساب فيلتاري لحساب Google هذا بعد. أنشئ حسابًا الآن.",
  ],
  hasPassword: [
    "Dit e-mailadres heeft een account met een wachtwoord. Log hierboven in met je e-mailadres.",
    "This email has a password account. Sign in with your email and password above.",
    "هذا البريد لديه حساب بكلمة مرور. سجّل الدخول أعلاه ببريدك وكلمة المرور.",
  ],
  administrator: [
    "Gebruik e-mail en wachtwoord om de 2FA-controle voor dit beheerdersaccount te voltooien.",
    "Use email and password to complete 2FA for this administrator account.",
    "استخدم البريد وكلمة المرور لإكمال التحقق بخطوتين لحساب الإدارة.",
  ],
} satisfies Messages;

/**
 * The detail lands in the sentence unchanged, so the caller cleans it first:
 * "missing_session_token" gives "Google sign-in failed (missing_session_token). Please try again."
 */
export const googleFailure = (detail: string): Wording => [
  `Google-inloggen mislukt (${detail}). Probeer het opnieuw.`,
  `Google sign-in failed (${detail}). Please try again.`,
  `فشل تسجيل الدخول بـ Google (${detail}). حاول مرة أخرى.`,
];

/**
 * The 6 in passwordShort is written out by hand, in Arabic as ٦, and has to change together with
 * MIN_PASSWORD_LENGTH.
 */
export const registrationMessages = {
  fieldsMissing: [
    "Vul uw voornaam, achternaam, e-mailadres en wachtwoord in",
    "Please enter your first name, last name, email and password",
    "أدخل اسمك الأول واسم العائلة وبريدك الإلكتروني وكلمة المرور",
  ],
  passwordShort: [
    "Wachtwoord moet minstens 6 tekens zijn",
    "Password must be at least 6 characters",
    "كلمة المرور يجب أن تكون ٦ أحرف على الأقل",
  ],
  passwordsDiffer: textsOf("auth.error_password_match"),
  emailTaken: textsOf("auth.error_exists"),
  refused: [
    "Registreren mislukt. Probeer het opnieuw.",
    "Registration failed. Please try again.",
    "فشل إنشاء الحساب. حاول مرة أخرى.",
  ],
  unreachable: [
    "Verbinding mislukt. Controleer uw internet.",
    "Connection failed. Check your internet.",
    "فشل الاتصال. تحقّق من الإنترنت.",
  ],
} satisfies Messages;

/**
 * A status of 429 gives tooManyAttempts for verifying and resending alike. The last two entries
 * are shared, so rewording them at their source changes them here too.
 */
export const verificationMessages = {
  tooManyAttempts: [
    "Te veel pogingen. Probeer het later opnieuw.",
    "Too many attempts. Please try again later.",
    "محاولات كثيرة جدًا. حاول مرة أخرى لاحقًا.",
  ],
  codeRefused: [
    "Ongeldige of verlopen code. Probeer het opnieuw.",
    "Invalid or expired code. Please try again.",
    "رمز غير صالح أو منتهي الصلاحية. حاول مرة أخرى.",
  ],
  resendRefused: loginMessages.resendRefused,
  unreachable: registrationMessages.unreachable,
} satisfies Messages;

/**
 * The password texts are separate from those for registration, and the 6 is spelled out once more.
 */
export const resetMessages = {
  emailMissing: ["Vul uw e-mailadres in", "Please enter your email", "أدخل بريدك الإلكتروني"],
  requestRefused: ["Er is iets misgegaan", "Something went wrong", "حدث خطأ ما"],
  unreachable: ["Netwerkfout", "Network error", "خطأ في الشبكة"],
  codeMissing: ["Vul de code in", "Please enter the code", "أدخل الرمز"],
  passwordShort: [
    "Wachtwoord moet minimaal 6 tekens zijn",
    "Password must be at least 6 characters",
    "يجب أن تكون كلمة المرور 6 أحرف على الأقل",
  ],
  passwordsDiffer: ["Wachtwoorden komen niet overeen", "Passwords do not match", "كلمات المرور غير متطابقة"],
  resetRefused: ["Ongeldige code", "Invalid code", "رمز غير صالح"],
} satisfies Messages;
