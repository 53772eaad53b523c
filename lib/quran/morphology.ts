import {
  AFFIXES,
  ATTRIBUTES,
  DETERMINER,
  NOUN_CASES,
  NOUN_FORMS,
  PARTICLES,
  PERSONS,
  TYPES,
  VERB_FORMS,
  VERB_MOODS,
  VERB_TENSES,
} from "@/data/quran/grammar";

/** A part of a word: its letters, "V" for a verb or "N" for a noun, and tags that "|" keeps apart. */
export type MorphologySegment = [form: string, kind: string, features?: string | null];

/** The words of a surah by verse and place in it: "255:3". */
export type MorphologyFile = Record<string, MorphologySegment[]>;

export type SegmentAnalysis = {
  form: string;
  kind: string;
  details: string[];
  root?: string;
  lemma?: string;
  verbForm?: string;
  isAffix: boolean;
};

export type WordAnalysis = { segments: SegmentAnalysis[]; root?: string; lemma?: string };

const GENERAL: Record<string, string> = { ...TYPES, ...PARTICLES, ...NOUN_FORMS, DET: DETERMINER };
const LATER: Record<string, string> = { ...AFFIXES, ...NOUN_CASES, ...ATTRIBUTES };

const isPersonTag = (tag: string) => /^[123]?[MF]?[SDP]?$/.test(tag);

/** What a tag behind the first one says. "ACC" is a case there, and "P" means plural. */
function detailsOf(tag: string): (string | undefined)[] {
  if (LATER[tag]) return [LATER[tag]];
  if (isPersonTag(tag)) return Array.from(tag, (letter) => PERSONS[letter]);
  return [VERB_TENSES[tag] ?? GENERAL[tag]];
}

/** The pattern of a verb form, which is numbered from 1. */
export function verbFormLabel(number: string, root?: string): string | undefined {
  const forms = root && Array.from(root).length === 4 ? VERB_FORMS.quadriliteral : VERB_FORMS.triliteral;
  return forms[Number(number) - 1];
}

const splitPair = (tag: string): [string, string] => {
  const at = tag.indexOf(":");
  return [tag.slice(0, at), tag.slice(at + 1)];
};

export function analyzeSegment([form, kind, features]: MorphologySegment): SegmentAnalysis {
  const tags = (features ?? "").split("|").filter(Boolean);
  const pairs = Object.fromEntries(tags.filter((tag) => tag.includes(":")).map(splitPair));
  const [first] = tags;
  const ownKind = kind !== "V" && GENERAL[first];
  const details = tags.flatMap((tag, place) => {
    if (tag.includes(":")) return tag.startsWith("MOOD:") ? [VERB_MOODS[splitPair(tag)[1]]] : [];
    if (place > 0) return detailsOf(tag);
    return kind === "V" ? [VERB_TENSES[tag]] : [];
  });
  return {
    form,
    kind: ownKind || (kind === "V" ? TYPES.V : kind === "N" ? TYPES.N : PARTICLES.P),
    details: details.filter((detail) => detail !== undefined),
    root: pairs.ROOT,
    lemma: pairs.LEM,
    verbForm: pairs.VF && verbFormLabel(pairs.VF, pairs.ROOT),
    isAffix: tags.some((tag) => tag in AFFIXES),
  };
}

/** A word has the root and the lemma of its stem. */
export function analyzeWord(parts: MorphologySegment[]): WordAnalysis {
  const segments = parts.map(analyzeSegment);
  const rooted = segments.find(({ root }) => root);
  const stem = segments.find(({ isAffix }) => !isAffix);
  return { segments, root: rooted?.root, lemma: stem?.lemma || rooted?.lemma };
}
