/*
 * Holds the whole text of one book about correcting a child's faults in five mild steps, as a
 * single object literal in Arabic, Dutch and English. The data nests two levels deep: chapters
 * hold sections, and at both levels the unsuffixed keys carry the Arabic while _nl and _en carry
 * the translations. The only work done at load time is joining some translated paragraphs, kept as
 * arrays, into newline-separated strings, so a reader of the object meets plain strings
 * throughout. The type import is erased on compilation and only serves to check the literal's
 * shape.
 */
import type { BookText } from "./types";

/**
 * Array order is reading order, and the introduction describes it: one chapter each for the first
 * three steps, then a chapter plus four divisions for each of the last two, so moving a chapter
 * makes that text untrue. Backtick strings keep every line break and space, so indenting their
 * continuation lines would change the content. Arabic paragraphs are split by a blank line,
 * translations by one newline: the preface's three paragraphs give five pieces in Arabic when
 * split on a newline, but three in Dutch. In the second section an asterisk opens in one array
 * element and closes in the next, so the pair meets only after the join.
 */
const book: BookText = {
  chapters: [
    {
      title: "الطرق والوسائل التربوية",
      sections: [
        {
          title: "",
          content: "بِسْمِ اللهِ الرَّحْمنِ الرَّحِيمِ",
          title_nl: "Methoden en middelen van opvoeding: vijf rustige stappen als je kind iets verkeerd doet",
          title_en: "Methods and Means of Tarbiyah: Five Calm Steps for Correcting a Child's Faults",
          content_nl: "De redacteur",
          content_en: "The compiler",
        },
        {
          title: "الطُّرُقُ وَالوَسَائِلُ التَّرْبَوِيَّةُ: خَمْسُ خُطُوَاتٍ هَادِئَةٍ عِنْدَ الخَطَأ",
          content: `التعليم، ثم التذكير، ثم الحوار، ثم الإصلاح، ثم سحب ما أُسيء استعماله

كتاب للآباء والأمهات والمعلمين، يبدأ بأخف ما ينفع ولا يتجاوزه إلا لحاجة

إعداد`,
          title_nl: "Methoden en middelen van opvoeding: vijf rustige stappen als je kind iets verkeerd doet",
          title_en: "Methods and Means of Tarbiyah: Five Calm Steps for Correcting a Child's Faults",
          content_nl: [
            "*Van het lichtste dat helpt",
            "tot het zwaarste dat nog mild is*",
            "Een boek voor vaders, moeders en leraren",
            "De eerste stap is leren: je kind weet nog niet hoe het hoort, en jij legt het uit en doet het voor.",
            "De tweede stap is herinneren: het weet het wel, maar het denkt er niet aan.",
            "De derde stap is praten: het denkt eraan en wil toch iets anders, en jullie zoeken samen uit waarom.",
            "De vierde stap is herstellen: er is iets of iemand beschadigd, en je kind helpt het weer goed te maken.",
            "De vijfde stap is iets wegnemen: een voorrecht dat steeds misbruikt wordt, gaat voor korte tijd weg.",
            "Verder gaat dit boek niet, en verder hoeft ook een ouder niet te gaan.",
            "Methoden en middelen van opvoeding: vijf rustige stappen als je kind iets verkeerd doet:",
            "In de naam van Allaah, de Erbarmer, de Barmhartige.",
            "Lof aan Allaah. Wij vragen Hem om hulp en vergeving, en zoeken bij Hem bescherming tegen het kwaad in onszelf en tegen onze slechte daden. Wie Hij leidt, kan door niemand op een dwaalspoor worden gebracht, en wie Hij laat dwalen, heeft niemand die hem leidt.",
            "Ik getuig dat niemand aanbeden mag worden dan Allaah, en ik getuig dat Mohammed Zijn dienaar en Zijn boodschapper is.",
            "﴿Jullie die geloven, vrees Allaah zoals Hij gevreesd hoort te worden, en sterf alleen als moslim﴾ [Aal 3Imraan 3:102].",
            "﴿Mensen, vrees jullie Heer, Die jullie uit één ziel schiep, daaruit haar wederhelft schiep, en uit hen beiden vele mannen en vrouwen liet voortkomen. Vrees Allaah, in Wiens naam jullie elkaar om iets vragen, en waak over de familiebanden. Allaah ziet altijd op jullie toe﴾ [an-Nisaa’ 4:1].",
            "﴿Jullie die geloven, vrees Allaah en spreek recht en waar. Dan brengt Hij jullie daden in orde en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt﴾ [al-Ahzaab 33:70-71] Amma ba3d (en dan nu het boek):",
            "Er zijn geen betere woorden dan het Boek van Allaah, en er is geen betere leiding dan die van Mohammed ﷺ. Wie leert hoe hij met mensen omging als zij iets verkeerd deden, heeft voor de opvoeding al veel in huis.",
          ].join("\n"),
          content_en: [
            "*From the lightest thing that helps",
            "to the weightiest that is still mild*",
            "A book for fathers, mothers and teachers",
            "The first step is teaching: your child doesn't know yet how it should be done, and you explain it and show it.",
            "The second step is reminding: your child does know, but isn't thinking of it.",
            "The third step is talking: your child thinks of it and still wants something else, and together you find out why.",
            "The fourth step is repairing: something or somebody was harmed, and your child helps to put it right.",
            "The fifth step is taking something away: a privilege that is misused again and again goes for a short time.",
            "This book goes no further, and neither does a parent need to.",
            "Methods and Means of Tarbiyah: Five Calm Steps for Correcting a Child's Faults:",
            "In the name of Allaah, the Merciful, the Compassionate.",
            "Praise be to Allaah. We ask Him for help and forgiveness, and seek His protection from the evil within ourselves and from our bad deeds. Whoever He guides can be led astray by nobody, and whoever He lets go astray has nobody to guide them.",
            "I bear witness that nobody may be worshipped but Allaah, and I bear witness that Muhammad is His servant and His messenger.",
            "﴿You who believe, fear Allaah as He ought to be feared, and die only as Muslims﴾ [Aal 3Imraan 3:102].",
            "﴿People, fear your Lord, Who created you from a single soul, created its mate from it, and from the two of them spread many men and women. Fear Allaah, in Whose name you ask things of each other, and look after the ties of family. Allaah is always watching over you﴾ [an-Nisaa’ 4:1].",
            "﴿You who believe, fear Allaah and say what is right and true. Then He puts your deeds in order and forgives you your sins. Whoever obeys Allaah and His messenger has achieved something tremendous﴾ [al-Ahzaab 33:70-71] Amma ba3d (and now to the book):",
            "There are no better words than the Book of Allaah, and no better guidance than that of Muhammad ﷺ. Whoever learns how he dealt with people when they did something wrong already has much of what upbringing takes.",
          ].join("\n"),
        },
        {
          title: "بسم الله الرحمن الرحيم",
          content: `الْحَمْدُ لِلَّهِ نَسْتَعِينُهُ وَنَسْتَغْفِرُهُ وَنَعُوذُ بِاللَّهِ مِنْ شُرُورِ أَنْفُسِنَا وَسَيِّئَاتِ أَعْمَالِنَا مَنْ يَهْدِهِ اللَّهُ فَلاَ مُضِلَّ لَهُ وَمَنْ يُضْلِلْ فَلاَ هَادِيَ لَهُ، وَأَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَأَشْهَدُ أَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ.

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ .

﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ أما بعد:`,
          title_nl: "Waar dit boek op rust",
          title_en: "What this book rests on",
          content_nl: [
            "Een kind is ons toevertrouwd, en het komt niet af ter wereld. Het leert lopen door te vallen, en het leert delen, eerlijk zijn en op tijd komen op dezelfde manier. Dit boek ziet een fout daarom niet als een aanval op de ouder, maar als het moment waarop je kind laat zien wat het nog niet kan. Wie zo kijkt, wordt vanzelf rustiger. De vraag is dan niet meer hoe zwaar de straf moet zijn. De vraag is wat dit kind nu mist, en wat het van jou nodig heeft om het de volgende keer beter te doen.",
            "Op die vraag zijn vijf antwoorden, en elk daarvan is een stap. Wie het niet weet, heeft uitleg nodig, en aan een verwijt heeft hij niets. Wie het vergeet, heeft een herinnering nodig, want uitleg had hij al. Wie iets anders wil, heeft een gesprek nodig, want herinneren maakt hem alleen maar boos. Wie schade aanricht, heeft de kans nodig om het goed te maken, want van praten wordt kapot speelgoed niet heel. En wie iets steeds weer misbruikt, kan het een tijdje missen, zodat hij opnieuw kan beginnen.",
            "De stappen staan in een vaste volgorde, en die volgorde beschermt je kind. De meeste fouten zijn met de eerste twee voorbij. Wie bij de vijfde begint, straft een kind dat het misschien gewoon niet wist. En wie na de vijfde nog iets zwaarders zoekt, zoekt te ver. Slaan, bang maken, uitlachen en dagenlang negeren staan in dit boek niet, ook niet als laatste redmiddel. Zij leren een kind vooral om zijn fouten beter te verstoppen.",
            "Het doel is niet een kind dat stil is zolang jij kijkt. Het doel is een kind dat het goede doet als niemand kijkt, omdat het weet dat Allaah het ziet en omdat het van het goede is gaan houden. Dat duurt jaren. Je hoeft het dus vandaag niet af te krijgen, en morgen ook niet. Eén stap die je rustig zet, is genoeg voor één dag.",
          ].join("\n"),
          content_en: [
            "A child is entrusted to us, and doesn't come into the world finished. Children learn to walk by falling, and they learn to share, to be honest and to be on time in the same way. So this book doesn't see a fault as an attack on the parent, but as the moment at which your child shows what they can't do yet. Whoever looks at it like that grows calmer. The question is no longer how heavy the punishment must be. The question is what this child lacks now, and what they need from you to do better next time.",
            "There are five answers to that question, and each of them is a step. Whoever doesn't know needs an explanation, and has no use for a reproach. Whoever forgets needs a reminder, for the explanation was there already. Whoever wants something else needs a talk, for reminding only makes them angry. Whoever does damage needs the chance to put it right, for talking doesn't mend a broken toy. And whoever misuses something again and again can do without it for a while, so as to start afresh.",
            "The steps stand in a fixed order, and that order protects your child. Most faults are over after the first two. Whoever begins with the fifth punishes a child that perhaps simply didn't know. And whoever looks for something heavier after the fifth looks too far. Hitting, frightening, laughing at a child and ignoring them for days aren't in this book, not even as a last resort. Above all they teach a child to hide their faults better.",
            "The aim isn't a child who is quiet as long as you are watching. The aim is a child who does good when nobody is watching, because they know that Allaah sees them and because they have come to love what is good. That takes years. So you needn't finish it today, nor tomorrow. One step that you take calmly is enough for one day.",
          ].join("\n"),
        },
        {
          title: "",
          content: "",
          title_nl: "Eerst: hoe het boek in elkaar zit",
          title_en: "First: how the book is built up",
          content_nl: [
            "Het boek heeft vijf delen, één voor elke stap. De eerste drie zijn kort, want leren, herinneren en praten doe je elke dag, en meestal gaat het goed. Elk daarvan heeft één hoofdstuk. Lees ze niet te snel: wie deze drie goed doet, heeft de andere twee maar zelden nodig.",
            "De vierde stap, herstellen, krijgt meer ruimte. Na een hoofdstuk dat het idee uitlegt, volgen vier afdelingen: waar herstellen op rust, hoe je het doet, een gezin dat het toepast, en de grens met de volgende stap. Zo kun je eerst begrijpen, dan kijken, en dan zelf beginnen.",
            "De vijfde stap, iets wegnemen, heeft dezelfde opbouw, met een eigen inleiding en vier afdelingen. De laatste daarvan gaat over wat je erna doet. Dat is geen bijzaak. Een kind onthoudt van een moeilijke dag vooral hoe die afliep, en een voorrecht dat met een glimlach terugkomt, leert meer dan de dagen zonder.",
            "In bijna elk hoofdstuk vind je drie dingen: een vers of een hadith, wat dat voor een gewone dag betekent, en één ding om te doen. Sla het laatste niet over. Wie tien hoofdstukken leest en niets probeert, weet veel over opvoeden en heeft thuis dezelfde ruzies.",
            "Bij een vers staat de soera met het nummer. Bij een hadith staat wie hem in zijn verzameling opnam, zoals al-Boechaarie of Moeslim. Een nummer staat er niet bij, want de ene uitgave telt anders dan de andere. Overleveringen die we niet in zo'n verzameling terugvonden, hebben we weggelaten, ook als ze bekend zijn. Waar we uit eigen ervaring spreken, merk je dat aan de woorden: dan staat er geen bron, en mag je het gerust anders doen.",
          ].join("\n"),
          content_en: [
            "The book has five parts, one for each step. The first three are short, for you teach, remind and talk every day, and mostly it goes well. Each of them has one chapter. Don't read them too quickly: whoever does these three well seldom needs the other two.",
            "The fourth step, repairing, gets more room. After a chapter that explains the idea follow four divisions: what repairing rests on, how you do it, a family that puts it into practice, and the boundary with the next step. So you can first understand, then watch, and then begin yourself.",
            "The fifth step, taking something away, is built in the same way, with an introduction of its own and four divisions. The last of these is about what you do afterwards. That is no side issue. What a child remembers of a hard day is above all how it ended, and a privilege that comes back with a smile teaches more than the days without it.",
            "In almost every chapter you find three things: a verse or a hadith, what it means for an ordinary day, and one thing to do. Don't skip the last. Whoever reads ten chapters and tries nothing knows a lot about upbringing and has the same quarrels at home.",
            "With a verse stands the surah with its number. With a hadith stands who took it up in his collection, such as al-Boechaarie or Moeslim. There is no number with it, for one edition counts differently from another. Reports that we didn't find in such a collection we have left out, even when they are well known. Where we speak from experience, you can tell by the words: then there is no source, and you are free to do it differently.",
          ].join("\n"),
        },
        {
          title: "",
          content: "",
          title_nl: "Ten tweede: hoe je het boek als geheel gebruikt",
          title_en: "Second: how to use the book as a whole",
          content_nl: [
            "Lees eerst alles een keer door, van voor naar achter, zonder iets te veranderen. Dat kost je een avond of twee, en het voorkomt dat je met de zwaarste stap begint omdat het boek daar toevallig openviel.",
            "Kies daarna één ding dat bij jullie steeds terugkomt: schoenen in de gang, ruzie om de tablet, een grote mond bij het eten. Eén ding, en voor één kind. Vraag je af wat je kind daarin mist, en begin bij de stap die daarbij hoort.",
            "Blijf twee weken bij die stap. Schrijf elke avond in een paar woorden op hoe het ging, en wat jij zelf deed. Gaat het beter, dan ben je klaar en leg je het boek weg. Gaat het niet beter, lees dan eerst je eigen stap nog eens. Vaak ontbrak er iets kleins, zoals een rustig moment of een duidelijke afspraak. Ga pas daarna naar de volgende.",
            "Lees het liefst samen met de andere ouder, of met wie er verder voor je kind zorgt. Een kind dat bij de een moet herstellen en bij de ander wordt uitgescholden, leert alleen bij wie het moet zijn.",
          ].join("\n"),
          content_en: [
            "First read everything through once, from front to back, without changing anything. That takes an evening or two, and it keeps you from beginning with the heaviest step because the book happened to fall open there.",
            "Then choose one thing that keeps coming back in your home: shoes in the hall, quarrels about the tablet, back talk at dinner. One thing, and for one child. Ask yourself what your child lacks in it, and begin with the step that belongs to that.",
            "Stay with that step for two weeks. Every evening write down in a few words how it went, and what you did yourself. If things get better, you are done and can put the book away. If they don't, first read your own step again. Often something small was missing, such as a quiet moment or a clear agreement. Only then go on to the next.",
            "If you can, read together with the other parent, or with whoever else looks after your child. A child who has to put things right with one and gets scolded by the other only learns whom to go to.",
          ].join("\n"),
        },
        {
          title: "",
          content: "",
          title_nl: "Ten derde: wat het boek voor jou kan doen, wie je ook bent",
          title_en: "Third: what the book can do for you, whoever you happen to be",
          content_nl:
            "Niet iedereen leest dit boek om dezelfde reden. Hieronder staat voor drie soorten lezers waar zij het beste kunnen beginnen: ouders met kinderen in huis, leraren, en wie nog geen kinderen heeft.",
          content_en:
            "Not everybody reads this book for the same reason. Below it says for three kinds of readers where they had best begin: parents with children at home, teachers, and those who have no children yet.",
        },
        {
          title: "",
          content: "",
          title_nl: "Ouders met kinderen in huis",
          title_en: "Parents with children at home",
          content_nl: [
            "Begin bij wat je vandaag al doet. Tel een dag lang hoe vaak je iets verbiedt en hoe vaak je iets voordoet. Je hoeft het aan niemand te vertellen. De meeste ouders schrikken een beetje van die twee getallen, en weten dan meteen waar ze willen beginnen.",
            "Ging het gisteren mis, begin dan niet met een nieuwe regel, maar met een sorry. Een kind dat zijn ouder een fout ziet herstellen, heeft de vierde stap al eens gezien.",
          ].join("\n"),
          content_en: [
            "Begin with what you already do today. For one day, count how often you forbid something and how often you show how it's done. You needn't tell anybody. Most parents are a little startled by those two numbers, and know at once where they want to begin.",
            "If things went wrong yesterday, don't begin with a new rule but with saying sorry. A child who sees their parent put a fault right has already seen the fourth step once.",
          ].join("\n"),
        },
        {
          title: "",
          content: "",
          title_nl: "Leraren op school en in de moskee",
          title_en: "Teachers at school or in the mosque",
          content_nl: [
            "Jij hebt twintig kinderen tegelijk, en minder tijd per kind. De eerste drie stappen doe je daarom vooral met de hele groep: spreek af, doe voor, en herinner met een gebaar in plaats van een naam.",
            "Herstellen kan goed in de klas. Iets wegnemen laat je liever aan de ouders over, of je overlegt het eerst met hen. En wat een kind fout deed, bespreek je met hem alleen, en nooit waar de anderen bij staan.",
          ].join("\n"),
          content_en: [
            "You have twenty children at once, and less time for each. So you take the first three steps mostly with the whole group: agree on something, show it, and remind with a gesture in place of a name.",
            "Repairing works well in class. Taking something away you had better leave to the parents, or talk over with them first. And what a child did wrong you discuss with that child alone, and never in front of the others.",
          ].join("\n"),
        },
        {
          title: "",
          content: "",
          title_nl: "Wie nog geen kinderen heeft",
          title_en: "Those who have no children yet",
          content_nl: [
            "Nu heb je de rust die je later mist. Oefen de eerste drie stappen op de mensen om je heen: je huisgenoot, je collega, je neefje. Wie een volwassene vriendelijk aan iets kan herinneren, kan het ook bij een kleuter.",
            "Praat er ook over met degene met wie je trouwt of getrouwd bent. Hoe ging het bij jullie thuis als je iets fout deed? Wat wil je meenemen, en wat laat je daar?",
          ].join("\n"),
          content_en: [
            "Now you have the quiet that you will lack later. Practise the first three steps on the people around you: your housemate, your colleague, your nephew. Whoever can kindly remind a grown-up of something can do it with a toddler too.",
            "Talk about it with the person you will marry or have married, too. How did it go in your homes when you did something wrong? What do you want to take along, and what do you leave there?",
          ].join("\n"),
        },
        {
          title: "عهد قبل الخطوة الأولى",
          content: `قالت عائشة رضي الله عنها: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا إِلاَّ أَنْ يُجَاهِدَ فِي سَبِيلِ اللَّهِ» (رواه مسلم).

فليكن هذا عهد البيت قبل أن نبدأ: لا نضرب، ولا نخوّف، ولا نسخر، ولا نهجر الولد. ومن غلبه الغضب يومًا اعتذر، ثم رجع إلى العهد.`,
          title_nl: "Een belofte vóór de eerste stap",
          title_en: "A promise before the first step",
          content_nl: `3Aa'ishah vertelde dat de Profeet ﷺ nooit iets of iemand met zijn hand sloeg, geen vrouw en geen bediende, behalve in de strijd op de weg van Allaah (Moeslim).
Laat dit daarom de belofte van jullie huis zijn, voordat je begint: wij slaan niet, wij maken niet bang, wij lachen niemand uit, en wij negeren ons kind niet. Wie op een dag toch te boos wordt, zegt sorry, en keert terug naar de belofte.`,
          content_en: `3Aa'ishah told that the Prophet ﷺ never hit anything or anybody with his hand, no woman and no servant, except when fighting in the way of Allaah (Moeslim).
So let this be the promise of your home before you begin: we don't hit, we don't frighten, we don't laugh at anybody, and we don't shut our child out. Whoever grows too angry one day after all says sorry, and returns to the promise.`,
        },
      ],
      title_nl: "Methoden en middelen van opvoeding",
      title_en: "Methods and Means of Tarbiyah",
    },
    {
      title: "مقدمة الكتاب",
      sections: [
        {
          title: "",
          content: `طلب رجل من النبي صلى الله عليه وسلم وصية، فقال: «لاَ تَغْضَبْ». فردد مرارًا، قال: «لاَ تَغْضَبْ» (رواه البخاري).

وكل خطوة في هذا الكتاب تحتاج إلى هذه الوصية. فالغضبان يقفز إلى الخطوة الخامسة قبل أن يعرف ما حدث.

فإذا انكسر الكوب فاشرب أنت ماءً أولًا. إن لم يكن أحد في خطر فالأمر ينتظر دقيقتين.`,
          content_nl: `Een man vroeg de Profeet ﷺ om raad. Hij zei: “Word niet boos.” De man vroeg het nog een paar keer, en steeds was het antwoord: “Word niet boos.” (al-Boechaarie)
Elke stap in dit boek heeft die raad nodig. Wie boos is, springt naar de vijfde stap voordat hij weet wat er gebeurd is.
Valt er een glas kapot, drink dan zelf eerst een slok water. Is er niemand in gevaar, dan kan het twee minuten wachten.`,
          content_en: `A man asked the Prophet ﷺ for advice. He said: “Don't get angry.” The man asked a few times more, and each time the answer was: “Don't get angry.” (al-Boechaarie)
Every step in this book needs that advice. Whoever is angry leaps to the fifth step before knowing what happened.
When a glass breaks, first take a sip of water yourself. If nobody is in danger, it can wait for two minutes.`,
        },
      ],
      title_nl: "Voorwoord: eerst jij",
      title_en: "Preface: you first",
    },
    {
      title: "مقدمات تأسيسية للخطوة الأولى: التعليم",
      sections: [
        {
          title: "",
          content: `أخذ الحسن بن علي رضي الله عنهما وهو صغير تمرة من تمر الصدقة فجعلها في فيه، فقال له النبي صلى الله عليه وسلم: «كِخٍ كِخٍ» ليطرحها، ثم قال: «أَمَا شَعَرْتَ أَنَّا لاَ نَأْكُلُ الصَّدَقَةَ» (رواه البخاري).

كلمة قصيرة يفهمها الطفل، ثم السبب. فلا تقل «لا» وتسكت، بل قل «لا، لأن...»، ثم أره ما يفعله.

ومن علّمته مرة فلم يتعلم بعد. أره، ثم افعلها معه، ثم دعه يفعلها وأنت قريب.`,
          content_nl: `Al-Hasan, de kleinzoon van de Profeet ﷺ, stopte als kleine jongen een dadel in zijn mond die voor de armen bestemd was. De Profeet ﷺ zei: “Kich, kich!”, zodat hij hem uitspuugde. En daarna: “Wist je niet dat wij niet van de liefdadigheid eten?” (al-Boechaarie)
Eerst een kort woord dat een kleuter begrijpt, en dan de reden. Zeg dus niet alleen “nee”, maar “nee, want...”, en laat zien wat wél kan.
Iets één keer uitleggen is nog geen leren. Doe het voor, doe het samen, en laat het je kind dan zelf doen terwijl jij in de buurt blijft.`,
          content_en: `Al-Hasan, the grandson of the Prophet ﷺ, as a little boy put a date into his mouth that was meant for the poor. The Prophet ﷺ said: “Kikh, kikh!”, so that he would spit it out. And then: “Didn't you know that we don't eat from charity?” (al-Boechaarie)
First a short word that a toddler understands, and then the reason. So don't just say “no”, but “no, because...”, and show what can be done.
To explain something once isn't yet teaching. Show it, do it together, and then let your child do it alone while you stay near.`,
        },
      ],
      title_nl: "De eerste stap: leren",
      title_en: "The first step: teaching",
    },
    {
      title: "أساليب الخطوة الثانية: التذكير",
      sections: [
        {
          title: "",
          content: `أرسل النبي صلى الله عليه وسلم أنسًا رضي الله عنه في حاجة وهو صغير، فمر بصبيان يلعبون في السوق ووقف. فجاءه النبي صلى الله عليه وسلم من ورائه وهو يضحك، وقال: «يَا أُنَيْسُ أَذَهَبْتَ حَيْثُ أَمَرْتُكَ» (رواه مسلم).

ناداه باسم محبب، وسأله سؤالًا واحدًا، وهو يبتسم. وفهم أنس.

فالتذكير كلمة أو إشارة، لا محاضرة. قل «الحذاء» بدل خمس جمل عن الفوضى. وذكّره قبل الوقت بقليل، لا بعد أن يفوت.`,
          content_nl: `De Profeet ﷺ stuurde Anas, die nog jong was, om een boodschap. Onderweg bleef Anas staan bij kinderen die op de markt speelden. Toen stond de Profeet ﷺ achter hem, en hij lachte. “Kleine Anas,” zei hij, “ben je gegaan waar ik je heen stuurde?” (Moeslim)
Een lief naampje, één vraag, en een glimlach. Anas begreep het meteen.
Een herinnering is dus één woord of een gebaar. “Schoenen” werkt beter dan vijf zinnen over rommel. En herinner liever iets te vroeg dan te laat.`,
          content_en: `The Prophet ﷺ sent Anas, who was still young, on an errand. On the way Anas stopped by children who were playing in the market. Then the Prophet ﷺ stood behind him, and he was laughing. “Little Anas,” he said, “did you go where I sent you?” (Moeslim)
A pet name, one question, and a smile. Anas understood at once.
So a reminder is one word or a gesture. “Shoes” works better than five sentences about the mess. And remind a little too early rather than too late.`,
        },
      ],
      title_nl: "De tweede stap: herinneren",
      title_en: "The second step: reminding",
    },
    {
      title: "أساليب الخطوة الثالثة: الحوار",
      sections: [
        {
          title: "",
          content: `أراد النبي صلى الله عليه وسلم أن يبيّن أثر الصلوات الخمس، فبدأ بسؤال: «أَرَأَيْتُمْ لَوْ أَنَّ نَهَرًا بِبَابِ أَحَدِكُمْ، يَغْتَسِلُ فِيهِ كُلَّ يَوْمٍ خَمْسًا»، هل يبقى من وسخه شيء؟ فلما أجابوا ذكر لهم المعنى (رواه البخاري).

ومن أجاب بنفسه فهم أكثر ممن سمع. فاسأل ولدك: «ماذا كنت تريد؟ وماذا حدث لأختك؟ وكيف نفعلها غدًا؟»

ثلاثة أسئلة، واسكت بعد كل سؤال حتى يجيب. ولا تسأل «لماذا فعلت هذا؟» وأنت غاضب، فهو يسمعها اتهامًا.`,
          content_nl: `De Profeet ﷺ wilde duidelijk maken wat de vijf gebeden met je doen, en begon met een vraag: als er een rivier langs je deur liep en je waste je daar vijf keer per dag in, zou er dan nog vuil op je zitten? Pas toen ze hadden geantwoord, vertelde hij wat hij bedoelde (al-Boechaarie).
Wie zelf antwoord geeft, begrijpt meer dan wie alleen luistert. Vraag je kind dus: “Wat wilde je eigenlijk? Hoe was dat voor je zus? En hoe doen we het morgen?”
Dat zijn drie vragen, en na elke vraag zwijg je tot er een antwoord komt. Vraag niet “waarom deed je dat?” als je boos bent, want dan klinkt het als een beschuldiging.`,
          content_en: `The Prophet ﷺ wanted to make clear what the five prayers do for you, and began with a question: if a river ran past your door and you washed in it five times a day, would any dirt be left on you? Only when they had answered did he tell what he meant (al-Boechaarie).
Whoever gives the answer understands more than whoever only listens. So ask your child: “What did you really want? How was that for your sister? And how shall we do it tomorrow?”
These are three questions, and after each you are silent until an answer comes. Don't ask “why did you do that?” while you are angry, for then it sounds like an accusation.`,
        },
      ],
      title_nl: "De derde stap: praten",
      title_en: "The third step: talking",
    },
    {
      title: "أساليب الخطوة الرابعة: الإصلاح",
      sections: [
        {
          title: "",
          content: `غارت إحدى أمهات المؤمنين فكُسرت صحفة فيها طعام. فجمع النبي صلى الله عليه وسلم القطع والطعام بيده وهو يقول: «غَارَتْ أُمُّكُمْ»، ثم دفع صحفة صحيحة إلى صاحبة المكسورة (رواه البخاري).

لم يصرخ، ولم يتجاهل ما حدث. سمّى الشعور، وأعاد الحق إلى أهله.

وهذه هي الخطوة الرابعة: من أفسد شيئًا ساعد في إصلاحه. والسؤال فيها ليس «ما عقوبتك؟» بل «ماذا نفعل ليرجع الأمر حسنًا؟»`,
          content_nl: `Een van de vrouwen van de Profeet ﷺ werd jaloers, en er brak een schaal met eten. De Profeet ﷺ raapte zelf de scherven en het eten op en zei: “Jullie moeder werd jaloers.” Daarna gaf hij een hele schaal aan de vrouw van wie de gebroken schaal was (al-Boechaarie).
Hij schreeuwde niet, en hij deed ook niet alsof er niets gebeurd was. Hij noemde het gevoel bij de naam, en zorgde dat de ander terugkreeg wat van haar was.
Dat is de vierde stap: wie iets kapotmaakt, helpt het te herstellen. De vraag is niet “wat krijg je voor straf?”, maar “wat kunnen we doen zodat het weer goed is?”`,
          content_en: `One of the wives of the Prophet ﷺ grew jealous, and a dish with food broke. The Prophet ﷺ gathered up the pieces and the food himself and said: “Your mother was jealous.” Then he gave a whole dish to the woman whose dish had been broken (al-Boechaarie).
He didn't shout, nor did he act as though nothing had happened. He called the feeling by its name, and saw to it that the other got back what was hers.
That is the fourth step: whoever breaks something helps to mend it. The question isn't “what is your punishment?”, but “what can we do to make it good again?”`,
        },
      ],
      title_nl: "De vierde stap: herstellen",
      title_en: "The fourth step: repairing",
    },
    {
      title: "المبحث الأول: أسس الإصلاح",
      sections: [
        {
          title: "",
          content: `قال الله تعالى: ﴿لَا يُكَلِّفُ ٱللَّهُ نَفۡسًا إِلَّا وُسۡعَهَا﴾ [سورة البقرة: ٢٨٦]. فما نطلبه من الولد له ثلاثة شروط:

أن يكون متصلًا بما حدث: من سكب الحليب مسحه، ولا يُحرم من زيارة جده.

وأن يقدر عليه: طفل في الثالثة يمسح معك، وابن العاشرة يمسح وحده.

وأن يتم في يومه ما أمكن، فالصغير ينسى بعد ساعات لماذا يفعل ذلك.`,
          content_nl: `Allaah zegt: ﴿Allaah legt niemand meer op dan hij aankan﴾ [al-Baqarah 2:286]. Wat je van je kind vraagt, heeft daarom drie voorwaarden.
Het hoort bij wat er gebeurde. Wie melk morst, veegt die op, en hoeft daarvoor niet thuis te blijven als jullie naar opa gaan.
Het is haalbaar. Een kind van drie veegt met jou mee, een kind van tien doet het zelf.
En het gebeurt zo mogelijk dezelfde dag. Een klein kind weet na een paar uur niet meer waarom het iets moet doen.`,
          content_en: `Allaah says: ﴿Allaah doesn't burden anybody with more than they can bear﴾ [al-Baqarah 2:286]. So what you ask of your child has three conditions.
It belongs to what happened. Whoever spills milk wipes it up, and needn't stay at home for it when you go to see grandfather.
It can be done. A child of three wipes along with you, a child of ten does it alone.
And if possible it happens on the same day. After a few hours a small child no longer knows why they have to do something.`,
        },
      ],
      title_nl: "Afdeling één: waar herstellen op rust",
      title_en: "Division one: what repairing rests on",
    },
    {
      title: "المبحث الثاني: الطرق العملية للإصلاح",
      sections: [
        {
          title: "",
          content: `باليد: ينظف، أو يلصق، أو يعيد الترتيب.

بالمال: يدفع جزءًا صغيرًا من مصروفه، وتكمل أنت الباقي.

بالوقت: كسر لعبة أخيه، فيعيره لعبته يومين.

بالكلمة: «آسف لأني دفعتك. هل يؤلمك؟» ولا تُجبره عليها وهو يبكي؛ فالاعتذار الذي لا يحسّه لا ينفع أحدًا. اعتذر أنت معه أول مرة.

واترك له أن يختار بين اثنتين من هذه الطرق، فمن اختار بنفسه أتمّ.`,
          content_nl: `Met je handen: schoonmaken, lijmen, weer op zijn plaats zetten.
Met geld: je kind betaalt een klein deel van zijn zakgeld, en jij legt de rest bij.
Met tijd: het speelgoed van zijn broer is kapot, dus leent hij twee dagen het zijne uit.
Met woorden: “Sorry dat ik je duwde. Doet het pijn?” Dwing het niet af zolang je kind huilt, want aan een sorry zonder gevoel heeft niemand iets. De eerste keer zeg je het samen.
Laat je kind uit twee manieren kiezen. Wie zelf kiest, maakt het ook af.`,
          content_en: `With your hands: cleaning, gluing, putting things back.
With money: your child pays a small part from their pocket money, and you add the rest.
With time: his brother's toy is broken, so he lends out his own for two days.
With words: “Sorry I pushed you. Does it hurt?” Don't force it while your child is crying, for a sorry without feeling is no use to anybody. The first time, say it together.
Let your child choose between two ways. Whoever chooses for themselves also finishes.`,
        },
      ],
      title_nl: "Afdeling twee: vier manieren om te herstellen",
      title_en: "Division two: four ways of repairing",
    },
    {
      title: "المبحث الثالث: تطبيق الإصلاح",
      sections: [
        {
          title: "",
          content: `ركل يوسف، وعمره سبع سنين، الكرة فكسر أصيصًا عند باب الجارة، وجرى إلى البيت.

قال أبوه: «أراك خائفًا. ماذا حدث؟» فحكى يوسف. قال الأب: «أحسنت حين صدقت. ماذا تحتاج الجارة الآن؟» قال: «أصيصًا جديدًا».

ذهبا معًا، وطرق يوسف الباب، وأبوه خلفه بخطوة. ودفع يورو من حصالته، وغرسا النبتة مع الجارة.

وفي الطريق لم يُعِد الأب الدرس. قال: «كان هذا صعبًا، وفعلته».`,
          content_nl: `Yoesoef van zeven schiet zijn bal tegen een bloempot, die bij de deur van de buurvrouw staat. De pot breekt, en hij rent naar huis.
“Je ziet er geschrokken uit,” zegt zijn vader. “Wat is er gebeurd?” Yoesoef vertelt het. “Goed dat je het eerlijk zegt. Wat heeft de buurvrouw nu nodig?” “Een nieuwe pot.”
Ze gaan samen. Yoesoef belt aan, zijn vader staat een stap achter hem. Hij betaalt een euro uit zijn spaarpot, en met z'n drieën zetten ze de plant in de nieuwe pot.
Op de terugweg begint zijn vader niet opnieuw over wat er fout ging. Hij zegt: “Dat was moeilijk, en je hebt het gedaan.”`,
          content_en: `Yoesoef, who is seven, kicks his ball into a flowerpot that stands by the neighbour's door. The pot breaks, and he runs home.
“You look startled,” says his father. “What happened?” Yoesoef tells him. “Good that you are honest. What does she need now?” “A new pot.”
They go together. Yoesoef rings the bell, his father stands one step behind him. He pays a euro from his money box, and the three of them put the plant into the new pot.
On the way back his father doesn't start again about what went wrong. He says: “That was hard, and you did it.”`,
        },
      ],
      title_nl: "Afdeling drie: een gebroken bloempot",
      title_en: "Division three: a broken flowerpot",
    },
    {
      title: "المبحث الرابع: الحد بين الإصلاح والخطوة الخامسة",
      sections: [
        {
          title: "",
          content: `لا تنتقل إلى الخطوة الخامسة إلا إذا اجتمعت أربعة: عرف الولد القاعدة، وذُكّر بها، وتكلمتما عن السبب، وأصلح ما أفسد، ثم عاد إلى الشيء نفسه.

فإن نقص واحد منها فارجع إليه.

وانظر قبل ذلك كله: هل نام جيدًا؟ هل هو جائع؟ هل يؤذيه أحد في المدرسة؟ فالولد الذي تغيّر فجأة لا يحتاج إلى خطوة أشد، بل إلى من يسأله عن حاله. وإن طال الأمر فاسأل الطبيب.`,
          content_nl: `Je gaat pas naar de vijfde stap als het alle vier al gebeurd is: je kind kende de regel, het is eraan herinnerd, jullie hebben over de reden gepraat, en het heeft de schade hersteld. En daarna deed het precies hetzelfde weer.
Ontbreekt er één van de vier, ga dan daarnaar terug.
En kijk vóór alles of er iets anders is. Heeft je kind goed geslapen? Heeft het honger? Wordt het op school gepest? Een kind dat ineens verandert, heeft geen zwaardere stap nodig, maar iemand die vraagt hoe het gaat. Duurt het lang, ga dan naar de huisarts.`,
          content_en: `You go on to the fifth step only when all four have happened: your child knew the rule, they were reminded of it, you have talked about the reason, and they have repaired the damage. And after that they did exactly the same again.
If one of the four is missing, go back to it.
And before all else see whether there is something different. Did your child sleep well? Are they hungry? Are they being bullied at school? A child who changes all of a sudden doesn't need a heavier step, but somebody who asks how things are. If it lasts long, go to the doctor.`,
        },
      ],
      title_nl: "Afdeling vier: de grens met de vijfde stap",
      title_en: "Division four: the boundary with the fifth step",
    },
    {
      title: "مقدمة الدراسة في الخطوة الخامسة",
      sections: [
        {
          title: "",
          content: `كان لعائشة رضي الله عنها ستر فيه صور، فقال النبي صلى الله عليه وسلم: «أَمِيطِي عَنَّا قِرَامَكِ هَذَا، فَإِنَّهُ لاَ تَزَالُ تَصَاوِيرُهُ تَعْرِضُ فِي صَلاَتِي» (رواه البخاري).

ذكر الشيء الذي يشغله، وطلب إبعاده، وذكر السبب، ولم يقل في صاحبته كلمة.

وهذه صورة الخطوة الخامسة: نُبعد الشيء، لا الولد. يغيب الجهاز يومًا، ويبقى هو على المائدة وفي الحضن كما كان.`,
          content_nl: `3Aa'ishah had een gordijn met afbeeldingen. De Profeet ﷺ zei: “Haal dat gordijn weg, want de afbeeldingen leiden me steeds af in mijn gebed.” (al-Boechaarie)
Hij noemde het ding dat hem afleidde, vroeg of het weg kon, en gaf de reden. Over haar zei hij niets.
Zo ziet de vijfde stap eruit. Het ding gaat weg, en je kind blijft. De tablet verdwijnt een dag, en je kind zit gewoon aan tafel en op schoot, net als altijd.`,
          content_en: `3Aa'ishah had a curtain with pictures. The Prophet ﷺ said: “Take that curtain of yours away, for its pictures keep distracting me in my prayer.” (al-Boechaarie)
He named the thing that distracted him, asked for it to go, and gave the reason. About her he said nothing.
That is what the fifth step looks like. The thing goes away, and your child stays. The tablet disappears for a day, and your child sits at the table and on your lap as always.`,
        },
      ],
      title_nl: "Over de vijfde stap: het ding gaat weg, je kind blijft",
      title_en: "On the fifth step: the thing goes, your child stays",
    },
    {
      title: "المبحث الأول: ما يُسحب وما لا يُسحب",
      sections: [
        {
          title: "",
          content: `للولد حقوق لا تُسحب أبدًا: الطعام، والنوم، والعلاج، والمدرسة، والصلاة معك، وزيارة الأقارب، والسلام والحضن.

وله أشياء زائدة أعطيناه إياها: الشاشة، والدراجة في الشارع، والسهر ليلة الجمعة.

فلا يُسحب إلا الزائد، ولا يُسحب منه إلا ما أساء هو استعماله. وإذا كان له إخوة فالقاعدة واحدة للجميع؛ قال النبي صلى الله عليه وسلم: «اتَّقُوا اللَّهَ وَاعْدِلُوا فِي أَوْلاَدِكُمْ» (رواه مسلم).`,
          content_nl: `Een kind heeft rechten, en die neem je nooit af: eten, slapen, een dokter, school, samen bidden, familie zien, een groet en een knuffel.
Daarnaast heeft het dingen die jij erbij gaf: schermtijd, fietsen op straat, op vrijdag wat later naar bed.
Alleen zo'n extraatje kan weg, en dan alleen dat ene dat misbruikt werd. Zijn er broers of zussen, dan geldt de regel voor iedereen. De Profeet ﷺ zei: “Vrees Allaah, en wees rechtvaardig tegenover jullie kinderen.” (Moeslim)`,
          content_en: `A child has rights, and those you never take away: food, sleep, a doctor, school, praying together, seeing family, a greeting and a hug.
Besides, they have things that you gave on top: screen time, cycling in the street, a later bedtime on Friday.
Only such an extra can go, and then only the one that was misused. If there are brothers or sisters, the rule holds for everybody. The Prophet ﷺ said: “Fear Allaah, and be fair to your children.” (Moeslim)`,
        },
      ],
      title_nl: "Afdeling één: wat weg kan en wat nooit",
      title_en: "Division one: what can go and what never",
    },
    {
      title: "المبحث الثاني: الطرق والوسائل العملية لسحب الامتياز",
      sections: [
        {
          title: "",
          content: `أخبره قبل أن يقع الأمر، لا بعده: «إذا بقي الجهاز في الغرفة ليلًا نام غدًا في المطبخ».

واجعله قصيرًا: يوم يكفي لطفل في السابعة، وثلاثة أيام لابن الثانية عشرة. والشهر لا يعلّم أكثر من اليوم، بل يعلّمه أن ينساك.

وقل متى يرجع، واكتبه على الباب.

وقلها مرة واحدة بصوت منخفض. فإن غضب فلا تزد يومًا على يوم؛ الغضب ليس خطأً جديدًا.`,
          content_nl: `Zeg het vooraf, en niet achteraf: “Ligt de tablet vanavond weer in je kamer, dan slaapt hij morgen in de keuken.”
Houd het kort. Voor een kind van zeven is één dag genoeg, voor een kind van twaalf drie. Van een maand leert het niet meer dan van een dag; het raakt er alleen aan gewend.
Zeg wanneer het terugkomt, en hang dat op een briefje aan de deur.
Zeg het één keer, met zachte stem. Wordt je kind boos, tel er dan geen dag bij op. Boos zijn is geen nieuwe fout.`,
          content_en: `Say it beforehand, and not afterwards: “If the tablet is in your room again tonight, it will sleep in the kitchen tomorrow.”
Keep it short. For a child of seven one day is enough, for a child of twelve three. A month teaches no more than a day; your child only gets used to it.
Say when it comes back, and put that up on the door.
Say it once, in a soft voice. If your child gets angry, don't add a day. Being angry is no new fault.`,
        },
      ],
      title_nl: "Afdeling twee: vooraf, kort en met een einde",
      title_en: "Division two: beforehand, short and with an end",
    },
    {
      title: "المبحث الثالث: تطبيق سحب الامتياز",
      sections: [
        {
          title: "",
          content: `مريم في العاشرة، وقد وُجد الجهاز تحت وسادتها ثلاث مرات بعد الاتفاق.

قالت أمها في الصباح وهما وحدهما: «اتفقنا أنه ينام في المطبخ. سيبقى عندي اليوم وغدًا، ويرجع إليك مساء الخميس». قالت مريم: «هذا ظلم!» قالت الأم: «أعرف أنك غاضبة. تعالي، العجين جاهز».

وفي المساء سألتها: «ما الذي يصعب عليك في الليل؟» فقالت: «لا أستطيع أن أنام». فصارت الأم تقرأ لها عشر دقائق، ولم تكن المشكلة في الجهاز.`,
          content_nl: `Maryam is tien. Drie keer lag de tablet onder haar kussen, terwijl zij met haar moeder iets anders had afgesproken.
's Ochtends, als ze met z'n tweeën zijn, zegt haar moeder: “We hadden afgesproken dat hij in de keuken slaapt. Vandaag en morgen blijft hij bij mij, en donderdagavond krijg je hem terug.” “Dat is niet eerlijk!” “Ik weet dat je boos bent. Kom, het deeg is klaar.”
's Avonds vraagt ze: “Wat is er 's nachts zo moeilijk?” “Ik kan niet slapen,” zegt Maryam. Sindsdien leest haar moeder elke avond tien minuten voor. Het ging dus helemaal niet om de tablet.`,
          content_en: `Maryam is ten. Three times the tablet was under her pillow, although she and her mother had agreed otherwise.
In the morning, when it's just the two of them, her mother says: “We agreed that it sleeps in the kitchen. Today and tomorrow it stays with me, and on Thursday evening you get it back.” “That's not fair!” “I know you're angry. Come, the dough is ready.”
In the evening she asks: “What is so hard at night?” “I can't sleep,” says Maryam. Since then her mother reads to her for ten minutes every evening. So it wasn't about the tablet at all.`,
        },
      ],
      title_nl: "Afdeling drie: de tablet onder het kussen",
      title_en: "Division three: the tablet under the pillow",
    },
    {
      title: "المبحث الرابع: ما بعد التأديب",
      sections: [
        {
          title: "",
          content: `لما وقف إخوة يوسف أمامه واعترفوا بخطئهم قال: ﴿لَا تَثۡرِيبَ عَلَيۡكُمُ ٱلۡيَوۡمَۖ يَغۡفِرُ ٱللَّهُ لَكُمۡ﴾ [سورة يوسف: ٩٢].

فإذا انتهى الوقت فأعد إليه ما أخذت في الساعة التي وعدت بها، بيدك، وبابتسامة. ولا تقل «لعلك تعلمت»، ولا تذكره بالأمر أمام جدته.

فمن دفع ثمن خطئه مرة لا يدفعه كل يوم.`,
          content_nl: `Toen de broers van profeet Yoesoef voor hem stonden en hun fout toegaven, zei hij: ﴿Jullie treft vandaag geen verwijt. Moge Allaah jullie vergeven﴾ [Yoesoef 12:92].
Is de tijd om, geef dan terug wat je had weggenomen, op het uur dat je beloofde, met je eigen hand en een glimlach. Zeg er niet bij: “Ik hoop dat je het nu geleerd hebt.” En begin er niet over waar oma bij is.
Wie één keer voor zijn fout heeft betaald, hoeft dat niet elke dag opnieuw.`,
          content_en: `When the brothers of prophet Yoesoef stood before him and admitted their fault, he said: ﴿There is no reproach upon you today. May Allaah forgive you﴾ [Yoesoef 12:92].
When the time is up, give back what you had taken away, at the hour that you promised, with your own hand and a smile. Don't add: “I hope you've learned your lesson.” And don't bring it up in front of grandmother.
Whoever has paid for a fault once needn't pay again every day.`,
        },
      ],
      title_nl: "Afdeling vier: en dan is het voorbij",
      title_en: "Division four: and then it is over",
    },
    {
      title: "الخاتمة",
      sections: [
        {
          title: "",
          content: `قال النبي صلى الله عليه وسلم: «إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ» (رواه مسلم).

فلا تقس نجاحك بطاعة ولدك اليوم. انظر بعد شهر: كم مرة كفتك الخطوة الأولى؟ وهل صار يأتي إليك إذا أخطأ، أم يهرب منك؟ فإن جاء إليك فقد نجحت.`,
          content_nl: `De Profeet ﷺ zei: “Zachtheid maakt alles mooi waar zij in zit, en alles waaruit zij wordt weggenomen, wordt er lelijk van.” (Moeslim)
Meet je succes dus niet af aan hoe goed je kind vandaag luistert. Kijk over een maand nog eens. Hoe vaak was de eerste stap genoeg? En komt je kind naar je toe als het iets fout heeft gedaan, of loopt het voor je weg? Komt het naar je toe, dan is het gelukt.`,
          content_en: `The Prophet ﷺ said: “Gentleness makes everything beautiful that it is in, and everything from which it is taken away is made ugly by that.” (Moeslim)
So don't measure your success by how well your child listens today. Look again in a month. How often was the first step enough? And does your child come to you after doing something wrong, or run from you? If they come to you, you have succeeded.`,
        },
      ],
      title_nl: "Slot: komt je kind naar je toe?",
      title_en: "Conclusion: does your child come to you?",
    },
    {
      title: "ملحق: اعتراضات على الخطوة الخامسة وأجوبتها",
      sections: [
        {
          title: "",
          content: `«ضُربنا ونحن صغار فصرنا رجالًا».
كثير منا صار كذلك بما وجده من حب، لا بما وجده من ضرب. وقد قال النبي صلى الله عليه وسلم إن الله «يُعْطِي عَلَى الرِّفْقِ مَا لاَ يُعْطِي عَلَى الْعُنْفِ» (رواه مسلم).

«سيظن أني ضعيف».
القوي هو الذي يفي بما قال. يوم واحد وعدت به ووفيت أقوى من عشرة تهديدات.

«أخذت الجهاز فضحك ولم يهتم».
قد يكون يخفي حزنه. ولا تبحث عن شيء يؤلمه أكثر، فالمقصود أن يبدأ من جديد لا أن يتألم.

«جربنا كل شيء ولم ينفع».
فاطلب المساعدة من طبيب أو مختص في التربية. ومن سأل فقد اعتنى بولده.`,
          content_nl: `“Wij kregen vroeger ook klappen, en er is van ons ook iets terechtgekomen.”
Dat kwam door de liefde die er was, en niet door de klappen. De Profeet ﷺ zei dat Allaah voor zachtheid geeft wat Hij voor hardheid niet geeft (Moeslim).
“Straks vindt hij me zwak.”
Sterk is wie doet wat hij zegt. Eén dag die je had aangekondigd en waar je je aan hield, is sterker dan tien dreigementen.
“Ik pakte de tablet af, en hij lachte erom.”
Misschien verborg hij zijn verdriet. Ga niet op zoek naar iets wat meer pijn doet. Het gaat erom dat hij opnieuw begint, en niet dat hij lijdt.
“We hebben alles geprobeerd en niets helpt.”
Vraag dan hulp aan de huisarts of iemand die ouders begeleidt. Wie om hulp vraagt, zorgt goed voor zijn kind.`,
          content_en: `“We were smacked too, and we turned out all right.”
That came from the love that was there, and not from the smacks. The Prophet ﷺ said that Allaah gives for gentleness what He doesn't give for harshness (Moeslim).
“He will think I'm weak.”
Strong is whoever does what they say. One day that you had announced and kept to is stronger than ten threats.
“I took the tablet away, and he laughed about it.”
Perhaps he hid his sadness. Don't go looking for something that hurts more. What matters is that he starts afresh, and not that he suffers.
“We have tried everything and nothing helps.”
Then ask for help from the doctor or from somebody who guides parents. Whoever asks for help takes good care of their child.`,
        },
      ],
      title_nl: "Bijlage: bezwaren tegen de vijfde stap",
      title_en: "Appendix: objections to the fifth step",
    },
  ],
  words_nl: 306_755,
  words_en: 294_268,
};

/**
 * As a default export the book has no fixed name for importers, so each can bind it to its own.
 * The module is evaluated once and its importers share this one object; const stops the variable
 * being reassigned but does not freeze the chapters, so a change made by one importer would show
 * up for the others.
 */
export default book;
