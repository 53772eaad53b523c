/*
 * Supplies the complete text of one book as a single object: chapters hold sections, and both
 * carry their Arabic in the plain fields, Dutch in the `_nl` fields and English in the `_en`
 * fields. Nearly all of it is literal text. The exception is the Arabic of the very first section,
 * which goes through `openingText` while the object is being built, so that call runs once, when
 * the module is first loaded, and its result is what readers find in `content`. The order of the
 * arrays is the reading order: front matter, preface, three chapters each followed by its
 * guidances, then the conclusion.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * Long texts are template literals, so line breaks, tabs and leading spaces inside the backticks
 * belong to the text; that is why their lines start at the margin, and why a backtick or a dollar
 * sign with an opening brace must be escaped. The contents lists are typed by hand, with a tab
 * before the page number, and differ by language: chapter one is at 38 in Dutch and 37 in English.
 * Renaming a chapter means changing its title fields and those lists. The languages of a section
 * needn't run parallel: the second section has the imprint in Arabic, but the sermon in Dutch and
 * English.
 */
const book: BookText = {
  chapters: [
    {
      title: "قِيَادَةُ النَّفْسِ، أَسَاسُ طَلَبِ الْعِلْمِ",
      sections: [
        {
          title: "",
          content: openingText(
            "فهذا أول كتاب في السلسلة، وهو عن أول من نقوده: النفس. يريد الأب أن يعلم ولده، وتريد الأم أن يحب ابنها الصلاة، ثم يمضي اليوم في التعب. ولا يطلب منك هذا الكتاب أن تعرف كل شيء قبل أن تبدأ، بل أن تأخذ بيد نفسك خطوة، فيراك ولدك وأنت تمشي.",
          ),
          content_nl: `بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
Leid eerst jezelf, en zoek dan kennis
قِيَادَةُ النَّفْسِ، أَسَاسُ طَلَبِ الْعِلْمِ
Fiqh van het gezin — Boek één
Auteur: de redactie
Eerste editie — 1447 H / 2026 n.Chr.
Alle rechten voorbehouden aan de auteur. Zonder schriftelijke toestemming mag niets uit dit boek worden herdrukt, gekopieerd, vertaald of doorgegeven.
Inhoud
Vooraf: voor wie moe is en toch wil beginnen	5
De Preek van de Behoefte	7
Inleiding: drie verzen als plan	9
Waarom de preek bij jezelf begint	11
Taqwa op een gewone dinsdag	13
Wat betekent ﴿zoveel je kunt﴾?	14
Tot het laatste moment moslim	17
Verandering begint binnen	18
Eén ziel, één familie	21
De familieband bewaren	22
Je gezin beschermen	25
Woorden die recht zijn	26
Wat Allaah met je daden doet	29
Eerst doen, dan zeggen	30
Lezen in de Naam van je Heer	33
Kennis die ontzag geeft	34
Wie zich inspant, wordt geleid	36
Hoofdstuk één: de kennis die we zoeken	38
1.1 Begrijpen is meer dan weten	40
1.2 Wat iedereen moet weten	42
1.3 Wat enkelen voor allen leren	44
1.4 Eerst het eerste	46
1.5 Kennis die niets doet	48
1.6 Vragen aan wie het weet	50
Leidraden bij hoofdstuk één	51
Zeggen dat je het niet weet	54
Doen wat je zegt	55
Leren van wie jonger is	58
Klein genoeg om vol te houden	59
Navragen voordat je doorstuurt	62
Hoofdstuk twee: zo gaf de Profeet les	63
2.1 Hij zag wie er voor hem stond	66
2.2 Beetje bij beetje	67
2.3 Een vraag in plaats van een antwoord	70
2.4 Herhalen, en op tijd ophouden	71
2.5 Een fout is geen schande	73
2.6 Wat een studie geeft, en wat niet	75
Leidraden bij hoofdstuk twee	77
Zacht zijn voordat je gelijk hebt	79
Het goede moment kiezen	81
Rustig praten, ook met wie schreeuwt	83
Voordoen	85
Een voorbeeld uit de keuken	87
Hoofdstuk drie: oprecht leren, en de fitrah richting geven	89
3.1 Voor wie leer je?	91
3.2 De proef van de lege kamer	92
3.3 Wat een kind al meebrengt	95
3.4 Tawhied geeft de fitrah haar richting	96
3.5 Elke neiging een goed adres	99
Leidraden bij hoofdstuk drie	100
Vooraf even stil zijn	103
Iets goeds dat niemand hoort	104
Ook je werk is van Allaah	107
Vertellen van Wie je houdt: ﴿أَشَدُّ حُبࣰّا لِّلَّهِ﴾	108
Rust zoeken waar zij is	110
Besluit	112
Inhoud	114`,
          content_en: `بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
Lead Yourself First, Then Seek Knowledge
قِيَادَةُ النَّفْسِ، أَسَاسُ طَلَبِ الْعِلْمِ
Fiqh of the Family — Book One
Author: the editors
First edition — 1447 AH / 2026 CE
All rights reserved to the author. Nothing in this book may be reprinted, photocopied, translated or transmitted without written permission.
Contents
Before you begin: for the tired who want to start all the same	5
The Sermon of Need	7
Introduction: three verses as a plan	8
Why the sermon begins with yourself	11
Taqwa on an ordinary Tuesday	13
What does ﴿as much as you can﴾ mean?	15
A Muslim until the last moment	16
Change begins inside	18
One soul, one family	19
Keeping the ties of kinship	22
Protecting your family	24
Words that are straight	26
What Allaah does with your deeds	28
First do, then say	29
Reading in the Name of your Lord	31
Knowledge that gives awe	33
Those who strive are guided	35
Chapter one: the knowledge that we seek	37
1.1 Understanding is more than knowing	39
1.2 What everybody has to know	40
1.3 What a few learn for all	42
1.4 First things first	44
1.5 Knowledge that does nothing	46
1.6 Asking those who know	48
Guidances of chapter one	50
Saying that you don't know	52
Doing what you say	53
Learning from who is younger	55
Small enough to keep up	57
Checking before you pass it on	59
Chapter two: how the Prophet taught	61
2.1 He saw who stood before him	63
2.2 Little by little	64
2.3 A question instead of an answer	66
2.4 Repeating, and stopping in time	68
2.5 A mistake is no disgrace	70
2.6 What a course of study gives, and what it doesn't	72
Guidances of chapter two	74
Being gentle before being right	76
Choosing the good moment	77
Speaking calmly, also to those who shout	79
Showing how	81
An example from the kitchen	83
Chapter three: learning sincerely, and steering the fitrah	85
3.1 For whom do you learn?	87
3.2 The test of the empty room	88
3.3 What a child brings along	90
3.4 Tawheed gives the fitrah its direction	92
3.5 A good address for each inclination	94
Guidances of chapter three	96
A quiet moment beforehand	98
Something good that nobody hears of	100
Your work is Allaah's too	101
Telling Whom you love: ﴿أَشَدُّ حُبࣰّا لِّلَّهِ﴾	103
Seeking rest where it is	105
Conclusion	107
Contents	109`,
        },
        {
          title: "سِلْسِلَةُ فِقْهِ الْأُسْرَةِ — الْكِتَابُ الْأَوَّلُ",
          content: `الْمُؤَلِّفُ: هَيْئَةُ التَّحْرِيرِ

الطَّبْعَةُ الْأُولَى
١٤٤٧ هـ — ٢٠٢٦ م

جَمِيعُ الْحُقُوقِ مَحْفُوظَةٌ لِلْمُؤَلِّفِ
لَا يَجُوزُ طَبْعُ هَذَا الْكِتَابِ أَوْ تَصْوِيرُهُ أَوْ تَرْجَمَتُهُ أَوْ نَقْلُهُ إِلَّا بِإِذْنٍ مَكْتُوبٍ.
النَّشْرُ وَالتَّوْزِيعُ: ....................
ر.د.م.ك (ISBN): ....................
لِلتَّوَاصُلِ: ....................`,
          title_nl: "De Preek van de Behoefte (Khoetbat al-Haadjah)",
          content_nl: `خُطْبَةُ الْحَاجَةِ
Ibn Mas3oed vertelde dat de Profeet ﷺ hun deze woorden leerde om mee te beginnen (Boeloegh al-Maraam, over het huwelijk). In onze woorden: alle lof is voor Allaah. Wij prijzen Hem, vragen Hem om hulp en om vergeving, en zoeken toevlucht bij Hem tegen het kwaad in onszelf. Wie Hij leidt, brengt niemand van de weg af. Ik getuig dat er geen god is dan Allaah, en dat Mohammed Zijn dienaar en boodschapper is.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾
Jullie die geloven, wees je bewust van Allaah zoals Hem toekomt, en sterf niet anders dan als moslim.  (Aal 3Imraan: 102)
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾
Mensen, wees je bewust van jullie Heer, Die jullie schiep uit één ziel, en daaruit haar echtgenoot, en Die uit die twee veel mannen en vrouwen verspreidde. Wees je bewust van Allaah, in Wiens Naam jullie elkaar om iets vragen, en van de familiebanden. Allaah ziet jullie altijd.  (an-Nisaa': 1)
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾
Jullie die geloven, wees je bewust van Allaah en zeg wat recht is. Dan maakt Hij jullie daden goed en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt.  (al-Ahzaab: 70–71)
En dan pas volgt waar je voor kwam: een huwelijk, een les, een gesprek met je zoon.`,
          title_en: "The Sermon of Need (Khoetbat al-Haadjah)",
          content_en: `خُطْبَةُ الْحَاجَةِ
Ibn Mas3oed told that the Prophet ﷺ taught them these words to begin with (Boeloegh al-Maraam, on marriage). In our own words: all praise is for Allaah. We praise Him, ask for His help and His forgiveness, and seek refuge with Him from the evil in ourselves. Whom He guides nobody can lead astray. I bear witness that there is no god but Allaah, and that Muhammad is His servant and messenger.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾
You who believe, be mindful of Allaah as is His due, and don't die except as Muslims.  (Aal 3Imraan: 102)
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾
People, be mindful of your Lord, who created you from one soul, and from it its mate, and spread from the two many men and women. Be mindful of Allaah, in whose Name you ask things of one another, and of the ties of kinship. Allaah watches over you always.  (an-Nisaa': 1)
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾
You who believe, be mindful of Allaah and say what is straight. Then He will put your deeds right and forgive you your sins. Whoever obeys Allaah and His messenger has achieved something great.  (al-Ahzaab: 70–71)
And only then comes what you came for: a marriage, a lesson, a talk with your son.`,
        },
        {
          title: "",
          content: "",
          title_nl: "Inleiding",
          content_nl: `تَمْهِيدٌ
De drie verzen van de Preek van de Behoefte gaan over drie dingen: jijzelf, je familie en je tong. Meer heeft een gezin niet nodig om een richting te hebben. Daarom zijn zij het plan van deze hele serie.
Let op de volgorde. Voordat er iets over anderen wordt gezegd, vraagt de spreker om bescherming tegen het kwaad in zichzelf. Wie zo begint, staat niet boven zijn kinderen, maar naast hen.
Het eerste vers, over jezelf:
Het vraagt om taqwa: weten dat Allaah er is, en je daarnaar gedragen. Op een gewone dinsdag is dat de telefoon wegleggen als de adhaan klinkt, of het wisselgeld teruggeven dat je te veel kreeg.
﴿ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ﴾
Wees je bewust van Allaah zoals Hem toekomt.  (Aal 3Imraan: 102)
Schrik je daarvan? Dan is er een tweede vers dat je optilt. Je hoeft vandaag niet alles te kunnen, wel wat binnen je bereik ligt.
﴿فَٱتَّقُواْ ٱللَّهَ مَا ٱسۡتَطَعۡتُمۡ﴾
Wees je bewust van Allaah, zoveel je kunt.  (at-Taghaaboen: 16)
Het eerste vers eindigt met de laatste dag. Niemand weet wanneer die komt. Daarom stel je een verzoening niet uit, en een gebed ook niet.
﴿وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾
En sterf niet anders dan als moslim.  (Aal 3Imraan: 102)
Veel ouders zoeken een manier om hun kind te veranderen. De Qur'aan wijst eerst een andere plek aan: wat er in onszelf omgaat.
﴿إِنَّ ٱللَّهَ لَا يُغَيِّرُ مَا بِقَوۡمٍ حَتَّىٰ يُغَيِّرُواْ مَا بِأَنفُسِهِمۡ﴾
Allaah verandert de toestand van een volk niet, totdat zij veranderen wat er in henzelf is.  (ar-Ra3d: 11)
Het tweede vers, over je familie:
Het herinnert je eraan dat je man, je vrouw en je schoonmoeder uit dezelfde ziel komen als jij. Dat maakt een ruzie kleiner.
﴿خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ﴾
Hij schiep jullie uit één ziel.  (an-Nisaa': 1)
In datzelfde vers staan Allaah en de familiebanden naast elkaar. Bel vandaag dus die ene tante. Je hoeft er geen reden voor te hebben.
﴿وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَ﴾
Wees je bewust van Allaah, in Wiens Naam jullie elkaar om iets vragen, en van de familiebanden.  (an-Nisaa': 1)
Voor je gezin ben je meer dan een kostwinner of een kok. Je beschermt het, en ook daar kom jij zelf als eerste.
﴿قُوٓاْ أَنفُسَكُمۡ وَأَهۡلِيكُمۡ نَارࣰا﴾
Bescherm jezelf en je gezin tegen een vuur.  (at-Tahriem: 6)
Dat beschermen doe je niet met dreigen. Je doet het door thuis het goede gewoon te maken, en het verkeerde niet leuk.
Het derde vers, over je tong:
Recht spreken is waar spreken, en ook: zeggen wat je bedoelt, zonder steek onder water.
﴿وَقُولُواْ قَوۡلࣰا سَدِيدࣰا﴾
En zeg wat recht is.  (al-Ahzaab: 70)
Daar hangt een belofte aan. Jij let op je woorden, en Allaah zorgt voor wat jij niet in de hand hebt.
﴿يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ﴾
Dan maakt Hij jullie daden goed.  (al-Ahzaab: 71)
En dan het leren zelf:
Wie veel weet over opvoeden en het thuis niet doet, wordt in de Qur'aan vriendelijk, maar duidelijk aangesproken.
﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾
Dragen jullie de mensen op goed te zijn, en vergeten jullie jezelf?  (al-Baqarah: 44)
Het eerste woord dat werd geopenbaard, was: lees. Maar het vers gaat door, en zegt in Wiens Naam. Zo wordt leren aanbidding, ook als het om rekenen of koken gaat.
﴿ٱقۡرَأۡ بِٱسۡمِ رَبِّكَ ٱلَّذِي خَلَقَ﴾
Lees, in de Naam van jouw Heer Die schiep.  (al-3Alaq: 1)
Hoe weet je dat kennis werkt? Niet aan het aantal boeken op de plank. Je merkt het aan ontzag: je wordt er stiller en zachter van.
﴿إِنَّمَا يَخۡشَى ٱللَّهَ مِنۡ عِبَادِهِ ٱلۡعُلَمَـٰٓؤُاْ﴾
Onder Zijn dienaren hebben juist zij die weten ontzag voor Allaah.  (Faatir: 28)
Misschien denk je nu: dat haal ik nooit. Lees dan dit vers. De weg wordt niet vooraf gegeven, maar terwijl je loopt.
﴿وَٱلَّذِينَ جَٰهَدُواْ فِينَا لَنَهۡدِيَنَّهُمۡ سُبُلَنَا﴾
Wie zich voor Ons inspannen, leiden Wij op Onze wegen.  (al-3Ankaboet: 69)
Na dit boek volgen er meer: over de aard van de mens, over eerbied voor Allaah, over oprechtheid en geduld. Je kunt ze in elke volgorde lezen, maar dit is een goed begin.
Lees met een potlood, en onderstreep per hoofdstuk niet meer dan één zin. Die ene zin doe je deze week.
Lees samen, als het kan. Wie alleen leest, denkt al gauw: dit zou hij eens moeten horen. Wie samen leest, hoort het zelf ook.
En begin met een smeekbede. Niet omdat het zo hoort, maar omdat je hulp nodig hebt.`,
          title_en: "Introduction",
          content_en: `تَمْهِيدٌ
The three verses of the Sermon of Need are about three things: yourself, your family and your tongue. A family needs no more to have a direction. That is why they are the plan of this whole series.
Mind the order. Before anything is said about others, the speaker asks for protection from the evil in himself. Whoever begins like that doesn't stand above his children, but beside them.
The first verse, on yourself:
It asks for taqwa: knowing that Allaah is there, and behaving accordingly. On an ordinary Tuesday that means putting the phone away when the adhaan sounds, or giving back the change that was too much.
﴿ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ﴾
Be mindful of Allaah as is His due.  (Aal 3Imraan: 102)
Does that alarm you? Then there is a second verse that lifts you up. You needn't manage everything today, only what is within your reach.
﴿فَٱتَّقُواْ ٱللَّهَ مَا ٱسۡتَطَعۡتُمۡ﴾
Be mindful of Allaah, as much as you can.  (at-Taghaaboen: 16)
The first verse ends with the last day. Nobody knows when it comes. So you don't put off making peace, nor a prayer.
﴿وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾
And don't die except as Muslims.  (Aal 3Imraan: 102)
Many parents look for a way to change their child. The Qur'aan first points to another place: what goes on within ourselves.
﴿إِنَّ ٱللَّهَ لَا يُغَيِّرُ مَا بِقَوۡمٍ حَتَّىٰ يُغَيِّرُواْ مَا بِأَنفُسِهِمۡ﴾
Allaah doesn't change the state of a people until they change what is within themselves.  (ar-Ra3d: 11)
The second verse, on your family:
It reminds you that your husband, your wife and your mother-in-law come from the same soul as you. That makes a quarrel smaller.
﴿خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ﴾
He created you from one soul.  (an-Nisaa': 1)
In that same verse Allaah and the ties of kinship stand side by side. So ring that one aunt today. You need no reason for it.
﴿وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَ﴾
Be mindful of Allaah, in whose Name you ask things of one another, and of the ties of kinship.  (an-Nisaa': 1)
To your family you are more than a breadwinner or a cook. You protect it, and there too you yourself come first.
﴿قُوٓاْ أَنفُسَكُمۡ وَأَهۡلِيكُمۡ نَارࣰا﴾
Protect yourselves and your families from a fire.  (at-Tahriem: 6)
You don't protect them with threats. You do it by making what is good the usual thing at home, and what is wrong no fun.
The third verse, on your tongue:
Straight words are true words, and also: saying what you mean, without a hidden sting.
﴿وَقُولُواْ قَوۡلࣰا سَدِيدࣰا﴾
And say what is straight.  (al-Ahzaab: 70)
A promise goes with it. You watch your words, and Allaah sees to what isn't in your hands.
﴿يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ﴾
Then He will put your deeds right.  (al-Ahzaab: 71)
And then learning itself:
Whoever knows much about upbringing and doesn't do it at home is addressed by the Qur'aan kindly, but clearly.
﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾
Do you tell people to be good, and forget yourselves?  (al-Baqarah: 44)
The first word that was revealed was: read. But the verse goes on, and says in whose Name. So learning becomes worship, even if it is about sums or cooking.
﴿ٱقۡرَأۡ بِٱسۡمِ رَبِّكَ ٱلَّذِي خَلَقَ﴾
Read, in the Name of your Lord who created.  (al-3Alaq: 1)
How do you know that knowledge works? Not by the number of books on the shelf. You notice it by awe: it makes you quieter and gentler.
﴿إِنَّمَا يَخۡشَى ٱللَّهَ مِنۡ عِبَادِهِ ٱلۡعُلَمَـٰٓؤُاْ﴾
Among His servants it is those who know who stand in awe of Allaah.  (Faatir: 28)
Perhaps you think by now: I'll never manage that. Then read this verse. The road isn't given beforehand, but while you walk.
﴿وَٱلَّذِينَ جَٰهَدُواْ فِينَا لَنَهۡدِيَنَّهُمۡ سُبُلَنَا﴾
Those who strive for Us We guide on Our ways.  (al-3Ankaboet: 69)
More books follow this one: on human nature, on reverence for Allaah, on sincerity and patience. You can read them in any order, but this is a good beginning.
Read with a pencil, and underline no more than one sentence a chapter. That one sentence you do this week.
Read together, if you can. Whoever reads alone soon thinks: he ought to hear this. Whoever reads together hears it too.
And begin with a supplication. Not because that is the custom, but because you need help.`,
        },
      ],
      title_nl: "Leid eerst jezelf",
      title_en: "Lead yourself first",
    },
    {
      title: "تَمْهِيدٌ",
      sections: [
        {
          title: "",
          content: `كُتب هذا الكتاب لأب يعود متعبًا، ولأم لم تجلس منذ الفجر. يقولان: سنتعلم حين نفرغ. والفراغ لا يأتي وحده.

لذلك جعلنا كل فصل قصيرًا، يُقرأ والشاي يبرد. ومن نام قبل آخر الصفحة فلا بأس، فالصفحة تنتظر.`,
          content_nl: `Dit boek is voor de vader die moe thuiskomt, en voor de moeder die sinds fajr niet heeft gezeten. Zij zeggen: “We gaan leren als het rustig is.” Maar rustig wordt het niet vanzelf.

Daarom is elk hoofdstuk kort genoeg om te lezen terwijl je thee afkoelt. Val je voor het eind in slaap? Dat geeft niet. De bladzijde wacht wel.`,
          content_en: `This book is for the father who comes home tired, and for the mother who hasn't sat down since fajr. They say: “We'll learn when things are quiet.” But things don't get quiet by themselves.

That is why each chapter is short enough to read while your tea cools. Do you fall asleep before the end? Never mind. The page will wait.`,
        },
      ],
      title_nl: "Vooraf",
      title_en: "Before you begin",
    },
    {
      title: "مُقَدِّمَةٌ",
      sections: [
        {
          title: "",
          content: `في خطبة الحاجة ثلاث آيات، وفي كل مساء ثلاثة أسئلة تخرج منها:

هل ذكرت الله اليوم حيث لم يرني أحد؟ ﴿ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ﴾ [آل عمران: ١٠٢]

هل وصلت من أهلي من يحتاج إلي؟ ﴿وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَ﴾ [النساء: ١]

ماذا بنى لساني، وماذا كسر؟ ﴿وَقُولُواْ قَوۡلࣰا سَدِيدࣰا﴾ [الأحزاب: ٧٠]

أجب بكلمة واحدة ثم نم. فما كان خيرًا فاحمد الله عليه، وما كان غير ذلك فاستغفره، وأصلحه غدًا.`,
          content_nl: `De Preek van de Behoefte heeft drie verzen. Uit elk vers komt één vraag voor de avond:

Heb ik vandaag aan Allaah gedacht waar niemand mij zag? (3:102)

Heb ik iemand van mijn familie aandacht gegeven die mij nodig had? (4:1)

Wat heeft mijn tong vandaag opgebouwd, en wat heeft hij gebroken? (33:70)

Antwoord met één woord, en ga slapen. Was het goed, dank Allaah dan. Was het dat niet, vraag Hem om vergeving en maak het morgen weer in orde.`,
          content_en: `The Sermon of Need has three verses. From each comes one question for the evening:

Did I think of Allaah today where nobody saw me? (3:102)

Did I give time to somebody of my family who needed me? (4:1)

What did my tongue build today, and what did it break? (33:70)

Answer with a single word, and go to sleep. If it was good, thank Allaah. If it wasn't, ask for His forgiveness and put it right tomorrow.`,
        },
      ],
      title_nl: "Drie vragen voor de avond",
      title_en: "Three questions for the evening",
    },
    {
      title: "الْفَصْلُ الْأَوَّلُ: الْعِلْمُ الَّذِي نَطْلُبُهُ",
      sections: [
        {
          title: "",
          content: `١.١ الفهم أكثر من المعرفة. قال النبي ﷺ: «مَنْ يُرِدِ اللَّهُ بِهِ خَيْرًا يُفَقِّهْهُ فِي الدِّينِ» (رواه البخاري). فالفقه أن تفهم ما يريده الله منك الآن، في هذا البيت ومع هؤلاء الأولاد.

١.٢ من العلم ما يحتاج إليه كل أحد: ما تصح به صلاتك وصيامك، وما يحل لك في مالك وعملك. ابدأ بما ستفعله غدًا.

١.٣ ومنه ما يحمله بعض الناس عن الجميع، فلا تحزن إن لم تكن عالمًا. ﴿فَلَوۡلَا نَفَرَ مِن كُلِّ فِرۡقَةࣲ مِّنۡهُمۡ طَآئِفَةࣱ لِّيَتَفَقَّهُواْ فِي ٱلدِّينِ﴾ [التوبة: ١٢٢]

١.٤ وللعلم ترتيب. لما أرسل النبي ﷺ معاذًا إلى اليمن أوصاه أن يبدأ بعبادة الله، ثم الصلاة، ثم الزكاة (رواه البخاري). فلا تبدأ مع ولدك بآخر الكتاب.

١.٥ وكان النبي ﷺ يدعو: «اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنْ عِلْمٍ لاَ يَنْفَعُ» (رواه مسلم). فما سمعته ولم يغير شيئًا فقف عنده قبل أن تطلب غيره.

١.٦ وما لم تعرفه فاسأل عنه. ﴿فَسۡـَٔلُوٓاْ أَهۡلَ ٱلذِّكۡرِ إِن كُنتُمۡ لَا تَعۡلَمُونَ﴾ [النحل: ٤٣]`,
          content_nl: `1.1 Begrijpen is meer dan weten. De Profeet ﷺ zei: “Als Allaah het goede met iemand voorheeft, geeft Hij hem begrip van de godsdienst.” (al-Boechaarie) Begrip is weten wat Allaah nu van je vraagt, in dit huis en met deze kinderen.

1.2 Sommige kennis heeft iedereen nodig: wat je gebed en je vasten geldig maakt, en wat er mag met je geld en op je werk. Begin bij wat je morgen gaat doen.

1.3 Andere kennis dragen enkelen voor allen. Je schiet dus niet tekort als je geen geleerde bent. De Qur'aan noemt een groep die zich in de godsdienst verdiept, en daarna haar mensen leert (9:122).

1.4 Kennis heeft een volgorde. Toen de Profeet ﷺ Moe3aadh naar Jemen stuurde, liet hij hem beginnen met de aanbidding van Allaah, daarna het gebed, en daarna de zakaat (al-Boechaarie). Begin met je kind dus niet achter in het boek.

1.5 De Profeet ﷺ vroeg: “O Allaah, ik zoek toevlucht bij U tegen kennis die geen nut heeft.” (Moeslim) Hoorde je iets wat niets veranderde? Blijf daar dan even bij voordat je iets nieuws zoekt.

1.6 En wat je niet weet, vraag je aan wie het weet (16:43).`,
          content_en: `1.1 Understanding is more than knowing. The Prophet ﷺ said: “When Allaah wishes somebody well, He gives them understanding of the religion.” (al-Boechaarie) Understanding is knowing what Allaah asks of you now, in this house and with these children.

1.2 Some knowledge everybody needs: what makes your prayer and your fast valid, and what is allowed with your money and at your work. Begin with what you are going to do tomorrow.

1.3 Other knowledge is carried by a few for all. So you don't fall short by not being a scholar. The Qur'aan speaks of a group that goes deeply into the religion, and teaches its people afterwards (9:122).

1.4 Knowledge has an order. When the Prophet ﷺ sent Moe3aadh to Yemen, he had him begin with the worship of Allaah, then prayer, and then zakaah (al-Boechaarie). So don't begin with your child at the back of the book.

1.5 The Prophet ﷺ asked: “O Allaah, I seek refuge with You from knowledge that is of no use.” (Moeslim) Did you hear something that changed nothing? Stay with it for a while before you look for more.

1.6 And what you don't know you ask of those who do (16:43).`,
        },
      ],
      title_nl: "Hoofdstuk één: de kennis die we zoeken",
      title_en: "Chapter one: the knowledge that we seek",
    },
    {
      title: "هِدَايَاتُ الْفَصْلِ الْأَوَّلِ",
      sections: [
        {
          title: "",
          content: `قل «لا أدري» أمام أولادك اليوم مرة واحدة، ثم ابحثوا معًا. ﴿وَلَا تَقۡفُ مَا لَيۡسَ لَكَ بِهِۦ عِلۡمٌ﴾ [الإسراء: ٣٦]

لا تعظ بشيء قبل أن تفعله يومًا كاملًا. ﴿لِمَ تَقُولُونَ مَا لَا تَفۡعَلُونَ﴾ [الصف: ٢]

اطلب من أصغر من في البيت أن يعلمك شيئًا يعرفه. ﴿وَفَوۡقَ كُلِّ ذِي عِلۡمٍ عَلِيمࣱ﴾ [يوسف: ٧٦]

اختر عشر دقائق في اليوم، ولا تزدها قبل أن تثبت. ﴿لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا﴾ [البقرة: ٢٨٦]

لا ترسل خبرًا دينيًا إلى أحد حتى تعرف من أين جاء. ﴿إِن جَآءَكُمۡ فَاسِقُۢ بِنَبَإࣲ فَتَبَيَّنُوٓاْ﴾ [الحجرات: ٦]`,
          content_nl: `Zeg vandaag één keer “dat weet ik niet” waar je kinderen bij zijn, en zoek het samen op. De Qur'aan vraagt ons niet achter iets aan te lopen waar we geen kennis van hebben (17:36).

Geef geen raad over iets wat je zelf nog geen hele dag hebt gedaan. “Waarom zeggen jullie wat jullie niet doen?” vraagt Allaah (61:2).

Laat de jongste in huis je iets leren wat hij al kan. Boven ieder die weet, staat Iemand Die meer weet (12:76).

Kies tien minuten per dag, en maak er pas meer van als die tien vanzelf gaan. Allaah vraagt van niemand meer dan hij kan dragen (2:286).

Stuur geen bericht over de godsdienst door voordat je weet waar het vandaan komt. Nieuws van iemand die niet te vertrouwen is, ga je eerst na (49:6).`,
          content_en: `Say “I don't know” once today with your children there, and look it up together. The Qur'aan asks us not to follow what we have no knowledge of (17:36).

Give no advice on what you haven't done yourself for a whole day. “Why do you say what you don't do?” Allaah asks (61:2).

Let the youngest in the house teach you something that they can do already. Above everyone who knows is One who knows more (12:76).

Choose ten minutes a day, and make it more only when those ten come by themselves. Allaah asks of nobody more than they can bear (2:286).

Don't pass on a message about the religion before you know where it comes from. News from somebody who can't be trusted you check first (49:6).`,
        },
      ],
      title_nl: "Leidraden bij hoofdstuk één",
      title_en: "Guidances of chapter one",
    },
    {
      title: "الْفَصْلُ الثَّانِي: هَكَذَا عَلَّمَ النَّبِيُّ ﷺ",
      sections: [
        {
          title: "",
          content: `٢.١ كان يرى من أمامه. تكلم معاوية بن الحكم في الصلاة وهو لا يعلم أن ذلك لا يجوز، فعلمه النبي ﷺ بعدها بهدوء. قال معاوية: «فَوَاللَّهِ مَا كَهَرَنِي وَلاَ ضَرَبَنِي وَلاَ شَتَمَنِي» (رواه مسلم).

٢.٢ نزل القرآن شيئًا بعد شيء، فلا تعط ولدك في يوم ما يكفي سنة. ﴿وَقُرۡءَانࣰا فَرَقۡنَٰهُ لِتَقۡرَأَهُۥ عَلَى ٱلنَّاسِ عَلَىٰ مُكۡثࣲ﴾ [الإسراء: ١٠٦]

٢.٣ سأل أصحابه يومًا عن شجرة لا يسقط ورقها تشبه المسلم، وانتظر حتى فكروا، ثم قال إنها النخلة (رواه البخاري). السؤال يوقظ، والجواب السريع ينيم.

٢.٤ كان يعيد الكلمة ثلاثًا لتُفهم، وكان يختار لموعظته أيامًا حتى لا يملوا (رواهما البخاري).

٢.٥ بال أعرابي في المسجد فقال النبي ﷺ: «دَعُوهُ» (رواه البخاري). أصلح المكان ولم يكسر الرجل.

٢.٦ الدراسة ترتب المسائل وتدرب على الدقة، وهذا خير. أما النبي ﷺ فكان يزكيهم ويعلمهم معًا. ﴿يَتۡلُواْ عَلَيۡهِمۡ ءَايَٰتِهِۦ وَيُزَكِّيهِمۡ وَيُعَلِّمُهُمُ ٱلۡكِتَٰبَ وَٱلۡحِكۡمَةَ﴾ [الجمعة: ٢] فاسأل بعد كل درس: ماذا تعلمت؟ وماذا تغير فيَّ؟`,
          content_nl: `2.1 Hij zag wie er voor hem stond. Moe3aawiyah ibn al-Hakam praatte tijdens het gebed, omdat hij niet wist dat het niet mocht. De Profeet ﷺ legde het hem daarna rustig uit. Moe3aawiyah vertelde dat hij hem niet afsnauwde, niet sloeg en niet uitschold (Moeslim).

2.2 De Qur'aan kwam beetje bij beetje, zodat de mensen hem rustig konden horen (17:106). Geef je kind dus niet op één dag wat genoeg is voor een jaar.

2.3 Eens vroeg hij zijn metgezellen welke boom zijn bladeren nooit verliest en op een moslim lijkt. Hij liet hen nadenken, en zei toen pas dat het de dadelpalm is (al-Boechaarie). Van een vraag word je wakker. Van een snel antwoord niet.

2.4 Hij herhaalde een woord drie keer, en hij koos zijn dagen om toe te spreken, zodat niemand er genoeg van kreeg (al-Boechaarie).

2.5 Een bedoeïen plaste in de moskee. “Laat hem,” zei de Profeet ﷺ, en toen de man klaar was, liet hij water brengen (al-Boechaarie). De vloer werd schoon, en de man bleef heel.

2.6 Een studie brengt orde en leert je nauwkeurig te zijn. Dat is iets goeds. De Profeet ﷺ deed er nog iets bij: hij zuiverde hen én gaf hun les (62:2). Vraag na elke les dus twee dingen: wat weet ik nu, en wat is er in mij veranderd?`,
          content_en: `2.1 He saw who stood before him. Moe3aawiyah ibn al-Hakam talked during the prayer, because he didn't know that it isn't allowed. Afterwards the Prophet ﷺ explained it to him calmly. Moe3aawiyah told that he didn't snap at him, hit him or scold him (Moeslim).

2.2 The Qur'aan came little by little, so that people could hear it at their ease (17:106). So don't give your child in one day what would do for a year.

2.3 Once he asked his companions which tree never loses its leaves and resembles a Muslim. He let them think, and only then said that it is the date palm (al-Boechaarie). A question wakes you up. A quick answer doesn't.

2.4 He repeated a word three times, and he chose his days for admonishing, so that nobody would tire of it (al-Boechaarie).

2.5 A bedouin urinated in the mosque. “Leave him,” said the Prophet ﷺ, and when the man had finished he had water brought (al-Boechaarie). The floor came clean, and the man stayed whole.

2.6 A course of study brings order and teaches you to be exact. That is a good thing. The Prophet ﷺ did something more: he purified them and taught them (62:2). So ask two things after every lesson: what do I know now, and what has changed in me?`,
        },
      ],
      title_nl: "Hoofdstuk twee: zo gaf de Profeet ﷺ les",
      title_en: "Chapter two: how the Prophet ﷺ taught",
    },
    {
      title: "هِدَايَاتُ الْفَصْلِ الثَّانِي",
      sections: [
        {
          title: "",
          content: `اخفض صوتك قبل أن تصحح، فاللين هو الذي أبقى الناس حول النبي ﷺ. ﴿فَبِمَا رَحۡمَةࣲ مِّنَ ٱللَّهِ لِنتَ لَهُمۡ﴾ [آل عمران: ١٥٩]

اختر للكلمة وقتها: لا عند الجوع، ولا أمام الضيوف، ولا على باب المدرسة. ﴿ٱدۡعُ إِلَىٰ سَبِيلِ رَبِّكَ بِٱلۡحِكۡمَةِ وَٱلۡمَوۡعِظَةِ ٱلۡحَسَنَةِ﴾ [النحل: ١٢٥]

إذا صرخ ولدك فلا ترفع صوتك فوق صوته. أُمر موسى أن يلين القول لفرعون نفسه. ﴿فَقُولَا لَهُۥ قَوۡلࣰا لَّيِّنࣰا﴾ [طه: ٤٤]

افعل الشيء أمامه مرتين قبل أن تشرحه مرة. ﴿لَّقَدۡ كَانَ لَكُمۡ فِي رَسُولِ ٱللَّهِ أُسۡوَةٌ حَسَنَةࣱ﴾ [الأحزاب: ٢١]

اشرح المعنى الكبير بشيء في المطبخ: البذرة للكلمة الطيبة، والملح للصدق. ﴿ضَرَبَ ٱللَّهُ مَثَلࣰا كَلِمَةࣰ طَيِّبَةࣰ كَشَجَرَةࣲ طَيِّبَةٍ﴾ [إبراهيم: ٢٤]`,
          content_nl: `Laat je stem zakken voordat je verbetert. Omdat de Profeet ﷺ zacht was, bleven de mensen bij hem (3:159).

Kies voor een moeilijk woord een goed moment: niet als iedereen honger heeft, niet waar bezoek bij is, en niet bij het schoolhek. Uitnodigen doe je met wijsheid en mooie raad (16:125).

Schreeuwt je kind? Ga er dan niet overheen. Moesaa moest zelfs tegen Farao zacht praten (20:44).

Doe iets twee keer voor, voordat je het één keer uitlegt. In de boodschapper van Allaah hebben we een voorbeeld om na te doen (33:21).

Leg iets groots uit met iets uit de keuken: een zaadje voor een goed woord, zout voor eerlijkheid. Zo vergelijkt ook de Qur'aan een goed woord met een goede boom (14:24).`,
          content_en: `Lower your voice before you correct. Because the Prophet ﷺ was gentle, people stayed with him (3:159).

Choose a good moment for a hard word: not when everybody is hungry, not with visitors there, and not at the school gate. One invites with wisdom and fine advice (16:125).

Does your child shout? Then don't go over the top of it. Moesaa had to speak gently even to Pharaoh (20:44).

Show a thing twice before you explain it once. In the messenger of Allaah we have an example to follow (33:21).

Explain something great with something from the kitchen: a seed for a good word, salt for honesty. The Qur'aan too compares a good word with a good tree (14:24).`,
        },
      ],
      title_nl: "Leidraden bij hoofdstuk twee",
      title_en: "Guidances of chapter two",
    },
    {
      title: "الْفَصْلُ الثَّالِثُ: الْإِخْلَاصُ وَقِيَادَةُ الْفِطْرَةِ بِالتَّوْحِيدِ",
      sections: [
        {
          title: "",
          content: `٣.١ لمن تتعلم؟ ذكر النبي ﷺ رجلًا تعلم العلم وقرأ القرآن ليقال عنه عالم وقارئ، فكان من أول من يُقضى عليهم يوم القيامة (رواه مسلم). فالعلم نفسه لا يكفي، بل القلب الذي يحمله.

٣.٢ والامتحان سهل: هل تقرأ إذا لم يعلم أحد أنك قرأت؟ ومن وجد في نفسه حب المدح فليكمل العمل ويصحح النية، ولا يترك الخير.

٣.٣ وولدك لا يبدأ من الصفر. قال النبي ﷺ: «مَا مِنْ مَوْلُودٍ إِلاَّ يُولَدُ عَلَى الْفِطْرَةِ» (رواه البخاري).

٣.٤ والتوحيد يعطي هذه الفطرة وجهتها. ﴿فَأَقِمۡ وَجۡهَكَ لِلدِّينِ حَنِيفࣰاۚ فِطۡرَتَ ٱللَّهِ ٱلَّتِي فَطَرَ ٱلنَّاسَ عَلَيۡهَا﴾ [الروم: ٣٠]

٣.٥ فلا تقتل في ولدك ميلًا خلقه الله فيه، بل أعطه عنوانًا صحيحًا: من يحب أن يفوز فليسابق إلى الخير، ومن يخاف فليعرف بمن يحتمي، ومن يحب أن يملك فليذق لذة العطاء.`,
          content_nl: `3.1 Voor wie leer je? De Profeet ﷺ vertelde over een man die kennis zocht en de Qur'aan las om geleerde en voordrager genoemd te worden. Hij is een van de eersten over wie op de Dag der Opstanding wordt geoordeeld (Moeslim). Kennis alleen is dus niet genoeg. Het gaat ook om het hart dat haar draagt.

3.2 De proef is eenvoudig: lees je ook als niemand weet dat je leest? Merk je dat je graag geprezen wordt, stop dan niet met het goede. Ga door, en zet je bedoeling weer recht.

3.3 Je kind begint niet bij nul. De Profeet ﷺ zei: “Elk kind wordt geboren met de fitrah.” (al-Boechaarie)

3.4 De tawhied, het geloof dat Allaah één is, geeft die aanleg haar richting (30:30).

3.5 Onderdruk dus niet wat Allaah in je kind heeft gelegd. Geef het een goed adres. Wie graag wint, wedijvert in het goede. Wie bang is, leert bij Wie hij kan schuilen. En wie graag bezit, mag proeven hoe fijn geven is.`,
          content_en: `3.1 For whom do you learn? The Prophet ﷺ told of a man who sought knowledge and read the Qur'aan to be called a scholar and a reciter. He is among the first to be judged on the Day of Resurrection (Moeslim). So knowledge alone isn't enough. The heart that carries it matters too.

3.2 The test is simple: do you also read when nobody knows that you do? If you notice that you like to be praised, don't stop doing good. Go on, and put your intention straight again.

3.3 Your child doesn't start from nothing. The Prophet ﷺ said: “Every child is born with the fitrah.” (al-Boechaarie)

3.4 Tawheed, the belief that Allaah is one, gives that nature its direction (30:30).

3.5 So don't suppress what Allaah has put into your child. Give it a good address. A child that likes to win can compete in doing good. One that is afraid learns with Whom to shelter. And one that likes to own things may taste how good it is to give.`,
        },
      ],
      title_nl: "Hoofdstuk drie: oprecht leren, en de fitrah richting geven",
      title_en: "Chapter three: learning sincerely, and steering the fitrah",
    },
    {
      title: "هِدَايَاتُ الْفَصْلِ الثَّالِثِ",
      sections: [
        {
          title: "",
          content: `اسكت نصف دقيقة قبل أن تصلي أو تعلم، واسأل نفسك: لمن هذا؟ ﴿وَمَآ أُمِرُوٓاْ إِلَّا لِيَعۡبُدُواْ ٱللَّهَ مُخۡلِصِينَ لَهُ ٱلدِّينَ﴾ [البينة: ٥]

افعل اليوم خيرًا لا تخبر به أحدًا، ولا من في البيت. ﴿إِنَّمَا نُطۡعِمُكُمۡ لِوَجۡهِ ٱللَّهِ لَا نُرِيدُ مِنكُمۡ جَزَآءࣰ وَلَا شُكُورًا﴾ [الإنسان: ٩]

قل عند باب العمل إن تعبك هذا لله أيضًا، فهو رزق أولادك. ﴿قُلۡ إِنَّ صَلَاتِي وَنُسُكِي وَمَحۡيَايَ وَمَمَاتِي لِلَّهِ رَبِّ ٱلۡعَٰلَمِينَ﴾ [الأنعام: ١٦٢]

أخبر أولادك عند النوم لماذا تحب الله، بكلامك أنت لا بكلام محفوظ. ﴿وَٱلَّذِينَ ءَامَنُوٓاْ أَشَدُّ حُبࣰّا لِّلَّهِ﴾ [البقرة: ١٦٥]

وإذا ضاق صدرك من كثرة ما ينبغي أن تتعلمه فأغلق الكتاب واذكر الله. ﴿أَلَا بِذِكۡرِ ٱللَّهِ تَطۡمَئِنُّ ٱلۡقُلُوبُ﴾ [الرعد: ٢٨]`,
          content_nl: `Wees een halve minuut stil voordat je bidt of iets uitlegt, en vraag je af: voor Wie is dit? Meer dan zuiver Allaah aanbidden wordt er niet van ons gevraagd (98:5).

Doe vandaag iets goeds waar je niemand over vertelt, ook thuis niet. Er zijn mensen die eten geven en geen dank verwachten (76:9).

Zeg bij de deur van je werk dat ook deze moeheid voor Allaah is. Je zorgt er je kinderen mee, en heel ons leven is van Hem (6:162).

Vertel je kinderen bij het slapengaan waarom jij van Allaah houdt. Doe dat in je eigen woorden, want wie gelooft, houdt het meest van Hem (2:165).

Word je benauwd van alles wat je nog moet leren? Doe het boek dicht en gedenk Allaah. Daar vindt een hart rust (13:28).`,
          content_en: `Be quiet for half a minute before you pray or explain something, and ask yourself: for Whom is this? No more is asked of us than to worship Allaah purely (98:5).

Do something good today that you tell nobody about, not even at home. There are people who give food and expect no thanks (76:9).

Say at the door of your work that this tiredness is for Allaah too. It feeds your children, and our whole life is His (6:162).

At bedtime, tell your children why you love Allaah. Do it in your own words, for those who believe love Him most (2:165).

Does all that you have yet to learn weigh on you? Close the book and remember Allaah. There a heart finds rest (13:28).`,
        },
      ],
      title_nl: "Leidraden bij hoofdstuk drie",
      title_en: "Guidances of chapter three",
    },
    {
      title: "خَاتِمَةُ الْكِتَابِ",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «كُلُّكُمْ رَاعٍ» (رواه البخاري). وأول من في رعيتك أنت.

فإن خرجت من هذا الكتاب بعادة واحدة فقد قرأته كله. اكتبها هنا في قلبك، وأخبر بها واحدًا من أهلك يسألك عنها بعد أسبوع.

اللهم علمنا ما ينفعنا، وأصلح لنا أنفسنا وأهلينا.`,
          content_nl: `De Profeet ﷺ zei: “Ieder van jullie is een herder.” (al-Boechaarie) En de eerste voor wie jij zorgt, ben jijzelf.

Houd je aan dit boek één gewoonte over, dan heb je het helemaal gelezen. Kies haar nu, en vertel haar aan iemand thuis die er over een week naar vraagt.

O Allaah, leer ons wat nuttig is, en maak onszelf en onze gezinnen beter.`,
          content_en: `The Prophet ﷺ said: “Each of you is a shepherd.” (al-Boechaarie) And the first in your care is you.

If one habit stays with you from this book, you have read all of it. Choose it now, and tell somebody at home who will ask about it in a week.

O Allaah, teach us what is useful, and mend ourselves and our families.`,
        },
      ],
      title_nl: "Besluit",
      title_en: "Conclusion",
    },
  ],
  words_nl: 41_914,
  words_en: 41_133,
};

/**
 * Importers all receive this same object, not a copy. `const` only fixes the binding, so a change
 * made to a chapter by one importer would be seen by the others; treat it as read-only. The word
 * counts just above are literals too, with underscores that only group the digits (`41_914` is the
 * number 41914), and nothing here recalculates them when the text is edited. As a default export
 * it has no fixed name outside, so the importer chooses one.
 */
export default book;
