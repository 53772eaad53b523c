/*
 * Defines the questionnaire as data: phases in order, each with its questions, their type, their
 * options and an optional condition. The conditions are pure functions of the answers and of what
 * was known at the start, so they can be worked out again whenever an answer changes. The table
 * keeps its literal types, and the types at the end are derived from it: the phase ids, the
 * question keys and the shape that one language's texts must have. Adding a question or an option
 * here therefore changes what QuestionnaireTexts demands.
 */
import type { ParentProfile } from "@/lib/app-state/types";
import type { QuestionType } from "@/lib/questionnaire/questions";

/** Which of the basic answers the profile already held when the questionnaire opened. */
export type KnownAtStart = { gender: boolean; maritalStatus: boolean; birthDate: boolean };

/**
 * The second argument is a snapshot from the opening. A basic question that tested the answers
 * instead would stop applying as soon as it was answered.
 */
export type Condition = (answers: ParentProfile, known: KnownAtStart) => boolean;

/**
 * The key must be a field of ParentProfile, so a misspelt one doesn't compile. Text and date
 * questions in the table have no options.
 */
type Question = { key: keyof ParentProfile; type: QuestionType; when?: Condition; options?: readonly string[] };
/**
 * The condition of a phase stands above those of its questions, which don't repeat it: in
 * "onderwijs" no question asks whether there are children. Both levels have to be evaluated to
 * know whether a question applies.
 */
type Phase = { id: string; when?: Condition; questions: readonly Question[] };

/**
 * Only an explicit true rules children out. While hasNoChildren is false or undefined, the
 * questions about children apply.
 */
const hasChildren: Condition = (answers) => answers.hasNoChildren !== true;
/**
 * An empty marital status counts as not married, so here the default is to leave questions out,
 * the opposite of hasChildren.
 */
const isMarried: Condition = (answers) => answers.maritalStatus === "getrouwd";
/**
 * Also true while schoolType is still empty, and for "combinatie" and "anders"; "thuisonderwijs"
 * alone makes it false.
 */
const goesToSchool: Condition = (answers) => answers.schoolType !== "thuisonderwijs";
/**
 * Decides whether follow-up questions apply. Both "nee_maar_bezig" and an empty answer give false.
 */
const studied = (answer: string) => answer === "ja_volledig" || answer === "ja_gedeeltelijk";
/**
 * Present and past both count, so either of them opens the question for details; "nee" and an
 * empty answer keep it closed.
 */
const treated = (answer: string) => answer === "ja_momenteel" || answer === "ja_verleden";

