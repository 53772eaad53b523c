/*
 * Holds what a child's chat advisor can say: an opening greeting, the keywords that tie a message
 * to a topic, and the replies per topic. A message leads to a topic through ADVISOR_KEYWORDS, and
 * that topic is the key into RESPONSES, where `default` stands ready for a message without a
 * keyword. Each text is written in the order Dutch, English, Arabic, so a language is picked by
 * position: 0, 1 or 2. The keywords are instead filed under `nl`, `en` and `ar`, so code that uses
 * both tables needs the language in both forms.
 */
import type { Language, Texts } from "@/lib/i18n/tx";

/**
 * Joins the keywords to the replies. A new topic is a type error until RESPONSES has a list for
 * it, but ADVISOR_KEYWORDS is an array, so a topic left out there still compiles and no keyword
 * leads to it. `default` stays outside the union, which keeps it from being given keywords. The
 * order of the array decides between topics: "Mijn telefoon brengt mij tot zonde" holds both
 * "telefoon" and "zonde", and gets an `emergency` reply because that row comes before `phone`.
 * Keywords are written in lower case, so a case-sensitive search finds "haram" but not "Haram".
 */
type Topic = "emergency" | "phone" | "friends" | "prayer";

/**
 * One greeting for each way of opening the conversation, and the record type demands both. The key
 * `emergency` is spelled like the topic but isn't tied to it by a type, so renaming one leaves the
 * other as it was. A greeting is a single text and takes one index: `ADVISOR_GREETINGS.normal[1]`
 * is the English one. A reply takes two, first which reply and then which language:
 * `RESPONSES.phone[2][0]` is the third phone reply in Dutch. Keep the three languages of a text in
 * step, since nothing compares their meaning.
 */
export const ADVISOR_GREETINGS: Record<"normal" | "emergency", Texts> = {
  normal: [
    "Assalaamu 'alaykum! Ik ben je adviseur. Je kunt me alles vragen. Hoe kan ik je vandaag helpen?",
    "Assalaamu 'alaykum! I'm your advisor. You can ask me anything. How can I help you today?",
    "السلام عليكم! أنا مستشارك. يمكنك أن تسألني عن أي شيء. كيف أساعدك اليوم؟",
  ],
  emergency: [
    "A'oedhu billaahi min ash-shaytaan ir-rajiem. Maak je geen zorgen, je bent veilig. De deur van tawbah staat altijd open. Hoe kan ik je helpen?",
    "A'oodhu billaahi min ash-shaytaan ir-rajeem. Don't worry, you're safe. The door of tawbah is always open. How can I help you?",
    "أعوذ بالله من الشيطان الرجيم. لا تقلق، أنت في مكان آمن. باب التوبة مفتوح دائماً. كيف يمكنني مساعدتك؟",
  ],
};

/** Looked for anywhere in a message, in this order: the first topic that has one answers. */
export const ADVISOR_KEYWORDS: [Topic, Record<Language, string[]>][] = [
  [
    "emergency",
    {
      nl: ["fitnah", "zonde", "haraam", "fout"],
      en: ["fitnah", "sin", "haram", "mistake"],
      ar: ["فتنة", "ذنب", "حرام", "أخطأت"],
    },
  ],
  [
    "phone",
    {
      nl: ["telefoon", "scherm", "app"],
      en: ["phone", "screen", "app"],
      ar: ["هاتف", "جوال", "شاشة", "تطبيق"],
    },
  ],
  ["friends", { nl: ["vriend", "gezelschap"], en: ["friend", "companion"], ar: ["صديق", "أصحاب", "رفقة", "صحبة"] }],
  ["prayer", { nl: ["gebed", "salaat", "bidden"], en: ["prayer", "salah", "pray"], ar: ["صلاة", "صلا", "أصلي"] }],
];

/**
 * The hadith: Sahih Muslim, Remembrance (the path of knowledge); at-Tirmidhi and Ibn Majah, with a strong chain by
 * Bulugh al-Maram (every child of Aadam errs); Abu Dawud and at-Tirmidhi, sound by Riyad as-Salihin (the friend);
 * at-Tirmidhi, sound (the pillar); al-Bukhari and Muslim (a forgotten prayer).
 */
