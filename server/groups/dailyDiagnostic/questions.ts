/*
 * Chooses the day's questions by date and family, and words them with their options in the
 * reader's language. The prayer question always comes first; the rest rotate by day number when
 * the whole set applies. Going the other way, an answer's label is traced back to its option,
 * which then gives the wording in another language. The texts stand in the order Dutch, English,
 * Arabic and are spread into tx in that order.
 */
import { DAY_MS } from "@/constants/time";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";

/**
 * The kind marks the option that questionsFor drops for a man; its tone is an ordinary neutral
 * one.
 */
type Option = { texts: Texts; tone: "positive" | "neutral" | "needs_support"; kind?: "excused" };
type Question = { category: string; text: Texts; options: Option[] };

const PRAYER: Question = {
  category: "prayer",
  text: ["Hoe ging het gebed vandaag?", "How did prayer go today?", "كيف كانت الصلاة اليوم؟"],
  options: [
    { texts: ["Alle vijf op tijd", "All five on time", "الخمس في وقتها"], tone: "positive" },
    { texts: ["Eén of meer te laat", "One or more late", "تأخرت عن بعضها"], tone: "neutral" },
    { texts: ["Het lukte vandaag niet", "I didn't manage today", "لم أوفَّق اليوم"], tone: "needs_support" },
    {
      texts: ["Ik hoef nu niet te bidden", "I am excused from prayer now", "معفاة من الصلاة الآن"],
      tone: "neutral",
      kind: "excused",
    },
  ],
};

/** Two of these accompany the question about prayer, other ones each day. */
const OTHERS: Question[] = [
  {
    category: "marriage",
    text: ["Hoe was het met uw partner?", "How were things with your spouse?", "كيف كان حالك مع شريك حياتك؟"],
    options: [
      { texts: ["Warm en rustig", "Warm and calm", "مودّة وهدوء"], tone: "positive" },
      { texts: ["Weinig tijd voor elkaar", "Little time for each other", "وقت قليل معًا"], tone: "neutral" },
      { texts: ["Gespannen", "Tense", "توتّر"], tone: "needs_support" },
    ],
  },
  {
    category: "children",
    text: ["Hoe ging het met de kinderen?", "How did it go with the children?", "كيف كان يومك مع الأبناء؟"],
    options: [
      { texts: ["Met geduld en plezier", "With patience and joy", "بصبر وسرور"], tone: "positive" },
      { texts: ["Wisselend", "Up and down", "بين وبين"], tone: "neutral" },
      { texts: ["Ik werd snel boos", "I got angry quickly", "غضبت سريعًا"], tone: "needs_support" },
    ],
  },
  {
    category: "rest",
    text: ["Hebt u genoeg rust gehad?", "Did you get enough rest?", "هل نلت قسطًا كافيًا من الراحة؟"],
    options: [
      { texts: ["Ja", "Yes", "نعم"], tone: "positive" },
      { texts: ["Een beetje", "A little", "قليلًا"], tone: "neutral" },
      { texts: ["Nee, ik ben uitgeput", "No, I am exhausted", "لا، أنا مرهق"], tone: "needs_support" },
    ],
  },
];

/** Whoever has no spouse or no children isn't asked about them. */
function questionsOf(date: string, family: readonly string[]): Question[] {
  const others = OTHERS.filter(({ category }) => category === "rest" || family.includes(category));
  // Day numbers 4, 5 and 6 give 1, 2 and 0: first the children are left out, then rest, then
  // marriage. A date without a time is parsed as UTC, so the server's time zone plays no part.
  const leftOut = Math.floor(Date.parse(date) / DAY_MS) % OTHERS.length;
  // Only a full set loses a question. With just children in the family, both that question and
  // rest stay, whatever the date.
  return [PRAYER, ...others.filter((_, place) => others.length < OTHERS.length || place !== leftOut)];
}

/** The day's questions as their reader sees them; a man is never excused from prayer. */
export const questionsFor = (date: string, lang: Language, family = ["marriage", "children"], isMan = false) =>
  questionsOf(date, family).map(({ category, text, options }) => ({
    category,
    text: tx(lang, ...text),
    options: options
      .filter(({ kind }) => !(isMan && kind === "excused"))
      .map(({ texts, tone, kind }) => ({ label: tx(lang, ...texts), tone, kind })),
  }));

type Answer = { category: string; label: string; tone: string };

/** An answer in another language than that in which it was given; null when no option reads so. */
export function answerIn(lang: Language, { category, label }: Answer): Answer | null {
  // Searches the whole set, not one day's choice, so an answer stays translatable on a day that
  // leaves its question out.
  const options = [PRAYER, ...OTHERS].find((question) => question.category === category)?.options;
  // The label may be in any of the three languages. Once an option is reworded, answers that hold
  // the old wording no longer match and give null.
  const chosen = options?.find(({ texts }) => texts.includes(label));
  return chosen ? { category, label: tx(lang, ...chosen.texts), tone: chosen.tone } : null;
}

/** What somebody answers who takes this option of every question. */
export const answersWith = (date: string, lang: Language, option: number): Answer[] =>
  questionsFor(date, lang).map(({ category, options }) => {
    // With the default family and isMan, 0 to 2 exist for every question; 3 exists for prayer
    // alone, and destructuring would throw at the others.
    const { label, tone } = options[option];
    return { category, label, tone };
  });
