/**
 * Holds fixed screen texts in three groups, told apart by the start of the key: weekly, treatments
 * and mindsets. Each key is one flat string, dots included, and leads to its nl, en and ar text.
 * There is no logic and no annotated type, so the keys and their shape are inferred from the
 * literal itself. Some texts stand under both weekly and treatments, such as the profile prompt
 * and the notice without children, and a change of wording has to be made in both. Digits and
 * capitals are part of the text: "of 52" carries a western 52 in Arabic too.
 */
export const UPBRINGING = {
  "weekly.title": { nl: "Wekelijkse adviezen", en: "Weekly advice", ar: "النصائح الأسبوعية" },
  "weekly.subtitle": {
    nl: "Elke week nieuw advies voor elk kind",
    en: "New advice for each child, every week",
    ar: "نصائح جديدة لكل طفل كل أسبوع",
  },
  "weekly.fill_profile": {
    nl: "Vul eerst uw profiel in",
    en: "Fill in your profile first",
    ar: "أكمل ملفك الشخصي أولاً",
  },
  "weekly.fill_profile_desc": {
    nl: "Voordat u wekelijkse adviezen kunt ontvangen, moeten we uw gezinssituatie kennen.",
    en: "Before you can receive weekly advice, we need to know your family situation.",
    ar: "قبل أن تتلقى النصائح الأسبوعية، نحتاج إلى معرفة وضع عائلتك.",
  },
  "weekly.go_profile": { nl: "Profiel invullen", en: "Fill in profile", ar: "ملء الملف الشخصي" },
  "weekly.week_of": { nl: "Week", en: "Week", ar: "الأسبوع" },
  "weekly.of_52": { nl: "van 52", en: "of 52", ar: "من 52" },
  "weekly.view_plan": { nl: "Bekijk weekplan", en: "View week plan", ar: "عرض الخطة الأسبوعية" },
  "weekly.no_children": { nl: "Geen kinderen toegevoegd", en: "No children added", ar: "لم تتم إضافة أطفال" },
  "weekly.no_children_desc": {
    nl: "Voeg een kind toe om wekelijkse adviezen te ontvangen.",
    en: "Add a child to receive weekly advice.",
    ar: "أضف طفلًا لتتلقى النصائح الأسبوعية.",
  },

  "treatments.title": { nl: "Behandelplannen", en: "Treatment plans", ar: "خطط العلاج" },
  "treatments.subtitle": {
    nl: "Gerichte behandeling per kind en issue",
    en: "Specific treatment per child and issue",
    ar: "علاج خاص بكل طفل وكل مشكلة",
  },
  "treatments.fill_profile": {
    nl: "Vul eerst uw profiel in",
    en: "Fill in your profile first",
    ar: "أكمل ملفك الشخصي أولاً",
  },
  "treatments.fill_profile_desc": {
    nl: "Voordat u behandelplannen kunt ontvangen, moeten we uw gezinssituatie kennen.",
    en: "Before you can receive treatment plans, we need to know your family situation.",
    ar: "قبل أن تتلقى خطط العلاج، نحتاج إلى معرفة وضع عائلتك.",
  },
  "treatments.go_profile": { nl: "Profiel invullen", en: "Fill in profile", ar: "ملء الملف الشخصي" },
  "treatments.report_issue": { nl: "+ Issue melden", en: "+ Report issue", ar: "+ اطرح مشكلة" },
  "treatments.open": { nl: "Open", en: "Open", ar: "مفتوحة" },
  "treatments.resolved": { nl: "Opgelost", en: "Resolved", ar: "تم الحل" },
  "treatments.plan": { nl: "Behandelplan", en: "Treatment plan", ar: "خطة العلاج" },
  "treatments.view_plan": {
    nl: "Bekijk volledig behandelplan",
    en: "View full treatment plan",
    ar: "عرض خطة العلاج كاملة",
  },
  "treatments.resolved_section": { nl: "Afgeronde behandelingen", en: "Completed treatments", ar: "العلاجات المكتملة" },
  "treatments.no_children": { nl: "Geen kinderen toegevoegd", en: "No children added", ar: "لم تتم إضافة أطفال" },

  "mindsets.title": { nl: "Mindsets", en: "Mindsets", ar: "المبادئ التربوية" },
  "mindsets.subtitle": {
    nl: "Islamitische opvoedprincipes",
    en: "Islamic parenting principles",
    ar: "مبادئ التربية الإسلامية",
  },
  "mindsets.source": { nl: "Bron", en: "Source", ar: "المصدر" },
  "mindsets.based_on": {
    nl: "gebaseerd op Qur'aan en Sunnah",
    en: "based on Qur'aan and Sunnah",
    ar: "مبني على القرآن والسنة",
  },
  "mindsets.explanation": { nl: "UITLEG", en: "EXPLANATION", ar: "الشرح" },
  "mindsets.evidence": { nl: "BEWIJS", en: "EVIDENCE", ar: "الدليل" },
  "mindsets.application": { nl: "TOEPASSING", en: "APPLICATION", ar: "التطبيق" },
};
