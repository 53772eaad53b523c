/*
 * Builds one age group's guide as a single constant, with its parent-facing text held side by side
 * under nl, en and ar. The work happens while the module loads: five composeTrait calls run in
 * array order, each taking a trait name, a sub-phase label and guidance, and in four cases a set
 * of aspects. The two label objects above the export are shared between those calls, so they must
 * be initialised before it. The heart actions take another route: they are plain literals, and
 * only their source references go through a helper, inQuran. Importers receive the finished object
 * and have no function to call.
 */
import { composeTrait, inQuran } from "../compose";
import type { FitrahAgeGroup } from "../types";

/**
 * The first two traits, on responsibility and on belonging, receive this same object as their
 * sub_phase, so one edit here changes the label passed for both. Keep it above the export: the
 * composeTrait calls run as soon as the module is evaluated, and reading a const before its
 * declaration has run throws a ReferenceError. The age is written out as a word in each language,
 * so no number can be read from it. If the age it covers changes, all three strings have to be
 * changed together, and the group's id and title checked against them.
 */
const AT_TEN = {
  nl: "Eerste categorie: tien jaar",
  en: "First category: ten years",
  ar: "الفئة الأولى: عشر سنوات",
};

/**
 * The last three traits, on the changing body, modesty and the first phone, are passed this one
 * object. Together with the label for ten it covers the whole group without overlap: ten falls in
 * the first category, eleven and twelve in this one. The strings carry the ordinal as well as the
 * ages, so inserting another category before this one would mean renumbering the text in three
 * languages. The traits are listed with the first category's entries ahead of these; a new trait
 * for eleven or twelve belongs after them to keep each category's entries together in the array.
 */
const AT_TWELVE = {
  nl: "Tweede categorie: elf en twaalf jaar",
  en: "Second category: eleven and twelve years",
  ar: "الفئة الثانية: إحدى عشرة سنة واثنتا عشرة",
};

/**
 * The annotation makes the compiler check this literal against FitrahAgeGroup; the import is
 * type-only, so nothing of it remains at run time. Aspects can be left out of a composeTrait call,
 * as the modesty trait does; the other four traits each fill the same eight keys. Every heart
 * action pairs a daleel with a one-element sources array, so a changed quotation needs its
 * reference changed too: the anger text goes with "3:134". That inQuran call alone takes a fourth
 * argument, because the name is spelled both "Aal 3Imraan" and "Aal 'Imraan". Speech inside the
 * strings uses curly quotes, since a straight double quote would end the literal.
 */
