/*
 * Builds one age group's parenting guide as a single exported constant, with its reader-facing
 * text in Dutch, English and Arabic side by side. The object literal is evaluated once, when the
 * module is first loaded, so the composeTrait and inQuran calls run at import time and an
 * exception in one of them would make the import fail. Two shared label objects split the age
 * range into sub-phases, and the traits point at them instead of repeating the text. Traits pass
 * through composeTrait, while the heart actions are plain literals whose source entries come from
 * inQuran. Importers then read the finished object; no function is exported to rebuild it.
 */
import { composeTrait, inQuran } from "../compose";
import type { FitrahAgeGroup } from "../types";

/**
 * Sub-phase label for the lower end of the range, passed as sub_phase to the first two traits,
 * prayer and fairness. Both calls receive a reference to this same object, so rewording it here
 * changes the label for both, and code that mutated it through one reference would alter what the
 * other sees. const only prevents reassignment of the name; it does not freeze the three strings.
 * Change the languages together, because each one states the category number and the age in words.
 */
const AT_SEVEN = {
  nl: "Eerste categorie: zeven jaar",
  en: "First category: seven years",
  ar: "الفئة الأولى: سبع سنوات",
};

/**
 * Sub-phase label for the rest of the range, passed to the four traits from telling true from
 * false through to friendship. Together with the label above it covers ages 7 to 9 without
 * overlap: a child of seven falls in the first category, a child of eight or nine in the second.
 * If the boundary moves, both labels have to change in all three languages, and traits may need to
 * switch label. The ages are prose only, so no code here checks that they agree with the group's
 * id or title.
 */
const TO_NINE = {
  nl: "Tweede categorie: acht en negen jaar",
  en: "Second category: eight and nine years",
  ar: "الفئة الثانية: ثماني سنوات وتسع",
};

/**
 * Array order carries meaning: the two AT_SEVEN traits precede the four TO_NINE ones, and the
 * Arabic titles of the fear and boasting entries carry the list letters أ and ب, so they should
 * stay in sequence right after the true-from-false trait. Those two pass no aspects; the other
 * four supply the same eight aspect keys. In heartActions, daleel holds the wording and sources
 * its reference, so edit them as a pair: the patience entry quotes part of a verse and cites
 * 2:153. Translations aren't always literal; the prayer trait's patience aspect quotes its verse
 * only in Arabic.
 */
