import { arabicTexts } from "@/data/child-environment/arabic";
import { dutchTexts } from "@/data/child-environment/dutch";
import { englishTexts } from "@/data/child-environment/english";
import { type AnswerKey, type EnvironmentTexts, SECTIONS, type SectionId } from "@/data/child-environment/questions";
import type { ChildEnvironment } from "@/lib/app-state/types";
import type { Question, QuestionOption } from "@/lib/questionnaire/questions";

export type { AnswerKey, SectionId };

export type EnvironmentAnswers = Record<AnswerKey, string>;

export type EnvQuestion = Question<AnswerKey, EnvironmentAnswers> & {
  section: string;
  sectionId: SectionId;
  /** The answer's short name, where it is read back. */
  shortLabel: string;
  options: QuestionOption[];
};

/** What a parent told about one side of a child's surroundings, ready to be read. */
export type SurroundingsSection = {
  id: SectionId;
  title: string;
  lines: { key: AnswerKey; label: string; answer: string }[];
};

/** In the order in which a record lists them. */
const NO_ANSWERS: EnvironmentAnswers = {
  education: "",
  educationDetails: "",
  familyLife: "",
  neighborhood: "",
  friends: "",
  islamicEducation: "",
  mediaUse: "",
  socialMedia: "",
  dailyStructure: "",
  goodThinking: "",
  goodFeeling: "",
  goodSpeaking: "",
  goodDoing: "",
  badThinking: "",
  badFeeling: "",
  badSpeaking: "",
  badDoing: "",
  affinities: "",
  hobbies: "",
  goodHabits: "",
  badHabits: "",
  relationWithFather: "",
  relationWithMother: "",
  relationWithSiblings: "",
  bondWithAllaah: "",
  prayerStatus: "",
  quranConnection: "",
  physicalHealth: "",
  mentalHealth: "",
  sleepQuality: "",
};

/** What a stored record answers, and nothing else that an earlier version kept there. */
export function answersOf(environment: ChildEnvironment | undefined): EnvironmentAnswers {
  const answers = { ...NO_ANSWERS };
  for (const key of Object.keys(NO_ANSWERS) as AnswerKey[]) {
    const answer = environment?.[key];
    if (typeof answer === "string") answers[key] = answer;
  }
  return answers;
}

export const findEnvironment = (environments: readonly ChildEnvironment[], childId: string | undefined) =>
  environments.find((environment) => environment.childId === childId);

const textsIn = (language: string): EnvironmentTexts =>
  language === "ar" ? arabicTexts : language === "en" ? englishTexts : dutchTexts;

const goesToSchool = ({ education }: EnvironmentAnswers) => education !== "thuisonderwijs";

/** The whole analysis in one language, in the order in which it is asked. */
export function getEnvQuestions(language: string): EnvQuestion[] {
  const { hint, sections } = textsIn(language);
  return (Object.keys(SECTIONS) as SectionId[]).flatMap((sectionId) => {
    const { title, answers } = sections[sectionId];
    const optionsOf: Record<string, readonly string[]> = SECTIONS[sectionId];
    const wordings: Record<string, { question: string; label: string; options: Record<string, string> }> = answers;
    return Object.entries(optionsOf).map(([key, values]): EnvQuestion => {
      const { question, label, options } = wordings[key];
      const isPlain = key === "education";
      return {
        key: key as AnswerKey,
        label: question,
        shortLabel: label,
        type: isPlain ? "select" : "hybrid",
        hint: isPlain ? undefined : hint,
        conditional: key === "educationDetails" ? goesToSchool : undefined,
        section: title,
        sectionId,
        options: values.map((value) => ({ value, label: options[value] })),
      };
    });
  });
}

/** The answers that were given, by section: options in the reader's language, own words as they were typed. */
export function describeSurroundings(environment: ChildEnvironment, language: string): SurroundingsSection[] {
  const questions = getEnvQuestions(language);
  const sections = (Object.keys(SECTIONS) as SectionId[]).map((id) => {
    const asked = questions.filter(({ sectionId }) => sectionId === id);
    const lines = asked.flatMap(({ key, shortLabel, options }) => {
      const answer = environment[key];
      // The same value can stand for something else under another question.
      const chosen = options.find(({ value }) => value === answer);
      return answer?.trim() ? { key, label: shortLabel, answer: chosen?.label ?? answer } : [];
    });
    return { id, title: asked[0].section, lines };
  });
  return sections.filter(({ lines }) => lines.length > 0);
}
