/*
 * Builds one constant object holding a whole book about pregnancy, birth and the first weeks after
 * it, in Arabic, Dutch and English, and hands it out as the module's default export. Nothing is
 * computed: the data goes straight from the literal to whoever imports it. The text sits in an
 * ordered list of chapters, each holding a list with one section, and the three languages lie side
 * by side as sibling fields of the same entry, so a reader picks a language by picking a field.
 * The imported type serves the compile-time check alone and leaves no import behind at run time.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler check every nested field of this literal. Arabic titles sit on
 * the chapter alone, while title_nl and title_en stand on both chapter and section with equal
 * text, so change both together. Keep the array order: the first chapter's Arabic ends on a colon
 * that the second's Arabic picks up. Bodies in backticks keep their line breaks as part of the
 * text, and a backtick or a dollar sign with an opening brace would need escaping there. words_nl
 * and words_en are typed in by hand (21_050 is plain 21050), so editing text leaves them
 * unchanged.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: `يسأل الأب: ما الذي يتغيَّر في عبادة زوجتي وهي حامل؟ وتسأل الأم: «هل أُلام إن تعبتُ؟» والجواب يبدأ من كلمةٍ واحدة في كتاب الله، هي «الوَهْن».

قال تعالى في سورة لقمان (١٤): «حَمَلَتۡهُ أُمُّهُۥ وَهۡنًا عَلَىٰ وَهۡنࣲ». و«الوَهْن» هو الضَّعف [فليس كسلًا ولا دلالًا].

ومن هذا الضَّعف جاءت الرُّخَص في الصلاة والصيام. قال تعالى في سورة البقرة (٢٨٦): «لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا». وقال فيها عن الصيام (البقرة: ١٨٥): «يُرِيدُ ٱللَّهُ بِكُمُ ٱلۡيُسۡرَ وَلَا يُرِيدُ بِكُمُ ٱلۡعُسۡرَ». فمن أخذت بالرُّخصة لم تنقص من دينها.

وللحامل على أهل بيتها ثلاثة أشياء. أولها الراحة، فيُحمَل عنها ما يُثقِلها. وثانيها الرعاية، فلا يفوتها موعدٌ عند القابلة، ولا يؤخَّر سؤالٌ عن ألمٍ أو دم [ولو كان السؤال في الليل]. و«الوَهْن» لا يُعالَج باللوم.

وبقي الثالث، وهو أخفُّها حملًا، فجعلناه وحده:`,
          content_nl: `“Wat verandert er in het gebed en het vasten van mijn vrouw nu ze zwanger is?” vraagt een vader. En een moeder vraagt: “Doe ik tekort als ik moe ben?” Het antwoord begint bij één woord uit de Qur'aan: «wahn» (zwakte).
In soera Loeqmaan, vers 14, staat: «حَمَلَتۡهُ أُمُّهُۥ وَهۡنًا عَلَىٰ وَهۡنࣲ». Interpretatie van de betekenis: «Zijn moeder droeg hem in zwakte op zwakte.» Moe zijn is dus geen luiheid [en ook geen aanstellerij].
Daarom is er bij het bidden en vasten ruimte voor haar. In soera al-Baqarah, vers 286, staat: «لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا». Interpretatie van de betekenis: «Allaah vraagt van niemand meer dan hij kan dragen.» En over het vasten, in vers 185: «يُرِيدُ ٱللَّهُ بِكُمُ ٱلۡيُسۡرَ وَلَا يُرِيدُ بِكُمُ ٱلۡعُسۡرَ». Interpretatie van de betekenis: «Allaah wil het jullie gemakkelijk maken, en niet moeilijk.»
Wie die ruimte gebruikt, is niet minder gelovig. Het is een geschenk, en een geschenk neem je aan.
Drie dingen mag een zwangere vrouw van haar gezin verwachten:
Rust.
Goede zorg.
Een goed woord.
Rust betekent dat een ander de boodschappen tilt en het bad schrobt, ook als zij zegt dat het wel gaat.
Goede zorg betekent dat geen afspraak bij de verloskundige wegvalt, en dat je met pijn of bloed niet tot morgen wacht.
En een goed woord kost niets. De Profeet ﷺ zei: «وَالْكَلِمَةُ الطَّيِّبَةُ صَدَقَةٌ». Interpretatie van de betekenis: «Een goed woord is een aalmoes.» (al-Boechaarie en Moeslim)
De leraar noemde nog een vers over wat een moeder doormaakt, in soera Mohammed, vers 15 [juist is: soera al-Ahqaaf, vers 15]: «حَمَلَتۡهُ أُمُّهُۥ كُرۡهࣰا وَوَضَعَتۡهُ كُرۡهࣰا». Interpretatie van de betekenis: «Zijn moeder droeg hem met moeite, en met moeite bracht zij hem ter wereld.»
Twee keer staat daar het woord moeite. Wie tegen zijn vrouw zegt dat zijn eigen moeder nooit klaagde, heeft dat vers niet goed gelezen.
Vraag liever: “Wat kan ik vandaag van je overnemen?” En doe het dan ook, vóórdat ze het twee keer moet zeggen.
Toen 3Aa'ishah gevraagd werd wat de Profeet ﷺ thuis deed, zei ze dat hij zijn gezin hielp, en dat hij naar het gebed ging als het tijd was. (al-Boechaarie)
Bij bloedverlies, hevige hoofdpijn, wazig zien of een kind dat minder beweegt, bel je meteen de verloskundige. Dat geldt ook 's nachts.
De volgende keer
Dan gaat het over bidden en vasten in de zwangerschap, en over de vraag wanneer je een geleerde belt en wanneer een arts.
Huiswerk
Schrijf elke avond één ding op dat je van de ander hebt overgenomen.
Neem één vraag mee die je thuis niet beantwoord kreeg.
Een mededeling van de leraar: wie wil, maakt met een ander gezin uit de groep een kraamkring.
Het doel: dat er na een geboorte twee weken lang elke dag een warme maaltijd voor de deur staat.
De voorwaarden
Je spreekt het af vóór de laatste maand.
Je kookt wat de moeder graag eet, en je vraagt naar allergieën.
Je zet het eten neer en gaat weer, tenzij ze je binnen vraagt.
Wie ziek is, slaat over en zegt het op tijd.
Niemand houdt bij wie er het meest gekookt heeft.
Les twee – zaterdag 8 februari 2025
Huiswerk
Schrijf elke avond één ding op dat je van de ander hebt overgenomen.
Neem één vraag mee die je thuis niet beantwoord kreeg.
Taak één: zet samen het nummer van de verloskundige en van de huisartsenpost in jullie telefoons.
Taak twee: vraag je eigen moeder hoe haar zwangerschap van jou was.
Wie wil vertellen hoe het thuis ging?`,
          title_nl: "Regels rond zwangerschap en geboorte",
          content_en: `“What changes in my wife's prayer and fasting now that she is pregnant?” a father asks. And a mother asks: “Am I falling short when I am tired?” The answer begins with one word from the Qur'aan: «wahn» (weakness).
Surah Loeqmaan, verse 14, says: «حَمَلَتۡهُ أُمُّهُۥ وَهۡنًا عَلَىٰ وَهۡنࣲ». Interpretation of the meaning: «His mother carried him in weakness upon weakness.» So being tired isn't laziness [nor is it making a fuss].
That is why she is given room in prayer and fasting. Surah al-Baqarah, verse 286, says: «لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا». Interpretation of the meaning: «Allaah asks of nobody more than they can bear.» And about fasting, in verse 185: «يُرِيدُ ٱللَّهُ بِكُمُ ٱلۡيُسۡرَ وَلَا يُرِيدُ بِكُمُ ٱلۡعُسۡرَ». Interpretation of the meaning: «Allaah wants ease for you, and not hardship.»
Whoever uses that room is no less of a believer. It is a gift, and a gift is there to be accepted.
Three things a pregnant woman is owed by her family:
Rest.
Good care.
A kind word.
Rest means that somebody else carries the shopping and scrubs the bath, also when she says that she can manage.
Good care means that no appointment with the midwife is missed, and that pain or blood doesn't wait until tomorrow.
And a kind word costs nothing. The Prophet ﷺ said: «وَالْكَلِمَةُ الطَّيِّبَةُ صَدَقَةٌ». Interpretation of the meaning: «A good word is charity.» (al-Boechaarie and Moeslim)
The teacher mentioned another verse about what a mother goes through, in surah Mohammed, verse 15 [correct is: surah al-Ahqaaf, verse 15]: «حَمَلَتۡهُ أُمُّهُۥ كُرۡهࣰا وَوَضَعَتۡهُ كُرۡهࣰا». Interpretation of the meaning: «His mother carried him with hardship, and with hardship she gave birth to him.»
The word hardship stands there twice. Whoever tells his wife that his own mother never complained hasn't read that verse well.
Rather ask: “What can I take off your hands today?” And then do it, before she has to say it twice.
When 3Aa'ishah was asked what the Prophet ﷺ did at home, she said that he helped his family, and went to the prayer when it was time. (al-Boechaarie)
With bleeding, a severe headache, blurred sight or a baby that moves less, you call the midwife at once. That holds at night, too.
Next time
Then we talk about praying and fasting while pregnant, and about when you call a scholar and when a doctor.
Homework
Every evening write down one thing that you took off the other's hands.
Bring one question that nobody at home could answer.
An announcement by the teacher: whoever wants to can form a circle of help with another family of the group.
The aim: that after a birth a warm meal stands at the door every day for two weeks.
The conditions
You arrange it before the last month.
You cook what the mother likes to eat, and you ask about allergies.
You put the food down and leave again, unless she asks you in.
Whoever is ill skips a turn and says so in time.
Nobody keeps count of who cooked most.
Lesson two – Saturday 8 February 2025
Homework
Every evening write down one thing that you took off the other's hands.
Bring one question that nobody at home could answer.
Task one: together put the numbers of the midwife and the out-of-hours doctor in your phones.
Task two: ask your own mother what it was like to carry you.
Who would like to tell how it went at home?`,
          title_en: "Rulings on pregnancy and birth",
        },
      ],
      title_nl: "Regels rond zwangerschap en geboorte",
      title_en: "Rulings on pregnancy and birth",
    },
    {
      title: "٣. كلمةٌ طيبة.",
      sections: [
        {
          content: `قد تنسى الأم بعد سنين كم كان وزن مولودها، ولا تنسى ما قيل لها وهي متعبة. قال النبي صلى الله عليه وسلم: «وَالْكَلِمَةُ الطَّيِّبَةُ صَدَقَةٌ» (متفق عليه). وأولى الناس بهذه الصدقة من هم معك في البيت، فابدأ بها قبل أن تخرج إلى الناس.

وذكر المعلم آيةً أخرى في تعب الأم (سورة محمد: ١٥) [الصواب: سورة الأحقاف: ١٥]: «حَمَلَتۡهُ أُمُّهُۥ كُرۡهࣰا وَوَضَعَتۡهُ كُرۡهࣰا». فقد ذُكرت المشقة مرتين، مرةً في الحمل ومرةً في الوضع.

فلا تقل لها: «أمي ولدت عشرةً ولم تشتكِ». فلعل أمك تعبت وسكتت، ولم يسألها أحد. والمقارنة لا ترفع عن المتعبة شيئًا، وإنما تزيدها حزنًا على تعبها [وقد تسكت بعدها عن ألمٍ كان ينبغي أن يعرفه الطبيب].

وقل بدلًا منها: «ماذا أحمل عنك اليوم؟» ثم احمله فعلًا. فالكلمة التي لا يأتي بعدها شيء تبهت من كثرة ما تُقال، والكلمة التي يتبعها صحنٌ مغسول تبقى.

وسُئلت عائشة رضي الله عنها عما كان النبي صلى الله عليه وسلم يصنع في بيته، فقالت: «كان يكون فى مهنة أهله» (رواه البخاري). أي في خدمتهم، فإذا حضرت الصلاة خرج إليها. فليس في غسل الصحون ما ينقص من قدر الرجل.

و«الوَهْن» ليس في الجسد وحده. فقد تبكي الحامل من غير سببٍ تعرفه، وقد تخاف من الولادة أو من أن تكون أمًّا. فاجلس معها واسمع، ولا تستعجل الحل. ولا تقل لها إن غيرها أحسن حالًا منها، فهي تعرف ذلك، ولا يخفف عنها معرفتُه شيئًا. وإن طال بها الحزن أو لم تعد تنام ولا تأكل فليعرف ذلك طبيبها.

ومن الكلام الطيب أن يُقال في وقته: «سأتصل بالقابلة الآن». فالدم، والصداع الشديد، وزوغان البصر، وقلة حركة الجنين أمورٌ لا تنتظر الصباح، ولا يكفي فيها سؤال الجارة.
وفي الدرس القادم نتكلم عن صلاة الحامل وصيامها، ومتى نسأل العالم ومتى نسأل الطبيب.

الواجب البيتي / المهمة`,
          content_nl: `Yoesoef vertelde dat hij dacht dat hij thuis veel deed. Hij schreef het een week lang op, en op dinsdag stond er nog niets op zijn blaadje. Toen vroeg hij zijn vrouw wat haar het zwaarst viel. Hij verwachtte het koken, maar het was de wasmand: de trap af, de trap op, met een buik van zeven maanden. Sinds woensdag doet hij de was. De eerste keer werd alles roze. Zijn vrouw heeft daar zo om gelachen dat ze moest gaan zitten, en ze zei dat ze in geen weken zo gelachen had. Hij had ook haar moeder gebeld om te vragen hoe het vroeger ging, en die begon te huilen aan de telefoon, omdat niemand haar dat ooit gevraagd had.
De leraar: je hebt het goede gedaan, en dat was niet de was. Je hebt gevraagd wat háár het zwaarst viel, en niet geraden. Veel mannen helpen met wat ze zelf het belangrijkst vinden, en zijn dan teleurgesteld dat niemand blij is. Vraag het volgende week opnieuw, want een buik van acht maanden heeft weer iets anders nodig dan een van zeven.
Yoesoef: mijn broer was op bezoek en zag mij de was ophangen. Hij maakte er een grap over, en ik heb snel gezegd dat het maar voor één keer was. Daar had ik later spijt van, want mijn vrouw stond in de keuken en hoorde het. Wat had ik moeten zeggen? Ik wil geen ruzie met mijn broer, maar ik wil ook niet dat zij denkt dat ik me schaam.
De leraar: zeg het tegen allebei. Tegen je vrouw zeg je dat het niet waar was, en dat je er spijt van hebt. En komt je broer weer langs, geef hem dan een wasknijper. De Profeet ﷺ hielp zijn gezin thuis, en dat hoef je je broer niet als preek te vertellen. Hij ziet het vanzelf als je gewoon doorgaat met ophangen. Misschien gaat hij die avond naar huis met een vraag voor zijn eigen vrouw.`,
          title_nl: "Het eerste huiswerk: de was van Yoesoef",
          content_en: `Yoesoef told us that he had thought he did a lot at home. He wrote it down for a week, and on Tuesday there was still nothing on his sheet. Then he asked his wife what was hardest for her. He expected the cooking, but it was the laundry basket: down the stairs, up the stairs, with a belly of seven months. Since Wednesday he has done the laundry. The first time everything turned pink. His wife laughed so much that she had to sit down, and she said that she hadn't laughed like that for weeks. He had also called her mother to ask how it was in her day, and she began to cry on the phone, because nobody had ever asked her that.
The teacher: you did the right thing, and it wasn't the laundry. You asked what was hardest for her, and didn't guess. Many men help with what they think most important themselves, and are then disappointed that nobody is pleased. Ask again next week, for a belly of eight months needs something else than one of seven.
Yoesoef: my brother came to visit and saw me hanging out the washing. He made a joke about it, and I quickly said that it was just this once. Later I was sorry, for my wife was in the kitchen and heard it. What should I have said? I don't want to quarrel with my brother, but I don't want her to think that I am ashamed either.
The teacher: say it to both. To your wife you say that it wasn't true, and that you are sorry. And when your brother comes again, hand him a clothes peg. The Prophet ﷺ helped his family at home, and you needn't preach that to your brother. He will see it for himself if you just go on hanging out the washing. Perhaps he will go home that evening with a question for his own wife.`,
          title_en: "The first homework: Yoesoef's laundry",
        },
      ],
      title_nl: "Het eerste huiswerk: de was van Yoesoef",
      title_en: "The first homework: Yoesoef's laundry",
    },
    {
      title: "تصلي الحامل كما تستطيع.",
      sections: [
        {
          content:
            "إذا شقَّ القيام على الحامل صلَّت جالسة، وإذا شقَّ عليها السجود أومأت به. قال النبي صلى الله عليه وسلم: «صَلِّ قَائِمًا، فَإِنْ لَمْ تَسْتَطِعْ فَقَاعِدًا، فَإِنْ لَمْ تَسْتَطِعْ فَعَلَى جَنْبٍ» (رواه البخاري). فضعي كرسيًّا بجانب سجادتك من الآن.",
          content_nl:
            "Wordt staan te zwaar, dan bid je zittend. Lukt ook de soedjoed niet, dan buig je daarvoor wat dieper dan voor de roekoe3. De Profeet ﷺ zei: «صَلِّ قَائِمًا، فَإِنْ لَمْ تَسْتَطِعْ فَقَاعِدًا، فَإِنْ لَمْ تَسْتَطِعْ فَعَلَى جَنْبٍ». Interpretatie van de betekenis: «Bid staand. Kun je dat niet, dan zittend. En kun je dat niet, dan op je zij.» (al-Boechaarie) Zet alvast een stoel naast je gebedskleed.",
          title_nl: "Bidden met een zware buik",
          content_en:
            "When standing becomes too hard, you pray sitting. If the soedjoed isn't possible either, you bow for it a little deeper than for the roekoe3. The Prophet ﷺ said: «صَلِّ قَائِمًا، فَإِنْ لَمْ تَسْتَطِعْ فَقَاعِدًا، فَإِنْ لَمْ تَسْتَطِعْ فَعَلَى جَنْبٍ». Interpretation of the meaning: «Pray standing. If you can't, then sitting. And if you can't do that, then on your side.» (al-Boechaarie) Put a chair next to your prayer mat now.",
          title_en: "Praying with a heavy belly",
        },
      ],
      title_nl: "Bidden met een zware buik",
      title_en: "Praying with a heavy belly",
    },
    {
      title: "صيامُ الحامل والمُرضِع.",
      sections: [
        {
          content:
            "إذا خافت الحامل أو المُرضِع على نفسها أو على ولدها جاز لها أن تفطر. واختلف العلماء فيما عليها بعد ذلك: القضاء، أو الفدية، أو كلاهما. فاسألي الطبيب قبل رمضان: هل يضرني الصوم؟ ثم اسألي عالمًا: كيف أعوِّض؟ ومن أفطرت لعذرٍ فلا إثم عليها.",
          content_nl:
            "Ben je bang dat het vasten jou of je kind schaadt, dan mag je eten en drinken. Over wat je daarna doet, verschillen de geleerden: de dagen inhalen, een arme te eten geven, of allebei. Vraag dus vóór Ramadan aan je arts of verloskundige of vasten kwaad kan, en daarna aan een geleerde hoe je het goedmaakt. Wie om zo'n reden niet vast, doet niets verkeerd.",
          title_nl: "Vasten als je zwanger bent of voedt",
          content_en:
            "If you fear that fasting will harm you or your child, you may eat and drink. Scholars differ about what you do afterwards: make up the days, feed a poor person, or both. So before Ramadan ask your doctor or midwife whether fasting could do harm, and then ask a scholar how to make up for it. Whoever doesn't fast for such a reason does nothing wrong.",
          title_en: "Fasting while pregnant or nursing",
        },
      ],
      title_nl: "Vasten als je zwanger bent of voedt",
      title_en: "Fasting while pregnant or nursing",
    },
    {
      title: "دمٌ في أثناء الحمل.",
      sections: [
        {
          content:
            "إذا رأت الحامل دمًا فأول من تتصل به القابلة أو الطبيب، قليلًا كان الدم أو كثيرًا. أما الصلاة فمن العلماء من يرى أن الحامل لا تحيض، فتتوضأ وتصلي، ومنهم من يعدُّه حيضًا إذا جاء على صفته. فاسألي من تثقين بعلمه بعد أن تطمئني على نفسك.",
          content_nl:
            "Verlies je bloed, bel dan eerst de verloskundige of de arts, ook als het weinig is. Pas daarna komt de vraag over het gebed. Volgens een deel van de geleerden kan een zwangere vrouw niet menstrueren: zij doet woedoe' en bidt. Volgens anderen telt het wel als menstruatie als het daarop lijkt. Leg het voor aan een geleerde die je vertrouwt.",
          title_nl: "Bloed tijdens de zwangerschap",
          content_en:
            "If you lose blood, first call the midwife or the doctor, also when it is only a little. The question about prayer comes after that. According to some scholars a pregnant woman can't menstruate: she makes woedoe' and prays. According to others it does count as menstruation if it looks like it. Put it to a scholar whom you trust.",
          title_en: "Blood during pregnancy",
        },
      ],
      title_nl: "Bloed tijdens de zwangerschap",
      title_en: "Blood during pregnancy",
    },
    {
      title: "إذا نزل الماء قبل الولادة.",
      sections: [
        {
          content:
            "الماء الذي ينزل قبل الولادة ليس دم نفاس، فتتوضأ المرأة وتصلي ما دامت تقدر. لكن الهاتف قبل السجادة: أخبري القابلة متى نزل، وما لونه. فإن كان أخضر أو فيه دم، أو كان ذلك قبل موعده بأسابيع، فلا تنتظري شيئًا.",
          content_nl:
            "Vruchtwater is geen kraambloed. Je doet woedoe' en bidt, zolang dat gaat. Maar eerst pak je de telefoon: vertel de verloskundige wanneer het begon en welke kleur het heeft. Is het groen, zit er bloed bij of ben je nog weken te vroeg, dan wacht je nergens op.",
          title_nl: "Als de vliezen breken",
          content_en:
            "Amniotic fluid isn't the blood of childbirth. You make woedoe' and pray for as long as you can. But the phone comes first: tell the midwife when it began and what colour it is. If it is green, if there is blood in it or if you are still weeks early, you wait for nothing.",
          title_en: "When the waters break",
        },
      ],
      title_nl: "Als de vliezen breken",
      title_en: "When the waters break",
    },
    {
      title: "الصلاةُ في المخاض.",
      sections: [
        {
          content:
            "ما دامت المرأة طاهرة فالصلاة عليها ولو جاءها الطَّلق، فتصلي على حالها: جالسةً، أو مضطجعة، وبين طلقةٍ وأخرى. ومن العلماء من يجيز للمريض أن يجمع الظهر مع العصر، والمغرب مع العشاء. فإذا غلبها الأمر فلتلتفت إلى ولادتها، وتقضي ما فات بعد أن تسأل.",
          content_nl:
            "Zolang er geen kraambloed is, blijft het gebed gelden, ook met weeën. Je bidt zoals het gaat: zittend, liggend, tussen twee weeën door. Volgens een deel van de geleerden mag wie ziek is dhuhr en 3asr samenvoegen, en maghrib en 3ishaa'. Lukt het echt niet, richt je dan op de bevalling, en vraag later hoe je het inhaalt.",
          title_nl: "Weeën en gebedstijd",
          content_en:
            "As long as there is no blood of childbirth, prayer still holds, also in labour. You pray as you can: sitting, lying, between two contractions. According to some scholars whoever is ill may join dhuhr and 3asr, and maghrib and 3ishaa'. If it really isn't possible, turn to the birth, and ask later how to make up for it.",
          title_en: "Labour and the time of prayer",
        },
      ],
      title_nl: "Weeën en gebedstijd",
      title_en: "Labour and the time of prayer",
    },
    {
      title: "طبيبةٌ أم طبيب؟",
      sections: [
        {
          content:
            "الأصل أن تُعالِج المرأةَ امرأة، فاطلبي ذلك حين تحجزين، فأكثر المستشفيات تراعيه إن استطاعت. فإن لم توجد أو كان الأمر عاجلًا عالجها الرجل، ونظر بقدر ما تحتاج إليه. ولا يجوز أن تتأخر رعاية أمٍّ أو ولدها من أجل هذا.",
          content_nl:
            "Een vrouw wordt het liefst door een vrouw geholpen. Vraag daarom bij het maken van de afspraak, want vaak kan het. Is er geen vrouw, of is er haast bij, dan helpt een man, en hij ziet wat voor de behandeling nodig is. Laat moeder en kind hier nooit op wachten.",
          title_nl: "Een vrouw of een man aan je bed",
          content_en:
            "A woman is best helped by a woman. Ask for it when you make the appointment, for often it can be arranged. If there is no woman, or if it is urgent, a man helps, and sees what the treatment needs. Never let mother and child wait for this.",
          title_en: "A woman or a man at your bedside",
        },
      ],
      title_nl: "Een vrouw of een man aan je bed",
      title_en: "A woman or a man at your bedside",
    },
    {
      title: "ولدٌ أم بنت؟",
      sections: [
        {
          content:
            "لا بأس أن يسأل الوالدان عن جنس الجنين، فالطبيب يرى ما خلقه الله ولا يختاره. قال تعالى في سورة الشورى (٤٩): «يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ». وانتبها إلى أول كلمةٍ تقولانها عند الجهاز، فقد يحكيها أحدٌ لولدكما يومًا.",
          content_nl:
            "Je mag gerust vragen wat het wordt. De echo laat zien wat Allaah geschapen heeft, en kiest niets. In soera ash-Shoeraa, vers 49, staat: «يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ». Interpretatie van de betekenis: «Hij schenkt dochters aan wie Hij wil, en zonen aan wie Hij wil.» Let wel op je eerste woorden bij de echo. Iemand kan ze later aan je kind vertellen.",
          title_nl: "Jongen of meisje",
          content_en:
            "You may ask what it will be. The scan shows what Allaah has created, and chooses nothing. Surah ash-Shoeraa, verse 49, says: «يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ». Interpretation of the meaning: «He grants daughters to whom He wills, and sons to whom He wills.» But mind your first words at the scan. Somebody may tell them to your child one day.",
          title_en: "Boy or girl",
        },
      ],
      title_nl: "Jongen of meisje",
      title_en: "Boy or girl",
    },
    {
      title: "دعاءٌ للجنين.",
      sections: [
        {
          content:
            "لا نعرف سورةً خُصَّت بشهرٍ من شهور الحمل، فاقرئي ما تحبين. وادعي لولدك بما شئت، ومن أجمل ما يُدعى به ما في سورة الفرقان (٧٤): «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا». قوليه مع زوجك كل ليلة، فيكون أول ما اجتمعتما عليه له.",
          content_nl:
            "Er is geen vaste soera voor elke maand van de zwangerschap. Lees wat je graag leest, en vraag wat je wilt. Een mooie smeekbede staat in soera al-Foerqaan, vers 74: «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا». Interpretatie van de betekenis: «Onze Heer, schenk ons aan onze partners en kinderen vreugde voor onze ogen, en maak ons een voorbeeld voor wie U vrezen.» Zeg die 's avonds samen.",
          title_nl: "Bidden voor een kind dat nog komt",
          content_en:
            "There is no fixed surah for each month of pregnancy. Read what you like to read, and ask for what you want. A beautiful supplication stands in surah al-Foerqaan, verse 74: «رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا». Interpretation of the meaning: «Our Lord, grant us in our spouses and children a joy to our eyes, and make us an example for those who fear You.» Say it together in the evening.",
          title_en: "Praying for a child yet to come",
        },
      ],
      title_nl: "Bidden voor een kind dat nog komt",
      title_en: "Praying for a child yet to come",
    },
    {
      title: "إذا جاء الفحصُ بخبرٍ صعب.",
      sections: [
        {
          content:
            "قد يقول الفحص إن في الجنين مرضًا. فاطلبا أن يُعاد عليكما الكلام ببطء، واكتبا أسئلتكما، ولا تقررا شيئًا في اليوم نفسه إلا إذا قال الطبيب إن الأمر لا يحتمل التأخير. واسألا مختصًّا عن حياة طفلٍ كهذا. وليس المرض عقوبةً، ولا ذنب فيه على الأم.",
          content_nl:
            "Soms laat een onderzoek zien dat een kind ziek is. Vraag of de arts het nog eens rustig vertelt, en schrijf je vragen op. Beslis die dag nog niets, tenzij er volgens de arts haast bij is. Vraag een specialist hoe een kind hiermee leeft. Het is geen straf, en het ligt niet aan de moeder.",
          title_nl: "Een moeilijke uitslag",
          content_en:
            "Sometimes a test shows that a child is ill. Ask the doctor to tell it once more, slowly, and write down your questions. Decide nothing that day, unless the doctor says that it is urgent. Ask a specialist how a child lives with this. It is no punishment, and it isn't the mother's fault.",
          title_en: "A difficult result",
        },
      ],
      title_nl: "Een moeilijke uitslag",
      title_en: "A difficult result",
    },
    {
      title: "حُرمةُ الجنين.",
      sections: [
        {
          content:
            "اتفق العلماء على أن الجنين بعد نفخ الروح فيه لا يُسقَط، وهو عند كثيرٍ منهم بعد أربعة أشهر، ويستثني كثيرٌ منهم أن تكون حياة أمه في خطر. أما قبل ذلك فبينهم خلاف، وأكثرهم يمنعه من غير عذر. والخوف من الفقر ليس عذرًا. فمن كانت في ضيقٍ فلتذهب إلى طبيبها وإلى عالمٍ رحيم، ولا تبقَ وحدها.",
          content_nl:
            "Als de ziel is ingeblazen, volgens veel geleerden na vier maanden, mag een zwangerschap niet worden afgebroken. Daarover zijn de geleerden het eens. Veel geleerden maken een uitzondering als het leven van de moeder gevaar loopt. Over de tijd daarvoor verschillen zij, maar zonder goede reden staan de meesten het niet toe. Armoede is die reden niet. Zit je in nood, ga dan naar je arts en naar een geleerde die luistert. Blijf er niet alleen mee rondlopen.",
          title_nl: "Een zwangerschap afbreken",
          content_en:
            "Once the soul has been breathed in, according to many scholars after four months, a pregnancy may not be ended. On that scholars agree. Many make an exception when the mother's life is in danger. About the time before it they differ, but without a good reason most don't allow it. Poverty isn't that reason. If you are in distress, go to your doctor and to a scholar who listens. Don't carry it alone.",
          title_en: "Ending a pregnancy",
        },
      ],
      title_nl: "Een zwangerschap afbreken",
      title_en: "Ending a pregnancy",
    },
    {
      title: "الدمُ بعد السِّقط.",
      sections: [
        {
          content:
            "إذا سقط الجنين وقد ظهر فيه خَلق إنسان، كيدٍ أو رأس، فالدم بعده نفاسٌ عند عامة العلماء، فتترك الصلاة حتى تطهر. وإن كان قبل ذلك ففيه خلاف، فاسألي عالمًا وأخبريه كم أسبوعًا كان الحمل. وإن اشتد الدم أو جاءتك حُمَّى فالطبيب أولًا.",
          content_nl:
            "Was aan het kindje al een menselijke vorm te zien, zoals een hand of een hoofd, dan geldt het bloed daarna als kraambloed: je bidt niet tot het stopt. Was het nog vroeger, dan verschillen de geleerden. Bel er een, en vertel hoeveel weken je zwanger was. Verlies je veel bloed of krijg je koorts, bel dan eerst een arts.",
          title_nl: "Bidden na een miskraam",
          content_en:
            "If the baby already showed a human form, such as a hand or a head, the blood afterwards counts as the blood of childbirth: you don't pray until it stops. If it was earlier, scholars differ. Call one, and tell how many weeks pregnant you were. If you lose much blood or get a fever, call a doctor first.",
          title_en: "Praying after a miscarriage",
        },
      ],
      title_nl: "Bidden na een miskraam",
      title_en: "Praying after a miscarriage",
    },
    {
      title: "طفلٌ وُلد بلا حياة.",
      sections: [
        {
          content:
            "من وُلد ميتًا بعد أربعة أشهر من الحمل يُلفُّ ويُدفن بكرامة. ومن العلماء من يرى أن يُغسَّل ويُصلَّى عليه، ومنهم من يرى الصلاة على من ظهرت فيه علامة حياة. ولوالديه أن يسمِّياه. فاطلبا من المستشفى وقتًا معه، وممن حولكما من يقوم بأمر الدفن عنكما.",
          content_nl:
            "Een kindje dat na vier maanden levenloos geboren wordt, wikkel je in een doek en begraaf je met zorg. Volgens een deel van de geleerden wordt het ook gewassen en is er een gebed, volgens anderen bidt men alleen als het een teken van leven gaf. Je mag het een naam geven. Vraag het ziekenhuis om tijd samen, en laat iemand anders de begrafenis regelen.",
          title_nl: "Afscheid van een kindje",
          content_en:
            "A baby who is born without life after four months is wrapped in a cloth and buried with care. According to some scholars the baby is also washed and there is a prayer, according to others people only pray if the baby gave a sign of life. You may give your child a name. Ask the hospital for time together, and let somebody else arrange the burial.",
          title_en: "Saying goodbye to a baby",
        },
      ],
      title_nl: "Afscheid van een kindje",
      title_en: "Saying goodbye to a baby",
    },
    {
      title: "العينُ تدمع.",
      sections: [
        {
          content:
            "بكى النبي صلى الله عليه وسلم حين مات ابنه إبراهيم وهو صغير، وقال: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا» (رواه البخاري). فالدمع لا ينافي الرضا. ولا تقولوا لأمٍّ فقدت ولدها: ستُرزَقين غيره. قولوا: ما اسمه؟",
          content_nl:
            "Toen zijn zoontje Ibraahiem stierf, huilde de Profeet ﷺ. Hij zei: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا». Interpretatie van de betekenis: «Het oog huilt en het hart is bedroefd, en wij zeggen alleen waar onze Heer tevreden over is.» (al-Boechaarie) Zeg dus niet tegen een moeder: “Er komt wel een ander.” Vraag hoe haar kindje heet.",
          title_nl: "Huilen mag",
          content_en:
            "When his little son Ibraahiem died, the Prophet ﷺ wept. He said: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا». Interpretation of the meaning: «The eye weeps and the heart grieves, and we say only what pleases our Lord.» (al-Boechaarie) So don't tell a mother: “There will be another.” Ask what her baby is called.",
          title_en: "You may cry",
        },
      ],
      title_nl: "Huilen mag",
      title_en: "You may cry",
    },
    {
      title: "حاملٌ بعد الطلاق.",
      sections: [
        {
          content:
            "تنتهي عدة المطلَّقة الحامل بالولادة. وعلى الأب أن ينفق عليها إلى ذلك الحين، كما في سورة الطلاق (٦): «وَإِن كُنَّ أُوْلَٰتِ حَمۡلࣲ فَأَنفِقُواْ عَلَيۡهِنَّ حَتَّىٰ يَضَعۡنَ حَمۡلَهُنَّ». وبعد الولادة يبقى الولد ولدهما معًا. فاكتبا قبل موعدها من يأخذها إلى المستشفى، ومتى يرى الأب مولوده.",
          content_nl:
            "Na een scheiding duurt de wachttijd van een zwangere vrouw tot de geboorte. Tot die dag onderhoudt de vader haar, zoals soera at-Talaaq, vers 6, zegt: «وَإِن كُنَّ أُوْلَٰتِ حَمۡلࣲ فَأَنفِقُواْ عَلَيۡهِنَّ حَتَّىٰ يَضَعۡنَ حَمۡلَهُنَّ». Interpretatie van de betekenis: «Zijn zij zwanger, betaal dan hun onderhoud tot zij bevallen zijn.» Schrijf vóór die tijd samen op wie haar naar het ziekenhuis brengt, en wanneer de vader zijn kind ziet.",
          title_nl: "Zwanger en gescheiden",
          content_en:
            "After a divorce the waiting period of a pregnant woman lasts until the birth. Until that day the father supports her, as surah at-Talaaq, verse 6, says: «وَإِن كُنَّ أُوْلَٰتِ حَمۡلࣲ فَأَنفِقُواْ عَلَيۡهِنَّ حَتَّىٰ يَضَعۡنَ حَمۡلَهُنَّ». Interpretation of the meaning: «If they are pregnant, pay for their support until they have given birth.» Before that time write down together who takes her to the hospital, and when the father sees his child.",
          title_en: "Pregnant and divorced",
        },
      ],
      title_nl: "Zwanger en gescheiden",
      title_en: "Pregnant and divorced",
    },
    {
      title: "دعاءُ الكرب في ساعة الولادة.",
      sections: [
        {
          content:
            "ليس للولادة دعاءٌ لازم، فلتدعُ الأم بما يخرج من قلبها. وكان النبي صلى الله عليه وسلم يقول عند الكرب: «لاَ إِلَهَ إِلاَّ اللَّهُ الْعَظِيمُ الْحَلِيمُ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ الْعَرْشِ الْعَظِيمِ» (رواه البخاري). وليقله زوجها بصوتٍ هادئ إذا شغلها الألم، ولا يُلِحَّ عليها أن تردده.",
          content_nl:
            "Voor een bevalling bestaan geen verplichte woorden. Zeg wat er in je hart opkomt. In nood zei de Profeet ﷺ: «لاَ إِلَهَ إِلاَّ اللَّهُ الْعَظِيمُ الْحَلِيمُ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ الْعَرْشِ الْعَظِيمِ». Interpretatie van de betekenis: «Er is geen god dan Allaah, de Geweldige, de Verdraagzame. Er is geen god dan Allaah, de Heer van de geweldige Troon.» (al-Boechaarie) Lukt het haar niet, dan zegt haar man het zachtjes, zonder dat ze hem na hoeft te zeggen.",
          title_nl: "Woorden voor de zwaarste uren",
          content_en:
            "There are no words that must be said at a birth. Say what comes up in your heart. In distress the Prophet ﷺ said: «لاَ إِلَهَ إِلاَّ اللَّهُ الْعَظِيمُ الْحَلِيمُ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ الْعَرْشِ الْعَظِيمِ». Interpretation of the meaning: «There is no god but Allaah, the Great, the Forbearing. There is no god but Allaah, the Lord of the great Throne.» (al-Boechaarie) If she can't, her husband says it softly, and she needn't repeat it.",
          title_en: "Words for the hardest hours",
        },
      ],
      title_nl: "Woorden voor de zwaarste uren",
      title_en: "Words for the hardest hours",
    },
    {
      title: "تخفيفُ الألم جائز.",
      sections: [
        {
          content:
            "ليس في الدين ما يوجب على الأم أن تلد بلا مُسكِّن. قال النبي صلى الله عليه وسلم: «مَا أَنْزَلَ اللَّهُ دَاءً إِلاَّ أَنْزَلَ لَهُ شِفَاءً» (رواه البخاري). فاسألي الطبيب قبل موعدك عمّا يناسبك، وما نفعه وما ضرره. والقرار لكِ، لا لحماتك ولا لصديقتك.",
          content_nl:
            "Niemand hoeft van het geloof zonder pijnstilling te bevallen. De Profeet ﷺ zei: «مَا أَنْزَلَ اللَّهُ دَاءً إِلاَّ أَنْزَلَ لَهُ شِفَاءً». Interpretatie van de betekenis: «Allaah heeft geen ziekte laten neerdalen zonder er een genezing voor neer te laten dalen.» (al-Boechaarie) Vraag de verloskundige ruim op tijd wat er kan, en wat de voor- en nadelen zijn. Jij beslist, en niet je schoonmoeder of een vriendin.",
          title_nl: "Pijnstilling mag",
          content_en:
            "Nobody's faith asks them to give birth without pain relief. The Prophet ﷺ said: «مَا أَنْزَلَ اللَّهُ دَاءً إِلاَّ أَنْزَلَ لَهُ شِفَاءً». Interpretation of the meaning: «Allaah has sent down no disease without sending down a cure for it.» (al-Boechaarie) Ask the midwife in good time what is possible, and what speaks for and against it. You decide, and not your mother-in-law or a friend.",
          title_en: "Pain relief is allowed",
        },
      ],
      title_nl: "Pijnstilling mag",
      title_en: "Pain relief is allowed",
    },
    {
      title: "الولادةُ القيصرية ولادة.",
      sections: [
        {
          content:
            "من وُلد طفلها بعمليةٍ فقد ولدت كما تلد النساء. والدم الذي يخرج بعدها من الرحم نفاس، وأحكامه هي أحكامه. وإذا جاء وقت الغسل ومنع الطبيب الماء عن الجرح فلا تغسليه، واسألي كيف تتطهرين: بالمسح على الضماد أو بالتيمم. ولا تحملي ما هو أثقل من مولودك حتى يأذن لك.",
          content_nl:
            "Wie met een keizersnede bevalt, is gewoon bevallen. Het bloed dat daarna uit de baarmoeder komt, is kraambloed, met dezelfde regels. Mag er bij de ghoesl nog geen water op de wond, houd haar dan droog, en vraag een geleerde hoe je je reinigt: over het verband vegen, of tayammoem. Til de eerste weken niets wat zwaarder is dan je baby, tot de arts zegt dat het mag.",
          title_nl: "Een keizersnede is een bevalling",
          content_en:
            "Whoever gives birth by caesarean has simply given birth. The blood that comes from the womb afterwards is the blood of childbirth, with the same rules. If water isn't allowed on the wound yet at the ghoesl, keep it dry, and ask a scholar how to purify yourself: wiping over the dressing, or tayammoem. In the first weeks lift nothing heavier than your baby, until the doctor says that you may.",
          title_en: "A caesarean is a birth",
        },
      ],
      title_nl: "Een keizersnede is een bevalling",
      title_en: "A caesarean is a birth",
    },
    {
      title: "الأذانُ في أذن المولود.",
      sections: [
        {
          content:
            "استحبَّ كثيرٌ من العلماء أن يُؤذَّن في أذن المولود اليمنى، ولم يره بعضهم لأن في أسانيد ما رُوي فيه كلامًا. فمن فعله فليفعله بصوتٍ خافت، فأذن المولود رقيقة. ومن فاته لأن الطفل أُخذ إلى الحاضنة فلا شيء عليه، ويكفيه أن يدعو له.",
          content_nl:
            "Veel geleerden raden aan om de adhaan in het rechteroor van een pasgeboren kind te zeggen. Anderen doen dat niet, omdat zij de overleveringen erover niet sterk genoeg vinden. Doe je het, fluister dan, want een klein oor hoort alles. Moest je kind meteen naar de couveuse, dan heb je niets verzuimd. Bid voor hem aan de andere kant van het glas.",
          title_nl: "De adhaan in een klein oor",
          content_en:
            "Many scholars recommend saying the adhaan in a newborn's right ear. Others don't, because they don't find the reports about it strong enough. If you do it, whisper, for a small ear hears everything. If your child had to go to the incubator at once, you have neglected nothing. Pray for him on the other side of the glass.",
          title_en: "The adhaan in a small ear",
        },
      ],
      title_nl: "De adhaan in een klein oor",
      title_en: "The adhaan in a small ear",
    },
    {
      title: "التحنيك.",
      sections: [
        {
          content:
            "قال أبو موسى رضي الله عنه: «وُلِدَ لِي غُلاَمٌ، فَأَتَيْتُ بِهِ النَّبِيَّ صلى الله عليه وسلم فَسَمَّاهُ إِبْرَاهِيمَ، فَحَنَّكَهُ بِتَمْرَةٍ، وَدَعَا لَهُ بِالْبَرَكَةِ» (رواه البخاري). فمن أراد التحنيك فليغسل يديه، وليمسح بأثرٍ يسير من تمرٍ ليِّن لا قطعةَ فيه، بعد سؤال القابلة. ولا يُعطى العسل لمن هو دون السنة، فهو خطرٌ عليه.",
          content_nl:
            "Aboe Moesaa bracht zijn pasgeboren zoon naar de Profeet ﷺ. Die noemde hem Ibraahiem, wreef wat dadel in zijn mondje (tahniek) en bad om zegen voor hem. (al-Boechaarie) Wil je dat ook, vraag het de verloskundige, was je handen, en neem niet meer dan een veegje zachte dadel, zonder stukjes. Geef nooit honing aan een kind onder de één jaar, want daar kan het ernstig ziek van worden.",
          title_nl: "Een beetje dadel",
          content_en:
            "Aboe Moesaa brought his newborn son to the Prophet ﷺ, who called him Ibraahiem, rubbed a little date in his mouth (tahniek) and prayed for blessing for him. (al-Boechaarie) If you want to do so, too, ask the midwife, wash your hands, and take no more than a trace of soft date, without bits. Never give honey to a child under one year, for it can make them seriously ill.",
          title_en: "A little date",
        },
      ],
      title_nl: "Een beetje dadel",
      title_en: "A little date",
    },
    {
      title: "مرحبًا بالبنت.",
      sections: [
        {
          content:
            "ذمَّ الله من يسودُّ وجهه إذا بُشِّر ببنت، كما في سورة النحل (٥٨-٥٩). وقال النبي صلى الله عليه وسلم: «مَنْ عَالَ جَارِيَتَيْنِ حَتَّى تَبْلُغَا جَاءَ يَوْمَ الْقِيَامَةِ أَنَا وَهُوَ» وضمَّ أصابعه (رواه مسلم). فإذا قال لك أحد: الولد في المرة القادمة، فقل: هذه التي أردناها.",
          content_nl:
            "In soera an-Nahl, vers 58 en 59, keurt Allaah af dat iemands gezicht betrekt als hij een dochter krijgt. En de Profeet ﷺ zei: «مَنْ عَالَ جَارِيَتَيْنِ حَتَّى تَبْلُغَا جَاءَ يَوْمَ الْقِيَامَةِ أَنَا وَهُوَ». Interpretatie van de betekenis: «Wie twee meisjes grootbrengt tot ze volwassen zijn, komt op de Dag der Opstanding zo met mij aan», en hij hield zijn vingers tegen elkaar. (Moeslim) Zegt iemand: “Volgende keer een jongen”, dan zeg jij: “Wij wilden háár.”",
          title_nl: "Welkom, dochter",
          content_en:
            "In surah an-Nahl, verses 58 and 59, Allaah disapproves of a face that darkens at the news of a daughter. And the Prophet ﷺ said: «مَنْ عَالَ جَارِيَتَيْنِ حَتَّى تَبْلُغَا جَاءَ يَوْمَ الْقِيَامَةِ أَنَا وَهُوَ». Interpretation of the meaning: «Whoever raises two girls until they are grown will come on the Day of Resurrection with me like this», and he held his fingers together. (Moeslim) If somebody says: “A boy next time”, you say: “She is the one we wanted.”",
          title_en: "Welcome, daughter",
        },
      ],
      title_nl: "Welkom, dochter",
      title_en: "Welcome, daughter",
    },
    {
      title: "الرَّضاعةُ حقٌّ وليست امتحانًا.",
      sections: [
        {
          content:
            "جعل الله للوالدات أن يُرضعن حولين كاملين لمن أراد أن يُتمَّ الرضاعة، ثم قال في الآية نفسها من سورة البقرة (٢٣٣): «لَا تُضَآرَّ وَٰلِدَةُۢ بِوَلَدِهَا». فمن آلمها الإرضاع فلتسأل مختصةً من أول يوم، فأكثر ما يؤلم له حل. ومن لم يكفِ لبنها فالقارورة طعام، وليست فشلًا.",
          content_nl:
            "Soera al-Baqarah, vers 233, noemt twee volle jaren borstvoeding voor wie dat af wil maken. In hetzelfde vers staat: «لَا تُضَآرَّ وَٰلِدَةُۢ بِوَلَدِهَا». Interpretatie van de betekenis: «Een moeder mag geen schade lijden door haar kind.» Doet voeden pijn, vraag dan de eerste dag al om hulp, want vaak is er iets aan te doen. Is er te weinig melk, dan is een fles gewoon eten. Je hebt niet gefaald.",
          title_nl: "Borst of fles",
          content_en:
            "Surah al-Baqarah, verse 233, mentions two full years of nursing for whoever wants to complete them. The same verse says: «لَا تُضَآرَّ وَٰلِدَةُۢ بِوَلَدِهَا». Interpretation of the meaning: «No mother should be harmed because of her child.» If nursing hurts, ask for help on the very first day, for often something can be done. If there isn't enough milk, a bottle is simply food. You haven't failed.",
          title_en: "Breast or bottle",
        },
      ],
      title_nl: "Borst of fles",
      title_en: "Breast or bottle",
    },
    {
      title: "إخوةٌ من الرَّضاعة.",
      sections: [
        {
          content:
            "من أرضعت طفلًا غير طفلها صارت أمَّه من الرضاعة، وصار أولادها إخوته، فلا يتزوج أحدًا منهم. قال النبي صلى الله عليه وسلم: «يَحْرُمُ مِنَ الرَّضَاعِ مَا يَحْرُمُ مِنَ النَّسَبِ» (رواه البخاري). واختلفوا كم رضعةً تكفي لذلك. فإن أرضعت أختك ولدك فاكتبا الاسم والتاريخ وعدد المرات، واحفظا الورقة. واسألا عالمًا قبل أن تأخذا من بنك الحليب.",
          content_nl:
            "Een vrouw die je kind de borst geeft, wordt zijn melkmoeder, en haar kinderen worden zijn broers en zussen. Trouwen kunnen zij later niet met elkaar. De Profeet ﷺ zei: «يَحْرُمُ مِنَ الرَّضَاعِ مَا يَحْرُمُ مِنَ النَّسَبِ». Interpretatie van de betekenis: «Borstvoeding maakt verboden wat bloedverwantschap verboden maakt.» (al-Boechaarie) Over het aantal voedingen verschillen de geleerden. Schrijf daarom op wie, wanneer en hoe vaak, en bewaar dat briefje. Wil je melk van een melkbank, vraag dan eerst een geleerde.",
          title_nl: "Melk maakt familie",
          content_en:
            "A woman who nurses your child becomes their milk mother, and her children become their brothers and sisters. They can't marry each other later. The Prophet ﷺ said: «يَحْرُمُ مِنَ الرَّضَاعِ مَا يَحْرُمُ مِنَ النَّسَبِ». Interpretation of the meaning: «Nursing makes forbidden what blood ties make forbidden.» (al-Boechaarie) About the number of feeds scholars differ. So write down who, when and how often, and keep that note. If you want milk from a milk bank, ask a scholar first.",
          title_en: "Milk makes family",
        },
      ],
      title_nl: "Melk maakt familie",
      title_en: "Milk makes family",
    },
    {
      title: "متى يُسمَّى المولود؟",
      sections: [
        {
          content:
            "يجوز أن يُسمَّى المولود يوم ولادته، فقد قال النبي صلى الله عليه وسلم: «وُلِدَ لِي اللَّيْلَةَ غُلاَمٌ فَسَمَّيْتُهُ بِاسْمِ أَبِي إِبْرَاهِيمَ» (رواه مسلم). ويجوز أن يؤخَّر إلى اليوم السابع. لكن للبلدية موعدٌ قد يكون أقصر، فانظرا فيه قبل الولادة.",
          content_nl:
            "Je mag de naam geven op de dag van de geboorte. De Profeet ﷺ zei: «وُلِدَ لِي اللَّيْلَةَ غُلاَمٌ فَسَمَّيْتُهُ بِاسْمِ أَبِي إِبْرَاهِيمَ». Interpretatie van de betekenis: «Vannacht is mijn zoon geboren, en ik heb hem naar mijn voorvader Ibraahiem genoemd.» (Moeslim) Wachten tot de zevende dag mag ook. Maar de gemeente wil het misschien eerder weten, dus zoek dat vóór de geboorte uit.",
          title_nl: "Wanneer geef je de naam?",
          content_en:
            "You may give the name on the day of birth. The Prophet ﷺ said: «وُلِدَ لِي اللَّيْلَةَ غُلاَمٌ فَسَمَّيْتُهُ بِاسْمِ أَبِي إِبْرَاهِيمَ». Interpretation of the meaning: «Last night a son was born to me, and I named him after my forefather Ibraahiem.» (Moeslim) Waiting until the seventh day is allowed, too. But the registry may want to know sooner, so find that out before the birth.",
          title_en: "When do you give the name?",
        },
      ],
      title_nl: "Wanneer geef je de naam?",
      title_en: "When do you give the name?",
    },
    {
      title: "اسمٌ يُحبُّ أن يُنادى به.",
      sections: [
        {
          content:
            "قال النبي صلى الله عليه وسلم: «إِنَّ أَحَبَّ أَسْمَائِكُمْ إِلَى اللَّهِ عَبْدُ اللَّهِ وَعَبْدُ الرَّحْمَنِ» (رواه مسلم). وغيَّر اسم امرأةٍ كانت تُدعى عاصية، وسمَّاها جميلة (رواه مسلم). فاختارا ما حسن معناه، وجرِّباه بصوتٍ عالٍ كأنكما تناديانه في ساحة المدرسة. ولكلٍّ منكما أن يقول لا مرةً بلا سبب.",
          content_nl:
            "De Profeet ﷺ zei: «إِنَّ أَحَبَّ أَسْمَائِكُمْ إِلَى اللَّهِ عَبْدُ اللَّهِ وَعَبْدُ الرَّحْمَنِ». Interpretatie van de betekenis: «Van jullie namen zijn 3Abdoellaah en 3Abdoerrahmaan Allaah het liefst.» (Moeslim) Een vrouw die 3Aasiyah (ongehoorzame) heette, noemde hij Djamielah (mooi). (Moeslim) Kies dus een goede betekenis, en roep de naam eens hardop, zoals straks op het schoolplein. Ieder van jullie mag één keer nee zeggen zonder uitleg.",
          title_nl: "Een naam om graag te horen",
          content_en:
            "The Prophet ﷺ said: «إِنَّ أَحَبَّ أَسْمَائِكُمْ إِلَى اللَّهِ عَبْدُ اللَّهِ وَعَبْدُ الرَّحْمَنِ». Interpretation of the meaning: «Of your names, 3Abdoellaah and 3Abdoerrahmaan are dearest to Allaah.» (Moeslim) A woman who was called 3Aasiyah (disobedient) he named Djamielah (beautiful). (Moeslim) So choose a good meaning, and call the name out loud, as you will across a playground one day. Each of you may say no once without explaining.",
          title_en: "A name that is good to hear",
        },
      ],
      title_nl: "Een naam om graag te horen",
      title_en: "A name that is good to hear",
    },
    {
      title: "يُنسَبُ الولدُ إلى أبيه.",
      sections: [
        {
          content:
            "قال تعالى في سورة الأحزاب (٥): «ٱدۡعُوهُمۡ لِأٓبَآئِهِمۡ هُوَ أَقۡسَطُ عِندَ ٱللَّهِ». فلكل ولدٍ أن يعرف من أبوه، ومن ربَّى طفلًا ليس من صلبه فقد أحسن إليه، ولا يُخفي عنه أصله. أخبره بذلك مبكرًا وبكلامٍ بسيط: لك أبٌ وأمٌّ وُلدتَ لهما، ولك نحن نحبك ونربيك.",
          content_nl:
            "In soera al-Ahzaab, vers 5, staat: «ٱدۡعُوهُمۡ لِأٓبَآئِهِمۡ هُوَ أَقۡسَطُ عِندَ ٱللَّهِ». Interpretatie van de betekenis: «Noem hen naar hun vaders, dat is bij Allaah het rechtvaardigst.» Elk kind mag weten van wie het is. Voed je een kind op dat bij een ander geboren is, dan doe je iets moois, en je verzwijgt zijn afkomst niet. Vertel het vroeg en gewoon: “Je bent bij een andere vader en moeder geboren, en wij houden van je en zorgen voor je.”",
          title_nl: "Bij wie een kind hoort",
          content_en:
            "Surah al-Ahzaab, verse 5, says: «ٱدۡعُوهُمۡ لِأٓبَآئِهِمۡ هُوَ أَقۡسَطُ عِندَ ٱللَّهِ». Interpretation of the meaning: «Call them after their fathers, that is most just with Allaah.» Every child may know whose they are. If you bring up a child who was born to others, you do something beautiful, and you don't hide where they come from. Say so early and plainly: “You were born to another father and mother, and we love you and take care of you.”",
          title_en: "To whom a child belongs",
        },
      ],
      title_nl: "Bij wie een kind hoort",
      title_en: "To whom a child belongs",
    },
    {
      title: "العقيقة.",
      sections: [
        {
          content:
            "العقيقة شاةٌ تُذبح شكرًا لله على المولود. قال النبي صلى الله عليه وسلم: «كُلُّ غُلَامٍ مُرْتَهَنٌ بِعَقِيقَتِهِ، تُذْبَحُ عَنْهُ يَوْمَ سَابِعِهِ، وَيُحْلَقُ، وَيُسَمَّى» (رواه أحمد والأربعة). وهي سنةٌ عند أكثر العلماء. وكثيرٌ منهم يعدُّ يوم الولادة، فمن وُلد يوم الأربعاء فسابعه الثلاثاء. واتفق مع الجزار قبل الولادة، ولا تذبح في البيت.",
          content_nl:
            "De 3aqieqah is een schaap dat je slacht uit dankbaarheid voor een kind, het liefst op de zevende dag. Volgens de meeste geleerden is het een soennah. Veel geleerden tellen de dag van de geboorte mee: voor een kind van woensdag is het dan de dinsdag erna. Spreek het ruim van tevoren af met een slager die mag slachten, en doe het niet zelf thuis. Een ander mag het voor je regelen, ook in een land waar meer armoede is.",
          title_nl: "Een schaap voor een nieuw kind",
          content_en:
            "The 3aqieqah is a sheep that you slaughter out of gratitude for a child, preferably on the seventh day. According to most scholars it is a soennah. Many scholars count the day of birth: for a child born on a Wednesday it is the Tuesday after then. Arrange it well beforehand with a butcher who is licensed to slaughter, and don't do it at home. Somebody else may see to it for you, also in a country where there is more poverty.",
          title_en: "A sheep for a new child",
        },
      ],
      title_nl: "Een schaap voor een nieuw kind",
      title_en: "A sheep for a new child",
    },
    {
      title: "شاةٌ أم شاتان؟",
      sections: [
        {
          content:
            "عن عائشة رضي الله عنها أن رسول الله صلى الله عليه وسلم أمرهم «أَنْ يُعَقَّ عَنْ اَلْغُلَامِ شَاتَانِ مُكَافِئَتَانِ، وَعَنْ اَلْجَارِيَةِ شَاةٌ» (رواه الترمذي وصححه). ويرى المالكية شاةً عن كل مولود. فمن لم يجد إلا شاةً عن ابنه فقد أحسن. وليس العدد ميزانًا للمحبة، فافرحوا بالبنت كما تفرحون بأخيها.",
          content_nl:
            "3Aa'ishah vertelde dat de Profeet ﷺ hun opdroeg om voor een jongen twee gelijke schapen te slachten, en voor een meisje één. (at-Tirmidhi, die het betrouwbaar noemt) In de school van Maalik is het voor ieder kind één. Kun je voor je zoon één schaap betalen, dan is dat ook goed. Het aantal zegt niets over hoe lief een kind je is. Maak dus voor je dochter net zo'n groot feest.",
          title_nl: "Eén schaap of twee?",
          content_en:
            "3Aa'ishah told that the Prophet ﷺ instructed them to slaughter two equal sheep for a boy, and one for a girl. (at-Tirmidhi, who calls it reliable) In the school of Maalik it is one for every child. If you can pay for one sheep for your son, that is good, too. The number says nothing about how dear a child is to you. So give your daughter just as large a party.",
          title_en: "One sheep or two?",
        },
      ],
      title_nl: "Eén schaap of twee?",
      title_en: "One sheep or two?",
    },
    {
      title: "من لم يجد ثمن العقيقة.",
      sections: [
        {
          content:
            "لا يُطلب من الوالدين أن يستدينا للعقيقة. ومن لم يتيسر له في اليوم السابع فله أن يؤخرها، وذكر بعض العلماء الرابع عشر والحادي والعشرين. ومن لم يستطع أبدًا فلا شيء عليه. وما يحتاج إليه المولود أولًا سريرٌ آمن وأمٌّ تأكل جيدًا، فابدآ بهما.",
          content_nl:
            "Niemand hoeft voor een 3aqieqah geld te lenen. Lukt het niet op de zevende dag, dan mag het later. Sommige geleerden noemen de veertiende en de eenentwintigste dag. En lukt het nooit, dan heb je niets verzuimd. Je kind heeft eerst een veilig bed nodig, en een moeder die goed eet. Begin daar, en zeg tegen de familie gewoon: “Wij doen het dit jaar klein.”",
          title_nl: "Geen geld voor een schaap",
          content_en:
            "Nobody has to borrow money for a 3aqieqah. If it isn't possible on the seventh day, it may be later. Some scholars mention the fourteenth and the twenty-first day. And if it is never possible, you have neglected nothing. Your child first needs a safe bed, and a mother who eats well. Begin there, and simply tell the family: “We are keeping it small this year.”",
          title_en: "No money for a sheep",
        },
      ],
      title_nl: "Geen geld voor een schaap",
      title_en: "No money for a sheep",
    },
    {
      title: "لحمُ العقيقة لمن؟",
      sections: [
        {
          content:
            "يأكل أهل البيت من العقيقة ويُهدون ويتصدقون، ولم يُحدَّد لكلٍّ منها قدرٌ لا يُزاد عليه. فاطبخوها أو وزعوها لحمًا. وابدؤوا بالجارة التي تسكن وحدها، وبمن لا يدعوه أحد. وإن كانت الأم متعبةً فأرسلوا الطعام إلى الناس، ولا تجمعوا الناس عندها.",
          content_nl:
            "Van de 3aqieqah eet je zelf, je geeft ervan weg en je deelt met wie weinig heeft. Vaste porties zijn er niet. Je mag het vlees koken of rauw uitdelen. Begin bij de buurvrouw die alleen woont, en bij wie nooit gevraagd wordt. Is de moeder moe, breng het eten dan naar de mensen, in plaats van de mensen naar haar.",
          title_nl: "Wie eet er mee?",
          content_en:
            "Of the 3aqieqah you eat yourselves, give some away and share with those who have little. There are no fixed portions. You may cook the meat or hand it out raw. Begin with the neighbour who lives alone, and with whoever is never invited. If the mother is tired, bring the food to the people, instead of the people to her.",
          title_en: "Who shares the meal?",
        },
      ],
      title_nl: "Wie eet er mee?",
      title_en: "Who shares the meal?",
    },
    {
      title: "حلقُ شعر المولود.",
      sections: [
        {
          content:
            "جاء في حديث العقيقة أن المولود يُحلق رأسه في اليوم السابع. واستحب كثيرٌ من العلماء أن يُتصدَّق بوزن شعره فضةً، وهو مبلغٌ يسير. ورأس المولود ليِّن، فلا يحلقه إلا من يحسن ذلك، وبآلةٍ نظيفة لا تجرح. وإن كان مريضًا أو مولودًا قبل موعده فاتركاه حتى يأذن الطبيب.",
          content_nl:
            "In de hadith over de 3aqieqah staat ook dat het hoofdje op de zevende dag geschoren wordt. Veel geleerden raden aan om het gewicht van het haar in zilver weg te geven. Dat is een klein bedrag. Laat het doen door iemand die het kan, met een schone tondeuse en zonder mesje, want een babyhoofd is zacht. Is je kind ziek of te vroeg geboren, wacht dan op de arts.",
          title_nl: "Het eerste haar",
          content_en:
            "The hadith about the 3aqieqah also says that the head is shaved on the seventh day. Many scholars recommend giving away the weight of the hair in silver. That is a small sum. Have it done by somebody who knows how, with clean clippers and without a blade, for a baby's head is soft. If your child is ill or was born too early, wait for the doctor.",
          title_en: "The first hair",
        },
      ],
      title_nl: "Het eerste haar",
      title_en: "The first hair",
    },
    {
      title: "ختانُ الصبي.",
      sections: [
        {
          content:
            "الختان من سنن الفطرة، فقد قال النبي صلى الله عليه وسلم: «الْفِطْرَةُ خَمْسٌ» وذكره أولها (رواه البخاري). وهو واجبٌ عند بعض العلماء، وسنةٌ مؤكدة عند غيرهم، وليس له يومٌ لازم. فليقم به طبيبٌ بمخدِّرٍ مناسب، وأخبراه إن كان في العائلة من ينزف كثيرًا. وإن كان الولد يفهم فأخبراه بالصدق ماذا سيحدث.",
          content_nl:
            "Besnijdenis hoort bij wat de Profeet ﷺ de fitrah noemde. (al-Boechaarie) Volgens een deel van de geleerden is zij verplicht, volgens anderen een sterke soennah. Een vaste dag is er niet. Laat het doen door een arts, met een goede verdoving, en vertel het als er in de familie iemand is die lang blijft bloeden. Is je zoon al groter, vertel hem dan eerlijk wat er gaat gebeuren.",
          title_nl: "De besnijdenis van een jongen",
          content_en:
            "Circumcision belongs to what the Prophet ﷺ called the fitrah. (al-Boechaarie) According to some scholars it is required, according to others a strong soennah. There is no fixed day. Have it done by a doctor, with a proper anaesthetic, and say so if somebody in the family bleeds for long. If your son is older already, tell him honestly what is going to happen.",
          title_en: "A boy's circumcision",
        },
      ],
      title_nl: "De besnijdenis van een jongen",
      title_en: "A boy's circumcision",
    },
    {
      title: "البنتُ لا يُقطَعُ منها شيء.",
      sections: [
        {
          content:
            "في بعض البلاد عادةٌ تُقطع فيها أعضاء البنات. والأطباء متفقون على أنها لا تنفع، وأنها تؤذي البنت في جسدها وولادتها وحياتها كلها. وفي الحديث: «لَا ضَرَرَ وَلَا ضِرَارَ» (رواه أحمد وابن ماجه). فلا تفعلوه، ولا تتركوا ابنتكم في سفرٍ مع من يريده. ومن حدث لها ذلك فلتكلم طبيبتها، فهناك علاجٌ ومساعدة.",
          content_nl:
            "In sommige families worden meisjes besneden. Artsen zijn het erover eens dat dat nergens goed voor is, en dat een vrouw er haar leven lang last van houdt, ook bij een bevalling. Een hadith zegt: «لَا ضَرَرَ وَلَا ضِرَارَ». Interpretatie van de betekenis: «Geen schade, en geen schade terug.» (Ahmad en Ibn Maadjah) Doe het dus niet, en laat je dochter nooit op reis gaan met iemand die het wil. Is het jou overkomen, praat dan met je arts. Er is hulp.",
          title_nl: "Een meisje wordt niet gesneden",
          content_en:
            "In some families girls are cut. Doctors agree that it does no good at all, and that a woman suffers from it all her life, also when she gives birth. A hadith says: «لَا ضَرَرَ وَلَا ضِرَارَ». Interpretation of the meaning: «No harm, and no harm in return.» (Ahmad and Ibn Maadjah) So don't do it, and never let your daughter travel with somebody who wants it. If it happened to you, talk to your doctor. There is help.",
          title_en: "A girl isn't cut",
        },
      ],
      title_nl: "Een meisje wordt niet gesneden",
      title_en: "A girl isn't cut",
    },
    {
      title: "كم يطول النفاس؟",
      sections: [
        {
          content:
            "النفاس هو الدم الذي يخرج بعد الولادة. وأكثره أربعون يومًا عند كثيرٍ من العلماء، وستون عند غيرهم، ولا حد لأقله. فإذا انقطع الدم في اليوم العشرين مثلًا اغتسلت المرأة وصلَّت، ولا تنتظر الأربعين. وإن زاد على ذلك أو عاد بعد انقطاعه فلتسأل عالمًا، ولتخبر القابلة.",
          content_nl:
            "Nifaas is het bloed dat na een bevalling komt. Volgens veel geleerden duurt het hooguit veertig dagen, volgens anderen zestig. Een minimum is er niet. Stopt het bloeden op dag twintig, dan doe je ghoesl en bid je weer, en wacht je de veertig niet af. Duurt het langer, of komt het terug, vraag het dan een geleerde, en vertel het ook aan de verloskundige.",
          title_nl: "Hoe lang duurt de kraamtijd?",
          content_en:
            "Nifaas is the blood that comes after a birth. According to many scholars it lasts forty days at most, according to others sixty. There is no minimum. If the bleeding stops on day twenty, you make ghoesl and pray again, and don't wait for the forty. If it lasts longer, or comes back, ask a scholar, and tell the midwife, too.",
          title_en: "How long does the bleeding last?",
        },
      ],
      title_nl: "Hoe lang duurt de kraamtijd?",
      title_en: "How long does the bleeding last?",
    },
    {
      title: "ما تقضيه النُّفَساء وما لا تقضيه.",
      sections: [
        {
          content:
            "لا تصلي النُّفَساء ولا تصوم حتى تطهر، وحكمها في ذلك حكم الحائض. قالت عائشة رضي الله عنها عن الحيض: «كَانَ يُصِيبُنَا ذَلِكَ فَنُؤْمَرُ بِقَضَاءِ الصَّوْمِ» (رواه مسلم)، ثم ذكرت أنهن لم يُؤمرن بقضاء الصلاة. فاكتبي عدد أيام رمضان التي فاتتك، واقضيها حين تقوين.",
          content_nl:
            "Zolang je nifaas hebt, bid en vast je niet, net als tijdens de menstruatie. 3Aa'ishah vertelde dat de vrouwen daarna het vasten moesten inhalen, en het gebed niet. (Moeslim) Schrijf dus op hoeveel dagen van Ramadan je gemist hebt, en haal ze in als je weer sterk genoeg bent. Van de gebeden hoef je niets bij te houden.",
          title_nl: "Wat je inhaalt, en wat niet",
          content_en:
            "As long as you have nifaas you don't pray or fast, just as during menstruation. 3Aa'ishah told that the women had to make up for the fasting afterwards, and not for the prayer. (Moeslim) So write down how many days of Ramadan you missed, and make up for them when you are strong enough. Of the prayers you needn't keep any count.",
          title_en: "What you make up for, and what not",
        },
      ],
      title_nl: "Wat je inhaalt, en wat niet",
      title_en: "What you make up for, and what not",
    },
    {
      title: "الذِّكرُ بابٌ مفتوح.",
      sections: [
        {
          content:
            "قد تشعر النُّفَساء أنها بعيدة لأنها لا تصلي. وباب الذكر والدعاء مفتوحٌ لها، فقد كان النبي صلى الله عليه وسلم يذكر الله على كل أحيانه (رواه مسلم). أما قراءة القرآن فمن العلماء من أجازها لها من غير مسٍّ للمصحف، ومنهم من منعها، ولا بأس أن تسمعه. فاجعلي مع كل رضعةٍ ذكرًا واحدًا.",
          content_nl:
            "Wie niet bidt, kan zich ver weg voelen. Maar dhikr en smeekbeden gaan gewoon door: de Profeet ﷺ gedacht Allaah op al zijn momenten. (Moeslim) Over het reciteren van de Qur'aan verschillen de geleerden: sommigen staan het toe zonder de moeshaf aan te raken, anderen niet. Luisteren mag altijd. Kies één zin dhikr die je bij elke voeding zegt. Dat zijn er algauw acht per dag.",
          title_nl: "Dicht bij Allaah zonder gebedskleed",
          content_en:
            "Whoever doesn't pray can feel far away. But dhikr and supplications simply go on: the Prophet ﷺ remembered Allaah at all his times. (Moeslim) About reciting the Qur'aan scholars differ: some allow it without touching the moeshaf, others don't. Listening is always allowed. Choose one line of dhikr that you say at every feed. That soon makes eight a day.",
          title_en: "Close to Allaah without a prayer mat",
        },
      ],
      title_nl: "Dicht bij Allaah zonder gebedskleed",
      title_en: "Close to Allaah without a prayer mat",
    },
    {
      title: "القربُ بين الزوجين بعد الولادة.",
      sections: [
        {
          content:
            "لا يكون الجماع في أيام النفاس. فإذا انقطع الدم واغتسلت جاز، لكن الجواز شيءٌ والاستعداد شيءٌ آخر. فقد يكون في جسدها جرحٌ لم يلتئم، وفي ليلها خمس مراتٍ من الاستيقاظ. فلا يستعجلها زوجها ولا يعاتبها، ولها أن تقول: ليس بعد. والحضن لا ينتظر الأربعين.",
          content_nl:
            "Zolang er kraambloed is, hebben man en vrouw geen gemeenschap. Is het gestopt en heeft zij ghoesl gedaan, dan mag het weer. Maar mogen is iets anders dan eraan toe zijn. Misschien is een wond nog niet dicht, en is zij vijf keer per nacht wakker. Haar man dringt niet aan en moppert niet, en zij mag zeggen: “Nog niet.” Een arm om haar heen mag elke dag. Blijft het pijn doen, ga dan samen naar de huisarts.",
          title_nl: "Weer samen zijn",
          content_en:
            "As long as there is blood of childbirth, husband and wife have no intercourse. Once it has stopped and she has made ghoesl, it is allowed again. But being allowed is something else than being ready. Perhaps a wound hasn't healed yet, and she is awake five times a night. Her husband doesn't press or grumble, and she may say: “Not yet.” An arm around her is allowed every day. If it keeps hurting, see the doctor together.",
          title_en: "Being together again",
        },
      ],
      title_nl: "Weer samen zijn",
      title_en: "Being together again",
    },
    {
      title: "متى تتصلين في الحال؟",
      sections: [
        {
          content:
            "بعد الولادة علاماتٌ لا تنتظر: دمٌ يملأ فوطةً كبيرة في ساعةٍ أو أقل، وحُمَّى، وصداعٌ شديد، وضيقٌ في النفس، وألمٌ أو تورمٌ في ساقٍ واحدة. وفي المولود: حُمَّى، أو لا يرضع، أو يصعب إيقاظه. فاتصلي بالقابلة أو الإسعاف في الحال. وعلِّقي الأرقام على باب الثلاجة، ليجدها من يساعدك أيضًا.",
          content_nl:
            "Na een bevalling bel je meteen als je binnen een uur een groot kraamverband vol bloedt, bij koorts, hevige hoofdpijn, benauwdheid, of pijn of een zwelling in één been. Bij je baby bel je als hij koorts heeft, niet drinkt of moeilijk wakker wordt. Bel de verloskundige, en bij gevaar de ambulance. Hang de nummers op de koelkast, zodat ook wie bij je op bezoek is ze vindt.",
          title_nl: "Wanneer bel je meteen?",
          content_en:
            "After a birth you call at once if you soak a large pad within an hour, if you have a fever, a severe headache, trouble breathing, or pain or swelling in one leg. For your baby you call if he has a fever, doesn't drink or is hard to wake. Call the midwife, and in danger the ambulance. Put the numbers on the fridge, so that whoever is visiting finds them, too.",
          title_en: "When do you call at once?",
        },
      ],
      title_nl: "Wanneer bel je meteen?",
      title_en: "When do you call at once?",
    },
    {
      title: "حزنٌ لا يذهب.",
      sections: [
        {
          content:
            "تبكي أمهاتٌ كثيرات في الأيام الأولى، ثم يخفُّ ذلك. فإن بقي الحزن أكثر من أسبوعين، أو لم تفرحي بشيء، فقد يكون اكتئابًا، وله علاج، وليس ضعفًا في الإيمان ولا قلةَ شكر. أخبري طبيبك وشخصًا تثقين به. وإن خطر لك أن تؤذي نفسك أو طفلك فلا تبقي وحدك، واتصلي بالإسعاف الآن.",
          content_nl:
            "Veel moeders huilen in de eerste dagen, en dan wordt het minder. Blijf je langer dan twee weken somber, of kun je nergens blij om zijn, dan kan het een depressie zijn, en daar is iets aan te doen. Het ligt niet aan je geloof, en je bent niet ondankbaar. Vertel het je huisarts en iemand die je vertrouwt. Denk je eraan om jezelf of je baby iets aan te doen, blijf dan niet alleen, en bel nu het alarmnummer.",
          title_nl: "Somber na de geboorte",
          content_en:
            "Many mothers cry in the first days, and then it lessens. If you stay low for more than two weeks, or can't be glad of anything, it may be a depression, and something can be done about that. It isn't a matter of your faith, and you aren't ungrateful. Tell your doctor and somebody whom you trust. If you think of harming yourself or your baby, don't stay alone, and call the emergency number now.",
          title_en: "Low after the birth",
        },
      ],
      title_nl: "Somber na de geboorte",
      title_en: "Low after the birth",
    },
    {
      title: "بولُ الرضيع على الثوب.",
      sections: [
        {
          content:
            "قال النبي صلى الله عليه وسلم: «يُغْسَلُ مِنْ بَوْلِ اَلْجَارِيَةِ، وَيُرَشُّ مِنْ بَوْلِ اَلْغُلَامِ» (أخرجه أبو داود والنسائي). وبه أخذ كثيرٌ من العلماء في صبيٍّ لم يأكل الطعام بعد، ومنهم من يغسل من الاثنين. فلا تتركي الصلاة من أجل بقعة: رُشِّيها أو اغسليها، وضعي ثوبًا نظيفًا للصلاة قريبًا منك.",
          content_nl:
            "Plast je zoontje over je heen, dan is er water op sprenkelen volgens veel geleerden genoeg, zolang hij nog geen vast voedsel eet. Bij een dochtertje was je de plek uit. Zo staat het in een hadith bij Aboe Daawoed en an-Nasaa'ie. Andere geleerden wassen het bij allebei uit. Sla in elk geval geen gebed over om een natte plek. Leg schone gebedskleding klaar op een vaste plaats.",
          title_nl: "Een plasje op je kleren",
          content_en:
            "If your baby boy wets you, sprinkling water on it is enough according to many scholars, as long as he doesn't eat solid food yet. With a baby girl you wash the spot out. So it says in a hadith with Aboe Daawoed and an-Nasaa'ie. Other scholars wash it out with both. In any case don't skip a prayer because of a wet patch. Keep clean prayer clothes ready in a fixed place.",
          title_en: "A wet patch on your clothes",
        },
      ],
      title_nl: "Een plasje op je kleren",
      title_en: "A wet patch on your clothes",
    },
    {
      title: "صلاةٌ وطفلٌ على الكتف.",
      sections: [
        {
          content:
            "يبكي الطفل حين تكبِّرين. وقد كان النبي صلى الله عليه وسلم «يُصَلِّي وَهْوَ حَامِلٌ أُمَامَةَ بِنْتَ زَيْنَبَ» (رواه البخاري)، وهي حفيدته، فإذا سجد وضعها، وإذا قام حملها. فاحمليه إن لم يهدأ، وضعيه بجانبك على الأرض إذا سجدت، لا على سريرٍ يقع منه.",
          content_nl:
            "Net als je begint te bidden, huilt de baby. De Profeet ﷺ bad weleens met zijn kleindochter Oemaamah op zijn arm. Als hij neerknielde, zette hij haar neer, en als hij opstond, pakte hij haar weer op. (al-Boechaarie) Dat mag jij dus ook. Leg je baby bij de soedjoed naast je op een kleed op de grond, en niet op een bed waar hij van af kan rollen.",
          title_nl: "Bidden met een baby op je arm",
          content_en:
            "Just as you begin to pray, the baby cries. The Prophet ﷺ sometimes prayed with his granddaughter Oemaamah in his arms. When he went down he put her down, and when he stood up he picked her up again. (al-Boechaarie) So you may do that, too. At the soedjoed lay your baby next to you on a rug on the floor, and not on a bed from which he can roll.",
          title_en: "Praying with a baby in your arms",
        },
      ],
      title_nl: "Bidden met een baby op je arm",
      title_en: "Praying with a baby in your arms",
    },
    {
      title: "شكرٌ في آخر الطريق.",
      sections: [
        {
          content:
            "حين ينام المولود ويهدأ البيت، قولا معًا ما جاء في سورة الأحقاف (١٥): «رَبِّ أَوۡزِعۡنِيٓ أَنۡ أَشۡكُرَ نِعۡمَتَكَ ٱلَّتِيٓ أَنۡعَمۡتَ عَلَيَّ وَعَلَىٰ وَٰلِدَيَّ وَأَنۡ أَعۡمَلَ صَٰلِحࣰا تَرۡضَىٰهُ وَأَصۡلِحۡ لِي فِي ذُرِّيَّتِيٓ». ففيه شكرٌ لله، وذكرٌ للوالدين، ودعاءٌ للولد. ثم اتصلا بأمَّيكما. فقد عرفتما الآن ما الذي حملتاه، وكلمة شكرٍ الليلة خيرٌ من هديةٍ في العيد.",
          content_nl:
            "Slaapt de baby en is het stil in huis, zeg dan samen de smeekbede uit soera al-Ahqaaf, vers 15: «رَبِّ أَوۡزِعۡنِيٓ أَنۡ أَشۡكُرَ نِعۡمَتَكَ ٱلَّتِيٓ أَنۡعَمۡتَ عَلَيَّ وَعَلَىٰ وَٰلِدَيَّ وَأَنۡ أَعۡمَلَ صَٰلِحࣰا تَرۡضَىٰهُ وَأَصۡلِحۡ لِي فِي ذُرِّيَّتِيٓ». Interpretatie van de betekenis: «Mijn Heer, help mij om dankbaar te zijn voor Uw gunst aan mij en mijn ouders, om het goede te doen waarover U tevreden bent, en maak mijn nageslacht goed.» Bel daarna jullie moeders. Jullie weten nu wat zij gedragen hebben.",
          title_nl: "Dank je wel zeggen",
          content_en:
            "When the baby is asleep and the house is quiet, say together the supplication from surah al-Ahqaaf, verse 15: «رَبِّ أَوۡزِعۡنِيٓ أَنۡ أَشۡكُرَ نِعۡمَتَكَ ٱلَّتِيٓ أَنۡعَمۡتَ عَلَيَّ وَعَلَىٰ وَٰلِدَيَّ وَأَنۡ أَعۡمَلَ صَٰلِحࣰا تَرۡضَىٰهُ وَأَصۡلِحۡ لِي فِي ذُرِّيَّتِيٓ». Interpretation of the meaning: «My Lord, help me to be grateful for Your favour to me and my parents, and to do the good that pleases You, and make my offspring good.» Then call your mothers. Now you know what they carried.",
          title_en: "Saying thank you",
        },
      ],
      title_nl: "Dank je wel zeggen",
      title_en: "Saying thank you",
    },
  ],
  words_nl: 21_050,
  words_en: 21_634,
};

/**
 * As a default export, the object has no fixed name for importers, and renaming the constant here
 * doesn't affect them. The module is evaluated once, so importers in the same program share this
 * one object. The const stops reassignment but doesn't freeze the contents: code that sorts the
 * chapters or edits a section in place changes the book for every other importer, so copy before
 * altering.
 */
export default book;
