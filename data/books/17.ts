/*
 * Holds the text of one book about divorce, in Arabic, Dutch and English, as plain data without
 * functions. One opening chapter and five themed arrays are built as module constants and then
 * joined, in reading order, into the single object that importers receive. Arabic sits in the
 * unsuffixed fields, with Dutch and English next to it under _nl and _en, so a reader chooses a
 * language by field name and stays in the same chapter. The joined object comes after the
 * constants because a const can't be read before its own line has run. The type import is erased
 * on compilation, so it loads nothing at run time.
 */
import type { BookChapter, BookText } from "./types";

/**
 * A single chapter object, not an array, with one long section. The texts are template literals,
 * so line breaks belong to the string and any indentation added here would become text; a backtick
 * or a dollar sign with an opening brace would need escaping. Paragraphs are parted by blank lines
 * in Arabic but by single breaks in Dutch and English, which are longer. Split that way, the
 * headings of the three questions are paragraphs 8, 11 and 13 in each language. Later lines refer
 * back to question 2 by number, so renumbering means editing those too. The section has Dutch and
 * English titles but no Arabic one.
 */
const FIRST_QUESTIONS: BookChapter = {
  title: "مقدمة",
  sections: [
    {
      content: `سَبَقَ الكلامُ في هذه الدروس عن اختيار الزوج، وعن حُسن العِشرة، وعن علاج الخلاف. ونَتَكَلَّمُ اليومَ عن بابٍ يَرجو كلُّ زوجَين ألّا يَحتاجا إليه، وهو الطلاق.

ومَن يَقرأُ هذا وقلبُهُ مُتعَبٌ فلْيَقرأ على مَهَل. ليس عليكَ أن تُقَرِّرَ شيئًا الليلة [ولو سألَكَ الناسُ عن قرارك].

ومَن كان يُضرَبُ أو يُهَدَّدُ فلا يَبدأ بهذا الدرس. فليَتَّصِل برقم الطوارئ أو ليَذهَب إلى مكانٍ آمِن، ثم يَسأل عن أحكام الطلاق وهو في أمان.

شَرَعَ اللهُ سبحانه وتعالى الزواجَ ليَسكُنَ كلٌّ من الزوجَين إلى صاحبِه، وأَباحَ الطلاقَ لمن لم يَجِدا هذا السَّكَن. فليس عارًا على مَن احتاجَ إليه.

لكنه بابٌ لا يُفتَحُ في ساعة غضب [ولا يُفتَحُ للتخويف]. فالكلمةُ تُقالُ في ثانية، ويَعيشُ معها الأولادُ سنوات.

وقال النبيُّ صلى الله عليه وسلم: «إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ» (رواه مسلم). والفراقُ أيضًا يَكونُ برفقٍ أو بغير رفق.

ولهذا يَبدأُ الشيخُ بثلاثة أسئلةٍ يُجيبُ عنها كلٌّ من الزوجَين وحدَه، كتابةً، في يومٍ لم يَختَصِما فيه.

السؤال رقم (١)

ما الشيءُ الذي لا أستطيعُ أن أعيشَ معه؟ اكتُبهُ في سطرٍ واحد، واذكُر ما يَحدُثُ في البيت لا رأيَكَ في صاحبِك [«لا يُكَلِّمُني أيامًا»، لا «هو قاسٍ»].

فإن كَتَبتَ عشرةَ أشياءَ فضَع خطًّا تحت واحد، وهو الذي لو زالَ لأحبَبتَ أن تَبقى.

السؤال رقم (٢)

ماذا جَرَّبنا إلى الآن؟ اكتُب ما فَعَلتُما حقًّا، ومتى كان ذلك، ومَن ساعَدَكما فيه.

السؤال رقم (٣)

كيف يكونُ يومُ كلٍّ منّا بعد سنةٍ إنِ افترقنا، وكيف يكونُ إنْ بقينا؟

اكتُب يومًا عاديًّا من الصباح إلى الليل في الحالَين. أين تَسكُن؟ ومَن يوقظُ الأولاد؟ ومَن يَدفَعُ الإيجار؟ ومع مَن تُفطِرُ في رمضان؟ اكتُب ما تَعرِفُهُ وحدَه.

وما لا تَعرِفُهُ فاكتُب أمامَه «لا أعرف». فهذه الكلمةُ تَدُلُّكَ على ما بَقِيَ أن تَسألَ عنه [قبل القرار لا بعدَه].

ولا تُقرأُ هذه الأوراقُ أمام الأولاد، ولا تُصَوَّرُ لأحدٍ من الأهل. ومَن خافَ أن يُؤذى بسببها فلا يَكتُبها في البيت.

فإذا كَتَبَ الاثنان [وكانا آمِنَين] جَلَسا ساعةً واحدة. يَقرأُ الأولُ والثاني يَسمَعُ ولا يَرُدّ، ثم يَتَبادَلان.

ولا يُؤخَذُ القرارُ في هذه الجلسة. يَشكُرُ كلٌّ منهما صاحبَهُ على صِدقِه، ويَتَّفِقان على يومٍ يَرجِعان فيه إلى الكلام.

وقد يَنتَهي الأمرُ بالصلح وقد يَنتَهي بالفراق. وفي الحالَين يَنفَعُكَ أنكَ عَرَفتَ ما تُريدُ قبل أن تَتَكَلَّم.`,
      content_nl: `Eerder gingen deze lessen over kiezen, over goed samenleven en over ruzies oplossen. Vandaag gaat het over iets waarvan elk paar hoopt dat het nooit nodig is: scheiden.
Lees je dit met een moe hart, lees dan langzaam. Vanavond hoef je niets te beslissen [ook niet als anderen ernaar vragen].
Word je geslagen of bedreigd? Begin dan niet met deze les. Bel het alarmnummer of ga naar een veilige plek, en vraag pas daarna naar de regels van de scheiding.
Allaah soebhaanahoe wa ta3aalaa (vrij van elk gebrek en verheven is Hij) gaf ons het huwelijk, zodat man en vrouw rust bij elkaar vinden. Voor wie die rust niet vindt, staat Hij scheiden toe. Wie het nodig heeft, hoeft zich niet te schamen.
Maar het is geen deur die je in een boos uur opendoet [en ook geen deur om iemand bang mee te maken]. Het woord is in een seconde gezegd, en de kinderen leven er jaren mee.
De Profeet sallallaahoe 3alayhi wa sallam (Allaah zegene hem en geve hem vrede) zei: «إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ», interpretatie van de betekenis: «Zachtheid maakt alles mooier waar zij in zit, en alles lelijker waar zij uit verdwijnt.» (Moeslim) Ook uit elkaar gaan kan met zachtheid of zonder.
Daarom begint de sheikh met drie vragen. Jullie beantwoorden ze ieder apart, op papier, op een dag zonder ruzie.
Nu komen we bij vraag 1
Waar kan ik niet mee leven? Schrijf het in één regel op. Noem wat er thuis gebeurt, en niet wat je van de ander vindt [“hij zwijgt dagenlang”, en niet “hij is hard”].
Staan er tien dingen, zet dan een streep onder dat ene. Als dat weg was, zou je graag blijven.
Nu komen we bij vraag 2
Wat hebben we tot nu toe geprobeerd? Schrijf op wat jullie echt deden, wanneer dat was en wie erbij hielp.
Nu komen we bij vraag 3
Hoe ziet een dag er over een jaar uit als we uit elkaar gaan, en hoe als we blijven?
Beschrijf twee keer een gewone dag, van de ochtend tot de nacht. Waar woon je? Wie maakt de kinderen wakker? Wie betaalt de huur? Met wie verbreek je in Ramadan je vasten? Schrijf alleen op wat je weet.
Weet je iets niet, schrijf dan “weet ik niet”. Zo zie je wat je nog moet vragen [vóór het besluit, en niet erna].
Lees deze blaadjes niet voor waar de kinderen bij zijn, en stuur niemand er een foto van. Ben je bang dat iemand je er iets om aandoet, schrijf ze dan niet thuis.
Hebben jullie allebei geschreven [en zijn jullie allebei veilig], ga dan een uur zitten. De een leest, de ander luistert en geeft geen antwoord. Daarna draaien jullie het om.
In dat uur valt geen besluit. Bedank elkaar voor de eerlijkheid, en spreek een dag af om verder te praten.
Misschien komt het goed, misschien gaan jullie uit elkaar. In beide gevallen helpt het dat je wist wat je wilde voordat je begon te praten.
Daarna kijk je wat de antwoorden je vertellen.
Je streepte iets aan wat de ander kan en wil veranderen ← spreek af wat er anders gaat, en kijk over drie maanden samen terug.
Je streepte geweld, dwang of angst aan ← wacht geen drie maanden, en zorg eerst dat je veilig bent.
Blijft vraag 2 bijna leeg, dan is er misschien nog hulp die jullie niet geprobeerd hebben.
Kies een helper die jullie allebei aanhoort. Wie al partij heeft gekozen, kan troosten maar niet bemiddelen.
Vraag een geleerde naar de regels, een advocaat naar de wet, en een therapeut hoe jullie weer kunnen praten. Dat zijn drie vakken [en zelden één persoon].
Twijfel je dan nog, bid dan istikhaarah (het gebed om leiding bij een keuze). Het zijn twee rak3ah, met daarna de smeekbede.
Wacht niet op een droom of een teken. Kies na overleg wat je het beste lijkt, en vertrouw op Allaah soebhaanahoe wa ta3aalaa.
Een zuster vroeg hoelang je erover mag nadenken.
De sheikh zei: zolang het wachten niemand schaadt. Zeg wel op welke dag je erop terugkomt. Maandenlang in het ongewisse leven is voor de ander een straf.
Doe in die tijd geen grote dingen die je niet terug kunt draaien. Verkoop het huis niet, en neem geen nieuwe schulden.
Eet, slaap en bid op tijd. Wie uitgeput is, ziet alleen nog de deur.
Zoek geen troost bij een andere man of vrouw. Naast een nieuw gesprek in je telefoon lijkt elk huwelijk grauw.
Vertel het aan één mens die kan zwijgen. Aan tien mensen moet je het later tien keer uitleggen.
Een man vroeg wat hij moest doen als alleen hij het nog wilde proberen.
De sheikh zei: doe jouw helft, en doe die goed. De helft van een ander kun je niet dragen.
Midden tussen de regels van de scheiding staat een belofte.
«وَمَن يَتَّقِ ٱللَّهَ يَجۡعَل لَّهُۥ مَخۡرَجࣰا» (at-Talaaq: 2), interpretatie van de betekenis: «Wie zich aan Allaah houdt en Hem vreest, krijgt van Hem een uitweg» (at-Talaaq: 2).
Die uitweg is beloofd aan wie Hem vreest, en niet aan wie wint.
Voor de een is dat een huis dat weer warm wordt. Voor de ander is het een rustig afscheid.
Beide wegen vragen hetzelfde van je: de waarheid zeggen, geen wraak nemen, en doen wat je beloofde.
In de volgende lessen komen eerst de woorden van de scheiding, dan de wachttijd, het geld en de kinderen.
Lees ze voordat iemand iets uitspreekt. Daarna is er vaak minder te kiezen.
Voor deze week: schrijf je drie antwoorden, en bewaar ze waar alleen jij erbij kunt.
En vraag Allaah vannacht in je eigen woorden om het beste voor iedereen die bij jou thuis slaapt.`,
      title_nl: "Eerst drie eerlijke vragen",
      content_en: `Earlier these lessons were about choosing, about living well together and about settling quarrels. Today they are about something that every couple hopes never to need: divorce.
If you read this with a tired heart, read slowly. You don't have to decide anything tonight [not even when others ask].
Are you being hit or threatened? Then don't begin with this lesson. Ring the emergency number or go to a safe place, and ask about the rules of divorce only after that.
Allaah soebhaanahoe wa ta3aalaa (free from every flaw and exalted is He) gave us marriage so that husband and wife find rest with each other. To those who don't find that rest He allows divorce. Whoever needs it has no reason to be ashamed.
But it isn't a door to open in an angry hour [nor one to frighten somebody with]. The word is spoken in a second, and the children live with it for years.
The Prophet sallallaahoe 3alayhi wa sallam (may Allaah bless him and give him peace) said: «إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ», interpretation of the meaning: «Gentleness makes everything lovelier that it is in, and everything uglier that it is taken from.» (Moeslim) Parting, too, can be done with gentleness or without.
That is why the sheikh begins with three questions. You each answer them alone, on paper, on a day without a quarrel.
Question number 1
What is it that I can't live with? Write it down in one line. Name what happens at home, and not what you think of the other ["he says nothing for days", and not "he is hard"].
If there are ten things, underline the one. If that were gone, you would gladly stay.
Question number 2
What have we tried so far? Write down what you really did, when that was and who helped.
Question number 3
What does a day look like a year from now if we part, and what if we stay?
Describe an ordinary day twice, from morning to night. Where do you live? Who wakes the children? Who pays the rent? With whom do you break your fast in Ramadan? Write down only what you know.
If you don't know something, write "I don't know". That shows you what you still have to ask [before the decision, and not after it].
Don't read these pages out where the children are, and send nobody a photo of them. If you are afraid that somebody will harm you over them, don't write them at home.
When you have both written [and are both safe], sit down for an hour. One reads, the other listens and doesn't answer. Then you change places.
No decision is made in that hour. Thank each other for the honesty, and agree on a day to talk on.
Perhaps things come right, perhaps you part. Either way it helps that you knew what you wanted before you began to talk.
After that you look at what the answers tell you.
You underlined something that the other can and wants to change ← agree on what will be different, and look back together in three months.
You underlined violence, force or fear ← don't wait three months, and first see to it that you are safe.
If question 2 stays almost empty, there may be help that you haven't tried yet.
Choose a helper who hears you both. Whoever has already taken sides can comfort but can't mediate.
Ask a scholar about the rules, a lawyer about the law, and a counsellor how you two can talk again. Those are three professions [and seldom one person].
If you still doubt, pray istikhaarah (the prayer for guidance in a choice). It is two rak3ah, with the supplication after them.
Don't wait for a dream or a sign. After taking advice choose what seems best to you, and trust in Allaah soebhaanahoe wa ta3aalaa.
A sister asked how long you may think about it.
The sheikh said: as long as the waiting harms nobody. But do say on which day you will come back to it. Months of not knowing are a punishment for the other.
In that time do no big things that you can't undo. Don't sell the house, and don't take on new debts.
Eat, sleep and pray on time. Whoever is exhausted sees only the door.
Don't look for comfort with another man or woman. Next to a new chat in your phone every marriage looks grey.
Tell one person who can keep quiet. If you tell ten, you will have to explain it ten times later.
A man asked what he should do if he alone still wanted to try.
The sheikh said: do your half, and do it well. The half of another you can't carry.
In the midst of the rules of divorce stands a promise.
«وَمَن يَتَّقِ ٱللَّهَ يَجۡعَل لَّهُۥ مَخۡرَجࣰا» (الطلاق: ٢), interpretation of the meaning: «Whoever keeps to Allaah and fears Him is given a way out by Him» (at-Talaaq: 2).
That way out is promised to those who fear Him, and not to those who win.
For one it is a home that grows warm again. For another it is a quiet goodbye.
Both roads ask the same of you: to tell the truth, to take no revenge, and to do what you promised.
The next lessons bring first the words of divorce, then the waiting period, the money and the children.
Read them before anybody pronounces anything. After that there is often less left to choose.
For this week: write your three answers, and keep them where only you can reach them.
And tonight ask Allaah in your own words for the best for everybody who sleeps in your home.`,
      title_en: "First, three honest questions",
    },
  ],
  title_nl: "Voordat je over scheiden beslist",
  title_en: "Before you decide about divorce",
};

