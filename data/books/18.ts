/*
 * Holds a trilingual book on the ways a marriage can end other than by the husband's own divorce,
 * as plain data with no functions. The Arabic sits in the unsuffixed title and content fields,
 * with Dutch and English beside it under _nl and _en. Chapters are grouped by kind of ending in
 * seven module-private arrays, and the object at the bottom joins these into one list and becomes
 * the default export. The order of that join is the reading order, and some texts rely on it by
 * pointing to earlier or later chapters. The types are imported with "import type", so they check
 * the literals at compile time and leave no import at run time.
 */
import type { BookChapter, BookText } from "./types";

/**
 * The three long lessons that later groups build on, so they come first: the oath of al-Ielaa',
 * adz-Dzihaar, then al-Khoel3. Their bodies are template literals, in which line breaks are
 * content: the Arabic parts paragraphs with a blank line, Dutch and English with a single break.
 * Indenting a continuation line would put those spaces into the text, and a backtick or a dollar
 * sign with an opening brace would need escaping. In al-Khoel3 the question numbers run from 1 to
 * 16 and restart at 1 to 9 for the twelfth lesson, so a number alone doesn't identify a question.
 */
const FIRST_LESSONS: BookChapter[] = [
  {
    title: "مقدمة",
    sections: [
      {
        content: `تَكَلَّمنا في الدروس الماضية عن الطلاق وأحكامه. وليس الطلاقُ وحدَهُ ما يُنهي الزواج؛ فقد يَنتَهي باتفاقٍ بين الزوجَين، أو بحكم قاضٍ، أو بموت أحدِهما.

ولكلِّ بابٍ من هذه الأبواب حقوقُهُ وعِدَّتُه [أي مدّةُ الانتظار بعدَه]. فمَن عَرَفَ بابَهُ عَرَفَ ماذا يَسأل.

ومَن كان خائفًا في بيته فلْيَطلُب الأمانَ أولًا، ولا يَنتَظِر حتى يُتِمَّ قراءةَ الكتاب.

ونَبدأُ بيَمينَين كان الناسُ قبل الإسلام يَترُكون بهما المرأة، لا هي زوجةٌ ولا هي حُرّة. والأولُ منهما الإيلاء.

والإيلاءُ أن يَحلِفَ الرجلُ ألّا يَقرَبَ زوجتَه [في الفراش]. ومثالُهُ اليومَ أن يَغضَبَ فيَقول: «واللهِ لا أنامُ معكِ سنة».

وهذه اليمينُ تُؤذي المرأةَ كلَّ ليلة، وقد لا يَعلَمُ بها أحد.

وقد جَعَلَ القرآنُ لهذه اليمين نهايةً معلومة، ولم يَترُك المرأةَ معلّقة:

في سورة البقرة (٢٢٦ و٢٢٧): «لِّلَّذِينَ يُؤۡلُونَ مِن نِّسَآئِهِمۡ تَرَبُّصُ أَرۡبَعَةِ أَشۡهُرࣲۖ فَإِن فَآءُو فَإِنَّ ٱللَّهَ غَفُورࣱ رَّحِيمࣱ وَإِنۡ عَزَمُواْ ٱلطَّلَٰقَ فَإِنَّ ٱللَّهَ سَمِيعٌ عَلِيمࣱ».

١) فمَن حَلَفَ على مدّةٍ قصيرةٍ ثم وفّى بها فلا شيءَ عليه. وقد حَلَفَ النبيُّ صلى الله عليه وسلم مرّةً فقال: «آلَيْتُ مِنْهُنَّ شَهْرًا» (رواه البخاري)، ثم رَجَعَ إلى أهله بعد الشهر.

٢) ومَن حَلَفَ على أكثرَ من أربعة أشهر، أو حَلَفَ إلى الأبد، فله أربعةُ أشهرٍ لا يَزيدُ عليها.

وقال ابنُ عمرَ رضي الله عنهما: «إِذَا مَضَتْ أَرْبَعَةُ أَشْهُرٍ يُوقَفُ حَتَّى يُطَلِّقَ» (رواه البخاري). أي يُسأَلُ أمام القاضي عمّا يُريد.

ولا تُحسَبُ هذه المدّةُ على مَن ابتَعَدَ لمرضٍ أو سفرٍ ولم يَحلِف. فذلك يُعالَجُ بالكلام أو عند الطبيب.

فإذا انتَهَت الأشهرُ الأربعةُ فأمام الزوج طريقان، ولا يَحِقُّ له أن يَترُكَها بينهما.`,
        content_nl: `De vorige lessen gingen over de scheiding die een man uitspreekt. Maar een huwelijk kan ook eindigen door een afspraak, door een rechter of door de dood.
Elk einde heeft eigen rechten en een eigen wachttijd [de tijd voordat je opnieuw mag trouwen]. Weet je welk einde het jouwe is, dan weet je wat je moet vragen.
Ben je thuis bang? Zoek dan eerst een veilige plek, en lees dit later uit.
We beginnen met twee eden uit de tijd vóór de islam. Daarmee liet een man zijn vrouw hangen: niet echt getrouwd en ook niet vrij. De eerste is al-Ielaa'.
Bij al-Ielaa' zweert een man dat hij niet meer bij zijn vrouw komt [in bed]. Vandaag klinkt dat zo, in een boze bui: “Ik zweer bij Allaah dat ik een jaar niet met je slaap.”
Zo'n eed doet haar elke nacht pijn, en misschien weet niemand ervan.
Allaah soebhaanahoe wa ta3aalaa (vrij van elk gebrek en verheven is Hij) gaf aan deze eed een einde in twee verzen:
Soerah al-Baqarah (226 en 227): «لِّلَّذِينَ يُؤۡلُونَ مِن نِّسَآئِهِمۡ تَرَبُّصُ أَرۡبَعَةِ أَشۡهُرࣲۖ فَإِن فَآءُو فَإِنَّ ٱللَّهَ غَفُورࣱ رَّحِيمࣱ وَإِنۡ عَزَمُواْ ٱلطَّلَٰقَ فَإِنَّ ٱللَّهَ سَمِيعٌ عَلِيمࣱ», interpretatie van de betekenis: «Wie zweert bij zijn vrouw weg te blijven, heeft vier maanden. Komt hij terug, dan is Allaah vergevend en genadig. Besluit hij te scheiden, dan hoort en weet Allaah het.»
Zweert hij voor een korte tijd en houdt hij zich eraan, dan is het daarna klaar. De Profeet sallallaahoe 3alayhi wa sallam (Allaah zegene hem en geve hem vrede) zwoer eens een maand bij zijn vrouwen weg te blijven, en kwam na die maand terug (al-Boechaarie).
Zweert hij voor meer dan vier maanden, of voor altijd, dan krijgt hij vier maanden en geen dag langer.
Ibn 3Oemar zei: als er vier maanden voorbij zijn, wordt hij ter verantwoording geroepen totdat hij scheidt (al-Boechaarie). Een rechter vraagt hem dus wat hij wil.
Blijft iemand weg omdat hij ziek is of op reis, en zwoer hij niets, dan geldt deze termijn niet. Praat er dan over, of ga naar een arts.
Na die vier maanden kan hij twee kanten op, en hij mag haar er niet tussenin laten hangen:
Hij gaat terug naar zijn vrouw. Daarmee verbreekt hij zijn eed, en daarvoor geeft hij tien arme mensen te eten of kleren. Kan hij dat niet, dan vast hij drie dagen (al-Maa'idah: 89).
Of hij scheidt van haar, met goedheid en zonder ruzie over het geld.
Doet hij geen van beide, dan kan zij naar een rechter, en die kan de scheiding uitspreken. Sommige geleerden zeggen dat het huwelijk na vier maanden vanzelf eindigt. Vraag een geleerde dus op tijd wat er in jouw geval geldt, en schrijf de dag van de eed op.
Dat was “al-Ielaa'”. Nu begint er een nieuw onderwerp.`,
        title_nl: "Al-Ielaa' (de eed om van je vrouw weg te blijven) [gezworen afstand]",
        content_en: `The earlier lessons were about the divorce that a man pronounces. But a marriage can also end by agreement, through a judge or by death.
Each ending has its own rights and its own waiting period [the time before you may marry again]. If you know which ending is yours, you know what to ask.
Are you afraid at home? Then first look for a safe place, and finish reading later.
We begin with two oaths from the time before Islam. With them a man left his wife hanging: not truly married and not free either. The first is al-Ielaa'.
In al-Ielaa' a man swears that he won't come to his wife any more [in bed]. Today, in an angry mood, it sounds like this: “I swear by Allaah that I won't sleep with you for a year.”
Such an oath hurts her every night, and perhaps nobody knows of it.
Allaah soebhaanahoe wa ta3aalaa (free from every flaw and exalted is He) gave this oath an end in two verses:
Soerah al-Baqarah (226 and 227): «لِّلَّذِينَ يُؤۡلُونَ مِن نِّسَآئِهِمۡ تَرَبُّصُ أَرۡبَعَةِ أَشۡهُرࣲۖ فَإِن فَآءُو فَإِنَّ ٱللَّهَ غَفُورࣱ رَّحِيمࣱ وَإِنۡ عَزَمُواْ ٱلطَّلَٰقَ فَإِنَّ ٱللَّهَ سَمِيعٌ عَلِيمࣱ», interpretation of the meaning: «Whoever swears to stay away from his wife has four months. If he comes back, Allaah is forgiving and merciful. If he decides on divorce, Allaah hears and knows.»
If he swears for a short time and keeps to it, it is over after that. The Prophet sallallaahoe 3alayhi wa sallam (may Allaah bless him and give him peace) once swore to stay away from his wives for a month, and came back after that month (al-Boechaarie).
If he swears for more than four months, or for ever, he gets four months and not a day longer.
Ibn 3Oemar said: when four months have passed, he is called to account until he divorces (al-Boechaarie). So a judge asks him what he wants.
If somebody stays away because he is ill or travelling, and swore nothing, this term doesn't apply. Then talk about it, or see a doctor.
After those four months he can go two ways, and he may not leave her hanging between them:
He goes back to his wife. With that he breaks his oath, and for it he gives ten poor people food or clothes. If he can't, he fasts for three days (al-Maa'idah: 89).
Or he divorces her, with kindness and without a quarrel about the money.
If he does neither, she can go to a judge, who can pronounce the divorce. Some scholars say that the marriage then ends by itself after four months. So ask a scholar in time what holds in your case, and write down the day of the oath.
That was “al-Ielaa'”. Now a new subject begins.`,
        title_en: "Al-Ielaa' (swearing to stay away from your wife) [oath of distance]",
      },
    ],
    title_nl: "Al-Ielaa' (de eed om van je vrouw weg te blijven) [gezworen afstand]",
    title_en: "Al-Ielaa' (swearing to stay away from your wife) [oath of distance]",
  },
  {
    title: "٢. أو يُطَلِّقُ بإحسان.",
    sections: [
      {
        content: `فإن لم يَرجِع إليها ولم يُطَلِّقها فلها أن تَرفَعَ أمرَها إلى القاضي، وللقاضي أن يُطَلِّقَها منه. وقال بعضُ العلماء: يَنتَهي الزواجُ وحدَهُ إذا مَضَت الأشهرُ الأربعة. فاسألي عالمًا قبل أن تَنتَهي المدّة [لا بعدَها]، واكتُبي اليومَ الذي حَلَفَ فيه، وقولي له «أُريدُ جوابًا واضحًا». ومَن رَجَعَ إلى زوجته كَفَّرَ عن يمينه: يُطعِمُ عشرةَ مساكينَ أو يَكسوهم، فإن لم يَجِد صامَ ثلاثةَ أيام، كما في سورة المائدة (٨٩).`,
        content_nl: `Bij adz-Dzihaar zegt een man tegen zijn vrouw dat zij voor hem is als de rug van zijn moeder. Hij bedoelt: jou raak ik nooit meer aan.
Vóór de islam kon een vrouw daarna geen kant meer op. Eén vrouw ging met haar klacht naar de Profeet sallallaahoe 3alayhi wa sallam, en Allaah soebhaanahoe wa ta3aalaa hoorde haar (al-Moedjaadalah: 1).
Het bewijs staat in deze verzen:
Soerah al-Moedjaadalah: «-3- وَٱلَّذِينَ يُظَٰهِرُونَ مِن نِّسَآئِهِمۡ ثُمَّ يَعُودُونَ لِمَا قَالُواْ فَتَحۡرِيرُ رَقَبَةࣲ مِّن قَبۡلِ أَن يَتَمَآسَّاۚ ذَٰلِكُمۡ تُوعَظُونَ بِهِۦۚ وَٱللَّهُ بِمَا تَعۡمَلُونَ خَبِيرࣱ -4- فَمَن لَّمۡ يَجِدۡ فَصِيَامُ شَهۡرَيۡنِ مُتَتَابِعَيۡنِ مِن قَبۡلِ أَن يَتَمَآسَّاۖ فَمَن لَّمۡ يَسۡتَطِعۡ فَإِطۡعَامُ سِتِّينَ مِسۡكِينࣰا», interpretatie van de betekenis: «Zij die dit tegen hun vrouwen zeggen en dan terugkomen op wat zij zeiden, laten een slaaf vrij voordat man en vrouw elkaar aanraken. Daarmee worden jullie vermaand, en Allaah weet heel goed wat jullie doen. Wie geen slaaf vindt, vast twee maanden achter elkaar voordat zij elkaar aanraken. En wie dat niet kan, geeft zestig arme mensen te eten.»
Wat hij eerst moet doen:
Slaven zijn er niet meer, dus hij vast twee maanden achter elkaar. Wordt hij tussendoor ziek, dan vraagt hij een geleerde hoe hij verdergaat.
Kan hij niet vasten, dan geeft hij zestig arme mensen een maaltijd.
Tot die tijd zijn zij nog man en vrouw, maar slapen zij niet met elkaar. Hij blijft voor haar zorgen.
Wat jullie er thuis mee doen:
“Je kookt net als mijn moeder” is een compliment en geen adz-Dzihaar. Bij “je bent als mijn moeder voor mij” hangt het af van wat hij bedoelde. Vraag het na.
Is het wel gezegd, reken het haar dan niet aan. De woorden waren van hem, dus de boete ook.`,
        title_nl: "adz-Dzihaar",
        content_en: `In adz-Dzihaar a man tells his wife that she is to him like the back of his mother. He means: I will never touch you again.
Before Islam a woman had nowhere to turn after that. One woman took her complaint to the Prophet sallallaahoe 3alayhi wa sallam, and Allaah soebhaanahoe wa ta3aalaa heard her (al-Moedjaadalah: 1).
The proof is in these verses:
Soerah al-Moedjaadalah: «-3- وَٱلَّذِينَ يُظَٰهِرُونَ مِن نِّسَآئِهِمۡ ثُمَّ يَعُودُونَ لِمَا قَالُواْ فَتَحۡرِيرُ رَقَبَةࣲ مِّن قَبۡلِ أَن يَتَمَآسَّاۚ ذَٰلِكُمۡ تُوعَظُونَ بِهِۦۚ وَٱللَّهُ بِمَا تَعۡمَلُونَ خَبِيرࣱ -4- فَمَن لَّمۡ يَجِدۡ فَصِيَامُ شَهۡرَيۡنِ مُتَتَابِعَيۡنِ مِن قَبۡلِ أَن يَتَمَآسَّاۖ فَمَن لَّمۡ يَسۡتَطِعۡ فَإِطۡعَامُ سِتِّينَ مِسۡكِينࣰا», interpretation of the meaning: «Those who say this to their wives and then go back on what they said free a slave before husband and wife touch each other. With that you are admonished, and Allaah knows well what you do. Whoever finds no slave fasts for two months in a row before they touch each other. And whoever isn't able to do that feeds sixty poor people.»
What he must do first:
There are no slaves any more, so he fasts for two months in a row. If he falls ill in between, he asks a scholar how to go on.
If he can't fast, he gives sixty poor people a meal.
Until then they are still husband and wife, but they don't sleep together. He goes on caring for her.
What you do about it at home:
“You cook just like my mother” is a compliment and no adz-Dzihaar. With “you are like my mother to me” it depends on what he meant. Ask.
If it was said, don't hold it against her. The words were his, and so is the expiation.`,
        title_en: "adz-Dzihaar",
      },
    ],
    title_nl: "adz-Dzihaar",
    title_en: "adz-Dzihaar",
  },
  {
    title: "وبهذا نَنتَهي من «الإيلاء» ونَبدأُ بابًا جديدًا.",
    sections: [
      {
        content: `والبابُ الثاني «الظِّهار»، وهو أن يقولَ الرجلُ لزوجته إنها عليه كظَهر أمِّه، يُريدُ أنه لن يَقرَبَها أبدًا.

وكانت المرأةُ قبل الإسلام لا تَجِدُ بعد هذه الكلمة مَخرَجًا. فجاءت امرأةٌ تَشكو إلى النبيِّ صلى الله عليه وسلم، وسَمِعَ اللهُ تعالى شَكواها، ونَزَلَ أولُ سورة المجادلة في أمرِها.

والدليل قوله:`,
        content_nl: `Sommige mensen denken dat alleen een man een huwelijk kan beëindigen. Dat klopt niet.
Bij al-Khoel3 vraagt de vrouw erom. Zij geeft haar bruidsgave terug, of iets anders wat jullie afspreken, en hij laat haar gaan.
Een vrouw in Medina deed het als een van de eersten, en haar verhaal is bewaard.
Het verhaal van de vrouw van Thaabit:
Zij kwam bij de Profeet sallallaahoe 3alayhi wa sallam. Over het karakter en het geloof van haar man had zij geen klacht. Maar zij wilde als moslima niet tekortschieten, en dat dreigde als zij bij hem bleef.
Hij vroeg haar: «أَتَرُدِّينَ عَلَيْهِ حَدِيقَتَهُ», interpretatie van de betekenis: «Geef je hem zijn tuin terug?» (al-Boechaarie)
Die tuin had Thaabit haar als bruidsgave gegeven. Zij zei ja.
Toen zei hij tegen Thaabit: «اقْبَلِ الْحَدِيقَةَ وَطَلِّقْهَا تَطْلِيقَةً», interpretatie van de betekenis: «Neem de tuin aan en scheid één keer van haar.» (al-Boechaarie)
Kijk ook naar wat er niet gebeurde. Niemand noemde haar ondankbaar, en niemand stuurde haar naar huis om het nog een jaar te proberen.
In de Qur'aan staat het ook: als jullie bang zijn dat jullie je samen niet aan Allaahs grenzen kunnen houden, mag zij iets geven om vrij te komen (al-Baqarah: 229).
Zo gaat het in stappen:
Zij zegt dat zij uit elkaar wil. Is zij daar bang voor, dan doet zij het niet alleen, maar via iemand die haar beschermt.
Samen spreken jullie af wat zij teruggeeft en wanneer.
Hij neemt het aan en spreekt de scheiding uit, met twee getuigen erbij.
Zet het op papier met de datum en de bedragen. Jullie tekenen allebei en krijgen allebei een exemplaar.
Daarna begint haar wachttijd. De meeste geleerden tellen drie perioden, sommige één menstruatie.
In die tijd kan hij haar niet zomaar terugnemen. Willen jullie allebei toch verder, dan sluiten jullie een nieuw huwelijk.
Voor de wet zijn jullie dan nog getrouwd. Regel dat apart, met een advocaat.
Hierna beantwoordde de sheikh vragen uit de zaal.
Vraag 1
Moet ik een reden hebben?
Ja, zomaar vragen om een scheiding is niet goed. Maar de reden hoeft geen fout van hem te zijn. Bij de vrouw van Thaabit zat die in haar eigen hart.
Vraag 2
Mijn man is goed voor ons, maar ik voel niets meer. Doe ik iets verkeerds als ik wil gaan?
Vraag eerst je huisarts of je uitgeput of somber bent, want dan voel je voor niemand iets. Is het dat niet, en hielp praten ook niet, dan mag je erom vragen.
Vervolgvraag: hoelang moet ik het dan proberen? Spreek met jezelf een datum af, en vertel hem eerlijk dat je twijfelt. Dan krijgt hij ook een kans.
Vraag 3
Hoeveel moet ik teruggeven?
Wat jullie samen afspreken. Veel geleerden vinden het niet netjes als hij meer vraagt dan hij ooit gaf.
Vraag 4
Ik heb het goud verkocht toen we geen geld hadden voor de huur. Wat nu?
Zeg dat eerlijk. Misschien hoeft hij het niet terug, want hij woonde er ook. Anders spreken jullie een bedrag af dat je per maand betaalt.
Vraag 5
Mag mijn vader het betalen?
Volgens de meeste geleerden wel. Schrijf op of het een geschenk of een lening is, anders krijg je later daar ruzie over.
Vraag 6
Hij wil alleen meewerken als ik afzie van het geld voor de kinderen.
Dat geld is er voor hun eten en hun schoenen. Teken zoiets niet, en laat een geleerde en een advocaat een ander voorstel doen.
Vraag 7
Mijn man maakt mijn leven zwaar, zodat ik erom vraag en hij zijn geld terugkrijgt.
Dat is verboden. Houd vrouwen niet klem om een deel van jullie geschenk terug te krijgen, staat in de Qur'aan (an-Nisaa': 19).
Schrijf op wat hij doet, met de datum erbij, en bewaar dat buiten huis. Ga ermee naar een geleerde en een advocaat voordat je iets betaalt.
Vraag 8
Hij slaat mij. Moet ik betalen om van hem af te komen?
Zorg eerst dat je veilig bent, jij en de kinderen. Bel het alarmnummer als het nu gebeurt, en zeg hem niet vooraf dat je weggaat.
Onderhandel niet alleen met iemand voor wie je bang bent. Een rechter kan een huwelijk beëindigen omdat je schade lijdt, en dan hoef je misschien niets terug te geven.
Vraag 9
Hij zegt gewoon nee.
Vraag een imam die hij respecteert om met hem te praten. Blijft het nee, dan leg je het voor aan wie erover kan oordelen. Daar gaan latere hoofdstukken over.
Vraag 10
Ik ben zwanger. Kan het dan ook?
Ja. Je wacht dan tot de bevalling. Leg nu al vast wie de verloskundige en de spullen voor de baby betaalt.
Vraag 11
Telt het als een van de drie scheidingen?
Daarover verschillen de geleerden. Het wordt belangrijk als jullie ooit opnieuw willen trouwen, dus bewaar het papier en vraag het dan na.
Vraag 12
Een man vroeg: mijn vrouw wil weg, en ik ben kapot. Moet ik meteen antwoorden?
Nee. Vraag een week, praat met een vriend die haar niet zwartmaakt, en bid. Vraag daarna wat zij nodig had, en luister zonder jezelf te verdedigen.
Wil zij nog steeds gaan, laat haar dan met goedheid gaan. Je kunt haar in huis houden, maar haar hart niet.
Vraag 13
Het huurcontract staat op zijn naam. Waar moet ik heen?
Zoek dat uit voordat je tekent. Een advocaat of een maatschappelijk werker kan je vertellen of je in het huis mag blijven, zeker als er kinderen zijn.
Vraag 14
Ik heb geen eigen geld. Kan ik dit wel?
Schrijf op wat je per maand nodig hebt, en vraag bij de gemeente waar je recht op hebt. Open een rekening op je eigen naam. Dat mag ook als je blijft.
Vraag 15
Mijn man werkt in het buitenland. Moet hij ervoor terugkomen?
Dat hoeft niet. Hij kan iemand aanwijzen die namens hem tekent. Laat een imam het papier vooraf lezen, zodat er geen twijfel blijft.
Vraag 16
Hij wil dat ik ook zijn schulden overneem.
Teken nooit voor een bedrag dat je niet kent. Vraag de papieren op en laat een advocaat ernaar kijken, want voor de wet kan een deel al van jullie samen zijn.
Het huiswerk
Schrijf in drie zinnen waarom je wilt gaan of blijven. Lees ze een week later opnieuw.
Zoek je huwelijkscontract op, en kijk welke bruidsgave erin staat.
Vraag iemand die het meemaakte wat haar het meest hielp.
De volgende les is over een week (11 april 2026).
Dan gaat het over de eerste maanden na al-Khoel3.
Twaalfde les — zaterdag 11 april 2026
Vorige week ging het over de afspraak. Nu is het papier getekend, en wordt het stil in huis.
Verwacht van jezelf niet te veel. Opluchting en verdriet kunnen op dezelfde ochtend komen.
Vraag 1
Wat zeg ik tegen mensen die vragen wat er gebeurd is?
Eén zin is genoeg: “We zijn uit elkaar, en ik praat er liever niet over.” Zeg hem drie keer hardop, dan komt hij er bij de moskee ook uit.
Vraag 2
Mijn moeder huilt elke dag en zegt dat ik terug moet.
Zeg dat je haar verdriet ziet, en dat jij de keuze maakte. Vraag haar om iets wat je echt helpt, zoals een middag op de kinderen passen.
Vraag 3
Ik heb spijt. Kan ik nog terug?
Als jullie het allebei willen, kan het met een nieuw contract en een nieuwe bruidsgave. Vraag eerst wat er nu anders is dan toen. “Ik mis hem” is nog geen antwoord.
Vraag 4
Hij komt de kinderen halen en loopt gewoon naar binnen, zoals altijd.
Hij is je man niet meer. Spreek af dat hij aanbelt en bij de deur wacht. Leg het de kinderen uit, anders trekken zij hem mee naar de bank.
Vraag 5
Sinds ik alleen ben, bid ik slecht. Hoor ik er nog bij?
Ja. Begin met één gebed op tijd, en laat de rest volgen. Allaah soebhaanahoe wa ta3aalaa hoort ook wie alleen zit te huilen.
Vraag 6
Wanneer mag ik weer trouwen?
Na je wachttijd. Je hoeft je niet te haasten, en je hoeft ook niet alleen te blijven. Kies niet iemand omdat je de huur niet kunt betalen; vraag daar hulp bij.
Vraag 7
Mijn dochter is bang dat ik haar ook wegstuur.
Zeg het elke avond bij het bed: “Grote mensen kunnen uit elkaar gaan. Ik ga nooit weg als jouw moeder.” Blijft zij bang, praat dan met school of met de huisarts.
Vraag 8
Hij belt me elke avond en wil alles opnieuw bespreken.
Zeg dat je alleen over de kinderen praat, op een vaste dag. Dreigt hij of volgt hij je, bewaar de berichten en ga naar de politie.
Vraag 9
Wat doe ik met de trouwfoto's?
Doe ze in een doos en zet die weg. Later willen je kinderen misschien zien hoe jullie toen lachten.
Het huiswerk
Bel deze week één mens die je niet meer sprak sinds de scheiding, en drink samen thee.`,
        title_nl: "al-Khoel3",
        content_en: `Some people think that only a man can end a marriage. That isn't true.
In al-Khoel3 the wife asks for it. She gives back her bridal gift, or something else that you two agree on, and he lets her go.
A woman in Madinah was among the first to do it, and her story has been kept.
The story of Thaabit's wife:
She came to the Prophet sallallaahoe 3alayhi wa sallam. She had no complaint about her husband's character or faith. But as a Muslim she didn't want to fail in her duties, and she feared that she would if she stayed.
He asked her: «أَتَرُدِّينَ عَلَيْهِ حَدِيقَتَهُ», interpretation of the meaning: «Will you give him back his garden?» (al-Boechaarie)
Thaabit had given her that garden as a bridal gift. She said yes.
Then he said to Thaabit: «اقْبَلِ الْحَدِيقَةَ وَطَلِّقْهَا تَطْلِيقَةً», interpretation of the meaning: «Accept the garden and divorce her once.» (al-Boechaarie)
Look also at what didn't happen. Nobody called her ungrateful, and nobody sent her home to try for another year.
It is in the Qur'aan too: if you fear that together you can't keep to Allaah's limits, she may give something to be free (al-Baqarah: 229).
The steps:
She says that she wants to part. If she is afraid to, she doesn't do it alone, but through somebody who protects her.
Together you agree on what she gives back and when.
He accepts it and pronounces the divorce, with two witnesses present.
Put it on paper with the date and the amounts. You both sign, and each keep a copy.
Then her waiting period begins. Most scholars count three periods, some one menstruation.
During that time he can't simply take her back. If you both want to go on after all, you conclude a new marriage.
By law you are then still married. Arrange that separately, with a lawyer.
After this the sheikh answered questions from the room.
Question 1
Must I have a reason?
Yes, to ask for divorce on a whim isn't right. But the reason needn't be a fault of his. With Thaabit's wife it lay in her own heart.
Question 2
My husband is good to us, but I no longer feel anything. Do I do wrong if I want to leave?
First ask your doctor whether you are exhausted or depressed, for then you feel nothing for anybody. If it isn't that, and talking didn't help either, you may ask for it.
Follow-up: how long must I try, then? Agree on a date with yourself, and tell him honestly that you are in doubt. Then he gets a chance too.
Question 3
How much must I give back?
What you agree on together. Many scholars disapprove of his asking for more than he ever gave.
Question 4
I sold the gold when we had no money for the rent. What now?
Say so honestly. Perhaps he doesn't want it back, for he lived there too. Otherwise you agree on an amount that you pay by the month.
Question 5
May my father pay it?
According to most scholars he may. Write down whether it is a gift or a loan, or you'll quarrel about that later.
Question 6
He will cooperate only if I give up the money for the children.
That money is for their food and their shoes. Don't sign such a thing, and let a scholar and a lawyer make another proposal.
Question 7
My husband makes my life hard, so that I ask for it and he gets his money back.
That is forbidden. Don't press women in order to get back part of what you gave them, it says in the Qur'aan (an-Nisaa': 19).
Write down what he does, with the date, and keep it outside the house. Take it to a scholar and a lawyer before you pay anything.
Question 8
He hits me. Do I have to pay to be rid of him?
First see to it that you are safe, you and the children. Ring the emergency number if it is happening now, and don't tell him beforehand that you are leaving.
Don't negotiate alone with somebody you are afraid of. A judge can end a marriage because you are being harmed, and then you may not have to give anything back.
Question 9
He simply says no.
Ask an imam whom he respects to talk to him. If it stays no, you put it to those who can judge it. Later chapters are about that.
Question 10
I'm pregnant. Is it possible then too?
Yes. You then wait until the birth. Settle now who pays for the midwife and the things for the baby.
Question 11
Does it count as one of the three divorces?
Scholars differ about that. It matters if you ever want to marry again, so keep the paper and ask then.
Question 12
A man asked: my wife wants to leave, and I'm broken. Must I answer at once?
No. Ask for a week, talk to a friend who doesn't run her down, and pray. Then ask what she needed, and listen without defending yourself.
If she still wants to go, let her go with kindness. You can keep her in the house, but you can't keep her heart.
Question 13
The lease is in his name. Where am I to go?
Find that out before you sign. A lawyer or a social worker can tell you whether you may stay in the house, especially when there are children.
Question 14
I have no money of my own. Can I do this at all?
Write down what you need each month, and ask the local authority what you are entitled to. Open an account in your own name. You may do that even if you stay.
Question 15
My husband works abroad. Must he come back for it?
He needn't. He can appoint somebody to sign on his behalf. Let an imam read the paper beforehand, so that no doubt remains.
Question 16
He wants me to take over his debts as well.
Never sign for an amount that you don't know. Ask for the papers and let a lawyer look at them, for by law part of it may already belong to you both.
The homework
Write in three sentences why you want to leave or stay. Read them again a week later.
Find your marriage contract, and see which bridal gift it names.
Ask somebody who went through it what helped her most.
The next lesson is in a week (11 April 2026).
It will be about the first months after al-Khoel3.
Twelfth lesson — Saturday 11 April 2026
Last week was about the agreement. Now the paper is signed, and the house grows quiet.
Don't expect too much of yourself. Relief and grief can come on the same morning.
Question 1
What do I say to people who ask what happened?
One sentence is enough: “We have parted, and I'd rather not talk about it.” Say it aloud three times, and it will come at the mosque too.
Question 2
My mother cries every day and says that I must go back.
Say that you see her sorrow, and that you made the choice. Ask her for something that truly helps you, such as an afternoon with the children.
Question 3
I regret it. Can I still go back?
If you both want it, it is possible with a new contract and a new bridal gift. First ask what is different now. “I miss him” isn't an answer yet.
Question 4
He comes to fetch the children and simply walks in, as always.
He is no longer your husband. Agree that he rings the bell and waits at the door. Explain it to the children, or they'll pull him along to the sofa.
Question 5
Since I've been alone I pray badly. Do I still belong?
Yes. Begin with one prayer on time, and let the rest follow. Allaah soebhaanahoe wa ta3aalaa also hears those who sit and cry alone.
Question 6
When may I marry again?
After your waiting period. You needn't hurry, and you needn't stay alone either. Don't choose somebody because you can't pay the rent; ask for help with that.
Question 7
My daughter is afraid that I'll send her away too.
Say it every evening at her bedside: “Grown-ups can part. I never stop being your mother.” If she stays afraid, talk to her school or the doctor.
Question 8
He rings me every evening and wants to go over everything again.
Say that you talk only about the children, on a fixed day. If he threatens or follows you, keep the messages and go to the police.
Question 9
What do I do with the wedding photos?
Put them in a box and store it away. One day your children may want to see how you both laughed then.
The homework
This week ring one person whom you haven't spoken to since the divorce, and have tea together.`,
        title_en: "al-Khoel3",
      },
    ],
    title_nl: "al-Khoel3",
    title_en: "al-Khoel3",
  },
];

