import type { GlyphName } from "@/constants/glyphs";
import { translateProfileValue } from "@/data/parent-profile/labels";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { getPHASES } from "@/lib/profile/phases";
import type { PartnerProfile } from "./types";

type Key = keyof PartnerProfile["parentProfile"];

const ROWS: [key: Key, glyph: GlyphName, label: Texts][] = [
  ["prayer", "access-time", ["Gebed", "Prayer", "الصلاة"]],
  ["fajr", "wb-twilight", ["Fajr gebed", "Fajr prayer", "صلاة الفجر"]],
  ["hijab", "checkroom", ["Hijaab", "Hijab", "الحجاب"]],
  ["knowledgeSource", "menu-book", ["Bron van kennis", "Source of knowledge", "مصدر المعرفة"]],
  ["familyScience", "family-restroom", ["Gezinskunde", "Family science", "علم الأسرة"]],
  ["quranReading", "auto-stories", ["Qur'aan lezen", "Qur'aan reading", "قراءة القرآن"]],
  ["adhkar", "favorite", ["Adhkaar", "Adhkaar", "الأذكار"]],
  ["educationLevel", "school", ["Opleidingsniveau", "Education level", "المستوى التعليمي"]],
  ["workStatus", "work", ["Werkstatus", "Work status", "حالة العمل"]],
  ["healthStatus", "health-and-safety", ["Gezondheid", "Health", "الصحة"]],
  ["stressLevel", "psychology", ["Stressniveau", "Stress level", "مستوى التوتر"]],
  ["partnerRelationQuality", "favorite-border", ["Relatie kwaliteit", "Relationship quality", "جودة العلاقة"]],
  ["parentingStyle", "child-care", ["Opvoedstijl", "Parenting style", "أسلوب التربية"]],
  ["mainConcern", "warning", ["Belangrijkste zorg", "Main concern", "أهم المخاوف"]],
  ["goals", "flag", ["Doelen", "Goals", "الأهداف"]],
];

/** Answers whose codes have words that fit every reader; the others are mostly the parent's own words. */
const TRANSLATED: Key[] = ["prayer", "fajr", "hijab", "knowledgeSource", "familyScience"];

const YES: Texts = ["Ja", "Yes", "نعم"];
const NO: Texts = ["Nee", "No", "لا"];

function readable(key: Key, answer: string, { gender }: PartnerProfile, language: Language): string {
  if (!TRANSLATED.includes(key)) {
    const questions = getPHASES(language, gender ?? "").flatMap((phase) => phase.questions);
    const options = questions.find((question) => question.key === key)?.options;
    return options?.find(({ value }) => value === answer)?.label ?? answer;
  }
  if (answer === "ja" || answer === "yes") return tx(language, ...YES);
  if (answer === "nee" || answer === "no") return tx(language, ...NO);
  return translateProfileValue(answer, language);
}

/** What a spouse has answered about themselves, in the reader's language; open questions are left out. */
export const profileRows = (profile: PartnerProfile, language: Language) =>
  ROWS.flatMap(([key, glyph, label]) => {
    const answer = profile.parentProfile[key];
    if (!answer) return [];
    return { key, glyph, label: tx(language, ...label), value: readable(key, String(answer), profile, language) };
  });