/**
 * Eleven short chapters, each with one section that has no title of its own, so code that shows
 * section titles must cope with none. The strings are in straight double quotes; speech inside
 * them uses curly quotes or guillemets, because a straight quote would end the literal. Arabic
 * puts the reference of a quoted verse in square brackets, while the opening chapter uses such
 * brackets for asides, so brackets alone don't identify a reference. Dutch and English repeat
 * sayings of the Prophet in Arabic before the interpretation, but give verses as a paraphrase with
 * a reference. The last chapter's Arabic title returns in the money part, so that title can't
 * serve as a unique key.
 */
const WORDS: BookChapter[] = [
  {
    title: "الكلمة الواضحة والكلمة المحتملة.",
    sections: [
      {
        content:
          "من قال لزوجته «أنت طالق» فقد طلقها عند جمهور العلماء، ولو قال بعد ذلك إنه لم يقصد. أما «اذهبي إلى أهلك» وما يشبهها فيُسأل عن نيته ساعة قالها. فاكتب الكلمة كما خرجت بالضبط، واسأل عنها عالمًا في يومك.",
        content_nl:
          "Zegt een man “je bent van mij gescheiden”, dan telt dat volgens de meeste geleerden, ook als hij later zegt dat hij het niet meende. Bij woorden als “ga maar naar je ouders” gaat het om wat hij op dat moment bedoelde. Schrijf precies op wat er gezegd is, en vraag het dezelfde dag aan een geleerde.",
        content_en:
          "If a man says “you are divorced from me”, that counts according to most scholars, even if he says later that he didn't mean it. With words such as “go to your parents then” it depends on what he meant at that moment. Write down exactly what was said, and ask a scholar on the same day.",
      },
    ],
    title_nl: "Welke woorden tellen",
    title_en: "Which words count",
  },
  {
    title: "الطلاق لا مزاح فيه.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «ثَلاَثٌ جِدُّهُنَّ جِدٌّ وَهَزْلُهُنَّ جِدٌّ النِّكَاحُ وَالطَّلاَقُ وَالرَّجْعَةُ» (رواه أبو داود والترمذي). فلا تقلها لتُضحك الضيوف، ولا لترى كيف يتغير وجهها.",
        content_nl:
          "De Profeet ﷺ zei: «ثَلاَثٌ جِدُّهُنَّ جِدٌّ وَهَزْلُهُنَّ جِدٌّ النِّكَاحُ وَالطَّلاَقُ وَالرَّجْعَةُ», interpretatie van de betekenis: «Drie dingen zijn ernst als je ze meent, en ook als je ze voor de grap zegt: trouwen, scheiden en je vrouw terugnemen.» (Aboe Daawoed en at-Tirmidhi) Zeg het dus niet om het bezoek te laten lachen, en ook niet om te zien hoe zij kijkt.",
        content_en:
          "The Prophet ﷺ said: «ثَلاَثٌ جِدُّهُنَّ جِدٌّ وَهَزْلُهُنَّ جِدٌّ النِّكَاحُ وَالطَّلاَقُ وَالرَّجْعَةُ», interpretation of the meaning: «Three things are serious when you mean them, and serious when you joke: marrying, divorcing and taking your wife back.» (Aboe Daawoed and at-Tirmidhi) So don't say it to make the guests laugh, nor to see what her face does.",
      },
    ],
    title_nl: "Een grap met dit woord",
    title_en: "A joke with this word",
  },
  {
    title: "قالها وهو غاضب.",
    sections: [
      {
        content:
          "الغضب عند العلماء درجات. فمن غضب وهو يعرف ما يقول وقع طلاقه، ومن غاب عقله حتى لم يدرِ ما قال لم يقع، وبينهما حال اختلفوا فيها. فلا يحكم أحدكما لنفسه: احكيا للعالم ما حدث قبل الكلمة وبعدها. وفي المرة القادمة اخرج من الغرفة قبل أن تتكلم.",
        content_nl:
          "Geleerden maken verschil tussen boos en boos. Wist hij wat hij zei, dan telt het. Was hij zo buiten zichzelf dat hij niet wist wat hij zei, dan telt het niet. Over wat ertussen ligt, verschillen zij van mening. Beslis dat niet zelf, maar vertel een geleerde wat er voor en na dat woord gebeurde. En loop de volgende keer de kamer uit voordat je iets zegt.",
        content_en:
          "Scholars distinguish between one anger and another. If he knew what he was saying, it counts. If he was so beside himself that he didn't know what he said, it doesn't. About what lies in between they differ. Don't decide that yourselves, but tell a scholar what happened before and after that word. And next time leave the room before you speak.",
      },
    ],
    title_nl: "Gezegd in woede",
    title_en: "Said in anger",
  },
  {
    title: "من لا يقع طلاقه.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «رُفِعَ الْقَلَمُ عَنْ ثَلاَثَةٍ عَنِ النَّائِمِ حَتَّى يَسْتَيْقِظَ وَعَنِ الْمُبْتَلَى حَتَّى يَبْرَأَ وَعَنِ الصَّبِيِّ حَتَّى يَكْبَرَ» (رواه أبو داود). فلا طلاق لنائم ولا لمن ذهب عقله بمرض. ومن أُجبر عليه بتهديد حقيقي لم يقع طلاقه عند أكثر العلماء. أما السكران ففيه خلاف، فاسألوا عن الحال بعينها.",
        content_nl:
          "De Profeet ﷺ zei: «رُفِعَ الْقَلَمُ عَنْ ثَلاَثَةٍ عَنِ النَّائِمِ حَتَّى يَسْتَيْقِظَ وَعَنِ الْمُبْتَلَى حَتَّى يَبْرَأَ وَعَنِ الصَّبِيِّ حَتَّى يَكْبَرَ», interpretatie van de betekenis: «Van drie mensen wordt niets opgeschreven: van wie slaapt tot hij wakker wordt, van wie zijn verstand kwijt is tot hij beter is, en van een kind tot het groot is.» (Aboe Daawoed) Wat iemand in zijn slaap of in een psychose zegt, is dus geen scheiding. Is hij er met een echte dreiging toe gedwongen, dan telt het volgens de meeste geleerden ook niet. Over een dronken man verschillen zij.",
        content_en:
          "The Prophet ﷺ said: «رُفِعَ الْقَلَمُ عَنْ ثَلاَثَةٍ عَنِ النَّائِمِ حَتَّى يَسْتَيْقِظَ وَعَنِ الْمُبْتَلَى حَتَّى يَبْرَأَ وَعَنِ الصَّبِيِّ حَتَّى يَكْبَرَ», interpretation of the meaning: «For three people nothing is written down: a sleeper until he wakes, one who has lost his reason until he recovers, and a child until he is grown.» (Aboe Daawoed) So what somebody says in their sleep or in a psychosis is no divorce. If he was forced to it by a real threat, most scholars don't count it either. About a drunken man they differ.",
      },
    ],
    title_nl: "Wanneer het woord niet telt",
    title_en: "When the word doesn't count",
  },
  {
    title: "خاطر يمر في القلب.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «إِنَّ اللَّهَ تَجَاوَزَ لِي عَنْ أُمَّتِي مَا وَسْوَسَتْ بِهِ صُدُورُهَا، مَا لَمْ تَعْمَلْ أَوْ تَكَلَّمْ» (رواه البخاري). فمن فكر في الطلاق ولم ينطق به لم يطلق. ومن شك هل قاله فزواجه باقٍ، لأن اليقين لا يزول بالشك. وإذا عاد هذا الشك كل يوم فاذهب إلى طبيب أيضًا، فقد يكون وسواسًا قهريًا، وله علاج.",
        content_nl:
          "De Profeet ﷺ zei: «إِنَّ اللَّهَ تَجَاوَزَ لِي عَنْ أُمَّتِي مَا وَسْوَسَتْ بِهِ صُدُورُهَا، مَا لَمْ تَعْمَلْ أَوْ تَكَلَّمْ», interpretatie van de betekenis: «Allaah rekent mijn gemeenschap niet aan wat hun hart influistert, zolang zij het niet doen of uitspreken.» (al-Boechaarie) Wie aan scheiden dacht en niets zei, is dus niet gescheiden. Twijfel je of je het gezegd hebt, dan ben je nog getrouwd. Komt die twijfel elke dag terug, ga dan ook naar een arts. Het kan een dwangstoornis zijn, en die is te behandelen.",
        content_en:
          "The Prophet ﷺ said: «إِنَّ اللَّهَ تَجَاوَزَ لِي عَنْ أُمَّتِي مَا وَسْوَسَتْ بِهِ صُدُورُهَا، مَا لَمْ تَعْمَلْ أَوْ تَكَلَّمْ», interpretation of the meaning: «Allaah doesn't hold against my community what their hearts whisper, as long as they don't do it or say it.» (al-Boechaarie) So whoever thought of divorce and said nothing isn't divorced. If you doubt whether you said it, you are still married. If that doubt returns every day, see a doctor as well. It may be a compulsive disorder, and that can be treated.",
      },
    ],
    title_nl: "Alleen gedacht",
    title_en: "Only thought",
  },
  {
    title: "طلاق في رسالة.",
    sections: [
      {
        content:
          "كلمة على الشاشة قد تكون طلاقًا إذا كتبها الزوج بنفسه وقصدها. فلا تمسحي الرسالة ولا تردي عليها بغضب. احفظيها، واسأليه من كتبها وماذا أراد، ثم اعرضا الأمر على عالم. وأنت أيها الزوج: ما لا تستطيع قوله وجهًا لوجه فلا ترسله في منتصف الليل.",
        content_nl:
          "Ook een woord op een scherm kan een scheiding zijn, als je man het zelf schreef en het meende. Wis het bericht niet, en antwoord niet in een boze bui. Bewaar het, vraag hem of hij het schreef en wat hij bedoelde, en leg het samen voor aan een geleerde. En ben jij de man: wat je haar niet in het gezicht kunt zeggen, stuur je ook niet om middernacht.",
        content_en:
          "A word on a screen can be a divorce too, if your husband wrote it himself and meant it. Don't delete the message, and don't send anything angry back. Keep it, ask him whether he wrote it and what he meant, and put it to a scholar together. And if you are the husband: what you can't say to her face, don't send at midnight.",
      },
    ],
    title_nl: "Een appje met dat woord",
    title_en: "That word in a message",
  },
  {
    title: "«إن خرجتِ فأنت طالق».",
    sections: [
      {
        content:
          "من علّق الطلاق على شيء فحدث ذلك الشيء، وقع الطلاق عند أكثر العلماء. وقال بعضهم: إن أراد المنع أو التخويف فقط فهو كاليمين، وفيه كفارة. فإن قيلت الكلمة فلا تجربا ما يحدث، واسألا قبل أن تخرج. وإن لم تكن آمنة في البيت فلتخرج، ثم لتسأل. وأسلم من ذلك أن تقول: «أرجوك ابقي، أنا قلق».",
        content_nl:
          "Zegt een man “als je nu naar buiten gaat, zijn we gescheiden”, en zij gaat, dan zijn zij volgens de meeste geleerden gescheiden. Anderen zeggen: wilde hij haar alleen tegenhouden, dan is het een eed waarvoor hij boete moet doen. Is het gezegd, probeer dan niet uit wat er gebeurt, maar vraag het eerst. Beter is het om te zeggen wat je voelt: “Blijf alsjeblieft, ik maak me zorgen.” Is zij thuis niet veilig, dan gaat zij weg en vraagt zij het daarna.",
        content_en:
          "If a man says “if you go out now, we are divorced”, and she goes, then according to most scholars they are. Others say: if he only wanted to stop her, it is an oath that he must make amends for. If it has been said, don't try out what happens, but ask first. It is better to say what you feel: “Please stay, I'm worried.” If she isn't safe at home, she leaves and asks afterwards.",
      },
    ],
    title_nl: "“Als je nu weggaat, dan…”",
    title_en: "“If you leave now, then…”",
  },
  {
    title: "مرة واحدة تكفي.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿ٱلطَّلَٰقُ مَرَّتَانِۖ فَإِمۡسَاكُۢ بِمَعۡرُوفٍ أَوۡ تَسۡرِيحُۢ بِإِحۡسَٰنࣲ﴾ [سورة البقرة: ٢٢٩]. فبين المرة والمرة وقت للتفكير والرجوع. ومن قال «طالق بالثلاث» في مجلس واحد فقد أغلق هذا الباب على نفسه: هي ثلاث عند أكثر العلماء، وواحدة عند بعضهم. فمن عزم على الطلاق فليقلها مرة واحدة، ثم ليسكت.",
        content_nl:
          "Na een eerste en na een tweede scheiding kan een man zijn vrouw nog terugnemen, of haar met goedheid laten gaan (al-Baqarah: 229). Tussen die keren zit tijd om na te denken. Wie in één adem “drie keer gescheiden” zegt, gooit die tijd weg: volgens de meeste geleerden telt het als drie, volgens anderen als één. Heb je echt besloten, zeg het dan één keer, en zwijg daarna.",
        content_en:
          "After a first and after a second divorce a man can still take his wife back, or let her go with kindness (al-Baqarah: 229). Between those times there is room to think. Whoever says “divorced three times” in one breath throws that room away: according to most scholars it counts as three, according to others as one. If you have truly decided, say it once, and then be silent.",
      },
    ],
    title_nl: "Eén keer is genoeg",
    title_en: "Once is enough",
  },
  {
    title: "متى يكون الطلاق على السنة؟",
    sections: [
      {
        content:
          "طلق ابن عمر امرأته وهي حائض، فقال النبي صلى الله عليه وسلم لعمر: «مُرْهُ فَلْيُرَاجِعْهَا» (رواه البخاري ومسلم)، وأمره أن ينتظر. فالطلاق يكون في طهر لم يقرب فيه الرجل زوجته، أو وهي حامل. ومن خالف فقد أثم، والجمهور على أن طلاقه يُحسب. هذا الانتظار يحمي البيت من قرار ساعة واحدة.",
        content_nl:
          "Ibn 3Oemar scheidde van zijn vrouw toen zij ongesteld was. De Profeet ﷺ zei tegen 3Oemar: «مُرْهُ فَلْيُرَاجِعْهَا», interpretatie van de betekenis: «Zeg hem dat hij haar terugneemt.» (al-Boechaarie en Moeslim) Daarna moest hij wachten. Een scheiding hoort in een periode waarin zij niet ongesteld is en zij niet met elkaar naar bed zijn geweest, of als zij zwanger is. Wie zich daar niet aan houdt, doet iets verkeerds, en volgens de meeste geleerden telt de scheiding dan toch. Het wachten beschermt jullie tegen het besluit van één uur.",
        content_en:
          "Ibn 3Oemar divorced his wife while she had her period. The Prophet ﷺ said to 3Oemar: «مُرْهُ فَلْيُرَاجِعْهَا», interpretation of the meaning: «Tell him to take her back.» (al-Boechaarie and Moeslim) After that he had to wait. A divorce belongs in a time when she doesn't have her period and they haven't slept together since the last one, or when she is pregnant. Whoever ignores that does wrong, and according to most scholars the divorce counts all the same. The waiting protects you from the decision of a single hour.",
      },
    ],
    title_nl: "Niet op elke dag",
    title_en: "Not on any day",
  },
  {
    title: "لا تُخفِ عنها أنك طلقتها.",
    sections: [
      {
        content:
          "قال الله تعالى بعد ذكر الرجعة والفراق: ﴿وَأَشۡهِدُواْ ذَوَيۡ عَدۡلࣲ مِّنكُمۡ﴾ [سورة الطلاق: ٢]. فأخبرها أنت، في مكان هادئ، واكتبا اليوم والساعة بحضور شاهدين. فعدتها تبدأ من ذلك اليوم، وحقوقها تتعلق به. ومن طلق في السر وترك زوجته تعيش كأن شيئًا لم يكن فقد ظلمها.",
        content_nl:
          "Bij terugnemen en uit elkaar gaan vraagt de Qur'aan om twee betrouwbare getuigen (at-Talaaq: 2). Vertel het haar zelf, op een rustige plek, en schrijf met die twee erbij de dag en het uur op. Vanaf die dag loopt haar wachttijd, en daar hangen haar rechten aan. Wie in stilte scheidt en zijn vrouw laat doorleven alsof er niets is, doet haar onrecht.",
        content_en:
          "For taking back and for parting the Qur'aan asks for two trustworthy witnesses (at-Talaaq: 2). Tell her yourself, in a quiet place, and write down the day and the hour with those two present. Her waiting period runs from that day, and her rights depend on it. Whoever divorces in secret and lets his wife live on as if nothing had happened wrongs her.",
      },
    ],
    title_nl: "Zeg het haar zelf",
    title_en: "Tell her yourself",
  },
  {
    title: "٣) اكتب الأمر كما وقع، ثم اسأل عنه عالمًا تثق به، قبل أن تتصرف.",
    sections: [
      {
        content:
          "خذ ورقة واكتب خمسة أشياء: الكلمة بحروفها، واليوم، وماذا أراد قائلها، وهل كانت زوجته حائضًا أو حاملًا، وكم مرة حدث هذا من قبل. وليسمع العالم من الزوجين معًا إن أمكن، فالجواب يُبنى على ما قيل له. ولا تجمع أجوبة من الإنترنت حتى تجد ما يعجبك.",
        content_nl:
          "Schrijf vijf dingen op: de precieze woorden, de dag, wat hij ermee bedoelde, of zij ongesteld of zwanger was, en hoe vaak dit eerder gebeurde. Laat de geleerde jullie allebei horen als dat kan, want zijn antwoord is zo goed als jullie verhaal. Zoek niet op internet door tot er een antwoord komt dat je bevalt.",
        content_en:
          "Write down five things: the exact words, the day, what he meant by them, whether she had her period or was pregnant, and how often this happened before. Let the scholar hear you both if possible, for his answer is as good as your account. Don't go on searching the internet until an answer turns up that you like.",
      },
    ],
    title_nl: "Huiswerk: je vraag aan de geleerde",
    title_en: "Homework: your question for the scholar",
  },
];

