/*
 * Holds the whole text of one book as a single typed constant: an Arabic course on choosing a
 * spouse, with Dutch and English renderings beside it. The data nests from book to chapters to
 * sections, and the order of the arrays is the reading order, since no entry carries a number or
 * id. Each chapter here has exactly one section, whose Dutch and English titles repeat those of
 * the chapter, while the Arabic title stands on the chapter alone. Nothing is computed except the
 * first chapter's Arabic text, which is joined from an array of strings when the module loads.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler check every nested key, so a misspelt one fails here. Line
 * breaks are part of the text: template literals keep them, so continuation lines start at column
 * zero, as indentation would end up in the strings, and a raw backtick would end one. In the first
 * chapter join("\n") puts one break between entries, and an entry already ending in "\n" gives
 * two, hence a blank line: "a\n" and "b" become "a\n\nb". Translations are freer than the Arabic,
 * so paragraphs can't be paired by index. Underscores in numbers only separate digits: 38_413 is
 * 38413.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: [
            "الدَّرسُ الأول\n",
            "بدأ الشيخُ الدرسَ بسؤال: «لماذا تريدُ أن تتزوَّج؟» فقال واحد: «لأن أمي تُلِحُّ عليّ». وقال آخر: «لأن أصحابي كلَّهم تزوَّجوا». وسكت ثالث. فقال الشيخ: سكوتُه أصدقُ الأجوبة، فمن لا يعرفُ ماذا يريد لا يعرفُ من يختار.",
            "ثم ذكر أن الزواج ليس اتفاقًا على سكنٍ ومصروف، بل سمّاه الله عهدًا شديدًا: ﴿وَأَخَذۡنَ مِنكُم مِّيثَٰقًا غَلِيظࣰا ۝٢١﴾ [سورة النساء: ٢١]. ومن دخل عهدًا كهذا نظر أولًا فيما يستطيعُ أن يُعطي، ثم فيما يريدُ أن يأخذ.\n",
            "١. والزواجُ من طريق الأنبياء — لا ينقصُ من عبادة العابد شيئًا. قال الله تعالى: ﴿وَلَقَدۡ أَرۡسَلۡنَا رُسُلࣰا مِّن قَبۡلِكَ وَجَعَلۡنَا لَهُمۡ أَزۡوَٰجࣰا وَذُرِّيَّةࣰ﴾ [سورة الرعد: ٣٨].",
            "وأراد نفرٌ من الصحابة أن ينقطعوا للعبادة، فقال أحدُهم: لا أتزوَّجُ أبدًا. فقال النبي صلى الله عليه وسلم: «لَكِنِّي أَصُومُ وَأُفْطِرُ، وَأُصَلِّي وَأَرْقُدُ وَأَتَزَوَّجُ النِّسَاءَ، فَمَنْ رَغِبَ عَنْ سُنَّتِي فَلَيْسَ مِنِّي» (رواه البخاري).\n",
            "٢. والناسُ فيه مختلفون — فمنهم من يقدرُ عليه اليوم، ومنهم من لا يقدر. قال النبي صلى الله عليه وسلم: «يَا مَعْشَرَ الشَّبَابِ مَنِ اسْتَطَاعَ مِنْكُمُ الْبَاءَةَ فَلْيَتَزَوَّجْ، وَمَنْ لَمْ يَسْتَطِعْ فَعَلَيْهِ بِالصَّوْمِ فَإِنَّهُ لَهُ وِجَاءٌ» (رواه البخاري).",
            "و«الباءة» القدرةُ على الزواج وتكاليفه [من نفقةٍ وسكن]، ويدخلُ فيها عند الشيخ أن يقدرَ المرءُ على أن يعيشَ مع غيره: يسمع، ويعتذر، ويتحمَّلُ مزاجًا غيرَ مزاجه.\n",
            "ومن لا يقدرُ الآن لم يُترَك بلا طريق: ﴿وَلۡيَسۡتَعۡفِفِ ٱلَّذِينَ لَا يَجِدُونَ نِكَاحًا حَتَّىٰ يُغۡنِيَهُمُ ٱللَّهُ مِن فَضۡلِهِۦ﴾ [سورة النور: ٣٣]. فليَشغَل وقتَه بعملٍ وصحبةٍ طيبة، وليَغضَّ بصرَه، وليُرتِّب ما ينقصُه شيئًا بعد شيء.",
            "ونبَّه الشيخُ على ظنٍّ شائع، وهو أن الزواجَ يُصلِحُ صاحبَه — فمن كان سريعَ الغضب، أو مدمنًا، أو حزينًا لا يخرجُ من حزنه، فليبدأ بالعلاج [عند طبيبٍ أو مختص]، ثم يتزوَّج. وليست الزوجةُ دواءً، ولا الزوجُ كذلك.\n",
            "وسأله أحدُ الحاضرين أن يُرسِلَ إليه حالَه في رسالةٍ قصيرة (SMS) فيقولَ له: تزوَّجْ / لا تتزوَّج. فابتسم وقال: حياةٌ كاملةٌ لا تُقرَّرُ في سطرين، اجلِسْ مع من يعرفُك.",
            "أسئلة",
            "الجواب: تأخيرُ الزواج حتى تنتهيَ الدراسةُ ليس إثمًا في نفسه. لكنَّ من خاف على نفسه الحرامَ فليبحث عن طريقٍ يجمعُ بينهما [كسكنٍ صغير، أو عقدٍ يتأخَّرُ بعده الزفاف].\n",
            "الجواب: نعم، للمرأة أن تبدأ. فتُخبِرُ أباها أو أخاها أن فلانًا يُعجبُها خُلُقُه، وهم يسألون عنه. وليس في هذا نقصٌ من حيائها — بل هو بابٌ واضحٌ خيرٌ من الانتظار الطويل.",
            "ثم تكلَّم عن الخوف من الفقر. فذكر أن الله أمر بتزويج من لا زوجَ له، ثم قال: ﴿إِن يَكُونُواْ فُقَرَآءَ يُغۡنِهِمُ ٱللَّهُ مِن فَضۡلِهِۦۗ وَٱللَّهُ وَٰسِعٌ عَلِيمࣱ ۝٣٢﴾ [سورة النور: ٣٢]. وليس معنى هذا أن نتركَ الحساب، بل أن نحسبَ ونحن مطمئنون.\n",
            "وقال: لا تنظروا إلى الأعراس، بل إلى صباح الثلاثاء بعد سنتين — من يقومُ إلى الطفل؟ ومن يُعِدُّ الإفطار؟ ومن يعتذرُ أولًا؟ فهناك يظهرُ معنى قوله تعالى عن الزوجين إن كلًّا منهما لباسٌ للآخر (البقرة: ١٨٧).",
            "ثم جاء إلى حكم الزواج، فقال إن الفقهاء لم يجعلوا الناسَ فيه سواء. فلا تقُلْ لأحدٍ «يجبُ عليك أن تتزوَّج» وأنت لا تعرفُ مرضَه ولا دَينَه ولا ما مرَّ به.\n",
            "ومن أشكل عليه حالُه فليَعرِضْه على عالمٍ يثقُ به، ففي بعض التفصيل خلافٌ بين المذاهب، وما نذكرُه هنا هو المشهورُ في كتب الفقه [مختصَرًا].",
            "وللزواج خمسةُ أحكام، تختلف باختلاف حال كلِّ إنسان، ولا يَعرِفُ حالَه على الحقيقة إلا هو، وهي على الترتيب:\n",
            "واجبٌ على من يقدرُ عليه ويخافُ أن يقعَ في الزنا إن لم يتزوَّج، فقد قال الله تعالى: ﴿وَلَا تَقۡرَبُواْ ٱلزِّنَىٰٓۖ إِنَّهُۥ كَانَ فَٰحِشَةࣰ وَسَآءَ سَبِيلࣰا ۝٣٢﴾ [سورة الإسراء: ٣٢].",
            "ومستحبٌّ لمن يقدرُ عليه ويرغبُ فيه، وهو آمنٌ على نفسه. وهذا حالُ أكثر الناس، وفيه يُؤجَرُ المرءُ على نيَّته وعلى إحسانه إلى أهله.\n",
            "ومباحٌ لمن لا يرغبُ فيه ولا يضرُّه تركُه، كمن شُغِلَ عنه بكِبَرٍ أو مرض، إذا أخبر الطرفَ الآخرَ بحاله [ورضيَ به].",
            "ومكروهٌ لمن يخافُ أن يُقصِّرَ في حقِّ زوجه، ولا يُلِحُّ عليه شيء. فلينتظر حتى يُصلِحَ ما يخافُه، فالتأخيرُ هنا رحمةٌ بإنسانٍ آخر.\n",
            "وحرامٌ على من يعرفُ أنه سيظلمُ زوجَه، أو يتزوَّجُ ليؤذيَ أو ليأخذَ مالًا. فقد أمر الله الأزواجَ: ﴿وَعَاشِرُوهُنَّ بِٱلۡمَعۡرُوفِ﴾ [سورة النساء: ١٩]، فمن نوى غيرَ ذلك فلا يدخلْ هذا العهد.",
          ].join("\n"),
          content_nl: `De sheikh begon de eerste les met een vraag: “Waarom wil jij trouwen?” “Omdat mijn moeder erover blijft beginnen,” zei de een. “Omdat al mijn vrienden getrouwd zijn,” zei een ander. Een derde zei niets. “Dat is het eerlijkste antwoord,” zei de sheikh. “Wie niet weet wat hij zoekt, weet ook niet wie hij moet kiezen.”
Trouwen is meer dan samen een huis en een rekening delen. De Qur'aan noemt het huwelijk «مِّيثَٰقًا غَلِيظࣰا», interpretatie van de betekenis: «een plechtig verbond». (an-Nisaa': 21) Kijk dus eerst wat jij te geven hebt, en dan pas wat je wilt krijgen.
De profeten trouwden ook, en het maakte hun aanbidding niet minder. Toen een paar metgezellen helemaal voor het gebed wilden leven, en een van hen nooit wilde trouwen, zei de Profeet ﷺ dat hij zelf vastte en at, bad en sliep, en met vrouwen trouwde (al-Boechaarie).
Niet iedereen kan het op dit moment. Tegen jongeren zei hij: «مَنِ اسْتَطَاعَ مِنْكُمُ الْبَاءَةَ فَلْيَتَزَوَّجْ، وَمَنْ لَمْ يَسْتَطِعْ فَعَلَيْهِ بِالصَّوْمِ», interpretatie van de betekenis: «Wie van jullie kan trouwen, laat hem trouwen, en wie het niet kan, laat hem vasten.» (al-Boechaarie) Bij kunnen hoort geld, en volgens de sheikh ook dat je met een ander kunt leven: luisteren, sorry zeggen, en verdragen dat iemand 's ochtends niet praat.
Een huwelijk geneest niemand. Ben je snel woedend, verslaafd, of al lang somber, zoek dan eerst hulp en trouw daarna. Je man of vrouw is geen medicijn.
Het antwoord is dus niet voor iedereen gelijk. Rechtsgeleerden noemen vijf mogelijkheden, en alleen jij weet welke bij jou hoort. Twijfel je, leg je situatie dan voor aan een geleerde die je vertrouwt, want over de details verschillen de rechtsscholen.
Trouwen is verplicht als je het kunt, en bang bent dat je anders zina (seks buiten het huwelijk) pleegt.
Het is aanbevolen als je het kunt en graag wilt, en je jezelf goed in de hand hebt. Dat geldt voor de meeste mensen.
Het is toegestaan als je er geen behoefte aan hebt en het niemand schaadt, zolang de ander dat van tevoren weet.
Het is afgeraden als je bang bent dat je de ander tekort zult doen, en er niets is wat je opjaagt.
En het is verboden als je weet dat je de ander onrecht zult aandoen, of als het je om geld of wraak te doen is.`,
          title_nl: "Waarom trouwen?",
          content_en: `The sheikh began the first lesson with a question: “Why do you want to marry?” “Because my mother keeps bringing it up,” said one. “Because all my friends are married,” said another. A third said nothing. “That is the most honest answer,” said the sheikh. “Whoever doesn't know what they are looking for doesn't know whom to choose either.”
Marrying is more than sharing a home and an account. The Qur'aan calls marriage «مِّيثَٰقًا غَلِيظࣰا», interpretation of the meaning: «a solemn covenant». (an-Nisaa': 21) So first see what you have to give, and only then what you want to get.
The prophets married too, and it made their worship no less. When a few companions wanted to live for prayer alone, and one of them never to marry, the Prophet ﷺ said that he himself fasted and ate, prayed and slept, and married women (al-Boechaarie).
Not everybody is able to at this moment. To young people he said: «مَنِ اسْتَطَاعَ مِنْكُمُ الْبَاءَةَ فَلْيَتَزَوَّجْ، وَمَنْ لَمْ يَسْتَطِعْ فَعَلَيْهِ بِالصَّوْمِ», interpretation of the meaning: «Whoever of you is able to marry, let him marry, and whoever isn't, let him fast.» (al-Boechaarie) Being able includes money, and according to the sheikh also that you can live with another: listen, say sorry, and put up with somebody who doesn't talk in the morning.
A marriage cures nobody. If you are quick to rage, addicted, or have been gloomy for long, look for help first and marry afterwards. Your husband or wife isn't a medicine.
So the answer isn't the same for everybody. Jurists name five possibilities, and only you know which is yours. If you are in doubt, put your situation to a scholar whom you trust, for the schools differ about the details.
Marrying is obligatory if you are able to, and fear that otherwise you will commit zina (sex outside marriage).
It is recommended if you are able to and would like to, and you have yourself well in hand. That holds for most people.
It is allowed if you feel no need for it and it harms nobody, as long as the other knows beforehand.
It is discouraged if you fear that you will fall short towards the other, and nothing is pressing you.
And it is forbidden if you know that you will wrong the other, or if you are after money or revenge.`,
          title_en: "Why marry?",
        },
      ],
      title_nl: "Waarom trouwen?",
      title_en: "Why marry?",
    },
    {
      title: "السَّكَنُ أولُ مقاصد الزواج.",
      sections: [
        {
          content: `قال الله تعالى: ﴿وَمِنۡ ءَايَٰتِهِۦٓ أَنۡ خَلَقَ لَكُم مِّنۡ أَنفُسِكُمۡ أَزۡوَٰجࣰا لِّتَسۡكُنُوٓاْ إِلَيۡهَا وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ [سورة الروم: ٢١].

فذكر السكنَ أولًا: أن تكونَ مع إنسانٍ فتهدأ. ثم المودّةَ لأيام القوة، والرحمةَ لأيام الضعف.

فإذا لقيتَ من تُفكِّرُ فيه فلا تسأل فقط: هل يُعجبُني؟ اسأل نفسَك في طريق العودة: هل أنا الآن أهدأُ أم أكثرُ توترًا؟`,
          content_nl: `In de Qur'aan staat waarvoor Allaah mensen aan elkaar geeft: «لِّتَسۡكُنُوٓاْ إِلَيۡهَا وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً», interpretatie van de betekenis: «zodat jullie rust bij hen vinden, en Hij bracht tussen jullie liefde en barmhartigheid». (ar-Roem: 21)
Rust staat voorop. De liefde is er voor de sterke dagen, en de barmhartigheid voor de zwakke.
Heb je iemand ontmoet, vraag je dan niet alleen af of je hem leuk vindt. Vraag je op weg naar huis af: ben ik nu rustiger, of juist gespannen?`,
          title_nl: "Bij wie word je rustig?",
          content_en: `The Qur'aan says what Allaah gives people to each other for: «لِّتَسۡكُنُوٓاْ إِلَيۡهَا وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً», interpretation of the meaning: «so that you may find rest with them, and He placed love and mercy between you». (ar-Roem: 21)
Rest comes first. The love is there for the strong days, and the mercy for the weak ones.
When you have met somebody, don't only ask yourself whether you like them. On the way home ask yourself: am I calmer now, or rather more tense?`,
          title_en: "Who makes you feel calm?",
        },
      ],
      title_nl: "Bij wie word je rustig?",
      title_en: "Who makes you feel calm?",
    },
    {
      title: "الكفاءةُ أن تتقارب الحياتان.",
      sections: [
        {
          content: `الكفاءةُ أن يكونَ الزوجان متقاربَين في الدين، وزاد بعضُ الفقهاء أمورًا أخرى كالمال والنسب، واختلفوا فيها. وأكرمُ الناس عند الله أتقاهم، لا أغناهم.

لكنَّ الفرقَ الكبيرَ في العادات يُتعِب: هو ينامُ بعد العشاء، وبيتُ أهلها يبدأُ سهرتَه حينها. فاكتبا يومًا عاديًا من حياة كلٍّ منكما، وضعا الورقتين جنبًا إلى جنب. وما اختلف فاسألا: أيُّنا يُحبُّ أن يُغيِّرَه؟`,
          content_nl: `Kafaa'ah betekent dat twee mensen bij elkaar passen. Het gaat eerst om hoe zij hun geloof beleven. Sommige rechtsgeleerden noemden ook geld en afkomst, en daar verschillen zij over. Bij Allaah telt wie Hem het meest vreest, en niet wie het rijkst is.
Toch kan een groot verschil in gewoonten vermoeiend zijn. Hij ligt om tien uur in bed, en bij haar thuis komt dan net de thee op tafel. Schrijf allebei een gewone dag op en leg de blaadjes naast elkaar. Waar ze verschillen, vraag je: wie van ons zou dit graag anders willen?`,
          title_nl: "De kafaa'ah",
          content_en: `Kafaa'ah means that two people suit each other. It is first of all about how they live their faith. Some jurists also named money and descent, and about that they differ. With Allaah what counts is who fears Him most, and not who is richest.
Still, a great difference in habits can be tiring. He is in bed by ten, and at her home that is when the tea is served. Both of you, write down an ordinary day and put the sheets side by side. Where they differ, ask: which of us would like to change this?`,
          title_en: "Kafaa'ah",
        },
      ],
      title_nl: "De kafaa'ah",
      title_en: "Kafaa'ah",
    },
    {
      title: "كيف يُعرَفُ الدِّين؟",
      sections: [
        {
          content: `قال النبي صلى الله عليه وسلم: «تُنْكَحُ الْمَرْأَةُ لأَرْبَعٍ لِمَالِهَا وَلِحَسَبِهَا وَجَمَالِهَا وَلِدِينِهَا، فَاظْفَرْ بِذَاتِ الدِّينِ تَرِبَتْ يَدَاكَ» (رواه البخاري).

والدينُ لا يُقاسُ باللباس وحده، ولا بعدد الدروس. انظر ماذا يفعلُ حين يدخلُ وقتُ الصلاة وهو مشغول، وكيف يتكلمُ عن غائب، وهل يردُّ ما استعار.

والمرأةُ تسألُ الأسئلةَ نفسَها عن الرجل.`,
          content_nl: `De Profeet ﷺ zei dat een vrouw om vier dingen ten huwelijk wordt gevraagd: haar geld, haar familie, haar schoonheid en haar godsdienst. En toen: «فَاظْفَرْ بِذَاتِ الدِّينِ», interpretatie van de betekenis: «Kies dus degene die naar haar godsdienst leeft.» (al-Boechaarie)
Dat zie je niet aan kleren alleen, en ook niet aan het aantal lessen dat iemand volgt. Let op wat hij doet als het gebedstijd is en hij het druk heeft. Luister hoe hij praat over iemand die er niet bij is. En brengt hij terug wat hij geleend heeft?
Een vrouw stelt over een man precies dezelfde vragen.`,
          title_nl: "Waaraan zie je iemands geloof?",
          content_en: `The Prophet ﷺ said that a woman is asked in marriage for four things: her money, her family, her beauty and her religion. And then: «فَاظْفَرْ بِذَاتِ الدِّينِ», interpretation of the meaning: «So choose the one who lives by her religion.» (al-Boechaarie)
You can't tell that from clothes alone, nor from the number of lessons that somebody follows. Notice what he does when it is time for prayer and he is busy. Listen to how he talks about somebody who isn't there. And does he bring back what he borrowed?
A woman asks exactly the same questions about a man.`,
          title_en: "How can you tell somebody's faith?",
        },
      ],
      title_nl: "Waaraan zie je iemands geloof?",
      title_en: "How can you tell somebody's faith?",
    },
    {
      title: "واجبُ الأسبوع: اكتب عن نفسك.",
      sections: [
        {
          content: `قبل أن تكتبَ قائمةً بما تريدُه في زوجك، اكتب قائمةً بما سيجدُه هو فيك.

ثلاثةُ أشياء يفرحُ بها من يعيشُ معك، واثنان سيتعبُ منهما. ثم أعطِ الورقةَ لأختك أو لصديقٍ صريح، واسأله: ماذا نسيت؟

واختر واحدًا من الاثنين وابدأ به هذا الشهر. فمن أراد زوجًا صالحًا بدأ بالزوج الذي يملكُه الآن: نفسِه.`,
          content_nl: `Heb je een lijstje met wat je in een ander zoekt? Leg het weg, en maak eerst een lijstje van wat de ander aan jou krijgt.
Schrijf drie dingen op waar iemand die met je samenleeft blij van wordt, en twee waar hij moe van wordt. Geef het aan je zus of aan een eerlijke vriend, en vraag wat je vergeten bent.
Kies van die twee er één, en begin er deze maand mee. De enige partner aan wie je nu al kunt werken, ben jijzelf.`,
          title_nl: "Opdracht: een lijstje over jezelf",
          content_en: `Do you have a list of what you are looking for in another? Put it away, and first make a list of what the other gets in you.
Write down three things that make somebody who lives with you happy, and two that tire them. Give it to your sister or to an honest friend, and ask what you have forgotten.
Choose one of those two, and begin with it this month. The only partner you can already work on is you.`,
          title_en: "Task: a list about yourself",
        },
      ],
      title_nl: "Opdracht: een lijstje over jezelf",
      title_en: "Task: a list about yourself",
    },
    {
      title: "القلوبُ تتعارف.",
      sections: [
        {
          content: `قال النبي صلى الله عليه وسلم: «الأَرْوَاحُ جُنُودٌ مُجَنَّدَةٌ، فَمَا تَعَارَفَ مِنْهَا ائْتَلَفَ، وَمَا تَنَاكَرَ مِنْهَا اخْتَلَفَ» (رواه البخاري).

فلا يكفي أن يكونَ الرجلُ صالحًا حتى تقبليه. وقد يَصلُحُ لأختك ولا يَصلُحُ لك. ومن قالت: «لا أجدُ في نفسي قَبولًا» فلا تُلام ولا تُسألُ عن دليل.

ولا تنتظرا نارًا من أول نظرة. يكفي في البداية أن تُحِبَّا أن يطولَ الحديثُ قليلًا.`,
          content_nl: `De Profeet ﷺ zei: «الأَرْوَاحُ جُنُودٌ مُجَنَّدَةٌ، فَمَا تَعَارَفَ مِنْهَا ائْتَلَفَ», interpretatie van de betekenis: «Zielen zijn als verzamelde legers. Die elkaar herkennen, trekken naar elkaar toe.» (al-Boechaarie)
Iemand kan een goed mens zijn en toch niet bij jou passen. Misschien past hij bij je zus. Zeg je “ik voel het niet”, dan hoef je dat aan niemand te bewijzen.
Wacht ook niet op vuurwerk. Voor het begin is het genoeg als jullie allebei wel wat langer hadden willen praten.`,
          title_nl: "De klik mag meetellen",
          content_en: `The Prophet ﷺ said: «الأَرْوَاحُ جُنُودٌ مُجَنَّدَةٌ، فَمَا تَعَارَفَ مِنْهَا ائْتَلَفَ», interpretation of the meaning: «Souls are like gathered armies. Those that recognise each other are drawn together.» (al-Boechaarie)
Somebody can be a good person and still not suit you. Perhaps he suits your sister. If you say “I don't feel it”, you needn't prove that to anybody.
Don't wait for fireworks either. For a beginning it is enough if both of you would have liked to talk a little longer.`,
          title_en: "The spark may count",
        },
      ],
      title_nl: "De klik mag meetellen",
      title_en: "The spark may count",
    },
    {
      title: "القويُّ الأمين.",
      sections: [
        {
          content: `سقى موسى عليه السلام لامرأتين ولم يطلب أجرًا، ثم انصرف إلى الظل. فقالت إحداهما لأبيها: ﴿يَـٰٓأَبَتِ ٱسۡتَـٔۡجِرۡهُۖ إِنَّ خَيۡرَ مَنِ ٱسۡتَـٔۡجَرۡتَ ٱلۡقَوِيُّ ٱلۡأَمِينُ﴾ [سورة القصص: ٢٦].

رأته يعملُ وهو متعَب، ورأته يحفظُ أدبَه ولا أحدَ يراقبُه.

فانظر إلى من تختارُه في عملٍ لا في مقهى. اذهبوا لمساعدة قريبٍ في نقل بيته، ولتحضر العائلتان. ففي ساعتين تعرفُ من يحمل، ومن يشكو، ومن يُضحِكُ الأطفال.`,
          content_nl: `Moesaa gaf het vee van twee vrouwen te drinken, vroeg er niets voor, en ging weer in de schaduw zitten. Een van hen zei later tegen haar vader: «إِنَّ خَيۡرَ مَنِ ٱسۡتَـٔۡجَرۡتَ ٱلۡقَوِيُّ ٱلۡأَمِينُ», interpretatie van de betekenis: «De beste die je in dienst kunt nemen, is iemand die sterk en betrouwbaar is.» (al-Qasas: 26)
Zij had hem zien werken toen hij moe was, en gezien hoe netjes hij bleef terwijl niemand op hem lette.
Kijk dus naar iemand terwijl hij iets doet, en niet alleen in een café. Help met beide families een oom verhuizen. Na twee uur weet je wie er tilt, wie er klaagt, en wie de kinderen aan het lachen krijgt.`,
          title_nl: "Sterk en betrouwbaar",
          content_en: `Moesaa watered the flock of two women, asked nothing for it, and went back to sit in the shade. Later one of them said to her father: «إِنَّ خَيۡرَ مَنِ ٱسۡتَـٔۡجَرۡتَ ٱلۡقَوِيُّ ٱلۡأَمِينُ», interpretation of the meaning: «The best that you can hire is somebody strong and trustworthy.» (al-Qasas: 26)
She had seen him work when he was tired, and seen how decent he remained while nobody was watching him.
So look at somebody while they are doing something, and not only in a café. With both families, help an uncle move house. After two hours you know who lifts, who complains, and who makes the children laugh.`,
          title_en: "Strong and trustworthy",
        },
      ],
      title_nl: "Sterk en betrouwbaar",
      title_en: "Strong and trustworthy",
    },
    {
      title: "كم نحتاجُ من المال؟",
      sections: [
        {
          content: `قال الله تعالى: ﴿لِيُنفِقۡ ذُو سَعَةࣲ مِّن سَعَتِهِۦ﴾ [سورة الطلاق: ٧]. فلا يُطلَبُ من صاحب الدخل القليل بيتُ صاحب الدخل الكبير.

احسبا شهرًا واحدًا: السكن / الطعام / المواصلات / ما نُعطيه لأهلنا / شيءٌ للطوارئ. فإن كفى الدخلُ لهذا فقد كفى للبداية.

ولا تقترضا من أجل حفلة. فالضيفُ ينسى الورد، والقِسطُ لا ينساكما.`,
          content_nl: `In de Qur'aan staat: «لِيُنفِقۡ ذُو سَعَةࣲ مِّن سَعَتِهِۦ», interpretatie van de betekenis: «Laat wie ruim heeft, uitgeven naar wat hij heeft.» (at-Talaaq: 7) Van een klein inkomen vraag je dus geen groot huis.
Reken samen één maand uit: de huur, het eten, het vervoer, wat jullie aan ouders geven, en iets voor als de wasmachine stukgaat. Past dat, dan heb je genoeg om te beginnen.
Leen geen geld voor een feest. De gasten zijn de bloemen na een week vergeten, en de bank vergeet jullie niet.`,
          title_nl: "Hoeveel geld is genoeg?",
          content_en: `The Qur'aan says: «لِيُنفِقۡ ذُو سَعَةࣲ مِّن سَعَتِهِۦ», interpretation of the meaning: «Let whoever has plenty spend according to what they have.» (at-Talaaq: 7) So don't expect a large house from a small income.
Together, work out a single month: the rent, the food, the transport, what you give your parents, and something for when the washing machine breaks down. If that fits, you have enough to begin with.
Don't borrow money for a party. The guests have forgotten the flowers after a week, and the bank doesn't forget you.`,
          title_en: "How much money is enough?",
        },
      ],
      title_nl: "Hoeveel geld is genoeg?",
      title_en: "How much money is enough?",
    },
    {
      title: "إذا سُئلتَ عن خاطبٍ فاصدُق.",
      sections: [
        {
          content: `خطب فاطمةَ بنتَ قيسٍ رضي الله عنها رجلان، فاستشارت النبيَّ صلى الله عليه وسلم، فذكر لها ما في كلٍّ منهما، وقال عن أحدهما: «فَلاَ يَضَعُ عَصَاهُ عَنْ عَاتَقِهِ» (رواه مسلم). ثم دلَّها على ثالث.

فمن سُئل عن خاطبٍ فليقُل ما يعرفُه مما يُهِمُّ الزواج، ولا يزِد. ومن عَلِمَ أنه يضربُ أو لا يُنفِقُ ثم سكت فقد غشَّ من استشاره.

ومن يسألُ فليسأل عن شيءٍ محدَّد: كيف كان حين خسر عملَه؟`,
          content_nl: `Twee mannen wilden met Faatimah bint Qays trouwen. Zij vroeg de Profeet ﷺ om raad, en hij was eerlijk over allebei. Over de een zei hij dat hij zijn stok niet van zijn schouder legde, en over de ander dat hij geen geld had. Toen raadde hij haar een derde aan (Moeslim).
Vraagt iemand jou naar een huwelijkskandidaat, vertel dan wat je weet en wat ertoe doet, en niet meer dan dat. Weet je dat hij slaat of niet voor zijn gezin zorgt, dan is zwijgen bedrog.
Doe je zelf navraag, vraag dan iets waar een verhaal op volgt. Niet “is hij aardig?”, maar “hoe was hij toen hij zijn baan kwijtraakte?”`,
          title_nl: "Eerlijk zijn over een kandidaat",
          content_en: `Two men wanted to marry Faatimah bint Qays. She asked the Prophet ﷺ for advice, and he was honest about both. Of one he said that he didn't put down the stick from his shoulder, and of the other that he had no money. Then he advised her to take a third (Moeslim).
If somebody asks you about a suitor, tell what you know and what matters, and no more than that. If you know that he hits or doesn't provide for his family, silence is deceit.
If you make inquiries yourself, ask something that will be answered with a story. Not “is he nice?”, but “what was he like when he lost his job?”`,
          title_en: "Being honest about a suitor",
        },
      ],
      title_nl: "Eerlijk zijn over een kandidaat",
      title_en: "Being honest about a suitor",
    },
    {
      title: "الاستخارةُ لا تنتظرُ حُلمًا.",
      sections: [
        {
          content: `كان النبي صلى الله عليه وسلم يُعلِّمُ أصحابَه الاستخارةَ في الأمور كما يُعلِّمُهم السورةَ من القرآن: ركعتان، ثم دعاء، وفيه: «وَاقْدُرْ لِي الْخَيْرَ حَيْثُ كَانَ ثُمَّ أَرْضِنِي بِهِ» (رواه البخاري).

وليس في الحديث أن ترى منامًا. فاسأل، وشاوِر، ثم استخِر، ثم امضِ فيما ظهر لك. فإن تيسَّر فالحمد لله، وإن أُغلِقَ البابُ فقد دعوتَ الله أن يصرفَه عنك.`,
          content_nl: `De Profeet ﷺ leerde zijn metgezellen het gebed om de beste keuze (istikhaarah) zoals hij hun een soera leerde: twee gebedseenheden, en daarna een smeekbede. Daarin vraag je Allaah ook om tevreden te zijn met het goede, waar het ook is (al-Boechaarie).
Over een droom die je dan zou krijgen, staat er niets in. Doe eerst navraag en vraag raad, bid dan, en ga door met wat je het beste lijkt. Gaat het vanzelf, wees dan dankbaar. Gaat de deur dicht, dan had je daar ook om gevraagd.`,
          title_nl: "Istikhaarah: je hoeft niet te dromen",
          content_en: `The Prophet ﷺ taught his companions the prayer for the best choice (istikhaarah) as he taught them a surah: two units of prayer, and then a supplication. In it you also ask Allaah to make you content with what is good, wherever it is (al-Boechaarie).
It says nothing about a dream that you would then have. First make inquiries and ask for advice, then pray, and go on with what seems best to you. If it goes smoothly, be thankful. If the door closes, you had asked for that, too.`,
          title_en: "Istikhaarah: you needn't dream",
        },
      ],
      title_nl: "Istikhaarah: je hoeft niet te dromen",
      title_en: "Istikhaarah: you needn't dream",
    },
    {
      title: "أبي لا يوافق.",
      sections: [
        {
          content: `لا تبدأ بالدفاع. قل: «يا أبي، ما الذي يُقلقُك فيه؟» واكتب الجوابَ كما قاله.

فإن كان سببًا يتعلَّقُ بدينه أو خُلُقه فخذه بجدّ، فهو يرى ما لا تراه. وإن كان لأنه من بلدٍ آخر فاطلب من قريبٍ حكيمٍ أن يتكلَّم معه، وليَلتقيا على الطعام.

وإن أُغلِقَ البابُ بلا سببٍ صحيح فاسألا عالمًا أو إمامًا معروفًا، ولا تتزوَّجا في السرّ.`,
          content_nl: `Ga niet meteen in de verdediging. Vraag: “Papa, waar maak je je bij hem zorgen over?” En schrijf het antwoord op zoals hij het zegt.
Gaat het om zijn geloof of zijn karakter, neem het dan serieus, want je vader ziet misschien iets wat jij niet ziet. Gaat het erom dat hij uit een ander land komt, vraag dan een wijze oom of tante om te praten, en laat ze samen eten.
Blijft het nee zonder goede reden? Leg het dan samen voor aan een geleerde of een imam die bekendstaat als eerlijk. Trouw niet in het geheim.`,
          title_nl: "Mijn vader is het er niet mee eens",
          content_en: `Don't go on the defensive at once. Ask: “Dad, what worries you about him?” And write down the answer as he says it.
If it is about his faith or his character, take it seriously, for your father may see something that you don't. If it is that he comes from another country, ask a wise uncle or aunt to have a talk, and let them eat together.
Is it still no without a good reason? Then together put it to a scholar or an imam who is known to be fair. Don't marry in secret.`,
          title_en: "My father doesn't agree",
        },
      ],
      title_nl: "Mijn vader is het er niet mee eens",
      title_en: "My father doesn't agree",
    },
    {
      title: "تعرَّفتُ عليه من الشاشة.",
      sections: [
        {
          content: `قد يبدأ الخيرُ من رسالة، لكنَّ الرسائلَ تُخفي نصفَ الإنسان: صوتَه، ونظرتَه إلى أمه، وما يفعلُه حين يتأخَّرُ الطعام.

فاجعل لها حدًّا: أسبوعان من الكتابة، ثم مكالمةٌ يعلمُ بها الأهل، ثم لقاء. ومن وجد لكلِّ موعدٍ عذرًا فقد أجابك.

ولا ترسل مالًا ولا صورةً ولا نسخةً من هويتك. واسأل عنه إنسانًا رآه بعينه.`,
          content_nl: `Er kan iets goeds beginnen met een berichtje. Maar een scherm laat maar de helft van iemand zien. Je hoort zijn stem niet, je ziet niet hoe hij naar zijn moeder kijkt, en niet wat hij doet als het eten te laat is.
Houd het daarom kort: twee weken schrijven, dan een gesprek waar je ouders van weten, en dan een bezoek. Wie voor elke afspraak een smoes heeft, heeft je al antwoord gegeven.
Stuur geen geld, geen foto's en geen kopie van je paspoort. En vraag naar hem bij iemand die hem in het echt heeft gezien.`,
          title_nl: "Ontmoet via een scherm",
          content_en: `Something good can begin with a message. But a screen shows only half of somebody. You don't hear their voice, you don't see how they look at their mother, nor what they do when dinner is late.
So keep it short: two weeks of writing, then a talk that your parents know of, and then a visit. Whoever has an excuse for every appointment has already given you an answer.
Send no money, no photos and no copy of your passport. And ask somebody who has met them in real life.`,
          title_en: "Met through a screen",
        },
      ],
      title_nl: "Ontmoet via een scherm",
      title_en: "Met through a screen",
    },
    {
      title: "من سبق له الزواج.",
      sections: [
        {
          content: `مات والدُ جابرٍ رضي الله عنه وترك له أخواتٍ صغارًا، فتزوَّج امرأةً سبق لها الزواج، وقال للنبي صلى الله عليه وسلم: «فَتَزَوَّجْتُ ثَيِّبًا لِتَقُومَ عَلَيْهِنَّ وَتُؤَدِّبَهُنَّ» (رواه البخاري). اختار من تناسبُ بيتَه.

فلا تحكم على إنسانٍ بأنه مطلَّقٌ أو أرمل. اسأله ماذا تعلَّم.

وإن كان له أولادٌ فأنت تدخلُ بيتًا، لا قلبًا واحدًا. فتعرَّف عليهم على مهل، ولا تَعِدهم بأنك أبٌ أو أمٌّ جديدة.`,
          content_nl: `Djaabirs vader was gestorven, en hij bleef achter met zijn jonge zusjes. Hij trouwde met een vrouw die al eerder getrouwd was, en legde de Profeet ﷺ uit waarom: zij kon voor zijn zusjes zorgen en hen opvoeden (al-Boechaarie). Hij koos wie bij zijn huis paste.
Schrijf iemand dus niet af omdat hij gescheiden is of zijn vrouw verloor. Vraag liever wat hij ervan geleerd heeft.
Zijn er kinderen, dan trouw je met een heel huis. Leer ze rustig kennen, en beloof niet dat je hun nieuwe vader of moeder wordt. Dat woord komt van hen, of het komt niet.`,
          title_nl: "Wie al eerder getrouwd was",
          content_en: `Djaabir's father had died, and he was left with his young sisters. He married a woman who had been married before, and explained to the Prophet ﷺ why: she could look after his sisters and bring them up (al-Boechaarie). He chose who suited his home.
So don't write somebody off because he is divorced or lost his wife. Rather ask what he has learned from it.
If there are children, you marry a whole house. Get to know them gently, and don't promise that you will be their new father or mother. That word comes from them, or it doesn't come.`,
          title_en: "Those who were married before",
        },
      ],
      title_nl: "Wie al eerder getrouwd was",
      title_en: "Those who were married before",
    },
    {
      title: "أسئلةُ الحاضرين.",
      sections: [
        {
          content: `الجواب: إن كان يصلي أحيانًا ويتركُ أحيانًا فلا تتزوَّجيه على أمل أن تُغيِّريه. قولي له ما يُهمُّك، وانظري ماذا يفعلُ لنفسه في الشهور القادمة، لا ما يفعلُه لإرضائك.

الجواب: لا بأسَ أن تكونَ أكبرَ منه. والسؤالُ الأنفع: هل تريدان الشيءَ نفسَه في السنوات العشر القادمة، من أولادٍ ودراسةٍ وسكن؟ فالأعمارُ تتقاربُ مع الأيام، والطرقُ لا تتقاربُ وحدَها.

الجواب: من أعجبَه اثنان فلا يُعلِّقْهما معًا. ليختر من يسألُ عنه أولًا، ويُنهِ أمرَه معه قبل أن يلتفتَ إلى الآخر.`,
          content_nl: `Vraag: Hij bidt soms wel en soms niet. Verandert dat als we getrouwd zijn?
Antwoord: Reken daar niet op. Zeg wat voor jou belangrijk is, en kijk de komende maanden wat hij doet omdat hij het zelf wil, en niet om jou een plezier te doen.
Vraag: Zij is ouder dan ik. Is dat een bezwaar?
Antwoord: Voor de godsdienst niet. Vraag liever of jullie de komende tien jaar hetzelfde willen: kinderen, een studie, een andere stad. Aan een paar jaar verschil wen je, aan twee verschillende plannen niet.
Vraag: Er zijn er twee die ik aardig vind. Mag ik met allebei praten?
Antwoord: Houd niemand aan het lijntje. Kies naar wie je eerst navraag doet, en rond dat af voordat je naar de ander kijkt.`,
          title_nl: "Vragen",
          content_en: `Question: Sometimes he prays and sometimes he doesn't. Will that change when we are married?
Answer: Don't count on it. Say what matters to you, and in the coming months see what he does because he wants to himself, and not to please you.
Question: She is older than I am. Is that an objection?
Answer: Not in the religion. Rather ask whether you want the same in the next ten years: children, studies, another city. You get used to a few years' difference, but not to two different plans.
Question: There are two whom I like. May I talk to both?
Answer: Keep nobody dangling. Choose whom you will ask about first, and settle that before you look at the other.`,
          title_en: "Questions",
        },
      ],
      title_nl: "Vragen",
      title_en: "Questions",
    },
    {
      title: "إذا اختلف الدين.",
      sections: [
        {
          content: `لا تتزوَّجُ المسلمةُ إلا مسلمًا، ولا يتزوَّجُ المسلمُ مشركة (البقرة: ٢٢١). وأباح الله للمسلم العفيفاتِ من أهل الكتاب، وهم اليهود والنصارى (المائدة: ٥).

لكنَّ المباحَ يحتاجُ إلى تفكير: أيُّ عيدٍ يحتفلُ به الأولاد؟ وماذا لو افترقتما؟ ولذلك نصح كثيرٌ من العلماء بتركه في بلادٍ يصعبُ فيها حفظُ دين الأولاد.

ومن أسلم حديثًا فلا يُسرَع به إلى الزواج. ليكن إسلامُه لله، لا لعقدٍ ينتظرُه.`,
          content_nl: `Een moslima trouwt alleen met een moslim, en een moslim trouwt niet met een vrouw die afgoden aanbidt (al-Baqarah: 221). Met een kuise joodse of christelijke vrouw mag hij wel trouwen (al-Maa'idah: 5).
Dat iets mag, wil niet zeggen dat het makkelijk is. Welke feesten vieren de kinderen? En wat als jullie uit elkaar gaan? Daarom raden veel geleerden het af waar het moeilijk is om kinderen met hun geloof groot te brengen.
Is iemand net moslim geworden, maak dan geen haast met een bruiloft. Laat hem het voor Allaah doen, en niet voor een handtekening.`,
          title_nl: "Als jullie geloof verschilt",
          content_en: `A Muslim woman only marries a Muslim, and a Muslim man doesn't marry a woman who worships idols (al-Baqarah: 221). A chaste Jewish or Christian woman he may marry (al-Maa'idah: 5).
That something is allowed doesn't mean that it is easy. Which feasts do the children celebrate? And what if you part? So many scholars advise against it where it is hard to bring up children with their faith.
If somebody has just become a Muslim, don't hurry to a wedding. Let them do it for Allaah, and not for a signature.`,
          title_en: "When your religion differs",
        },
      ],
      title_nl: "Als jullie geloof verschilt",
      title_en: "When your religion differs",
    },
    {
      title: "لم يأتِ أحدٌ بعد.",
      sections: [
        {
          content: `من لم يتزوَّج فليس نصفَ إنسان، وحياتُه ليست غرفةَ انتظار. فتعلَّم، وسافر، واخدم أهلَك، واصنع بيتًا صغيرًا تُحبُّ أن ترجعَ إليه.

وأخبر ثلاثةً تثقُ بهم أنك تبحث، وقل لهم ما يُهمُّك حقًّا. فأكثرُ الناس يظنُّون أنك لا تريد.

ولا تقبل من يؤذيك خوفًا من العمر. فالوحدةُ مع الأمان أخفُّ من بيتٍ فيه خوف.`,
          content_nl: `Wie niet getrouwd is, is geen half mens, en je leven is geen wachtkamer. Leer iets, reis, wees er voor je familie, en maak een huis waar je graag thuiskomt.
Vertel aan drie mensen die je vertrouwt dat je zoekt, en wat echt belangrijk voor je is. De meesten denken dat je het niet wilt.
En zeg geen ja tegen iemand die je pijn doet, alleen omdat je ouder wordt. Alleen en veilig is lichter dan samen en bang.`,
          title_nl: "Er is nog niemand gekomen",
          content_en: `If you aren't married, you aren't half a person, and your life isn't a waiting room. Learn something, travel, be there for your family, and make a home that you like to come back to.
Tell three people whom you trust that you are looking, and what really matters to you. Most of them think that you don't want to.
And don't say yes to somebody who hurts you, only because you are growing older. Alone and safe is lighter than together and afraid.`,
          title_en: "Nobody has come yet",
        },
      ],
      title_nl: "Er is nog niemand gekomen",
      title_en: "Nobody has come yet",
    },
    {
      title: "لا أحدَ يجمعُ كلَّ شيء.",
      sections: [
        {
          content: `قال النبي صلى الله عليه وسلم: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ» (رواه مسلم). أي لا يُبغِضُها.

وهذا ينفعُ قبل الزواج أيضًا. قسِّم قائمتَك ثلاثة: ما لا أتنازلُ عنه [وليكن ثلاثةً لا عشرة]، وما أتمنَّاه، وما لا يُهمّ.

فالفوضى في الأدراج تُحتمَل. أما الكذبُ والإهانةُ فليسا عيبًا صغيرًا تتعوَّدُ عليه.`,
          content_nl: `De Profeet ﷺ zei: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ», interpretatie van de betekenis: «Laat een gelovige man een gelovige vrouw niet haten. Bevalt hem één trek niet, dan bevalt hem een andere wel.» (Moeslim)
Daar heb je vóór het trouwen al iets aan. Verdeel je lijstje in drieën: wat ik echt nodig heb [drie dingen, geen tien], wat ik graag zou willen, en wat niet uitmaakt.
Met rommelige laden valt te leven. Liegen en vernederen zijn geen kleine gebreken waar je wel aan went.`,
          title_nl: "Niemand heeft alles",
          content_en: `The Prophet ﷺ said: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ», interpretation of the meaning: «Let a believing man not hate a believing woman. If one trait displeases him, another will please him.» (Moeslim)
That helps even before you marry. Divide your list into three: what I really need [three things, not ten], what I would like, and what doesn't matter.
Untidy drawers can be lived with. Lying and humiliating aren't small faults that you will get used to.`,
          title_en: "Nobody has everything",
        },
      ],
      title_nl: "Niemand heeft alles",
      title_en: "Nobody has everything",
    },
    {
      title: "كيف أعرفُ أنه هو؟",
      sections: [
        {
          content: `لن يأتيك يقينٌ كامل، فالزواجُ قرارٌ وليس نتيجةَ حساب. لكن انظر إلى ثلاث علامات.

عقلُك يقول نعم: سألتَ عنه ولم تجد ما يُخيف. وقلبُك يقول نعم: تُحبُّ أن تُخبِرَه بما حدث لك اليوم. ومن يُحبُّك ويعرفُك يقول نعم، أو يقول على الأقل: لا أرى مانعًا.

فإن اجتمعت الثلاثُ فامضِ. وإن غاب واحدٌ منها فاعرف لماذا، قبل أن تُجيب.`,
          content_nl: `Helemaal zeker weet je het nooit. Trouwen is een besluit, en geen som die uitkomt. Maar er zijn drie stemmen waar je naar kunt luisteren.
Je verstand zegt ja: je hebt navraag gedaan, en niets maakte je bang. Je hart zegt ja: als er iets gebeurt, wil je het aan hem vertellen. En iemand die van je houdt en je goed kent, zegt ja, of in elk geval: ik zie geen bezwaar.
Zijn ze het alle drie eens, ga dan door. Ontbreekt er een, zoek dan eerst uit waarom.`,
          title_nl: "Hoe weet ik dat hij het is?",
          content_en: `You never know for certain. Marrying is a decision, not a sum that works out. But there are three voices that you can listen to.
Your mind says yes: you made inquiries, and nothing frightened you. Your heart says yes: when something happens, you want to tell them. And somebody who loves you and knows you well says yes, or in any case: I see no objection.
If all three agree, go on. If one of them is missing, first find out why.`,
          title_en: "How do I know that this is the one?",
        },
      ],
      title_nl: "Hoe weet ik dat hij het is?",
      title_en: "How do I know that this is the one?",
    },
    {
      title: "دعاءٌ قبل أن تعرف الاسم.",
      sections: [
        {
          content: `من دعاء عباد الرحمن: ﴿رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا﴾ [سورة الفرقان: ٧٤].

تستطيعُ أن تدعوَ به قبل أن تعرفَ اسمَ من ستتزوَّج. وأنت تدعو له أيضًا: أن يحفظَه الله اليوم، وأن يُخفِّفَ عنه.

وإن كنتَ أبًا أو أمًّا فادعُ به لأولادك وهم صغار، ودَعْهم يسمعونك. فمن رأى بيتًا هادئًا عرف ماذا يطلب.`,
          content_nl: `Een smeekbede uit de Qur'aan: «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا», interpretatie van de betekenis: «Onze Heer, schenk ons echtgenoten en kinderen die een vreugde voor onze ogen zijn, en maak ons een voorbeeld voor de godvrezenden.» (al-Foerqaan: 74)
Je kunt dit bidden voordat je weet met wie je gaat trouwen. Bid dan ook voor hem of haar: dat Allaah die onbekende vandaag beschermt, en het leven licht maakt.
Heb je kinderen, bid het dan nu al voor hen, en laat ze het horen. Wie in een rustig huis opgroeit, weet later wat hij zoekt.`,
          title_nl: "Een gebed voor iemand die je nog niet kent",
          content_en: `A supplication from the Qur'aan: «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا», interpretation of the meaning: «Our Lord, grant us spouses and children who are a joy to our eyes, and make us an example for the God-fearing.» (al-Foerqaan: 74)
You can pray this before you know whom you will marry. Then pray for them as well: that Allaah may protect this unknown person today, and make life light.
If you have children, pray it for them already, and let them hear it. Whoever grows up in a calm home knows later what to look for.`,
          title_en: "A prayer for somebody you don't know yet",
        },
      ],
      title_nl: "Een gebed voor iemand die je nog niet kent",
      title_en: "A prayer for somebody you don't know yet",
    },
  ],
  words_nl: 38_413,
  words_en: 38_605,
};

/**
 * Importers choose their own name for a default export, so the local name book isn't part of the
 * contract. The module is evaluated once, and everyone who imports it gets the same object. Since
 * const protects only the binding and nothing freezes the content, a change made to a chapter by
 * one importer would be seen by the others; copy before altering.
 */
export default book;
