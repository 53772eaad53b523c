/*
 * Holds the parenting guide for children from birth to two years as one constant object, with its
 * prose written out in Dutch, English and Arabic. Two lists carry the content: traits of the
 * child, each built by a composeTrait call, and heart actions, written as plain literals whose
 * Qur'an source comes from inQuran. Three label constants sort six of the eight traits into age
 * bands, and these six also carry the same eight aspect keys. The other two traits pass only a
 * name and guidance. All of it is evaluated once, when the module is first loaded, so the
 * constants must stand above the object that uses them.
 */
import { composeTrait, inQuran } from "../compose";
import type { FitrahAgeGroup } from "../types";

/**
 * Three traits in a row pass this same object as sub_phase: attachment, turning to sound and
 * following with the eyes. Rewording it therefore changes the label for all three at once, and a
 * trait moves to another band by naming another constant. The limit of six months is also written
 * into the prose: the sound trait advises a hearing test if there is no turning towards the voice
 * by six months, and the eye trait uses four months, which falls inside the band. Moving the limit
 * means rereading those texts too.
 */
const TO_SIX_MONTHS = {
  nl: "Eerste categorie: van geboorte tot zes maanden",
  en: "First category: from birth to six months",
  ar: "الفئة الأولى: من الولادة إلى ستّة أشهر",
};

/**
 * Starts at the six months where the first band ends, so the bands join without a gap; a change to
 * either limit has to be made in both labels, in all three languages. The ordinal is part of the
 * text and isn't computed from a position: a new band placed before this one would mean rewriting
 * "Second category" here and "Third category" in the next label by hand. Only the trait about
 * reaching out and exploring uses it.
 */
const TO_ONE_YEAR = {
  nl: "Tweede categorie: van zes maanden tot een jaar",
  en: "Second category: from six months to one year",
  ar: "الفئة الثانية: من ستّة أشهر إلى سنة",
};

/**
 * Closes the range: its upper limit of two years matches the id "0-2" and the title of the group,
 * so these have to change together. It labels the general trait about copying and the one about
 * wanting to do things alone. The two short traits between them, copying words and copying deeds,
 * pass no sub_phase, so this label isn't handed to composeTrait for them, although they sit
 * between two traits that have it.
 */
const TO_TWO_YEARS = {
  nl: "Derde categorie: van een tot twee jaar",
  en: "Third category: from one to two years",
  ar: "الفئة الثالثة: من سنة إلى سنتين",
};

/**
 * The type annotation makes the compiler check this literal here, not where it's imported. Order
 * in fitrahTraits carries meaning: the Arabic names of copying words and copying deeds begin with
 * the list letters أ and ب, so both must stay directly after the general copying trait. In
 * heartActions nothing ties a daleel to its reference; "2:165" means surah 2, verse 165, so a
 * changed quotation needs its inQuran arguments changed by hand. The four ids there are distinct,
 * and "patience" is also an aspect key, so searches find both. Quotes inside the texts are curly
 * because a straight one would end the string.
 */
