/*
 * Holds the full text of one book about problems in marriage, in Arabic with Dutch and English
 * beside it, as plain data without functions. Two reusable homework sections come first, then ten
 * arrays of chapters that draw on them, and at the end one object that spreads the arrays into a
 * single list and is the default export. Everything is built once, from top to bottom, when the
 * module loads, so a constant has to stand above whatever mentions it. Unsuffixed fields carry the
 * Arabic, and the _nl and _en fields carry the translations beside it. The types come in through a
 * type-only import, which leaves nothing to load at run time.
 */
import type { BookChapter, BookSection, BookText } from "./types";

/**
 * Homework section placed first in two chapters, one in FIRST_LOOK and one in FINDING_HELP. Both
 * arrays hold a reference to this one object, so an edit here changes both chapters, and code that
 * altered it at run time would alter both as well. The Arabic opens with “٢)” because the Arabic
 * title of each of those chapters is item “١)”, so title and content read on as one numbered list.
 * The backtick strings keep their line breaks as text, which is why the continuation lines start
 * at the margin: any indentation would become part of the page.
 */
const WRITE_A_PAGE: BookSection = {
  content: `٢) اكتُب صفحةً كاملةً على الأقلّ عن خلافٍ واحدٍ يَتَكَرَّرُ في بيتك. ابدأ بما حَدَثَ آخِرَ مرّةٍ كما تَراهُ آلةُ تصوير: أين كنتُما، ومَن قال ماذا، وكيف انتهى. لا تَكتُب «هو عنيد» أو «هي مُهمِلة»، فهذا حُكمٌ لا خَبَر.

ثم اكتُب ما شَعَرتَ به، وما الذي كنتَ تَتَمَنّاهُ في تلك اللحظة، وما الذي تَظُنُّ أن صاحبَكَ كان يَتَمَنّاه. فإن لم تَعرِف فاكتُب «لا أعرف»، واسأله حين تَهدآن.

واختِم بشيءٍ واحدٍ ستَفعَلُهُ أنتَ في المرّة القادمة. واحفَظ الورقةَ في مكانٍ لا يَصِلُ إليه غيرُك؛ ومَن كان يَخافُ أن يُؤذى بسببها فلا يَكتُبها، ولْيَطلُب العون أولًا.`,
  content_nl: `Schrijf minstens een hele bladzijde over één ruzie die bij jullie steeds terugkomt. Begin met wat er de laatste keer gebeurde, zoals een camera het zou zien: waar jullie waren, wie wat zei en hoe het afliep. Schrijf niet “hij is koppig” of “zij is slordig”, want dat is een oordeel en geen bericht.
Schrijf daarna wat je voelde, wat je op dat moment graag had gewild, en wat de ander volgens jou graag had gewild. Weet je dat niet, schrijf dan “weet ik niet” en vraag het als jullie rustig zijn.
Sluit af met één ding dat jij de volgende keer anders doet. Bewaar het blad waar alleen jij erbij kunt. Ben je bang dat iemand je er iets om aandoet? Schrijf het dan niet op, en zoek eerst hulp.`,
  content_en: `Write at least a whole page about one quarrel that keeps coming back in your home. Begin with what happened last time, as a camera would see it: where you were, who said what and how it ended. Don't write “he is stubborn” or “she is careless”, for that is a verdict and not a report.
Then write what you felt, what you would have liked at that moment, and what you think the other would have liked. If you don't know, write “I don't know”, and ask when you are both calm.
End with one thing that you will do differently next time. Keep the page where only you can reach it. Are you afraid that somebody would harm you over it? Then don't write it, and look for help first.`,
};

/**
 * Homework section shared by reference between TALKING and HARD_TIMES. It carries no number of its
 * own, because the Arabic title above it in both chapters is item “٣)” and ends by telling the
 * sisters to begin with what follows. It therefore has to stay first in the sections list. The
 * section after it differs per chapter and leans on it: in TALKING it is about hints, and in
 * HARD_TIMES about not knowing what you need. The closing paragraph excuses anyone who fears harm
 * if she speaks, so a shortened version must keep it in all three languages.
 */
const SAY_WHAT_YOU_NEED: BookSection = {
  content: `على كلِّ أختٍ أن تَختارَ ربعَ ساعةٍ هادئًا، وتَكتُبَ في جملةٍ واحدةٍ ما تَحتاجُ إليه في هذا الأسبوع.

ثم تَقولُها لزوجها كما كَتَبَتها، بلا مُقدِّمةٍ ولا عِتاب، وتَسألُهُ عمّا يَحتاجُ إليه هو.

ومَن تَخافُ أن يُؤذيَها إذا تَكَلَّمَت فلا تَفعَل، ولْتُكَلِّم أولًا مَن يَقدِرُ أن يَحميها.`,
  content_nl: `Elke zuster zoekt een rustig kwartier en schrijft in één zin op wat zij deze week nodig heeft.
Daarna zegt zij het tegen haar man zoals het er staat, zonder inleiding en zonder verwijt, en vraagt zij wat hij nodig heeft.
Wie bang is dat hij haar iets aandoet als zij iets zegt, doet dit niet. Zij praat eerst met iemand die haar kan beschermen.`,
  content_en: `Each sister finds a quiet quarter of an hour and writes down in one sentence what she needs this week.
Then she says it to her husband as it stands there, without a preface and without reproach, and asks what he needs.
Whoever is afraid that he will harm her if she speaks doesn't do this. She first talks to somebody who can protect her.`,
};

/**
 * Twelve chapters, of which the long introduction has to come first. It sorts problems into three
 * degrees, sends the third, danger, to safety before any talking, and only then sets out six steps
 * for the other two. The later answer “two of the six steps don't need him” counts on that list.
 * The three languages can't be paired line by line: the Arabic separates paragraphs with blank
 * lines, while the translations use single line breaks, merge paragraphs and add short lead-in
 * lines ending in a colon. The Arabic ends with a homework heading that runs on into the next
 * title, item “١)”.
 */
