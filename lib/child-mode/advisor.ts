import { ADVISOR_KEYWORDS, RESPONSES } from "@/data/child-mode/advisor";
import { isLanguage, tx } from "@/lib/i18n/tx";

/** One of the answers to the first topic of which a word stands anywhere in the message. */
export function getResponse(message: string, language: string, random = Math.random()): string {
  const text = message.toLowerCase();
  const words = isLanguage(language) ? language : "ar";
  const topic = ADVISOR_KEYWORDS.find(([, keywords]) => keywords[words].some((word) => text.includes(word)))?.[0];
  const answers = RESPONSES[topic ?? "default"];
  return tx(words, ...answers[Math.floor(random * answers.length)]);
}
