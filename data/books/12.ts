/*
 * Holds one course book on engagement as a single constant object, with its text in Arabic, Dutch
 * and English. Nothing is computed on request: when the module loads, two shared Arabic strings
 * are set first, the book literal then weaves them into titles and body text, and the finished
 * object leaves as the default export. Each chapter wraps a single section, which carries the body
 * in three languages, while the Arabic title sits on the chapter alone. The Dutch and English
 * titles stand on both levels with the same wording, so a retitled chapter needs the change in
 * both places.
 */
import type { BookText } from "./types";

/** The second task of the course, whose reviews come back from lesson to lesson. */
const ASK_YOUR_PARENTS = "٢. اجلس مع والديكَ نصفَ ساعة، واسألهما كيف تعارفا، وما الذي تمنَّيا لو سألا عنه.";
/**
 * Extends the short task instead of retyping it, so both begin with the same characters, numeral
 * included. The added part covers a parent who is away or has died (ask a relative you trust),
 * then asks for one sentence to bring to the next lesson, leaving out what the parents want kept
 * private. The short form must be declared first, since a const can't be read before its
 * declaration has run. Rewording it changes three chapter titles and the body of two other
 * chapters, but not the Dutch and English tasks, which are typed out separately. No line break
 * ends this string, so each use adds its own.
 */
const ASK_THEM_ALL = `${ASK_YOUR_PARENTS} ومن غاب عنه أحدُهما [لسفرٍ أو وفاة] فليسأل قريبًا يثقُ به. ثم اكتب جملةً واحدةً مما سمعت، واحملها معك إلى الدرس القادم، ولا تذكر فيها ما طلبا منك أن تكتمه.`;