/**
 * Ten chapters whose rules depend on the case, so an edit to one needs a look at the others. The
 * wait is three periods, or three months when menstruation has stopped with age; it lasts until
 * the birth in pregnancy, and there is none if the couple part before being alone together. If the
 * husband dies during it after a first or second divorce, a new wait of four months and ten days
 * starts, or until the birth. Taking back without a new contract is tied to that same wait and to
 * the first two divorces. The day it starts from is set in the chapter on telling her yourself, in
 * the previous part.
 */
const WAITING: BookChapter[] = [
  {
    title: "كم تنتظر المطلقة؟",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَٱلۡمُطَلَّقَٰتُ يَتَرَبَّصۡنَ بِأَنفُسِهِنَّ ثَلَٰثَةَ قُرُوٓءࣲ﴾ [سورة البقرة: ٢٢٨]. وهي ثلاث حيضات عند بعض العلماء، وثلاثة أطهار عند بعضهم. ومن انقطع حيضها لكبر سنها تنتظر ثلاثة أشهر. اكتبي يوم الطلاق على التقويم، ثم سجّلي أول كل حيضة وآخرها، واسألي عالمًا متى تنتهي عدتك.",
        content_nl:
          "Een gescheiden vrouw wacht drie perioden (al-Baqarah: 228). De ene geleerde telt drie menstruaties, de andere de drie schone perioden ertussen. Wie door haar leeftijd niet meer ongesteld wordt, wacht drie maanden. Zet de dag van de scheiding in je agenda, schrijf op wanneer elke menstruatie begint en ophoudt, en vraag een geleerde op welke dag jouw wachttijd voorbij is.",
        content_en:
          "A divorced woman waits for three periods (al-Baqarah: 228). Some scholars count three menstruations, others the three clean times between them. A woman who no longer menstruates because of her age waits three months. Put the day of the divorce in your diary, write down when each menstruation begins and ends, and ask a scholar on which day your waiting period is over.",
      },
    ],
    title_nl: "Hoelang duurt de wachttijd?",
    title_en: "How long is the waiting period?",
  },
  {
    title: "طُلّقت وهي حامل.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَأُوْلَٰتُ ٱلۡأَحۡمَالِ أَجَلُهُنَّ أَن يَضَعۡنَ حَمۡلَهُنَّ﴾ [سورة الطلاق: ٤]. فعدة الحامل تنتهي بالولادة، قربت أو بعدت، ونفقتها على الزوج حتى تلد. ولا تخفي الحمل عنه، فللطفل أب. واتفقا من الآن على من يوصلك إلى المستشفى ليلًا، ومتى يرى الأب مولوده.",
        content_nl:
          "Ben je zwanger, dan duurt je wachttijd tot de bevalling (at-Talaaq: 4), of dat nu morgen is of over zeven maanden. Tot die dag betaalt hij voor je onderhoud. Houd de zwangerschap niet voor hem verborgen, want het kind heeft een vader. Spreek nu al af wie je 's nachts naar het ziekenhuis brengt, en wanneer hij de baby ziet.",
        content_en:
          "If you are pregnant, your waiting period lasts until the birth (at-Talaaq: 4), be it tomorrow or in seven months. Until that day he pays for your keep. Don't hide the pregnancy from him, for the child has a father. Agree now on who takes you to hospital at night, and when he sees the baby.",
      },
    ],
    title_nl: "Gescheiden en zwanger",
    title_en: "Divorced and pregnant",
  },
  {
    title: "لا تخرج من بيتها في العدة.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿لَا تُخۡرِجُوهُنَّ مِنۢ بُيُوتِهِنَّ وَلَا يَخۡرُجۡنَ﴾ [سورة الطلاق: ١]. فالمطلقة طلاقًا رجعيًا تبقى في بيتها حتى تنتهي عدتها، ولا يضع أحد حقيبتها عند الباب. ينام كل منكما في غرفة، وتتقاسمان المطبخ والأولاد. أما إذا كان في البيت ضرب أو خوف فالسلامة أولًا: اذهبي إلى مكان آمن، واسألي عن الباقي من هناك.",
        content_nl:
          "Na een eerste of tweede scheiding blijft een vrouw tijdens haar wachttijd in haar eigen huis wonen (at-Talaaq: 1). Niemand zet haar koffer bij de deur. Slaap ieder in een eigen kamer, en verdeel de keuken en de zorg voor de kinderen. Wordt er geslagen of ben je bang, dan gaat veiligheid voor: ga naar een veilige plek, en vraag van daaruit naar de rest.",
        content_en:
          "After a first or second divorce a woman stays in her own home during her waiting period (at-Talaaq: 1). Nobody puts her suitcase by the door. Sleep in separate rooms, and share out the kitchen and the care of the children. If there is hitting or fear, safety comes first: go to a safe place, and ask about the rest from there.",
      },
    ],
    title_nl: "Wie blijft er in huis?",
    title_en: "Who stays in the house?",
  },
  {
    title: "ماذا نفعل بأشهر الانتظار؟",
    sections: [
      {
        content:
          "ختم الله آية العدة بقوله: ﴿لَا تَدۡرِي لَعَلَّ ٱللَّهَ يُحۡدِثُ بَعۡدَ ذَٰلِكَ أَمۡرࣰا﴾ [سورة الطلاق: ١]. فهذه الأشهر فرصة لم يطلبها أحدكما. اجلسا مرة في الأسبوع نصف ساعة بلا عتاب، واسألا: ما الذي صار أخف منذ قررنا؟ وما الذي اشتقنا إليه؟ وقد يظهر لكما أن الفراق هو الصواب، فيكون هادئًا.",
        content_nl:
          "“Misschien brengt Allaah hierna iets nieuws,” zo eindigt het vers over de wachttijd (at-Talaaq: 1). Die maanden zijn een kans waar jullie niet om vroegen. Ga één keer per week een halfuur zitten, zonder verwijten. Wat werd lichter sinds het besluit? Wat missen jullie? Misschien blijkt dat uit elkaar gaan klopt, en dan gaat het rustiger.",
        content_en:
          "“Perhaps Allaah will bring about something new after this,” so ends the verse about the waiting period (at-Talaaq: 1). Those months are a chance that you didn't ask for. Sit down once a week for half an hour, without reproach. What has grown lighter since the decision? What do you miss? Perhaps it turns out that parting is right, and then it goes more calmly.",
      },
    ],
    title_nl: "Drie maanden om te kijken",
    title_en: "Three months to see",
  },
  {
    title: "كيف يراجع الرجل زوجته؟",
    sections: [
      {
        content:
          "بعد الطلقة الأولى أو الثانية يستطيع الزوج أن يراجع زوجته ما دامت في العدة، بلا عقد جديد. يقول: «راجعتك»، ويُشهد رجلين، ويكتب اليوم. فإن انتهت العدة احتاجا إلى عقد جديد ومهر ورضاها. وقبل الكلمة اتفقا على ما سيتغير في البيت، فالرجوع إلى المشكلة نفسها ليس إصلاحًا.",
        content_nl:
          "Na een eerste of tweede scheiding kan een man zijn vrouw tijdens de wachttijd terugnemen zonder nieuw huwelijk. Hij zegt: “Ik neem je terug,” met twee getuigen erbij, en schrijft de dag op. Is de wachttijd voorbij, dan zijn een nieuw contract, een bruidsgave en haar toestemming nodig. Spreek eerst af wat er thuis anders wordt. Teruggaan naar hetzelfde probleem lost niets op.",
        content_en:
          "After a first or second divorce a man can take his wife back during the waiting period without a new marriage. He says: “I take you back,” with two witnesses present, and writes down the day. If the waiting period is over, a new contract, a bridal gift and her consent are needed. First agree on what will be different at home. Going back to the same problem mends nothing.",
      },
    ],
    title_nl: "Elkaar terugnemen",
    title_en: "Taking each other back",
  },
  {
    title: "يراجعها ليعاقبها.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلَا تُمۡسِكُوهُنَّ ضِرَارࣰا لِّتَعۡتَدُواْ﴾ [سورة البقرة: ٢٣١]. فالرجعة لمن يريد الإصلاح. ومن يطلق ثم يراجع في آخر يوم، ثم يطلق من جديد ليطول انتظارها، فقد ظلم نفسه كما تقول الآية. فإن حدث لك هذا فاحفظي التواريخ، واطلبي من عالم ومحامٍ أن ينظرا فيها.",
        content_nl:
          "Terugnemen is voor wie het goed wil maken. Houd een vrouw niet vast om haar te kwetsen; wie dat doet, doet zichzelf onrecht aan (al-Baqarah: 231). Sommige mannen nemen hun vrouw op de laatste dag terug en scheiden dan opnieuw, zodat zij blijft wachten. Overkomt jou dat, bewaar dan alle datums, en laat een geleerde en een advocaat ernaar kijken.",
        content_en:
          "Taking back is for those who want to mend. Don't hold on to a woman in order to hurt her; whoever does that wrongs himself (al-Baqarah: 231). Some men take their wife back on the last day and then divorce again, so that she keeps waiting. If that happens to you, keep all the dates, and let a scholar and a lawyer look at them.",
      },
    ],
    title_nl: "Terugnemen om te straffen",
    title_en: "Taking back to punish",
  },
  {
    title: "بعد الطلقة الثالثة.",
    sections: [
      {
        content:
          "بعد الطلقة الثالثة لا رجعة ولا عقد جديد بينهما، إلا إذا تزوجت رجلًا آخر زواجًا حقيقيًا وعاشت معه، ثم مات أو طلقها دون اتفاق سابق (سورة البقرة: ٢٣٠). والاتفاق مع رجل ليتزوجها أيامًا ثم يطلقها حرام. فمن بقيت له طلقة واحدة فليعلم أن ما بعدها فراق.",
        content_nl:
          "Na een derde scheiding kan een man zijn vrouw niet terugnemen en ook niet opnieuw met haar trouwen. Dat kan pas als zij met een ander getrouwd is geweest, echt met hem heeft geleefd, en hij overleden is of uit eigen keuze van haar scheidde (al-Baqarah: 230). Iemand vragen om voor een paar dagen met haar te trouwen, is verboden. Is het al twee keer gebeurd, weet dan: de volgende keer is het afscheid.",
        content_en:
          "After a third divorce a man can't take his wife back, nor marry her again. That is possible only if she has been married to another, has truly lived with him, and he has died or divorced her of his own choice (al-Baqarah: 230). To ask somebody to marry her for a few days is forbidden. If it has happened twice already, know this: the next time is goodbye.",
      },
    ],
    title_nl: "Na de derde keer",
    title_en: "After the third time",
  },
  {
    title: "عقدنا ولم نعش معًا.",
    sections: [
      {
        content:
          "من طُلقت بعد العقد وقبل أن يخلو بها زوجها فلا عدة عليها، ولها نصف المهر المتفق عليه (سورة البقرة: ٢٣٧). فإن لم يُسمَّ مهر أعطاها هدية على قدر ماله. وإن كانا قد خلوا في بيت وحدهما فالحكم يختلف عند كثير من العلماء، فاسألا. ولا يقل أحد إن فيها عيبًا.",
        content_nl:
          "Zijn jullie getrouwd en gaan jullie uit elkaar voordat jullie ooit alleen samen waren? Dan heeft zij geen wachttijd, en krijgt zij de helft van de afgesproken bruidsgave (al-Baqarah: 237). Was er niets afgesproken, dan geeft hij een geschenk naar wat hij kan missen. Waren jullie wel samen alleen in een huis, dan ligt het volgens veel geleerden anders. Vraag het na. En laat niemand zeggen dat er met haar iets mis is.",
        content_en:
          "Are you married, and do you part before you were ever alone together? Then she has no waiting period, and receives half of the agreed bridal gift (al-Baqarah: 237). If nothing was agreed, he gives a present according to his means. If you were alone together in a house, many scholars judge differently. Ask. And let nobody say that something is wrong with her.",
      },
    ],
    title_nl: "Getrouwd, en nog niet samen",
    title_en: "Married, and not yet together",
  },
  {
    title: "مات زوجها وهي في العدة.",
    sections: [
      {
        content:
          "المطلقة طلاقًا رجعيًا ما زالت زوجة حتى تنتهي عدتها. فإن مات أحدهما قبل ذلك ورثه الآخر. وإن كان هو الميت بدأت هي عدة الوفاة: أربعة أشهر وعشرة أيام، أو إلى أن تلد إن كانت حاملًا. لذلك لا تقسم العائلة شيئًا حتى يُعرف يوم الطلاق ويُسأل عالم. وليقل لها أهله كلمة عزاء، فهي حزينة أيضًا.",
        content_nl:
          "Na een eerste of tweede scheiding zijn jullie tijdens de wachttijd nog man en vrouw. Overlijdt een van jullie, dan erft de ander. Overlijdt hij, dan begint voor haar de wachttijd van een weduwe: vier maanden en tien dagen, of tot de bevalling als zij zwanger is. Laat de familie dus niets verdelen voordat de dag van de scheiding vaststaat en een geleerde ernaar keek. En condoleer haar ook. Zij is ook iemand kwijt.",
        content_en:
          "After a first or second divorce you are still husband and wife during the waiting period. If one of you dies, the other inherits. If he dies, a widow's waiting period begins for her: four months and ten days, or until the birth if she is pregnant. So the family divides nothing until the day of the divorce is certain and a scholar has looked at it. And offer her your condolences too. She has also lost somebody.",
      },
    ],
    title_nl: "Als hij in de wachttijd overlijdt",
    title_en: "If he dies during the waiting period",
  },
  {
    title: "٤) احفظ نسخة من كل ورقة مهمة عند قريبٍ أمين، ولا تتركها كلها في البيت.",
    sections: [
      {
        content:
          "الطلاق في الدين شيء، وتسجيله عند الدولة شيء آخر، وقد يتم أحدهما دون الآخر. فاسأل عن الاثنين: ورقة الطلاق الشرعي من إمام أو مركز معروف، وحكم المحكمة أو شهادة البلدية. فمن نقصته إحداهما قد لا يستطيع أن يتزوج من جديد، أو يبقى مدينًا مع شخص فارقه.",
        content_nl:
          "Gescheiden voor de godsdienst en gescheiden voor de wet zijn twee dingen, en het een kan zonder het ander. Regel ze allebei: een verklaring van een bekende imam of moskee, en de uitspraak van de rechter of de akte van de gemeente. Mist er een, dan kun je misschien niet opnieuw trouwen, of blijf je samen met je ex aan schulden vastzitten.",
        content_en:
          "Divorced in religion and divorced by law are two things, and one can exist without the other. Arrange both: a statement from a known imam or mosque, and the court's decision or the certificate from the registry. If one is missing, you may not be able to marry again, or you may stay tied to debts together with your former spouse.",
      },
    ],
    title_nl: "Huiswerk: twee soorten papier",
    title_en: "Homework: two kinds of papers",
  },
];

