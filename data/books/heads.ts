/*
 * Turns one hand-kept table of books into two lists: the heads, and the catalogue entries built on
 * top of them. Each row of ROWS gives a category, a tuple of figures and a tuple of titles; its
 * place in the table gives the id. BOOK_HEADS names those values and works out the series, and
 * BOOK_INDEX then walks the heads and goes back to the same row for the one figure that the heads
 * leave out. Both lists therefore depend on the order of ROWS and are computed once, at load. No
 * book text is imported, so listing the books doesn't load their chapters.
 */
import type { BookHead, BookIndexEntry } from "./types";

/**
 * No row mentions this series: it is what BOOK_HEADS gives to a book whose category isn't
 * GUIDANCES.
 */
const FAMILY_FIQH = "سلسلة فقه الأسرة";
/**
 * Does double duty as a category in the last four rows and as the name of their series. Rows
 * should use the constant, because a category spelt differently would put the book in the other
 * series without any error.
 */
const GUIDANCES = "الهدايات";

/**
 * Books of one category need not stand together: this one has ids 1, 4 to 7 and 9. Categories that
 * occur in a single row are written out there instead of getting a constant.
 */
const SELF = "قيادة النفس";
/**
 * Covers ids 11 to 18, whose series_num runs from 8 to 15.
 */
const MARRIAGE = "الزواج";
/**
 * Covers ids 19 to 43. As with the marriage books, series_num is three lower than the id, so the
 * two must not be used for one another.
 */
const CHILD = "تربية الولد";

/** The catalogue's own figure, which need not be the number of chapters that the book holds. */
type Figures = [series_num: number, total_chapters: number, total_words: number, chapters?: number];
/**
 * Arabic, English, Dutch, in that order. All three are plain strings, so the compiler can't notice
 * when English and Dutch are swapped.
 */
type Titles = [ar: string, en: string, nl: string];
/**
 * The labels in these tuples are only there for the reader; values are matched by position. A
 * figure put in the wrong place is still a number and still compiles.
 */
type Row = [category: string, figures: Figures, titles: Titles];

