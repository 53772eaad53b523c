/*
 * Supplies the ready-made programme for ages 14 to 18 as one constant object, built once when the
 * module loads. Three weeks each tie a theme and its reason to one verse and one hadith, then
 * spread goals over heart, mind and limbs and close with an activity. The goal helper turns
 * positional arguments into goal records, while quotations are taken by key from the shared
 * tables, so wording and source of a quotation are kept outside this data. The category constants
 * are keys of the goal-type label table, which links each goal to its label.
 */
import { hadiths, verses } from "./quotations";
import {
  type AgeGroup,
  BEHAVIOUR,
  CREED,
  FEELINGS,
  goal,
  INTELLECT,
  MEDIA,
  MODESTY,
  MONEY,
  REASONING,
  SOCIAL,
  TIME,
  WORSHIP,
} from "./types";

/**
 * Each text is a triple in the order Dutch, English, Arabic; position alone marks the language, so
 * an edit has to touch all three entries and keep their order. Goals here pass only type, goal and
 * method, so goal(MONEY, a, b) yields a record whose steps and source are present but undefined.
 * The lists differ in length: the first two weeks hold four goals, the third five, and a category
 * may return, as FEELINGS does in weeks one and three. Some goals describe the teenager and others
 * instruct the parent; no field records this, only the wording.
 */
