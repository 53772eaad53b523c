import type { Language } from "@/lib/i18n/tx";

/** What the advisor says about any child. */
type Texts = { questions: string[]; cause: string; plan: string };

export const TREATMENT: Record<Language, Texts> = {
  nl: {
    questions: [
      "Sinds wanneer merkt u dit, en hoe vaak gebeurt het?",
      "Wat gebeurt er meestal vlak daarvoor?",
      "Wat doet u op dat moment, en hoe reageert uw kind daarop?",
    ],
    cause: "Uw kind krijgt vooral aandacht als het misgaat, en weet niet goed wat u dan wél verwacht.",
    plan: `## Wat er speelt
Uw kind zoekt aandacht en houvast. Die komen nu vooral als het misgaat. Daarom begint dit plan bij wat goed gaat.

## Taken van de ouders
- Kies samen één afspraak en leg in één zin uit waarom die er is.
- Noem elke dag iets wat uw kind goed deed, op het moment zelf.
- Spreek uw kind rustig en van dichtbij aan, zonder anderen erbij.
- Doe elke avond samen een korte duaa voor uw kinderen.

## Taken van het kind
- Zeg de afspraak in je eigen woorden na.
- Kies zelf hoe je het goedmaakt als het toch misgaat.
- Vertel voor het slapen wat vandaag goed ging.

## Na een week
- Bespreek samen wat hielp, en pas zo nodig één ding aan.`,
  },
  en: {
    questions: [
      "Since when have you noticed this, and how often does it happen?",
      "What usually happens just before it?",
      "What do you do at that moment, and how does your child respond?",
    ],
    cause: "Your child mostly gets attention when things go wrong, and isn't sure what you would like to see instead.",
    plan: `## What is going on
Your child is looking for attention and something to hold on to. Both now come mostly when things go wrong. That is why this plan begins with what goes well.

## Parent tasks
- Choose one agreement together, and explain in one sentence why it is there.
- Name something your child did well every day, right when it happens.
- Speak to your child calmly and from close by, without others around.
- Make a short duaa for your children together every evening.

## Child tasks
- Repeat the agreement in your own words.
- Choose how to make up for it when things go wrong after all.
- Tell before sleeping what went well today.

## After a week
- Talk about what helped, and change one thing if needed.`,
  },
  ar: {
    questions: [
      "منذ متى تلاحظ هذا، وكم مرة يحدث؟",
      "ماذا يحدث عادةً قبل ذلك مباشرة؟",
      "ماذا تفعل في تلك اللحظة، وكيف يستجيب طفلك؟",
    ],
    cause: "ينال طفلك الاهتمام غالبًا حين يخطئ، ولا يعرف جيدًا ما الذي تنتظره منه بدلًا من ذلك.",
    plan: `## تشخيص المشكلة
يحتاج طفلك إلى الاهتمام وإلى حدود واضحة، وهما يأتيان الآن غالبًا عند الخطأ. لذلك تبدأ هذه الخطة بما يسير على خير.

## مهام الوالدين
- اتفقوا معًا على أمر واحد، واشرحوا سببه في جملة واحدة.
- اذكروا كل يوم شيئًا أحسن طفلكم فعله، في حينه.
- كلّموا طفلكم بهدوء وعن قرب، بعيدًا عن الآخرين.
- ادعوا لأولادكم معًا كل مساء دعاءً قصيرًا.

## مهام الولد
- إعادة الاتفاق بكلماته الخاصة.
- اختيار طريقة لإصلاح الخطأ إن وقع.
- ذكر ما سار على خير اليوم قبل النوم.

## بعد أسبوع
- تحدّثوا معًا عمّا نفع، وغيّروا أمرًا واحدًا إن لزم.`,
  },
};