/**
 * Short follow-ups to adz-Dzihaar and al-Khoel3, which use both terms as already explained and so
 * must stay behind the long lessons. From here on the bodies are one-line double-quoted strings:
 * quotations inside them use curly quotes or guillemets, because a straight double quote would end
 * the string. Numbers in the prose have to agree across languages and with the titles. "Al-Khoel3
 * in five lines" counts asking, agreeing, accepting, the waiting period and the new contract, and
 * the sample agreement pays back three thousand at a thousand a month, so in three months. The
 * digit 3 in al-Khoel3 is a letter, matching the ع of الخلع.
 */
const BY_AGREEMENT: BookChapter[] = [
  {
    title: "كفارة الظهار قبل الرجوع.",
    sections: [
      {
        content:
          "سورة المجادلة (٣ و٤): «فَتَحۡرِيرُ رَقَبَةࣲ مِّن قَبۡلِ أَن يَتَمَآسَّا»، ثم «فَصِيَامُ شَهۡرَيۡنِ مُتَتَابِعَيۡنِ مِن قَبۡلِ أَن يَتَمَآسَّاۖ فَمَن لَّمۡ يَسۡتَطِعۡ فَإِطۡعَامُ سِتِّينَ مِسۡكِينࣰا». ولا رقيق اليوم، فيصوم الرجل شهرين متتابعين قبل أن يقرب زوجته، فإن لم يستطع أطعم ستين مسكينًا. ومن كان به سكري أو مرض في القلب فليسأل الطبيب قبل الصوم. والزواج باقٍ في هذه المدة.",
        content_nl:
          "Na adz-Dzihaar vast een man twee maanden, en dat is lang. Heeft hij suikerziekte, een zwak hart of medicijnen op vaste tijden, dan vraagt hij eerst zijn arts of het kan. Zegt die nee, dan geeft hij zestig arme mensen te eten. Dat kan ook via een voedselhulp die hij vertrouwt.",
        content_en:
          "After adz-Dzihaar a man fasts for two months, and that is long. If he has diabetes, a weak heart or medicines at fixed times, he first asks his doctor whether it is possible. If the answer is no, he feeds sixty poor people. He can also do that through a food charity that he trusts.",
      },
    ],
    title_nl: "Te ziek om te vasten?",
    title_en: "Too ill to fast?",
  },
  {
    title: "الخلع في خمسة أسطر.",
    sections: [
      {
        content:
          "الخلع أن تطلب الزوجة الفراق وترد المهر أو ما اتفقا عليه. جاءت امرأة ثابت بن قيس إلى النبي صلى الله عليه وسلم، ولم تعب على زوجها خلقًا ولا دينًا، لكنها لم تطق البقاء. فسألها: «أَتَرُدِّينَ عَلَيْهِ حَدِيقَتَهُ»، قالت نعم. فقال له: «اقْبَلِ الْحَدِيقَةَ وَطَلِّقْهَا تَطْلِيقَةً» (رواه البخاري). ولا يراجعها بعده إلا بعقد جديد ترضاه.",
        content_nl:
          "Zij vraagt erom. Jullie spreken af wat zij teruggeeft. Hij neemt het aan en spreekt één scheiding uit, met getuigen. Zij houdt haar wachttijd. Samen verdergaan kan daarna alleen met een nieuw contract dat zij zelf wil. Schrijf die vijf regels boven aan jullie papier, dan vergeet je in alle drukte niets.",
        content_en:
          "She asks for it. You agree on what she gives back. He accepts it and pronounces one divorce, with witnesses. She keeps her waiting period. After that you can go on together only with a new contract that she herself wants. Write those five lines at the top of your paper, and in all the bustle you won't forget anything.",
      },
    ],
    title_nl: "Al-Khoel3 in vijf regels",
    title_en: "Al-Khoel3 in five lines",
  },
  {
    title: "لا يضيّق عليها لتدفع.",
    sections: [
      {
        content:
          "سورة النساء (١٩): «وَلَا تَعۡضُلُوهُنَّ لِتَذۡهَبُواْ بِبَعۡضِ مَآ ءَاتَيۡتُمُوهُنَّ». فمن آذى زوجته حتى تشتري حريتها فقد ظلمها، ولا يحل له ما أخذ. أما إذا رضيا فليكتبا: «ترد فلانة ثلاثة آلاف، ألفًا كل شهر، وتبقى نفقة الأولاد كما هي». ثم التاريخ والتوقيعان والشاهدان. ومن خافت من زوجها فلا توقع وحدها.",
        content_nl:
          "“Zij geeft de bruidsgave van drieduizend euro terug, duizend per maand. Het geld voor de kinderen blijft zoals het is.” Daaronder de datum, twee handtekeningen en twee getuigen. Meer hoeft het niet te zijn. Zet een man zijn vrouw onder druk om zich vrij te kopen, dan is dat onrecht (an-Nisaa': 19). Ben je bang voor hem, teken dan niets als je alleen bent.",
        content_en:
          "“She gives back the bridal gift of three thousand euros, a thousand a month. The money for the children stays as it is.” Below that the date, two signatures and two witnesses. It needn't be more. If a man presses his wife to buy her freedom, that is injustice (an-Nisaa': 19). If you are afraid of him, sign nothing while you are alone.",
      },
    ],
    title_nl: "Zo kan de afspraak eruitzien",
    title_en: "What the agreement can look like",
  },
  {
    title: "فراق فيه رجعة وفراق بلا رجعة.",
    sections: [
      {
        content:
          "اسألا عن نوع الفراق في أول يوم. بعد الطلقة الأولى أو الثانية تبقى الرجعة ممكنة في العدة. وبعد الخلع يحتاجان إلى عقد جديد، وكذلك بعد أكثر أحكام القاضي. وبعد الطلقة الثالثة واللعان لا يعودان كما كانا. فهذا الجواب وحده يقول لكما هل تنتظران أم تودعان.",
        content_nl:
          "Vraag op de eerste dag welk soort einde het is. Na een eerste of tweede scheiding kan hij haar in de wachttijd terugnemen. Na al-Khoel3, en meestal ook na een uitspraak van een rechter, is er een nieuw contract nodig. Na een derde scheiding is de weg terug zo goed als dicht. Dan weten jullie of je wacht of afscheid neemt.",
        content_en:
          "On the first day ask what kind of ending it is. After a first or second divorce he can take her back during the waiting period. After al-Khoel3, and mostly also after a judge's decision, a new contract is needed. After a third divorce the way back is as good as closed. Then you know whether you are waiting or saying goodbye.",
      },
    ],
    title_nl: "Kan hij nog terug?",
    title_en: "Can he still come back?",
  },
  {
    title: "شرط كتبناه يوم العقد.",
    sections: [
      {
        content:
          "أخرجي عقد الزواج واقرئيه كله. قد يكون فيه شرط، مثل ألا ينقلك إلى بلد آخر، أو أن يفوّض إليك الطلاق إذا غاب سنة. والتفويض معروف عند العلماء، ولهم في تفاصيله وفي بقية الشروط أقوال. فاعرضي الورقة على عالم قبل أن تفعلي شيئًا. ومن لم يتزوج بعد فليكتب شروطه الآن.",
        content_nl:
          "Zoek jullie huwelijkscontract op en lees het helemaal. Misschien staat er een voorwaarde in, zoals dat je niet naar een ander land hoeft, of dat je zelf de scheiding mag uitspreken als hij een jaar wegblijft. Zo'n recht kan een man aan zijn vrouw geven. Over de details verschillen de geleerden, dus laat het papier lezen voordat je iets doet. Ben je nog niet getrouwd, schrijf je voorwaarden dan nu op.",
        content_en:
          "Find your marriage contract and read all of it. It may hold a condition, such as that you needn't move to another country, or that you may pronounce the divorce yourself if he stays away for a year. A man can give his wife that right. Scholars differ about the details, so have the paper read before you do anything. If you aren't married yet, write down your conditions now.",
      },
    ],
    title_nl: "Wat staat er in jullie contract?",
    title_en: "What does your contract say?",
  },
  {
    title: "اتفقنا على الفراق بهدوء.",
    sections: [
      {
        content:
          "قد يصل الزوجان إلى القرار معًا، بلا خصومة ولا مال يُرد. فيطلق الزوج طلقة واحدة، ولها مهرها وعدتها كاملة. واختارا محاميًا واحدًا يكتب الاتفاق للاثنين إن كان قانون بلدكما يسمح، فذلك أرخص وأهدأ. ثم كُلا معًا مرة أخيرة مع الأولاد إن كان ذلك يريحهم.",
        content_nl:
          "Soms besluiten jullie het samen, zonder strijd en zonder dat er geld terug hoeft. Dan spreekt de man één scheiding uit. Zij houdt haar bruidsgave, en haar wachttijd gaat gewoon in. Misschien kan één advocaat of mediator de afspraken voor jullie allebei opschrijven. Dat is goedkoper en rustiger.",
        content_en:
          "Sometimes you decide it together, without a fight and without money to be returned. Then the husband pronounces one divorce. She keeps her bridal gift, and her waiting period begins as usual. Perhaps one lawyer or mediator can write down the agreements for you both. That is cheaper and calmer.",
      },
    ],
    title_nl: "Allebei klaar ermee",
    title_en: "Both done",
  },
];