const FIRST_LOOK: BookChapter[] = [
  {
    title: "مقدمة",
    sections: [
      {
        content: `نَبدأُ هذا الأسبوعَ بابًا جديدًا من دروسِنا، وهو المشكلاتُ التي تَقَعُ بين الزوجَين وكيف تُعالَج.

تَكَلَّمنا من قبلُ عن الاختيار والخِطبة والزفاف [وأكثرُها أيامُ فَرَح] — والآن نَتَكَلَّمُ عن الأيام التي يَضيقُ فيها الصدر.

ولا يَخلو بيتٌ من خلاف. فمَن وَجَدَ في بيته خلافًا فليس بيتُهُ بيتًا فاشلًا، وإنما هو بيتٌ يَحتاجُ إلى عناية.

وقد دَلَّنا القرآنُ على ما نَفعَلُهُ عند الإساءة:

﴿وَلَا تَسۡتَوِي ٱلۡحَسَنَةُ وَلَا ٱلسَّيِّئَةُۚ ٱدۡفَعۡ بِٱلَّتِي هِيَ أَحۡسَنُ فَإِذَا ٱلَّذِي بَيۡنَكَ وَبَيۡنَهُۥ عَدَٰوَةࣱ كَأَنَّهُۥ وَلِيٌّ حَمِيمࣱ ۝٣٤ وَمَا يُلَقَّىٰهَآ إِلَّا ٱلَّذِينَ صَبَرُواْ وَمَا يُلَقَّىٰهَآ إِلَّا ذُو حَظٍّ عَظِيمࣲ ۝٣٥ وَإِمَّا يَنزَغَنَّكَ مِنَ ٱلشَّيۡطَٰنِ نَزۡغࣱ فَٱسۡتَعِذۡ بِٱللَّهِۖ إِنَّهُۥ هُوَ ٱلسَّمِيعُ ٱلۡعَلِيمُ ۝٣٦﴾ [سورة فصلت: ٣٤-٣٦].

فالإساءةُ لا تُدفَعُ بمثلِها. مَن رَفَعَ صوتَهُ فأجَبتَهُ بصوتٍ هادئٍ فقد أعطَيتَهُ فرصةً ليَرجِع.

وهذا في الكلمة الجارحة والخطأ العابر. أما الضربُ والتهديدُ فلهما بابٌ آخَر — بابُ السلامة أولًا — وسنَرجِعُ إليه.

وفي الآيات أن من الشيطان نَزغًا، ودواؤُهُ أن نَستَعيذَ بالله. فليَقُل أحدُنا «أعوذ بالله من الشيطان الرجيم» قبل أن يُجيب.

وفي صحيح مسلم أن إبليسَ يُدني من أعوانه مَن فَرَّقَ بين الرجل وامرأتِه. فإذا اختَلَفتُما فاذكُرا أن عدوَّكما ليس في الغرفة [أي ليس هو صاحبَك].

والمشكلةُ في كلامِنا هنا شيءٌ يُؤلِمُ أحدَ الزوجَين ويَتَكَرَّر [ولو رآهُ الناسُ صغيرًا]، ولا يَزولُ بالسكوت عنه.

والمشكلاتُ ثلاثُ درجات، ولكلِّ درجةٍ علاجُها، ومَن خَلَطَ بينها أخطأَ الدواء.

فالدرجةُ الأولى ما يُضايِق — جَورَبٌ على الأرض، أو بابٌ يُغلَقُ بقوّة — وعلاجُهُ أن تَطلُبَ بلُطفٍ أو أن تَتَغافَل.

والدرجةُ الثانيةُ خلافٌ حقيقيٌّ على مالٍ أو أولادٍ أو أهل، وعلاجُهُ حديثٌ هادئٌ واتِّفاق، وقد يَحتاجُ إلى ثالثٍ حكيم.

والدرجةُ الثالثةُ خَطَر، أي ضربٌ أو تهديدٌ أو حبسٌ أو خوفٌ دائم. وهنا لا نَبدأُ بالصبر ولا بالحوار، بل بمكانٍ آمِنٍ وبمَن يَحمي.

فمَن كان في خَطَرٍ الآن فليَتَّصِل برقم الطوارئ، أو ليَخرُج إلى جارٍ أو قريبٍ يَثِقُ به، ثم يُكمِل القراءةَ بعد ذلك.

ونَبدأُ علاجَ الدرجتَين الأُولَيَين بأنفسِنا. فأسألُ «ماذا فَعَلتُ أنا؟» قبل أن أسألَ «ماذا فُعِلَ بي؟» [وليس معنى هذا أنني المُخطئُ دائمًا].

ثم نَنظُرُ إلى صاحبِنا كلِّهِ لا إلى عيبِهِ وحدَه. قال النبيُّ صلى الله عليه وسلم: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ» (رواه مسلم).

ومعنى «لا يَفرَك» لا يُبغِض. فالخُلُقُ الذي تَكرَهُهُ موجود، والخُلُقُ الذي تَرضاهُ موجودٌ أيضًا — وأنت تَعيشُ معهما معًا.

وأَمَرَ اللهُ تعالى الأزواجَ بحُسن العِشرة حتى مع الكراهة، فقال: ﴿وَعَاشِرُوهُنَّ بِٱلۡمَعۡرُوفِۚ فَإِن كَرِهۡتُمُوهُنَّ فَعَسَىٰٓ أَن تَكۡرَهُواْ شَيۡـࣰٔا وَيَجۡعَلَ ٱللَّهُ فِيهِ خَيۡرࣰا كَثِيرࣰا﴾ [سورة النساء: ١٩].

ثم نُسَمّي المشكلةَ باسمِها. فقولُك «أنتَ لا تَهتَمُّ بي» حُكمٌ على القلب، وقولُك «أَحزَنُ حين نَتَعَشّى والهاتفُ في يدك» خبرٌ يُمكنُ أن يُجاب.

والأولُ يُقابَلُ عادةً بالدفاع — «بل أنتِ التي لا تَهتَمّين» — والثاني يَفتَحُ بابًا.

ومثالُ ذلك زوجٌ كان يَتَأَخَّرُ في عمله. كانت زوجتُهُ تقول «عملُكَ أحبُّ إليكَ منّا»، فيَسكُتُ ويَزيدُ تأخُّرُه.

فلمّا قالت «أُريدُ أن تَتَعَشّى معنا يومَين في الأسبوع» سألَها أيَّ يومَين تُريد. [لم يَتَغَيَّر عملُه، بل تَغَيَّرَ الطلب.]

وحَكَت أختٌ في الدرس فقالت: «كنتُ أقولُ في نفسي ‹لو أَحَبَّني لعَرَفَ ما أُريد›، ثم تَعَلَّمتُ أن أقولَ ما أُريد».

ثم نَختارُ الوقت. فالجائعُ والمُتعَبُ ومَن يَدُهُ على الباب لا يَسمَعون، ولو كان الكلامُ صحيحًا.

ويَكفي موضوعٌ واحدٌ في الجلسة. فمَن فَتَحَ خمسةَ أبوابٍ — المالَ والأهلَ والأولادَ والماضيَ والمطبخ — لم يُغلِق منها واحدًا.

وإذا ارتَفَعَ الصوتُ وَقَفنا، وقُلنا متى نَرجِع: «بعد العِشاء إن شاء الله». فالوقفةُ بموعدٍ راحة، والوقفةُ بلا موعدٍ هَجر.

ثم نَتَّفِقُ على خطوةٍ صغيرةٍ نُجَرِّبُها أسبوعًا، ونَكتُبُها بكلماتٍ يَفهَمُها الاثنان بمعنًى واحد.

وبعد الأسبوع نَسألُ عمّا نَفَعَ وما لم يَنفَع، ولا نَسألُ عمَّن انتَصَر؛ فإذا غَلَبَ أحدُ الزوجَين صاحبَهُ خَسِرَ البيت.

ومَن لم يَستَطِع وحدَهُ فليَستَعِن [وليس في ذلك عيب]. وقد يكونُ المُعينُ قريبًا عاقلًا، أو إمامًا، أو طبيبًا، أو مُرشِدًا مُتَخَصِّصًا.

ولكلِّ واحدٍ منهم عملُه — فالإمامُ لا يَصِفُ دواءً للاكتئاب، والطبيبُ لا يُفتي في الطلاق — فاسأل كلًّا منهم عمّا يَعرِف.

والصلحُ بابٌ واسع، لكنه لا يُلزِمُ أحدًا بقَبول الظلم. ومن شروطه أن يكونَ الاثنان آمِنَين قادرَين على الكلام.

وقد قال اللهُ تعالى في امرأةٍ تَخافُ من زوجها جَفوةً أو إعراضًا إن لهما أن يَصطَلِحا، ثم قال: ﴿وَٱلصُّلۡحُ خَيۡرࣱ﴾ [سورة النساء: ١٢٨].

فهذه ستُّ خطوات [نَعودُ إليها في كلِّ درس]: نَنظُرُ في أنفسِنا، ونُنصِفُ صاحبَنا، ونُسَمّي المشكلة، ونَختارُ الوقت، ونَتَّفِقُ على خطوة، ونَستَعين.

أسئلة
السؤال: زوجي لا يُحِبُّ الكلامَ في المشكلات أصلًا، وإذا بَدَأتُ خَرَجَ من الغرفة، فكيف أبدأُ هذه الخطواتِ وحدي؟
الجواب: ابدَئي بما في يدِك. خطوتان من الستِّ لا تَحتاجان إليه، وهما النظرُ في النفس والإنصاف. ثم اطلُبي شيئًا واحدًا يُنجَزُ في يوم.

وبعضُ الناس يَخرُجُ لأنه يَخافُ أن يَغضَب [لا لأنه لا يَهتَمّ]. فاسأليهِ في ساعةٍ طيّبةٍ كيف يُحِبُّ أن تُكَلِّميه.

الأخت: سألتُ زوجي هذا السؤالَ فقال إنه يَسمَعُ أحسنَ ونحن نَمشي. فصِرنا نَمشي كلَّ سبتٍ نصفَ ساعة.

الشيخ: وهذا جوابٌ لا يُوجَدُ في كتاب. فلكلِّ زوجَين بابٌ يَدخُلان منه — المَشيُ أو السيّارةُ أو فنجانُ قهوة — فابحَثوا عن بابِكم.

السؤال: قُلتُم إن الصبرَ ليس أولَ العلاج عند الخَطَر، وأنا أسمَعُ دائمًا أن على المرأة أن تَصبِرَ من أجل أولادِها، فما الصواب؟

الشيخ: الصبرُ عبادةٌ عظيمة، وليس منها أن يَبقى الإنسانُ تحت يدٍ تَضرِبُه. والأولادُ الذين يَرَون الضربَ يَتَأَذَّون به ولو لم يُضرَبوا.

فالأمُّ التي تَحمي نفسَها تَحمي أولادَها. وتَذهَبُ أولًا إلى مكانٍ آمِن، ثم تُفَكِّرُ هناك — لا تحت الخوف — فيما تُريدُ أن تَفعَل.

الأخت: وماذا نَقولُ لصديقةٍ تُخبِرُنا بشيءٍ كهذا؟ أخافُ أن أُفسِدَ بيتًا إذا قُلتُ لها إن عليها أن تَطلُبَ العون.

الشيخ: قولي لها «أُصَدِّقُكِ، وليس الذنبُ ذنبَكِ»، ثم اسأليها إن كانت آمنةً الليلة. الذي يُفسِدُ البيتَ هو الضرب، لا طلبُ العون.

ولا تُكَلِّمي زوجَها في الأمر بغير إذنِها، فقد يَزيدُ ذلك الخَطَرَ عليها. وساعِديها على الوصول إلى مَن عملُهُ الحماية.

الشيخ: ونَختِمُ بأمرٍ يَقدِرُ عليه كلُّ واحدٍ الليلة. قبل أن تَنام اذكُر لصاحبِك شيئًا واحدًا صَنَعَهُ اليومَ فنَفَعَك.

لا تُضِف إليه طلبًا ولا «لكن». فكلمةُ الشكر التي تَتبَعُها «لكن» لا يَبقى منها في السمع إلا ما بعدَها.

ومَن كان بينَهُ وبين صاحبِه جَفاءٌ طويلٌ فليَبدأ بالسلام وحدَه، وليَصبِر على ألّا يُجابَ في أول يوم.

الواجب المنزلي`,
        content_nl: `Deze week begint een nieuw deel van de lessen: problemen tussen man en vrouw, en wat je eraan doet.
Eerder ging het over kiezen, de verloving en de bruiloft [meestal blije dagen]. Nu gaat het over de dagen waarop je je adem inhoudt.
Geen huis is zonder onenigheid. Hebben jullie ruzie, dan is jullie huwelijk niet mislukt. Het heeft aandacht nodig.
Als iemand je kwetst:
De Qur'aan wijst de eerste stap. Goed en kwaad zijn niet gelijk, staat er: antwoord met wat beter is, en dan kan een vijand een hartelijke vriend worden. En voel je dat de satan je opstookt, zoek dan bescherming bij Allaah (Foessilat: 34-36).
Beantwoord een harde stem dus niet met een hardere. Wie rustig antwoordt, geeft de ander de kans om terug te komen.
Dat geldt voor een hard woord of een fout in een zwak moment. Bij slaan en bedreigen geldt iets anders: eerst veiligheid. Daar komen we op terug.
In Sahieh Moeslim staat dat Iblies de helper die man en vrouw uit elkaar brengt, dicht bij zich laat komen. Denk daaraan als jullie ruzie hebben: de vijand is niet degene die tegenover je zit.
Drie soorten problemen:
Een probleem is hier iets wat een van jullie pijn doet en steeds terugkomt [ook als anderen het klein vinden]. Zwijgen lost het niet op. Er zijn drie soorten, en elke soort vraagt iets anders.
De eerste is ergernis: een sok op de grond, een deur die dichtvalt. Vraag het vriendelijk, of laat het gaan.
De tweede is een echt meningsverschil, over geld, kinderen of familie. Dat vraagt een rustig gesprek en een afspraak, en soms een verstandige derde.
De derde is gevaar: slaan, dreigen, opsluiten, of altijd bang zijn. Dan begin je niet met geduld en ook niet met praten. Je begint met een veilige plek en iemand die je beschermt.
Ben je nu in gevaar? Doe eerst dit:
Bel het alarmnummer, of ga naar een buur of familielid dat je vertrouwt. Lees daarna pas verder.
Kijk naar jezelf, en wees eerlijk over de ander:
Bij de eerste twee soorten begin je bij jezelf. Vraag “wat deed ik?” voordat je vraagt “wat werd mij aangedaan?” [Dat betekent niet dat het altijd aan jou ligt.]
Kijk daarna naar de hele persoon, en niet alleen naar die ene fout. De Profeet ﷺ zei: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ», interpretatie van de betekenis: «Een gelovige man moet geen hekel hebben aan een gelovige vrouw. Staat één eigenschap van haar hem niet aan, dan is hij wel blij met een andere.» (Moeslim) Voor vrouwen geldt hetzelfde. De eigenschap die je stoort is er, en de eigenschap waar je blij mee bent is er ook.
Ook wie weinig liefde voelt, krijgt de opdracht om goed met zijn vrouw te leven. Misschien heb je een hekel aan iets waar Allaah veel goeds in legt (an-Nisaa': 19).
Noem het probleem, en kies het moment:
Geef het probleem dan zijn naam. “Jij geeft niet om mij” is een oordeel over iemands hart. “Ik word verdrietig als we eten en jij op je telefoon kijkt” is een bericht waar de ander iets mee kan.
Een man kwam steeds laat thuis. Zijn vrouw zei: “Je houdt meer van je werk dan van ons.” Hij zweeg, en kwam nog later. Tot zij zei: “Ik wil graag dat je twee avonden per week met ons mee-eet.” Toen vroeg hij: “Welke twee?” [Zijn werk was hetzelfde gebleven, haar vraag niet.]
Een zuster vertelde in de les: “Ik dacht altijd: als hij van me houdt, weet hij wel wat ik wil. Nu zeg ik wat ik wil.”
Kies ook het moment. Wie honger heeft, moe is of met zijn hand op de deurklink staat, hoort je niet, ook als je gelijk hebt.
Eén onderwerp per gesprek is genoeg. Wie geld, familie, de kinderen, vroeger en de keuken tegelijk openmaakt, krijgt niets meer dicht.
Stop op tijd, en spreek één stap af:
Gaan de stemmen omhoog, stop dan en zeg wanneer jullie verdergaan: “Na 3ishaa', in shaa' Allaah.” Een pauze met een tijd geeft rust. Een pauze zonder tijd voelt alsof je in de steek gelaten wordt.
Spreek één kleine stap af, probeer die een week, en schrijf hem zo op dat jullie er allebei hetzelfde onder verstaan.
Vraag na die week wat hielp en wat niet. Vraag niet wie er gewonnen heeft, want als een van jullie wint, verliest het huis.
Als het samen niet lukt:
Zoek dan hulp [daar is niets mis mee]: bij een verstandig familielid, een imam, een arts of een relatietherapeut. Vraag ieder naar wat hij weet. Een imam schrijft geen pillen voor tegen een depressie, en een arts beslist niet over een scheiding.
Sluiten jullie vrede, dan hoeft niemand daarvoor onrecht te slikken. Het kan alleen als jullie allebei veilig zijn en vrijuit kunnen praten. Over een vrouw die vreest dat haar man zich van haar afkeert, zegt de Qur'aan dat zij het samen goed mogen maken, en dat een verzoening beter is (an-Nisaa': 128).
Dat zijn zes stappen: kijk naar jezelf, wees eerlijk over de ander, noem het probleem, kies het moment, spreek één stap af, en zoek hulp als het nodig is.
Een vraag over alleen beginnen:
Vraag: Mijn man wil nooit over problemen praten. Zodra ik begin, loopt hij de kamer uit. Hoe begin ik hier alleen aan?
Antwoord: Begin met wat jij in handen hebt. Voor de eerste twee stappen heb je hem niet nodig. Vraag daarna om één ding dat in een dag klaar is. Sommige mensen lopen weg omdat ze bang zijn kwaad te worden [en niet omdat het hun niets doet]. Vraag op een goed moment hoe hij het liefst met je praat.
Zuster: Dat heb ik mijn man gevraagd. Hij zei dat hij beter luistert als we lopen. Nu wandelen we elke zaterdag een halfuur.
Sheikh: Zo'n antwoord staat in geen boek. Elk paar heeft een eigen deur: wandelen, de auto, een kop koffie. Zoek die van jullie.
Een vraag over geduld en gevaar:
Vraag: U zegt dat je bij gevaar niet met geduld begint. Ik hoor altijd dat een vrouw geduld moet hebben voor haar kinderen. Wat klopt er dan?
Sheikh: Geduld is een grote vorm van aanbidding. Blijven bij iemand die je slaat, hoort daar niet bij. Kinderen die slaan zien, lijden eronder, ook als niemand hen aanraakt. Een moeder die zichzelf beschermt, beschermt haar kinderen. Ga eerst naar een veilige plek, en denk dáár na over wat je verder wilt.
Zuster: En wat zeg ik tegen een vriendin die me zoiets vertelt? Ik ben bang dat ik een huwelijk kapotmaak.
Sheikh: Zeg: “Ik geloof je, en het is niet jouw schuld.” Vraag of zij vannacht veilig is. Het huwelijk gaat kapot aan het slaan, en niet aan het vragen om hulp. Praat er niet met haar man over zonder dat zij dat wil, want dat kan het gevaarlijker maken. Help haar naar mensen van wie beschermen het werk is.
Voor vanavond:
Sheikh: Tot slot iets wat iedereen vanavond kan. Noem voor het slapen één ding dat de ander vandaag deed en waar jij iets aan had. Zet er geen verzoek achter en geen “maar”, want na een “maar” onthoudt niemand wat ervoor stond.`,
        content_en: `This week a new part of the lessons begins: problems between husband and wife, and what you do about them.
Earlier we spoke of choosing, the engagement and the wedding [happy days, mostly]. Now we speak of the days on which you hold your breath.
No home is without disagreement. If you two quarrel, your marriage hasn't failed. It needs attention.
When somebody hurts you:
The Qur'aan shows the first step. Good and evil aren't equal, it says: answer with what is better, and an enemy may become a warm friend. And if you feel satan stirring you up, seek protection with Allaah (Foessilat: 34-36).
So don't answer a loud voice with a louder one. Whoever answers calmly gives the other a chance to come back.
That holds for a harsh word or a slip in a weak moment. With hitting and threats something else holds: safety first. We will come back to that.
In Sahieh Moeslim it says that Iblies lets the helper who parts husband and wife come close to him. Think of that when you quarrel: the enemy isn't the one who sits opposite you.
Three kinds of problems:
A problem, here, is something that hurts one of you and keeps coming back [also when others find it small]. Silence doesn't solve it. There are three kinds, and each asks for something else.
The first is annoyance: a sock on the floor, a door that slams. Ask kindly, or let it go.
The second is a real disagreement, about money, children or family. It asks for a calm talk and an agreement, and sometimes for a wise third person.
The third is danger: hitting, threats, being locked in, or always being afraid. Then you don't begin with patience, nor with talking. You begin with a safe place and somebody who protects you.
Are you in danger now? First do this:
Ring the emergency number, or go to a neighbour or relative whom you trust. Read on only after that.
Look at yourself, and be fair about the other:
With the first two kinds you begin with yourself. Ask “what did I do?” before you ask “what was done to me?” [That doesn't mean that it is always your fault.]
Then look at the whole person, and not at that one fault alone. The Prophet ﷺ said: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ», interpretation of the meaning: «A believing man shouldn't dislike a believing woman. If one trait of hers displeases him, he is pleased with another.» (Moeslim) The same goes for women. The trait that bothers you is there, and the trait that gladdens you is there too.
Even a man who feels little love is told to live well with his wife. Perhaps you dislike something in which Allaah places much good (an-Nisaa': 19).
Name the problem, and choose the moment:
Then give the problem its name. “You don't care about me” is a verdict on somebody's heart. “I get sad when we eat and you look at your phone” is a message that the other can do something with.
A man kept coming home late. His wife said: “You love your work more than us.” He said nothing, and came later still. Until she said: “I'd like you to eat with us two evenings a week.” Then he asked: “Which two?” [His work had stayed the same, her question hadn't.]
A sister said in the lesson: “I always thought: if he loves me, he'll know what I want. Now I say what I want.”
Choose the moment, too. Whoever is hungry, tired or standing with a hand on the door doesn't hear you, even if you are right.
One subject at a time is enough. Whoever opens up money, family, the children, the past and the kitchen all at once can't close any of it again.
Stop in time, and agree on one step:
When voices rise, stop, and say when you will go on: “After 3ishaa', in shaa' Allaah.” A pause with a time gives rest. A pause without one feels like being deserted.
Agree on one small step, try it for a week, and write it down in such a way that you both understand the same by it.
After that week ask what helped and what didn't. Don't ask who won, for when one of you wins, the home loses.
If you can't manage together:
Then look for help [there is nothing wrong with that]: from a sensible relative, an imam, a doctor or a marriage counsellor. Ask each about what they know. An imam doesn't prescribe pills for depression, and a doctor doesn't decide about a divorce.
When you make peace, nobody has to swallow injustice for it. It works only when you are both safe and can speak freely. Of a woman who fears that her husband turns away from her, the Qur'aan says that they may make things right together, and that reconciliation is better (an-Nisaa': 128).
Those are six steps: look at yourself, be fair about the other, name the problem, choose the moment, agree on one step, and look for help when it is needed.
A question about starting alone:
Question: My husband never wants to talk about problems. As soon as I begin, he walks out of the room. How do I start on this alone?
Answer: Begin with what is in your own hands. For the first two steps you don't need him. Then ask for one thing that can be done in a day. Some people walk out because they are afraid of getting angry [and not because they don't care]. At a good moment, ask how he likes best to talk with you.
Sister: I asked my husband that. He said that he listens better when we walk. Now we go for half an hour every Saturday.
Sheikh: No book holds such an answer. Every couple has a door of its own: a walk, the car, a cup of coffee. Look for yours.
A question about patience and danger:
Question: You say that in danger one doesn't begin with patience. I always hear that a woman must be patient for her children. So what is right?
Sheikh: Patience is a great act of worship. Staying with somebody who hits you is no part of it. Children who see hitting suffer from it, also when nobody touches them. A mother who protects herself protects her children. Go to a safe place first, and think there about what you want next.
Sister: And what do I say to a friend who tells me such a thing? I'm afraid of breaking up a marriage.
Sheikh: Say: “I believe you, and it isn't your fault.” Ask whether she is safe tonight. It is the hitting that breaks the marriage, not the asking for help. Don't speak to her husband about it unless she wants you to, for that can make it more dangerous. Help her to people whose work it is to protect.
For tonight:
Sheikh: Lastly, something that everybody can do tonight. Before you sleep, name one thing that the other did today and that helped you. Don't add a request or a “but”, for after a “but” nobody remembers what came before it.`,
      },
    ],
    title_nl: "Wat doe je met een probleem?",
    title_en: "What do you do with a problem?",
  },
  {
    title: "١) رَتِّبْ ما كَتَبتَهُ في الأسابيع الماضية، وأَعِدْ قراءتَهُ قبل الدرس القادمِ.",
    sections: [
      WRITE_A_PAGE,
      {
        content: "ضع تاريخًا فوق كل ورقة. بعد شهر ترى أي الخلافات غاب وأيها بقي، وهذا أصدق من قولك «لم يتغير شيء».",
        content_nl:
          "Zet boven elk blad de datum. Na een maand zie je welke ruzie weg is en welke er nog is. Dat is eerlijker dan “er verandert toch niets”.",
        content_en:
          "Put the date above each page. After a month you see which quarrel has gone and which is still there. That is fairer than “nothing ever changes”.",
      },
    ],
    title_nl: "Huiswerk: een bladzijde schrijven",
    title_en: "Homework: write a page",
  },
  {
    title: "هل نتخاصم على اليوم أم على الأمس؟",
    sections: [
      {
        content:
          "قد تشتعل خصومة كبيرة من كوب لم يُغسل. إذا كان الغضب أكبر من سببه فاسأل نفسك: بماذا ذكّرني هذا؟ ثم تكلما في الجرح القديم نفسه، لا في الكوب.",
        content_nl:
          "Een vuile beker kan een grote ruzie worden. Is je boosheid groter dan de aanleiding? Vraag je dan af waar dit je aan herinnert. Praat daarna over die oude pijn, en niet over de beker.",
        content_en:
          "A dirty cup can become a big quarrel. Is your anger larger than its cause? Then ask yourself what this reminds you of. Talk about that old hurt next, and not about the cup.",
      },
    ],
    title_nl: "Gaat dit wel over vandaag?",
    title_en: "Is this about today at all?",
  },
  {
    title: "التغيير يبدأ بما في أنفسنا.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿إِنَّ ٱللَّهَ لَا يُغَيِّرُ مَا بِقَوۡمٍ حَتَّىٰ يُغَيِّرُواْ مَا بِأَنفُسِهِمۡ﴾ [سورة الرعد: ١١]. اختر عادة واحدة منك تزيد الخلاف، كرفع الصوت أو التأخر، واتركها أسبوعًا قبل أن تطلب من صاحبك شيئًا.",
        content_nl:
          "Allaah verandert de toestand van mensen niet totdat zij veranderen wat in henzelf is (ar-Ra3d: 11). Kies één gewoonte van jezelf die ruzie erger maakt, zoals te laat komen. Laat die een week los voordat je de ander iets vraagt.",
        content_en:
          "Allaah doesn't change the state of people until they change what is in themselves (ar-Ra3d: 11). Choose one habit of yours that makes quarrels worse, such as being late. Drop it for a week before you ask anything of the other.",
      },
    ],
    title_nl: "Begin met je eigen deel",
    title_en: "Begin with your own part",
  },
  {
    title: "ابحث عن تفسير آخر قبل أن تحكم.",
    sections: [
      {
        content:
          "لم يردّ على اتصالك. أول ما يخطر لك أنه يتجاهلك، وقد يكون في اجتماع. قال النبي صلى الله عليه وسلم: «إِيَّاكُمْ وَالظَّنَّ فَإِنَّ الظَّنَّ أَكْذَبُ الْحَدِيثِ» (رواه البخاري). فاذكر سببين آخرين، ثم اسأله.",
        content_nl:
          "Hij neemt niet op. Je eerste gedachte is dat hij je negeert, maar misschien zit hij in een gesprek. De Profeet ﷺ zei: «إِيَّاكُمْ وَالظَّنَّ فَإِنَّ الظَّنَّ أَكْذَبُ الْحَدِيثِ», interpretatie van de betekenis: «Pas op voor vermoedens, want een vermoeden is de grootste leugen.» (al-Boechaarie) Bedenk twee andere redenen, en vraag het dan.",
        content_en:
          "He doesn't answer the phone. Your first thought is that he ignores you, but perhaps he is in a meeting. The Prophet ﷺ said: «إِيَّاكُمْ وَالظَّنَّ فَإِنَّ الظَّنَّ أَكْذَبُ الْحَدِيثِ», interpretation of the meaning: «Beware of suspicion, for suspicion is the greatest lie.» (al-Boechaarie) Think of two other reasons, and then ask.",
      },
    ],
    title_nl: "Bedenk nog een andere reden",
    title_en: "Think of another reason",
  },
  {
    title: "بعض الاختلاف لا يحتاج إلى حل.",
    sections: [
      {
        content:
          "هي تحب الضيوف وهو يحب الهدوء. لن يصير أحدهما الآخر، ولا حاجة إلى ذلك. اسألا: كيف يأخذ كل منا نصيبه؟ ضيوف يوم السبت مثلًا، وهدوء يوم الأحد.",
        content_nl:
          "Zij houdt van bezoek en hij van rust. Geen van beiden wordt de ander, en dat hoeft ook niet. Vraag liever hoe jullie allebei iets krijgen: zaterdag gasten bijvoorbeeld, en zondag niemand.",
        content_en:
          "She loves guests and he loves quiet. Neither will turn into the other, and there is no need. Ask rather how each of you gets something: guests on Saturday, say, and nobody on Sunday.",
      },
    ],
    title_nl: "Niet elk verschil hoeft weg",
    title_en: "Not every difference has to go",
  },
  {
    title: "بيت الناس على الشاشة ليس بيتهم.",
    sections: [
      {
        content:
          "الصورة الجميلة التقطت في دقيقة، وبقية اليوم لم تُصوَّر. إن وجدت نفسك بعد التصفح أشد ضيقًا ببيتك فأوقف متابعة تلك الحسابات شهرًا وانظر ماذا يتغير فيك.",
        content_nl:
          "Een mooie foto duurt één minuut, en de rest van de dag staat er niet op. Ben je na het scrollen minder blij met je eigen huis? Volg die accounts dan een maand niet, en kijk wat het met je doet.",
        content_en:
          "A lovely photo takes one minute, and the rest of the day isn't in it. Are you less happy with your own home after scrolling? Then stop following those accounts for a month, and see what it does to you.",
      },
    ],
    title_nl: "Het huwelijk op je scherm",
    title_en: "The marriage on your screen",
  },
  {
    title: "٢) مَن فاتَهُ واجبُ الأسبوع الماضي فلْيَبدأْ اليومَ بهذا العملِ.",
    sections: [
      {
        content:
          "اكتب كل مساء ثلاثة أشياء حسنة رأيتها من صاحبك، ولو كانت صغيرة: أعدّ الشاي، أو سأل عن أمك. وفي آخر الأسبوع اقرأها عليه.",
        content_nl:
          "Schrijf elke avond drie goede dingen op die je van de ander hebt gezien, ook kleine: hij zette thee, zij vroeg naar je moeder. Lees ze aan het eind van de week voor.",
        content_en:
          "Each evening, write down three good things that you saw the other do, small ones too: he made tea, she asked after your mother. At the end of the week, read them aloud.",
      },
    ],
    title_nl: "Huiswerk: drie goede dingen",
    title_en: "Homework: three good things",
  },
  {
    title: "الجسد المتعب يرى كل شيء أسود.",
    sections: [
      {
        content:
          "قبل أن تقول «لم أعد أحتمل هذا الزواج» انظر كم نمت هذا الأسبوع، وماذا أكلت، وهل أنت مريض أو هل اقترب موعد الحيض. استرح ليلتين ثم انظر في الأمر من جديد.",
        content_nl:
          "Denk je: ik houd dit huwelijk niet meer vol? Kijk dan eerst hoeveel je deze week sliep, wat je at, of je ziek bent en of je menstruatie eraan komt. Rust twee nachten uit en kijk dan opnieuw.",
        content_en:
          "Do you think: I can't bear this marriage any longer? Then look first at how much you slept this week, what you ate, whether you are ill and whether your period is near. Rest for two nights, and then look again.",
      },
    ],
    title_nl: "Eerst slapen, dan oordelen",
    title_en: "Sleep first, judge later",
  },
  {
    title: "ادعُ له في غيابه.",
    sections: [
      {
        content:
          "من دعاء عباد الرحمن: ﴿رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ﴾ [سورة الفرقان: ٧٤]. قلها بعد صلاتك وسمِّ زوجك باسمه. يصعب على القلب أن يبقى قاسيًا على من يدعو له كل يوم.",
        content_nl:
          "De dienaren van de Barmhartige vragen Allaah om een partner en kinderen die een vreugde voor het oog zijn (al-Foerqaan: 74). Zeg dat na je gebed en noem de ander bij naam. Het is moeilijk om hard te blijven voor iemand voor wie je elke dag bidt.",
        content_en:
          "The servants of the Most Merciful ask Allaah for spouses and children who are a joy to the eye (al-Foerqaan: 74). Say it after your prayer, and name the other. It is hard to stay hard towards somebody for whom you pray every day.",
      },
    ],
    title_nl: "Bid voor de ander",
    title_en: "Pray for the other",
  },
  {
    title: "وراء كل شكوى أمنية.",
    sections: [
      {
        content:
          "«أنت دائمًا في الخارج» قد تعني «اشتقت إليك». حوّل شكواك إلى أمنية قبل أن تنطق بها، وإذا سمعت شكوى فابحث عن الأمنية التي فيها وأجب عنها.",
        content_nl:
          "“Je bent altijd weg” kan betekenen: ik mis je. Maak van je klacht een wens voordat je hem uitspreekt. En hoor je een klacht, zoek dan de wens erin en geef dáár antwoord op.",
        content_en:
          "“You are always out” may mean: I miss you. Turn your complaint into a wish before you speak it. And when you hear a complaint, look for the wish in it and answer that.",
      },
    ],
    title_nl: "Onder elke klacht zit een wens",
    title_en: "Under each complaint lies a wish",
  },
  {
    title: "كل منا يظن أن بيت أهله هو المعتاد.",
    sections: [
      {
        content:
          "في بيت أهلك كان الأب يعدّ الفطور، وفي بيت أهلها كان الفطور على الأم. لم يخطئ أحد، لكنّ كلًّا منكما ينتظر ما تعوّد عليه. قولا ما كان معتادًا عندكما، ثم اختارا ما يناسب بيتكما.",
        content_nl:
          "Bij jou thuis maakte je vader het ontbijt, bij haar thuis deed haar moeder dat. Niemand doet iets fout, jullie verwachten alleen iets anders. Vertel elkaar hoe het vroeger ging, en kies dan wat bij jullie eigen huis past.",
        content_en:
          "In your family your father made breakfast, in hers her mother did. Nobody does anything wrong, you only expect different things. Tell each other how it used to be, and then choose what suits your own home.",
      },
    ],
    title_nl: "Zo deden wij het thuis",
    title_en: "That's how we did it at home",
  },
];

/**
 * Seventeen chapters on how to speak to each other. One-paragraph texts like these sit in
 * double-quoted strings: the curly quotes and straight apostrophes inside them need no escape, but
 * a straight double quote would end the string. Speech is set in “…” in the translations and in
 * «…» in the Arabic. The thirteenth chapter is the homework one and has two sections,
 * SAY_WHAT_YOU_NEED and then a note on hints, while the other sixteen have one section each. Code
 * that reads a chapter must therefore walk the whole sections list and not stop at the first
 * entry.
 */
