/*
 * Holds the full text of one book in Arabic, Dutch and English as a single object literal and
 * hands it out as the default export. Nothing here is a function: the text is put together once,
 * when the module is first loaded, and the import is type-only, so it is gone at run time. The
 * object is a list of chapters, each with a title per language and one section that carries the
 * three texts side by side. Two Arabic homework sentences sit in constants above the object and
 * are inserted into it, so they must be initialised before the literal is evaluated.
 */
import type { BookText } from "./types";

/** Two tasks that the course gave more than once. */
const TASK_WATCH =
  "٢) أراقب ثلاثَ ليالٍ متى يأتي إليَّ ولدي وماذا يريد، وأكتب في دفتري ماذا فعلتُ حينَ جاء، ولا أغيِّر شيئًا؛ فالمقصود الآن أن أرى فقط.";
/**
 * Used in two places with different roles: as an item in the Arabic homework list, and later as
 * the whole Arabic title of a chapter. The item number is part of the string. In the list, a
 * literal ١) comes first, TASK_WATCH brings ٢), this brings ٣), and a literal ٤) closes it, so
 * renumbering the list means editing the constants too, and the chapter title then changes with
 * them. A reworded sentence reaches both places at once, but the Dutch and English homework is
 * typed out in its own strings and has to be changed by hand.
 */
const TASK_ASK = "٣) أسألُ ولدي: ما الذي تحبُّ أن نفعله في البيت أكثر؟ وأكتبُ جوابَه كما قاله هو.";