/**
 * Endings that need a ruling because the husband refuses, is absent or has done harm, or because
 * the marriage began with deceit or force. The opening chapter explains the general route, a judge
 * or a council of scholars plus the ordinary court, and the others apply it to single cases, so it
 * has to stay in front. Question 9 of the al-Khoel3 lesson promises "later chapters" on a husband
 * who says no, which also ties this group to a place after the lessons. In the chapter on violence
 * the advice to get safe precedes the legal steps; keep that order when editing, since a reader
 * may act on the first sentences.
 */
const BY_A_JUDGE: BookChapter[] = [
  {
    title: "ماذا يستطيع القاضي؟",
    sections: [
      {
        content:
          "إذا وقع على المرأة ضرر ورفض زوجها أن يطلق، فلها أن ترفع أمرها إلى قاضٍ ينهي الزواج، ويسمى هذا الفسخ أو التفريق. وفي بلد ليس فيه قاضٍ مسلم اسألي إمامًا معروفًا عن مجلس من العلماء ينظر في الأمر، واسألي محاميًا عن محكمة البلد. خذي معك العقد والتواريخ والشهود.",
        content_nl:
          "Lijd je schade en wil je man niet scheiden, dan kan een rechter het huwelijk beëindigen. Is er in jouw land geen islamitische rechter, vraag een bekende imam dan naar een raad van geleerden die ernaar kan kijken. Voor de wet ga je met een advocaat naar de gewone rechter. Neem je contract, de datums en de namen van getuigen mee.",
        content_en:
          "If you suffer harm and your husband won't divorce you, a judge can end the marriage. If your country has no Muslim judge, ask a known imam for a council of scholars that can look at it. For the law you go to the ordinary court with a lawyer. Take your contract, the dates and the names of witnesses.",
      },
    ],
    title_nl: "Als hij niet meewerkt",
    title_en: "If he won't cooperate",
  },
  {
    title: "يضربها.",
    sections: [
      {
        content:
          "الضرب والتهديد والحبس ضرر، وكثير من العلماء يجيزون للقاضي أن ينهي الزواج بسببه. لكن الأمان قبل الحكم: اتصلي برقم الطوارئ، واذهبي مع أولادك إلى مكان لا يعرفه، واطلبي من الطبيب أن يكتب ما رأى. لا تخبريه بموعد خروجك، فهذه أخطر ساعة. والرجل الذي يؤذى في بيته له الحق نفسه في الحماية.",
        content_nl:
          "Slaan, dreigen en opsluiten zijn schade, en volgens veel geleerden kan een rechter het huwelijk daarom beëindigen. Maar eerst moet je veilig zijn. Bel het alarmnummer, ga met je kinderen naar een plek die hij niet kent, en laat een arts opschrijven wat hij ziet. Vertel niet wanneer je weggaat, want juist dan is het gevaar het grootst. Ook een man die thuis mishandeld wordt, heeft recht op hulp.",
        content_en:
          "Hitting, threatening and locking up are harm, and according to many scholars a judge can end the marriage for it. But first you must be safe. Ring the emergency number, take your children to a place that he doesn't know, and let a doctor write down what they see. Don't tell him when you are leaving, for that is when the danger is greatest. A man who is abused at home has a right to help too.",
      },
    ],
    title_nl: "Als hij slaat",
    title_en: "If he hits",
  },
  {
    title: "عنده مال ولا ينفق.",
    sections: [
      {
        content:
          "نفقة الزوجة واجبة على زوجها بالمعروف. فإن كان قادرًا ومنعها فلها أن تطالب بها عند القاضي، وأجاز أكثر العلماء أن تطلب الفراق إذا عجز أو امتنع. واكتبي ثلاثة أشهر: ما دفعه وما دفعتِه أنت. أما من فقد عمله وهو يبحث، فليس كمن يخفي راتبه.",
        content_nl:
          "Een man zorgt voor het onderhoud van zijn vrouw. Kan hij betalen en doet hij het niet, dan kan zij het bij een rechter opeisen. Volgens de meeste geleerden mag zij ook om een scheiding vragen. Schrijf drie maanden op wat hij betaalde en wat jij betaalde. En wees eerlijk: wie zijn baan kwijt is en zoekt, is iets anders dan wie zijn loon verstopt.",
        content_en:
          "A man provides for his wife. If he can pay and doesn't, she can claim it before a judge. According to most scholars she may also ask for a divorce. For three months write down what he paid and what you paid. And be fair: a man who has lost his job and is looking isn't the same as one who hides his wages.",
      },
    ],
    title_nl: "Hij betaalt niets",
    title_en: "He pays nothing",
  },
  {
    title: "سافر ولم يعد.",
    sections: [
      {
        content:
          "من غاب عن زوجته بلا عذر وهي تتضرر بغيابه، فلها عند كثير من العلماء أن تطلب منه الرجوع، أو أن تنتقل إليه، أو أن ترفع أمرها إلى القاضي. أرسلي إليه طلبًا مكتوبًا فيه موعد للجواب، واحتفظي بنسخة. وكذلك من سُجن زوجها سنوات: تسأل، ولا يلومها أحد على سؤالها.",
        content_nl:
          "Blijft een man zonder goede reden weg en lijdt zijn vrouw daaronder, dan mag zij vragen of hij terugkomt of haar laat overkomen. Doet hij dat niet, dan kan zij volgens veel geleerden naar een rechter. Stuur hem een brief met een datum waarop je antwoord wilt, en bewaar een kopie. Zit je man jaren vast, dan mag je ook vragen wat er kan. Dat is geen verraad.",
        content_en:
          "If a man stays away without good reason and his wife suffers from it, she may ask him to come back or to let her join him. If he doesn't, then according to many scholars she can go to a judge. Send him a letter with a date by which you want an answer, and keep a copy. If your husband is in prison for years, you may also ask what is possible. That is no betrayal.",
      },
    ],
    title_nl: "Hij woont al jaren ergens anders",
    title_en: "He has lived elsewhere for years",
  },
  {
    title: "مفقود لا يُعرف أحي هو أم ميت.",
    sections: [
      {
        content:
          "انقطعت أخباره في حرب أو سفر، ولا أحد يعرف أحي هو. هذه المرأة تبقى زوجة حتى يحكم قاضٍ، وقد اختلف العلماء في المدة التي ينتظرها القاضي. فلا تتزوج من نفسها. بلّغي الشرطة ومن يبحثون عن المفقودين، واحفظي الردود، فهي دليلك أمام القاضي. ولا يطلب أحد منك أن تقرري هل تأملين أم تحزنين.",
        content_nl:
          "Er komt geen bericht meer, en niemand weet of hij nog leeft. Dan blijf je zijn vrouw totdat een rechter een uitspraak doet. Hoelang die wacht, daarover verschillen de geleerden. Trouw dus niet op eigen gezag opnieuw. Meld hem als vermist en bewaar elk antwoord, want dat is later je bewijs. Je hoeft niet te kiezen tussen hopen en rouwen. Het mag allebei.",
        content_en:
          "No more news comes, and nobody knows whether he is alive. Then you remain his wife until a judge decides. How long the judge waits, scholars differ about. So don't remarry on your own authority. Report him missing and keep every answer, for later that is your evidence. You needn't choose between hoping and mourning. You may do both.",
      },
    ],
    title_nl: "Vermist",
    title_en: "Missing",
  },
  {
    title: "مرض أُخفي قبل الزواج.",
    sections: [
      {
        content:
          "من أخفى قبل العقد مرضًا خطيرًا أو معديًا فقد غش صاحبه. وأكثر العلماء على أن بعض العيوب المخفية تعطي الآخر حق الفسخ، واختلفوا في أيها. اذهب إلى الطبيب أولًا واعرف ما يمكن علاجه وكيف تحمي نفسك، ثم اسأل عالمًا قبل أن تواصل الحياة كأنك رضيت، فقد يسقط حقك بالرضا.",
        content_nl:
          "Verzweeg iemand voor de bruiloft een ernstige of besmettelijke ziekte, dan is de ander misleid. Volgens de meeste geleerden kun je het huwelijk dan soms laten ontbinden. Om welke ziekten het gaat, daarover verschillen zij. Ga eerst naar een arts: wat is te behandelen, en hoe bescherm je jezelf? Vraag het daarna snel aan een geleerde, want wie het accepteert, kan dat recht verliezen.",
        content_en:
          "If somebody kept a serious or infectious illness secret before the wedding, the other was deceived. According to most scholars you can then sometimes have the marriage annulled. Which illnesses count, they differ about. First see a doctor: what can be treated, and how do you protect yourself? Then soon ask a scholar, for whoever accepts it may lose that right.",
      },
    ],
    title_nl: "Een verzwegen ziekte",
    title_en: "An illness that was kept secret",
  },
  {
    title: "لم يستطيعا أن يكونا زوجين.",
    sections: [
      {
        content:
          "قد تمر أشهر بعد الزفاف ولا تتم العلاقة، والسبب خوف أو ألم أو مرض. لا عيب في ذلك، وأكثره له علاج، فاذهبا معًا إلى طبيب. فإن كان الرجل عاجزًا ولم ينفع العلاج فللمرأة أن تطلب الفراق عند القاضي، ويعطيه أكثر العلماء سنة قبل الحكم. ولا يخبر أحدكما الأهل إلا بإذن صاحبه.",
        content_nl:
          "Soms lukt het maanden na de bruiloft nog niet, door angst, pijn of een ziekte. Schaam je niet: er is vaak iets aan te doen. Ga samen naar een arts. Kan een man het echt niet en helpt de behandeling niet, dan mag zijn vrouw een rechter om een scheiding vragen. De meeste geleerden geven hem eerst een jaar. Vertel het niet aan de familie als de ander dat niet wil.",
        content_en:
          "Sometimes it still doesn't work months after the wedding, through fear, pain or an illness. Don't be ashamed: often something can be done. See a doctor together. If a man truly can't and treatment doesn't help, his wife may ask a judge for a divorce. Most scholars first give him a year. Don't tell the family if the other doesn't want that.",
      },
    ],
    title_nl: "Als seks niet lukt",
    title_en: "When sex doesn't work",
  },
  {
    title: "اكتشفت أنه كذب قبل العقد.",
    sections: [
      {
        content:
          "قال إنه لم يتزوج من قبل، ثم ظهرت زوجة وأولاد. أو أخفت هي دينًا كبيرًا. ليس كل كذب ينهي الزواج، لكن منه ما يعطيك حقًا إذا كان شرطًا بينكما. اجمع ما يثبت ما قيل لك قبل العقد من رسائل وشهود، واسأل عالمًا ومحاميًا. ثم اسأل نفسك: هل أستطيع أن أصدقه غدًا؟",
        content_nl:
          "Hij zei dat hij nooit getrouwd was, en toen bleek er een gezin te zijn. Of zij verzweeg een grote schuld. Niet elke leugen beëindigt een huwelijk. Was het een voorwaarde tussen jullie, dan kun je er soms wel rechten aan ontlenen. Bewaar de berichten van voor de bruiloft, en leg ze voor aan een geleerde en een advocaat. Vraag jezelf daarna af of je hem morgen kunt geloven.",
        content_en:
          "He said that he had never been married, and then there turned out to be a family. Or she kept a large debt secret. Not every lie ends a marriage. If it was a condition between you, it may give you rights. Keep the messages from before the wedding, and put them to a scholar and a lawyer. Then ask yourself whether you can believe him tomorrow.",
      },
    ],
    title_nl: "Hij was niet wie hij zei",
    title_en: "He wasn't who he said",
  },
  {
    title: "لا زوجة ولا مطلقة.",
    sections: [
      {
        content:
          "سورة النساء (١٢٩): «فَتَذَرُوهَا كَٱلۡمُعَلَّقَةِ». نزلت فيمن له أكثر من زوجة، ومعناها يشمل كل معلقة. فقد تحكم المحكمة بالطلاق، ثم يرفض هو أن يقول الكلمة حتى لا تتزوج غيره. هذا ظلم، وليس له أن يجعله ثمنًا للبيت أو للأولاد. خذي الحكم إلى إمام معروف أو مجلس من العلماء، واطلبي أن ينظروا فيه كتابة. ومن كان صديقًا لهذا الرجل فلينصحه اليوم.",
        content_nl:
          "De rechter heeft de scheiding uitgesproken, maar hij weigert het ook voor de islam te doen, zodat zij niet kan hertrouwen. Dat is onrecht. Wie meer dan één vrouw heeft, mag er geen laten hangen, staat in de Qur'aan (an-Nisaa': 129). Dat geldt hier net zo. Breng het vonnis naar een bekende imam of een raad van geleerden, en vraag om een antwoord op papier. Ken je zo'n man? Spreek hem er vandaag op aan.",
        content_en:
          "The court has granted the divorce, but he refuses to pronounce it in Islam too, so that she can't remarry. That is injustice. Whoever has more than one wife may leave none of them hanging, it says in the Qur'aan (an-Nisaa': 129). The same holds here. Take the judgment to a known imam or a council of scholars, and ask for an answer on paper. Do you know such a man? Speak to him about it today.",
      },
    ],
    title_nl: "Niet getrouwd en niet vrij",
    title_en: "Not married and not free",
  },
  {
    title: "زوّجوها وهي كارهة.",
    sections: [
      {
        content:
          "زوّج رجل ابنته خنساء بنت خذام وهي كارهة، فجاءت إلى النبي صلى الله عليه وسلم فردّ نكاحها (رواه البخاري). فمن أُجبرت أو أُجبر على الزواج فليس عليه أن يصبر من أجل سمعة العائلة. كلّم معلمًا أو طبيبًا أو الشرطة، وإن كانوا سيسافرون بك فقل ذلك قبل المطار. ثم يُسأل عالم عن العقد.",
        content_nl:
          "De vader van Khansaa' bint Khidzaam had haar tegen haar zin uitgehuwelijkt. Zij ging naar de Profeet ﷺ, en hij verklaarde het huwelijk ongeldig (al-Boechaarie). Ben je gedwongen, dan hoef je het niet uit te houden voor de eer van de familie. Praat met een leraar, een arts of de politie. Willen ze je meenemen naar het buitenland, zeg het dan vóór het vliegveld. Vraag daarna een geleerde naar het contract.",
        content_en:
          "The father of Khansaa' bint Khidzaam had married her off against her will. She went to the Prophet ﷺ, and he annulled the marriage (al-Boechaarie). If you were forced, you needn't bear it for the family's honour. Talk to a teacher, a doctor or the police. If they want to take you abroad, say so before the airport. After that ask a scholar about the contract.",
      },
    ],
    title_nl: "Gedwongen getrouwd",
    title_en: "Forced to marry",
  },
];

