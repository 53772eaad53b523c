/*
 * Holds the whole text of one book about three enemies, the satan, the soul and the world, as a
 * nested constant of chapters and their sections. Arabic is the base text, and most sections carry
 * a Dutch and an English version beside it. The first three chapters begin with a section built by
 * opening, which sets a paragraph of their own behind the words that openingText supplies; the
 * later chapters are written out in full. All of it is put together once, when the module loads,
 * and the default export hands over the finished object. The order of the arrays is the order of
 * the book, from the foreword to the list of topics.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * Builds the first section of a chapter from its own Arabic paragraph alone. The result has no
 * content_nl or content_en, so a reader of these sections must be ready for Arabic only.
 * openingText ends its fixed words with «أما بعد:» and a blank line before the paragraph, and
 * Arabic grammar wants the answer to that phrase to begin with «فـ». That is why the three
 * paragraphs passed in start with «فهذه», «فقد» and «فبعد»; a new one has to do the same, and must
 * not repeat the basmalah or the praise. It stands above book because book calls it while being
 * initialised.
 */
const opening = (own: string) => ({ title: "", content: openingText(own) });

/**
 * Line breaks inside the backticks are part of the text, so continuation lines start at the
 * margin; indenting them would put spaces into the book. Verses stay in Arabic in the
 * translations, with the meaning in parentheses after them. The versions follow each other in
 * meaning and not in length: the six rules of method take a sentence or so each in Arabic and
 * several in Dutch and English. The last chapter is a list typed by hand, seven lines for the
 * seven chapters before it, so a chapter that is added, moved or renamed needs the same change
 * there, in three languages.
 */
