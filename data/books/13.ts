/*
 * Holds the text of one book as a single object literal: an Arabic guide to the time between
 * choosing a spouse and the wedding, with Dutch and English versions beside it. Chapters contain
 * sections, and each section carries its Arabic body in content and the two translations in
 * content_nl and content_en, so a language is picked by property and not by a separate tree. The
 * only work done is joining the paragraph arrays of the first section, once, when the module is
 * first loaded. After that the finished object is handed out through the default export. The type
 * import is erased on compilation and adds no runtime dependency.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler check the whole literal against BookText, so a misspelled key
 * is reported here and not where the book is read. Array order is reading order. Arabic paragraphs
 * are mostly split by a blank line and translated ones by a single newline: in the first section
 * an Arabic element ending in "\n" gains a second one from join("\n"), while the six Dutch
 * elements get just five newlines. Splitting the bridal gift section on "\n" thus gives three
 * Arabic pieces, the middle one empty, but two Dutch ones, so never pair languages by line index.
 * Backtick strings keep indentation, hence their continuation lines start at column zero.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: [
            "وبعد أن يَتمَّ الاختيارُ ويَطمئنَّ القلبان، يوصي الشيخُ العروسَين وأهلَهما بأربعة:\n",
            "١) أن يُصَلّيا الاستخارةَ ولو كان الأمرُ واضحًا [فهي دعاءٌ لا اختبار]، ثم يَمضيا ولا يَبقيا في التردُّد — فكثرةُ الرجوع إلى القرار تُتعِبُ القلبَين.\n",
            "٢) أن يُحَدِّدا موعدًا قريبًا معقولًا. فالانتظارُ الطويلُ بلا سببٍ يَفتحُ بابَ الخلاف، والاستعجالُ قبلَ أن يَجِدا بيتًا يُتعِبُهما في أول الطريق.\n",
            "٣) أن يَكتُبا ما اتَّفَقا عليه: أين يَسكُنان، ومَن يَعمَل، وكيف يُنفِقان [وليس في هذا سوءُ ظن]. قال النبيُّ صلى الله عليه وسلم: «أَحَقُّ الشُّرُوطِ أَنْ تُوفُوا بِهِ مَا اسْتَحْلَلْتُمْ بِهِ الْفُرُوجَ» (رواه البخاري ومسلم).\n",
            "٤) أن يَسألا أهلَ الخبرة عن عادات العائلتَين، فالقاعدةُ عندَ الفقهاء: «العادةُ مُحَكَّمة» [أي يُرجَعُ إلى عُرف الناس فيما لم يُحَدِّدْهُ الشرع] — وما خالفَ الشرعَ من العادات تُرِك.\n",
            "فإذا تَمَّ العقدُ بوليٍّ وشاهدَين ورضا الاثنَين صارا زوجَين، وبَقِيَ أن يَفرَحَ الناسُ بهما.\n",
            "والوَليمةُ هي طعامُ العُرس. لمّا تَزَوَّجَ عبدُ الرحمن بنُ عوفٍ قال له النبيُّ صلى الله عليه وسلم: «أَوْلِمْ وَلَوْ بِشَاةٍ» (رواه البخاري). فتَكونُ على قَدر السَّعة، ولا يُستَدانُ من أجلِها.",
            "والمقصودُ منها ثلاثة: شُكرُ الله، وإعلانُ الزواج، وإطعامُ الناس — وليس منها أن يُقالَ إن عُرسَنا أكبرُ من عُرس فلان.\n",
            "١) يَجلِسُ العروسان ويَكتُبان مبلغًا واحدًا لا يَتَجاوزانِه: ٥٠٠ / ١٠٠٠ / ٢٠٠٠ يورو [كلٌّ بحسب ما عندَه]، ثم يُوَزِّعانِه.\n",
            "٢) يَدعوان الفقيرَ كما يَدعوان الغنيّ، فقد كان أبو هريرةَ يقول إن شرَّ الطعام طعامُ وَليمةٍ يُدعى إليها الأغنياءُ ويُترَكُ الفقراء.\n",
            "٣) يُخبِران الناسَ بموعد البداية والنهاية، ولا يُؤَخَّرُ الطعامُ إلى مُنتَصَف الليل؛ ففي الضيوف طفلٌ وشيخٌ ومريض.\n",
            "٤) يَختاران مكانًا تَسهُلُ فيه الصلاةُ في وقتِها، وتَجِدُ فيه النساءُ راحتَهُنّ [ومَن لا يَجِدْ قاعةً فبيتُهُ يَكفي].\n",
            "٥) يَطلُبان من قريبٍ أو صديقةٍ أن يَتَوَلّى أمورَ ذلك اليوم، حتى لا يَقضيَ العروسان فرحتَهما في حلِّ المشكلات.\n",
            "٦) ويُعطيان ما زادَ من الطعام لمن يَأكُلُه في اليوم نفسِه — فالنعمةُ التي تُرمى لا بركةَ فيها.\n",
            "١) ويَفرَحُ الناسُ في العُرس بالنَّشيد والدُّفّ. قال النبيُّ صلى الله عليه وسلم لعائشةَ حين زَفَّت امرأةً إلى رجلٍ من الأنصار: «يَا عَائِشَةُ مَا كَانَ مَعَكُمْ لَهْوٌ فَإِنَّ الأَنْصَارَ يُعْجِبُهُمُ اللَّهْوُ» (رواه البخاري).\n",
            "٢) ومَن دُعيَ أجاب، لقوله صلى الله عليه وسلم: «إِذَا دُعِيَ أَحَدُكُمْ إِلَى الْوَلِيمَةِ فَلْيَأْتِهَا» (رواه البخاري). فإن كان مريضًا أو مشغولًا اعتَذَر، ودعا لهما.",
            "٣) ولا يُصَوَّرُ أحدٌ إلا بإذنِه، ولا تُنشَرُ صورُ الناس [وخاصةً النساء والأطفال].",
            "٤) ولا يَسخَرُ أحدٌ من لباسٍ أو طعامٍ أو هدية؛ فكلمةٌ واحدةٌ تُفسِدُ ليلةً تَعِبَ فيها الناسُ شهورًا.\n",
            "٥) وليَكُنْ آخِرُ الحفل دعاءً لهما، ثم يُترَكان. فمَن قال «لا إله إلا الله» وفَرِحَ لأخيهِ فقد جَمَعَ خيرَين في ليلةٍ واحدة.",
          ].join("\n"),
          content_nl: [
            "De keuze is gemaakt en beide harten zijn gerust. Dan geeft de sheikh het paar en hun families nog vier adviezen mee:",
            "Bid istikhaarah (het gebed om de beste keuze), ook als alles al duidelijk lijkt [het is een smeekbede en geen test]. Ga daarna door en blijf niet twijfelen. Wie elke week opnieuw begint met kiezen, maakt zichzelf en de ander moe. Komt er later iets ernstigs aan het licht, dan is dat een goede reden om te stoppen, en daar hoeft niemand zich voor te schamen.",
            "Kies een datum die dichtbij is, en haalbaar. Lang wachten zonder reden geeft ruzie over kleine dingen. Trouwen voordat er een plek is om te wonen, maakt het begin onnodig zwaar. Schrijf samen op wat er eerst klaar moet zijn: een woning, papieren, en geld voor de eerste maanden. Al het andere kan later.",
            'Leg vast wat jullie hebben afgesproken: waar jullie wonen, wie er werkt, hoe jullie met geld omgaan [dat is geen wantrouwen]. De Profeet ﷺ zei: «أَحَقُّ الشُّرُوطِ أَنْ تُوفُوا بِهِ مَا اسْتَحْلَلْتُمْ بِهِ الْفُرُوجَ» — "De afspraken die het meest verdienen dat jullie ze nakomen, zijn die waarmee jullie huwelijk tot stand kwam." (al-Boechaarie en Moeslim)',
            'Vraag naar de gewoonten van beide families. Rechtsgeleerden hebben daar een regel voor: «العادةُ مُحَكَّمة» — "De gewoonte geeft de doorslag." Dat geldt waar de godsdienst niets heeft vastgelegd [en een gewoonte die tegen de godsdienst ingaat, laat je los]. Zo weet je op tijd wie er uitgenodigd wil worden, en wie er gekwetst is als hij het van een ander hoort.',
            "Daarna volgt het huwelijkscontract, met een voogd (walie), twee getuigen en de instemming van allebei. Dan zijn zij man en vrouw, en blijft er één ding over: dat de mensen met hen meevieren, aan het bruiloftsmaal (waliemah).",
          ].join("\n"),
          title_nl: "Vier adviezen na een goede keuze",
          content_en: [
            "The choice has been made and both hearts are at rest. So the sheikh gives the couple and their families four tips:",
            "Pray istikhaarah (the prayer for the best choice), even if everything seems clear already [it is a supplication and not a test]. Then go on, and don't keep doubting. Whoever starts choosing all over again each week tires both hearts. If something serious comes to light later, that is a good reason to stop, and nobody need be ashamed of it.",
            "Choose a date that is near, and within reach. A long wait without a reason leads to quarrels over small things. Marrying before there is a place to live makes the start needlessly hard. Write down together what has to be ready first: a home, papers, and money for the first months. Everything else can come later.",
            'Put in writing what you have agreed on: where you will live, who works, how you handle money [this isn\'t distrust]. The Prophet ﷺ said: «أَحَقُّ الشُّرُوطِ أَنْ تُوفُوا بِهِ مَا اسْتَحْلَلْتُمْ بِهِ الْفُرُوجَ» — "The agreements that most deserve to be kept are those by which your marriage came about." (al-Boechaarie and Moeslim)',
            'Ask about the customs of both families. Jurists have a rule for that: «العادةُ مُحَكَّمة» — "Custom decides." That holds where the religion has laid nothing down [and a custom that goes against the religion is left behind]. So you know in time who would like to be invited, and who will be hurt to hear of it from somebody else.',
            "Then comes the marriage contract, with a guardian (walie), two witnesses and the consent of both. Now they are husband and wife, and one thing remains: that people celebrate with them, at the wedding feast (waliemah).",
          ].join("\n"),
          title_en: "Four tips before the wedding",
        },
        {
          content: `سألَت إحدى الحاضرات: نحن في مدّة العقد قبلَ الزفاف، فماذا لنا وماذا علينا؟

قال الشيخ إنهما زوجان في حكم الشرع منذ العقد، غيرَ أن العُرفَ في كثيرٍ من البلاد أن يَنتَظِرا الزفاف. فمن الحكمة أن يَسألا أهلَهما، وأن يَحفَظا ما اتُّفِقَ عليه، لأن الخلافَ في هذه المدّة يُؤذي المرأةَ أكثر.`,
          title_nl: "Tussen contract en bruiloft",
          title_en: "Between contract and wedding",
          content_nl:
            "Een deelneemster vroeg: “Het contract is er, de bruiloft nog niet. Wat mag er, en wat hoort er?”\nDe sheikh zei dat zij voor de godsdienst vanaf het contract man en vrouw zijn. In veel landen is het wel de gewoonte om op de bruiloft te wachten. Overleg daarom met beide families en houd je aan wat is afgesproken, want als het in deze tijd misgaat, draagt de vrouw daar vaak de zwaarste last van.",
          content_en:
            "A participant asked: “The contract has been made, the wedding hasn't been yet. What is allowed, and what is fitting?”\nThe sheikh said that to the religion they are husband and wife from the contract on. In many countries it is the custom, though, to wait for the wedding. So talk it over with both families and keep to what was agreed, for if things go wrong in this time, it is often the woman who carries the heaviest burden.",
        },
      ],
      title_nl: "Van ja-woord naar bruiloft",
      title_en: "From yes to the wedding",
    },
    {
      title: "المَهرُ هديةٌ لها وحدَها.",
      sections: [
        {
          content: `قال الله تعالى: ﴿وَءَاتُواْ ٱلنِّسَآءَ صَدُقَٰتِهِنَّ نِحۡلَةࣰ﴾ [سورة النساء: ٤]. فالمَهرُ للمرأة، لا لأبيها ولا لأهلها، تَفعَلُ به ما تَشاء.

وليس كثرتُهُ علامةَ قَدرِها. قال النبيُّ صلى الله عليه وسلم لرجلٍ لم يَجِدْ شيئًا: «الْتَمِسْ وَلَوْ خَاتَمًا مِنْ حَدِيدٍ» (رواه البخاري). فمن أرادَ التيسيرَ يَسَّر، ومن وَعَدَ بشيءٍ كَتَبَهُ ودَفَعَه.`,
          content_nl: `Allaah zegt: «وَءَاتُواْ ٱلنِّسَآءَ صَدُقَٰتِهِنَّ نِحۡلَةࣰ», interpretatie van de betekenis: «Geef de vrouwen hun bruidsgave als een geschenk.» (an-Nisaa': 4) De bruidsgave (mahr) is dus van de vrouw, en niet van haar vader of familie. Zij doet ermee wat zij wil.
Een hoog bedrag zegt niet wat zij waard is. Tegen een man die niets kon vinden, zei de Profeet ﷺ: «الْتَمِسْ وَلَوْ خَاتَمًا مِنْ حَدِيدٍ», interpretatie van de betekenis: «Zoek iets, al is het een ijzeren ring.» (al-Boechaarie) Maak het elkaar dus niet moeilijk. En wat je belooft, schrijf je op en geef je.`,
          content_en: `Allaah says: «وَءَاتُواْ ٱلنِّسَآءَ صَدُقَٰتِهِنَّ نِحۡلَةࣰ», interpretation of the meaning: «Give women their bridal gift as a present.» (an-Nisaa': 4) So the bridal gift (mahr) belongs to the woman, and not to her father or family. She does with it what she likes.
A high sum doesn't say what she is worth. To a man who could find nothing the Prophet ﷺ said: «الْتَمِسْ وَلَوْ خَاتَمًا مِنْ حَدِيدٍ», interpretation of the meaning: «Look for something, be it an iron ring.» (al-Boechaarie) So don't make it hard for each other. And what you promise, you write down and give.`,
        },
      ],
      title_nl: "De bruidsgave is van haar",
      title_en: "The bridal gift is hers",
    },
    {
      title: "بيتٌ يَكفي.",
      sections: [
        {
          content: `يُؤَخِّرُ كثيرٌ من الشباب الزواجَ حتى يَكتَمِلَ الأثاث. والبيتُ يَبدأُ بسريرٍ وطاولةٍ وقِدرٍ وسَجّادةِ صلاة، ثم يَكبُرُ مع أهلِه.

وليَكُن للزوجَين مكانٌ يُغلِقان بابَه، ولو غرفةً واحدة. فمن سَكَنَ مع أهلِهِ احتاجَ إلى اتِّفاقٍ واضحٍ على الطعام والزيارة ومفتاح الباب.`,
          content_nl: `Veel jongeren stellen trouwen uit tot alle meubels er staan. Een huis begint met een bed, een tafel, een pan en een gebedskleed, en groeit dan mee.
Zorg wel voor een deur die jullie kunnen sluiten, al is het van één kamer. Wie bij ouders inwoont, maakt duidelijke afspraken over het eten, het bezoek en de sleutel.`,
          content_en: `Many young people put off marrying until all the furniture is there. A home begins with a bed, a table, a pan and a prayer mat, and grows along with you.
Do see to a door that you can close, be it that of a single room. Whoever lives with their parents makes clear agreements about meals, visits and the key.`,
        },
      ],
      title_nl: "Een huis dat genoeg is",
      title_en: "A home that is enough",
    },
    {
      title: "أسئلةٌ نَتَكَلَّمُ فيها قبلَ الزفاف.",
      sections: [
        {
          content: `١) ماذا نَفعَلُ إذا اختَلَفنا؟ ومَن نَستَشير؟

٢) كم نُعطي أهلَنا من وقتِنا ومالِنا؟

٣) هل نُريدُ أولادًا قريبًا؟ وهل في العائلة مرضٌ يَحسُنُ أن نَسألَ عنه الطبيب؟

٤) ما الذي تَعَوَّدتَ عليه في بيت أهلِك، ولا تُريدُهُ في بيتِنا؟

ومن وَجَدَ في نفسِهِ خوفًا من الآخَر، أو رأى منه إهانةً أو تَهديدًا، فلْيَتَوَقَّف وليُخبِرْ مَن يَثِقُ به. فالتراجُعُ قبلَ الزفاف أهونُ منه بعدَه.`,
          content_nl: `Wat doen we als we ruzie hebben, en wie vragen we dan om raad?
Hoeveel tijd en geld gaat er naar onze ouders?
Willen we snel kinderen? En komt er in de familie een ziekte voor waar we de arts naar willen vragen?
Wat was thuis gewoon, en wil je in ons huis juist niet?
Ben je bang voor de ander, of word je vernederd of bedreigd? Stop dan, en vertel het aan iemand die je vertrouwt. Ervan afzien vóór de bruiloft is minder zwaar dan uit elkaar gaan erna.`,
          content_en: `What do we do when we quarrel, and whom do we ask for advice?
How much time and money goes to our parents?
Do we want children soon? And is there an illness in the family that we want to ask the doctor about?
What was normal at home that you don't want in our house?
Are you afraid of the other, or are you humiliated or threatened? Then stop, and tell somebody you trust. Calling it off before the wedding is less hard than parting after it.`,
        },
      ],
      title_nl: "Vragen voor vóór de bruiloft",
      title_en: "Questions for before the wedding",
    },
    {
      title: "اليومُ الأخيرُ قبلَ الزفاف.",
      sections: [
        {
          content: `اترُكا القوائمَ لغيركما في هذا اليوم. ناما باكرًا، واتَّصِلا بمَن غَضِبَ منكما، واطلُبا السَّماحَ والدعاءَ من الوالدَين.

ثم صَلِّيا ركعتَين، واسألا اللهَ أن يَجعَلَ بينَكما ما ذَكَرَهُ في كتابه: ﴿وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ [سورة الروم: ٢١].`,
          content_nl: `Laat de lijstjes vandaag aan anderen. Ga vroeg slapen, bel wie boos op jullie is, en vraag je ouders om vergeving en een smeekbede.
Bid dan twee rak3ah (gebedseenheden), en vraag Allaah om wat Hij in Zijn Boek noemt: «وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً», interpretatie van de betekenis: «En Hij bracht tussen jullie liefde en barmhartigheid.» (ar-Roem: 21)`,
          content_en: `Leave the lists to others today. Go to bed early, ring whoever is cross with you, and ask your parents for forgiveness and a prayer.
Then pray two rak3ah (units of prayer), and ask Allaah for what He names in His Book: «وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً», interpretation of the meaning: «And He placed love and mercy between you.» (ar-Roem: 21)`,
        },
      ],
      title_nl: "De laatste dag ervoor",
      title_en: "The last day before",
    },
  ],
  words_nl: 7170,
  words_en: 7339,
};

/**
 * Importers choose their own name for this default export, and they all receive the same object,
 * since a module is evaluated once; it is not frozen, so a change made by one is seen by the
 * others. Code reading it must cope with sections that have no title_nl or title_en: the two in
 * the first chapter have them, while the later chapters hold one section each and put the titles
 * on the chapter. Arabic quotations are repeated inside the translations, so correcting the iron
 * ring saying means editing three strings. words_nl and words_en are typed-in numbers that do not
 * follow such edits.
 */
export default book;
