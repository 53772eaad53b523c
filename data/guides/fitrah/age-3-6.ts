/*
 * Builds one constant record of trilingual parenting guidance (Dutch, English, Arabic) for
 * children aged three to six. The five traits pass through composeTrait and the three heart
 * actions are plain objects whose sources come from inQuran, so both helpers run once, while the
 * module loads, and importers receive the finished object. Two shared labels split the traits by
 * age: the first three carry the label for three and four, the last two the label for five and
 * six. Nothing here picks a language; each text keeps its nl, en and ar versions side by side,
 * leaving that choice to whoever reads the record.
 */
import { composeTrait, inQuran } from "../compose";
import type { FitrahAgeGroup } from "../types";

/**
 * Passed as sub_phase to the first three composeTrait calls (questions, play, “Mine!”), so an edit
 * here changes the label of those three traits at once. Keeping the text in one place also keeps
 * it identical, which matters if traits are ever grouped by comparing labels: a retyped copy with
 * one different character would no longer match. There is no type annotation, so TypeScript infers
 * three string fields, and a missing or misspelt language key shows up at the composeTrait calls
 * rather than here. It has to stand above the exported record, because a const can't be read
 * before its own line has run.
 */
const TO_FOUR = {
  nl: "Eerste categorie: drie en vier jaar",
  en: "First category: three and four years",
  ar: "الفئة الأولى: ثلاث سنوات وأربع",
};

/**
 * Passed as sub_phase to the last two traits, helping and joining the prayer. Together with the
 * label above it covers the ages 3, 4, 5 and 6 without overlap: a child of four falls under the
 * first label, a child of five under this one. The ages exist only as words inside the three
 * texts, not as numbers, so moving the boundary means rewriting both labels in all three languages
 * and then checking which label each trait passes. The ordinal is part of the text too: adding or
 * reordering a category means renumbering the wording by hand.
 */
const TO_SIX = {
  nl: "Tweede categorie: vijf en zes jaar",
  en: "Second category: five and six years",
  ar: "الفئة الثانية: خمس سنوات وستّ",
};

/**
 * The annotation makes the compiler check this literal's shape, but not whether the translations
 * agree. They are parallel rather than word for word: for play, Dutch and English suggest a timer,
 * while the Arabic only says to tell the child beforehand. Carry a change of meaning into all
 * three by hand. Every trait fills the same eight aspect keys, so a new one should too. Quoted
 * speech uses curly marks because a straight double quote would end the string. In heartActions,
 * daleel holds the verse text and sources its reference, such as 14:7 for gratitude; nothing links
 * them, so change both together.
 */