/**
 * Accusations of adultery and doubts about a child, set right after the judge's chapters because
 * al-Li3aan takes place before a judge too. The numbers look different between languages but
 * agree: the Arabic says four oaths and then the fifth, the translations say five, and 4 + 1 = 5
 * for the husband and again for the wife. The second chapter keeps the Prophet's words in Arabic
 * inside the Dutch and English bodies, followed by a rendering introduced as an interpretation of
 * the meaning. Keep that label with the rendering, as both stand in guillemets and it tells the
 * reader which is the quotation and which the explanation.
 */
const ACCUSATION: BookChapter[] = [
  {
    title: "اللعان لا يكون في غرفة النوم.",
    sections: [
      {
        content:
          "من اتهم زوجته بالزنا وليس له شهود فأمره إلى قاضٍ، لا إلى العائلة ولا إلى الهاتف. هناك يشهد كل منهما بالله أربع مرات، ثم الخامسة، كما في أول سورة النور (٦ - ٩)، ثم يفترقان. وهذا هو اللعان. أما الشك والغيرة وصورة رآها فلا تبيح كلمة واحدة عن عرضها. ومن هُددت بالقتل بسبب تهمة فلتتصل بالشرطة الآن.",
        content_nl:
          "Een man die zijn vrouw van overspel beschuldigt en geen getuigen heeft, hoort bij een rechter en nergens anders. Daar zweren zij allebei vijf keer bij Allaah, en daarna gaan zij uit elkaar (an-Noer: 6-9). Dat heet al-Li3aan. Een vermoeden, jaloezie of een foto geeft niemand het recht om over haar te praten. Word je om zo'n beschuldiging bedreigd, bel dan nu de politie.",
        content_en:
          "A man who accuses his wife of adultery and has no witnesses belongs before a judge and nowhere else. There both swear five times by Allaah, and after that they part (an-Noer: 6-9). It is called al-Li3aan. A suspicion, jealousy or a photo gives nobody the right to talk about her. If you are threatened over such an accusation, ring the police now.",
      },
    ],
    title_nl: "Beschuldigd van overspel",
    title_en: "Accused of adultery",
  },
  {
    title: "«هذا الولد لا يشبهني».",
    sections: [
      {
        content:
          "جاء رجل إلى النبي صلى الله عليه وسلم يشك في ابنه لأن لونه أسود. فسأله عن إبله: كيف وُلد فيها لون مختلف؟ قال الرجل: لعله نزعه عرق. فقال: «فَلَعَلَّ ابْنَكَ هَذَا نَزَعَهُ» (رواه البخاري). فالشكل ليس دليلًا. ولا تقل هذه الكلمة أمام ولدك أبدًا، فقد يحملها العمر كله.",
        content_nl:
          "Een man twijfelde aan zijn zoon, omdat het kind donker was. De Profeet ﷺ vroeg hem hoe er tussen zijn kamelen soms een met een andere kleur kon zitten. “Misschien van een voorouder,” zei de man. Hij zei: «فَلَعَلَّ ابْنَكَ هَذَا نَزَعَهُ», interpretatie van de betekenis: «Dan heeft je zoon het misschien ook daarvan.» (al-Boechaarie) Uiterlijk is dus geen bewijs. Zeg zoiets nooit waar je kind bij is. Het kan dat zijn leven lang meedragen.",
        content_en:
          "A man had doubts about his son, because the child was dark. The Prophet ﷺ asked him how there could sometimes be one of another colour among his camels. “Perhaps from an ancestor,” said the man. He said: «فَلَعَلَّ ابْنَكَ هَذَا نَزَعَهُ», interpretation of the meaning: «Then perhaps your son has it from there too.» (al-Boechaarie) So looks are no proof. Never say such a thing where your child can hear. They may carry that for life.",
      },
    ],
    title_nl: "“Hij lijkt niet op mij”",
    title_en: "“He doesn't look like me”",
  },
];

