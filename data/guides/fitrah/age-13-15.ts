/*
 * Builds the guidance record for parents of children aged 13 to 15, as static text in Dutch,
 * English and Arabic. Traits pass through composeTrait, each tagged with one of two age brackets,
 * while the heart actions are plain object literals whose verse references come from inQuran. All
 * of this is evaluated once, when the module is first loaded, so both helpers must be ready by
 * then; an import cycle through compose could make these calls run too early. The type import is
 * erased at compile time and serves to check the shape of the finished object.
 */
import { composeTrait, inQuran } from "../compose";
import type { FitrahAgeGroup } from "../types";

/**
 * Shared bracket label for the traits on wanting to decide and on doubts, so rewording it here
 * changes both at once. It has to stay above the exported object: that initializer reads it while
 * the module loads, and a const read before its declaration throws a ReferenceError. The age is
 * written out in words in each language, so nothing computes it from the "13-15" id, and the two
 * must be kept in step by hand.
 */
const AT_THIRTEEN = {
  nl: "Eerste categorie: dertien jaar",
  en: "First category: thirteen years",
  ar: "الفئة الأولى: ثلاث عشرة سنة",
};

/**
 * Label for the later bracket, used by the traits on falling in love, explicit images and
 * comparing oneself with others. Together the two labels cover the group without gap or overlap:
 * 13 in the first, 14 and 15 in the second. If a boundary moves, check the prose too: under
 * falling in love, the patience text speaks of being fourteen, which fits here and would be out of
 * place under the first label.
 */
const TO_FIFTEEN = {
  nl: "Tweede categorie: veertien en vijftien jaar",
  en: "Second category: fourteen and fifteen years",
  ar: "الفئة الثانية: أربع عشرة سنة وخمس عشرة",
};

/**
 * Changing the age range means editing the id, the three titles and the bracket labels together.
 * Traits are listed by bracket, first the thirteen-year-old ones. Four of the five give the same
 * eight aspect keys; the one on explicit images passes guidance alone, so aspects can be left out.
 * Translations match in meaning, not word for word, so carry an edit into all three. Inner
 * quotations use curly marks because a straight double quote would end the string. In
 * heartActions, daleel and sources belong together: the text on not despairing goes with "39:53",
 * so replacing one means replacing the other.
 */