export const FITRAH_AGE_3_6: FitrahAgeGroup = {
  id: "3-6",
  title: { nl: "Kleuters van 3 tot 6 jaar", en: "Young children from 3 to 6 years", ar: "الأطفال من 3 إلى 6 سنوات" },
  subtitle: {
    nl: "Vragen en spelen - De fitrah gaat praten",
    en: "Questions and play - Fitrah finds its words",
    ar: "السؤال واللعب - الفطرة تبدأ بالكلام",
  },
  description: {
    nl: "Uw kind vraagt, speelt en doet mee. Wat het nu met plezier doet, wordt later makkelijk.",
    en: "Your child asks, plays and joins in. What is done with joy now comes easily later.",
    ar: "طفلكم يسأل ويلعب ويشارككم، وما يفعله اليوم وهو فرح يسهل عليه غدًا.",
  },
  fitrahTraits: [
    composeTrait({
      trait: { nl: "Vragen zonder einde", en: "Endless questions", ar: "كثرة الأسئلة" },
      sub_phase: TO_FOUR,
      guidance: {
        nl: "Waar is Allaah? Waarom gaat opa dood? Uw kind wil niet alles weten, maar wel iets waars. Geef een kort antwoord dat klopt, en zeg gerust: dat weet ik niet, we zoeken het samen op.",
        en: "Where is Allaah? Why did grandpa die? Your child doesn't want to know everything, but does want something true. Give a short answer that is right, and feel free to say: I don't know, let's find out together.",
        ar: "أين الله؟ لماذا مات جدّي؟ لا يريد طفلكم أن يعرف كلّ شيء، لكنه يريد شيئًا صادقًا. أجيبوه جوابًا قصيرًا صحيحًا، ولا بأس أن تقولوا: لا أعلم، فلنبحث معًا.",
      },
      aspects: {
        self_leadership: {
          nl: "Vraag eerst terug: “Wat denk jij?” Een kind dat leert nadenken voordat het antwoord komt, neemt later ook niet alles zomaar aan.",
          en: "Ask back first: “What do you think?” A child who learns to think before the answer comes won't accept just anything later on.",
          ar: "ابدؤوا بسؤاله: ما رأيك أنت؟ فمن تعوّد أن يفكّر قبل أن يسمع الجواب لم يقبل غدًا كلّ ما يقال له.",
        },
        emotions: {
          nl: "Achter een vraag over de dood zit vaak: blijf jij wel bij mij? Neem uw kind eerst op schoot, en geef dan pas antwoord.",
          en: "Behind a question about death there is often another: will you stay with me? Take your child on your lap first, and only then answer.",
          ar: "وراء السؤال عن الموت سؤال آخر غالبًا: هل ستبقى معي؟ ضمّوه أوّلًا ثم أجيبوا.",
        },
        sincerity: {
          nl: "Verzin geen antwoord om knap te lijken. Wie eerlijk zegt dat hij het niet weet, leert zijn kind dat de waarheid belangrijker is dan gelijk hebben.",
          en: "Don't make up an answer to seem clever. A parent who honestly says “I don't know” teaches that truth matters more than being right.",
          ar: "لا تخترعوا جوابًا لتظهروا بمظهر العارف. فمن قال صادقًا: لا أعلم، علّم ولده أنّ الحقّ أهمّ من الغلبة.",
        },
        love_fear: {
          nl: "Vertel over Allaah vanuit wat Hij geeft. Vragen over het Vuur krijgen een kort en eerlijk antwoord, en daarna hoort uw kind hoeveel Allaah vergeeft.",
          en: "Speak of Allaah from what He gives. Questions about the Fire get a short, honest answer, and then your child hears how much Allaah forgives.",
          ar: "حدّثوه عن الله من جهة نعمه. وإن سأل عن النار فأجيبوه بإيجاز وصدق، ثم حدّثوه عن سعة مغفرة الله.",
        },
        patience: {
          nl: "De twintigste vraag van de dag komt altijd als u kookt. Spreek een vragenmoment af, bijvoorbeeld bij het slapengaan, en houd u eraan.",
          en: "The twentieth question of the day always comes while you are cooking. Agree on a time for questions, such as bedtime, and keep to it.",
          ar: "السؤال العشرون يأتي دائمًا وأنتم في المطبخ. اتفقوا على وقت للأسئلة، كوقت النوم، والتزموا به.",
        },
        advice: {
          nl: "Lach nooit om een vraag waar anderen bij zijn. Een kind dat zich schaamt, vraagt het de volgende keer aan iemand anders.",
          en: "Never laugh at a question in front of others. A child who feels embarrassed will ask someone else next time.",
          ar: "لا تضحكوا من سؤاله أمام الناس. فالطفل الذي يخجل يسأل غيركم في المرّة القادمة.",
        },
        time_management: {
          nl: "Drie zinnen zijn genoeg. Wil uw kind meer weten, dan vraagt het vanzelf door.",
          en: "Three sentences are enough. A child who wants more will keep asking.",
          ar: "ثلاث جمل تكفي، وإن أراد المزيد سأل من نفسه.",
        },
        knowing_enemies: {
          nl: "De satan fluistert soms vragen die onrust geven, ook bij grote mensen. Leer uw kind dan te zeggen: ik zoek toevlucht bij Allaah, en iets anders te gaan doen.",
          en: "Satan sometimes whispers questions that bring unrest, to grown-ups too. Teach your child to say then: I seek refuge with Allaah, and to go and do something else.",
          ar: "يوسوس الشيطان أحيانًا بأسئلة تقلق، للكبار أيضًا. علّموه أن يقول عندها: أعوذ بالله، ثم ينشغل بشيء آخر.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Leren door te spelen", en: "Learning through play", ar: "التعلّم باللعب" },
      sub_phase: TO_FOUR,
      guidance: {
        nl: "Spelen is het werk van een kind. Moskeetje spelen, de pop toedekken, een winkel beginnen: zo oefent het wat het bij u ziet. Speel elke dag even mee en laat uw kind de regels maken.",
        en: "Play is a child's work. Playing mosque, tucking in a doll, opening a shop: this is how children practise what they see at home. Join in for a while each day and let your child make the rules.",
        ar: "اللعب عمل الطفل. يمثّل أنه يصلّي، ويغطّي دميته، ويفتح دكّانًا، فيتدرّب على ما يراه منكم. شاركوه كلّ يوم قليلًا ودعوه يضع القواعد.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind zelf kiezen, een spel afmaken en opruimen. Begin het opruimen samen met bismillaah: iets afmaken is ook leiding nemen.",
          en: "Let your child choose, finish a game and tidy up. Begin the tidying together with bismillaah: finishing something is a way of leading oneself.",
          ar: "دعوه يختار لعبته ويتمّها ثم يرتّب مكانه. وابدؤوا الترتيب معه ببسم الله، فإتمام العمل من قيادة النفس.",
        },
        emotions: {
          nl: "Verliezen doet pijn op deze leeftijd. Zeg: “Jij wilde zo graag winnen”, en wacht. Daarna kan uw kind pas weer verder spelen.",
          en: "Losing hurts at this age. Say: “You so wanted to win”, and wait. Only then can your child play on.",
          ar: "الخسارة تؤلمه في هذا السنّ. قولوا: كنت تتمنّى الفوز كثيرًا، ثم انتظروا، فبعدها يقدر أن يعود إلى اللعب.",
        },
        sincerity: {
          nl: "Prijs wat uw kind doet, niet hoe knap het staat op een foto. Leg de telefoon weg: een spel is van hem, niet van de familieapp.",
          en: "Praise what your child does, not how good it looks in a photo. Put the phone away: the game is theirs, not the family chat's.",
          ar: "امدحوا عمله لا جمال صورته. وأبعدوا الهاتف، فاللعبة له لا لمجموعة العائلة.",
        },
        love_fear: {
          nl: "Speel de verhalen van de profeten na met blokken en dieren: de ark, de walvis, de mier, zonder dat iemand de profeet speelt. Wat je met plezier hebt gespeeld, blijft dichtbij.",
          en: "Play out the stories of the prophets with blocks and animals: the ark, the whale, the ant, without anyone playing the prophet. What was played with joy stays close.",
          ar: "مثّلوا قصص الأنبياء بالمكعّبات والحيوانات: السفينة والحوت والنملة، من غير تجسيد للأنبياء. فما لعبه بفرح بقي قريبًا من قلبه.",
        },
        patience: {
          nl: "Om de beurt gaan is geduld in het klein. Tel hardop mee tot de beurt van uw kind komt, en bedank het voor het wachten.",
          en: "Taking turns is patience in miniature. Count aloud until your child's turn comes, and say thank you for waiting.",
          ar: "انتظار الدور صبر صغير. عدّوا بصوت مسموع حتى يأتي دوره، واشكروه على انتظاره.",
        },
        advice: {
          nl: "Minder speelgoed geeft beter spel. Berg de helft op en wissel om de paar weken.",
          en: "Fewer toys make for better play. Put half of them away and swap every few weeks.",
          ar: "كلّما قلّت الألعاب حسن اللعب. خبّئوا نصفها وبدّلوها كلّ بضعة أسابيع.",
        },
        time_management: {
          nl: "Een kwartier spelen met al uw aandacht is meer dan een middag half. Zet een wekker als u daarna moet koken, en zeg dat van tevoren.",
          en: "Fifteen minutes of play with all of you there beat an afternoon of half attention. Set a timer if you have to cook afterwards, and say so beforehand.",
          ar: "ربع ساعة من اللعب وأنتم حاضرون خير من عصر كامل وأنتم مشغولون. وإن كان بعدها عمل فأخبروه قبل البدء.",
        },
        knowing_enemies: {
          nl: "Een scherm speelt in plaats van uw kind. Kies zelf wat het ziet, kijk mee en houd het kort.",
          en: "A screen plays instead of your child. Choose what is watched, watch along and keep it short.",
          ar: "الشاشة تلعب بدلًا من طفلكم. اختاروا ما يشاهد، وشاهدوا معه، واجعلوا الوقت قصيرًا.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "“Van mij!”", en: "“Mine!”", ar: "حبّ التملّك" },
      sub_phase: TO_FOUR,
      guidance: {
        nl: "Een kind ontdekt eerst dat iets van hem is, en kan het daarna pas weggeven. Dwing het delen niet af. Vraag: “Als jij klaar bent, mag je zus dan?”, en laat uw kind de ander blij zien worden.",
        en: "A child first discovers that something is theirs, and only then can give it away. Don't force sharing. Ask: “When you've finished, may your sister have a turn?”, and let your child see the other's joy.",
        ar: "يعرف الطفل أوّلًا أنّ الشيء له، ثم يقدر بعد ذلك أن يعطيه. فلا تجبروه على المشاركة، بل اسألوه: إذا انتهيت فهل تعطيه أختك؟ ودعوه يرى فرحها.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind een ding kiezen dat het niet hoeft te delen. Wie iets mag houden, geeft de rest makkelijker.",
          en: "Let your child choose one thing that needn't be shared. Whoever may keep something gives the rest more easily.",
          ar: "دعوه يختار شيئًا واحدًا لا يُطلب منه أن يشاركه. فمن أُبقي له شيء سهل عليه إعطاء الباقي.",
        },
        emotions: {
          nl: "Noem beide gevoelens: “Jij wilt hem houden, en zij is verdrietig.” Zo leert een kind dat een ander ook voelt.",
          en: "Name both feelings: “You want to keep it, and she is sad.” That is how a child learns that others feel too.",
          ar: "سمّوا الشعورين: أنت تريد الاحتفاظ بها، وهي حزينة. فيتعلّم أنّ لغيره شعورًا كذلك.",
        },
        sincerity: {
          nl: "Geef samen iets weg zonder het te vertellen. Zeg: “Allaah heeft het gezien, en dat is genoeg.”",
          en: "Give something away together without telling anyone. Say: “Allaah saw it, and that is enough.”",
          ar: "تصدّقوا معه بشيء من غير أن تخبروا أحدًا، وقولوا: رآنا الله، وهذا يكفي.",
        },
        love_fear: {
          nl: "Vertel dat Allaah houdt van wie geeft. Noem een kind dat niet deelt nooit gierig: zo'n woord blijft kleven.",
          en: "Tell your child that Allaah loves those who give. Never call a child who won't share stingy: such a word sticks.",
          ar: "أخبروه أنّ الله يحبّ المحسنين. ولا تسمّوا الطفل بخيلًا إن لم يشارك، فالكلمة تلتصق به.",
        },
        patience: {
          nl: "Dit duurt jaren. Elke keer dat uw kind vanzelf iets aangeeft, hoe klein ook, is er iets gegroeid.",
          en: "This takes years. Each time your child hands something over unasked, however small, something has grown.",
          ar: "هذا يحتاج إلى سنوات. وكلّ مرّة يعطي فيها من نفسه، ولو شيئًا صغيرًا، فقد نما فيه شيء.",
        },
        advice: {
          nl: "Leer het vragen: “Mag ik even?” En leer het ook nee te horen. Afpakken geven we terug, ook als het kleintje huilt.",
          en: "Teach the asking: “May I?” And teach hearing no as well. What was snatched goes back, even when the little one cries.",
          ar: "علّموه أن يستأذن: هل تسمح لي؟ وأن يتقبّل كلمة لا. وما أُخذ بغير إذن يُردّ ولو بكى الصغير.",
        },
        time_management: {
          nl: "Kies een vast moment om te geven, zoals vrijdag een munt in een potje. Een gewoonte heeft geen preek nodig.",
          en: "Choose a fixed time for giving, such as a coin in a jar on Fridays. A habit needs no sermon.",
          ar: "اجعلوا للعطاء وقتًا ثابتًا، كقطعة نقد في علبة يوم الجمعة. فالعادة لا تحتاج إلى موعظة.",
        },
        knowing_enemies: {
          nl: "De satan maakt bang voor tekort. Laat uw kind merken dat er na het geven nog genoeg over is.",
          en: "Satan frightens people with shortage. Let your child notice that there is still enough after giving.",
          ar: "الشيطان يخوّف بالفقر. دعوا طفلكم يلاحظ أنّ عنده ما يكفيه بعد أن أعطى.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Willen helpen", en: "Wanting to help", ar: "حبّ المساعدة" },
      sub_phase: TO_SIX,
      guidance: {
        nl: "Een kleuter wil erbij horen en meedoen. Geef een echte taak die het aankan: de lepels neerleggen, de was sorteren, het gebedskleed uitrollen. Het gaat langzamer, en dat is het waard.",
        en: "A young child wants to belong and take part. Give a real task that is manageable: laying the spoons, sorting the washing, rolling out the prayer mat. It takes longer, and it is worth it.",
        ar: "يريد الطفل في هذا السنّ أن يكون منكم وأن يعمل معكم. أعطوه عملًا حقيقيًّا يطيقه: وضع الملاعق، وفرز الغسيل، وبسط سجّادة الصلاة. يطول الوقت، لكنه يستحقّ.",
      },
      aspects: {
        self_leadership: {
          nl: "Geef een taak die altijd van uw kind is. Herinner met een vraag in plaats van een bevel: “Wat hoort er nog op tafel?”",
          en: "Give one task that is always your child's. Remind with a question rather than an order: “What is still missing on the table?”",
          ar: "اجعلوا له عملًا ثابتًا يخصّه. وذكّروه بسؤال لا بأمر: ماذا بقي على المائدة؟",
        },
        emotions: {
          nl: "Gaat er iets kapot, kijk dan eerst naar uw kind en dan naar het bord. “Je schrok. We ruimen het samen op.”",
          en: "When something breaks, look at your child first and then at the plate. “That gave you a fright. We'll clear it up together.”",
          ar: "إذا انكسر شيء فانظروا إلى الطفل قبل الصحن، وقولوا: فزعت؟ سنجمعه معًا.",
        },
        sincerity: {
          nl: "Geef geen geld of snoep voor helpen. Zeg wat het betekende: “Nu kon ik even zitten. Moge Allaah je belonen.”",
          en: "Don't pay for help with money or sweets. Say what it meant: “Now I could sit down for a moment. May Allaah reward you.”",
          ar: "لا تجعلوا للمساعدة ثمنًا من مال أو حلوى. قولوا له ما صنعت مساعدته: استطعت أن أستريح قليلًا، جزاك الله خيرًا.",
        },
        love_fear: {
          nl: "Vertel dat Allaah helpt wie een ander helpt. Dreig nooit met straf van Allaah om een kamer opgeruimd te krijgen.",
          en: "Tell your child that Allaah helps those who help others. Never threaten with Allaah's punishment to get a room tidied.",
          ar: "أخبروه أنّ الله يعين من أعان غيره. ولا تهدّدوه بعقاب الله ليرتّب غرفته.",
        },
        patience: {
          nl: "Doe het niet over waar uw kind bij is. Een scheve handdoek hangt ook.",
          en: "Don't redo the work while your child is watching. A crooked towel hangs too.",
          ar: "لا تعيدوا ما عمله وهو ينظر. فالمنشفة المائلة معلّقة أيضًا.",
        },
        advice: {
          nl: "Doe het een keer voor, doe het een keer samen, en laat dan los.",
          en: "Show it once, do it together once, and then let go.",
          ar: "اعملوا أمامه مرّة، ثم معه مرّة، ثم اتركوه يعمل وحده.",
        },
        time_management: {
          nl: "Begin tien minuten eerder als uw kind meehelpt. Haast maakt van helpen een ruzie.",
          en: "Start ten minutes earlier when your child is helping. Haste turns helping into a quarrel.",
          ar: "ابدؤوا قبل الوقت بعشر دقائق إذا كان يساعدكم، فالعجلة تقلب المساعدة خصامًا.",
        },
        knowing_enemies: {
          nl: "Luiheid fluistert: laat een ander het doen. Begin samen met een klein stukje, dan is het fluisteren al half stil.",
          en: "Laziness whispers: let someone else do it. Start together with one small piece, and the whisper is already half silent.",
          ar: "يهمس الكسل: ليفعلها غيرك. ابدؤوا معه بجزء صغير فيسكت نصف الهمس.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Willen meebidden", en: "Wanting to join the prayer", ar: "حبّ المشاركة في الصلاة" },
      sub_phase: TO_SIX,
      guidance: {
        nl: "Uw kind komt naast u staan, buigt mee en loopt halverwege weg. Dat is precies goed: het hoeft nog niet, het mag. Geef het een eigen plekje op het kleed en kijk blij als het komt.",
        en: "Your child stands beside you, bows along and walks off halfway. That is exactly right: prayer isn't a duty yet, it is a joy. Give your child a place on the mat and look pleased when they come.",
        ar: "يقف بجانبكم ويركع معكم ثم ينصرف قبل التمام. وهذا حسن، فالصلاة ليست واجبة عليه بعد وإنما هي فرح. اجعلوا له مكانًا على السجّادة وأظهروا سروركم به.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind zeggen wanneer het tijd is: “Hoor jij de adhaan al?” Wie zelf roept, komt ook.",
          en: "Let your child announce the time: “Can you hear the adhaan yet?” Whoever does the calling comes as well.",
          ar: "دعوه يخبركم بدخول الوقت: هل سمعت الأذان؟ فمن نادى غيره حضر.",
        },
        emotions: {
          nl: "Duw niet als uw kind moe is. Een glimlach na het gebed doet meer dan een hand in de rug ervoor.",
          en: "Don't push a tired child. A smile after the prayer does more than a hand in the back before it.",
          ar: "لا تدفعوه وهو متعب. فابتسامة بعد الصلاة أنفع من يد تدفعه قبلها.",
        },
        sincerity: {
          nl: "Bid ook zorgvuldig als u denkt dat niemand kijkt. Uw kind kijkt, en leert voor Wie u staat.",
          en: "Pray with care even when you think nobody is watching. Your child is, and learns before Whom you stand.",
          ar: "أحسنوا صلاتكم وإن ظننتم أنّ أحدًا لا يراكم. فطفلكم ينظر ويتعلّم بين يدي من تقفون.",
        },
        love_fear: {
          nl: "Vraag Allaah na het gebed samen om één ding, in gewone woorden. Zo wordt bidden ook praten met Degene Die naar je luistert.",
          en: "After the prayer ask Allaah for one thing together, in plain words. So prayer also becomes talking to the One Who listens.",
          ar: "ادعوا معه بعد الصلاة دعوة واحدة بكلماته، فتصير الصلاة عنده حديثًا مع من يسمعه.",
        },
        patience: {
          nl: "Klimt uw kind op uw rug in de soedjoed, wacht dan even. De Profeet ﷺ droeg zijn kleindochter tijdens het gebed (Sahih al-Bukhari).",
          en: "If your child climbs on your back in sujood, wait a moment. The Prophet ﷺ carried his granddaughter while praying (Sahih al-Bukhari).",
          ar: "إن صعد على ظهركم في السجود فتمهّلوا، فقد صلّى النبي ﷺ وهو حامل حفيدته (صحيح البخاري).",
        },
        advice: {
          nl: "Leer wudoo als een spelletje in volgorde: handen, mond, neus, gezicht. Een krukje bij de wasbak helpt meer dan uitleg.",
          en: "Teach wudoo as a little game in order: hands, mouth, nose, face. A stool at the basin helps more than an explanation.",
          ar: "علّموه الوضوء لعبة مرتّبة: اليدان ثم الفم ثم الأنف ثم الوجه. وكرسيّ صغير عند المغسلة أنفع من الشرح.",
        },
        time_management: {
          nl: "Kies één gebed per dag dat u samen bidt, liefst op een moment dat niemand haast heeft.",
          en: "Choose one prayer of the day to pray together, preferably one when nobody is in a hurry.",
          ar: "اختاروا صلاة واحدة في اليوم تصلّونها معًا، ويحسن أن تكون في وقت لا عجلة فيه.",
        },
        knowing_enemies: {
          nl: "De satan wil dat uw kind bidden met gemopper verbindt. Houd uw stem in het kwartier voor het gebed extra zacht.",
          en: "Satan would like your child to link prayer with grumbling. Keep your voice extra soft in the fifteen minutes before it.",
          ar: "يريد الشيطان أن تقترن الصلاة عنده بالتذمّر. فليّنوا أصواتكم قبلها أكثر من المعتاد.",
        },
      },
    }),
  ],
  heartActions: [
    {
      id: "love",
      title: { nl: "Houden van Allaah (mahabbah)", en: "Loving Allaah (mahabbah)", ar: "محبة الله" },
      description: {
        nl: "Een kleuter houdt van wie geeft. Laat zien van Wie alles komt.",
        en: "A young child loves those who give. Show from Whom everything comes.",
        ar: "يحبّ الطفل من يعطيه، فأروه ممّن يأتي كلّ شيء.",
      },
      method: {
        nl: "Speel het spel “van wie komt dit?”: het brood van de bakker, het meel van het graan, het graan van Allaah. Eindig elke avond met één ding waar uw kind blij van werd, en zeg samen alhamdoelillaah.",
        en: "Play “who does this come from?”: the bread from the baker, the flour from the wheat, the wheat from Allaah. End each evening with one thing that made your child happy, and say alhamdulillaah together.",
        ar: "العبوا لعبة: ممّن هذا؟ الخبز من الخبّاز، والدقيق من القمح، والقمح من الله. واختموا كلّ مساء بشيء فرح به طفلكم وقولوا معًا: الحمد لله.",
      },
      daleel: {
        nl: "Alles wat jullie aan gunsten hebben, komt van Allaah.",
        en: "Whatever blessing you have is from Allaah.",
        ar: "وَمَا بِكُم مِّن نِّعۡمَةࣲ فَمِنَ ٱللَّهِ",
      },
      sources: [inQuran("16:53", "النحل", "an-Nahl")],
    },
    {
      id: "watchfulness",
      title: {
        nl: "Weten dat Allaah bij je is (moeraaqabah)",
        en: "Knowing that Allaah is with you (muraaqabah)",
        ar: "المراقبة",
      },
      description: {
        nl: "“Allaah ziet mij” is op deze leeftijd geen waarschuwing, maar een troost.",
        en: "At this age “Allaah sees me” is no warning, but a comfort.",
        ar: "الله يراني: هي في هذا السنّ طمأنينة وليست تهديدًا.",
      },
      method: {
        nl: "Zeg het als uw kind bang is in het donker: “Allaah ziet jou en hoort jou.” Zeg het ook als het iets goeds doet dat niemand merkte. Gebruik het niet om iets te verbieden.",
        en: "Say it when your child is afraid of the dark: “Allaah sees you and hears you.” Say it too when they did something good that nobody noticed. Don't use it to forbid things.",
        ar: "قولوها إذا خاف من الظلام: الله يراك ويسمعك. وقولوها إذا فعل خيرًا لم ينتبه إليه أحد. ولا تجعلوها وسيلة للمنع.",
      },
      daleel: {
        nl: "Wees niet bang. Ik ben met jullie beiden: Ik hoor en Ik zie.",
        en: "Don't be afraid. I am with you both: I hear and I see.",
        ar: "لَا تَخَافَآۖ إِنَّنِي مَعَكُمَآ أَسۡمَعُ وَأَرَىٰ",
      },
      sources: [inQuran("20:46", "طه", "Taa-Haa")],
    },
    {
      id: "gratitude",
      title: { nl: "Dankbaarheid (shoekr)", en: "Gratitude (shukr)", ar: "الشكر" },
      description: {
        nl: "Danken begint met zien wat er is, voordat je om meer vraagt.",
        en: "Giving thanks begins with seeing what there is before asking for more.",
        ar: "الشكر أن ترى ما عندك قبل أن تطلب المزيد.",
      },
      method: {
        nl: "Vraag aan tafel wat iedereen vandaag van Allaah kreeg. Laat uw kind ook mensen bedanken: de buurvrouw, de juf, elkaar. Een tekening is ook een bedankje.",
        en: "Ask at the table what everyone received from Allaah today. Let your child thank people too: the neighbour, the teacher, each other. A drawing is a thank-you as well.",
        ar: "اسألوا على المائدة: ماذا أعطانا الله اليوم؟ ودعوه يشكر الناس أيضًا: الجارة والمعلّمة وإخوته. والرسم شكر كذلك.",
      },
      daleel: {
        nl: "Als jullie dankbaar zijn, geef Ik jullie zeker meer.",
        en: "If you are grateful, I will surely give you more.",
        ar: "لَئِن شَكَرۡتُمۡ لَأَزِيدَنَّكُمۡ",
      },
      sources: [inQuran("14:7", "إبراهيم", "Ibraahiem", "Ibraaheem")],
    },
  ],
};
