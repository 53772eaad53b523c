import type { Language, Texts } from "@/lib/i18n/tx";

type Translation = { language: Language; title: string; summary?: string; body?: string };

/** What the service publishes for its users. */
export type CmsItem = {
  id: number;
  /** The lists of the app in which it stands. */
  appSections: string[];
  contentType: "article" | "tip" | "video" | "audio" | "fatwa";
  category?: { nameNl: string; nameEn: string; nameAr: string };
  translations: Translation[];
  mediaUrl?: string;
  files?: { id: number; fileType: string; fileUrl?: string; fileName: string; language: Language }[];
};

const inThree = (titles: Texts, summaries: Texts, bodies?: Texts): Translation[] =>
  (["nl", "en", "ar"] as const).map((language, place) => ({
    language,
    title: titles[place],
    summary: summaries[place],
    body: bodies?.[place],
  }));

const HOME = { nameNl: "Thuis", nameEn: "At home", nameAr: "في البيت" };
const OUTSIDE = { nameNl: "Buiten", nameEn: "Outdoors", nameAr: "خارج البيت" };

/** Of every type, in both sections that the app opens and once in each of the others. */
export const CMS_ITEMS: CmsItem[] = [
  {
    id: 101,
    appSections: ["fitrah"],
    contentType: "article",
    category: OUTSIDE,
    translations: inThree(
      ["Een wandeling om te kijken", "A walk to look around", "نزهة للتأمل"],
      [
        "Hoe je met een kleuter een kwartier buiten bent en samen let op wat Allaah heeft gemaakt.",
        "How to spend a quarter of an hour outside with a toddler and notice together what Allaah has made.",
        "كيف تمضي ربع ساعة خارج البيت مع طفلك، وتلاحظان معًا ما خلق الله.",
      ],
      [
        "<h2>Vooraf</h2><p>Laat de telefoon thuis &amp; neem de tijd.</p><ul><li>Kies één ding om naar te zoeken: een vogel, een wolk, een blad.</li><li>Vraag: wie heeft dit gemaakt?</li></ul><p>Zeg samen “alhamdoelillaah” voordat jullie naar binnen gaan.</p>",
        "<h2>Beforehand</h2><p>Leave the phone at home &amp; take your time.</p><ul><li>Choose one thing to look for: a bird, a cloud, a leaf.</li><li>Ask: who made this?</li></ul><p>Say “alhamdulillaah” together before you go inside.</p>",
        "<h2>قبل الخروج</h2><p>اترك الهاتف في البيت &amp; لا تستعجل.</p><ul><li>اختر شيئًا واحدًا تبحثان عنه: طائرًا أو غيمة أو ورقة شجر.</li><li>اسأل: من خلق هذا؟</li></ul><p>وقولا معًا «الحمد لله» قبل العودة.</p>",
      ],
    ),
    files: [
      {
        id: 1,
        fileType: "pdf",
        fileUrl: "https://example.org/wandelkaart.pdf",
        fileName: "Wandelkaart",
        language: "nl",
      },
      { id: 2, fileType: "word", fileName: "بطاقة النزهة", language: "ar" },
    ],
  },
  {
    id: 102,
    appSections: ["fitrah"],
    contentType: "tip",
    category: HOME,
    translations: inThree(
      ["Vertel wat je dankbaar maakt", "Say what you are thankful for", "قل ما تشكر الله عليه"],
      [
        "Noem aan tafel elk één ding van vandaag.",
        "At dinner, each of you names one thing of today.",
        "على المائدة يذكر كل واحد نعمة من نعم اليوم.",
      ],
    ),
  },
  {
    id: 103,
    appSections: ["fitrah"],
    contentType: "video",
    translations: inThree(
      ["Sterren kijken met kinderen", "Looking at the stars with children", "النظر إلى النجوم مع الأطفال"],
      ["Een filmpje van vijf minuten.", "A film of five minutes.", "مقطع من خمس دقائق."],
    ),
    mediaUrl: "https://example.org/sterren",
  },
  {
    id: 104,
    appSections: ["fitrah"],
    contentType: "audio",
    translations: [{ language: "ar", title: "قصة قبل النوم", summary: "قصة قصيرة عن الصدق." }],
    mediaUrl: "https://example.org/story",
  },
  {
    id: 105,
    appSections: ["fitrah"],
    contentType: "fatwa",
    translations: inThree(
      ["Waar je met een vraag terechtkunt", "Where to go with a question", "إلى من تتوجه بسؤالك"],
      [
        "Leg een vraag over je eigen situatie voor aan een geleerde die je kent.",
        "Put a question about your own situation to a scholar whom you know.",
        "اعرض سؤالك عن حالك على عالم تعرفه.",
      ],
    ),
  },
  {
    id: 201,
    appSections: ["behandelingen"],
    contentType: "article",
    category: HOME,
    translations: inThree(
      ["Rustig worden na een ruzie", "Calming down after a quarrel", "الهدوء بعد الخلاف"],
      [
        "Wat helpt als de emoties hoog oplopen tussen broers en zussen.",
        "What helps when brothers and sisters get carried away.",
        "ما ينفع حين يشتد الخلاف بين الإخوة.",
      ],
      [
        "<p>Zet de kinderen even apart.<br>Praat pas als iedereen weer rustig ademt.</p><p>Laat elk kind vertellen wat er gebeurde, zonder dat de ander erdoorheen praat.</p>",
        "<p>Give the children a moment apart.<br>Talk only when everybody breathes calmly again.</p><p>Let each child tell what happened, without the other talking over it.</p>",
        "<p>افصل بين الأولاد قليلًا.<br>ولا تتحدث إلا بعد أن يهدأ الجميع.</p><p>ودع كل واحد يحكي ما حدث دون أن يقاطعه الآخر.</p>",
      ],
    ),
  },
  {
    id: 202,
    appSections: ["behandelingen"],
    contentType: "video",
    translations: inThree(
      ["Een vaste bedtijd in zeven dagen", "A fixed bedtime in seven days", "موعد ثابت للنوم في سبعة أيام"],
      ["Elke avond een kwartier eerder.", "A quarter of an hour earlier each night.", "كل ليلة قبل سابقتها بربع ساعة."],
    ),
    mediaUrl: "https://example.org/bedtijd",
  },
  ...(["begrippen", "weekprogramma", "general", "tips"] as const).map(
    (appSection, place): CmsItem => ({
      id: 301 + place,
      appSections: [appSection],
      contentType: "tip",
      translations: inThree(
        ["Eén gewoonte tegelijk", "One habit at a time", "عادة واحدة في كل مرة"],
        [
          "Begin pas met de volgende als de eerste vanzelf gaat.",
          "Begin the next one only when the first goes by itself.",
          "لا تبدأ التالية حتى تصير الأولى سهلة.",
        ],
      ),
    }),
  ),
];