/**
 * Marriages whose standing is in question: three chapters turn on the contract itself (a shared
 * nurse, a missing requirement, a waiting period still running), two on a change of faith
 * afterwards. Each sends the reader to a scholar and gives no final verdict, because the outcome
 * depends on details the text can't know. The chapter on a faulty contract shows the spread: it
 * may be fine, be mended in an hour, or require parting. An edit that turns such a sentence into a
 * flat ruling changes the advice, and it has to be made in all three languages, since the
 * translations are free retellings and not word for word.
 */
const NOT_VALID: BookChapter[] = [
  {
    title: "أرضعتنا امرأة واحدة.",
    sections: [
      {
        content:
          "تزوج عقبة بن الحارث امرأة، فجاءت أخرى تقول إنها أرضعتهما. فسأل النبي صلى الله عليه وسلم فقال: «كَيْفَ وَقَدْ قِيلَ» (رواه البخاري)، ففارقها عقبة. فالإخوة من الرضاع لا يتزوجون. واختلف العلماء في عدد الرضعات وفي الدليل، فاسألا قبل كل شيء. وليس عليكما ذنب فيما لم تعلماه، وأولادكما أولادكما.",
        content_nl:
          "3Oeqbah ibn al-Haarith was getrouwd toen een vrouw kwam vertellen dat zij hem en zijn vrouw als baby gevoed had. De Profeet ﷺ zei: «كَيْفَ وَقَدْ قِيلَ», interpretatie van de betekenis: «Hoe kan het nog, nu dit gezegd is?» (al-Boechaarie) Zij gingen uit elkaar, want wie als baby door dezelfde vrouw gevoed is, geldt als broer of zus. Over hoe vaak en over het bewijs verschillen de geleerden, dus vraag het eerst na. Wat jullie niet wisten, is geen zonde, en jullie kinderen blijven jullie kinderen.",
        content_en:
          "3Oeqbah ibn al-Haarith was married when a woman came to say that she had nursed him and his wife as babies. The Prophet ﷺ said: «كَيْفَ وَقَدْ قِيلَ», interpretation of the meaning: «How can it go on, now that this has been said?» (al-Boechaarie) They parted, for those nursed by the same woman are like brother and sister. About how often and about the proof scholars differ, so first ask. What you didn't know is no sin, and your children remain your children.",
      },
    ],
    title_nl: "Dezelfde vrouw voedde jullie",
    title_en: "The same woman nursed you",
  },
  {
    title: "عقد نقصه شيء.",
    sections: [
      {
        content:
          "تزوجا في غرفة بلا شهود، أو بلا ولي، أو لمدة محددة، ثم عرفا أن في العقد خللًا. لا تعيشا سنوات في الشك، ولا يقل أحدكما «إذن لم نتزوج أصلًا» ليهرب من حقوق الآخر. احكيا لعالم كيف تم العقد بالضبط. فقد يصح، وقد يُجدَّد في ساعة، وقد يجب الفراق. والأولاد لا يُلامون على شيء من هذا.",
        content_nl:
          "Jullie trouwden zonder getuigen, zonder wali of voor een bepaalde tijd, en horen nu dat er iets niet klopte. Blijf daar niet jaren over twijfelen. Zeg ook niet “dan waren we dus nooit getrouwd” om onder je plichten uit te komen. Vertel een geleerde precies hoe het ging. Misschien is het goed, misschien is het in een uur hersteld, en soms moeten jullie uit elkaar. De kinderen kunnen er niets aan doen.",
        content_en:
          "You married without witnesses, without a wali or for a limited time, and now hear that something was wrong. Don't doubt about it for years. And don't say “so we were never married” to get out of your duties. Tell a scholar exactly how it went. Perhaps it is fine, perhaps it is mended in an hour, and sometimes you must part. The children can't help it.",
      },
    ],
    title_nl: "Klopte ons huwelijk wel?",
    title_en: "Was our marriage valid?",
  },
  {
    title: "تزوجت قبل أن تنتهي عدتها.",
    sections: [
      {
        content:
          "لا يصح عقد الزواج في عدة من زوج آخر، ولو أخطأت المرأة في الحساب. فإذا ظهر ذلك يفترقان حتى يُسأل عالم كيف تُكمل العدة، وهل يتزوجان بعدها. خذي إليه تاريخ الطلاق وتواريخ الحيض مكتوبة. ومن أراد أن يخطب مطلقة أو أرملة فلينتظر حتى تقول هي إن عدتها انتهت.",
        content_nl:
          "Een vrouw kan niet trouwen zolang de wachttijd van haar vorige huwelijk loopt, ook niet als zij zich verrekende. Blijkt dat later, dan wonen jullie apart tot een geleerde uitlegt hoe zij de wachttijd afmaakt en of jullie daarna kunnen trouwen. Neem de datum van de scheiding en van haar menstruaties mee. Wil je een gescheiden vrouw of een weduwe vragen? Wacht tot zij zegt dat haar tijd voorbij is.",
        content_en:
          "A woman can't marry while the waiting period of her earlier marriage is running, not even if she miscounted. If that comes out later, you live apart until a scholar explains how she completes the waiting period and whether you can marry after it. Take the date of the divorce and of her menstruations. Do you want to propose to a divorced woman or a widow? Wait until she says that her time is over.",
      },
    ],
    title_nl: "Te vroeg hertrouwd",
    title_en: "Remarried too soon",
  },
  {
    title: "أسلمت وزوجها لم يسلم.",
    sections: [
      {
        content:
          "مرحبًا بك، وخذي نفسًا. عند جمهور العلماء لا يستمر هذا الزواج إذا انتهت العدة ولم يسلم الزوج، ولبعضهم تفصيل آخر. فلا يصرخ أحد في وجهك «اتركي بيتك الليلة». اجلسي مع عالم يعرف أحوال المسلمين الجدد، وكلمي زوجك بصدق عما تؤمنين به إن كان ذلك آمنًا. وإن كان لكما أولاد فليبقَ قلبهم مطمئنًا إلى الاثنين.",
        content_nl:
          "Welkom, en haal eerst adem. Volgens de meeste geleerden blijft zo'n huwelijk niet bestaan als je man na je wachttijd geen moslim is. Sommigen zien het anders. Laat niemand je toeroepen dat je vannacht nog weg moet. Ga naar een geleerde die vaker met nieuwe moslims praat, en vertel je man eerlijk wat je gelooft, als dat veilig is. Hebben jullie kinderen, laat ze dan voelen dat ze allebei hun ouders houden.",
        content_en:
          "Welcome, and first take a breath. According to most scholars such a marriage doesn't last if your husband isn't a Muslim after your waiting period. Some see it differently. Let nobody shout at you that you must leave this very night. Go to a scholar who often talks with new Muslims, and tell your husband honestly what you believe, if that is safe. If you have children, let them feel that they keep both their parents.",
      },
    ],
    title_nl: "Moslim geworden, en je man niet",
    title_en: "Become a Muslim, and your husband hasn't",
  },
  {
    title: "زوجي يقول إنه لم يعد مؤمنًا.",
    sections: [
      {
        content:
          "من ترك الإسلام عن علم وإصرار فلذلك أثر في الزواج، والعلماء مختلفون متى ينتهي. لكن الشك ليس ردة، ومن تعب من الصلاة لم يخرج من الدين بكلمة قالها في يأس. فلا تحكمي عليه، ولا تنشري ما قاله. اسأليه ما الذي يؤلمه، ودليه على عالم رحيم يسمع الأسئلة. ثم اسألي أنت عن حالك.",
        content_nl:
          "Laat iemand de islam bewust en blijvend los, dan heeft dat gevolgen voor het huwelijk. Over wanneer het dan eindigt, verschillen de geleerden. Maar twijfel is iets anders, en een wanhopige zin op een slechte avond ook. Oordeel niet over hem, en vertel het niet rond. Vraag wat hem pijn doet, en zoek een milde geleerde bij wie hij alles mag vragen. Vraag daarna zelf wat dit voor jou betekent.",
        content_en:
          "If somebody leaves Islam knowingly and for good, that has consequences for the marriage. When it ends then, scholars differ about. But doubt is something else, and so is a desperate sentence on a bad evening. Don't judge him, and don't spread it. Ask what hurts him, and look for a gentle scholar whom he may ask anything. Then ask for yourself what this means for you.",
      },
    ],
    title_nl: "Hij zegt dat hij niet meer gelooft",
    title_en: "He says that he no longer believes",
  },
];