/** The questionnaire in the order in which it is asked. Option values are stored and synchronised: never rename one. */
export const PHASES = [
  {
    id: "basis",
    questions: [
      { key: "gender", type: "select", when: (_, known) => !known.gender, options: ["man", "vrouw"] },
      {
        key: "maritalStatus",
        type: "select",
        // This looks at the snapshot, while isMarried looks at the answer itself, so skipping this
        // question doesn't switch off the partner questions for a profile that already holds
        // "getrouwd".
        when: (_, known) => !known.maritalStatus,
        options: ["getrouwd", "gescheiden", "weduwe_weduwnaar", "alleenstaand"],
      },
      {
        key: "previousMethodology",
        type: "hybrid",
        options: ["geen", "montessori", "positief_opvoeden", "westers_psychologie", "quran_sunnah"],
      },
      { key: "birthDate", type: "date", when: (_, known) => !known.birthDate },
    ],
  },
  {
    id: "gebed",
    questions: [
      { key: "prayer", type: "select", options: ["altijd_5", "meestal_4", "soms_3", "zelden_1_2", "nooit"] },
      {
        key: "fajr",
        type: "select",
        options: ["altijd_op_tijd", "meestal_op_tijd", "soms_op_tijd", "zelden_op_tijd", "nooit"],
      },
      { key: "prayerKhushoo", type: "text" },
    ],
  },
  {
    id: "hijab",
    questions: [
      {
        key: "hijab",
        type: "select",
        // Relies on the gender that "basis" asks for when it wasn't known, so that phase has to
        // come earlier. With an empty gender, neither question of this phase applies.
        when: (answers) => answers.gender === "vrouw",
        options: ["ja_volledig", "gedeeltelijk", "nee"],
      },
      {
        key: "hijabPartner",
        type: "select",
        // At most one of the two questions applies, since gender holds one value. Each has its own
        // key, so an answer to one never overwrites the other.
        when: (answers) => answers.gender === "man",
        options: ["ja_volledig", "gedeeltelijk", "nee"],
      },
    ],
  },
  {
    id: "kennis",
    questions: [
      {
        key: "knowledgeSource",
        type: "multiselect",
        options: [
          "geleerden_direct",
          "studenten_van_kennis",
          "moskee_lessen",
          "boeken",
          "online_lessen",
          "youtube",
          "sociale_media",
          "geen",
        ],
      },
      {
        key: "obligatoryKnowledge",
        type: "select",
        options: ["ja_volledig", "ja_gedeeltelijk", "nee_maar_bezig", "nee"],
      },
      { key: "obligatoryKnowledgeDetails", type: "text", when: (answers) => studied(answers.obligatoryKnowledge) },
      { key: "knowledgeWithScholars", type: "select", options: ["ja_regelmatig", "ja_soms", "nee"] },
      { key: "knowledgeMedia", type: "text" },
    ],
  },
  {
    id: "gezinskunde",
    questions: [
      { key: "familyScience", type: "select", options: ["ja_volledig", "ja_gedeeltelijk", "nee"] },
      { key: "familyScienceWhere", type: "text", when: (answers) => studied(answers.familyScience) },
      { key: "familyScienceDuration", type: "text", when: (answers) => studied(answers.familyScience) },
    ],
  },
  {
    id: "instanties",
    questions: [
      { key: "psychologist", type: "select", options: ["ja_momenteel", "ja_verleden", "nee"] },
      { key: "psychologistDetails", type: "text", when: (answers) => treated(answers.psychologist) },
      {
        key: "psychologistChildren",
        type: "select",
        when: hasChildren,
        options: ["ja_momenteel", "ja_verleden", "nee"],
      },
      {
        key: "psychologistChildrenDetails",
        type: "text",
        // Testing the answer alone isn't enough: "ja_verleden" can still be stored after
        // hasNoChildren has become true, and the details would then be asked while the question
        // they belong to is left out. The second argument is passed on because the Condition type
        // requires it, though hasChildren doesn't use it.
        when: (answers, known) => hasChildren(answers, known) && treated(answers.psychologistChildren),
      },
    ],
  },
  {
    id: "onderwijs",
    when: hasChildren,
    questions: [
      {
        key: "schoolType",
        type: "select",
        options: ["regulier", "thuisonderwijs", "islamitisch", "combinatie", "anders"],
      },
      { key: "schoolTypeDetails", type: "text", when: goesToSchool },
      {
        key: "teacherContact",
        type: "select",
        when: goesToSchool,
        options: ["wekelijks", "maandelijks", "per_kwartaal", "zelden", "nooit"],
      },
      {
        key: "teacherContactDetails",
        type: "text",
        // An empty teacherContact already makes this true; only "nooit" closes it. The first test
        // covers an answer left from before: schoolType "thuisonderwijs" with teacherContact
        // "wekelijks" gives false, as it does for teacherContact itself.
        when: (answers, known) => goesToSchool(answers, known) && answers.teacherContact !== "nooit",
      },
    ],
  },
  {
    id: "denken",
    questions: [
      {
        key: "thinkingAboutAllaah",
        type: "hybrid",
        options: ["sterk_bewust", "bij_gebed", "soms_bewust", "weinig_bewust", "wil_verbeteren"],
      },
      {
        key: "thinkingAboutPartner",
        type: "hybrid",
        when: isMarried,
        options: ["goed_harmonieus", "goed_soms_spanning", "wisselend", "moeilijk", "geen_communicatie"],
      },
      {
        key: "thinkingAboutChildren",
        type: "hybrid",
        when: hasChildren,
        options: ["sterk_met_allen", "sterk_sommigen", "wisselend", "afstandelijk", "wil_verbeteren"],
      },
      {
        key: "thinkingAboutParenting",
        type: "hybrid",
        options: ["voorbeeld_geven", "kennis_overdragen", "grenzen_stellen", "liefde_basis", "moeilijk_weet_niet"],
      },
      {
        key: "thinkingMindsets",
        type: "hybrid",
        options: ["gehoorzaamheid", "kennis_basis", "straffen_werkt_niet", "liefde_geduld", "islamitisch_kader"],
      },
    ],
  },
  {
    id: "voelen",
    questions: [
      {
        key: "feelingAboutAllaah",
        type: "hybrid",
        options: ["rust_vrede", "hoop_dankbaarheid", "schuldgevoel", "afstand", "wisselend"],
      },
      {
        key: "feelingAboutPartner",
        type: "hybrid",
        when: isMarried,
        options: ["liefde_steun", "liefde_frustratie", "neutraal", "spanning", "eenzaamheid"],
      },
      {
        key: "feelingAboutChildren",
        type: "hybrid",
        when: hasChildren,
        options: ["trots_liefde", "zorgen", "overweldigd", "machteloos", "blij_dankbaar"],
      },
      {
        key: "feelingAboutParenting",
        type: "hybrid",
        options: ["voldoening", "overweldigd", "onzeker", "moe", "wisselend"],
      },
      {
        key: "feelingChallenges",
        type: "hybrid",
        options: ["boosheid", "machteloosheid", "verdriet", "geduld", "vastberadenheid"],
      },
    ],
  },
  {
    id: "spreken",
    questions: [
      {
        key: "speakingToAllaah",
        type: "hybrid",
        options: ["regelmatig_duaa_dhikr", "alleen_na_gebed", "soms", "zelden", "wil_verbeteren"],
      },
      {
        key: "speakingToPartner",
        type: "hybrid",
        // Narrower than the partner questions in "denken", "voelen" and "doen", which need only
        // isMarried: a married parent with hasNoChildren set to true skips this one.
        when: (answers, known) => hasChildren(answers, known) && isMarried(answers, known),
        options: ["goed_overleg", "kort_zakelijk", "soms_ruzie", "weinig_communicatie", "vermijdend"],
      },
      {
        key: "speakingToChildren",
        type: "hybrid",
        when: hasChildren,
        options: ["geduldig_uitleggen", "soms_schreeuwen", "streng_duidelijk", "wisselend", "weinig_praten"],
      },
      {
        key: "speakingWhenAngry",
        type: "hybrid",
        when: hasChildren,
        options: ["verhef_stem", "harde_woorden", "trek_terug", "probeer_kalm", "wisselend"],
      },
      {
        key: "speakingWhenCorrecting",
        type: "hybrid",
        when: hasChildren,
        options: ["uitleggen_waarom", "dreigen_straf", "direct_straf", "rustig_herhalen", "wisselend"],
      },
    ],
  },
  {
    id: "doen",
    questions: [
      {
        key: "doingIbadah",
        type: "hybrid",
        options: ["5_gebeden_quran_dhikr", "5_gebeden_soms_extra", "alleen_gebeden", "onregelmatig", "wil_verbeteren"],
      },
      {
        key: "doingWithPartner",
        type: "hybrid",
        when: isMarried,
        options: ["samen_taken_verdelen", "ieder_apart", "goed_samenwerken", "weinig_samen", "wisselend"],
      },
      {
        key: "doingWithChildren",
        type: "hybrid",
        when: hasChildren,
        options: ["actief_betrokken", "praktisch", "weinig_tijd", "wisselend", "wil_meer"],
      },
      {
        key: "doingWhenProblem",
        type: "hybrid",
        options: ["praten_uitleggen", "straffen", "hulp_zoeken", "negeren", "wisselend"],
      },
      {
        key: "doingDailyRoutine",
        type: "hybrid",
        when: hasChildren,
        options: ["gestructureerd", "redelijk_vast", "chaotisch", "wisselend", "wil_verbeteren"],
      },
    ],
  },
  {
    id: "affiniteiten",
    questions: [
      {
        key: "parentAffinities",
        type: "hybrid",
        options: ["organiseren", "luisteren", "creatief", "koken", "geduld"],
      },
      {
        key: "parentHobbies",
        type: "hybrid",
        options: ["lezen", "sporten", "koken", "handwerken", "quran_studie"],
      },
      {
        key: "parentStrengths",
        type: "hybrid",
        options: ["geduld", "consequent", "liefdevol", "kennis_overdragen", "structuur"],
      },
      {
        key: "parentWeaknesses",
        type: "hybrid",
        options: ["snel_boos", "inconsequent", "te_weinig_tijd", "te_streng", "te_zacht"],
      },
    ],
  },
  {
    id: "band",
    when: isMarried,
    questions: [
      {
        key: "partnerRelationQuality",
        type: "hybrid",
        options: ["goed_sterk", "goed_weinig_tijd", "spanningen", "moeilijk", "wisselend"],
      },
      {
        key: "partnerParentingAgreement",
        type: "hybrid",
        options: ["volledig_eens", "basis_eens", "vaak_oneens", "niet_besproken", "conflict"],
      },
      {
        key: "partnerCommunication",
        type: "hybrid",
        when: hasChildren,
        options: ["dagelijks_overleg", "regelmatig", "alleen_problemen", "zelden", "niet"],
      },
    ],
  },
] as const satisfies readonly Phase[];