export const teenager: AgeGroup = {
  from: 14,
  to: 18,
  characteristics: [
    "Uw kind zoekt zijn eigen plek en denkt zelf na over geloof en toekomst. Vertrouwen werkt beter dan toezicht.",
    "Your child looks for a place of their own and thinks independently about faith and future. Trust works better than control.",
    "يبحث ولدك عن مكانه ويفكر بنفسه في دينه ومستقبله، والثقة أنفع له من الرقابة.",
  ],
  weeks: [
    {
      theme: ["Jong en gelovig", "Young and believing", "شباب مؤمن"],
      why: [
        "De Qur'aan noemt jongeren die zelf kozen voor hun geloof.",
        "The Qur'aan speaks of young people who chose their faith themselves.",
        "ذكر القرآن فتيةً اختاروا إيمانهم بأنفسهم.",
      ],
      verse: verses.youthsWhoBelieved,
      hadith: hadiths.youthInWorship,
      heart: [
        goal(
          WORSHIP,
          [
            "Kiest één extra daad voor Allaah en houdt die vol.",
            "Chooses one extra deed for Allaah and keeps it up.",
            "يختار عبادة زائدة ويداوم عليها.",
          ],
          ["Klein genoeg voor een drukke dag.", "Small enough for a busy day.", "يسيرة في يوم مزدحم."],
        ),
        goal(
          FEELINGS,
          [
            "Vraag wat uw kind bezighoudt, niet alleen hoe het op school gaat.",
            "Ask what is on your child's mind, not only how school is.",
            "يسأل الوالد ولده عن قلبه لا عن دراسته فقط.",
          ],
          [
            "In de auto of tijdens het koken praat het makkelijker.",
            "In the car or while cooking talking is easier.",
            "في السيارة أو وقت الطبخ يسهل الحديث.",
          ],
        ),
      ],
      mind: [
        goal(
          CREED,
          [
            "Zoekt bij één geloofsvraag een betrouwbaar antwoord.",
            "Finds a reliable answer to one question of faith.",
            "يبحث عن جواب موثوق لسؤال في دينه.",
          ],
          [
            "Vraag iemand met kennis, niet het eerste filmpje.",
            "Ask someone with knowledge, not the first video.",
            "يسأل أهل العلم لا أول مقطع يجده.",
          ],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          [
            "Helpt mee bij iets in de moskee of de buurt.",
            "Helps with something in the mosque or neighbourhood.",
            "يشارك في عمل نافع في المسجد أو الحي.",
          ],
          ["Liefst met een vriend.", "Preferably with a friend.", "ويحسن أن يكون معه صديق."],
        ),
      ],
      activity: {
        title: ["Soerah al-Kahf op vrijdag", "Surah al-Kahf on Friday", "سورة الكهف يوم الجمعة"],
        goal: [
          "Het verhaal van de jongeren in de grot kennen.",
          "To know the story of the youths in the cave.",
          "معرفة قصة أصحاب الكهف.",
        ],
        steps: [
          "Lees het verhaal samen en bespreek wat u zelf gedaan zou hebben.",
          "Read the story together and discuss what you would have done.",
          "اقرآ القصة معًا وتحدثا عما كنتما ستفعلان.",
        ],
        tools: ["Een Qur'aan met vertaling", "A Qur'aan with translation", "مصحف وتفسير ميسر"],
      },
    },
    {
      theme: ["Vrienden en wat je ziet", "Friends and what you see", "الصحبة وحفظ البصر"],
      why: [
        "Wat dagelijks langs ogen en oren gaat, vormt het hart.",
        "What passes eyes and ears every day shapes the heart.",
        "ما يمر على السمع والبصر كل يوم يصنع القلب.",
      ],
      verse: verses.answerable,
      hadith: hadiths.closeFriend,
      heart: [
        goal(
          MODESTY,
          [
            "Kijkt weg van wat niet goed is om te zien.",
            "Looks away from what is not good to see.",
            "يغض بصره عما لا يحل.",
          ],
          ["Bedenk vooraf wat je in plaats daarvan doet.", "Decide beforehand what to do instead.", "بديل جاهز يشغله."],
        ),
      ],
      mind: [
        goal(
          MEDIA,
          [
            "Ruimt de lijst op van wie online gevolgd wordt.",
            "Cleans up the list of whom to follow online.",
            "ينقّي قائمة من يتابعهم.",
          ],
          [
            "Vraag bij elk account: word ik hier beter van?",
            "Ask for each account: does this make me better?",
            "سؤال عند كل حساب: هل يزيدني خيرًا؟",
          ],
        ),
        goal(
          REASONING,
          [
            "Leg uit waarom een regel er is, en luister naar bezwaren.",
            "Explain why a rule exists, and listen to objections.",
            "يشرح الوالد لولده سبب القاعدة ويسمع رأيه.",
          ],
          ["Pas aan wat redelijk is.", "Adjust what is reasonable.", "ويعدّل ما كان رأيه فيه صوابًا."],
        ),
      ],
      limbs: [
        goal(
          SOCIAL,
          [
            "Ontvang de vrienden van uw kind thuis.",
            "Welcome your child's friends at home.",
            "يستقبل الوالدان أصدقاء ولدهما في البيت.",
          ],
          ["Zorg voor eten en laat hun de ruimte.", "Provide food and leave them room.", "طعام جاهز ومساحة لهم."],
        ),
      ],
      activity: {
        title: ["Kaart van vriendschap", "Map of friendship", "خريطة الصحبة"],
        goal: ["Zien wie je verder helpt.", "To see who helps you forward.", "معرفة من يعينك على الخير."],
        steps: [
          "Teken jezelf in het midden en zet vrienden dichterbij naarmate zij goed voor je zijn.",
          "Draw yourself in the middle and place friends closer the better they are for you.",
          "ارسم نفسك في الوسط وقرّب من الأصحاب من ينفعك.",
        ],
        tools: ["Papier en pen; het blijft privé", "Paper and pen; it stays private", "ورقة وقلم، وتبقى خاصة به"],
      },
    },
    {
      theme: ["Vooruitkijken", "Looking ahead", "النظر إلى الغد"],
      why: [
        "Wie weet waarvoor hij leeft, kiest makkelijker een studie, werk en vrienden.",
        "Whoever knows what they live for chooses study, work and friends more easily.",
        "من عرف لماذا يعيش سهل عليه اختيار دراسته وعمله وأصحابه.",
      ],
      verse: verses.lookToTomorrow,
      hadith: hadiths.fourQuestions,
      heart: [
        goal(
          FEELINGS,
          [
            "Kijkt voor het slapen eerlijk terug op de dag.",
            "Looks back honestly on the day before sleep.",
            "يحاسب نفسه قبل النوم.",
          ],
          [
            "Eén ding om dankbaar voor te zijn, één om beter te doen.",
            "One thing to be grateful for, one to do better.",
            "نعمة يشكرها وشيء يحسّنه.",
          ],
        ),
      ],
      mind: [
        goal(
          INTELLECT,
          [
            "Praat met iemand die het gewenste beroep heeft.",
            "Talks to someone who already does the work of their dreams.",
            "يتحدث مع صاحب مهنة يرغب فيها.",
          ],
          [
            "Help bij het vinden, laat uw kind zelf vragen.",
            "Help to find the person, let your child ask.",
            "يُعان على الوصول إليه ويسأل بنفسه.",
          ],
        ),
        goal(
          TIME,
          [
            "Plan samen één gesprek over de toekomst.",
            "Plan one talk about the future together.",
            "يتفق الوالد مع ولده على جلسة عن المستقبل.",
          ],
          ["Vraag meer dan u adviseert.", "Ask more than you advise.", "يسأل أكثر مما ينصح."],
        ),
      ],
      limbs: [
        goal(
          MONEY,
          ["Beheert zelf een maandbedrag.", "Manages a monthly amount alone.", "يدير مبلغًا شهريًا بنفسه."],
          [
            "Telefoon, kleding en giften horen erbij.",
            "Phone, clothes and gifts included.",
            "ويشمل الهاتف والثياب والصدقة.",
          ],
        ),
        goal(
          BEHAVIOUR,
          ["Kookt een maaltijd voor het gezin.", "Cooks a meal for the family.", "يطبخ وجبة لأهله."],
          [
            "Kiezen, inkopen en opruimen horen erbij.",
            "Choosing, shopping and clearing up included.",
            "يختار ويشتري وينظف.",
          ],
        ),
      ],
      activity: {
        title: ["Brief aan jezelf over vijf jaar", "Letter to yourself in five years", "رسالة إلى نفسك بعد خمس سنين"],
        goal: ["Opschrijven wie je wilt worden.", "To write down who you want to become.", "أن يكتب من يريد أن يكون."],
        steps: [
          "Schrijf over je gebed, je mensen en je werk, en plak hem dicht.",
          "Write about your prayer, your people and your work, and seal it.",
          "اكتب عن صلاتك وأهلك وعملك ثم أغلقها.",
        ],
        tools: ["Papier en een envelop", "Paper and an envelope", "ورق وظرف"],
      },
    },
  ],
};
