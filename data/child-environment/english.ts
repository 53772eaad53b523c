/*
 * Holds the English wording of the same questionnaire, as plain data that is read by key. Section,
 * answer and option keys lead to a text, and they match those of the Dutch and Arabic files, so a
 * choice held as keys can be shown in another language without being converted. The hint stands
 * outside the sections because it belongs to no single question. Nothing here is computed, and the
 * only import is a type, so the compiler checks the object's shape while the running module
 * depends on no other.
 */
import type { EnvironmentTexts } from "./questions";

/**
 * The option keys stay Dutch although the text is English: they are identifiers shared with the
 * other languages, and translating one here would break the match. The text follows the question,
 * not the key alone. For example, creatief is "Creative" under goodThinking but "Making things"
 * under affinities, and weigert is "Refuses to pray" under prayerStatus but "Refuses what you ask"
 * under badDoing. Some options also lean on their question for sense, such as "Is memorising it",
 * where "it" is the Qur'aan named there, so reword the two together. "Their" and "themselves" keep
 * the wording fit for a boy and a girl.
 */
export const englishTexts: EnvironmentTexts = {
  hint: "Choose an option or describe yourself",
  sections: {
    education: {
      title: "Education",
      answers: {
        education: {
          question: "What kind of schooling does your child follow?",
          label: "Education type",
          options: {
            regulier: "A mainstream school",
            thuisonderwijs: "Homeschooling",
            islamitisch: "An Islamic school",
            speciaal: "Special education",
            anders: "Other, or not at school yet",
          },
        },
        educationDetails: {
          question: "How are things going at school?",
          label: "Education details",
          options: {
            goed_niveau: "At a good level",
            moeite_sommige_vakken: "Difficulty with some subjects",
            gedragsproblemen_school: "Behavioural problems at school",
            sociaal_moeilijk: "Difficulty getting along with others",
            uitstekend: "Excellent",
          },
        },
      },
    },
    social: {
      title: "Social analysis",
      answers: {
        familyLife: {
          question: "Who does your child live with?",
          label: "Family life",
          options: {
            beide_ouders: "Lives with both parents",
            alleen_moeder: "Lives with the mother",
            alleen_vader: "Lives with the father",
            wisselend: "Lives with each parent in turn",
            uitgebreid_gezin: "Lives with more family, such as grandparents",
          },
        },
        relationWithFather: {
          question: "How is the bond with the father?",
          label: "Bond with father",
          options: {
            warm_hecht: "Warm and close",
            goed_afstandelijk: "Good, but distant",
            wisselend: "It varies",
            gespannen: "Tense",
            afwezig: "The father is absent",
          },
        },
        relationWithMother: {
          question: "How is the bond with the mother?",
          label: "Bond with mother",
          options: {
            warm_hecht: "Warm and close",
            goed_afstandelijk: "Good, but distant",
            wisselend: "It varies",
            gespannen: "Tense",
            afwezig: "The mother is absent",
          },
        },
        relationWithSiblings: {
          question: "How is the bond with brothers and sisters?",
          label: "Bond with siblings",
          options: {
            goed_speelt_samen: "Good, they play together",
            wisselend_ruzie: "It varies, with some quarrels",
            veel_ruzie: "Many quarrels",
            geen_broers_zussen: "No brothers or sisters",
            beschermend: "Protective",
          },
        },
        friends: {
          question: "What friends does your child spend time with?",
          label: "Friends",
          options: {
            goede_moslim_vrienden: "Good Muslim friends",
            gemengd: "Muslims and non-Muslims",
            weinig_vrienden: "Few friends",
            slechte_invloed: "Friends with a bad influence",
            geen_vrienden: "No friends",
          },
        },
        neighborhood: {
          question: "What kind of neighborhood is your child growing up in?",
          label: "Neighborhood",
          options: {
            rustig_veilig: "Quiet and safe",
            druk_maar_ok: "Busy, but fine",
            negatieve_invloeden: "With bad influences",
            weinig_moslims: "With few Muslims",
            veel_moslims: "With many Muslims",
          },
        },
      },
    },
    bond_allah: {
      title: "Bond with Allaah",
      answers: {
        bondWithAllaah: {
          question: "How is your child's bond with Allaah?",
          label: "Bond with Allaah",
          options: {
            sterk_bewust: "Strong and conscious",
            bij_gebed: "Mostly during prayer",
            beginnend: "Beginning to grow",
            weinig_bewust: "Little awareness yet",
            te_jong: "Still too young to be aware of this",
          },
        },
        prayerStatus: {
          question: "How is your child doing with prayer?",
          label: "Prayer",
          options: {
            bidt_5_zelfstandig: "Prays all five without being told",
            bidt_mee_ouders: "Prays along with the parents",
            soms_bidden: "Prays sometimes",
            weigert: "Refuses to pray",
            te_jong: "Still too young to pray",
          },
        },
        quranConnection: {
          question: "How does your child engage with the Qur'aan?",
          label: "Qur'aan",
          options: {
            leest_dagelijks: "Reads it every day",
            leert_memoriseren: "Is memorising it",
            alleen_les: "Only during lessons",
            weinig_contact: "Very little",
            te_jong: "Still too young to learn from it",
          },
        },
        islamicEducation: {
          question: "What Islamic education does your child receive?",
          label: "Islamic education",
          options: {
            moskee_regelmatig: "Regularly at the mosque",
            thuisles_ouders: "At home, from the parents",
            online_les: "Online lessons",
            geen: "None",
            combinatie: "A combination",
          },
        },
      },
    },
    personality: {
      title: "Personality analysis",
      answers: {
        goodThinking: {
          question: "What is strong about the way your child thinks?",
          label: "Good thinking",
          options: {
            nieuwsgierig: "Curious",
            creatief: "Creative",
            logisch: "Logical",
            empathisch: "Considers others",
            oplossingsgericht: "Looks for solutions",
          },
        },
        badThinking: {
          question: "Which thoughts get in your child's way?",
          label: "Bad thinking",
          options: {
            negatief_zelfbeeld: "Has a low opinion of themselves",
            vergelijkt: "Compares themselves with others",
            koppig: "Stubborn",
            angstig: "Quickly expects the worst",
            onverschillig: "Indifferent",
          },
        },
        goodFeeling: {
          question: "Which good feelings does your child often show?",
          label: "Good feelings",
          options: {
            empathisch: "Feels for others",
            blij: "Cheerful",
            dankbaar: "Grateful",
            liefdevol: "Loving",
            stabiel: "Even-tempered",
          },
        },
        badFeeling: {
          question: "Which feelings often trouble your child?",
          label: "Bad feelings",
          options: {
            snel_boos: "Quick to anger",
            angstig: "Anxious",
            jaloers: "Jealous",
            verdrietig: "Sad",
            overweldigd: "Overwhelmed",
          },
        },
        goodSpeaking: {
          question: "What is good about the way your child speaks?",
          label: "Good speaking",
          options: {
            beleefd: "Polite",
            eerlijk: "Honest",
            bedankt: "Thanks others",
            rustig: "Calm",
            dhikr: "Remembers Allaah",
          },
        },
        badSpeaking: {
          question: "What could be better about the way your child speaks?",
          label: "Bad speaking",
          options: {
            schreeuwt: "Shouts",
            liegt: "Lies",
            brutaal: "Cheeky",
            klaagt: "Complains",
            scheldwoorden: "Swears",
          },
        },
        goodDoing: {
          question: "What does your child do well?",
          label: "Good behavior",
          options: {
            helpt_huis: "Helps around the house",
            bidt_mee: "Joins in prayer",
            deelt: "Shares with others",
            zelfstandig: "Does many things alone",
            gehoorzaam: "Is obedient",
          },
        },
        badDoing: {
          question: "What does your child do wrong?",
          label: "Bad behavior",
          options: {
            slaat: "Hits",
            weigert: "Refuses what you ask",
            liegt_doet: "Lies about what happened",
            lui: "Is lazy",
            ongehoorzaam: "Is disobedient",
          },
        },
      },
    },
    health: {
      title: "Health",
      answers: {
        physicalHealth: {
          question: "How is your child's physical health?",
          label: "Physical health",
          options: {
            goed: "Good",
            lichte_klachten: "Minor complaints",
            chronisch: "A chronic condition",
            overgewicht: "Overweight",
            ondergewicht: "Underweight",
          },
        },
        mentalHealth: {
          question: "How is your child's mental health?",
          label: "Mental health",
          options: {
            goed_stabiel: "Good and stable",
            soms_onrustig: "Sometimes restless",
            angstig: "Often afraid",
            adhd_kenmerken: "Signs of ADHD",
            diagnose: "There is a diagnosis",
          },
        },
        sleepQuality: {
          question: "How does your child sleep?",
          label: "Sleep quality",
          options: {
            goed_vast_ritme: "Well, with a fixed rhythm",
            wisselend: "Some nights better than others",
            moeilijk_inslapen: "Finds it hard to fall asleep",
            te_laat_naar_bed: "Goes to bed too late",
            nachtmerries: "Has nightmares",
          },
        },
      },
    },
    media: {
      title: "Media & Structure",
      answers: {
        mediaUse: {
          question: "How much television, video and gaming does your child have?",
          label: "Media use",
          options: {
            beperkt_gecontroleerd: "Limited and supervised",
            matig_1_2_uur: "1 to 2 hours a day",
            veel_3_plus: "3 hours a day or more",
            ongecontroleerd: "Unsupervised",
            geen: "None",
          },
        },
        socialMedia: {
          question: "Does your child use social media?",
          label: "Social media",
          options: {
            nee_te_jong: "No, still too young",
            nee_niet_toegestaan: "No, it isn't allowed",
            ja_beperkt: "Yes, a little",
            ja_veel: "Yes, a lot",
            ja_ongecontroleerd: "Yes, unsupervised",
          },
        },
        dailyStructure: {
          question: "What are your child's days like?",
          label: "Daily structure",
          options: {
            vast_ritme: "In a fixed rhythm",
            redelijk: "Fairly regular",
            wisselend: "Different every day",
            chaotisch: "Chaotic",
            te_druk: "Too busy",
          },
        },
      },
    },
    interests: {
      title: "Interests & Habits",
      answers: {
        affinities: {
          question: "What is your child drawn to?",
          label: "Affinities",
          options: {
            sport: "Sports",
            techniek: "Technology",
            creatief: "Making things",
            natuur_dieren: "Nature and animals",
            lezen_verhalen: "Reading and stories",
          },
        },
        hobbies: {
          question: "What does your child like to do in their free time?",
          label: "Hobbies",
          options: {
            voetbal: "Football",
            lezen: "Reading",
            gamen: "Gaming",
            tekenen: "Drawing",
            quran: "Learning Qur'aan",
          },
        },
        goodHabits: {
          question: "Which good habits does your child have?",
          label: "Good habits",
          options: {
            bidt_mee: "Joins in prayer",
            leest_quran: "Reads Qur'aan",
            helpt_huis: "Helps around the house",
            op_tijd_slapen: "Goes to sleep on time",
            beleefd: "Is polite",
          },
        },
        badHabits: {
          question: "Which bad habits does your child have?",
          label: "Bad habits",
          options: {
            nagelbijten: "Bites nails",
            te_lang_scherm: "Spends too long on screens",
            niet_luisteren: "Doesn't listen",
            liegen: "Lies",
            te_laat_slapen: "Goes to sleep too late",
          },
        },
      },
    },
  },
};
