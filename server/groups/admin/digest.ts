import { z } from "zod";
import { COLUMNS, type EmailDigestSettings, type EmailSettingsRow } from "@/lib/admin/email-settings";
import { keep, nextId, type Records } from "../../records";
import { consoleProcedure } from "../../trpc";
import { publishedItems } from "../content/managed";

const text = z.string();

const settings = z.strictObject({
  autoSendOnPublish: z.boolean(),
  autoSendWeekly: z.boolean(),
  audience: text,
  subjectAr: text,
  subjectNl: text,
  subjectEn: text,
  introAr: text,
  introNl: text,
  introEn: text,
  closingAr: text,
  closingNl: text,
  closingEn: text,
  appUrl: text,
  siteUrl: text,
  subscribeUrl: text,
});

type Row = Record<keyof EmailSettingsRow, string | number | boolean | null>;
export type DigestSend = { id: number; mode: string; status: string; sentAt: string; recipientCount?: number };

const emptyRow = {
  ...Object.fromEntries(Object.values(COLUMNS).map((column) => [column, null])),
  audience: "all",
} as Row;

export const digestOf = keep<{ row: Row; log: DigestSend[]; sentItems: number[] }>("emailDigest", {
  row: emptyRow,
  log: [],
  sentItems: [],
});

/** What was published since the last digest. */
const newArticles = (records: Records) =>
  publishedItems(records).filter(({ id }) => !digestOf(records).sentItems.includes(id));

export const digestProcedures = {
  getEmailSettings: consoleProcedure.query(({ ctx: { records } }): Row | null => digestOf(records).row),

  updateEmailSettings: consoleProcedure.input(settings).mutation(({ ctx: { records }, input }) => {
    const entries = Object.entries(COLUMNS).map(([name, column]) => [column, input[name as keyof EmailDigestSettings]]);
    digestOf(records).row = Object.fromEntries(entries);
  }),

  previewDigest: consoleProcedure.query(({ ctx: { records, account } }): { id?: number; title: string }[] =>
    newArticles(records).map(({ id, translations }) => {
      const own = translations.find(({ language }) => language === account.language) ?? translations[0];
      return { id, title: own.title };
    }),
  ),

  /** A test goes to who asks for it. */
  sendDigest: consoleProcedure
    .input(z.object({ mode: z.enum(["test", "all"]) }))
    .mutation(
      ({ ctx: { service, records, account }, input: { mode } }): { recipientCount?: number; articleCount?: number } => {
        const digest = digestOf(records);
        const articles = newArticles(records);
        const articleCount = articles.length;
        if (mode === "all" && articleCount === 0) return { recipientCount: 0, articleCount };
        const readers = mode === "test" ? [account] : records.accounts.filter(({ emailVerified }) => emailVerified);
        for (const { email } of readers) service.log(`Mail to ${email}: the digest, with ${articleCount} articles.`);
        if (mode === "all") digest.sentItems.push(...articles.map(({ id }) => id));
        const recipientCount = readers.length;
        const sentAt = service.now().toISOString();
        digest.log.unshift({ id: nextId(digest.log), mode, status: "sent", sentAt, recipientCount });
        return { recipientCount, articleCount };
      },
    ),

  emailLog: consoleProcedure.query(({ ctx: { records } }) => digestOf(records).log),
};
