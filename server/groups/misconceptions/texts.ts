/*
 * Holds mistaken beliefs about raising children, each with an answer to it in Dutch, English and
 * Arabic. An entry reads as a short conversation: a parent's claim, the excuse that goes with it,
 * a reply, a quoted source and something to do at home. The list is plain data without logic, but
 * its shape matters: the endpoint beside it numbers the entries by their position and builds the
 * names of the sent fields from the keys used here. Most entries carry an age group, given by one
 * of the shared labels.
 */
import type { Trilingual } from "@/lib/i18n/tx";

/**
 * The age labels are data, not just headings: they go out as age_group exactly as written, in
 * Arabic whatever language the reader uses, because that field is kept apart from the ones that
 * are split by language. Changing even a dash or a digit changes the value sent for each entry in
 * the group. This one covers 0 to 7 years.
 */
const TO_SEVEN = "الفطرة (٠–٧ سنوات)";
/**
 * Covers 7 to 10 years. Seven is named in this label and in the one above, so an age alone doesn't
 * always point to one group.
 */
const TO_TEN = "التمييز (٧–١٠ سنوات)";
/**
 * Covers 12 to 14 years. The labels don't join up: between 10 and 12 and between 14 and 16 there
 * is none, so a group can't be worked out from an age by simple limits.
 */
const TEENS = "التهيئة للبلوغ (١٢–١٤ سنة)";
/**
 * From 16 years, with no upper end.
 */
const ADULT = "التأسيس والزواج (١٦+ سنة)";

/**
 * One entry: five required fields, each in all three languages, so leaving out a field or a
 * translation fails to compile. Not to be confused with the Texts of the i18n module, which other
 * groups use for a list of three strings in a fixed order; here the languages are named keys. With
 * the five fields in three languages, an entry is sent as 15 texts besides its id and age_group. A
 * field added here is sent without further changes, and a renamed one changes its name for the app
 * too. A missing age_group is undefined, which JSON leaves out.
 */
type Texts = {
  /** One without any is for every age. */
  age_group?: string;
} & Record<"misconception" | "clarification" | "refutation" | "evidences" | "practical_benefits", Trilingual>;

/**
 * The position is the identity: the first entry is sent with id 1 and the last of these eight with
 * id 8. Adding at the end keeps the existing ids, while inserting, removing or sorting shifts
 * those that follow. Some fields hold something other than their name suggests. The clarification
 * is what the parent says in defence of the claim, not an explanation of it, so the refutation has
 * to answer both; practical_benefits gives a step to take. The evidences name their source in
 * brackets, and the Arabic hadith quotations name the book within the collection as well, so the
 * three versions aren't word for word the same.
 */
