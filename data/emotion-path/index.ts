/*
 * Describes a seven-week course on anger as plain data: what each week is about, what parent and
 * child do, and which words they say and learn. `EMOTION_PATH` wraps the introduction and the
 * weeks; each week names its stage and carries its own tasks, dhikr and evidence. Texts are
 * objects keyed `ar`, `nl` and `en`, so the order of the languages has no effect here. The weeks
 * are meant to be followed in order, because later ones point back to earlier ones. Nothing here
 * records progress: ticks are kept on the phone and refer to tasks by place.
 */
import type { Trilingual } from "@/lib/i18n/tx";

/** The stage of the method that a week belongs to. */
export type EmotionPathDomain = "tasfiya" | "tazkiya" | "tarbiya";

/**
 * The parts of a week lean on one another in their wording, which the compiler cannot check. In
 * week 3 the title promises three kinds of patience, the focus lists them, the first parent task
 * explains them with three examples, and the first child task asks which kind each moment was.
 * Changing the number in one place would leave the other three wrong. The same goes for evidence
 * and tasks, since several child tasks ask for that week's text to be learned. Edit a week as a
 * whole, and in all three languages.
 */
export type EmotionPathWeek = {
  /**
   * Counts from 1, while the array counts from 0: week 1 is `weeks[0]` and week 7 is `weeks[6]`.
   * Number and place are written separately and match for all seven entries, but the type accepts
   * any number, so a moved or inserted week has to be renumbered by hand. Texts use the number
   * too: the first child task of week 2 tells the child, in Dutch and English, to say "the words
   * of week 1", meaning its dhikr. The Arabic writes those words out in full, so a change to that
   * dhikr must be carried over there by hand.
   */
  week: number;
  /**
   * Made of a virtue, a colon and a short explanation, in each language and each week, as in
   * "Patience: three kinds, and a reward without limit". It is one string, so a layout that wants
   * only the virtue would have to split at the first colon, and a title without one would break
   * that. The explanation may refer to another week: "a step beyond holding back" in week 5 builds
   * on the holding back of anger in week 2, and would make little sense before it.
   */
  title: Trilingual;
  /**
   * Stages do not follow one another in closed blocks. Week 1 is `tasfiya`, weeks 2 and 3 are
   * `tazkiya`, week 4 is `tarbiya`, weeks 5 and 6 are `tazkiya` again, and week 7 is `tarbiya`.
   * Grouping or sorting by this field would therefore put weeks 5 and 6 before week 4 and lose the
   * order of the course. A heading shown at each change of stage would appear five times, not
   * three. Use the value to label a week, and the place in the array to order it.
   */
  domain: EmotionPathDomain;
  /**
   * Opens with the aim of the stage, written out by hand: "Correcting thinking" for `tasfiya`,
   * "Purifying the heart" for `tazkiya` and "Shaping behaviour" for `tarbiya`, with fixed
   * counterparts in Arabic and Dutch. It is not derived from `domain`, so giving a week another
   * stage means rewriting this opening in three languages; otherwise label and text contradict
   * each other. For the same reason, a screen that prints the aim of the stage beside the focus
   * would say it twice.
   */
  focus: Trilingual;
  /** The ticks on the phone name a task by its place: neither order nor number may change. */
  parent_tasks: readonly [Trilingual, Trilingual, Trilingual];
  /**
   * The tuple makes a third task, or a missing one, a compile error, but swapping the two still
   * compiles. With three parent tasks this gives five tasks a week and 35 over the course, a total
   * that progress can be measured against. In weeks 1, 2, 3, 5 and 7 the second task is to learn
   * from this week's `evidence`, and it calls that text a hadith or a verse, so replacing one kind
   * by the other means changing the task too. In Dutch these tasks address the child as "je",
   * whereas the parent tasks address the parent as "u".
   */
  child_tasks: readonly [Trilingual, Trilingual];
  /** In Dutch its sound, in English its meaning. */
  dhikr: Trilingual;
  /**
   * Holds a verse in weeks 3 and 5 and a hadith in the other five. Verses stand in braces after
   * "Allaah the Exalted says" and name no chapter; hadiths stand in quotation marks and end with
   * their collection in brackets. The braces are part of the text, so a formatter that treats them
   * as placeholders would damage the verse. Unlike `dhikr`, the Dutch here is a translation.
   * Translations need not match word for word: in week 4 the Arabic names the companion, while
   * Dutch and English say "one of his companions". Week 2 ends in an ellipsis because only the
   * beginning is quoted.
   */
  evidence: Trilingual;
};

