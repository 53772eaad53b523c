import { composeMindset, composeStation } from "./compose";
import type { Mindset } from "./types";

/** What parents hold on to, then what they cultivate in the heart of a child, in the order of the screens. */
export const mindsets: readonly Mindset[] = [
  composeMindset({
    id: "ibaadah",
    title: { nl: "Opvoeden is aanbidding", en: "Raising a child is worship", ar: "التربية عبادة" },
    description: {
      nl: "Wie zijn kind verzorgt om Allaah tevreden te stellen, doet een goede daad, ook als die er heel gewoon uitziet: een boterham smeren, een nacht waken, honderd keer hetzelfde antwoord geven. De intentie maakt het verschil.",
      en: "Whoever cares for a child to please Allaah is doing a good deed, even when it looks quite ordinary: making a sandwich, staying up at night, giving the same answer a hundred times. The intention makes the difference.",
      ar: "من رعى ولده ابتغاء مرضاة الله فهو في عمل صالح، وإن بدا عملًا عاديًّا: طعام يعدّه، وليلة يسهرها، وجواب يعيده مئة مرّة. والنيّة هي التي تصنع الفرق.",
    },
    principle: {
      nl: "Voed op voor Allaah, dan gaat geen moeite verloren.",
      en: "Raise your child for Allaah, and no effort is lost.",
      ar: "ربّوا لله، فلا يضيع لكم تعب.",
    },
    evidence: "«إِذَا أَنْفَقَ الرَّجُلُ عَلَى أَهْلِهِ يَحْتَسِبُهَا فَهُوَ لَهُ صَدَقَةٌ» [صحيح البخاري، كتاب الإيمان]",
    application: {
      nl: "Zeg 's ochtends één keer tegen uzelf voor Wie u vandaag zorgt. Denk daaraan op het moment dat u moe wordt.",
      en: "Tell yourself once each morning for Whom you will be caring today. Think of it when you grow tired.",
      ar: "قولوا لأنفسكم كلّ صباح: لمن نرعى أولادنا اليوم؟ وتذكّروا ذلك حين تتعبون.",
    },
  }),
  composeMindset({
    id: "ittibaa",
    title: {
      nl: "De weg van de Profeet ﷺ volgen",
      en: "Following the way of the Prophet ﷺ",
      ar: "اتّباع هدي النبي ﷺ",
    },
    description: {
      nl: "Er zijn duizend boeken over opvoeden, en ze spreken elkaar tegen. De Profeet ﷺ speelde met kinderen, groette ze, gaf ze korte raad en sloeg ze niet. Leg elke methode, ook die van uw eigen ouders, naast zijn voorbeeld.",
      en: "There are a thousand books on raising children, and they contradict each other. The Prophet ﷺ played with children, greeted them, gave them short advice and didn't hit them. Hold every method against his example, your own parents' included.",
      ar: "كتب التربية كثيرة يخالف بعضها بعضًا. وكان النبي ﷺ يلاعب الصغار، ويسلّم عليهم، وينصحهم بكلمات قليلة، ولا يضربهم. فاعرضوا كلّ طريقة على هديه، وإن كانت طريقة آبائكم.",
    },
    principle: {
      nl: "Vraag eerst hoe hij ﷺ het deed, en dan pas wat u gewend bent.",
      en: "First ask how he ﷺ did it, and only then what you are used to.",
      ar: "اسألوا أوّلًا: كيف كان يفعل ﷺ؟ ثم انظروا فيما اعتدتم.",
    },
    evidence: "﴿لَّقَدۡ كَانَ لَكُمۡ فِي رَسُولِ ٱللَّهِ أُسۡوَةٌ حَسَنَةࣱ﴾ [الأحزاب: ٢١]",
    application: {
      nl: "Lees deze week één verhaal over de Profeet ﷺ en een kind. Doe één ding daaruit na: op ooghoogte groeten, een grapje, een korte zin in plaats van een preek.",
      en: "This week read one story of the Prophet ﷺ and a child. Copy one thing from it: greeting at eye level, a joke, one short sentence in place of a sermon.",
      ar: "اقرؤوا هذا الأسبوع قصّة واحدة للنبي ﷺ مع طفل، وافعلوا شيئًا منها: سلامًا وأنتم في مستوى عينيه، أو مزحة، أو جملة قصيرة بدل موعظة.",
    },
  }),
  composeMindset({
    id: "hidaayah",
    title: { nl: "Leiding komt van Allaah", en: "Guidance belongs to Allaah", ar: "الهداية بيد الله" },
    description: {
      nl: "U zaait, geeft water en haalt onkruid weg, maar groeien laat u niets. Zelfs de zoon van Noeh koos anders dan zijn vader. Een kind dat een andere weg neemt, is dus geen bewijs dat u gefaald hebt, en een braaf kind geen reden om trots te worden.",
      en: "You sow, water and weed, but you make nothing grow. Even the son of Nooh chose differently from his father. So a child who takes another road is no proof that you failed, and a good child no reason for pride.",
      ar: "أنتم تزرعون وتسقون وتنقّون، ولا تملكون الإنبات. وقد اختار ابن نوح عليه السلام غير طريق أبيه. فليس انحراف الولد دليلًا على تقصيركم، وليس صلاحه سببًا للعُجب.",
    },
    principle: {
      nl: "Doe alles wat u kunt, en laat de uitkomst bij Allaah.",
      en: "Do all you can, and leave the outcome with Allaah.",
      ar: "ابذلوا وسعكم، واتركوا النتيجة لله.",
    },
    evidence: "﴿إِنَّكَ لَا تَهۡدِي مَنۡ أَحۡبَبۡتَ وَلَٰكِنَّ ٱللَّهَ يَهۡدِي مَن يَشَآءُ﴾ [القصص: ٥٦]",
    application: {
      nl: "Noem elke dag uw kind bij naam in uw smeekbede. Merkt u dat u zich schuldig voelt, vraag dan: wat is vandaag mijn deel? Doe dat, en slaap.",
      en: "Mention your child by name in your supplication each day. When you notice guilt, ask: what is my part today? Do that, and sleep.",
      ar: "سمّوا ولدكم باسمه في دعائكم كلّ يوم. وإذا أثقلكم الشعور بالذنب فاسألوا: ما الذي عليّ اليوم؟ افعلوه وناموا.",
    },
  }),
  composeMindset({
    id: "faqeer",
    title: { nl: "Een ouder die hulp nodig heeft", en: "A parent in need of help", ar: "افتقار المربّي إلى الله" },
    description: {
      nl: "Niemand kan dit alleen, ook niet wie alles gelezen heeft. Dat is geen schande, zo zijn wij gemaakt. Wie zijn eigen zwakte aan Allaah voorlegt, krijgt hulp die hij zelf niet had kunnen bedenken, en wordt milder voor de zwakte van zijn kind.",
      en: "Nobody can do this alone, not even those who have read everything. That is no disgrace, it is how we were made. Whoever lays their weakness before Allaah finds help they couldn't have thought of, and grows kinder towards the weakness of their child.",
      ar: "لا يقدر أحد على هذا وحده، ولو قرأ كلّ الكتب. وليس ذلك عيبًا، بل هكذا خُلقنا. ومن عرض ضعفه على الله جاءه من العون ما لم يخطر بباله، وصار أرفق بضعف ولده.",
    },
    principle: {
      nl: "Steun op Allaah en niet op uw eigen handigheid.",
      en: "Lean on Allaah and not on your own skill.",
      ar: "اعتمدوا على الله لا على مهارتكم.",
    },
    evidence: "﴿يَـٰٓأَيُّهَا ٱلنَّاسُ أَنتُمُ ٱلۡفُقَرَآءُ إِلَى ٱللَّهِۖ وَٱللَّهُ هُوَ ٱلۡغَنِيُّ ٱلۡحَمِيدُ﴾ [فاطر: ١٥]",
    application: {
      nl: "Zeg voor een moeilijk gesprek zacht: “O Allaah, help mij.” Vraag ook mensen: een buurvrouw, een leraar, de huisarts. Zij kunnen het antwoord zijn.",
      en: "Before a difficult talk say softly: “O Allaah, help me.” Ask people too: a neighbour, a teacher, the doctor. They may be the answer.",
      ar: "قولوا بهدوء قبل الحديث الصعب: اللهم أعنّي. واطلبوا العون من الناس أيضًا: جارة أو معلّم أو طبيب، فقد يكونون هم الجواب.",
    },
  }),
  composeMindset({
    id: "nafsak",
    title: { nl: "Begin bij uzelf", en: "Begin with yourself", ar: "ابدأ بنفسك" },
    description: {
      nl: "Een kind luistert met zijn ogen. Wie schreeuwt dat er niet geschreeuwd mag worden, leert schreeuwen. U hoeft niet volmaakt te zijn; een ouder die zijn fout toegeeft en opnieuw begint, geeft juist het voorbeeld dat een kind nodig heeft.",
      en: "A child listens with the eyes. Whoever shouts that there must be no shouting teaches shouting. You needn't be perfect; a parent who admits a mistake and begins again sets the very example a child needs.",
      ar: "الطفل يسمع بعينيه. فمن صرخ: لا تصرخ، علّم الصراخ. وليس المطلوب أن تكونوا بلا خطأ، فالوالد الذي يعترف بخطئه ويبدأ من جديد هو القدوة التي يحتاج إليها الولد.",
    },
    principle: {
      nl: "Wees wat u uw kind wilt zien worden.",
      en: "Be what you wish your child to become.",
      ar: "كونوا ما تحبّون أن يكون عليه ولدكم.",
    },
    evidence: "﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾ [البقرة: ٤٤]",
    application: {
      nl: "Kies één gewoonte die u bij uw kind stoort en die u zelf ook hebt. Werk er een maand aan, alleen bij uzelf.",
      en: "Choose one habit that bothers you in your child and that you have as well. Work on it for a month, in yourself only.",
      ar: "اختاروا عادة تزعجكم في ولدكم وهي فيكم أيضًا، واعملوا على إصلاحها شهرًا في أنفسكم فقط.",
    },
  }),
  composeMindset({
    id: "rifq",
    title: { nl: "Zacht, niet hard", en: "Gentle, not harsh", ar: "الرفق لا العنف" },
    description: {
      nl: "Hardheid werkt snel en kort: het kind stopt, maar leert vooral u te ontwijken. Zachtheid vraagt meer tijd en blijft langer. Zacht is niet hetzelfde als toegeven: een nee kan rustig klinken en toch een nee blijven.",
      en: "Harshness works fast and briefly: the child stops, but mostly learns to avoid you. Gentleness takes more time and lasts longer. Gentle isn't the same as giving in: a no can sound calm and still be a no.",
      ar: "الشدّة أثرها سريع قصير: يتوقّف الطفل، لكنه يتعلّم أن يتجنّبكم. والرفق يحتاج إلى وقت أطول ويبقى أثره. وليس الرفق استسلامًا، فكلمة لا تُقال بهدوء وتبقى لا.",
    },
    principle: {
      nl: "Zachtheid maakt alles mooier, ook een grens.",
      en: "Gentleness makes everything more beautiful, a limit too.",
      ar: "الرفق يزيّن كلّ شيء، حتى المنع.",
    },
    evidence: "«إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ» [صحيح مسلم، كتاب البر والصلة والآداب]",
    application: {
      nl: "Loop naar uw kind toe in plaats van door het huis te roepen. Zak door uw knieën, zeg het één keer, en wacht. Voelt u uw hand of stem omhooggaan, ga dan eerst even weg.",
      en: "Walk up to your child instead of calling through the house. Bend down, say it once, and wait. If you feel your hand or voice going up, step away first.",
      ar: "امشوا إليه بدل أن تنادوه من آخر البيت. انزلوا إلى مستواه، وقولوها مرّة واحدة، وانتظروا. وإن شعرتم أنّ اليد أو الصوت يرتفع فابتعدوا قليلًا أوّلًا.",
    },
  }),
  composeMindset({
    id: "sabr",
    title: { nl: "Geduld en volhouden", en: "Patience and perseverance", ar: "الصبر والمداومة" },
    description: {
      nl: "Een gewoonte groeit in maanden, niet in een middag. Dat uw kind vandaag weer zijn jas laat vallen, betekent niet dat uw woorden verloren gingen. Geduld is dezelfde zin voor de vijftigste keer zeggen, en dan net zo vriendelijk.",
      en: "A habit grows in months, not in an afternoon. That your child has dropped their coat on the floor again today doesn't mean your words were lost. Patience is saying the same sentence for the fiftieth time, just as kindly.",
      ar: "العادة تنمو في شهور لا في عصر يوم. فإن رمى معطفه اليوم مرّة أخرى فلا يعني ذلك أنّ كلامكم ضاع. والصبر أن تقولوا الجملة نفسها للمرّة الخمسين باللطف نفسه.",
    },
    principle: {
      nl: "Verander één ding tegelijk, en houd dat vol.",
      en: "Change one thing at a time, and keep it up.",
      ar: "غيّروا شيئًا واحدًا في كلّ مرّة، وداوموا عليه.",
    },
    evidence: "﴿وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا﴾ [طه: ١٣٢]",
    application: {
      nl: "Kies één gewoonte voor de komende veertig dagen en laat de rest even. Schrijf op vrijdag op wat een beetje beter ging.",
      en: "Choose one habit for the next forty days and let the rest be. On Fridays write down what went a little better.",
      ar: "اختاروا عادة واحدة لأربعين يومًا، واتركوا الباقي الآن. واكتبوا كلّ جمعة ما تحسّن ولو قليلًا.",
    },
  }),
  composeMindset({
    id: "yawm1",
    title: { nl: "Begin op de eerste dag", en: "Begin on the first day", ar: "ابدأ من اليوم الأوّل" },
    description: {
      nl: "Opvoeden begint niet als een kind praat of naar school gaat. Een baby leert al of er iemand komt, en hoe de Naam van Allaah klinkt. Is uw kind al groter, dan is vandaag uw eerste dag: het is nooit te laat om te beginnen.",
      en: "Raising a child doesn't begin with talking or with school. A baby already learns whether someone comes, and how the Name of Allaah sounds. If your child is older, today is your first day: it is never too late to begin.",
      ar: "لا تبدأ التربية حين يتكلّم الطفل أو يدخل المدرسة. فالرضيع يتعلّم هل يأتيه أحد إذا بكى، وكيف يُذكر اسم الله. وإن كان ولدكم كبيرًا فيومكم الأوّل هو اليوم، ولم يفت الأوان.",
    },
    principle: {
      nl: "Stel goed opvoeden niet uit tot het rustiger is.",
      en: "Don't put off guiding your child until things are quieter.",
      ar: "لا تؤجّلوا التربية إلى أن تهدأ الأحوال.",
    },
    evidence: "«مَا مِنْ مَوْلُودٍ إِلاَّ يُولَدُ عَلَى الْفِطْرَةِ» [صحيح البخاري، كتاب الجنائز]",
    application: {
      nl: "Begin vandaag met vijf minuten: een verhaaltje, een smeekbede voor het slapen of samen bismillaah aan tafel. Morgen weer.",
      en: "Begin today with five minutes: a story, a supplication at bedtime, or bismillaah together at the table. Tomorrow again.",
      ar: "ابدؤوا اليوم بخمس دقائق: قصّة، أو دعاء قبل النوم، أو بسم الله معًا على المائدة. وغدًا مثلها.",
    },
  }),
  composeMindset({
    id: "himayah",
    title: { nl: "Bescherm het geloof van uw kind", en: "Protect your child's faith", ar: "حماية دين الولد" },
    description: {
      nl: "Niemand laat een kind alleen bij diep water. Ook voor het hart is er diep water: beelden, gezelschap en gewoonten waar het niet tegen kan. Beschermen is naast uw kind staan en het leren zwemmen; alleen een hek helpt niet.",
      en: "Nobody leaves a child alone by deep water. For the heart there is deep water too: pictures, company and habits it can't cope with. Protecting means standing beside your child and teaching them to swim; a fence alone won't do.",
      ar: "لا يترك أحد طفله وحده عند الماء العميق. وللقلب ماء عميق أيضًا: صور وصحبة وعادات لا يقوى عليها. والحماية أن تقفوا بجانبه وتعلّموه السباحة، فالسياج وحده لا يكفي.",
    },
    principle: {
      nl: "Houd weg wat schaadt, en geef er iets beters voor terug.",
      en: "Keep away what harms, and give something better in return.",
      ar: "أبعدوا ما يضرّ، وضعوا مكانه ما هو خير منه.",
    },
    evidence: "﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ قُوٓاْ أَنفُسَكُمۡ وَأَهۡلِيكُمۡ نَارࣰا﴾ [التحريم: ٦]",
    application: {
      nl: "Ga er deze week een keer bij zitten als uw kind kijkt, speelt of luistert. Verbied niets zonder uitleg in één zin en een alternatief dat ook leuk is.",
      en: "This week sit down once with what your child watches, plays and listens to. Forbid nothing without a reason in one sentence and an alternative that is fun too.",
      ar: "شاركوه مرّة هذا الأسبوع ما يشاهد ويلعب ويسمع. ولا تمنعوا شيئًا إلا مع سبب في جملة واحدة وبديل ممتع.",
    },
  }),
  composeMindset({
    id: "tawazun",
    title: {
      nl: "Lichaam, verstand, ziel en hart",
      en: "Body, mind, soul and heart",
      ar: "التوازن بين الجسد والعقل والروح والقلب",
    },
    description: {
      nl: "Een kind dat de Qur'aan leert en te weinig slaapt, leert slecht. Een kind met alleen tienen en geen vriend komt ook iets tekort. Elk deel heeft recht op zijn eigen voeding: rust en beweging, kennis, gebed, en mensen om van te houden.",
      en: "A child who memorises the Qur'aan and sleeps too little learns badly. A child with top marks and no friend is missing something too. Each part has a right to its own food: rest and movement, knowledge, prayer, and people to love.",
      ar: "الطفل الذي يحفظ القرآن ولا ينام كفايته يضعف حفظه. والطفل الذي ينال أعلى الدرجات بلا صديق ينقصه شيء. ولكلّ جانب غذاؤه: الراحة والحركة، والعلم، والصلاة، ومن يحبّهم ويحبّونه.",
    },
    principle: {
      nl: "Voed het hele kind, en niet alleen wat opvalt.",
      en: "Feed the whole child, and not only what shows.",
      ar: "غذّوا الولد كلّه، لا الجانب الظاهر وحده.",
    },
    evidence: "«فَإِنَّ لِجَسَدِكَ عَلَيْكَ حَقًّا، وَإِنَّ لِعَيْنِكَ عَلَيْكَ حَقًّا» [صحيح البخاري، كتاب الصوم]",
    application: {
      nl: "Kijk naar de afgelopen week: wat kreeg het minst? Schrap één verplichting en geef die tijd aan slaap, buiten spelen of samen lachen.",
      en: "Look at the past week: what got the least? Drop one obligation and give that time to sleep, outdoor play or laughing together.",
      ar: "انظروا إلى الأسبوع الماضي: أيّ جانب أخذ الأقلّ؟ احذفوا التزامًا واحدًا، وأعطوا وقته للنوم أو اللعب أو الضحك معًا.",
    },
  }),
  composeMindset({
    id: "maraahil",
    title: { nl: "Drie fasen, drie rollen", en: "Three phases, three roles", ar: "ثلاث مراحل في صحبة الولد" },
    description: {
      nl: "Tot een jaar of zeven bent u vooral speelmaat en veilige haven. Daarna wordt u leermeester, die voordoet en oefent. Vanaf een jaar of veertien wordt u metgezel: u raadt aan, luistert, en laat steeds meer over. Wie in de oude rol blijft hangen, krijgt strijd.",
      en: "Until about seven you are mostly playmate and safe harbour. Then you become the teacher, who shows and practises. From about fourteen you become a companion: you advise, listen, and hand over more and more. Whoever stays stuck in the old role gets a struggle.",
      ar: "إلى نحو السابعة أنتم رفاق لعب ومأوى آمن. ثم تصيرون معلّمين يُرونه العمل ويدرّبونه عليه. ومن نحو الرابعة عشرة تصيرون أصحابًا: تنصحون، وتسمعون، وتتركون له القرار أكثر فأكثر. ومن بقي في دوره القديم كثر خصامه.",
    },
    principle: {
      nl: "Groei mee: speel, leer, en loop dan naast uw kind.",
      en: "Grow along: play, teach, and then walk beside your child.",
      ar: "تغيّروا معه: العبوا، ثم علّموا، ثم صاحبوا.",
    },
    evidence: "﴿ٱللَّهُ ٱلَّذِي خَلَقَكُم مِّن ضَعۡفࣲ ثُمَّ جَعَلَ مِنۢ بَعۡدِ ضَعۡفࣲ قُوَّةࣰ﴾ [الروم: ٥٤]",
    application: {
      nl: "Bedenk in welke fase uw kind nu is. Noem één ding dat u nog voor hem doet en dat het zelf kan, en geef het deze week uit handen.",
      en: "Think which phase your child is in now. Name one thing you still do for them that they can do themselves, and hand it over this week.",
      ar: "فكّروا في أيّ مرحلة هو الآن. واختاروا شيئًا ما زلتم تفعلونه عنه وهو يقدر عليه، وسلّموه إليه هذا الأسبوع.",
    },
  }),
  composeMindset({
    id: "i3tidaal",
    title: {
      nl: "Niet te streng, niet te slap",
      en: "Neither too strict nor too soft",
      ar: "الاعتدال بلا إفراط ولا تفريط",
    },
    description: {
      nl: "Te veel regels maken een kind bang of stiekem, te weinig maken het onrustig. De weg ertussen is smal maar begaanbaar: een paar grenzen die altijd gelden, en daarbinnen veel ruimte. Ook in het geloof: liever weinig en blij dan veel en met tegenzin.",
      en: "Too many rules make a child fearful or secretive, too few make them restless. The road between is narrow but passable: a few limits that always hold, and plenty of room within them. In religion too: rather little and glad than much and grudging.",
      ar: "كثرة القيود تجعل الطفل خائفًا أو متخفّيًا، وقلّتها تجعله قلقًا. والطريق بينهما ضيّق لكنه سالك: حدود قليلة ثابتة، وسعة كبيرة داخلها. وفي الدين كذلك: القليل مع الفرح خير من الكثير مع الكره.",
    },
    principle: {
      nl: "Weinig regels, en die altijd.",
      en: "Few rules, and those always.",
      ar: "قواعد قليلة، لكنها ثابتة.",
    },
    evidence: "«إِنَّ الدِّينَ يُسْرٌ، وَلَنْ يُشَادَّ الدِّينَ أَحَدٌ إِلاَّ غَلَبَهُ، فَسَدِّدُوا وَقَارِبُوا» [صحيح البخاري، كتاب الإيمان]",
    application: {
      nl: "Schrijf samen vijf huisregels op, niet meer. Wat er niet op staat, bespreekt u; wat erop staat, geldt ook als u moe bent.",
      en: "Write down five house rules together, no more. What isn't on the list is open to discussion; what is on it holds when you are tired too.",
      ar: "اكتبوا معًا خمس قواعد للبيت لا أكثر. فما ليس فيها تتحدّثون عنه، وما فيها يبقى ولو كنتم متعبين.",
    },
  }),
  composeMindset({
    id: "thawab",
    title: { nl: "Meer dan een sticker", en: "More than a sticker", ar: "التحفيز بثواب الآخرة" },
    description: {
      nl: "Een beloning helpt een kind op gang, maar wie alleen voor snoep bidt, stopt als de zak leeg is. Vertel daarom ook over wat Allaah klaarlegt: een huis, een tuin, en alles waar het hart naar verlangt. Voor een kind is dat geen verre theorie, maar iets om naar uit te kijken.",
      en: "A reward helps a child get going, but whoever prays only for sweets stops when the bag is empty. So tell about what Allaah has in store as well: a house, a garden, and all that your heart longs for. To a child that is no distant theory, but something to look forward to.",
      ar: "المكافأة تعين الطفل على البداية، لكنّ من يصلّي للحلوى وحدها يتوقّف إذا نفدت. فحدّثوه أيضًا عمّا أعدّ الله: بيت وبستان، وكلّ ما تشتهيه نفسه. وليس هذا عنده كلامًا بعيدًا، بل شيء ينتظره بشوق.",
    },
    principle: {
      nl: "Laat uw kind verlangen naar wat blijft.",
      en: "Let your child long for what lasts.",
      ar: "شوّقوا ولدكم إلى ما يبقى.",
    },
    evidence: "﴿وَٱلۡبَٰقِيَٰتُ ٱلصَّـٰلِحَٰتُ خَيۡرٌ عِندَ رَبِّكَ ثَوَابࣰا وَخَيۡرٌ أَمَلࣰا﴾ [الكهف: ٤٦]",
    application: {
      nl: "Zeg bij iets goeds wat uw kind deed: “Dat staat nu bij Allaah.” Vraag eens bij het slapengaan: “Wat wil jij als eerste doen in het paradijs?”",
      en: "When your child does something good, say: “That is with Allaah now.” At bedtime ask: “What would you like to do first in Paradise?”",
      ar: "إذا فعل خيرًا فقولوا: هذا محفوظ لك عند الله. واسألوه قبل النوم: ما أوّل شيء تحبّ أن تفعله في الجنة؟",
    },
  }),
  composeStation({
    id: 14,
    name: { nl: "Gedenken (dhikr)", en: "Remembrance (dhikr)", ar: "الذكر" },
    years: [2, 3],
    ages: [2, 2.5],
  }),
  composeStation({
    id: 15,
    name: { nl: "Dankbaarheid (shoekr)", en: "Gratitude (shukr)", ar: "الشكر" },
    years: [2, 3],
    ages: [2.5, 3],
  }),
  composeStation({
    id: 16,
    name: {
      nl: "Liefdevolle waakzaamheid (moeraaqabah)",
      en: "Loving watchfulness (muraaqabah)",
      ar: "المراقبة بمحبة",
    },
    years: [2, 3],
    ages: [3, 3.5],
  }),
];
