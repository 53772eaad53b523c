/** The letters of a segment, "V" for a verb, "N" for a noun or "P" for a particle, and what grammar says of it. */
type Segment = [form: string, kind: "V" | "N" | "P", features: string];

const article = (form: string): Segment => [form, "P", "DET|PREF|LEM:ال"];
const and: Segment = ["وَ", "P", "CONJ|PREF|LEM:و"];
const allah = (form: string, wordCase: string): Segment => [form, "N", `PN|ROOT:أله|LEM:ٱللَّه|${wordCase}`];
const noun = (form: string, root: string, lemma: string, features: string): Segment => [
  form,
  "N",
  `ROOT:${root}|LEM:${lemma}|${features}`,
];
const participle = (form: string, voice: "ACT" | "PASS", root: string, lemma: string, features: string): Segment => [
  form,
  "N",
  `${voice}_PCPL|ROOT:${root}|LEM:${lemma}|${features}`,
];
const verb = (form: string, tense: string, root: string, lemma: string, features: string): Segment => [
  form,
  "V",
  `${tense}|ROOT:${root}|LEM:${lemma}|${features}`,
];
const pronoun = (form: string, features: string): Segment => [form, "N", `PRON|${features}`];
const notPast = (form: string): Segment => [form, "P", "NEG|LEM:لَم"];

const merciful = [article("ٱل"), noun("رَّحۡمَٰنِ", "رحم", "رَحۡمَٰن", "MS|GEN|ADJ")];
const mostMerciful = [article("ٱل"), noun("رَّحِيمِ", "رحم", "رَحِيم", "MS|GEN|ADJ")];
const uponThem: Segment[] = [["عَلَيۡ", "P", "P|LEM:عَلَىٰ"], pronoun("هِمۡ", "SUFF|3MP")];

/** The words of two short surahs, a list for each verse. */
const SURAHS: Record<number, Segment[][][]> = {
  1: [
    [[["بِ", "P", "P|PREF|LEM:ب"], noun("سۡمِ", "سمو", "ٱسۡم", "M|GEN")], [allah("ٱللَّهِ", "GEN")], merciful, mostMerciful],
    [
      [article("ٱلۡ"), noun("حَمۡدُ", "حمد", "حَمۡد", "M|NOM")],
      [["لِ", "P", "P|PREF|LEM:ل"], allah("لَّهِ", "GEN")],
      [noun("رَبِّ", "ربب", "رَبّ", "M|GEN")],
      [article("ٱلۡ"), noun("عَٰلَمِينَ", "علم", "عَٰلَم", "MP|GEN")],
    ],
    [merciful, mostMerciful],
    [
      [participle("مَٰلِكِ", "ACT", "ملك", "مَٰلِك", "MS|GEN")],
      [noun("يَوۡمِ", "يوم", "يَوۡم", "M|GEN")],
      [article("ٱل"), noun("دِّينِ", "دين", "دِين", "M|GEN")],
    ],
    [
      [pronoun("إِيَّاكَ", "2MS")],
      [verb("نَعۡبُدُ", "IMPF|VF:1", "عبد", "عَبَدَ", "1P|MOOD:IND")],
      [and, pronoun("إِيَّاكَ", "2MS")],
      [verb("نَسۡتَعِينُ", "IMPF|VF:10", "عون", "ٱسۡتَعَانَ", "1P|MOOD:IND")],
    ],
    [
      [verb("ٱهۡدِ", "IMPV|VF:1", "هدي", "هَدَىٰ", "2MS"), pronoun("نَا", "SUFF|1P")],
      [article("ٱل"), noun("صِّرَٰطَ", "صرط", "صِرَٰط", "M|ACC")],
      [article("ٱلۡ"), participle("مُسۡتَقِيمَ", "ACT", "قوم", "مُسۡتَقِيم", "VF:10|MS|ACC|ADJ")],
    ],
    [
      [noun("صِرَٰطَ", "صرط", "صِرَٰط", "M|ACC")],
      [["ٱلَّذِينَ", "N", "REL|LEM:ٱلَّذِي|MP"]],
      [verb("أَنۡعَمۡ", "PERF|VF:4", "نعم", "أَنۡعَمَ", "2MS"), pronoun("تَ", "SUFF|2MS")],
      uponThem,
      [noun("غَيۡرِ", "غير", "غَيۡر", "M|GEN")],
      [article("ٱلۡ"), participle("مَغۡضُوبِ", "PASS", "غضب", "مَغۡضُوب", "MS|GEN")],
      uponThem,
      [and, ["لَا", "P", "NEG|LEM:لَا"]],
      [article("ٱل"), participle("ضَّآلِّينَ", "ACT", "ضلل", "ضَآلّ", "MP|GEN")],
    ],
  ],
  112: [
    [
      [verb("قُلۡ", "IMPV|VF:1", "قول", "قَالَ", "2MS")],
      [pronoun("هُوَ", "3MS")],
      [allah("ٱللَّهُ", "NOM")],
      [noun("أَحَدٌ", "أحد", "أَحَد", "M|INDEF|NOM")],
    ],
    [[allah("ٱللَّهُ", "NOM")], [article("ٱل"), noun("صَّمَدُ", "صمد", "صَمَد", "M|NOM")]],
    [
      [notPast("لَمۡ")],
      [verb("يَلِدۡ", "IMPF|VF:1", "ولد", "وَلَدَ", "3MS|MOOD:JUS")],
      [and, notPast("لَمۡ")],
      [verb("يُولَدۡ", "IMPF|VF:1|PASS", "ولد", "وَلَدَ", "3MS|MOOD:JUS")],
    ],
    [
      [and, notPast("لَمۡ")],
      [verb("يَكُن", "IMPF|VF:1", "كون", "كَانَ", "3MS|MOOD:JUS")],
      [["لَّ", "P", "P|PREF|LEM:ل"], pronoun("هُۥ", "SUFF|3MS")],
      [noun("كُفُوًا", "كفأ", "كُفُو", "M|INDEF|ACC")],
      [noun("أَحَدُۢ", "أحد", "أَحَد", "M|INDEF|NOM")],
    ],
  ],
};

/** The words of a surah by verse and place, "2:3"; null when nobody has analysed it. */
export function morphologyOf(surah: number): Record<string, Segment[]> | null {
  const words = SURAHS[surah]?.flatMap((verse, ayah) =>
    verse.map((segments, place): [string, Segment[]] => [`${ayah + 1}:${place + 1}`, segments]),
  );
  return words ? Object.fromEntries(words) : null;
}