const TALKING: BookChapter[] = [
  {
    title: "ابدأ بكلمة لينة.",
    sections: [
      {
        content:
          "أُرسل موسى وهارون إلى فرعون، وقيل لهما: ﴿فَقُولَا لَهُۥ قَوۡلࣰا لَّيِّنࣰا﴾ [سورة طه: ٤٤]. فمن في بيتك أولى باللين. قل «هل عندك وقت؟ شيء يشغلني» بدل «يجب أن نتكلم».",
        content_nl:
          "Moesaa en Haaroen moesten zelfs de farao zacht toespreken (Taa-Haa: 44). Wie bij je in huis woont, verdient dat des te meer. Zeg “Heb je even? Er zit me iets dwars” in plaats van “Wij moeten praten”.",
        content_en:
          "Moesaa and Haaroen had to speak gently even to Pharaoh (Taa-Haa: 44). Those who live with you deserve it all the more. Say “Do you have a moment? Something is bothering me” instead of “We need to talk”.",
      },
    ],
    title_nl: "De eerste zin telt",
    title_en: "The first sentence counts",
  },
  {
    title: "أعد ما سمعته قبل أن تجيب.",
    sections: [
      {
        content:
          "أكثر الناس يجهّز الرد والآخر ما زال يتكلم. جرب هذا: قل «فهمت أنك حزنت لأنني نسيت الموعد، صحيح؟». فإذا قال نعم فأجب. كثير من الخصومات ينتهي عند هذه الجملة.",
        content_nl:
          "Vaak bedenk je je antwoord al terwijl de ander nog praat. Probeer dit: “Dus je was verdrietig omdat ik de afspraak vergat, klopt dat?” Antwoord pas na een ja. Veel ruzies houden bij die zin op.",
        content_en:
          "Often you are preparing your answer while the other is still talking. Try this: “So you were sad because I forgot the appointment, is that right?” Answer only after a yes. Many quarrels stop at that sentence.",
      },
    ],
    title_nl: "Zeg eerst na wat je hoorde",
    title_en: "First repeat what you heard",
  },
  {
    title: "كلمتا «دائمًا» و«أبدًا».",
    sections: [
      {
        content:
          "إذا قلت «أنت لا تساعد أبدًا» تذكّر صاحبك يومًا ساعد فيه، وصار الخلاف على الكلمة. قل «لم تساعدني أمس في المطبخ». فالأمس يمكن إصلاحه، أما «أبدًا» فلا.",
        content_nl:
          "Zeg je “jij helpt nooit”, dan denkt de ander aan die ene keer dat hij wel hielp, en gaat de ruzie over dat woord. Zeg: “Gisteren stond ik alleen in de keuken.” Gisteren kun je goedmaken, “nooit” niet.",
        content_en:
          "If you say “you never help”, the other thinks of that one time when he did, and the quarrel is about that word. Say: “Yesterday I was alone in the kitchen.” Yesterday can be mended, “never” can't.",
      },
    ],
    title_nl: "“Altijd” en “nooit”",
    title_en: "“Always” and “never”",
  },
  {
    title: "ضع الهاتف في غرفة أخرى.",
    sections: [
      {
        content:
          "من يتكلم وأنت تنظر إلى الشاشة يشعر أنه أقل شأنًا منها. حين يبدأ حديث مهم ضعا الهاتفين في غرفة أخرى، لا مقلوبين على الطاولة، فالذي على الطاولة ما زال ينادي.",
        content_nl:
          "Praat iemand tegen je terwijl jij op je scherm kijkt, dan voelt hij zich minder waard dan dat scherm. Breng bij een belangrijk gesprek allebei je telefoon naar een andere kamer. Omgekeerd op tafel trekt hij nog steeds aan je.",
        content_en:
          "When somebody talks while you look at your screen, they feel worth less than that screen. For a talk that matters, both take your phone to another room. Face down on the table it still calls you.",
      },
    ],
    title_nl: "Leg je telefoon weg",
    title_en: "Put your phone away",
  },
  {
    title: "الصمت الطويل عقوبة.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لاَ يَحِلُّ لِمُسْلِمٍ أَنْ يَهْجُرَ أَخَاهُ فَوْقَ ثَلاَثٍ، يَلْتَقِيَانِ فَيَصُدُّ هَذَا، وَيَصُدُّ هَذَا، وَخَيْرُهُمَا الَّذِي يَبْدَأُ بِالسَّلاَمِ» (رواه البخاري). إن احتجت إلى السكوت فقل كم يطول. وإن طال بينكما فابدأ أنت بالسلام، ولو كنت على حق.",
        content_nl:
          "De Profeet ﷺ zei: «لاَ يَحِلُّ لِمُسْلِمٍ أَنْ يَهْجُرَ أَخَاهُ فَوْقَ ثَلاَثٍ، يَلْتَقِيَانِ فَيَصُدُّ هَذَا، وَيَصُدُّ هَذَا، وَخَيْرُهُمَا الَّذِي يَبْدَأُ بِالسَّلاَمِ», interpretatie van de betekenis: «Een moslim mag zijn broeder niet langer dan drie dagen mijden, zodat zij elkaar bij een ontmoeting de rug toekeren. De beste van de twee is wie als eerste groet.» (al-Boechaarie) Heb je stilte nodig, zeg dan hoelang. Duurt het te lang, groet dan als eerste, ook als je gelijk hebt.",
        content_en:
          "The Prophet ﷺ said: «لاَ يَحِلُّ لِمُسْلِمٍ أَنْ يَهْجُرَ أَخَاهُ فَوْقَ ثَلاَثٍ، يَلْتَقِيَانِ فَيَصُدُّ هَذَا، وَيَصُدُّ هَذَا، وَخَيْرُهُمَا الَّذِي يَبْدَأُ بِالسَّلاَمِ», interpretation of the meaning: «A Muslim may not shun his brother for more than three days, so that they turn away from each other when they meet. The better of the two is the one who greets first.» (al-Boechaarie) If you need silence, say for how long. If it lasts too long, greet first, even if you are right.",
      },
    ],
    title_nl: "Zwijgen om te straffen",
    title_en: "Silence as a punishment",
  },
  {
    title: "السخرية تجرح ولو ضحك الحاضرون.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلَا تَنَابَزُواْ بِٱلۡأَلۡقَٰبِ﴾ [سورة الحجرات: ١١]. فلا تلقّب زوجك بلقب يكرهه، ولا تجعل عيبه طرفة أمام الضيوف. إن لم يضحك هو فليست مزحة.",
        content_nl:
          "De Qur'aan verbiedt ons om elkaar bij lelijke bijnamen te noemen (al-Hoedjoeraat: 11). Geef de ander dus geen naam die hij vervelend vindt, en maak van zijn zwakke punt geen verhaal voor het bezoek. Lacht hij zelf niet, dan is het geen grap.",
        content_en:
          "The Qur'aan forbids us to call each other by ugly nicknames (al-Hoedjoeraat: 11). So don't give the other a name they dislike, and don't turn their weak spot into a story for guests. If they don't laugh themselves, it isn't a joke.",
      },
    ],
    title_nl: "Een grapje dat pijn doet",
    title_en: "A joke that hurts",
  },
  {
    title: "لا تقل «انظر إلى زوج أختي».",
    sections: [
      {
        content:
          "المقارنة تخبر صاحبك أنه خسر سباقًا لم يدخله. إن أعجبك شيء عند غيركما فاطلبه وحده: «أحب أن نخرج معًا يوم الجمعة»، ولا تذكر من يفعله.",
        content_nl:
          "Met “kijk eens naar de man van mijn zus” vertel je de ander dat hij een wedstrijd verloor waar hij niet aan meedeed. Vind je iets mooi bij anderen, vraag dan alleen dat: “Ik wil vrijdag graag samen weg.” Noem niemand erbij.",
        content_en:
          "With “look at my sister's husband” you tell the other that he lost a race he never entered. If you like something about others, ask for that alone: “I'd like us to go out on Friday.” Mention nobody.",
      },
    ],
    title_nl: "Vergelijk niet met een ander",
    title_en: "Don't compare",
  },
  {
    title: "لا تتخاصما بالرسائل.",
    sections: [
      {
        content:
          "الرسالة لا صوت لها، فيقرؤها الغاضب بصوته هو. اكتب للمواعيد والمشتريات والكلام الطيب. فإن بدأ الخلاف فاكتب «نتكلم الليلة»، ثم اترك الهاتف.",
        content_nl:
          "Een berichtje heeft geen stem, dus leest de ander het met zijn eigen boze stem. Schrijf over afspraken en boodschappen, of stuur iets liefs. Wordt het ruzie, schrijf dan “vanavond praten we”, en leg de telefoon weg.",
        content_en:
          "A message has no voice, so an angry reader lends it their own. Write about appointments and shopping, or send something kind. If it turns into a quarrel, write “we'll talk tonight”, and put the phone down.",
      },
    ],
    title_nl: "Geen ruzie via berichtjes",
    title_en: "No quarrels by message",
  },
  {
    title: "أول دقيقة بعد العودة إلى البيت.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿فَإِذَا دَخَلۡتُم بُيُوتࣰا فَسَلِّمُواْ عَلَىٰٓ أَنفُسِكُمۡ﴾ [سورة النور: ٦١]. فليكن أول ما يُسمع عند الباب سلامًا، لا سؤالًا عن الفاتورة ولا خبرًا عن شقاوة الولد. الأخبار تنتظر عشر دقائق.",
        content_nl:
          "De Qur'aan leert ons om te groeten als we een huis binnengaan (an-Noer: 61). Laat een groet dus het eerste zijn wat je bij de deur hoort, en geen rekening of klacht over de kinderen. Dat nieuws kan tien minuten wachten.",
        content_en:
          "The Qur'aan teaches us to greet when we enter a house (an-Noer: 61). So let a greeting be the first thing heard at the door, and not a bill or a complaint about the children. Such news can wait ten minutes.",
      },
    ],
    title_nl: "De eerste minuut thuis",
    title_en: "The first minute at home",
  },
  {
    title: "انقد الفعل لا الشخص.",
    sections: [
      {
        content:
          "«نسيت أن تدفع الفاتورة» كلام عن أمر يُصلح في دقيقة. أما «أنت مهمل» فكلام عن إنسان كامل، ولا أحد يستطيع أن يعتذر عن كونه نفسه.",
        content_nl:
          "“Je bent vergeten de rekening te betalen” gaat over iets wat in een minuut is opgelost. “Je bent slordig” gaat over een heel mens, en niemand kan sorry zeggen voor wie hij is.",
        content_en:
          "“You forgot to pay the bill” is about something that can be solved in a minute. “You are careless” is about a whole person, and nobody can say sorry for who they are.",
      },
    ],
    title_nl: "Noem wat iemand deed, niet wie hij is",
    title_en: "Name the deed, not the person",
  },
  {
    title: "اعتذار بلا «لكن».",
    sections: [
      {
        content:
          "الاعتذار ثلاث جمل: ماذا فعلتُ، وكيف آذاك ذلك، وماذا سأفعل. «رفعت صوتي أمام أخيك فأحرجتك، وسأكلمك وحدنا». وإن كان لك عتاب فله يوم آخر.",
        content_nl:
          "Een excuus heeft drie zinnen: wat je deed, wat dat met de ander deed, en wat je gaat doen. “Ik schreeuwde waar je broer bij was. Dat was pijnlijk voor je. Voortaan zeg ik het als we alleen zijn.” Heb je zelf een klacht, bewaar die dan voor een andere dag.",
        content_en:
          "An apology has three sentences: what you did, what it did to the other, and what you will do. “I shouted in front of your brother. That was painful for you. From now on I'll say it when we are alone.” If you have a complaint yourself, keep it for another day.",
      },
    ],
    title_nl: "Sorry zonder “maar”",
    title_en: "Sorry without “but”",
  },
  {
    title: "العفو بعد الاعتذار.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلۡيَعۡفُواْ وَلۡيَصۡفَحُوٓاْۗ أَلَا تُحِبُّونَ أَن يَغۡفِرَ ٱللَّهُ لَكُمۡ﴾ [سورة النور: ٢٢]. ومن عفا عن شيء لم يُخرجه في كل خصومة. والعفو لا يعني أن تترك نفسك للأذى مرة أخرى؛ فقد تعفو وتحمي نفسك.",
        content_nl:
          "“Houden jullie er niet van dat Allaah jullie vergeeft?” vraagt de Qur'aan aan wie een ander moet vergeven (an-Noer: 22). Wat je vergeeft, haal je niet bij elke ruzie weer tevoorschijn. Vergeven betekent niet dat je je opnieuw laat kwetsen: je kunt vergeven én jezelf beschermen.",
        content_en:
          "“Don't you love that Allaah should forgive you?” the Qur'aan asks those who have somebody to forgive (an-Noer: 22). What you forgive you don't bring up in every quarrel. To forgive isn't to let yourself be harmed again: you can forgive and protect yourself.",
      },
    ],
    title_nl: "Vergeven, en het laten rusten",
    title_en: "Forgive, and let it rest",
  },
  {
    title: "٣) وعلى الأخوات اللاتي فاتَهُنَّ واجبُ الأسبوعَين الماضيَين أن يَبدأنَ بما يأتي.",
    sections: [
      SAY_WHAT_YOU_NEED,
      {
        content:
          "التلميح يتعب الاثنين: واحدة تنتظر، وآخر لا يعلم أنه مطلوب منه شيء. قولي «خذ الأولاد ساعة بعد العصر» بدل «أنا متعبة جدًا».",
        content_nl:
          "Hints maken jullie allebei moe: de een wacht, en de ander weet niet dat er iets gevraagd is. Zeg “Neem jij de kinderen na 3asr een uurtje?” in plaats van “Wat ben ik moe”.",
        content_en:
          "Hints tire you both: one waits, and the other doesn't know that anything was asked. Say “Will you take the children for an hour after 3asr?” instead of “I'm so tired”.",
      },
    ],
    title_nl: "Huiswerk: vraag het gewoon",
    title_en: "Homework: just ask",
  },
  {
    title: "قل «لا» بلطف ومعها بديل.",
    sections: [
      {
        content:
          "من يقول «نعم» وهو كاره يدفع الثمن غضبًا بعد يومين. قل «لا أستطيع الليلة، وغدًا نعم». فالرفض الواضح اللطيف أرحم من موافقة يتبعها عتاب.",
        content_nl:
          "Wie ja zegt en nee bedoelt, is twee dagen later boos. Zeg: “Vanavond lukt niet, morgen wel.” Een vriendelijk en duidelijk nee is liever dan een ja met verwijten erachteraan.",
        content_en:
          "Whoever says yes and means no is angry two days later. Say: “Tonight I can't, tomorrow I can.” A kind, clear no is gentler than a yes with reproaches to follow.",
      },
    ],
    title_nl: "Vriendelijk nee zeggen",
    title_en: "Saying no kindly",
  },
  {
    title: "نصف ساعة كل أسبوع.",
    sections: [
      {
        content:
          "وصف الله المؤمنين فقال: ﴿وَأَمۡرُهُمۡ شُورَىٰ بَيۡنَهُمۡ﴾ [سورة الشورى: ٣٨]. اجعلا للبيت جلسة ثابتة: ما الذي سار جيدًا؟ وماذا ينتظرنا؟ ومن يحتاج إلى عون؟ فالمشكلة التي لها موعد لا تقتحم العشاء.",
        content_nl:
          "Gelovigen overleggen over hun zaken (ash-Shoeraa: 38). Spreek een vast halfuur af: wat ging goed, wat komt eraan, en wie heeft hulp nodig? Een probleem met een eigen tijd komt niet ongevraagd aan tafel zitten.",
        content_en:
          "Believers consult each other about their affairs (ash-Shoeraa: 38). Agree on a fixed half-hour: what went well, what is coming, and who needs help? A problem with a time of its own doesn't turn up uninvited at dinner.",
      },
    ],
    title_nl: "Een halfuur per week",
    title_en: "Half an hour a week",
  },
  {
    title: "إذا تعذر الكلام فاكتب.",
    sections: [
      {
        content:
          "بعض الناس يبكي أو يتجمد حين يتكلم. اكتب رسالة بخط يدك من نصف صفحة، واتركها ليلة، واحذف منها كل اتهام، ثم أعطها لصاحبك ليقرأها وحده.",
        content_nl:
          "Sommige mensen gaan huilen of klappen dicht als ze moeten praten. Schrijf dan een halve bladzijde met de hand. Laat die een nacht liggen, streep elk verwijt door, en geef hem aan de ander om alleen te lezen.",
        content_en:
          "Some people cry or freeze when they have to talk. Then write half a page by hand. Leave it overnight, cross out each reproach, and give it to the other to read alone.",
      },
    ],
    title_nl: "Als praten niet lukt, schrijf dan",
    title_en: "If talking fails, write",
  },
  {
    title: "الكذبة الصغيرة تأكل الثقة.",
    sections: [
      {
        content:
          "«كنت في زحمة» وأنت كنت مع أصحابك. إذا ظهرت واحدة شكّ صاحبك في كل ما قبلها. قال النبي صلى الله عليه وسلم: «عَلَيْكُمْ بِالصِّدْقِ فَإِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ» (رواه مسلم). فقل الصحيح ولو كان محرجًا.",
        content_nl:
          "“Ik stond in de file”, terwijl je bij vrienden was. Komt één leugentje uit, dan twijfelt de ander aan alles van daarvoor. De Profeet ﷺ zei: «عَلَيْكُمْ بِالصِّدْقِ فَإِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ», interpretatie van de betekenis: «Wees eerlijk, want eerlijkheid leidt naar goedheid.» (Moeslim) Zeg dus hoe het zit, ook als het ongemakkelijk is.",
        content_en:
          "“I was stuck in traffic”, while you were with friends. When one small lie comes out, the other doubts all that went before. The Prophet ﷺ said: «عَلَيْكُمْ بِالصِّدْقِ فَإِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ», interpretation of the meaning: «Be truthful, for truthfulness leads to goodness.» (Moeslim) So say how it is, even when it is awkward.",
      },
    ],
    title_nl: "Kleine leugens",
    title_en: "Small lies",
  },
];

/**
 * Eleven chapters on anger. The ninth and tenth form one story and must stay next to each other in
 * this order: the first breaks off with a question, and the second answers it. Their figures have
 * to agree too: he promised six and came at half past seven, which gives the hour and a half that
 * she says she waited. The section in the tenth chapter has its own title_nl and title_en, equal
 * to those of the chapter, but no Arabic title, so a section may carry translated titles alone.
 * The asterisks around them are ordinary characters in the string.
 */
const ANGER: BookChapter[] = [
  {
    title: "القوي من يملك نفسه.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ» (رواه البخاري). فالذي يخرج من الغرفة ليهدأ لم يُهزم. أخبر صاحبك بذلك وأنت هادئ، حتى لا يظن خروجك احتقارًا له.",
        content_nl:
          "De Profeet ﷺ zei: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ», interpretatie van de betekenis: «Sterk is niet wie anderen op de grond krijgt. Sterk is wie zichzelf in de hand heeft als hij boos is.» (al-Boechaarie) Wie de kamer uit loopt om af te koelen, heeft dus niet verloren. Vertel dat op een rustig moment, zodat de ander het niet als minachting ziet.",
        content_en:
          "The Prophet ﷺ said: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ», interpretation of the meaning: «The strong one isn't he who throws others down. The strong one is he who controls himself when he is angry.» (al-Boechaarie) So whoever leaves the room to cool down hasn't lost. Say so at a calm moment, lest the other take it for contempt.",
      },
    ],
    title_nl: "Wie is er sterk?",
    title_en: "Who is strong?",
  },
  {
    title: "كلمة تقولها قبل أن ترد.",
    sections: [
      {
        content:
          "رأى النبي صلى الله عليه وسلم رجلًا اشتد غضبه فقال: «إِنِّي لأَعْلَمُ كَلِمَةً لَوْ قَالَهَا لَذَهَبَ عَنْهُ مَا يَجِدُ لَوْ قَالَ أَعُوذُ بِاللَّهِ مِنَ الشَّيْطَانِ الرَّجِيمِ» (رواه البخاري). علقا هذه الكلمة في المطبخ، فهناك تبدأ خصومات كثيرة.",
        content_nl:
          "Toen de Profeet ﷺ een man zag die woedend was, zei hij: «إِنِّي لأَعْلَمُ كَلِمَةً لَوْ قَالَهَا لَذَهَبَ عَنْهُ مَا يَجِدُ لَوْ قَالَ أَعُوذُ بِاللَّهِ مِنَ الشَّيْطَانِ الرَّجِيمِ», interpretatie van de betekenis: «Ik ken een zin waarmee zijn boosheid weggaat als hij hem zegt: ik zoek bescherming bij Allaah tegen de vervloekte satan.» (al-Boechaarie) Hang die zin in de keuken, want daar beginnen veel ruzies.",
        content_en:
          "When the Prophet ﷺ saw a man who was furious, he said: «إِنِّي لأَعْلَمُ كَلِمَةً لَوْ قَالَهَا لَذَهَبَ عَنْهُ مَا يَجِدُ لَوْ قَالَ أَعُوذُ بِاللَّهِ مِنَ الشَّيْطَانِ الرَّجِيمِ», interpretation of the meaning: «I know a sentence that would take away what he feels if he said it: I seek protection with Allaah from the accursed satan.» (al-Boechaarie) Put that sentence up in the kitchen, for many quarrels begin there.",
      },
    ],
    title_nl: "Een zin voor als je kookt",
    title_en: "A sentence for when you boil",
  },
  {
    title: "جسمك يغضب قبل لسانك.",
    sections: [
      {
        content:
          "حرارة في الوجه، أو فك مشدود، أو يد تقبض على الهاتف. تعرف إلى علامتك الأولى، واجعلها موعد الوقوف: اشرب ماء، اجلس، توضأ. بعد العلامة الثالثة يصعب الرجوع.",
        content_nl:
          "Een heet gezicht, een strakke kaak, een hand die de telefoon fijnknijpt. Leer je eerste teken kennen en stop op dát moment: drink water, ga zitten, was je voor het gebed. Bij het derde teken is teruggaan veel moeilijker.",
        content_en:
          "A hot face, a tight jaw, a hand that squeezes the phone. Get to know your first sign, and stop at that moment: drink water, sit down, wash for prayer. By the third sign, turning back is much harder.",
      },
    ],
    title_nl: "Je lichaam waarschuwt je",
    title_en: "Your body warns you",
  },
  {
    title: "إذا غضب صاحبك فلا تغضب معه.",
    sections: [
      {
        content:
          "اخفض صوتك، وقل جملة واحدة: «أسمعك، ونتكلم حين نهدأ»، ولا تقف في طريق الباب. وإن شعرت بالخوف فلا تنتظر أن يهدأ، بل اخرج إلى مكان فيه ناس.",
        content_nl:
          "Praat zachter en zeg één zin: “Ik hoor je, en we praten als we rustig zijn.” Ga niet voor de deur staan. Ben je bang? Wacht dan niet tot het overwaait, maar ga ergens heen waar mensen zijn.",
        content_en:
          "Lower your voice and say one sentence: “I hear you, and we'll talk when we are calm.” Don't stand in front of the door. Are you afraid? Then don't wait for it to blow over, but go where there are people.",
      },
    ],
    title_nl: "Als de ander boos is",
    title_en: "When the other is angry",
  },
  {
    title: "لا شتم في هذا البيت.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «سِبَابُ الْمُسْلِمِ فُسُوقٌ» (رواه البخاري). وأولى الناس بهذا الحق من تعيش معه. اتفقا على قاعدة: من شتم توقف عن الكلام، واعتذر قبل أن يُكمل الموضوع.",
        content_nl:
          "De Profeet ﷺ zei: «سِبَابُ الْمُسْلِمِ فُسُوقٌ», interpretatie van de betekenis: «Een moslim uitschelden is een zonde.» (al-Boechaarie) Dat geldt het eerst voor degene met wie je leeft. Spreek dit af: wie scheldt, stopt met praten en biedt excuses aan voordat het gesprek verdergaat.",
        content_en:
          "The Prophet ﷺ said: «سِبَابُ الْمُسْلِمِ فُسُوقٌ», interpretation of the meaning: «Insulting a Muslim is a sin.» (al-Boechaarie) That holds first for the one you live with. Agree on this: whoever insults stops talking, and apologises before the talk goes on.",
      },
    ],
    title_nl: "In dit huis schelden we niet",
    title_en: "No insults in this house",
  },
  {
    title: "الطلاق ليس كلمة نهدد بها.",
    sections: [
      {
        content:
          "كلمة الطلاق لها أحكام، وقد تقع ولو قيلت في خصومة. ومن هُدد بها كل أسبوع لم يعد يشعر أن له بيتًا. فإن خرجت الكلمة فاسألا عالمًا في يومكما، ولا تفتيا لأنفسكما.",
        content_nl:
          "Het woord scheiding heeft gevolgen in de godsdienst, ook als het in een ruzie valt. En wie er elke week mee bedreigd wordt, voelt zich nergens meer thuis. Is het toch gezegd, vraag dan dezelfde dag een geleerde wat het betekent. Beslis dat niet zelf.",
        content_en:
          "The word divorce has consequences in the religion, also when it is spoken in a quarrel. And whoever is threatened with it every week no longer feels at home anywhere. If it was said after all, ask a scholar on the same day what it means. Don't decide that yourselves.",
      },
    ],
    title_nl: "Dreig niet met scheiden",
    title_en: "Don't threaten with divorce",
  },
  {
    title: "ليلة بعد الخصومة.",
    sections: [
      {
        content:
          "لا يلزم أن يُحل كل شيء قبل النوم، فالعقل المتعب لا يحل شيئًا. يكفي أن تقول: «ما زلت متضايقًا، وأنا معك، ونتكلم غدًا بعد الفطور»، ثم تنام.",
        content_nl:
          "Niet alles hoeft opgelost te zijn voordat jullie slapen, want een moe hoofd lost niets op. Zeg alleen: “Het zit me nog dwars, ik hoor bij jou, en morgen na het ontbijt praten we.” En ga slapen.",
        content_en:
          "Not everything has to be solved before you sleep, for a tired head solves nothing. Just say: “It still bothers me, I'm with you, and tomorrow after breakfast we'll talk.” And go to sleep.",
      },
    ],
    title_nl: "De nacht na de ruzie",
    title_en: "The night after the quarrel",
  },
  {
    title: "الخصومة التي تعود كل سنة.",
    sections: [
      {
        content:
          "إن كنتما تعرفان كلمات الخصومة قبل أن تقال فالموضوع الظاهر ليس هو الموضوع. أكمل هذه الجملة ودع صاحبك يكملها: «أخاف أنه إذا لم يتغير هذا فإن…».",
        content_nl:
          "Kennen jullie de zinnen al voordat ze vallen? Dan gaat de ruzie niet over waar hij over lijkt te gaan. Maak allebei deze zin af: “Ik ben bang dat, als dit zo blijft, …”",
        content_en:
          "Do you know the lines before they are spoken? Then the quarrel isn't about what it seems to be about. Both of you, finish this sentence: “I'm afraid that, if this stays as it is, …”",
      },
    ],
    title_nl: "Dezelfde ruzie, al jaren",
    title_en: "The same quarrel for years",
  },
  {
    title: "مثال عملي: العشاء البارد.",
    sections: [
      {
        content: `وعد سامي أن يصل في السادسة، ووصل في السابعة والنصف. قالت هدى: «الطعام بارد، وأنت لا تحترمني». قال: «أتعب من أجلكم ثم أُحاسَب!» فأكل كل منهما وحده.

في هذه الدقيقة ثلاثة أخطاء: حكم على القلب، ودفاع بلا سماع، وصمت بلا موعد. فكيف كان يمكن أن تسير؟`,
        content_nl: `Sami zou om zes uur thuis zijn, en kwam om halfacht. Hoeda zei: “Het eten is koud, en jij hebt geen respect voor me.” Hij zei: “Ik werk me kapot voor jullie, en dan krijg ik dit!” Ze aten allebei alleen.
In die ene minuut gingen drie dingen mis: een oordeel over een hart, een verdediging zonder te luisteren, en een stilte zonder eind. Hoe had het anders gekund?`,
        content_en: `Sami was to be home at six, and came at half past seven. Hoeda said: “The food is cold, and you have no respect for me.” He said: “I work myself to death for you, and this is what I get!” They both ate alone.
Three things went wrong in that one minute: a verdict on a heart, a defence without listening, and a silence without an end. How else could it have gone?`,
      },
    ],
    title_nl: "Praktijkvoorbeeld",
    title_en: "Practical example",
  },
  {
    title: "بقية المثال العملي.",
    sections: [
      {
        content: `في اليوم التالي قالت هدى: «انتظرتك ساعة ونصفًا، وخفت عليك، ثم غضبت». قال سامي: «صحيح، كان يجب أن أتصل، وأنا آسف». واتفقا على رسالة واحدة إذا تأخر أكثر من ربع ساعة، وعلى ألا ينتظره الأولاد بالعشاء.

لم يتكلما عن الاحترام أصلًا، ومع ذلك شعر به كل منهما.`,
        title_nl: "*Vervolg*",
        content_nl: `De volgende dag zei Hoeda: “Ik heb anderhalf uur gewacht. Eerst was ik ongerust, en toen werd ik boos.” Sami zei: “Klopt. Ik had moeten bellen, en het spijt me.” Ze spraken af dat hij een bericht stuurt als hij meer dan een kwartier later is, en dat de kinderen dan alvast eten.
Over respect ging het niet eens, en toch voelden ze het allebei.`,
        content_en: `The next day Hoeda said: “I waited for an hour and a half. First I was worried, and then I got angry.” Sami said: “True. I should have called, and I'm sorry.” They agreed that he sends a message when he is more than a quarter of an hour late, and that the children then eat without him.
They didn't even speak of respect, and yet both of them felt it.`,
        title_en: "*Continuation*",
      },
    ],
    title_nl: "*Vervolg*",
    title_en: "*Continuation*",
  },
  {
    title: "لا تنسوا الفضل بينكم.",
    sections: [
      {
        content:
          "قال الله تعالى للزوجين حتى عند الفراق: ﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [سورة البقرة: ٢٣٧]. إذا كان الحق معك فاترك شيئًا منه: لا تطلب أن يعترف أمام أهله، ولا تقل «ألم أقل لك؟».",
        content_nl:
          "Zelfs tegen een man en vrouw die uit elkaar gaan, zegt de Qur'aan: vergeet niet om goed voor elkaar te zijn (al-Baqarah: 237). Heb je gelijk gekregen, laat er dan iets van liggen. Zeg geen “zie je wel”, en laat de ander het niet toegeven waar familie bij is.",
        content_en:
          "Even to a husband and wife who part, the Qur'aan says: don't forget to be good to each other (al-Baqarah: 237). If you turned out to be right, don't press the point. Never say “I told you so”, and don't make the other admit it in front of family.",
      },
    ],
    title_nl: "Gelijk hebben, of goed zijn",
    title_en: "Being right, or being good",
  },
];