export const FITRAH_AGE_13_15: FitrahAgeGroup = {
  id: "13-15",
  title: {
    nl: "Tieners van 13 tot 15 jaar",
    en: "Teenagers from 13 to 15 years",
    ar: "الفتيان والفتيات من 13 إلى 15 سنة",
  },
  subtitle: {
    nl: "Puberteit - De fitrah zoekt haar eigen weg",
    en: "Puberty - Fitrah seeks its own way",
    ar: "مرحلة البلوغ - الفطرة تبحث عن طريقها",
  },
  description: {
    nl: "Uw kind maakt zich los en heeft u toch nodig. Houd de deur open: wie mag vragen, twijfelen en terugkomen, raakt niet verloren.",
    en: "Your child is pulling away and still needs you. Keep the door open: whoever may ask, doubt and come back won't get lost.",
    ar: "يبتعد ولدكم قليلًا وهو ما زال يحتاج إليكم. أبقوا الباب مفتوحًا: فمن استطاع أن يسأل ويرجع لم يضع.",
  },
  fitrahTraits: [
    composeTrait({
      trait: { nl: "Zelf willen beslissen", en: "Wanting to decide", ar: "الرغبة في الاستقلال" },
      sub_phase: AT_THIRTEEN,
      guidance: {
        nl: "Tegenspreken is oefenen met een eigen wil. Kies uw gevechten: aan het gebed, de veiligheid en respect houdt u vast; over kapsel, kleding binnen de grenzen of een rommelige kamer beslist uw kind vaker zelf. Wie op kleine dingen mag winnen, hoeft niet op grote te breken.",
        en: "Arguing back is practice in having a will of one's own. Choose your battles: on prayer, safety and respect you hold the line; on hair, clothes within the limits or an untidy room your child decides more often. Whoever may win on small things needn't break away on big ones.",
        ar: "المجادلة تدريب على أن تكون له إرادة. اختاروا ما تتمسّكون به: الصلاة والسلامة والاحترام. وأمّا تسريحة الشعر وترتيب الغرفة فاتركوا له فيها القرار أكثر. فمن كسب في الصغير لم يحتج إلى أن يتمرّد في الكبير.",
      },
      aspects: {
        self_leadership: {
          nl: "Leg een vraag terug: “Wat zou jij doen als je mij was?” En laat uw kind de gevolgen van een gewone keuze dragen, zoals te laat naar bed en toch op tijd op.",
          en: "Hand the question back: “What would you do if you were me?” And let your child carry the results of an ordinary choice, such as a late night and an early morning.",
          ar: "أعيدوا إليه السؤال: ماذا كنت ستفعل لو كنت مكاني؟ ودعوه يتحمّل نتيجة اختيار عاديّ، كالسهر ثم الاستيقاظ في موعده.",
        },
        emotions: {
          nl: "Slaande deuren gaan over uw kind, niet over u. Zeg: “We praten verder als we allebei rustig zijn”, en kom daar ook op terug.",
          en: "Slammed doors are about your child, not about you. Say: “We'll talk when we're both calm”, and do come back to it.",
          ar: "إغلاق الباب بقوّة يعبّر عن حاله هو، لا عن قدركم عنده. قولوا: نكمل حين نهدأ جميعًا، ثم عودوا إلى الحديث حقًّا.",
        },
        sincerity: {
          nl: "Vraag uzelf of u iets verbiedt om Allaah, of om wat de mensen zeggen. Uw kind voelt het verschil feilloos aan.",
          en: "Ask yourself whether you forbid a thing for Allaah's sake, or for what people will say. Your child senses the difference at once.",
          ar: "اسألوا أنفسكم: أنمنعه لله، أم خوفًا من كلام الناس؟ فهو يشعر بالفرق فورًا.",
        },
        love_fear: {
          nl: "Zeg één keer per dag iets liefs dat niets met prestaties te maken heeft. Zet uw liefde nooit op het spel: “dan ben je mijn kind niet meer” neemt u nooit meer terug.",
          en: "Once a day say something loving that has nothing to do with achievement. Never put your love at stake: “then you're no child of mine” can't be unsaid.",
          ar: "قولوا له كلّ يوم كلمة حبّ لا علاقة لها بالدرجات. ولا تجعلوا حبّكم موضع تهديد أبدًا، فكلمة: لست ولدي، لا تُنسى.",
        },
        patience: {
          nl: "Deze jaren vragen meer geduld dan de nachten met een baby, en ze gaan ook voorbij. Ga zelf ook eens wandelen voordat u antwoordt.",
          en: "These years take more patience than the nights with a baby, and they pass as well. Go for a walk yourself before you answer.",
          ar: "تحتاج هذه السنوات إلى الصبر أكثر من ليالي الرضاعة، وهي تمضي كما مضت. وتمشّوا قليلًا أنتم أيضًا قبل أن تجيبوا.",
        },
        advice: {
          nl: "Eén zin is een raad, tien zinnen zijn lawaai. Zeg het kort, één keer, en houd het daarna bij voordoen.",
          en: "One sentence is advice, ten are noise. Say it briefly, once, and then let your example do the rest.",
          ar: "الجملة الواحدة نصيحة، والعشر ضجيج. قولوها قصيرة مرّة واحدة، ثم اتركوا الباقي للقدوة.",
        },
        time_management: {
          nl: "Spreek samen vaste tijden af, met één avond in de week die van uw kind is. Een afspraak waar het zelf over meepraatte, houdt langer.",
          en: "Agree on fixed times together, with one evening a week that belongs to your child. An agreement they helped to make lasts longer.",
          ar: "اتّفقوا معه على المواعيد، واجعلوا له مساء في الأسبوع يتصرّف فيه. فالاتّفاق الذي شارك فيه أدوم.",
        },
        knowing_enemies: {
          nl: "De satan wil u tegenover elkaar hebben. Zeg midden in een ruzie: “Wij tweeën tegen het probleem”, en zoek toevlucht bij Allaah.",
          en: "Satan wants you facing each other. In the middle of a quarrel say: “You and I against the problem”, and seek refuge with Allaah.",
          ar: "يريد الشيطان أن يوقع بينكم. قولوا في وسط الخلاف: أنا وأنت معًا ضدّ المشكلة، واستعيذوا بالله.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Twijfel en grote vragen", en: "Doubts and big questions", ar: "الأسئلة الكبيرة والشكوك" },
      sub_phase: AT_THIRTEEN,
      guidance: {
        nl: "“Hoe weten we dat Allaah bestaat?” is geen opstand. Schrik niet, zeg: “Goede vraag, die heb ik ook gehad.” Metgezellen van de Profeet ﷺ hadden gedachten die ze niet durfden uitspreken, en hij noemde dat een teken van zuiver geloof (Sahih Muslim).",
        en: "“How do we know that Allaah exists?” is no rebellion. Don't be alarmed, say: “Good question, I've had it too.” Companions of the Prophet ﷺ had thoughts they dared not utter, and he called that a sign of clear faith (Sahih Muslim).",
        ar: "سؤاله: كيف نعرف أنّ الله موجود؟ ليس تمرّدًا. لا تفزعوا، وقولوا: سؤال جيّد، مرّ بي أنا أيضًا. فقد وجد الصحابة في أنفسهم ما استعظموا أن يتكلّموا به، فقال النبي ﷺ: «ذَاكَ صَرِيحُ الإِيمَانِ» [صحيح مسلم، كتاب الإيمان].",
      },
      aspects: {
        self_leadership: {
          nl: "Leer uw kind onderscheid maken: is dit een vraag waar ik een antwoord op zoek, of een gedachte die alleen maar rondzingt? De eerste schrijf je op, de tweede laat je los.",
          en: "Teach your child to tell them apart: is this a question I want answered, or a thought that only goes round and round? Write down the first, let go of the second.",
          ar: "علّموه أن يميّز: أهذا سؤال أبحث عن جوابه، أم خاطر يدور بلا نهاية؟ فالأوّل يكتبه ويبحث عنه، والثاني يتركه.",
        },
        emotions: {
          nl: "Achter “ik geloof er niet meer in” zit soms verdriet: een dode, een ruzie, een gebed dat niet verhoord leek. Vraag daar eerst naar.",
          en: "Behind “I don't believe any more” there is sometimes grief: a death, a quarrel, a prayer that seemed unanswered. Ask about that first.",
          ar: "قد يكون وراء قوله: لم أعد أؤمن، حزن: وفاة، أو خصام، أو دعاء ظنّ أنه لم يُستجب. فاسألوا عن الحزن أوّلًا.",
        },
        sincerity: {
          nl: "Zeg “dat weet ik niet” als u het niet weet, en zoek samen iemand die het wel weet en die vriendelijk is.",
          en: "Say “I don't know” when you don't, and together find someone who does and who is kind.",
          ar: "قولوا: لا أعلم، إن كنتم لا تعلمون، وابحثوا معه عن عالم رفيق يجيبه.",
        },
        love_fear: {
          nl: "Wie om een vraag wordt weggestuurd, stelt hem voortaan aan een ander. Laat merken dat uw liefde niet afhangt van het antwoord.",
          en: "A child turned away over a question takes it elsewhere. Show that your love doesn't hang on the answer.",
          ar: "من طُرد بسبب سؤاله حمله إلى غيركم. فأشعروه أنّ حبّكم له لا يتوقّف على الجواب.",
        },
        patience: {
          nl: "Geloof groeit niet in één gesprek. Heb geduld en blijf ondertussen gewoon samen eten, bidden en lachen.",
          en: "Faith doesn't grow in one conversation. Have patience, and meanwhile simply go on eating, praying and laughing together.",
          ar: "الإيمان لا ينمو في جلسة واحدة. الزموا الصبر، وابقوا تأكلون معًا وتصلّون وتضحكون.",
        },
        advice: {
          nl: "Win geen debat. Geef uw kind iets om te doen: een boek, een les, een nacht onder de sterren. Hulp aan iemand die het nodig heeft, opent ook een hart.",
          en: "Don't win a debate. Give your child something to do: a book, a class, a night under the stars. Helping someone in need opens a heart as well.",
          ar: "ليس المطلوب أن تغلبوه في نقاش. أعطوه ما يفعله: كتابًا، أو درسًا، أو ليلة تحت النجوم. ومساعدة محتاج تفتح القلب أيضًا.",
        },
        time_management: {
          nl: "Grote vragen komen laat op de avond. Blijf daar eens per week voor op, met iets lekkers.",
          en: "Big questions come late at night. Stay up for them once a week, with something nice to eat.",
          ar: "تأتي الأسئلة الكبيرة في آخر الليل. اسهروا معه لها مرّة في الأسبوع، مع شيء يحبّه.",
        },
        knowing_enemies: {
          nl: "Een filmpje van één minuut kan een twijfel zaaien die een uur uitleg kost. Vraag: “Wie zegt dit, en wat wil die ermee?” Voor gedachten die blijven dwingen, is er goede hulp bij de huisarts.",
          en: "A one-minute video can sow a doubt that takes an hour to untangle. Ask: “Who is saying this, and what do they want?” For thoughts that keep forcing themselves on your child, a doctor can help.",
          ar: "مقطع من دقيقة قد يزرع شبهة يحتاج جوابها إلى ساعة. اسألوه: من يقول هذا، وماذا يريد؟ وإن صارت الأفكار وسواسًا لا يفارقه فاستعينوا بالطبيب.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Verliefd worden", en: "Falling in love", ar: "الميل إلى الجنس الآخر" },
      sub_phase: TO_FIFTEEN,
      guidance: {
        nl: "Die gevoelens heeft Allaah in mensen gelegd, voor het huwelijk. Zeg dat er niets mis is met voelen, en dat er wel grenzen zijn aan wat je ermee doet. Lach er niet om, en vertel het niet door.",
        en: "Allaah placed these feelings in people, for marriage. Say that there is nothing wrong with feeling, and that there are limits to what you do with it. Don't laugh at it, and don't pass it on.",
        ar: "هذا الميل جعله الله في الناس، ومكانه الزواج. قولوا له إنّ الشعور نفسه ليس عيبًا، لكنّ لما نفعله به حدودًا. ولا تضحكوا منه، ولا تخبروا به أحدًا.",
      },
      aspects: {
        self_leadership: {
          nl: "Help uw kind een eigen regel te maken: niet alleen met iemand afspreken, geen berichten na tien uur, niets sturen wat je je broer niet zou laten lezen.",
          en: "Help your child to make a rule of their own: no meeting up alone, no messages after ten, nothing you wouldn't let your brother read.",
          ar: "ساعدوه على أن يضع لنفسه قاعدة: لا خلوة، ولا رسائل بعد العاشرة، ولا شيء لا يرضى أن يقرأه أخوه.",
        },
        emotions: {
          nl: "Een gebroken hart doet echt pijn, ook op deze leeftijd. “Dat gaat wel over” helpt niet; naast elkaar zitten wel.",
          en: "A broken heart truly hurts, at this age too. “You'll get over it” doesn't help; sitting side by side does.",
          ar: "انكسار القلب مؤلم في هذا السنّ أيضًا. وقولكم: ستنسى، لا ينفع، لكنّ جلوسكم بجانبه ينفع.",
        },
        sincerity: {
          nl: "Geef zoon en dochter dezelfde regels en dezelfde warmte. Eer is niet iets wat alleen meisjes dragen.",
          en: "Give sons and daughters the same rules and the same warmth. Honour isn't something that only girls carry.",
          ar: "اجعلوا للابن والبنت القواعد نفسها والحنان نفسه، فالعفّة ليست للبنات وحدهنّ.",
        },
        love_fear: {
          nl: "Vertel over Yoesoef, die jong was, alleen en ver van huis, en bij Allaah steun zocht (Yoesoef: 33). Hij deed niet alsof het makkelijk was.",
          en: "Tell about Yoosuf, who was young, alone and far from home, and sought help with Allaah (Yoosuf: 33). He didn't pretend it was easy.",
          ar: "حدّثوه عن يوسف عليه السلام، وكان شابًّا وحيدًا بعيدًا عن أهله، فلجأ إلى الله ولم يزعم أنّ الأمر سهل (يوسف: ٣٣).",
        },
        patience: {
          nl: "Wachten duurt lang als je veertien bent. Zeg dat dit geduld bij Allaah telt, en help het in te vullen: sport, vrienden, vasten, iets leren.",
          en: "Waiting is long when you are fourteen. Say that this patience counts with Allaah, and help to fill it: sport, friends, fasting, learning a skill.",
          ar: "الانتظار طويل على ابن أربع عشرة سنة. أخبروه أنّ الصبر هنا له أجره، وأعينوه على شغل وقته بالرياضة والأصحاب والصيام والتعلّم.",
        },
        advice: {
          nl: "Vindt u een bericht, haal dan eerst adem. Vraag: “Hoe gaat het met je?” voordat u vraagt wie het is.",
          en: "If you find a message, breathe first. Ask: “How are you doing?” before you ask who it is.",
          ar: "إن وجدتم رسالة فتنفّسوا أوّلًا. واسألوه: كيف حالك؟ قبل أن تسألوا: من هذا؟",
        },
        time_management: {
          nl: "Verveling en late avonden maken het moeilijk. Een volle middag en een telefoon die buiten de slaapkamer slaapt, schelen de helft.",
          en: "Boredom and late nights make it hard. A full afternoon, and a phone that sleeps outside the bedroom, take away half of it.",
          ar: "الفراغ والسهر يصعّبان الأمر. فعصر مشغول وهاتف ينام خارج الغرفة يخفّفان نصفه.",
        },
        knowing_enemies: {
          nl: "De satan werkt in kleine stapjes, en elk stapje lijkt niets. Leer uw kind de eerste herkennen, en dat je op elke trede nog kunt omkeren.",
          en: "Satan works in small steps, and each looks like nothing. Teach your child to recognise the first, and that you can turn back on every one.",
          ar: "يعمل الشيطان بخطوات صغيرة تبدو كلّ واحدة منها لا شيء. علّموه أن يعرف الخطوة الأولى، وأنّ الرجوع ممكن من كلّ خطوة.",
        },
      },
    }),
    composeTrait({
      trait: { nl: "Porno en naaktbeelden", en: "Pornography and nude pictures", ar: "أ. الصور والمقاطع المحرّمة" },
      sub_phase: TO_FIFTEEN,
      guidance: {
        nl: "De meeste tieners krijgen het een keer te zien, ook de lieve. Begin er zelf over: wat het laat zien is nep, het doet mensen pijn, en Allaah wil iets beters voor je. Zit uw kind eraan vast, wees dan geen rechter maar een bondgenoot: filters, minder alleen zijn, en opnieuw beginnen na elke val. Zet iemand uw kind onder druk om foto's te sturen, of dreigt iemand ze te verspreiden, dan lost u het samen op, met school of politie.",
        en: "Most teenagers see it at some point, the good ones too. Bring it up yourself: what it shows is fake, it hurts people, and Allaah wants something better for you. If your child is caught in it, be an ally and no judge: filters, less time alone, and a fresh start after every fall. If someone presses for pictures or threatens to share them, you deal with it together, with the school or the police.",
        ar: "يراها أكثر الفتيان مرّة ولو كانوا صالحين. فابدؤوا أنتم بالحديث: ما فيها زيف، وفيها ظلم للناس، والله يريد لك خيرًا منها. وإن تعلّق بها فكونوا له عونًا لا قضاة: برامج تحجبها، وخلوة أقلّ، وبداية جديدة بعد كلّ زلّة. وإن ضغط عليه أحد ليرسل صورًا أو هدّده بنشرها فحلّوا الأمر معًا، مع المدرسة أو الشرطة.",
      },
    }),
    composeTrait({
      trait: {
        nl: "Zichzelf vergelijken met anderen",
        en: "Comparing oneself with others",
        ar: "مقارنة النفس بالآخرين",
      },
      sub_phase: TO_FIFTEEN,
      guidance: {
        nl: "Op een scherm is iedereen mooi, slank en op vakantie. Uw kind kijkt daarna in de spiegel. Zeg wat u aan hem of haar waardeert dat niet op een foto past: humor, trouw, hoe het met opa praat. “Allaah kijkt niet naar jullie uiterlijk of bezit, maar naar jullie hart en jullie daden” (Sahih Muslim).",
        en: "On a screen everybody is beautiful, slim and on holiday. Then your child looks in the mirror. Name what you value that no photo can show: humour, loyalty, the way they talk to grandpa. “Allaah doesn't look at your appearance or wealth, but at your hearts and your deeds” (Sahih Muslim).",
        ar: "على الشاشة كلّ الناس أجمل وأسعد، ثم ينظر ولدكم في المرآة. اذكروا له ما تحبّون فيه ممّا لا يظهر في صورة: مرحه ووفاءه وحديثه مع جدّه. وقال النبي ﷺ إنّ الله لا ينظر إلى الصور والأموال، وإنما ينظر إلى القلوب والأعمال (صحيح مسلم).",
      },
      aspects: {
        self_leadership: {
          nl: "Ruim samen de lijst van gevolgde accounts op met één vraag: “Word ik hier beter van, of kleiner?” Uw kind beslist wat blijft.",
          en: "Clear out the list of followed accounts together with one question: “Does this make me better, or smaller?” Your child decides what stays.",
          ar: "نقّوا معه قائمة من يتابعهم بسؤال واحد: هل أصير بهذا أحسن أم أصغر؟ وهو الذي يقرّر من يبقى.",
        },
        emotions: {
          nl: "Neem somberheid serieus. Eet of slaapt uw kind weken slecht, trekt het zich terug of doet het zichzelf pijn, bel dan de huisarts. Vraag gerust of het aan de dood denkt: vragen maakt het niet erger.",
          en: "Take low moods seriously. If for weeks your child eats or sleeps badly, withdraws or self-harms, call a doctor. Do ask about thoughts of death: asking doesn't make it worse.",
          ar: "خذوا حزنه بجدّ. فإن ساء أكله أو نومه أسابيع، أو انعزل، أو آذى نفسه، فاتّصلوا بالطبيب. واسألوه هل يفكّر في الموت، فالسؤال لا يزيد الأمر سوءًا.",
        },
        sincerity: {
          nl: "Praat ook over uzelf niet lelijk in de spiegel. Uw dochter hoort hoe u over uw buik praat, en kijkt dan naar de hare.",
          en: "Don't speak badly of your own looks either. Your daughter hears how you talk about your tummy, and then looks at hers.",
          ar: "لا تعيبوا أجسامكم أنتم أيضًا أمام المرآة. فابنتكم تسمع ما تقولون ثم تنظر إلى نفسها.",
        },
        love_fear: {
          nl: "Maak nooit grapjes over gewicht, puistjes of haar. Allaah heeft uw kind gevormd, en u bent de eerste die dat mag vieren.",
          en: "Never joke about weight, spots or hair. Allaah shaped your child, and you are the first who may be glad of it.",
          ar: "لا تمزحوا أبدًا بوزنه أو بشرته أو شعره. فالله صوّره، وأنتم أوّل من يفرح به.",
        },
        patience: {
          nl: "Zelfvertrouwen komt langzaam, met geduld en met dingen die lukken. Zorg dat er één bezigheid is waar uw kind echt goed in wordt.",
          en: "Confidence comes slowly, with patience and with things that work out. See to it that there is one thing your child truly becomes good at.",
          ar: "الثقة بالنفس تأتي ببطء، مع الصبر ومع النجاح في شيء. فاحرصوا على أن يكون له عمل يتقنه حقًّا.",
        },
        advice: {
          nl: "Vervang “je bent zo mooi” soms door “ik ben zo graag bij je”. Dat blijft ook waar op een slechte dag.",
          en: "Sometimes replace “you're so beautiful” with “I love being with you”. That stays true on a bad day as well.",
          ar: "قولوا أحيانًا بدل: ما أجملك: ما أحبّ الجلوس معك إليّ. فهذه تبقى صحيحة في اليوم السيّئ أيضًا.",
        },
        time_management: {
          nl: "Houd één dag of dagdeel per week zonder sociale media, het hele gezin. Plan er iets leuks in, anders voelt het als straf.",
          en: "Keep one day or half-day a week without social media, the whole family. Plan something nice for it, or it will feel like punishment.",
          ar: "اجعلوا يومًا أو نصف يوم في الأسبوع بلا وسائل تواصل، للعائلة كلّها. وخطّطوا فيه لشيء ممتع حتى لا يبدو عقوبة.",
        },
        knowing_enemies: {
          nl: "Afgunst begint met kijken naar wat een ander heeft. Het tegengif is elke avond drie dingen noemen die Allaah jou gaf.",
          en: "Envy begins with looking at what others have. The antidote is to name three things each evening that Allaah gave you.",
          ar: "يبدأ الحسد بالنظر إلى ما عند الناس. ودواؤه أن يذكر كلّ مساء ثلاث نعم أعطاه الله إيّاها.",
        },
      },
    }),
  ],
  heartActions: [
    {
      id: "repentance",
      title: { nl: "Terugkeren naar Allaah (tawbah)", en: "Turning back to Allaah (tawbah)", ar: "التوبة" },
      description: {
        nl: "Een tiener valt vaak. Wie weet hoe je opstaat, blijft niet liggen.",
        en: "A teenager falls often. Whoever knows how to get up doesn't stay down.",
        ar: "يتعثّر الفتى كثيرًا، ومن عرف كيف يقوم لم يبق على الأرض.",
      },
      method: {
        nl: "Leer drie stappen: stoppen, spijt hebben, je voornemen het niet meer te doen. Deed je een ander tekort, maak het dan goed. Zeg erbij dat je een zonde niet aan iedereen hoeft te vertellen, en dat de honderdste keer terugkomen ook telt.",
        en: "Teach three steps: stop, be sorry, resolve not to do it again. If you wronged someone, put it right. Add that a sin needn't be told to everyone, and that coming back for the hundredth time counts as well.",
        ar: "علّموه ثلاث خطوات: أن يترك الذنب، ويندم، ويعزم ألّا يعود. وإن ظلم أحدًا ردّ إليه حقّه. وقولوا له إنّ الذنب لا يُحكى للناس، وإنّ الرجوع إلى الله للمرّة المئة رجوع أيضًا.",
      },
      daleel: {
        nl: "Wanhoop niet aan de barmhartigheid van Allaah. Allaah vergeeft alle zonden.",
        en: "Don't despair of Allaah's mercy. Allaah forgives all sins.",
        ar: "لَا تَقۡنَطُواْ مِن رَّحۡمَةِ ٱللَّهِۚ إِنَّ ٱللَّهَ يَغۡفِرُ ٱلذُّنُوبَ جَمِيعًا",
      },
      sources: [inQuran("39:53", "الزمر", "az-Zoemar", "az-Zumar")],
    },
    {
      id: "modesty",
      title: { nl: "Schroom voor Allaah (haya)", en: "Modesty before Allaah (haya)", ar: "الحياء من الله" },
      description: {
        nl: "Haya is geen verlegenheid, maar jezelf te waardevol vinden voor sommige dingen.",
        en: "Haya isn't shyness, but knowing that you are worth more than some things.",
        ar: "ليس الحياء خجلًا، بل أن ترى نفسك أكرم من بعض الأفعال.",
      },
      method: {
        nl: "Begin bij de ogen, voor jongens en meisjes gelijk: wegkijken kan altijd, overal, zonder dat iemand het merkt. Praat over kleding als iets wat bij je geloof en je waardigheid hoort, en geef tijd om erin te groeien.",
        en: "Begin with the eyes, for boys and girls alike: you can look away anywhere, any time, without anyone noticing. Talk about clothing as part of faith and dignity, and give time to grow into it.",
        ar: "ابدؤوا بالعين، للفتيان والفتيات سواء: فغضّ البصر ممكن في كلّ مكان ولا يشعر به أحد. وحدّثوهم عن اللباس على أنه من الدين والكرامة، وأعطوهم وقتًا لينموا فيه.",
      },
      daleel: {
        nl: "Zeg de gelovige mannen dat zij hun blik neerslaan en hun kuisheid bewaren. Dat is zuiverder voor hen.",
        en: "Tell the believing men to lower their gaze and guard their chastity. That is purer for them.",
        ar: "قُل لِّلۡمُؤۡمِنِينَ يَغُضُّواْ مِنۡ أَبۡصَٰرِهِمۡ وَيَحۡفَظُواْ فُرُوجَهُمۡۚ ذَٰلِكَ أَزۡكَىٰ لَهُمۡ",
      },
      sources: [inQuran("24:30", "النور", "an-Noer", "an-Noor")],
    },
    {
      id: "steadfastness",
      title: { nl: "Standvastig zijn (istiqaamah)", en: "Steadfastness (istiqaamah)", ar: "الاستقامة" },
      description: {
        nl: "Geen perfect kind, maar een kind dat de richting vasthoudt.",
        en: "Not a perfect child, but one who keeps to the direction.",
        ar: "ليس المطلوب ولدًا بلا أخطاء، بل ولدًا يعرف وجهته.",
      },
      method: {
        nl: "Kies samen het kleinste dat altijd doorgaat, ook in een slechte week: de vijf gebeden, en één bladzijde of één vers. Het liefst heeft Allaah wat je volhoudt, ook al is het weinig (Sahih al-Bukhari).",
        en: "Choose together the smallest thing that always goes on, in a bad week too: the five prayers, and one page or one verse. What Allaah loves most is what you keep up, even if it is little (Sahih al-Bukhari).",
        ar: "اختاروا معه أقلّ ما لا ينقطع ولو في أسبوع سيّئ: الصلوات الخمس، وصفحة أو آية. فأحبّ الأعمال إلى الله ما دام منها وإن قلّ (صحيح البخاري).",
      },
      daleel: {
        nl: "Op hen die zeggen: “Onze Heer is Allaah”, en dan standvastig blijven, dalen de engelen neer: “Wees niet bang en wees niet bedroefd.”",
        en: "On those who say: “Our Lord is Allaah”, and then stay firm, the angels descend: “Don't be afraid and don't grieve.”",
        ar: "إِنَّ ٱلَّذِينَ قَالُواْ رَبُّنَا ٱللَّهُ ثُمَّ ٱسۡتَقَٰمُواْ تَتَنَزَّلُ عَلَيۡهِمُ ٱلۡمَلَـٰٓئِكَةُ أَلَّا تَخَافُواْ وَلَا تَحۡزَنُواْ",
      },
      sources: [inQuran("41:30", "فصلت", "Foessilat", "Fussilat")],
    },
    {
      id: "patience",
      title: { nl: "Geduld met jezelf (sabr)", en: "Patience with yourself (sabr)", ar: "الصبر عن المعصية" },
      description: {
        nl: "Nee zeggen tegen iets wat je graag wilt, is het moeilijkste geduld.",
        en: "Saying no to something you badly want is the hardest patience.",
        ar: "أن تقول لا لشيء تشتهيه، وهذا من أشدّ الصبر.",
      },
      method: {
        nl: "Leer de golf kennen: een verlangen wordt sterker, blijft even en zakt weer. Tien minuten iets anders doen, liefst bij mensen, is vaak genoeg. Wees samen blij met elke golf die voorbijging.",
        en: "Get to know the wave: a desire rises, stays a while and falls again. Ten minutes of something else, preferably among people, is often enough. Be glad together of every wave that passed.",
        ar: "عرّفوه بالموجة: تعلو الرغبة ثم تثبت ثم تهبط. وعشر دقائق في شيء آخر، ويحسن أن يكون بين الناس، تكفي غالبًا. وافرحوا معه بكلّ موجة مرّت.",
      },
      daleel: {
        nl: "Wie godvrezend en geduldig is: Allaah laat de beloning van wie goeddoet niet verloren gaan.",
        en: "Whoever is mindful of Allaah and patient: Allaah doesn't let the reward of those who do good be lost.",
        ar: "إِنَّهُۥ مَن يَتَّقِ وَيَصۡبِرۡ فَإِنَّ ٱللَّهَ لَا يُضِيعُ أَجۡرَ ٱلۡمُحۡسِنِينَ",
      },
      sources: [inQuran("12:90", "يوسف", "Yoesoef", "Yoosuf")],
    },
  ],
};
