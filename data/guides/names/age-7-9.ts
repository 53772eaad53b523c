/*
 * Holds the guide texts for one age phase as a single constant, and runs no logic of its own. The
 * guide's index imports that constant and puts it third of the six phases in `ageGroups`, so the
 * place of this phase is decided there and not here. The phase fills `names` and leaves out
 * `groups` and `heartStations`, which makes `names` the list that the screen shows. Each Name runs
 * from meaning and proof, through the reason for this age, to things to do and a way to present
 * it. The import is for the type alone and is gone at runtime.
 */
import type { NamesAgeGroup } from "../types";

/**
 * The annotation makes the compiler check the nesting: `title` and `description` need the full
 * `Trilingual`, while a text inside a Name may be partial. Here those texts carry nl, en and ar
 * too, so none waits for a translation; change the three together. Lists stay lists even with one
 * item, as `tarbiya_jawarih` shows. In `evidence` the Arabic brings its own verse brackets and
 * reference, ﴿…﴾ [الأنعام: ٥٩], where Dutch and English use quotation marks and (al-An3aam: 59) or
 * (al-An'aam: 59). Dutch spells with 3, ie and oe what English spells with an apostrophe, ee and
 * oo.
 */
export const NAMES_AGE_7_9: NamesAgeGroup = {
  id: "age_7_9",
  title: { nl: "Kinderen (7-9 jaar)", en: "Children (7-9 years)", ar: "الأولاد (٧-٩ سنوات)" },
  description: {
    nl: "Namen voor een kind dat begint te kiezen: Wie weet wat ik bedoelde, Wie vergeeft mij, op Wie kan ik rekenen?",
    en: "Names for a child who begins to choose: Who knows what I meant, Who forgives me, on Whom can I count?",
    ar: "أسماء لطفل بدأ يختار: من يعلم قصدي؟ ومن يغفر لي؟ وعلى من أعتمد؟",
  },
  names: [
    {
      name: "العَلِيم",
      meaning: {
        nl: "Al-3Aliem is de Alwetende: Hij weet wat er was, wat er komt en wat er in een hart omgaat.",
        en: "Al-'Aleem is the All-Knowing: He knows what was, what will be and what goes on in a heart.",
        ar: "العليم هو الذي يعلم ما كان وما يكون وما في القلوب.",
      },
      evidence: {
        nl: "“Er valt geen blad zonder dat Hij het weet.” (al-An3aam: 59)",
        en: "“Not a leaf falls but He knows it.” (al-An'aam: 59)",
        ar: "﴿وَمَا تَسۡقُطُ مِن وَرَقَةٍ إِلَّا يَعۡلَمُهَا﴾ [الأنعام: ٥٩]",
      },
      explanation: {
        nl: "Op school telt wat je weet. Vertel dat Allaah alles weet en ons elke dag een beetje leert. Hij weet ook wat je bedoelde toen het misliep: dat je wilde helpen en toch het glas omstootte. Dat is voor een kind van deze leeftijd een groot geluk.",
        en: "At school it counts what you know. Say that Allaah knows everything and teaches us a little each day. He also knows what you meant when it went wrong: that you wanted to help and still knocked over the glass. For a child of this age that is great comfort.",
        ar: "في المدرسة يُسأل الطفل عمّا يعرف. أخبروه أنّ الله يعلم كلّ شيء ويعلّمنا كلّ يوم شيئًا. ويعلم أيضًا قصدك حين أردت المساعدة فانسكب الكأس. وفي هذا راحة كبيرة لطفل في هذا السنّ.",
      },
      reason: {
        nl: "Uw kind leert elke dag, en wordt soms verkeerd begrepen.",
        en: "Your child learns every day, and is sometimes misunderstood.",
        ar: "يتعلّم كلّ يوم، ويُساء فهمه أحيانًا.",
      },
      targhib_tarhib: {
        nl: "Wie weet dat Allaah zijn bedoeling kent, hoeft zich niet steeds te bewijzen. Andersom werkt het ook: een mooi praatje verandert niet wat er in het hart zit.",
        en: "Whoever knows that Allaah sees the intention needn't keep proving themselves. It works the other way too: fine words don't change what is in the heart.",
        ar: "من علم أنّ الله يعلم نيّته لم يحتج إلى أن يبرّر كلّ شيء. وكذلك فإنّ الكلام الجميل لا يغيّر ما في القلب.",
      },
      tasfiya: [
        {
          nl: "Geen horoscopen en geen waarzeggers, ook niet voor de grap: alleen Allaah kent het verborgene.",
          en: "No horoscopes and no fortune-tellers, not even for fun: only Allaah knows the unseen.",
          ar: "لا أبراج ولا عرّافين ولو على سبيل المزاح، فلا يعلم الغيب إلا الله.",
        },
        {
          nl: "Vraag wat uw kind bedoelde voordat u boos wordt.",
          en: "Ask what your child meant before you get angry.",
          ar: "اسألوه عن قصده قبل أن تغضبوا.",
        },
      ],
      tazkiya: [
        {
          nl: "Rust: Allaah weet hoe het echt ging.",
          en: "Calm: Allaah knows how it really went.",
          ar: "الراحة: الله يعلم ما حدث حقًّا.",
        },
        {
          nl: "Bescheidenheid: er is nog zoveel te leren.",
          en: "Modesty: there is so much left to learn.",
          ar: "التواضع: ما زال أمامي الكثير لأتعلّمه.",
        },
      ],
      tarbiya: [
        {
          nl: "Zeg voor het huiswerk samen: “Rabbi zidnie 3ilmaa”, mijn Heer, geef mij meer kennis (Taa-Haa: 114).",
          en: "Say together before homework: “Rabbi zidnee 'ilmaa”, my Lord, give me more knowledge (Taa-Haa: 114).",
          ar: "قولوا معًا قبل الدراسة: ﴿رَّبِّ زِدۡنِي عِلۡمࣰا﴾ [طه: ١١٤].",
        },
        {
          nl: "Zeg hardop “Allaah weet het het best” als jullie iets niet weten, en zoek het dan op.",
          en: "Say “Allaah knows best” aloud when you don't know something, and then look it up.",
          ar: "إذا لم تعرفوا شيئًا فقولوا: الله أعلم، ثم ابحثوا عنه.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De tong: niets doorvertellen wat je niet zeker weet.",
          en: "The tongue: pass on nothing you aren't sure of.",
          ar: "اللسان: لا ينقل خبرًا ليس متأكّدًا منه.",
        },
      ],
      examples: [
        {
          nl: "Na een onterechte beschuldiging: “Allaah weet dat jij het niet was, en ik geloof je ook.”",
          en: "After a false accusation: “Allaah knows it wasn't you, and I believe you too.”",
          ar: "إذا اتُّهم بغير حقّ: الله يعلم أنك لم تفعل، وأنا أصدّقك.",
        },
        {
          nl: "In de herfst: “Hoeveel bladeren zouden er vandaag vallen? Allaah kent ze allemaal.”",
          en: "In autumn: “How many leaves will fall today? Allaah knows every one.”",
          ar: "في الخريف: كم ورقة تسقط اليوم؟ الله يعلمها كلّها.",
        },
      ],
      howToPresent: {
        nl: "Begin met een raadsel dat niemand kan oplossen: hoeveel zandkorrels, hoeveel druppels? De Naam is het antwoord.",
        en: "Begin with a riddle that nobody can solve: how many grains of sand, how many drops? The Name is the answer.",
        ar: "ابدؤوا بلغز لا يحلّه أحد: كم حبّة رمل؟ كم قطرة؟ والاسم هو الجواب.",
      },
    },
    {
      name: "الغَفُور",
      meaning: {
        nl: "Al-Ghafoer is de Vergevende: Hij bedekt fouten en rekent ze je niet aan als je naar Hem terugkeert, hoe vaak ook.",
        en: "Al-Ghafoor is the Forgiving: He covers mistakes and doesn't hold them against those who turn back, however often.",
        ar: "الغفور هو الذي يستر الذنوب ولا يؤاخذ بها من رجع إليه، مهما تكرّر رجوعه.",
      },
      evidence: {
        nl: "“Wanhoop niet aan de barmhartigheid van Allaah. Allaah vergeeft alle zonden. Hij is de Vergevende, de Barmhartige.” (az-Zoemar: 53)",
        en: "“Don't despair of Allaah's mercy. Allaah forgives all sins. He is the Forgiving, the Most Merciful.” (az-Zumar: 53)",
        ar: "﴿لَا تَقۡنَطُواْ مِن رَّحۡمَةِ ٱللَّهِۚ إِنَّ ٱللَّهَ يَغۡفِرُ ٱلذُّنُوبَ جَمِيعًاۚ إِنَّهُۥ هُوَ ٱلۡغَفُورُ ٱلرَّحِيمُ﴾ [الزمر: ٥٣]",
      },
      explanation: {
        nl: "Rond deze leeftijd ontdekt een kind dat het iets verkeerds kan doen, expres. Daar kan het van schrikken. Leg uit dat een fout geen eindpunt is: je stopt, je hebt spijt, je vraagt vergeving, je maakt het goed. De deur van Allaah gaat niet op slot.",
        en: "Around this age a child discovers that they can do wrong on purpose. That can be a shock. Explain that a mistake is no dead end: you stop, you are sorry, you ask forgiveness, you put it right. Allaah's door doesn't lock.",
        ar: "في هذا السنّ يكتشف الطفل أنه قد يخطئ عامدًا، وقد يفزعه ذلك. بيّنوا له أنّ الخطأ ليس النهاية: تتوقّف، وتندم، وتستغفر، وتصلح. وباب الله لا يُغلق.",
      },
      reason: {
        nl: "Uw kind begint fouten te verbergen. Deze Naam maakt dat overbodig.",
        en: "Your child begins to hide mistakes. This Name makes that unnecessary.",
        ar: "بدأ يخفي أخطاءه، وهذا الاسم يغنيه عن إخفائها.",
      },
      targhib_tarhib: {
        nl: "Wie vergeving kent, durft eerlijk te zijn. Vergeving is geen vrijbrief: wie een ander pijn deed, maakt het ook met die ander goed.",
        en: "Whoever knows forgiveness dares to be honest. Forgiveness is no free pass: if you hurt someone, you also make it right with them.",
        ar: "من عرف المغفرة تجرّأ على الصدق. وليست المغفرة إذنًا بالخطأ، فمن آذى غيره أصلح ما بينه وبينه أيضًا.",
      },
      tasfiya: [
        {
          nl: "Haal geen oude fouten op. Wat vergeven is, noemen we niet meer.",
          en: "Don't bring up past mistakes. What is forgiven is no longer mentioned.",
          ar: "لا تذكّروه بأخطاء مضت. فما عُفي عنه لا يُعاد ذكره.",
        },
      ],
      tazkiya: [
        {
          nl: "Hoop: ik kan altijd opnieuw beginnen.",
          en: "Hope: I can always begin again.",
          ar: "الرجاء: أستطيع أن أبدأ من جديد دائمًا.",
        },
        {
          nl: "Zachtheid: ik vergeef ook een ander.",
          en: "Gentleness: I forgive others too.",
          ar: "اللين: وأنا أيضًا أسامح غيري.",
        },
      ],
      tarbiya: [
        {
          nl: "Zeg voor het slapen samen drie keer astaghfiroellaah, en vertel dan pas het verhaaltje.",
          en: "Say astaghfirullaah together three times at bedtime, and then tell the story.",
          ar: "استغفروا الله معًا ثلاث مرّات قبل النوم، ثم احكوا له القصّة.",
        },
        {
          nl: "Leg ruzies bij voor de nacht, ook die tussen de ouders.",
          en: "End quarrels before night, the parents' too.",
          ar: "أنهوا كلّ خصام قبل الليل، وخصام الوالدين كذلك.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De handen: help herstellen wat ze kapotmaakten.",
          en: "The hands: help to mend what they broke.",
          ar: "اليد: تساعد في إصلاح ما أفسدته.",
        },
      ],
      examples: [
        {
          nl: "Na een leugen: “Fijn dat je het nu zegt. Vraag Allaah om vergeving, dan lossen wij de rest op.”",
          en: "After a lie: “I'm glad you're telling me now. Ask Allaah to forgive you, and we'll sort out the rest.”",
          ar: "بعد كذبة: أحسنت أنك أخبرتني الآن. استغفر الله، ونحلّ الباقي معًا.",
        },
        {
          nl: "Als u zelf uitviel: “Dat had ik niet mogen doen. Ik vraag het Allaah en ik vraag het jou.”",
          en: "When you snapped yourself: “I shouldn't have done that. I ask Allaah's forgiveness, and yours.”",
          ar: "إذا أغلظتم له القول: أخطأت، أستغفر الله وأعتذر إليك.",
        },
      ],
      howToPresent: {
        nl: "Niet vlak na de fout, maar als de rust terug is. Begin met een fout van uzelf.",
        en: "Not straight after the mistake, but when calm has returned. Begin with a mistake of your own.",
        ar: "لا تقولوها عقب الخطأ مباشرة، بل بعد أن يهدأ. وابدؤوا بخطأ لكم أنتم.",
      },
    },
    {
      name: "الوَكِيل",
      meaning: {
        nl: "Al-Wakiel is Degene aan Wie je alles kunt toevertrouwen: Hij zorgt er beter voor dan jijzelf.",
        en: "Al-Wakeel is the One to Whom you can entrust everything: He takes better care of it than you could.",
        ar: "الوكيل هو الذي تفوّض إليه أمرك فيدبّره خيرًا من تدبيرك.",
      },
      evidence: {
        nl: "“Allaah is ons genoeg, en wat een goede Beschermer is Hij.” (Aal 3Imraan: 173)",
        en: "“Allaah is enough for us, and how excellent a Guardian He is.” (Aal 'Imraan: 173)",
        ar: "﴿حَسۡبُنَا ٱللَّهُ وَنِعۡمَ ٱلۡوَكِيلُ﴾ [آل عمران: ١٧٣]",
      },
      explanation: {
        nl: "Ibraahiem zei deze woorden toen hij in het vuur werd gegooid, vertelt Ibn 3Abbaas (Sahih al-Bukhari). Uw kind heeft zijn eigen vuurtjes: een spreekbeurt, een donkere gang, een ruzie. Doe eerst samen wat er te doen valt, en zeg dan deze woorden.",
        en: "Ibraaheem said these words when he was thrown into the fire, Ibn 'Abbaas tells us (Sahih al-Bukhari). Your child has small fires too: a talk in class, a dark corridor, a quarrel. First do together what can be done, and then say these words.",
        ar: "هذه الكلمة قالها إبراهيم عليه السلام حين أُلقي في النار، كما أخبر ابن عبّاس (صحيح البخاري). ولطفلكم مخاوفه الصغيرة: كلمة أمام الصفّ، وممرّ مظلم، وخصام. افعلوا معه أوّلًا ما يمكن فعله، ثم قولوها.",
      },
      reason: {
        nl: "Uw kind gaat vaker alleen de deur uit.",
        en: "Your child goes out alone more often.",
        ar: "صار يخرج وحده أكثر من قبل.",
      },
      targhib_tarhib: {
        nl: "Wie op Allaah rekent, draagt minder. Vertrouwen is niet afwachten: de fiets gaat ook op slot.",
        en: "Whoever relies on Allaah carries less. Reliance isn't sitting back: the bicycle gets locked too.",
        ar: "من توكّل على الله خفّ حمله. وليس التوكّل ترك العمل، فالدرّاجة تُقفل أيضًا.",
      },
      tasfiya: [
        {
          nl: "Geen geluksarmband of geluksgetal: zij kunnen niets geven.",
          en: "No lucky bracelet and no lucky number: they can give nothing.",
          ar: "لا سوار للحظّ ولا رقم للحظّ، فهي لا تنفع ولا تضرّ.",
        },
      ],
      tazkiya: [
        {
          nl: "Moed: ik sta er niet alleen voor.",
          en: "Courage: I don't face this alone.",
          ar: "الشجاعة: لست وحدي.",
        },
      ],
      tarbiya: [
        {
          nl: "Zeg bij het weggaan samen: bismillaah, ik vertrouw op Allaah.",
          en: "Say together when leaving the house: bismillaah, I rely on Allaah.",
          ar: "قولوا معًا عند الخروج: بسم الله، توكّلت على الله.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De voeten: eerst doen wat je kunt, dan pas loslaten.",
          en: "The feet: first do what you can, then let go.",
          ar: "القدم: تسعى أوّلًا، ثم يطمئنّ القلب.",
        },
      ],
      examples: [
        {
          nl: "Voor een toets: “Je hebt geleerd. Nu leggen we het bij Allaah neer.”",
          en: "Before a test: “You've studied. Now we leave it with Allaah.”",
          ar: "قبل الامتحان: درست واجتهدت، والآن نفوّض الأمر إلى الله.",
        },
        {
          nl: "Bij een zorg in bed: laat uw kind hem noemen, en zeg samen hasboenallaahoe wa ni3mal wakiel.",
          en: "With a worry at bedtime: let your child name it, and say hasbunallaahu wa ni'mal wakeel together.",
          ar: "عند قلق قبل النوم: دعوه يسمّي ما يقلقه، ثم قولوا معًا: حسبنا الله ونعم الوكيل.",
        },
      ],
      howToPresent: {
        nl: "Vertel het verhaal van Ibraahiem, en vraag daarna wat uw kind zelf spannend vindt.",
        en: "Tell the story of Ibraaheem, and then ask what your child finds frightening.",
        ar: "احكوا له قصّة إبراهيم عليه السلام، ثم اسألوه عمّا يخيفه هو.",
      },
    },
    {
      name: "الشَّكُور",
      meaning: {
        nl: "Ash-Shakoer is Degene Die ook het kleinste goede ziet, en er veel meer voor teruggeeft.",
        en: "Ash-Shakoor is the One Who values even the smallest good, and gives far more in return.",
        ar: "الشكور هو الذي يقبل القليل من العمل ويثيب عليه الكثير.",
      },
      evidence: {
        nl: "“En Allaah is waarderend en verdraagzaam.” (at-Taghaaboen: 17)",
        en: "“And Allaah is appreciative and forbearing.” (at-Taghaabun: 17)",
        ar: "﴿وَٱللَّهُ شَكُورٌ حَلِيمٌ﴾ [التغابن: ١٧]",
      },
      explanation: {
        nl: "Kinderen van deze leeftijd krijgen cijfers, en denken gauw dat alleen het beste telt. Bij Allaah telt ook een halve dadel, een glimlach, een gebed dat nog niet zo goed ging. Hij kijkt naar wat iemand kon en wilde.",
        en: "Children of this age are given marks, and soon think that only the best counts. With Allaah half a date counts too, and a smile, and a prayer that didn't go so well yet. He looks at what a person could do and wanted to do.",
        ar: "يأخذ الطفل في هذا السنّ الدرجات، فيظنّ أنّ الأفضل وحده له قيمة. وعند الله لنصف التمرة قيمة، وللابتسامة، ولصلاة لم يحسنها بعد. فهو يعلم ما يقدر عليه العبد وما أراده.",
      },
      reason: {
        nl: "Op school wordt vergeleken. Hier niet.",
        en: "School compares. This Name doesn't.",
        ar: "المدرسة تقارن بينه وبين غيره، وهذا الاسم يريحه من المقارنة.",
      },
      targhib_tarhib: {
        nl: "Niets goeds is te klein om te doen. Wie alleen goed doet voor applaus, stopt als het stil wordt.",
        en: "No good deed is too small to do. Whoever does good only for applause stops when it goes quiet.",
        ar: "لا خير أصغر من أن يُفعل. ومن لم يعمل إلا للتصفيق توقّف إذا سكت الناس.",
      },
      tasfiya: [
        {
          nl: "Vraag na school niet eerst naar het cijfer.",
          en: "Don't ask about the mark first after school.",
          ar: "لا تبدؤوا بعد المدرسة بالسؤال عن الدرجة.",
        },
      ],
      tazkiya: [
        {
          nl: "Plezier: wat ik doe, doet ertoe.",
          en: "Joy: what I do matters.",
          ar: "الفرح: لعملي قيمة.",
        },
      ],
      tarbiya: [
        {
          nl: "Kies elke vrijdag één kleine goede daad en doe die de hele week.",
          en: "Choose one small good deed each Friday and do it all week.",
          ar: "اختاروا كلّ جمعة خيرًا صغيرًا وداوموا عليه الأسبوع كلّه.",
        },
      ],
      tarbiya_jawarih: [
        {
          nl: "De tong: bedank elke dag iemand die het niet verwacht.",
          en: "The tongue: each day thank someone who doesn't expect it.",
          ar: "اللسان: يشكر كلّ يوم شخصًا لا يتوقّع ذلك.",
        },
      ],
      examples: [
        {
          nl: "Bij een matig cijfer: “Ik zag hoe je oefende. Dat gaat bij Allaah niet verloren.”",
          en: "At a poor mark: “I saw how you practised. With Allaah that isn't lost.”",
          ar: "عند درجة ضعيفة: رأيت اجتهادك، وهو لا يضيع عند الله.",
        },
        {
          nl: "Bij de afwas: “Jij vond het niets bijzonders. Allaah wel.”",
          en: "At the washing-up: “You thought it was nothing much. Allaah values it.”",
          ar: "عند غسل الصحون: تراه عملًا بسيطًا، وهو عند الله ليس كذلك.",
        },
      ],
      howToPresent: {
        nl: "Betrap uw kind op iets kleins en goeds, en noem dan de Naam.",
        en: "Catch your child doing something small and good, and then mention the Name.",
        ar: "انتظروا حتى يفعل خيرًا صغيرًا، ثم اذكروا له الاسم.",
      },
    },
  ],
};