/**
 * Fifteen chapters for the third degree of the introduction, which promises to come back to it.
 * Advice elsewhere in the book is limited by the rule kept here, that safety comes before
 * patience, talks and mediation: the mediators, the relapse and the forgiveness chapters each
 * repeat the exception. Whoever changes the rule here should read those as well. Emergency numbers
 * and helplines are named in words and never as digits, so the text isn't tied to one country. The
 * Arabic often addresses a woman directly where the translations say a neutral “you”, so a literal
 * comparison will show differences in person.
 */
const DANGER: BookChapter[] = [
  {
    title: "الضرب ليس طريقة للإصلاح.",
    sections: [
      {
        content:
          "قالت عائشة رضي الله عنها: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا» إلا أن يجاهد في سبيل الله (رواه مسلم). فمن أراد الاقتداء به في بيته فهذا بيته. ومن ضُرب فليس عليه أن يُصلح الضارب، بل أن يحمي نفسه ويطلب العون.",
        content_nl:
          "3Aa'ishah zei: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا», interpretatie van de betekenis: «De boodschapper van Allaah ﷺ heeft nooit iemand met zijn hand geslagen, geen vrouw en geen bediende», behalve als hij streed op de weg van Allaah (Moeslim). Zo ging het in zijn huis. Word je geslagen, dan hoef jij de ander niet te verbeteren. Zorg dat je veilig bent en zoek hulp.",
        content_en:
          "3Aa'ishah said: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا», interpretation of the meaning: «The messenger of Allaah ﷺ never hit anybody with his hand, no woman and no servant», except when he fought in the way of Allaah (Moeslim). So it was in his home. If you are hit, it isn't your task to improve the other. See to it that you are safe, and look for help.",
      },
    ],
    title_nl: "Slaan lost niets op",
    title_en: "Hitting mends nothing",
  },
  {
    title: "إن كنت في خطر الآن.",
    sections: [
      {
        content:
          "اتصل برقم الطوارئ، وقل أولًا أين أنت. ابتعد عن المطبخ وعن كل غرفة لا مخرج لها، وخذ أولادك إن استطعت، واذهب إلى جار أو مكان مفتوح. لا تجمع أغراضك، فالأغراض تُعوَّض.",
        content_nl:
          "Bel het alarmnummer en zeg eerst waar je bent. Blijf uit de keuken en uit kamers zonder uitgang. Neem je kinderen mee als dat kan, en ga naar buren of een plek waar mensen zijn. Pak geen spullen, want die zijn te vervangen.",
        content_en:
          "Ring the emergency number, and first say where you are. Stay out of the kitchen and of rooms without a way out. Take your children if you can, and go to neighbours or a place with people. Don't pack, for things can be replaced.",
      },
    ],
    title_nl: "Ben je nu in gevaar?",
    title_en: "Are you in danger now?",
  },
  {
    title: "خطة للخروج قبل أن تحتاج إليها.",
    sections: [
      {
        content:
          "ضعي عند من تثقين به نسخة من أوراقك ومالًا قليلًا ومفتاحًا ودواءك. واتفقي معه على كلمة إذا أرسلتها طلب لك النجدة. واعلمي أن أيام الخروج قد تكون أشد الأيام خطرًا، فاسألي خط المساعدة لضحايا العنف كيف تخرجين بأمان.",
        content_nl:
          "Bewaar bij iemand die je vertrouwt kopieën van je papieren, wat geld, een sleutel en je medicijnen. Spreek een woord af: als je dat stuurt, belt die ander om hulp. Juist rond het weggaan is het gevaar vaak het grootst. Vraag daarom een hulplijn voor huiselijk geweld hoe je het veilig doet.",
        content_en:
          "With somebody you trust, keep copies of your papers, some money, a key and your medicines. Agree on a word: if you send it, they call for help. The danger is often greatest around the time of leaving. So ask a helpline for domestic violence how to do it safely.",
      },
    ],
    title_nl: "Een plan om weg te kunnen",
    title_en: "A plan for getting out",
  },
  {
    title: "حين يمسك أحدهما بكل الخيوط.",
    sections: [
      {
        content:
          "يأخذ راتبك، ويقرأ رسائلك، ويمنعك من أهلك، ويسألك عن كل دقيقة. ليس هذا غيرة ولا قوامة، بل سيطرة، وقد تكون بداية العنف. أخبر شخصًا واحدًا خارج البيت، من هاتف لا يراه.",
        content_nl:
          "Hij neemt je loon, leest je berichten, houdt je weg bij je familie en wil van elke minuut weten waar je was. Dat is geen jaloezie en geen leiding geven. Het is macht, en het kan het begin zijn van geweld. Vertel het aan één iemand buiten het huis, met een telefoon die hij niet ziet.",
        content_en:
          "He takes your wages, reads your messages, keeps you from your family and wants an account of every minute. That isn't jealousy, nor is it leadership. It is control, and it may be the beginning of violence. Tell one person outside the house, on a phone that he doesn't see.",
      },
    ],
    title_nl: "Als de ander alles beheerst",
    title_en: "When the other controls everything",
  },
  {
    title: "الصبر لا يعني قبول الضرر.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لَا ضَرَرَ وَلَا ضِرَارَ» (رواه ابن ماجه). تصبر على المرض والفقر وطبع صعب، وتطلب رفع الظلم في الوقت نفسه. فإن قيل لك «اصبري» وأنت تُضربين فاطلبي النصيحة عند غيره.",
        content_nl:
          "De Profeet ﷺ zei: «لَا ضَرَرَ وَلَا ضِرَارَ», interpretatie van de betekenis: «Geen schade, en geen schade over en weer.» (Ibn Maadjah) Geduld heb je met ziekte, met armoede en met een lastig karakter. Tegen onrecht zoek je hulp, ook als je geduldig bent. Zegt iemand “heb geduld” terwijl je geslagen wordt, zoek dan iemand anders om raad.",
        content_en:
          "The Prophet ﷺ said: «لَا ضَرَرَ وَلَا ضِرَارَ», interpretation of the meaning: «No harm, and no returning of harm.» (Ibn Maadjah) You are patient with illness, with poverty and with a difficult character. Against injustice you seek help, also when you are patient. If somebody says “be patient” while you are being hit, ask somebody else for advice.",
      },
    ],
    title_nl: "Geduld is niet: alles verdragen",
    title_en: "Patience isn't enduring harm",
  },
  {
    title: "اليد على الرقبة.",
    sections: [
      {
        content:
          "من ضُغط على رقبته فليذهب إلى الطبيب في اليوم نفسه ولو لم يبقَ أثر، فقد يظهر الضرر بعد ساعات، وهي علامة على خطر على الحياة. وإن صعب التنفس أو البلع أو الكلام فاتصل بالطوارئ فورًا. واطلب أن تُكتب كل إصابة في ملفك، فقد تحتاج إلى ذلك لاحقًا.",
        content_nl:
          "Heeft iemand je keel dichtgedrukt? Ga dan dezelfde dag naar een arts, ook als er niets te zien is. De schade kan uren later komen, en het is een teken dat je leven gevaar loopt. Gaat ademen, slikken of praten moeilijk, bel dan meteen het alarmnummer. Laat elke verwonding in je dossier zetten. Misschien heb je dat later nodig.",
        content_en:
          "Has somebody pressed your throat shut? Then see a doctor on the same day, even if nothing shows. The damage may come hours later, and it is a sign that your life is at risk. If breathing, swallowing or speaking gets hard, ring the emergency number at once. Have every injury put in your file. You may need that later.",
      },
    ],
    title_nl: "Een hand om je keel",
    title_en: "A hand on your throat",
  },
  {
    title: "الباب المكسور رسالة.",
    sections: [
      {
        content:
          "من يرمي الصحون أو يكسر الباب أو يؤذي القطة لم يضرب أحدًا بعد، لكنه أخاف كل من في البيت. لا تنتظر حتى يصل الدور إليك: قل لشخص موثوق ما حدث في اليوم نفسه، واسأل أهل الاختصاص.",
        content_nl:
          "Wie borden gooit, een deur intrapt of de kat pijn doet, heeft nog niemand geslagen. Toch is iedereen in huis nu bang. Wacht niet tot jij aan de beurt bent. Vertel het dezelfde dag aan iemand die je vertrouwt, en vraag raad bij een hulplijn.",
        content_en:
          "Whoever throws plates, kicks in a door or hurts the cat hasn't hit anybody yet. Still, everybody in the house is now afraid. Don't wait for your turn. Tell somebody you trust on the same day, and ask a helpline for advice.",
      },
    ],
    title_nl: "Een kapotte deur is een dreigement",
    title_en: "A broken door is a threat",
  },
  {
    title: "الأولاد يسمعون من وراء الباب.",
    sections: [
      {
        content:
          "قد لا يراك ولدك تُضربين، لكنه يسمع. وقد يعود إلى التبول ليلًا أو يتراجع في المدرسة، ويظن أنه السبب. قولي له: «ليس هذا ذنبك، وليس عليك أن تحميني»، وأخبري طبيبه أو معلمه حتى يجد عونًا.",
        content_nl:
          "Misschien ziet je kind het slaan niet, maar het hoort wel alles. Het plast weer in bed, het gaat slechter op school, en het denkt dat het zijn schuld is. Zeg: “Dit komt niet door jou, en jij hoeft mij niet te beschermen.” Vertel het aan de arts of de leerkracht, zodat je kind hulp krijgt.",
        content_en:
          "Perhaps your child doesn't see the hitting, but they hear everything. They wet the bed again, do worse at school, and think that they are to blame. Say: “This isn't because of you, and you don't have to protect me.” Tell the doctor or the teacher, so that your child gets help.",
      },
    ],
    title_nl: "Wat de kinderen horen",
    title_en: "What the children hear",
  },
  {
    title: "«إن تركتني قتلت نفسي».",
    sections: [
      {
        content:
          "خذ هذا الكلام بجد، ولا تحمله وحدك. اتصل بالطوارئ أو بالطبيب فورًا، فهم يعرفون ما يُفعل. ولست مطالبًا بأن تبقى في بيت يخيفك لتمنعه؛ علاجه عند أهله لا في بقائك.",
        content_nl:
          "Neem het ernstig, maar draag het niet alleen. Bel meteen het alarmnummer of een arts, want zij weten wat er nodig is. Om de ander tegen te houden, hoef je niet in een huis te blijven waar je bang bent. Wat hem kan helpen is een behandeling, en niet dat jij blijft.",
        content_en:
          "Take it seriously, but don't carry it alone. Ring the emergency number or a doctor at once, for they know what is needed. To stop the other, you don't have to remain in a house where you are afraid. What can help them is treatment, not your staying.",
      },
    ],
    title_nl: "“Als je weggaat, doe ik mezelf iets aan”",
    title_en: "“If you go, I'll harm myself”",
  },
  {
    title: "المعاشرة لا تكون بالإكراه.",
    sections: [
      {
        content:
          "أمر الله الأزواج فقال: ﴿وَعَاشِرُوهُنَّ بِٱلۡمَعۡرُوفِ﴾ [سورة النساء: ١٩]، وليس من المعروف أن يُؤخذ القرب بالقوة أو التهديد. من أُكره فليذهب إلى الطبيب، وليكلم جهة تحمي ضحايا العنف، ولا ذنب عليه فيما أُكره عليه.",
        content_nl:
          "Mannen krijgen de opdracht om goed met hun vrouw te leven (an-Nisaa': 19). Seks afdwingen met geweld of dreigementen hoort daar niet bij. Is het jou overkomen, ga dan naar een arts en bel een hulplijn. Het is niet jouw schuld.",
        content_en:
          "Husbands are told to live well with their wives (an-Nisaa': 19). Forcing sex by violence or threats is no part of that. If it happened to you, see a doctor and call a helpline. It isn't your fault.",
      },
    ],
    title_nl: "Nooit met dwang",
    title_en: "Never by force",
  },
  {
    title: "إلى من رفع يده.",
    sections: [
      {
        content:
          "لا تقل «هي استفزتني»، فاليد يدك. اخرج من البيت الليلة إن كان البقاء يخيفهم، واتصل غدًا بمن يعالج العنف، لا بمن يهوّنه. والاعتذار والهدية لا يكفيان، وإنما يطمئن أهلك إذا تعلمتَ وطال الأمان.",
        content_nl:
          "Zeg niet “zij lokte het uit”, want het was jouw hand. Ga vannacht ergens anders slapen als je gezin bang voor je is. Bel morgen een hulpverlener die met geweld kan werken, en niet een vriend die het klein maakt. Excuses en bloemen zijn niet genoeg. Je gezin wordt pas rustig als jij leert, en het lang veilig blijft.",
        content_en:
          "Don't say “she provoked me”, for it was your hand. Sleep elsewhere tonight if your family is afraid of you. Tomorrow, ring a professional who works with violence, and not a friend who plays it down. Apologies and flowers aren't enough. Your family finds rest only when you learn, and it stays safe for a long time.",
      },
    ],
    title_nl: "Heb jij geslagen?",
    title_en: "Have you hit somebody?",
  },
  {
    title: "إذا جاءتكم ابنتكم خائفة.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا»، وبيّن أن نصر الظالم منعه من الظلم (رواه البخاري). فلا تعيدوها في الليلة نفسها خوفًا من كلام الناس. افتحوا الباب، وصدقوها، ثم اسألوها ماذا تريد هي.",
        content_nl:
          "De Profeet ﷺ zei: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا», interpretatie van de betekenis: «Help je broeder, of hij nu onrecht doet of onrecht lijdt.» (al-Boechaarie) Wie onrecht doet, help je door hem tegen te houden. Stuur je dochter dus niet dezelfde avond terug omdat mensen praten. Doe open, geloof haar, en vraag wat zij zelf wil.",
        content_en:
          "The Prophet ﷺ said: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا», interpretation of the meaning: «Help your brother, whether he does wrong or is wronged.» (al-Boechaarie) You help a wrongdoer by holding him back. So don't send your daughter back the same evening because people talk. Open the door, believe her, and ask what she herself wants.",
      },
    ],
    title_nl: "Als je dochter bang thuiskomt",
    title_en: "When your daughter comes home afraid",
  },
  {
    title: "والرجل قد يُضرب أيضًا.",
    sections: [
      {
        content:
          "يخجل بعض الرجال أن يقولوا إن زوجاتهم يضربنهم أو يهددنهم. هذا ظلم كغيره، ولا تردّ عليه بالضرب. اخرج من الغرفة، وأخبر طبيبك أو خط المساعدة، فهم يسمعون مثل هذا من الرجال أيضًا.",
        content_nl:
          "Sommige mannen schamen zich om te vertellen dat hun vrouw hen slaat of bedreigt. Het is even verkeerd. Sla niet terug. Loop de kamer uit en vertel het aan je arts of een hulplijn. Zij horen dit ook van andere mannen.",
        content_en:
          "Some men are ashamed to say that their wife hits or threatens them. It is just as wrong. Don't hit back. Leave the room, and tell your doctor or a helpline. They hear this from other men too.",
      },
    ],
    title_nl: "Ook een man kan geslagen worden",
    title_en: "A man can be hit too",
  },
  {
    title: "لا جلسة صلح تحت الخوف.",
    sections: [
      {
        content:
          "من يخاف مما سيحدث بعد الجلسة لا يقول الحقيقة فيها. إن كان بينكما عنف فاطلب أن يسمعك المرشد أو الإمام وحدك أولًا، وأن يبقى ما تقوله عنده. وإن رفض فابحث عن غيره.",
        content_nl:
          "Wie bang is voor wat er na het gesprek gebeurt, vertelt daar niet de waarheid. Is er geweld, vraag dan of de therapeut of imam eerst alleen met jou praat, en het voor zich houdt. Wil hij dat niet, zoek dan een ander.",
        content_en:
          "Whoever fears what happens after the talk doesn't tell the truth in it. If there is violence, ask the counsellor or imam to speak with you alone first, and to keep it to himself. If he won't, look for somebody else.",
      },
    ],
    title_nl: "Geen gesprek samen zolang je bang bent",
    title_en: "No joint talks while you are afraid",
  },
  {
    title: "٢) وعلى الأخوات غير المتزوّجاتِ، مِمّن ليس لهنّ أولادٌ:",
    sections: [
      {
        content:
          "انظري كيف يتصرف الخاطب إذا قلتِ «لا» لموعد، أو إذا أخطأ نادل. من يهين الضعيف، أو يطلب كلمات مرورك، أو يعجّلك حتى لا تسألي أحدًا، يخبرك اليوم بما سيكون غدًا. أخبري أهلك ولا تستحيي من التراجع.",
        content_nl:
          "Kijk hoe hij doet als je nee zegt tegen een afspraak, of als een ober zich vergist. Wie zwakkeren vernedert, je wachtwoorden wil of je opjaagt zodat je niemand om raad vraagt, laat nu al zien wat er komt. Vertel het thuis. Je mag altijd nog nee zeggen.",
        content_en:
          "See what he does when you say no to a plan, or when a waiter makes a mistake. Whoever humiliates the weak, wants your passwords or hurries you so that you ask nobody's advice shows you today what is to come. Tell your family. You may still say no.",
      },
    ],
    title_nl: "Huiswerk: let op vóór de bruiloft",
    title_en: "Homework: look before the wedding",
  },
];

