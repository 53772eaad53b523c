/**
 * Turns stored questionnaire codes into readable Dutch, English or Arabic, and chooses the heading
 * for a section about spouses. Both jobs are lookups: a code or a case picks the row, the language
 * picks the column. Text that isn't in the value table passes through, so codes and free text can
 * share one stored field. The two lookups fall back differently for a language without a column:
 * stored values read in English, the spouse heading in Dutch.
 */
type Labels = { nl: string; en: string; ar: string };

/** How stored answers read where another than the parent sees them. */
export const PROFILE_VALUE_LABELS = {
  altijd_5: { nl: "Altijd alle 5", en: "Always all 5", ar: "دائمًا الخمس" },
  meestal_4: { nl: "Meestal 4", en: "Usually 4", ar: "غالبًا 4" },
  soms_3: { nl: "Soms 3", en: "Sometimes 3", ar: "أحيانًا 3" },
  zelden_1_2: { nl: "Zelden (1-2)", en: "Rarely (1-2)", ar: "نادرًا (1-2)" },
  nooit: { nl: "Geen", en: "None", ar: "لا" },
  altijd_op_tijd: { nl: "Altijd op tijd", en: "Always on time", ar: "دائمًا في وقتها" },
  meestal_op_tijd: { nl: "Meestal op tijd", en: "Usually on time", ar: "غالبًا في وقتها" },
  soms_op_tijd: { nl: "Soms op tijd", en: "Sometimes on time", ar: "أحيانًا في وقتها" },
  zelden_op_tijd: { nl: "Zelden op tijd", en: "Rarely on time", ar: "نادرًا في وقتها" },
  ja_volledig: { nl: "Ja, volledig", en: "Yes, fully", ar: "نعم، كاملاً" },
  ja_gedeeltelijk: { nl: "Ja, gedeeltelijk", en: "Yes, partially", ar: "نعم، جزئيًا" },
  gedeeltelijk: { nl: "Gedeeltelijk", en: "Partially", ar: "جزئيًا" },
  nee: { nl: "Nee", en: "No", ar: "لا" },
  nee_maar_bezig: { nl: "Nee, maar bezig", en: "No, but working on it", ar: "لا، لكنني بصدد ذلك" },
  geleerden_direct: { nl: "Direct bij geleerden", en: "Directly from scholars", ar: "مباشرة من العلماء" },
  studenten_van_kennis: { nl: "Studenten van kennis", en: "Students of knowledge", ar: "طلاب العلم" },
  moskee_lessen: { nl: "Moskee-lessen", en: "Mosque lessons", ar: "دروس المسجد" },
  boeken: { nl: "Boeken", en: "Books", ar: "الكتب" },
  online_lessen: { nl: "Online lessen", en: "Online lessons", ar: "دروس عبر الإنترنت" },
  youtube: { nl: "YouTube", en: "YouTube", ar: "يوتيوب" },
  sociale_media: { nl: "Sociale media", en: "Social media", ar: "وسائل التواصل" },
  geen: { nl: "Geen", en: "None", ar: "لا شيء" },
  ja_regelmatig: { nl: "Ja, regelmatig", en: "Yes, regularly", ar: "نعم، بانتظام" },
  ja_soms: { nl: "Ja, soms", en: "Yes, sometimes", ar: "نعم، أحيانًا" },
  regulier: { nl: "Regulier onderwijs", en: "Regular education", ar: "تعليم نظامي" },
  thuisonderwijs: { nl: "Thuisonderwijs", en: "Homeschooling", ar: "تعليم منزلي" },
  islamitisch: { nl: "Islamitisch onderwijs", en: "Islamic education", ar: "تعليم إسلامي" },
  combinatie: { nl: "Combinatie", en: "Combination", ar: "مزيج" },
  anders: { nl: "Anders", en: "Other", ar: "أخرى" },
} satisfies Record<string, Labels>;

/**
 * The table is checked with satisfies instead of being annotated, so keyof gives the literal codes
 * here and not plain string.
 */
export type LabelledCode = keyof typeof PROFILE_VALUE_LABELS;

/** A parent's own words may equal any text, also "constructor". */
const isLabelled = (answer: string): answer is LabelledCode => Object.hasOwn(PROFILE_VALUE_LABELS, answer);

/** The table in one language, for the questions whose options read the same there. */
export const labelsIn = (language: keyof Labels) =>
  Object.fromEntries(Object.entries(PROFILE_VALUE_LABELS).map(([code, labels]) => [code, labels[language]])) as Record<
    LabelledCode,
    string
  >;

/** A stored answer (a code, codes, or the parent's own words) as readable text. */
export function translateProfileValue(value: string | string[] | null | undefined, language: string): string {
  // Null, undefined, an empty string and an empty list have no usable length, so they all end
  // here.
  if (!value?.length) return "-";
  const column = language === "ar" || language === "nl" ? language : "en";
  // A string is cut at its commas and each piece is looked up by itself. Free text takes the same
  // path: " Thuis, met mijn moeder " becomes two pieces that match no code, and the join puts them
  // together again with a comma and one space.
  return (Array.isArray(value) ? value : value.split(","))
    .map((item) => item.trim())
    .map((item) => (isLabelled(item) ? PROFILE_VALUE_LABELS[item][column] : item))
    .join(language === "ar" ? "، " : ", ");
}

/**
 * Arabic has a dual, so two wives need a row apart from three or more; in Dutch and English those
 * rows read the same.
 */
const SPOUSE_TITLES = {
  wife: { nl: "Echtgenote", en: "Wife", ar: "الزوجة" },
  twoWives: { nl: "Echtgenotes", en: "Wives", ar: "الزوجتان" },
  wives: { nl: "Echtgenotes", en: "Wives", ar: "الزوجات" },
  husband: { nl: "Echtgenoot", en: "Husband", ar: "الزوج" },
  partner: { nl: "Partner", en: "Partner", ar: "الشريك/ة" },
} satisfies Record<string, Labels>;

function spousesOf(viewerGender: string, count: number): keyof typeof SPOUSE_TITLES {
  // Any positive count gives the singular here; the number matters only for the viewer "man".
  if (count > 0 && viewerGender === "vrouw") return "husband";
  if (count > 0 && viewerGender === "man") return count === 1 ? "wife" : count === 2 ? "twoWives" : "wives";
  // Reached with a count of zero, or with a gender that is neither code, such as an empty string.
  return "partner";
}

/** Heads the section about the viewer's confirmed spouse or spouses. */
export function spouseSectionTitle(language: string, viewerGender: string, count: number): string {
  const column = language === "ar" || language === "en" ? language : "nl";
  return SPOUSE_TITLES[spousesOf(viewerGender, count)][column];
}
