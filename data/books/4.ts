/*
 * Holds the whole text of one book as a single typed constant, with Arabic, Dutch and English side
 * by side, and hands it to importers as the default export. The text is nested: the book has
 * chapters, a chapter has sections, and each level carries its own wording per language, the
 * unsuffixed fields being Arabic and the `_nl` and `_en` ones Dutch and English. Nothing is
 * computed or loaded here, so reading order comes purely from array position. The type import is
 * erased on compilation and serves only to check the literal's shape.
 */
import type { BookText } from "./types";

/**
 * The annotation makes the compiler reject a misspelt or missing field. Later chapters' sections
 * omit `title_nl` and `title_en`, so these must stay optional in `BookText`. Line breaks inside
 * backticks belong to the text: re-indenting would put spaces into it, and a backtick or `${` in
 * the prose needs escaping. The long foreword parts paragraphs by one newline, later chapters by a
 * blank line, so splitting on blank lines yields the foreword as one block. The seven age groups
 * appear in both foreword and last chapter and must change together. `words_nl` and `words_en` are
 * plain literals (`172_256` is 172256), so editing text leaves them unchanged.
 */
const book: BookText = {
  chapters: [
    {
      title: "المقدمة",
      sections: [
        {
          title: "بسم الله الرحمن الرحيم",
          content: `الحمد لله نحمده ونستعينه ونستغفره، ونعوذ بالله من شرور أنفسنا، ومن يهده الله فلا مضل له، ومن يضلل فلا هادي له، ونشهد أن لا إله إلا الله وحده لا شريك له، وأن محمدا عبده ورسوله.

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾

﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾

أما بعد:`,
          title_nl: "Eerbied voor Allaah — verheven is Hij — in het hart van kinderen en jongeren",
          content_nl: "De redactie",
          title_en: "Reverence for Allaah — exalted is He — in the hearts of children and young people",
          content_en: "The editors",
        },
        {
          title: "",
          content: "",
          title_nl: "Eerbied voor Allaah — verheven is Hij — in het hart van kinderen en jongeren",
          content_nl: `Opvoeding in de praktijk
De redactie
Eerbied voor Allaah — verheven is Hij — in het hart van kinderen en jongeren
Van de eerste dag tot de achttiende verjaardag, in zeven leeftijdsgroepen
Met voor elke leeftijd iets wat je samen kunt doen, buiten, in de keuken of bij het slapengaan, zonder iets te kopen
Werkplan
Voorwoord
In de Naam van Allaah, de Erbarmer, de Meest Barmhartige
Alle lof is voor Allaah. Wij prijzen Hem, vragen Hem om hulp en vragen Hem om vergeving. Wij zoeken toevlucht bij Hem tegen het kwaad in onszelf en tegen onze slechte daden. Wie Hij leidt, brengt niemand van de weg af, en wie Hij laat dwalen, wijst niemand de weg. Wij getuigen dat er geen god is dan Allaah alleen, en dat Mohammed Zijn dienaar en boodschapper is, aan wie wij ook deze woorden te danken hebben. Wij vragen Allaah om zegen en vrede voor hem, voor zijn familie, voor zijn metgezellen en voor wie hen volgt.
﴿Jullie die geloven, wees je bewust van Allaah zoals Hem toekomt, en sterf niet anders dan als moslim.﴾ [Aal 3Imraan 3:102]
﴿Mensen, wees je bewust van jullie Heer, Die jullie schiep uit één ziel, en daaruit haar echtgenoot, en Die uit die twee veel mannen en vrouwen verspreidde. Wees je bewust van Allaah, in Wiens Naam jullie elkaar om iets vragen, en van de familiebanden. Allaah ziet jullie altijd.﴾ [an-Nisaa' 4:1]
﴿Jullie die geloven, wees je bewust van Allaah en zeg wat recht is. Dan maakt Hij jullie daden goed en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt.﴾ [al-Ahzaab 33:70-71] En dan nu:`,
          title_en: "Reverence for Allaah — exalted is He — in the hearts of children and young people",
          content_en: `Upbringing in Practice
The editors
Reverence for Allaah — exalted is He — in the hearts of children and young people
From the first day to the eighteenth birthday, in seven age groups
With something for each age that you can do together, outdoors, in the kitchen or at bedtime, without having to buy anything
Work plan
Foreword
In the Name of Allaah, the All-Merciful, the Giver of Mercy
All praise is for Allaah. We praise Him, ask for His help and ask for His forgiveness. We seek refuge with Him from the evil in ourselves and from our bad deeds. Whom He guides nobody can lead astray, and whom He lets stray nobody can guide. We bear witness that there is no god but Allaah alone, who has no partner, and that Muhammad is His servant and messenger, to whom we owe these words as well. We ask Allaah for blessing and peace on him, on his family, on his companions and on those who follow them.
﴿You who believe, be mindful of Allaah as is His due, and don't die except as Muslims.﴾ [Aal 3Imraan 3:102]
﴿People, be mindful of your Lord, who created you from one soul, and from it its mate, and spread from the two many men and women. Be mindful of Allaah, in whose Name you ask [things] of one another, and of the ties of kinship. Allaah watches over you always.﴾ [an-Nisaa' 4:1]
﴿You who believe, be mindful of Allaah and say what is straight. Then He will put your deeds right and forgive you your sins. Whoever obeys Allaah and His messenger has achieved something great.﴾ [al-Ahzaab 33:70-71] And now:`,
        },
        {
          title: "",
          content: "",
          title_nl: "Voorwoord:",
          content_nl: `Stel je voor: een kind van vier vraagt of Allaah ook slaapt. Jij weet het antwoord, maar hoe zeg je het?
In de Qur'aan staat dat sluimer noch slaap Hem overvalt (al-Baqarah 2:255). Voor een kind van vier is dit genoeg: “Nee, Allaah slaapt nooit. Daarom kun jij rustig slapen.”
Over zulke antwoorden gaat dit boek. Het wil een eerbied (ta3dhiem) die een kind meeneemt als het de deur uitgaat.
Eerbied is iets anders dan schrik. Wie schrikt, loopt weg. Wie eerbied heeft, blijft staan en let op.
Het is ook iets anders dan veel weten. Een kind kan alle Namen opzeggen en daarna een kat schoppen.
De Profeet ﷺ gaf een jongen die achter hem zat een paar korte zinnen mee. “Denk aan Allaah, dan let Hij op jou,” was de eerste (at-Tirmidhi). Die jongen, Ibn 3Abbaas, gaf ze later aan ons allemaal door.
Zo kort mag het bij jou ook zijn. Eén zin op het goede moment doet meer dan een uur uitleg.
Daarom staat er in dit boek vooral wat je vandaag kunt doen, en minder wat je zou moeten weten.
Zo gebruik je dit boek
Je hoeft niet vooraan te beginnen. Denk aan één kind, zoek zijn leeftijd op, en begin daar.
Merk je dat je zelf met vragen zit? Lees dan toch eerst de grondslagen. Je geeft door wat je zelf hebt.
Ten eerste: lees wat voor jou bedoeld is
(a) Voor wie lesgeeft, op school of in de moskee:
Kies één activiteit per les, en geen drie.
Vertel ouders wat je hebt gedaan, zodat zij er thuis op terug kunnen komen.
Geef geen cijfer voor wat er in een hart omgaat.
Laat een kind dat niets wil zeggen gewoon luisteren.
(b) Voor wie verhalen, filmpjes of spelletjes maakt:
Leg elke zin over Allaah voor aan iemand met kennis.
Beeld Hem nooit af, ook niet als licht of als stem.
Maak het mooi, want aan een slordig boekje ziet een kind dat het onderwerp er niet toe doet.
Laat aan het einde ruimte voor een vraag van het kind zelf.
(c) Voor vaders en moeders:
Begin bij jezelf, en vertel je kind gerust dat je nog oefent.
Doe het samen, ook als de was daardoor blijft liggen.
Spreek met elkaar af wat jullie zeggen, zodat je kind niet hoeft te kiezen.
Vraag hulp als het thuis te zwaar wordt. Ook dat is goed zorgen.
Ten tweede: neem een week voor één ding
Een week is lang genoeg om te oefenen, en kort genoeg om vol te houden.
Zo kan zij eruitzien:
Kies op zaterdag samen een Naam van Allaah, en vertel in drie zinnen wat hij betekent.
Zoek op zondag buiten iets waar je die Naam in terugziet.
Gebruik hem op maandag en dinsdag in een smeekbede (doe3aa') voor het slapen.
Doe op woensdag iets wat erbij past: geef iets weg bij de Gever, vergeef iemand bij de Vergever.
Houd donderdag leeg. Rust hoort bij het plan.
Vraag op vrijdag wat er is blijven hangen, en wees blij met één woord.
Ten derde: kijk naar de leeftijd
Dit boek heeft zeven groepen: 0–2 jaar – 3–4 jaar – 5–6 jaar – 7–9 jaar – 10–12 jaar – 13–15 jaar – 16–18 jaar.
De grenzen zijn zacht. Een kind van acht dat net verhuisd is, kan best een poosje weer zes zijn.
Onthoud bij de leeftijd één woord:
Voelen, tot en met vier jaar. Laat Zijn Naam horen bij rust en warmte.
Vragen, van vijf tot en met negen. Antwoord kort, en stel zelf een vraag terug.
Doen, van tien tot en met twaalf. Geef een taak waarop je echt rekent.
Kiezen, vanaf dertien. Leg uit, luister, en laat los wat je los kunt laten.
Voordat je verdergaat
Vergelijk je kind niet met een ander kind, en jezelf niet met een andere ouder.
Vraag Allaah om een hart dat Hem kent (ma3rifah), voor jou en voor je kind.
En leg dit boek weg als je kind je roept. Daar begint het.`,
          title_en: "Introduction:",
          content_en: `Imagine: a child of four asks whether Allaah sleeps too. You know the answer, but how do you say it?
In the Qur'aan it says that neither slumber nor sleep overtakes Him (al-Baqarah 2:255). For a child of four this is enough: “No, Allaah never sleeps. That is why you can sleep peacefully.”
This book is about such answers. It wants a reverence (ta3dhiem) that a child takes along when they leave the house.
Reverence isn't the same as fright. Whoever is frightened runs away. Whoever has reverence stays and pays attention.
Nor is it the same as knowing a lot. A child can recite all the Names and kick a cat afterwards.
The Prophet ﷺ gave a boy who sat behind him a few short phrases. “Be mindful of Allaah, and He will take care of you,” was the first (at-Tirmidhi). That boy, Ibn 3Abbaas, later passed them on to us all.
It may be as short as that with you. One sentence at the right moment does more than an hour of explaining.
That is why this book mostly holds what you can do today, and less of what you ought to know.
How to use this book
You needn't begin at the front. Think of one child, look up their age, and begin there.
Do you notice that you have questions yourself? Then read the foundations first after all. You pass on what you have.
First: read what is meant for you
(a) For those who teach, at school or in the mosque:
Choose one activity a lesson, and not three.
Tell parents what you did, so that they can come back to it at home.
Give no marks for what goes on in a heart.
Let a child that doesn't want to speak simply listen.
(b) For those who make stories, films or games:
Show every sentence about Allaah to somebody with knowledge.
Never depict Him, not even as a light or as a voice.
Make it beautiful, for from a careless little book a child learns that the subject doesn't matter.
Leave room at the end for a question of the child's own.
(c) For fathers and mothers:
Begin with yourself, and feel free to tell your child that you are still practising.
Do it together, even if the laundry has to wait.
Agree with each other on what you say, so that your child needn't choose.
Ask for help when things get too heavy at home. That is good care as well.
Second: take a week for one thing
A week is long enough to practise, and short enough to keep up.
It may look like this:
On Saturday, choose a Name of Allaah together, and tell in three sentences what it means.
On Sunday, look outdoors for something in which you see that Name again.
On Monday and Tuesday, use it in a supplication (doe3aa') before sleep.
On Wednesday, do something that goes with it: give something away with the Giver, forgive somebody with the Forgiver.
Keep Thursday empty. Rest is part of the plan.
On Friday, ask what has stayed, and be glad of a single word.
Third: look at the age
This book has seven groups: 0–2 years – 3–4 years – 5–6 years – 7–9 years – 10–12 years – 13–15 years – 16–18 years.
The borders are soft. A child of eight that has just moved house may well be six again for a while.
With the age, remember one word:
Feeling, up to four. Let His Name be heard with rest and warmth.
Asking, from five to nine. Answer briefly, and ask a question in return.
Doing, from ten to twelve. Give a task for which you really count on them.
Choosing, from thirteen. Explain, listen, and let go of what you can let go of.
Before you go on
Don't compare your child with another child, nor yourself with another parent.
Ask Allaah for a heart that knows Him (ma3rifah), for you and for your child.
And put this book away when your child calls you. That is where it begins.`,
        },
      ],
      title_nl: "Inleiding",
      title_en: "Introduction",
    },
    {
      title: "مقدمة:",
      sections: [
        {
          title: "",
          content: `قال أنس: أصابنا مطر ونحن مع النبي ﷺ، فكشف ثوبه حتى أصابه المطر، وقال: «لِأَنَّهُ حَدِيثُ عَهْدٍ بِرَبِّهِ» (رواه مسلم).

كان المطر عند غيره ماءً يبلل الثياب. أما هو فرأى شيئًا جاء الآن من عند ربه. وهذا هو التعظيم الذي نتعلمه في هذا الكتاب: أن ننظر إلى الأشياء نفسها، ونذكر من أرسلها.

إذا نزل المطر اليوم فافتح النافذة، ومدوا أيديكم معًا.`,
          content_nl: `Anas vertelde dat het begon te regenen toen zij bij de Profeet ﷺ waren. Hij schoof zijn kleding een stukje weg, zodat de regen hem raakte. “Omdat hij net van zijn Heer komt,” zei hij (Moeslim).

Een ander zag water waar je nat van wordt. Hij zag iets wat net door Allaah was gestuurd. Dat is de eerbied waar dit boek over gaat: naar dezelfde dingen kijken, en denken aan Wie ze stuurt.

Regent het vandaag? Doe het raam open, en steek samen je handen naar buiten.`,
          content_en: `Anas told that it began to rain when they were with the Prophet ﷺ. He moved his garment aside a little, so that the rain touched him. “Because it has just come from its Lord,” he said (Moeslim).

Somebody else saw water that makes you wet. He saw something that Allaah had just sent. That is the reverence that this book is about: looking at the same things, and thinking of Who sends them.

Does it rain today? Open the window, and hold out your hands together.`,
        },
      ],
      title_nl: "Inleiding: de regen",
      title_en: "Introduction: the rain",
    },
    {
      title: "الجزء الأول: أصول تعظيم الله",
      sections: [
        {
          title: "",
          content: `﴿وَلِلَّهِ ٱلۡأَسۡمَآءُ ٱلۡحُسۡنَىٰ فَٱدۡعُوهُ بِهَا﴾ [الأعراف: ١٨٠]

لا يعظم القلب من لا يعرفه. وأسهل طريق إلى المعرفة أن يلتقي كل اسم بساعة من اليوم:

عند الفطور الرزاق: من أين جاء القمح؟ ﴿إِنَّ ٱللَّهَ هُوَ ٱلرَّزَّاقُ ذُو ٱلۡقُوَّةِ ٱلۡمَتِينُ﴾ [الذاريات: ٥٨]

عند باب البيت خير الحافظين، كما قال يعقوب حين أراد أولاده أن يأخذوا أخاهم معهم. ﴿فَٱللَّهُ خَيۡرٌ حَٰفِظࣰا﴾ [يوسف: ٦٤]

بعد المشاجرة الغفور. ﴿لَا تَقۡنَطُواْ مِن رَّحۡمَةِ ٱللَّهِ﴾ [الزمر: ٥٣]

وعند الشكوى السميع: جاءت امرأة تشكو زوجها، فسمعها الله وأنزل في أمرها قرآنًا. ﴿قَدۡ سَمِعَ ٱللَّهُ قَوۡلَ ٱلَّتِي تُجَٰدِلُكَ فِي زَوۡجِهَا﴾ [المجادلة: ١]

ومن ضيع النهار كله فله اسم قبل النوم: الودود.`,
          content_nl: `Allaah heeft de mooiste Namen, en Hij vraagt ons Hem daarmee aan te roepen (7:180). Voor iemand die je niet kent, krijg je geen eerbied. Laat daarom elke Naam een vast moment van de dag hebben:

Bij het ontbijt: ar-Razzaaq, Die voorziet (51:58). Waar kwam het graan vandaan?

Bij de voordeur: Hij is de beste Bewaarder. Dat zei Ya3qoeb toen zijn zonen hun broer mee op reis wilden nemen (12:64).

Na een ruzie: al-Ghafoer, Die vergeeft. Wanhoop niet aan Zijn barmhartigheid (39:53).

Als iemand klaagt: as-Samie3, Die hoort. Een vrouw kwam klagen over haar man. Allaah hoorde haar, en openbaarde verzen over haar zaak (58:1).

En is de hele dag voorbijgevlogen? Dan is er nog een Naam voor het slapen: al-Wadoed, Die liefheeft.`,
          content_en: `Allaah has the most beautiful Names, and He asks us to call upon Him by them (7:180). You feel no reverence for somebody you don't know. So let each Name have its own moment of the day:

At breakfast: ar-Razzaaq, who provides (51:58). Where did the grain come from?

At the front door: He is the best of keepers. So said Ya3qoeb when his sons wanted to take their brother along on a journey (12:64).

After a quarrel: al-Ghafoer, who forgives. Don't despair of His mercy (39:53).

When somebody complains: as-Samie3, who hears. A woman came to complain of her husband. Allaah heard her, and revealed verses on her case (58:1).

And has the whole day flown by? Then there is still a Name for bedtime: al-Wadoed, who loves.`,
        },
      ],
      title_nl: "Deel één: Zijn Namen, de hele dag door",
      title_en: "Part one: His Names, all through the day",
    },
    {
      title: "الجزء الثاني: تربية الفكر والنفس والقول والعمل",
      sections: [
        {
          title: "",
          content: `بات ابن عباس وهو صغير عند خالته ميمونة، فرأى النبي ﷺ قام يصلي من الليل. قال: «فَقُمْتُ عَلَى يَسَارِهِ، فَأَخَذَنِي فَجَعَلَنِي عَنْ يَمِينِهِ» (رواه البخاري).

في هذه الليلة خمس درجات يمر بها كل ولد:

يرى: كان قريبًا فرأى.

يحب: لم يأمره أحد أن يقوم.

يقلد: فعل مثل ما رأى، وأخطأ المكان.

يُصحح له: بيد على الكتف، لا بخطبة.

يكمل وحده: ثم يختار هو يومًا أن يقوم.

فإن توقف ولدك عند درجة فارجع إلى التي قبلها، ولا تدفعه إلى التي بعدها.`,
          content_nl: `Ibn 3Abbaas logeerde als kind bij zijn tante Maymoenah. 's Nachts zag hij de Profeet ﷺ opstaan om te bidden. Hij ging links van hem staan, en de Profeet ﷺ pakte hem vast en zette hem rechts neer (al-Boechaarie).

In die ene nacht zitten vijf treden die elk kind op gaat:

Zien: hij was dichtbij, dus hij zag het.

Willen: niemand had gezegd dat hij moest opstaan.

Nadoen: hij deed wat hij zag, en stond aan de verkeerde kant.

Bijgestuurd worden: met een hand, en zonder toespraak.

Zelf doorgaan: op een dag kiest een kind er zelf voor.

Blijft je kind op een trede staan? Ga dan één trede terug, en duw het niet naar de volgende.`,
          content_en: `As a child Ibn 3Abbaas stayed the night with his aunt Maymoenah. In the night he saw the Prophet ﷺ get up to pray. He went to stand on his left, and the Prophet ﷺ took hold of him and put him on his right (al-Boechaarie).

That one night holds five steps that every child climbs:

Seeing: he was near, so he saw it.

Wanting: nobody had told him to get up.

Copying: he did what he saw, and stood on the wrong side.

Being set right: with a hand, and without a speech.

Going on alone: one day a child chooses it by themselves.

Does your child stop at a step? Then go back one, and don't push them to the next.`,
        },
      ],
      title_nl: "Deel twee: vijf treden",
      title_en: "Part two: five steps",
    },
    {
      title: "قواعد عملية\nفي توجيه أعمال القلب",
      sections: [
        {
          title: "",
          content: `إذا غار من نجاح غيره فقولا: اللهم أعطني من فضلك. ﴿وَسۡـَٔلُواْ ٱللَّهَ مِن فَضۡلِهِۦٓ﴾ [النساء: ٣٢]

إذا فرح بنفسه كثيرًا فقولا: ما شاء الله، لا قوة إلا بالله. ﴿مَا شَآءَ ٱللَّهُ لَا قُوَّةَ إِلَّا بِٱللَّهِ﴾ [الكهف: ٣٩]

إذا خاب أمله فلا تقل «لا شيء يستحق». قل: أنا حزين معك، وقد يكون في هذا خير لا نراه بعد. ﴿وَعَسَىٰٓ أَن تَكۡرَهُواْ شَيۡـࣰٔا وَهُوَ خَيۡرࣱ لَّكُمۡ﴾ [البقرة: ٢١٦]

إذا ثقل عليه ذنبه فأخبره أن الباب مفتوح في الليل والنهار. «إِنَّ اللَّهَ عَزَّ وَجَلَّ يَبْسُطُ يَدَهُ بِاللَّيْلِ لِيَتُوبَ مُسِيءُ النَّهَارِ وَيَبْسُطُ يَدَهُ بِالنَّهَارِ لِيَتُوبَ مُسِيءُ اللَّيْلِ» (رواه مسلم)

احفظ واحدة من هذه الأربع قبل أن تحتاج إليها.`,
          content_nl: `Is je kind jaloers omdat een ander iets kan of krijgt? Vraag dan samen: “O Allaah, geef mij van Uw gunst.” (4:32)

Is het erg trots op zichzelf? Wees mee blij en zeg: “Maa shaa' Allaah, laa qoewwata illaa billaah.” Dit is wat Allaah wil, en onze kracht komt van Hem (18:39).

Is het teleurgesteld? Zeg niet dat het niets voorstelt. Zeg: “Ik vind het jammer voor je. Misschien zit er iets goeds in wat we nog niet zien.” (2:216)

Zit het erover in dat het iets fout deed? Vertel dan dat de deur dag en nacht openstaat. De Profeet ﷺ zei dat Allaah 's nachts Zijn hand uitstrekt voor wie overdag iets fout deed, en overdag voor wie het 's nachts deed (Moeslim).

Leer een van deze vier uit je hoofd voordat je hem nodig hebt.`,
          content_en: `Is your child jealous because of what somebody else can do or is given? Then ask together: “O Allaah, give me of Your favour.” (4:32)

Is your child very proud of themselves? Share their joy and say: “Maa shaa' Allaah, laa qoewwata illaa billaah.” This is what Allaah wills, and our strength comes from Him (18:39).

Is your child disappointed? Don't say that it is nothing. Say: “I'm sorry for you. Perhaps there is some good in it that we can't see yet.” (2:216)

Does something that they did wrong weigh on your child? Then tell them that the door stands open day and night. The Prophet ﷺ said that Allaah stretches out His hand at night for those who did wrong by day, and by day for those who did wrong at night (Moeslim).

Learn one of these four by heart before you need it.`,
        },
      ],
      title_nl: "Wat je zegt bij een groot gevoel",
      title_en: "What you say to a great feeling",
    },
    {
      title: "الجزء الثالث: تطبيقات من الولادة إلى الثامنة عشرة",
      sections: [
        {
          title: "",
          content: `من الولادة إلى السنتين: اهمس كل ليلة بالدعاء نفسه، «بِاسْمِكَ اللَّهُمَّ أَمُوتُ وَأَحْيَا» (رواه البخاري). سيعرف نغمته قبل معناه.

٣–٤ سنوات: نزهة الشكر. ابحثا عن ثلاثة أشياء جميلة، واحمدا الله على كل واحد.

٥–٦ سنوات: ازرعا حبة فول في قطن. ﴿ءَأَنتُمۡ تَزۡرَعُونَهُۥٓ أَمۡ نَحۡنُ ٱلزَّـٰرِعُونَ﴾ [الواقعة: ٦٤]

٧–٩ سنوات: أطفئوا الأنوار ليلة صافية واخرجوا إلى النجوم. ﴿وَيَتَفَكَّرُونَ فِي خَلۡقِ ٱلسَّمَٰوَٰتِ وَٱلۡأَرۡضِ﴾ [آل عمران: ١٩١]

١٠–١٢ سنة: ضعوا وعاءً في البيت. من فعل خيرًا لله وضع فيه حصاة صغيرة، ولا يسأل أحد: ماذا فعلت؟

١٣–١٥ سنة: زر معه مريضًا. يقول الله يوم القيامة عن المريض: «لَوْ عُدْتَهُ لَوَجَدْتَنِي عِنْدَهُ» (رواه مسلم).

١٦–١٨ سنة: اترك له أن يختار ليلة يقوم في آخرها قليلًا وحده، في الوقت الذي يقول فيه ربنا: «مَنْ يَدْعُونِي فَأَسْتَجِيبَ لَهُ» (رواه البخاري).`,
          content_nl: `0–2 jaar: fluister elke avond dezelfde smeekbede: “Bismika llaahoemma amoetoe wa ahyaa.” (al-Boechaarie) Je kind kent de klank lang voor de betekenis.

3–4 jaar: maak een dankwandeling. Zoek drie mooie dingen, en dank Allaah voor elk ervan.

5–6 jaar: leg een boon op natte watten. Wie laat haar groeien, wij of Allaah? (56:64)

7–9 jaar: doe op een heldere avond alle lampen uit en ga naar de sterren kijken. Zo denken mensen na over hoe de hemelen en de aarde zijn geschapen (3:191).

10–12 jaar: zet een pot neer. Wie iets goeds deed voor Allaah, stopt er een knikker in. Niemand vraagt wat het was.

13–15 jaar: ga samen bij iemand op ziekenbezoek. Op de Dag der Opstanding zegt Allaah over een zieke: “Had je hem bezocht, dan had je Mij bij hem gevonden.” (Moeslim)

16–18 jaar: laat je kind zelf een nacht kiezen om aan het eind ervan even alleen op te staan. Dat is de tijd waarin onze Heer zegt: “Wie roept Mij aan, zodat Ik hem verhoor?” (al-Boechaarie)`,
          content_en: `0–2 years: whisper the same supplication every evening: “Bismika llaahoemma amoetoe wa ahyaa.” (al-Boechaarie) Your child knows the sound long before the meaning.

3–4 years: go for a thank-you walk. Look for three beautiful things, and thank Allaah for each.

5–6 years: put a bean on wet cotton wool. Who makes it grow, we or Allaah? (56:64)

7–9 years: on a clear evening, turn off all the lamps and go and look at the stars. So people reflect on how the heavens and the earth were created (3:191).

10–12 years: put out a jar. Whoever did something good for Allaah drops a marble into it. Nobody asks what it was.

13–15 years: visit somebody who is ill together. On the Day of Resurrection Allaah says of a sick person: “Had you visited him, you would have found Me with him.” (Moeslim)

16–18 years: let your child choose a night to get up alone for a little while at the end of it. That is the time when our Lord says: “Who calls upon Me, so that I answer?” (al-Boechaarie)`,
        },
      ],
      title_nl: "Deel drie: voor elke leeftijd één ding om te doen",
      title_en: "Part three: one thing to do for each age",
    },
  ],
  words_nl: 172_256,
  words_en: 161_957,
};

/**
 * As a default export it has no fixed name, so an importer chooses its own. The module is
 * evaluated once and importers within the same module graph receive the same object, not a copy.
 * `const` protects only the binding and nothing is frozen at run time, so code that sorts
 * `chapters` or rewrites a section in place would change the book for the other importers too;
 * copy before altering.
 */
export default book;
