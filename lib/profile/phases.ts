import { arabicTexts } from "@/data/parent-profile/arabic";
import { dutchTexts } from "@/data/parent-profile/dutch";
import { englishTexts } from "@/data/parent-profile/english";
import {
  type ByGender,
  type Condition,
  type KnownAtStart,
  PHASES,
  type PhaseId,
  type QuestionKey,
} from "@/data/parent-profile/phases";
import type { ParentProfile } from "@/lib/app-state/types";
import type { Question } from "@/lib/questionnaire/questions";

export type { KnownAtStart, QuestionKey };

export type ProfileQuestion = Question<QuestionKey, ParentProfile>;

export type ProfilePhase = {
  id: PhaseId;
  title: string;
  subtitle: string;
  conditional?: (answers: ParentProfile) => boolean;
  questions: ProfileQuestion[];
};

type QuestionWording = { label: string; hint?: string; options?: Record<string, string> };

const NOTHING_KNOWN: KnownAtStart = { gender: false, maritalStatus: false, birthDate: false };

/** The whole questionnaire in one language, addressed to a parent of this gender. */
export function getPHASES(language: string, gender: string, known: KnownAtStart = NOTHING_KNOWN): ProfilePhase[] {
  const byGender: ByGender = (man, woman, unknown = man) =>
    gender === "man" ? man : gender === "vrouw" ? woman : unknown;
  const inLanguage = language === "ar" ? arabicTexts : language === "en" ? englishTexts : dutchTexts;
  const texts = inLanguage(byGender);
  const onlyMethodologyLeft = known.gender && known.maritalStatus && known.birthDate;

  const bind = (when?: Condition) => when && ((answers: ParentProfile) => when(answers, known));

  return PHASES.map((phase) => {
    const heading = phase.id === "basis" && onlyMethodologyLeft ? texts.onlyMethodology : texts.phases[phase.id];
    const wordings: Partial<Record<QuestionKey, QuestionWording>> = texts.phases[phase.id].questions;
    return {
      id: phase.id,
      title: heading.title,
      subtitle: heading.subtitle,
      conditional: bind("when" in phase ? phase.when : undefined),
      questions: phase.questions.map((question) => {
        const { label, hint, options } = wordings[question.key]!;
        return {
          key: question.key,
          label,
          type: question.type,
          conditional: bind("when" in question ? question.when : undefined),
          options:
            "options" in question ? question.options.map((value) => ({ value, label: options![value] })) : undefined,
          hint: hint ?? (question.type === "hybrid" ? texts.hybridHint : undefined),
        };
      }),
    };
  });
}