export const RESPONSES: Record<Topic | "default", Texts[]> = {
  default: [
    [
      "Goed dat je het vraagt! De Profeet ﷺ zei: “Wie een weg inslaat om kennis te zoeken, voor hem maakt Allaah daarmee een weg naar het Paradijs makkelijk.”",
      "Well done for asking! The Prophet ﷺ said: “Whoever takes a path in search of knowledge, Allaah makes a path to Paradise easy for them by it.”",
      "أحسنت بسؤالك! قال النبي ﷺ: «مَنْ سَلَكَ طَرِيقًا يَلْتَمِسُ فِيهِ عِلْمًا سَهَّلَ اللَّهُ لَهُ بِهِ طَرِيقًا إِلَى الْجَنَّةِ».",
    ],
    [
      "Vergeet niet dat Allaah van je houdt en het goede voor je wil. Vraag Hem om hulp, gewoon in je eigen woorden.",
      "Don't forget that Allaah loves you and wants good for you. Ask Him for help, simply in your own words.",
      "لا تنسَ أن الله يحبك ويريد لك الخير. فاسأله العون بكلماتك أنت.",
    ],
    [
      "Vertel me er gerust meer over. En praat er vandaag ook over met je vader of moeder: zij kennen je het best.",
      "Feel free to tell me more about it. And talk about it with your father or mother today as well: they know you best.",
      "حدثني أكثر إن أردت. وتحدث اليوم أيضًا مع والدك أو والدتك، فهما أعرف الناس بك.",
    ],
  ],
  emergency: [
    [
      "De deur van tawbah staat open. Allaah zegt: “Wanhoop niet aan de barmhartigheid van Allaah.” (az-Zoemar: 53)",
      "The door of tawbah is open. Allaah says: “Do not despair of the mercy of Allaah.” (az-Zumar: 53)",
      "باب التوبة مفتوح. قال الله تعالى: ﴿لَا تَقۡنَطُواْ مِن رَّحۡمَةِ ٱللَّهِ﴾ [الزمر: ٥٣]",
    ],
    [
      "Begin met één stap: doe wudoo, bid twee raka'aat en vraag Allaah oprecht om vergeving. Vertel het daarna aan iemand die je vertrouwt.",
      "Begin with one step: make wudoo, pray two raka'aat and sincerely ask Allaah for forgiveness. Then tell somebody you trust.",
      "ابدأ بخطوة واحدة: توضأ وصلِّ ركعتين واستغفر الله بصدق. ثم أخبر شخصًا تثق به.",
    ],
    [
      "Geef nooit de moed op. De Profeet ﷺ zei: “Alle kinderen van Aadam maken fouten, en de besten van hen zijn zij die berouw tonen.”",
      "Never lose hope. The Prophet ﷺ said: “All children of Aadam make mistakes, and the best of them are those who repent.”",
      "لا تيأس أبدًا. قال النبي ﷺ: «كُلُّ بَنِي آدَمَ خَطَّاءٌ، وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ».",
    ],
  ],
  phone: [
    [
      "Je telefoon is gereedschap. Hij kan een zegen zijn of een last: dat hangt af van wat jij ermee doet.",
      "Your phone is a tool. It can be a blessing or a burden: that depends on what you do with it.",
      "هاتفك أداة، قد يكون نعمة وقد يكون نقمة، وذلك بحسب ما تصنع به.",
    ],
    [
      "Spreek met jezelf een tijd af, en open eerst een Qur'aan-app voordat je iets anders opent.",
      "Agree on a time limit with yourself, and open a Qur'aan app before you open anything else.",
      "ضع لنفسك وقتًا محددًا، وافتح تطبيق القرآن قبل أي تطبيق آخر.",
    ],
    [
      "Zit je er lang op? Leg hem weg en doe iets waar je blij van wordt: sporten, lezen of iemand helpen.",
      "Have you been on it for long? Put it away and do something that makes you happy: sports, reading or helping somebody.",
      "هل أطلت الجلوس معه؟ ضعه جانبًا وافعل شيئًا نافعًا يسعدك: رياضة أو قراءة أو مساعدة أحد.",
    ],
  ],
  friends: [
    [
      "De Profeet ﷺ zei: “Een mens volgt de godsdienst van zijn beste vriend, dus laat ieder van jullie kijken wie hij tot vriend neemt.”",
      "The Prophet ﷺ said: “A person follows the religion of their close friend, so let each of you look at whom they befriend.”",
      "قال النبي ﷺ: «الرَّجُلُ عَلَى دِينِ خَلِيلِهِ، فَلْيَنْظُرْ أَحَدُكُمْ مَنْ يُخَالِلُ».",
    ],
    [
      "Een goede vriend maakt het makkelijker om Allaah te gehoorzamen. Kijk eens bij wie jij een beter mens wordt.",
      "A good friend makes it easier to obey Allaah. See with whom you become a better person.",
      "الصديق الصالح يعينك على طاعة الله. فانظر مع من تصير أفضل.",
    ],
    [
      "Doet een vriend iets verkeerds? Zeg het vriendelijk, als jullie alleen zijn. Luistert hij niet, houd dan wat afstand.",
      "Is a friend doing something wrong? Say it kindly, when you are alone. If they don't listen, keep some distance.",
      "إن أخطأ صديقك فانصحه بلطف وأنتما وحدكما. فإن لم يستمع فابتعد عنه قليلًا.",
    ],
  ],
  prayer: [
    [
      "De Profeet ﷺ zei dat de islam het hoofd van de zaak is “en haar pilaar het gebed”. Wie bidt, staat stevig.",
      "The Prophet ﷺ said that Islam is the head of the matter “and its pillar is the prayer”. Whoever prays stands firm.",
      "قال النبي ﷺ: «رَأْسُ الأَمْرِ الإِسْلاَمُ وَعَمُودُهُ الصَّلاَةُ». فمن صلى ثبت.",
    ],
    [
      "Bid aan het begin van de tijd, op een rustige plek. Leg je telefoon zolang in een andere kamer.",
      "Pray at the beginning of the time, in a quiet place. Leave your phone in another room meanwhile.",
      "صلِّ في أول الوقت وفي مكان هادئ، واترك هاتفك في غرفة أخرى.",
    ],
    [
      "Een gebed gemist? Haal het meteen in en vraag Allaah om vergeving. Daarna begin je weer gewoon opnieuw.",
      "Did you miss a prayer? Make it up at once and ask Allaah for forgiveness. Then simply start again.",
      "فاتتك صلاة؟ اقضها فورًا واستغفر الله، ثم ابدأ من جديد.",
    ],
  ],
};