export const FITRAH_AGE_7_9: FitrahAgeGroup = {
  id: "7-9",
  title: { nl: "Kinderen van 7 tot 9 jaar", en: "Children from 7 to 9 years", ar: "الأولاد من 7 إلى 9 سنوات" },
  subtitle: {
    nl: "Onderscheid maken - De fitrah leert kiezen",
    en: "Telling right from wrong - Fitrah learns to choose",
    ar: "مرحلة التمييز - الفطرة تتعلّم الاختيار",
  },
  description: {
    nl: "Uw kind snapt nu het waarom. Dit zijn de jaren van rustig oefenen: het gebed, de waarheid, een beurt afwachten.",
    en: "Your child now understands the why. These are the years of calm practice: the prayer, the truth, waiting for a turn.",
    ar: "صار طفلكم يفهم السبب. وهذه سنوات التدريب الهادئ: على الصلاة والصدق وانتظار الدور.",
  },
  fitrahTraits: [
    composeTrait({
      trait: { nl: "Klaar voor het gebed", en: "Ready for the prayer", ar: "الاستعداد للصلاة" },
      sub_phase: AT_SEVEN,
      guidance: {
        nl: "Met zeven jaar begint het leren bidden; zo heeft de Profeet ﷺ het ouders opgedragen (Aboe Daawoed). Het is een leertijd van jaren. Begin met één gebed dat altijd samen is, en voeg er pas een toe als dat gewoon geworden is.",
        en: "At seven, learning to pray begins; so the Prophet ﷺ instructed parents (Abu Dawud). It is an apprenticeship of years. Start with one prayer that is always together, and add another only when that one has become normal.",
        ar: "في السابعة يبدأ تعليم الصلاة، كما أوصى النبي ﷺ الوالدين (سنن أبي داود). وهو تدريب يمتدّ سنوات. ابدؤوا بصلاة واحدة تصلّونها معًا دائمًا، ولا تزيدوا عليها حتى تصير عادة.",
      },
      aspects: {
        self_leadership: {
          nl: "Maak samen een kaart met de vijf gebeden en laat uw kind zelf een vinkje zetten. Niet om te controleren, maar zodat het ziet: ik houd mijn eigen afspraak met Allaah bij.",
          en: "Make a card of the five prayers together and let your child tick them off. Not as a check, but so that your child sees: I keep my own appointment with Allaah.",
          ar: "اصنعوا معه بطاقة للصلوات الخمس يضع عليها العلامة بنفسه. وليست للمراقبة، بل ليرى أنه هو من يحفظ موعده مع الله.",
        },
        emotions: {
          nl: "Geen zin hebben mag gezegd worden. “Ik heb soms ook geen zin, en na het gebed ben ik blij dat ik ging.” Dan hoeft uw kind niet te doen alsof.",
          en: "Not feeling like it may be said aloud. “I don't always feel like it either, and afterwards I'm glad I went.” Then your child needn't pretend.",
          ar: "دعوه يقول إنه لا يشعر بالرغبة، وقولوا له: أنا أيضًا أكسل أحيانًا، ثم أفرح بعد الصلاة أنّي قمت. فلا يحتاج عندها إلى التظاهر.",
        },
        sincerity: {
          nl: "Laat uw kind niet bidden om bezoek te laten zien hoe goed het dat kan. Het gebed is van hem en van Allaah.",
          en: "Don't have your child pray to show guests how well they do. The prayer is between your child and Allaah.",
          ar: "لا تطلبوا منه أن يصلّي ليراه الضيوف. فالصلاة بينه وبين الله.",
        },
        love_fear: {
          nl: "Vertel hoe blij de Profeet ﷺ met het gebed was. Dreigen met het Vuur maakt van bidden iets wat je snel achter de rug wilt hebben.",
          en: "Tell how glad the Prophet ﷺ was of the prayer. Threatening with the Fire turns prayer into something to get over with.",
          ar: "حدّثوه كيف كان النبي ﷺ يفرح بالصلاة. أمّا التهديد بالنار فيجعلها شيئًا يريد أن ينتهي منه سريعًا.",
        },
        patience: {
          nl: "Reken op honderden herinneringen, en zeg de laatste net zo vriendelijk als de eerste. Allaah vraagt van ouders zelf ook geduld bij het gebed (Taa-Haa: 132).",
          en: "Expect to give hundreds of reminders, and say the last as kindly as the first. Allaah asks patience of parents too when it comes to the prayer (Taa-Haa: 132).",
          ar: "ستذكّرونه مئات المرّات، فليكن آخرها بلطف أوّلها. فالله يطلب الصبر من الوالدين أيضًا في أمر الصلاة: ﴿وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا﴾ [طه: ١٣٢].",
        },
        advice: {
          nl: "Leer per maand één ding: eerst al-Faatihah, dan de houdingen, dan wat je in soedjoed zegt. Verbeter na het gebed, nooit erdoorheen.",
          en: "Teach one thing a month: first al-Faatihah, then the postures, then what is said in sujood. Correct after the prayer, never during it.",
          ar: "علّموه شيئًا واحدًا في الشهر: الفاتحة ثم هيئات الصلاة ثم ما يقال في السجود. وصحّحوا له بعد الصلاة لا في أثنائها.",
        },
        time_management: {
          nl: "Roep tien minuten van tevoren: “Maak je spel af, straks bidden we.” Wie midden in een spel wordt weggehaald, komt boos op het kleed.",
          en: "Give ten minutes' notice: “Finish your game, we'll pray soon.” A child pulled out of a game arrives angry on the mat.",
          ar: "نبّهوه قبلها بعشر دقائق: أكمل لعبتك، سنصلّي بعد قليل. فمن انتُزع من لعبه جاء إلى السجّادة غاضبًا.",
        },
        knowing_enemies: {
          nl: "De satan zegt: straks. Leer uw kind dat woord herkennen, en antwoord er samen op door op te staan voor wudoo.",
          en: "Satan says: later. Teach your child to recognise that word, and answer it together by getting up for wudoo.",
          ar: "يقول الشيطان: بعد قليل. علّموه أن يعرف هذه الكلمة، وأن يكون جوابكم عليها القيام إلى الوضوء.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "“Dat is niet eerlijk!”", en: "“That's not fair!”", ar: "الإحساس بالعدل" },
      sub_phase: AT_SEVEN,
      guidance: {
        nl: "Uw kind meet alles: het stuk taart, de bedtijd, uw aandacht. Dat is lastig en het is goed, want rechtvaardigheid hoort bij de fitrah. Leg uit dat eerlijk niet altijd gelijk is: ieder krijgt wat hij nodig heeft.",
        en: "Your child measures everything: the slice of cake, bedtime, your attention. It is tiring and it is good, for justice belongs to the fitrah. Explain that fair isn't always the same: everyone gets what they need.",
        ar: "يقيس طفلكم كلّ شيء: قطعة الكعك ووقت النوم واهتمامكم. وهذا متعب لكنه خير، فحبّ العدل من الفطرة. بيّنوا له أنّ العدل ليس التساوي دائمًا، بل أن يأخذ كلّ واحد ما يناسبه.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat degene die snijdt als laatste kiezen. Zo oefent een kind eerlijk te zijn tegenover zichzelf, zonder scheidsrechter.",
          en: "Whoever cuts the cake chooses last. So a child practises being fair from within, without a referee.",
          ar: "من يقسم الكعك يختار آخرًا. فيتعلّم الطفل أن يعدل من نفسه بلا حكم.",
        },
        emotions: {
          nl: "Luister eerst naar het hele verhaal, van allebei. “Jij vond het gemeen” is nog geen gelijk geven, wel serieus nemen.",
          en: "First hear the whole story, from both sides. “That felt mean to you” isn't taking sides; it is taking your child seriously.",
          ar: "اسمعوا القصّة كاملة من الطرفين. وقولكم: شعرت أنّه ظلمك، ليس حكمًا له، لكنه اهتمام به.",
        },
        sincerity: {
          nl: "Had u zelf ongelijk, zeg dat dan: “Ik gaf jou de schuld en dat klopte niet. Vergeef je mij?” Niets leert sneller wat eerlijk is.",
          en: "If you were wrong yourself, say so: “I blamed you and that wasn't right. Will you forgive me?” Nothing teaches fairness faster.",
          ar: "إن أخطأتم في حقّه فقولوا: لُمتك ولم يكن ذلك صوابًا، فهل تسامحني؟ فلا شيء يعلّمه العدل أسرع من هذا.",
        },
        love_fear: {
          nl: "Vertel dat Allaah van rechtvaardige mensen houdt en dat bij Hem niets verloren gaat, ook niet als een scheidsrechter het niet zag.",
          en: "Tell your child that Allaah loves those who are just, and that nothing is lost with Him, even when the referee missed it.",
          ar: "أخبروه أنّ الله يحبّ المقسطين، وأنّ الحقّ لا يضيع عنده وإن لم يره الحكم.",
        },
        patience: {
          nl: "Soms blijft iets oneerlijk. Leer uw kind wat het dan kan doen: het zeggen, hulp vragen, en geduld hebben met wat niet verandert.",
          en: "Sometimes a thing stays unfair. Teach what can be done then: say so, ask for help, and have patience with what won't change.",
          ar: "قد يبقى الأمر غير عادل. علّموه ما يفعل حينها: يقول رأيه، ويطلب المساعدة، ويلزم الصبر على ما لا يتغيّر.",
        },
        advice: {
          nl: "Vergelijk broers en zussen niet met elkaar, ook niet om aan te moedigen. “Kijk eens hoe je zus…” maakt van een zus een tegenstander.",
          en: "Don't compare brothers and sisters, not even to encourage. “Look how your sister...” turns a sister into a rival.",
          ar: "لا تقارنوا بين الإخوة ولو للتشجيع. فقولكم: انظر إلى أختك، يجعل الأخت خصمًا.",
        },
        time_management: {
          nl: "Geef elk kind een vast kwartier per week met u alleen. Wie weet dat zijn tijd komt, hoeft er niet om te vechten.",
          en: "Give each child a fixed quarter of an hour alone with you every week. Whoever knows their time will come needn't fight for it.",
          ar: "اجعلوا لكلّ ولد ربع ساعة في الأسبوع معكم وحده. فمن علم أنّ وقته آت لم يحتج إلى الخصام عليه.",
        },
        knowing_enemies: {
          nl: "De satan maakt van oneerlijk al gauw: dus mag ik het ook. Zeg: “Dat hij vals speelt, moet hij weten. Wat jij doet, kies jij.”",
          en: "Satan soon turns unfair into: so I may do it too. Say: “If he cheats, that's up to him. What you do is up to you.”",
          ar: "يقول الشيطان: ظلموك فاظلم مثلهم. فقولوا له: غشّه عليه، وما تفعله أنت لك.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Weten wat waar is", en: "Knowing true from false", ar: "التمييز بين الصدق والكذب" },
      sub_phase: TO_NINE,
      guidance: {
        nl: "Uw kind weet nu dat een leugen een leugen is, en probeert hem toch. Maak de waarheid makkelijk: vraag niet “heb jij dit gedaan?” als u het al weet. Zeg wat u ziet, en bedank voor elk eerlijk woord voordat u over de rest praat.",
        en: "Your child now knows that a lie is a lie, and tries one anyway. Make truth easy: don't ask “did you do this?” when you already know. Say what you see, and give thanks for every honest word before you talk about the rest.",
        ar: "صار يعرف أنّ الكذب كذب، ومع ذلك يجرّبه. سهّلوا عليه الصدق: لا تسألوه هل فعلت هذا وأنتم تعلمون. قولوا ما ترون، واشكروه على كلّ كلمة صادقة قبل أن تتحدّثوا عن الباقي.",
      },
      aspects: {
        self_leadership: {
          nl: "Geef een tweede kans: “Denk even na en vertel het dan opnieuw.” Zichzelf verbeteren is moediger dan nooit een fout maken.",
          en: "Offer a second chance: “Think for a moment and then tell me again.” Correcting oneself is braver than never being wrong.",
          ar: "أعطوه فرصة ثانية: فكّر قليلًا ثم أخبرني من جديد. فتصحيح النفس أشجع من ألّا تخطئ.",
        },
        emotions: {
          nl: "Blijf rustig bij slecht nieuws. Een kind dat één keer merkt dat de waarheid geschreeuw oplevert, onthoudt dat jaren.",
          en: "Stay calm at bad news. A child who once finds that truth brings shouting will remember it for years.",
          ar: "اهدؤوا عند الخبر السيّئ. فمن رأى مرّة أنّ الصدق يجلب الصراخ تذكّر ذلك سنوات.",
        },
        sincerity: {
          nl: "Let op uw eigen kleine leugens: “Zeg maar dat ik er niet ben.” Uw kind hoort ze allemaal.",
          en: "Watch your own small lies: “Tell them I'm not in.” Your child hears every one.",
          ar: "انتبهوا إلى كذباتكم الصغيرة، كقولكم: قل لهم إنّي لست هنا. فهو يسمعها كلّها.",
        },
        love_fear: {
          nl: "De Profeet ﷺ zei dat waarheid naar goedheid leidt, en goedheid naar het paradijs (Sahih al-Bukhari). Vertel het als een weg die uw kind inslaat, niet als een oordeel.",
          en: "The Prophet ﷺ said that truthfulness leads to goodness, and goodness to Paradise (Sahih al-Bukhari). Tell it as a road your child sets out on, not as a verdict.",
          ar: "قال النبي ﷺ: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ» [صحيح البخاري، كتاب الأدب]. حدّثوه عن الصدق طريقًا يسلكه لا حكمًا عليه.",
        },
        patience: {
          nl: "Eerlijk worden kost tijd, en uw geduld maakt het veilig. Noem uw kind nooit een leugenaar: het deed iets, het ís dat niet.",
          en: "Becoming honest takes time, and your patience makes it safe. Never call your child a liar: it was a thing they did, not who they are.",
          ar: "التعوّد على الصدق يحتاج إلى وقت، والصبر منكم يجعله آمنًا. ولا تسمّوه كذّابًا أبدًا، فقد فعل شيئًا وليس هو ذلك الشيء.",
        },
        advice: {
          nl: "Laat een fout herstellen in plaats van boeten: het kapotte lijmen, sorry zeggen, de waarheid alsnog vertellen.",
          en: "Let a mistake be mended rather than paid for: glue what broke, say sorry, tell the truth after all.",
          ar: "اجعلوا الخطأ يُصلَح لا يُعاقَب عليه: يلصق ما انكسر، ويعتذر، ويقول الحقيقة ولو متأخّرًا.",
        },
        time_management: {
          nl: "Stel moeilijke vragen niet in de deuropening. In de auto of bij het afwassen praat het makkelijker, omdat niemand elkaar aankijkt.",
          en: "Don't put hard questions in the doorway. Talk is easier in the car or over the dishes, where nobody has to look at anybody.",
          ar: "لا تسألوا الأسئلة الصعبة عند الباب. فالحديث في السيّارة أو عند غسل الصحون أسهل، لأنّ أحدًا لا ينظر إلى الآخر.",
        },
        knowing_enemies: {
          nl: "De satan fluistert: als ze het weten, houden ze niet meer van je. Zeg het omgekeerde hardop: “Er is niets wat je mij niet kunt vertellen.”",
          en: "Satan whispers: if they knew, they wouldn't love you any more. Say the opposite aloud: “There is nothing you can't tell me.”",
          ar: "يوسوس الشيطان: لو عرفوا لما أحبّوك. فقولوا له عكس ذلك: لا يوجد شيء لا تستطيع أن تخبرني به.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Liegen uit angst", en: "Lying out of fear", ar: "أ. الكذب خوفًا" },
      sub_phase: TO_NINE,
      guidance: {
        nl: "Dit is de meest gewone leugen. Maak dan niet de straf groter, maar de angst kleiner. Spreek af: wie zelf komt vertellen wat er misging, krijgt hulp om het op te lossen.",
        en: "This is the most common lie. Don't make the punishment bigger, make the fear smaller. Agree on this: whoever comes to say what went wrong gets help in putting it right.",
        ar: "هذا أكثر الكذب شيوعًا. فلا تزيدوا العقوبة بل أنقصوا الخوف. واتّفقوا معه: من جاء وأخبرنا بما حدث ساعدناه على إصلاحه.",
      },
    }),
    composeTrait({
      trait: { nl: "Opscheppen", en: "Boasting", ar: "ب. المبالغة للتباهي" },
      sub_phase: TO_NINE,
      guidance: {
        nl: "“Wij hebben thuis een zwembad!” Uw kind wil erbij horen. Ontmasker het niet waar anderen bij zijn. Zeg later: “Zou je dat graag willen? Jij bent al leuk genoeg zonder zwembad.”",
        en: "“We have a pool at home!” Your child wants to belong. Don't expose it in front of others. Say later: “Would you like that? You're good company without a pool.”",
        ar: "يقول لأصحابه: عندنا مسبح! يريد أن يقبلوه. لا تكشفوه أمامهم، وقولوا له بعد ذلك: أتتمنّى ذلك؟ أصحابك يحبّونك بلا مسبح.",
      },
    }),
    composeTrait({
      trait: { nl: "Een vriend willen hebben", en: "Wanting a friend", ar: "حبّ الصداقة" },
      sub_phase: TO_NINE,
      guidance: {
        nl: "Een beste vriend is nu een groot geluk, en een ruzie een groot verdriet. Haal vrienden in huis: geef ze te eten en leer ze kennen. Zo weet u met wie uw kind optrekt, zonder te hoeven vragen.",
        en: "A best friend is now great happiness, and a quarrel great grief. Bring friends into your home: feed them and get to know them. So you know your child's company without having to ask.",
        ar: "الصديق المقرّب الآن سعادة كبيرة، والخصام معه حزن كبير. افتحوا بيتكم لأصحابه وأطعموهم وتعرّفوا إليهم، فتعرفوا من يصاحب من غير أن تسألوا.",
      },
      aspects: {
        self_leadership: {
          nl: "Oefen één zin voor als iedereen meedoet en het niet goed voelt: “Ik doe niet mee, ik ga voetballen.” Wie de woorden al heeft, durft ze te zeggen.",
          en: "Practise one sentence for when everyone joins in and it doesn't feel right: “Not me, I'm off to play football.” Whoever has the words ready dares to say them.",
          ar: "تدرّبوا معه على جملة يقولها إذا فعل الجميع شيئًا لا يرتاح له: لن أشارك، سأذهب لألعب الكرة. فمن حضرت عنده الكلمات تجرّأ على قولها.",
        },
        emotions: {
          nl: "Los een ruzie niet meteen op. Zeg: “Dat doet pijn, hè”, en vraag later pas: “Wat zou jij nu willen doen?”",
          en: "Don't fix a quarrel at once. Say: “That hurts, doesn't it”, and only later: “What would you like to do now?”",
          ar: "لا تحلّوا الخصام فورًا. قولوا: هذا مؤلم، أليس كذلك؟ ثم اسألوه بعد حين: ماذا تحبّ أن تفعل؟",
        },
        sincerity: {
          nl: "Leer dat een vriend blij is met jouw geluk. Vraag na een verjaardag ook eens: “Waarmee heb jij hém blij gemaakt?”",
          en: "Teach that a friend is glad at your happiness. After a party ask this too: “What did you do that made your friend happy?”",
          ar: "علّموه أنّ الصديق يفرح لفرح صديقه. واسألوه بعد اللقاء: بماذا أفرحت صاحبك اليوم؟",
        },
        love_fear: {
          nl: "Niemand gelooft echt, zei de Profeet ﷺ, tot hij zijn broeder gunt wat hij zichzelf gunt (Sahih al-Bukhari). Begin klein: het grootste koekje is voor de gast.",
          en: "None of you truly believes, said the Prophet ﷺ, until he loves for his brother what he loves for himself (Sahih al-Bukhari). Start small: the biggest biscuit is for the guest.",
          ar: "قال النبي ﷺ: «لاَ يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ» [صحيح البخاري، كتاب الإيمان]. وابدؤوا بالصغير: أكبر قطعة للضيف.",
        },
        patience: {
          nl: "Vriendschap vraagt geduld: met een vriend die verliest, die zeurt, die vandaag liever met een ander speelt. Morgen is er weer een dag.",
          en: "Friendship takes patience: with a friend who loses, who moans, who would rather play with someone else today. Tomorrow is another day.",
          ar: "الصداقة تحتاج إلى الصبر: على صديق يخسر، أو يتذمّر، أو يلعب اليوم مع غيره. وغدًا يوم جديد.",
        },
        advice: {
          nl: "Wordt uw kind gepest of pest het mee? Neem het serieus, praat met school en laat het niet alleen oplossen.",
          en: "Is your child being bullied, or joining in with it? Take it seriously, talk to the school and don't leave your child to solve it alone.",
          ar: "هل يؤذيه أحد في المدرسة، أو يشارك هو في إيذاء غيره؟ خذوا الأمر بجدّ، وكلّموا المدرسة، ولا تتركوه يحلّه وحده.",
        },
        time_management: {
          nl: "Laat na school ruimte om gewoon te spelen. Een week vol clubjes heeft geen plek voor vriendschap.",
          en: "Leave room after school for plain play. A week full of clubs has no place for friendship.",
          ar: "اتركوا بعد المدرسة وقتًا للعب الحرّ. فالأسبوع المليء بالدروس لا مكان فيه للصداقة.",
        },
        knowing_enemies: {
          nl: "Roddelen voelt gezellig. Leer uw kind de uitweg: iets aardigs zeggen over wie er niet bij is, en over iets anders beginnen.",
          en: "Gossip feels cosy. Teach your child the way out: say something kind about whoever isn't there, and change the subject.",
          ar: "الغيبة تبدو حديثًا ممتعًا. علّموه المخرج منها: كلمة طيّبة عن الغائب، ثم موضوع آخر.",
        },
      },
    }),
  ],
  heartActions: [
    {
      id: "truthfulness",
      title: { nl: "Waarheid spreken (sidq)", en: "Truthfulness (sidq)", ar: "الصدق" },
      description: {
        nl: "Een eerlijk hart is rustig: het hoeft niets te onthouden en niets te verbergen.",
        en: "An honest heart is at rest: there is nothing to remember and nothing to hide.",
        ar: "القلب الصادق مرتاح، فليس عنده ما يخفيه.",
      },
      method: {
        nl: "Vertel aan tafel elk iets wat vandaag misging, de ouders eerst. Lach er samen om of bedenk hoe het weer goed komt. Zo leert uw kind dat de waarheid in dit huis welkom is.",
        en: "At the table let everyone tell one thing that went wrong today, parents first. Laugh about it together or think how to put it right. So your child learns that truth is welcome in this home.",
        ar: "ليذكر كلّ واحد على المائدة شيئًا أخطأ فيه اليوم، وابدؤوا بأنفسكم. اضحكوا معًا أو فكّروا كيف يُصلَح، فيتعلّم أنّ الصدق مرحّب به في هذا البيت.",
      },
      daleel: {
        nl: "Jullie die geloven, wees je bewust van Allaah en sluit je aan bij wie de waarheid spreken.",
        en: "You who believe, be mindful of Allaah and be with those who are truthful.",
        ar: "يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَكُونُواْ مَعَ ٱلصَّـٰدِقِينَ",
      },
      sources: [inQuran("9:119", "التوبة", "at-Tawbah")],
    },
    {
      id: "reliance",
      title: { nl: "Op Allaah vertrouwen (tawakkoel)", en: "Relying on Allaah (tawakkul)", ar: "التوكّل على الله" },
      description: {
        nl: "Eerst doe je wat je kunt, en dan laat je de rest bij Allaah.",
        en: "First you do what you can, and then you leave the rest with Allaah.",
        ar: "تعمل ما تستطيع، ثم تترك الباقي لله.",
      },
      method: {
        nl: "Oefen het voor een toets of een zwemles: “Wat kun jij doen? Doe dat. En wat kun jij niet regelen? Dat vragen we Allaah.” Gaat het daarna mis, dan was het vertrouwen niet voor niets: Allaah weet meer dan wij.",
        en: "Practise it before a test or a swimming lesson: “What can you do? Do that. And what is out of your hands? That we ask of Allaah.” If it still goes wrong, the trust wasn't wasted: Allaah knows more than we do.",
        ar: "تدرّبوا عليه قبل الامتحان أو درس السباحة: ماذا تستطيع أن تفعل؟ افعله. وما ليس بيدك نسأله الله. فإن لم ينجح فالتوكّل لم يضع، فالله يعلم ونحن لا نعلم.",
      },
      daleel: {
        nl: "Wie op Allaah vertrouwt, heeft aan Hem genoeg.",
        en: "Whoever relies on Allaah, He is enough for them.",
        ar: "وَمَن يَتَوَكَّلۡ عَلَى ٱللَّهِ فَهُوَ حَسۡبُهُۥٓ",
      },
      sources: [inQuran("65:3", "الطلاق", "at-Talaaq")],
    },
    {
      id: "kindness-to-parents",
      title: { nl: "Goed zijn voor je ouders (birr)", en: "Kindness to parents (birr)", ar: "برّ الوالدين" },
      description: {
        nl: "Een kind leert dit door te zien hoe u met uw eigen ouders praat.",
        en: "A child learns this by seeing how you speak with your own parents.",
        ar: "يتعلّمه الطفل حين يرى كيف تكلّمون والديكم.",
      },
      method: {
        nl: "Bel samen opa en oma en laat uw kind iets voor hen bedenken. Leer het de smeekbede voor ouders. Eis geen dankbaarheid voor wat u geeft: wie zich schuldig voelt, leert geen liefde.",
        en: "Ring grandpa and grandma together and let your child think of something for them. Teach the supplication for parents. Don't demand gratitude for what you give: guilt teaches no love.",
        ar: "اتّصلوا معه بالجدّ والجدّة ودعوه يفكّر في شيء يفرحهما. وعلّموه الدعاء للوالدين. ولا تمنّوا عليه بما تعطون، فالشعور بالذنب لا يعلّم الحبّ.",
      },
      daleel: {
        nl: "En zeg: “Mijn Heer, wees barmhartig voor hen, zoals zij mij grootbrachten toen ik klein was.”",
        en: "And say: “My Lord, have mercy on them, as they raised me when I was small.”",
        ar: "وَقُل رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا",
      },
      sources: [inQuran("17:24", "الإسراء", "al-Israa'")],
    },
    {
      id: "patience",
      title: { nl: "Geduld (sabr)", en: "Patience (sabr)", ar: "الصبر" },
      description: {
        nl: "Volhouden als iets moeilijk is: een soerah, een som, een broertje.",
        en: "Keeping on when a thing is hard: a surah, a sum, a little brother.",
        ar: "أن يستمرّ وإن صعب الأمر: في حفظ سورة، أو حلّ مسألة، أو مع أخ صغير.",
      },
      method: {
        nl: "Verander “ik kan het niet” in “ik kan het nóg niet”. Knip het moeilijke in stukjes en stop als er eentje gelukt is, niet pas bij tranen. Noem dan het geduld, en niet alleen het cijfer.",
        en: "Turn “I can't” into “I can't yet”. Cut the hard thing into pieces and stop when one has worked, not at the first tears. Then praise the patience, not only the mark.",
        ar: "اجعلوا قوله: لا أستطيع، لا أستطيع بعد. وقسّموا الصعب أجزاء، وتوقّفوا عند نجاح جزء لا عند البكاء. ثم امدحوا صبره لا درجته وحدها.",
      },
      daleel: {
        nl: "Zoek steun bij geduld en gebed.",
        en: "Seek help in patience and prayer.",
        ar: "ٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِ",
      },
      sources: [inQuran("2:153", "البقرة", "al-Baqarah")],
    },
  ],
};