/**
 * Thanks to "as const" this is a union of the exact phases, from which ids, keys and option values
 * can be read as literals.
 */
type AnyPhase = (typeof PHASES)[number];
/**
 * Some members of this union have no options or no condition, so code that reads those fields has
 * to narrow first or go through a wider type such as Question.
 */
type AnyQuestion = AnyPhase["questions"][number];

export type PhaseId = AnyPhase["id"];
/**
 * Narrower than the fields of ParentProfile: hasNoChildren, for one, is read by a condition but is
 * no question.
 */
export type QuestionKey = AnyQuestion["key"];

type Heading = { title: string; subtitle: string };
/**
 * For a question with options, infer collects its option values and Record requires a text for
 * each: "hijab" needs ja_volledig, gedeeltelijk and nee. A question without options, such as
 * "prayerKhushoo", can't be given any. Options are worded per question, so "wisselend" may read
 * differently under each one that offers it.
 */
type Wording<Q> = { label: string; hint?: string } & (Q extends { options: readonly (infer Value extends string)[] }
  ? { options: Record<Value, string> }
  : { options?: never });

/** One language's wording of the whole questionnaire: leaving out a question or an option is a type error. */
export type QuestionnaireTexts = {
  /** Stands above every "hybrid" question that has no hint of its own. */
  hybridHint: string;
  /** Heads the first phase when all basic answers are known. */
  onlyMethodology: Heading;
  /**
   * Keyed by id, so the order in which a language lists its phases carries no meaning; PHASES
   * alone sets the order.
   */
  phases: {
    /**
     * The "as" clause makes one property per phase, named after its id, while P remains the whole
     * phase, so that its own questions can be read on the next level.
     */
    [P in AnyPhase as P["id"]]: Heading & {
      /**
       * Q comes from the questions of this phase alone, so wording placed under another phase
       * doesn't satisfy the type.
       */
      questions: { [Q in P["questions"][number] as Q["key"]]: Wording<Q> };
    };
  };
};

/** Picks the form of address; a parent of unknown gender gets the last form, or the masculine one. */
export type ByGender = (man: string, woman: string, unknown?: string) => string;
