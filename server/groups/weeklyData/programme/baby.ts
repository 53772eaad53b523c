/*
 * Holds the programme for the youngest children as plain data, without logic of its own. Texts are
 * triples in the fixed order Dutch, English, Arabic, and nothing in a triple names its language,
 * so swapping two would show parents the wrong one. Verses and hadiths are taken by key from the
 * shared quotations, which keeps their wording and source out of the weeks. A goal is made by a
 * call that takes an area, what to do, and how to go about it; the very first goal adds one more
 * hint, which the others leave out.
 */
import { hadiths, verses } from "./quotations";
import { type AgeGroup, BODY, CREED, FEELINGS, goal, HEALTH, INTELLECT, MEDIA, SOCIAL, TIME, WORSHIP } from "./types";

/**
 * The weeks carry no number, so their place in the array is their order: inserting one moves those
 * after it. The area of a goal doesn't decide its part of the week: FEELINGS stands under heart in
 * the second week and under limbs in the third. Goals speak to the parent, as a baby can't carry
 * them out; the Arabic says “the parent” where Dutch and English say “you”, so it isn't a literal
 * translation. Steps and tools are one triple each, not lists: several tools share a string, as in
 * “A basket, a wooden spoon, a soft cloth”.
 */
export const baby: AgeGroup = {
  from: 0,
  to: 1,
  characteristics: [
    "Uw kind leert door uw gezicht, uw stem en uw handen. Het wil vooral weten dat u komt als het roept.",
    "Your child learns from your face, your voice and your hands. Above all they want to know that you come when they call.",
    "يتعلم الطفل من وجهك وصوتك ويديك، وأهم ما يريده أن تأتي إليه إذا ناداك.",
  ],
  weeks: [
    {
      theme: ["Geboren met een zuivere aanleg", "Born with a pure nature", "يولد على الفطرة"],
      why: [
        "Een baby hoeft niet goed gemaakt te worden: wij bewaren wat er al is.",
        "A baby need not be made good: we keep what is already there.",
        "لا نصنع الخير في الرضيع، بل نحفظ ما فطره الله عليه.",
      ],
      verse: verses.hearingAndSight,
      hadith: hadiths.natureOfIslam,
      heart: [
        goal(
          CREED,
          [
            "Laat uw kind elke dag de naam van Allaah horen.",
            "Let your child hear the name of Allaah every day.",
            "يُسمع الوالد طفله اسم الله كل يوم.",
          ],
          [
            "Zeg bismillaah als u het optilt, voedt of verschoont.",
            "Say bismillaah when you lift, feed or change your child.",
            "يسمي الله عند حمله وإطعامه وتغيير ثيابه.",
          ],
          [
            "Zeg het hardop en kijk uw kind aan.",
            "Say it aloud and look at your child.",
            "يقولها جهرًا وهو ينظر إلى طفله.",
          ],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          ["Benoem wat uw kind ziet.", "Name what your child sees.", "يسمي الوالد لطفله ما يراه."],
          [
            "Gebruik korte zinnen in uw eigen taal.",
            "Use short sentences in your own language.",
            "يتكلم بجمل قصيرة واضحة.",
          ],
        ),
      ],
      limbs: [
        goal(
          BODY,
          [
            "Leg uw kind overdag vaak op de buik, terwijl u erbij zit.",
            "Often lay your child on the tummy by day, while you sit near.",
            "يضع الوالد طفله على بطنه نهارًا وهو بجانبه.",
          ],
          ["Begin met een paar minuten.", "Begin with a few minutes.", "يبدأ بدقائق قليلة."],
        ),
        goal(
          WORSHIP,
          [
            "Laat uw kind bij u liggen als u bidt.",
            "Let your child lie near you when you pray.",
            "يضع الوالد طفله قريبًا منه وقت الصلاة.",
          ],
          [
            "Een deken naast het gebedskleed is genoeg.",
            "A blanket beside the prayer mat is enough.",
            "تكفي بطانية بجانب السجادة.",
          ],
        ),
      ],
      activity: {
        title: ["Luisterkwartier", "Listening time", "وقت الاستماع"],
        goal: [
          "Vertrouwd raken met de klank van de Qur'aan.",
          "To grow familiar with the sound of the Qur'aan.",
          "أن يألف الطفل صوت القرآن.",
        ],
        steps: [
          "Lees of speel een korte soerah af en wieg mee.",
          "Recite or play a short surah and rock along.",
          "اقرأ سورة قصيرة وهدهد طفلك.",
        ],
        tools: ["Uw eigen stem", "Your own voice", "صوتك"],
      },
    },
    {
      theme: ["Barmhartigheid", "Mercy", "الرحمة"],
      why: [
        "Een kind dat getroost wordt, leert later zelf te troosten.",
        "A child who is comforted later learns to comfort others.",
        "من رُحم صغيرًا رحم غيره كبيرًا.",
      ],
      verse: verses.comfortOfEyes,
      hadith: hadiths.mercyForMercy,
      heart: [
        goal(
          FEELINGS,
          ["Kus en knuffel uw kind vaak.", "Kiss and cuddle your child often.", "يقبّل الوالد طفله ويضمه كثيرًا."],
          [
            "Ook als het huilt en u niet weet waarom.",
            "Also when you do not know why your child is crying.",
            "حتى إذا بكى ولم يُعرف السبب.",
          ],
        ),
      ],
      mind: [
        goal(
          MEDIA,
          [
            "Houd schermen uit de buurt van uw kind.",
            "Keep screens away from your child.",
            "يبعد الوالد الشاشات عن طفله.",
          ],
          [
            "Leg uw telefoon weg tijdens het voeden.",
            "Put your phone away while feeding.",
            "يترك هاتفه وقت الرضاعة والطعام.",
          ],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          ["Bezoek deze week een familielid.", "Visit a relative this week.", "يزور الوالدان أحد الأقارب هذا الأسبوع."],
          [
            "Houd het kort en kies een rustig uur.",
            "Keep it short and choose a quiet hour.",
            "زيارة قصيرة في وقت هادئ.",
          ],
        ),
        goal(
          HEALTH,
          ["Wissel elkaar 's nachts af.", "Take turns at night.", "يتناوب الوالدان على السهر."],
          [
            "Spreek vooraf af wie welke uren opstaat.",
            "Agree beforehand who gets up when.",
            "يتفقان مسبقًا على الساعات.",
          ],
        ),
      ],
      activity: {
        title: ["Kiekeboe", "Peekaboo", "لعبة الاختباء"],
        goal: ["Vertrouwen: wie weggaat, komt terug.", "Trust: who goes away comes back.", "الثقة بأن من غاب يعود."],
        steps: [
          "Verstop uw gezicht achter uw handen en kom lachend terug.",
          "Hide your face behind your hands and come back smiling.",
          "أخفِ وجهك بيديك ثم أظهره مبتسمًا.",
        ],
        tools: ["Een doek", "A cloth", "قطعة قماش"],
      },
    },
    {
      theme: ["Zachtheid en ritme", "Gentleness and rhythm", "الرفق وانتظام اليوم"],
      why: [
        "Vaste gewoonten geven een kind houvast, en ouders rust.",
        "Fixed habits give a child something to hold on to, and parents rest.",
        "العادات الثابتة تطمئن الطفل وتريح أهله.",
      ],
      verse: verses.rememberMe,
      hadith: hadiths.gentleness,
      heart: [
        goal(
          WORSHIP,
          [
            "Zeg elke avond de du'aa voor het slapen.",
            "Say the du'aa before sleep every evening.",
            "يقرأ الوالد دعاء النوم لطفله كل ليلة.",
          ],
          ["Doe het altijd op dezelfde plek.", "Always do it in the same place.", "في المكان نفسه كل ليلة."],
        ),
      ],
      mind: [
        goal(
          TIME,
          ["Houd een vast avondritme aan.", "Keep a fixed evening rhythm.", "يثبّت الوالدان ترتيب المساء."],
          ["Badje, voeding, du'aa, bed.", "Bath, feed, du'aa, bed.", "حمام ثم طعام ثم دعاء ثم نوم."],
        ),
      ],
      limbs: [
        goal(
          FEELINGS,
          [
            "Spreek zacht, ook als u moe bent.",
            "Speak softly, also when you are tired.",
            "يخفض الوالد صوته ولو كان متعبًا.",
          ],
          [
            "Leg uw kind even veilig neer en adem diep in.",
            "Lay your child down safely for a moment and breathe deeply.",
            "يضع طفله في مكان آمن لحظة ويتنفس بعمق.",
          ],
        ),
      ],
      activity: {
        title: ["Voelmandje", "Basket to feel", "سلة اللمس"],
        goal: ["Ontdekken met handen en ogen.", "To discover with hands and eyes.", "الاكتشاف باليد والعين."],
        steps: [
          "Leg vijf veilige voorwerpen in een mand en blijf erbij.",
          "Put five safe objects in a basket and stay near.",
          "ضع خمسة أشياء آمنة في سلة وابقَ قريبًا.",
        ],
        tools: [
          "Een mand, een houten lepel, een zachte doek",
          "A basket, a wooden spoon, a soft cloth",
          "سلة وملعقة خشبية وقماش ناعم",
        ],
      },
    },
  ],
};
