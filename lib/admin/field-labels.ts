/*
 * Gives the fields of the console's editors a label in three languages, and turns what a field
 * holds into text to read. The keys of `FIELD_LABELS` fix the set of names, and `VALUES` ties some
 * of those names to a table of labelled choices. `describeValue` handles lists first, then looks
 * in that table, and falls back to the bare value. Texts stand in the order Dutch, English,
 * Arabic, and are spread into `tx` after the language.
 */
import { type Texts, tx } from "@/lib/i18n/tx";
import { CONTENT_AGES, CONTENT_CATEGORIES, CONTENT_STATES, CONTENT_TYPES } from "./content-labels";
import { optionsOf, questionOf } from "./newsletter-form";

/** For whom a newsletter is. */
export const AUDIENCES = {
  all: ["Iedereen", "Everyone", "الجميع"],
  parents: ["Ouders", "Parents", "أولياء الأمور"],
  teachers: ["Leraren", "Teachers", "المعلمون"],
  specialists: ["Pedagogisch begeleiders", "Educational specialists", "المشرفون التربويّون"],
} satisfies Record<string, Texts>;

/**
 * The keys are what `String(true)` and `String(false)` give, so a boolean finds its label by the
 * same lookup as a text does.
 */
const SWITCHED = { true: ["Actief", "Active", "مفعّل"], false: ["Inactief", "Inactive", "متوقف"] } satisfies Record<
  string,
  Texts
>;

/** What the console's editors call their fields. */
export const FIELD_LABELS = {
  type: ["Type", "Type", "النوع"],
  category: ["Categorie", "Category", "التصنيف"],
  ageRange: ["Leeftijdsgroep", "Age group", "الفئة العمرية"],
  published: ["Publicatie", "Publication", "النشر"],
  audience: ["Doelgroep", "Audience", "الفئة المستهدفة"],
  titleNl: ["Titel (Nederlands)", "Title (Dutch)", "العنوان (الهولندية)"],
  titleEn: ["Titel (Engels)", "Title (English)", "العنوان (الإنجليزية)"],
  titleAr: ["Titel (Arabisch)", "Title (Arabic)", "العنوان (عربي)"],
  contentNl: ["Inhoud (Nederlands)", "Content (Dutch)", "المحتوى (الهولندية)"],
  contentEn: ["Inhoud (Engels)", "Content (English)", "المحتوى (الإنجليزية)"],
  contentAr: ["Inhoud (Arabisch)", "Content (Arabic)", "المحتوى (عربي)"],
  source: ["Bron (Nederlands)", "Source (Dutch)", "المصدر (الهولندية)"],
  sourceEn: ["Bron (Engels)", "Source (English)", "المصدر (الإنجليزية)"],
  sourceAr: ["Bron (Arabisch)", "Source (Arabic)", "المصدر (عربي)"],
  autoSendWeekly: ["Wekelijks automatisch verzenden", "Weekly auto-send", "الإرسال التلقائي الأسبوعي"],
  introNl: ["Inleiding (Nederlands)", "Intro (Dutch)", "المقدّمة (الهولندية)"],
  introEn: ["Inleiding (Engels)", "Intro (English)", "المقدّمة (الإنجليزية)"],
  introAr: ["Inleiding (Arabisch)", "Intro (Arabic)", "المقدّمة (عربي)"],
  closingNl: ["Afsluiting (Nederlands)", "Closing (Dutch)", "الخاتمة (الهولندية)"],
  closingEn: ["Afsluiting (Engels)", "Closing (English)", "الخاتمة (الإنجليزية)"],
  closingAr: ["Afsluiting (Arabisch)", "Closing (Arabic)", "الخاتمة (عربي)"],
  appUrl: ["App-link", "App link", "رابط التطبيق"],
  siteUrl: ["Website-link", "Site link", "رابط الموقع"],
  subscribeUrl: ["Abonneerlink", "Subscribe link", "رابط الاشتراك"],
  interactiveElements: ["Interactieve elementen", "Interactive elements", "العناصر التفاعلية"],
} satisfies Record<string, Texts>;

export type FieldName = keyof typeof FIELD_LABELS;

/**
 * Partial, since titles, texts and links have no fixed choices; a lookup must allow for a field
 * without a table.
 */
const VALUES: Partial<Record<FieldName, Record<string, Texts>>> = {
  type: CONTENT_TYPES,
  category: CONTENT_CATEGORIES,
  ageRange: CONTENT_AGES,
  published: CONTENT_STATES,
  audience: AUDIENCES,
  autoSendWeekly: SWITCHED,
};

/** What a field holds, to read. */
export function describeValue(name: FieldName, value: unknown, language: string): string {
  // A list is read as questions: a poll "Wie?" with the options a and b becomes three lines, the
  // last two with a bullet. An empty list gives an empty string.
  if (Array.isArray(value)) {
    return value
      .flatMap((element) => [questionOf(element), ...optionsOf(element).map((each) => `• ${each}`)])
      .join("\n");
  }
  // A value that its table lacks gives undefined here, and is then shown as its own text.
  const known = VALUES[name]?.[String(value)];
  return known ? tx(language, ...known) : String(value);
}