/** The books in the order of their ids, from 1. */
const ROWS: Row[] = [
  [
    SELF,
    [1, 17, 21_720, 10],
    [
      "قيادة النفس، أساس طلب العلم",
      "Leading Oneself, the Ground of Seeking Knowledge",
      "Zelfleiderschap, de basis van het zoeken naar kennis",
    ],
  ],
  [
    "الفطرة",
    [2, 19, 3115, 19],
    ["صفات الإنسان في القرآن", "Human Traits in the Qur'aan", "Eigenschappen van de mens in de Qur'aan"],
  ],
  [
    "التوحيد",
    [3, 5, 50_669, 5],
    [
      "غرس تعظيم الله على أساس التوحيد",
      "Instilling Reverence for Allaah through Tawheed",
      "Eerbied voor Allaah bijbrengen vanuit de tawhied",
    ],
  ],
  [SELF, [4, 6, 78_716, 6], ["تعظيم الله", "Reverence for Allaah", "Eerbied voor Allaah"]],
  [
    SELF,
    [5, 32, 61_115, 28],
    [
      "الإخلاص: أركانه وتطبيقاته",
      "Sincerity (Ikhlaas): Its Pillars and Practice",
      "Oprechtheid (Ikhlaas): pijlers en oefening",
    ],
  ],
  [
    SELF,
    [6, 24, 58_432, 18],
    ["الحب والبغض في الله", "Love and Hatred for Allaah's Sake", "Liefde en haat omwille van Allaah"],
  ],
  [
    SELF,
    [7, 30, 20_842, 25],
    [
      "الصبر - خطوات عملية لاكتسابه",
      "Patience (Sabr): Acquiring It Step by Step",
      "Geduld (Sabr): stap voor stap geduldig worden",
    ],
  ],
  [
    "النصيحة",
    [8, 20, 36_746, 17],
    ["النصيحة — الجزء الأول", "Advice (an‑Nasieha) — Volume 1", "Advies (an‑Nasieha) — Deel 1"],
  ],
  [SELF, [9, 13, 18_805, 8], ["الأعداء", "The Enemies", "Drie vijanden"]],
  [
    "الطرق التربوية",
    [10, 17, 161_249, 17],
    ["الطرق والوسائل التربوية", "Methods and Means of Tarbiyah", "Methoden en middelen van opvoeding"],
  ],
  [
    MARRIAGE,
    [8, 1, 23_922, 19],
    [
      "فقه اختيار الزوج والزوجة وحكم الزواج ومقاصده",
      "Choosing a Righteous Spouse",
      "Een rechtschapen huwelijkspartner kiezen",
    ],
  ],
  [
    MARRIAGE,
    [9, 1, 6798, 12],
    [
      "فقه الخطبة وأحكامها وآدابها",
      "The Engagement and Its Rules",
      "De verlovingstijd: regels, omgang en goede gesprekken",
    ],
  ],
  [
    MARRIAGE,
    [10, 1, 4563, 5],
    ["الاستعداد للزواج فيما بين الاختيار والزفاف", "Preparing for the Wedding", "De voorbereiding op de bruiloft"],
  ],
  [
    MARRIAGE,
    [11, 1, 5173, 5],
    ["ليلة الزفاف: آدابها وأدعيتها", "The Wedding Night and Its Good Manners", "De huwelijksnacht: adab en smeekbeden"],
  ],
  [
    MARRIAGE,
    [12, 1, 103_663, 48],
    ["مراحل الحياة الزوجية", "Married Life, from Stage to Stage", "Het leven als echtpaar, fase voor fase"],
  ],
  [
    MARRIAGE,
    [13, 1, 57_595, 123],
    ["المشكلات الزوجية وطرق علاجها", "Marital Problems and Remedies", "Problemen in het huwelijk en hun oplossingen"],
  ],
  [MARRIAGE, [14, 1, 27_542, 38], ["الطلاق وأحكامه", "Divorce and Its Rulings", "De echtscheiding en haar regels"]],
  [
    MARRIAGE,
    [15, 1, 8690, 34],
    ["أنواع الفرقة بين الزوجين", "The Ways in Which a Marriage Ends", "Hoe een huwelijk kan eindigen"],
  ],
  [
    CHILD,
    [16, 1, 26_958, 50],
    [
      "مدخل إلى تربية الأولاد: معناها وأهدافها وأسسها العامة",
      "First Lessons in Bringing Up a Child",
      "Eerste lessen over kinderopvoeding",
    ],
  ],
  [
    CHILD,
    [17, 1, 8249, 80],
    [
      "بيئات الولد وآثارها في تربيته",
      "A Child's Surroundings and Their Influences",
      "Omgevingen van een kind en hun invloed",
    ],
  ],
  [
    CHILD,
    [18, 1, 15_681, 8],
    ["حقوق الولد على والديه وكيفية أدائها", "The Rights of the Muslim Child", "Wat een kind van je mag vragen"],
  ],
  [CHILD, [19, 1, 7380, 20], ["مراحل نمو الطفل", "The Stages of a Child's Growth", "Hoe een kind zich ontwikkelt"]],
  [
    CHILD,
    [20, 1, 13_892, 43],
    ["أحكام الحمل والولادة", "Rulings on Pregnancy and Birth", "Regels rond zwangerschap en geboorte"],
  ],
  [
    CHILD,
    [21, 1, 10_368, 13],
    [
      "أحكام تنظيم الحمل ومنعه",
      "Rulings on Spacing and Preventing Pregnancy",
      "Regels over het uitstellen en voorkomen van een zwangerschap",
    ],
  ],
  [CHILD, [22, 1, 27_225, 13], ["التربية العقدية", "Bringing Up a Child in Their Creed", "Opvoeden in de geloofsleer"]],
  [CHILD, [23, 1, 28_401, 15], ["التربية التعبدية", "Bringing Up a Child in Worship", "Opvoeden in de aanbidding"]],
  [CHILD, [24, 1, 11_912, 6], ["التربية الاجتماعية", "Social Upbringing", "Sociale opvoeding"]],
  [CHILD, [25, 1, 20_412, 9], ["التربية السلوكية", "Upbringing and Behaviour", "Opvoeding en gedrag"]],
  [CHILD, [26, 1, 6601, 4], ["التربية العاطفية", "Emotional Upbringing", "Emotionele opvoeding"]],
  [CHILD, [27, 1, 7000, 6], ["التربية الجسمية", "Physical Upbringing", "Lichamelijke opvoeding"]],
  [CHILD, [28, 1, 9922, 4], ["التربية الفكرية", "Intellectual Upbringing", "Verstandelijke opvoeding"]],
  [CHILD, [29, 1, 3658, 2], ["التربية الصحية", "Upbringing and Health", "Opvoeding en gezondheid"]],
  [CHILD, [30, 1, 4400, 11], ["التربية المالية", "Teaching a Child about Money", "Een kind leren omgaan met geld"]],
  [
    CHILD,
    [31, 1, 5685, 6],
    ["تربية الولد على المسؤولية", "Bringing Up a Responsible Child", "Een kind verantwoordelijkheid leren"],
  ],
  [
    CHILD,
    [32, 1, 2340, 3],
    ["تربية الولد على الآداب", "Teaching a Child Good Manners", "Een kind goede manieren leren"],
  ],
  [CHILD, [33, 1, 3502, 2], ["الولد والشاشات", "Children and Screens", "Kinderen en schermen"]],
  [CHILD, [34, 1, 1395, 3], ["بدائل الشاشات", "What to Do Instead of Screens", "Wat in plaats van schermen"]],
  [CHILD, [35, 1, 5157, 2], ["تنظيم وقت الولد", "Giving a Child's Day Structure", "Structuur in de dag van een kind"]],
  [CHILD, [36, 1, 11_088, 6], ["مكافأة الولد", "Rewarding a Child", "Een kind belonen"]],
  [CHILD, [37, 1, 18_052, 11], ["تأديب الولد", "Correcting a Child", "Een kind corrigeren"]],
  [
    CHILD,
    [38, 1, 37_655, 7],
    ["الهدي النبوي في معاملة الأطفال", "How the Prophet Treated Children", "Hoe de Profeet met kinderen omging"],
  ],
  [CHILD, [39, 1, 8472, 4], ["دور الأم في التربية", "The Mother's Part in Upbringing", "De rol van de moeder"]],
  [
    CHILD,
    [40, 1, 15_679, 2],
    ["التطبيق العملي للدروس", "Putting the Lessons into Practice", "De lessen in de praktijk"],
  ],
  ["الدعوة", [41, 1, 691, 1], ["الدعوة", "Inviting to Islaam", "Uitnodigen tot de islaam"]],
  [
    "السنن الكونية",
    [45, 11, 18_228, 11],
    ["موسوعة السنن الكونية", "An Encyclopedia of the Universal Laws", "Encyclopedie van de universele wetten"],
  ],
  [
    GUIDANCES,
    [1, 23, 41_104],
    [
      "هدايات أصول التربية",
      "Guidances on the Foundations of Tarbiyah",
      "Leidraden over de grondslagen van de opvoeding",
    ],
  ],
  [GUIDANCES, [2, 55, 1_143_527], ["هدايات سورة سبأ", "Guidances of Surah Saba", "Leidraden uit soera Saba"]],
  [
    GUIDANCES,
    [3, 105, 768_461],
    ["هدايات سورة العنكبوت", "Guidances of Surah Al-Ankabut", "Leidraden uit soera Al-Ankaboet"],
  ],
  [GUIDANCES, [4, 59, 852_405], ["هدايات سورة الروم", "Guidances of Surah Ar-Rum", "Leidraden uit soera Ar-Roem"]],
];