/**
 * `EMOTION_PATH` is annotated with this type instead of using `satisfies`, so readers see the
 * general shape: the stage of `weeks[0]` has the type `EmotionPathDomain`, not the literal
 * "tasfiya", and code must be ready for all three stages in any week. `readonly` covers the list
 * of weeks and both task lists at compile time only. It does not freeze anything when the program
 * runs, and it leaves fields such as `title` assignable. As importers share one object, a change
 * made by one of them would be seen by the others.
 */
export type EmotionPath = {
  /**
   * Names the course as a whole, while each week has a title of its own. The two can look alike:
   * the course is the "Path of Self-Control and Emotions", and week 1 starts with "Self-control"
   * too. Where both are shown together, the number of the week helps to keep them apart.
   */
  title: Trilingual;
  /**
   * States the length in words, "seven weeks" in each language, instead of taking it from
   * `weeks.length`. Adding or dropping a week therefore means editing three strings here, and also
   * the focus of the last week, which speaks of "the six weeks before" because 7 − 1 = 6. It
   * presents the child as the one who learns, although each week gives the parent more tasks than
   * the child; a screen that shows only this text does not tell the parent about that share.
   */
  description: Trilingual;
  /**
   * One sentence for the reader, with arrows between the stages. Its names match the values of
   * `EmotionPathDomain` apart from the capital in Dutch and English, and the Arabic uses Arabic
   * script, so it is no source for looking up the label of a stage. The arrows give the order of
   * the method, not a timetable: the seven weeks divide into one of `tasfiya`, four of `tazkiya`
   * and two of `tarbiya`, and the last two alternate. A stage added to the union or renamed there
   * has to be changed here by hand, as a string is not checked against it.
   */
  methodology: Trilingual;
  /**
   * The order is the order of the course. Week 2 uses the words learned in week 1, and week 7
   * looks back at what the child wrote and drew, such as the faces of week 1, the moments of
   * patience of week 3 and the blessings of week 6. Moving those weeks would ask for things the
   * child does not have yet. Unlike the task lists this is an array without a fixed length, so an
   * eighth week or an empty list compiles too. Code that steps to the next week should compare
   * with `weeks.length`, since `weeks[7]` is undefined.
   */
  weeks: readonly EmotionPathWeek[];
};

