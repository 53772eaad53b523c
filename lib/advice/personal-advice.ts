import { askAI } from "@/lib/ai/ask-ai";
import type { Kept } from "@/lib/ai/use-answer";
import type { Asker } from "@/lib/ai/use-asker";
import type { Language } from "@/lib/i18n/tx";
import { type Advice, adviceIn, adviceKey, keep, readKept } from "./kept-advice";
import { adviceRequest, quickTipsRequest } from "./request";

const tipsKey = (language: Language) => `quick_tips_cache_${language}` as const;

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
