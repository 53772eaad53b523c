import { tx } from "@/lib/i18n/tx";
import { getTypeText } from "./goal-types";
import type { WeeklyActivity, WeeklyFoundation, WeeklyGoal } from "./types";
import type { WeeklyYearView } from "./year-view";

/** A goal in the reader's language, or in Arabic where it has no other text. */
export function goalTexts(record: WeeklyGoal, language: string) {
  const own = (field: "goal" | "method" | "steps") =>
    tx(language, record[`${field}_nl`] ?? "", record[`${field}_en`] ?? "", "") || record[field] || "";
  return {
    type: getTypeText(record.type ?? "", language),
    goal: own("goal"),
    method: own("method"),
    steps: own("steps"),
    source: record.source ?? "",
  };
}

const FOR_PARENTS =
  /الوالد|الأب|الأم|والد|parent|ouder|vader|moeder|أنت.*مع|ساعد.*طفل|علّم.*طفل|ذكّر.*طفل|شجّع|help.*kind|leer.*kind|teach.*child|encourage/i;

/** Whether a goal is for the parent; the others are for the child. The Arabic text decides in every language. */
export const isForParent = ({ goal = "", method = "" }: WeeklyGoal) => FOR_PARENTS.test(`${goal} ${method}`);

/** A translation where there is one, unless the reader reads the Arabic itself. */
const translated = (language: string, translation?: string, arabic?: string) =>
  (language !== "ar" && translation) || arabic || "";

/** Titles may name the entry for whoever writes the programme. */
const withoutMarker = (title = "") => title.replace(/\(المعرّف:.*?\)/, "").trim();

export function foundationTexts({ content = {}, ...record }: WeeklyFoundation, language: string) {
  return {
    title: translated(language, record.titleTr, withoutMarker(record.title)),
    text: translated(language, record.textTr, content.text || record.text),
    verse: { arabic: content.verse, source: content.verse_ref, meaning: translated(language, record.verseTr) },
    hadith: { arabic: content.hadith, source: content.source, meaning: translated(language, record.hadithTr) },
  };
}

export function activityTexts({ content = {}, ...record }: WeeklyActivity, language: string) {
  return {
    title: translated(language, record.titleTr, withoutMarker(record.title)),
    goal: translated(language, record.goalTr, content.goal || record.description),
    steps: translated(language, record.stepsTr, content.steps),
    tools: translated(language, record.toolsTr, content.tools),
    source: content.source ?? "",
  };
}

export const characteristicsText = (view: WeeklyYearView, language: string) =>
  tx(language, view.characteristics_nl, view.characteristics_en, "") || view.characteristics;

/** The name of a year of life. Outside Arabic it follows from the number in the Arabic name. */
export function yearLabel(arabicName: string, year: number, language: string): string {
  const number = Number(arabicName.match(/-?[0-9]+/)?.[0] ?? year);
  const size = Math.abs(number);
  if (number < 0) {
    return tx(language, `Prenataal (${size} jaar voor geboorte)`, `Prenatal (${size} year before birth)`, arabicName);
  }
  if (number === 0) return tx(language, "Geboortejaar", "Birth year", arabicName);
  return tx(language, `Jaar ${number} (${number} jaar)`, `Year ${number} (${number} years old)`, arabicName);
}
