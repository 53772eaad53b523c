/*
 * Holds the full text of one book on sincerity and intention as a single object literal, in Arabic
 * with Dutch and English versions beside it. Chapters and their sections are arrays, so their
 * order in the source is the reading order. Nearly all the text is literal; just the untitled
 * sections that open the first two chapters get their content from openingText, called with an
 * Arabic sentence while the module loads. Those two calls are the only logic here, so an exception
 * in either would make the import of this book fail. The finished object is checked against
 * BookText and handed out as the default export.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * Unsuffixed keys hold Arabic, _nl Dutch and _en English; untitled sections have no translated
 * title, and the two openingText sections have no translated content. Line breaks inside backticks
 * belong to the text, so indenting those lines would add spaces to it. The prose depends on
 * chapter order and counts: the first study makes four points, and the next two chapters continue
 * as fifth and sixth. Part two has eight exercises: the first lists five things for the coming
 * seven weeks, 1 + 7 = 8, and the eighth returns to that list. Moving or adding a chapter means
 * rewording all three languages and the hand-written topic list at the end.
 */
const book: BookText = {
  chapters: [
    {
      title: "بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ",
      sections: [
        {
          title: "",
          content: openingText(
            "فهذا كتاب عن شيء لا يراه أحد غير الله: لماذا نعمل ما نعمل. وهو للأب والأم قبل الولد، لأن الولد يتعلم النية من بيت فيه نية.",
          ),
        },
        {
          title: "الإخلاص",
          content: `❖

الإخلاص


أركانه وتطبيقاته في العبادة وفي البيت
ويليه القسم الثاني: حديث النية — ثمانية تدريبات
❖

المؤلف: هيئة التحرير
الطبعة الأولى: ٢٠٢٥م
❖
© ٢٠٢٥ هيئة التحرير
جميع الحقوق محفوظة`,
          title_nl: "Ikhlaas (oprechtheid)",
          content_nl: `❖

Ikhlaas (oprechtheid)


Waar zij op rust, in de aanbidding en in huis
Met daarna het tweede deel: de hadith over de bedoeling — acht oefeningen
❖

Auteur: de redactie
Eerste editie: 2025 n.Chr.
❖
© 2025 de redactie
Alle rechten voorbehouden`,
          title_en: "Ikhlaas (sincerity)",
          content_en: `❖

Ikhlaas (sincerity)


What it rests on, in worship and at home
Followed by the second part: the hadith on intention — eight exercises
❖

Author: the editors
First edition: 2025 CE
❖
© 2025 the editors
All rights reserved`,
        },
      ],
      title_nl: "Bismillaahi r-Rahmaani r-Rahiem (In de Naam van Allaah)",
      title_en: "Bismillaahi r-Rahmaani r-Rahiem (In the Name of Allaah)",
    },
    {
      title: "تَمْهِيدٌ",
      sections: [
        {
          title: "",
          content: openingText(
            "فبعد أن رأيت عنوان الكتاب نقول هنا لماذا كتبناه، ومن أين أخذناه، وكيف تقرؤه. وفيه ثلاث آيات وحديث، هي أساس كل ما بعدها.",
          ),
        },
        {
          title: "أولًا: لماذا هذا الكتاب؟",
          content:
            "نقول: نفعل هذا «من أجل الأولاد»، ونفعل ذاك «حتى لا يتكلم الناس». ثم يأتي يوم لا يشكرنا فيه أحد، فنتعب من الخير نفسه. والإخلاص لا يزيد في عملك شيئًا، لكنه يغير الجهة التي تنتظر منها الجواب.",
          title_nl: "Ten eerste: waarom dit boek?",
          content_nl:
            "Wij zeggen: “Ik doe dit voor de kinderen,” of: “Anders gaan de mensen praten.” En dan komt er een dag waarop niemand dankjewel zegt, en worden we moe van het goede zelf. Door oprecht te zijn hoef je niets extra te doen. Je verwacht alleen het antwoord van een andere kant.",
          title_en: "First: why this book?",
          content_en:
            "We say: “I do this for the children,” or: “Otherwise people will talk.” And then comes a day on which nobody says thank you, and we grow tired of doing good itself. Being sincere gives you nothing more to do. You only expect the answer from another side.",
        },
        {
          title: "ثانيًا: من أين أخذنا ما فيه؟",
          content:
            "أخذناه من القرآن، ومن حديث النبي ﷺ في الكتب المعروفة، وذكرنا اسم الكتاب بعد كل حديث. وما زدناه من أمثلة البيت فهو من عندنا، فخذ منه ما ينفعك واترك الباقي.",
          title_nl: "Ten tweede: waar komt het vandaan?",
          content_nl:
            "Het komt uit de Qur'aan en uit de hadith van de Profeet ﷺ, in de bekende verzamelingen. De naam van de verzameling staat er steeds bij. De voorbeelden uit het gezinsleven zijn van ons. Neem eruit mee wat je helpt, en laat de rest liggen.",
          title_en: "Second: where does it come from?",
          content_en:
            "It comes from the Qur'aan and from the hadith of the Prophet ﷺ, in the well-known collections. The name of the collection is always given. The examples from family life are ours. Take from them what helps you, and leave the rest.",
        },
        {
          title: "ثلاث آيات نبدأ بها",
          content: `أمر الله الناس بأمر واحد يجمع كل ما بعده:
﴿وَمَآ أُمِرُوٓاْ إِلَّا لِيَعۡبُدُواْ ٱللَّهَ مُخۡلِصِينَ لَهُ ٱلدِّينَ حُنَفَآءَ وَيُقِيمُواْ ٱلصَّلَوٰةَ وَيُؤۡتُواْ ٱلزَّكَوٰةَۚ وَذَٰلِكَ دِينُ ٱلۡقَيِّمَةِ﴾ [البينة: ٥]
انظر كيف جاء الإخلاص قبل الصلاة والزكاة. ليس لأنه أسهل منهما، بل لأنهما يقومان عليه. فإذا علمت ولدك الصلاة فأخبره أولًا لمن هي. قل له ذلك مرة واحدة بكلمة قصيرة، ثم دعه يصلي. ولا تسأله بعد كل صلاة عما كان في قلبه، فهذا بينه وبين ربه، وأنت لا تريد أن يتعلم كيف يقول لك ما تحب أن تسمع.
وهؤلاء قوم أطعموا من لا ينتظرون منه شيئا:
﴿وَيُطۡعِمُونَ ٱلطَّعَامَ عَلَىٰ حُبِّهِۦ مِسۡكِينࣰا وَيَتِيمࣰا وَأَسِيرًا • إِنَّمَا نُطۡعِمُكُمۡ لِوَجۡهِ ٱللَّهِ لَا نُرِيدُ مِنكُمۡ جَزَآءࣰ وَلَا شُكُورًا﴾ [الإنسان: ٨–٩]
كانوا يحبون الطعام، وأعطوه. ثم لم ينتظروا حتى كلمة الشكر. جرب هذا اليوم مع جار أو قريب: أرسل إليه طبقًا مما طبختم، ولا تسأل بعدها هل أعجبه، ولا تعد في نفسك كم مرة أعطيته وكم مرة أعطاك. فمن يعد ينتظر، ومن ينتظر يغضب. وإن شكرك فافرح بشكره، فليس في ذلك بأس.
وأما الذي يخاف أن يضيع عمله الصغير فله مثل الحبة:
﴿مَّثَلُ ٱلَّذِينَ يُنفِقُونَ أَمۡوَٰلَهُمۡ فِي سَبِيلِ ٱللَّهِ كَمَثَلِ حَبَّةٍ أَنۢبَتَتۡ … وَٱللَّهُ يُضَٰعِفُ لِمَن يَشَآءُ﴾ [البقرة: ٢٦١]
الزارع يضع الحبة في الأرض ثم لا يراها، ولا يحفر كل صباح لينظر هل نبتت. وكذلك ما تفعله لله ولا يراه أحد: كوب ماء في الليل لطفل مريض، أو كلمة أمسكتها وأنت غاضب. هو في مكان ينمو فيه، والذي ينميه لا ينسى. ولا يضرك أن يكون العمل صغيرًا، فالحبة أصغر منه. اسأل فقط: لمن زرعتها؟ ثم عد إلى بيتك مطمئنًا، فالمطر ليس بيدك، وللحصاد وقت لا تعرفه أنت، وقد يأتي بعد سنين طويلة في قلب ولد من أولادك.`,
          title_nl: "Drie plaatsen in de Qur'aan om mee te beginnen",
          content_nl: `Allaah vraagt de mensen om één ding waar al het andere op rust:
﴿وَمَآ أُمِرُوٓاْ إِلَّا لِيَعۡبُدُواْ ٱللَّهَ مُخۡلِصِينَ لَهُ ٱلدِّينَ حُنَفَآءَ وَيُقِيمُواْ ٱلصَّلَوٰةَ وَيُؤۡتُواْ ٱلزَّكَوٰةَۚ وَذَٰلِكَ دِينُ ٱلۡقَيِّمَةِ﴾ (Meer werd hun niet opgedragen dan Allaah te aanbidden, oprecht tegenover Hem in de godsdienst en de waarheid toegewijd, het gebed te verrichten en de zakaat te geven. Dat is de rechte godsdienst.) [البينة: ٥]
Oprecht zijn komt hier vóór het gebed en de zakaat. Niet omdat het makkelijker is, maar omdat die twee erop rusten. Leer je je kind bidden, vertel dan eerst voor Wie het is. Eén korte zin is genoeg. Vraag niet na elk gebed wat er in zijn hart omging, anders leert het alleen wat jij graag hoort.

En dit zijn mensen die eten gaven en er niets voor terugvroegen:
﴿وَيُطۡعِمُونَ ٱلطَّعَامَ عَلَىٰ حُبِّهِۦ مِسۡكِينࣰا وَيَتِيمࣰا وَأَسِيرًا • إِنَّمَا نُطۡعِمُكُمۡ لِوَجۡهِ ٱللَّهِ لَا نُرِيدُ مِنكُمۡ جَزَآءࣰ وَلَا شُكُورًا﴾ (Zij geven eten, hoe graag ze het ook zelf hebben, aan een arme, een wees en een gevangene. • “Wij geven jullie te eten voor Allaah alleen. Wij willen van jullie geen beloning en geen dank.”) [الإنسان: ٨–٩]
Zij hielden van het eten en gaven het weg, en wachtten niet eens op een bedankje. Probeer het vandaag: breng iemand een bord van wat jullie kookten, en vraag later niet of het lekker was. Tel ook niet hoe vaak jij gaf en hoe vaak de ander. Wie telt, gaat wachten, en wie wacht, wordt boos. Word je toch bedankt, wees er dan gewoon blij mee.

Ben je bang dat iets kleins verloren gaat? Denk dan aan deze graankorrel:
﴿مَّثَلُ ٱلَّذِينَ يُنفِقُونَ أَمۡوَٰلَهُمۡ فِي سَبِيلِ ٱللَّهِ كَمَثَلِ حَبَّةٍ أَنۢبَتَتۡ … وَٱللَّهُ يُضَٰعِفُ لِمَن يَشَآءُ﴾ (Wie hun bezit uitgeven op de weg van Allaah, lijken op een graankorrel die ontkiemt … En Allaah vermenigvuldigt voor wie Hij wil.) [البقرة: ٢٦١]
Wie zaait, ziet het zaad niet meer, en graaft het niet elke ochtend op om te kijken. Zo is het ook met wat je voor Allaah doet en niemand ziet: een glas water 's nachts voor een ziek kind, of een woord dat je inslikte toen je boos was.`,
          title_en: "Three places in the Qur'aan to begin with",
          content_en: `Allaah asks people for one thing on which all else rests:
﴿وَمَآ أُمِرُوٓاْ إِلَّا لِيَعۡبُدُواْ ٱللَّهَ مُخۡلِصِينَ لَهُ ٱلدِّينَ حُنَفَآءَ وَيُقِيمُواْ ٱلصَّلَوٰةَ وَيُؤۡتُواْ ٱلزَّكَوٰةَۚ وَذَٰلِكَ دِينُ ٱلۡقَيِّمَةِ﴾ (They were ordered no more than to worship Allaah, sincere to Him in religion and inclining to the truth, to perform the prayer and to give the zakaah. That is the upright religion.) [البينة: ٥]
Being sincere comes before prayer and zakaah here. Not because it is easier, but because those two rest on it. When you teach your child to pray, first tell them for Whom it is. One short sentence is enough. Don't ask after every prayer what went on in their heart, or they will only learn what you like to hear.

And these are people who gave food and asked for nothing in return:
﴿وَيُطۡعِمُونَ ٱلطَّعَامَ عَلَىٰ حُبِّهِۦ مِسۡكِينࣰا وَيَتِيمࣰا وَأَسِيرًا • إِنَّمَا نُطۡعِمُكُمۡ لِوَجۡهِ ٱللَّهِ لَا نُرِيدُ مِنكُمۡ جَزَآءࣰ وَلَا شُكُورًا﴾ (They give food, however much they love it themselves, to the poor, the orphan and the captive. • “We feed you for Allaah alone. We want from you no reward and no thanks.”) [الإنسان: ٨–٩]
They loved the food and gave it away, and didn't even wait for a thank-you. Try it today: take somebody a plate of what you cooked, and don't ask later whether they liked it. Don't count either how often you gave and how often they did. Whoever counts begins to wait, and whoever waits grows angry. If you are thanked after all, simply be glad of it.

Are you afraid that something small will be lost? Then think of this grain:
﴿مَّثَلُ ٱلَّذِينَ يُنفِقُونَ أَمۡوَٰلَهُمۡ فِي سَبِيلِ ٱللَّهِ كَمَثَلِ حَبَّةٍ أَنۢبَتَتۡ … وَٱللَّهُ يُضَٰعِفُ لِمَن يَشَآءُ﴾ (Those who spend their wealth on the way of Allaah are like a grain that sprouts … And Allaah multiplies for whom He wills.) [البقرة: ٢٦١]
Whoever sows no longer sees the seed, and doesn't dig it up each morning to look. So it is with what you do for Allaah and nobody sees: a glass of water at night for a child who is ill, or a word that you swallowed when you were angry.`,
        },
        {
          title: "وحديث نحفظه",
          content: `أخبر النبي ﷺ عن ربه تبارك وتعالى أنه قال:
«أَنَا أَغْنَى الشُّرَكَاءِ عَنِ الشِّرْكِ مَنْ عَمِلَ عَمَلاً أَشْرَكَ فِيهِ مَعِي غَيْرِي تَرَكْتُهُ وَشِرْكَهُ»
الله لا يحتاج إلى نصف عمل. فما كان له ولغيره تركه لغيره (رواه مسلم).
فإذا أحسست أنك تعمل ليراك فلان فلا تترك العمل، بل أخرج فلانًا منه وأكمل.`,
          title_nl: "En een hadith om te onthouden",
          content_nl: `De Profeet (Allaahs zegen en vrede zij met hem) vertelde dat zijn Heer zegt:

"Ik heb van alle deelgenoten het minst een deelgenoot nodig. Wie iets doet en daarin naast Mij een ander laat delen, die laat Ik alleen met wat hij ernaast plaatste."

Allaah heeft geen halve daad nodig. Wat voor Hem en voor een ander samen is, laat Hij aan die ander (Moeslim).

Merk je dat je iets doet omdat iemand kijkt? Houd er dan niet mee op. Haal die iemand eruit, en ga door.`,
          title_en: "And a hadith to remember",
          content_en: `The Prophet (Allaah's blessing and peace be on him) told that his Lord says:

"Of all partners I have the least need of a partner. Whoever does a deed and lets another share in it beside Me, I leave him to what he set beside Me."

Allaah needs no half deed. What is for Him and for another together He leaves to that other (Moeslim).

Do you notice that you do something because somebody is watching? Then don't stop. Take that somebody out of it, and go on.`,
        },
        {
          title: "ثالثًا: طريقة القراءة: خطوة بعد خطوة",
          content: `في الكتاب قسمان. القسم الأول اسمه «الإخلاص»، وفيه عشر «دراسات» قصيرة. لا تبحث فيها عن كلام صعب، فكل «دراسة» تدور حول سؤال واحد يسأله الناس في بيوتهم. وقد كتبنا أول «دراسة» على شكل نقاط، وتبعتها النقطة «الخامسة» والنقطة «السادسة» في فصلين وحدهما، لأن كل واحدة منهما تحتاج إلى وقفة. اقرأ فصلًا في اليوم، أو فصلًا في الأسبوع إن كنت مشغولًا، ولا تنتقل إلى غيره قبل أن تجد له مكانًا في يومك. وإن جاءك ضيف أو مرض طفل فاترك الكتاب أيامًا بلا ندم، فهو لا يغضب ولا يحاسبك على ما فات، بل ينتظر.
والقسم الثاني اسمه «حديث النية»، وهو حديث واحد قسمناه ثمانية أجزاء. في كل جزء كلمة من الحديث، وبعدها «تدريب». والتدريب شيء تفعله بيدك أو بلسانك، لا شيء تفكر فيه فقط. فإن قلت: «فهمت» ولم تفعل، فأنت ما زلت عند أول الباب. وإن فعلت ثم نسيت، فقل: «أبدأ من جديد»، وابدأ من حيث وقفت.
ولا تجعل هذا الكتاب ميزانًا لغيرك. إذا قرأت عن «الرياء» فلا تقل: هذا فلان. وإذا رأيت ولدك يحب أن تراه وهو يصلي فلا تقل له: «أنت مراءٍ». الطفل يحب أن يُرى، وهذا من عمره. قل له: «أحب أن أصلي معك»، واترك الباقي للأيام. ومن وجد أن الشك في نيته يمنعه من الصلاة أو يعيده إليها مرة بعد مرة، فليسأل عالمًا وطبيبًا، فقد يكون هذا «وسواسًا» له علاج.
وإن كان لك زوج أو صديق يقرأ معك فاتفقا على كلمة بينكما. مثلًا: «لمن؟» يقولها أحدكما بهدوء حين يرى الآخر متعبًا من قلة الشكر، فيبتسم ويتذكر. فإن أغضبته الكلمة فاتركها. ومن قرأ وحده فليكتب في آخر كل أسبوع سطرًا واحدًا: ماذا فعلت؟ وما بقي؟ ولا يكتب أكثر من ذلك، فالدفتر الجميل قد يصير هو العمل. وإذا وصلتم إلى آخر الكتاب فاقرؤوا أول صفحة منه مرة ثانية، فستجدون أن السؤال لم يتغير، وأنكم أنتم تغيرتم قليلًا. ومن بقي على حاله فلا يحزن، فقد فتح الكتاب وهو يريد الخير، وهذا وحده بداية.`,
          title_nl: "Ten derde: zo lees je het: stap voor stap",
          content_nl: `Het boek heeft twee delen. Het eerste heet «Oprechtheid» en bestaat uit tien korte «studies». Verwacht geen moeilijke woorden, want elke «studie» gaat over één vraag die mensen thuis hebben. De eerste «studie» telt vier punten. Het «vijfde» en het «zesde» hebben een eigen hoofdstuk, omdat je daar even bij moet blijven staan. Lees één hoofdstuk per dag, of één per week als je het druk hebt.

Het tweede deel heet «De hadith over de bedoeling». Dat is één hadith in acht stukken. Bij elk stuk hoort een «oefening», en een oefening is iets wat je doet, niet iets waar je alleen over nadenkt. Zeg je: «Ik snap het», en doe je niets, dan sta je nog voor de deur. Deed je het en vergat je het weer, zeg dan: «Ik begin opnieuw», en ga verder waar je was.

Meet met dit boek geen ander. Lees je over «riyaa'» (iets doen om gezien te worden), denk dan niet aan je zwager. En wil je kind graag dat je kijkt als het bidt, zeg dan nooit: «Jij doet het om op te vallen». Kinderen willen gezien worden, en dat hoort bij hun leeftijd. Zeg liever: «Ik bid graag met jou». Houdt twijfel over je bedoeling je van het gebed af, of moet je het daardoor steeds overdoen? Vraag het aan een geleerde en aan je huisarts, want «waswaas» (dwanggedachten) is te behandelen.

Leest er iemand met je mee, spreek dan samen een woord af. Bijvoorbeeld: «Voor Wie?» De een zegt het zacht als de ander moe is omdat niemand bedankt. Werkt het niet, laat het dan weg. Lees je alleen, schrijf dan aan het eind van elke week één zin op: wat deed ik, en wat bleef liggen?`,
          title_en: "Third: how to read it: step by step",
          content_en: `The book has two parts. The first is called "Sincerity" and consists of ten short "studies". Expect no difficult words, for each "study" is about one question that people have at home. The first "study" has four points. The "fifth" and the "sixth" have a chapter of their own, because they ask you to stand still for a moment. Read one chapter a day, or one a week when you are busy.

The second part is called "The hadith on intention". That is one hadith in eight pieces. With each piece goes an "exercise", and an exercise is something you do, not something you only think about. If you say: "I understand", and do nothing, you are still at the door. If you did it and forgot again, say: "I start anew", and go on where you were.

Don't measure others with this book. When you read about "riyaa'" (doing something to be seen), don't think of your brother-in-law. And if your child likes you to watch when they pray, never say: "You do it to stand out". Children want to be seen, and that belongs to their age. Rather say: "I like praying with you". Does doubt about your intention keep you from prayer, or make you do it over and over? Ask a scholar and your doctor, for "waswaas" (compulsive thoughts) can be treated.

If somebody reads along with you, agree on a word together. For example: "For Whom?" One says it softly when the other is tired because nobody gives thanks. If it doesn't work, leave it out. If you read alone, write down one sentence at the end of each week: what did I do, and what was left undone?`,
        },
      ],
      title_nl: "Vooraf",
      title_en: "Before you begin",
    },
    {
      title: "تمهيد",
      sections: [
        {
          title: "",
          content: `قبل أن تقلب الصفحة، قل في نفسك لماذا فتحت هذا الكتاب. لعلك تريد أن تتعلم، أو أن تصلح شيئًا في بيتك، أو أعطاك إياه أحد ولا تريد أن تحرجه.

كل هذا مفهوم. فقط أضف إليه كلمة: يا رب، أريدك. فالنية تُصلح وأنت تمشي، ولا يُشترط أن تكون كاملة عند الباب.`,
          content_nl: `Zeg voordat je omslaat even tegen jezelf waarom je dit boek opende. Misschien wil je iets leren, of thuis iets beter doen. Of iemand gaf het je, en je wilt hem niet teleurstellen.

Dat mag allemaal. Zet er alleen één zin bij: “O Heer, ik zoek U.” Een bedoeling kun je onderweg bijstellen. Zij hoeft bij de deur nog niet af te zijn.`,
          content_en: `Before you turn the page, tell yourself for a moment why you opened this book. Perhaps you want to learn something, or to do something better at home. Or somebody gave it to you, and you don't want to disappoint them.

All of that is fine. Only add one sentence: “O Lord, I seek You.” An intention can be adjusted on the way. It needn't be finished at the door.`,
        },
      ],
      title_nl: "Vooraf, voor de lezer",
      title_en: "Before you begin, to the reader",
    },
    {
      title: "الدراسة الأولى: ما الإخلاص؟",
      sections: [
        {
          title: "",
          content: `أولًا: الخالص هو الصافي. وصف الله اللبن الذي يخرج من بطون الأنعام بأنه ﴿لَّبَنًا خَالِصࣰا سَآئِغࣰا لِّلشَّـٰرِبِينَ﴾ [النحل: ٦٦].

ثانيًا: لا يحتاج اللبن إلى زيادة ليصفو، بل إلى ألا يدخله شيء. وكذلك عملك.

ثالثًا: الصافي له جهة واحدة. ﴿أَلَا لِلَّهِ ٱلدِّينُ ٱلۡخَالِصُ﴾ [الزمر: ٣]

رابعًا: اشرحه لولدك بكوب حليب ونقطة قهوة: انظر كيف تغير كله من نقطة. ثم اشرباه معًا واضحكا، ولا تطل الدرس.`,
          content_nl: `Ten eerste: oprecht betekent zuiver. Met hetzelfde woord beschrijft de Qur'aan melk: zuiver, en fijn om te drinken (16:66).

Ten tweede: melk wordt niet zuiver doordat er iets bij komt, maar doordat er niets bij komt. Zo is het ook met wat je doet.

Ten derde: wat zuiver is, is voor Eén. “Alleen voor Allaah is de zuivere godsdienst.” (39:3)

Ten vierde: leg het je kind uit met een glas melk en een druppel koffie. Kijk, van één druppel verandert alles. Drink het daarna samen op, en houd de les kort.`,
          content_en: `First: sincere means pure. With the same word the Qur'aan describes milk: pure, and pleasant to drink (16:66).

Second: milk doesn't become pure by adding something, but by adding nothing. So it is with what you do.

Third: what is pure is for One. “To Allaah alone belongs the pure religion.” (39:3)

Fourth: explain it to your child with a glass of milk and a drop of coffee. Look, a single drop changes it all. Then drink it together, and keep the lesson short.`,
        },
      ],
      title_nl: "Eerste studie: wat is oprechtheid?",
      title_en: "First study: what is sincerity?",
    },
    {
      title: "خامسًا: اللقمة التي تصير صدقة",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ لسعد بن أبي وقاص: «إِنَّكَ لَنْ تُنْفِقَ نَفَقَةً تَبْتَغِي بِهَا وَجْهَ اللَّهِ إِلاَّ أُجِرْتَ بِهَا، حَتَّى مَا تَجْعَلُ فِي فِي امْرَأَتِكَ» (رواه البخاري).

لم يطلب منه عملًا جديدًا. الخبز هو الخبز، والطريق إلى السوق هو الطريق. فقبل أن تدفع ثمن الحاجات اليوم قل في نفسك: هذه لك يا رب، أطعم بها من جعلتهم عندي.`,
          content_nl: `De Profeet ﷺ zei tegen Sa3d ibn Abie Waqqaas dat hij beloond wordt voor alles wat hij uitgeeft en waarmee hij Allaah zoekt, zelfs voor de hap die hij zijn vrouw in de mond stopt (al-Boechaarie).

Hij vroeg hem niet om iets nieuws te doen. Het brood blijft hetzelfde, en de weg naar de winkel ook. Zeg vandaag bij de kassa in jezelf: “Dit is voor U. Ik voed er de mensen mee die U mij gaf.”`,
          content_en: `The Prophet ﷺ told Sa3d ibn Abie Waqqaas that he is rewarded for all that he spends and by which he seeks Allaah, even for the bite that he puts into his wife's mouth (al-Boechaarie).

He didn't ask him to do anything new. The bread stays the same, and so does the way to the shop. Today at the checkout, say to yourself: “This is for You. With it I feed the people whom You gave me.”`,
        },
      ],
      title_nl: "Ten vijfde: een hap die sadaqah wordt",
      title_en: "Fifth: a bite that becomes sadaqah",
    },
    {
      title: "سادسًا: النية الطيبة لا تجعل الخطأ صوابًا",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «إِنَّ اللَّهَ طَيِّبٌ لاَ يَقْبَلُ إِلاَّ طَيِّبًا» (رواه مسلم).

فمن غش في البيع ليتصدق لم يتصدق. ومن جرح ولده بالكلام «لأنه يحبه» فقد جرحه. إذا سمعت نفسك تقول «نيتي طيبة» فاسأل سؤالًا آخر: وهل الطريق طيب أيضًا؟`,
          content_nl: `De Profeet ﷺ zei: “Allaah is goed, en neemt alleen aan wat goed is.” (Moeslim)

Wie klanten bedriegt om iets aan de armen te geven, heeft niets gegeven. En wie zijn kind met woorden pijn doet “uit liefde”, heeft het pijn gedaan. Hoor je jezelf zeggen dat je het goed bedoelt? Stel dan nog een vraag: is de weg ernaartoe ook goed?`,
          content_en: `The Prophet ﷺ said: “Allaah is good, and accepts only what is good.” (Moeslim)

Whoever cheats customers to give to the poor has given nothing. And whoever hurts their child with words “out of love” has hurt them. Do you hear yourself say that you mean well? Then ask one more question: is the way there good too?`,
        },
      ],
      title_nl: "Ten zesde: een goede bedoeling maakt iets fouts niet goed",
      title_en: "Sixth: a good intention doesn't make a wrong thing right",
    },
    {
      title: "الدراسة الثانية: ركنان يقوم عليهما العمل",
      sections: [
        {
          title: "",
          content: `﴿فَمَن كَانَ يَرۡجُواْ لِقَآءَ رَبِّهِۦ فَلۡيَعۡمَلۡ عَمَلࣰا صَٰلِحࣰا وَلَا يُشۡرِكۡ بِعِبَادَةِ رَبِّهِۦٓ أَحَدَۢا﴾ [الكهف: ١١٠]

في الآية ركنان: أن يكون العمل صالحًا، أي على ما علمنا الله ورسوله، وأن يكون لله وحده. فمن أخلص ولم يتعلم تعب في غير طريق، ومن أتقن ولم يخلص وصل إلى غير باب.

اختر عبادة واحدة تفعلها منذ الصغر، واسأل هذا الأسبوع: هل تعلمتها، أم ورثتها فقط؟`,
          content_nl: `Wie hoopt zijn Heer te ontmoeten, zegt de Qur'aan, laat hem goed handelen en in de aanbidding niemand naast Hem plaatsen (18:110).

Dat zijn twee pijlers. De daad klopt met wat Allaah en Zijn boodschapper ons leerden, en zij is voor Hem alleen. Wie oprecht is en niets leert, loopt hard op de verkeerde weg. Wie alles goed doet voor een ander, komt bij de verkeerde deur aan.

Neem iets wat je al van kinds af aan doet, zoals de kleine wassing. Heb je het ooit geleerd, of heb je het alleen overgenomen? Zoek het deze week na.`,
          content_en: `Whoever hopes to meet his Lord, says the Qur'aan, let him do what is right and set nobody beside Him in worship (18:110).

Those are two pillars. The deed agrees with what Allaah and His messenger taught us, and it is for Him alone. Whoever is sincere and learns nothing runs hard on the wrong road. Whoever does everything well for somebody else arrives at the wrong door.

Take something that you have done since you were a child, such as the small ablution. Did you ever learn it, or did you only pick it up? Look it up this week.`,
        },
      ],
      title_nl: "Tweede studie: twee pijlers onder elke daad",
      title_en: "Second study: two pillars under every deed",
    },
    {
      title: "الدراسة الثالثة: كيف نحفظ العمل بعد أن ينتهي؟",
      sections: [
        {
          title: "",
          content: `﴿لَا تُبۡطِلُواْ صَدَقَٰتِكُم بِٱلۡمَنِّ وَٱلۡأَذَىٰ﴾ [البقرة: ٢٦٤]

قد تعطي وأنت صادق، ثم تفسد العطاء بعد سنة بجملة: «بعد كل ما فعلته لك!» وأكثر من يسمعها أولادنا.

فالإخلاص له شرط بعد العمل أيضًا: أن تتركه حيث وضعته. إذا جاءت الجملة إلى لسانك فاطلب ما تحتاج إليه اليوم بكلام واضح، ولا ترسل فاتورة قديمة.`,
          content_nl: `“Maak wat jullie geven niet ongeldig door het te verwijten of te kwetsen,” zegt Allaah (2:264).

Je kunt iets oprecht geven en het een jaar later bederven met één zin: “Na alles wat ik voor je heb gedaan!” Onze kinderen krijgen die het vaakst te horen.

Oprecht blijven hoort dus ook bij erna: laat je gift liggen waar je haar neerlegde. Komt die zin toch op? Zeg dan gewoon wat je vandaag nodig hebt, en stuur geen oude rekening.`,
          content_en: `“Don't undo what you give by reproach or by hurting,” says Allaah (2:264).

You can give something sincerely and spoil it a year later with one sentence: “After all I've done for you!” Our children get to hear it most.

So staying sincere belongs to afterwards too: leave your gift where you put it. Does that sentence come up all the same? Then simply say what you need today, and don't send an old bill.`,
        },
      ],
      title_nl: "Derde studie: hoe houd je een daad heel als zij klaar is?",
      title_en: "Third study: how do you keep a deed whole when it is done?",
    },
    {
      title: "الدراسة الرابعة: مراتب المخلصين",
      sections: [
        {
          title: "",
          content: `واحد يصلي لأنه يخاف، وآخر لأنه يرجو الجنة، وثالث لأنه يحب ربه. وقد مدح الله أنبياءه بالرغبة والرهبة معًا: ﴿وَيَدۡعُونَنَا رَغَبࣰا وَرَهَبࣰا﴾ [الأنبياء: ٩٠]

فلا تحتقر درجة أنت فيها، ولا تسخر من ولد يصلي ليدخل الجنة ويأكل فيها ما يشاء. هذا إخلاص على قدر عمره. احك له عن الجنة، ثم احك له عمن جعلها.`,
          content_nl: `De een bidt uit vrees, de ander om het Paradijs, en een derde uit liefde voor zijn Heer. Van de profeten zegt Allaah dat zij Hem met verlangen én met vrees aanriepen (21:90).

Kijk dus niet neer op de trede waar je staat. En lach niet om een kind dat bidt omdat het in het Paradijs zoveel ijs wil als het lust. Zo ziet oprechtheid er op die leeftijd uit. Vertel over het Paradijs, en dan over Degene Die het maakte.`,
          content_en: `One prays out of fear, another for Paradise, and a third out of love for his Lord. Of the prophets Allaah says that they called upon Him with longing and with fear (21:90).

So don't look down on the step where you stand. And don't laugh at a child who prays because they want as much ice cream as they like in Paradise. That is what sincerity looks like at that age. Tell them about Paradise, and then about the One who made it.`,
        },
      ],
      title_nl: "Vierde studie: waarom doe je het, en is dat goed genoeg?",
      title_en: "Fourth study: why do you do it, and is that good enough?",
    },
    {
      title: "الدراسة الخامسة: علامة لا تكذب",
      sections: [
        {
          title: "",
          content: `تريد أن يتعلم أولاد الحي القرآن. ثم تأتي معلمة أخرى، ويذهبون إليها، ويتعلمون أحسن. هل تفرحين؟

قال النبي ﷺ: «لا يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ» (رواه البخاري). فمن أراد الخير نفسه فرح به من أي يد جاء. ومن ضاق صدره قليلًا فليس منافقًا، بل إنسان. فليدع لصاحب العمل باسمه، وسيخف الضيق.`,
          content_nl: `Je wilt dat de kinderen uit de buurt Qur'aan leren. Dan komt er een andere juf. Ze gaan naar haar toe, en leren meer dan bij jou. Ben je blij?

De Profeet ﷺ zei: “Niemand van jullie gelooft echt, totdat hij voor zijn broeder wenst wat hij voor zichzelf wenst.” (al-Boechaarie) Wie om het goede zelf geeft, is er blij mee, van wie het ook komt. Steekt het toch een beetje? Dat is menselijk. Noem die ander bij naam in je smeekbede, dan wordt het minder.`,
          content_en: `You want the children of the neighbourhood to learn Qur'aan. Then another teacher comes. They go to her, and learn more than with you. Are you glad?

The Prophet ﷺ said: “None of you truly believes until he wishes for his brother what he wishes for himself.” (al-Boechaarie) Whoever cares about the good itself is glad of it, whoever it comes from. Does it sting a little all the same? That is human. Name that other person in your supplication, and it will ease.`,
        },
      ],
      title_nl: "Vijfde studie: een teken dat klopt",
      title_en: "Fifth study: a sign that holds true",
    },
    {
      title: "الدراسة السادسة: الصخرة التي تحركت",
      sections: [
        {
          title: "",
          content: `حكى النبي ﷺ عن ثلاثة دخلوا غارًا فسدت صخرة بابه. فذكر كل واحد لربه عملًا فعله لوجهه، فتحركت الصخرة شيئًا بعد شيء حتى خرجوا (رواه البخاري).

وكان أول الأعمال لبنًا: رجل وقف بالقدح عند والديه النائمين وكره أن يوقظهما. فلا تنتظر عملًا كبيرًا ليكون لك ذخر. لعل الذي سينفعك يوم الضيق كوب حملته الليلة لأمك.`,
          content_nl: `De Profeet ﷺ vertelde over drie mannen in een grot, waar een rots voor viel. Ieder noemde iets wat hij alleen voor Allaah had gedaan. De rots schoof telkens een stukje op, tot zij naar buiten konden (al-Boechaarie).

De eerste van die daden ging over melk. Een man stond met zijn beker bij zijn slapende ouders, en wilde hen niet wakker maken. Wacht dus niet op iets groots. Misschien is wat jou op een moeilijke dag helpt het kopje dat je vanavond naar je moeder bracht.`,
          content_en: `The Prophet ﷺ told of three men in a cave, the mouth of which was closed by a falling rock. Each named something that he had done for Allaah alone. Each time the rock moved a little, until they could get out (al-Boechaarie).

The first of those deeds was about milk. A man stood with his cup by his sleeping parents, and didn't want to wake them. So don't wait for something great. Perhaps what helps you on a hard day is the cup that you took to your mother tonight.`,
        },
      ],
      title_nl: "Zesde studie: de rots die opzij schoof",
      title_en: "Sixth study: the rock that moved aside",
    },
    {
      title: "الدراسة السابعة: إذا مدحك الناس",
      sections: [
        {
          title: "",
          content: `سُئل النبي ﷺ عن الرجل يعمل الخير فيحمده الناس عليه، فقال: «تِلْكَ عَاجِلُ بُشْرَى الْمُؤْمِنِ» (رواه مسلم).

فالمدح الذي يأتي وحده ليس رياء، والهروب من الخير خوفًا من الرياء ليس إخلاصًا. قل: «الحمد لله»، واشكر من مدحك، ثم ارجع إلى عملك قبل أن يبرد.`,
          content_nl: `Iemand vroeg de Profeet ﷺ naar een man die iets goeds doet en er door de mensen om geprezen wordt. Hij antwoordde dat dit voor een gelovige goed nieuws is dat alvast binnenkomt (Moeslim).

Een compliment waar je niet op uit was, maakt je daad dus niet onzuiver. En iets goeds laten uit angst dat het niet zuiver is, helpt ook niemand. Zeg “al-hamdoelillaah”, bedank de ander, en ga verder met waar je mee bezig was.`,
          content_en: `Somebody asked the Prophet ﷺ about a man who does something good and is praised for it by people. He answered that for a believer this is good news that arrives early (Moeslim).

So a compliment that you weren't after doesn't make your deed impure. And leaving something good undone for fear that it isn't pure helps nobody either. Say “al-hamdoelillaah”, thank the other, and go on with what you were doing.`,
        },
      ],
      title_nl: "Zevende studie: als mensen je prijzen",
      title_en: "Seventh study: when people praise you",
    },
    {
      title: "الدراسة الثامنة: كيف رُبي النبي ﷺ على الإخلاص؟",
      sections: [
        {
          title: "",
          content: `قبل أن يقف أمام الناس كان يخلو بغار حراء (رواه البخاري). ثم أُمر بقيام الليل قبل تعب النهار: ﴿إِنَّ نَاشِئَةَ ٱلَّيۡلِ هِيَ أَشَدُّ وَطۡـࣰٔا وَأَقۡوَمُ قِيلًا ۝٦ إِنَّ لَكَ فِي ٱلنَّهَارِ سَبۡحࣰا طَوِيلࣰا﴾ [المزمل: ٦–٧]

فالساعة التي لا يراك فيها أحد هي التي تحمل بقية الساعات. وأنت لا تحتاج إلى جبل: خمس دقائق قبل أن يستيقظ البيت، بلا هاتف، تقول فيها لربك ما يشغلك.`,
          content_nl: `Voordat hij voor de mensen stond, zocht hij de stilte van de grot Hiraa' op (al-Boechaarie). Daarna kreeg hij de opdracht om 's nachts te bidden, want overdag wachtte er veel werk (73:6–7).

Het uur dat niemand ziet, draagt dus de andere uren. Je hebt er geen berg voor nodig. Vijf minuten voordat het huis wakker wordt, zonder telefoon, waarin je je Heer vertelt wat je bezighoudt.`,
          content_en: `Before he stood before the people he sought the silence of the cave of Hiraa' (al-Boechaarie). After that he was told to pray at night, for by day much work was waiting (73:6–7).

So the hour that nobody sees carries the other hours. You need no mountain for it. Five minutes before the house wakes, without a phone, in which you tell your Lord what is on your mind.`,
        },
      ],
      title_nl: "Achtste studie: wat de Profeet ﷺ leerde als niemand keek",
      title_en: "Eighth study: what the Prophet ﷺ learned when nobody watched",
    },
    {
      title: "الدراسة التاسعة: كيف رَبَّى أصحابه؟",
      sections: [
        {
          title: "",
          content: `ظن أسامة أن رجلًا قال الشهادة خوفًا لا صدقًا، فقال له النبي ﷺ: «أَفَلاَ شَقَقْتَ عَنْ قَلْبِهِ» (رواه مسلم).

علمهم أن الإخلاص باب مغلق على الناس كلهم إلا صاحبه. فأنت تسأل عن نيتك، ولا تحقق في نية زوجتك وهي تتصدق، ولا في نية ولدك وهو يعتذر. إذا اعتذر فاقبل.`,
          content_nl: `Oesaamah dacht dat een man de geloofsgetuigenis alleen uit angst had uitgesproken. De Profeet ﷺ vroeg hem of hij dan het hart van die man had opengemaakt om het te weten (Moeslim).

Zo leerde hij hun dat oprechtheid een deur is waar alleen de eigenaar doorheen kan. Vraag dus naar je eigen bedoeling. Onderzoek die van je vrouw niet als zij iets weggeeft, en die van je kind niet als het sorry zegt. Zegt het sorry? Neem het aan.`,
          content_en: `Oesaamah thought that a man had spoken the testimony of faith only out of fear. The Prophet ﷺ asked him whether he had opened the man's heart, then, to know it (Moeslim).

So he taught them that sincerity is a door through which only its owner can go. Ask about your own intention, then. Don't examine that of your wife when she gives something away, nor that of your child when they say sorry. Do they say sorry? Accept it.`,
        },
      ],
      title_nl: "Negende studie: wat hij zijn metgezellen leerde",
      title_en: "Ninth study: what he taught his companions",
    },
    {
      title: "الدراسة العاشرة: الإخلاص في تربية الأولاد",
      sections: [
        {
          title: "",
          content: `يأتي الضيوف، فننادي الولد: «تعال، أسمعهم ما حفظت!» فيتعلم أن القرآن شيء يُقرأ ليصفق الكبار.

قال النبي ﷺ: «مَنْ سَمَّعَ سَمَّعَ اللَّهُ بِهِ» (رواه البخاري). فلا ندرب أولادنا على ذلك ونحن نحبهم. إذا أراد أن يقرأ للضيوف فليقرأ، وإذا لم يرد فقل: «كما تحب». ومن جاء ليلًا يقرأ لك وحدك فاترك كل شيء واسمع.`,
          content_nl: `Er is bezoek, en we roepen: “Kom eens, laat horen wat je uit je hoofd kent!” Zo leert een kind dat je Qur'aan leest voor applaus.

De Profeet ﷺ waarschuwde voor wie het goede doet om erover te laten horen: Allaah maakt bekend hoe het met hem zit (al-Boechaarie). Dat willen we onze kinderen niet aanleren. Wil je kind voor het bezoek lezen, dan mag dat. Wil het niet, zeg dan: “Zoals jij wilt.” En komt het 's avonds voor jou alleen lezen, leg dan alles neer en luister.`,
          content_en: `There are visitors, and we call: “Come here, let them hear what you know by heart!” So a child learns that one reads the Qur'aan for applause.

The Prophet ﷺ warned of those who do good to have it heard of: Allaah makes known how things stand with them (al-Boechaarie). We don't want to train our children in that. If your child wants to read for the visitors, they may. If they don't, say: “As you like.” And if they come in the evening to read for you alone, put everything down and listen.`,
        },
      ],
      title_nl: "Tiende studie: een kind is geen voorstelling",
      title_en: "Tenth study: a child is no performance",
    },
    {
      title: "خاتمة القسم الأول",
      sections: [
        {
          title: "",
          content: `بعد عشر دراسات بقي شيء واحد: أن تطلبه ممن يملكه. ﴿فَٱدۡعُوهُ مُخۡلِصِينَ لَهُ ٱلدِّينَ﴾ [غافر: ٦٥]

قل هذا المساء: يا رب، ما كان لك من يومي فاقبله، وما كان لغيرك فسامحني فيه، وأصلح غدي. ثم نم، فالذي يعلم ما في قلبك أرحم به منك.`,
          content_nl: `Na tien studies blijft er één ding over: vraag erom bij Degene Die het geeft. Roep Hem aan, zegt de Qur'aan, en wees oprecht tegenover Hem (40:65).

Zeg vanavond: “O Heer, neem aan wat vandaag voor U was. Vergeef me wat voor een ander was. En maak morgen beter.” Ga dan slapen. Hij kent je hart, en is er zachter voor dan jij.`,
          content_en: `After ten studies one thing remains: ask for it from the One who gives it. Call upon Him, says the Qur'aan, and be sincere to Him (40:65).

Say tonight: “O Lord, accept what was for You today. Forgive me what was for somebody else. And make tomorrow better.” Then go to sleep. He knows your heart, and is gentler with it than you are.`,
        },
      ],
      title_nl: "Tot slot van het eerste deel",
      title_en: "At the end of the first part",
    },
    {
      title: "القسم الثاني: التطبيق",
      sections: [
        {
          title: "",
          content: `انتهت الدراسات، وبدأ العمل. في هذا القسم حديث واحد، يقرؤه كثير من الناس في أول كتب الحديث ثم يمرون.

سنقف عند كلماته ثماني مرات. لكل مرة تدريب واحد، ولكل تدريب أسبوع. اكتب الكلمة على ورقة صغيرة وضعها حيث تغسل يديك.`,
          content_nl: `De studies zijn klaar, nu komt het doen. Dit deel gaat over één hadith. Veel mensen komen hem als eerste tegen in een boek met hadith, en lezen door.

Wij staan er acht keer bij stil. Bij elke keer hoort één oefening, en bij elke oefening een week. Schrijf de woorden op een briefje, en hang het op waar je je handen wast.`,
          content_en: `The studies are done, now comes the doing. This part is about a single hadith. Many people meet it first in a book of hadith, and read on.

We stop at it eight times. With each time goes one exercise, and with each exercise a week. Write the words on a slip of paper, and put it where you wash your hands.`,
        },
      ],
      title_nl: "Deel twee: oefenen",
      title_en: "Part two: practice",
    },
    {
      title: "حديث «إنما الأعمال بالنيات»",
      sections: [
        {
          title: "",
          content: `سمع الناس عمر بن الخطاب على المنبر يقول إنه سمع النبي ﷺ يقول: «إِنَّمَا الْأَعْمَالُ بِالنِّيَّاتِ، وَإِنَّمَا لِكُلِّ امْرِئٍ مَا نَوَى» (رواه البخاري).

وفي رواية أخرى عنده: «فَمَنْ كَانَتْ هِجْرَتُهُ إِلَى اللَّهِ وَرَسُولِهِ، فَهِجْرَتُهُ إِلَى اللَّهِ وَرَسُولِهِ، وَمَنْ كَانَتْ هِجْرَتُهُ لِدُنْيَا يُصِيبُهَا، أَوِ امْرَأَةٍ يَتَزَوَّجُهَا، فَهِجْرَتُهُ إِلَى مَا هَاجَرَ إِلَيْهِ» (رواه البخاري).

اقرأه مرة بصوت مسموع لأهلك، واسأل: أي كلمة بقيت معك؟ ولا تشرح شيئًا اليوم.`,
          content_nl: `Vanaf de preekstoel vertelde 3Oemar ibn al-Chattaab wat hij de Profeet ﷺ had horen zeggen: “Daden gaan om de bedoeling, en ieder krijgt wat hij bedoelde. Wie uitweek (hidjrah) naar Allaah en Zijn boodschapper, week uit naar Allaah en Zijn boodschapper. En wie uitweek om iets werelds te krijgen, of om een vrouw te trouwen, week uit naar datgene waarvoor hij ging.” (al-Boechaarie, uit twee overleveringen)

Lees het thuis één keer hardop voor, en vraag: “Welk woord bleef bij je hangen?” Leg vandaag niets uit.`,
          content_en: `From the pulpit 3Oemar ibn al-Chattaab told what he had heard the Prophet ﷺ say: “Deeds go by intentions, and everyone gets what they intended. Whoever emigrated (hidjrah) to Allaah and His messenger emigrated to Allaah and His messenger. And whoever emigrated to gain something worldly, or to marry a woman, emigrated to that for which he went.” (al-Boechaarie, from two reports)

Read it aloud once at home, and ask: “Which word stayed with you?” Explain nothing today.`,
        },
      ],
      title_nl: "De hadith «Daden gaan om de bedoeling»",
      title_en: "The hadith «Deeds go by intentions»",
    },
    {
      title: "الجزء الأول — «إنما الأعمال»",
      sections: [
        {
          title: "",
          content: `قبل النية يأتي العمل، ونحن لا نعرف كم نعمل.

التدريب: اكتب خمسة أشياء تفعلها كل يوم ولا يعدها أحد عملًا: غسل الصحون، وربط حذاء الصغير، وإخراج القمامة. هذه هي المادة التي ستعمل بها سبعة أسابيع. لا تضف شيئًا جديدًا إلى يومك.`,
          content_nl: `Voor de bedoeling komt de daad, en we weten vaak niet hoeveel we doen.

De oefening: schrijf vijf dingen op die je elke dag doet en die niemand meetelt. De afwas, de veters van de kleinste, het vuilnis. Met die vijf werk je de komende zeven weken. Er hoeft niets bij.`,
          content_en: `Before the intention comes the deed, and we often don't know how much we do.

The exercise: write down five things that you do every day and that nobody counts. The dishes, the smallest one's laces, the rubbish. You will work with those five for the coming seven weeks. Nothing needs to be added.`,
        },
      ],
      title_nl: "Deel één — Wat doe je eigenlijk?",
      title_en: "Part one — What do you actually do?",
    },
    {
      title: "الجزء الثاني — «بالنيات»",
      sections: [
        {
          title: "",
          content: `النية في القلب، ولا تحتاج إلى جملة طويلة.

التدريب: خذ واحدًا من الخمسة، وليكن غسل الصحون. قبل أن تفتح الماء قف نفسًا واحدًا، وقل في قلبك: لك يا رب، ليجد أهلي بيتًا نظيفًا. فإن نسيت في أول الطبق فقلها في آخره.`,
          content_nl: `Een bedoeling zit in je hart. Je hebt er geen lange zin voor nodig.

De oefening: neem één van de vijf, bijvoorbeeld de afwas. Wacht één ademhaling voordat je de kraan opendraait, en denk: voor U, zodat mijn gezin een schoon huis heeft. Vergeten bij het eerste bord? Dan bij het laatste.`,
          content_en: `An intention sits in your heart. You need no long sentence for it.

The exercise: take one of the five, say the dishes. Wait for one breath before you turn on the tap, and think: for You, so that my family has a clean home. Forgotten at the first plate? Then at the last.`,
        },
      ],
      title_nl: "Deel twee — Een bedoeling bij één ding",
      title_en: "Part two — An intention with one thing",
    },
    {
      title: "الجزء الثالث — «وإنما لكل امرئ»",
      sections: [
        {
          title: "",
          content: `لكل إنسان نيته، ولا تستطيع أن تنوي عن ولدك.

التدريب: اسأله مرة هذا الأسبوع وهو يفعل خيرًا: «ماذا تتمنى من هذا؟» ثم اسمع ولا تصحح. إن قال: «لا أدري»، فقل: «وأنا أحيانًا لا أدري». فالسؤال هو الدرس، والجواب يأتي مع العمر.`,
          content_nl: `Ieder mens heeft zijn eigen bedoeling. Voor je kind kun jij er geen hebben.

De oefening: vraag het deze week één keer terwijl het iets goeds doet: “Wat hoop je dat ervan komt?” Luister, en verbeter niets. Zegt het: “Weet ik niet,” zeg dan: “Dat heb ik ook weleens.” De vraag is de les. Het antwoord komt met de jaren.`,
          content_en: `Everybody has an intention of their own. You can't have one for your child.

The exercise: ask your child once this week while they do something good: “What do you hope will come of it?” Listen, and correct nothing. If they say: “I don't know,” say: “I have that too sometimes.” The question is the lesson. The answer comes with the years.`,
        },
      ],
      title_nl: "Deel drie — Ieder voor zichzelf",
      title_en: "Part three — Each for themselves",
    },
    {
      title: "الجزء الرابع — «ما نوى»",
      sections: [
        {
          title: "",
          content: `لما رجع النبي ﷺ من تبوك قال إن في المدينة رجالًا لم يخرجوا، وهم مع الجيش في كل واد، ثم قال: «وَهُمْ بِالْمَدِينَةِ، حَبَسَهُمُ الْعُذْرُ» (رواه البخاري).

التدريب: اذكر خيرًا نويته هذا الشهر ومنعك منه مرض أو طفل أو تعب. لا تعتذر عنه. قل: يا رب، أنت تعلم. ثم اشطبه من قائمة اللوم.`,
          content_nl: `Op de terugweg van Taboek zei de Profeet ﷺ dat er in Medina mensen waren die in elk dal toch bij hen waren geweest. Zij waren thuisgebleven omdat zij niet konden (al-Boechaarie).

De oefening: denk aan iets goeds wat je deze maand wilde doen, en wat niet ging door ziekte, een kind of moeheid. Maak er geen excuus voor. Zeg: “O Heer, U weet het.” En streep het dan weg van de lijst met dingen die je jezelf verwijt.`,
          content_en: `On the way back from Taboek the Prophet ﷺ said that there were people in Medina who had been with them in every valley all the same. They had stayed behind because they weren't able (al-Boechaarie).

The exercise: think of something good that you wanted to do this month, and that illness, a child or tiredness prevented. Make no excuse for it. Say: “O Lord, You know.” And then cross it off the list of things you reproach yourself with.`,
        },
      ],
      title_nl: "Deel vier — Als het niet lukte",
      title_en: "Part four — When it didn't work out",
    },
    {
      title: "الجزء الخامس — «فمن كانت هجرته إلى الله»",
      sections: [
        {
          title: "",
          content: `الهجرة سفر، ومنها سفر تقوم به وأنت جالس. قال النبي ﷺ: «وَالْمُهَاجِرُ مَنْ هَجَرَ مَا نَهَى اللَّهُ عَنْهُ» (رواه البخاري).

التدريب: اختر شيئًا واحدًا تعرف أنه لا يرضي الله، وغير مكانه أولًا: الهاتف خارج غرفة النوم، والتطبيق من الشاشة الأولى. المسافر يبدأ بخطوة، لا بقسم.`,
          content_nl: `Hidjrah is een reis, en er is er een die je zittend kunt maken. De Profeet ﷺ zei: “Een uitwijkeling is wie weggaat bij wat Allaah heeft verboden.” (al-Boechaarie)

De oefening: kies één ding waarvan je weet dat het Allaah niet blij maakt, en verander eerst de plek. De telefoon uit de slaapkamer, de app van het eerste scherm. Een reis begint met een stap, en niet met een eed.`,
          content_en: `Hidjrah is a journey, and there is one that you can make sitting down. The Prophet ﷺ said: “The emigrant is the one who leaves what Allaah has forbidden.” (al-Boechaarie)

The exercise: choose one thing of which you know that it doesn't please Allaah, and first change its place. The phone out of the bedroom, the app off the first screen. A journey begins with a step, and not with an oath.`,
        },
      ],
      title_nl: "Deel vijf — Weggaan bij iets",
      title_en: "Part five — Leaving something behind",
    },
    {
      title: "الجزء السادس — «لدنيا يصيبها»",
      sections: [
        {
          title: "",
          content: `طلب الرزق ليس عيبًا. وكان النبي ﷺ يدعو: «اللَّهُمَّ رَبَّنَا آتِنَا فِي الدُّنْيَا حَسَنَةً وَفِي الآخِرَةِ حَسَنَةً وَقِنَا عَذَابَ النَّارِ» (رواه البخاري).

العيب أن تقول إنك خرجت لله وأنت خرجت للمال. التدريب: صباح الغد قل الحقيقة كلها: أعمل لأدفع الإيجار، وأدفع الإيجار ليسكن أولادي، وهم أمانتك عندي.`,
          content_nl: `Geld verdienen is niets om je voor te schamen. De Profeet ﷺ vroeg zelf om het goede in deze wereld en het goede in het hiernamaals (al-Boechaarie).

Het gaat mis als je zegt dat je voor Allaah gaat, terwijl je voor het geld gaat. De oefening: zeg morgenochtend de hele waarheid. “Ik werk om de huur te betalen. Ik betaal de huur zodat mijn kinderen een huis hebben. En hen heeft U mij toevertrouwd.”`,
          content_en: `Earning money is nothing to be ashamed of. The Prophet ﷺ himself asked for good in this world and good in the hereafter (al-Boechaarie).

It goes wrong when you say that you go for Allaah while you go for the money. The exercise: tomorrow morning, tell the whole truth. “I work to pay the rent. I pay the rent so that my children have a home. And You have entrusted them to me.”`,
        },
      ],
      title_nl: "Deel zes — Werken voor geld",
      title_en: "Part six — Working for money",
    },
    {
      title: "الجزء السابع — «أو امرأة ينكحها»",
      sections: [
        {
          title: "",
          content: `من سافر ليتزوج فله الزواج، ولا يقل إنه هاجر. والزواج خير، لكن الخلط بين الأمرين يتعب الاثنين.

وفي البيت مثل هذا: لطف وراءه طلب. سُئلت عائشة ماذا كان النبي ﷺ يصنع في بيته، فقالت إنه «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ» (رواه البخاري). التدريب: ساعد زوجك مرة هذا الأسبوع ولا تطلب بعدها شيئًا إلى اليوم التالي.`,
          content_nl: `Wie op reis gaat om te trouwen, krijgt een huwelijk. Daar is niets mis mee, zolang hij het geen hidjrah noemt.

Thuis gebeurt het ook: lief doen omdat je straks iets wilt vragen. Toen iemand vroeg wat de Profeet ﷺ thuis deed, zei 3Aa'ishah dat hij zijn gezin hielp (al-Boechaarie). De oefening: help je man of vrouw deze week één keer, en vraag daarna tot de volgende dag nergens om.`,
          content_en: `Whoever travels to get married gets a marriage. There is nothing wrong with that, as long as he doesn't call it hidjrah.

At home it happens too: being sweet because you want to ask for something later. When somebody asked what the Prophet ﷺ did at home, 3Aa'ishah said that he helped his family (al-Boechaarie). The exercise: help your spouse once this week, and ask for nothing afterwards until the next day.`,
        },
      ],
      title_nl: "Deel zeven — Lief zijn zonder lijstje",
      title_en: "Part seven — Kindness without a list",
    },
    {
      title: "الجزء الثامن — «إلى ما هاجر إليه»",
      sections: [
        {
          title: "",
          content: `كل واحد يصل إلى الجهة التي كان يمشي إليها. ﴿وَلۡتَنظُرۡ نَفۡسࣱ مَّا قَدَّمَتۡ لِغَدࣲ﴾ [الحشر: ١٨]

التدريب: ارجع إلى الورقة التي كتبت فيها خمسة أعمال في أول أسبوع. ضع علامة عند كل عمل صار لله أكثر مما كان، ولو مرة واحدة. لا تحسب الباقي. ثم علق الورقة أسبوعًا آخر، أو أعطها لمن يبدأ بعدك.`,
          content_nl: `Ieder komt aan waar hij naartoe liep. “Laat elke ziel kijken naar wat zij voor morgen vooruit heeft gestuurd,” zegt Allaah (59:18).

De oefening: pak het briefje met de vijf dingen uit de eerste week. Zet een streepje bij alles wat meer voor Allaah werd dan het was, al is het maar één keer gelukt. De rest tel je niet. Hang het nog een week op, of geef het aan wie na jou begint.`,
          content_en: `Everyone arrives where they were walking to. “Let every soul look at what it has sent ahead for tomorrow,” says Allaah (59:18).

The exercise: take the slip with the five things from the first week. Put a mark by all that became more for Allaah than it was, even if it worked only once. You don't count the rest. Hang it up for another week, or give it to whoever begins after you.`,
        },
      ],
      title_nl: "Deel acht — Waar ben je aangekomen?",
      title_en: "Part eight — Where did you arrive?",
    },
    {
      title: "خاتمة",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «إِنَّ اللَّهَ لاَ يَنْظُرُ إِلَى صُوَرِكُمْ وَأَمْوَالِكُمْ وَلَكِنْ يَنْظُرُ إِلَى قُلُوبِكُمْ وَأَعْمَالِكُمْ» (رواه مسلم).

في هذا راحة لمن بيته غير مرتب، وثوبه قديم، وأولاده يصرخون في المسجد. الناس يرون هذا كله. والله يرى قلبًا يحاول.`,
          content_nl: `De Profeet ﷺ zei: “Allaah kijkt niet naar hoe jullie eruitzien en wat jullie bezitten. Hij kijkt naar jullie hart en naar wat jullie doen.” (Moeslim)

Dat is een troost als je huis een rommeltje is, je jas oud, en je kinderen in de moskee lawaai maken. Dat zien de mensen allemaal. Allaah ziet een hart dat het probeert.`,
          content_en: `The Prophet ﷺ said: “Allaah doesn't look at your appearance and your possessions. He looks at your hearts and at what you do.” (Moeslim)

That is a comfort when your house is a mess, your coat is old, and your children are noisy in the mosque. People see all of that. Allaah sees a heart that tries.`,
        },
      ],
      title_nl: "Tot slot",
      title_en: "In closing",
    },
    {
      title: "فهرس الموضوعات",
      sections: [
        {
          title: "",
          content: `القسم الأول: الإخلاص
ما الإخلاص؟ والنفقة، والنية والطريق
الأركان، والشروط، والمراتب، والعلامات، والآثار
المدح، وتربية النبي ﷺ، وتربية أصحابه، وتربية أولادنا
القسم الثاني: حديث النية
العمل، والنية، ونية كل إنسان، والعذر
الهجرة، وطلب الرزق، والزواج، ومراجعة النفس`,
          content_nl: `Deel één: oprechtheid
Wat het is, geld uitgeven, en de weg ernaartoe
Pijlers, voorwaarden, treden, tekenen en gevolgen
Complimenten, de Profeet ﷺ, zijn metgezellen en onze kinderen
Deel twee: de hadith over de bedoeling
De daad, de bedoeling, ieder voor zichzelf, en als het niet lukte
Weggaan, geld verdienen, trouwen en terugkijken`,
          content_en: `Part one: sincerity
What it is, spending money, and the way there
Pillars, conditions, steps, signs and effects
Compliments, the Prophet ﷺ, his companions and our children
Part two: the hadith on intention
The deed, the intention, each for themselves, and when it didn't work out
Leaving, earning money, marrying and looking back`,
        },
      ],
      title_nl: "Onderwerpen",
      title_en: "Topics",
    },
  ],
};

/**
 * The module is evaluated once, so openingText runs twice in total and importers share this same
 * object. const protects the binding but not the contents: a change made to a chapter by one
 * importer would be seen by the others, so copy before altering. The object's one top-level key is
 * chapters; it carries no number or overall title of its own, so code that needs to tell this book
 * from another has to get that from elsewhere, such as the module path.
 */
export default book;