/**
 * Death as an ending: the widow's waiting period, mourning, pregnancy, inheritance, then advice
 * for visitors and for widowers. The first chapter gives four months and ten days and says that
 * another term applies in pregnancy; the third supplies it, since there the wait ends at the
 * birth. A widow who gives birth a few days after the death is therefore free then and doesn't
 * count on to the full term. Debts come off before shares: if 10,000 is left, 2,000 of it is an
 * unpaid bridal gift and there is no other debt or will, 8,000 is divided, and she has her share
 * in that as well.
 */
const BY_DEATH: BookChapter[] = [
  {
    title: "أربعة أشهر وعشرة أيام.",
    sections: [
      {
        content:
          "سورة البقرة (٢٣٤): «يَتَرَبَّصۡنَ بِأَنفُسِهِنَّ أَرۡبَعَةَ أَشۡهُرࣲ وَعَشۡرࣰا». هذه عدة من مات زوجها، صغيرة كانت أو كبيرة، ولو لم يدخل بها، وللحامل حكم آخر. ابدئي العد من يوم الوفاة، واطلبي من أختك أن تكتب آخر يوم في هاتفها، فأنت في هذه الأيام تنسين. ولا تتخذي فيها قرارًا كبيرًا في البيت أو المال إن استطعت.",
        content_nl:
          "Een vrouw van wie de man overlijdt, wacht vier maanden en tien dagen (al-Baqarah: 234). Dat geldt voor jong en oud, ook als jullie nog niet hadden samengewoond. Ben je zwanger, dan geldt een andere termijn. Tel vanaf de dag van zijn overlijden, en laat je zus de laatste dag in haar telefoon zetten. Nu onthoud je zulke dingen niet. Neem in die maanden liever geen groot besluit over het huis of het geld.",
        content_en:
          "A woman whose husband dies waits four months and ten days (al-Baqarah: 234). That holds for young and old, also if you hadn't lived together yet. If you are pregnant, another term applies. Count from the day of his death, and let your sister put the last day in her phone. Right now you don't remember such things. In those months rather make no big decision about the house or the money.",
      },
    ],
    title_nl: "De wachttijd van een weduwe",
    title_en: "A widow's waiting period",
  },
  {
    title: "ماذا تترك الأرملة في حدادها؟",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم إن المرأة لا تحد على ميت فوق ثلاث إلا على زوج، وإنها في ذلك «لاَ تَكْتَحِلُ وَلاَ تَلْبَسُ ثَوْبًا مَصْبُوغًا إِلاَّ ثَوْبَ عَصْبٍ» (رواه البخاري). وتترك الطيب كذلك، والحلي عند أكثر العلماء، وتبيت في بيتها. ولا يلزمها السواد، ولها أن تغتسل وتكلم الناس وتخرج نهارًا لعمل أو طبيب إذا احتاجت.",
        content_nl:
          "In haar wachttijd laat een weduwe oogmake-up, parfum en feestelijke kleren liggen (al-Boechaarie en Moeslim). De meeste geleerden noemen ook sieraden, en dat zij 's nachts in haar eigen huis slaapt. Zwart hoef je niet te dragen. Je mag douchen, bellen en bezoek krijgen, en overdag naar je werk of de dokter als dat nodig is.",
        content_en:
          "During her waiting period a widow leaves off eye make-up, perfume and festive clothes (al-Boechaarie and Moeslim). Most scholars also name jewellery, and that she spends the night in her own home. You needn't wear black. You may shower, phone and have visitors, and by day go to your work or the doctor if you need to.",
      },
    ],
    title_nl: "Wat je in de rouw laat",
    title_en: "What you leave off in mourning",
  },
  {
    title: "مات زوجها وهي حامل.",
    sections: [
      {
        content:
          "مات زوج سبيعة الأسلمية وهي حامل، فولدت بعده بأيام، وأخبرها النبي صلى الله عليه وسلم أن عدتها انتهت (رواه البخاري ومسلم). وعلى هذا أكثر العلماء. فمن كانت مثلها فلتخبر القابلة بما حدث، ولا تذهب إلى الموعد وحدها. واطلبي من أمه أو أمك أن تكون معك في الولادة، ففيها فرح وبكاء معًا.",
        content_nl:
          "De man van Soebay3ah overleed toen zij zwanger was. Kort daarna kreeg zij haar kind, en de Profeet ﷺ vertelde haar dat haar wachttijd voorbij was (al-Boechaarie en Moeslim). Zo zien de meeste geleerden het. Overkomt dit jou, vertel het dan aan je verloskundige en ga niet alleen naar de afspraken. Vraag iemand bij de bevalling te zijn met wie je kunt lachen en huilen.",
        content_en:
          "Soebay3ah's husband died while she was pregnant. Soon after she had her child, and the Prophet ﷺ told her that her waiting period was over (al-Boechaarie and Moeslim). That is how most scholars see it. If this happens to you, tell your midwife, and don't go to the appointments alone. Ask somebody to be with you at the birth with whom you can laugh and cry.",
      },
    ],
    title_nl: "Weduwe en zwanger",
    title_en: "Widowed and pregnant",
  },
  {
    title: "الدين قبل الميراث.",
    sections: [
      {
        content:
          "سورة النساء (١١): «مِنۢ بَعۡدِ وَصِيَّةࣲ يُوصِي بِهَآ أَوۡ دَيۡنٍ». فقبل أن يُقسم شيء تُدفع الديون، ومنها مهر الزوجة الذي لم يُدفع. ثم لها نصيبها من الميراث، ولا يأخذه منها إخوته بحجة أنها ستتزوج. ولا توقعي على تنازل في أسبوع العزاء. خذي الأوراق إلى عالم وإلى موثق، ولو غضب أحد من السؤال.",
        content_nl:
          "Een erfenis wordt pas verdeeld na de schulden en het testament (an-Nisaa': 11). Kreeg een weduwe een deel van haar bruidsgave nooit, dan is dat ook een schuld. Daarna krijgt zij haar eigen deel van de erfenis. Zijn broers mogen dat niet houden omdat zij misschien hertrouwt. Teken niets in de week van de begrafenis, en ga met de papieren naar een geleerde en een notaris.",
        content_en:
          "An inheritance is divided only after the debts and the will (an-Nisaa': 11). If a widow never received part of her bridal gift, that is a debt too. After that she receives her own share of the inheritance. His brothers may not keep it because she might remarry. Sign nothing in the week of the funeral, and take the papers to a scholar and a notary.",
      },
    ],
    title_nl: "Eerst de schulden, dan de erfenis",
    title_en: "First the debts, then the inheritance",
  },
  {
    title: "ماذا نصنع لبيت فيه عزاء؟",
    sections: [
      {
        content:
          "لما جاء خبر موت جعفر قال النبي صلى الله عليه وسلم: «اصْنَعُوا لآلِ جَعْفَرٍ طَعَامًا فَإِنَّهُ قَدْ أَتَاهُمْ أَمْرٌ شَغَلَهُمْ» (رواه أبو داود). فلا تنتظر أن تطبخ لك الأرملة. خذ الطعام في علب لا تحتاج إلى رد، وخذ الأولاد إلى الملعب، واكتب في تقويمك أن تعود بعد شهرين، حين يتوقف الآخرون.",
        content_nl:
          "Toen het bericht kwam dat Dja3far was overleden, zei de Profeet ﷺ: «اصْنَعُوا لآلِ جَعْفَرٍ طَعَامًا فَإِنَّهُ قَدْ أَتَاهُمْ أَمْرٌ شَغَلَهُمْ», interpretatie van de betekenis: «Maak eten voor de familie van Dja3far, want er is iets gebeurd wat hen helemaal in beslag neemt.» (Aboe Daawoed) Laat een weduwe dus niet voor het bezoek koken. Breng eten in bakjes die niet terug hoeven, neem de kinderen mee naar de speeltuin, en zet in je agenda dat je over twee maanden weer gaat.",
        content_en:
          "When the news came that Dja3far had died, the Prophet ﷺ said: «اصْنَعُوا لآلِ جَعْفَرٍ طَعَامًا فَإِنَّهُ قَدْ أَتَاهُمْ أَمْرٌ شَغَلَهُمْ», interpretation of the meaning: «Make food for the family of Dja3far, for something has come to them that takes up all their thoughts.» (Aboe Daawoed) So don't let a widow cook for the guests. Bring food in boxes that needn't come back, take the children to the playground, and put in your diary that you'll go again in two months.",
      },
    ],
    title_nl: "Wat je voor hen kunt doen",
    title_en: "What you can do for them",
  },
  {
    title: "رجل ماتت زوجته.",
    sections: [
      {
        content:
          "لا عدة على الرجل، لكن حزنه ليس أقصر. كان البيت يعرف صوتها، والآن لا يعرف أحد أين دفتر التطعيم. اكتب ما كانت تفعله كل أسبوع، ووزعه على من يسأل «كيف أساعد؟». وابكِ أمام أولادك ولا تخجل، فإنهم يتعلمون منك أن الحزن يُقال. ولا تتزوج لتجد لهم مربية، بل حين يتسع قلبك لإنسانة.",
        content_nl:
          "Een man heeft geen wachttijd, maar zijn verdriet is niet korter. Niemand weet waar het inentingsboekje ligt. Schrijf op wat zij elke week deed, en geef dat lijstje aan wie vraagt hoe hij kan helpen. Huil gerust waar je kinderen bij zijn, dan durven zij het ook. Trouw niet om een oppas te hebben. Wacht tot er in je hart plaats is voor een mens.",
        content_en:
          "A man has no waiting period, but his grief is no shorter. Nobody knows where the vaccination booklet is. Write down what she did every week, and give that list to those who ask how they can help. Feel free to cry in front of your children, and they will dare to as well. Don't marry to have a childminder. Wait until your heart has room for a person.",
      },
    ],
    title_nl: "Als je vrouw overlijdt",
    title_en: "When your wife dies",
  },
];