const book: BookText = {
  chapters: [
    {
      title: "تقديم",
      sections: [
        opening(
          "فهذه أول رسالة في المرحلة الأولى من هذه السلسلة. من أراد أن يقود نفسه احتاج أن يعرف من يعترض طريقه؛ فالذي لا يرى عدوه يلوم نفسه على كل عثرة، أو يلوم الناس.",
        ),
        {
          title: "",
          content: `موضوع هذا الكتاب ثلاثة أعداء يلقاهم كل مؤمن: الشيطان، والنفس إذا أمرت بالسوء، والدنيا إذا ملأت القلب.
كانت مادته دروسًا قيلت أولًا، ثم حُررت وذُكرت مصادرها. وقد حذفنا منها ما لا ينفع قارئًا مشغولًا، وأبقينا ما يُعمل به في يوم واحد.
ولسنا نكتبه لنخيف أحدًا. العدو الذي عرفه الله لنا عدو يُغلب.`,
          content_nl: `Dit boek gaat over drie vijanden die elke gelovige tegenkomt: de satan, de ziel als zij tot het kwade aanzet, en de wereld als zij het hart vult.

De stof bestond eerst uit lessen. Die zijn daarna bewerkt, en hun bronnen staan erbij. Wat iemand met weinig tijd niet verder helpt, is weggelaten. Wat je in één dag kunt toepassen, is gebleven.

Het is niet geschreven om bang te maken. Een vijand over wie Allaah ons vertelt, is een vijand die te verslaan is.`,
          content_en: `This book is about three enemies that every believer meets: satan, the soul when it urges to evil, and the world when it fills the heart.

The material began as lessons. They were edited afterwards, and their sources are given. What doesn't help somebody with little time was left out. What can be put to use in a single day has stayed.

It wasn't written to frighten. An enemy about whom Allaah tells us is an enemy who can be beaten.`,
        },
      ],
      title_nl: "Vooraf",
      title_en: "Before you begin",
    },
    {
      title: "كيف تقرأ هذا الكتاب؟",
      sections: [
        opening(
          "فقد عرفت في التقديم موضوع الكتاب، وبقي أن تعرف كيف تقرؤه. فالكتاب الذي يُقرأ مرة ويوضع على الرف لا يغير صاحبه.",
        ),
        {
          title: "",
          content:
            "اقرأه أول مرة كله على ترتيبه، ولا تقف عند كل مسألة. ثم ارجع إلى العدو الذي تلقاه أكثر من غيره، وابق عنده أسبوعًا.",
          content_nl:
            "Lees het de eerste keer helemaal, van voor naar achter, en blijf niet bij elk punt staan. Ga daarna terug naar de vijand die jij het vaakst tegenkomt, en blijf daar een week.",
          content_en:
            "The first time, read it whole, from front to back, without stopping at every point. Then go back to the enemy that you meet most often, and stay there for a week.",
        },
        {
          title: "كيف رُتّب هذا الكتاب لك؟",
          content: `الأعداء ثلاثة، وهذا ترتيبهم:
• الشيطان، لأنه يبدأ بالوسوسة.
• النفس، لأنها تميل إلى ما وسوس به.
• الدنيا، لأن فيها ما تميل إليه النفس.
ولكل عدو ثلاث خطوات: كيف نعرفه، وكيف نرده، وكيف نعلم أولادنا ذلك من غير تخويف.`,
          content_nl: `Er zijn drie vijanden, en zij staan in deze volgorde:
• De satan، want hij begint met influisteren.
• De ziel، want zij heeft zin in wat hij influistert.
• De wereld، want daar is te vinden waar de ziel zin in heeft.

Bij elke vijand horen drie stappen: hoe we hem herkennen, hoe we hem tegenhouden, en hoe we dat onze kinderen leren zonder ze bang te maken.`,
          content_en: `There are three enemies, and they stand in this order:
• Satan, for he begins by whispering.
• The soul, for it fancies what he whispers.
• The world, for there is found what the soul fancies.

With each enemy go three steps: how we recognise it, how we hold it off, and how we teach that to our children without frightening them.`,
          title_nl: "Hoe is het boek opgebouwd?",
          title_en: "How is the book built up?",
        },
        {
          title: "الخلاصة، والعمل في البيت",
          content: `في آخر كل خطوة فقرة اسمها «الخلاصة»، فيها ما يكفي من ضاق وقته.

وبعد كل عدو «عمل في البيت»: شيء واحد صغير تفعله اليوم مع أهلك. فمن قرأ ولم يعمل بقي العدو عنده كما كان، وزاد هو علمًا به.`,
          content_nl: `Aan het eind van elke stap staat een stukje dat «In het kort» heet. Wie weinig tijd heeft, heeft daar genoeg aan.

Na elke vijand volgt «Thuis doen»: één klein ding dat je vandaag met je gezin doet. Wie leest en niets doet, houdt dezelfde vijand over en weet alleen meer van hem.`,
          content_en: `At the end of each step stands a passage called «In short». For whoever has little time, that is enough.

After each enemy follows «To do at home»: one small thing that you do with your family today. Whoever reads and does nothing is left with the same enemy, and only knows more about it.`,
          title_nl: "In het kort, en dan doen",
          title_en: "In short, and then do it",
        },
        {
          title: "كيف تنتفع به في كلّ حال؟",
          content: `دراسةً: اقرأ الآية أو الحديث أولًا، ثم الشرح، ثم قل المعنى بكلماتك.
عملًا: اختر عدوًا واحدًا وموقفًا واحدًا يغلبك فيه، واكتب ما ستفعله.
تدريبًا: راجع نفسك مساء الجمعة مع صديق، ولا تجعل المراجعة محاكمة.`,
          content_nl: `Om te leren: lees eerst het vers of de hadieth, dan de uitleg, en zeg daarna in je eigen woorden wat er staat.

Om te doen: kies één vijand en één moment waarop hij van je wint, en schrijf op wat je dan gaat doen.

Om te oefenen: kijk elke vrijdagavond met een vriend terug. Maak er geen rechtszaak van.`,
          content_en: `To learn: first read the verse or the hadith, then the explanation, and then say in your own words what it says.

To act: choose one enemy and one moment at which it beats you, and write down what you will do then.

To practise: look back with a friend every Friday evening. Don't turn it into a trial.`,
          title_nl: "Wat haal je eruit?",
          title_en: "What do you get out of it?",
        },
      ],
      title_nl: "Hoe lees je dit boek?",
      title_en: "How to read this book",
    },
    {
      title: "المقدمة العلمية",
      sections: [
        opening(
          "فبعد أن عرفت طريقة القراءة، نذكر هنا ما قام عليه البحث: موضوعه، وسببه، ومنهجه. ومن أراد العمل وحده فله أن يمضي إلى الفصل الذي بعده.",
        ),
        {
          title: "موضوعُ الدراسة والباعث عليها",
          content: `يسأل الآباء: لماذا أصرخ وأنا أعرف أنه خطأ؟ ولماذا أترك الخير وأنا أحبه؟
هذا السؤال هو سبب الكتاب. فمعرفة الخير لا تكفي إذا كان في الطريق من يصد عنه ولا نراه.`,
          content_nl: `Ouders vragen: “Waarom schreeuw ik, terwijl ik weet dat het fout is? En waarom laat ik iets goeds liggen waar ik van houd?”

Om die vraag is dit boek geschreven. Weten wat goed is, is niet genoeg als er op de weg iemand staat die je tegenhoudt en die je niet ziet.`,
          content_en: `Parents ask: “Why do I shout, while I know that it is wrong? And why do I leave undone a good thing that I love?”

This book was written because of that question. Knowing what is good isn't enough when somebody on the road holds you back whom you don't see.`,
          title_nl: "Waar het over gaat, en waarom",
          title_en: "What it is about, and why",
        },
        {
          title: "منهج البحث",
          content: `سرنا في كل فصل على ست قواعد.
• نبدأ بالقرآن، ثم بالحديث الصحيح، ثم بكلام أهل العلم.
• نذكر مصدر كل ما ننقله، وما لم نجده تركناه.
• لا نصف من الغيب إلا ما جاء في القرآن والسنة.
• نفرق بين الوسوسة والمرض: فالحزن الطويل والأفكار التي تتكرر قهرًا لهما طبيب.
• نكتب للأب والأم معًا، ولا نحمل أحدهما ما على الآخر.
• ولا نجعل الشيطان سلاحًا في وجه الأولاد، فلا يقال لطفل: فيك شيطان.`,
          content_nl: `In elk hoofdstuk houden we ons aan zes regels, zodat je steeds weet waar je aan toe bent en zelf kunt nagaan wat er staat:
• We beginnen bij de Qur'aan, dan komen de betrouwbare hadieth, en daarna pas wat geleerden erover zeiden. Waar zij van mening verschillen, houden we het bij wat zij delen, want dit is een boek om mee te leven en geen boek om mee te winnen.
• We noemen de bron van alles wat we overnemen. Wat we niet konden terugvinden, hebben we weggelaten, ook als het mooi klonk of vaak verteld wordt. Bij een hadieth staat in welke verzameling je hem vindt, zodat je hem daar in zijn geheel kunt lezen.
• Over wat verborgen is, zeggen we alleen wat in de Qur'aan en de Soennah staat. Verhalen over djinn en magie zoek je hier vergeefs; ze maken bang en helpen niemand verder, en niemand kan ze nagaan.
• We houden influisteringen en ziekte uit elkaar. Wie lang somber is, of gedachten heeft die zich steeds weer opdringen, gaat naar een arts, net als bij elke andere ziekte. Dat is geen teken van zwak geloof, en smeekbeden en behandeling gaan goed samen. Wacht er niet mee tot het niet meer gaat.
• We schrijven voor vaders én moeders. Wat bij de een hoort, leggen we niet bij de ander neer, en wat ze samen kunnen dragen, noemen we ook zo. Sta je er alleen voor, dan kun je alles bij «Thuis doen» ook alleen met je kinderen doen.
• En we maken van de satan geen wapen tegen kinderen. Tegen een kind zeg je nooit dat er een satan in hem zit. Je zegt wat het deed, waarom dat niet kan, en hoe jullie het samen weer goedmaken. Zo leert het van zijn fout, en leert het niet om bang te zijn.`,
          content_en: `In each chapter we keep to six rules, so that you always know where you stand and can check for yourself what it says:
• We begin with the Qur'aan, then come the reliable hadith, and only then what scholars said of it. Where they differ we keep to what they share, for this is a book to live with and not a book to win with.
• We name the source of all that we pass on. What we couldn't find we have left out, even when it sounded fine or is often told. With a hadith stands the collection in which you find it, so that you can read the whole of it there.
• Of what is hidden we say only what stands in the Qur'aan and the Sunnah. You will look in vain for stories of jinn and magic; they frighten and help nobody on, and nobody can check them.
• We keep whispers and illness apart. Whoever is gloomy for long, or has thoughts that force themselves upon them, goes to a doctor, as with any other illness. That is no sign of weak faith, and supplication and treatment go well together. Don't put it off until you can't go on.
• We write for fathers and mothers alike. What belongs to one we don't lay upon the other, and what they can carry together we call by that name. If you are on your own, you can do everything under «To do at home» with just your children.
• And we don't make satan a weapon against children. You never tell a child that there is a satan in them. You say what they did, why that can't be, and how the two of you will put it right. So they learn from their mistake, and don't learn to be afraid.`,
          title_nl: "Hoe het boek te werk gaat",
          title_en: "How the book works",
        },
        {
          title: "مقدمة",
          content: `قال الله ﷻ: ﴿إِنَّ ٱلشَّيۡطَٰنَ لَكُمۡ عَدُوࣱّ فَٱتَّخِذُوهُ عَدُوًّا﴾ [فاطر: ٦]
فأمرنا أن نعرف العدو، وأن نعامله معاملة العدو: لا نصدقه، ولا نطيعه، ولا نبالغ في الخوف منه.
والأعداء في هذا الكتاب:
الشيطان
النفس
الدنيا`,
          content_nl: `Allaah ﷻ zegt: ﴿إِنَّ ٱلشَّيۡطَٰنَ لَكُمۡ عَدُوࣱّ فَٱتَّخِذُوهُ عَدُوًّا﴾ (De satan is een vijand van jullie, behandel hem dan als een vijand.) [فاطر: ٦]

We moeten de vijand dus kennen en hem ook zo behandelen: we geloven hem niet, we luisteren niet naar hem, en we maken hem niet groter dan hij is.

De vijanden in dit boek:
الشيطان
النفس
الدنيا`,
          content_en: `Allaah ﷻ says: ﴿إِنَّ ٱلشَّيۡطَٰنَ لَكُمۡ عَدُوࣱّ فَٱتَّخِذُوهُ عَدُوًّا﴾ (Satan is an enemy to you, so treat him as an enemy.) [فاطر: ٦]

So we have to know the enemy, and treat it as one: we don't believe it, we don't obey it, and we don't make it greater than it is.

The enemies in this book:
الشيطان
النفس
الدنيا`,
          title_nl: "Om te beginnen",
          title_en: "To begin with",
        },
      ],
      title_nl: "Inleiding voor wie meer wil weten",
      title_en: "Introduction for whoever wants to know more",
    },
    {
      title: "ثلاثة أعداء في يوم واحد",
      sections: [
        {
          title: "",
          content: `يؤذن الفجر. يقول الشيطان: ما زال الوقت طويلًا. وتقول النفس: الفراش دافئ. وتقول الدنيا: عندك اليوم عمل كثير، فنم لتقوى.
ثلاثة أصوات في دقيقة، وليس فيها صوت يصرخ. ومن سمعها وسماها بأسمائها قام وهو يبتسم.`,
          content_nl: `De adhaan voor fajr klinkt. De satan zegt: “Je hebt nog alle tijd.” De ziel zegt: “Het bed is warm.” De wereld zegt: “Je hebt een drukke dag, slaap nog even.”

Drie stemmen in één minuut, en geen ervan schreeuwt. Wie ze hoort en bij hun naam noemt, staat op met een glimlach.`,
          content_en: `The adhaan for fajr sounds. Satan says: “There is plenty of time.” The soul says: “The bed is warm.” The world says: “You have a busy day, sleep a little more.”

Three voices in a minute, and none of them shouts. Whoever hears them and calls them by their names gets up with a smile.`,
        },
      ],
      title_nl: "Drie vijanden op één dag",
      title_en: "Three enemies in a single day",
    },
    {
      title: "الشيطان",
      sections: [
        {
          title: "",
          content: `الخطوة الأولى أن نعرف قدره. قال الله ﷻ: ﴿إِنَّ كَيۡدَ ٱلشَّيۡطَٰنِ كَانَ ضَعِيفًا﴾ [النساء: ٧٦]
يوسوس ولا يُجبر. فإذا غضبت فقل: «أعوذ بالله من الشيطان الرجيم»، فقد علمها النبي صلى الله عليه وسلم لرجل اشتد غضبه (رواه البخاري).
عمل في البيت: قولوها معًا بصوت هادئ عند أول خلاف اليوم، الكبار قبل الصغار.`,
          content_nl: `De eerste stap is weten hoe groot hij is. Allaah ﷻ zegt: ﴿إِنَّ كَيۡدَ ٱلشَّيۡطَٰنِ كَانَ ضَعِيفًا﴾ (De list van de satan is zwak.) [النساء: ٧٦]

Hij fluistert, maar hij dwingt niet. Ben je boos, zeg dan: «أعوذ بالله من الشيطان الرجيم» (ik zoek toevlucht bij Allaah tegen de verworpen satan). De Profeet ﷺ leerde het aan iemand die heel boos was. (al-Boechaarie)

Thuis doen: zeg dit samen, met rustige stem, bij de eerste ruzie van vandaag. De groten eerst.`,
          content_en: `The first step is to know how great he is. Allaah ﷻ says: ﴿إِنَّ كَيۡدَ ٱلشَّيۡطَٰنِ كَانَ ضَعِيفًا﴾ (The scheme of satan is weak.) [النساء: ٧٦]

He whispers, but he doesn't compel. When you are angry, say: «أعوذ بالله من الشيطان الرجيم» (I seek refuge with Allaah from the outcast satan). The Prophet ﷺ taught it to somebody who was very angry. (al-Boechaarie)

To do at home: say it together, in a calm voice, at today's first quarrel. The grown-ups first.`,
        },
      ],
      title_nl: "Shaytan",
      title_en: "Shaytan",
    },
    {
      title: "النفس (الذات)",
      sections: [
        {
          title: "",
          content: `النفس ليست شرًا كلها. هي كالولد: إن أهملتها لعبت، وإن قسوت عليها نفرت، وإن صحبتها تعلمت.
قال الله ﷻ: ﴿وَأَمَّا مَنۡ خَافَ مَقَامَ رَبِّهِۦ وَنَهَى ٱلنَّفۡسَ عَنِ ٱلۡهَوَىٰ فَإِنَّ ٱلۡجَنَّةَ هِيَ ٱلۡمَأۡوَىٰ﴾ [النازعات: ٤٠–٤١]
عمل في البيت: اتركوا اليوم شيئًا واحدًا تشتهونه ساعة واحدة، ثم خذوه. بهذا تعرف النفس أن «ليس الآن» ليست نهاية العالم.`,
          content_nl: `De ziel is niet alleen maar slecht. Zij is als een kind: verwaarloos je haar, dan doet ze wat ze wil; ben je hard, dan loopt ze weg; trek je met haar op, dan leert ze.

Allaah ﷻ zegt: ﴿وَأَمَّا مَنۡ خَافَ مَقَامَ رَبِّهِۦ وَنَهَى ٱلنَّفۡسَ عَنِ ٱلۡهَوَىٰ فَإِنَّ ٱلۡجَنَّةَ هِيَ ٱلۡمَأۡوَىٰ﴾ (Wie het staan voor zijn Heer vreesde en de ziel haar begeerte ontzegde, diens verblijf is het Paradijs.) [النازعات: ٤٠–٤١]

Thuis doen: laat vandaag één ding waar je zin in hebt een uur staan, en neem het dan. Zo leert de ziel dat “nu niet” niet het einde van de wereld is.`,
          content_en: `The soul isn't all bad. It is like a child: neglect it, and it does as it likes; be harsh, and it runs off; keep it company, and it learns.

Allaah ﷻ says: ﴿وَأَمَّا مَنۡ خَافَ مَقَامَ رَبِّهِۦ وَنَهَى ٱلنَّفۡسَ عَنِ ٱلۡهَوَىٰ فَإِنَّ ٱلۡجَنَّةَ هِيَ ٱلۡمَأۡوَىٰ﴾ (Whoever feared to stand before his Lord and kept the soul from its desire, Paradise is his abode.) [النازعات: ٤٠–٤١]

To do at home: today, leave one thing that you fancy for an hour, and then take it. So the soul learns that “not now” isn't the end of the world.`,
        },
      ],
      title_nl: "De ziel",
      title_en: "The soul",
    },
    {
      title: "الدنيا",
      sections: [
        {
          title: "",
          content: `الدنيا ليست عدوًا وهي في اليد، وإنما تصير عدوًا إذا دخلت القلب وأغلقت الباب.
وضع النبي صلى الله عليه وسلم يده على كتف عبد الله بن عمر وقال: «كُنْ فِي الدُّنْيَا كَأَنَّكَ غَرِيبٌ، أَوْ عَابِرُ سَبِيلٍ» (رواه البخاري). فالمسافر يأكل وينام ويفرح بالطريق، ويعرف أين بيته.
عمل في البيت: اختاروا شيئًا تحبونه وأعطوه لمن يحتاج إليه، وهو ما زال جديدًا.`,
          content_nl: `De wereld is geen vijand zolang je haar in je hand hebt. Zij wordt het als zij je hart binnenkomt en de deur achter zich dichtdoet.

De Profeet ﷺ legde zijn hand op de schouder van 3Abdoellaah ibn 3Oemar en zei: «كُنْ فِي الدُّنْيَا كَأَنَّكَ غَرِيبٌ، أَوْ عَابِرُ سَبِيلٍ» (Leef in deze wereld als een vreemdeling of een reiziger.) (al-Boechaarie) Een reiziger eet, slaapt en geniet van de weg. En hij weet waar zijn huis is.

Thuis doen: kies iets waar jullie aan gehecht zijn, en geef het aan iemand die het nodig heeft, terwijl het nog mooi is.`,
          content_en: `The world is no enemy as long as you hold it in your hand. It becomes one when it enters your heart and shuts the door behind it.

The Prophet ﷺ laid his hand on the shoulder of 3Abdoellaah ibn 3Oemar and said: «كُنْ فِي الدُّنْيَا كَأَنَّكَ غَرِيبٌ، أَوْ عَابِرُ سَبِيلٍ» (Live in this world like a stranger or a traveller.) (al-Boechaarie) A traveller eats, sleeps and enjoys the road. And knows where home is.

To do at home: choose something that you are attached to, and give it to somebody who needs it, while it is still fine.`,
        },
      ],
      title_nl: "De wereld",
      title_en: "The world",
    },
    {
      title: "فهرس الموضوعات",
      sections: [
        {
          title: "",
          content: `تقديم
كيف تقرأ هذا الكتاب؟
المقدمة العلمية
ثلاثة أعداء في يوم واحد
الشيطان: يوسوس ولا يُجبر
النفس: تتعلم إذا صحبتها
الدنيا: في اليد لا في القلب`,
          content_nl: `Vooraf
Hoe lees je dit boek?
Inleiding voor wie meer wil weten
Drie vijanden op één dag
De satan: hij fluistert, maar dwingt niet
De ziel: zij leert als je met haar optrekt
De wereld: in de hand, en niet in het hart`,
          content_en: `Before you begin
How to read this book
Introduction for whoever wants to know more
Three enemies in a single day
Satan: he whispers, but doesn't compel
The soul: it learns when you keep it company
The world: in the hand, and not in the heart`,
        },
      ],
      title_nl: "Onderwerpen",
      title_en: "Topics",
    },
  ],
};

/**
 * Only chapters is exported here; the id, the book's titles and its figures are not part of the
 * object. They come from the ninth row of ROWS in heads.ts, whose fourth figure, 8, equals the
 * number of chapters above: seven with text and the list of topics. Adding or removing a chapter
 * therefore means changing that figure by hand, since nothing here computes it. Modules are
 * evaluated once, so importers share this one object, and a change made to it by one of them would
 * be seen by the others.
 */
export default book;
