/**
 * What is asked about a child's surroundings, by section and in the order in which it is asked: each answer's field and
 * its options. Option values are stored and synchronised: never rename one.
 */
export const SECTIONS = {
  education: {
    education: ["regulier", "thuisonderwijs", "islamitisch", "speciaal", "anders"],
    educationDetails: [
      "goed_niveau",
      "moeite_sommige_vakken",
      "gedragsproblemen_school",
      "sociaal_moeilijk",
      "uitstekend",
    ],
  },
  social: {
    familyLife: ["beide_ouders", "alleen_moeder", "alleen_vader", "wisselend", "uitgebreid_gezin"],
    relationWithFather: ["warm_hecht", "goed_afstandelijk", "wisselend", "gespannen", "afwezig"],
    relationWithMother: ["warm_hecht", "goed_afstandelijk", "wisselend", "gespannen", "afwezig"],
    relationWithSiblings: ["goed_speelt_samen", "wisselend_ruzie", "veel_ruzie", "geen_broers_zussen", "beschermend"],
    friends: ["goede_moslim_vrienden", "gemengd", "weinig_vrienden", "slechte_invloed", "geen_vrienden"],
    neighborhood: ["rustig_veilig", "druk_maar_ok", "negatieve_invloeden", "weinig_moslims", "veel_moslims"],
  },
  bond_allah: {
    bondWithAllaah: ["sterk_bewust", "bij_gebed", "beginnend", "weinig_bewust", "te_jong"],
    prayerStatus: ["bidt_5_zelfstandig", "bidt_mee_ouders", "soms_bidden", "weigert", "te_jong"],
    quranConnection: ["leest_dagelijks", "leert_memoriseren", "alleen_les", "weinig_contact", "te_jong"],
    islamicEducation: ["moskee_regelmatig", "thuisles_ouders", "online_les", "geen", "combinatie"],
  },
  personality: {
    goodThinking: ["nieuwsgierig", "creatief", "logisch", "empathisch", "oplossingsgericht"],
    badThinking: ["negatief_zelfbeeld", "vergelijkt", "koppig", "angstig", "onverschillig"],
    goodFeeling: ["empathisch", "blij", "dankbaar", "liefdevol", "stabiel"],
    badFeeling: ["snel_boos", "angstig", "jaloers", "verdrietig", "overweldigd"],
    goodSpeaking: ["beleefd", "eerlijk", "bedankt", "rustig", "dhikr"],
    badSpeaking: ["schreeuwt", "liegt", "brutaal", "klaagt", "scheldwoorden"],
    goodDoing: ["helpt_huis", "bidt_mee", "deelt", "zelfstandig", "gehoorzaam"],
    badDoing: ["slaat", "weigert", "liegt_doet", "lui", "ongehoorzaam"],
  },
  health: {
    physicalHealth: ["goed", "lichte_klachten", "chronisch", "overgewicht", "ondergewicht"],
    mentalHealth: ["goed_stabiel", "soms_onrustig", "angstig", "adhd_kenmerken", "diagnose"],
    sleepQuality: ["goed_vast_ritme", "wisselend", "moeilijk_inslapen", "te_laat_naar_bed", "nachtmerries"],
  },
  media: {
    mediaUse: ["beperkt_gecontroleerd", "matig_1_2_uur", "veel_3_plus", "ongecontroleerd", "geen"],
    socialMedia: ["nee_te_jong", "nee_niet_toegestaan", "ja_beperkt", "ja_veel", "ja_ongecontroleerd"],
    dailyStructure: ["vast_ritme", "redelijk", "wisselend", "chaotisch", "te_druk"],
  },
  interests: {
    affinities: ["sport", "techniek", "creatief", "natuur_dieren", "lezen_verhalen"],
    hobbies: ["voetbal", "lezen", "gamen", "tekenen", "quran"],
    goodHabits: ["bidt_mee", "leest_quran", "helpt_huis", "op_tijd_slapen", "beleefd"],
    badHabits: ["nagelbijten", "te_lang_scherm", "niet_luisteren", "liegen", "te_laat_slapen"],
  },
} as const;

type Sections = typeof SECTIONS;

export type SectionId = keyof Sections;

export type AnswerKey = { [Id in SectionId]: keyof Sections[Id] }[SectionId];

/** `label` names the answer where it is read back. */
type Wording<Value extends string> = { question: string; label: string; options: Record<Value, string> };

/** One language's wording of the whole analysis: leaving out a question or an option is a type error. */
export type EnvironmentTexts = {
  /** Stands above every question that can also be answered in the parent's own words. */
  hint: string;
  sections: {
    [Id in SectionId]: {
      title: string;
      answers: {
        [Key in keyof Sections[Id]]: Sections[Id][Key] extends readonly (infer Value extends string)[]
          ? Wording<Value>
          : never;
      };
    };
  };
};