/**
 * Eleven chapters on money. They show how verses are handled: the Arabic field quotes the words
 * between ornate brackets and puts the sura in square brackets with Arabic-Indic digits, while the
 * translations paraphrase without Arabic and put the reference in round brackets. In the first
 * chapter [سورة الطلاق: ٧] thus becomes (at-Talaaq: 7). The paraphrase may reach further than the
 * quotation: there the Arabic quotes only the clause on the man of means, and the translations
 * also cover the one who has little. The example of a hundred euros stands in all three languages
 * and has to be changed in all three together.
 */
const MONEY: BookChapter[] = [
  {
    title: "النفقة على الزوج بقدر سعته.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿لِيُنفِقۡ ذُو سَعَةࣲ مِّن سَعَتِهِۦ﴾ [سورة الطلاق: ٧]. فالطعام والكسوة والسكن على الزوج بحسب حاله، وليس على الزوجة أن تستحي من طلبها. وإن ضاق الرزق فليقل كم عنده، فالغموض يؤلم أكثر من القلة.",
        content_nl:
          "Wie veel heeft, geeft veel uit aan zijn gezin, en wie weinig heeft, geeft van wat Allaah hem gaf (at-Talaaq: 7). De man zorgt dus naar vermogen voor eten, kleding en een woning, en zijn vrouw hoeft zich niet te schamen als zij erom vraagt. Is het krap, zeg dan hoe krap. Niet weten is erger dan weinig hebben.",
        content_en:
          "Whoever has plenty spends plenty on his family, and whoever has little spends from what Allaah gave him (at-Talaaq: 7). So the husband provides food, clothes and a home as he is able, and his wife needn't be ashamed to ask. If money is tight, say how tight. Not knowing is worse than having little.",
      },
    ],
    title_nl: "Wie zorgt voor het inkomen?",
    title_en: "Who provides?",
  },
  {
    title: "مالها لها.",
    sections: [
      {
        content:
          "راتب المرأة وميراثها ومهرها ملكها، لا يؤخذ منها بضغط ولا بخجل. قال الله تعالى في المهر: ﴿وَءَاتُواْ ٱلنِّسَآءَ صَدُقَٰتِهِنَّ نِحۡلَةࣰۚ فَإِن طِبۡنَ لَكُمۡ عَن شَيۡءࣲ مِّنۡهُ نَفۡسࣰا فَكُلُوهُ هَنِيٓـࣰٔا مَّرِيٓـࣰٔا﴾ [سورة النساء: ٤]. فإن ساهمت برضاها فاشكرها، واكتبا هل هو هدية أم قرض.",
        content_nl:
          "Het loon, de erfenis en de bruidsgave van een vrouw zijn van haar. Over de bruidsgave zegt de Qur'aan: alleen wat zij er uit zichzelf van geeft, mag haar man gerust gebruiken (an-Nisaa': 4). Betaalt zij graag mee, bedank haar dan, en schrijf op of het een geschenk is of een lening.",
        content_en:
          "A woman's wages, inheritance and bridal gift are hers. Of the bridal gift the Qur'aan says: only what she gives of it of her own accord may her husband use with an easy mind (an-Nisaa': 4). If she gladly pays her part, thank her, and write down whether it is a gift or a loan.",
      },
    ],
    title_nl: "Haar geld is van haar",
    title_en: "Her money is hers",
  },
  {
    title: "ورقة واحدة لكل المال.",
    sections: [
      {
        content:
          "كثير من خصومات المال سببها أن كلًّا منهما يرى نصف الصورة. اكتبا في ورقة: ما يدخل، وما لا بد منه، وما يبقى. انظرا إليها أول كل شهر، ولا تنتظرا حتى يفرغ الحساب.",
        content_nl:
          "Veel ruzie over geld komt doordat jullie elk de helft zien. Zet op één blad wat er binnenkomt, wat er moet worden betaald, en wat er overblijft. Kijk er aan het begin van elke maand naar, en niet pas als de rekening leeg is.",
        content_en:
          "Many quarrels about money arise because each of you sees half of it. On one sheet, write what comes in, what has to be paid, and what is left. Look at it at the start of each month, and not only when the account is empty.",
      },
    ],
    title_nl: "Alles op één blad",
    title_en: "Everything on one sheet",
  },
  {
    title: "الدين المخفي يكبر.",
    sections: [
      {
        content:
          "من أخفى دينًا عن زوجه حمله وحده، ثم حملاه معًا فجأة. اختر يومًا هادئًا وضع كل الرسائل على الطاولة، المفتوحة والمغلقة، وقل المبلغ كاملًا مرة واحدة. ثم اتصلا بمن يساعد الناس في ترتيب ديونهم.",
        content_nl:
          "Wie een schuld verzwijgt, draagt hem eerst alleen, en dan ineens samen. Kies een rustige dag, leg alle brieven op tafel, ook de dichte, en noem het hele bedrag in één keer. Bel daarna samen met schuldhulpverlening.",
        content_en:
          "Whoever hides a debt carries it alone at first, and then suddenly together. Choose a calm day, put all letters on the table, the unopened ones too, and name the whole sum at once. Then ring debt advice together.",
      },
    ],
    title_nl: "Verzwegen schulden",
    title_en: "Hidden debts",
  },
  {
    title: "إذا بخل الزوج بما يجب.",
    sections: [
      {
        content:
          "شكت هند بنت عتبة أن زوجها لا يعطيها ما يكفيها وولدها، فقال النبي صلى الله عليه وسلم: «خُذِي مَا يَكْفِيكِ وَوَلَدَكِ بِالْمَعْرُوفِ» (رواه البخاري). فالكفاية حق، بلا إسراف ولا انتقام. ومن احتاجت إلى ذلك فلتسأل عالمًا عن حالها.",
        content_nl:
          "Hind bint 3Oetbah klaagde dat haar man haar en haar kind niet genoeg gaf. De Profeet ﷺ zei: «خُذِي مَا يَكْفِيكِ وَوَلَدَكِ بِالْمَعْرُوفِ», interpretatie van de betekenis: «Neem wat genoeg is voor jou en je kind, naar wat redelijk is.» (al-Boechaarie) Zij had dus recht op genoeg, en niet op meer uit wraak. Zit jij hiermee, leg je eigen geval dan voor aan een geleerde.",
        content_en:
          "Hind bint 3Oetbah complained that her husband didn't give enough for her and her child. The Prophet ﷺ said: «خُذِي مَا يَكْفِيكِ وَوَلَدَكِ بِالْمَعْرُوفِ», interpretation of the meaning: «Take what is enough for you and your child, within reason.» (al-Boechaarie) So she had a right to enough, and not to more out of revenge. If this is your situation, put your own case to a scholar.",
      },
    ],
    title_nl: "Als hij te weinig geeft",
    title_en: "If he gives too little",
  },
  {
    title: "بين الإسراف والتقتير.",
    sections: [
      {
        content:
          "مدح الله من ينفق بلا إسراف ولا بخل: ﴿وَٱلَّذِينَ إِذَآ أَنفَقُواْ لَمۡ يُسۡرِفُواْ وَلَمۡ يَقۡتُرُواْ وَكَانَ بَيۡنَ ذَٰلِكَ قَوَامࣰا﴾ [سورة الفرقان: ٦٧]. فالمدّخر والمنفق كلاهما يملك نصف الحكمة. خصصا مبلغًا للادخار، ومبلغًا صغيرًا لكل منكما لا يُسأل عنه.",
        content_nl:
          "De Qur'aan prijst wie uitgeeft zonder te verspillen en zonder gierig te zijn (al-Foerqaan: 67). De spaarder en de koper hebben dus allebei een beetje gelijk. Zet een vast bedrag opzij, en geef elkaar een klein bedrag waar de ander niet naar vraagt.",
        content_en:
          "The Qur'aan praises those who spend without wasting and without being stingy (al-Foerqaan: 67). So the saver and the buyer are both a little right. Put a fixed sum aside, and give each of you a small sum that the other doesn't ask about.",
      },
    ],
    title_nl: "De een spaart, de ander koopt",
    title_en: "One saves, the other buys",
  },
  {
    title: "مبلغ لا يُتجاوز إلا بعد سؤال.",
    sections: [
      {
        content:
          "اشترى هاتفًا جديدًا، وكانت تظن أن المال لسفرهم. اتفقا على رقم، كمئة يورو، من أراد أن يشتري بأكثر منه سأل صاحبه أولًا. القاعدة تحمي من المفاجأة، ولا تعني أن أحدكما ولي أمر الآخر.",
        content_nl:
          "Hij kocht een nieuwe telefoon, en zij dacht dat het geld voor de reis was. Kies een bedrag, bijvoorbeeld honderd euro. Wie iets duurders wil kopen, overlegt eerst. Zo schrikt niemand, en toch is geen van jullie de baas over de ander.",
        content_en:
          "He bought a new phone, and she thought that the money was for the trip. Choose a sum, say a hundred euros. Whoever wants to buy something more expensive asks first. So nobody gets a fright, and still neither of you is the other's boss.",
      },
    ],
    title_nl: "Vanaf welk bedrag overleg je?",
    title_en: "Above what sum do you ask first?",
  },
  {
    title: "من فقد عمله لم يفقد قدره.",
    sections: [
      {
        content:
          "يسكت كثيرون أيامًا ويخرجون كل صباح كأنهم ذاهبون إلى العمل. قل الخبر في يومه. وعلى الآخر أن يقول أولًا «نحن معًا في هذا»، قبل أن يسأل عن الإيجار. ثم خططا لشهر واحد، لا لعشر سنين.",
        content_nl:
          "Sommige mensen zwijgen dagenlang en gaan elke ochtend de deur uit alsof er niets is. Vertel het dezelfde dag. En hoor je het, zeg dan eerst “we doen dit samen”, en vraag pas later naar de huur. Maak een plan voor één maand, en niet voor tien jaar.",
        content_en:
          "Some people say nothing for days and leave the house each morning as if all were well. Break the news on the same day. And if you hear it, first say “we're in this together”, and ask about the rent later. Make a plan for one month, not for ten years.",
      },
    ],
    title_nl: "Als iemand zijn baan verliest",
    title_en: "When somebody loses their job",
  },
  {
    title: "مال للوالدين بلا خصومة.",
    sections: [
      {
        content:
          "بر الوالدين حق، ونفقة الزوجة والأولاد حق كذلك. الخصومة تأتي غالبًا من المبلغ الذي يُرسل سرًّا. اتفقا على مبلغ ثابت لأهله وأهلها بعد حاجات البيت، وما زاد عليه يُتكلم فيه قبل إرساله.",
        content_nl:
          "Goed zijn voor je ouders is een plicht, en zorgen voor je gezin ook. De ruzie komt meestal door geld dat stilletjes is gestuurd. Spreek een vast bedrag af voor allebei de families, als het huis heeft wat nodig is. Praat over alles wat daarbovenop komt voordat het weg is.",
        content_en:
          "Being good to your parents is a duty, and so is providing for your family. The quarrel mostly comes from money that was sent quietly. Agree on a fixed sum for both families, once the home has what it needs. Talk about anything beyond that before it is gone.",
      },
    ],
    title_nl: "Geld naar je ouders",
    title_en: "Money for your parents",
  },
  {
    title: "انظر إلى من هو أقل منك.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «انْظُرُوا إِلَى مَنْ أَسْفَلَ مِنْكُمْ وَلاَ تَنْظُرُوا إِلَى مَنْ هُوَ فَوْقَكُمْ» (رواه مسلم). إذا عدتما من بيت أجمل من بيتكما فعُدّا قبل النوم خمسة أشياء عندكما يتمناها غيركما. هذا لا يمنع أن تسعيا إلى الأفضل، لكنه يمنع أن يُلام أحدكما.",
        content_nl:
          "De Profeet ﷺ zei: «انْظُرُوا إِلَى مَنْ أَسْفَلَ مِنْكُمْ وَلاَ تَنْظُرُوا إِلَى مَنْ هُوَ فَوْقَكُمْ», interpretatie van de betekenis: «Kijk naar wie minder heeft dan jullie, en niet naar wie meer heeft.» (Moeslim) Komen jullie thuis uit een mooier huis? Noem dan samen vijf dingen die je hebt en die een ander graag zou willen. Je mag best meer willen, maar geef elkaar niet de schuld van wat er nog niet is.",
        content_en:
          "The Prophet ﷺ said: «انْظُرُوا إِلَى مَنْ أَسْفَلَ مِنْكُمْ وَلاَ تَنْظُرُوا إِلَى مَنْ هُوَ فَوْقَكُمْ», interpretation of the meaning: «Look at those who have less than you, and not at those who have more.» (Moeslim) Do you come home from a finer house? Then together name five things that you have and that others would wish for. You may well want more, but don't blame each other for what isn't there yet.",
      },
    ],
    title_nl: "Het huis van de buren",
    title_en: "The neighbours' house",
  },
  {
    title: "اللقمة التي تطعمها زوجتك صدقة.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «إِنَّكَ لَنْ تُنْفِقَ نَفَقَةً تَبْتَغِي بِهَا وَجْهَ اللَّهِ إِلَّا أُجِرْتَ عَلَيْهَا حَتَّى مَا تَجْعَلُ فِي فَمِ امْرَأَتِكَ» (رواه البخاري). فلا تُفسد أجرك بالمنّ على أهلك. ضع المال في مكانه المعروف قبل أن يُطلب منك، وانوِ به وجه الله.",
        content_nl:
          "De Profeet ﷺ zei: «إِنَّكَ لَنْ تُنْفِقَ نَفَقَةً تَبْتَغِي بِهَا وَجْهَ اللَّهِ إِلَّا أُجِرْتَ عَلَيْهَا حَتَّى مَا تَجْعَلُ فِي فَمِ امْرَأَتِكَ», interpretatie van de betekenis: «Wat je ook uitgeeft om Allaah te behagen, je wordt ervoor beloond, zelfs voor de hap die je in de mond van je vrouw doet.» (al-Boechaarie) Wrijf het dus niemand in wat je betaalt. Leg het geld klaar voordat iemand erom moet vragen, en doe het voor Allaah.",
        content_en:
          "The Prophet ﷺ said: «إِنَّكَ لَنْ تُنْفِقَ نَفَقَةً تَبْتَغِي بِهَا وَجْهَ اللَّهِ إِلَّا أُجِرْتَ عَلَيْهَا حَتَّى مَا تَجْعَلُ فِي فَمِ امْرَأَتِكَ», interpretation of the meaning: «Whatever you spend to please Allaah, you are rewarded for it, even for the bite that you put into your wife's mouth.» (al-Boechaarie) So don't rub in what you pay. Have the money ready before anybody has to ask, and do it for Allaah.",
      },
    ],
    title_nl: "Geld met liefde geven",
    title_en: "Giving with love",
  },
];

/**
 * Twelve chapters on the shared day. In the translations a 3 inside a word stands for the Arabic
 * letter ع, as in 3Aa'ishah for عائشة or 3asr, so it is neither a footnote nor a number, and a
 * clean-up that strips digits would damage names. The English keeps the Dutch-style spelling of
 * names, such as al-Boechaarie and Aboe d-Dardaa', so one search term finds a source in both
 * translations. The second chapter has the same Arabic title as the eighth of FIRST_LOOK, while
 * its Dutch and English titles differ from that chapter's.
 */
const DAILY_LIFE: BookChapter[] = [
  {
    title: "كان في خدمة أهله.",
    sections: [
      {
        content:
          "سئلت عائشة رضي الله عنها عما كان النبي صلى الله عليه وسلم يصنع في بيته، فقالت: «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ» (رواه البخاري)، أي في خدمتهم. فاختر أيها الزوج عملًا يكون لك كل يوم، ولا تسمّه مساعدة؛ فهو بيتك.",
        content_nl:
          "3Aa'ishah kreeg de vraag wat de Profeet ﷺ thuis deed. Zij zei: «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ», interpretatie van de betekenis: «Hij deed werk voor zijn gezin.» (al-Boechaarie) Kies dus een taak die elke dag van jou is. Noem het geen helpen, want het is ook jouw huis.",
        content_en:
          "3Aa'ishah was asked what the Prophet ﷺ did at home. She said: «كَانَ يَكُونُ فِي مِهْنَةِ أَهْلِهِ», interpretation of the meaning: «He did work for his family.» (al-Boechaarie) So choose a task that is yours every day. Don't call it helping, for it is your home too.",
      },
    ],
    title_nl: "Een man met een taak in huis",
    title_en: "A husband with a task at home",
  },
  {
    title: "٢) مَن فاتَهُ واجبُ الأسبوع الماضي فلْيَبدأْ اليومَ بهذا العملِ.",
    sections: [
      {
        content:
          "اكتبا قائمة بما لا يراه أحد: من يتذكر موعد الطبيب، ومن يشتري هدية الجدة، ومن ينتبه إلى أن الحذاء ضاق؟ ضعا اسمًا بجانب كل سطر، ثم لينقل كل منكما إليه سطرين من قائمة الآخر.",
        content_nl:
          "Maak samen een lijst van werk dat niemand ziet. Wie denkt aan de tandarts, wie koopt het cadeau voor oma, wie merkt dat de schoenen te klein zijn? Zet overal een naam achter. Neem dan allebei twee regels van de ander over, ook het eraan denken.",
        content_en:
          "Together, make a list of the work that nobody sees. Who thinks of the dentist, who buys grandma's present, who notices that the shoes are too small? Put a name after each line. Then each take over two lines from the other, the thinking of it included.",
      },
    ],
    title_nl: "Huiswerk: het werk dat niemand ziet",
    title_en: "Homework: the work nobody sees",
  },
  {
    title: "اتفقا على ثلاثة أشياء مرتبة.",
    sections: [
      {
        content:
          "أحدكما لا يرى الفوضى والآخر لا يرى غيرها. لن يصير البيت معرضًا وفيه أطفال. اختارا ثلاثة أماكن تبقى مرتبة كل ليلة، كالمائدة والمدخل والمغسلة، واتركا الباقي إلى يوم السبت.",
        content_nl:
          "De een ziet de rommel niet, en de ander ziet niets anders. Met kinderen wordt een huis geen showroom. Kies drie plekken die elke avond netjes zijn, bijvoorbeeld de tafel, de gang en het aanrecht. De rest wacht tot zaterdag.",
        content_en:
          "One of you doesn't see the mess, and the other sees nothing else. With children a home won't be a showroom. Choose three places that are tidy each evening, say the table, the hall and the sink. The rest waits until Saturday.",
      },
    ],
    title_nl: "Rommel: kies drie plekken",
    title_en: "Mess: choose three places",
  },
  {
    title: "لزوجك عليك حق في وقتك.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم لصحابي أكثر من الصيام والقيام: «وَإِنَّ لِزَوْجِكَ عَلَيْكَ حَقًّا» (رواه البخاري). فإذا كان هذا في العبادة فكيف بالعمل الإضافي؟ اكتبا الأمسيات التي تكون فيها في البيت، وأبلغ بها مديرك كما تبلغ زوجتك بدوامك.",
        content_nl:
          "Tegen een metgezel die heel veel vastte en 's nachts bad, zei de Profeet ﷺ: «وَإِنَّ لِزَوْجِكَ عَلَيْكَ حَقًّا», interpretatie van de betekenis: «Je vrouw heeft recht op jou.» (al-Boechaarie) Geldt dat al bij aanbidding, dan zeker bij overwerk. Schrijf op welke avonden je thuis bent, en vertel dat ook op je werk.",
        content_en:
          "To a companion who fasted much and prayed at night, the Prophet ﷺ said: «وَإِنَّ لِزَوْجِكَ عَلَيْكَ حَقًّا», interpretation of the meaning: «Your wife has a right over you.» (al-Boechaarie) If that holds for worship, it surely holds for overtime. Write down on which evenings you are home, and tell them at work as well.",
      },
    ],
    title_nl: "Altijd aan het werk",
    title_en: "Always at work",
  },
  {
    title: "أعط كل ذي حق حقه.",
    sections: [
      {
        content:
          "رأى سلمان أن أبا الدرداء ترك حق أهله لكثرة عبادته، فقال له: «إِنَّ لِرَبِّكَ عَلَيْكَ حَقًّا، وَلِنَفْسِكَ عَلَيْكَ حَقًّا، وَلأَهْلِكَ عَلَيْكَ حَقًّا، فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ»، فصدّقه النبي صلى الله عليه وسلم (رواه البخاري). فإن كان درسك أو تطوعك كل ليلة فاجعل منها ليلتين لبيتك، وانوِ فيهما العبادة.",
        content_nl:
          "Salmaan zag dat Aboe d-Dardaa' door al zijn aanbidding niet meer aan zijn vrouw toekwam. Hij zei: «إِنَّ لِرَبِّكَ عَلَيْكَ حَقًّا، وَلِنَفْسِكَ عَلَيْكَ حَقًّا، وَلأَهْلِكَ عَلَيْكَ حَقًّا، فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ», interpretatie van de betekenis: «Je Heer heeft recht op jou, jijzelf hebt recht op jou en je gezin heeft recht op jou. Geef ieder zijn recht.» De Profeet ﷺ gaf hem gelijk (al-Boechaarie). Heb je elke avond les of vrijwilligerswerk? Houd dan twee avonden voor thuis.",
        content_en:
          "Salmaan saw that Aboe d-Dardaa' neglected his wife because of all his worship. He said: «إِنَّ لِرَبِّكَ عَلَيْكَ حَقًّا، وَلِنَفْسِكَ عَلَيْكَ حَقًّا، وَلأَهْلِكَ عَلَيْكَ حَقًّا، فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ», interpretation of the meaning: «Your Lord has a right over you, you yourself have a right over you and your family has a right over you. Give each their right.» The Prophet ﷺ said that he was right (al-Boechaarie). Do you have a class or volunteer work every evening? Then keep two evenings for home.",
      },
    ],
    title_nl: "Zoveel aanbidding dat de ander alleen is",
    title_en: "So much worship that the other is alone",
  },
  {
    title: "زوجي لا يصلي.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا﴾ [سورة طه: ١٣٢]، والاصطبار طول نفس. قل مرة بوضوح إن هذا يحزنك، ثم ادعه إلى صلاة واحدة معك، وادع الله له، ولا تجعل كل أذان خصومة. وإن تركها تمامًا فاسأل عالمًا عن حالكما.",
        content_nl:
          "Spoor je gezin aan tot het gebed en houd dat vol, zegt de Qur'aan (Taa-Haa: 132). Volhouden is iets anders dan doordrukken. Zeg één keer duidelijk dat het je verdriet doet. Vraag dan of hij één gebed met je meebidt, en maak niet van elke adhaan een ruzie. Bidt hij helemaal niet meer, leg het dan voor aan een geleerde.",
        content_en:
          "Urge your family to pray and be steadfast in it, says the Qur'aan (Taa-Haa: 132). Being steadfast isn't the same as pushing. Say once, clearly, that it saddens you. Then ask him to join you in one prayer, and don't turn every adhaan into a quarrel. If he has stopped praying altogether, put it to a scholar.",
      },
    ],
    title_nl: "Als de ander niet bidt",
    title_en: "If the other doesn't pray",
  },
  {
    title: "كل منا يتبع عالمًا آخر.",
    sections: [
      {
        content:
          "يرى هو أمرًا جائزًا وتراه هي غير جائز، ولكل منهما من يفتيه. فرّقا أولًا بين ما اتفق عليه العلماء وما اختلفوا فيه. وفي الثاني لا يُتهم أحد بقلة الدين؛ اذهبا معًا إلى عالم واحد ترضيانه واسألاه.",
        content_nl:
          "Hij vindt iets toegestaan en zij niet, en allebei hebben ze een geleerde die het zegt. Zoek eerst uit of de geleerden het erover eens zijn, of dat er verschil is. Bij verschil is niemand minder gelovig. Ga samen naar één geleerde die jullie allebei vertrouwen.",
        content_en:
          "He thinks something allowed and she doesn't, and each has a scholar who says so. First find out whether the scholars agree about it, or differ. Where they differ, nobody is less of a believer. Go together to one scholar whom you both trust.",
      },
    ],
    title_nl: "Ieder een eigen geleerde",
    title_en: "Each with their own scholar",
  },
  {
    title: "وقت للأصدقاء، ووقت للبيت.",
    sections: [
      {
        content:
          "من حقك أن ترى أصحابك، ومن حقها مثل ذلك. المشكلة حين يخرج أحدكما ثلاث ليال ويبقى الآخر مع الأولاد. احسبا الساعات الحرة لكل منكما في الأسبوع، ثم قرّباها بعضها من بعض.",
        content_nl:
          "Jij mag je vrienden zien, en zij de hare. Het schuurt pas als de een drie avonden weggaat en de ander drie avonden bij de kinderen zit. Tel eens hoeveel vrije uren jullie elk per week hebben, en breng die dichter bij elkaar.",
        content_en:
          "You may see your friends, and she hers. It only hurts when one goes out three evenings and the other sits with the children for three. Count how many free hours each of you has in a week, and bring them closer together.",
      },
    ],
    title_nl: "Vrienden en hobby's",
    title_en: "Friends and hobbies",
  },
  {
    title: "اللعبة التي تأكل الليل.",
    sections: [
      {
        content:
          "ليست المشكلة في اللعب ساعة، بل في أنه لم يعد يستطيع أن يقف. اسأله متى يلعب أكثر: بعد يوم صعب؟ حين يكون وحده؟ ضعا ساعة للإغلاق، واستبدلا ليلة منها بشيء تفعلانه معًا. وإن لم يقدر فهناك علاج للإدمان على الألعاب.",
        content_nl:
          "Een uurtje gamen is het probleem niet. Het gaat mis als hij niet meer kan stoppen. Vraag wanneer hij het meest speelt: na een zware dag, of als hij alleen is? Spreek een eindtijd af, en doe één avond per week samen iets anders. Lukt stoppen niet, dan bestaat er hulp bij gameverslaving.",
        content_en:
          "An hour of gaming isn't the problem. It goes wrong when he can't stop any more. Ask when he plays most: after a hard day, or when he is alone? Agree on a closing time, and spend one evening a week on something else together. If he can't stop, there is help for gaming addiction.",
      },
    ],
    title_nl: "Gamen tot diep in de nacht",
    title_en: "Gaming deep into the night",
  },
  {
    title: "صار كل يوم مثل أمس.",
    sections: [
      {
        content:
          "الملل لا يعني أن الحب انتهى، بل أنكما لم تفعلا شيئًا جديدًا منذ زمن. ليختر كل منكما في ورقة مطوية نزهة أو أكلة أو درسًا لم تجرباه، واسحبا ورقة كل أسبوعين.",
        content_nl:
          "Verveling betekent niet dat de liefde op is. Jullie hebben alleen al lang niets nieuws gedaan. Schrijf elk een paar dingen op die jullie nog nooit deden: een wandeling, een gerecht, een les. Trek om de twee weken een briefje.",
        content_en:
          "Boredom doesn't mean that love is used up. You just haven't done anything new for a long time. Each write down a few things that you have never done: a walk, a dish, a class. Draw a note every two weeks.",
      },
    ],
    title_nl: "Elke dag hetzelfde",
    title_en: "Every day the same",
  },
  {
    title: "أحدنا يسهر والآخر ينام مبكرًا.",
    sections: [
      {
        content:
          "لا حاجة إلى أن تناما في ساعة واحدة. اجعلا عشر دقائق قبل نوم الأول: حديث قصير ودعاء، ثم يعود الساهر إلى كتابه بلا ضجيج. وفي الصباح يرد المبكر الجميل ويترك الآخر نائمًا بعد الفجر.",
        content_nl:
          "Jullie hoeven niet op dezelfde tijd te gaan slapen. Zit tien minuten samen voordat de eerste naar bed gaat, praat even en zeg een smeekbede. Daarna leest de ander stil verder. 's Ochtends is de vroege vogel stil, en mag de uil na fajr nog slapen.",
        content_en:
          "You needn't go to sleep at the same time. Sit together for ten minutes before the first goes to bed, talk a little and say a supplication. After that the other reads on quietly. In the morning the early bird is quiet, and the owl may sleep on after fajr.",
      },
    ],
    title_nl: "De uil en de vroege vogel",
    title_en: "The owl and the early bird",
  },
  {
    title: "الانتقال إلى بلد جديد.",
    sections: [
      {
        content:
          "من جاء من أجل الزواج إلى بلد لا يعرف لغته يعتمد على صاحبه في كل ورقة، وهذا يتعب الاثنين. أول هدية له: درس لغة، وبطاقة مواصلات، ورقم صديق. ولا يحتفظ أحد بجواز سفر غيره.",
        content_nl:
          "Wie voor het huwelijk naar een land komt waarvan hij de taal niet spreekt, heeft de ander bij elk papier nodig. Dat maakt jullie allebei moe. Begin met een taalcursus, een buskaart en het nummer van een vriendin. En ieder bewaart zijn eigen paspoort.",
        content_en:
          "Whoever moves for marriage to a country whose language they don't speak needs the other for every paper. That tires you both. Begin with a language course, a bus pass and a friend's number. And each keeps their own passport.",
      },
    ],
    title_nl: "Samen in een nieuw land",
    title_en: "Together in a new country",
  },
];