/**
 * Four chapters that lean on the waiting rules. Housing and maintenance run until the waiting
 * period ends, so changing its length there changes what is owed here; the pregnancy chapter says
 * the same about payment until the birth. The first chapter leaves the whole bridal gift with her,
 * while the earlier chapter on couples who were never alone together gives half: of an agreed
 * 1,000 she would get 500 in that case and keep 1,000 in the ordinary one. Divorce at her request
 * is left to other rules. The parting present is separate from both gift and maintenance, so the
 * three amounts shouldn't be merged when the text is shortened.
 */
const MONEY: BookChapter[] = [
  {
    title: "المهر حقها.",
    sections: [
      {
        content:
          "قال الله تعالى فيمن أراد أن يفارق زوجته وقد أعطاها مالًا كثيرًا: ﴿فَلَا تَأۡخُذُواْ مِنۡهُ شَيۡـًٔا﴾ [سورة النساء: ٢٠]. فالذهب الذي قبضته مهرًا لا يُطلب منها عند الباب، والمهر المؤجل دين عليه. اكتبا كم دُفع وكم بقي ومتى يُدفع. وإذا طلبت هي الفراق فلذلك حكم آخر، فاسألا عنه.",
        content_nl:
          "Wil een man van zijn vrouw af, dan neemt hij niets terug van wat hij haar gaf, ook als het een berg goud was (an-Nisaa': 20). De bruidsgave blijft dus van haar. Heeft hij een deel nog niet betaald, dan is dat een schuld. Schrijf op wat er betaald is, wat er nog openstaat en wanneer dat komt. Vroeg zij om de scheiding, dan gelden er andere regels. Vraag die na.",
        content_en:
          "If a man wants to leave his wife, he takes back nothing of what he gave her, even if it was a heap of gold (an-Nisaa': 20). So the bridal gift remains hers. If he hasn't paid part of it yet, that is a debt. Write down what was paid, what is still owed and when it comes. If she asked for the divorce, other rules apply. Ask about them.",
      },
    ],
    title_nl: "De bruidsgave is van haar",
    title_en: "The bridal gift is hers",
  },
  {
    title: "من يدفع في أشهر العدة؟",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿أَسۡكِنُوهُنَّ مِنۡ حَيۡثُ سَكَنتُم مِّن وُجۡدِكُمۡ﴾ [سورة الطلاق: ٦]. فللمطلقة طلاقًا رجعيًا سكن ونفقة حتى تنتهي عدتها، وكذلك الحامل. أما بعد الطلقة الثالثة ولا حمل فقد اختلف العلماء. لا تنتظرا الجدال في آخر الشهر: اكتبا مبلغًا ويومًا، وليصل المال دون أن تطلبه.",
        content_nl:
          "“Laat haar wonen waar jullie wonen, naar wat jullie kunnen betalen,” zegt de Qur'aan over gescheiden vrouwen (at-Talaaq: 6). Na een eerste of tweede scheiding betaalt de man dus haar woning en haar onderhoud tot de wachttijd voorbij is, en ook als zij zwanger is. Over een vrouw die na de derde scheiding niet zwanger is, verschillen de geleerden. Spreek een bedrag en een dag af, en laat het geld komen zonder dat zij erom hoeft te vragen.",
        content_en:
          "“Let them live where you live, according to your means,” the Qur'aan says of divorced women (at-Talaaq: 6). So after a first or second divorce the husband pays for her home and her keep until the waiting period is over, and also when she is pregnant. About a woman who isn't pregnant after the third divorce scholars differ. Agree on an amount and a day, and let the money come without her having to ask.",
      },
    ],
    title_nl: "Wie betaalt in de wachttijd?",
    title_en: "Who pays during the waiting period?",
  },
  {
    title: "هدية عند الفراق.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿وَلِلۡمُطَلَّقَٰتِ مَتَٰعُۢ بِٱلۡمَعۡرُوفِ﴾ [سورة البقرة: ٢٤١]. وهذا مال أو متاع يعطيه الرجل لمن طلقها، غير المهر والنفقة. يراه بعض العلماء واجبًا، وبعضهم مستحبًا. وقد يكون أجرة شهرين لبيتها الجديد، أو غسالة تحتاج إليها، ومعها كلمة شكر على ما مضى.",
        content_nl:
          "Gescheiden vrouwen krijgen een passend geschenk (al-Baqarah: 241). Dat staat los van de bruidsgave en het onderhoud. De ene geleerde noemt het een plicht, de andere raadt het aan. Denk aan twee maanden huur voor haar nieuwe woning, of de wasmachine die zij nodig heeft. Zeg erbij waar je haar dankbaar voor bent.",
        content_en:
          "Divorced women receive a fitting present (al-Baqarah: 241). It stands apart from the bridal gift and the maintenance. Some scholars call it a duty, others recommend it. Think of two months' rent for her new place, or the washing machine that she needs. And say what you are grateful to her for.",
      },
    ],
    title_nl: "Een geschenk bij het afscheid",
    title_en: "A present when you part",
  },
  {
    title: "٣) اكتب الأمر كما وقع، ثم اسأل عنه عالمًا تثق به، قبل أن تتصرف.",
    sections: [
      {
        content:
          "اكتبا ما في البيت في ثلاثة أعمدة: ما كان لها، وما كان له، وما اشتريتماه معًا، وأمام كل شيء من دفع ثمنه. ما لأحدكما يبقى له في الشرع. وما اختلفتما فيه فاعرضاه على عالم وعلى محامٍ، فقد يكون عقد زواجكما عند الدولة يقول شيئًا آخر. ولا تخرجا شيئًا من البيت قبل ذلك.",
        content_nl:
          "Maak drie rijtjes van wat er in huis staat: van haar, van hem, en samen gekocht. Zet erbij wie het betaalde. Wat van een van jullie is, blijft volgens de islam van die persoon. Worden jullie het niet eens, leg het dan voor aan een geleerde en aan een advocaat, want jullie huwelijk bij de gemeente kan iets anders bepalen. Haal tot die tijd niets weg.",
        content_en:
          "Make three lists of what is in the house: hers, his, and bought together. Add who paid for it. What belongs to one of you remains that person's in Islam. If you can't agree, put it to a scholar and to a lawyer, for your marriage under the law may provide otherwise. Until then take nothing away.",
      },
    ],
    title_nl: "Huiswerk: van wie is de bank?",
    title_en: "Homework: whose sofa is it?",
  },
];

