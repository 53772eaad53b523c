/*
 * Holds the content for years 7 to 9 as plain data: a description of the age and three sample
 * weeks on prayer, honesty and learning. The builder copies these weeks over the 52 of the year,
 * so the first appears 18 times and the other two 17 times each. Within a week the goals are
 * numbered from heart through mind to limbs, so moving a goal between those lists also changes the
 * numbers of others. Verses and hadiths are references to shared objects, which should be treated
 * as read-only.
 */
import { hadiths, verses } from "./quotations";
import {
  type AgeGroup,
  BEHAVIOUR,
  BODY,
  CREED,
  FEELINGS,
  goal,
  INTELLECT,
  MONEY,
  PROBLEMS,
  TIME,
  WORSHIP,
} from "./types";

/**
 * A fourth sample week would shift the whole calendar: week 4 would show it instead of returning
 * to the first. The list may not be empty, since the builder takes a remainder by its length and
 * then reads the sample it finds. The first prayer goal is the fullest form of a goal, with an
 * extra text triple and its own quotation, the same hadith the week itself uses; the other goals
 * here stop after the method. Sentences in the imperative, such as "Keep a promise yourself", are
 * for the parent, those in the third person for the child.
 */
export const pupil: AgeGroup = {
  from: 7,
  to: 9,
  characteristics: [
    "Uw kind kan verantwoordelijkheid dragen, vergelijkt zich met anderen en wil ergens goed in zijn.",
    "Your child can carry responsibility, makes comparisons with others and wants to be good at something.",
    "يستطيع الطفل أن يتحمل مسؤولية، ويقارن نفسه بغيره، ويحب أن يتقن شيئًا.",
  ],
  weeks: [
    {
      theme: ["Het gebed", "The prayer", "الصلاة"],
      why: [
        "Vanaf zeven jaar oefent een kind het gebed, met geduld en herhaling.",
        "From seven on a child practises the prayer, with patience and repetition.",
        "من السابعة يتدرب الطفل على الصلاة بالصبر والتكرار.",
      ],
      verse: verses.familyPrayer,
      hadith: hadiths.prayAtSeven,
      heart: [
        goal(
          WORSHIP,
          [
            "Bidt elke dag minstens één gebed op tijd.",
            "Prays at least one prayer on time every day.",
            "يصلي كل يوم صلاة واحدة على الأقل في وقتها.",
          ],
          [
            "Begin met het gebed dat het best in de dag past.",
            "Begin with the prayer that best fits the day.",
            "البدء بالصلاة الأيسر في يومه.",
          ],
          [
            "Hang een lijst op en laat uw kind zelf afvinken.",
            "Hang up a list and let your child do the ticking.",
            "جدول معلق يعلّم فيه بنفسه.",
          ],
          hadiths.prayAtSeven,
        ),
        goal(
          FEELINGS,
          [
            "Nodig uw kind uit voor het gebed, roep niet.",
            "Invite your child to prayer, do not shout.",
            "يدعو الوالد ولده إلى الصلاة برفق.",
          ],
          [
            "Loop naar uw kind toe en leg een hand op de schouder.",
            "Walk over and lay a hand on the shoulder.",
            "يأتيه ويضع يده على كتفه.",
          ],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          ["Kent de betekenis van al-Faatihah.", "Knows the meaning of al-Faatihah.", "يعرف معاني سورة الفاتحة."],
          ["Elke dag één vers.", "One verse a day.", "آية واحدة كل يوم."],
        ),
      ],
      limbs: [
        goal(
          BEHAVIOUR,
          ["Legt de kleden klaar voor het gezin.", "Lays out the mats for the family.", "يجهز السجاجيد لأهل البيت."],
          ["Een vaste taak, deze hele week.", "A fixed task, all this week.", "مهمته الثابتة هذا الأسبوع."],
        ),
        goal(
          WORSHIP,
          ["Neem uw kind mee naar de moskee.", "Take your child to the mosque.", "يصطحب الوالد ولده إلى المسجد."],
          [
            "Kies een rustig gebed en blijf na om rond te kijken.",
            "Choose a quiet prayer and stay to look around.",
            "يختار صلاة هادئة ويبقيان بعدها قليلًا.",
          ],
        ),
      ],
      activity: {
        title: ["De schaduwklok", "The shadow clock", "ساعة الظل"],
        goal: [
          "Begrijpen waar de gebedstijden vandaan komen.",
          "To understand where the prayer times come from.",
          "فهم أوقات الصلاة.",
        ],
        steps: [
          "Zet een stok in de grond en teken de schaduw bij dhuhr en 'asr.",
          "Put a stick in the ground and draw its shadow at dhuhr and 'asr.",
          "اغرسا عودًا وارسما ظله وقت الظهر ووقت العصر.",
        ],
        tools: ["Een stok en krijt", "A stick and chalk", "عود وطباشير"],
      },
    },
    {
      theme: ["Eerlijk zijn", "Being honest", "الصدق"],
      why: [
        "Een kind liegt minder als de waarheid thuis veilig is.",
        "A child lies less when the truth is safe at home.",
        "يقل كذب الطفل إذا أمن عند قول الحق.",
      ],
      verse: verses.withTheTruthful,
      hadith: hadiths.truthLeadsToGoodness,
      heart: [
        goal(
          CREED,
          [
            "Vertelt de waarheid, ook als het spannend is.",
            "Tells the truth, also when it is scary.",
            "يقول الحق وإن خاف.",
          ],
          [
            "Bedank eerst, los daarna het probleem op.",
            "Thank first, then solve the problem.",
            "يُشكر أولًا ثم تُحل المشكلة.",
          ],
        ),
      ],
      mind: [
        goal(
          PROBLEMS,
          ["Bedenkt zelf hoe iets goed te maken.", "Thinks of a way to put something right.", "يفكر كيف يصلح ما أفسد."],
          [
            "Vraag: wat heeft de ander nu nodig?",
            "Ask: what does the other need now?",
            "سؤال واحد: ماذا يحتاج صاحبك الآن؟",
          ],
        ),
        goal(
          BEHAVIOUR,
          ["Kom zelf een belofte na.", "Keep a promise yourself.", "يفي الوالد بوعد وعده لولده."],
          [
            "Beloof deze week alleen wat u zeker doet.",
            "This week promise only what you will surely do.",
            "لا يعد هذا الأسبوع إلا بما يقدر عليه.",
          ],
        ),
      ],
      limbs: [
        goal(
          MONEY,
          [
            "Geeft gevonden of geleende spullen terug.",
            "Returns what was found or borrowed.",
            "يرد ما وجده أو استعاره إلى صاحبه.",
          ],
          [
            "Loop samen de kamer en de tas na.",
            "Go through the room and the bag together.",
            "جولة قصيرة في غرفته وحقيبته.",
          ],
        ),
      ],
      activity: {
        title: ["Waar of verzonnen", "True or made up", "صدق أم خيال"],
        goal: [
          "Het verschil tussen een verhaal en een leugen.",
          "The difference between a story and a lie.",
          "الفرق بين القصة والكذب.",
        ],
        steps: [
          "Vertel om beurten iets; de anderen raden of het echt gebeurde.",
          "Take turns telling something; the others guess whether it happened.",
          "يحكي كل واحد شيئًا ويخمن الباقون أحدث حقًا.",
        ],
        tools: ["Niets", "Nothing", "لا شيء"],
      },
    },
    {
      theme: ["Leren met plezier", "Learning with joy", "حب العلم"],
      why: [
        "Elke dag een beetje brengt verder dan één keer heel veel.",
        "A little every day goes further than a lot at once.",
        "القليل الدائم خير من الكثير المنقطع.",
      ],
      verse: verses.moreKnowledge,
      hadith: hadiths.steadyDeeds,
      heart: [
        goal(
          WORSHIP,
          [
            "Begint het huiswerk met «rabbi zidnie 'ilmaa».",
            "Begins homework with «rabbi zidnee 'ilmaa».",
            "يبدأ دروسه بدعاء «رب زدني علمًا».",
          ],
          ["Schrijf het op een kaartje bij de tafel.", "Write it on a card at the desk.", "بطاقة على مكتبه."],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          ["Leest elke dag een kwartier.", "Reads for a quarter of an hour every day.", "يقرأ ربع ساعة كل يوم."],
          ["Uw kind kiest het boek.", "Your child chooses the book.", "والكتاب من اختياره."],
        ),
        goal(
          TIME,
          ["Maak samen een weekrooster.", "Make a weekly schedule together.", "يضع الوالد مع ولده جدولًا للأسبوع."],
          [
            "Zet eerst de gebeden erin, dan school, dan spel.",
            "Put in the prayers first, then school, then play.",
            "الصلوات أولًا ثم الدراسة ثم اللعب.",
          ],
        ),
      ],
      limbs: [
        goal(
          BODY,
          ["Speelt elke dag buiten.", "Plays outside every day.", "يلعب خارج البيت كل يوم."],
          ["Ook een half uur telt.", "Half an hour counts too.", "ولو نصف ساعة."],
        ),
      ],
      activity: {
        title: ["Meester voor één avond", "Teacher for an evening", "معلم ليلة واحدة"],
        goal: ["Wat je uitlegt, onthoud je.", "What you explain, you remember.", "من علّم غيره ثبت علمه."],
        steps: [
          "Uw kind legt het gezin in vijf minuten iets uit dat het leerde.",
          "Your child explains to the family in five minutes something newly learned.",
          "يشرح لأهله في خمس دقائق شيئًا تعلمه.",
        ],
        tools: ["Een vel papier als bord", "A sheet of paper as a board", "ورقة كبيرة بدل السبورة"],
      },
    },
  ],
};
