/** What a line says that begins the part for the parent. Plans are written in three languages, so all are known. */
export const PARENT_HEADING = new RegExp(
  [
    "القسم الأول",
    "الوالد مع نفسه",
    "نصيحة للوالد",
    "نصائح للوالد",
    "أولاً.*الوالد",
    "ADVIES VOOR DE OUDER",
    "ADVICE FOR THE PARENT",
    "مبادئ.*للوالد",
    "MINDSETS",
    "تحسين.*الصلة",
    "^\\s*#?\\s*\\d+[.)]\\s*نصيحة",
    "للأب",
    "للوالدين",
    "دور الأب",
    "دور الوالد",
    "مهام الأب",
    "واجبات الأب",
    "إرشادات للأب",
    "VOOR DE VADER",
    "FOR THE FATHER",
    "PARENT TASKS",
    "الجدول اليومي",
    "DAGSCHEMA",
    "DAILY SCHEDULE",
    "التصفية.*\\(عقل الوالد\\)",
    "التزكية.*\\(قلب الوالد\\)",
    "تربية اللسان.*\\(كلام الوالد\\)",
    "تربية الجوارح.*\\(سلوك الوالد\\)",
  ].join("|"),
  "i",
);

const CHILD_HEADINGS = [
  "القسم الثاني",
  "الوالد مع ولده",
  "تصفية.*الطفل",
  "تزكية.*الطفل",
  "تربية.*الطفل",
  "TASFIYA KIND",
  "TASFIYA CHILD",
  "TAZKIYA KIND",
  "TAZKIYA CHILD",
  "TARBIYA KIND",
  "TARBIYA CHILD",
  "أهداف.*الطفل",
  "خطة.*الطفل",
  "أنشطة.*الطفل",
  "DOELEN VOOR",
  "GOALS FOR",
  "تصفية.*الابن",
  "تزكية.*الابن",
  "تربية.*الابن",
  "أهداف محددة لهذا",
  "أهداف محددة",
  "للطفل",
  "للابن",
  "أنشطة الطفل",
  "التصفية لـ",
  "التزكية لـ",
  "تربية اللسان لـ",
  "تربية الجوارح لـ",
  "\\(تشكيل عقله\\)",
  "\\(تشكيل قلبه\\)",
  "\\(تشكيل كلامه\\)",
  "\\(تشكيل سلوكه\\)",
];

/** The same for the part about the child, which may also be called by its name. */
export function childHeadingFor(childName: string): RegExp {
  const name = childName.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
  const named = ["تصفية.*", "تزكية.*", "تربية.*", "أهداف.*", "خطة.*"].map((start) => start + name);
  return new RegExp([...CHILD_HEADINGS, ...named].join("|"), "i");
}

/** Of a card's title, the first row that fits it gives the icon. */
const CARD_ICONS: [words: RegExp, icon: string][] = [
  [/صلا|prayer|gebed|salaat/, "🕌"],
  [/قرآن|qur'aan|quran|koran|تلاو/, "📖"],
  [/ذكر|dhikr|أذكار/, "📿"],
  [/عقيد|aqeedah|geloof|إيمان/, "🌟"],
  [/سلوك|behavior|gedrag|أخلاق|خلق/, "💪"],
  [/اجتماع|social|sociaal|معامل/, "🤝"],
  [/عبادا|worship|ibadah|ibaadah/, "🤲"],
  [/تصفي|tasfiy|عقل|mind(?!set)/, "🧠"],
  [/تزكي|tazkiy|قلب|heart|hart/, "💚"],
  [/لسان|كلام|tongue|speech|taal/, "🗣️"],
  [/جوارح|limbs|actions/, "💪"],
  [/تربي|tarbiy|education|opvoed/, "📚"],
  [/جدول|schedule|schema|يوم/, "📅"],
  [/مبدأ|مبادئ|mindset|principe/, "💡"],
  [/علم|knowledge|kennis|تعلم/, "🎓"],
  [/لعب|play|spel|نشاط|activit/, "🎯"],
  [/نوم|sleep|slaap/, "🌙"],
  [/طعام|food|eten|أكل|غذا/, "🍽️"],
  [/شريك|partner|زوج/, "💑"],
  [/نصيح|advie|advice|توصي/, "📋"],
  [/هدف|goal|doel/, "🎯"],
  [/تحدي|challeng|uitdag/, "⚡"],
  [/غضب|anger|boos/, "🔥"],
  [/صبر|patience|geduld/, "🌿"],
];

export const getCardIcon = (title: string): string =>
  CARD_ICONS.find(([words]) => words.test(title.toLowerCase()))?.[1] ?? "📌";