/**
 * Ten chapters on parents, in-laws and other family. The ninth shares its Arabic title with the
 * last chapter of DANGER. Across the book four Arabic titles occur twice each, all on homework
 * chapters, so the Arabic title can't serve as a unique key; the Dutch and English titles of those
 * pairs do differ. This title ends in a colon and names who is addressed, so its content only
 * makes sense straight after it. A verse reference isn't unique either: (al-Hoedjoeraat: 12)
 * stands here for backbiting and in CLOSENESS for spying, each time with another clause of the
 * verse.
 */
const RELATIVES: BookChapter[] = [
  {
    title: "أمي وزوجتي: لا أحكم بينهما.",
    sections: [
      {
        content:
          "إذا طُلب منك أن تختار بينهما فلا تختر، فلكل منهما حق لا يأخذه الآخر. استمع إلى أمك دون أن تذم زوجتك، واستمع إلى زوجتك دون أن تذم أمك، ثم أصلح الشيء الصغير الذي بيدك.",
        content_nl:
          "Moet je kiezen tussen je moeder en je vrouw? Doe het niet. Ze hebben allebei recht op je, en die rechten botsen minder vaak dan het lijkt. Luister naar je moeder zonder je vrouw zwart te maken, en andersom. Regel dan dat ene kleine ding dat jij kunt regelen.",
        content_en:
          "Do you have to choose between your mother and your wife? Don't. Both have a right to you, and those rights clash less often than it seems. Listen to your mother without running down your wife, and the other way round. Then settle that one small thing that you can settle.",
      },
    ],
    title_nl: "Tussen je moeder en je vrouw",
    title_en: "Between your mother and your wife",
  },
  {
    title: "من كلّم أهله كلّمهم بنفسه.",
    sections: [
      {
        content:
          "إذا كان الطلب يخص أهلك فقله أنت، بصيغة «قررنا» لا «زوجتي تريد». «قررنا أن نفطر أول يوم من العيد في بيتنا» لا تترك أحدًا يغضب منها وحدها.",
        content_nl:
          "Moet er iets tegen jouw familie gezegd worden, zeg het dan zelf, en zeg “wij” en niet “mijn vrouw wil”. “Wij ontbijten de eerste dag van 'Ied thuis.” Dan wordt niemand boos op haar alleen.",
        content_en:
          "If something has to be said to your family, say it yourself, and say “we” and not “my wife wants”. “We'll have breakfast at home on the first day of 'Ied.” Then nobody gets angry with her alone.",
      },
    ],
    title_nl: "Ieder praat met zijn eigen familie",
    title_en: "Each talks to their own family",
  },
  {
    title: "الزيارة لها موعد.",
    sections: [
      {
        content:
          "من يملك مفتاح بيتكم يدخل متى شاء، ولو أحببتموه. اطلبوا من الأهل اتصالًا قبل المجيء، وأعطوهم في المقابل يومًا ثابتًا ينتظرونه. الموعد الثابت يخفف الشوق ويمنع المفاجأة.",
        content_nl:
          "Wie een sleutel heeft, komt binnen wanneer hij wil, hoe lief hij ook is. Vraag de familie om eerst te bellen, en geef hun er een vaste dag voor terug. Dan kijken zij ergens naar uit, en schrikken jullie niet meer.",
        content_en:
          "Whoever has a key comes in when they like, however dear they are. Ask the family to ring first, and give them a fixed day in return. Then they have something to look forward to, and you don't get startled any more.",
      },
    ],
    title_nl: "Onverwacht bezoek",
    title_en: "Unexpected visits",
  },
  {
    title: "السكن مع الأهل.",
    sections: [
      {
        content:
          "للزوجين حق في باب يُغلق عليهما. إن اضطررتما إلى السكن مع الأهل فاتفقوا جميعًا على أربعة أمور: المطبخ، والمصروف، وهدوء الغرفة، ومتى ينتهي هذا السكن. فالتاريخ المكتوب يجعل الصعب محتملًا.",
        content_nl:
          "Man en vrouw hebben recht op een deur die dicht kan. Moeten jullie toch inwonen, maak dan met iedereen afspraken over de keuken, de kosten, de rust op jullie kamer, en tot wanneer het duurt. Een datum op papier maakt het draaglijk.",
        content_en:
          "Husband and wife have a right to a door that closes. If you have to live with family after all, agree with everybody on the kitchen, the costs, the quiet of your room, and until when it lasts. A date on paper makes it bearable.",
      },
    ],
    title_nl: "Inwonen bij familie",
    title_en: "Living with family",
  },
  {
    title: "لا تنقل الكلام بين البيتين.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لاَ يَدْخُلُ الْجَنَّةَ نَمَّامٌ» (رواه مسلم). قالت أختك عن زوجتك كلمة؟ دعها تموت عندك. وإن كان لا بد من النقل فانقل الكلمة الطيبة: «سألت عنك أمي اليوم».",
        content_nl:
          "De Profeet ﷺ zei: «لاَ يَدْخُلُ الْجَنَّةَ نَمَّامٌ», interpretatie van de betekenis: «Wie kwaad doorvertelt, gaat het Paradijs niet binnen.» (Moeslim) Zei je zus iets lelijks over je vrouw? Laat het bij jou ophouden. Wil je iets doorgeven, kies dan iets liefs: “Mijn moeder vroeg vandaag hoe het met je gaat.”",
        content_en:
          "The Prophet ﷺ said: «لاَ يَدْخُلُ الْجَنَّةَ نَمَّامٌ», interpretation of the meaning: «Whoever carries tales doesn't enter Paradise.» (Moeslim) Did your sister say something ugly about your wife? Let it end with you. If you want to pass something on, choose something kind: “My mother asked today how you are.”",
      },
    ],
    title_nl: "Vertel het niet door",
    title_en: "Don't pass it on",
  },
  {
    title: "لا تقطعها عن أهلها.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لَيْسَ الْوَاصِلُ بِالْمُكَافِئِ، وَلَكِنِ الْوَاصِلُ الَّذِي إِذَا قَطَعَتْ رَحِمُهُ وَصَلَهَا» (رواه البخاري). قد يثقل عليك أهل زوجك، فلك أن تقصر زيارتك، وليس لك أن تقطع صلته بهم. أما من كان أهله يؤذونه أو يؤذون أولاده فليستشر في مقدار الصلة الآمن.",
        content_nl:
          "De Profeet ﷺ zei: «لَيْسَ الْوَاصِلُ بِالْمُكَافِئِ، وَلَكِنِ الْوَاصِلُ الَّذِي إِذَا قَطَعَتْ رَحِمُهُ وَصَلَهَا», interpretatie van de betekenis: «Wie de band met familie onderhoudt, doet dat niet om iets terug te krijgen. Hij verbindt juist als zij de band verbreken.» (al-Boechaarie) Vind je je schoonfamilie zwaar, dan mag jouw bezoek kort zijn. Houd de ander niet bij hen weg. Doen zij jullie of de kinderen kwaad, vraag dan raad over wat wel veilig is.",
        content_en:
          "The Prophet ﷺ said: «لَيْسَ الْوَاصِلُ بِالْمُكَافِئِ، وَلَكِنِ الْوَاصِلُ الَّذِي إِذَا قَطَعَتْ رَحِمُهُ وَصَلَهَا», interpretation of the meaning: «Whoever keeps up family ties doesn't do so to get something back. He joins when they have broken off.» (al-Boechaarie) If you find your in-laws difficult, you may keep your own visit short. Don't keep the other away from them. If they harm you or the children, ask for advice on how much contact is safe.",
      },
    ],
    title_nl: "Houd elkaar niet weg bij familie",
    title_en: "Don't keep each other from family",
  },
  {
    title: "الجدة والحلوى.",
    sections: [
      {
        content:
          "تربية الأولاد عليكما، وحب الأجداد نعمة لهم. فرّقا بين ما يضر وما لا يعجب: الحساسية من الطعام ومقعد السيارة لا نقاش فيهما، أما قطعة حلوى يوم الجمعة فدعاها تمر بابتسامة.",
        content_nl:
          "De opvoeding is van jullie, en de liefde van opa en oma is een geschenk. Maak verschil tussen wat schaadt en wat je liever anders ziet. Over een allergie of een autostoeltje valt niet te praten. Een snoepje op vrijdag mag met een glimlach voorbijgaan.",
        content_en:
          "The upbringing is yours, and the grandparents' love is a gift. Keep apart what does harm and what you would merely like to see done differently. An allergy or a car seat isn't open to discussion. A sweet on Friday may pass with a smile.",
      },
    ],
    title_nl: "Oma geeft toch snoep",
    title_en: "Grandma gives sweets anyway",
  },
  {
    title: "عيوب زوجك ليست حديث المجلس.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلَا يَغۡتَب بَّعۡضُكُم بَعۡضًا﴾ [سورة الحجرات: ١٢]. تتصالحان في الليل، وتبقى أختك غاضبة منه سنين. إن احتجت إلى رأي فاسأل واحدًا حكيمًا يكتم. أما الأذى والخطر فالإخبار عنهما ليس غيبة محرمة، بل طلب حماية.",
        content_nl:
          "Praat geen kwaad over elkaar als de ander er niet bij is (al-Hoedjoeraat: 12). Jullie maken het 's avonds goed, maar je zus blijft jaren boos op hem. Heb je raad nodig, vraag dan één wijs iemand die kan zwijgen. Vertellen dat je in gevaar bent, is geen roddel. Dat is om bescherming vragen.",
        content_en:
          "Don't speak ill of each other when the other isn't there (al-Hoedjoeraat: 12). You make up in the evening, but your sister stays angry with him for years. If you need advice, ask one wise person who can keep it to themselves. Telling somebody that you are in danger isn't backbiting. It is asking for protection.",
      },
    ],
    title_nl: "Klaag niet over elkaar in gezelschap",
    title_en: "Don't complain about each other in company",
  },
  {
    title: "٢) وعلى الأخوات غير المتزوّجاتِ، مِمّن ليس لهنّ أولادٌ:",
    sections: [
      {
        content:
          "اكتبي كيف كان والداك يختلفان: صراخ، أم صمت، أم حديث ثم ضحك؟ خذي منهما عادة واحدة تريدينها في بيتك، وعادة واحدة ستتركينها، واسألي من يخطبك السؤال نفسه.",
        content_nl:
          "Schrijf op hoe je ouders ruzie maakten. Schreeuwden ze, zwegen ze, of praatten ze en lachten ze weer? Kies één gewoonte die je wilt meenemen en één die je achterlaat. Stel dezelfde vraag aan wie met je wil trouwen.",
        content_en:
          "Write down how your parents quarrelled. Did they shout, were they silent, or did they talk and laugh again? Choose one habit that you want to take along and one that you leave behind. Ask the same of whoever wants to marry you.",
      },
    ],
    title_nl: "Huiswerk: hoe ging het bij jullie thuis?",
    title_en: "Homework: how was it at your home?",
  },
  {
    title: "من يعتني بوالدينا إذا كبروا؟",
    sections: [
      {
        content:
          "قال الله تعالى في الوالدين: ﴿وَقُل رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا﴾ [سورة الإسراء: ٢٤]. لا تتركا السؤال حتى ليلة المستشفى. من يزور؟ ومن يدفع؟ وماذا يفعل الإخوة؟ وبر والدَي الزوج واجبه هو أولًا، وما تفعله زوجته إحسان يُشكر.",
        content_nl:
          "Vraag Allaah om genade voor je ouders, zoals zij je grootbrachten toen je klein was (al-Israa': 24). Wacht met dit gesprek niet tot zij in het ziekenhuis liggen. Wie gaat langs, wie betaalt, en wat doen je broers en zussen? Zorgen voor jouw ouders is eerst jouw taak. Helpt je vrouw of man, dan is dat een gunst om dankbaar voor te zijn.",
        content_en:
          "Ask Allaah to have mercy on your parents, as they brought you up when you were small (al-Israa': 24). Don't put off this talk until they are in hospital. Who visits, who pays, and what do your brothers and sisters do? Caring for your parents is your task first. If your wife or husband helps, that is a kindness to be thankful for.",
      },
    ],
    title_nl: "Wie zorgt er voor onze ouders?",
    title_en: "Who will care for our parents?",
  },
];

/**
 * Twelve chapters on affection, jealousy, trust and intimacy. They show how transmitted sayings
 * are handled: unlike verses, these keep their Arabic wording inside the Dutch and English too,
 * followed by “interpretatie van de betekenis” or “interpretation of the meaning”, the rendering
 * and the collection in brackets. A correction to such a quotation therefore has to be made in
 * three fields. In the translations «…» marks these sayings, whereas in the Arabic it also marks
 * everyday speech. The mixed fields hold right-to-left text inside left-to-right sentences, so the
 * order seen in an editor can differ from the stored order.
 */
