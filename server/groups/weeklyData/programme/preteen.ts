/*
 * Holds the content for years 10 to 13 as plain data: a description of the age and three sample
 * weeks. Each week ties one theme to a verse and a hadith, spreads its goals over heart, mind and
 * limbs, and ends in one shared family activity. The quotations are looked up by key, so their
 * text and references are maintained in one place and a misspelt key fails type checking. The
 * programme builder repeats the three weeks across the year, which makes their order here the
 * order in which families meet them.
 */
import { hadiths, verses } from "./quotations";
import {
  type AgeGroup,
  BEHAVIOUR,
  BODY,
  FEELINGS,
  goal,
  MEDIA,
  MODESTY,
  MONEY,
  PROBLEMS,
  REASONING,
  SOCIAL,
  TIME,
  WORSHIP,
} from "./types";

/**
 * Years 10, 11, 12 and 13 share these weeks, so a family sees them again every year. The range
 * joins pupil, which ends at 9; moving one bound without the other leaves a year with no programme
 * or hands it to the group listed first. Every triple runs Dutch, English, Arabic. Each week has
 * four goals, three for the child and one for the parent. Only the wording shows which: "Prays for
 * someone" describes the child, "Apologise when you lost your temper" addresses the parent, and
 * the Arabic then names the parent. Keep that distinction in all three languages.
 */
