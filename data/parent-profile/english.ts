/*
 * Builds the English wording of a parent questionnaire as one nested object: phases hold
 * questions, and a question holds a label, sometimes a hint, and sometimes a map from answer key
 * to visible text. Nearly all of it is literal text; two inputs vary it. The `byGender` callback
 * picks the wording of the widowed answer under marital status, and the label set from
 * `labelsIn("en")` supplies the options of questions whose answers are not spelled out here. The
 * function holds no state and decides nothing about which phase or question is asked; it only
 * supplies words for keys.
 */
import type { ByGender, QuestionnaireTexts } from "@/data/parent-profile/phases";
import { labelsIn } from "./labels";

/**
 * Assembles the whole object anew on each call, and `byGender` is called during that assembly, not
 * when a label is read. A result kept from before the parent's gender was known therefore keeps
 * its old widowed label until this function is called again with a suitable callback. The callback
 * gets the male, female and combined wording in that order: "Widower", "Widow", "Widow/Widower".
 * Swapping the first two would still type-check as strings but show the wrong word. The hijab
 * questions don't use it: "Do you wear the hijab?" and "Does your wife wear the hijab?" are both
 * present whatever the gender.
 */
export function englishTexts(byGender: ByGender): QuestionnaireTexts {
  const asShownElsewhere = labelsIn("en");
  return {
    hybridHint: "Choose an option or write your own answer",
    onlyMethodology: { title: "Your parenting method", subtitle: "One more question, then we continue." },
    phases: {
      basis: {
        title: "Basic information",
        subtitle: "Let's start with who you are.",
        questions: {
          gender: { label: "Are you a man or a woman?", options: { man: "Man", vrouw: "Woman" } },
          maritalStatus: {
            label: "What is your marital status?",
            options: {
              getrouwd: "Married",
              gescheiden: "Divorced",
              weduwe_weduwnaar: byGender("Widower", "Widow", "Widow/Widower"),
              alleenstaand: "Single",
            },
          },
          previousMethodology: {
            label: "Which parenting method have you followed before?",
            options: {
              geen: "No particular method",
              montessori: "Montessori",
              positief_opvoeden: "Positive parenting",
              westers_psychologie: "Western psychology",
              quran_sunnah: "Qur'aan and Sunnah",
            },
          },
          birthDate: { label: "What is your date of birth?" },
        },
      },
      gebed: {
        title: "Your prayer",
        subtitle: "Prayer is the pillar of the deen.",
        questions: {
          prayer: {
            label: "How many of the five daily prayers do you pray?",
            options: asShownElsewhere,
          },
          fajr: { label: "Do you pray fajr on time?", options: { ...asShownElsewhere, nooit: "No" } },
          prayerKhushoo: {
            label: "What is your prayer usually like?",
            hint: "Facts, not judgments. E.g.: I pray at home, I often think about work, I hurry when I am late",
          },
        },
      },
      hijab: {
        title: "Hijab",
        subtitle: "About the hijab in your family.",
        questions: {
          hijab: { label: "Do you wear the hijab?", options: asShownElsewhere },
          hijabPartner: {
            label: "Does your wife wear the hijab?",
            options: { ...asShownElsewhere, nee: "No, or I am not married" },
          },
        },
      },
      kennis: {
        title: "Knowledge acquisition",
        subtitle: "About how you acquire Islamic knowledge.",
        questions: {
          knowledgeSource: {
            label: "What are your sources of Islamic knowledge? Choose all that apply.",
            options: asShownElsewhere,
          },
          obligatoryKnowledge: {
            label: "Have you studied the knowledge that every Muslim must have?",
            options: asShownElsewhere,
          },
          obligatoryKnowledgeDetails: {
            label: "Which subjects have you studied?",
            hint: "E.g.: beliefs, purification, prayer, fasting, zakaah",
          },
          knowledgeWithScholars: { label: "Do you learn from scholars or their students?", options: asShownElsewhere },
          knowledgeMedia: {
            label: "Which books, channels or websites do you learn from?",
            hint: "E.g.: Riyaad as-Saaliheen, Tafseer Ibn Katheer, my mosque's lessons on YouTube",
          },
        },
      },
      gezinskunde: {
        title: "Family science",
        subtitle: "About your study of Islamic family science.",
        questions: {
          familyScience: { label: "Have you studied Islamic family science?", options: asShownElsewhere },
          familyScienceWhere: {
            label: "Where did you study it?",
            hint: "E.g.: a course at the mosque, an online program, at home from books",
          },
          familyScienceDuration: {
            label: "How long have you studied it?",
            hint: "E.g.: six months, two years, every Saturday since last year",
          },
        },
      },
      instanties: {
        title: "Psychologist / Agencies",
        subtitle: "About any treatments.",
        questions: {
          psychologist: {
            label: "Do you get help from a psychologist or an agency, or did you in the past?",
            options: { ja_momenteel: "Yes, at the moment", ja_verleden: "Yes, in the past", nee: "No" },
          },
          psychologistDetails: { label: "Who helps or helped you, and what for?" },
          psychologistChildren: {
            label: "Do your children get help from a psychologist or an agency, or did they in the past?",
            options: { ja_momenteel: "Yes, at the moment", ja_verleden: "Yes, in the past", nee: "No" },
          },
          psychologistChildrenDetails: { label: "Who helps or helped your children, and what for?" },
        },
      },
      onderwijs: {
        title: "Children's education",
        subtitle: "About the educational situation of your children.",
        questions: {
          schoolType: { label: "What kind of schooling do your children have?", options: asShownElsewhere },
          schoolTypeDetails: {
            label: "How are things at school, and why did you choose it?",
            hint: "E.g.: they like going, the school is close by, there is room to pray",
          },
          teacherContact: {
            label: "How often are you in touch with the teachers?",
            options: {
              wekelijks: "Every week",
              maandelijks: "Every month",
              per_kwartaal: "Every three months",
              zelden: "Rarely",
              nooit: "Never",
            },
          },
          teacherContactDetails: {
            label: "What is that contact like, and what is it about?",
            hint: "E.g.: a short talk at the school gate, about behavior and grades",
          },
        },
      },
      denken: {
        title: "Your way of thinking",
        subtitle: "Describe in facts how you think. No judgments, only facts.",
        questions: {
          thinkingAboutAllaah: {
            label: "What is your bond with Allaah like on a normal day?",
            options: {
              sterk_bewust: "I am aware of Him all day long",
              bij_gebed: "I am aware of Him mostly in prayer",
              soms_bewust: "I am aware of Him sometimes",
              weinig_bewust: "I don't think about it much",
              wil_verbeteren: "I want to strengthen that bond",
            },
          },
          thinkingAboutPartner: {
            label: "How do you see your marriage?",
            options: {
              goed_harmonieus: "Good and harmonious",
              goed_soms_spanning: "Good, with tension at times",
              wisselend: "It varies",
              moeilijk: "Difficult",
              geen_communicatie: "There is no communication",
            },
          },
          thinkingAboutChildren: {
            label: "How do you see your bond with your children?",
            options: {
              sterk_met_allen: "Strong with all of them",
              sterk_sommigen: "Strong with some of them",
              wisselend: "It varies",
              afstandelijk: "Distant",
              wil_verbeteren: "I want to strengthen it",
            },
          },
          thinkingAboutParenting: {
            label: "What matters most to you in raising children?",
            options: {
              voorbeeld_geven: "Setting a good example",
              kennis_overdragen: "Passing on knowledge",
              grenzen_stellen: "Setting limits",
              liefde_basis: "Love as the foundation",
              moeilijk_weet_niet: "I find that hard, I don't know",
            },
          },
          thinkingMindsets: {
            label: "Which belief about raising children is closest to yours?",
            options: {
              gehoorzaamheid: "A child should obey",
              kennis_basis: "Good parenting begins with knowledge",
              straffen_werkt_niet: "Punishment doesn't work",
              liefde_geduld: "Love and patience take a child further",
              islamitisch_kader: "Islam shows the way in parenting",
            },
          },
        },
      },
      voelen: {
        title: "Your way of feeling",
        subtitle: "Describe in facts what you feel. No judgments, only facts.",
        questions: {
          feelingAboutAllaah: {
            label: "What do you feel during prayer and dhikr?",
            options: {
              rust_vrede: "Calm and peace",
              hoop_dankbaarheid: "Hope and gratitude",
              schuldgevoel: "Guilt",
              afstand: "Distance",
              wisselend: "It varies",
            },
          },
          feelingAboutPartner: {
            label: "What do you feel when you are with your partner?",
            options: {
              liefde_steun: "Love and support",
              liefde_frustratie: "Love, but frustration too",
              neutraal: "Neutral",
              spanning: "Tension",
              eenzaamheid: "Loneliness",
            },
          },
          feelingAboutChildren: {
            label: "What do you feel when you are with your children?",
            options: {
              trots_liefde: "Pride and love",
              zorgen: "Worry",
              overweldigd: "It gets too much for me at times",
              machteloos: "Powerlessness",
              blij_dankbaar: "Joy and gratitude",
            },
          },
          feelingAboutParenting: {
            label: "What do you feel when you raise children, or think of it?",
            options: {
              voldoening: "Fulfillment",
              overweldigd: "It gets too much for me at times",
              onzeker: "I feel unsure of myself",
              moe: "I am tired",
              wisselend: "It varies",
            },
          },
          feelingChallenges: {
            label: "What do you feel in difficult moments with children?",
            options: {
              boosheid: "Anger",
              machteloosheid: "Powerlessness",
              verdriet: "Sadness",
              geduld: "Patience",
              vastberadenheid: "Determination",
            },
          },
        },
      },
      spreken: {
        title: "Your way of speaking",
        subtitle: "Describe in facts how you speak. No judgments, only facts.",
        questions: {
          speakingToAllaah: {
            label: "How often do you make supplication and dhikr?",
            options: {
              regelmatig_duaa_dhikr: "Regularly, throughout the day",
              alleen_na_gebed: "Only after prayer",
              soms: "Sometimes",
              zelden: "Rarely",
              wil_verbeteren: "I want to do this more often",
            },
          },
          speakingToPartner: {
            label: "How do you talk with your partner about the children?",
            options: {
              goed_overleg: "We talk things over well",
              kort_zakelijk: "Briefly and to the point",
              soms_ruzie: "It sometimes ends in an argument",
              weinig_communicatie: "We don't talk about them much",
              vermijdend: "We avoid the subject",
            },
          },
          speakingToChildren: {
            label: "How do you talk to your children?",
            options: {
              geduldig_uitleggen: "I explain things patiently",
              soms_schreeuwen: "I sometimes shout",
              streng_duidelijk: "Firmly and clearly",
              wisselend: "It varies",
              weinig_praten: "We don't talk much",
            },
          },
          speakingWhenAngry: {
            label: "How do you talk when you are angry with the children?",
            options: {
              verhef_stem: "I raise my voice",
              harde_woorden: "I say harsh words",
              trek_terug: "I withdraw",
              probeer_kalm: "I try to stay calm",
              wisselend: "It varies",
            },
          },
          speakingWhenCorrecting: {
            label: "How do you talk when you correct the children?",
            options: {
              uitleggen_waarom: "I explain why",
              dreigen_straf: "I threaten with punishment",
              direct_straf: "I punish right away",
              rustig_herhalen: "I repeat it calmly",
              wisselend: "It varies",
            },
          },
        },
      },
      doen: {
        title: "Your way of acting",
        subtitle: "Describe in facts what you do. No judgments, only facts.",
        questions: {
          doingIbadah: {
            label: "What does your worship look like on a normal day?",
            options: {
              "5_gebeden_quran_dhikr": "Five prayers, Qur'aan and dhikr",
              "5_gebeden_soms_extra": "Five prayers and sometimes a little more",
              alleen_gebeden: "Only the prayers",
              onregelmatig: "Irregular",
              wil_verbeteren: "I want to grow in this",
            },
          },
          doingWithPartner: {
            label: "How do you and your partner work together at home?",
            options: {
              samen_taken_verdelen: "We divide the tasks together",
              ieder_apart: "We each do our own part",
              goed_samenwerken: "We work together well",
              weinig_samen: "We don't do much together",
              wisselend: "It varies",
            },
          },
          doingWithChildren: {
            label: "How are you there for your children on a normal day?",
            options: {
              actief_betrokken: "I am actively involved with them",
              praktisch: "Mostly in practical things: meals, clothes, school",
              weinig_tijd: "I have little time for them",
              wisselend: "It varies",
              wil_meer: "I want to do more with them",
            },
          },
          doingWhenProblem: {
            label: "What do you do when there is a problem with a child?",
            options: {
              praten_uitleggen: "Talk and explain",
              straffen: "Punish",
              hulp_zoeken: "Seek help",
              negeren: "Ignore it",
              wisselend: "It varies",
            },
          },
          doingDailyRoutine: {
            label: "What is a day with your children like?",
            options: {
              gestructureerd: "Clearly structured",
              redelijk_vast: "Fairly regular",
              chaotisch: "Chaotic",
              wisselend: "It varies",
              wil_verbeteren: "I want more structure",
            },
          },
        },
      },
      affiniteiten: {
        title: "Your affinities and qualities",
        subtitle: "This helps us personalize your parenting advice.",
        questions: {
          parentAffinities: {
            label: "What do you have a talent for?",
            options: {
              organiseren: "Organizing",
              luisteren: "Listening",
              creatief: "Being creative",
              koken: "Cooking",
              geduld: "Being patient",
            },
          },
          parentHobbies: {
            label: "What do you like to do in your free time?",
            options: {
              lezen: "Reading",
              sporten: "Sports",
              koken: "Cooking",
              handwerken: "Crafts",
              quran_studie: "Studying the Qur'aan",
            },
          },
          parentStrengths: {
            label: "What is your greatest strength with children?",
            options: {
              geduld: "Patience",
              consequent: "Being consistent",
              liefdevol: "Being loving",
              kennis_overdragen: "Passing on knowledge",
              structuur: "Giving structure",
            },
          },
          parentWeaknesses: {
            label: "What is your greatest weakness with children?",
            options: {
              snel_boos: "I get angry quickly",
              inconsequent: "I am not consistent",
              te_weinig_tijd: "I have too little time",
              te_streng: "I am too strict",
              te_zacht: "I am too lenient",
            },
          },
        },
      },
      band: {
        title: "Bond with your partner",
        subtitle: "About cooperation in parenting.",
        questions: {
          partnerRelationQuality: {
            label: "How is your bond with your partner?",
            options: {
              goed_sterk: "Good and strong",
              goed_weinig_tijd: "Good, but we have little time together",
              spanningen: "There are tensions",
              moeilijk: "Difficult",
              wisselend: "It varies",
            },
          },
          partnerParentingAgreement: {
            label: "Do you agree with each other on parenting?",
            options: {
              volledig_eens: "Yes, completely",
              basis_eens: "Yes, on the basics",
              vaak_oneens: "No, often not",
              niet_besproken: "We haven't talked about it yet",
              conflict: "No, it leads to conflict",
            },
          },
          partnerCommunication: {
            label: "How often do you talk together about the children?",
            options: {
              dagelijks_overleg: "Every day",
              regelmatig: "Regularly",
              alleen_problemen: "Only when there is a problem",
              zelden: "Rarely",
              niet: "Not at all",
            },
          },
        },
      },
    },
  };
}