const CLOSENESS: BookChapter[] = [
  {
    title: "معروف صغير كل يوم.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لاَ تَحْقِرَنَّ مِنَ الْمَعْرُوفِ شَيْئًا وَلَوْ أَنْ تَلْقَى أَخَاكَ بِوَجْهٍ طَلْقٍ» (رواه مسلم). وزوجك أولى بهذا الوجه من زملائك. افعل كل يوم شيئًا لا يُطلب منك: شاحن هاتفه، أو كوب ماء بجانب سريره، أو ابتسامة عند الباب.",
        content_nl:
          "De Profeet ﷺ zei: «لاَ تَحْقِرَنَّ مِنَ الْمَعْرُوفِ شَيْئًا وَلَوْ أَنْ تَلْقَى أَخَاكَ بِوَجْهٍ طَلْقٍ», interpretatie van de betekenis: «Denk over niets goeds te min, ook niet over een vriendelijk gezicht als je je broeder tegenkomt.» (Moeslim) Geef dat gezicht thuis eerder dan op je werk. Doe elke dag iets waar niemand om vroeg: een glas water naast het bed, een glimlach bij de deur.",
        content_en:
          "The Prophet ﷺ said: «لاَ تَحْقِرَنَّ مِنَ الْمَعْرُوفِ شَيْئًا وَلَوْ أَنْ تَلْقَى أَخَاكَ بِوَجْهٍ طَلْقٍ», interpretation of the meaning: «Don't think little of any good deed, not even of meeting your brother with a cheerful face.» (Moeslim) Give that face at home sooner than at work. Each day do something that nobody asked for: a glass of water by the bed, a smile at the door.",
      },
    ],
    title_nl: "Elke dag iets kleins",
    title_en: "Something small each day",
  },
  {
    title: "«غارت أمكم».",
    sections: [
      {
        content:
          "كسرت إحدى زوجات النبي صلى الله عليه وسلم صحفة أرسلتها أخرى، فجمع الطعام وقال: «غَارَتْ أُمُّكُمْ» (رواه البخاري)، وأعطى صاحبتها صحفة صحيحة. لم يُهن الغيرى ولم يُضع الحق. فإذا غار زوجك فسمِّ ما يشعر به، وطمئنه، وأصلح ما انكسر.",
        content_nl:
          "Een vrouw van de Profeet ﷺ brak de schaal die een andere vrouw van hem had gestuurd. Hij raapte het eten op en zei: «غَارَتْ أُمُّكُمْ», interpretatie van de betekenis: «Jullie moeder is jaloers.» (al-Boechaarie) Hij vernederde haar niet, en de eigenares kreeg een hele schaal terug. Is de ander jaloers, benoem het dan zacht, stel gerust, en maak goed wat stuk is.",
        content_en:
          "A wife of the Prophet ﷺ broke the dish that another wife of his had sent. He gathered up the food and said: «غَارَتْ أُمُّكُمْ», interpretation of the meaning: «Your mother is jealous.» (al-Boechaarie) He didn't humiliate her, and the owner was given a whole dish. If the other is jealous, name it gently, reassure them, and make good what is broken.",
      },
    ],
    title_nl: "Een gebroken schaal",
    title_en: "A broken dish",
  },
  {
    title: "لا تفتش هاتفه.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلَا تَجَسَّسُواْ﴾ [سورة الحجرات: ١٢]. من فتش وجد دائمًا ما يفسره على هواه. إن كان في نفسك شك فقل ما رأيته بعينك: «صرت تخرج من الغرفة حين يرن هاتفك، وهذا يقلقني».",
        content_nl:
          "Bespioneer elkaar niet, zegt de Qur'aan (al-Hoedjoeraat: 12). Wie zoekt, vindt altijd iets wat verdacht lijkt. Zit je iets dwars, zeg dan wat je zelf hebt gezien: “Je loopt de laatste tijd weg als je telefoon gaat, en daar word ik onrustig van.”",
        content_en:
          "Don't spy on each other, says the Qur'aan (al-Hoedjoeraat: 12). Whoever searches always finds something that looks suspicious. If something bothers you, say what you saw yourself: “Lately you walk off when your phone rings, and that makes me uneasy.”",
      },
    ],
    title_nl: "Niet in elkaars telefoon kijken",
    title_en: "Don't search their phone",
  },
  {
    title: "اعرف رضاه من غضبه.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم لعائشة رضي الله عنها: «إِنِّي لأَعْلَمُ إِذَا كُنْتِ عَنِّي رَاضِيَةً، وَإِذَا كُنْتِ عَلَىَّ غَضْبَى» (رواه البخاري)، وكان يعرف ذلك من كلمة في قسمها. فما علامة الحزن عند زوجك؟ الصمت؟ كثرة الترتيب؟ اسأله عنها وهو فرح، ولا تنتظر أن ينفجر.",
        content_nl:
          "De Profeet ﷺ zei tegen 3Aa'ishah: «إِنِّي لأَعْلَمُ إِذَا كُنْتِ عَنِّي رَاضِيَةً، وَإِذَا كُنْتِ عَلَىَّ غَضْبَى», interpretatie van de betekenis: «Ik weet wanneer je blij met me bent en wanneer je boos op me bent.» (al-Boechaarie) Hij hoorde het aan één woord als zij iets zwoer. Waaraan merk jij dat de ander verdrietig is? Wordt hij stil, gaat zij opruimen? Vraag ernaar op een vrolijk moment.",
        content_en:
          "The Prophet ﷺ said to 3Aa'ishah: «إِنِّي لأَعْلَمُ إِذَا كُنْتِ عَنِّي رَاضِيَةً، وَإِذَا كُنْتِ عَلَىَّ غَضْبَى», interpretation of the meaning: «I know when you are pleased with me and when you are angry with me.» (al-Boechaarie) He could tell by one word when she swore an oath. How can you tell that the other is sad? Does he go quiet, does she start tidying? Ask about it at a cheerful moment.",
      },
    ],
    title_nl: "Leer elkaars stemming kennen",
    title_en: "Learn each other's moods",
  },
  {
    title: "حين تختلف الرغبة.",
    sections: [
      {
        content:
          "اختلاف الرغبة بين الزوجين كثير، ولا يعني أن أحدهما لا يحب. تكلما فيه خارج غرفة النوم، بلا عدّ ولا محاسبة. ليقل كل منكما ما يقربه وما يبعده، كالتعب أو كلمة جارحة في النهار. والعناق ليس وعدًا بشيء بعده.",
        content_nl:
          "Bij veel paren heeft de een vaker zin dan de ander. Dat zegt niets over liefde. Praat erover buiten de slaapkamer, en houd geen score bij. Vertel wat je dichterbij brengt en wat je op afstand houdt, zoals moeheid of een hard woord overdag. Een omhelzing hoeft nergens toe te leiden.",
        content_en:
          "In many couples one feels like it more often than the other. That says nothing about love. Talk about it outside the bedroom, and don't keep count. Tell what brings you closer and what keeps you away, such as tiredness or a harsh word during the day. A hug needn't lead to anything.",
      },
    ],
    title_nl: "Als de een meer zin heeft",
    title_en: "When one wants more",
  },
  {
    title: "الألم في العلاقة له طبيب.",
    sections: [
      {
        content:
          "الألم، أو الضعف، أو الخوف من القرب أمور يعرفها الأطباء ويعالجون كثيرًا منها. قال النبي صلى الله عليه وسلم: «مَا أَنْزَلَ اللَّهُ دَاءً إِلاَّ أَنْزَلَ لَهُ شِفَاءً» (رواه البخاري). لا تكملا مع الألم، ولا تشتريا دواء من الإنترنت. اطلبا موعدًا، وليذهب من شاء مع صاحبه.",
        content_nl:
          "Pijn, een erectie die uitblijft, angst om aangeraakt te worden: artsen kennen het, en vaak is er iets aan te doen. De Profeet ﷺ zei: «مَا أَنْزَلَ اللَّهُ دَاءً إِلاَّ أَنْزَلَ لَهُ شِفَاءً», interpretatie van de betekenis: «Allaah heeft geen ziekte neergezonden zonder ook een genezing neer te zenden.» (al-Boechaarie) Ga niet door als het pijn doet, en koop geen pillen op internet. Maak een afspraak, en ga samen als je dat prettig vindt.",
        content_en:
          "Pain, an erection that fails, fear of being touched: doctors know of it, and often something can be done. The Prophet ﷺ said: «مَا أَنْزَلَ اللَّهُ دَاءً إِلاَّ أَنْزَلَ لَهُ شِفَاءً», interpretation of the meaning: «Allaah has sent down no illness without sending down a cure for it.» (al-Boechaarie) Don't go on when it hurts, and buy no pills on the internet. Make an appointment, and go together if you like.",
      },
    ],
    title_nl: "Pijn of schaamte in bed",
    title_en: "Pain or shame in bed",
  },
  {
    title: "رسالة لا تريد أن يراها زوجك.",
    sections: [
      {
        content:
          "يبدأ الأمر بشكوى لزميل أو زميلة، ثم يصير هو أول من تخبره بيومك. إن كنت تمسح الرسائل فقد عرفت الجواب. أوقف الحديث الخاص اليوم بجملة قصيرة، وأعط زوجك الخبر الذي كنت ستعطيه لغيره.",
        content_nl:
          "Het begint met klagen tegen een collega, en dan is die de eerste aan wie je je dag vertelt. Wis je de berichten, dan weet je het antwoord al. Stop vandaag met één korte zin. En vertel thuis wat je anders dáár had verteld.",
        content_en:
          "It begins with complaining to a colleague, and then they are the first to hear about your day. If you delete the messages, you know the answer already. Stop today, with one short sentence. And tell at home what you would have told there.",
      },
    ],
    title_nl: "Een chat die je verbergt",
    title_en: "A chat that you hide",
  },
  {
    title: "من ابتلي بالمقاطع المحرمة.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿قُل لِّلۡمُؤۡمِنِينَ يَغُضُّواْ مِنۡ أَبۡصَٰرِهِمۡ﴾ [سورة النور: ٣٠]. من أراد أن يتوقف فليبدأ بالليل: الهاتف خارج الغرفة، وحاجب على الأجهزة، وصديق يسأله كل أسبوع. ومن اكتشف ذلك في زوجه فالذنب ليس ذنبه ولا نقصًا في جماله. وللعادة القوية علاج عند المختصين.",
        content_nl:
          "De Qur'aan draagt gelovigen op om hun blik neer te slaan (an-Noer: 30). Wil je stoppen, begin dan met de nacht: de telefoon buiten de kamer, een filter erop, en een vriend die er elke week naar vraagt. Ontdek je het bij de ander, dan ligt dat niet aan jou of aan hoe je eruitziet. Lukt stoppen niet, dan kan een therapeut helpen.",
        content_en:
          "The Qur'aan tells believers to lower their gaze (an-Noer: 30). If you want to stop, begin with the night: the phone outside the room, a filter on it, and a friend who asks about it every week. If you find out about the other, it isn't because of you or how you look. If stopping fails, a therapist can help.",
      },
    ],
    title_nl: "Als iemand porno kijkt",
    title_en: "When somebody watches porn",
  },
  {
    title: "بعد الخيانة لا تقرر في أول ليلة.",
    sections: [
      {
        content:
          "الصدمة تطلب قرارًا الآن، والقرار يحتاج إلى قلب أهدأ. في الأيام الأولى ثلاثة أمور فقط: شخص أمين يبقى معك، ونوم وطعام، وفحص عند الطبيب من الأمراض المعدية. ثم تختار: إصلاح له شروط واضحة، أو فراق كريم. وكلاهما لا يلزمك اليوم.",
        content_nl:
          "Je wilt nu meteen iets beslissen, maar dat kan een hart in schok niet goed. Doe de eerste dagen maar drie dingen: zoek iemand die bij je blijft, slaap en eet, en laat je door een arts onderzoeken op soa's. Daarna kies je: herstellen met duidelijke voorwaarden, of waardig uit elkaar. Vandaag hoeft het nog niet.",
        content_en:
          "You want to decide something right now, but a heart in shock can't do that well. In the first days do just three things: find somebody who stays with you, sleep and eat, and have a doctor test you for infections. After that you choose: mending it on clear conditions, or parting with dignity. It needn't be today.",
      },
    ],
    title_nl: "Bedrogen",
    title_en: "Betrayed",
  },
  {
    title: "«لم أعد أشعر بشيء».",
    sections: [
      {
        content:
          "الشعور يتبع العمل كثيرًا. عد أربعة أسابيع إلى ما كنتما تفعلانه أول الزواج: رسالة في النهار، ومشي في المساء، وسؤال عن الحلم الذي لم يتحقق. وإن كان كل شيء في حياتك بلا طعم، لا الزواج وحده، فاسأل الطبيب عن الاكتئاب.",
        content_nl:
          "Gevoel komt vaak achter doen aan. Doe vier weken lang weer wat jullie in het begin deden: overdag een berichtje, 's avonds een wandeling, een vraag naar wat de ander nog droomt. Smaakt niet alleen je huwelijk maar alles naar niets? Vraag je arts dan of het een depressie kan zijn.",
        content_en:
          "Feeling often follows doing. For four weeks, do again what you did at the start: a message by day, a walk in the evening, a question about what the other still dreams of. Has not only your marriage but everything lost its taste? Then ask your doctor whether it may be depression.",
      },
    ],
    title_nl: "“Ik voel niets meer”",
    title_en: "“I don't feel anything any more”",
  },
  {
    title: "يتزين لها كما تتزين له.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلَهُنَّ مِثۡلُ ٱلَّذِي عَلَيۡهِنَّ بِٱلۡمَعۡرُوفِ﴾ [سورة البقرة: ٢٢٨]. يلبس بعضنا أحسن ثيابه للناس، ولا يرى أهله إلا ثوب النوم. أسنان نظيفة ورائحة طيبة وثوب غير ممزق تكفي. ولا يُعلَّق على وزن أحد ولا على أثر ولادة.",
        content_nl:
          "Vrouwen hebben rechten, zoals zij ook plichten hebben, naar wat redelijk is (al-Baqarah: 228). Toch trekken we onze mooiste kleren aan voor anderen, en ziet wie thuis is alleen de pyjama. Schone tanden, een frisse geur en een hele trui zijn genoeg. En over iemands gewicht of littekens van een bevalling zeg je niets.",
        content_en:
          "Women have rights, just as they have duties, within reason (al-Baqarah: 228). Yet we put on our best clothes for others, and those at home see only the pyjamas. Clean teeth, a fresh smell and a jumper without holes are enough. And never comment on anybody's weight or the scars of a birth.",
      },
    ],
    title_nl: "Je ook thuis verzorgen",
    title_en: "Looking cared for at home, too",
  },
  {
    title: "العدل لمن له زوجتان.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «مَنْ كَانَتْ لَهُ امْرَأَتَانِ فَمَالَ إِلَى إِحْدَاهُمَا جَاءَ يَوْمَ الْقِيَامَةِ وَشِقُّهُ مَائِلٌ» (رواه أبو داود). الميل في القلب لا يُملك، أما الليالي والنفقة والوقت فتُكتب في جدول تراه الاثنتان. ومن خاف ألا يعدل فقد قال الله له: ﴿فَإِنۡ خِفۡتُمۡ أَلَّا تَعۡدِلُواْ فَوَٰحِدَةً﴾ [سورة النساء: ٣]. واسأل كذلك عن قانون البلد الذي تعيش فيه.",
        content_nl:
          "De Profeet ﷺ zei: «مَنْ كَانَتْ لَهُ امْرَأَتَانِ فَمَالَ إِلَى إِحْدَاهُمَا جَاءَ يَوْمَ الْقِيَامَةِ وَشِقُّهُ مَائِلٌ», interpretatie van de betekenis: «Wie twee vrouwen heeft en één van hen voortrekt, komt op de Dag der Opstanding met een lichaam dat naar één kant hangt.» (Aboe Daawoed) Je hart heb je niet in de hand, de nachten, het geld en je tijd wel. Zet ze in een rooster dat allebei zien. Wie vreest niet eerlijk te zijn, houdt het bij één (an-Nisaa': 3). Vraag ook wat de wet van je land zegt.",
        content_en:
          "The Prophet ﷺ said: «مَنْ كَانَتْ لَهُ امْرَأَتَانِ فَمَالَ إِلَى إِحْدَاهُمَا جَاءَ يَوْمَ الْقِيَامَةِ وَشِقُّهُ مَائِلٌ», interpretation of the meaning: «Whoever has two wives and favours one of them comes on the Day of Resurrection with a body that leans to one side.» (Aboe Daawoed) You can't control your heart, but you can control nights, money and time. Put them in a schedule that both can see. Whoever fears not being fair keeps to one (an-Nisaa': 3). Ask, too, what the law of your country says.",
      },
    ],
    title_nl: "Eerlijk tegenover twee vrouwen",
    title_en: "Fair to two wives",
  },
];

/**
 * Twelve chapters on children, loss, illness and addiction, ending with the second use of
 * SAY_WHAT_YOU_NEED. In the chapter on waiting for a child the Arabic quotes only part of the
 * passage between ornate brackets and retells the rest in plain words, which is why the reference
 * covers two verses, 49-50, and why the closing bracket must stay where the quotation stops. The
 * chapter on sadness after a birth holds a limit that has to agree in all languages: longer than
 * two weeks counts as a treatable illness, and thoughts of harming herself or the baby mean
 * calling for help at once.
 */
const HARD_TIMES: BookChapter[] = [
  {
    title: "نختلف في التربية وراء الباب.",
    sections: [
      {
        content:
          "قالت الأم «لا شاشة الليلة» وقال الأب «دعيه». تعلم الولد في هذه اللحظة من يسأل. ليبقَ قول الأول الليلة ما لم يكن فيه أذى، ثم اتفقا بعد نومه على قاعدة واحدة للأسبوع.",
        content_nl:
          "Mama zegt “vanavond geen scherm”, en papa zegt “laat hem toch”. Nu weet je kind aan wie hij het moet vragen. Laat vanavond gelden wat als eerste gezegd is, zolang het niemand kwaad doet. Spreek als hij slaapt één regel af voor de hele week.",
        content_en:
          "Mum says “no screen tonight”, and dad says “oh, let him”. Now your child knows whom to ask. Tonight, let what was said first stand, as long as it harms nobody. When he is asleep, agree on one rule for the whole week.",
      },
    ],
    title_nl: "Oneens over de opvoeding",
    title_en: "Disagreeing about the children",
  },
  {
    title: "الأشهر الأولى بعد الولادة.",
    sections: [
      {
        content:
          "لا تحكما على زواجكما في هذه الأشهر، فأنتما لا تنامان. قسّما الليل نصفين حتى ينام كل منكما أربع ساعات متصلة إن أمكن، واقبلا طعام الجيران، واتركا الغبار. يكفي أن تسألا مرة كل يوم: «كيف أنت؟».",
        content_nl:
          "Oordeel niet over jullie huwelijk in de maanden waarin jullie nauwelijks slapen. Verdeel de nacht, zodat ieder als het kan vier uur achter elkaar slaapt. Neem het eten van de buren aan en laat het stof liggen. Vraag elkaar één keer per dag: “Hoe gaat het met jou?”",
        content_en:
          "Don't judge your marriage in the months in which you hardly sleep. Split the night, so that each of you gets four hours in a row if possible. Accept the neighbours' food and leave the dust. Once a day, ask each other: “How are you?”",
      },
    ],
    title_nl: "Met een baby in huis",
    title_en: "With a baby in the house",
  },
  {
    title: "حزن بعد الولادة لا يذهب.",
    sections: [
      {
        content:
          "البكاء في الأيام الأولى كثير الوقوع. فإن طال أكثر من أسبوعين، أو لم تعد الأم تفرح بشيء، فهذا مرض له علاج، وليس ضعف إيمان؛ وقد يصيب الأب أيضًا. كلّما الطبيب أو القابلة. وإن فكرت في إيذاء نفسها أو طفلها فاتصل بالطوارئ الآن، ولا تتركها وحدها.",
        content_nl:
          "Veel moeders huilen in de eerste dagen. Duurt het langer dan twee weken, of is zij nergens meer blij om, dan is het een ziekte die te behandelen is, en geen zwak geloof. Vaders kunnen het ook krijgen. Bel de arts of de verloskundige. Denkt zij eraan zichzelf of de baby iets aan te doen? Bel dan nu het alarmnummer en laat haar niet alleen.",
        content_en:
          "Many mothers cry in the first days. If it lasts longer than two weeks, or nothing gladdens her any more, it is an illness that can be treated, and not weak faith. Fathers can get it too. Ring the doctor or the midwife. Does she think of harming herself or the baby? Then ring the emergency number now, and don't leave her alone.",
      },
    ],
    title_nl: "Verdriet na de bevalling",
    title_en: "Sadness after the birth",
  },
  {
    title: "ننتظر ولدًا لم يأت.",
    sections: [
      {
        content:
          "الله ﴿يَهَبُ لِمَن يَشَآءُ إِنَٰثࣰا وَيَهَبُ لِمَن يَشَآءُ ٱلذُّكُورَ﴾، ويجعل من يشاء عقيمًا [سورة الشورى: ٤٩-٥٠]. فالأمر قدر، لا ذنب أحد. ليذهب الاثنان إلى الطبيب معًا، فالسبب قد يكون عند أي منهما. وليجب كل واحد أهله هو: «ادعوا لنا، ولا تسألونا».",
        content_nl:
          "Allaah geeft wie Hij wil dochters en wie Hij wil zonen, en Hij maakt wie Hij wil onvruchtbaar (ash-Shoeraa: 49-50). Het is dus niemands schuld. Ga samen naar de arts, want het kan aan ieder van jullie liggen. En zeg elk tegen je eigen familie: “Bid voor ons, maar vraag er niet naar.”",
        content_en:
          "Allaah gives daughters to whom He wills and sons to whom He wills, and He makes barren whom He wills (ash-Shoeraa: 49-50). So it is nobody's fault. See the doctor together, for the cause may lie with either of you. And each tell your own family: “Pray for us, but don't ask about it.”",
      },
    ],
    title_nl: "Wachten op een kind",
    title_en: "Waiting for a child",
  },
  {
    title: "حين نفقد جنينًا.",
    sections: [
      {
        content:
          "بكى النبي صلى الله عليه وسلم على ولده إبراهيم وقال: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا» (رواه البخاري). قد تبكي هي كل يوم، ويدفن هو حزنه في العمل، وكلاهما حزين. لا تقل لها «ستنجبين غيره»، وليقل كل منكما للآخر «حدثني»، واتركا للحزن وقته.",
        content_nl:
          "De Profeet ﷺ huilde toen zijn zoontje Ibraahiem stierf, en zei: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا», interpretatie van de betekenis: «Het oog huilt en het hart is bedroefd, en wij zeggen alleen waar onze Heer tevreden mee is.» (al-Boechaarie) Misschien huilt zij elke dag, en verstopt hij zich in zijn werk. Verdriet hebben ze allebei. Zeg niet “er komt wel een ander”. Zeg: “Vertel eens.”",
        content_en:
          "The Prophet ﷺ wept when his little son Ibraahiem died, and said: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا», interpretation of the meaning: «The eye weeps and the heart grieves, and we say only what pleases our Lord.» (al-Boechaarie) Perhaps she cries every day, and he hides in his work. Both of them grieve. Don't say “there will be another”. Say: “Tell me about it.”",
      },
    ],
    title_nl: "Een miskraam",
    title_en: "A miscarriage",
  },
  {
    title: "أولاد من زواج سابق.",
    sections: [
      {
        content:
          "لا تطلب من الطفل أن يحبك، ولا أن يناديك أبًا. كن أولًا شخصًا لطيفًا يفي بوعده. والقواعد الصعبة يقولها والده أو والدته في السنة الأولى. ولا يُذم أمامه الوالد الغائب، فنصفه منه.",
        content_nl:
          "Een kind hoeft niet van je te houden, en hoeft je geen papa of mama te noemen. Wees eerst iemand die aardig is en doet wat hij belooft. Laat de eigen ouder het eerste jaar de moeilijke regels stellen. En praat nooit lelijk over de ouder die er niet is, want het kind is een deel van die ouder.",
        content_en:
          "A child doesn't have to love you, nor to call you mum or dad. First be somebody who is kind and does what they promise. In the first year, let the child's own parent set the difficult rules. And never speak ill of the parent who isn't there, for the child is a part of that parent.",
      },
    ],
    title_nl: "Kinderen uit een eerder huwelijk",
    title_en: "Children from an earlier marriage",
  },
  {
    title: "ولد يحتاج إلى رعاية خاصة.",
    sections: [
      {
        content:
          "يصير أحدكما ممرضًا والآخر سائقًا، ولا يبقى زوجان. اطلبا من الطبيب أو البلدية رعاية بديلة ولو ثلاث ساعات في الشهر، واخرجا فيها معًا ولا تتكلما عن المواعيد. ولا يُسأل أبدًا «من عائلة من جاء هذا؟».",
        content_nl:
          "De een wordt verpleger en de ander chauffeur, en er zijn geen man en vrouw meer over. Vraag de arts of de gemeente om iemand die het af en toe overneemt, al is het drie uur per maand. Ga dan samen weg en praat niet over afspraken. En vraag nooit van wiens kant het komt.",
        content_en:
          "One becomes a nurse and the other a driver, and no husband and wife are left. Ask the doctor or the council for somebody who takes over now and then, be it three hours a month. Then go out together, and don't talk about appointments. And never ask whose side it comes from.",
      },
    ],
    title_nl: "Een kind dat veel zorg vraagt",
    title_en: "A child who needs much care",
  },
  {
    title: "رأونا نختلف، فليرونا نتصالح.",
    sections: [
      {
        content:
          "لا يضر الأولاد أن يسمعوا خلافًا هادئًا، بل يضرهم أن يبقى معلقًا. إن رفعتما صوتكما أمامهم فقولا أمامهم أيضًا: «أخطأنا في الصراخ، واعتذر كل منا، وليس لكم ذنب في هذا». فهكذا يتعلمون الصلح.",
        content_nl:
          "Een rustig meningsverschil is niet erg voor kinderen. Het blijft hangen als ze het einde niet zien. Hebben jullie geschreeuwd waar zij bij waren? Zeg dan ook waar zij bij zijn: “Dat schreeuwen was fout, we hebben sorry gezegd, en het lag niet aan jullie.” Zo leren ze het goedmaken.",
        content_en:
          "A calm disagreement does children no harm. It only lingers when they never see how it ends. Did you shout while they were there? Then also say while they are there: “That shouting was wrong, we said sorry, and it wasn't because of you.” So they learn how to make up.",
      },
    ],
    title_nl: "Laat ze ook zien dat het goedkomt",
    title_en: "Let them see you make up, too",
  },
  {
    title: "«قل لأبيك».",
    sections: [
      {
        content:
          "الولد الذي يحمل الرسائل بين والديه يخاف أن يغضب أحدهما من حامل الرسالة. قل كلامك بنفسك، أو اكتبه على ورقة في المطبخ. ولا تسأله أبدًا ماذا فعل الآخر أو مع من تكلم.",
        content_nl:
          "Een kind dat boodschappen overbrengt, is bang dat iemand boos wordt op de bode. Zeg het zelf, of leg een briefje in de keuken. En vraag je kind nooit wat de ander deed of met wie hij belde.",
        content_en:
          "A child who carries messages is afraid that somebody will be angry with the messenger. Say it yourself, or leave a note in the kitchen. And never ask your child what the other did, or whom they rang.",
      },
    ],
    title_nl: "“Zeg maar tegen papa…”",
    title_en: "“Tell your father…”",
  },
  {
    title: "حين يمرض أحدكما طويلًا.",
    sections: [
      {
        content:
          "المريض يحزن لأنه صار يأخذ ولا يعطي، والسليم يتعب ويستحي أن يقول. أعط المريض شيئًا يقدر عليه: قصة للأولاد، أو مكالمة للبنك. وليكن للسليم ساعة له وحده كل أسبوع بلا اعتذار، فمن لا يرتاح لا يستطيع أن يرعى.",
        content_nl:
          "Wie ziek is, vindt het erg om alleen nog te krijgen. Wie zorgt, wordt moe en durft het niet te zeggen. Geef de zieke iets wat wél lukt: een verhaal voor de kinderen, een telefoontje naar de bank. En geef wie zorgt elke week een eigen uur, zonder schuldgevoel.",
        content_en:
          "The one who is ill finds it hard only to receive. The one who cares for them gets tired and doesn't dare to say so. Give the one who is ill something that they can do: a story for the children, a call to the bank. And give the one who cares an hour of their own each week, without guilt.",
      },
    ],
    title_nl: "Als een van jullie lang ziek is",
    title_en: "When one of you is ill for a long time",
  },
  {
    title: "الخمر والمخدرات والقمار.",
    sections: [
      {
        content:
          "لا تستطيع أن تعالج إدمان زوجك بحبك ولا بمراقبتك. افصل مالك وما يلزم الأولاد في حساب لا يصل إليه، ولا تكذب من أجله على مديره، واتصل بعيادة الإدمان ولو رفض هو أن يأتي. وإن كان عنيفًا حين يشرب فالسلامة قبل كل شيء.",
        content_nl:
          "Met liefde of controle genees je niemand van een verslaving. Zet jouw geld en dat voor de kinderen op een rekening waar de ander niet bij kan. Lieg niet voor hem tegen zijn baas. Bel de verslavingszorg, ook als hij niet mee wil. En wordt hij gewelddadig als hij gebruikt, dan gaat jullie veiligheid voor alles.",
        content_en:
          "You cure nobody of an addiction by love or by watching them. Put your money and the children's in an account that the other can't reach. Don't lie for him to his boss. Ring an addiction clinic, even if he won't come along. And if he gets violent when he uses, your safety comes before everything.",
      },
    ],
    title_nl: "Drank, drugs en gokken",
    title_en: "Drink, drugs and gambling",
  },
  {
    title: "٣) وعلى الأخوات اللاتي فاتَهُنَّ واجبُ الأسبوعَين الماضيَين أن يَبدأنَ بما يأتي.",
    sections: [
      SAY_WHAT_YOU_NEED,
      {
        content:
          "إن لم تعرفي ماذا تحتاجين فابدئي بالراحة: ساعتان في الأسبوع تخرجين فيهما وحدك، والأولاد مع أبيهم. لا تتركي له قائمة، فسيتعلم كما تعلمتِ.",
        content_nl:
          "Weet je niet wat je nodig hebt, begin dan met rust: twee uur per week alleen de deur uit, terwijl de kinderen bij hun vader zijn. Laat geen lijstje achter. Hij leert het zoals jij het leerde.",
        content_en:
          "If you don't know what you need, begin with rest: two hours a week out on your own, while the children are with their father. Leave no list. He will learn it as you learned it.",
      },
    ],
    title_nl: "Huiswerk: vraag om rust",
    title_en: "Homework: ask for rest",
  },
];