export const FITRAH_AGE_10_12: FitrahAgeGroup = {
  id: "10-12",
  title: { nl: "Kinderen van 10 tot 12 jaar", en: "Children from 10 to 12 years", ar: "الأولاد من 10 إلى 12 سنة" },
  subtitle: {
    nl: "Voor de puberteit - De fitrah krijgt verantwoordelijkheid",
    en: "Before puberty - Fitrah takes on responsibility",
    ar: "ما قبل البلوغ - الفطرة تتحمّل المسؤولية",
  },
  description: {
    nl: "Uw kind kan al veel en wil serieus genomen worden. Praat nu over wat komt, zodat het u straks nog vraagt.",
    en: "Your child can do a lot and wants to be taken seriously. Talk now about what is coming, so that you will still be asked later.",
    ar: "صار طفلكم يقدر على الكثير ويحبّ أن يؤخذ بجدّ. حدّثوه الآن عمّا هو آت، ليبقى يسألكم غدًا.",
  },
  fitrahTraits: [
    composeTrait({
      trait: { nl: "Verantwoordelijkheid willen dragen", en: "Wanting responsibility", ar: "حبّ تحمّل المسؤولية" },
      sub_phase: AT_TEN,
      guidance: {
        nl: "Geef uw kind iets wat echt van hem afhangt: het eten op vrijdag, het konijn, het ophalen van een zusje. Laat het ook eens misgaan zonder het over te nemen. Wie nooit iets draagt, wordt niet sterk.",
        en: "Give your child something that truly depends on them: Friday's dinner, the rabbit, fetching a little sister. Let it go wrong now and then without taking over. Nobody grows strong without carrying anything.",
        ar: "كلّفوه بشيء يعتمد عليه حقًّا: طعام يوم الجمعة، أو رعاية الأرنب، أو إحضار أخته. ودعوه يخطئ أحيانًا من غير أن تتولّوا الأمر عنه. فمن لم يحمل شيئًا لم يقوَ.",
      },
      aspects: {
        self_leadership: {
          nl: "Vraag aan het begin van de week: “Wat is deze week van jou, en hoe onthoud je dat?” Het plan is van uw kind, ook als het uwe beter was.",
          en: "Ask at the start of the week: “What is yours this week, and how will you remember it?” The plan is your child's, even when yours was better.",
          ar: "اسألوه أوّل الأسبوع: ما مهمّتك هذا الأسبوع، وكيف ستتذكّرها؟ والخطّة خطّته، ولو كانت خطّتكم أفضل.",
        },
        emotions: {
          nl: "Vergeten is geen onwil. Zeg wat u merkte: “Het konijn had geen water”, en wacht op wat uw kind zelf voorstelt.",
          en: "Forgetting isn't defiance. Say what you noticed: “The rabbit had no water”, and wait for what your child suggests.",
          ar: "النسيان ليس عنادًا. قولوا ما لاحظتم: لم يكن عند الأرنب ماء، ثم انتظروا ما يقترحه هو.",
        },
        sincerity: {
          nl: "Geef het niet alleen vervelend werk waar u zelf vanaf wilt. Uw kind merkt het verschil tussen vertrouwen en afschuiven.",
          en: "Don't only hand over the chores you want to be rid of. Your child can tell trust from offloading.",
          ar: "لا تعطوه الأعمال التي تهربون منها وحدها، فهو يميّز بين من يثق به ومن يتخلّص من عمله.",
        },
        love_fear: {
          nl: "“Ieder van jullie is een herder”, zei de Profeet ﷺ (Sahih al-Bukhari). Vertel dat het een eer is dat Allaah ons iets toevertrouwt, en dat Hij weet wat iemand aankan.",
          en: "“Each of you is a shepherd”, said the Prophet ﷺ (Sahih al-Bukhari). Tell your child that it is an honour to be trusted by Allaah, and that He knows what each of us can bear.",
          ar: "قال النبي ﷺ: «كُلُّكُمْ رَاعٍ» [صحيح البخاري، كتاب الجمعة]. أخبروه أنّ الأمانة شرف، وأنّ الله لا يكلّف نفسًا إلا وسعها.",
        },
        patience: {
          nl: "Het gaat langzamer en slordiger dan wanneer u het zelf doet. Dat geduld is een investering: over een jaar kookt er iemand voor u.",
          en: "It is slower and messier than doing it yourself. That patience is an investment: in a year someone will be cooking for you.",
          ar: "سيكون العمل أبطأ وأقلّ ترتيبًا ممّا لو فعلتموه أنتم. لكنّ الصبر هنا زرع: بعد سنة يطبخ لكم.",
        },
        advice: {
          nl: "Bespreek fouten onder vier ogen en sluit af met iets wat wél goed ging.",
          en: "Discuss mistakes in private, and close with something that did go well.",
          ar: "تحدّثوا عن الخطأ على انفراد، واختموا بشيء أحسن فيه.",
        },
        time_management: {
          nl: "Leer uw kind een weekplan maken met eerst de gebeden en de slaap, dan school, dan de rest. Zo past het leven om het gebed heen, en niet andersom.",
          en: "Teach your child to plan a week: prayers and sleep first, then school, then the rest. So life fits around the prayer, and not the other way round.",
          ar: "علّموه أن يخطّط أسبوعه: الصلاة والنوم أوّلًا، ثم المدرسة، ثم الباقي. فتُبنى الحياة حول الصلاة لا العكس.",
        },
        knowing_enemies: {
          nl: "De satan zegt bij een fout: zie je wel, jij kunt niets. Zeg ertegenover: “Je bent aan het leren, en Allaah ziet je inzet.”",
          en: "At a mistake Satan says: you see, you're useless. Say against it: “You're learning, and Allaah sees your effort.”",
          ar: "يقول الشيطان عند الخطأ: أرأيت؟ لا تصلح لشيء. فقولوا له: أنت تتعلّم، والله يرى جهدك.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Erbij willen horen", en: "Wanting to belong", ar: "حبّ الانتماء إلى الرفاق" },
      sub_phase: AT_TEN,
      guidance: {
        nl: "Schoenen, woorden, grappen: ineens telt wat de groep vindt. Lach daar niet om. Geef uw kind ook een groep die hetzelfde gelooft: een les in de moskee, een sportclub met moslims, neven en nichten.",
        en: "Shoes, words, jokes: suddenly the group's opinion counts. Don't laugh at it. Give your child a group that shares their faith as well: a class at the mosque, a sports club with Muslims, cousins.",
        ar: "الحذاء والكلام والمزاح: صار لرأي الرفاق وزن كبير. لا تسخروا من ذلك. واجعلوا له أيضًا رفاقًا على دينه: في درس المسجد، أو في نادٍ رياضيّ، أو من أقاربه.",
      },
      aspects: {
        self_leadership: {
          nl: "Vraag niet: “Als zij in de sloot springen, spring jij dan ook?” Vraag: “Wat vond jij er zelf van?” Een mening groeit als iemand ernaar vraagt.",
          en: "Don't ask: “If they all jumped off a bridge, would you?” Ask: “What did you think of it yourself?” An opinion grows when someone asks for it.",
          ar: "لا تقولوا: لو رموا أنفسهم في البحر أترمي نفسك معهم؟ بل اسألوه: وما رأيك أنت؟ فالرأي ينمو إذا سُئل عنه.",
        },
        emotions: {
          nl: "Buitengesloten worden voelt op deze leeftijd als het einde van de wereld. Troost eerst, en los pas op als uw kind daarom vraagt.",
          en: "Being left out feels like the end of the world at this age. Comfort first, and help to solve it when your child asks.",
          ar: "إذا أبعده رفاقه شعر أنّ الدنيا انتهت. واسوه أوّلًا، ولا تبدؤوا بالحلول حتى يطلبها.",
        },
        sincerity: {
          nl: "Vertel over een keer dat u zelf meeliep met een groep en er spijt van had. Dat helpt meer dan een waarschuwing.",
          en: "Tell about a time when you went along with a group and regretted it. That helps more than a warning.",
          ar: "احكوا له عن مرّة سايرتم فيها رفاقكم ثم ندمتم. فهذا أنفع من التحذير.",
        },
        love_fear: {
          nl: "De Profeet ﷺ vergeleek een goede vriend met iemand die muskus draagt: je ruikt er zelf ook lekker van (Sahih al-Bukhari). Vraag eens: “Bij wie van je vrienden word jij een beter mens?”",
          en: "The Prophet ﷺ likened a good friend to someone carrying musk: the scent rubs off on you (Sahih al-Bukhari). Ask: “Which of your friends brings out the best in you?”",
          ar: "شبّه النبي ﷺ الجليس الصالح بحامل المسك، يصيبك من طيبه (صحيح البخاري). واسألوه: مع من من أصحابك تكون أحسن؟",
        },
        patience: {
          nl: "Verbied een vriendschap niet na één verhaal. Nodig de ander uit, leer elkaar kennen en heb geduld: vaak regelt het zich vanzelf.",
          en: "Don't ban a friend after one story. Invite them, get to know them and have patience: often it sorts itself out.",
          ar: "لا تمنعوه من صديق بعد قصّة واحدة. ادعوه إلى بيتكم وتعرّفوا إليه، ومع الصبر يصلح الأمر كثيرًا من نفسه.",
        },
        advice: {
          nl: "Spreek een codewoord af. Appt uw kind dat woord, dan belt u dat het naar huis moet, en vraagt u niets waar anderen bij zijn.",
          en: "Agree on a code word. If your child texts it, you ring to say they must come home, and ask nothing in front of others.",
          ar: "اتّفقوا على كلمة سرّ. فإذا أرسلها إليكم اتّصلتم وطلبتم منه أن يعود، ولم تسألوه شيئًا أمام أحد.",
        },
        time_management: {
          nl: "Bewaar één maaltijd per dag zonder telefoons, ook die van u. Daar hoort uw kind altijd bij.",
          en: "Keep one meal a day without phones, yours included. There your child always belongs.",
          ar: "احفظوا وجبة واحدة في اليوم بلا هواتف، وهواتفكم أوّلها. فهناك مكانه محفوظ دائمًا.",
        },
        knowing_enemies: {
          nl: "Pesten begint vaak met lachen om een ander. Leer uw kind dat niet meelachen al helpt, en even naast die ander gaan zitten nog meer.",
          en: "Bullying often begins with laughing at someone. Teach your child that not laughing helps, and sitting down next to that person helps more.",
          ar: "يبدأ الإيذاء غالبًا بالضحك من أحدهم. علّموه أنّ ترك الضحك معهم ينفع، والجلوس بجانبه أنفع.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Een lichaam dat verandert", en: "A changing body", ar: "تغيّر الجسم واقتراب البلوغ" },
      sub_phase: AT_TWELVE,
      guidance: {
        nl: "Praat erover vóór het gebeurt, en niet in één groot gesprek maar in tien kleine. Vertel wat er komt, dat het bij iedereen anders loopt en dat Allaah het zo gemaakt heeft. Uw kind hoort het liever van u dan van een filmpje.",
        en: "Talk about it before it happens, not in one big talk but in ten small ones. Say what is coming, that it goes differently for everyone, and that Allaah made it so. Better your child hears it from you than from a video.",
        ar: "حدّثوه قبل أن يحدث، لا في جلسة واحدة طويلة بل في عشر قصيرة. أخبروه بما سيأتي، وأنه يختلف من شخص إلى آخر، وأنّ الله خلقنا هكذا. فخير له أن يسمعه منكم من أن يراه في مقطع.",
      },
      aspects: {
        self_leadership: {
          nl: "Leg een tasje klaar met wat er nodig is, en wijs de plek aan. Wie weet wat hij kan doen, schrikt minder en redt zich zelf.",
          en: "Put together a small bag with what will be needed, and show where it is. Whoever knows what to do is less startled and can manage alone.",
          ar: "جهّزوا حقيبة صغيرة فيها ما يُحتاج إليه، وأخبروا ولدكم بمكانها. فمن عرف ماذا يفعل قلّ فزعه وتدبّر أمره بنفسه.",
        },
        emotions: {
          nl: "Om niets huilen of uitvallen hoort erbij. Neem het niet persoonlijk, geef even ruimte en kom dan terug met thee.",
          en: "Tears or outbursts over nothing are part of it. Don't take it personally, give some space and come back with tea.",
          ar: "البكاء والغضب لأقلّ سبب من طبيعة هذه المرحلة. لا تأخذوه على أنفسكم، واتركوا له بعض الوقت، ثم عودوا إليه بكوب شاي.",
        },
        sincerity: {
          nl: "Geef een eerlijk antwoord op elke vraag, ook als u bloost. Zegt u “dat is vies” of “later”, dan vraagt uw kind het aan het internet.",
          en: "Answer every question honestly, even if you blush. Say “that's rude” or “later”, and your child will ask the internet.",
          ar: "أجيبوا عن كلّ سؤال بصدق ولو احمرّت وجوهكم. فإن قلتم: عيب، أو قلتم: لاحقًا، سأل الإنترنت.",
        },
        love_fear: {
          nl: "Vertel dat volwassen worden een eer is: vanaf dan zijn het gebed en het vasten iets tussen jou en Allaah, en vertrouwt Hij ze jou zelf toe. Vier het als een welkom.",
          en: "Say that growing up is an honour: from then on the prayer and the fast are a duty of your own, which Allaah entrusts to you. Celebrate it as a welcome.",
          ar: "أخبروه أنّ البلوغ تشريف: تصير الصلاة والصيام واجبين عليه هو، أمانة يأتمنه الله عليها. فافرحوا به ورحّبوا.",
        },
        patience: {
          nl: "De een is vroeg, de ander laat. Heb geduld, vergelijk niet, en ga bij twijfel of pijn naar de huisarts.",
          en: "One is early, another late. Have patience, don't compare, and see a doctor if you are in doubt or there is pain.",
          ar: "منهم من يبكّر ومنهم من يتأخّر. الزموا الصبر ولا تقارنوا، وراجعوا الطبيب عند الشكّ أو الألم.",
        },
        advice: {
          nl: "Leer de grote wassing (ghoesl) aan als iets heel gewoons: wanneer die nodig is en hoe het gaat. Liefst vader aan zoon en moeder aan dochter.",
          en: "Teach the full wash (ghusl) as something quite ordinary: when it is needed and how it is done. Preferably father to son and mother to daughter.",
          ar: "علّموه الغُسل على أنه أمر عاديّ: متى يجب وكيف يكون. والأولى أن يعلّم الأب ابنه والأمّ ابنتها.",
        },
        time_management: {
          nl: "Een groeiend lichaam heeft negen tot elf uur slaap nodig. Laat de telefoon 's nachts in de keuken liggen, die van u ernaast.",
          en: "A growing body needs nine to eleven hours of sleep. Leave the phone in the kitchen at night, with yours beside it.",
          ar: "الجسم النامي يحتاج إلى تسع ساعات من النوم أو أكثر. اتركوا هاتفه في المطبخ ليلًا، وهاتفكم بجانبه.",
        },
        knowing_enemies: {
          nl: "Vertel rustig dat een lichaam van jezelf is: niemand mag eraan komen of er foto's van vragen. Gebeurt het toch, dan is uw kind nooit schuldig en mag het u altijd wakker maken.",
          en: "Say calmly that your body is your own: nobody may touch it or ask for pictures of it. If it happens all the same, your child is never to blame and may always wake you.",
          ar: "قولوا له بهدوء: جسمك لك، ولا يحقّ لأحد أن يلمسه أو يطلب صورًا له. فإن حدث شيء فليس الذنب ذنبك، ولك أن توقظنا في أيّ وقت.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Schroom en eigen ruimte", en: "Modesty and privacy", ar: "أ. الحياء والخصوصية" },
      sub_phase: AT_TWELVE,
      guidance: {
        nl: "De deur gaat ineens dicht bij het omkleden. Dat is haya, en die komt van Allaah: klop dus aan, ook als ouder. De Profeet ﷺ zei dat haya alleen maar goeds brengt (Sahih al-Bukhari).",
        en: "Suddenly the door is shut for changing. That is haya, and it comes from Allaah: so knock, parents too. The Prophet ﷺ said that haya brings nothing but good (Sahih al-Bukhari).",
        ar: "صار يغلق الباب عند تبديل ثيابه. هذا هو الحياء، وهو من الفطرة، فاستأذنوا عليه وإن كنتم والديه. قال النبي ﷺ: «الْحَيَاءُ لاَ يَأْتِي إِلاَّ بِخَيْرٍ» [صحيح البخاري، كتاب الأدب].",
      },
    }),
    composeTrait({
      trait: { nl: "De eerste eigen telefoon", en: "The first phone of one's own", ar: "الشغف بالشاشة والهاتف الأوّل" },
      sub_phase: AT_TWELVE,
      guidance: {
        nl: "Een telefoon is een stad vol mensen. U laat uw kind daar niet alleen los, en u houdt het er ook niet voor altijd weg: u loopt mee. Spreek vóór de eerste dag af wat mag, waar hij 's nachts ligt en dat u meekijkt.",
        en: "A phone is a city full of people. You don't let a child loose there alone, nor keep them out for ever: you walk along. Agree before the first day what is allowed, where it sleeps, and that you will look in.",
        ar: "الهاتف مدينة مليئة بالناس. لا تتركونه فيها وحده، ولا تمنعونه منها إلى الأبد، بل تمشون معه. اتّفقوا قبل اليوم الأوّل على المسموح، وعلى مكان الهاتف ليلًا، وعلى أنكم ستتابعونه.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind zijn eigen grens raden en daarna de schermtijd bekijken. Schrikken van je eigen getal werkt beter dan een preek.",
          en: "Let your child guess their own screen time and then look it up. Being surprised by your own number works better than a sermon.",
          ar: "دعوه يخمّن كم ساعة قضاها أمام الشاشة ثم ينظر في العدد. فمفاجأته برقمه أبلغ من الموعظة.",
        },
        emotions: {
          nl: "Vraag na het scrollen: “Voel je je nu beter of slechter dan ervoor?” Uw kind leert zo zelf merken wat een app met hem doet.",
          en: "Ask after scrolling: “Do you feel better or worse than before?” So your child learns to notice what an app does to them.",
          ar: "اسألوه بعد التصفّح: هل أنت الآن أحسن حالًا أم أسوأ؟ فيتعلّم أن ينتبه إلى ما يفعله به التطبيق.",
        },
        sincerity: {
          nl: "De regels gelden ook voor u. Een ouder die door een gesprek heen appt, heeft de regel al afgeschaft.",
          en: "The rules hold for you too. A parent who texts through a conversation has already abolished them.",
          ar: "القواعد عليكم أيضًا. فالوالد الذي يكتب الرسائل وولده يحدّثه قد ألغى القاعدة بنفسه.",
        },
        love_fear: {
          nl: "Zeg: “Allaah is ook bij je als je scherm aan staat, en Hij wil het goede voor je.” Zo wordt het een steun in zijn rug, geen camera boven zijn hoofd.",
          en: "Say: “Allaah is with you when the screen is on too, and He wants good for you.” So it becomes a hand at their back, not a camera overhead.",
          ar: "قولوا له: الله معك والشاشة مضاءة أيضًا، ويريد لك الخير. فتكون له سندًا لا آلة مراقبة.",
        },
        patience: {
          nl: "Uw kind zal de afspraak overtreden. Heb geduld: begin kleiner opnieuw in plaats van de telefoon voor een jaar weg te leggen.",
          en: "Your child will break the agreement. Have patience: start again smaller, rather than locking the phone away for a year.",
          ar: "سيخالف الاتّفاق يومًا. فالزموا الصبر وابدؤوا من جديد بقدر أصغر، بدل أن تحجبوا الهاتف سنة كاملة.",
        },
        advice: {
          nl: "Spreek af wat uw kind doet als het iets naars ziet: scherm omdraaien, naar u komen, en geen straf.",
          en: "Agree what your child does on seeing something nasty: turn the screen over, come to you, and no punishment.",
          ar: "اتّفقوا على ما يفعله إذا رأى شيئًا سيّئًا: يقلب الشاشة، ويأتي إليكم، ولا عقاب.",
        },
        time_management: {
          nl: "Eerst het gebed, het huiswerk en een uur buiten, dan het scherm. Een volgorde is makkelijker vol te houden dan een verbod.",
          en: "First the prayer, homework and an hour outdoors, then the screen. An order is easier to keep than a ban.",
          ar: "الصلاة ثم الواجب ثم ساعة خارج البيت، ثم الشاشة. فالترتيب أسهل من المنع.",
        },
        knowing_enemies: {
          nl: "Apps zijn zo gemaakt dat stoppen moeilijk is. Vertel uw kind dat het niet zwak is: slimme mensen hebben dat zo bedacht. Zet samen de meldingen uit.",
          en: "Apps are made to be hard to put down. Tell your child that this isn't weakness: clever people designed it that way. Switch off the notifications together.",
          ar: "صُنعت التطبيقات لكي لا نتوقّف. أخبروه أنه ليس ضعيفًا، بل في الجهة الأخرى أناس أذكياء، ثم أوقفوا معه الإشعارات.",
        },
      },
    }),
  ],
  heartActions: [
    {
      id: "sincerity",
      title: { nl: "Oprechtheid (ikhlaas)", en: "Sincerity (ikhlaas)", ar: "الإخلاص" },
      description: {
        nl: "Iets doen voor Allaah, ook als geen mens het ziet of leuk vindt.",
        en: "Doing a thing for Allaah, even when nobody sees or likes it.",
        ar: "أن تعمل لله وإن لم يرك أحد ولم يعجب به أحد.",
      },
      method: {
        nl: "Vraag af en toe: “Zou je het ook doen als niemand het wist?” Kies allebei een goede daad die niemand anders kent, houd die vol, en vraag er bij elkaar nooit naar.",
        en: "Ask now and then: “Would you do it if nobody knew?” Each of you choose a good deed that nobody else knows of, keep it up, and never ask about the other's.",
        ar: "اسألوه أحيانًا: هل كنت ستفعله لو لم يعلم به أحد؟ وليداوم كلّ واحد منكم على خير في السرّ، ولا تسألوا عنه أبدًا.",
      },
      daleel: {
        nl: "Wij geven jullie te eten omwille van Allaah. Wij willen van jullie geen beloning en geen dank.",
        en: "We feed you only for the sake of Allaah. We want no reward from you, and no thanks.",
        ar: "إِنَّمَا نُطۡعِمُكُمۡ لِوَجۡهِ ٱللَّهِ لَا نُرِيدُ مِنكُمۡ جَزَآءࣰ وَلَا شُكُورًا",
      },
      sources: [inQuran("76:9", "الإنسان", "al-Insaan")],
    },
    {
      id: "anger",
      title: { nl: "Boosheid inhouden (kadhm)", en: "Holding back anger (kadhm)", ar: "كظم الغيظ" },
      description: {
        nl: "Boos worden mag. Sterk is wie dan nog kiest wat hij doet.",
        en: "Being angry is allowed. Strong is whoever still chooses what to do then.",
        ar: "الغضب طبيعيّ، والقويّ من يختار مع غضبه ما يفعل.",
      },
      method: {
        nl: "Bespreek op een rustige dag wat uw kind helpt: toevlucht zoeken bij Allaah, gaan zitten, water, een rondje fietsen. Hang het lijstje op en doe het zelf voor als u boos bent.",
        en: "On a calm day talk about what helps your child: seeking refuge with Allaah, sitting down, water, a ride round the block. Put up the list, and follow it yourself when you are angry.",
        ar: "تحدّثوا في يوم هادئ عمّا يهدّئه: الاستعاذة بالله، والجلوس، والماء، وجولة بالدرّاجة. علّقوا القائمة واعملوا بها أنتم إذا غضبتم.",
      },
      daleel: {
        nl: "… zij die hun woede inhouden en mensen vergeven. Allaah houdt van wie goeddoet.",
        en: "... those who hold back their anger and forgive people. Allaah loves those who do good.",
        ar: "وَٱلۡكَٰظِمِينَ ٱلۡغَيۡظَ وَٱلۡعَافِينَ عَنِ ٱلنَّاسِۗ وَٱللَّهُ يُحِبُّ ٱلۡمُحۡسِنِينَ",
      },
      sources: [inQuran("3:134", "آل عمران", "Aal 3Imraan", "Aal 'Imraan")],
    },
    {
      id: "asking",
      title: { nl: "Alles aan Allaah vragen (doe3aa)", en: "Asking Allaah for everything (du'aa)", ar: "الدعاء" },
      description: {
        nl: "Wie zelf leert vragen, heeft altijd Iemand om naartoe te gaan, ook als u er niet bent.",
        en: "Whoever learns to ask always has Someone to turn to, also when you aren't there.",
        ar: "من تعلّم أن يدعو وجد من يلجأ إليه دائمًا، وإن لم تكونوا معه.",
      },
      method: {
        nl: "De Profeet ﷺ leerde het een jongen die achter hem reed: “Als je vraagt, vraag dan Allaah” (at-Tirmidhi). Gebruik zelf ook zulke korte momenten onderweg. Laat uw kind een lijstje bijhouden van wat het vraagt.",
        en: "The Prophet ﷺ taught it to a boy riding behind him: “When you ask, ask Allaah” (at-Tirmidhi). Use such short moments on the road yourself. Let your child keep a list of what they ask for.",
        ar: "علّم النبي ﷺ غلامًا كان راكبًا خلفه فقال: «إِذَا سَأَلْتَ فَاسْأَلِ اللَّهَ» [سنن الترمذي]. فاغتنموا مثل هذه اللحظات القصيرة في الطريق، ودعوه يكتب ما يسأل الله.",
      },
      daleel: {
        nl: "Ik ben dichtbij. Ik verhoor de smeekbede van wie Mij aanroept.",
        en: "I am near. I answer the call of whoever calls on Me.",
        ar: "فَإِنِّي قَرِيبٌۖ أُجِيبُ دَعۡوَةَ ٱلدَّاعِ إِذَا دَعَانِ",
      },
      sources: [inQuran("2:186", "البقرة", "al-Baqarah")],
    },
  ],
};