/**
 * Closes the book by helping readers place themselves, so it belongs after the groups it sums up.
 * The first chapter rules out time as an ending: a couple two years apart, with no divorce
 * pronounced, no agreement and no ruling, is still married, so she can't marry another and the two
 * still inherit from each other. The second works as a decision list: he wants it, talaaq; she
 * wants it and he agrees, al-Khoel3; he refuses or harms her, a judge. The Arabic adds death as a
 * further case. The names used here have to match those in the earlier chapters, or readers can't
 * find their way back.
 */
const WHICH_ONE: BookChapter[] = [
  {
    title: "سنتان بلا كلام ليستا طلاقًا.",
    sections: [
      {
        content:
          "يظن بعض الناس أن الزواج ينتهي وحده إذا افترق الزوجان سنة أو سنتين. وليس كذلك: فهما زوجان حتى يُنطق بالطلاق أو يتم خلع أو يحكم قاضٍ. فلا تتزوج المرأة غيره، ويبقى بينهما الميراث. إن كنتما كذلك فاكتبا اليوم رسالة واحدة: «نحتاج إلى نهاية واضحة أو بداية واضحة».",
        content_nl:
          "Veel mensen denken dat een huwelijk vanzelf eindigt als je een paar jaar apart woont. Dat is niet zo. Jullie blijven man en vrouw tot de scheiding is uitgesproken, er een afspraak is, of een rechter beslist. Zij kan dus niet met een ander trouwen, en jullie erven nog van elkaar. Leven jullie zo? Schrijf dan vandaag één bericht: “Laten we het afmaken of opnieuw beginnen.”",
        content_en:
          "Many people think that a marriage ends by itself when you live apart for a few years. It doesn't. You remain husband and wife until the divorce is pronounced, there is an agreement, or a judge decides. So she can't marry another, and you still inherit from each other. Do you live like that? Then write one message today: “Let us finish it or begin again.”",
      },
    ],
    title_nl: "Lang apart is nog niet gescheiden",
    title_en: "Long apart isn't divorced yet",
  },
  {
    title: "أي باب هو بابي؟",
    sections: [
      {
        content:
          "إن كنتَ تريد الفراق أنت فاسأل عن الطلاق. وإن أرادته هي ورضيتَ فاسألا عن الخلع. وإن رفض أو آذى فهو باب القاضي. وإن مات أحدكما فهي عدة الوفاة والميراث. اكتب الاسم على ورقة، وتحته ثلاثة أسئلة لعالم وثلاثة لمحامٍ. ثم ادعُ الله أن يختار لكما ولأولادكما الخير، ونم، فالباقي غدًا.",
        content_nl:
          "Wil hij scheiden, vraag dan naar de regels van de talaaq. Wil zij het en stemt hij toe, dan is het al-Khoel3. Weigert hij of doet hij haar kwaad, dan is het iets voor een rechter. Schrijf op welk einde het jouwe is, met drie vragen voor een geleerde en drie voor een advocaat. Vraag Allaah daarna om het goede voor jullie en de kinderen, en ga slapen. De rest komt morgen.",
        content_en:
          "If he wants to divorce, ask about the rules of talaaq. If she wants it and he agrees, it is al-Khoel3. If he refuses or harms her, it is a matter for a judge. Write down which ending is yours, with three questions for a scholar and three for a lawyer. Then ask Allaah for what is good for you both and the children, and go to sleep. The rest comes tomorrow.",
      },
    ],
    title_nl: "Welk einde is het jouwe?",
    title_en: "Which ending is yours?",
  },
];