/**
 * Eleven chapters on advice, mediation, time apart and divorce. They lean on what comes before
 * them: the eighth places WRITE_A_PAGE again, and its second section tells the reader to lay the
 * new page beside the first one, which was written in the second chapter of the book. The last
 * chapter begins its advice with “after all that you have read”, so this array belongs at the end,
 * and that chapter at the end of the array. The chapter on the two mediators hears each side alone
 * before all four sit down, and puts safety first where there is violence.
 */
const FINDING_HELP: BookChapter[] = [
  {
    title: "من نستشير؟",
    sections: [
      {
        content:
          "ثلاث صفات تكفي: يكتم ما يسمع، ولا يربح من خصومتكما، ويقول لكل منكما ما لا يحب أن يسمعه. ومن أجاب قبل أن يسمع الطرف الآخر فليس هو. والصديق الذي يوافقك دائمًا مريح، لكنه لا ينصح.",
        content_nl:
          "Let op drie dingen: hij houdt het voor zich, hij wint niets bij jullie ruzie, en hij durft jullie allebei iets te zeggen wat je niet wilt horen. Wie een oordeel heeft voordat hij de ander hoorde, is het niet. Een vriend die je altijd gelijk geeft is prettig, maar raad krijg je er niet van.",
        content_en:
          "Look for three things: they keep it to themselves, they gain nothing from your quarrel, and they dare to tell each of you what you don't want to hear. Whoever judges before hearing the other isn't the one. A friend who always agrees with you is pleasant, but gives no advice.",
      },
    ],
    title_nl: "Wie vragen we om raad?",
    title_en: "Whom do we ask for advice?",
  },
  {
    title: "حكم من أهله وحكم من أهلها.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَإِنۡ خِفۡتُمۡ شِقَاقَ بَيۡنِهِمَا فَٱبۡعَثُواْ حَكَمࣰا مِّنۡ أَهۡلِهِۦ وَحَكَمࣰا مِّنۡ أَهۡلِهَآ إِن يُرِيدَآ إِصۡلَٰحࣰا يُوَفِّقِ ٱللَّهُ بَيۡنَهُمَآ﴾ [سورة النساء: ٣٥]. اختارا شخصين هادئين، لا الأقرب ولا الأعلى صوتًا. يسمعان كل واحد وحده أولًا، ثم يجلس الأربعة. وشرط النجاح في الآية نية الإصلاح، لا إثبات من المخطئ. وإن كان في البيت عنف فالسلامة قبل الوساطة.",
        content_nl:
          "Dreigt er een breuk, stuur dan iemand uit zijn familie en iemand uit de hare. Willen zij verzoening, dan brengt Allaah hen tot elkaar (an-Nisaa': 35). Kies twee rustige mensen, en niet de luidste. Zij luisteren eerst naar ieder apart, en daarna zitten jullie met z'n vieren. Het doel is dat het goedkomt, en niet wie er schuld heeft. Is er geweld, dan komt veiligheid eerst.",
        content_en:
          "If a break threatens, send somebody from his family and somebody from hers. If they want reconciliation, Allaah brings the two together (an-Nisaa': 35). Choose two calm people, and not the loudest. They first listen to each alone, and then the four of you sit down. The aim is to make it right, and not to find who is to blame. If there is violence, safety comes first.",
      },
    ],
    title_nl: "Twee bemiddelaars",
    title_en: "Two mediators",
  },
  {
    title: "ماذا ينقل المصلح بينكما؟",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «لَيْسَ الْكَذَّابُ الَّذِي يُصْلِحُ بَيْنَ النَّاسِ، فَيَنْمِي خَيْرًا، أَوْ يَقُولُ خَيْرًا» (رواه البخاري). إن طُلب منك أن تصلح بين زوجين فاحمل الكلمة الطيبة التي قالها كل منهما في غياب الآخر، واترك الجارحة. وإن سمعت عن ضرب أو تهديد فلا تصلح، بل ساعد على الأمان أولًا.",
        content_nl:
          "De Profeet ﷺ zei: «لَيْسَ الْكَذَّابُ الَّذِي يُصْلِحُ بَيْنَ النَّاسِ، فَيَنْمِي خَيْرًا، أَوْ يَقُولُ خَيْرًا», interpretatie van de betekenis: «Een leugenaar is niet wie vrede sticht tussen mensen, en daarbij iets goeds overbrengt of zegt.» (al-Boechaarie) Vraagt een paar jou om te helpen, breng dan het goede over dat zij over elkaar zeiden, en laat de harde woorden liggen. Hoor je over slaan of dreigen, bemiddel dan niet. Help eerst met een veilige plek.",
        content_en:
          "The Prophet ﷺ said: «لَيْسَ الْكَذَّابُ الَّذِي يُصْلِحُ بَيْنَ النَّاسِ، فَيَنْمِي خَيْرًا، أَوْ يَقُولُ خَيْرًا», interpretation of the meaning: «A liar isn't the one who makes peace between people, and in doing so passes on or says something good.» (al-Boechaarie) If a couple asks you to help, carry over the good that they said about each other, and leave the harsh words. If you hear of hitting or threats, don't mediate. First help with a safe place.",
      },
    ],
    title_nl: "Als jij tussen twee mensen staat",
    title_en: "When you stand between two people",
  },
  {
    title: "الجلسة الأولى عند المرشد.",
    sections: [
      {
        content:
          "اكتبا قبلها كل على حدة: ما الذي نريد أن يتغير بعد ثلاثة أشهر؟ وما الذي جربناه؟ وقولا له ما يهمكما من دينكما. إن لم ترتاحا إليه بعد ثلاث جلسات فابحثا عن غيره، ولا تتركا العلاج كله.",
        content_nl:
          "Schrijf vooraf elk voor jezelf op wat er over drie maanden anders moet zijn, en wat jullie al probeerden. Vertel ook wat jullie geloof voor jullie betekent. Voelt het na drie keer nog niet goed? Zoek dan een andere therapeut, en geef het niet op.",
        content_en:
          "Beforehand, each write down what should be different in three months, and what you have tried already. Tell them, too, what your religion means to you. Does it still not feel right after three times? Then look for another counsellor, and don't give it up.",
      },
    ],
    title_nl: "De eerste keer bij de therapeut",
    title_en: "The first time with a counsellor",
  },
  {
    title: "اتفاق لشهر واحد.",
    sections: [
      {
        content:
          "الوعد بأن «يتغير كل شيء» لا يُقاس. اكتبا سطرين: «أغلق الهاتف من السابعة إلى التاسعة، وأنت لا تنتقد أمي أمام الأولاد». وقّعا، وعلقاها داخل خزانة، وانظرا فيها بعد ثلاثين يومًا.",
        content_nl:
          "“Alles wordt anders” kun je niet meten. Schrijf twee regels op: “Ik leg mijn telefoon van zeven tot negen weg. Jij zegt niets lelijks over mijn moeder waar de kinderen bij zijn.” Hang het aan de binnenkant van een kast, en kijk er over dertig dagen naar.",
        content_en:
          "“Everything will change” can't be measured. Write two lines: “I put my phone away from seven to nine. You say nothing ugly about my mother in front of the children.” Hang it on the inside of a cupboard, and look at it in thirty days.",
      },
    ],
    title_nl: "Een afspraak voor één maand",
    title_en: "An agreement for one month",
  },
  {
    title: "رجعنا إلى الخصومة القديمة.",
    sections: [
      {
        content:
          "مر شهر طيب ثم صرختما من جديد. قال النبي صلى الله عليه وسلم: «كُلُّ بَنِي آدَمَ خَطَّاءٌ وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ» (رواه ابن ماجه). لم ترجعا إلى الصفر: كم يومًا مر بين الخصومتين؟ وكم بقيتما غاضبين؟ إن قصر الغضب فهذا تقدم. أما الرجوع إلى الضرب فليس زلة كهذه، ويلزم معه طلب الحماية.",
        content_nl:
          "Een maand ging het goed, en nu schreeuwden jullie weer. De Profeet ﷺ zei: «كُلُّ بَنِي آدَمَ خَطَّاءٌ وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ», interpretatie van de betekenis: «Ieder mens maakt fouten, en de besten van hen zijn zij die berouw hebben.» (Ibn Maadjah) Je bent niet terug bij af. Hoeveel dagen zaten ertussen, en hoelang bleven jullie boos? Korter boos is vooruitgang. Begint het slaan opnieuw, dan is dat geen terugval om samen op te lossen: zoek bescherming.",
        content_en:
          "It went well for a month, and now you have shouted again. The Prophet ﷺ said: «كُلُّ بَنِي آدَمَ خَطَّاءٌ وَخَيْرُ الْخَطَّائِينَ التَّوَّابُونَ», interpretation of the meaning: «Every human being makes mistakes, and the best of them are those who repent.» (Ibn Maadjah) You aren't back at the start. How many days lay between, and how long did you stay angry? Getting over it sooner is progress. If the hitting starts again, that is no relapse to solve together: seek protection.",
      },
    ],
    title_nl: "Een terugval",
    title_en: "A relapse",
  },
  {
    title: "هل هي عين أو سحر؟",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «الْعَيْنُ حَقٌّ» (رواه مسلم). فاقرآ أذكار الصباح والمساء والمعوذات، ولا تجعلا العين تفسيرًا لكل خلاف، فلا يصلح أحدكما تأخره ولا صراخه. ولا تعطيا مالًا لمن يزعم معرفة الغيب، ولا تتركا دواء وصفه الطبيب.",
        content_nl:
          "De Profeet ﷺ zei: «الْعَيْنُ حَقٌّ», interpretatie van de betekenis: «Het boze oog bestaat echt.» (Moeslim) Zeg dus de adhkar van de ochtend en de avond. Maar geef het oog niet de schuld van elke ruzie, want dan verandert er niets aan het schreeuwen of het te laat komen. Geef geen geld aan wie zegt het verborgene te kennen, en stop niet met medicijnen van de arts.",
        content_en:
          "The Prophet ﷺ said: «الْعَيْنُ حَقٌّ», interpretation of the meaning: «The evil eye is real.» (Moeslim) So say the adhkar of the morning and the evening. But don't blame the eye for every quarrel, for then the shouting or the coming late never changes. Give no money to those who claim to know the unseen, and don't stop medicines from the doctor.",
      },
    ],
    title_nl: "Is het het boze oog?",
    title_en: "Is it the evil eye?",
  },
  {
    title: "١) رَتِّبْ ما كَتَبتَهُ في الأسابيع الماضية، وأَعِدْ قراءتَهُ قبل الدرس القادمِ.",
    sections: [
      WRITE_A_PAGE,
      {
        content:
          "ثم ضع هذه الصفحة بجانب صفحتك الأولى. ضع خطًّا تحت كل شيء نفع ولو قليلًا، وانقل هذه السطور وحدها إلى ورقة جديدة: هذا علاج بيتك أنت، وهو أنفع لك من أي كتاب.",
        content_nl:
          "Leg deze bladzijde naast je eerste. Zet een streep onder alles wat hielp, ook een beetje, en schrijf alleen die regels over op een nieuw blad. Dat is wat in jullie huis werkt, en daar heb je meer aan dan aan een boek.",
        content_en:
          "Put this page next to your first one. Underline everything that helped, even a little, and copy only those lines onto a new sheet. That is what works in your home, and it serves you better than any book.",
      },
    ],
    title_nl: "Huiswerk: nog een bladzijde",
    title_en: "Homework: one more page",
  },
  {
    title: "أسابيع نفكر فيها من بعيد.",
    sections: [
      {
        content:
          "قد تنفع مسافة قصيرة حين يعود كل حديث إلى الصراخ. اكتبا قبلها: كم أسبوعًا، ومن يدفع ماذا، ومتى يرى الأولاد كلًّا منكما، وفي أي يوم تتكلمان. واسألا عالمًا عن حكم حالكما، فالبعد بلا كلام ولا موعد يترك أحدكما معلقًا.",
        content_nl:
          "Eindigt elk gesprek in geschreeuw, dan kan een korte tijd apart goeddoen. Schrijf vooraf op: hoeveel weken, wie wat betaalt, wanneer de kinderen wie zien, en op welke dag jullie praten. Vraag een geleerde wat in jullie geval geldt. Zonder afspraken blijft een van jullie in onzekerheid hangen.",
        content_en:
          "If every talk ends in shouting, a short time apart may do good. Beforehand, write down: how many weeks, who pays what, when the children see whom, and on which day you talk. Ask a scholar what holds in your case. Without agreements one of you is left hanging.",
      },
    ],
    title_nl: "Een tijdje apart",
    title_en: "Some time apart",
  },
  {
    title: "إمساك بمعروف أو تسريح بإحسان.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿فَإِمۡسَاكُۢ بِمَعۡرُوفٍ أَوۡ تَسۡرِيحُۢ بِإِحۡسَٰنࣲ﴾ [سورة البقرة: ٢٢٩]. فالفراق ليس فشلًا في الدين إذا صار البقاء ظلمًا. للرجل الطلاق، وللمرأة أن تطلب الخلع أو ترفع أمرها إلى من يحكم فيه. اسألا عالمًا ومحاميًا قبل الخطوة الأولى، واحفظا للأولاد والديهم الاثنين ما دام ذلك آمنًا.",
        content_nl:
          "Blijf op een goede manier bij elkaar, of ga met goedheid uit elkaar (al-Baqarah: 229). Wordt blijven onrecht, dan is scheiden geen mislukt geloof. Een man kan de scheiding uitspreken, en een vrouw kan erom vragen of haar zaak laten beoordelen. Praat eerst met een geleerde en met een advocaat. En laat de kinderen allebei hun ouders houden, zolang dat veilig is.",
        content_en:
          "Stay together in a good way, or part with kindness (al-Baqarah: 229). If staying becomes injustice, divorce is no failure of faith. A man can pronounce it, and a woman can ask for it or have her case judged. First talk to a scholar and to a lawyer. And let the children keep both their parents, as long as that is safe.",
      },
    ],
    title_nl: "Als het echt niet gaat",
    title_en: "If it really doesn't work",
  },
  {
    title: "ركعتان معًا في آخر الليل.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «رَحِمَ اللَّهُ رَجُلاً قَامَ مِنَ اللَّيْلِ فَصَلَّى وَأَيْقَظَ امْرَأَتَهُ» (رواه أبو داود)، وقال مثل ذلك في المرأة توقظ زوجها. بعد كل ما قرأتما ابدآ بهذا: ليلة واحدة في الأسبوع، ركعتان، ودعاء يسمعه كل منكما من الآخر. ﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا﴾ [سورة الشرح: ٥].",
        content_nl:
          "De Profeet ﷺ zei: «رَحِمَ اللَّهُ رَجُلاً قَامَ مِنَ اللَّيْلِ فَصَلَّى وَأَيْقَظَ امْرَأَتَهُ», interpretatie van de betekenis: «Moge Allaah genadig zijn voor een man die 's nachts opstaat, bidt en zijn vrouw wakker maakt.» (Aboe Daawoed) Over een vrouw die haar man wekt, zei hij hetzelfde. Begin hiermee, na alles wat je las: één nacht per week twee rak3ah, en een smeekbede die je van elkaar hoort. Met de moeite komt verlichting (ash-Sharh: 5).",
        content_en:
          "The Prophet ﷺ said: «رَحِمَ اللَّهُ رَجُلاً قَامَ مِنَ اللَّيْلِ فَصَلَّى وَأَيْقَظَ امْرَأَتَهُ», interpretation of the meaning: «May Allaah have mercy on a man who gets up at night, prays and wakes his wife.» (Aboe Daawoed) Of a woman who wakes her husband he said the same. Begin with this, after all that you have read: one night a week two rak3ah, and a supplication that you hear from each other. With hardship comes ease (ash-Sharh: 5).",
      },
    ],
    title_nl: "Samen twee rak3ah",
    title_en: "Two rak3ah together",
  },
];

/**
 * The order of the spreads is the reading order. The arrays hold 12, 17, 11, 15, 11, 12, 10, 12,
 * 12 and 11 chapters, 123 together, so counted from zero TALKING starts at 12 and FINDING_HELP at
 * 112. WRITE_A_PAGE then turns up in chapters 1 and 119, and SAY_WHAT_YOU_NEED in 24 and 111. A
 * chapter inserted early moves the index of each one after it, which matters to anything that
 * stores positions. Spreading copies references and not chapters. The underscores in the two word
 * counts only group digits, and the counts are literals that don't follow edits to the text.
 */
const book: BookText = {
  chapters: [
    ...FIRST_LOOK,
    ...TALKING,
    ...ANGER,
    ...DANGER,
    ...MONEY,
    ...DAILY_LIFE,
    ...RELATIVES,
    ...CLOSENESS,
    ...HARD_TIMES,
    ...FINDING_HELP,
  ],
  words_nl: 88_528,
  words_en: 87_581,
};

/**
 * Only the assembled book leaves the module; the ten arrays and the two shared sections stay
 * private to it, so they can be split, merged or renamed as long as the spread order is kept. As a
 * default export it gets its name from whoever imports it. The module is evaluated once and its
 * importers receive the same object, which isn't frozen, so code that sorts or edits the chapters
 * in place would change them for the others too; a copy has to be made first.
 */
export default book;
