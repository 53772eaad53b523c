/*
 * Supplies the Dutch wording of a questionnaire about a child's surroundings, as one constant
 * object with no logic. The text is nested: a section has a title and its answers, and each answer
 * has a question, a short label and a set of options. The keys on that path are the same as in the
 * Arabic and English files, so one path gives the same choice in each language and only the text
 * at its end differs. The shape comes from a type-only import, which is erased when the code is
 * compiled, so this module loads nothing at run time.
 */
import type { EnvironmentTexts } from "./questions";

/**
 * An option key has meaning only together with the answer it stands under, because the same key
 * returns with other text. For example, angstig reads "Verwacht snel het ergste" under
 * badThinking, "Angstig" under badFeeling and "Vaak bang" under mentalHealth, so a lookup needs
 * section, answer and option. Texts may be reworded freely, but a key renamed here alone no longer
 * matches the other languages. Where a key carries figures, the text must keep them: matig_1_2_uur
 * is "1 tot 2 uur per dag". The options leave out he and she, so they suit a boy and a girl, and
 * the questions address the reader with the formal "uw".
 */
export const dutchTexts: EnvironmentTexts = {
  hint: "Kies een optie of beschrijf zelf",
  sections: {
    education: {
      title: "Onderwijs",
      answers: {
        education: {
          question: "Welk onderwijs volgt uw kind?",
          label: "Type onderwijs",
          options: {
            regulier: "Regulier onderwijs",
            thuisonderwijs: "Thuisonderwijs",
            islamitisch: "Islamitisch onderwijs",
            speciaal: "Speciaal onderwijs",
            anders: "Anders, of nog niet naar school",
          },
        },
        educationDetails: {
          question: "Hoe gaat het op school?",
          label: "Details onderwijs",
          options: {
            goed_niveau: "Goed niveau",
            moeite_sommige_vakken: "Moeite met sommige vakken",
            gedragsproblemen_school: "Gedragsproblemen op school",
            sociaal_moeilijk: "Moeite met de omgang met anderen",
            uitstekend: "Uitstekend",
          },
        },
      },
    },
    social: {
      title: "Sociale analyse",
      answers: {
        familyLife: {
          question: "Bij wie woont uw kind?",
          label: "Gezinsleven",
          options: {
            beide_ouders: "Woont bij beide ouders",
            alleen_moeder: "Woont bij de moeder",
            alleen_vader: "Woont bij de vader",
            wisselend: "Woont om de beurt bij vader en moeder",
            uitgebreid_gezin: "Woont samen met meer familie, zoals grootouders",
          },
        },
        relationWithFather: {
          question: "Hoe is de band met de vader?",
          label: "Band met vader",
          options: {
            warm_hecht: "Warm en hecht",
            goed_afstandelijk: "Goed, maar afstandelijk",
            wisselend: "Wisselend",
            gespannen: "Gespannen",
            afwezig: "De vader is afwezig",
          },
        },
        relationWithMother: {
          question: "Hoe is de band met de moeder?",
          label: "Band met moeder",
          options: {
            warm_hecht: "Warm en hecht",
            goed_afstandelijk: "Goed, maar afstandelijk",
            wisselend: "Wisselend",
            gespannen: "Gespannen",
            afwezig: "De moeder is afwezig",
          },
        },
        relationWithSiblings: {
          question: "Hoe is de band met broers en zussen?",
          label: "Band met broers/zussen",
          options: {
            goed_speelt_samen: "Goed, ze spelen samen",
            wisselend_ruzie: "Wisselend, met soms ruzie",
            veel_ruzie: "Veel ruzie",
            geen_broers_zussen: "Geen broers of zussen",
            beschermend: "Beschermend",
          },
        },
        friends: {
          question: "Met welke vrienden gaat uw kind om?",
          label: "Vrienden",
          options: {
            goede_moslim_vrienden: "Goede moslimvrienden",
            gemengd: "Moslims en niet-moslims",
            weinig_vrienden: "Weinig vrienden",
            slechte_invloed: "Vrienden met een slechte invloed",
            geen_vrienden: "Geen vrienden",
          },
        },
        neighborhood: {
          question: "In wat voor buurt groeit uw kind op?",
          label: "Buurt",
          options: {
            rustig_veilig: "Rustig en veilig",
            druk_maar_ok: "Druk, maar goed",
            negatieve_invloeden: "Met slechte invloeden",
            weinig_moslims: "Met weinig moslims",
            veel_moslims: "Met veel moslims",
          },
        },
      },
    },
    bond_allah: {
      title: "Band met Allaah",
      answers: {
        bondWithAllaah: {
          question: "Hoe is de band van uw kind met Allaah?",
          label: "Band met Allaah",
          options: {
            sterk_bewust: "Sterk en bewust",
            bij_gebed: "Vooral tijdens het gebed",
            beginnend: "Begint te groeien",
            weinig_bewust: "Nog weinig bewust",
            te_jong: "Nog te jong om dit te beseffen",
          },
        },
        prayerStatus: {
          question: "Hoe staat het met het gebed van uw kind?",
          label: "Gebed",
          options: {
            bidt_5_zelfstandig: "Bidt alle vijf uit zichzelf",
            bidt_mee_ouders: "Bidt mee met de ouders",
            soms_bidden: "Bidt soms",
            weigert: "Weigert te bidden",
            te_jong: "Nog te jong om te bidden",
          },
        },
        quranConnection: {
          question: "Hoe gaat uw kind om met de Qur'aan?",
          label: "Qur'aan",
          options: {
            leest_dagelijks: "Leest er elke dag in",
            leert_memoriseren: "Leert uit het hoofd",
            alleen_les: "Alleen tijdens de les",
            weinig_contact: "Weinig",
            te_jong: "Nog te jong om eruit te leren",
          },
        },
        islamicEducation: {
          question: "Welk islamitisch onderwijs krijgt uw kind?",
          label: "Islamitisch onderwijs",
          options: {
            moskee_regelmatig: "Regelmatig in de moskee",
            thuisles_ouders: "Thuis, van de ouders",
            online_les: "Online les",
            geen: "Geen",
            combinatie: "Een combinatie",
          },
        },
      },
    },
    personality: {
      title: "Persoonlijkheidsanalyse",
      answers: {
        goodThinking: {
          question: "Wat is sterk aan het denken van uw kind?",
          label: "Goed denken",
          options: {
            nieuwsgierig: "Nieuwsgierig",
            creatief: "Creatief",
            logisch: "Logisch",
            empathisch: "Houdt rekening met anderen",
            oplossingsgericht: "Zoekt naar oplossingen",
          },
        },
        badThinking: {
          question: "Welke gedachten zitten uw kind in de weg?",
          label: "Slecht denken",
          options: {
            negatief_zelfbeeld: "Denkt slecht over zichzelf",
            vergelijkt: "Vergelijkt zich met anderen",
            koppig: "Koppig",
            angstig: "Verwacht snel het ergste",
            onverschillig: "Onverschillig",
          },
        },
        goodFeeling: {
          question: "Welke goede gevoelens toont uw kind vaak?",
          label: "Goede gevoelens",
          options: {
            empathisch: "Leeft met anderen mee",
            blij: "Blij",
            dankbaar: "Dankbaar",
            liefdevol: "Liefdevol",
            stabiel: "Evenwichtig",
          },
        },
        badFeeling: {
          question: "Van welke gevoelens heeft uw kind vaak last?",
          label: "Slechte gevoelens",
          options: {
            snel_boos: "Snel boos",
            angstig: "Angstig",
            jaloers: "Jaloers",
            verdrietig: "Verdrietig",
            overweldigd: "Overweldigd",
          },
        },
        goodSpeaking: {
          question: "Wat is goed aan hoe uw kind praat?",
          label: "Goed spreken",
          options: {
            beleefd: "Beleefd",
            eerlijk: "Eerlijk",
            bedankt: "Bedankt anderen",
            rustig: "Rustig",
            dhikr: "Gedenkt Allaah",
          },
        },
        badSpeaking: {
          question: "Wat kan beter aan hoe uw kind praat?",
          label: "Slecht spreken",
          options: {
            schreeuwt: "Schreeuwt",
            liegt: "Liegt",
            brutaal: "Brutaal",
            klaagt: "Klaagt",
            scheldwoorden: "Scheldt",
          },
        },
        goodDoing: {
          question: "Wat doet uw kind goed?",
          label: "Goed gedrag",
          options: {
            helpt_huis: "Helpt in huis",
            bidt_mee: "Bidt mee",
            deelt: "Deelt met anderen",
            zelfstandig: "Doet veel zelf",
            gehoorzaam: "Is gehoorzaam",
          },
        },
        badDoing: {
          question: "Wat doet uw kind verkeerd?",
          label: "Slecht gedrag",
          options: {
            slaat: "Slaat",
            weigert: "Weigert wat u vraagt",
            liegt_doet: "Liegt over wat er gebeurd is",
            lui: "Is lui",
            ongehoorzaam: "Is ongehoorzaam",
          },
        },
      },
    },
    health: {
      title: "Gezondheid",
      answers: {
        physicalHealth: {
          question: "Hoe is de lichamelijke gezondheid van uw kind?",
          label: "Fysieke gezondheid",
          options: {
            goed: "Goed",
            lichte_klachten: "Lichte klachten",
            chronisch: "Een chronische aandoening",
            overgewicht: "Overgewicht",
            ondergewicht: "Ondergewicht",
          },
        },
        mentalHealth: {
          question: "Hoe gaat het geestelijk met uw kind?",
          label: "Mentale gezondheid",
          options: {
            goed_stabiel: "Goed en stabiel",
            soms_onrustig: "Soms onrustig",
            angstig: "Vaak bang",
            adhd_kenmerken: "Kenmerken van ADHD",
            diagnose: "Er is een diagnose gesteld",
          },
        },
        sleepQuality: {
          question: "Hoe slaapt uw kind?",
          label: "Slaapkwaliteit",
          options: {
            goed_vast_ritme: "Goed, met een vast ritme",
            wisselend: "De ene nacht beter dan de andere",
            moeilijk_inslapen: "Valt moeilijk in slaap",
            te_laat_naar_bed: "Gaat te laat naar bed",
            nachtmerries: "Heeft nachtmerries",
          },
        },
      },
    },
    media: {
      title: "Media & Structuur",
      answers: {
        mediaUse: {
          question: "Hoeveel kijkt uw kind tv en video's, en speelt het games?",
          label: "Mediagebruik",
          options: {
            beperkt_gecontroleerd: "Beperkt en onder toezicht",
            matig_1_2_uur: "1 tot 2 uur per dag",
            veel_3_plus: "3 uur per dag of meer",
            ongecontroleerd: "Zonder toezicht",
            geen: "Niet",
          },
        },
        socialMedia: {
          question: "Gebruikt uw kind sociale media?",
          label: "Sociale media",
          options: {
            nee_te_jong: "Nee, nog te jong",
            nee_niet_toegestaan: "Nee, dat mag niet",
            ja_beperkt: "Ja, beperkt",
            ja_veel: "Ja, veel",
            ja_ongecontroleerd: "Ja, zonder toezicht",
          },
        },
        dailyStructure: {
          question: "Hoe verlopen de dagen van uw kind?",
          label: "Dagstructuur",
          options: {
            vast_ritme: "In een vast ritme",
            redelijk: "Redelijk regelmatig",
            wisselend: "Elke dag anders",
            chaotisch: "Chaotisch",
            te_druk: "Te druk",
          },
        },
      },
    },
    interests: {
      title: "Interesses & Gewoontes",
      answers: {
        affinities: {
          question: "Waar heeft uw kind aanleg of belangstelling voor?",
          label: "Affiniteiten",
          options: {
            sport: "Sport",
            techniek: "Techniek",
            creatief: "Dingen maken",
            natuur_dieren: "Natuur en dieren",
            lezen_verhalen: "Lezen en verhalen",
          },
        },
        hobbies: {
          question: "Wat doet uw kind graag in de vrije tijd?",
          label: "Hobby's",
          options: {
            voetbal: "Voetballen",
            lezen: "Lezen",
            gamen: "Gamen",
            tekenen: "Tekenen",
            quran: "Qur'aan leren",
          },
        },
        goodHabits: {
          question: "Welke goede gewoontes heeft uw kind?",
          label: "Goede gewoontes",
          options: {
            bidt_mee: "Bidt mee",
            leest_quran: "Leest Qur'aan",
            helpt_huis: "Helpt in huis",
            op_tijd_slapen: "Gaat op tijd slapen",
            beleefd: "Is beleefd",
          },
        },
        badHabits: {
          question: "Welke slechte gewoontes heeft uw kind?",
          label: "Slechte gewoontes",
          options: {
            nagelbijten: "Bijt nagels",
            te_lang_scherm: "Zit te lang achter een scherm",
            niet_luisteren: "Luistert niet",
            liegen: "Liegt",
            te_laat_slapen: "Gaat te laat slapen",
          },
        },
      },
    },
  },
};
