/*
 * Holds the fixed texts that can open a talk with the advisor: for a child, for general matters
 * and for a spouse, each has one line saying what can be asked and a list of example questions. It
 * is plain data with no logic, and the import is type-only, so loading it runs no other module.
 * Each text is a group of three strings in the order Dutch, English, Arabic. Nothing but the
 * position tells the languages apart, so a new entry must keep that order or a reader gets the
 * wrong language.
 */
import type { Texts } from "@/lib/i18n/tx";

type Opening = { about: Texts; questions: Texts[] };

/** How a talk with the advisor can begin, by what it is about. */
export const OPENINGS: Record<"child" | "general" | "spouse", Opening> = {
  child: {
    about: [
      "Stel elke vraag over het opvoeden van je kinderen volgens de Tasfiya-Tazkiya-Tarbiya methode",
      "Ask any question about raising your children according to the Tasfiya-Tazkiya-Tarbiya method",
      "اسأل أي سؤال عن تربية أطفالك وفق منهج التصفية والتزكية والتربية",
    ],
    questions: [
      ["Hoe leer ik mijn kind bidden?", "How do I teach my child to pray?", "كيف أعلم طفلي الصلاة؟"],
      ["Mijn kind liegt, wat moet ik doen?", "My child lies, what do I do?", "طفلي يكذب، ماذا أفعل؟"],
      ["Hoe plant ik liefde voor de Qur'aan?", "How to instill love for Qur'aan?", "كيف أغرس حب القرآن؟"],
      ["Mijn kind is erg koppig", "My child is very stubborn", "طفلي عنيد جداً"],
    ],
  },
  general: {
    about: [
      "Stel een algemene vraag over islamitische opvoeding",
      "Ask any general question about Islamic parenting",
      "اسأل أي سؤال عام عن التربية الإسلامية",
    ],
    questions: [
      ["Hoe bouw ik een sterk moslimgezin?", "How to build a strong Muslim household?", "كيف أبني بيتاً مسلماً متماسكاً؟"],
      [
        "Wat zijn de grondslagen van islamitische opvoeding?",
        "What are the foundations of Islamic parenting?",
        "ما أسس التربية الإسلامية؟",
      ],
      [
        "Hoe ga ik om met maatschappelijke druk?",
        "How to deal with societal pressures?",
        "كيف أتعامل مع ضغوط المجتمع؟",
      ],
      ["Hoe voed ik kinderen op met Tawheed?", "How to raise children upon Tawheed?", "كيف أربّي أبنائي على التوحيد؟"],
    ],
  },
  spouse: {
    about: [
      "Stel elke vraag over uw huwelijksrelatie volgens islamitische begeleiding",
      "Ask any question about your marital relationship according to Islamic guidance",
      "اسأل أي سؤال حول العلاقة الزوجية وفق المنهج الإسلامي",
    ],
    questions: [
      [
        "Hoe verbeter ik de communicatie met mijn vrouw?",
        "How can I improve communication with my wife?",
        "كيف أحسّن التعامل مع زوجتي؟",
      ],
      ["Hoe bouw je rust en liefde op?", "How to build tranquility and love?", "كيف نبني السكينة والمودة؟"],
      [
        "Mijn vrouw draagt geen hijab, hoe adviseer ik?",
        "My wife doesn't wear hijab, how to advise?",
        "زوجتي لا تلتزم بالحجاب، كيف أنصحها؟",
      ],
      [
        "Hoe worden we het eens over opvoeding?",
        "How to agree on children's upbringing?",
        "كيف نتفق على تربية الأولاد؟",
      ],
    ],
  },
};