/**
 * Eight chapters, two of which mirror each other: a father pays even in a week when he didn't see
 * the children, and a child isn't kept at home because the money came late. Softening one side
 * would upset the balance between them. Several chapters close with an exception for danger, such
 * as handing over at school when one parent fears the other; cutting that last sentence would turn
 * the advice into a rule without its limit. The languages run parallel in sense, not word for
 * word: the folder chapter has a fever at midnight in Arabic and at three in the morning in Dutch
 * and English. Its Arabic title also closes the waiting part.
 */
const CHILDREN: BookChapter[] = [
  {
    title: "كيف نخبر الأولاد؟",
    sections: [
      {
        content:
          "أخبراهم معًا إن أمكن، في يوم ليس فيه مدرسة ولا نوم قريب. قولا: «لن نعيش في بيت واحد. هذا قرار الكبار، ولستم سببه، وكلانا يحبكم». ثم قولا ما يهمهم: أين ينامون، ومن يوصلهم، وأين تبقى القطة. وسيسألون السؤال نفسه عشر مرات، فأجيبا في كل مرة.",
        content_nl:
          "Vertel het samen als dat kan, op een vrije dag en niet vlak voor het slapen. “Wij gaan niet meer in één huis wonen. Dat hebben wij besloten, het komt niet door jullie, en we houden allebei van jullie.” Zeg dan wat zij willen weten: waar zij slapen, wie hen naar school brengt en waar de kat blijft. Zij zullen het tien keer vragen. Geef tien keer antwoord.",
        content_en:
          "Tell them together if you can, on a free day and not just before bed. “We are not going to live in one house any more. We decided that, it isn't because of you, and we both love you.” Then say what they want to know: where they sleep, who takes them to school and where the cat stays. They will ask ten times. Answer ten times.",
      },
    ],
    title_nl: "Het de kinderen vertellen",
    title_en: "Telling the children",
  },
  {
    title: "مع من يعيش الصغير؟",
    sections: [
      {
        content:
          "جاءت أم إلى النبي صلى الله عليه وسلم وقالت إن أبا ابنها طلقها ويريد أن ينتزعه منها، فقال: «أَنْتِ أَحَقُّ بِهِ مَا لَمْ تَنْكِحِي» (رواه أبو داود). فالصغير مع أمه أولًا. واختلف العلماء في السن التي يتغير فيها ذلك، وفيما إذا تزوجت. والمقصود دائمًا أن يكون الطفل آمنًا معتنى به، فإن كان عند أحدهما خطر فلا يُترك عنده.",
        content_nl:
          "Een moeder vertelde de Profeet ﷺ dat de vader van haar zoon van haar gescheiden was en het kind wilde meenemen. Hij zei: «أَنْتِ أَحَقُّ بِهِ مَا لَمْ تَنْكِحِي», interpretatie van de betekenis: «Jij hebt meer recht op hem, zolang je niet hertrouwt.» (Aboe Daawoed) Een klein kind woont dus eerst bij zijn moeder. Tot welke leeftijd, en wat er gebeurt als zij hertrouwt, daarover verschillen de geleerden. Het gaat erom dat het kind veilig is en goed verzorgd wordt. Is het bij een van jullie in gevaar, dan blijft het daar niet.",
        content_en:
          "A mother told the Prophet ﷺ that her son's father had divorced her and wanted to take the child. He said: «أَنْتِ أَحَقُّ بِهِ مَا لَمْ تَنْكِحِي», interpretation of the meaning: «You have more right to him, as long as you don't remarry.» (Aboe Daawoed) So a small child first lives with the mother. Up to what age, and what happens if she remarries, scholars differ about. What matters is that the child is safe and well cared for. If they are in danger with one of you, they don't stay there.",
      },
    ],
    title_nl: "Bij wie woont een klein kind?",
    title_en: "With whom does a small child live?",
  },
  {
    title: "نفقة الأولاد لا تتوقف.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «كَفَى بِالْمَرْءِ إِثْمًا أَنْ يُضَيِّعَ مَنْ يَقُوتُ» (رواه أبو داود). فنفقة الأولاد على أبيهم ولو غضب من أمهم، ولو لم يرهم هذا الأسبوع. احسبا الطعام والملابس والمدرسة والطبيب، واجعلاه تحويلًا ثابتًا كل شهر. ولا يحمل الولد المال ولا يطلبه.",
        content_nl:
          "De Profeet ﷺ zei: «كَفَى بِالْمَرْءِ إِثْمًا أَنْ يُضَيِّعَ مَنْ يَقُوتُ», interpretatie van de betekenis: «Het is al zonde genoeg als iemand tekortdoet wie van hem moet eten.» (Aboe Daawoed) Een vader betaalt dus voor zijn kinderen, ook als hij boos is op hun moeder of hen deze week niet zag. Reken eten, kleren, school en de dokter uit, en maak er een vaste overschrijving van. Laat een kind nooit om dat geld vragen.",
        content_en:
          "The Prophet ﷺ said: «كَفَى بِالْمَرْءِ إِثْمًا أَنْ يُضَيِّعَ مَنْ يَقُوتُ», interpretation of the meaning: «It is sin enough for a man to neglect those whom he must feed.» (Aboe Daawoed) So a father pays for his children, also when he is angry with their mother or didn't see them this week. Work out food, clothes, school and the doctor, and make it a fixed transfer. Never let a child ask for that money.",
      },
    ],
    title_nl: "Kinderen blijven geld kosten",
    title_en: "Children go on costing money",
  },
  {
    title: "لا يكن الولد سلاحًا.",
    sections: [
      {
        content:
          "قال الله تعالى: ﴿لَا تُضَآرَّ وَٰلِدَةُۢ بِوَلَدِهَا وَلَا مَوۡلُودࣱ لَّهُۥ بِوَلَدِهِۦ﴾ [سورة البقرة: ٢٣٣]. فلا تمنعه من رؤية أبيه لأن المال تأخر، ولا تؤخر إعادته لتقلق أمه. فالموعد حق للولد قبل أن يكون لكما. وإذا كان عند الآخر خطر حقيقي فلا تحل الأمر وحدك: كلم حماية الأطفال أو المحكمة في اليوم نفسه.",
        content_nl:
          "Een moeder mag niet gekwetst worden via haar kind, en een vader ook niet (al-Baqarah: 233). Houd een kind dus niet thuis omdat het geld te laat kwam, en breng het niet expres te laat terug. Die dagen zijn eerst van het kind, en dan pas van jullie. Is het bij de ander echt in gevaar, los dat dan niet alleen op. Bel dezelfde dag de kinderbescherming of een advocaat.",
        content_en:
          "A mother may not be hurt through her child, nor a father through his (al-Baqarah: 233). So don't keep a child at home because the money was late, and don't bring them back late on purpose. Those days belong to the child first, and only then to you. If they are in real danger with the other, don't solve that alone. Ring child protection or a lawyer on the same day.",
      },
    ],
    title_nl: "Een kind is geen wapen",
    title_en: "A child is no weapon",
  },
  {
    title: "خمس دقائق عند الباب.",
    sections: [
      {
        content:
          "أصعب لحظة على الطفل أن يمشي من سيارة إلى سيارة والكبار صامتون. سلّما بصوت يسمعه، وقولا خبرًا واحدًا عنه: نام متأخرًا، أو نجح في الرياضيات. واتركا الخلاف لرسالة في المساء. وإن كان اللقاء يخيفك فليكن التسليم في المدرسة أو عند قريب.",
        content_nl:
          "Het moeilijkste moment voor een kind is de stap van de ene auto naar de andere, terwijl de grote mensen zwijgen. Groet elkaar zo dat het kind het hoort, en vertel één ding over hem: hij sliep laat, hij had een goed cijfer. Laat ruzie voor een bericht in de avond. Ben je bang voor de ander, draag de kinderen dan over op school of bij familie.",
        content_en:
          "The hardest moment for a child is the step from one car to the other while the grown-ups say nothing. Greet each other so that the child hears it, and tell one thing about him: he slept late, he got a good mark. Leave quarrels for a message in the evening. If you are afraid of the other, hand the children over at school or at a relative's.",
      },
    ],
    title_nl: "Vijf minuten bij de deur",
    title_en: "Five minutes at the door",
  },
  {
    title: "«أنت مثل أبيك».",
    sections: [
      {
        content:
          "الولد نصفه من أبيه ونصفه من أمه. فإذا ذممت أحدهما أمامه سمع أن نصفه سيئ. قل: «أبوك يحب البحر مثلك»، واترك الباقي لصديق كبير. وإن سألك لماذا افترقتما فقل: «لم نعرف كيف نعيش معًا بسلام». وإن كان قد رأى ضربًا فلا تكذب عليه: قل إن الضرب خطأ، وليس ذنبه.",
        content_nl:
          "Een kind is half zijn vader en half zijn moeder. Praat je kwaad over een van de twee, dan hoort het dat de helft van hemzelf niet deugt. Zeg: “Je vader houdt ook zo van de zee,” en bewaar de rest voor een volwassen vriend. Vraagt het waarom jullie uit elkaar zijn, zeg dan: “We konden niet in vrede samenleven.” Heeft het slaan gezien, lieg daar dan niet over. Zeg dat slaan fout is, en dat het niet zijn schuld was.",
        content_en:
          "A child is half their father and half their mother. If you speak ill of one of the two, the child hears that half of who they are is no good. Say: “Your father loves the sea too,” and keep the rest for a grown-up friend. If they ask why you parted, say: “We couldn't live together in peace.” If they have seen hitting, don't lie about that. Say that hitting is wrong, and that it wasn't the child's fault.",
      },
    ],
    title_nl: "“Je lijkt je vader wel”",
    title_en: "“You're just like your father”",
  },
  {
    title: "بيتان وموعد نوم واحد.",
    sections: [
      {
        content:
          "يرتاح الطفل إذا بقيت ثلاثة أشياء كما هي في البيتين: موعد النوم، والصلاة، ووقت الشاشة. اكتبوها على ورقة وعلقوها في المطبخين. أما لون الأطباق وطريقة الطبخ فليختلفا كما شاءا. وليكن له في كل بيت فرشاة أسنان وسرير وسجادة، فلا يعيش من حقيبة.",
        content_nl:
          "Een kind komt tot rust als drie dingen in beide huizen hetzelfde zijn: de bedtijd, het gebed en de schermtijd. Schrijf ze op en hang ze in beide keukens. Wat er op tafel komt, mag verschillen. Geef het in elk huis een eigen tandenborstel, een bed en een gebedskleedje, dan leeft het niet uit een tas.",
        content_en:
          "A child settles when three things are the same in both homes: bedtime, prayer and screen time. Write them down and hang them in both kitchens. What is on the table may differ. Give the child a toothbrush, a bed and a prayer rug in each home, so that they don't live out of a bag.",
      },
    ],
    title_nl: "Twee huizen, één bedtijd",
    title_en: "Two homes, one bedtime",
  },
  {
    title: "٤) احفظ نسخة من كل ورقة مهمة عند قريبٍ أمين، ولا تتركها كلها في البيت.",
    sections: [
      {
        content:
          "اجعلا لكل ولد ملفًا في كل بيت: صورة جواز السفر، وبطاقة التأمين، والتطعيمات، والأدوية والحساسية، وأرقام المدرسة والطبيب. وأضيفا ورقة تقول من يوقع على السفر والعلاج. فالحمى في منتصف الليل ليست وقت البحث عن رقم عند شخص لا تكلمه.",
        content_nl:
          "Maak voor elk kind een map, en leg er een in beide huizen: een kopie van het paspoort, de verzekeringspas, de inentingen, medicijnen en allergieën, en de nummers van school en huisarts. Schrijf er ook in wie tekent voor een reis of een behandeling. Bij koorts om drie uur 's nachts wil je niet hoeven zoeken.",
        content_en:
          "Make a folder for each child, and keep one in both homes: a copy of the passport, the insurance card, the vaccinations, medicines and allergies, and the numbers of school and doctor. Also write down who signs for a journey or a treatment. With a fever at three in the morning you don't want to have to search.",
      },
    ],
    title_nl: "Huiswerk: de map van het kind",
    title_en: "Homework: the child's folder",
  },
];

