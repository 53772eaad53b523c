import { listCopies } from "@/lib/advisor/device-copies";
import type { Child, ChildIssue, QuestionAndAnswer } from "@/lib/app-state/types";
import type { Language } from "@/lib/i18n/tx";
import { callProcedure, queryProcedure } from "@/lib/server/call-procedure";
import { getDeviceId } from "@/lib/server/device-id";
import { getUserInfo } from "@/lib/session/session-store";
import { updateOwn } from "@/lib/store/own-data";
import { getAllKeys, getItem } from "@/platform/store";

/** The server's archive keeps consultations beside the talks with the advisor, by phone. */
export type ConsultedIssue = Pick<ChildIssue, "id" | "description" | "treatmentPlan" | "analyticalQA">;

type ArchivedRow = { dbId: number; childName?: string; title?: string; messageCount: number };

const TITLE_LENGTH = 50;

/** Where the phone keeps the number of an issue's row. */
export const consultationArchiveKey = (issueId: string) => `@issue_consultation_${issueId}` as const;

export const consultationTitle = (description: string) => description.slice(0, TITLE_LENGTH);

export function consultationMessages({ description, treatmentPlan, analyticalQA }: Omit<ConsultedIssue, "id">) {
  const asked = (analyticalQA ?? []).flatMap(({ question, answer }: QuestionAndAnswer) => [
    { role: "assistant" as const, content: question },
    { role: "user" as const, content: answer },
  ]);
  return [
    { role: "user" as const, content: description },
    ...asked,
    { role: "assistant" as const, content: treatmentPlan || "" },
  ];
}

export const findArchivedRow = (
  rows: readonly ArchivedRow[],
  childName: string,
  title: string,
  messageCount: number,
): number | undefined =>
  rows.find((row) => row.childName === childName && row.title === title && row.messageCount === messageCount)?.dbId;

const readRowId = (issueId: string) => getItem(consultationArchiveKey(issueId));

const noteRow = (accountId: number, issueId: string, dbId: number | null) =>
  updateOwn(accountId, consultationArchiveKey(issueId), () => dbId?.toString() ?? null);

const readAccountId = async () => (await getUserInfo())?.id ?? 0;

/** Once the parent has gone on from a consultation in the advisor's chat, its row holds that talk. */
const listTalkRows = async (accountId: number) => (await listCopies(accountId)).map(({ dbId }) => dbId);

/** The numbers of the rows in which this account's consultations are archived. */
export async function listArchivedRows(): Promise<number[]> {
  const keys = (await getAllKeys()).filter((key) => key.startsWith(consultationArchiveKey("")));
  return (await Promise.all(keys.map(getItem))).map(Number);
}

/** Writes a consultation into the row that it has, or into a new one. Fails without an answer of the server. */
async function archiveConsultation(consultation: ConsultedIssue, child: Child, language: Language) {
  if (!consultation.treatmentPlan) return;
  // By the time of the answer it may be somebody else.
  const accountId = await readAccountId();
  const known = Number(await readRowId(consultation.id)) || undefined;
  const isTalk = known !== undefined && (await listTalkRows(accountId)).includes(known);
  // Without an answer, the new row is then looked for as that of any other consultation.
  if (isTalk) await noteRow(accountId, consultation.id, null);
  const { output } = await callProcedure("aiChat.saveConversationToDb", {
    ...(!isTalk && { dbId: known }),
    deviceId: await getDeviceId(),
    consultationType: "child",
    childId: child.id,
    childName: child.name,
    language,
    title: consultationTitle(consultation.description),
    messages: consultationMessages(consultation),
  });
  // The server makes a new row in place of one that was deleted.
  if (output?.dbId && output.dbId !== known) await noteRow(accountId, consultation.id, output.dbId);
}

/** The issues that are being archived: a new one also sets off the search for those that were missed. */
const underWay = new Set<string>();

/** Keeps a plan under its issue, and archives the consultation behind it. Only the first of the two can fail. */
export async function keepAndArchive(
  consultation: ConsultedIssue,
  child: Child,
  language: Language,
  keep: () => Promise<unknown>,
) {
  underWay.add(consultation.id);
  try {
    await keep();
  } catch (error) {
    underWay.delete(consultation.id);
    throw error;
  }
  archiveConsultation(consultation, child, language)
    .catch((error) => console.error("Error archiving consultation:", error))
    .finally(() => underWay.delete(consultation.id));
}

async function listRows(): Promise<ArchivedRow[]> {
  try {
    const { ok, output } = await queryProcedure("aiChat.listConversationsFromDb", { deviceId: await getDeviceId() });
    const talks = await listTalkRows(await readAccountId());
    return ok && Array.isArray(output) ? output.filter(({ dbId }) => !talks.includes(dbId)) : [];
  } catch {
    return [];
  }
}

/** Archives what an earlier try missed. Ends before the next issue once `isStopped` says so. Never fails. */
export async function archiveMissing(
  child: Child,
  issues: ChildIssue[],
  language: Language,
  isStopped: () => boolean,
): Promise<void> {
  const own = issues.filter(({ treatmentPlan, syncedFromPartner }) => treatmentPlan && !syncedFromPartner);
  const rowIds = await Promise.all(own.map(({ id }) => readRowId(id).catch(() => null)));
  const missing = own.filter((_, place) => !rowIds[place]);
  if (missing.length === 0 || isStopped()) return;

  const rows = await listRows();
  for (const issue of missing) {
    if (isStopped()) return;
    if (underWay.has(issue.id)) continue;
    underWay.add(issue.id);
    try {
      if (!(await readRowId(issue.id))) await findOrArchive(issue, child, language, rows);
    } catch {
      // The next visit of the screen tries again.
    } finally {
      underWay.delete(issue.id);
    }
  }
}

/** One row serves one issue. */
async function findOrArchive(issue: ChildIssue, child: Child, language: Language, rows: ArchivedRow[]) {
  const title = consultationTitle(issue.description);
  const dbId = findArchivedRow(rows, child.name, title, consultationMessages(issue).length);
  if (dbId === undefined) return archiveConsultation(issue, child, language);
  rows.splice(
    rows.findIndex((row) => row.dbId === dbId),
    1,
  );
  await noteRow(await readAccountId(), issue.id, dbId);
}
