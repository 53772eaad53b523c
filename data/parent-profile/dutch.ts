/*
 * Builds the Dutch wording of the parent questionnaire, in the same shape as the Arabic one, so
 * code that reads the result can treat both alike. The formal "u" and the word "partner" suit a
 * man and a woman, which is why `byGender` is needed for a single label here, the one for a
 * widowed parent. Shared answer labels come from `labelsIn`, and the others are written out beside
 * their question. The function keeps no state and returns a newly built object on each call.
 */
import type { ByGender, QuestionnaireTexts } from "@/data/parent-profile/phases";
import { labelsIn } from "./labels";

/**
 * `byGender` takes the wording for a man first, for a woman second, and optionally one that names
 * both. For `weduwe_weduwnaar` these are "Weduwnaar", "Weduwe" and "Weduwe/Weduwnaar"; swapping
 * the first two would still compile, as all are strings. The order follows the reader and not the
 * person spoken about: in the Arabic texts the first form of the partner questions says "your
 * wife", because the reader is then a man. A new Dutch label needs `byGender` just where the word
 * itself differs, as "Getrouwd" and "Gescheiden" do not.
 */
export function dutchTexts(byGender: ByGender): QuestionnaireTexts {
  // The overrides differ from the Arabic ones, so they can't be copied between the languages. Here
  // `prayer` takes the shared labels unchanged and `fajr` replaces `nooit` with "Nee", because
  // "Bidt u fajr op tijd?" is a yes-or-no question; in Arabic it is `prayer` that replaces
  // `nooit`. `hijabPartner` overrides `nee` in both. The spread makes a copy, so "Nee" under
  // `fajr` does not reach `prayer`. `teacherContact` has a `nooit` of its own and does not use the
  // shared set at all.
  const asShownElsewhere = labelsIn("nl");
  // Keys identify phases, questions and answers and must stay the same across languages; only the
  // values are for display. An answer key has meaning within its question: `wil_verbeteren` reads
  // "Ik wil de band versterken" under `thinkingAboutChildren` but "Ik wil meer structuur" under
  // `doingDailyRoutine`, so a label can't be looked up by that key alone. Some follow-ups lean on
  // the question before them, such as "Waar heeft u dat gestudeerd?" after `familyScience`, and
  // lose their sense if moved or shown alone. `onlyMethodology` announces one last question, so
  // its subtitle fits no longer list.
  return {
    hybridHint: "Kies een optie of schrijf uw eigen antwoord",
    onlyMethodology: { title: "Uw opvoedmethode", subtitle: "Nog één vraag, dan gaan we verder." },
    phases: {
      basis: {
        title: "Basisgegevens",
        subtitle: "Laten we beginnen met wie u bent.",
        questions: {
          gender: { label: "Bent u een man of een vrouw?", options: { man: "Man", vrouw: "Vrouw" } },
          maritalStatus: {
            label: "Wat is uw burgerlijke staat?",
            options: {
              getrouwd: "Getrouwd",
              gescheiden: "Gescheiden",
              weduwe_weduwnaar: byGender("Weduwnaar", "Weduwe", "Weduwe/Weduwnaar"),
              alleenstaand: "Alleenstaand",
            },
          },
          previousMethodology: {
            label: "Welke opvoedmethode heeft u eerder gevolgd?",
            options: {
              geen: "Geen bepaalde methode",
              montessori: "Montessori",
              positief_opvoeden: "Positief opvoeden",
              westers_psychologie: "Westerse psychologie",
              quran_sunnah: "Qur'aan en Soennah",
            },
          },
          birthDate: { label: "Wat is uw geboortedatum?" },
        },
      },
      gebed: {
        title: "Uw gebed",
        subtitle: "Het gebed is de pilaar van de dien.",
        questions: {
          prayer: {
            label: "Hoeveel van de vijf dagelijkse gebeden bidt u?",
            options: asShownElsewhere,
          },
          fajr: { label: "Bidt u fajr op tijd?", options: { ...asShownElsewhere, nooit: "Nee" } },
          prayerKhushoo: {
            label: "Hoe verloopt uw gebed meestal?",
            hint: "Feiten, geen oordelen. Bijv.: ik bid thuis, ik denk vaak aan mijn werk, ik haast me als ik laat ben",
          },
        },
      },
      hijab: {
        title: "Hijaab",
        subtitle: "Over de hijaab in uw gezin.",
        questions: {
          hijab: { label: "Draagt u de hijaab?", options: asShownElsewhere },
          hijabPartner: {
            label: "Draagt uw vrouw de hijaab?",
            options: { ...asShownElsewhere, nee: "Nee, of ik ben niet getrouwd" },
          },
        },
      },
      kennis: {
        title: "Kennisvergaring",
        subtitle: "Over hoe u islamitische kennis vergaart.",
        questions: {
          knowledgeSource: {
            label: "Wat zijn uw bronnen van islamitische kennis? Kies alles wat voor u geldt.",
            options: asShownElsewhere,
          },
          obligatoryKnowledge: {
            label: "Heeft u de kennis bestudeerd die voor elke moslim verplicht is?",
            options: asShownElsewhere,
          },
          obligatoryKnowledgeDetails: {
            label: "Welke onderwerpen heeft u bestudeerd?",
            hint: "Bijv.: geloofsleer, reiniging, gebed, vasten, zakaat",
          },
          knowledgeWithScholars: { label: "Leert u bij geleerden of hun studenten?", options: asShownElsewhere },
          knowledgeMedia: {
            label: "Via welke boeken, kanalen of websites leert u?",
            hint: "Bijv.: Riyaad as-Saalihien, Tafsier Ibn Kathier, de lessen van mijn moskee op YouTube",
          },
        },
      },
      gezinskunde: {
        title: "Gezinskunde",
        subtitle: "Over uw studie van islamitische gezinskunde.",
        questions: {
          familyScience: { label: "Heeft u islamitische gezinskunde gestudeerd?", options: asShownElsewhere },
          familyScienceWhere: {
            label: "Waar heeft u dat gestudeerd?",
            hint: "Bijv.: een cursus in de moskee, een online opleiding, thuis uit boeken",
          },
          familyScienceDuration: {
            label: "Hoelang heeft u dat gestudeerd?",
            hint: "Bijv.: zes maanden, twee jaar, elke zaterdag sinds vorig jaar",
          },
        },
      },
      instanties: {
        title: "Psycholoog / Instanties",
        subtitle: "Over eventuele behandelingen.",
        questions: {
          psychologist: {
            label: "Krijgt of kreeg u hulp van een psycholoog of instantie?",
            options: { ja_momenteel: "Ja, op dit moment", ja_verleden: "Ja, in het verleden", nee: "Nee" },
          },
          psychologistDetails: { label: "Van wie krijgt of kreeg u hulp, en waarvoor?" },
          psychologistChildren: {
            label: "Krijgen of kregen uw kinderen hulp van een psycholoog of instantie?",
            options: { ja_momenteel: "Ja, op dit moment", ja_verleden: "Ja, in het verleden", nee: "Nee" },
          },
          psychologistChildrenDetails: { label: "Van wie krijgen of kregen uw kinderen hulp, en waarvoor?" },
        },
      },
      onderwijs: {
        title: "Onderwijs kinderen",
        subtitle: "Over de onderwijssituatie van uw kinderen.",
        questions: {
          schoolType: { label: "Welk onderwijs volgen uw kinderen?", options: asShownElsewhere },
          schoolTypeDetails: {
            label: "Hoe gaat het op school, en waarom heeft u hiervoor gekozen?",
            hint: "Bijv.: ze gaan er graag heen, de school is dichtbij, er is ruimte om te bidden",
          },
          teacherContact: {
            label: "Hoe vaak heeft u contact met de leraren?",
            options: {
              wekelijks: "Elke week",
              maandelijks: "Elke maand",
              per_kwartaal: "Elk kwartaal",
              zelden: "Zelden",
              nooit: "Nooit",
            },
          },
          teacherContactDetails: {
            label: "Hoe verloopt dat contact, en waar gaat het over?",
            hint: "Bijv.: een kort gesprek bij het schoolhek, over gedrag en cijfers",
          },
        },
      },
      denken: {
        title: "Uw denkwijze",
        subtitle: "Beschrijf in feiten hoe u denkt. Geen oordelen, alleen feiten.",
        questions: {
          thinkingAboutAllaah: {
            label: "Hoe is uw band met Allaah op een gewone dag?",
            options: {
              sterk_bewust: "Ik ben me de hele dag van Hem bewust",
              bij_gebed: "Ik ben me vooral in het gebed van Hem bewust",
              soms_bewust: "Ik ben me soms van Hem bewust",
              weinig_bewust: "Ik sta er weinig bij stil",
              wil_verbeteren: "Ik wil die band versterken",
            },
          },
          thinkingAboutPartner: {
            label: "Hoe ervaart u uw huwelijk?",
            options: {
              goed_harmonieus: "Goed en harmonieus",
              goed_soms_spanning: "Goed, soms met spanning",
              wisselend: "Wisselend",
              moeilijk: "Moeilijk",
              geen_communicatie: "Er is geen communicatie",
            },
          },
          thinkingAboutChildren: {
            label: "Hoe ervaart u de band met uw kinderen?",
            options: {
              sterk_met_allen: "Sterk met allemaal",
              sterk_sommigen: "Sterk met sommigen",
              wisselend: "Wisselend",
              afstandelijk: "Afstandelijk",
              wil_verbeteren: "Ik wil de band versterken",
            },
          },
          thinkingAboutParenting: {
            label: "Waar draait opvoeden voor u om?",
            options: {
              voorbeeld_geven: "Het goede voorbeeld geven",
              kennis_overdragen: "Kennis overdragen",
              grenzen_stellen: "Grenzen stellen",
              liefde_basis: "Liefde als basis",
              moeilijk_weet_niet: "Dat vind ik moeilijk, ik weet het niet",
            },
          },
          thinkingMindsets: {
            label: "Welke overtuiging over opvoeden past het best bij u?",
            options: {
              gehoorzaamheid: "Een kind hoort te gehoorzamen",
              kennis_basis: "Goed opvoeden begint met kennis",
              straffen_werkt_niet: "Straffen werkt niet",
              liefde_geduld: "Liefde en geduld brengen een kind verder",
              islamitisch_kader: "De islam wijst de weg in de opvoeding",
            },
          },
        },
      },
      voelen: {
        title: "Uw voelwijze",
        subtitle: "Beschrijf in feiten wat u voelt. Geen oordelen, alleen feiten.",
        questions: {
          feelingAboutAllaah: {
            label: "Wat voelt u tijdens het gebed en de dhikr?",
            options: {
              rust_vrede: "Rust en vrede",
              hoop_dankbaarheid: "Hoop en dankbaarheid",
              schuldgevoel: "Schuldgevoel",
              afstand: "Afstand",
              wisselend: "Wisselend",
            },
          },
          feelingAboutPartner: {
            label: "Wat voelt u bij uw partner?",
            options: {
              liefde_steun: "Liefde en steun",
              liefde_frustratie: "Liefde, maar ook frustratie",
              neutraal: "Neutraal",
              spanning: "Spanning",
              eenzaamheid: "Eenzaamheid",
            },
          },
          feelingAboutChildren: {
            label: "Wat voelt u bij uw kinderen?",
            options: {
              trots_liefde: "Trots en liefde",
              zorgen: "Zorgen",
              overweldigd: "Het wordt me soms te veel",
              machteloos: "Machteloosheid",
              blij_dankbaar: "Blijdschap en dankbaarheid",
            },
          },
          feelingAboutParenting: {
            label: "Wat voelt u als u kinderen opvoedt, of eraan denkt?",
            options: {
              voldoening: "Voldoening",
              overweldigd: "Het wordt me soms te veel",
              onzeker: "Ik voel me onzeker",
              moe: "Ik ben moe",
              wisselend: "Wisselend",
            },
          },
          feelingChallenges: {
            label: "Wat voelt u op moeilijke momenten met kinderen?",
            options: {
              boosheid: "Boosheid",
              machteloosheid: "Machteloosheid",
              verdriet: "Verdriet",
              geduld: "Geduld",
              vastberadenheid: "Vastberadenheid",
            },
          },
        },
      },
      spreken: {
        title: "Uw spreekwijze",
        subtitle: "Beschrijf in feiten hoe u spreekt. Geen oordelen, alleen feiten.",
        questions: {
          speakingToAllaah: {
            label: "Hoe vaak doet u smeekbeden en dhikr?",
            options: {
              regelmatig_duaa_dhikr: "Regelmatig, door de dag heen",
              alleen_na_gebed: "Alleen na het gebed",
              soms: "Soms",
              zelden: "Zelden",
              wil_verbeteren: "Ik wil dit vaker doen",
            },
          },
          speakingToPartner: {
            label: "Hoe praat u met uw partner over de kinderen?",
            options: {
              goed_overleg: "We overleggen goed",
              kort_zakelijk: "Kort en zakelijk",
              soms_ruzie: "We krijgen er soms ruzie over",
              weinig_communicatie: "We praten er weinig over",
              vermijdend: "We vermijden het onderwerp",
            },
          },
          speakingToChildren: {
            label: "Hoe praat u met uw kinderen?",
            options: {
              geduldig_uitleggen: "Ik leg dingen geduldig uit",
              soms_schreeuwen: "Ik schreeuw soms",
              streng_duidelijk: "Streng en duidelijk",
              wisselend: "Wisselend",
              weinig_praten: "We praten weinig",
            },
          },
          speakingWhenAngry: {
            label: "Hoe praat u als u boos bent op de kinderen?",
            options: {
              verhef_stem: "Ik verhef mijn stem",
              harde_woorden: "Ik zeg harde woorden",
              trek_terug: "Ik trek me terug",
              probeer_kalm: "Ik probeer kalm te blijven",
              wisselend: "Wisselend",
            },
          },
          speakingWhenCorrecting: {
            label: "Hoe praat u als u de kinderen corrigeert?",
            options: {
              uitleggen_waarom: "Ik leg uit waarom",
              dreigen_straf: "Ik dreig met straf",
              direct_straf: "Ik geef meteen straf",
              rustig_herhalen: "Ik herhaal het rustig",
              wisselend: "Wisselend",
            },
          },
        },
      },
      doen: {
        title: "Uw werkwijze / doewijze",
        subtitle: "Beschrijf in feiten wat u doet. Geen oordelen, alleen feiten.",
        questions: {
          doingIbadah: {
            label: "Hoe ziet uw aanbidding er op een gewone dag uit?",
            options: {
              "5_gebeden_quran_dhikr": "Vijf gebeden, Qur'aan en dhikr",
              "5_gebeden_soms_extra": "Vijf gebeden en soms iets extra's",
              alleen_gebeden: "Alleen de gebeden",
              onregelmatig: "Onregelmatig",
              wil_verbeteren: "Ik wil hierin groeien",
            },
          },
          doingWithPartner: {
            label: "Hoe werkt u thuis samen met uw partner?",
            options: {
              samen_taken_verdelen: "We verdelen de taken samen",
              ieder_apart: "We doen allebei ons eigen deel",
              goed_samenwerken: "We werken goed samen",
              weinig_samen: "We doen weinig samen",
              wisselend: "Wisselend",
            },
          },
          doingWithChildren: {
            label: "Hoe bent u er op een gewone dag voor uw kinderen?",
            options: {
              actief_betrokken: "Ik ben actief bij hen betrokken",
              praktisch: "Vooral praktisch: eten, kleding, school",
              weinig_tijd: "Ik heb weinig tijd voor hen",
              wisselend: "Wisselend",
              wil_meer: "Ik wil meer met hen doen",
            },
          },
          doingWhenProblem: {
            label: "Wat doet u als er een probleem is met een kind?",
            options: {
              praten_uitleggen: "Praten en uitleggen",
              straffen: "Straffen",
              hulp_zoeken: "Hulp zoeken",
              negeren: "Negeren",
              wisselend: "Wisselend",
            },
          },
          doingDailyRoutine: {
            label: "Hoe verloopt de dag met uw kinderen?",
            options: {
              gestructureerd: "Met een duidelijke structuur",
              redelijk_vast: "Met redelijk vaste tijden",
              chaotisch: "Chaotisch",
              wisselend: "Wisselend",
              wil_verbeteren: "Ik wil meer structuur",
            },
          },
        },
      },
      affiniteiten: {
        title: "Uw affiniteiten en eigenschappen",
        subtitle: "Dit helpt ons om uw opvoedadviezen persoonlijk te maken.",
        questions: {
          parentAffinities: {
            label: "Waar heeft u talent voor?",
            options: {
              organiseren: "Organiseren",
              luisteren: "Luisteren",
              creatief: "Creatief bezig zijn",
              koken: "Koken",
              geduld: "Geduld hebben",
            },
          },
          parentHobbies: {
            label: "Wat doet u graag in uw vrije tijd?",
            options: {
              lezen: "Lezen",
              sporten: "Sporten",
              koken: "Koken",
              handwerken: "Handwerken",
              quran_studie: "De Qur'aan bestuderen",
            },
          },
          parentStrengths: {
            label: "Wat is uw sterkste punt in de omgang met kinderen?",
            options: {
              geduld: "Geduld",
              consequent: "Consequent zijn",
              liefdevol: "Liefdevol zijn",
              kennis_overdragen: "Kennis overdragen",
              structuur: "Structuur geven",
            },
          },
          parentWeaknesses: {
            label: "Wat is uw zwakste punt in de omgang met kinderen?",
            options: {
              snel_boos: "Ik word snel boos",
              inconsequent: "Ik ben niet consequent",
              te_weinig_tijd: "Ik heb te weinig tijd",
              te_streng: "Ik ben te streng",
              te_zacht: "Ik ben te toegeeflijk",
            },
          },
        },
      },
      band: {
        title: "Band met uw partner",
        subtitle: "Over de samenwerking in de opvoeding.",
        questions: {
          partnerRelationQuality: {
            label: "Hoe is de band met uw partner?",
            options: {
              goed_sterk: "Goed en sterk",
              goed_weinig_tijd: "Goed, maar we hebben weinig tijd samen",
              spanningen: "Er zijn spanningen",
              moeilijk: "Moeilijk",
              wisselend: "Wisselend",
            },
          },
          partnerParentingAgreement: {
            label: "Zijn u en uw partner het eens over de opvoeding?",
            options: {
              volledig_eens: "Ja, helemaal",
              basis_eens: "Ja, over de basis",
              vaak_oneens: "Nee, vaak niet",
              niet_besproken: "We hebben het er nog niet over gehad",
              conflict: "Nee, het leidt tot conflicten",
            },
          },
          partnerCommunication: {
            label: "Hoe vaak overlegt u samen over de kinderen?",
            options: {
              dagelijks_overleg: "Elke dag",
              regelmatig: "Regelmatig",
              alleen_problemen: "Alleen als er een probleem is",
              zelden: "Zelden",
              niet: "Niet",
            },
          },
        },
      },
    },
  };
}