/** Seven weeks in which a parent and a child learn to master anger. */
export const EMOTION_PATH: EmotionPath = {
  title: {
    ar: "مسار ضبط النفس والعواطف",
    nl: "Pad voor zelfbeheersing en emoties",
    en: "Path of Self-Control and Emotions",
  },
  description: {
    ar: "برنامج من سبعة أسابيع يتعلّم فيه الطفل ضبط النفس والصبر والسيطرة على الغضب بمنهج إسلامي.",
    nl: "Een programma van zeven weken waarin een kind op islamitische wijze zelfbeheersing, geduld en het meester worden van boosheid leert.",
    en: "A programme of seven weeks in which a child learns self-control, patience and the mastering of anger in an Islamic way.",
  },
  methodology: {
    ar: "المنهج: التصفية (تصحيح الفكر) → التزكية (تطهير القلب) → التربية (تقويم السلوك)",
    nl: "Methode: Tasfiya (denken corrigeren) → Tazkiya (hart zuiveren) → Tarbiya (gedrag vormen)",
    en: "Method: Tasfiya (correct thinking) → Tazkiya (purify heart) → Tarbiya (shape behavior)",
  },
  weeks: [
    {
      week: 1,
      title: {
        ar: "ضبط النفس: مشاعري نعمة من الله",
        nl: "Zelfbeheersing: gevoelens zijn een gunst van Allaah",
        en: "Self-control: feelings are a blessing from Allaah",
      },
      domain: "tasfiya",
      focus: {
        ar: "تصحيح الفكر: الغضب والحزن والخوف ليست عيوبًا، بل مشاعر خلقها الله فينا، وعلينا أن نقودها ولا تقودنا.",
        nl: "Het denken corrigeren: boosheid, verdriet en angst zijn geen fouten. Allaah heeft ze ons gegeven, en wij leren ze te leiden.",
        en: "Correcting thinking: anger, sadness and fear are not faults. Allaah gave them to us, and we learn to lead them.",
      },
      parent_tasks: [
        {
          ar: "قل لطفلك إنّ كلّ شعور مسموح به، وليس كلّ فعل مسموحًا به: لك أن تغضب، وليس لك أن تضرب.",
          nl: "Vertel uw kind dat elk gevoel mag, maar niet elke daad: je mag boos zijn, je mag niet slaan.",
          en: "Tell your child that every feeling is allowed, but not every deed: you may be angry, you may not hit.",
        },
        {
          ar: "احكِ له كيف بكى النبي ﷺ رحمةً حين حضر موت حفيده. فالقويّ يبكي أيضًا.",
          nl: "Vertel dat de Profeet ﷺ huilde van mededogen toen zijn kleinkind stierf. Ook wie sterk is, huilt.",
          en: "Tell how the Prophet ﷺ wept out of mercy when his grandchild was dying. Strong people cry too.",
        },
        {
          ar: "سمِّ شعورك أنت أمامه مرّة كلّ يوم: أنا متعب، أنا فرح، أنا غاضب قليلًا.",
          nl: "Noem elke dag één keer hardop hoe u zich zelf voelt: ik ben moe, ik ben blij, ik ben een beetje boos.",
          en: "Once a day, say aloud how you feel yourself: I'm tired, I'm happy, I'm a little angry.",
        },
      ],
      child_tasks: [
        {
          ar: "ارسم كلّ مساء وجهًا يبيّن كيف كان شعورك اليوم، واكتب تحته السبب.",
          nl: "Teken elke avond een gezicht dat laat zien hoe je je vandaag voelde, en schrijf eronder waardoor.",
          en: "Every evening, draw a face that shows how you felt today, and write below it why.",
        },
        {
          ar: "احفظ حديث الأسبوع: ليس الشديد بالصرعة.",
          nl: "Leer de hadith van deze week uit je hoofd, over wie echt sterk is.",
          en: "Learn this week's hadith by heart, about who is truly strong.",
        },
      ],
      dhikr: {
        ar: "أَعُوذُ بِاللَّهِ مِنَ الشَّيْطَانِ الرَّجِيمِ",
        nl: "A3oedhoe billaahi mina-sh-shaytaani-r-radjiem",
        en: "I seek refuge with Allaah from Satan, the outcast",
      },
      evidence: {
        ar: "قال النبي ﷺ: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ» (متفق عليه)",
        nl: "De Profeet ﷺ zei: 'Sterk is niet wie een ander neerwerpt; sterk is wie zichzelf beheerst als hij boos is.' (Bukhari en Muslim)",
        en: "The Prophet ﷺ said: 'The strong one is not he who throws others down; the strong one is he who controls himself when angry.' (Bukhari and Muslim)",
      },
    },
    {
      week: 2,
      title: {
        ar: "كظم الغيظ: خلق أهل الجنة",
        nl: "Boosheid inhouden: zo zijn de mensen van het Paradijs",
        en: "Holding back anger: the way of the people of Paradise",
      },
      domain: "tazkiya",
      focus: {
        ar: "تطهير القلب: نتعلّم أن نوقف الغضب قبل أن يصل إلى اللسان واليد، ابتغاء رضا الله.",
        nl: "Het hart zuiveren: we leren boosheid te stoppen voordat die bij de tong en de handen komt, omdat Allaah dat mooi vindt.",
        en: "Purifying the heart: we learn to stop anger before it reaches the tongue and the hands, because Allaah loves that.",
      },
      parent_tasks: [
        {
          ar: "احكِ قصة الأعرابي الذي جذب رداء النبي ﷺ بشدّة، فالتفت إليه وضحك وأمر له بعطاء.",
          nl: "Vertel over de man die de Profeet ﷺ hard aan zijn mantel trok. De Profeet ﷺ draaide zich om, lachte en gaf hem iets.",
          en: "Tell of the man who pulled hard at the Prophet's ﷺ cloak. The Prophet ﷺ turned round, laughed and had something given to him.",
        },
        {
          ar: "تدرّبا معًا وأنتما هادئان: نستعيذ بالله، ونسكت، ونجلس إن كنا واقفين.",
          nl: "Oefen samen op een rustig moment wat je doet als je boos wordt: toevlucht zoeken bij Allaah, zwijgen, gaan zitten.",
          en: "At a calm moment, practise together what to do when anger comes: seek refuge with Allaah, be silent, sit down.",
        },
        {
          ar: "إذا كظم طفلك غيظه ولو مرّة فقل له: رأيتك تمسك نفسك، وهذا يحبّه الله.",
          nl: "Houdt uw kind zich één keer in, zeg dan: ik zag hoe je jezelf tegenhield, daar houdt Allaah van.",
          en: "When your child holds back even once, say: I saw you stop yourself, and Allaah loves that.",
        },
      ],
      child_tasks: [
        {
          ar: "إذا غضبت هذا الأسبوع فقل: أعوذ بالله من الشيطان الرجيم، ثم اجلس وعدّ إلى عشرة.",
          nl: "Word je deze week boos? Zeg de woorden van week 1, ga zitten en tel tot tien.",
          en: "If you get angry this week, say the words of week 1, sit down and count to ten.",
        },
        {
          ar: "احفظ أوّل حديث الأسبوع، من قوله: من كظم غيظًا.",
          nl: "Leer het begin van de hadith van deze week uit je hoofd.",
          en: "Learn the beginning of this week's hadith by heart.",
        },
      ],
      dhikr: {
        ar: "لاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ",
        nl: "Laa hawla walaa qoewwata illaa billaah",
        en: "There is no power and no strength except through Allaah",
      },
      evidence: {
        ar: "قال النبي ﷺ: «مَنْ كَظَمَ غَيْظًا - وَهُوَ قَادِرٌ عَلَى أَنْ يُنْفِذَهُ - دَعَاهُ اللَّهُ عَزَّ وَجَلَّ عَلَى رُءُوسِ الْخَلاَئِقِ يَوْمَ الْقِيَامَةِ…» (أبو داود)",
        nl: "De Profeet ﷺ zei: 'Wie zijn woede inhoudt terwijl hij die kon uiten, wordt op de Dag der Opstanding door Allaah geroepen voor de ogen van alle schepselen…' (Abu Dawud)",
        en: "The Prophet ﷺ said: 'Whoever holds back anger that he could have vented, Allaah will call him before all creatures on the Day of Resurrection…' (Abu Dawud)",
      },
    },
    {
      week: 3,
      title: {
        ar: "الصبر: ثلاثة أنواع وأجر بلا حساب",
        nl: "Geduld: drie soorten, en een beloning zonder grens",
        en: "Patience: three kinds, and a reward without limit",
      },
      domain: "tazkiya",
      focus: {
        ar: "تطهير القلب: نصبر على الطاعة، ونصبر عن المعصية، ونصبر على ما يصيبنا.",
        nl: "Het hart zuiveren: geduld om het goede vol te houden, om het slechte te laten, en als er iets naars gebeurt.",
        en: "Purifying the heart: patience to keep doing good, to stay away from wrong, and when something sad happens.",
      },
      parent_tasks: [
        {
          ar: "اشرح أنواع الصبر الثلاثة بأمثلة من يومكم: القيام إلى الصلاة، وترك الكذب، ولعبة انكسرت.",
          nl: "Leg de drie soorten geduld uit met iets van vandaag: opstaan voor het gebed, niet liegen, een speeltje dat stukging.",
          en: "Explain the three kinds of patience with something from today: getting up to pray, not lying, a toy that broke.",
        },
        {
          ar: "احكِ قصة أيوب عليه السلام: مرض وصبر، ودعا ربّه فكشف ما به.",
          nl: "Vertel het verhaal van Ayyoeb: hij werd ziek, bleef geduldig en riep zijn Heer aan, en Allaah nam zijn leed weg.",
          en: "Tell the story of Ayyoob: he fell ill, stayed patient and called on his Lord, and Allaah took his hardship away.",
        },
        {
          ar: "دعه ينتظر شيئًا يحبّه وقتًا قصيرًا تتفقان عليه، ثم أعطه إيّاه في موعده تمامًا.",
          nl: "Laat uw kind op iets leuks wachten, zo lang als u samen afspreekt, en geef het dan ook precies op tijd.",
          en: "Let your child wait for something nice for as long as you agree together, and then give it exactly on time.",
        },
      ],
      child_tasks: [
        {
          ar: "اكتب ثلاثة مواقف صبرت فيها هذا الأسبوع، واكتب أيّ نوع من الصبر كان كلّ منها.",
          nl: "Schrijf drie momenten op waarop je geduldig was, en welke soort geduld het was.",
          en: "Write down three moments when you were patient, and which kind of patience it was.",
        },
        {
          ar: "احفظ آية الأسبوع.",
          nl: "Leer het vers van deze week uit je hoofd.",
          en: "Learn this week's verse by heart.",
        },
      ],
      dhikr: {
        ar: "رَبَّنَآ أَفۡرِغۡ عَلَيۡنَا صَبۡرࣰا وَثَبِّتۡ أَقۡدَامَنَا",
        nl: "Rabbanaa afrigh 3alaynaa sabran wathabbit aqdaamanaa",
        en: "Our Lord, pour patience upon us and make our feet firm",
      },
      evidence: {
        ar: "قال الله تعالى: {إِنَّمَا يُوَفَّى ٱلصَّـٰبِرُونَ أَجۡرَهُم بِغَيۡرِ حِسَابࣲ}",
        nl: "Allaah, de Verhevene, zegt: {De geduldigen krijgen hun beloning ten volle, zonder maat}",
        en: "Allaah the Exalted says: {The patient will be given their reward in full, without measure}",
      },
    },
    {
      week: 4,
      title: {
        ar: "الحلم: هادئ في مواقف كلّ يوم",
        nl: "Verdraagzaamheid: kalm blijven op een gewone dag",
        en: "Forbearance: staying calm on an ordinary day",
      },
      domain: "tarbiya",
      focus: {
        ar: "تقويم السلوك: نجعل الهدوء عادة في البيت والمدرسة والطريق.",
        nl: "Het gedrag vormen: we maken van kalmte een gewoonte, thuis, op school en onderweg.",
        en: "Shaping behaviour: we make calm a habit, at home, at school and on the way.",
      },
      parent_tasks: [
        {
          ar: "ضعوا قاعدة للبيت كلّه: من رفع صوته أعاد كلامه بهدوء. وابدأ بنفسك.",
          nl: "Maak een regel voor het hele huis: wie schreeuwt, zegt het nog eens rustig. Begin bij uzelf.",
          en: "Make a rule for the whole house: whoever shouts says it again calmly. Begin with yourself.",
        },
        {
          ar: "مثّلا معًا موقفًا يتكرّر، كأخ يأخذ لعبته، وجرّبا ثلاثة ردود هادئة.",
          nl: "Speel samen iets na wat vaak gebeurt, zoals een broertje dat speelgoed afpakt, en probeer drie kalme antwoorden uit.",
          en: "Act out something that happens often, such as a brother taking a toy, and try three calm answers.",
        },
        {
          ar: "احكِ قصة الأعرابي الذي بال في المسجد: نهى النبي ﷺ الناس عن زجره، وأمر بدلو من ماء.",
          nl: "Vertel over de man die in de moskee plaste. De Profeet ﷺ liet hem niet wegjagen, en liet er een emmer water over gieten.",
          en: "Tell of the man who urinated in the mosque. The Prophet ﷺ had no one scold him, and had a bucket of water poured over it.",
        },
      ],
      child_tasks: [
        {
          ar: "تكلّم بصوت هادئ يومًا كاملًا، وضع علامة على كلّ ساعة نجحت فيها.",
          nl: "Praat een hele dag met een rustige stem, en zet een streepje voor elk uur dat het lukt.",
          en: "Speak in a calm voice for a whole day, and put a mark for every hour that it works.",
        },
        {
          ar: "إذا ضايقك أحد فقل: سامحك الله، ثم ابتعد أو اطلب المساعدة من كبير.",
          nl: "Plaagt iemand je? Zeg: moge Allaah je vergeven. Loop dan weg of vraag een volwassene om hulp.",
          en: "If someone bothers you, say: may Allaah forgive you. Then walk away or ask a grown-up for help.",
        },
      ],
      dhikr: {
        ar: "وَاهْدِنِي لأَحْسَنِ الأَخْلاَقِ لاَ يَهْدِي لأَحْسَنِهَا إِلاَّ أَنْتَ",
        nl: "Wahdinie li-ahsani-l-akhlaaq, laa yahdie li-ahsanihaa illaa ant",
        en: "Guide me to the best of character; none guides to the best of it but You",
      },
      evidence: {
        ar: "قال النبي ﷺ لأشجّ عبد القيس: «إِنَّ فِيكَ خَصْلَتَيْنِ يُحِبُّهُمَا اللَّهُ الْحِلْمُ وَالأَنَاةُ» (مسلم)",
        nl: "De Profeet ﷺ zei tegen een van zijn metgezellen: 'Jij hebt twee eigenschappen waar Allaah van houdt: verdraagzaamheid en bedachtzaamheid.' (Muslim)",
        en: "The Prophet ﷺ said to one of his companions: 'You have two qualities that Allaah loves: forbearance and deliberation.' (Muslim)",
      },
    },
    {
      week: 5,
      title: {
        ar: "العفو: خطوة فوق كظم الغيظ",
        nl: "Vergeven: een stap verder dan je inhouden",
        en: "Pardoning: a step beyond holding back",
      },
      domain: "tazkiya",
      focus: {
        ar: "تطهير القلب: لا نكتفي بإمساك الغضب، بل نخرجه من القلب بالعفو.",
        nl: "Het hart zuiveren: we houden de boosheid niet alleen tegen, we laten haar ook gaan door te vergeven.",
        en: "Purifying the heart: we don't only hold anger back, we let it go by pardoning.",
      },
      parent_tasks: [
        {
          ar: "احكِ كيف عفا يوسف عليه السلام عن إخوته وقد قدر عليهم.",
          nl: "Vertel hoe Yoesoef zijn broers vergaf, terwijl hij de macht had om hen te straffen.",
          en: "Tell how Yoosuf pardoned his brothers when he had the power to punish them.",
        },
        {
          ar: "اعتذر لطفلك عن شيء أخطأت فيه معه، واطلب منه أن يسامحك.",
          nl: "Zeg sorry tegen uw kind voor iets wat u verkeerd deed, en vraag of het u wil vergeven.",
          en: "Say sorry to your child for something you did wrong, and ask to be forgiven.",
        },
        {
          ar: "بيّن له أنّ العفو لا يعني السكوت: من آذاك فأخبرني، فحمايتك واجبي.",
          nl: "Leg uit dat vergeven niet zwijgen is: doet iemand je pijn, vertel het mij, dan bescherm ik je.",
          en: "Explain that pardoning isn't keeping silent: if someone hurts you, tell me, and I will protect you.",
        },
      ],
      child_tasks: [
        {
          ar: "سامح هذا الأسبوع شخصًا واحدًا من قلبك، وادعُ له.",
          nl: "Vergeef deze week iemand met heel je hart, en vraag Allaah iets goeds voor hem of haar.",
          en: "This week, forgive one person with all your heart, and ask Allaah for something good for them.",
        },
        {
          ar: "احفظ آية الأسبوع.",
          nl: "Leer het vers van deze week uit je hoofd.",
          en: "Learn this week's verse by heart.",
        },
      ],
      dhikr: {
        ar: "اَللَّهُمَّ إِنَّكَ عَفُوٌّ تُحِبُّ اَلْعَفْوَ فَاعْفُ عَنِّي",
        nl: "Allaahoemma innaka 3afoewwoen toehibboe-l-3afwa fa3foe 3annie",
        en: "O Allaah, You are Pardoning and love to pardon, so pardon me",
      },
      evidence: {
        ar: "قال الله تعالى: {وَلۡيَعۡفُواْ وَلۡيَصۡفَحُوٓاْۗ أَلَا تُحِبُّونَ أَن يَغۡفِرَ ٱللَّهُ لَكُمۡ}",
        nl: "Allaah, de Verhevene, zegt: {Laat hen vergeven en het door de vingers zien. Willen jullie dan niet dat Allaah jullie vergeeft?}",
        en: "Allaah the Exalted says: {Let them pardon and overlook. Would you not love Allaah to forgive you?}",
      },
    },
    {
      week: 6,
      title: {
        ar: "الرضا: أمري كلّه خير",
        nl: "Tevredenheid: in alles zit iets goeds",
        en: "Contentment: there is good in everything",
      },
      domain: "tazkiya",
      focus: {
        ar: "تطهير القلب: نرضى بما قدّره الله، نشكر في السرّاء ونصبر في الضرّاء.",
        nl: "Het hart zuiveren: we zijn tevreden met wat Allaah beschikt, dankbaar als het meezit en geduldig als het tegenzit.",
        en: "Purifying the heart: we are content with what Allaah decrees, thankful in good times and patient in hard ones.",
      },
      parent_tasks: [
        {
          ar: "احكِ ما قاله النبي ﷺ عند موت ابنه إبراهيم: دمعت عينه وحزن قلبه، ولم يقل إلا ما يرضي ربّه.",
          nl: "Vertel over de dood van Ibraahiem, de zoon van de Profeet ﷺ: zijn ogen huilden en zijn hart was verdrietig, en hij zei alleen wat Allaah tevredenstelt.",
          en: "Tell of the death of Ibraaheem, the Prophet's ﷺ son: his eyes wept and his heart grieved, and he said only what pleases Allaah.",
        },
        {
          ar: "اذكرا معًا أمرًا لم يقع كما تمنّيتما، وابحثا عن خير فيه. وإن لم تجداه فقولا: الله يعلم.",
          nl: "Noem samen iets wat anders liep dan u hoopte, en zoek er iets goeds in. Vindt u niets? Zeg dan: Allaah weet het.",
          en: "Think together of something that went differently than you hoped, and look for some good in it. If you find none, say: Allaah knows.",
        },
        {
          ar: "قل الحمد لله بصوت مسموع عند أوّل ما يزعجك كلّ يوم.",
          nl: "Zeg elke dag hardop alhamdoelillaah bij het eerste wat tegenzit.",
          en: "Each day, say alhamdulillaah aloud at the first thing that goes wrong.",
        },
      ],
      child_tasks: [
        {
          ar: "اكتب كلّ مساء ثلاث نعم أعطاك الله إيّاها اليوم.",
          nl: "Schrijf elke avond drie dingen op die Allaah je vandaag gaf.",
          en: "Every evening, write down three things that Allaah gave you today.",
        },
        {
          ar: "إذا لم تحصل على ما تريد فقل: قدّر الله وما شاء فعل.",
          nl: "Krijg je iets niet wat je wilde? Zeg: Allaah heeft het zo bepaald, en Hij doet wat Hij wil.",
          en: "When you don't get what you wanted, say: Allaah has decreed it, and He does what He wills.",
        },
      ],
      dhikr: {
        ar: "رَضِيتُ بِاللَّهِ رَبًّا وَبِمُحَمَّدٍ رَسُولاً وَبِالإِسْلاَمِ دِينًا",
        nl: "Radietoe billaahi rabban, wabi-Moehammadin rasoelan, wabi-l-islaami dienan",
        en: "I am content with Allaah as my Lord, with Muhammad as messenger and with Islam as my religion",
      },
      evidence: {
        ar: "قال النبي ﷺ: «عَجَبًا لأَمْرِ الْمُؤْمِنِ إِنَّ أَمْرَهُ كُلَّهُ خَيْرٌ وَلَيْسَ ذَاكَ لأَحَدٍ إِلاَّ لِلْمُؤْمِنِ إِنْ أَصَابَتْهُ سَرَّاءُ شَكَرَ فَكَانَ خَيْرًا لَهُ وَإِنْ أَصَابَتْهُ ضَرَّاءُ صَبَرَ فَكَانَ خَيْرًا لَهُ» (مسلم)",
        nl: "De Profeet ﷺ zei: 'Hoe wonderlijk is het met de gelovige: alles is goed voor hem, en dat geldt alleen voor de gelovige. Overkomt hem iets fijns, dan is hij dankbaar, en dat is goed voor hem. Overkomt hem iets moeilijks, dan is hij geduldig, en dat is goed voor hem.' (Muslim)",
        en: "The Prophet ﷺ said: 'How wonderful is the affair of the believer: all of it is good, and that is so for no one but the believer. If something pleasant happens to him he gives thanks, and that is good for him. If something hard happens to him he is patient, and that is good for him.' (Muslim)",
      },
    },
    {
      week: 7,
      title: {
        ar: "الثبات: عادة صغيرة تدوم",
        nl: "Volharding: een kleine gewoonte die blijft",
        en: "Persistence: a small habit that lasts",
      },
      domain: "tarbiya",
      focus: {
        ar: "تقويم السلوك: نختار ممّا تعلّمناه في ستة أسابيع عادة واحدة متوازنة نداوم عليها كلّ يوم.",
        nl: "Het gedrag vormen: uit de zes weken hiervoor kiezen we één haalbare gewoonte die we elke dag volhouden.",
        en: "Shaping behaviour: from the six weeks before we choose one balanced habit and keep it up every day.",
      },
      parent_tasks: [
        {
          ar: "تصفّحا معًا ما كتبه طفلك ورسمه في الأسابيع الماضية، وقل له أين رأيته يكبر.",
          nl: "Blader samen door wat uw kind schreef en tekende, en zeg waarin u het hebt zien groeien.",
          en: "Leaf together through what your child wrote and drew, and say where you have seen growth.",
        },
        {
          ar: "اختارا عادة واحدة لكما معًا، واربطاها بوقت ثابت، كالدقائق التي بعد صلاة المغرب.",
          nl: "Kies één gewoonte voor u beiden en geef die een vaste plek, zoals vlak na het maghrib-gebed.",
          en: "Choose one habit for both of you and give it a fixed place, such as right after the maghrib prayer.",
        },
        {
          ar: "احتفلا بإتمام الطريق بشيء يحبّه طفلك، واتّفقا على ما تفعلانه إذا نسيتما يومًا: نعود ولا نلوم.",
          nl: "Vier samen dat het pad af is, en spreek af wat u doet als u een dag vergeet: gewoon weer beginnen, zonder verwijt.",
          en: "Celebrate finishing the path, and agree on what to do when you forget a day: simply start again, without blame.",
        },
      ],
      child_tasks: [
        {
          ar: "افعل عادتك كلّ يوم هذا الأسبوع، وضع علامة كلّ مساء.",
          nl: "Doe je gewoonte deze week elke dag, en zet er 's avonds een streepje voor.",
          en: "Do your habit every day this week, and put a mark for it each evening.",
        },
        {
          ar: "احفظ حديث الأسبوع، وعلّمه شخصًا تحبّه.",
          nl: "Leer de hadith van deze week uit je hoofd, en leer hem aan iemand van wie je houdt.",
          en: "Learn this week's hadith by heart, and teach it to someone you love.",
        },
      ],
      dhikr: {
        ar: "اَللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ",
        nl: "Allaahoemma a3innie 3alaa dhikrika washoekrika wahoesni 3ibaadatik",
        en: "O Allaah, help me to remember You, to thank You and to worship You well",
      },
      evidence: {
        ar: "قال النبي ﷺ: «أَحَبُّ الأَعْمَالِ إِلَى اللَّهِ تَعَالَى أَدْوَمُهَا وَإِنْ قَلَّ» (متفق عليه)",
        nl: "De Profeet ﷺ zei: 'De daden die Allaah het liefst heeft, zijn die waarmee men het langst doorgaat, ook al zijn ze klein.' (Bukhari en Muslim)",
        en: "The Prophet ﷺ said: 'The deeds dearest to Allaah are those kept up most steadily, even if they are small.' (Bukhari and Muslim)",
      },
    },
  ],
};
