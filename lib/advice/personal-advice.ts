import { askAI } from "@/lib/ai/ask-ai";
import type { Kept } from "@/lib/ai/use-answer";
import type { Asker } from "@/lib/ai/use-asker";
import type { Language } from "@/lib/i18n/tx";
import { saveLastAdviceTitle } from "@/lib/notifications/advice-store";
import { scheduleDailyAdviceNotification, showAdviceWidget } from "@/lib/notifications/daily-reminders";
import { isStillSignedIn } from "@/lib/session/session-store";
import { readOwnRecord, writeOwnRecord } from "@/lib/store/own-records";
import type { StoreKey } from "@/platform/store-keys";
import { type AdviceAge, adviceDiagnosticSig, adviceStillFresh } from "./freshness";
import { adviceRequest, quickTipsRequest } from "./request";
import type { AdviceSection } from "./sections";

/** What the server advises: titled sections or one text, never both. */
export type Advice = { sections: AdviceSection[]; advice: null } | { sections: null; advice: string };

const adviceKey = (language: Language) => `personal_advice_cache_${language}` as const;
const tipsKey = (language: Language) => `quick_tips_cache_${language}` as const;

/** A kept answer counts for a week, and only while the family is as it was. */
async function readKept<T extends object>(key: StoreKey, { state, userId, now }: Asker): Promise<T | null> {
  if (userId === undefined) return null;
  const kept = await readOwnRecord<T & AdviceAge & { sig: string }>(key, userId);
  return kept && adviceStillFresh(kept, now) && kept.sig === adviceDiagnosticSig(state) ? kept : null;
}

async function keep(key: StoreKey, { state, userId }: Asker, answer: object) {
  if (userId === undefined) return;
  await writeOwnRecord(key, userId, { ...answer, generatedAt: Date.now(), sig: adviceDiagnosticSig(state) });
}

/** Sections or a text, as the answer or an earlier version's record has them; an empty list of sections is none. */
function adviceIn({ sections, advice }: Record<string, unknown>): Advice | null {
  if (Array.isArray(sections) && sections.length > 0) return { sections: sections.map(asSection), advice: null };
  return typeof advice === "string" && advice.trim() ? { sections: null, advice } : null;
}

function asSection(section: Partial<AdviceSection>): AdviceSection {
  return { title: section?.title ?? "", content: section?.content ?? "", icon: section?.icon };
}

export async function readAdvice(asker: Asker): Promise<Kept<Advice> | null> {
  const kept = await readKept<Record<string, unknown>>(adviceKey(asker.language), asker);
  const answer = kept && adviceIn(kept);
  return answer && { answer, isFresh: true };
}

/** Asks the server for new advice and keeps it. Fails when none came. */
export async function fetchAdvice(asker: Asker): Promise<Advice> {
  const advice = adviceIn(await askAI("/api/advice/general", adviceRequest(asker), asker.language));
  if (!advice) throw new Error("The answer holds no advice");
  await keep(adviceKey(asker.language), asker, advice);
  return advice;
}

const tipsIn = ({ tips }: Record<string, unknown>) =>
  Array.isArray(tips) ? tips.filter((tip): tip is string => typeof tip === "string") : [];

export async function readQuickTips(asker: Asker): Promise<Kept<string[]> | null> {
  const kept = await readKept<Record<string, unknown>>(tipsKey(asker.language), asker);
  const answer = kept ? tipsIn(kept) : [];
  return answer.length > 0 ? { answer, isFresh: true } : null;
}

/** Asks the server for new tips and keeps them. Fails when none came. */
export async function fetchQuickTips(asker: Asker): Promise<string[]> {
  const tips = tipsIn(await askAI("/api/advice/quicktips", quickTipsRequest(asker), asker.language));
  if (tips.length === 0) throw new Error("The answer holds no tips");
  await keep(tipsKey(asker.language), asker, { tips });
  return tips;
}

const TITLE_LENGTH = 80;

export const titleOf = ({ sections, advice }: Advice): string =>
  sections
    ? sections[0].title
    : advice
        .split("\n")[0]
        .replace(/^[#*\-\s]+/, "")
        .slice(0, TITLE_LENGTH);

/** Lets the daily reminder and the phone's list of notifications name the newest advice. Never fails. */
export async function announceAdvice(advice: Advice, { language, userId }: Asker) {
  try {
    if (!(await isStillSignedIn(userId))) return;
    await saveLastAdviceTitle(titleOf(advice), userId);
    await Promise.all([scheduleDailyAdviceNotification(language), showAdviceWidget(language)]);
  } catch (error) {
    console.warn("[PersonalAdvice] The reminder keeps its old title:", error);
  }
}