/**
 * Spreading the groups in this order fixes each chapter's index: 3 + 6 + 10 + 2 + 5 + 6 + 2 gives
 * 34 chapters, so the lessons take 0 to 2, the agreement group 3 to 8, the judge's group 9 to 18,
 * and the closing pair 32 and 33. Adding a chapter to an early group shifts the index of all that
 * follow. A new group has to be listed here too, or its chapters don't reach the book. Both word
 * figures are typed-in literals that nothing here derives from the chapters, so a text edit leaves
 * them unchanged; the underscore only separates digits, and 13_918 is the number 13918.
 */
const book: BookText = {
  chapters: [...FIRST_LESSONS, ...BY_AGREEMENT, ...BY_A_JUDGE, ...ACCUSATION, ...NOT_VALID, ...BY_DEATH, ...WHICH_ONE],
  words_nl: 13_918,
  words_en: 14_025,
};

/**
 * The default export is the module's sole export, so importers choose their own name for it, while
 * the group arrays stay private and can be renamed or split freely as long as the joined order
 * holds. A module is evaluated once, so its importers share this same object. Neither const nor
 * the type annotation freezes it at run time: code that sorts or edits the chapters in place would
 * change them for the other importers too, and should work on a copy. A shallow copy of the list
 * is enough for sorting, but changing a chapter's text also needs a copy of that chapter and its
 * section.
 */
export default book;
