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

export async function readQuickTips(asker: Asker): Promise<Kept<string[]> | null> {
  const kept = await readKept<{ tips: string[] }>(tipsKey(asker.language), asker);
  return kept && Array.isArray(kept.tips) && kept.tips.length > 0 ? { answer: kept.tips, isFresh: true } : null;
}

/** Asks the server for new tips and keeps them. Fails when none came. */
export async function fetchQuickTips(asker: Asker): Promise<string[]> {
  const { tips } = await askAI("/api/advice/quicktips", quickTipsRequest(asker), asker.language);
  if (!Array.isArray(tips) || tips.length === 0) throw new Error("The answer holds no tips");
  await keep(tipsKey(asker.language), asker, { tips });
  return tips;
}
