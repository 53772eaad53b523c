import type { Language } from "@/lib/i18n/tx";

type Answer = Record<Language, string>;

/** Numbered steps, which the app shows as a plan to tick off. */
const PLAN_FOR_A_CHILD: Answer = {
  nl: `Een rustige avond begint al voor het eten. Kies voor deze week een paar stappen die u zeker volhoudt.

**Week 1:**
1. Spreek samen één vaste bedtijd af en schrijf die op.
2. Zet een half uur van tevoren alle schermen uit.
3. Doe elke avond hetzelfde, in dezelfde volgorde: tanden, wudoo, verhaal.
4. Lees samen de adhkaar voor het slapen.

**Week 2:**
1. Laat uw kind zelf zeggen welke stap er nu komt.
2. Benoem elke ochtend één ding dat de avond ervoor goed ging.`,
  en: `A calm evening starts before dinner. Choose a few steps for this week that you are sure to keep up.

**Week 1:**
1. Agree on one fixed bedtime together, and write it down.
2. Switch off all screens half an hour beforehand.
3. Do the same things every evening, in the same order: teeth, wudoo, story.
4. Read the adhkaar before sleeping together.

**Week 2:**
1. Let your child say which step comes next.
2. Name one thing each morning that went well the evening before.`,
  ar: `يبدأ المساء الهادئ قبل العشاء. اختر لهذا الأسبوع خطوات قليلة تستطيع أن تداوم عليها.

## الأسبوع 1
1. اتفقوا معًا على موعد ثابت للنوم واكتبوه.
2. أغلقوا الشاشات كلها قبل النوم بنصف ساعة.
3. كرّروا كل مساء الأمور نفسها بالترتيب نفسه: الأسنان ثم الوضوء ثم القصة.
4. اقرؤوا أذكار النوم معًا.

## الأسبوع 2
1. اطلب من طفلك أن يقول ما الخطوة التالية.
2. اذكر كل صباح أمرًا واحدًا أحسن فيه في المساء السابق.`,
};

const PLAN_FOR_THE_HOME: Answer = {
  nl: `Wat u thuis wilt veranderen, begint klein en bij uzelf.

**Week 1:**
1. Kies een vast moment van de dag om zonder telefoon met elkaar te praten.
2. Zeg elke dag één ding waar u de ander dankbaar voor bent.
3. Bid zo vaak u kunt samen in huis.

**Week 2:**
1. Bespreek samen wat hielp, en laat de rest los.
2. Spreek één ding af dat u voortaan anders doet.`,
  en: `What you want to change at home starts small, and with yourself.

**Week 1:**
1. Choose a fixed moment of the day to talk without phones.
2. Say one thing each day that you are grateful to the other for.
3. Pray together at home as often as you can.

**Week 2:**
1. Talk about what helped, and let go of the rest.
2. Agree on one thing that you will do differently from now on.`,
  ar: `ما تريد تغييره في البيت يبدأ صغيرًا، ويبدأ بنفسك.

## الأسبوع 1
1. اختاروا وقتًا ثابتًا من اليوم للحديث معًا بلا هواتف.
2. اذكر كل يوم أمرًا واحدًا تشكر الآخر عليه.
3. صلّوا معًا في البيت ما استطعتم.

## الأسبوع 2
1. تحدّثوا عمّا نفع، ودعوا ما سواه.
2. اتفقوا على أمر واحد تفعلونه من الآن بطريقة أخرى.`,
};

/** Without any number, so no plan. */
const REPLY: Answer = {
  nl: `Goed dat u hierover nadenkt. Eén gesprek verandert niet alles, maar wel de toon in huis.

Wat vaak helpt:
- Vertel eerst wat u ziet, zonder te oordelen.
- Vraag wat er nodig is, en wacht het antwoord af.
- Leg kort uit waarom deze afspraak er is.

In shaa' Allaah wordt het met geduld elke dag makkelijker.`,
  en: `It is good that you are thinking about this. One talk doesn't change everything, but it does change the tone at home.

What often helps:
- First say what you see, without judging.
- Ask what is needed, and wait for the answer.
- Explain briefly why this agreement exists.

In shaa' Allaah it gets easier every day with patience.`,
  ar: `من الجيد أنك تفكر في هذا. لا يغيّر حديث واحد كل شيء، لكنه يغيّر جوّ البيت.

مما ينفع كثيرًا:
- قل أولًا ما تراه دون أن تحكم.
- اسأل عمّا يلزم، وانتظر الجواب.
- اشرح باختصار سبب هذا الاتفاق.

وبالصبر يصير الأمر أيسر كل يوم إن شاء الله.`,
};

export const ANSWERS = { PLAN_FOR_A_CHILD, PLAN_FOR_THE_HOME, REPLY };

/** First a plan, then a reply, then one in letters that the app has to translate, and so on. */
export function answerTo(question: number, language: Language, consultationType: string): string {
  if (question % 3 === 1) {
    return (consultationType === "child" ? PLAN_FOR_A_CHILD : PLAN_FOR_THE_HOME)[language];
  }
  if (question % 3 === 2) return REPLY[language];
  return REPLY[language === "ar" ? "nl" : "ar"];
}