const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: `-------------------------------------الدرس\u00a0الأول:\u00a0٣\u00a0سبتمبر\u00a0٢٠٢٤---------------------------------------------

التربية في أصلها من النموّ. نقول: ربا الزرع، إذا زاد وكبر. فالمربِّي يعين كائنًا حيًّا على أن يكبر، ولا يصنعه بيده.

والزرع لا يُشدُّ من أوراقه ليطول. يُسقى، ويُفتح له الضوء، ويُنتظر، وينظر صاحبه كل صباحٍ ماذا تغيَّر.

وعلَّمنا الله أن ندعو لآبائنا وأمهاتنا: ﴿رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا﴾ [سورة الإسراء: ٢٤].

فجمعت الآيةُ بين الرحمة والتربية [ومن ربَّى بلا رحمةٍ أخذ نصف الكلمة وترك نصفها].

*التربية رحمةٌ معها خطة.*

فالرحمة وحدها قد تترك الولد بلا طريق، والخطة وحدها قد تتركه بلا قلبٍ يرجع إليه إذا تعب.

١. وأول الخطة أن يبدأ المربِّي بنفسه. من أراد ولدًا يخفض صوته خفض هو صوته، ومن أراد ولدًا يعتذر اعتذر إليه، ومن أراد ولدًا يقرأ فليُرِه كتابًا في يده.

وكتب كلٌّ منا في دفتره شيئًا واحدًا يريد أن يغيِّره في نفسه، لا في ولده.
ولم يُقرأ ما كتبناه أمام أحد، فهو بين كلِّ واحدٍ منا وبين ربِّه. وبعضنا ما زال يحمل الورقة في جيبه.`,
          content_nl: `-------------------------------------Les\u00a01,\u00a03\u00a0september\u00a02024---------------------------------------------
Het Arabische woord voor opvoeden (tarbiyah) hoort bij groeien. Je zegt het ook van een plant die elke week wat hoger wordt. Wie opvoedt, helpt iets levends te groeien. Maken kan hij het niet.`,
          title_nl:
            "Eerste deel van de cursus over kinderopvoeding: wat opvoeden is, waar het naartoe gaat en waar het op rust",
          content_en: `-------------------------------------Lesson\u00a01,\u00a03\u00a0September\u00a02024---------------------------------------------
The Arabic word for upbringing (tarbiyah) belongs with growing. People also say it of a plant that gets taller every week. Whoever brings up a child helps a living thing to grow.`,
          title_en:
            "First part of the course on bringing up children: what it means, where it leads and what it rests on",
        },
      ],
      title_nl:
        "Eerste deel van de cursus over kinderopvoeding: wat opvoeden is, waar het naartoe gaat en waar het op rust",
      title_en: "First part of the course on bringing up children: what it means, where it leads and what it rests on",
    },
    {
      title: "٢. التربية شيءٌ بعد شيء، ولا يكبرُ أحدٌ في ليلة",
      sections: [
        {
          content:
            "عادةٌ صغيرةٌ كلَّ شهرٍ تكفي، وهي تجرُّ أختها. ومن بدأ عشر عاداتٍ يوم السبت تركَها كلَّها قبلَ الجمعةِ، ثمَّ لامَ ولدَه.",
          content_nl: `Een plant trek je niet aan de blaadjes omhoog. Je geeft water, je schuift het gordijn opzij en je wacht. En iedere ochtend kijk je of er iets veranderd is. Groeit er een blaadje scheef, dan draai je de pot een stukje naar het licht.
Allaah leerde ons voor onze ouders te bidden: «رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا» (Mijn Heer, wees barmhartig voor hen, zoals zij mij opvoedden toen ik klein was.) (soerah al-Israa': 24)
In dat vers staan barmhartigheid en opvoeden naast elkaar [wie opvoedt zonder barmhartigheid, doet maar de helft].
*Opvoeden is barmhartigheid met een plan.* Zo schreven wij het over van het bord, en zo hangt het nu bij verschillende mensen in de keuken.
Met barmhartigheid alleen weet een kind soms niet waar het heen moet. Met een plan alleen weet het niet naar wie het terug kan als het moe is.
Het plan begint bij de opvoeder. Wil je een kind dat zachter praat, praat dan zelf zachter. Wil je een kind dat sorry zegt, zeg het dan eerst tegen hem.
Ieder van ons schreef één ding op dat hij wilde veranderen aan zichzelf, en niet aan zijn kind.
Niemand hoefde het voor te lezen. Het bleef tussen ieder van ons en zijn Heer. Sommigen hebben het briefje nu nog steeds in hun jaszak.
Daarna ging het over haast, want bijna iedereen had iets opgeschreven wat morgen al klaar moest zijn. Een moeder had er zelfs een tijd bij gezet.
Opvoeden gaat stukje bij beetje, en niemand wordt groot in één nacht
Eén kleine gewoonte per maand is genoeg. Wie op zaterdag aan tien dingen tegelijk begint, is ze voor vrijdag allemaal kwijt, en geeft dan zijn kind de schuld.
Opvoeden doe je mét een kind, en niet tegen een kind
Een peuter leert niet lopen doordat wij aan zijn hand trekken, maar doordat hij ergens naartoe wil. Dus gaan wij twee stappen verder zitten, met open armen. Valt hij, dan lachen we hem niet uit. We zeggen dat het gisteren ook lukte.
Een kind leert ook van ons als wij er niet op letten
Wij denken dat we opvoeden als we iets uitleggen. Een kind leert het meest als wij vergeten zijn dat het kijkt.`,
          title_nl: "Een kind heeft de tijd nodig",
          content_en: `You don't pull a plant up by its leaves. You water it, you draw back the curtain and you wait. And every morning you look whether anything has changed. If a leaf grows crooked, you turn the pot a little towards the light.
Allaah taught us to pray for our parents: «رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا» (My Lord, have mercy on them, as they brought me up when I was small.) (soerah al-Israa': 24)
In that verse mercy and upbringing stand side by side [whoever brings up a child without mercy does only half of it].
*Upbringing is mercy with a plan.* That is how we copied it from the board, and how it now hangs in several people's kitchens.
With mercy alone a child sometimes doesn't know where to go. With a plan alone they don't know to whom they can return when they are tired.
The plan begins with the parent. If you want a child who talks more softly, talk more softly yourself. If you want a child who says sorry, say it to them first.
Each of us wrote down one thing that we wanted to change in ourselves, and not in our child.
Nobody had to read it out. It stayed between each of us and our Lord. Some still have the note in their coat pocket.
After that we spoke of haste, for nearly everybody had written down something that had to be finished by tomorrow. One mother had even put a time to it.
Upbringing goes bit by bit, and nobody grows up in a single night
One small habit a month is enough. Whoever begins ten things at once on Saturday has lost them all by Friday, and then blames the child.
You bring up a child together with the child, and not against them
A toddler doesn't learn to walk because we pull his hand, but because he wants to get somewhere. So we sit down two steps further on, with open arms. If he falls, we don't laugh at him. We say that he managed it yesterday, too.
A child also learns from us when we aren't paying attention
We think that we are bringing up a child when we explain something. They learn most when we have forgotten that they are watching.`,
          title_en: "A child grows little by little",
        },
      ],
      title_nl: "Een kind heeft de tijd nodig",
      title_en: "A child grows little by little",
    },
    {
      title: "٣. التربيةُ مع الولدِ لا عليه؛ فهو يكبرُ بنفسه، ونحن نعينُه ونفتحُ له الطريقَ",
      sections: [
        {
          content:
            "لا يمشي الطفلُ لأننا شددنا يدَه، بل لأنه أرادَ أن يصل إلى شيءٍ يحبُّه. فلا نحمله إليه ولا نحمله له، بل نجلس على بعد خطوتين ونفتح أذرعنا مبتسمين. وإذا وقعَ لم نضحك منه، بل قلنا: قمتَ أمس، وتقوم اليومَ.",
          content_nl: `Iets uitleggen duurt een minuut. De rest van de dag is ook les, en daar staat geen schoolbord bij.
*Wat wij elke dag doen, klinkt harder dan wat wij één keer zeggen.* Dat is geen verwijt, het is alleen goed om te weten.
Niemand hoeft zonder fouten te zijn. Het is genoeg als een kind ziet dat we terugkomen op wat we verkeerd deden.
Vijf momenten bij ons thuis, zoals wij ze opschreven:
De telefoon gaat, en wij fluisteren: “Zeg maar dat ik er niet ben.” Zo hoort een kind dat jokken mag als het handig is.
De sleutels zijn weg, en we vragen wie ze heeft weggemaakt. Zo leert het eerst een schuldige te zoeken, en dan pas de sleutels.
Oma belt. Wij zuchten, en nemen dan heel vrolijk op. Zo ziet het dat je twee gezichten kunt hebben.
We staan in de file en laten iemand invoegen. Zo leert het dat je best even kunt wachten, ook als je haast hebt.
Er valt een schaal kapot, en wij zeggen “al-hamdoelillaah, niemand heeft zich gesneden”. Zo leert het wat er eerst komt.
Geen van deze vijf hadden we als les bedoeld, en toch had elk kind ze onthouden. Een meisje van zeven speelde het telefoontje zelfs na met haar poppen.
Je hoeft nu niet de hele dag op je tenen te lopen. Dat houdt niemand vol, en het is ook niet gezellig.
Kies één moment waarop je weet dat je kind kijkt, bijvoorbeeld als je thuiskomt of als er iets misgaat.
Doe dat ene moment een week lang zoals je hoopt dat je kind het later doet.
Gaat het mis, zeg dat dan hardop: “Dit wilde ik anders doen. Ik probeer het nog een keer.”
Een vader vroeg of dat geen toneelspelen is.
Het is oefenen, zei de leraar. En oefen gerust waar je kind bij is, dan ziet het dat grote mensen dat ook moeten.
Aan het eind van de avond mocht iedereen zijn ene moment noemen, en niemand had hetzelfde gekozen.
Een moeder koos het moment waarop de bus voor haar neus wegrijdt, want daar staan elke ochtend twee kinderen naast haar.
--------------------------------Einde\u00a0van\u00a0les\u00a01--------------------------------------------
Tweede les — dinsdag 10 september 2024
De leraar begon niet met een regel. Hij vroeg iedereen om een zin over opvoeden die hij vaak had gehoord, of zelf weleens zei.
Er kwamen er twaalf op het bord, en bij het voorlezen bleek dat er met alle twaalf iets aan de hand was.`,
          title_nl: "Ook als wij er helemaal niet aan denken op te voeden, leert een kind van ons",
          content_en: `Explaining something takes a minute. The rest of the day is a lesson as well, and there is no blackboard with it.
*What we do every day sounds louder than what we say once.* That is no reproach, it is just good to know.
Nobody has to be without faults. It is enough if a child sees that we come back to what we did wrong.
Five moments at our homes, as we wrote them down:
The telephone rings, and we whisper: “Just say that I'm not in.” So a child hears that fibbing is allowed when it is handy.
The keys are gone, and we ask who has lost them. So they learn to look for a culprit first, and only then for the keys.
Grandmother rings. We sigh, and then answer very cheerfully. So they see that you can have two faces.
We are stuck in traffic and let somebody in. So they learn that you can very well wait a moment, even when you are in a hurry.
A dish falls and breaks, and we say “al-hamdoelillaah, nobody has cut themselves”. So they learn what comes first.
We hadn't meant any of these five as a lesson, and yet every child had remembered them. A girl of seven even played the phone call with her dolls.
You needn't walk on tiptoe all day now. Nobody can keep that up, and it isn't much fun either.
Choose one moment at which you know that your child is watching, such as when you come home or when something goes wrong.
For a week, do that one moment the way you hope your child will do it later.
If it goes wrong, say so aloud: “I wanted to do this differently. I'll try again.”
A father asked whether that isn't play-acting.
It is practising, the teacher said. And feel free to practise in front of your child, so that they see that grown-ups have to as well.
At the end of the evening everybody could name their one moment, and no two had chosen the same.
One mother chose the moment when the bus drives off right in front of her, for every morning two children stand there beside her.
--------------------------------End\u00a0of\u00a0lesson\u00a01--------------------------------------------
Second lesson — Tuesday 10 September 2024
The teacher didn't begin with a rule. He asked everybody for a sentence about bringing up children that they had often heard, or sometimes said themselves.
Twelve of them came on the board, and when they were read out, there turned out to be something wrong with all twelve.`,
          title_en: "A child learns from us even when we are not thinking of teaching",
        },
      ],
      title_nl: "Ook als wij er helemaal niet aan denken op te voeden, leert een kind van ons",
      title_en: "A child learns from us even when we are not thinking of teaching",
    },
    {
      title: "٤. يتعلَّم الولد منا ونحن لا نقصد أن نعلِّمه",
      sections: [
        {
          content: `نظنُّ أننا نربِّي حين ننصح. والولد يتعلَّم أكثر ما يتعلَّم حين ننسى أنه ينظر: في السيارة، وعند الباب، ونحن نتكلَّم في الهاتف.

فالنصيحةُ دقيقةٌ، وبقيةُ اليومِ كلُّها درسٌ بلا سبورةٍ ولا جرسٍ ولا واجبات.

*ما نفعله كلَّ يومٍ أعلى صوتًا مما نقوله مرة.*
ولا يُطلب منا أن نكون بلا عيب. يكفي أن يرانا نرجع عن الخطأ إذا أخطأنا، وأن يسمعنا نقول: سأحاول مرةً أخرى. فالولد لا يحتاج إلى أبٍ كامل، بل إلى أبٍ يعرف الطريق إلى كلمة «آسف».

وهذه خمسة مواقف كتبناها من بيوتنا:`,
          content_nl: `“Ik moet het perfect doen.”
Wie perfect wil zijn, wordt streng. Eerst voor zichzelf, en daarna voor zijn kind.
De Profeet ﷺ zei: «سَدِّدُوا وَقَارِبُوا» (Streef naar het juiste, en kom in de buurt.)[^1] In de buurt komen telt dus ook.
Vraag je vanavond niet af wat er allemaal misging, maar wat er vandaag in de buurt kwam.
Noem dat ene ding ook tegen je man of vrouw, want die zag waarschijnlijk vooral de afwas.
“Als ik van mijn kind houd, zeg ik geen nee.”
Een kind zonder nee loopt over een brug zonder leuning. Het blijft in het midden, en durft niet om zich heen te kijken.
Een nee is beter te dragen als er een ja naast staat: “Geen ijs voor het eten. Kies maar vast welk ijsje je erna wilt.”
Zeg het één keer, en blijf erbij als er tranen komen.
Troosten mag altijd. Troosten is iets anders dan toegeven.
“Zonder klap leert een kind het niet.”
3Aa'ishah vertelde: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا إِلاَّ أَنْ يُجَاهِدَ فِي سَبِيلِ اللَّهِ» (De Boodschapper van Allaah sloeg nooit iets met zijn hand, geen vrouw en geen bediende, behalve als hij streed op de weg van Allaah.)[^2]
Van een klap leert een kind vooral wat je mag doen als je groter bent.
Voel je je hand omhooggaan, loop dan naar een andere kamer en drink een glas water. Je kind loopt niet weg.
Gebeurt het vaker dat je jezelf niet in de hand hebt, praat dan met je huisarts of met iemand die ouders hierbij helpt. Dat is geen schande, dat is zorgen voor je kind.
“Het is nog te klein om iets te begrijpen.”
Al-Hasan was nog een kind toen hij een dadel in zijn mond stopte die als aalmoes was gegeven.
De Profeet ﷺ liet hem die uitspugen, en vertelde ook waarom: «أَمَا شَعَرْتَ أَنَّا لاَ نَأْكُلُ الصَّدَقَةَ» (Weet je niet dat wij niet eten van wat als aalmoes is gegeven?)[^3]
Eén zin, en de reden zat erin.
Geef een klein kind dus een korte reden. Misschien begrijpt het de helft, maar het onthoudt dat er een reden was.
“Het is nu toch te laat.”
Dat zei een vader van een zestienjarige, zachtjes, met zijn jas al aan.
Een jongen van zestien heeft zijn vader nog lang nodig, ook als hij daar niets van laat merken.
Begin met een zin die niets terugvraagt: “Ik had het altijd over je cijfers, en te weinig over jou. Dat spijt me.”
Verwacht geen antwoord. Zet een week later thee voor twee, en ga erbij zitten.
“Moeders voeden op, vaders verdienen de kost.”
De Profeet ﷺ zei: «كُلُّكُمْ رَاعٍ، وَكُلُّكُمْ مَسْئُولٌ عَنْ رَعِيَّتِهِ» (Ieder van jullie is een herder, en ieder is verantwoordelijk voor zijn kudde.) (al-Boechaarie en Moeslim)
Een herder zorgt niet alleen voor het voer. Hij loopt ook mee.
Wie laat thuiskomt, kan het ontbijt nemen, of het bad op zaterdag, of het laatste kwartier voor het slapen.
Spreek af welk moment van papa is, en laat hem het op zijn eigen manier doen, ook als de pyjama dan achterstevoren zit.
“Bij de oudste werkte het ook.”
De oudste kreeg ouders zonder ervaring. De jongste krijgt ouders met ervaring, maar zonder tijd.
En het kind is zelf ook anders. De een heeft aan een blik genoeg, de ander heeft een hand op zijn schouder nodig.
Schrijf van elk kind op waar het rustig van wordt. Staat er bij allemaal hetzelfde, kijk dan nog een week.
En zeg nooit tegen de een dat de ander dit op die leeftijd al kon.
“Een braaf kind luistert altijd.”
Een kind dat altijd luistert, luistert later ook naar wie het kwaad wil.
Het moet dus érgens leren om nee te zeggen, en thuis is dat het veiligst.
Geef het er een nette zin voor: “Ik wil dat niet. Mag ik zeggen waarom?”
Luister dan ook echt. Soms verander je van gedachten en soms niet, maar gehoord is het in elk geval.
“Dat leert hij wel op school.”
Op school leert een kind rekenen, samen met vijfentwintig andere kinderen.
Hoe je iemand troost, hoe je verliest en hoe je bidt als je geen zin hebt, leert het bij jullie aan tafel.
Een school kan daarbij helpen, maar overnemen kan zij het niet.
Kies één ding dat alleen jullie hem kunnen leren, zoals de taal van opa of het recept van oma, en begin er deze maand mee.
“Spelen is zonde van de tijd.”
Onder een tafel met een deken eroverheen leert een kind plannen, overleggen en verliezen.
Het speelt ook na wat het nog niet begrijpt: de dokter, een ruzie, een begrafenis.
Kijk dus even mee voordat je zegt dat er opgeruimd moet worden. Je ziet wat je kind bezighoudt.
En laat de hut een nachtje staan.
“Ik doe alles voor hem, en hij zegt nooit dank je wel.”
Wie altijd schone sokken in de la vindt, denkt dat sokken daar vanzelf komen.
Van een verwijt wordt niemand dankbaar, van meehelpen wel. Laat hem een week lang de was opvouwen.
Bedank hem daar dan voor, en bedank ook elkaar waar hij het hoort.
En als het dank-je-wel nog jaren uitblijft? Je deed het voor Allaah, en Hij zag elke sok.
“Ik ben nu eenmaal net als mijn vader.”
Een man vertelde dat hij zijn vader hoorde schreeuwen, en toen merkte dat hij het zelf was.
Wat je van thuis meekreeg, is waar je begint. Het ligt niet vast waar je eindigt.
Noem één ding van je ouders dat je wilt doorgeven, en één ding dat bij jou ophoudt.
Vertel het aan iemand die je eraan mag herinneren, en vraag Allaah om je te helpen.
Het bord was vol. Bijna iedereen herkende er drie of vier van zichzelf.
“Kies er één”, zei de leraar, “en laat de andere nog even staan.”
Daarna was er tijd voor vragen.
Vraag 1:
Mijn man vindt mij te zacht, en ik vind hem te streng. Wie heeft er gelijk?
De leraar: misschien allebei een beetje. Maar aan ruzie daarover heeft jullie kind in elk geval niets.
Bespreek het als de kinderen slapen, en begin met iets wat de ander goed doet.
Kies samen drie regels die bij jullie allebei gelden. In de rest mag de een anders zijn dan de ander.
Zegt de ander iets waar je het niet mee eens bent, wacht dan tot jullie alleen zijn. Wordt een kind pijn gedaan, wacht dan niet, maar ga ertussen staan.
De volgende vraag kwam van een vrouw die al op haar horloge keek.
Vraag 2:
Hoeveel tijd kost dit per dag?
De leraar: tien minuten waarin je niets anders doet. De rest zit in wat je toch al deed.
Vraag 3:
Ik sta er alleen voor. Geldt dit dan ook voor mij?
De leraar: ja, en je hoeft geen twee ouders tegelijk te zijn. Eén die er is, is veel waard.
Zoek er wel mensen bij, zoals een oom, een buurvrouw of een trainer die je kind graag ziet komen.
En vraag om hulp voordat het misgaat. Dan is vragen nog makkelijk.
Vraag 4:
Mijn dochter van vier wil alles zelf doen, en daardoor komen we overal te laat. Wat nu?
Hier was een andere moeder de leraar voor. “Begin tien minuten eerder”, zei ze, “en laat haar één ding zelf doen: haar schoenen óf haar jas.”
“Want van alle haast”, zei ze nog, “leerde die van mij alleen dat ze langzaam was.”
De leraar knikte, en schreef het op het bord onder de twaalf misverstanden. Het was de eerste zin die klopte.
----------------------------------\u00a0\u00a0\u00a0Einde\u00a0van\u00a0de\u00a0vragen\u00a0\u00a0\u00a0---------------------------------------------------------------------------
Huiswerk voor deze week
Schrijf in één zin op wat je je kind over twintig jaar toewenst.
Let drie avonden op wanneer je kind naar je toe komt, en schrijf op wat je toen deed. Verander nog niets, kijk alleen.
Vraag je kind wat jullie thuis vaker zouden moeten doen, en schrijf het antwoord letterlijk op.
Kies één misverstand van het bord, en let er een week lang op.
Derde les — dinsdag 17 september 2024
Schrijf in één zin op wat je je kind over twintig jaar toewenst.
Let drie avonden op wanneer je kind naar je toe komt, en schrijf op wat je toen deed. Verander nog niets, kijk alleen.
Vraag je kind wat jullie thuis vaker zouden moeten doen, en schrijf het antwoord letterlijk op.
Kies één misverstand van het bord, en let er een week lang op.
Deelnemer 1, over de wens voor later
De deelnemer: ik schreef eerst “arts”. Toen streepte ik het door, en nu staat er “iemand bij wie mensen zich veilig voelen”.
De leraar: en wat kan hij daar deze week al voor oefenen?
De deelnemer: zorgen dat zijn zusje zich veilig voelt bij hem.
De leraar: dan weten jullie allebei wat je te doen staat.
Deelnemer 2, over de drie avonden
De deelnemer: de eerste avond kwam ze vier keer, en vier keer zei ik “zo meteen”.
De leraar: en de derde avond?
De deelnemer: toen kwam ze één keer. Ik zette het gas uit en ging zitten, en zij bleef.
De leraar: ze vroeg dus minder vaak toen ze één keer echt kreeg waar ze voor kwam.
Deelnemer 3, over de vraag aan zijn zoon
De deelnemer: ik vroeg wat we vaker moesten doen, en ik rekende op een pretpark.
De leraar: en wat werd het?
De deelnemer: “Dat je weer voorleest met die rare stem.”
De leraar: schrijf op welke stem het was. Over een jaar ben je het vergeten, en hij niet.
Deelnemer 4, die haar schrift niet open had gehad
De deelnemer: de baby was ziek, en ik heb niets kunnen doen.
De leraar: wat deed je dan, die nachten?
De deelnemer: rondjes lopen door de kamer, met hem op mijn arm.
De leraar: dat was geen niets. Dat was het huiswerk van deze week.
Deelnemer 5, over het brave kind
De deelnemer: ik leerde mijn zoon om netjes nee te zeggen, en hij begon meteen bij de spruitjes.
De leraar: deed hij het netjes?
De deelnemer: heel netjes. Hij vroeg of hij mocht zeggen waarom.
De leraar: dan heeft hij zijn huiswerk beter gedaan dan wij.
Deelnemer 6, over twee kinderen tegelijk
De deelnemer: ik stelde de vraag aan allebei, en toen kregen ze ruzie over wie er eerst mocht.
De leraar: hoe liep het af?
De deelnemer: ik ben later bij elk van hen op de rand van het bed gaan zitten. Toen pas kwamen de antwoorden.
De leraar: twee kinderen, dat zijn twee gesprekken.
Volgende week kijken we waar we met al dat opvoeden eigenlijk naartoe willen.`,
          title_nl: "Twaalf misverstanden over opvoeden",
          content_en: `“I have to do it perfectly.”
Whoever wants to be perfect becomes strict. First with themselves, and then with their child.
The Prophet ﷺ said: «سَدِّدُوا وَقَارِبُوا» (Aim for what is right, and come near it.)[^1] So coming near counts as well.
Tonight, don't ask yourself all that went wrong, but what came near it today.
Tell that one thing to your husband or wife as well, for they probably saw mostly the washing-up.
“If I love my child, I don't say no.”
A child without a no walks on a bridge without a railing. They keep to the middle, and don't dare to look around.
A no is easier to bear with a yes beside it: “No ice cream before dinner. Choose already which one you'd like after it.”
Say it once, and stay with them if there are tears.
You may always comfort. Comforting isn't the same as giving in.
“Without a smack a child doesn't learn.”
3Aa'ishah told: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا إِلاَّ أَنْ يُجَاهِدَ فِي سَبِيلِ اللَّهِ» (The Messenger of Allaah never struck anything with his hand, neither a woman nor a servant, except when he fought in the way of Allaah.)[^2]
What a child learns from a smack is mostly what you may do when you are bigger.
If you feel your hand going up, walk to another room and drink a glass of water. Your child won't run away.
If it happens more often that you can't control yourself, talk to your doctor or to somebody who helps parents with this. That is no disgrace, that is caring for your child.
“They are still too small to understand.”
Al-Hasan was still a child when he put a date in his mouth that had been given as alms.
The Prophet ﷺ had him spit it out, and told him why, too: «أَمَا شَعَرْتَ أَنَّا لاَ نَأْكُلُ الصَّدَقَةَ» (Don't you know that we don't eat what was given as alms?)[^3]
One sentence, and the reason was in it.
So give a small child a short reason. Perhaps they understand half of it, but they remember that there was a reason.
“It's too late now anyway.”
The father of a sixteen-year-old said that, softly, with his coat already on.
A boy of sixteen will need his father for a long time yet, even if he lets nothing of it show.
Begin with a sentence that asks for nothing back: “I was always talking about your marks, and too little about you. I am sorry.”
Don't expect an answer. A week later make tea for two, and sit down with it.
“Mothers bring up the children, fathers earn the money.”
The Prophet ﷺ said: «كُلُّكُمْ رَاعٍ، وَكُلُّكُمْ مَسْئُولٌ عَنْ رَعِيَّتِهِ» (Each of you is a shepherd, and each is responsible for their flock.) (al-Boechaarie and Moeslim)
A shepherd doesn't only see to the fodder. He walks along, too.
Whoever comes home late can take breakfast, or the bath on Saturday, or the last quarter of an hour before bed.
Agree which moment is dad's, and let him do it his own way, even if the pyjamas end up back to front.
“It worked with the eldest, too.”
The eldest got parents without experience. The youngest gets parents with experience, but without time.
And the child is different as well. A look is enough for one, the other needs a hand on their shoulder.
Write down for each child what calms them. If it says the same for all of them, watch for another week.
And never tell one that the other could already do this at that age.
“A good child always obeys.”
A child who always obeys will later obey somebody who means harm as well.
So they have to learn to say no somewhere, and home is the safest place for that.
Give them a polite sentence for it: “I don't want that. May I say why?”
Then really listen. Sometimes you change your mind and sometimes you don't, but in any case they have been heard.
“He'll learn that at school.”
At school a child learns sums, together with twenty-five other children.
How you comfort somebody, how you lose and how you pray when you don't feel like it, they learn at your table.
A school can help with that, but it can't take it over.
Choose one thing that only you can teach him, such as grandfather's language or grandmother's recipe, and begin with it this month.
“Playing is a waste of time.”
Under a table with a blanket over it a child learns to plan, to negotiate and to lose.
They also play at what they don't understand yet: the doctor, a quarrel, a funeral.
So watch for a moment before you say that it's time to tidy up. You will see what is on your child's mind.
And leave the den standing for a night.
“I do everything for him, and he never says thank you.”
Whoever always finds clean socks in the drawer thinks that socks get there by themselves.
A reproach makes nobody grateful, but helping does. Let him fold the washing for a week.
Then thank him for it, and thank each other as well where he can hear it.
And if the thank-you stays away for years? You did it for Allaah, and He saw every sock.
“I am just like my father, that's how it is.”
A man told us that he heard his father shouting, and then noticed that it was himself.
What you were given at home is where you begin. It doesn't settle where you end.
Name one thing of your parents' that you want to pass on, and one thing that stops with you.
Tell somebody who may remind you of it, and ask Allaah to help you.
The board was full. Nearly everybody recognised three or four of their own.
“Choose one,” the teacher said, “and leave the others standing for now.”
After that there was time for questions.
Question 1:
My husband thinks I'm too soft, and I think he's too strict. Who is right?
The teacher: perhaps both of you, a little. But a quarrel about it is certainly no use to your child.
Talk it over when the children are asleep, and begin with something that the other does well.
Together, choose three rules that hold with both of you. In the rest one may be different from the other.
If the other says something that you don't agree with, wait until you are alone. If a child is being hurt, don't wait, but step in between.
The next question came from a woman who was already looking at her watch.
Question 2:
How much time does this take a day?
The teacher: ten minutes in which you do nothing else. The rest is in what you were doing anyway.
Question 3:
I am on my own. Does this go for me as well?
The teacher: yes, and you needn't be two parents at once. One who is there is worth a great deal.
But do find people to join you, such as an uncle, a neighbour or a coach who is glad to see your child.
And ask for help before things go wrong. Asking is still easy then.
Question 4:
My daughter of four wants to do everything herself, and so we are late everywhere. What now?
Here another mother was ahead of the teacher. “Begin ten minutes earlier,” she said, “and let her do one thing herself: her shoes or her coat.”
“For from all that hurry,” she added, “mine only learned that she was slow.”
The teacher nodded, and wrote it on the board below the twelve misunderstandings. It was the first sentence that was right.
----------------------------------\u00a0\u00a0\u00a0End\u00a0of\u00a0the\u00a0questions\u00a0\u00a0\u00a0---------------------------------------------------------------------------
Homework for this week
Write down in one sentence what you wish for your child in twenty years' time.
For three evenings, notice when your child comes to you, and write down what you did then. Don't change anything yet, just watch.
Ask your child what you should all do more often at home, and write down the answer word for word.
Choose one misunderstanding from the board, and watch out for it for a week.
Third lesson — Tuesday 17 September 2024
Write down in one sentence what you wish for your child in twenty years' time.
For three evenings, notice when your child comes to you, and write down what you did then. Don't change anything yet, just watch.
Ask your child what you should all do more often at home, and write down the answer word for word.
Choose one misunderstanding from the board, and watch out for it for a week.
Participant 1, on the wish for later
The participant: first I wrote “doctor”. Then I crossed it out, and now it says “somebody with whom people feel safe”.
The teacher: and what can he practise for that this week?
The participant: seeing to it that his little sister feels safe with him.
The teacher: then you both know what to do.
Participant 2, on the three evenings
The participant: the first evening she came four times, and four times I said “in a minute”.
The teacher: and the third evening?
The participant: she came once. I turned off the gas and sat down, and she stayed.
The teacher: so she asked less often once she really got what she came for.
Participant 3, on the question to his son
The participant: I asked what we should do more often, and I was counting on a theme park.
The teacher: and what was it?
The participant: “That you read to me again in that funny voice.”
The teacher: write down which voice it was. In a year you will have forgotten, and he won't.
Participant 4, who hadn't opened her notebook
The participant: the baby was ill, and I haven't been able to do anything.
The teacher: so what did you do, those nights?
The participant: walk round and round the room, with him on my arm.
The teacher: that wasn't nothing. That was this week's homework.
Participant 5, on the good child
The participant: I taught my son to say no politely, and he began at once with the Brussels sprouts.
The teacher: was he polite?
The participant: very polite. He asked whether he might say why.
The teacher: then he has done his homework better than we have.
Participant 6, on two children at once
The participant: I put the question to both of them, and then they quarrelled about who could go first.
The teacher: how did it end?
The participant: later I sat on the edge of each one's bed. Only then did the answers come.
The teacher: two children, that means two talks.
Next week we'll see where we actually want to go with all this bringing up.`,
          title_en: "Twelve misunderstandings about upbringing",
        },
      ],
      title_nl: "Twaalf misverstanden over opvoeden",
      title_en: "Twelve misunderstandings about upbringing",
    },
    {
      title: "خمسة مواقف من بيوتنا.",
      sections: [
        {
          content: `١. يرنُّ الهاتف فنهمس: «قل له إني لستُ هنا». فيتعلَّم أن الكذب جائزٌ إذا نفع.

٢. تضيع المفاتيح فنسأل: من أضاعها؟ فيتعلَّم أن نبحث عن المذنب قبل المفاتيح.

٣. تتصل الجدة فنتنهَّد، ثم نردُّ بفرحٍ كبير. فيرى أن للإنسان وجهين.

٤. نقف في الزحام ونفسح لسيارة. فيتعلَّم أن المستعجل يستطيع أن ينتظر.

٥. ينكسر صحنٌ فنقول: «الحمد لله، لم يُجرح أحد». فيتعلَّم ما الذي يأتي أولًا.

ومن سمعه ولده يكذب فليُصلح أمامه: يتصل ويقول: «كنتُ في البيت، ولم أستطع الكلام. سامحني». هذه المكالمة أنفع من درسٍ في الصدق.`,
          content_nl: `“Zeg maar dat ik er niet ben.” Het was eruit voor je het wist, en je kind stond ernaast.
Bel terug waar het bij is: “Ik was er wel, maar ik was te moe om te praten. Sorry.” Van dat telefoontje leert het meer over eerlijkheid dan van een preek.`,
          content_en: `“Just say that I'm not in.” It was out before you knew it, and your child stood beside you.
Ring back when they can hear it: “I was in, but I was too tired to talk. I'm sorry.” From that call they learn more about honesty than from a sermon.`,
        },
      ],
      title_nl: "Je kind hoorde je jokken",
      title_en: "Your child heard you fib",
    },
    {
      title: "لماذا خُلقنا؟ من هنا يبدأ الهدف.",
      sections: [
        {
          content: `قال الله تعالى: ﴿وَمَا خَلَقۡتُ ٱلۡجِنَّ وَٱلۡإِنسَ إِلَّا لِيَعۡبُدُونِ﴾ [سورة الذاريات: ٥٦]. فأول ما نريده لأولادنا أن يعرفوا لمن يعيشون، ثم يأتي كلُّ شيءٍ بعده.

وهذا لا يُقال مرةً ويُحفظ، بل يُربط بيومهم: نطعم القطة لله، ونعتذر لله، ونلعب ونحن نحمد الله. اختر عملًا واحدًا تفعلانه اليوم، وقل قبله: «هذا لله».`,
          content_nl: `Allaah zegt: «وَمَا خَلَقۡتُ ٱلۡجِنَّ وَٱلۡإِنسَ إِلَّا لِيَعۡبُدُونِ» (Ik heb de djinn en de mensen alleen geschapen om Mij te aanbidden.) (soerah adh-Dhaariyaat: 56) Dat onze kinderen weten voor Wie ze leven, willen we dus het eerst. De rest komt daarna.
Zoiets leer je niet uit het hoofd, het hoort bij gewone dingen. Je geeft de kat eten voor Allaah, en je zegt sorry voor Allaah. Kies vandaag één ding dat jullie samen doen, en zeg ervoor: “Dit is voor Allaah.”`,
          content_en: `Allaah says: «وَمَا خَلَقۡتُ ٱلۡجِنَّ وَٱلۡإِنسَ إِلَّا لِيَعۡبُدُونِ» (I created the jinn and mankind only to worship Me.) (soerah adh-Dhaariyaat: 56) So what we want first is that our children know for Whom they live. The rest comes after that.
You don't learn this by heart, it belongs with ordinary things. You feed the cat for Allaah, and you say sorry for Allaah. Today, choose one thing that you do together, and say before it: “This is for Allaah.”`,
        },
      ],
      title_nl: "Het eerste doel: weten voor Wie je leeft",
      title_en: "The first aim: knowing for Whom you live",
    },
    {
      title: "حبة خردل.",
      sections: [
        {
          content: `قال لقمان لابنه إن العمل لو كان ﴿مِثۡقَالَ حَبَّةࣲ مِّنۡ خَرۡدَلࣲ﴾ [سورة لقمان: ١٦] في صخرةٍ لأتى به الله. لم يقلها ليخوِّفه، بل ليعلم أن الخير الصغير لا يضيع.

والهدف ولدٌ يردُّ ما وجده وإن لم يره أحد. فإذا عرفتَ بخيرٍ فعله سرًّا فلا تعلنه أمام الضيوف. قل له في أذنه: «الله رآك، وفرحتُ أنا».`,
          content_nl: `Loeqmaan vertelde zijn zoon over een daad zo klein als «مِثۡقَالَ حَبَّةࣲ مِّنۡ خَرۡدَلࣲ» (het gewicht van een mosterdzaadje.) (soerah Loeqmaan: 16) Al lag die verstopt in een rots, Allaah brengt haar tevoorschijn. Iets kleins en goeds gaat dus niet verloren.
We hopen op een kind dat teruggeeft wat het vond, ook als niemand het zag. Hoor je dat het stiekem iets goeds deed? Vertel het dan niet aan het bezoek, maar fluister: “Allaah heeft het gezien, en ik ben er blij om.”`,
          content_en: `Loeqmaan told his son about a deed as small as «مِثۡقَالَ حَبَّةࣲ مِّنۡ خَرۡدَلࣲ» (the weight of a mustard seed.) (soerah Loeqmaan: 16) Even if it lay hidden in a rock, Allaah will bring it forth. So something small and good doesn't get lost.
We hope for a child who gives back what they found, even if nobody saw it. Do you hear that they secretly did something good? Then don't tell the visitors, but whisper: “Allaah saw it, and I am glad.”`,
        },
      ],
      title_nl: "Goed doen als niemand kijkt",
      title_en: "Doing good when nobody is watching",
    },
    {
      title: "خُلقٌ واحدٌ في الشهر.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «إِنَّ مِنْ خِيَارِكُمْ أَحْسَنَكُمْ أَخْلاَقًا» (رواه البخاري). وحسن الخلق كلمةٌ كبيرة، فقسِّمها.

اختر لهذا الشهر خُلقًا واحدًا، وابدأ بما تراه في ولدك أصلًا: «رأيتُك تنتظر أختك. هذا اسمه صبر». فالذي يعرف اسم الخير الذي فيه يعود إليه. أما الذي يسمع كلَّ يومٍ ما ينقصه فيصدِّق أنه ناقص.`,
          content_nl: `De Profeet ﷺ zei: «إِنَّ مِنْ خِيَارِكُمْ أَحْسَنَكُمْ أَخْلاَقًا» (Tot de besten van jullie behoren zij die het beste karakter hebben.) (al-Boechaarie) Een goed karakter is een groot woord, dus knip het in stukjes.
Kies voor deze maand één eigenschap, en begin met een die je kind al heeft: “Ik zag dat je op je zusje wachtte. Dat heet geduld.” Wie weet hoe het goede in hem heet, vindt het makkelijker terug.`,
          content_en: `The Prophet ﷺ said: «إِنَّ مِنْ خِيَارِكُمْ أَحْسَنَكُمْ أَخْلاَقًا» (Among the best of you are those with the best character.) (al-Boechaarie) Good character is a big word, so cut it into pieces.
Choose one trait for this month, and begin with one that your child already has: “I saw that you waited for your sister. That is called patience.” Whoever knows the name of the good in them finds it again more easily.`,
        },
      ],
      title_nl: "Eén mooie eigenschap per maand",
      title_en: "One good trait a month",
    },
    {
      title: "الصدق عندنا رخيص الثمن.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ، وَإِنَّ الْبِرَّ يَهْدِي إِلَى الْجَنَّةِ» (رواه البخاري ومسلم).

والولد يكذب غالبًا لأن الحقيقة تكلِّفه كثيرًا. فاخفض ثمنها: «من أخبرني قبل أن أعرف، أصلحنا الأمر معًا بلا صراخ». ولا تسأله عما تعرف جوابه لتوقعه، قل: «أرى العصير على السجادة. خذ هذه القطعة، وأنا آخذ تلك».`,
          content_nl: `De Profeet ﷺ zei: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ، وَإِنَّ الْبِرَّ يَهْدِي إِلَى الْجَنَّةِ» (Eerlijkheid leidt naar het goede, en het goede leidt naar het Paradijs.) (al-Boechaarie en Moeslim)
Kinderen liegen meestal omdat de waarheid ze te veel kost. Maak haar dus goedkoper: “Wie het zelf vertelt, krijgt geen geschreeuw, en dan lossen we het samen op.” Vraag ook niet wie het deed als je het al weet. Zeg: “Ik zie limonade op het kleed. Hier is een doek, ik neem de andere.”`,
          content_en: `The Prophet ﷺ said: «إِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ، وَإِنَّ الْبِرَّ يَهْدِي إِلَى الْجَنَّةِ» (Truthfulness leads to goodness, and goodness leads to Paradise.) (al-Boechaarie and Moeslim)
Children mostly lie because the truth costs them too much. So make it cheaper: “Whoever tells me themselves gets no shouting, and we'll put it right together.” And don't ask who did it when you know already. Say: “I see lemonade on the rug. Here is a cloth, I'll take the other one.”`,
        },
      ],
      title_nl: "Maak de waarheid goedkoop",
      title_en: "Make the truth cheap",
    },
    {
      title: "جسدٌ قويٌّ، وفي كلٍّ خير.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «الْمُؤْمِنُ الْقَوِيُّ خَيْرٌ وَأَحَبُّ إِلَى اللَّهِ مِنَ الْمُؤْمِنِ الضَّعِيفِ وَفِي كُلٍّ خَيْرٌ» (رواه مسلم).

فمن أهداف التربية ولدٌ يركض ويتسلَّق ويتعب فينام. أخرجوا كلَّ يومٍ ولو إلى آخر الشارع، وفي المطر أيضًا. واحفظوا آخر الحديث لمن كان جسده ضعيفًا أو مريضًا: «وفي كلٍّ خير». واسألوا طبيبه ماذا يستطيع، ولا تكتفوا بما لا يستطيع.`,
          content_nl: `De Profeet ﷺ zei: «الْمُؤْمِنُ الْقَوِيُّ خَيْرٌ وَأَحَبُّ إِلَى اللَّهِ مِنَ الْمُؤْمِنِ الضَّعِيفِ وَفِي كُلٍّ خَيْرٌ» (Een sterke gelovige is beter en Allaah liever dan een zwakke gelovige, en in allebei is iets goeds.) (Moeslim)
Een kind mag dus rennen, klimmen en zo moe worden dat het vanzelf slaapt. Ga elke dag even naar buiten, al is het maar tot de hoek, en ook als het regent. En onthoud het einde van de hadith voor een kind dat zwak of ziek is. Vraag de arts dan vooral wat het wél kan.`,
          content_en: `The Prophet ﷺ said: «الْمُؤْمِنُ الْقَوِيُّ خَيْرٌ وَأَحَبُّ إِلَى اللَّهِ مِنَ الْمُؤْمِنِ الضَّعِيفِ وَفِي كُلٍّ خَيْرٌ» (A strong believer is better and dearer to Allaah than a weak believer, and there is good in both.) (Moeslim)
So a child may run, climb and get so tired that they fall asleep by themselves. Go out for a while each day, be it only to the corner, and in the rain as well. And remember the end of the hadith for a child who is weak or ill. Then ask the doctor above all what they can do.`,
        },
      ],
      title_nl: "Een sterk lichaam, en in ieder iets goeds",
      title_en: "A strong body, and good in everyone",
    },
    {
      title: "يدٌ تنفع غيرها.",
      sections: [
        {
          content: `قال الله تعالى: ﴿وَتَعَاوَنُواْ عَلَى ٱلۡبِرِّ وَٱلتَّقۡوَىٰ﴾ [سورة المائدة: ٢].

الولد الذي يُخدم دائمًا لا يعرف لماذا يحتاج إليه الناس. أعطه عملًا خارج حاجته هو: يحمل كيس الجارة، أو يعلِّم أخاه ربط الحذاء، أو يسقي زرع من سافر. ولا تدفع له أجرًا على هذا. يكفي أن يسمع كلمة الشكر ممن نفعه.`,
          content_nl: `Allaah zegt: «وَتَعَاوَنُواْ عَلَى ٱلۡبِرِّ وَٱلتَّقۡوَىٰ» (Help elkaar bij wat goed en godvrezend is.) (soerah al-Maa'idah: 2)
Wie altijd bediend wordt, weet niet waar anderen hem voor nodig hebben. Geef je kind een taak waar het zelf niets aan heeft: een tas dragen voor de buurvrouw, zijn broertje leren strikken, de planten water geven van wie op reis is. Betaal er niet voor. Een dank je wel van de ander is genoeg.`,
          content_en: `Allaah says: «وَتَعَاوَنُواْ عَلَى ٱلۡبِرِّ وَٱلتَّقۡوَىٰ» (Help one another in what is good and God-fearing.) (soerah al-Maa'idah: 2)
Whoever is always waited upon doesn't know what others might need them for. Give your child a task that is no use to themselves: carrying a neighbour's bag, teaching a little brother to tie his laces, watering the plants of somebody who is away. Don't pay for it. A thank-you from the other is enough.`,
        },
      ],
      title_nl: "Iemand zijn aan wie anderen iets hebben",
      title_en: "Being of use to others",
    },
    {
      title: "يومًا ما يستغني عنا.",
      sections: [
        {
          content: `نجاح المربِّي أن يُحتاج إليه أقلَّ كلَّ سنة. فاكتبوا قائمةً من عشر مهاراتٍ قبل الثانية عشرة: يطبخ الأرز، ويغسل قميصه، ويحجز موعدًا بالهاتف، ويقرأ خريطة، ويعتذر وحده.

خذوا واحدةً في كلِّ شهرين. أنت تفعل وهو ينظر، ثم تفعلانها معًا، ثم يفعل وأنت تنظر، ثم تخرج من المطبخ.`,
          content_nl: `Een goede opvoeder is elk jaar een beetje minder nodig. Maak een lijstje van tien dingen die je kind op zijn twaalfde kan: rijst koken, een shirt wassen, een afspraak maken aan de telefoon, een kaart lezen, uit zichzelf sorry zeggen.
Neem er elke twee maanden één. Eerst doe jij het en kijkt je kind. Dan doen jullie het samen. Dan doet je kind het en kijk jij. En dan ga je de keuken uit.`,
          content_en: `A good parent is needed a little less each year. Make a list of ten things that your child can do by the age of twelve: cook rice, wash a shirt, make an appointment on the telephone, read a map, say sorry unprompted.
Take one every two months. First you do it and your child watches. Then you do it together. Then your child does it and you watch. And then you leave the kitchen.`,
        },
      ],
      title_nl: "Op een dag kan je kind het zonder jou",
      title_en: "One day your child will manage without you",
    },
    {
      title: "ساعةٌ وساعة.",
      sections: [
        {
          content: `خاف حنظلة لأنه إذا رجع إلى أهله وأولاده نسي كثيرًا مما يشعر به عند النبيِّ صلى الله عليه وسلم، فقال له: «يَا حَنْظَلَةُ سَاعَةً وَسَاعَةً» (رواه مسلم).

فالضحك مع الأولاد ليس وقتًا مسروقًا من الدين. ومن أهدافنا بيتٌ يُفرح فيه. ضعوا في الأسبوع ساعةً لا يتعلَّم فيها أحدٌ شيئًا: وسائد على الأرض، أو سباقٌ إلى الشجرة.`,
          content_nl: `Handhalah maakte zich zorgen: thuis, bij zijn vrouw en kinderen, vergat hij veel van wat hij bij de Profeet ﷺ voelde. De Profeet zei tegen hem: «يَا حَنْظَلَةُ سَاعَةً وَسَاعَةً» (Handhalah, een uur voor dit en een uur voor dat.) (Moeslim)
Lachen met je kinderen is dus geen tijd die je van je geloof afpakt. Een huis waar plezier is, hoort ook bij het doel. Houd elke week een uur vrij waarin niemand iets hoeft te leren: een kussengevecht, of een wedstrijdje naar de boom.`,
          content_en: `Handhalah was worried: at home with his wife and children he forgot much of what he felt with the Prophet ﷺ. The Prophet told him: «يَا حَنْظَلَةُ سَاعَةً وَسَاعَةً» (Handhalah, an hour for this and an hour for that.) (Moeslim)
So laughing with your children isn't time stolen from your faith. A home where there is fun is part of the aim. Each week, keep an hour free in which nobody has to learn anything: a pillow fight, or a race to the tree.`,
        },
      ],
      title_nl: "Een uur voor dit, een uur voor dat",
      title_en: "An hour for this, an hour for that",
    },
    {
      title: "«رب زدني علمًا»",
      sections: [
        {
          content: `علَّم الله نبيَّه أن يقول: ﴿رَّبِّ زِدۡنِي عِلۡمࣰا﴾ [سورة طه: ١١٤]. فالزيادة من العلم تُطلب ما دام الإنسان حيًّا.

وابن الرابعة يسأل «لماذا» طول النهار، ثم يسكت في العاشرة. وبينهما أجوبةٌ كثيرة مثل «لأنه هكذا». اكتب أسئلته على ورقةٍ في المطبخ، واختارا كلَّ جمعةٍ سؤالًا تبحثان عنه. والسؤال الذي لا جواب له يبقى على الورقة، مع احترامنا.`,
          content_nl: `Allaah leerde Zijn Profeet zeggen: «رَّبِّ زِدۡنِي عِلۡمࣰا» (Mijn Heer, geef mij meer kennis.) (soerah Taa Haa: 114) Daar ben je dus je hele leven niet mee klaar.
Een kleuter vraagt de hele dag “waarom”, en een tienjarige soms nooit meer. Daartussen hoorde hij vaak “daarom”. Schrijf de vragen van je kind op een blaadje in de keuken, en zoek elke vrijdag samen één antwoord. Een vraag zonder antwoord blijft gewoon staan. Dat is ook een goede vraag.`,
          content_en: `Allaah taught His Prophet to say: «رَّبِّ زِدۡنِي عِلۡمࣰا» (My Lord, give me more knowledge.) (soerah Taa Haa: 114) So that is something you aren't done with all your life.
A four-year-old asks “why” all day long, and a ten-year-old sometimes never again. In between they often heard “because”. Write your child's questions on a sheet in the kitchen, and each Friday look for one answer together. A question without an answer simply stays there. That is a good question, too.`,
        },
      ],
      title_nl: "Een kind dat blijft vragen",
      title_en: "A child who keeps asking",
    },
    {
      title: "يحبُّ لأخيه ما يحبُّ لنفسه.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «لا يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ» (رواه البخاري). وهذا هدفٌ بعيد، وطريقه يمرُّ بقطعة كعك.

القاعدة القديمة تنفع: واحدٌ يقطع، والآخر يختار. فيتعلَّم الذي يقطع أن ينظر بعين أخيه. وبعد أشهرٍ سيدفع أحدهما القطعة الكبيرة إلى الآخر من نفسه. لا تطلبها منه قبل ذلك، فالمحبة لا تُؤمر.`,
          content_nl: `De Profeet ﷺ zei: «لا يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ» (Niemand van jullie gelooft echt, totdat hij voor zijn broeder wenst wat hij voor zichzelf wenst.) (al-Boechaarie) Dat is een doel voor een heel leven, en de weg ernaartoe loopt langs een stuk taart.
De ene snijdt, de andere kiest. Zo leert wie snijdt om te kijken met de ogen van de ander. Op een dag schuift een van de twee het grootste stuk uit zichzelf naar de overkant. Vraag er niet om, want dan telt het niet.`,
          content_en: `The Prophet ﷺ said: «لا يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ» (None of you truly believes until he wishes for his brother what he wishes for himself.) (al-Boechaarie) That is an aim for a whole lifetime, and the road to it passes a piece of cake.
One cuts, the other chooses. So whoever cuts learns to look with the other's eyes. One day one of them will push the bigger piece across of their own accord. Don't ask for it, or it won't count.`,
        },
      ],
      title_nl: "Het grootste stuk weggeven",
      title_en: "Giving away the bigger piece",
    },
    {
      title: "الهدف على بطاقة.",
      sections: [
        {
          content: `إذا كثرت الأهداف ضاعت. فاقلب بطاقةً واكتب جملةً واحدةً تبدأ بـ«أريد أن يكون ولدي إنسانًا...»، ولا تكتب فيها مهنة.

ثم اعرضها على موقف الأمس: كنتَ تصرخ بسبب الحذاء. هل قرَّب ذلك ما في البطاقة؟ إن لم يقرِّبه فالحذاء ليس هدفًا. احمل البطاقة في محفظتك شهرًا، ثم غيِّر فيها ما شئت.`,
          content_nl: `Wie tien doelen heeft, heeft er geen. Neem een kaartje en maak deze zin af: “Ik hoop dat mijn kind iemand wordt die…” Een beroep mag niet.
Denk dan aan gisteren, toen je schreeuwde om een paar schoenen. Kwam het kaartje daar dichterbij van? Zo niet, dan zijn schoenen geen doel. Bewaar het een maand in je portemonnee, en verander er daarna aan wat je wilt.`,
          content_en: `Whoever has ten aims has none. Take a card and finish this sentence: “I hope that my child becomes somebody who…” A profession isn't allowed.
Then think of yesterday, when you shouted about a pair of shoes. Did that bring the card any nearer? If not, shoes aren't an aim. Keep it in your purse for a month, and then change in it whatever you like.`,
        },
      ],
      title_nl: "Jouw doel op een kaartje",
      title_en: "Your aim on a card",
    },
    {
      title: "الثمرة لا تُسأل عنها كلَّ مساء.",
      sections: [
        {
          content: `من حكم على التربية من آخر عشاءٍ يئس. فاسأل أسئلةً أطول: كيف كان قبل سنة؟ ماذا صار يفعله وحده؟ بمَ صار يفرح؟

واكتب الجواب مرتين في السنة، في أول رمضان وفي آخر الصيف، نصف صفحةٍ لكلِّ ولد.

الواجب المنزلي

١) أكتب في جملةٍ واحدةٍ ما أتمنَّاه لولدي بعد عشرين سنة.

${TASK_WATCH}

${TASK_ASK}

٤) أختار فكرةً خاطئةً واحدةً عن التربية، وأنتبه لها أسبوعًا.`,
          content_nl: `Wie zijn opvoeding beoordeelt naar het laatste avondeten, geeft de moed op. Kijk verder terug. Hoe was je kind een jaar geleden? Wat kan het nu alleen? Waar wordt het nu blij van?
Schrijf dat twee keer per jaar op, bijvoorbeeld aan het begin van Ramadan en aan het eind van de zomer. Een halve bladzijde per kind is genoeg, en op een slechte avond lees je haar nog eens door.`,
          content_en: `Whoever judges their upbringing by the last dinner loses heart. Look further back. How was your child a year ago? What can they do alone now? What makes them happy now?
Write that down twice a year, for instance at the beginning of Ramadan and at the end of summer. Half a page for each child is enough, and on a bad evening you read it once more.`,
        },
      ],
      title_nl: "Trek vanavond nog geen conclusies",
      title_en: "Draw no conclusions tonight",
    },
    {
      title: "لمن نربِّي؟",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «إِنَّمَا الْأَعْمَالُ بِالنِّيَّاتِ» (رواه البخاري). وهذا أول الأسس، لأنه يغيِّر العمل نفسه.

من ربَّى للناس أحرجه بكاء ولده في السوق. ومن ربَّى لله نظر إلى الولد لا إلى الواقفين. فإذا ارتفع صوته في المتجر فقل في نفسك: «لله، لا لهم»، وانزل إلى مستوى عينيه، ثم تكلَّم.`,
          content_nl: `De Profeet ﷺ zei: «إِنَّمَا الْأَعْمَالُ بِالنِّيَّاتِ» (Het gaat bij daden om de intentie.) (al-Boechaarie) Daarmee begint het, want je intentie verandert wat je doet.
Wie opvoedt voor de mensen, schaamt zich als zijn kind in de supermarkt huilt. Wie opvoedt voor Allaah, kijkt naar het kind en niet naar de rij. Zeg de volgende keer bij jezelf: “Voor Hem, en niet voor hen.” Ga dan op je hurken zitten, en praat.`,
          content_en: `The Prophet ﷺ said: «إِنَّمَا الْأَعْمَالُ بِالنِّيَّاتِ» (Deeds go by intentions.) (al-Boechaarie) It begins there, for your intention changes what you do.
Whoever brings up a child for other people is ashamed when the child cries in the supermarket. Whoever does it for Allaah looks at the child, and not at the queue. Next time, say to yourself: “For Him, and not for them.” Then squat down, and talk.`,
        },
      ],
      title_nl: "Voor wie voed je op?",
      title_en: "For whom are you doing this?",
    },
    {
      title: "دعاء إبراهيم لأولاده.",
      sections: [
        {
          content: `كان من دعاء إبراهيم عليه السلام: ﴿رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِي﴾ [سورة إبراهيم: ٤٠]. طلب لنفسه أولًا، ثم لذريته.

ادعُ لولدك باسمه في سجودك. ومرةً في الأسبوع ادعُ له وهو يسمع، بشيءٍ يعرفه: «اللهم ثبِّت قلبه غدًا في الامتحان». فالذي يسمع اسمه في دعاء أمِّه يعرف قدره عندها، حتى في الأيام الصعبة.`,
          content_nl: `Een van de smeekbeden van Ibraahiem (vrede zij met hem) was: «رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِي» (Mijn Heer, laat mij het gebed onderhouden, en ook mijn nakomelingen.) (soerah Ibraahiem: 40) Hij vroeg het eerst voor zichzelf.
Noem je kind bij naam als je neerknielt. En bid één keer per week hardop, over iets wat je kind kent: “O Allaah, maak zijn hart morgen rustig bij de toets.” Wie zijn naam hoort in de smeekbede van zijn moeder, weet hoeveel hij voor haar betekent.`,
          content_en: `One of the supplications of Ibraahiem (peace be upon him) was: «رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِي» (My Lord, make me keep up the prayer, and my offspring, too.) (soerah Ibraahiem: 40) He asked it for himself first.
Mention your child by name when you prostrate. And once a week pray aloud, about something your child knows: “O Allaah, make his heart calm at the test tomorrow.” Whoever hears their name in their mother's prayer knows how much they mean to her.`,
        },
      ],
      title_nl: "Bid voor je kind, en laat het dat horen",
      title_en: "Pray for your child, and let them hear it",
    },
    {
      title: "كلمةٌ تخرج ساعة الغضب.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «لاَ تَدْعُوا عَلَى أَنْفُسِكُمْ وَلاَ تَدْعُوا عَلَى أَوْلاَدِكُمْ» (رواه مسلم). فربما وافق الدعاء ساعة إجابة.

ومن اعتاد لسانه كلمةً قاسيةً فلا يكفي أن يقول «لن أعود». ليضع مكانها كلمةً أخرى بالنغمة نفسِها: «أصلحك الله!»، «هداك الله!». يقولها غاضبًا، فتخرج دعاءً له لا عليه.`,
          content_nl: `De Profeet ﷺ zei: «لاَ تَدْعُوا عَلَى أَنْفُسِكُمْ وَلاَ تَدْعُوا عَلَى أَوْلاَدِكُمْ» (Bid niet tegen jezelf, en bid niet tegen je kinderen.) (Moeslim) Het zou zomaar verhoord kunnen worden.
Ligt er een verwensing op je tong, dan is “ik doe het nooit meer” meestal niet genoeg. Zet er iets anders voor in de plaats, met dezelfde klank: “Moge Allaah je leiden!” Dan ben je nog net zo boos, maar wat eruit komt, is een smeekbede vóór je kind.`,
          content_en: `The Prophet ﷺ said: «لاَ تَدْعُوا عَلَى أَنْفُسِكُمْ وَلاَ تَدْعُوا عَلَى أَوْلاَدِكُمْ» (Don't pray against yourselves, and don't pray against your children.) (Moeslim) It might just be answered.
If there is a curse on the tip of your tongue, “I'll never do it again” is mostly not enough. Put something else in its place, with the same ring: “May Allaah guide you!” You are just as angry, but what comes out is a prayer for your child.`,
        },
      ],
      title_nl: "Wat je in boosheid over je kind zegt",
      title_en: "What you say of your child in anger",
    },
    {
      title: "نقول ما نفعل.",
      sections: [
        {
          content: `قال الله تعالى: ﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ لِمَ تَقُولُونَ مَا لَا تَفۡعَلُونَ﴾ [سورة الصف: ٢]. وللأولاد أذنٌ دقيقةٌ في هذا.

اكتب ثلاثة أشياء تطلبها من ولدك كلَّ يوم، وأعط نفسك درجةً في كلٍّ منها: غرفةٌ مرتَّبة، وصوتٌ هادئ، ونومٌ مبكر. ثم اختر أضعفها، واتفقا عليه معًا: «أنا وأنت نتدرَّب على هذا، ونذكِّر بعضنا». وله الحقُّ أن يذكِّرك بأدب.`,
          content_nl: `Allaah zegt: «يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ لِمَ تَقُولُونَ مَا لَا تَفۡعَلُونَ» (Jullie die geloven, waarom zeggen jullie wat jullie niet doen?) (soerah as-Saff: 2) Kinderen hebben daar een scherp oor voor.
Schrijf drie dingen op die je elke dag van je kind vraagt, en geef jezelf er een cijfer voor: een opgeruimde kamer, een rustige stem, op tijd naar bed. Neem het laagste cijfer en zeg: “Dit gaan we allebei oefenen.” Je kind mag jou er dan ook aan herinneren, als het dat netjes doet.`,
          content_en: `Allaah says: «يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ لِمَ تَقُولُونَ مَا لَا تَفۡعَلُونَ» (You who believe, why do you say what you don't do?) (soerah as-Saff: 2) Children have a sharp ear for that.
Write down three things that you ask of your child every day, and give yourself a mark for each: a tidy room, a calm voice, early to bed. Take the lowest and say: “We are both going to practise this.” Then your child may remind you, too, as long as it's done politely.`,
        },
      ],
      title_nl: "Vraag niets wat je zelf niet doet",
      title_en: "Ask nothing that you don't do yourself",
    },
    {
      title: "اللين يجمع الناس.",
      sections: [
        {
          content: `قال الله تعالى لنبيِّه: ﴿فَبِمَا رَحۡمَةࣲ مِّنَ ٱللَّهِ لِنتَ لَهُمۡۖ وَلَوۡ كُنتَ فَظًّا غَلِيظَ ٱلۡقَلۡبِ لَٱنفَضُّواْ مِنۡ حَوۡلِكَ﴾ [سورة آل عمران: ١٥٩]. هذا وهو نبيّ، فكيف بنا؟

واللين ليس ترك القواعد. هو القاعدة نفسُها بصوتٍ يُحتمل. قل «وقت النوم» وأنت تحمله، أو تحمل دبَّه. وإذا رأيتَ ولدك يختصر الكلام معك ويخرج من الغرفة كلما دخلتَ، فراجع صوتك قبل أن تراجع أدبه.`,
          content_nl: `Allaah zegt tegen Zijn Profeet: «فَبِمَا رَحۡمَةࣲ مِّنَ ٱللَّهِ لِنتَ لَهُمۡۖ وَلَوۡ كُنتَ فَظًّا غَلِيظَ ٱلۡقَلۡبِ لَٱنفَضُّواْ مِنۡ حَوۡلِكَ» (Door de barmhartigheid van Allaah was je zacht voor hen. Was je ruw geweest, met een hard hart, dan waren ze bij je weggelopen.) (soerah Aal 3Imraan: 159) Als dat voor hem gold, dan zeker voor ons.
Zacht zijn is niet hetzelfde als alles goedvinden. De regel blijft, maar je zegt hem op een toon die een kind kan verdragen: “Bedtijd”, en je draagt hem of zijn beer naar boven. Loopt je kind de kamer uit als jij binnenkomt? Luister dan eerst eens naar je eigen stem.`,
          content_en: `Allaah says to His Prophet: «فَبِمَا رَحۡمَةࣲ مِّنَ ٱللَّهِ لِنتَ لَهُمۡۖ وَلَوۡ كُنتَ فَظًّا غَلِيظَ ٱلۡقَلۡبِ لَٱنفَضُّواْ مِنۡ حَوۡلِكَ» (By mercy from Allaah you were gentle with them. Had you been rough, with a hard heart, they would have left you.) (soerah Aal 3Imraan: 159) If that held for him, it surely holds for us.
Being gentle isn't the same as allowing everything. The rule stays, but you say it in a tone that a child can bear: “Bedtime”, and you carry him or his bear upstairs. Does your child leave the room when you come in? Then first listen to your own voice.`,
        },
      ],
      title_nl: "Zachtheid houdt ze bij je",
      title_en: "Gentleness keeps them near you",
    },
    {
      title: "موعظةٌ لا تُمِلّ.",
      sections: [
        {
          content: `قال ابن مسعودٍ رضي الله عنه: «كَانَ النَّبِيُّ صلى الله عليه وسلم يَتَخَوَّلُنَا بِالْمَوْعِظَةِ فِي الأَيَّامِ، كَرَاهَةَ السَّآمَةِ عَلَيْنَا» (رواه البخاري). وكانوا رجالًا يحبُّون أن يسمعوا.

فاختر وقتك: الولد لا يسمع وهو جائع، ولا بعد خسارةٍ في اللعب، ولا أمام أصحابه. يسمع في السيارة، وعند طرف السرير، وأنتما تقشِّران البطاطا. وثلاث جملٍ تكفي، ثم حديثٌ في شيءٍ آخر.`,
          content_nl: `Ibn Mas3oed vertelde: «كَانَ النَّبِيُّ صلى الله عليه وسلم يَتَخَوَّلُنَا بِالْمَوْعِظَةِ فِي الأَيَّامِ، كَرَاهَةَ السَّآمَةِ عَلَيْنَا» (De Profeet ﷺ koos de dagen waarop hij ons toesprak, omdat hij niet wilde dat het ons ging vervelen.) (al-Boechaarie) En dat waren volwassenen die graag luisterden.
Kies dus je moment. Een kind luistert niet als het honger heeft, als het net verloren heeft of als zijn vrienden erbij zijn. Het luistert wel in de auto, op de rand van het bed en bij het aardappels schillen. Drie zinnen, en dan weer over iets anders.`,
          content_en: `Ibn Mas3oed told: «كَانَ النَّبِيُّ صلى الله عليه وسلم يَتَخَوَّلُنَا بِالْمَوْعِظَةِ فِي الأَيَّامِ، كَرَاهَةَ السَّآمَةِ عَلَيْنَا» (The Prophet ﷺ chose the days on which he addressed us, for he didn't want us to grow weary.) (al-Boechaarie) And those were grown-ups who liked to listen.
So choose your moment. A child doesn't listen when they are hungry, when they have just lost a game or when their friends are there. They do listen in the car, on the edge of the bed and while peeling potatoes. Three sentences, and then something else again.`,
        },
      ],
      title_nl: "Niet elke dag een preek",
      title_en: "Not a sermon every day",
    },
    {
      title: "«والله إني لأحبك» ثم النصيحة.",
      sections: [
        {
          content: `أخذ النبيُّ صلى الله عليه وسلم بيد معاذٍ وقال: «يَا مُعَاذُ وَاللَّهِ إِنِّي لأُحِبُّكَ» (رواه أبو داود). ثم أوصاه بدعاءٍ بعد كلِّ صلاة.

يدٌ، واسمٌ، ومحبةٌ، ثم وصيةٌ واحدة. جرِّبها بهذا الترتيب الليلة. وانتبه: إن كنتَ لا تقول «أحبُّك» إلا قبل النصيحة خاف منها ولدك. فقلها مراتٍ كثيرةً وليس بعدها شيء.`,
          content_nl: `De Profeet ﷺ pakte Moe3aadh bij de hand en zei: «يَا مُعَاذُ وَاللَّهِ إِنِّي لأُحِبُّكَ» (Moe3aadh, bij Allaah, ik houd van je.) (Aboe Daawoed) Daarna leerde hij hem een smeekbede voor na elk gebed.
Een hand, een naam, liefde, en dan één raad. Probeer het vanavond in die volgorde. Maar let op: zeg je alleen “ik houd van je” als er een raad achteraan komt, dan schrikt je kind er straks van. Zeg het dus ook vaak zonder iets erachter.`,
          content_en: `The Prophet ﷺ took Moe3aadh by the hand and said: «يَا مُعَاذُ وَاللَّهِ إِنِّي لأُحِبُّكَ» (Moe3aadh, by Allaah, I love you.) (Aboe Daawoed) Then he taught him a supplication for after each prayer.
A hand, a name, love, and then one piece of advice. Try it tonight in that order. But take care: if you say “I love you” only when advice follows, your child will soon be alarmed by it. So say it often with nothing after it, too.`,
        },
      ],
      title_nl: "Eerst “ik houd van je”, dan de raad",
      title_en: "First “I love you”, then the advice",
    },
    {
      title: "مع كلِّ قاعدةٍ سببها.",
      sections: [
        {
          content: `لم يقل لقمان لابنه «لا تشرك بالله» وسكت، بل قال بعدها: ﴿إِنَّ ٱلشِّرۡكَ لَظُلۡمٌ عَظِيمࣱ﴾ [سورة لقمان: ١٣].

فاجعل لكلِّ قاعدةٍ سببًا في جملة: «لا نركض عند الموقد، لأن الزيت يحرق». والقاعدة التي لا تجد لها سببًا قد تكون عادةً لا أكثر، فراجعها. أما وقت الخطر فالأمر أولًا: «قف!»، والسبب بعد أن يصير في حضنك.`,
          content_nl: `Loeqmaan zei niet alleen tegen zijn zoon dat hij Allaah geen deelgenoten moest toekennen. Hij zei er ook bij waarom: «إِنَّ ٱلشِّرۡكَ لَظُلۡمٌ عَظِيمࣱ» (Deelgenoten toekennen is een groot onrecht.) (soerah Loeqmaan: 13)
Geef dus bij elke regel een reden van één zin: “We rennen niet bij het fornuis, want hete olie brandt.” Kun je geen reden bedenken, dan is het misschien alleen een gewoonte. Bij gevaar is het andersom. Dan roep je eerst “stop!”, en de reden komt als je kind veilig bij je is.`,
          content_en: `Loeqmaan didn't only tell his son not to ascribe partners to Allaah. He also told him why: «إِنَّ ٱلشِّرۡكَ لَظُلۡمٌ عَظِيمࣱ» (Ascribing partners is a great wrong.) (soerah Loeqmaan: 13)
So with every rule, give a reason of one sentence: “We don't run near the cooker, for hot oil burns.” If you can't think of a reason, perhaps it is only a habit. With danger it is the other way round. Then you first call “stop!”, and the reason comes when your child is safely with you.`,
        },
      ],
      title_nl: "Bij elke regel een reden",
      title_en: "A reason with every rule",
    },
    {
      title: "ثلاث قواعد لا ثلاثون.",
      sections: [
        {
          content: `عُدَّ كم مرةً تقول «لا» في ساعةٍ واحدة. وصلت إحدى الأمهات إلى أربعٍ وعشرين، ثم ضحكت وتركت العدّ.

اجتمعوا واختاروا ثلاث قواعد لا يختلف فيها أحد: لا نؤذي، ونقول أين نذهب، ونصلح ما أفسدنا. علِّقوها بخطِّ الأولاد. وكلُّ ما عداها يُطلب بلطف، وقد يُقبل وقد يُناقش.`,
          content_nl: `Tel eens hoe vaak je in een uur “nee” zegt. Een moeder kwam tot vierentwintig, begon te lachen en hield op met tellen.
Kies samen drie regels waar iedereen achter staat: we doen elkaar geen pijn, we zeggen waar we heen gaan, en we maken weer heel wat we stukmaken. Laat de kinderen ze opschrijven en ophangen. De rest vraag je gewoon vriendelijk, en daar valt over te praten.`,
          content_en: `Count how often you say “no” in an hour. One mother got to twenty-four, began to laugh and stopped counting.
Together, choose three rules that everybody stands behind: we don't hurt each other, we say where we are going, and we mend what we break. Let the children write them down and hang them up. The rest you simply ask kindly, and it can be talked about.`,
        },
      ],
      title_nl: "Drie regels, geen dertig",
      title_en: "Three rules, not thirty",
    },
    {
      title: "تشاورٌ على فطام رضيع.",
      sections: [
        {
          content: `ذكر القرآن فطام الرضيع، فجعله بين والديه: ﴿عَن تَرَاضࣲ مِّنۡهُمَا وَتَشَاوُرࣲ﴾ [سورة البقرة: ٢٣٣]. فإذا كان هذا في الفطام فهو في المدرسة والهاتف أولى.

اجعلا لكما ربع ساعةٍ في الأسبوع، والأولاد نيام، وعلى الطاولة سؤالان فقط: ماذا نجح؟ وما الذي نغيِّره؟ ومن كان غائبًا وقت القرار لم يُطلب منه أن يحرسه.`,
          content_nl: `In de Qur'aan beslissen twee ouders samen wanneer een baby van de borst gaat: «عَن تَرَاضࣲ مِّنۡهُمَا وَتَشَاوُرࣲ» (met wederzijdse instemming en na overleg.) (soerah al-Baqarah: 233) Als je dáár al over praat, dan zeker over een school of een telefoon.
Ga elke week een kwartier samen zitten als de kinderen slapen. Twee vragen zijn genoeg: wat ging er goed, en wat doen we anders? Een regel die je samen bedacht, houd je ook samen vol.`,
          content_en: `In the Qur'aan two parents decide together when a baby is weaned: «عَن تَرَاضࣲ مِّنۡهُمَا وَتَشَاوُرࣲ» (by mutual consent and consultation.) (soerah al-Baqarah: 233) If you talk over even that, then surely a school or a phone as well.
Each week, sit down together for a quarter of an hour when the children are asleep. Two questions are enough: what went well, and what shall we do differently? A rule that you thought of together, you also keep up together.`,
        },
      ],
      title_nl: "Overleg, ook over iets kleins",
      title_en: "Talking it over, even small things",
    },
    {
      title: "«فانظر ماذا ترى»",
      sections: [
        {
          content: `حتى في أعظم امتحانٍ سأل إبراهيم ابنه عليهما السلام: ﴿فَٱنظُرۡ مَاذَا تَرَىٰ﴾ [سورة الصافات: ١٠٢].

فاسأل ولدك رأيه فيما يخصُّه: أيَّ يومٍ نزور الطبيب؟ كيف نرتِّب غرفتك؟ وقل له من البداية هل هو يختار أم يشير: «أنت تقرِّر اللون، وأنا أقرِّر الثمن». فالذي يُسأل ثم لا يُسمع يتعلَّم أن السؤال خدعة.`,
          content_nl: `Zelfs bij zijn zwaarste beproeving vroeg Ibraahiem aan zijn zoon (vrede zij met hen beiden): «فَٱنظُرۡ مَاذَا تَرَىٰ» (Kijk, wat vind jij ervan?) (soerah as-Saaffaat: 102)
Vraag dus naar de mening van je kind over wat het zelf aangaat. Op welke dag gaan we naar de tandarts? Hoe richten we je kamer in? Zeg er eerlijk bij of het mag kiezen of alleen mag meedenken: “Jij kiest de kleur, en ik beslis wat het mag kosten.” Anders leert het dat je toch niet luistert.`,
          content_en: `Even in his heaviest trial Ibraahiem asked his son (peace be upon them both): «فَٱنظُرۡ مَاذَا تَرَىٰ» (See, what do you think?) (soerah as-Saaffaat: 102)
So ask your child's opinion on what concerns them. On which day shall we go to the dentist? How shall we arrange your room? Be honest about whether they may choose or only think along: “You choose the colour, and I decide what it may cost.” Otherwise they learn that you don't listen anyway.`,
        },
      ],
      title_nl: "Vraag wat je kind ervan vindt",
      title_en: "Ask what your child thinks",
    },
    {
      title: "مدحٌ يفتح بابًا.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم عن شابٍّ من أصحابه: «نِعْمَ الرَّجُلُ عَبْدُ اللَّهِ، لَوْ كَانَ يُصَلِّي مِنَ اللَّيْلِ» (رواه البخاري ومسلم). فكان عبد الله بعد ذلك لا ينام من الليل إلا قليلًا.

مدحه أولًا، وذكر شيئًا واحدًا يزيده جمالًا، ولم يذكر عيبًا. جرِّبها: «ما أحسن قراءتك! ولو وقفتَ عند الآيات لكانت أجمل». وامدح ما يملكه الولد، كتعبه، لا ما وُلد به.`,
          content_nl: `Over een jonge metgezel zei de Profeet ﷺ: «نِعْمَ الرَّجُلُ عَبْدُ اللَّهِ، لَوْ كَانَ يُصَلِّي مِنَ اللَّيْلِ» (Wat een goede man is 3Abdoellaah. Als hij 's nachts ook nog zou bidden!) (al-Boechaarie en Moeslim) Daarna sliep 3Abdoellaah 's nachts nog maar weinig.
Eerst kwam het compliment, en dan één ding dat het nog mooier zou maken. Een fout werd er niet genoemd. Probeer het ook: “Wat lees je mooi! En met een rustpuntje na elke zin wordt het nog mooier.” Prijs vooral waar je kind zelf iets voor deed.`,
          content_en: `Of a young companion the Prophet ﷺ said: «نِعْمَ الرَّجُلُ عَبْدُ اللَّهِ، لَوْ كَانَ يُصَلِّي مِنَ اللَّيْلِ» (What a good man 3Abdoellaah is. If only he prayed at night, too!) (al-Boechaarie and Moeslim) After that 3Abdoellaah slept but little at night.
First came the praise, and then one thing that would make it finer still. No fault was named. Try it as well: “How well you read! And with a little pause after each sentence it will be finer still.” Praise above all what your child worked for.`,
        },
      ],
      title_nl: "Een compliment met een deur erin",
      title_en: "Praise that opens a door",
    },
    {
      title: "«ما بال أقوام»",
      sections: [
        {
          content: `كان النبيُّ صلى الله عليه وسلم إذا بلغه عن أناسٍ شيءٌ لا يرضاه قال: «مَا بَالُ أَقْوَامٍ» (رواه البخاري ومسلم)، وذكر الفعل ولم يذكر الأسماء.

في البيت ثلاثة أولاد، وأحدهم ترك الحليب خارج الثلاجة. قل على المائدة: «وجدتُ الحليب خارج الثلاجة، والحليب يفسد». من فعلها يعرف نفسه، ولا يُحرج أمام إخوته. فإن تكرَّر فكلمةٌ بينك وبينه.`,
          content_nl: `Hoorde de Profeet ﷺ dat sommigen iets deden wat niet goed was, dan zei hij: «مَا بَالُ أَقْوَامٍ» (Hoe komt het dat mensen…) (al-Boechaarie en Moeslim) Hij noemde wat ze deden, en niet hoe ze heetten.
Je hebt drie kinderen, en een van hen liet de melk buiten de koelkast staan. Zeg aan tafel: “De melk stond vanmorgen op het aanrecht, en dan wordt hij zuur.” Wie het deed, weet het wel, en hoeft zich niet te schamen voor de anderen. Gebeurt het weer, zeg het dan onder vier ogen.`,
          content_en: `When the Prophet ﷺ heard that some people did something that wasn't right, he would say: «مَا بَالُ أَقْوَامٍ» (How is it that people…) (al-Boechaarie and Moeslim) He named what they did, and not what they were called.
You have three children, and one of them left the milk out of the fridge. Say at the table: “The milk was on the counter this morning, and then it goes sour.” Whoever did it knows, and needn't be ashamed before the others. If it happens again, say it when you are alone together.`,
        },
      ],
      title_nl: "Verbeteren zonder namen te noemen",
      title_en: "Correcting without naming names",
    },
    {
      title: "شيءٌ واحدٌ أولًا.",
      sections: [
        {
          content: `لما بعث النبيُّ صلى الله عليه وسلم معاذًا إلى اليمن دلَّه من أين يبدأ، وقال: «فَلْيَكُنْ أَوَّلَ مَا تَدْعُوهُمْ إِلَيْهِ» (رواه البخاري ومسلم). فإذا قبلوا الأول جاء الذي بعده، خطوةً بعد خطوة.

ونحن نطلب من الولد في جملةٍ واحدة: اغسل يديك، ورتِّب حقيبتك، ولا تنسَ أختك. فينفِّذ الأخيرة وينسى الباقي. قل واحدة، وانتظر حتى تتم، ثم قل الثانية. ومن السابعة يكتب هو قائمته.`,
          content_nl: `Toen de Profeet ﷺ Moe3aadh naar Jemen stuurde, vertelde hij hem waar hij moest beginnen: «فَلْيَكُنْ أَوَّلَ مَا تَدْعُوهُمْ إِلَيْهِ» (Laat dit het eerste zijn waartoe je hen uitnodigt.) (al-Boechaarie en Moeslim) Pas als ze dat aannamen, kwam het volgende.
Wij zeggen tegen een kind: “Handen wassen, tas opruimen, en neem je zusje mee.” Het doet het laatste, en is de rest kwijt. Vraag dus één ding, wacht tot het klaar is, en vraag dan het tweede. Vanaf een jaar of zeven kan je kind zelf een lijstje maken.`,
          content_en: `When the Prophet ﷺ sent Moe3aadh to Yemen, he told him where to begin: «فَلْيَكُنْ أَوَّلَ مَا تَدْعُوهُمْ إِلَيْهِ» (Let this be the first thing to which you invite them.) (al-Boechaarie and Moeslim) Only when they accepted that came the next.
We tell a child: “Wash your hands, tidy your bag, and take your sister along.” They do the last, and have lost the rest. So ask one thing, wait until it's done, and then ask the second. From about seven, your child can make their own list.`,
        },
      ],
      title_nl: "Eén ding tegelijk",
      title_en: "One thing at a time",
    },
    {
      title: "«واصطبر عليها»",
      sections: [
        {
          content: `قال الله تعالى: ﴿وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا﴾ [سورة طه: ١٣٢]. وكلمة «اصطبر» أشدُّ من «اصبر»، فالأمر بالصلاة في البيت طريقٌ طويل.

فإذا ذكَّرتَ ولدك للمرة المئة فأنت لم تفشل، أنت في منتصف الآية. ذكِّر بلا تعليق: «الظهر». كلمةٌ واحدة، وابتسامة، ومكانٌ له بجانبك. ولا تجعل الصلاة سببًا للخصام، فيكره الاثنين.`,
          content_nl: `Allaah zegt: «وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا» (Spoor je gezin aan tot het gebed, en houd er geduldig aan vast.) (soerah Taa Haa: 132) In het Arabisch staat daar een extra sterk woord voor geduld, want dit is een lange weg.
Herinner je je kind voor de honderdste keer aan het gebed, dan heb je niet gefaald. Je bent halverwege het vers. Maak het kort en vriendelijk: “Dhuhr.” Een glimlach, en een plek naast je op het kleed. Maak er geen ruzie over, want dan gaat het gebed naar ruzie smaken.`,
          content_en: `Allaah says: «وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا» (Urge your family to pray, and be steadfast in it.) (soerah Taa Haa: 132) The Arabic has an especially strong word for patience there, for this is a long road.
If you remind your child of the prayer for the hundredth time, you haven't failed. You are halfway through the verse. Keep it short and friendly: “Dhuhr.” A smile, and a place beside you on the mat. Don't quarrel about it, or prayer will begin to taste of quarrels.`,
        },
      ],
      title_nl: "Het duurt langer dan je denkt",
      title_en: "It takes longer than you think",
    },
    {
      title: "يسِّروا وبشِّروا.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «يَسِّرُوا وَلاَ تُعَسِّرُوا، وَبَشِّرُوا وَلاَ تُنَفِّرُوا» (رواه البخاري).

قبل أن تقول «ولدي لا يلتزم» انظر كم الطريق صعب. سلَّة الغسيل في آخر الممر؟ ضعها حيث يخلع ثيابه. المصحف فوق الخزانة؟ أنزله إلى مستوى يده. السجادة مطوية؟ اتركها مفروشة. نصف ما نسمِّيه كسلًا بابٌ ثقيل.`,
          content_nl: `De Profeet ﷺ zei: «يَسِّرُوا وَلاَ تُعَسِّرُوا، وَبَشِّرُوا وَلاَ تُنَفِّرُوا» (Maak het makkelijk en niet moeilijk, breng goed nieuws en jaag niemand weg.) (al-Boechaarie)
Voordat je zegt dat je kind iets nooit doet, kijk je eerst hoe moeilijk het is. Staat de wasmand achter in de gang? Zet hem waar de kleren uitgaan. Ligt de Qur'aan boven op de kast? Leg hem waar een kinderhand bij kan. Wat luiheid lijkt, is soms gewoon een zware deur.`,
          content_en: `The Prophet ﷺ said: «يَسِّرُوا وَلاَ تُعَسِّرُوا، وَبَشِّرُوا وَلاَ تُنَفِّرُوا» (Make things easy and not hard, bring good news and drive nobody away.) (al-Boechaarie)
Before you say that your child never does something, first see how hard it is. Is the laundry basket at the far end of the hall? Put it where the clothes come off. Is the Qur'aan on top of the cupboard? Put it where a child's hand can reach. What looks like laziness is sometimes just a heavy door.`,
        },
      ],
      title_nl: "Maak het makkelijk",
      title_en: "Make it easy",
    },
    {
      title: "لعبٌ لا يقطعه الكبار.",
      sections: [
        {
          content: `قالت عائشة رضي الله عنها: «كُنْتُ أَلْعَبُ بِالْبَنَاتِ عِنْدَ النَّبِيِّ صلى الله عليه وسلم» (رواه البخاري). والبنات: الدُّمى. وكانت صواحبها يختبئن إذا دخل، فيرسلهنَّ إليها ليلعبن معها.

فإذا دخلتَ غرفةً فيها لعبٌ فلا تسأل عن الواجبات. اجلس على الأرض، وانتظر أن تُعطى دورًا. وإن لم يُعط لك دورٌ فقد رأيتَ شيئًا جميلًا، فاخرج على أطراف أصابعك.`,
          content_nl: `3Aa'ishah vertelde: «كُنْتُ أَلْعَبُ بِالْبَنَاتِ عِنْدَ النَّبِيِّ صلى الله عليه وسلم» (Ik speelde met poppen bij de Profeet ﷺ.) (al-Boechaarie) Als hij binnenkwam, verstopten haar vriendinnen zich, en dan stuurde hij ze weer naar haar toe om te spelen.
Kom je een kamer binnen waar wordt gespeeld, begin dan niet over huiswerk. Ga op de grond zitten en wacht tot je een rol krijgt. Krijg je er geen, dan heb je in elk geval iets moois gezien. Sluip maar weer weg.`,
          content_en: `3Aa'ishah told: «كُنْتُ أَلْعَبُ بِالْبَنَاتِ عِنْدَ النَّبِيِّ صلى الله عليه وسلم» (I used to play with dolls in the presence of the Prophet ﷺ.) (al-Boechaarie) When he came in, her friends hid, and then he would send them back to her to play.
If you enter a room where children are playing, don't start about homework. Sit on the floor and wait until you are given a part. If you aren't, you have at least seen something lovely. Tiptoe out again.`,
        },
      ],
      title_nl: "Laat ze spelen",
      title_en: "Let them play",
    },
    {
      title: "لغزٌ بدل المحاضرة.",
      sections: [
        {
          content: `سأل النبيُّ صلى الله عليه وسلم أصحابه: «إِنَّ مِنَ الشَّجَرِ شَجَرَةً لاَ يَسْقُطُ وَرَقُهَا» (رواه البخاري ومسلم)، وهي مثل المسلم، فما هي؟ فذهبوا بأفكارهم إلى شجر البوادي، وكانت النخلة.

السؤال يوقظ ما تُنيمه المحاضرة. حوِّل درس الليلة إلى لغز: «عندي شيءٌ كلما أعطيتَ منه زاد». وامنحه وقتًا. وكان أصغرُ الحاضرين قد عرف الجواب واستحيا أن يقوله، فاسأل الصغير أيضًا.`,
          content_nl: `De Profeet ﷺ gaf zijn metgezellen een raadsel: «إِنَّ مِنَ الشَّجَرِ شَجَرَةً لاَ يَسْقُطُ وَرَقُهَا» (Er is een boom die zijn bladeren niet verliest.) (al-Boechaarie en Moeslim) Die boom lijkt op een moslim. Welke is het? Iedereen dacht aan bomen in de woestijn, maar het was de dadelpalm.
Bij een vraag wordt een kind wakker, bij een toespraak dommelt het weg. Maak van je les vanavond een raadsel: “Wat wordt er meer van als je het weggeeft?” En wacht even. Een jongen in de kring wist het antwoord, maar durfde het niet te zeggen. Vraag het de kleinste dus ook.`,
          content_en: `The Prophet ﷺ gave his companions a riddle: «إِنَّ مِنَ الشَّجَرِ شَجَرَةً لاَ يَسْقُطُ وَرَقُهَا» (There is a tree that doesn't lose its leaves.) (al-Boechaarie and Moeslim) That tree is like a Muslim. Which is it? Everybody thought of desert trees, but it was the date palm.
At a question a child wakes up, at a speech they doze off. Turn tonight's lesson into a riddle: “What becomes more when you give it away?” And wait a moment. A boy in the circle knew the answer, but didn't dare to say it. So ask the smallest, too.`,
        },
      ],
      title_nl: "Een raadsel in plaats van een les",
      title_en: "A riddle instead of a lesson",
    },
    {
      title: "ضمَّةٌ ودعاء.",
      sections: [
        {
          content: `قال ابن عباسٍ رضي الله عنهما، وكان غلامًا: «ضَمَّنِي رَسُولُ اللَّهِ صلى الله عليه وسلم وَقَالَ اللَّهُمَّ عَلِّمْهُ الْكِتَابَ» (رواه البخاري). ثم صار من أعلم الناس بالقرآن.

ضمَّةٌ وثلاث كلمات. افعلها عند الباب قبل المدرسة، وليكن الدعاء بما يحتاج إليه ذلك اليوم: «اللهم افتح قلبه»، «اللهم ارزقها صاحبةً صالحة». ومن كبر عن الضمِّ فيدٌ على الكتف تكفي.`,
          content_nl: `Ibn 3Abbaas vertelde over de tijd dat hij een jongen was: «ضَمَّنِي رَسُولُ اللَّهِ صلى الله عليه وسلم وَقَالَ اللَّهُمَّ عَلِّمْهُ الْكِتَابَ» (De Boodschapper van Allaah ﷺ drukte mij tegen zich aan en zei: “O Allaah, leer hem het Boek.”) (al-Boechaarie) Later wist bijna niemand zoveel van de Qur'aan als hij.
Een knuffel en een paar woorden, meer is het niet. Doe het bij de voordeur, voor school, en vraag om wat je kind die dag nodig heeft: “O Allaah, geef haar een lieve vriendin.” Is het te groot voor een knuffel, dan is een hand op de schouder ook goed.`,
          content_en: `Ibn 3Abbaas told of the time when he was a boy: «ضَمَّنِي رَسُولُ اللَّهِ صلى الله عليه وسلم وَقَالَ اللَّهُمَّ عَلِّمْهُ الْكِتَابَ» (The Messenger of Allaah ﷺ hugged me and said: “O Allaah, teach him the Book.”) (al-Boechaarie) Later hardly anybody knew as much of the Qur'aan as he did.
A hug and a few words, that's all it is. Do it at the front door, before school, and ask for what your child needs that day: “O Allaah, give her a kind friend.” If they are too big for a hug, a hand on the shoulder is fine as well.`,
        },
      ],
      title_nl: "Een knuffel en een smeekbede",
      title_en: "A hug and a prayer",
    },
    {
      title: "من القويُّ حقًّا؟",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ» (رواه البخاري ومسلم).

والغضب يُعدُّ له قبل أن يأتي. اتفقوا على إشارةٍ يفهمها البيت كلُّه: من وضع يده على صدره فهو غاضب، ويخرج خمس دقائق ولا يتبعه أحد. تنفع الأب، وتنفع ابن السادسة. وبعد الدقائق الخمس يرجع، فالخروج ليس هربًا من الكلام.`,
          content_nl: `De Profeet ﷺ zei: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ» (Sterk is niet wie een ander op de grond krijgt, maar wie zichzelf beheerst als hij boos is.) (al-Boechaarie en Moeslim)
Bereid je voor op boosheid voordat zij er is. Spreek een teken af dat iedereen thuis begrijpt. Wie zijn hand op zijn borst legt, is boos en gaat vijf minuten weg, en niemand loopt erachteraan. Dat werkt voor papa en ook voor een zesjarige. Daarna kom je wel terug, want er is nog iets te bespreken.`,
          content_en: `The Prophet ﷺ said: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ» (Strong isn't whoever throws another to the ground, but whoever controls themselves when angry.) (al-Boechaarie and Moeslim)
Prepare for anger before it is there. Agree on a sign that everybody at home understands. Whoever puts their hand on their chest is angry and goes away for five minutes, and nobody follows. That works for dad and for a six-year-old as well. Afterwards you do come back, for there is still something to talk about.`,
        },
      ],
      title_nl: "Wie is er echt sterk?",
      title_en: "Who is really strong?",
    },
    {
      title: "أولًا الماء، ثم الكلام.",
      sections: [
        {
          content: `بال أعرابيٌّ في المسجد، فقام الناس إليه غاضبين، فقال النبيُّ صلى الله عليه وسلم: «دَعُوهُ، وَأَهْرِيقُوا عَلَى بَوْلِهِ» (رواه البخاري) دلوًا من ماء. أوقف الغضب أولًا، ثم أُصلح المكان.

إذا انسكب شيءٌ أو ابتلَّ السرير فافعل مثله: منشفةٌ، وماء، ووجهٌ هادئ. ولا يُسخر من ولدٍ بلَّل فراشه، فهو لا يفعلها عمدًا. وإن استمرَّ بعد السادسة أو عاد بعد انقطاعٍ فاسأل الطبيب.`,
          content_nl: `Een bedoeïen plaste in de moskee, en de mensen kwamen boos op hem af. De Profeet ﷺ zei: «دَعُوهُ، وَأَهْرِيقُوا عَلَى بَوْلِهِ» (Laat hem, en giet er water over.) (al-Boechaarie) Eerst werd het rustig, en daarna schoon.
Is er iets omgevallen, of is het bed nat? Doe het ook zo: een handdoek, water en een kalm gezicht. Lach nooit om een kind dat in bed plast, want het doet het niet expres. Gebeurt het na zijn zesde nog vaak, of begint het opeens weer? Ga dan eens naar de huisarts.`,
          content_en: `A bedouin urinated in the mosque, and people came at him angrily. The Prophet ﷺ said: «دَعُوهُ، وَأَهْرِيقُوا عَلَى بَوْلِهِ» (Leave him, and pour water over it.) (al-Boechaarie) First it grew calm, and then clean.
Has something been spilt, or is the bed wet? Do it the same way: a towel, water and a calm face. Never laugh at a child who wets the bed, for they don't do it on purpose. Does it still happen often after the age of six, or does it suddenly start again? Then see a doctor.`,
        },
      ],
      title_nl: "Eerst de dweil, dan het gesprek",
      title_en: "First the mop, then the talk",
    },
    {
      title: "ثلاث كلماتٍ للعفو.",
      sections: [
        {
          content: `ذكر الله الأزواج والأولاد، ثم قال: ﴿وَإِن تَعۡفُواْ وَتَصۡفَحُواْ وَتَغۡفِرُواْ فَإِنَّ ٱللَّهَ غَفُورࣱ رَّحِيمٌ﴾ [سورة التغابن: ١٤]. عفوٌ وصفحٌ ومغفرة، ثلاث كلماتٍ متتالية.

وبعضنا يعفو ثم يفتح الدفتر في الخطأ التالي: «وفي العيد أيضًا فعلتَ كذا». فإذا قلتَ «انتهى الأمر» فليكن قد انتهى. اكتبا الخطأ على ورقةٍ إن شئتما، وأصلحاه، ثم يمزِّقها الولد بيده.`,
          content_nl: `Allaah heeft het over echtgenoten en kinderen, en zegt dan: «وَإِن تَعۡفُواْ وَتَصۡفَحُواْ وَتَغۡفِرُواْ فَإِنَّ ٱللَّهَ غَفُورࣱ رَّحِيمٌ» (Als jullie het hen niet aanrekenen, het door de vingers zien en vergeven, dan is Allaah Vergevensgezind, Barmhartig.) (soerah at-Taghaaboen: 14) Drie woorden voor vergeven, achter elkaar.
Soms vergeven we, en halen we het bij de volgende fout weer uit de kast: “En met het feest deed je dat ook al!” Zeg je dat het klaar is, laat het dan ook klaar zijn. Schrijf het desnoods op een papiertje. Maak het samen goed, en laat je kind het dan verscheuren.`,
          content_en: `Allaah speaks of spouses and children, and then says: «وَإِن تَعۡفُواْ وَتَصۡفَحُواْ وَتَغۡفِرُواْ فَإِنَّ ٱللَّهَ غَفُورࣱ رَّحِيمٌ» (If you pardon, overlook and forgive, Allaah is Forgiving, Merciful.) (soerah at-Taghaaboen: 14) Three words for forgiving, one after the other.
Sometimes we forgive, and at the next mistake we take it out of the cupboard again: “And on the feast day you did that, too!” If you say that it's over, then let it be over. Write it on a piece of paper if you like. Put it right together, and then let your child tear it up.`,
        },
      ],
      title_nl: "Vergeven en er niet op terugkomen",
      title_en: "Forgiving, and leaving it at that",
    },
    {
      title: "مهمةٌ حقيقية.",
      sections: [
        {
          content: `كان أنسٌ يلعب مع الغلمان، فسلَّم عليهم النبيُّ صلى الله عليه وسلم وأرسله في حاجة. فسألته أمُّه عنها فقال: إنها سرّ. فقالت: «لاَ تُحَدِّثَنَّ بِسِرِّ رَسُولِ اللَّهِ صلى الله عليه وسلم أَحَدًا» (رواه مسلم). لم تلحَّ عليه، بل فرحت بأمانته.

أعط ولدك هذا الأسبوع مهمةً لو لم يفعلها لبقيت بلا فعل: يشتري الخبز، أو يحفظ مفاجأةً لأخته. فالثقة لا تأتي بعد الأمانة، بل تسبقها قليلًا.`,
          content_nl: `Anas speelde met andere jongens. De Profeet ﷺ groette hen en stuurde Anas op pad met een boodschap. Zijn moeder vroeg wat het was, en hij zei dat het geheim was. Zij antwoordde: «لاَ تُحَدِّثَنَّ بِسِرِّ رَسُولِ اللَّهِ صلى الله عليه وسلم أَحَدًا» (Vertel het geheim van de Boodschapper van Allaah ﷺ aan niemand.) (Moeslim) Ze drong niet aan.
Geef je kind deze week een taak die echt blijft liggen als het hem niet doet: brood halen, of een verrassing voor zijn zusje geheimhouden. Wacht niet tot het betrouwbaar is. Dat wordt het doordat je het vertrouwt.`,
          content_en: `Anas was playing with other boys. The Prophet ﷺ greeted them and sent Anas on an errand. His mother asked what it was, and he said that it was a secret. She answered: «لاَ تُحَدِّثَنَّ بِسِرِّ رَسُولِ اللَّهِ صلى الله عليه وسلم أَحَدًا» (Don't tell anybody the secret of the Messenger of Allaah ﷺ.) (Moeslim) She didn't press him.
This week, give your child a task that really won't get done unless they do it: fetching bread, or keeping a surprise for their sister secret. Don't wait until they are reliable. They become so by being trusted.`,
        },
      ],
      title_nl: "Een echte opdracht",
      title_en: "A real errand",
    },
    {
      title: "قليلٌ لا ينقطع.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «وَإِنَّ أَحَبَّ الأَعْمَالِ إِلَى اللَّهِ مَا دَامَ وَإِنْ قَلَّ» (رواه البخاري).

نبدأ ببرنامجٍ كبيرٍ للقرآن، وبعد عشرة أيامٍ نتركه كلَّه ومعه شعورٌ بالذنب. فابدأ بآيةٍ واحدةٍ بعد المغرب، ولا تزد شهرًا كاملًا ولو طلب الولد الزيادة. ومن فاته يومٌ رجع في اليوم التالي ولم يقضِ ما فات. المهمُّ الرجوع.`,
          content_nl: `De Profeet ﷺ zei: «وَإِنَّ أَحَبَّ الأَعْمَالِ إِلَى اللَّهِ مَا دَامَ وَإِنْ قَلَّ» (Allaah houdt het meest van daden die je volhoudt, ook als het er weinig zijn.) (al-Boechaarie)
We maken een groot plan om samen uit de Qur'aan te leren, en na tien dagen is er alleen nog een schuldgevoel over. Begin met één vers na maghrib. Doe er een maand lang niets bij, ook niet als je kind meer wil. Sla je een dag over, dan ga je de volgende dag gewoon verder, zonder in te halen.`,
          content_en: `The Prophet ﷺ said: «وَإِنَّ أَحَبَّ الأَعْمَالِ إِلَى اللَّهِ مَا دَامَ وَإِنْ قَلَّ» (The deeds dearest to Allaah are those that are kept up, even if they are few.) (al-Boechaarie)
We make a grand plan to learn from the Qur'aan together, and after ten days only a guilty feeling is left. Begin with one verse after maghrib. For a month add nothing, not even if your child wants more. If you miss a day, you simply go on the next day, without catching up.`,
        },
      ],
      title_nl: "Liever weinig en elke dag",
      title_en: "Better a little, every day",
    },
    {
      title: "للمربِّي حقٌّ أيضًا.",
      sections: [
        {
          content: `قال سلمان لأبي الدرداء رضي الله عنهما إن لربِّه عليه حقًّا ولنفسه حقًّا ولأهله حقًّا: «فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ» (رواه البخاري). فلما سمع النبيُّ صلى الله عليه وسلم بذلك قال: صدق سلمان.

الأمُّ التي لا تنام لا ينفعها كتابٌ في الصبر. اتفقا على ساعتين في الأسبوع لكلٍّ منكما، مكتوبتين كموعد الطبيب. ومن طال حزنه بعد الولادة أو في أيِّ وقتٍ فليذهب إلى الطبيب، ولا يستحي.`,
          content_nl: `Salmaan zei tegen Aboe d-Dardaa' dat zijn Heer recht op hem had, maar hijzelf en zijn gezin ook: «فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ» (Geef dus ieder waar hij recht op heeft.) (al-Boechaarie) De Profeet ﷺ hoorde ervan, en gaf Salmaan gelijk.
Een moeder die niet slaapt, heeft niets aan een boek over geduld. Spreek voor jullie allebei twee vrije uren per week af, en zet ze in de agenda, net als de tandarts. Blijf je somber, na een bevalling of zomaar? Ga dan naar de huisarts. Je hoeft je er niet voor te schamen.`,
          content_en: `Salmaan told Aboe d-Dardaa' that his Lord had a right over him, but that he himself and his family did as well: «فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ» (So give everyone their due.) (al-Boechaarie) The Prophet ﷺ heard of it, and said that Salmaan was right.
A mother who doesn't sleep has no use for a book on patience. Agree on two free hours a week for each of you, and put them in the diary, just like the dentist. Do you keep feeling low, after a birth or for no reason? Then see a doctor. There is nothing to be ashamed of.`,
        },
      ],
      title_nl: "Jij hebt ook recht op rust",
      title_en: "You have a right to rest, too",
    },
    {
      title: "أمٌّ وحدها في وادٍ.",
      sections: [
        {
          content: `تُركت هاجر عليها السلام مع رضيعها في وادٍ لا ماء فيه ولا ناس. فلما علمت أن ذلك بأمر الله قالت: «إِذًا لاَ يُضَيِّعُنَا» (رواه البخاري). ثم قامت وسعت بين الصفا والمروة تبحث عن الماء.

قالت الكلمة، ومشت. فمن يربِّي وحده فليقلها في الصباح، ثم ليسعَ إلى واحدٍ من هؤلاء: جارة، أو مسجد، أو مكتبٍ يساعد الأسر. طلب الماء لا يناقض التوكُّل.`,
          content_nl: `Haadjar (vrede zij met haar) bleef met haar baby achter in een dal zonder water en zonder mensen. Toen ze hoorde dat Allaah het had opgedragen, zei ze: «إِذًا لاَ يُضَيِّعُنَا» (Dan laat Hij ons niet in de steek.) (al-Boechaarie) En toen het water op was, ging ze zoeken, heen en weer tussen as-Safaa en al-Marwah.
Ze vertrouwde op Allaah, en ze liep. Sta je er alleen voor, zeg het dan 's ochtends ook. Ga daarna op zoek: bij een buurvrouw, de moskee of een instelling die gezinnen helpt. Om hulp vragen past heel goed bij vertrouwen.`,
          content_en: `Haadjar (peace be upon her) stayed behind with her baby in a valley without water and without people. When she heard that Allaah had ordered it, she said: «إِذًا لاَ يُضَيِّعُنَا» (Then He won't abandon us.) (al-Boechaarie) And when the water was finished, she went looking, to and fro between as-Safaa and al-Marwah.
She trusted in Allaah, and she walked. If you are on your own, say it in the morning, too. Then go looking: to a neighbour, the mosque or an office that helps families. Asking for help goes very well with trust.`,
        },
      ],
      title_nl: "Een moeder alleen in een dal",
      title_en: "A mother alone in a valley",
    },
    {
      title: "لا يُكلَّف فوق وسعه.",
      sections: [
        {
          content: `قال الله تعالى: ﴿لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا﴾ [سورة البقرة: ٢٨٦]. فلكلِّ ولدٍ وسعه، وليس وسع أخيه.

إذا تأخَّر ولدك في الكلام أو الفهم أو الحركة فاذهب إلى الطبيب مبكرًا، فالسؤال المبكر رحمة. ثم ضع له سلَّمًا من درجاته هو: هذا الشهر يلبس الجورب وحده. واحتفلوا بها كما تحتفلون بنجاح أخيه، فقد صعد إليها جبلًا.`,
          content_nl: `Allaah zegt: «لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا» (Allaah vraagt van niemand meer dan hij aankan.) (soerah al-Baqarah: 286) Ieder kind kan iets anders aan, en dat hoeft niet te zijn wat zijn broer aankan.
Is je kind laat met praten, begrijpen of bewegen, ga er dan vroeg mee naar een arts. Maak daarna een trapje met treden voor dit kind: deze maand zelf een sok aantrekken. En vier dat als een echt feest, want voor hem was het een hele klim.`,
          content_en: `Allaah says: «لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا» (Allaah asks of nobody more than they can bear.) (soerah al-Baqarah: 286) Every child can bear something else, and it needn't be what their brother can.
If your child is late in talking, understanding or moving, see a doctor about it early. Then make a little staircase with steps for this child: this month, putting on a sock alone. And celebrate it properly, for to them it was quite a climb.`,
        },
      ],
      title_nl: "Een kind dat meer tijd nodig heeft",
      title_en: "A child who needs more time",
    },
    {
      title: "ولدٌ جاء من بيتٍ آخر.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «أَنَا وَكَافِلُ الْيَتِيمِ فِي الْجَنَّةِ هَكَذَا» (رواه البخاري)، وأشار بإصبعيه السبابة والوسطى.

من كفل ولدًا فليحفظ له اسم أبيه وقصته، ويحكها له بكلماتٍ بقدر عمره، فلا يسمعها من غيره. وقد يختبر المحبة بالعناد شهورًا، كأنه يسأل: وهذه أيضًا، هل تبقون معي بعدها؟ أجيبوه كلَّ ليلةٍ بالشيء نفسه. وفي أحكام الكفالة اسألوا عالمًا.`,
          content_nl: `De Profeet ﷺ zei: «أَنَا وَكَافِلُ الْيَتِيمِ فِي الْجَنَّةِ هَكَذَا» (Ik en wie voor een wees zorgt, zijn in het Paradijs zo bij elkaar.) (al-Boechaarie) Daarbij liet hij zijn wijsvinger en middelvinger zien.
Neem je een kind in huis, bewaar dan zijn naam en zijn verhaal. Vertel het in woorden die bij zijn leeftijd passen, zodat het dat niet van een ander hoort. Misschien doet het maandenlang moeilijk, alsof het vraagt: “En als ik dít doe, blijf je dan ook?” Geef elke avond hetzelfde antwoord. Vraag een geleerde naar de regels.`,
          content_en: `The Prophet ﷺ said: «أَنَا وَكَافِلُ الْيَتِيمِ فِي الْجَنَّةِ هَكَذَا» (I and whoever cares for an orphan will be like this in Paradise.) (al-Boechaarie) With that he showed his forefinger and middle finger.
If you take a child into your home, keep their name and their story. Tell it in words that suit their age, so that they don't hear it from somebody else. Perhaps they will be difficult for months, as if asking: “And if I do this, will you stay then, too?” Give the same answer every evening. Ask a scholar about the rulings.`,
        },
      ],
      title_nl: "Een kind uit een ander huis",
      title_en: "A child from another home",
    },
    {
      title: "«ولا تيأسوا»",
      sections: [
        {
          content: `غاب يوسف سنين طويلة، وبقي يعقوب عليه السلام يقول لأبنائه: ﴿وَلَا تَاْيۡـَٔسُواْ مِن رَّوۡحِ ٱللَّهِ﴾ [سورة يوسف: ٨٧].

قد يترك ولدك الصلاة، أو يترك البيت. لا تجعل كلَّ لقاءٍ محاكمة. أرسل له صورة الحساء الذي يحبُّه واكتب: «بقي منه لك». وادعُ له في الليل، وكلِّم من يحبُّه ويثق به. وإن خفتَ على سلامته فاطلب المساعدة اليوم. الباب المفتوح لا يعني أنك راضٍ، بل أنك أبوه.`,
          content_nl: `Yoesoef was jarenlang weg, en nog steeds zei Ya3qoeb (vrede zij met hen) tegen zijn zonen: «وَلَا تَاْيۡـَٔسُواْ مِن رَّوۡحِ ٱللَّهِ» (Wanhoop niet aan de genade van Allaah.) (soerah Yoesoef: 87)
Misschien bidt je kind niet meer, of woont het niet meer thuis. Maak niet van elk gesprek een verhoor. Stuur een foto van de soep waar het van houdt: “Er staat nog wat voor je.” Bid 's nachts, en praat met iemand die je kind vertrouwt. Ben je bang dat het in gevaar is, zoek dan vandaag nog hulp. Met een open deur zeg je niet dat je alles goedvindt. Je zegt dat je zijn vader bent.`,
          content_en: `Yoesoef was gone for years, and still Ya3qoeb (peace be upon them) told his sons: «وَلَا تَاْيۡـَٔسُواْ مِن رَّوۡحِ ٱللَّهِ» (Don't despair of the mercy of Allaah.) (soerah Yoesoef: 87)
Perhaps your child no longer prays, or no longer lives at home. Don't make every talk an interrogation. Send a photo of the soup they love: “There is some left for you.” Pray at night, and talk to somebody your child trusts. If you fear that they are in danger, look for help today. With an open door you don't say that you approve of everything. You say that you are their father.`,
        },
      ],
      title_nl: "Als je kind zich afkeert",
      title_en: "When your child turns away",
    },
    {
      title: "وجهٌ طلق.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «لاَ تَحْقِرَنَّ مِنَ الْمَعْرُوفِ شَيْئًا وَلَوْ أَنْ تَلْقَى أَخَاكَ بِوَجْهٍ طَلْقٍ» (رواه مسلم). وولدك أولى الناس بوجهك الطلق.

انتبه اليوم لوجهك في الثانية الأولى حين يدخل الغرفة. غالبًا ننظر إلى القميص المتَّسخ قبل العينين. انظر إلى عينيه أولًا، وابتسم، ثم انظر إلى القميص. ثانيةٌ واحدة، وتتكرَّر آلاف المرات قبل أن يكبر.`,
          content_nl: `De Profeet ﷺ zei: «لاَ تَحْقِرَنَّ مِنَ الْمَعْرُوفِ شَيْئًا وَلَوْ أَنْ تَلْقَى أَخَاكَ بِوَجْهٍ طَلْقٍ» (Vind niets wat goed is te klein, al is het maar dat je je broeder met een vrolijk gezicht begroet.) (Moeslim) Je kind heeft daar het meest van iedereen recht op.
Let vandaag eens op je gezicht in de eerste seconde dat je kind binnenkomt. Vaak zien we de vlek op zijn shirt eerder dan zijn ogen. Kijk eerst naar zijn ogen, glimlach, en kijk dan pas naar het shirt. Dat ene moment komt nog duizenden keren terug.`,
          content_en: `The Prophet ﷺ said: «لاَ تَحْقِرَنَّ مِنَ الْمَعْرُوفِ شَيْئًا وَلَوْ أَنْ تَلْقَى أَخَاكَ بِوَجْهٍ طَلْقٍ» (Think nothing good too small, be it only that you meet your brother with a cheerful face.) (Moeslim) Nobody has more right to that than your child.
Today, notice your face in the first second when your child comes in. Often we see the stain on the shirt before the eyes. Look at the eyes first, smile, and only then look at the shirt. That one moment will come back thousands of times.`,
        },
      ],
      title_nl: "Je gezicht als je kind binnenkomt",
      title_en: "Your face when your child comes in",
    },
    {
      title: TASK_ASK,
      sections: [
        {
          content: `هذا واجبٌ بقي معنا إلى آخر الدورة. وهذه بعض الأجوبة كما قالها أصحابها: «أن نأكل على الأرض». «أن يحملني أبي وإن كنتُ ثقيلًا». «أن تسكتوا معي». «أن نذهب إلى جدتي بالدراجة».

لم يطلب أحدٌ شيئًا يُشترى. وكان قبله واجبٌ آخر لا يظهر أثره إلا لمن كتب:

${TASK_WATCH}`,
          content_nl: `Eén stukje huiswerk hielden we tot de laatste les. We vroegen onze kinderen wat we thuis vaker moesten doen, en schreven het op zoals zij het zeiden.
“Op de grond eten.” “Dat papa me draagt, ook als ik te zwaar ben.” “Samen stil zijn.” “Op de fiets naar oma.” Niemand vroeg om iets uit een winkel. Kies het antwoord van jouw kind, en doe het vóór vrijdag.`,
          content_en: `One piece of homework we kept until the last lesson. We asked our children what we should do more often at home, and wrote it down as they said it.
“Eat on the floor.” “That dad carries me, even if I'm too heavy.” “Be quiet together.” “Go to grandmother's by bicycle.” Nobody asked for anything from a shop. Take your own child's answer, and do it before Friday.`,
        },
      ],
      title_nl: "Wat de kinderen antwoordden",
      title_en: "What the children answered",
    },
    {
      title: "رسالةٌ تُفتح بعد سنين.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم إن عمل الإنسان ينقطع إذا مات إلا من ثلاثة، منها: «أَوْ وَلَدٍ صَالِحٍ يَدْعُو لَهُ» (رواه مسلم).

في آخر درسٍ كتب كلٌّ منا رسالةً إلى ولده يفتحها حين يصير أبًا: ماذا أحببتُ فيك وأنت في هذا العمر، وفيمَ أخطأتُ، وماذا أرجو أن تدعو لي به. أغلقناها وكتبنا عليها الاسم. اكتبها الليلة، ولو خمسة أسطر.`,
          content_nl: `De Profeet ﷺ vertelde dat iemands daden ophouden als hij sterft, op drie dingen na. Een daarvan is: «أَوْ وَلَدٍ صَالِحٍ يَدْعُو لَهُ» (Of een goed kind dat voor hem bidt.) (Moeslim)
In de laatste les schreven we allemaal een brief aan ons kind, voor als het zelf vader of moeder is. Wat vond ik zo leuk aan je toen je zo oud was? Wat deed ik verkeerd? En wat hoop ik dat je voor mij vraagt? We plakten hem dicht en schreven de naam erop. Doe het vanavond ook. Vijf regels is genoeg.`,
          content_en: `The Prophet ﷺ told that a person's deeds come to an end when they die, except for three things. One of them is: «أَوْ وَلَدٍ صَالِحٍ يَدْعُو لَهُ» (Or a righteous child who prays for him.) (Moeslim)
In the last lesson we all wrote a letter to our child, for when they are a father or mother themselves. What did I love about you when you were this age? What did I do wrong? And what do I hope you will ask for me? We sealed it and wrote the name on it. Do it tonight as well. Five lines are enough.`,
        },
      ],
      title_nl: "Een brief voor later",
      title_en: "A letter for later",
    },
    {
      title: "مصادر الدفتر.",
      sections: [
        {
          content: `كتبنا بجانب كلِّ حديثٍ من رواه. وسمعنا في الدرس الثاني ثلاثة أخرى لم نكتبها في موضعها، فنذكرها هنا مع مصادرها:

١. «سَدِّدُوا وَقَارِبُوا»: رواه البخاري ومسلم.

٢. قول عائشة رضي الله عنها: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ»: رواه مسلم.

٣. «أَمَا شَعَرْتَ أَنَّا لاَ نَأْكُلُ الصَّدَقَةَ»: رواه البخاري.

ومن وجد في دفترنا خطأً فهو منا. ومن أراد حكمًا في مسألةٍ تخصُّه فليسأل عالمًا يعرف حاله.`,
          content_nl: `Bij elke hadith staat wie hem overleverde. In het hoofdstuk over de misverstanden staat drie keer een nummer. Dit hoort erbij:
[^1] De hadith over in de buurt komen staat bij al-Boechaarie en Moeslim.
[^2] Wat 3Aa'ishah over slaan vertelde, staat bij Moeslim.
[^3] De hadith over al-Hasan en de dadel staat bij al-Boechaarie.
Vind je een fout in ons schrift, dan is die van ons. En wil je weten wat er in jouw situatie geldt, leg het dan voor aan een geleerde die je kent.`,
          content_en: `With every hadith it says who reported it. In the chapter on misunderstandings there is a number in three places. This is what belongs to them:
[^1] The hadith about coming near is reported by al-Boechaarie and Moeslim.
[^2] What 3Aa'ishah told about striking is reported by Moeslim.
[^3] The hadith about al-Hasan and the date is reported by al-Boechaarie.
If you find a mistake in our notebook, it is ours. And if you want to know what holds in your own situation, put it to a scholar who knows you.`,
        },
      ],
      title_nl: "Waar de woorden vandaan komen",
      title_en: "Where the words come from",
    },
  ],
  words_nl: 41080,
  words_en: 41407,
};

/**
 * Importers choose their own name for this value, and they all receive the same object, not a
 * copy. The const above only stops the variable from being reassigned; it doesn't freeze the
 * chapters, so code that changes a title or sorts the array in place changes it for every other
 * importer in the same run. Copy before altering. The two word totals at the end of the object are
 * plain literals that nothing here recalculates, so they keep their values when the text is
 * edited.
 */
export default book;
