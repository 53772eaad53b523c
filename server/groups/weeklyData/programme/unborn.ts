/*
 * Provides the programme for the time before birth, in the same shape as the age-based programmes,
 * so that parents expecting a child also get themes, goals and activities. Since there is no child
 * to act yet, the goals are tasks for the parents themselves: prayer, agreements, care for the
 * mother and preparing the home. Three weeks are laid out as literals, with the goal helper
 * filling in the goal records and the quotation tables supplying verses and hadiths. Nothing is
 * computed beyond that, and the result is a single exported object.
 */
import { hadiths, verses } from "./quotations";
import { type AgeGroup, BEHAVIOUR, CREED, FEELINGS, goal, HEALTH, PROBLEMS, SOCIAL, TIME, WORSHIP } from "./types";

/**
 * Both bounds are -1, a value below any real age, which keeps this group apart from a newborn: a
 * check of from <= age <= to with age 0 fails, while -1 passes. Code that reads the bounds must
 * therefore accept a negative number and not treat it as a count of years. In week one the prayer
 * goal has verses.goodOffspring as its source, the very object the week shows as its verse, so the
 * two stay in step. The goals address parents directly in Dutch and English but speak of them in
 * the third person in Arabic, so the triples match in meaning, not in grammar.
 */
export const unborn: AgeGroup = {
  from: -1,
  to: -1,
  characteristics: [
    "Uw kind is onderweg. Het hoort al stemmen en voelt rust en onrust mee.",
    "Your child is on the way. It already hears voices, and feels calm and unrest with you.",
    "طفلكما في الطريق، يسمع الأصوات ويشعر بما حوله من سكينة أو قلق.",
  ],
  weeks: [
    {
      theme: ["Vraag om een goed kind", "Ask for a good child", "سؤال الله ذرية طيبة"],
      why: [
        "Opvoeden begint met vragen: een kind is een gunst van Allaah.",
        "Raising a child begins with asking: a child is a gift from Allaah.",
        "تبدأ التربية بالسؤال، فالولد هبة من الله.",
      ],
      verse: verses.goodOffspring,
      hadith: hadiths.parentsPrayer,
      heart: [
        goal(
          WORSHIP,
          ["Bid elke dag voor uw kind.", "Pray for your child every day.", "يدعو الوالد كل يوم لولده القادم."],
          [
            "Kies een vast moment, zoals de tijd tussen adhaan en iqaamah.",
            "Choose a fixed moment, such as the time between adhaan and iqaamah.",
            "يختار وقتًا ثابتًا، كما بين الأذان والإقامة.",
          ],
          [
            "Gebruik het gebed van Zakariyyaa, of uw eigen woorden.",
            "Use the prayer of Zakariyyaa, or your own words.",
            "يدعو بدعاء زكريا عليه السلام أو بما تيسر.",
          ],
          verses.goodOffspring,
        ),
      ],
      mind: [
        goal(
          CREED,
          [
            "Spreek samen af wat u uw kind het liefst wilt meegeven.",
            "Agree together on what you most want to pass on to your child.",
            "يتفق الوالدان على أهم ما يريدان غرسه في ولدهما.",
          ],
          [
            "Schrijf ieder drie dingen op en vergelijk ze.",
            "Each write down three things and compare.",
            "يكتب كل منهما ثلاثة أمور ثم يقارنان.",
          ],
        ),
      ],
      limbs: [
        goal(
          BEHAVIOUR,
          ["Lees hardop uit de Qur'aan.", "Read aloud from the Qur'aan.", "يقرأ الوالدان القرآن بصوت مسموع."],
          ["Eén bladzijde per dag is genoeg.", "One page a day is enough.", "تكفي صفحة واحدة كل يوم."],
        ),
        goal(
          HEALTH,
          ["Neem de controles serieus.", "Take the check-ups seriously.", "تحافظ الأم على مواعيد المتابعة."],
          ["Ga zo mogelijk samen.", "Go together when you can.", "يذهب الأب معها ما استطاع."],
        ),
      ],
      activity: {
        title: ["Een brief aan uw kind", "A letter to your child", "رسالة إلى طفلكما"],
        goal: ["Stilstaan bij wat u hoopt.", "To pause at what you hope for.", "التأمل فيما ترجوان له."],
        steps: [
          "Schrijf ieder een halve bladzijde en bewaar die tot uw kind kan lezen.",
          "Each write half a page and keep it until your child can read.",
          "يكتب كل منكما نصف صفحة تُحفظ حتى يقرأها الطفل.",
        ],
        tools: ["Papier en een envelop", "Paper and an envelope", "ورق وظرف"],
      },
    },
    {
      theme: ["Zorg voor de moeder", "Care for the mother", "رعاية الأم الحامل"],
      why: [
        "Wie de moeder ontlast, zorgt nu al voor het kind.",
        "Whoever eases the mother's burden already cares for the child.",
        "من خفف عن الأم فقد اعتنى بالطفل.",
      ],
      verse: verses.carriedByMother,
      hadith: hadiths.allIsGood,
      heart: [
        goal(
          FEELINGS,
          [
            "Dank Allaah samen, ook op zware dagen.",
            "Thank Allaah together, also on hard days.",
            "يحمد الوالدان الله معًا في اليسر والعسر.",
          ],
          ["Noem voor het slapen elk één ding.", "Each name one thing before sleep.", "يذكر كل منهما نعمة قبل النوم."],
        ),
      ],
      mind: [
        goal(
          PROBLEMS,
          [
            "Lees over de eerste weken na de geboorte.",
            "Read about the first weeks after birth.",
            "يقرأ الوالدان عن الأسابيع الأولى بعد الولادة.",
          ],
          [
            "Vraag de verloskundige wat u niet begrijpt.",
            "Ask the midwife what you do not understand.",
            "يسألان القابلة عما أشكل عليهما.",
          ],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          ["Neem één huishoudelijke taak over.", "Take over one household task.", "يتولى الأب عملًا من أعمال البيت."],
          ["Kies een taak die elke dag terugkomt.", "Choose one that returns every day.", "يختار عملًا يتكرر كل يوم."],
        ),
      ],
      activity: {
        title: ["Samen wandelen", "A walk together", "نزهة قصيرة معًا"],
        goal: [
          "Rust, beweging en tijd voor elkaar.",
          "Rest, movement and time for each other.",
          "راحة وحركة ووقت لكما.",
        ],
        steps: [
          "Loop een half uur, zonder telefoon.",
          "Walk for half an hour, without phones.",
          "امشيا نصف ساعة بلا هاتف.",
        ],
        tools: ["Goede schoenen", "Good shoes", "حذاء مريح"],
      },
    },
    {
      theme: ["Een rustig huis", "A calm home", "بيت هادئ"],
      why: [
        "Een huis waarin Allaah wordt herdacht, geeft rust aan wie erin wordt geboren.",
        "A home in which Allaah is remembered gives rest to whoever is born into it.",
        "البيت الذي يُذكر الله فيه يسكن فيه من يولد.",
      ],
      verse: verses.restOfHearts,
      hadith: hadiths.blessingChildren,
      heart: [
        goal(
          WORSHIP,
          [
            "Zeg de adhkaar van ochtend en avond.",
            "Say the adhkaar of morning and evening.",
            "يحافظ الوالدان على أذكار الصباح والمساء.",
          ],
          [
            "Doe het hardop, zodat u elkaar eraan herinnert.",
            "Say them aloud, so that you remind each other.",
            "يقرآنها جهرًا ليذكّر أحدهما الآخر.",
          ],
        ),
      ],
      mind: [
        goal(
          TIME,
          ["Kies een goede naam.", "Choose a good name.", "يختار الوالدان اسمًا حسنًا."],
          ["Zoek van elke naam de betekenis op.", "Look up the meaning of each name.", "يبحثان عن معنى كل اسم."],
        ),
      ],
      limbs: [
        goal(
          BEHAVIOUR,
          [
            "Praat rustig uit wat u dwarszit.",
            "Calmly talk out what troubles you.",
            "يتحاور الوالدان بهدوء فيما يختلفان فيه.",
          ],
          ["Wacht als een van u boos is.", "Wait when one of you is angry.", "يؤجلان الحديث عند الغضب."],
        ),
      ],
      activity: {
        title: ["De plek van de baby", "The baby's place", "ركن الطفل"],
        goal: ["Klaar zijn zonder verspilling.", "To be ready without waste.", "الاستعداد بلا إسراف."],
        steps: [
          "Vraag eerst familie wat zij kunnen lenen of geven.",
          "First ask family what they can lend or give.",
          "اسألا الأهل أولًا عما يمكن إعارته.",
        ],
        tools: ["Een lijst van wat echt nodig is", "A list of what is really needed", "قائمة بما يلزم حقًا"],
      },
    },
  ],
};
