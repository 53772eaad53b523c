import type { Language } from "@/lib/i18n/tx";
import { apiCall } from "@/lib/server/requests";

/** Where in the app a text of the server's AI stands, for whoever reads the reports. */
export type AiSurface =
  | "ai-chat"
  | "child-ask-ai"
  | "personal-advice"
  | "personal-advice-sections"
  | "personal-advice-quick-tips"
  | "personal-advice-details"
  | "personal-advice-details-sections"
  | "treatments-saved-plan"
  | "child-treatment-question"
  | "child-treatment-root-cause"
  | "child-treatment-plan"
  | "child-saved-treatment-plan"
  | "child-profile-treatment-plan"
  | "child-week-plan"
  | "family-parent-advice"
  | "family-parent-advice-sections"
  | "family-spouse-advice"
  | "daily-diagnostic"
  | "child-ask-ai"
  | `quran-${string}`;

const MAX_LENGTH = 3000;

/** Hands an AI text to the people who read the feedback. Fails when it didn't arrive. */
export async function reportAiContent(content: string, surface: AiSurface, language: Language): Promise<void> {
  const message = `[AI-RAPPORT] ${surface}\n\n${content.slice(0, MAX_LENGTH)}`;
  const body = JSON.stringify({ kind: "contact", source: "app", language, message });
  await apiCall("/api/feedback", { method: "POST", body });
}