/**
 * Four chapters, and unlike the four arrays before it this one doesn't end with a homework
 * chapter, so nothing should assume that the last entry of a part is an exercise. The secrecy rule
 * in the first chapter carries its own exception for telling a doctor, the police or a judge, and
 * the two belong together. The last chapter lets a woman return to her husband with a new contract
 * after a first or second divorce; this has to agree with the waiting part, where the third
 * divorce closes that road until she has been married to another man.
 */
const AFTERWARDS: BookChapter[] = [
  {
    title: "أسرار لا تخرج من الباب.",
    sections: [
      {
        content:
          "قال النبي صلى الله عليه وسلم: «إِنَّ مِنْ أَشَرِّ النَّاسِ عِنْدَ اللَّهِ مَنْزِلَةً يَوْمَ الْقِيَامَةِ الرَّجُلَ يُفْضِي إِلَى امْرَأَتِهِ وَتُفْضِي إِلَيْهِ ثُمَّ يَنْشُرُ سِرَّهَا» (رواه مسلم). والطلاق لا يبيح هذا السر. فاحذف الصور الخاصة، ولا تحكِ ما كان بينكما. أما الشكوى من الأذى إلى طبيب أو شرطة أو قاضٍ فليست إفشاء سر.",
        content_nl:
          "De Profeet ﷺ zei: «إِنَّ مِنْ أَشَرِّ النَّاسِ عِنْدَ اللَّهِ مَنْزِلَةً يَوْمَ الْقِيَامَةِ الرَّجُلَ يُفْضِي إِلَى امْرَأَتِهِ وَتُفْضِي إِلَيْهِ ثُمَّ يَنْشُرُ سِرَّهَا», interpretatie van de betekenis: «Tot wie er op de Dag der Opstanding bij Allaah het slechtst voor staat, hoort de man die intiem is met zijn vrouw en zij met hem, en die daarna haar geheim rondvertelt.» (Moeslim) Ook na een scheiding blijft het een geheim. Wis de foto's die alleen voor jullie waren. Vertel je een arts, de politie of een rechter wat je is aangedaan, dan verklap je niets.",
        content_en:
          "The Prophet ﷺ said: «إِنَّ مِنْ أَشَرِّ النَّاسِ عِنْدَ اللَّهِ مَنْزِلَةً يَوْمَ الْقِيَامَةِ الرَّجُلَ يُفْضِي إِلَى امْرَأَتِهِ وَتُفْضِي إِلَيْهِ ثُمَّ يَنْشُرُ سِرَّهَا», interpretation of the meaning: «Among those in the worst place with Allaah on the Day of Resurrection is the man who is intimate with his wife and she with him, and who then spreads her secret.» (Moeslim) After a divorce it is still a secret. Delete the photos that were for the two of you alone. If you tell a doctor, the police or a judge what was done to you, you betray nothing.",
      },
    ],
    title_nl: "Wat van jullie samen was",
    title_en: "What belonged to the two of you",
  },
  {
    title: "ما يبقى من الود.",
    sections: [
      {
        content:
          "قال الله تعالى في آيات الطلاق: ﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [سورة البقرة: ٢٣٧]. عشتما معًا سنوات، ولم تكن كلها سيئة. فإذا مرض أبوها فاسأل عنه، وإذا وجدتِ مفتاحه فأعيديه بلا تعليق. خطوة صغيرة كهذه تجعل العيد القادم أسهل على الأولاد.",
        content_nl:
          "Midden in de regels over scheiden staat: vergeet niet hoe goed jullie voor elkaar waren (al-Baqarah: 237). Jullie leefden jaren samen, en niet elke dag was slecht. Is haar vader ziek, vraag dan hoe het gaat. Vind je zijn sleutels, geef ze dan terug zonder opmerking. Zo wordt het volgende feest voor de kinderen makkelijker.",
        content_en:
          "Amid the rules about divorce it says: don't forget the kindness between you (al-Baqarah: 237). You lived together for years, and not every day was bad. If her father is ill, ask how he is. If you find his keys, give them back without a remark. That makes the next feast easier for the children.",
      },
    ],
    title_nl: "Wat er goed was",
    title_en: "What was good",
  },
  {
    title: "أول ليلة وحدك.",
    sections: [
      {
        content:
          "قد تبكي وأنت الذي طلبت الفراق، وهذا ليس دليلًا على أنك أخطأت. اطلب من صديق أن يتصل بك كل مساء في الشهر الأول، وكُل شيئًا ساخنًا، وصلّ في وقتك. وإن لم تنم أسابيع أو تمنيت الموت فاتصل بطبيب اليوم. قال الله تعالى: ﴿وَإِن يَتَفَرَّقَا يُغۡنِ ٱللَّهُ كُلࣰّا مِّن سَعَتِهِۦ﴾ [سورة النساء: ١٣٠].",
        content_nl:
          "Misschien huil je, ook als jij wilde scheiden. Dat bewijst niet dat je fout zat. Vraag een vriend of vriendin om je de eerste maand elke avond te bellen, eet iets warms, en bid op tijd. Slaap je weken niet, of wil je niet meer leven, bel dan vandaag een arts. Gaan man en vrouw uit elkaar, dan zorgt Allaah uit Zijn overvloed voor allebei (an-Nisaa': 130).",
        content_en:
          "Perhaps you cry, also when you were the one who wanted to part. That doesn't prove that you were wrong. Ask a friend to ring you every evening for the first month, eat something warm, and pray on time. If you don't sleep for weeks, or no longer want to live, ring a doctor today. If husband and wife part, Allaah provides for both from His abundance (an-Nisaa': 130).",
      },
    ],
    title_nl: "De eerste nacht alleen",
    title_en: "The first night alone",
  },
  {
    title: "بعد العدة بابان مفتوحان.",
    sections: [
      {
        content:
          "طلق رجل أخت معقل بن يسار، ثم عاد يخطبها بعد العدة وهي تريده، فغضب معقل ومنعها، فنزل قول الله تعالى: ﴿فَلَا تَعۡضُلُوهُنَّ أَن يَنكِحۡنَ أَزۡوَٰجَهُنَّ﴾ [سورة البقرة: ٢٣٢]، فزوّجها إياه (رواه البخاري). فمن انتهت عدتها بعد طلقة أو طلقتين فلها أن ترجع إلى زوجها بعقد جديد، أو تتزوج غيره، أو تبقى وحدها. ولا يختار لها الناس.",
        content_nl:
          "De zus van Ma3qil ibn Yasaar was gescheiden, en na haar wachttijd wilden zij en haar man opnieuw trouwen. Ma3qil was boos en hield het tegen. Toen kwam het vers dat je een vrouw dat niet mag beletten (al-Baqarah: 232), en toen stemde hij toe (al-Boechaarie). Na een eerste of tweede scheiding kan een vrouw dus met een nieuw contract terug naar haar man, met een ander trouwen, of alleen blijven. Anderen kiezen dat niet voor haar.",
        content_en:
          "The sister of Ma3qil ibn Yasaar was divorced, and after her waiting period she and her husband wanted to marry again. Ma3qil was angry and stopped it. Then came the verse that one may not prevent a woman from that (al-Baqarah: 232), and then he agreed (al-Boechaarie). So after a first or second divorce a woman can return to her husband with a new contract, marry another, or stay alone. Others don't choose that for her.",
      },
    ],
    title_nl: "Opnieuw beginnen",
    title_en: "Beginning again",
  },
];

/**
 * The opening chapter goes in as it is, because a plain object can't be spread into an array; the
 * five arrays are spread so that chapters stays one flat list. That gives 1 + 11 + 10 + 4 + 8 + 4
 * = 38 chapters: index 0 is the opening, 1 to 11 the words, 12 to 21 the waiting, 22 to 25 the
 * money, 26 to 33 the children and 34 to 37 the time afterwards. The opening text announces words,
 * waiting period, money and children in this order, so moving a spread makes that sentence untrue.
 * Inserting a chapter shifts the index of those behind it. The two counts are literals, 43183 and
 * 43214, and don't follow edits to the text.
 */
const book: BookText = {
  chapters: [FIRST_QUESTIONS, ...WORDS, ...WAITING, ...MONEY, ...CHILDREN, ...AFTERWARDS],
  words_nl: 43_183,
  words_en: 43_214,
};

/**
 * As a default export the book carries no fixed name, so an importer picks its own. The module
 * body runs once and importers share this one object, and spreading copied only references to the
 * chapters. Code that wants to sort, filter or alter chapters should therefore work on a copy, or
 * the change shows up for other users of the book as well.
 */
export default book;
