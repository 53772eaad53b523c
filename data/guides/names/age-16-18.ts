/*
 * Holds the guide content for ages sixteen to eighteen as one exported constant, with no functions
 * and no logic. Instead of a list of Names it gives one worked case, choosing a course, and then a
 * series of heart stations that each pair an inner state with a Name. Every piece of display text
 * is an nl/en/ar triple, so code that reads it picks one language key at each leaf. The import is
 * type-only and erased on compilation: the annotation checks the shape while building, and at run
 * time the constant is a plain object.
 */
import type { NamesAgeGroup } from "../types";

/**
 * This group fills practicalExample and heartStations and has no names key, while the group for
 * ages three to six does the reverse, so code handling both must cope with either being undefined.
 * Each station carries its Name inside the station text, as in "Reliance (tawakkul), with
 * al-Wakeel"; a Name can't be looked up by field here. Evidence is a bare quotation without
 * chapter or verse. Keep the three languages in step when editing, and use curly quotes inside the
 * text, since a straight double quote would end the string. The object isn't frozen, so a change
 * made by one importer reaches the others.
 */
export const NAMES_AGE_16_18: NamesAgeGroup = {
  id: "age_16_18",
  title: { nl: "Jongeren (16-18 jaar)", en: "Young people (16-18 years)", ar: "الشباب (١٦-١٨ سنة)" },
  description: {
    nl: "De Namen zijn bekend; nu worden ze een manier van leven. Bij elke Naam hoort een plek in het hart.",
    en: "The Names are known; now they become a way of living. With each Name belongs a place in the heart.",
    ar: "صارت الأسماء معروفة، والآن تصير طريقة حياة. فمع كلّ اسم منزلة في القلب.",
  },
  practicalExample: {
    name: {
      nl: "al-Wakiel en de studiekeuze",
      en: "al-Wakeel and choosing a course",
      ar: "اسم الوكيل واختيار الدراسة",
    },
    ageSpecific: {
      tasfiya: [
        {
          nl: "Leg de wensen van de familie even opzij en vraag wat uw kind zelf hoopt.",
          en: "Put the family's wishes aside for a while and ask what your child hopes for.",
          ar: "ضعوا رغبات العائلة جانبًا قليلًا، واسألوه عمّا يرجوه هو.",
        },
        {
          nl: "Haal de gedachte weg dat één keuze het hele leven beslist. Allaah opent meer dan één deur.",
          en: "Clear away the idea that one choice decides a whole life. Allaah opens more than one door.",
          ar: "أزيلوا فكرة أنّ اختيارًا واحدًا يحسم الحياة كلّها، فالله يفتح أكثر من باب.",
        },
      ],
      tarbiya: [
        {
          nl: "Doe het werk: open dagen, een gesprek met iemand uit het vak, een dag meelopen.",
          en: "Do the work: open days, a talk with someone in the field, a day alongside them.",
          ar: "ابذلوا السبب: زيارة للجامعة، وحديث مع صاحب مهنة، ويوم في عمله.",
        },
        {
          nl: "Bid istikhaarah, kies een datum om te beslissen, en houd u daaraan.",
          en: "Pray istikhaarah, set a date for the decision, and keep to it.",
          ar: "صلّوا الاستخارة، وحدّدوا يومًا للقرار، والتزموا به.",
        },
        {
          nl: "Zeg daarna samen: hasboenallaahoe wa ni3mal wakiel. En begin er niet elke avond opnieuw over.",
          en: "Then say together: hasbunallaahu wa ni'mal wakeel. And don't reopen the question every evening.",
          ar: "ثم قولوا معًا: حسبنا الله ونعم الوكيل. ولا تعيدوا فتح الموضوع كلّ مساء.",
        },
      ],
    },
  },
  heartStations: [
    {
      station: {
        nl: "Vertrouwen (tawakkoel), bij al-Wakiel",
        en: "Reliance (tawakkul), with al-Wakeel",
        ar: "التوكّل، مع اسم الوكيل",
      },
      meaning: {
        nl: "Werken met je handen, en met je hart op Allaah steunen.",
        en: "Working with your hands while your heart leans on Allaah.",
        ar: "أن تعمل اليد ويعتمد القلب على الله.",
      },
      description: {
        nl: "Voor examens, sollicitaties en alles wat een jongere niet in de hand heeft.",
        en: "For exams, job interviews and all that a young person can't control.",
        ar: "للامتحانات ومقابلات العمل وكلّ ما ليس بيد الشابّ.",
      },
      method: {
        nl: "Maak bij elke zorg twee lijstjes: wat kan ik doen, en wat is aan Allaah? Werk het eerste af en noem het tweede in soedjoed. Vraag een week later niet “is het gelukt?”, maar “heb je het los kunnen laten?”",
        en: "With every worry make two lists: what can I do, and what is up to Allaah? Work through the first, and name the second in sujood. A week later don't ask “did it work out?”, but “could you let go of it?”",
        ar: "اكتبوا عند كلّ همّ قائمتين: ما أستطيع فعله، وما هو إلى الله. أنجزوا الأولى، واذكروا الثانية في السجود. ثم لا تسألوه بعد أسبوع: هل نجح الأمر؟ بل: هل ارتاح قلبك منه؟",
      },
      evidence: {
        nl: "Wie op Allaah vertrouwt, heeft aan Hem genoeg.",
        en: "Whoever relies on Allaah, He is enough for them.",
        ar: "وَمَن يَتَوَكَّلۡ عَلَى ٱللَّهِ فَهُوَ حَسۡبُهُۥٓ",
      },
    },
    {
      station: {
        nl: "Liefde (mahabbah), bij al-Wadoed",
        en: "Love (mahabbah), with al-Wadood",
        ar: "المحبة، مع اسم الودود",
      },
      meaning: {
        nl: "Gehoorzamen omdat je van Iemand houdt, en niet omdat het moet van thuis.",
        en: "Obeying out of love, and not because home demands it.",
        ar: "أن يطيع الله لأنه يحبّه، لا لأنّ أهله يطلبون ذلك.",
      },
      description: {
        nl: "Voor de tijd waarin ouders niet meer meekijken en het geloof van hemzelf of haarzelf moet zijn.",
        en: "For the time when parents no longer look on and faith has to be one's own.",
        ar: "لزمن لا يراه فيه والداه، ويصير فيه الإيمان إيمانه هو.",
      },
      method: {
        nl: "Vertel waarom u zelf bent blijven bidden, in gewone woorden en met de moeilijke jaren erbij. Lees samen over het leven van de Profeet ﷺ als over iemand die u graag gekend had. Liefde laat zich niet overhoren.",
        en: "Tell why you yourself kept on praying, in plain words and with the hard years included. Read about the life of the Prophet ﷺ together, as about someone you would love to have known. Love can't be tested like homework.",
        ar: "احكوا له لماذا بقيتم تصلّون، بكلمات بسيطة ومع ذكر السنوات الصعبة. واقرؤوا معًا سيرة النبي ﷺ كمن يقرأ عن حبيب يتمنّى لقاءه. فالمحبة لا تُمتحن كالدروس.",
      },
      evidence: {
        nl: "Zeg: “Als jullie van Allaah houden, volg mij dan, en Allaah zal van jullie houden.”",
        en: "Say: “If you love Allaah, follow me, and Allaah will love you.”",
        ar: "قُلۡ إِن كُنتُمۡ تُحِبُّونَ ٱللَّهَ فَٱتَّبِعُونِي يُحۡبِبۡكُمُ ٱللَّهُ",
      },
    },
    {
      station: {
        nl: "Hoop en vrees (radjaa en khawf), bij al-Ghafoer",
        en: "Hope and fear (rajaa and khawf), with al-Ghafoor",
        ar: "الرجاء والخوف، مع اسم الغفور",
      },
      meaning: {
        nl: "Twee vleugels: de ene houdt je van de grond, de andere op koers.",
        en: "Two wings: one keeps you off the ground, the other on course.",
        ar: "جناحان: أحدهما يرفعك، والآخر يحفظ وجهتك.",
      },
      description: {
        nl: "Voor wie na een fout denkt dat het nu niet meer uitmaakt, of juist dat er nooit iets aan de hand is.",
        en: "For those who think after a mistake that it no longer matters, or that nothing is ever the matter.",
        ar: "لمن يظنّ بعد الخطأ أنه لا فائدة، أو يظنّ أنه لا بأس بشيء.",
      },
      method: {
        nl: "Kijk eerst welke vleugel hangt. Is uw kind somber over zichzelf, praat dan alleen over vergeving. Haalt het overal de schouders over op, vraag dan rustig: “Waar wil je over tien jaar blij mee zijn?” Bang maken helpt bij geen van beide.",
        en: "First see which wing is drooping. If your child is gloomy about themselves, speak only of forgiveness. If everything gets a shrug, ask calmly: “What will you be glad of in ten years?” Frightening helps with neither.",
        ar: "انظروا أوّلًا أيّ الجناحين ضعف. فإن كان يائسًا من نفسه فلا تحدّثوه إلا عن المغفرة. وإن كان لا يبالي فاسألوه بهدوء: بماذا تحبّ أن تفرح بعد عشر سنوات؟ والتخويف لا ينفع في الحالين.",
      },
      evidence: {
        nl: "Hij is het Die het berouw van Zijn dienaren aanneemt en slechte daden kwijtscheldt.",
        en: "He is the One Who accepts repentance from His servants and pardons bad deeds.",
        ar: "وَهُوَ ٱلَّذِي يَقۡبَلُ ٱلتَّوۡبَةَ عَنۡ عِبَادِهِۦ وَيَعۡفُواْ عَنِ ٱلسَّيِّـَٔاتِ",
      },
    },
    {
      station: {
        nl: "Waakzaamheid (moeraaqabah), bij ar-Raqieb",
        en: "Watchfulness (muraaqabah), with ar-Raqeeb",
        ar: "المراقبة، مع اسم الرقيب",
      },
      meaning: {
        nl: "Dezelfde zijn in een volle moskee en achter een gesloten deur.",
        en: "Being the same in a full mosque and behind a closed door.",
        ar: "أن يكون في خلوته كما هو بين الناس.",
      },
      description: {
        nl: "Voor een kamer met een slot, een eigen laptop en vrienden die u niet kent.",
        en: "For a room with a lock, a laptop of one's own and friends you don't know.",
        ar: "لغرفة لها قفل، وحاسوب خاصّ، وأصحاب لا تعرفونهم.",
      },
      method: {
        nl: "Draag de controle stap voor stap over. Zeg: “Vanaf nu kijk ik niet meer in je telefoon. Wil je het zelf anders, dan help ik.” Jongeren die dat vragen, hebben vaak iets aan een maatje dat elke week één eerlijke vraag stelt.",
        en: "Hand over control step by step. Say: “From now on I no longer look in your phone. If you want things to change, I'll help.” Young people who ask for that are often helped by a friend who puts one honest question each week.",
        ar: "سلّموه الرقابة خطوة خطوة. قولوا: لن أنظر في هاتفك بعد اليوم، وإن أردت أن تغيّر شيئًا أعنتك. ومن طلب العون ينفعه غالبًا صديق صالح يسأله كلّ أسبوع سؤالًا واحدًا صادقًا.",
      },
      evidence: {
        nl: "Hij is met jullie, waar jullie ook zijn. En Allaah ziet wat jullie doen.",
        en: "He is with you wherever you are. And Allaah sees what you do.",
        ar: "وَهُوَ مَعَكُمۡ أَيۡنَ مَا كُنتُمۡۚ وَٱللَّهُ بِمَا تَعۡمَلُونَ بَصِيرࣱ",
      },
    },
    {
      station: {
        nl: "Tevredenheid (ridaa), bij al-Hakiem",
        en: "Contentment (ridaa), with al-Hakeem",
        ar: "الرضا، مع اسم الحكيم",
      },
      meaning: {
        nl: "Vrede met het pad dat je kreeg, ook als je een ander pad had getekend.",
        en: "Peace with the path you were given, though you had drawn another.",
        ar: "أن يسكن القلب إلى ما قدّره الله، وإن كان قد رسم غيره.",
      },
      description: {
        nl: "Voor een afwijzing, een ziekte, een vriendschap die eindigt.",
        en: "For a rejection, an illness, a friendship that ends.",
        ar: "عند الرفض والمرض وانتهاء صداقة.",
      },
      method: {
        nl: "Geef verdriet eerst zijn tijd; ook de Profeet ﷺ huilde toen zijn zoontje stierf (Sahih al-Bukhari). Vraag daarna: “Wat is er wél gebleven?” Tevreden zijn betekent niet dat je niets meer verandert, wel dat je er niet meer tegen vecht dat het gebeurd is.",
        en: "First give grief its time; the Prophet ﷺ too wept when his little son died (Sahih al-Bukhari). Then ask: “What is still there?” Contentment doesn't mean that you change nothing more, but that you stop fighting the fact that it happened.",
        ar: "أعطوا الحزن وقته أوّلًا، فقد بكى النبي ﷺ حين مات ابنه إبراهيم (صحيح البخاري). ثم اسألوه: ماذا بقي لك؟ وليس الرضا أن تترك السعي، بل أن تكفّ عن محاربة ما قد وقع.",
      },
      evidence: {
        nl: "Als iemand in Allaah gelooft, leidt Hij zijn hart.",
        en: "Whoever believes in Allaah, He guides their heart.",
        ar: "وَمَن يُؤۡمِنۢ بِٱللَّهِ يَهۡدِ قَلۡبَهُۥ",
      },
    },
    {
      station: {
        nl: "Goeddoen (ihsaan), bij al-Barr",
        en: "Doing good (ihsaan), with al-Barr",
        ar: "الإحسان إلى الناس، مع اسم البرّ",
      },
      meaning: {
        nl: "Van wat je kreeg iets maken voor een ander.",
        en: "Turning what you were given into something for others.",
        ar: "أن يجعل ممّا أعطاه الله نفعًا لغيره.",
      },
      description: {
        nl: "Voor jongeren met kracht, tijd en verontwaardiging over de wereld.",
        en: "For young people with strength, time and outrage at the world.",
        ar: "لشباب عندهم قوّة ووقت وغضب ممّا في العالم من ظلم.",
      },
      method: {
        nl: "Zoek één vaste taak buiten het gezin: bijles geven, boodschappen voor een buurman, helpen in de moskee of bij de voedselbank. Een uur per week is genoeg. Wie zelf nodig is, raakt minder snel de weg kwijt.",
        en: "Find one fixed task outside the family: tutoring, shopping for a neighbour, helping at the mosque or the food bank. An hour a week is enough. Whoever is needed doesn't lose the way so quickly.",
        ar: "ابحثوا له عن عمل ثابت خارج الأسرة: تدريس طفل، أو التسوّق لجار كبير، أو المساعدة في المسجد أو في جمعيّة خيريّة. وتكفي ساعة في الأسبوع. فمن احتاج إليه الناس قلّ ضياعه.",
      },
      evidence: {
        nl: "Doe goed, zoals Allaah goed voor jou is geweest.",
        en: "Do good, as Allaah has been good to you.",
        ar: "وَأَحۡسِن كَمَآ أَحۡسَنَ ٱللَّهُ إِلَيۡكَ",
      },
    },
  ],
};