export const FITRAH_AGE_0_2: FitrahAgeGroup = {
  id: "0-2",
  title: { nl: "Baby's van 0 tot 2 jaar", en: "Babies from 0 to 2 years", ar: "الرضع من 0 إلى 2 سنة" },
  subtitle: {
    nl: "Zuigelingenfase - Basis van de fitrah",
    en: "Infancy phase - Foundation of fitrah",
    ar: "مرحلة الرضاعة - أساس الفطرة",
  },
  description: {
    nl: "Wat uw kind nu aan veiligheid en liefde krijgt, wordt de grond waarop later het vertrouwen in Allaah groeit.",
    en: "The safety and love your child receives now become the ground in which trust in Allaah will grow.",
    ar: "ما يجده طفلكم الآن من أمان وحبّ هو الأرض التي تنبت فيها الثقة بالله.",
  },
  fitrahTraits: [
    composeTrait({
      trait: { nl: "Gehechtheid aan de moeder", en: "Attachment to the mother", ar: "تعلّق الرضيع بأمّه" },
      sub_phase: TO_SIX_MONTHS,
      guidance: {
        nl: "Uw kind kent uw geur, uw stem en uw armen, en wordt daar rustig van. Antwoord vlug als het huilt en draag het veel: verwennen kan op deze leeftijd niet. Zo leert het dat er voor hem gezorgd wordt.",
        en: "Your baby knows your smell, your voice and your arms, and finds calm in them. Respond quickly to crying and hold your baby often: you can't spoil a child at this age. This is how a baby learns that someone will always come.",
        ar: "يعرف الرضيع رائحة أمّه وصوتها وذراعيها فيهدأ. أجيبوا بكاءه سريعًا واحملوه كثيرًا، فلا دلال يضرّه في هذا السنّ، وبهذا يتعلّم أنّ هناك من يرعاه.",
      },
      aspects: {
        self_leadership: {
          nl: "Zeg zachtjes bismillaah als u gaat voeden. Wat een kind steeds weer hoort op een veilige plek, wordt de stem waarmee het later zichzelf leidt: ik begin met de Naam van Allaah.",
          en: "Say bismillaah softly before you feed. What a child hears again and again in a safe place becomes the voice with which they later lead themselves: I begin with the Name of Allaah.",
          ar: "قولوا بسم الله بصوت هادئ عند الرضاعة، فما يسمعه الطفل مرّة بعد مرّة وهو آمن يصير الصوت الذي يقود به نفسه: أبدأ باسم الله.",
        },
        emotions: {
          nl: "Huilen is de taal van uw kind, geen aanstellerij. Til het op, zeg wat u ziet (“je hebt honger”, “je schrok”) en adem zelf rustig: uw kalmte gaat op uw kind over.",
          en: "Crying is your baby's language, not a trick. Pick your baby up, say what you see (“you're hungry”, “that gave you a fright”) and breathe slowly yourself: your calm passes on.",
          ar: "البكاء لغة الرضيع وليس حيلة. احملوه وسمّوا ما ترون: أنت جائع، أفزعك الصوت. وتنفّسوا بهدوء، فسكينتكم تنتقل إليه.",
        },
        sincerity: {
          nl: "Vraag uzelf 's nachts eens af voor wie u opstaat. Wie zijn kind verzorgt om Allaah tevreden te stellen, mag bij elke voeding en elke schone luier op Zijn beloning hopen.",
          en: "When you get up at night, ask yourself for whom you do it. Whoever cares for a child to please Allaah may hope for His reward with every feed and every clean nappy.",
          ar: "إذا قمتم إليه ليلًا فاسألوا أنفسكم: لمن أقوم؟ فمن رعى ولده ابتغاء مرضاة الله رجا الأجر في كلّ رضعة وكلّ عناية.",
        },
        love_fear: {
          nl: "Begin met liefde; voor vrees is het nog veel te vroeg. Maak uw kind nooit bang om het stil te krijgen: van angst leert het geen ontzag, alleen onrust.",
          en: "Begin with love; it is far too early for fear. Never frighten your baby into silence: fear teaches no reverence at this age, only unrest.",
          ar: "ابدؤوا بالمحبة، فليس هذا سنّ الخوف. ولا تفزعوا الطفل أبدًا ليسكت، فالفزع لا يعلّمه التعظيم وإنما يعلّمه القلق.",
        },
        patience: {
          nl: "Geduld begint bij u. Kunt u niet meer, leg uw kind dan veilig in bed, loop even weg, vraag om hulp en kom terug. Schud een baby nooit, ook niet als u ten einde raad bent.",
          en: "Patience begins with you. When you can't take any more, lay your baby safely in the cot, step away, ask for help and come back. Never shake a baby, however desperate you feel.",
          ar: "الصبر يبدأ منكم. إذا نفدت طاقتكم فضعوه في سريره آمنًا وابتعدوا قليلًا واطلبوا العون ثم عودوا. ولا تهزّوا الرضيع أبدًا.",
        },
        advice: {
          nl: "Laat ook de vader dragen, wassen en troosten. Een kind kan zich aan meer dan één mens hechten, en de moeder komt aan haar rust toe.",
          en: "Let the father carry, bathe and comfort too. A child can become attached to more than one person, and the mother gets her rest.",
          ar: "ليحمله الأب أيضًا ويغسله ويواسيه، فالطفل يتعلّق بأكثر من شخص، والأمّ تأخذ حظّها من الراحة.",
        },
        time_management: {
          nl: "Leg uw telefoon weg tijdens het voeden. Aan tien minuten echte aandacht heeft uw kind meer dan aan een uur waarin u er half bij bent.",
          en: "Put your phone away while you feed. Ten minutes of real attention do more for your child than an hour in which you are only half there.",
          ar: "أبعدوا الهاتف وقت الرضاعة، فعشر دقائق من الحضور الكامل خير لطفلكم من ساعة وأنتم منشغلون عنه.",
        },
        knowing_enemies: {
          nl: "De satan fluistert dat u tekortschiet, of dat dit werk niets voorstelt. Zoek toevlucht bij Allaah en ga door met het kleine dat u kunt.",
          en: "Satan whispers that you are failing, or that this work amounts to nothing. Seek refuge with Allaah and carry on with the little you can do.",
          ar: "يوسوس الشيطان بأنكم مقصّرون، أو بأنّ هذا العمل لا قيمة له. استعيذوا بالله وداوموا على القليل الذي تقدرون عليه.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Zich omdraaien naar geluid", en: "Turning towards sounds", ar: "التفات الرضيع إلى الأصوات" },
      sub_phase: TO_SIX_MONTHS,
      guidance: {
        nl: "Uw kind herkent uw stem en draait het hoofd ernaartoe. Praat bij alles wat u doet, wacht even, en antwoord op elk geluidje alsof het een woord is. Lees elke dag wat Qur'aan voor, met uw eigen stem, hoe u ook leest.",
        en: "Your baby recognises your voice and turns towards it. Talk as you go about your day, pause, and answer every little sound as if it were a word. Recite some Qur'aan each day in your own voice, however you read.",
        ar: "يعرف الرضيع صوتكم فيلتفت إليه. كلّموه في كلّ ما تعملون، ثم انتظروا وأجيبوا كلّ صوت منه كأنه كلمة. وأسمعوه كلّ يوم شيئًا من القرآن بصوتكم أنتم.",
      },
      aspects: {
        self_leadership: {
          nl: "Noem Allaah bij wat uw kind hoort: de regen, de adhaan, een vogel. Zo leert het later vanzelf luisteren naar wat het belangrijkst is, en dat zijn de woorden van Allaah.",
          en: "Mention Allaah when your baby hears something: rain, the adhaan, a bird. Later it will come naturally to listen first to what matters most, the words of Allaah.",
          ar: "اذكروا الله عند ما يسمعه طفلكم من مطر وأذان وعصفور، فيسهل عليه إذا كبر أن يصغي أوّلًا إلى أحقّ ما يُسمع، وهو كلام الله.",
        },
        emotions: {
          nl: "Een baby begrijpt de toon eerder dan de woorden. Spreek zacht, ook tegen elkaar: geschreeuw in huis maakt ook een kind onrustig dat er nog niets van verstaat.",
          en: "A baby understands the tone long before the words. Speak gently, to each other as well: shouting at home unsettles even a child who can't follow a word of it.",
          ar: "يفهم الرضيع النبرة قبل الكلمات. فليكن كلامكم ليّنًا، وفيما بينكم أيضًا، فالصراخ في البيت يقلق الطفل وإن لم يفهم منه شيئًا.",
        },
        sincerity: {
          nl: "Lees voor Allaah, en niet om later te kunnen vertellen hoe vroeg uw kind iets kende. Wat u voor Hem doet, houdt u ook vol als niemand het hoort.",
          en: "Recite for Allaah, not to be able to tell others how early your child knew something. What you do for Him, you keep up even when no one is listening.",
          ar: "اقرؤوا لله، لا لتحدّثوا الناس بما حفظ ولدكم وهو صغير. فما كان لله دمتم عليه وإن لم يسمعه أحد.",
        },
        love_fear: {
          nl: "Laat de Qur'aan horen bij uw schoot, uw warmte en uw glimlach. Zo komt de liefde ervoor vóór de uitleg. Zet het geluid nooit zo hard dat uw kind schrikt.",
          en: "Let the Qur'aan belong with your lap, your warmth and your smile, so that love for it comes before any explanation. Never play it so loud that your baby is startled.",
          ar: "ليرتبط القرآن عنده بحضنكم ودفئكم وابتسامتكم، فتسبق محبته الشرح. ولا ترفعوا الصوت حتى يفزع.",
        },
        patience: {
          nl: "U praat maandenlang zonder antwoord, en dat vraagt geduld. Elk woord telt toch mee. De eerste woorden van uw kind komen op hun eigen tijd.",
          en: "You will talk for months without an answer, and that takes patience. Every word counts all the same. Your child's first words will come in their own time.",
          ar: "تكلّمونه أشهرًا بلا جواب، وهذا يحتاج إلى الصبر. ومع ذلك لا تضيع كلمة، وكلماته الأولى تأتي في وقتها.",
        },
        advice: {
          nl: "Schrikt uw kind nergens van, of draait het zich na een half jaar nog niet naar uw stem? Laat dan het gehoor onderzoeken en wacht niet af.",
          en: "If no noise startles your baby, or if by six months there is still no turning towards your voice, have the hearing tested and don't wait.",
          ar: "إن كان لا يفزع من صوت، أو بلغ ستّة أشهر ولم يلتفت إلى صوتكم، فافحصوا سمعه ولا تنتظروا.",
        },
        time_management: {
          nl: "Kies een vast moment, zoals het slapengaan, voor een korte soerah. Een paar minuten elke dag zijn beter dan af en toe een lange opname.",
          en: "Choose a fixed moment, such as bedtime, for a short surah. A few minutes every day are better than a long recording now and then.",
          ar: "اختاروا وقتًا ثابتًا كوقت النوم لسورة قصيرة، فدقائق كلّ يوم خير من تسجيل طويل بين حين وآخر.",
        },
        knowing_enemies: {
          nl: "Een scherm dat altijd aanstaat lijkt gezelschap, maar het verdringt uw stem en brengt in huis wat u nooit zou uitnodigen. Zet het uit, en laat het ook eens stil zijn.",
          en: "A screen that is always on seems like company, but it crowds out your voice and brings in what you would never invite. Switch it off, and let there be silence at times.",
          ar: "الشاشة التي لا تنطفئ تبدو مؤنسة، لكنها تزاحم صوتكم وتُدخل البيت ما لا ترضونه. أطفئوها، ودعوا للهدوء نصيبًا.",
        },
      },
    }),
    composeTrait({
      trait: {
        nl: "Gezichten en dingen met de ogen volgen",
        en: "Following faces and objects with the eyes",
        ar: "تتبّع الوجوه والأشياء بالعينين",
      },
      sub_phase: TO_SIX_MONTHS,
      guidance: {
        nl: "Uw gezicht is het eerste wat uw kind leert lezen. Kom dichtbij, kijk het rustig aan en wacht tot het terugkijkt. Beweeg iets moois langzaam voor de ogen langs en zeg wat het is. Kijkt uw kind weg, dan is het genoeg geweest.",
        en: "Your face is the first thing your baby learns to read. Come close, look calmly and wait for a look back. Move something pretty slowly past the eyes and say what it is. When your baby looks away, that is enough for now.",
        ar: "وجهكم أوّل ما يتعلّم الرضيع قراءته. اقتربوا وانظروا إليه بهدوء حتى ينظر إليكم، وحرّكوا أمام عينيه شيئًا جميلًا ببطء وسمّوه. فإذا أعرض ببصره فقد اكتفى.",
      },
      aspects: {
        self_leadership: {
          nl: "Wijs en vertel: kijk, de maan, Allaah heeft haar gemaakt. Wie van jongs af bij het kijken aan de Maker denkt, leert later makkelijker de eigen blik te leiden.",
          en: "Point and tell: look, the moon, Allaah made it. Those who learn early to think of the Maker when they look, find it easier later to guide their own eyes.",
          ar: "أشيروا وقولوا: انظر إلى القمر، الله خلقه. فمن تعوّد من صغره أن يذكر الخالق إذا نظر، سهل عليه إذا كبر أن يقود بصره.",
        },
        emotions: {
          nl: "Op uw gezicht leest uw kind of het veilig is. Lach terug als het lacht. Verdriet hoeft u niet te verbergen, maar blijft u weken somber, praat dan met uw huisarts of verloskundige.",
          en: "Your baby reads in your face whether all is well. Smile back at a smile. You needn't hide your sadness, but if you feel low for weeks, talk to your doctor or midwife.",
          ar: "يقرأ طفلكم في وجهكم هل هو آمن، فابتسموا إذا ابتسم. ولا حرج أن يرى حزنكم، لكن إن دام الحزن أسابيع فاستشيروا الطبيب.",
        },
        sincerity: {
          nl: "Kijk naar uw kind als naar iets wat Allaah u toevertrouwt, en niet als iets om mee te pronken. De foto voor anderen kan wachten; dit ogenblik is voor Hem.",
          en: "Look at your child as a trust from Allaah, not as something to show off. The photo for others can wait; this moment is for Him.",
          ar: "انظروا إلى طفلكم على أنه أمانة من الله لا زينة تتباهون بها. فالصورة التي للناس تنتظر، وهذه اللحظة لله.",
        },
        love_fear: {
          nl: "Laat uw ogen zeggen: ik ben blij met jou. Een strenge blik vertelt een baby niets over goed en kwaad, alleen dat de liefde even weg is.",
          en: "Let your eyes say: I'm so glad you're here. A stern look tells a baby nothing about right and wrong, only that the love has gone for a moment.",
          ar: "لتقل عيونكم: نحن نفرح بك. فالنظرة القاسية لا تعلّم الرضيع صوابًا ولا خطأ، وإنما تشعره بأنّ المحبة غابت.",
        },
        patience: {
          nl: "De eerste weken kijkt een baby kort en ziet hij alles wazig. Heb geduld, probeer het later nog eens, en vergelijk uw kind niet met dat van een ander.",
          en: "In the first weeks a baby looks only briefly and sees everything blurred. Be patient, try again later, and don't compare your child with anyone else's.",
          ar: "في الأسابيع الأولى ينظر الرضيع قليلًا ولا يرى بوضوح. فعليكم بالصبر، وأعيدوا المحاولة لاحقًا، ولا تقارنوه بغيره.",
        },
        advice: {
          nl: "Neem uw kind mee naar het raam of onder een boom; veel speelgoed is niet nodig. Volgt het met vier maanden nog niets met de ogen, laat er dan naar kijken.",
          en: "Take your baby to the window or under a tree; there is no need for many toys. If at four months the eyes still follow nothing, have them checked.",
          ar: "خذوه إلى النافذة أو تحت شجرة، ولا حاجة إلى كثرة الألعاب. وإن بلغ أربعة أشهر ولم تتبع عيناه شيئًا فافحصوا بصره.",
        },
        time_management: {
          nl: "Verschonen doet u vele keren per dag. Maak er uw vaste kijkmoment van: even niet haasten, aankijken, een paar woorden.",
          en: "You change nappies many times a day. Make that your regular time to look at each other: no hurry for a moment, eye to eye, a few words.",
          ar: "تغيير الحفاض يتكرّر كلّ يوم مرّات، فاجعلوه موعدًا للنظر: توقّفوا عن العجلة لحظة، وانظروا إليه، وكلّموه بكلمات.",
        },
        knowing_enemies: {
          nl: "Bewegende beelden trekken de ogen sterker dan een gezicht, en juist als u moe bent lijken ze een uitkomst. Houd schermen weg bij uw kind, en kijk er zelf ook minder naar.",
          en: "Moving pictures draw the eyes more strongly than a face, and seem a solution just when you are tired. Keep screens away from your baby, and look at them less yourself.",
          ar: "الصور المتحرّكة تجذب العين أكثر من الوجه، وتبدو حلًّا وأنتم متعبون. أبعدوا الشاشات عن طفلكم، وأقلّوا من النظر إليها أمامه.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Alles willen pakken en ontdekken", en: "Reaching out and exploring", ar: "حبّ اللمس والاستكشاف" },
      sub_phase: TO_ONE_YEAR,
      guidance: {
        nl: "Uw kind leert met handen en mond. Maak de kamer veilig, dan hoeft u niet de hele dag nee te zeggen. Geef gewone dingen om te voelen, blijf in de buurt, en zeg alhamdoelillaah als er iets nieuws lukt.",
        en: "Your child learns with hands and mouth. Make the room safe, and you won't have to say no all day. Offer everyday things to feel, stay close, and say alhamdulillaah when something new succeeds.",
        ar: "يتعلّم طفلكم بيديه وفمه. اجعلوا الغرفة آمنة فلا تحتاجوا إلى قول لا طول اليوم، وأعطوه أشياء من البيت يلمسها، وابقوا قريبين منه، واحمدوا الله إذا نجح في شيء جديد.",
      },
      aspects: {
        self_leadership: {
          nl: "Laat uw kind zelf proberen wat veilig kan, en zeg erbij: Allaah gaf je handen om goed mee te doen. Zo groeit er een kind dat durft, en weet van Wie zijn kracht komt.",
          en: "Let your child try alone whatever is safe, and add: Allaah gave you hands to do good with. So grows a child who dares, and who knows from Whom strength comes.",
          ar: "دعوه يجرّب بنفسه ما لا خطر فيه وقولوا: الله أعطاك يدين تفعل بهما الخير. فينشأ جريئًا وهو يعلم ممّن قوّته.",
        },
        emotions: {
          nl: "Ontdekken geeft blijdschap, en boosheid als iets niet lukt. Zeg wat u ziet en help een klein beetje: “Hij wil er niet in, hè? Samen proberen?”",
          en: "Exploring brings joy, and anger when something won't work. Say what you see and help just a little: “It won't go in, will it? Shall we try together?”",
          ar: "في الاستكشاف فرح، وفيه غضب إذا تعسّر شيء. صفوا ما ترون وساعدوه قليلًا: لا تدخل؟ هيّا نجرّب معًا.",
        },
        sincerity: {
          nl: "Gun uw kind zijn eigen tempo. U brengt een dienaar van Allaah groot; wie er het eerst kruipt of loopt, doet er niet toe.",
          en: "Let your child go at their own pace. You are raising a servant of Allaah; it doesn't matter who crawls or walks first.",
          ar: "دعوا طفلكم يمضي على مهله، فأنتم تربّون عبدًا لله، ولا يهمّ من حبا أو مشى قبل غيره.",
        },
        love_fear: {
          nl: "Houd tegen wat gevaarlijk is, met uw arm en een rustig “heet”. Geef nooit een tik op een hand die wil ontdekken: uw kind moet bij u komen schuilen, niet voor u.",
          en: "Stop what is dangerous with your arm and a calm “hot”. Never smack a hand that wants to explore: your child should hide with you, not from you.",
          ar: "امنعوه من الخطر بذراعكم وبكلمة هادئة: حارّ. ولا تضربوا يدًا تريد أن تستكشف، فالطفل يلجأ إليكم ولا يهرب منكم.",
        },
        patience: {
          nl: "Honderd keer valt de lepel, en honderd keer kijkt uw kind waar hij blijft. Dat is geen plagen maar leren. Raap hem met geduld op, en stop gerust als het genoeg is.",
          en: "A hundred times the spoon drops, and a hundred times your child looks where it went. That is learning, not teasing. Pick it up with patience, and feel free to stop when it's enough.",
          ar: "تسقط الملعقة مئة مرّة وينظر طفلكم أين ذهبت. هذا تعلّم لا عناد. ارفعوها مع الصبر، ولا بأس أن تتوقّفوا إذا تعبتم.",
        },
        advice: {
          nl: "Kruip zelf eens door de kamer. Dan ziet u wat uw kind ziet: snoeren, een trap, schoonmaakmiddel, kleine dingen die in de keel kunnen blijven steken.",
          en: "Crawl through the room yourself. You will see what your child sees: cords, a staircase, cleaning products, small things that can get stuck in the throat.",
          ar: "ازحفوا في الغرفة بأنفسكم فترون ما يراه: أسلاكًا ودرجًا وموادّ تنظيف وأشياء صغيرة قد يختنق بها.",
        },
        time_management: {
          nl: "Ga elke dag even mee op de grond zitten, het liefst na een slaapje, als u beiden fris bent. Ruim daarna samen op: dat is ook spel.",
          en: "Sit on the floor together for a while each day, ideally after a nap, when you are both fresh. Then tidy up together: that's play as well.",
          ar: "اجلسوا معه على الأرض كلّ يوم قليلًا، والأفضل بعد نومه وأنتم نشطون. ثم رتّبوا معًا، فهذا لعب أيضًا.",
        },
        knowing_enemies: {
          nl: "Haast en een opgeruimd huis kunnen ongemerkt belangrijker worden dan het kind zelf. Laat de satan u dat niet mooi voorstellen: de rommel gaat voorbij, en deze maanden ook.",
          en: "Hurry and a tidy house can quietly become more important than the child. Don't let Satan make that look right: the mess will pass, and so will these months.",
          ar: "قد تصير العجلة وترتيب البيت أهمّ من الطفل وأنتم لا تشعرون. فلا يزيّن لكم الشيطان ذلك، فالفوضى تمضي وهذه الأشهر تمضي أيضًا.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Nadoen wat het ziet en hoort", en: "Copying what they see and hear", ar: "المحاكاة والتقليد" },
      sub_phase: TO_TWO_YEARS,
      guidance: {
        nl: "Uw kind doet u na, ook als u het niet merkt. Bid waar het u kan zien, en stuur het niet weg als het ernaast komt staan of op uw rug klimt. Wat u voordoet, blijft beter hangen dan wat u uitlegt.",
        en: "Your child copies you, even when you don't notice. Pray where you can be seen, and don't send your child away for standing beside you or climbing on your back. What you show stays longer than what you explain.",
        ar: "يقلّدكم طفلكم وأنتم لا تشعرون. صلّوا حيث يراكم، ولا تبعدوه إذا وقف بجانبكم أو صعد على ظهوركم. فما يراه منكم أثبت ممّا تشرحونه له.",
      },
      aspects: {
        self_leadership: {
          nl: "Doe hardop voor hoe u zichzelf leidt: “Ik ben boos, ik ga even zitten.” “Eerst bismillaah.” Zo krijgt uw kind woorden die het later tegen zichzelf kan zeggen.",
          en: "Show aloud how you lead yourself: “I'm angry, so I'll sit down.” “Bismillaah first.” That gives your child words to say to themselves one day.",
          ar: "أسمعوه كيف تقودون أنفسكم: أنا غاضب، سأجلس. بسم الله أوّلًا. فتكون له كلمات يقولها لنفسه إذا كبر.",
        },
        emotions: {
          nl: "Ook hoe u met een tegenslag omgaat wordt nagedaan. Bent u uitgevallen, zeg dan sorry en troost. Uw kind leert zo dat het weer goed kan komen.",
          en: "The way you take a setback is copied too. If you lost your temper, say sorry and comfort. That is how your child learns that things can be put right.",
          ar: "ويقلّدكم أيضًا في تلقّي ما يسوء. فإن غضبتم عليه فاعتذروا إليه وواسوه، فيتعلّم أنّ الخطأ يُصلَح.",
        },
        sincerity: {
          nl: "Doe het goede niet alleen omdat er kleine ogen kijken. Wat u ook doet als uw kind slaapt, is wat het op den duur van u overneemt.",
          en: "Don't do good only because little eyes are watching. What you also do when your child is asleep is what they will take from you in the end.",
          ar: "لا تعملوا الخير لأنّ عينين صغيرتين تنظران إليكم فحسب. فما تداومون عليه وهو نائم هو الذي يأخذه عنكم في النهاية.",
        },
        love_fear: {
          nl: "Een kind doet na van wie het houdt. Lach, knuffel en speel dus eerst. Nadoen uit angst houdt op zodra u de kamer uit bent.",
          en: "Children copy those they love. So laugh, cuddle and play first. Copying out of fear ends the moment you leave the room.",
          ar: "يقلّد الطفل من يحبّ، فابدؤوا بالضحك والعناق واللعب. أما التقليد خوفًا فينتهي إذا خرجتم من الغرفة.",
        },
        patience: {
          nl: "Nadoen gaat eerst fout: de beker valt om, het woord klinkt anders. Toon geduld, lach niet uit, en zeg of doe het gewoon nog eens goed voor.",
          en: "Copying goes wrong at first: the cup tips over, the word comes out differently. Have patience, don't laugh at your child, and simply say or show it again.",
          ar: "يخطئ التقليد في أوّله: يسقط الكوب ويتغيّر لفظ الكلمة. فتحلّوا بالصبر ولا تسخروا منه، وأعيدوا القول أو الفعل صحيحًا.",
        },
        advice: {
          nl: "Geef een taak die past: een lepel naar tafel brengen, de schoenen naast elkaar zetten. Bedank uw kind, ook als u het werk daarna overdoet.",
          en: "Give a task that fits: carrying a spoon to the table, putting the shoes side by side. Say thank you, even if you do it over afterwards.",
          ar: "كلّفوه بما يناسبه: ملعقة يحملها إلى المائدة، أو حذاءين يصفّهما. واشكروه وإن أعدتم العمل بعده.",
        },
        time_management: {
          nl: "Doe dezelfde dingen in dezelfde volgorde: handen wassen, bismillaah, eten, alhamdoelillaah. Een kind dat weet wat er komt, doet vanzelf mee.",
          en: "Do the same things in the same order: wash hands, bismillaah, eat, alhamdulillaah. A child who knows what comes next joins in naturally.",
          ar: "اجعلوا للأعمال ترتيبًا ثابتًا: غسل اليدين ثم بسم الله ثم الطعام ثم الحمد لله. فإذا عرف الطفل ما يأتي شارك من نفسه.",
        },
        knowing_enemies: {
          nl: "Een lelijk woord uit een kindermond klinkt grappig, en zo wordt kwaad gewoon. Lach er niet om en word niet boos; geef een beter woord en ga verder.",
          en: "An ugly word sounds funny from a small mouth, and that is how bad things become normal. Don't laugh and don't get angry; offer a better word and move on.",
          ar: "الكلمة السيّئة من فم صغير تُضحك، وهكذا يهون القبيح. لا تضحكوا ولا تغضبوا، وأعطوه كلمة أحسن منها وامضوا.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Woorden nadoen", en: "Copying words", ar: "أ. تقليد الأقوال" },
      guidance: {
        nl: "Zeg de kleine woorden van de dag steeds op dezelfde plek: salaam bij de deur, bismillaah bij het eten, alhamdoelillaah na het niezen. Eén woord tegelijk is genoeg, en opzeggen voor bezoek hoeft niet.",
        en: "Say the small words of the day always in the same place: salaam at the door, bismillaah before eating, alhamdulillaah after sneezing. One word at a time is plenty, and there is no need to perform for guests.",
        ar: "قولوا كلمات اليوم الصغيرة في مواضعها: السلام عند الباب، وبسم الله عند الطعام، والحمد لله بعد العطاس. وتكفي كلمة واحدة في كلّ مرّة، ولا حاجة أن يردّدها أمام الضيوف.",
      },
    }),
    composeTrait({
      trait: { nl: "Daden nadoen", en: "Copying deeds", ar: "ب. تقليد الأفعال" },
      guidance: {
        nl: "Leg een klein kleedje naast het uwe en laat uw kind buigen, gaan zitten en weer weglopen. Geef samen iets weg: laat de kleine hand het geldstuk of de boterham aanreiken.",
        en: "Lay a small mat next to yours and let your child bow, sit down and wander off again. Give something away together: let the little hand pass on the coin or the bread.",
        ar: "افرشوا له سجّادة صغيرة بجانبكم ودعوه يركع ويجلس ثم ينصرف. وتصدّقوا معًا، ولتكن يده الصغيرة هي التي تعطي.",
      },
    }),
    composeTrait({
      trait: { nl: "Zelf willen doen", en: "Wanting to do it alone", ar: "الرغبة في الاعتماد على النفس" },
      sub_phase: TO_TWO_YEARS,
      guidance: {
        nl: "“Nee” en “zelf” horen bij deze leeftijd: uw kind ontdekt dat het een eigen wil heeft. Laat het kiezen waar het kan, tussen twee dingen die allebei goed zijn. Wat niet kan, zegt u kort en vriendelijk, en daar blijft u bij.",
        en: "“No” and “me do it” belong to this age: your child is discovering a will of their own. Offer a choice where you can, between two things that are both fine. What can't be, you say briefly and kindly, and then you keep to it.",
        ar: "كلمة لا وكلمة وحدي من طبيعة هذا السنّ، فطفلكم يكتشف أنّ له إرادة. خيّروه حيث يمكن بين أمرين كلاهما حسن، وما لا يمكن فقولوه بإيجاز ولطف واثبتوا عليه.",
      },
      aspects: {
        self_leadership: {
          nl: "Een eigen wil is een gave van Allaah. Breek die niet, maar leer haar het goede te kiezen: “Zeg je zelf bismillaah, of doen we het samen?”",
          en: "A will of one's own is a gift from Allaah. Don't break it, but teach it to choose what is good: “Will you say bismillaah yourself, or shall we say it together?”",
          ar: "الإرادة هبة من الله، فلا تكسروها، بل علّموه أن يختار بها الخير: تقول بسم الله وحدك أم نقولها معًا؟",
        },
        emotions: {
          nl: "Een driftbui is te veel gevoel in een klein lijf. Blijf erbij, praat weinig en troost als de bui zakt. Straf is niet nodig, en toegeven ook niet.",
          en: "A tantrum is too much feeling in a small body. Stay close, say little, and comfort when it subsides. There is no need to punish, nor to give in.",
          ar: "نوبة الغضب شعور كبير في جسم صغير. ابقوا بقربه وأقلّوا الكلام وواسوه إذا هدأ، ولا حاجة إلى العقاب ولا إلى الاستجابة لما منعتم.",
        },
        sincerity: {
          nl: "In de winkel kijkt iedereen mee. Vraag u dan af wat uw kind nodig heeft, en niet wat de mensen van u vinden. Allaah ziet wat u probeert.",
          en: "In the shop everyone is watching. Ask yourself then what your child needs, not what people think of you. Allaah sees what you are trying to do.",
          ar: "في السوق ينظر إليكم الناس. فاسألوا أنفسكم عمّا يحتاجه طفلكم لا عمّا يقوله الناس، والله يرى ما تجتهدون فيه.",
        },
        love_fear: {
          nl: "Dreig niet met weggaan, met de dokter of met Allaah. Uw kind moet Hem leren kennen als Degene Die van het goede houdt, en u als degene die blijft.",
          en: "Don't threaten to leave, or with the doctor, or with Allaah. Your child should come to know Him as the One Who loves what is good, and you as the one who stays.",
          ar: "لا تهدّدوه بالذهاب عنه ولا بالطبيب ولا بالله. فليعرف ربّه محبًّا للخير، وليعرفكم باقين معه.",
        },
        patience: {
          nl: "Zelf een schoen aantrekken duurt lang. Het geduld dat u nu opbrengt, ziet uw kind, en daar leert het zelf wachten van.",
          en: "Putting on a shoe alone takes time. Your child sees the patience you find now, and learns from it how to wait.",
          ar: "لبس الحذاء وحده يطول. والصبر الذي يراه منكم الآن هو الذي يعلّمه كيف ينتظر.",
        },
        advice: {
          nl: "Zeg wat wél kan: “De muur is niet om op te tekenen, dit papier wel.” Spreek af met de andere ouder wat nee is, zodat het bij u beiden nee is.",
          en: "Say what is allowed: “Walls aren't for drawing, this paper is.” Agree with the other parent on what is a no, so that it is a no with both of you.",
          ar: "قولوا له ما يمكنه فعله: لا نرسم على الجدار، نرسم على هذه الورقة. واتّفقا أنتما الاثنين على الممنوع ليكون ممنوعًا عندكما معًا.",
        },
        time_management: {
          nl: "De meeste buien komen van honger, slaap of haast. Begin tien minuten eerder met aankleden, en doe boodschappen niet vlak voor het slaapje.",
          en: "Most tantrums come from hunger, tiredness or hurry. Start dressing ten minutes earlier, and don't go shopping just before the nap.",
          ar: "أكثر النوبات من الجوع أو النعاس أو العجلة. ابدؤوا اللباس قبل الموعد بعشر دقائق، ولا تذهبوا إلى السوق قبيل نومه.",
        },
        knowing_enemies: {
          nl: "De satan maakt van een dreumes een tegenstander die u moet verslaan. Zoek toevlucht bij Allaah, zak op uw hurken, en u ziet weer een kind.",
          en: "Satan turns a toddler into an opponent you have to beat. Seek refuge with Allaah, get down to eye level, and you will see a child again.",
          ar: "يصوّر لكم الشيطان طفلكم خصمًا عليكم أن تغلبوه. استعيذوا بالله وانزلوا إلى مستوى عينيه، فترون طفلًا من جديد.",
        },
      },
    }),
  ],
  heartActions: [
    {
      id: "love",
      title: { nl: "Liefde (mahabbah)", en: "Love (mahabbah)", ar: "المحبة" },
      description: {
        nl: "Een kind dat liefde krijgt, gaat later makkelijker van Allaah houden, van Wie al het goede komt.",
        en: "A child who is loved will find it easier to love Allaah, from Whom all good comes.",
        ar: "الطفل الذي يذوق الحبّ يسهل عليه أن يحبّ الله الذي منه كلّ خير.",
      },
      method: {
        nl: "Houd uw kind vast, kus het en zeg het hardop: “Allaah heeft jou aan ons gegeven.” Noem Zijn Naam bij alles wat fijn is: melk, een bad, buiten zijn. U hoeft nog niets uit te leggen; dat het samen klinkt, is genoeg.",
        en: "Hold your child, kiss them and say it aloud: “Allaah gave you to us.” Mention His Name with everything pleasant: milk, a bath, being outdoors. There is nothing to explain yet; hearing them together is enough.",
        ar: "ضمّوا طفلكم وقبّلوه وقولوا له: الله وهبك لنا. واذكروا اسم الله مع كلّ ما يحبّ: الحليب والاستحمام والخروج. ولا حاجة إلى الشرح الآن، فيكفي أن يقترن الاسم بالفرح.",
      },
      daleel: {
        nl: "En zij die geloven, hebben Allaah het innigst lief.",
        en: "And those who believe are strongest in their love for Allaah.",
        ar: "وَٱلَّذِينَ ءَامَنُوٓاْ أَشَدُّ حُبࣰّا لِّلَّهِ",
      },
      sources: [inQuran("2:165", "البقرة", "al-Baqarah")],
    },
    {
      id: "rest",
      title: { nl: "Rust bij het gedenken van Allaah", en: "Rest in remembering Allaah", ar: "الطمأنينة بذكر الله" },
      description: {
        nl: "Wat uw kind hoort als het getroost wordt, blijft de plek waar zijn hart rust vindt.",
        en: "What your child hears while being comforted stays the place where the heart finds rest.",
        ar: "ما يسمعه الطفل وهو يُواسى يبقى الموضع الذي يسكن إليه قلبه.",
      },
      method: {
        nl: "Kies een paar korte woorden die u altijd zegt bij het troosten en het slapengaan, zoals subhaanallaah en laa ilaaha illallaah. Zeg ze langzaam, op het ritme van uw adem. Ze brengen ook u tot rust.",
        en: "Choose a few short words that you always say when comforting and at bedtime, such as subhaanallaah and laa ilaaha illallaah. Say them slowly, to the rhythm of your breath. They will calm you as well.",
        ar: "اختاروا كلمات قصيرة تقولونها دائمًا عند المواساة والنوم، مثل سبحان الله ولا إله إلا الله. قولوها ببطء مع أنفاسكم، فتسكن بها قلوبكم أيضًا.",
      },
      daleel: {
        nl: "Weet: bij het gedenken van Allaah komen de harten tot rust.",
        en: "Truly, in the remembrance of Allaah hearts find rest.",
        ar: "أَلَا بِذِكۡرِ ٱللَّهِ تَطۡمَئِنُّ ٱلۡقُلُوبُ",
      },
      sources: [inQuran("13:28", "الرعد", "ar-Ra3d", "ar-Ra'd")],
    },
    {
      id: "gratitude",
      title: { nl: "Dankbaarheid (shoekr)", en: "Gratitude (shukr)", ar: "الشكر" },
      description: {
        nl: "Danken leert uw kind doordat het u hoort danken, lang voordat het zelf praat.",
        en: "Your child learns to give thanks by hearing you do it, long before they can speak.",
        ar: "يتعلّم الطفل الشكر حين يسمعكم تشكرون، قبل أن ينطق بزمن.",
      },
      method: {
        nl: "Zeg alhamdoelillaah na de voeding, na een goede nacht en bij de eerste tand. Bedank ook elkaar waar uw kind bij is. Brengt het u iets, neem het dan aan en wees er blij mee.",
        en: "Say alhamdulillaah after a feed, after a good night and at the first tooth. Thank each other too, with your child there. When your child brings you something, accept it and be glad.",
        ar: "قولوا الحمد لله بعد الرضاعة وبعد ليلة هادئة وعند أوّل سنّ. واشكروا بعضكم بعضًا أمامه، وإذا ناولكم شيئًا فخذوه وافرحوا به.",
      },
      daleel: {
        nl: "Als jullie dankbaar zijn, geef Ik jullie zeker meer.",
        en: "If you are grateful, I will surely give you more.",
        ar: "لَئِن شَكَرۡتُمۡ لَأَزِيدَنَّكُمۡ",
      },
      sources: [inQuran("14:7", "إبراهيم", "Ibraahiem", "Ibraaheem")],
    },
    {
      id: "patience",
      title: { nl: "Geduld (sabr)", en: "Patience (sabr)", ar: "الصبر" },
      description: {
        nl: "Het eerste geduld is heel even wachten, met een stem erbij die zegt dat u komt.",
        en: "The first patience is waiting a very short while, with a voice that says you are coming.",
        ar: "أوّل الصبر انتظار قصير جدًّا مع صوت يقول: أنا قادم.",
      },
      method: {
        nl: "Laat een baby niet lang huilen om hem iets te leren. Zeg: “Ik kom, ik pak je melk”, en kom dan ook. Vanaf een jaar kan het wachten iets langer duren: samen tot drie tellen, of eerst bismillaah. Prijs het wachten, hoe kort ook.",
        en: "Don't leave a baby to cry for long to teach a lesson. Say: “I'm coming, I'm getting your milk”, and then do come. From about one year on the wait can grow a little: count to three together, or say bismillaah first. Praise the waiting, however short.",
        ar: "لا تتركوا الرضيع يبكي طويلًا لتعلّموه. قولوا: أنا قادم بالحليب، ثم تعالوا. وبعد السنة يطول الانتظار قليلًا: عدّوا معه إلى ثلاثة أو ابدؤوا ببسم الله. وامدحوا انتظاره وإن قصر.",
      },
      daleel: {
        nl: "Allaah is met de geduldigen.",
        en: "Allaah is with the patient.",
        ar: "إِنَّ ٱللَّهَ مَعَ ٱلصَّـٰبِرِينَ",
      },
      sources: [inQuran("2:153", "البقرة", "al-Baqarah")],
    },
  ],
};