export const MISCONCEPTIONS: Texts[] = [
  {
    age_group: TO_SEVEN,
    misconception: {
      nl: "Zonder een tik luistert een klein kind niet",
      en: "Without a smack a small child won't listen",
      ar: "الطفل الصغير لا يسمع الكلام إلا بالضرب",
    },
    clarification: {
      nl: "Zo zijn wij ook opgevoed, en praten helpt toch niet.",
      en: "We were raised that way too, and talking doesn't help.",
      ar: "هكذا تربّينا نحن، والكلام لا ينفع مع الصغار.",
    },
    refutation: {
      nl: "De Profeet ﷺ voedde een hele generatie op en sloeg geen kind. Een klein kind leert van een tik wie er sterker is, niet wat goed is. Het luistert naar wie het vertrouwt en wie doet wat hij zegt.",
      en: "The Prophet ﷺ raised a whole generation and struck no child. A smack teaches a small child who is stronger, not what is right. Children listen to those they trust and who do as they say.",
      ar: "ربّى النبي ﷺ جيلًا كاملًا ولم يضرب طفلًا. والصغير يتعلّم من الضرب من الأقوى، ولا يتعلّم ما الصواب، وإنما يسمع لمن يثق به ويراه يفعل ما يقول.",
    },
    evidences: {
      nl: "‘Aaishah vertelde: “De Boodschapper van Allaah ﷺ heeft nooit iets met zijn hand geslagen, geen vrouw en geen bediende, behalve wanneer hij streed op de weg van Allaah.” (Sahih Muslim)",
      en: "‘Aa'ishah said: “The Messenger of Allaah ﷺ never struck anything with his hand, neither a woman nor a servant, except when he was fighting in the way of Allaah.” (Sahih Muslim)",
      ar: "قالت عائشة رضي الله عنها: «مَا ضَرَبَ رَسُولُ اللَّهِ صلى الله عليه وسلم شَيْئًا قَطُّ بِيَدِهِ وَلاَ امْرَأَةً وَلاَ خَادِمًا إِلاَّ أَنْ يُجَاهِدَ فِي سَبِيلِ اللَّهِ» [صحيح مسلم، كتاب الفضائل]",
    },
    practical_benefits: {
      nl: "Ga op ooghoogte zitten, zeg in één zin wat u wilt, en help uw kind om het te doen.",
      en: "Get down to eye level, say in one sentence what you want, and help your child do it.",
      ar: "انزلوا إلى مستوى عينيه، وقولوا ما تريدون في جملة واحدة، وساعدوه على فعله.",
    },
  },
  {
    age_group: TO_SEVEN,
    misconception: {
      nl: "Van veel knuffelen wordt een kind verwend",
      en: "Too much cuddling spoils a child",
      ar: "كثرة التقبيل والعناق تفسد الطفل",
    },
    clarification: {
      nl: "Een vader moet afstand houden, anders verliest hij zijn gezag.",
      en: "A father should keep his distance, or he will lose his authority.",
      ar: "على الأب أن يبقى بعيدًا حتى لا تذهب هيبته.",
    },
    refutation: {
      nl: "Liefde en gezag gaan samen. De Profeet ﷺ kuste zijn kleinzoon waar anderen bij waren, en niemand had meer gezag dan hij.",
      en: "Love and authority go together. The Prophet ﷺ kissed his grandson in front of others, and no one had more authority than he did.",
      ar: "المحبة والهيبة تجتمعان. فقد قبّل النبي ﷺ حفيده أمام الناس، ولم يكن أحد أعظم هيبة منه.",
    },
    evidences: {
      nl: "Een man zei dat hij tien kinderen had en er nog nooit een had gekust. De Profeet ﷺ keek hem aan en zei: “Wie niet barmhartig is, krijgt geen barmhartigheid.” (Sahih al-Bukhari)",
      en: "A man said that he had ten children and had never kissed one of them. The Prophet ﷺ looked at him and said: “Whoever shows no mercy will be shown no mercy.” (Sahih al-Bukhari)",
      ar: "قال رجل إنّ له عشرة من الولد ما قبّل منهم أحدًا، فنظر إليه رسول الله ﷺ ثم قال: «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ» [صحيح البخاري، كتاب الأدب]",
    },
    practical_benefits: {
      nl: "Knuffel uw kind elke dag bij het opstaan en bij het slapengaan, ook na een moeilijke dag.",
      en: "Hug your child every day on waking and at bedtime, after a difficult day too.",
      ar: "عانقوا طفلكم كلّ يوم عند استيقاظه وعند نومه، وبعد اليوم الصعب أيضًا.",
    },
  },
  {
    age_group: TO_TEN,
    misconception: {
      nl: "Voor het geloof is mijn kind nog te klein",
      en: "My child is still too young for religion",
      ar: "ولدي صغير على تعلّم الدين",
    },
    clarification: {
      nl: "Dat komt later wel, als het alles begrijpt.",
      en: "That can wait until everything can be understood.",
      ar: "سيتعلّم حين يكبر ويفهم كلّ شيء.",
    },
    refutation: {
      nl: "Een kind hoeft niet alles te begrijpen om mee te doen. De Profeet ﷺ leerde kinderen kleine dingen op het moment zelf, vriendelijk en in een paar woorden.",
      en: "Children needn't understand everything to take part. The Prophet ﷺ taught children small things on the spot, kindly and in a few words.",
      ar: "لا يلزم أن يفهم الطفل كلّ شيء حتى يشارك. فقد كان النبي ﷺ يعلّم الصغار الأمر اليسير في وقته بلطف وكلمات قليلة.",
    },
    evidences: {
      nl: "Tegen een jongen die aan tafel overal in de schaal tastte, zei hij: “Jongen, noem de Naam van Allaah, eet met je rechterhand en eet van wat voor je ligt.” (Sahih al-Bukhari)",
      en: "To a boy whose hand wandered all over the dish he said: “My boy, mention the Name of Allaah, eat with your right hand and eat what is in front of you.” (Sahih al-Bukhari)",
      ar: "قال ﷺ لغلام كانت يده تطيش في الصحفة: «يَا غُلاَمُ سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ» [صحيح البخاري، كتاب الأطعمة]",
    },
    practical_benefits: {
      nl: "Kies deze week één kleine gewoonte, en doe die elke dag samen.",
      en: "Choose one small habit this week, and do it together every day.",
      ar: "اختاروا هذا الأسبوع عادة صغيرة واحدة، وافعلوها معًا كلّ يوم.",
    },
  },
  {
    age_group: TO_TEN,
    misconception: {
      nl: "Wie het best luistert, mag meer krijgen",
      en: "The child who behaves best may be given more",
      ar: "من كان أطوع لي من أولادي أعطيته أكثر",
    },
    clarification: {
      nl: "Het is mijn geld, en zo leren de anderen het wel.",
      en: "It's my money, and it will teach the others a lesson.",
      ar: "هو مالي، وبهذا يتعلّم الآخرون.",
    },
    refutation: {
      nl: "Prijzen mag u ieder kind om wat het doet. Maar een geschenk aan één kind alleen zaait afgunst tussen broers en zussen en afstand tot de ouders.",
      en: "You may praise each child for what they do. But a gift to one child alone sows envy between brothers and sisters and distance from their parents.",
      ar: "لكم أن تمدحوا كلّ ولد على ما أحسن فيه. أما أن يُخصّ واحد بالعطيّة فذلك يزرع الحسد بين الإخوة والجفاء مع الوالدين.",
    },
    evidences: {
      nl: "Een vader gaf een van zijn zonen een geschenk. De Profeet ﷺ vroeg of hij al zijn kinderen hetzelfde had gegeven, en zei: “Vrees Allaah en wees rechtvaardig tussen jullie kinderen.” (Sahih al-Bukhari)",
      en: "A father gave a gift to one of his sons. The Prophet ﷺ asked whether he had given all his children the same, and said: “Fear Allaah and be just between your children.” (Sahih al-Bukhari)",
      ar: "أعطى رجل أحد أولاده عطيّة، فسأله النبي ﷺ هل أعطى سائر ولده مثلها، ثم قال: «فَاتَّقُوا اللَّهَ، وَاعْدِلُوا بَيْنَ أَوْلاَدِكُمْ» [صحيح البخاري، كتاب الهبة]",
    },
    practical_benefits: {
      nl: "Geeft u het ene kind iets omdat het dat nodig heeft, vertel de anderen dan waarom.",
      en: "When one child gets something out of need, tell the others why.",
      ar: "إذا أعطيتم أحدهم شيئًا لحاجته إليه فبيّنوا السبب لإخوته.",
    },
  },
  {
    age_group: TEENS,
    misconception: {
      nl: "Een gelovig kind stelt geen lastige vragen",
      en: "A believing child doesn't ask difficult questions",
      ar: "الولد المؤمن لا يسأل أسئلة محرجة عن الدين",
    },
    clarification: {
      nl: "Wie vragen stelt, twijfelt. Dat moet je meteen afkappen.",
      en: "Questions mean doubt. They have to be cut short at once.",
      ar: "السؤال دليل على الشكّ، فلا بدّ من إسكاته.",
    },
    refutation: {
      nl: "Vragen is een weg naar zekerheid. Een kind dat thuis niet mag vragen, vraagt het ergens anders. Weet u het antwoord niet, zeg dat dan en zoek het samen op.",
      en: "Asking is a way to certainty. Children who may not ask at home will ask elsewhere. If you don't know the answer, say so and look it up together.",
      ar: "السؤال طريق إلى اليقين، ومن مُنع منه في بيته سأل خارجه. فإن لم تعرفوا الجواب فقولوا ذلك وابحثوا عنه معًا.",
    },
    evidences: {
      nl: "Ibraahiem vroeg te mogen zien hoe Allaah de doden tot leven brengt. Allaah zei: “Geloof je dan niet?” Hij zei: “Jawel, maar opdat mijn hart tot rust komt.” (al-Baqarah: 260)",
      en: "Ibraaheem asked to see how Allaah gives life to the dead. Allaah said: “Do you not believe?” He said: “I do, but so that my heart may be at rest.” (al-Baqarah: 260)",
      ar: "﴿وَإِذۡ قَالَ إِبۡرَٰهِـۧمُ رَبِّ أَرِنِي كَيۡفَ تُحۡيِ ٱلۡمَوۡتَىٰۖ قَالَ أَوَلَمۡ تُؤۡمِنۖ قَالَ بَلَىٰ وَلَٰكِن لِّيَطۡمَئِنَّ قَلۡبِي﴾ [البقرة: ٢٦٠]",
    },
    practical_benefits: {
      nl: "Antwoord eerst: “Goed dat je het vraagt.” Vraag daarna waar de vraag vandaan komt.",
      en: "First answer: “I'm glad you asked.” Then ask where the question came from.",
      ar: "ابدؤوا بقولكم: أحسنت إذ سألت، ثم اسألوه من أين جاءه هذا السؤال.",
    },
  },
  {
    age_group: TEENS,
    misconception: {
      nl: "Een puber houd je alleen met strengheid in de hand",
      en: "Only strictness keeps a teenager in line",
      ar: "المراهق لا يُضبط إلا بالشدّة",
    },
    clarification: {
      nl: "Geef je hem een vinger, dan neemt hij de hele hand.",
      en: "Give them an inch and they take a mile.",
      ar: "إن لنتُ له مرّة أفلت من يدي.",
    },
    refutation: {
      nl: "Grenzen zijn nodig, verwijten niet. Anas groeide van jongen tot man in het huis van de Profeet ﷺ, en hoorde in al die jaren geen onvertogen woord.",
      en: "Limits are needed, reproaches are not. Anas grew from a boy into a man in the household of the Prophet ﷺ, and in all those years never heard a cross word.",
      ar: "الحدود لازمة، أما كثرة اللوم فلا. فقد نشأ أنس في بيت النبي ﷺ من غلام إلى رجل، ولم يسمع منه في تلك السنين كلمة تضجّر.",
    },
    evidences: {
      nl: "Anas zei: “Ik diende de Boodschapper van Allaah ﷺ tien jaar lang. Bij Allaah, hij zei nooit ‘oef’ tegen mij, en nooit: waarom deed je dit, of had je maar dat gedaan.” (Sahih Muslim)",
      en: "Anas said: “I served the Messenger of Allaah ﷺ for ten years. By Allaah, he never said ‘uff’ to me, nor: why did you do this, or why didn't you do that.” (Sahih Muslim)",
      ar: "قال أنس رضي الله عنه: «خَدَمْتُ رَسُولَ اللَّهِ صلى الله عليه وسلم عَشْرَ سِنِينَ وَاللَّهِ مَا قَالَ لِي أُفًّا قَطُّ وَلاَ قَالَ لِي لِشَىْءٍ لِمَ فَعَلْتَ كَذَا وَهَلاَّ فَعَلْتَ كَذَا» [صحيح مسلم، كتاب الفضائل]",
    },
    practical_benefits: {
      nl: "Spreek samen een paar regels af, en ook wat er gebeurt als het misgaat. Dan hoeft u niet te preken.",
      en: "Agree on a few rules together, and on what happens when they are broken. Then there is no need to lecture.",
      ar: "اتّفقوا معه على قواعد قليلة وعلى ما يكون عند مخالفتها، فتستغنوا عن الوعظ الطويل.",
    },
  },
  {
    age_group: ADULT,
    misconception: {
      nl: "De ouders beslissen met wie hun dochter trouwt",
      en: "Parents decide whom their daughter marries",
      ar: "الوالدان يقرّران وحدهما زوج ابنتهما",
    },
    clarification: {
      nl: "Wij weten wat goed voor haar is. Zij went er wel aan.",
      en: "We know what is good for her. She will get used to it.",
      ar: "نحن أعلم بمصلحتها، وستعتاد عليه.",
    },
    refutation: {
      nl: "Ouders raden aan, vragen rond en beschermen. Maar zonder haar toestemming hoort er geen huwelijk te zijn.",
      en: "Parents advise, make enquiries and protect. But there should be no marriage without her consent.",
      ar: "الوالدان ينصحان ويسألان ويحميان، لكن لا تُزوَّج بغير إذنها.",
    },
    evidences: {
      nl: "De Profeet ﷺ zei: “Een vrouw die eerder getrouwd was, wordt niet uitgehuwelijkt voordat zij is geraadpleegd, en een maagd niet voordat haar toestemming is gevraagd.” (Sahih al-Bukhari)",
      en: "The Prophet ﷺ said: “A woman who has been married before is not given in marriage until she is consulted, nor a virgin until her permission is asked.” (Sahih al-Bukhari)",
      ar: "قال النبي ﷺ: «لاَ تُنْكَحُ الأَيِّمُ حَتَّى تُسْتَأْمَرَ وَلاَ تُنْكَحُ الْبِكْرُ حَتَّى تُسْتَأْذَنَ» [صحيح البخاري، كتاب النكاح]",
    },
    practical_benefits: {
      nl: "Vraag haar zonder anderen erbij wat zij wil, en laat “nee” een gewoon antwoord zijn.",
      en: "Ask her in private what she wants, and let “no” be an ordinary answer.",
      ar: "اسألوها على انفراد عمّا تريد، وليكن الرفض جوابًا مقبولًا.",
    },
  },
  {
    misconception: {
      nl: "Opvoeden is het werk van de moeder",
      en: "Raising children is the mother's job",
      ar: "التربية عمل الأمّ وحدها",
    },
    clarification: {
      nl: "De vader zorgt voor het geld, en dat is genoeg.",
      en: "The father brings in the money, and that is enough.",
      ar: "الأب ينفق، وهذا يكفي.",
    },
    refutation: {
      nl: "Beide ouders zijn verantwoordelijk, ieder voor zijn deel. Een kind heeft ook de tijd en het voorbeeld van zijn vader nodig.",
      en: "Both parents are responsible, each for their part. A child also needs a father's time and example.",
      ar: "الوالدان كلاهما مسؤول، كلّ فيما يخصّه. والطفل يحتاج أيضًا إلى وقت أبيه وقدوته.",
    },
    evidences: {
      nl: "De Profeet ﷺ zei: “Ieder van jullie is een herder en ieder van jullie is verantwoordelijk.” Hij noemde daarbij de man in zijn gezin en de vrouw in haar huis. (Sahih al-Bukhari)",
      en: "The Prophet ﷺ said: “Each of you is a shepherd and each of you is responsible.” Among them he named the man in his family and the woman in her home. (Sahih al-Bukhari)",
      ar: "قال النبي ﷺ: «كُلُّكُمْ رَاعٍ وَكُلُّكُمْ مَسْئُولٌ، فَالإِمَامُ رَاعٍ وَهْوَ مَسْئُولٌ وَالرَّجُلُ رَاعٍ عَلَى أَهْلِهِ وَهْوَ مَسْئُولٌ وَالْمَرْأَةُ رَاعِيَةٌ عَلَى بَيْتِ زَوْجِهَا وَهْىَ مَسْئُولَةٌ» [صحيح البخاري، كتاب النكاح]",
    },
    practical_benefits: {
      nl: "Verdeel de vaste momenten: wie brengt naar bed, wie helpt met de Qur'aan, wie gaat mee naar buiten?",
      en: "Share out the regular moments: who does bedtime, who helps with the Qur'aan, who goes outdoors?",
      ar: "تقاسما الأوقات الثابتة: من يضعه في فراشه، ومن يعينه على القرآن، ومن يخرج معه؟",
    },
  },
];
