/*
 * Holds the guide content for ages three to six as one exported constant made only of data. Its
 * entries follow the order of the questions in the description: who made that, who hears me, who
 * sees me, who gives, answered by الخَالِق, السَّمِيع, البَصِير and الرَّزَّاق in turn. Within an
 * entry the text runs from meaning and evidence, through an explanation for the parent, to short
 * things to avoid, feel, say and do. Reordering the entries would break the match with the
 * description.
 */
import type { NamesAgeGroup } from "../types";

/**
 * An entry's name is a plain Arabic string, not a language triple; the Latin spelling appears only
 * inside meaning and differs by language, "As-Samie3" in Dutch and "As-Samee'" in English.
 * Evidence here includes its source, such as (al-Hashr: 24), with Arabic-Indic digits in the
 * Arabic text. The Arabic title uses those digits too, so a \d pattern finds 3 and 6 in the
 * English title but nothing in the Arabic one. Items in tazkiya and tarbiya_jawarih open with a
 * quality or body part and a colon. The al-Hadeed: 4 translation also stands in the
 * sixteen-to-eighteen group, so reword both together.
 */
export const NAMES_AGE_3_6: NamesAgeGroup = {
  id: "age_3_6",
  title: { nl: "Kleuters (3-6 jaar)", en: "Young children (3-6 years)", ar: "الأطفال (٣-٦ سنوات)" },
  description: {
    nl: "Namen die antwoord geven op wat een kleuter vraagt: wie heeft dat gemaakt, wie hoort mij, wie ziet mij, wie geeft?",
    en: "Names that answer what a young child asks: who made that, who hears me, who sees me, who gives?",
    ar: "أسماء تجيب عمّا يسأل عنه الطفل: من خلق هذا؟ من يسمعني؟ من يراني؟ من يعطيني؟",
  },
  names: [
    {
      name: "الخَالِق",
      meaning: {
        nl: "Al-Khaaliq is de Schepper: Hij brengt voort wat er niet was, en elk ding zoals Hij het wilde.",
        en: "Al-Khaaliq is the Creator: He brings into being what was not, and each thing as He willed it.",
        ar: "الخالق هو الذي أوجد الأشياء بعد أن لم تكن، وقدّر كلّ شيء كما أراد.",
      },
      evidence: {
        nl: "“Hij is Allaah, de Schepper, de Maker, de Vormgever.” (al-Hashr: 24)",
        en: "“He is Allaah, the Creator, the Maker, the Shaper.” (al-Hashr: 24)",
        ar: "﴿هُوَ ٱللَّهُ ٱلۡخَٰلِقُ ٱلۡبَارِئُ ٱلۡمُصَوِّرُ﴾ [الحشر: ٢٤]",
      },
      explanation: {
        nl: "Een kleuter maakt zelf graag dingen, van klei of van dozen. Daar begint het gesprek: jij hebt klei nodig, Allaah niet. Jij maakt een poes die stilstaat, Allaah maakt een poes die spint. Zo wordt uw kind niet kleiner, maar de wereld groter.",
        en: "A young child loves to make things, out of clay or boxes. That is where the talk begins: you need clay, Allaah doesn't. You make a cat that stands still, Allaah makes one that purrs. Your child doesn't become smaller by it; the world becomes greater.",
        ar: "يحبّ الطفل أن يصنع أشياء من الصلصال والعلب، ومن هنا يبدأ الحديث: أنت تحتاج إلى صلصال، والله لا يحتاج إلى شيء. وأنت تصنع قطّة ساكنة، والله يخلق قطّة تموء. فلا يصغر الطفل بذلك، بل يكبر العالم في عينه.",
      },
      reason: {
        nl: "“Wie heeft dat gemaakt?” is de vraag van deze leeftijd.",
        en: "“Who made that?” is the question of this age.",
        ar: "سؤال هذا السنّ هو: من صنع هذا؟",
      },
      targhib_tarhib: {
        nl: "Wie de Schepper leert kennen, verveelt zich nergens meer. Let op dat bewondering niet bij het ding blijft steken: noem ook de Maker.",
        en: "Whoever comes to know the Creator is never bored anywhere. Take care that wonder doesn't stop at the thing itself: name its Maker too.",
        ar: "من عرف الخالق لم يملّ مكانًا. وانتبهوا ألا يقف الإعجاب عند الشيء نفسه، بل اذكروا من خلقه.",
      },
      tasfiya: [
        {
          nl: "Zeg niet dat de natuur iets “bedenkt” of dat iets “zomaar” ontstond. Zeg dat Allaah het zo maakte.",
          en: "Don't say that nature “thought of” something or that it came “just like that”. Say that Allaah made it so.",
          ar: "لا تقولوا إنّ الطبيعة صنعت أو إنّ الشيء وُجد وحده، بل قولوا: الله خلقه هكذا.",
        },
        {
          nl: "Lach niet om hoe iemand eruitziet. Allaah heeft ook hem gemaakt.",
          en: "Don't laugh at how someone looks. Allaah made them as well.",
          ar: "لا تسخروا من هيئة أحد، فالله خلقه.",
        },
      ],
      tazkiya: [
        {
          nl: "Verwondering: hoe kan dit zo mooi zijn?",
          en: "Wonder: how can this be so beautiful?",
          ar: "التعجّب: كيف صار هذا جميلًا هكذا؟",
        },
        {
          nl: "Eigenwaarde: Allaah heeft mij gemaakt zoals ik ben.",
          en: "Self-worth: Allaah made me the way I am.",
          ar: "الرضا: الله خلقني كما أنا.",
        },
      ],
      tarbiya: [
        {
          nl: "Zeg bij iets moois samen maa shaa Allaah, en kijk dan nog eens.",
          en: "Say maa shaa Allaah together at something beautiful, and look once more.",
          ar: "قولوا معًا عند الشيء الجميل: ما شاء الله، ثم انظروا إليه مرّة أخرى.",
        },
        {
          nl: "Vraag: “Wat zou jij willen weten over de zee die Allaah maakte?”",
          en: "Ask: “What would you like to know about the sea that Allaah made?”",
          ar: "اسألوه: ماذا تحبّ أن تعرف عن البحر الذي خلقه الله؟",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De ogen: zoek elke dag iets wat jullie nog nooit goed bekeken hebben.",
          en: "The eyes: each day look for something you have never looked at closely.",
          ar: "العين: ابحثوا كلّ يوم عن شيء لم تتأمّلوه من قبل.",
        },
        {
          nl: "De handen: plant een boon in een glas en volg hem.",
          en: "The hands: plant a bean in a glass and follow it.",
          ar: "اليد: ازرعوا حبّة فول في كأس وتابعوها.",
        },
      ],
      examples: [
        {
          nl: "Bij een slak: “Zie je zijn huisje? Wie gaf hem dat?”",
          en: "At a snail: “Do you see its house? Who gave it that?”",
          ar: "عند الحلزون: أترى بيته؟ من أعطاه إيّاه؟",
        },
        {
          nl: "In de spiegel: “Allaah maakte jouw ogen, en niemand heeft dezelfde.”",
          en: "At the mirror: “Allaah made your eyes, and nobody has the same ones.”",
          ar: "أمام المرآة: الله خلق عينيك، وليس لأحد مثلهما.",
        },
        {
          nl: "Bij het kleien: “Wat kan jouw vogel nog niet?”",
          en: "With clay: “What can't your bird do yet?”",
          ar: "عند اللعب بالصلصال: ماذا لا يستطيع عصفورك أن يفعل؟",
        },
      ],
      howToPresent: {
        nl: "Ga naar buiten en begin met kijken. De Naam komt daarna, als antwoord.",
        en: "Go outdoors and begin by looking. The Name comes afterwards, as the answer.",
        ar: "اخرجوا وابدؤوا بالنظر، ثم يأتي الاسم بعد ذلك جوابًا.",
      },
    },
    {
      name: "السَّمِيع",
      meaning: {
        nl: "As-Samie3 is de Alhorende: Hij hoort elk woord, hardop of gefluisterd, in elke taal en allemaal tegelijk.",
        en: "As-Samee' is the All-Hearing: He hears every word, aloud or whispered, in every language and all at once.",
        ar: "السميع هو الذي يسمع كلّ صوت، جهره وسرّه، بكلّ لغة وفي وقت واحد.",
      },
      evidence: {
        nl: "“Onze Heer, neem het van ons aan. U bent de Alhorende, de Alwetende.” (al-Baqarah: 127)",
        en: "“Our Lord, accept it from us. You are the All-Hearing, the All-Knowing.” (al-Baqarah: 127)",
        ar: "﴿رَبَّنَا تَقَبَّلۡ مِنَّآۖ إِنَّكَ أَنتَ ٱلسَّمِيعُ ٱلۡعَلِيمُ﴾ [البقرة: ١٢٧]",
      },
      explanation: {
        nl: "Een kleuter praat de hele dag en wordt niet altijd gehoord. Dat Allaah wel luistert, ook als mama belt, is groot nieuws. Laat uw kind daarom zelf iets vragen, in zijn eigen woorden, en verbeter die woorden niet.",
        en: "A young child talks all day and isn't always heard. That Allaah does listen, even when mum is on the phone, is great news. So let your child ask for something in their own words, and don't correct them.",
        ar: "يتكلّم الطفل طوال اليوم ولا يُسمع دائمًا. فأن يسمعه الله ولو كانت أمّه تتحدّث بالهاتف خبر عظيم عنده. دعوه يدعو بكلماته هو، ولا تصحّحوها.",
      },
      reason: {
        nl: "Uw kind heeft nu woorden, en wil weten wie er luistert.",
        en: "Your child has words now, and wants to know who is listening.",
        ar: "صارت له كلمات، ويريد أن يعرف من يسمعها.",
      },
      targhib_tarhib: {
        nl: "Wie weet dat Allaah hoort, is nooit helemaal alleen. Zeg het niet als dreigement bij een lelijk woord: zeg dan wat u zelf hoorde en wat het deed.",
        en: "Whoever knows that Allaah hears is never quite alone. Don't use it as a threat over a nasty word: say what you heard yourself, and what it did.",
        ar: "من علم أنّ الله يسمعه لم يكن وحيدًا. ولا تجعلوها تهديدًا عند كلمة سيّئة، بل قولوا ما سمعتم أنتم وما أثره.",
      },
      tasfiya: [
        {
          nl: "Luister zelf ook: kijk op als uw kind iets zegt.",
          en: "Listen yourself as well: look up when your child speaks.",
          ar: "استمعوا أنتم أيضًا، وارفعوا رؤوسكم إذا كلّمكم.",
        },
        {
          nl: "Spreek geen kwaad over anderen waar uw kind bij is.",
          en: "Don't speak ill of others with your child around.",
          ar: "لا تغتابوا أحدًا أمامه.",
        },
      ],
      tazkiya: [
        { nl: "Vertrouwen: ik word gehoord.", en: "Trust: I am heard.", ar: "الثقة: هناك من يسمعني." },
        {
          nl: "Schroom: mijn woorden doen ertoe.",
          en: "Care: my words matter.",
          ar: "الحياء: لكلماتي وزن.",
        },
      ],
      tarbiya: [
        {
          nl: "Vraag Allaah elke avond om één ding, hardop of in het hart.",
          en: "Ask Allaah for one thing every evening, aloud or in the heart.",
          ar: "دعوة واحدة كلّ مساء، بصوت مسموع أو في القلب.",
        },
        {
          nl: "Bedenk samen een mooi woord voor iemand die het moeilijk heeft.",
          en: "Think together of a kind word for someone who is having a hard time.",
          ar: "ابحثوا معًا عن كلمة طيّبة لشخص يمرّ بوقت صعب.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De tong: fluister samen subhaanallaah, zo zacht dat alleen Allaah het hoort.",
          en: "The tongue: whisper subhaanallaah together, so softly that only Allaah hears.",
          ar: "اللسان: اهمسوا معًا: سبحان الله، بصوت لا يسمعه إلا الله.",
        },
        {
          nl: "De oren: wees een minuut stil en noem daarna wat jullie hoorden.",
          en: "The ears: be silent for a minute, and then name what you heard.",
          ar: "الأذن: اسكتوا دقيقة ثم عدّوا ما سمعتم.",
        },
      ],
      examples: [
        {
          nl: "Als uw kind bang is: “Zeg het maar tegen Allaah, Hij hoort jou nu.”",
          en: "When your child is afraid: “Tell Allaah, He hears you now.”",
          ar: "إذا خاف: قل لله ما تشاء، فهو يسمعك الآن.",
        },
        {
          nl: "Bij een ziek broertje: “Wat zullen we Allaah voor hem vragen?”",
          en: "When a little brother is ill: “What shall we ask Allaah for him?”",
          ar: "إذا مرض أخوه: ماذا نسأل الله له؟",
        },
        {
          nl: "In een drukke winkel: “Iedereen praat door elkaar, en Allaah hoort elk woord.”",
          en: "In a busy shop: “Everyone talks at once, and Allaah hears each word.”",
          ar: "في السوق المزدحم: الكلّ يتكلّم، والله يسمع كلّ كلمة.",
        },
      ],
      howToPresent: {
        nl: "Begin met zelf te luisteren. Daarna zegt u: en Allaah hoort nog veel beter dan ik.",
        en: "Begin by listening yourself. Then say: and Allaah hears far better than I do.",
        ar: "ابدؤوا بأن تستمعوا إليه أنتم، ثم قولوا: والله أسمع لك منّي.",
      },
    },
    {
      name: "البَصِير",
      meaning: {
        nl: "Al-Basier is de Alziende: niets is voor Hem te klein, te ver of te donker.",
        en: "Al-Baseer is the All-Seeing: nothing is too small, too far or too dark for Him.",
        ar: "البصير هو الذي يرى كلّ شيء، لا يخفى عليه صغير ولا بعيد ولا ما في الظلام.",
      },
      evidence: {
        nl: "“Hij is met jullie, waar jullie ook zijn. En Allaah ziet wat jullie doen.” (al-Hadied: 4)",
        en: "“He is with you wherever you are. And Allaah sees what you do.” (al-Hadeed: 4)",
        ar: "﴿وَهُوَ مَعَكُمۡ أَيۡنَ مَا كُنتُمۡۚ وَٱللَّهُ بِمَا تَعۡمَلُونَ بَصِيرࣱ﴾ [الحديد: ٤]",
      },
      explanation: {
        nl: "“Kijk eens wat ik kan!” Uw kind wil gezien worden, en dat is goed. Vertel dat Allaah het ook zag toen u net niet keek. Zo leert het iets goeds te doen zonder publiek, en dat is het begin van oprechtheid.",
        en: "“Look what I can do!” Your child wants to be seen, and that is good. Say that Allaah saw it too, when you happened to look away. So a child learns to do good without an audience, and that is where sincerity begins.",
        ar: "انظروا ماذا أستطيع! يحبّ الطفل أن يُرى، وهذا طبيعيّ. أخبروه أنّ الله رآه حين لم تنتبهوا أنتم، فيتعلّم أن يفعل الخير بلا جمهور، ومن هنا يبدأ الإخلاص.",
      },
      reason: {
        nl: "Uw kind wil gezien worden, en is soms bang in het donker.",
        en: "Your child wants to be seen, and is sometimes afraid of the dark.",
        ar: "يحبّ أن يُرى، ويخاف أحيانًا من الظلام.",
      },
      targhib_tarhib: {
        nl: "Wie zich gezien weet, durft meer. Maak van Allaah geen bewaker die op fouten wacht: dat is niet wie Hij is.",
        en: "Whoever knows they are seen dares more. Don't turn Allaah into a guard who waits for mistakes: that isn't who He is.",
        ar: "من علم أنه بعين الله كان أشجع. ولا تصوّروا له ربّه رقيبًا ينتظر أخطاءه.",
      },
      tasfiya: [
        {
          nl: "Film en toon uw kind niet voortdurend aan anderen.",
          en: "Don't film your child all the time to show to others.",
          ar: "لا تصوّروا طفلكم طوال الوقت لتعرضوه على الناس.",
        },
        {
          nl: "Zie zelf ook wat goed ging, en zeg dat eerst.",
          en: "See what went well yourself, and say that first.",
          ar: "انظروا أنتم أيضًا إلى ما أحسن فيه، وابدؤوا به.",
        },
      ],
      tazkiya: [
        {
          nl: "Rust: ik ben niet alleen in het donker.",
          en: "Calm: I am not alone in the dark.",
          ar: "الطمأنينة: لست وحدي في الظلام.",
        },
        {
          nl: "Oprechtheid: Allaah zag het, en dat is genoeg.",
          en: "Sincerity: Allaah saw it, and that is enough.",
          ar: "الإخلاص: رآه الله، وهذا يكفي.",
        },
      ],
      tarbiya: [
        {
          nl: "Doe samen een geheime goede daad en vertel het niemand.",
          en: "Do a secret good deed together and tell nobody.",
          ar: "اعملوا معًا خيرًا في السرّ ولا تخبروا به أحدًا.",
        },
        {
          nl: "Vraag 's avonds: “Welk goeds zag alleen Allaah vandaag?”",
          en: "Ask in the evening: “What good thing did only Allaah see today?”",
          ar: "اسألوه مساءً: أيّ خير فعلته اليوم لم يره إلا الله؟",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De ogen: kijk naar wie hulp nodig heeft, en ga er samen heen.",
          en: "The eyes: look for who needs help, and go there together.",
          ar: "العين: انظروا من يحتاج إلى مساعدة واذهبوا إليه معًا.",
        },
        {
          nl: "De handen: raap iets op wat een ander liet vallen, ook als niemand het ziet.",
          en: "The hands: pick up what someone else dropped, even when nobody sees it.",
          ar: "اليد: ارفعوا ما سقط من غيركم وإن لم يركم أحد.",
        },
      ],
      examples: [
        {
          nl: "Licht uit: “Jij ziet mij niet meer, maar Allaah ziet ons allebei.”",
          en: "Lights out: “You can't see me any more, but Allaah sees us both.”",
          ar: "عند إطفاء النور: لا تراني الآن، لكنّ الله يرانا معًا.",
        },
        {
          nl: "Bij een mier onder een steen: “Zelfs die ziet Hij.”",
          en: "At an ant under a stone: “He sees even that one.”",
          ar: "عند نملة تحت حجر: حتى هذه يراها الله.",
        },
        {
          nl: "Na het delen: “Ik zag het pas net, Allaah zag het meteen.”",
          en: "After sharing: “I only just saw it, Allaah saw it at once.”",
          ar: "إذا أعطى غيره: أنا انتبهت الآن، والله رآك من البداية.",
        },
      ],
      howToPresent: {
        nl: "Zeg het op een veilig moment, met uw arm om uw kind heen.",
        en: "Say it at a safe moment, with your arm around your child.",
        ar: "قولوها في وقت أمان وأنتم تضمّونه.",
      },
    },
    {
      name: "الرَّزَّاق",
      meaning: {
        nl: "Ar-Razzaaq is Degene Die elk schepsel geeft wat het nodig heeft: eten, kracht, kennis en mensen om van te houden.",
        en: "Ar-Razzaaq is the One Who gives every creature what it needs: food, strength, knowledge and people to love.",
        ar: "الرزّاق هو الذي يعطي كلّ مخلوق ما يحتاج إليه من طعام وقوّة وعلم ومن يحبّه.",
      },
      evidence: {
        nl: "“Allaah is de Voorziener, de Bezitter van kracht, de Sterke.” (adh-Dhaariyaat: 58)",
        en: "“Allaah is the Provider, the Lord of power, the Strong.” (adh-Dhaariyaat: 58)",
        ar: "﴿إِنَّ ٱللَّهَ هُوَ ٱلرَّزَّاقُ ذُو ٱلۡقُوَّةِ ٱلۡمَتِينُ﴾ [الذاريات: ٥٨]",
      },
      explanation: {
        nl: "Voor een kleuter komt eten uit de kast. Ga samen terug: de winkel, de boer, de regen, en dan kan geen mens verder. Zo leert uw kind dat vader en moeder hun best doen, en dat Allaah geeft.",
        en: "To a young child food comes out of the cupboard. Go back together: the shop, the farmer, the rain, and then no person can go further. So your child learns that father and mother do their best, and that Allaah gives.",
        ar: "الطعام عند الطفل يأتي من الخزانة. ارجعوا معه خطوة خطوة: الدكّان ثم الفلّاح ثم المطر، ثم لا يقدر أحد على أبعد من ذلك. فيتعلّم أنّ الوالدين يسعيان وأنّ الله يرزق.",
      },
      reason: {
        nl: "“Ik wil ook” hoort bij deze leeftijd. Deze Naam leert vragen aan Wie kan geven.",
        en: "“I want one too” belongs to this age. This Name teaches asking the One Who can give.",
        ar: "كلمة أريد تكثر في هذا السنّ، وهذا الاسم يعلّمه أن يسأل من يملك العطاء.",
      },
      targhib_tarhib: {
        nl: "Wie weet van Wie het komt, durft te delen. Klaag niet over geld waar uw kind bij is: uw zorgen worden de zijne.",
        en: "Whoever knows where it comes from dares to share. Don't worry aloud about money with your child there: your cares become theirs.",
        ar: "من عرف من أين يأتي الرزق تجرّأ على العطاء. ولا تشكوا همّ المال أمامه، فهمّكم يصير همّه.",
      },
      tasfiya: [
        {
          nl: "Gooi geen eten weg. Geef het aan de vogels of bewaar het.",
          en: "Don't throw food away. Give it to the birds or keep it.",
          ar: "لا ترموا الطعام، بل احفظوه أو أطعموه الطيور.",
        },
        {
          nl: "Vergelijk wat jullie hebben niet met de buren.",
          en: "Don't compare what you have with the neighbours.",
          ar: "لا تقارنوا ما عندكم بما عند الجيران.",
        },
      ],
      tazkiya: [
        {
          nl: "Tevredenheid: wat ik heb, is genoeg.",
          en: "Contentment: what I have is enough.",
          ar: "القناعة: ما عندي يكفيني.",
        },
        { nl: "Vrijgevigheid: er komt weer meer.", en: "Generosity: there will be more.", ar: "الكرم: سيأتي غيره." },
      ],
      tarbiya: [
        {
          nl: "Wil uw kind iets hebben, vraag het dan eerst samen aan Allaah en kijk daarna wat jullie zelf kunnen doen.",
          en: "When your child wants something, ask Allaah for it together first, and then see what you can do yourselves.",
          ar: "إذا أراد شيئًا فاسألوا الله أوّلًا معًا، ثم انظروا ماذا تستطيعون أن تفعلوا.",
        },
        {
          nl: "Begin elke maaltijd met bismillaah en sluit af met alhamdoelillaah.",
          en: "Begin each meal with bismillaah and end it with alhamdulillaah.",
          ar: "ابدؤوا كلّ طعام ببسم الله واختموه بالحمد لله.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De handen: laat uw kind zelf iets te eten aan een ander geven.",
          en: "The hands: let your child hand some food to someone else.",
          ar: "اليد: دعوه يناول غيره طعامًا بيده.",
        },
        {
          nl: "De mond: proef langzaam en noem wat er allemaal in zit.",
          en: "The mouth: taste slowly and name all that is in it.",
          ar: "الفم: تذوّقوا ببطء وعدّوا ما فيه.",
        },
      ],
      examples: [
        {
          nl: "Bij de vogels: “Zij hebben geen kast, en toch eten ze elke dag.”",
          en: "With the birds: “They have no cupboard, and still they eat every day.”",
          ar: "عند الطيور: ليس لها خزانة، ومع ذلك تأكل كلّ يوم.",
        },
        {
          nl: "In de winkel: “Vandaag kopen we dit niet. We vragen Allaah om wat goed voor ons is.”",
          en: "In the shop: “We aren't buying this today. We ask Allaah for what is good for us.”",
          ar: "في الدكّان: لن نشتري هذا اليوم، ونسأل الله ما فيه الخير لنا.",
        },
        {
          nl: "Aan tafel: “Wie hebben er allemaal aan dit brood gewerkt?”",
          en: "At the table: “How many people worked on this bread?”",
          ar: "على المائدة: كم إنسانًا عمل حتى وصل إلينا هذا الخبز؟",
        },
      ],
      howToPresent: {
        nl: "Volg één hap terug naar het begin, en laat uw kind de laatste stap zelf zeggen.",
        en: "Follow one bite back to its beginning, and let your child say the last step.",
        ar: "تتبّعوا لقمة واحدة إلى أوّلها، ودعوه يقول الخطوة الأخيرة بنفسه.",
      },
    },
  ],
};