/**
 * Paragraph breaks arise in three ways. Arrays joined with "\n" give one line per item; in the
 * first chapter the six numbered Arabic items also end in "\n", so "a\n" and "b" become "a\n\nb",
 * with a blank line between. The second chapter's Arabic gets that blank line from joining with
 * "\n\n". In backtick strings the source's own line breaks count, so continuation lines start at
 * the margin: indentation would end up in the text. Array order is chapter order, and Arabic
 * titles repeat, so they can't serve as keys. The two totals at the end are literals that don't
 * follow edits to the text.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: [
            "١. أولُ ما يُخطئُ فيه المخطوبان أن يتصرَّفا كأنهما زوجان. الخِطبةُ وعدٌ بالزواج وليست زواجًا [ولو لَبِسا خاتمَين، ولو علم الناس]، فلا يَحِلُّ بها ما يَحِلُّ بالعقد. ومن عرف هذا من أول يومٍ استراح من أسئلةٍ كثيرة.\n",
            "٢. أن يُخفيا كلامَهما عن الأهل. سألت أمٌّ ابنتَها: من تُكلِّمين؟ فقالت: زميلة. وبعد شهرين عَلِمَ الأبُ من الناس، فقال: «لا، لا أزوِّجُك رجلًا بدأ معنا بالسر». وربما كان الشابُّ صالحًا، لكنَّ البابَ أُغلِق.\n",
            "٣. أن يُظهِرَ كلٌّ منهما أحسنَ ما عنده فقط. يَضحكان في المطعم ساعتين، ولا يعرفُ أحدُهما كيف يكون صاحبُه إذا تعب أو خسر [أو إذا قيل له: لا]. فليَلتقيا في بيت الأهل أيضًا، وفي يومٍ عادي؛ فاليومُ العاديُّ يقولُ أكثرَ من عشر حفلات.\n",
            "٤. أن يَعِدا بما لا يَملِكان. من قال: سنسكنُ وحدَنا، وسأُكمِّلُ لكِ دراستَكِ، وهو لا يعرفُ كيف، فقد وضع حجرًا في طريقه. وقد عدَّ النبيُّ صلى الله عليه وسلم من علامات المنافق: «وَإِذَا وَعَدَ أَخْلَفَ» (رواه البخاري).\n",
            "٥. أن تطولَ المدّةُ بلا موعد. سنةٌ ثم سنة، والقلوبُ تتعلَّق، والناسُ يسألون، ولا أحدَ يعرفُ ماذا يَنتظران. فليُكتَب من البداية ما الذي يجبُ أن يتمَّ قبل العقد [السكن، أو الأوراق، أو الامتحان]. ومن لم يستطع أن يُحدِّدَ يومًا فليُحدِّد شهرًا، وليُخبِر به الأهل.\n",
            "٦. أن يَبقيا معًا خوفًا من كلام الناس. رأى أحدُهما ما لا يَقدِرُ أن يعيشَ معه، لكنَّ القاعةَ حُجِزَت. وإلغاءُ قاعةٍ أهونُ من بيتٍ يدخلُه صاحبُه وهو يعرفُ أنه أخطأ. ومن استشار عاقلًا يحبُّه وجد مخرجًا كريمًا.\n",
            "الجواب: ومن سأل هل يكفي شهران للتعارف، فليس في ذلك عددٌ محدَّد. المهمُّ ما عرفتماه فيهما: هل رأى كلٌّ منكما الآخرَ مع أهله، وهل تكلَّمتما في المال والسكن والأولاد، وهل سألتما عنه غيرَه [ممن عاشَرَه حقًّا].",
            "واجبُ الأسبوع",
          ].join("\n"),
          content_nl: [
            "Zes dingen die in de verlovingstijd misgaan",
            "Jullie doen alsof je al getrouwd bent. Een verloving (khitbah) is een belofte om te trouwen, en geen huwelijk [ook niet met ringen, en ook niet als iedereen het weet]. Wat pas na het huwelijkscontract mag, mag nu nog niet. Wie dat vanaf de eerste dag weet, is van een hoop vragen af.",
            "Jullie houden het geheim. “Met wie bel je?” vraagt een moeder. “Met een collega,” zegt haar dochter. Twee maanden later hoort haar vader het van een ander. “Nee,” zegt hij, “ik geef je niet aan iemand die met een geheim begint.” Misschien was het een goede man, maar de deur zit dicht.",
            "Jullie laten alleen je beste kant zien. Twee uur lachen in een restaurant, en geen idee hoe de ander is als hij moe is, of verliest [of als iemand nee tegen hem zegt]. Spreek daarom ook bij jullie ouders thuis af, op een gewone dag.",
            "Jullie beloven wat je niet hebt. “We gaan op onszelf wonen, en jij maakt je studie af.” Mooi, maar hoe? Een belofte die je niet kunt waarmaken, kom je later op je pad weer tegen. De Profeet ﷺ noemde het breken van beloften een teken van een huichelaar (al-Boechaarie).",
            "Het duurt en duurt, zonder datum. Een jaar, en nog een jaar. Jullie raken steeds meer aan elkaar gehecht, en niemand weet waar jullie op wachten. Schrijf daarom aan het begin op wat er eerst klaar moet zijn [een huis, papieren, een examen].",
            "Jullie gaan door uit angst voor wat de mensen zeggen. Een van jullie zag iets waar hij niet mee kan leven, maar de zaal is al geboekt. Een zaal afzeggen is minder erg dan een huis binnengaan terwijl je weet dat het niet klopt.",
          ].join("\n"),
          title_nl: "Zes dingen die misgaan",
          content_en: [
            "Six pitfalls of your engagement",
            "You act as if you were married already. An engagement (khitbah) is a promise to marry, and no marriage [not with rings either, and not when everybody knows]. What is allowed only after the marriage contract isn't allowed yet. Whoever knows that from the first day is spared a lot of questions.",
            "You keep it a secret. “Who are you talking to?” asks a mother. “A colleague,” says her daughter. Two months later her father hears it from somebody else. “No,” he says, “I won't give you to a man who begins with a secret.” Perhaps he was a good man, but the door is shut.",
            "You only show your best side. Two hours of laughing in a restaurant, and no idea what the other is like when he is tired, or loses [or when somebody says no to him]. So meet at your parents' homes as well, on an ordinary day.",
            "You promise what you don't have. “We'll have a place of our own, and you'll finish your studies.” Fine, but how? A promise that you can't keep is one that you will meet again on your way. The Prophet ﷺ called breaking promises a sign of a hypocrite (al-Boechaarie).",
            "It goes on and on, without a date. A year, and another year. You grow more and more attached to each other, and nobody knows what you are waiting for. So write down at the start what has to be ready first [a home, papers, an exam].",
            "You go on for fear of what people will say. One of you saw something that he can't live with, but the hall is booked already. Cancelling a hall is less bad than entering a home while you know that it isn't right.",
          ].join("\n"),
          title_en: "Six things that go wrong",
        },
      ],
      title_nl: "Zes dingen die misgaan",
      title_en: "Six things that go wrong",
    },
    {
      title: "١. اكتُب ثلاثةَ أسئلةٍ لخطيبك.",
      sections: [
        {
          content: [ASK_THEM_ALL, "الدرسُ الثالث — الأحد ١١ يناير ٢٠٢٦", "واجبُ الأسبوع"].join("\n\n"),
          content_nl: [
            "Vraag: Wij kennen elkaar pas twee maanden, en onze families willen al een datum prikken. Is dat niet veel te snel?",
            "Antwoord: Er staat nergens hoe lang het moet duren. De sheikh kijkt liever naar wat jullie in die twee maanden van elkaar te weten zijn gekomen, en hij noemt vier dingen. Hebben jullie elkaar gezien op een dag dat het tegenzat, en met de eigen familie erbij? Hebben jullie gepraat over geld, over waar je gaat wonen en over kinderen, zonder dat een van jullie schrok? Heb je navraag gedaan bij mensen die de ander echt kennen, zoals een huisgenoot of een baas, en niet alleen bij een oom die hem aardig vindt? En kun je slapen als je aan de bruiloft denkt? Is het vier keer ja, dan zijn twee maanden genoeg. Is er een nee bij, dan helpt een jaar wachten niet vanzelf. Dan gaat het erom dat je dat ene ding uitzoekt. Je mag daar een maand extra voor vragen, en een familie die het goed met je meent, geeft je die.",
            "Opdracht voor deze week",
            "Schrijf drie vragen op voor degene met wie je verloofd bent.",
            "Ga een halfuur bij je ouders zitten, en vraag hoe zij elkaar leerden kennen en wat zij achteraf graag hadden gevraagd [leeft een van hen niet meer, vraag het dan aan een familielid dat je vertrouwt]. Schrijf er één zin van op.",
            "Les 3 — zondag 11 januari 2026",
            "Opdracht voor deze week",
            "Schrijf drie vragen op voor degene met wie je verloofd bent.",
            "Ga een halfuur bij je ouders zitten, en vraag hoe zij elkaar leerden kennen en wat zij achteraf graag hadden gevraagd. Schrijf er één zin van op.",
          ].join("\n"),
          title_nl: "Een goed begin",
          content_en: [
            "Question: We have known each other for only two months, and our families already want to set a date. Isn't that much too soon?",
            "Answer: Nowhere does it say how long it must take. The sheikh would rather look at what you have got to know of each other in those two months, and he names four things. Have you seen each other on a day when things went badly, and with your own families there? Have you talked about money, about where you will live and about children, without either of you being startled? Have you made inquiries with people who really know the other, such as a housemate or a boss, and not only with an uncle who likes him? And can you sleep when you think of the wedding? If it is yes four times, two months are enough. If there is a no among them, waiting for a year doesn't help by itself. Then what matters is that you find out about that one thing. You may ask for another month to do so, and a family that means well by you will give it.",
            "Task for this week",
            "Write down three questions for the person you are engaged to.",
            "Sit down with your parents for half an hour, and ask how they got to know each other and what they would have liked to ask, looking back [if one of them is no longer alive, ask a relative whom you trust]. Write down one sentence of it.",
            "Lesson 3 — Sunday 11 January 2026",
            "Task for this week",
            "Write down three questions for the person you are engaged to.",
            "Sit down with your parents for half an hour, and ask how they got to know each other and what they would have liked to ask, looking back. Write down one sentence of it.",
          ].join("\n"),
          title_en: "A good beginning",
        },
      ],
      title_nl: "Een goed begin",
      title_en: "A good beginning",
    },
    {
      title: "١. اكتُب ثلاثةَ أسئلةٍ لخطيبك.",
      sections: [
        {
          content: `${ASK_THEM_ALL}

الخِطبةُ أن يَطلُبَ الرجلُ المرأةَ للزواج فتُجيبَ هي وأهلُها. وهي بابٌ يُفتَحُ للتعارف قبل أن تُبنى الحياة، وليست عقدًا؛ فلكلٍّ منهما أن يرجعَ عنها إذا رأى أن الأمرَ لا يستقيم، وإن كان الوفاءُ بالوعد هو الأصل [ولا يُرجَعُ عنه لهوًا]. فليسأل كلٌّ منهما نفسَه كلَّ أسبوع: ما الذي عرفتُه اليوم ولم أكن أعرفُه؟ ومن لم يجد جوابًا فليُغيِّر الأسئلة.
والخطيبان أجنبيٌّ أحدُهما عن الآخر حتى يُعقَدَ العقد. يتكلَّمان فيما ينفعُهما، بأدبٍ وبعلم الأهل، ولا يختليان؛ قال النبي صلى الله عليه وسلم: «لاَ يَخْلُوَنَّ رَجُلٌ بِامْرَأَةٍ إِلاَّ مَعَ ذِي مَحْرَمٍ» (رواه البخاري). وهذا يحفظُ المرأةَ والرجلَ معًا إن لم يَتِمَّ الأمر.
وقد يأتي الرجلُ إلى وليِّ المرأة، وقد يَعرِضُ الوليُّ ابنتَه على رجلٍ صالح، كما عَرَضَ عمرُ ابنتَه حفصةَ على عثمان ثم على أبي بكر رضي الله عنهم (رواه البخاري). فليس في ذلك عيبٌ على المرأة ولا على أهلها. وإن لم يُرِدِ الرجلُ بقي الأمرُ مستورًا.
والأبُ يسألُ ويَحمي، ولا يختارُ مكانَ ابنته. قال النبي صلى الله عليه وسلم: «لاَ تُنْكَحُ الأَيِّمُ حَتَّى تُسْتَأْمَرَ وَلاَ تُنْكَحُ الْبِكْرُ حَتَّى تُسْتَأْذَنَ» (رواه البخاري). فمن أُكرِهَت على رجلٍ فلها أن ترفض، وأن تطلبَ من يساعدُها. ولا بدَّ من الوليِّ عند أكثر العلماء، فإن غاب أو منعها بلا سببٍ فلتسأل عالمًا ينظرُ في أمرها.
١. ولا تُخطَبُ المرأةُ إذا خطبَها غيرُك ورَضِيَت به، حتى يترُكَها أو يأذنَ لك.`,
          content_nl: [
            "Wat is een verloving?",
            "Een man vraagt een vrouw ten huwelijk, en zij en haar familie geven antwoord. Zeggen ze ja, dan zijn de twee verloofd.",
            "Het is een tijd om elkaar te leren kennen voordat je samen iets opbouwt. Merk je dat het niet past, dan mag je terug [al beloof je zoiets niet voor de grap].",
            "Ben je dan al een beetje getrouwd?",
            "Nee. Tot het huwelijkscontract zijn jullie voor de godsdienst nog vreemden voor elkaar.",
            "Een ring, een feestje of een aankondiging verandert daar niets aan.",
            "Wat kan er wel?",
            "Praten over wat je moet weten, met respect, en terwijl jullie ouders ervan weten.",
            "Alleen zijn met z'n tweeën hoort er nog niet bij. De Profeet ﷺ zei: «لاَ يَخْلُوَنَّ رَجُلٌ بِامْرَأَةٍ إِلاَّ مَعَ ذِي مَحْرَمٍ». «Een man mag niet alleen zijn met een vrouw, behalve als er een naast familielid van haar (mahram) bij is.» (al-Boechaarie)",
            "Een vader of broer die in dezelfde kamer de krant leest, is vaak al genoeg.",
            "Wie doet het aanzoek?",
            "Meestal gaat de man naar de vader of een andere voogd (walie) van de vrouw.",
            "Het kan ook andersom. Een oude man zei tegen profeet Moesaa: ﴿إِنِّيٓ أُرِيدُ أَنۡ أُنكِحَكَ إِحۡدَى ٱبۡنَتَيَّ هَٰتَيۡنِ﴾ [Soera al-Qasas, vers 27] «Ik wil je met een van deze twee dochters van mij laten trouwen.»",
            "Toen de dochter van 3Oemar weduwe was geworden, ging hij zelf naar 3Oethmaan: «إِنْ شِئْتَ أَنْكَحْتُكَ حَفْصَةَ بِنْتَ عُمَرَ». «Als je wilt, laat ik je met Hafsah trouwen.» (al-Boechaarie)",
            "Een vader die dat doet, maakt zijn dochter dus niet klein. Hij zoekt iemand die haar waard is.",
            "Waarom is haar vader erbij nodig?",
            "De Profeet ﷺ zei: «لَا نِكَاحَ إِلَّا بِوَلِيٍّ». «Er is geen huwelijk zonder een voogd.» (Ahmad, Aboe Daawoed en anderen)",
            "De meeste geleerden volgen dat zo; sommigen denken er voor een volwassen vrouw anders over. Is er geen vader, of werkt hij zonder reden tegen, leg het dan aan een geleerde voor.",
            "Hij doet navraag, stelt de lastige vragen en let op. Kiezen doet hij niet in haar plaats.",
            "En als zij niet wil?",
            "Dan gaat het niet door. De Profeet ﷺ zei: «لاَ تُنْكَحُ الأَيِّمُ حَتَّى تُسْتَأْمَرَ وَلاَ تُنْكَحُ الْبِكْرُ حَتَّى تُسْتَأْذَنَ». «Een vrouw die al getrouwd was, trouwt pas als zij het zelf zegt, en een meisje pas als zij toestemming heeft gegeven.» (al-Boechaarie)",
            "Khansaa’ was tegen haar wil uitgehuwelijkt. Zij ging naar de Profeet ﷺ, en hij verklaarde het huwelijk ongeldig (al-Boechaarie).",
            "Word je gedwongen, dan mag je dus weigeren. Vertel het aan iemand buiten het gezin die je vertrouwt, of bel de politie. Je hoeft dit niet alleen op te lossen.",
            "Wanneer vraag je iemand niet?",
            "Als zij al ja heeft gezegd tegen een ander. «لَا يَخْطُبْ بَعْضُكُمْ عَلَى خِطْبَةِ أَخِيهِ». «Doe geen aanzoek waar je broeder dat al deed», zei de Profeet ﷺ, behalve als die ander zich terugtrekt of het goedvindt (al-Boechaarie en Moeslim).",
            "Als zij pas weduwe is en nog in haar wachttijd (3iddah) zit. Dan kun je hooguit iets laten doorschemeren: ﴿وَلَا جُنَاحَ عَلَيۡكُمۡ فِيمَا عَرَّضۡتُم بِهِۦ مِنۡ خِطۡبَةِ ٱلنِّسَآءِ﴾ [Soera al-Baqarah, vers 235] «Er treft jullie geen verwijt als jullie in bedekte woorden op een huwelijk met vrouwen zinspelen.»",
            "En natuurlijk als zij getrouwd is, of te nauw aan je verwant.",
            "Het eerste gesprek",
            "Houd het kort, een uur is lang zat. Drink thee, en laat de ouders het ijs breken.",
            "Neem je drie vragen mee [zie de opdracht], maar lees ze niet voor als een formulier.",
            "De weken erna",
            "Spreek vaste momenten af, zodat niemand de hele avond naar zijn telefoon zit te kijken.",
            "Schrijf na elk gesprek op wat je nu weet, en wat je nog wilt weten.",
            "Hoe lang duurt een verloving het beste, als jullie allebei nog studeren en er nog lang geen huis in zicht is?",
            "Zo kort als kan, en zo lang als nodig. Soms is eerst het contract sluiten en later gaan samenwonen een goede weg, als beide families dat goedvinden.",
            "Vragen",
            "Vraag: Mijn verloofde wil elke avond bellen. Ik word er moe van. Mag ik dat zeggen?",
            "Antwoord: Ja, graag zelfs. Hoe hij op dat kleine nee reageert, zegt je meer dan tien telefoontjes.",
            "Vraag: Hij vraagt om een foto zonder hoofddoek, want we gaan toch trouwen. Moet dat?",
            "Antwoord: Nee. Hij kan je zien als hij op bezoek komt, met je familie erbij. Een foto krijg je nooit meer terug.",
            "Vragen",
            "Vraag: Mijn ouders willen iemand uit hetzelfde land. Hij komt ergens anders vandaan. Wat nu?",
            "Antwoord: Vraag eerst waar zij bang voor zijn. Vaak is het de taal, of de afstand. Daar kun je samen iets op bedenken. Nodig hem uit, want het is moeilijk om bang te blijven voor iemand die de afwas doet.",
            "Vraag: We zijn verloofd en ik twijfel. Is dat een teken?",
            "Antwoord: Twijfel is een vraag die nog geen antwoord heeft. Schrijf haar op, en zoek het antwoord. Blijft het knagen, praat er dan over met iemand die geen belang heeft bij de bruiloft.",
            "Zo is een verloving bedoeld: met open ogen, met open deuren, en met mensen om je heen die van je houden.",
            "Volgende week kijken we naar wat jullie ouders vertelden.",
          ].join("\n"),
          content_en: [
            "What is an engagement?",
            "A man asks a woman to marry him, and she and her family answer. If they say yes, the two are engaged.",
            "It is a time to get to know each other before you build something together. If you notice that it doesn't fit, you may call it off [although you don't promise such a thing for fun].",
            "Are you a little bit married then?",
            "No. Until the marriage contract you are still strangers to each other in the religion.",
            "A ring, a party or an announcement changes nothing about that.",
            "What is allowed?",
            "Talking about what you need to know, with respect, and with your parents' knowledge.",
            "Being alone together isn't part of it yet. The Prophet ﷺ said: «لاَ يَخْلُوَنَّ رَجُلٌ بِامْرَأَةٍ إِلاَّ مَعَ ذِي مَحْرَمٍ». «Let no man be alone with a woman, unless a close relative of hers (mahram) is there.» (al-Boechaarie)",
            "A father or brother reading the paper in the same room is often enough.",
            "Who proposes?",
            "Mostly the man goes to the woman's father or another guardian (walie).",
            "It can also be the other way round. An old man said to prophet Moesaa: ﴿إِنِّيٓ أُرِيدُ أَنۡ أُنكِحَكَ إِحۡدَى ٱبۡنَتَيَّ هَٰتَيۡنِ﴾ [Surah al-Qasas, verse 27] «I want to marry you to one of these two daughters of mine.»",
            "When 3Oemar's daughter had become a widow, he himself went to 3Oethmaan: «إِنْ شِئْتَ أَنْكَحْتُكَ حَفْصَةَ بِنْتَ عُمَرَ». «If you like, I will marry Hafsah to you.» (al-Boechaarie)",
            "So a father who does that doesn't belittle his daughter. He looks for somebody who is worthy of her.",
            "Why is her father needed?",
            "The Prophet ﷺ said: «لَا نِكَاحَ إِلَّا بِوَلِيٍّ». «There is no marriage without a guardian.» (Ahmad, Aboe Daawoed and others)",
            "Most scholars follow this as it stands; some think differently about a grown woman. If there is no father, or he objects without a reason, put it to a scholar.",
            "He makes inquiries, asks the awkward questions and keeps an eye on things. He doesn't choose in her place.",
            "And if she doesn't want to?",
            "Then it is off. The Prophet ﷺ said: «لاَ تُنْكَحُ الأَيِّمُ حَتَّى تُسْتَأْمَرَ وَلاَ تُنْكَحُ الْبِكْرُ حَتَّى تُسْتَأْذَنَ». «A woman who was married before is only married when she says so herself, and a girl only when she has given permission.» (al-Boechaarie)",
            "Khansaa’ had been married off against her will. She went to the Prophet ﷺ, and he declared the marriage invalid (al-Boechaarie).",
            "So if you are being forced, you may refuse. Tell somebody outside the family whom you trust, or call the police. You needn't solve this alone.",
            "When don't you ask somebody?",
            "When she has already said yes to another. «لَا يَخْطُبْ بَعْضُكُمْ عَلَى خِطْبَةِ أَخِيهِ». «Don't propose where your brother already did», said the Prophet ﷺ, unless the other withdraws or agrees to it (al-Boechaarie and Moeslim).",
            "When she has just become a widow and is still in her waiting period (3iddah). Then at most you can drop a hint: ﴿وَلَا جُنَاحَ عَلَيۡكُمۡ فِيمَا عَرَّضۡتُم بِهِۦ مِنۡ خِطۡبَةِ ٱلنِّسَآءِ﴾ [Surah al-Baqarah, verse 235] «There is no blame upon you if you hint in veiled words at marriage to women.»",
            "And of course when she is married, or too closely related to you.",
            "The first talk",
            "Keep it short, an hour is plenty. Drink tea, and let the parents break the ice.",
            "Bring your three questions [see the task], but don't read them out like a form.",
            "The weeks after",
            "Agree on fixed times, so that nobody spends the whole evening looking at their phone.",
            "After each talk, write down what you know now, and what you still want to know.",
            "How long should an engagement last, when both of you are still studying and there is no home in sight for a long time?",
            "As short as possible, and as long as needed. Sometimes it is a good way to make the contract first and live together later, if both families agree.",
            "Questions",
            "Question: My fiancé wants to call every evening. It tires me. May I say so?",
            "Answer: Yes, please do. How he reacts to that little no tells you more than ten phone calls.",
            "Question: He asks for a photo without a headscarf, since we are getting married anyway. Do I have to?",
            "Answer: No. He can see you when he comes to visit, with your family there. You never get a photo back.",
            "Questions",
            "Question: My parents want somebody from the same country. He comes from elsewhere. What now?",
            "Answer: First ask what they are afraid of. Often it is the language, or the distance. Together you can think of something for that. Invite him, for it is hard to stay afraid of somebody who does the dishes.",
            "Question: We are engaged and I have doubts. Is that a sign?",
            "Answer: A doubt is a question that has no answer yet. Write it down, and look for the answer. If it keeps nagging, talk to somebody who has no stake in the wedding.",
            "That is what an engagement is meant to be: with open eyes, with open doors, and with people around you who love you.",
            "Next week we look at what your parents told you.",
          ].join("\n"),
          title_nl: "Alles over de verloving",
          title_en: "All about the engagement",
        },
      ],
      title_nl: "Alles over de verloving",
      title_en: "All about the engagement",
    },
    {
      title: "كيف نقول: لا؟",
      sections: [
        {
          content: `٢. ولا تُخطَبُ المعتدَّةُ صراحةً، وهي التي توفي زوجُها أو طلَّقها ولم تَنتَهِ عدَّتُها. ومن كان لزوجها أن يُراجِعَها فلا يُلمَّحُ لها أيضًا، فهي ما زالت زوجته.

٣. ولا تُخطَبُ من لا يَحِلُّ الزواجُ منها، كالمتزوجة والمَحرَم.

وفي غير ذلك فالخِطبةُ سؤال، والسؤالُ قد يكون جوابُه «لا». فقولوها في أيام لا في أسابيع، وبكلمةٍ تحفظُ كرامةَ السائل: «نشكرُ لكم هذه الثقة، ولم يُكتَب في هذا نصيب». ولا تَذكُروا عيبًا، ولا تُخبِروا بها أحدًا.`,
          content_nl: `Een aanzoek is een vraag, en op een vraag kan het antwoord nee zijn. Laat de ander daar geen weken op wachten.
Zeg het zo dat iemand met opgeheven hoofd naar huis kan: “Dank jullie wel voor het vertrouwen. We hebben erover nagedacht, en het wordt het niet.” Noem geen gebreken, ook niet als ze ernaar vragen. En vertel het aan niemand door, want over een jaar zit hij misschien bij je nicht op de bank.`,
          title_nl: "Nee zeggen zonder te kwetsen",
          content_en: `A proposal is a question, and the answer to a question can be no. Don't let the other wait for weeks.
Say it in such a way that somebody can go home with their head held high: “Thank you for your trust. We have thought about it, and it isn't to be.” Mention no faults, not even when they ask. And pass it on to nobody, for a year from now he may be sitting on your cousin's sofa.`,
          title_en: "Saying no without hurting",
        },
      ],
      title_nl: "Nee zeggen zonder te kwetsen",
      title_en: "Saying no without hurting",
    },
    {
      title: "أن يراها وتراه.",
      sections: [
        {
          content: `خطب المغيرةُ بن شعبة رضي الله عنه امرأة، فقال له النبي صلى الله عليه وسلم: «انْظُرْ إِلَيْهَا فَإِنَّهُ أَحْرَى أَنْ يُؤْدَمَ بَيْنَكُمَا» (رواه الترمذي).

فاللقاءُ من السنّة، وهو حقٌّ لها كما هو حقٌّ له. يكون عند أهلها، بلباسها المعتاد أمام الناس. واختلف العلماءُ فيما يُنظَرُ إليه، وأكثرُهم على الوجه والكفين.

ومن لم يَشعُر بشيء في أول لقاءٍ فليَلتَقِ مرةً ثانية، فالخجلُ يُخفي الناس.`,
          content_nl: `Al-Moeghierah ibn Shoe3bah wilde met een vrouw trouwen. “Ga naar haar kijken,” zei de Profeet ﷺ, “want dan is er meer kans dat er iets moois tussen jullie groeit.” (at-Tirmidhi)
Elkaar zien hoort er dus bij, en zij mag net zo goed naar hem kijken. Dat doe je bij haar thuis, in de kleren die zij ook buiten draagt. Over wat hij mag zien verschillen geleerden; de meesten noemen het gezicht en de handen.
Voelde je de eerste keer niets? Spreek dan nog eens af. Verlegen mensen zie je pas bij het tweede bezoek.`,
          title_nl: "Elkaar zien",
          content_en: `Al-Moeghierah ibn Shoe3bah wanted to marry a woman. “Go and look at her,” said the Prophet ﷺ, “for then it is more likely that something good will grow between you.” (at-Tirmidhi)
So seeing each other is part of it, and she may look at him just as well. You do that at her home, in the clothes that she also wears outside. Scholars differ about what he may see; most mention the face and the hands.
You felt nothing the first time? Then meet once more. Shy people only show themselves on the second visit.`,
          title_en: "Seeing each other",
        },
      ],
      title_nl: "Elkaar zien",
      title_en: "Seeing each other",
    },
    {
      title: ASK_YOUR_PARENTS,
      sections: [
        {
          content: `مراجعةُ الواجب: قالت إحدى الحاضرات: «تمنَّت أمي لو سألت أبي عن ديونه». فقد عَرَفَت بها بعد الزفاف بشهر.

فاسألا عن المال قبل أن تسألا عن لون الأثاث: كم يدخل؟ كم يخرج؟ هل على أحدنا دَين؟ ومن نساعدُ من أهلنا كلَّ شهر؟

وليضع كلٌّ منكما أرقامَه على ورقة. فمن استحيا من الورقة اليوم أتعبَه الرقمُ غدًا.`,
          content_nl: `Terugblik op de opdracht. “Mijn moeder had mijn vader graag naar zijn schulden gevraagd,” vertelde een deelneemster. Een maand na de bruiloft kwam ze erachter.
Praat dus over geld voordat je over de kleur van de bank praat. Wat komt er binnen, en wat gaat eruit? Heeft een van ons schulden? Wie in de familie steunen we elke maand?
Leg allebei een papiertje met je eigen getallen op tafel. Dat is één avond ongemakkelijk, en het scheelt jaren van gepieker.`,
          title_nl: "“Had ik maar naar het geld gevraagd”",
          content_en: `Looking back at the task. “My mother would have liked to ask my father about his debts,” a participant told us. She found out a month after the wedding.
So talk about money before you talk about the colour of the sofa. What comes in, and what goes out? Does one of us have debts? Whom in the family do we support every month?
Both of you, put a slip of paper with your own figures on the table. That is awkward for one evening, and saves you years of worry.`,
          title_en: "“If only I had asked about the money”",
        },
      ],
      title_nl: "“Had ik maar naar het geld gevraagd”",
      title_en: "“If only I had asked about the money”",
    },
    {
      title: "رسائلُ منتصف الليل.",
      sections: [
        {
          content: `يبدأ الأمرُ بسؤالٍ عن موعد الزيارة، وينتهي بعد ساعتين بكلامٍ لا يقولانه أمام أحد.

فاتفقا على ثلاث: نكتبُ قبل العشاء لا بعدَ النوم، ونكتبُ ما لو قرأه أبوها لم نَخجل، ولا نرسلُ صورًا.

ومن زلَّ فليَتُب وليبدأ من جديد [والتوبةُ لا تحتاج إلى أن تُخبِرَ الناس]. وإذا اشتدَّ الشوقُ فذلك خبرٌ طيب: قرِّبا موعدَ العقد.`,
          content_nl: `Het begint met de vraag hoe laat het bezoek komt. Twee uur later staan er dingen in het gesprek die je nergens hardop zou zeggen.
Spreek daarom drie dingen af. Wij appen overdag, en niet als de rest slaapt. Wij schrijven wat haar vader ook zou mogen lezen. En wij sturen geen foto's.
Ging het toch een keer te ver? Vraag Allaah om vergeving en begin opnieuw [je hoeft het niemand te vertellen]. En verlang je steeds meer naar elkaar, dan is dat goed nieuws: haal de datum van het contract naar voren.`,
          title_nl: "Berichtjes om middernacht",
          content_en: `It begins with the question at what time the visitors will come. Two hours later there are things in the chat that you would never say aloud.
So agree on three things. We write by day, and not when everybody else is asleep. We write what her father might read, too. And we send no photos.
Did it go too far once after all? Ask Allaah for forgiveness and start afresh [you needn't tell anybody]. And if you long for each other more and more, that is good news: bring the date of the contract forward.`,
          title_en: "Messages at midnight",
        },
      ],
      title_nl: "Berichtjes om middernacht",
      title_en: "Messages at midnight",
    },
    {
      title: ASK_YOUR_PARENTS,
      sections: [
        {
          content: `مراجعةُ الواجب: قال أحدُ الحاضرين: «قال أبي: تمنَّيتُ لو رأيتُ أمَّك غاضبةً قبل الزواج، ولو رأتني». وضحكوا، ثم سكتوا.

لا تُغضِبا بعضَكما للتجربة. لكن انظر كيف يُكلِّم أخاه الصغير، وكيف ينتظر في الطابور، وماذا يقول عمَّن خالفه.

واسأله: «متى اعتذرتَ آخرَ مرة؟» فمن لا يَذكُر مرةً واحدةً سيصعُبُ الخلافُ معه.`,
          content_nl: `Terugblik op de opdracht. “Mijn vader zei dat hij mijn moeder graag een keer boos had gezien voordat ze trouwden,” vertelde een deelnemer, “en zij hem.” Iedereen lachte, en toen werd het stil.
Maak elkaar niet boos om het uit te proberen. Let liever op hoe hij tegen zijn kleine broertje praat, hoe zij in een lange rij staat, en wat ze zeggen over iemand die het niet met hen eens was.
En vraag: “Wanneer heb je voor het laatst sorry gezegd?” Wie zich geen enkele keer herinnert, is lastig om ruzie mee te hebben.`,
          title_nl: "“Had ik hem maar een keer boos gezien”",
          content_en: `Looking back at the task. “My father said that he would have liked to see my mother angry once before they married,” a participant told us, “and she him.” Everybody laughed, and then it went quiet.
Don't make each other angry to try it out. Rather notice how he talks to his little brother, how she stands in a long queue, and what they say about somebody who disagreed with them.
And ask: “When did you last say sorry?” Whoever can't remember a single time is hard to quarrel with.`,
          title_en: "“If only I had seen him angry once”",
        },
      ],
      title_nl: "“Had ik hem maar een keer boos gezien”",
      title_en: "“If only I had seen him angry once”",
    },
    {
      title: "ما يجبُ أن يعرفَه الآخر.",
      sections: [
        {
          content: `قال النبي صلى الله عليه وسلم: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ» (رواه البخاري).

فأخبِره قبل العقد بما يُغيِّر الحياةَ المشتركة: مرضٌ مزمن، أو زواجٌ سابق، أو ولد، أو عجزٌ عن الإنجاب يعرفُه الطبيب.

أما ذنبٌ قديمٌ تُبتَ منه وستَرَه الله فلا يلزمُك أن تكشفَه. ومن لم يَدرِ في أيِّ النوعين هو، فليسأل عالمًا قبل أن يتكلم.`,
          content_nl: `De Profeet ﷺ zei: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ». «Eerlijkheid leidt naar het goede.» (al-Boechaarie)
Vertel daarom vóór het contract wat jullie leven samen verandert: een chronische ziekte, een eerder huwelijk, een kind, of dat je volgens de arts geen kinderen kunt krijgen.
Een oude fout waar je spijt van hebt en die Allaah verborgen hield, hoef je niet op te biechten. Weet je niet bij welke van de twee iets hoort, vraag het dan eerst aan een geleerde.`,
          title_nl: "Wat de ander moet weten",
          content_en: `The Prophet ﷺ said: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ». «Honesty leads to what is good.» (al-Boechaarie)
So before the contract, tell what changes your life together: a chronic illness, an earlier marriage, a child, or that according to the doctor you can't have children.
You needn't confess an old fault that you regret and that Allaah kept hidden. If you don't know to which of the two something belongs, ask a scholar first.`,
          title_en: "What the other has to know",
        },
      ],
      title_nl: "Wat de ander moet weten",
      title_en: "What the other has to know",
    },
    {
      title: ASK_YOUR_PARENTS,
      sections: [
        {
          content: `مراجعةُ الواجب: قالت ثالثة: «لم يسأل أحدٌ منهما أين سيسكنان. فسكنَت أمي مع جدتي إحدى عشرة سنة».

وقد تكون جدةٌ في البيت نعمة. لكنَّ السؤالَ يُسأَلُ قبلَ أن تُحمَلَ الحقائب: هل لنا باب؟ من يطبخ؟ ومن يدخلُ بلا استئذان؟

واسألا من سيَكبَرُ من الوالدين وحدَه، وكيف نكونُ قريبين منه. فالبِرُّ يُخطَّطُ له كما يُخطَّطُ للعُرس.`,
          content_nl: `Terugblik op de opdracht. “Ze hadden geen van beiden gevraagd waar ze zouden gaan wonen,” vertelde een derde. “Mijn moeder heeft elf jaar bij mijn oma ingewoond.”
Een oma in huis kan een zegen zijn. Maar je praat erover vóór de koffers gepakt zijn. Hebben we een eigen deur? Wie kookt er? En wie loopt er binnen zonder te kloppen?
Vraag ook wie van de ouders straks alleen oud wordt, en hoe jullie dan in de buurt kunnen zijn. Goed voor je ouders zorgen kun je plannen, net als een bruiloft.`,
          title_nl: "“Niemand vroeg waar we gingen wonen”",
          content_en: `Looking back at the task. “Neither of them had asked where they would live,” a third one told us. “My mother lived with my grandmother for eleven years.”
A grandmother in the house can be a blessing. But you talk about it before the suitcases are packed. Do we have a door of our own? Who cooks? And who walks in without knocking?
Ask as well which of the parents will grow old alone, and how you can be near them then. Taking good care of your parents can be planned, just like a wedding.`,
          title_en: "“Nobody asked where we would live”",
        },
      ],
      title_nl: "“Niemand vroeg waar we gingen wonen”",
      title_en: "“Nobody asked where we would live”",
    },
    {
      title: "علاماتٌ تقول لك: قِف.",
      sections: [
        {
          content: `يسخرُ منك أمام الناس ثم يقول: كنتُ أمزح. يفتِّشُ هاتفَك. يُبعِدُك عن أصحابك. يُهدِّدُ أن يؤذيَ نفسَه إن تركتَه. يُمسِكُ يدَك بقوّة، أو يرفعُ يدَه عليك.

واحدةٌ من هذه تكفي لتُخبِرَ بها أهلَك اليوم. والزواجُ لا يُصلِحُها، بل يُغلِقُ البابَ عليها.

ولا تلتقِ به وحدَك لتشرحَ له. وإن خِفتَ فاتصل بالشرطة.`,
          content_nl: `Hij maakt je belachelijk waar anderen bij zijn, en zegt dan dat het een grapje was. Zij kijkt stiekem in je telefoon. Hij wil niet dat je je vriendinnen nog ziet. Iemand dreigt zichzelf iets aan te doen als je weggaat, pakt je hard vast, of heft een hand op.
Eén van deze dingen is genoeg om het vandaag nog aan je familie te vertellen. Een huwelijk maakt het niet beter. Het doet alleen de deur erachter dicht.
Spreek niet in je eentje af om het uit te leggen. En ben je bang, bel dan de politie.`,
          title_nl: "Signalen om te stoppen",
          content_en: `He makes fun of you in front of others, and then says that it was a joke. She secretly looks into your phone. He doesn't want you to see your friends any more. Somebody threatens to harm themselves if you leave, grabs you hard, or raises a hand.
One of these things is enough to tell your family today. A marriage doesn't make it better. It only shuts the door behind it.
Don't meet alone to explain. And if you are afraid, call the police.`,
          title_en: "Signs to stop",
        },
      ],
      title_nl: "Signalen om te stoppen",
      title_en: "Signs to stop",
    },
    {
      title: "إذا لم يَتِمَّ الأمر.",
      sections: [
        {
          content: `قال الله تعالى في زوجين افترقا قبل الدخول: ﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [سورة البقرة: ٢٣٧]. فالخطيبان أولى بذلك.

أخبِروا الطرفَ الآخرَ بأنفسكم، لا برسالةٍ ولا عن طريق الجيران. وردُّوا الهدايا الغالية، واسألوا عالمًا إن اختلفتم فيها [فللمذاهب فيها تفصيل]. واحفظوا ما عرفتم من أسرار.

ومن انكسرَ قلبُه فليحزن، ولا يُسرِع إلى خِطبةٍ أخرى ليَنسى.`,
          content_nl: `Over een man en vrouw die uit elkaar gaan nog voordat ze samenleven, staat in de Qur'aan: ﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [Soera al-Baqarah, vers 237] «En vergeet niet om goed voor elkaar te zijn.» Voor wie verloofd was, geldt dat zeker.
Vertel het zelf, en niet met een berichtje of via de buren. Geef dure cadeaus terug, en worden jullie het daarover niet eens, vraag dan een geleerde [de rechtsscholen verschillen erover]. Wat je van elkaar weet, blijft bij jou.
Is je hart gebroken, dan mag je verdrietig zijn. Verloof je niet snel met een ander om te vergeten.`,
          title_nl: "Als het niet doorgaat",
          content_en: `Of a man and woman who part before they live together, the Qur'aan says: ﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [Surah al-Baqarah, verse 237] «And don't forget to be good to each other.» That surely holds for those who were engaged.
Tell them yourself, and not by a text message or through the neighbours. Give expensive presents back, and if you can't agree about them, ask a scholar [the schools differ on this]. What you know of each other stays with you.
If your heart is broken, you may be sad. Don't get engaged to another quickly so as to forget.`,
          title_en: "When it is called off",
        },
      ],
      title_nl: "Als het niet doorgaat",
      title_en: "When it is called off",
    },
  ],
  words_nl: 10_515,
  words_en: 10_578,
};

/**
 * Importers pick their own name for this default export, and all of them get the same object,
 * because a module is evaluated once and then reused. The joins and the template strings have
 * already run by then, so a reader finds finished strings and never the arrays they came from. The
 * const above fixes only the binding and freezes nothing: code that sorts the chapters or alters a
 * title in place changes the book for every other importer too, so copy before changing.
 */
export default book;
