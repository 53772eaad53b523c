import { buildConsultationDocx } from "@/lib/documents/consultation-document";
import { toBase64 } from "@/lib/documents/zip";
import { type Language, tx } from "@/lib/i18n/tx";
import { saveDocument } from "@/platform/files";
import { canShareFiles, shareFile } from "@/platform/share";
import type { AdvisorHistoryEntry } from "./conversation";

const MEDIA_TYPE = "application/vnd.openxmlformats-officedocument.wordprocessingml.document";
const LONGEST_NAME = 40;

/** After whom or what the talk is about, in letters and figures alone. */
export function documentName(childName: string, title: string, time: number): string {
  const name = (childName || title).replace(/[^\p{L}\p{N}]+/gu, "_").slice(0, LONGEST_NAME);
  return `${name || "consultation"}_${time}.docx`;
}

type Message = { role: string; content: string };

/** Writes a talk as a document and opens the share sheet for it. */
export async function shareTalk(entry: AdvisorHistoryEntry, messages: Message[], language: Language) {
  const title = entry.title || tx(language, "Consultation", "Consultation", "استشارة");
  const isArabic = language === "ar";
  const created = new Date(entry.createdAt);
  const date = Number.isNaN(created.getTime()) ? "" : created.toLocaleDateString(isArabic ? "ar-SA" : "en-US");
  const document = buildConsultationDocx({
    title,
    childName: entry.childName,
    date,
    messages: messages.map(({ role, content }) => ({ role, content })),
    isArabic,
  });
  const address = await saveDocument(documentName(entry.childName, title, Date.now()), toBase64(document));
  if (!(await canShareFiles())) return;
  await shareFile({
    address,
    mimeType: MEDIA_TYPE,
    title: tx(language, "Share consultation", "Share consultation", "مشاركة الاستشارة"),
  });
}
