import type { Language } from "@/lib/i18n/tx";

type Answer = { words: RegExp; nl: string; en: string; ar: string };

/** The first whose words stand in the question answers it; the last one fits any question. */
const ANSWERS: Answer[] = [
  {
    words: /bid|gebed|salaat|salah|pray|صلا|أصلي/i,
    nl: "Mooi dat je over je gebed nadenkt. Begin met het gebed dat je het makkelijkst op tijd bidt, en houd dat een week vol. Lukt het een keer niet, bid dan zodra je eraan denkt en ga gewoon door. Vraag je ouders of jullie er een samen kunnen bidden.",
    en: "It is good that you think about your prayer. Start with the prayer that is easiest for you to pray on time, and keep that up for a week. If you miss it once, pray as soon as you remember and simply go on. Ask your parents whether you can pray one of them together.",
    ar: "جميل أنك تفكر في صلاتك. ابدأ بالصلاة التي يسهل عليك أداؤها في وقتها وحافظ عليها أسبوعًا. وإن فاتتك مرة فصلّها حين تذكرها وواصل. واسأل والديك أن تصلوا إحدى الصلوات معًا.",
  },
  {
    words: /school|huiswerk|toets|leren|homework|exam|study|مدرس|واجب|امتحان|دراس/i,
    nl: "Leren gaat beter in kleine stukjes. Leg je telefoon in een andere kamer, werk twintig minuten en neem dan even pauze. Schrijf op wat je niet begrijpt en vraag het morgen aan je leraar. Dat is niet dom, dat is slim.",
    en: "Learning goes better in small pieces. Put your phone in another room, work for twenty minutes and then take a short break. Write down what you don't understand and ask your teacher tomorrow. That isn't stupid, it is clever.",
    ar: "التعلم أسهل على دفعات صغيرة. ضع هاتفك في غرفة أخرى واعمل عشرين دقيقة ثم استرح قليلًا. واكتب ما لم تفهمه واسأل عنه معلمك غدًا، فالسؤال علامة ذكاء.",
  },
  {
    words: /verdriet|bang|boos|ruzie|pest|alleen|sad|afraid|angry|fight|bully|lonely|حزين|خائف|غاضب|شجار|تنمر|وحيد/i,
    nl: "Wat vervelend dat je je zo voelt. Je hoeft dit niet alleen op te lossen. Vertel vandaag aan je vader of moeder wat er is gebeurd, ook als je niet goed weet hoe je moet beginnen. Je mag ook zeggen: ik vind dit moeilijk om te vertellen.",
    en: "I am sorry that you feel like this. You don't have to solve it alone. Tell your father or mother today what happened, even if you don't quite know how to begin. You may also say: this is hard for me to tell.",
    ar: "يؤسفني أنك تشعر هكذا. لست مضطرًا إلى حل هذا وحدك. أخبر والدك أو والدتك اليوم بما حدث، حتى إن لم تعرف كيف تبدأ. ويمكنك أن تقول: يصعب عليّ أن أحكي هذا.",
  },
  {
    words: /./s,
    nl: "Goede vraag. Schrijf eerst voor jezelf op wat je er al van weet. Bespreek het daarna met je ouders of je leraar: zij kennen jou en kunnen er verder met je over praten.",
    en: "Good question. First write down for yourself what you already know about it. Then discuss it with your parents or your teacher: they know you and can talk about it with you further.",
    ar: "سؤال جيد. اكتب أولًا ما تعرفه عنه، ثم ناقشه مع والديك أو معلمك، فهم يعرفونك ويمكنهم أن يتحدثوا معك فيه أكثر.",
  },
];

export const answerFor = (question: string, language: Language) =>
  (ANSWERS.find(({ words }) => words.test(question)) ?? ANSWERS[ANSWERS.length - 1])[language];