/** What the catalogue and the book's record share. */
export const BOOK_HEADS: BookHead[] = ROWS.map(
  ([category, [series_num, total_chapters, total_words], titles], place) => {
    // Must follow the order of Titles, with English before Dutch, although the heads are often
    // read by name afterwards.
    const [title_ar, title_en, title_nl] = titles;
    // The series is derived and not stored in the rows. Id 45 has a category of its own and still
    // gets FAMILY_FIQH; id 46 is the first to get GUIDANCES, as both series and category.
    const series = category === GUIDANCES ? GUIDANCES : FAMILY_FIQH;
    // The id is the place plus one: the row at place 10 becomes id 11, with series_num 8. Since id
    // 8 has series_num 8 too, only the id tells books apart. A row inserted halfway would shift
    // the ids of all rows after it, and the ranges in isTranslated would then point at other
    // books; adding at the end leaves them as they are.
    return { id: place + 1, title_ar, title_en, title_nl, series, series_num, category, total_chapters, total_words };
  },
);

/**
 * Goes by id, not by series_num, and both ranges include their ends: 4 gives true and 5 false, 10
 * and 26 give true and 27 false. A new row at the end gets false until its id is added here.
 */
const isTranslated = (id: number) => id <= 4 || (id >= 10 && id <= 26);

/** The catalogue of the built-in books, for whoever lists them without reading them. */
export const BOOK_INDEX: BookIndexEntry[] = BOOK_HEADS.map((head, place) => {
  // Skips three figures to reach the optional fourth, which BOOK_HEADS drops. The lookup by place
  // is right only while BOOK_HEADS has one head for each row, in the same order; sorting or
  // filtering the heads first would pair a book with another one's count.
  const [, , , chapters] = ROWS[place][1];
  // Optional keys are left out instead of being set to undefined or false, because spreading
  // undefined or false adds nothing. Id 1 gets chapters 10 beside its total_chapters of 17, and
  // both language flags; id 46 has no fourth figure and isn't in the translated ranges, so its
  // entry is just a copy of the head. A count of 0 would be dropped in the same way as a missing
  // one.
  return { ...head, ...(chapters && { chapters }), ...(isTranslated(head.id) && { has_nl: true, has_en: true }) };
});
