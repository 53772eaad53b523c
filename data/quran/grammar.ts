/** Arabic names of what the morphology files say in tags. */

export const TYPES: Record<string, string> = {
  N: "اسم",
  PN: "علم",
  PRON: "ضمير",
  DEM: "اسم اشارة",
  REL: "اسم موصول",
  T: "ظرف زمان",
  LOC: "ظرف مكان",
  V: "فعل",
  NV: "اسم فعل",
  COND: "شرطية",
  INTG: "استفهامية",
};

/**
 * Tags are unique only within their own table. P is a preposition here but the plural in PERSONS,
 * ACC is also a case in NOUN_CASES, and IMPV is also a tense in VERB_TENSES. Merging the tables
 * would let one meaning overwrite the other, so the caller has to know which kind of tag it holds.
 */
export const PARTICLES: Record<string, string> = {
  P: "حرف جر",
  EMPH: "لام التوكيد",
  IMPV: "لام الامر",
  PRP: "لام التعليل",
  CONJ: "حرف عطف",
  SUB: "حرف مصدري",
  ACC: "حرف نصب",
  AMD: "حرف استدراك",
  ANS: "حرف جواب",
  AVR: "حرف ردع",
  CAUS: "حرف سببية",
  CERT: "حرف تحقيق",
  CIRC: "حرف حال",
  COM: "واو المعية",
  EQ: "حرف تسوية",
  EXH: "حرف تحضيض",
  EXL: "حرف تفصيل",
  EXP: "أداة استثناء",
  FUT: "حرف استقبال",
  INC: "حرف ابتداء",
  INT: "حرف تفسير",
  NEG: "حرف نفي",
  PREV: "حرف كاف",
  PRO: "حرف نهي",
  REM: "حرف استئنافية",
  RES: "أداة حصر",
  RET: "حرف اضراب",
  RSLT: "حرف واقع في جواب الشرط",
  SUP: "حرف زائد",
  SUR: "حرف فجاءة",
  VOC: "حرف نداء",
  ATT: "حرف تنبيه",
  DIST: "لام البعد",
  ADDR: "حرف خطاب",
  INL: "حروف مقطعة",
};

/**
 * The keys are typed as plain strings, so any tag compiles; one that the table lacks gives
 * undefined.
 */
export const NOUN_FORMS: Record<string, string> = { ACT_PCPL: "اسم فاعل", PASS_PCPL: "اسم مفعول", VN: "مصدر" };
export const NOUN_CASES: Record<string, string> = { NOM: "مرفوع", ACC: "منصوب", GEN: "مجرور" };
export const ATTRIBUTES: Record<string, string> = { ADJ: "نعت", INDEF: "نكرة", PASS: "لم يسمّ فاعله" };
export const AFFIXES: Record<string, string> = { PREF: "بادئة", SUFF: "لاحقة" };
export const DETERMINER = "ال";

export const VERB_TENSES: Record<string, string> = { PERF: "ماض", IMPF: "مضارع", IMPV: "أمر" };
/**
 * IND and SUBJ have the same Arabic words as NOM and ACC in NOUN_CASES, because grammar uses them
 * for both verbs and nouns. The word alone therefore doesn't tell a mood from a case.
 */
export const VERB_MOODS: Record<string, string> = { IND: "مرفوع", SUBJ: "منصوب", JUS: "مجزوم" };

/** Person, gender and number, a letter each. */
export const PERSONS: Record<string, string> = {
  1: "متكلم",
  2: "مخاطب",
  3: "غائب",
  M: "مذكر",
  F: "مؤنث",
  S: "مفرد",
  D: "مثنى",
  P: "جمع",
};

/** The verb forms in their order, by the number of letters in the root. */
export const VERB_FORMS = {
  triliteral: ["فَعَلَ", "فَعَّلَ", "فاعَلَ", "أَفْعَلَ", "تَفَعَّلَ", "تَفاعَلَ", "انْفَعَلَ", "افْتَعَلَ", "افْعَلَّ", "اسْتَفْعَلَ", "افْعالَّ"],
  quadriliteral: ["فَعْلَلَ", "تَفَعْلَلَ", "افْعَنْلَلَ", "افْعَلَلَّ"],
};

export const MORPH_LABELS = { root: "الجذر", lemma: "الصيغة", verbForm: "باب الفعل" };