export const preteen: AgeGroup = {
  from: 10,
  to: 13,
  characteristics: [
    "Uw kind verandert, van buiten en van binnen. Vrienden tellen zwaarder; uw rust en interesse blijven nodig.",
    "Your child is changing, outside and inside. Friends weigh more; your calm and interest are still needed.",
    "يتغير ولدك في جسمه ونفسه، ويعلو شأن أصحابه، ويبقى محتاجًا إلى هدوئك واهتمامك.",
  ],
  weeks: [
    {
      theme: ["Niemand uitlachen", "Mocking nobody", "ترك السخرية"],
      why: [
        "Op deze leeftijd doet een groep snel mee. Eén kind dat niet meelacht, maakt verschil.",
        "At this age a group joins in quickly. One child who does not laugh along makes a difference.",
        "في هذا العمر تسهل مجاراة الجماعة، وواحد لا يضحك معهم يغيّر الحال.",
      ],
      verse: verses.noMockery,
      hadith: hadiths.loveForYourBrother,
      heart: [
        goal(
          FEELINGS,
          [
            "Bidt voor iemand met wie het niet klikt.",
            "Prays for someone who is hard to get along with.",
            "يدعو لشخص يصعب عليه.",
          ],
          ["Alleen Allaah hoeft het te weten.", "Only Allaah needs to know.", "ولا يحتاج أحد أن يعلم بذلك."],
        ),
      ],
      mind: [
        goal(
          REASONING,
          [
            "Bedenkt wat te zeggen als een vriend iemand uitlacht.",
            "Works out what to say when a friend mocks someone.",
            "يُعدّ ما يقوله إذا سخر صاحبه من أحد.",
          ],
          ["Eén korte zin in eigen woorden.", "One short sentence in your child's own words.", "جملة قصيرة تناسبه."],
        ),
        goal(
          MEDIA,
          [
            "Bekijk samen hoe men in groepsapps praat.",
            "Look together at how people talk in group chats.",
            "يتحدث الوالد مع ولده عن كلام المجموعات.",
          ],
          [
            "Vraag en luister, controleer niet stiekem.",
            "Ask and listen, do not check in secret.",
            "يسأل ويستمع ولا يتجسس.",
          ],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          [
            "Nodigt iemand uit die vaak alleen staat.",
            "Invites someone who often stands alone.",
            "يدعو زميلًا يكون وحده كثيرًا.",
          ],
          ["In de pauze, bij het spel of thuis.", "At break, in a game or at home.", "في الفسحة أو اللعب أو البيت."],
        ),
      ],
      activity: {
        title: ["Complimentenkring", "Round of compliments", "حلقة الثناء"],
        goal: [
          "Het goede in een ander zien en zeggen.",
          "To see the good in others and say it.",
          "رؤية الخير في غيره وقوله.",
        ],
        steps: [
          "Zeg om beurten iets goeds over wie links van u zit.",
          "In turn say something good about whoever sits on your left.",
          "يذكر كل واحد خيرًا فيمن عن يساره.",
        ],
        tools: ["Niets", "Nothing", "لا شيء"],
      },
    },
    {
      theme: ["Boosheid de baas", "Master of anger", "ضبط الغضب"],
      why: [
        "Boos worden mag. Wat je ermee doet, kun je leren.",
        "Being angry is allowed. What you do with it can be learned.",
        "الغضب طبع، وما نفعله به يُتعلَّم.",
      ],
      verse: verses.restrainAnger,
      hadith: hadiths.trueStrength,
      heart: [
        goal(
          FEELINGS,
          [
            "Herkent waar boosheid in het lijf zit.",
            "Recognises where anger sits in the body.",
            "يعرف أين يشعر بالغضب في جسمه.",
          ],
          [
            "Handen, kaken, buik: laat het aanwijzen.",
            "Hands, jaw, belly: let your child point it out.",
            "في يديه أو فكه أو بطنه.",
          ],
        ),
        goal(
          BEHAVIOUR,
          [
            "Bied uw excuses aan als u zelf uitviel.",
            "Apologise when you lost your temper.",
            "يعتذر الوالد لولده إذا غضب عليه بغير حق.",
          ],
          ["Kort en zonder ‘maar’.", "Briefly and without ‘but’.", "باختصار وبلا تبرير."],
        ),
      ],
      mind: [
        goal(
          PROBLEMS,
          ["Maakt een plan voor de volgende ruzie.", "Makes a plan for the next quarrel.", "يضع خطة للخلاف القادم."],
          [
            "Zwijgen, gaan zitten, weglopen, wudoe' doen: kies er twee.",
            "Be silent, sit down, walk away, do wudu': choose two.",
            "الصمت أو الجلوس أو الابتعاد أو الوضوء: يختار اثنين.",
          ],
        ),
      ],
      limbs: [
        goal(
          BODY,
          ["Sport twee keer deze week.", "Does sports twice this week.", "يمارس الرياضة مرتين هذا الأسبوع."],
          ["Iets waar je moe en blij van wordt.", "Something that leaves you tired and happy.", "ما يتعبه ويسعده."],
        ),
      ],
      activity: {
        title: ["Samen iets repareren", "Repairing something together", "نصلح شيئًا معًا"],
        goal: [
          "Volhouden als het niet meteen lukt.",
          "To persist when it does not work at once.",
          "الصبر إذا لم ينجح الشيء أول مرة.",
        ],
        steps: [
          "Kies een fiets, kast of kledingstuk en maak het in één middag.",
          "Choose a bike, cupboard or garment and mend it in an afternoon.",
          "اختارا دراجة أو خزانة أو ثوبًا وأصلحاه.",
        ],
        tools: ["Gereedschap of naald en draad", "Tools, or needle and thread", "أدوات أو إبرة وخيط"],
      },
    },
    {
      theme: ["Baas over je tijd", "Master of your time", "الوقت أمانة"],
      why: [
        "Vrije tijd en gezondheid lijken vanzelfsprekend, tot ze op zijn.",
        "Free time and health seem ordinary until they are gone.",
        "الصحة والفراغ نعمتان لا تُعرفان إلا بفقدهما.",
      ],
      verse: verses.truthAndPatience,
      hadith: hadiths.healthAndFreeTime,
      heart: [
        goal(
          WORSHIP,
          [
            "Bidt alle vijf gebeden, ook buitenshuis.",
            "Prays all five prayers, also away from home.",
            "يحافظ على الصلوات الخمس ولو خارج البيت.",
          ],
          [
            "Zoek samen uit waar dat op school kan.",
            "Find out together where that is possible at school.",
            "مكان مناسب في المدرسة يُعرف مسبقًا.",
          ],
        ),
      ],
      mind: [
        goal(
          TIME,
          [
            "Houdt drie dagen bij waar de tijd heen gaat.",
            "Tracks for three days where the time goes.",
            "يسجل ثلاثة أيام أين يذهب وقته.",
          ],
          ["Reken pas op de vierde dag.", "Only add it up on the fourth day.", "ثم يحسب في اليوم الرابع."],
        ),
        goal(
          MODESTY,
          [
            "Praat over de puberteit voor een ander het doet.",
            "Talk about puberty before someone else does.",
            "يحدث الوالد ولده عن البلوغ قبل غيره.",
          ],
          [
            "Vader met zoon, moeder met dochter; kort en vaker.",
            "Father with son, mother with daughter; short and often.",
            "الأب مع ابنه والأم مع ابنتها، باختصار وتكرار.",
          ],
        ),
      ],
      limbs: [
        goal(
          MONEY,
          [
            "Verdeelt het zakgeld: geven, sparen, uitgeven.",
            "Divides the pocket money: give, save, spend.",
            "يقسم مصروفه: صدقة وادخار وإنفاق.",
          ],
          ["Drie potjes maken het zichtbaar.", "Three jars make it visible.", "ثلاث علب تجعل ذلك ظاهرًا."],
        ),
      ],
      activity: {
        title: ["Een avond zonder schermen", "An evening without screens", "مساء بلا شاشات"],
        goal: ["Merken hoeveel tijd er is.", "To notice how much time there is.", "أن نرى سعة الوقت."],
        steps: [
          "Alle telefoons in een mand, ook die van u, van maghrib tot slapen.",
          "All phones in a basket, yours too, from maghrib until sleep.",
          "كل الهواتف في سلة من المغرب إلى النوم.",
        ],
        tools: ["Een mand en een gezelschapsspel", "A basket and a board game", "سلة ولعبة جماعية"],
      },
    },
  ],
};
