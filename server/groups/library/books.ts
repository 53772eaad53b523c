/*
 * Defines two fixed books that the server offers beside those added later. The first gathers the
 * ways to write a section: long and short, with and without a title, translated, partly translated
 * or in Arabic alone. Its long texts are put together once, when the module loads, by repeating a
 * filler line under running numbers. The totals of chapters and words are plain literals, so
 * whoever changes the chapters must change them by hand.
 */
import type { Book } from "@/data/books/types";
import { toArabicDigits } from "@/lib/i18n/numerals";

/** Counts for the reader's folds: the first group holds five of them. */
const numbered = (count: number, line: (number: number) => string) =>
  Array.from({ length: count }, (_, place) => line(place + 1)).join("\n");

/**
 * Each text is free of line breaks, so that numbered yields exactly one line per item. The short
 * sections use the same texts unnumbered.
 */
const FILLER = {
  ar: "هذا سطر من كتاب تجريبي، كُتب ليرى القارئ كيف تنطوي النصوص الطويلة وكيف تنفتح. وليس فيه علم يُنقل عنه، بل هو مثال لا أكثر، يطول بقدر ما يحتاج إليه المثال.",
  nl: "Dit is een regel uit een voorbeeldboek. Hij laat zien hoe een lange tekst opgevouwen staat en hoe je hem openvouwt. Er staat niets in om van te leren: hij is zo lang als het voorbeeld nodig heeft.",
  en: "This is a line of a sample book. It shows how a long text stands folded and how it unfolds. There is nothing in it to learn from: it is as long as the sample needs.",
};

/**
 * The keys are those of a section, so the whole object can be spread into one. Numbering starts
 * again at 1 after the heading in the middle. The Arabic text has 1 + 9 + 1 + 3 = 14 lines, the
 * Dutch 8 + 1 + 2 = 11 and the English 9 + 1 + 3 = 13, so a line's position in one language
 * doesn't point to its counterpart in another.
 */
const LONG = {
  content: `ماذا في هذا الكتاب؟\n${numbered(9, (number) => `${toArabicDigits(number)}. ${FILLER.ar}`)}\nوهذا عنوان في الوسط:\n${numbered(3, (number) => `${toArabicDigits(number)}. ${FILLER.ar}`)}`,
  content_nl: `${numbered(8, (number) => `${number}. ${FILLER.nl}`)}\nEen tussenkop:\n${numbered(2, (number) => `${number}. ${FILLER.nl}`)}`,
  content_en: `${numbered(9, (number) => `${number}. ${FILLER.en}`)}\nA heading in between:\n${numbered(3, (number) => `${number}. ${FILLER.en}`)}`,
};

/** Shows each way in which a section can be written. */
const samples: Book = {
  id: 50,
  title_ar: "كتاب تجريبي",
  title_en: "A Sample Book",
  title_nl: "Een voorbeeldboek",
  series: "أمثلة",
  series_num: 1,
  category: "قيادة النفس",
  total_chapters: 4,
  total_words: 900,
  chapters: [
    {
      title: "نصوص طويلة",
      title_nl: "Lange teksten",
      title_en: "Long texts",
      sections: [
        { title: "بثلاث لغات", title_nl: "In drie talen", title_en: "In three languages", ...LONG },
        { title: "بالعربية وحدها", content: LONG.content },
      ],
    },
    { title: "صفحة العنوان", sections: [{ content: "لا تظهر هذه الصفحة في الفهرس." }] },
    {
      title: "نصوص قصيرة",
      title_nl: "Korte teksten",
      title_en: "Short texts",
      sections: [
        {
          title: "بثلاث لغات",
          title_nl: "In drie talen",
          title_en: "In three languages",
          content: FILLER.ar,
          content_nl: FILLER.nl,
          content_en: FILLER.en,
        },
        {
          title: "",
          content: "",
          title_nl: "Niet in het Arabisch",
          title_en: "Not in Arabic",
          content_nl: FILLER.nl,
          content_en: FILLER.en,
        },
        { title: "بلا ترجمة", content: FILLER.ar },
        { content: `هذا النص بلا عنوان. ${FILLER.ar}` },
      ],
    },
    { title: "الفصل الأخير", sections: [{ content: FILLER.ar }] },
  ],
};

/**
 * A book of the smallest shape: one chapter with one untitled section, translated in full. Its id
 * must differ from that of the other book, because a lookup by id stops at the first match.
 */
const unknownCategory: Book = {
  id: 51,
  title_ar: "ترتيب البيت",
  title_en: "A Tidy Home",
  title_nl: "Een opgeruimd huis",
  series: "أمثلة",
  series_num: 2,
  category: "البيت",
  total_chapters: 1,
  total_words: 40,
  chapters: [
    {
      title: "خمس دقائق كل مساء",
      title_nl: "Vijf minuten per avond",
      title_en: "Five minutes an evening",
      sections: [
        {
          content:
            "قبل النوم يجمع كل فرد في البيت أشياءه من غرفة الجلوس، خمس دقائق لا أكثر. ويبدأ الوالدان بأشيائهما، فيتعلم الأولاد منهما دون كلام كثير.",
          content_nl:
            "Voor het slapengaan ruimt iedereen zijn eigen spullen in de woonkamer op, vijf minuten en niet langer. De ouders beginnen met die van henzelf: zo leren de kinderen het zonder veel woorden.",
          content_en:
            "Before bedtime everybody clears their own things from the living room, five minutes and no more. The parents begin with theirs: so the children learn it without many words.",
        },
      ],
    },
  ],
};

/** Beside the 49 books that the app has with it. */
export const SERVER_BOOKS = [samples, unknownCategory];
