/*
 * Answers support questions from a fixed table, without storing the conversation. The phone sends
 * the whole conversation along each time, and the signature given with a reply lets the server
 * recognise its own words when they come back. The last question is matched against the table;
 * without a match, or when that answer was given before, the reply points to the team and escalate
 * is true.
 */
import { createHmac, timingSafeEqual } from "node:crypto";
import { z } from "zod";
import type { Language } from "@/lib/i18n/tx";
import { openEndpoint } from "../../endpoint";
import type { Group } from "../../group";

/**
 * The signature is optional, so an assistant message without one passes the schema; it is left out
 * later, when the signatures are checked.
 */
const question = z.object({
  language: z.enum(["nl", "en", "ar"]),
  messages: z
    .array(
      z.object({
        role: z.enum(["user", "assistant"]),
        content: z.string(),
        signature: z.string().optional(),
      }),
    )
    .min(1)
    .max(500),
});

/**
 * One text for each Language, so a language added to that type makes the compiler ask for its text
 * in all answers.
 */
type Answer = { words: RegExp } & Record<Language, string>;

/**
 * The first match wins, so order matters: “no notification in my city” fits the first entry and
 * the last, and gets the first. Patterns also match inside longer words, as in “wachtwoorden”.
 * Keep them without the g flag: with it, test would remember its position between requests and
 * miss matches. Repeats are recognised by the exact text, so after a text is changed, its old
 * wording in a running conversation no longer counts as the same answer.
 */
const ANSWERS: Answer[] = [
  {
    words: /melding|notificatie|notif|adhan|إشعار|أذان/i,
    nl: "Open Instellingen, daarna Meldingen, en kijk of de meldingen aanstaan. Staat de telefoon op stil of spaart hij batterij, geef Veltari dan in de telefooninstellingen toestemming om op de achtergrond te werken.",
    en: "Open Settings, then Notifications, and check that they are switched on. If the phone is silent or saves battery, allow Veltari to work in the background in the phone's settings.",
    ar: "افتح الإعدادات ثم الإشعارات وتأكد من تفعيلها. وإن كان الهاتف صامتًا أو في وضع توفير الطاقة فاسمح لفيلتاري بالعمل في الخلفية من إعدادات الهاتف.",
  },
  {
    words: /inlog|wachtwoord|code|login|sign|password|دخول|كلمة المرور|رمز/i,
    nl: "Kies op het inlogscherm «Wachtwoord vergeten» en volg de mail. Geen mail gekregen? Kijk ook bij de ongewenste berichten.",
    en: "Choose “Forgot password” on the login screen and follow the e-mail. No e-mail? Look among the unwanted messages as well.",
    ar: "اختر «نسيت كلمة المرور» في شاشة الدخول واتبع الرسالة. إن لم تصلك فابحث في البريد غير المرغوب.",
  },
  {
    words: /gebedstijd|prayer|stad|locatie|location|city|صلاة|مدينة|موقع/i,
    nl: "Kies onder Instellingen uw stad en de rekenmethode van uw moskee. De tijden volgen meteen.",
    en: "Choose your city and your mosque's method under Settings. The times follow at once.",
    ar: "اختر مدينتك وطريقة الحساب التي يعتمدها مسجدك من الإعدادات، وتتغير المواقيت فورًا.",
  },
];

/**
 * Used both when nothing matches and when the table's answer has been given already. It speaks of
 * a button, and escalate is true in both cases.
 */
const HUMAN: Record<Language, string> = {
  nl: "Dit weet ik niet zeker. Het team helpt u graag verder via de knop hieronder.",
  en: "I'm not sure about this. The team will gladly help you by the button below.",
  ar: "لست متأكدًا من هذا. يسعد الفريق بمساعدتك عبر الزر أدناه.",
};

/**
 * The word before the content keeps these signatures apart from others made with the same secret.
 * Changing it, or the secret, makes earlier answers unrecognisable, so they drop out of the
 * conversation and may be given again.
 */
const sign = (secret: string, content: string) =>
  createHmac("sha256", secret).update(`support ${content}`).digest("hex");

/**
 * Compares the hex texts as bytes, without decoding them. A missing signature becomes an empty
 * one, whose length differs from the 64 characters of a SHA-256 in hex, so the message is left out
 * rather than causing an error.
 */
function isOurs(secret: string, { content, signature = "" }: { content: string; signature?: string }) {
  const expected = Buffer.from(sign(secret, content));
  const given = Buffer.from(signature);
  // The lengths must be compared first, because timingSafeEqual throws on buffers of unequal
  // length.
  return expected.length === given.length && timingSafeEqual(expected, given);
}

/** Answers questions about the app itself, also for who can't sign in. */
export const support = {
  procedures: {},
  endpoints: [
    openEndpoint("POST /api/support/chat", question, ({ service: { secret }, input: { language, messages } }) => {
      // Answers that we didn't sign could put words into our mouth.
      const known = messages.filter((message) => message.role === "user" || isOurs(secret, message));
      // Only the latest question is searched; earlier ones play no part in choosing the answer.
      const asked = known.filter(({ role }) => role === "user").at(-1)?.content ?? "";
      const answer = ANSWERS.find(({ words }) => words.test(asked));
      // Compared in the language of this request. Asking about “password” and then about “login”
      // leads to the same entry, so the second time the team is named instead. After switching
      // from Dutch to English the same question still gets its English answer, because the earlier
      // Dutch text differs.
      const isRepeated =
        answer && known.some(({ role, content }) => role === "assistant" && content === answer[language]);
      const reply = answer && !isRepeated ? answer[language] : HUMAN[language];
      // The reply is signed whichever text it is, so that the phone can send it back next time.
      // When no answer was found, isRepeated is undefined, but then the first half is already
      // true, so escalate is a boolean in all cases.
      return { reply, signature: sign(secret, reply), escalate: !answer || isRepeated };
    }),
  ],
} satisfies Group;
