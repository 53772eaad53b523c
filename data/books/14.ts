/*
 * Holds the text of one book in Arabic, Dutch and English, about a couple's wedding night and the
 * days that follow. The data is nested as book, chapters and sections, with the Arabic under a
 * plain field name and its translations beside it in fields ending in _nl and _en. No logic runs
 * here: the object is built once when the module loads and leaves through the default export. The
 * imported type checks the shape at compile time and is gone at run time. Nothing in the object
 * says which book it is, so that has to follow from the module it was imported from.
 */
import type { BookText } from "./types";

/**
 * Chapters stand in reading order: the long first one closes its Arabic with a colon that leads on
 * to the days after the night, which the other four take up. Line breaks inside backticks are part
 * of the string, so those lines start at the margin; indenting them would put spaces into the
 * text. The Arabic parts its paragraphs with a blank line, the translations with a single break,
 * and they aren't cut into the same paragraphs, so match the languages by section and not by line.
 * Just the first section has its own title_nl and title_en, so readers must cope without them.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: `كَيفَ يَبدَأُ الزَّوجانِ لَيلَتَهُما الأُولى؟

لَيلةُ الزِّفافِ لَيلةُ فَرَحٍ، وهي أيضًا لَيلةُ حَياءٍ ورَهبة. كلٌّ من الزوجين يَدخُلُ بيتًا لم يَعرِفهُ من قبل — بيتًا له فيه شريك — وقد لا يَنامُ من كثرةِ ما سَمِعَ من النصائح. فالأصلُ في هذه الليلةِ التيسير [لا التكلُّف]، وأن يَعلَمَ كلٌّ منهما أن صاحبَهُ يَشعُرُ بما يَشعُرُ به.
يبدأ الزوجُ بالسلام، ويقول: «السلام عليكم»، ويَبتَسِم، ويَسألُ زوجَتَهُ عن يومها وعن تعبِها. وإن كان في البيت طعامٌ أو شرابٌ قَدَّمَهُ إليها وسَمَّى، فقال: «باسم الله». فالكلامُ الطيِّبُ في أول ساعةٍ يَبقى في الذاكرةِ سنين.

وقد كان النبيُّ صلى الله عليه وسلم إذا هَنَّأ إنسانًا تَزَوَّجَ دعا له بالبركة، فقال: «بَارَكَ اللَّهُ لَكَ وَبَارَكَ عَلَيْكَ وَجَمَعَ بَيْنَكُمَا فِي خَيْرٍ» (رواه الترمذي، وقال: حسن صحيح).

في هذا الدعاءِ ثلاثةُ أمور: أن يُبارِكَ اللهُ له، وأن يُبارِكَ عليه، وأن يَجمَعَ بينهما في خير. فلْيَقُلْهُ الأهلُ والأصحابُ — وهو خيرٌ من كل تهنئة — ولْيُؤَمِّنِ الزوجانِ عليه.

ثم يَدعو الزوجُ لزوجته. وقد عَلَّمَ النبيُّ صلى الله عليه وسلم من تَزَوَّجَ امرأةً أن يقول: «اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَهَا وَخَيْرَ مَا جَبَلْتَهَا عَلَيْهِ وَأَعُوذُ بِكَ مِنْ شَرِّهَا وَمِنْ شَرِّ مَا جَبَلْتَهَا عَلَيْهِ» [رواه أبو داود]. وفي روايةٍ عنده أنه يَأخُذُ بناصيتِها [أي مُقَدَّمِ رأسها] ويدعو بالبركة.

ومن المُستَحسَنِ أن يُخبِرَها قبل ذلك بما سيقول، لئلّا تَستَغرِبَ يدَهُ على رأسها. ولها أن تَدعُوَ له كما يَدعو لها؛ فكلاهما مُحتاجٌ إلى خير صاحبه، وكلاهما فيه ما يُحِبُّ الآخَرُ وما لا يُحِبُّ.

والرِّفقُ زينةُ هذه الليلة. قال النبيُّ صلى الله عليه وسلم: «إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ» [رواه مسلم]، وقال: «أَكْمَلُ الْمُؤْمِنِينَ إِيمَانًا أَحْسَنُهُمْ خُلُقًا وَخِيَارُكُمْ خِيَارُكُمْ لِنِسَائِهِمْ خُلُقًا» [رواه الترمذي].

وقبل أن يقتَرِبَ منها يتَذكَّرُ أمرين:

١. أن يَذكُرَ اللهَ تعالى. يقول: «باسم الله»، ثم يدعو بالدعاء الذي يأتي بعد قليل. وهو دعاءٌ قصيرٌ يَحفَظُهُ الزوجانِ قبل الزفاف، ولا بأس أن يَكتُباه في ورقة.

٢. أن لا يَستَعجِل. فإن كانت مُتعَبةً أو خائفةً أَخَّرَ ذلك إلى ليلةٍ أخرى — ولا عَيبَ في هذا على أحد — واكتفى بالحديث والمؤانسة. ومن صَبَرَ في أول ليلةٍ كَسَبَ الثقةَ في سائر الليالي.

أما الدعاءُ فقد قال النبيُّ صلى الله عليه وسلم: «لَوْ أَنَّ أَحَدَهُمْ إِذَا أَرَادَ أَنْ يَأْتِيَ أَهْلَهُ قَالَ بِاسْمِ اللَّهِ اللَّهُمَّ جَنِّبْنَا الشَّيْطَانَ وَجَنِّبِ الشَّيْطَانَ مَا رَزَقْتَنَا فَإِنَّهُ إِنْ يُقَدَّرْ بَيْنَهُمَا وَلَدٌ فِي ذَلِكَ لَمْ يَضُرَّهُ شَيْطَانٌ أَبَدًا» [رواه البخاري ومسلم].

فانظر كيف تبدأُ تربيةُ الولدِ قبل أن يُخلَق: بكلمة «باسم الله» يقولها أبوه. ومن أراد أن يُراجِعَ هذا الدعاءَ وغيرَهُ وجدها في كتاب «حصن المسلم».

ومن نَسِيَ الدعاءَ فلا يَحزَن، ولْيَقُلْهُ في المرة التي بعدها. وأوَّلُهُ «باسم الله»، وهي كلمةٌ لا تَثقُلُ على لسان، وبها يبدأ المسلمُ طعامَهُ وكثيرًا من عمله.

١. ومما يَحفَظُ المودةَ بعد هذه الليلة كتمانُ السرّ. فلا يُحَدِّثُ أحدُهُما أهلَهُ ولا أصحابَهُ بما كان بينهما؛ قال النبيُّ صلى الله عليه وسلم: «إِنَّ مِنْ أَشَرِّ النَّاسِ عِنْدَ اللَّهِ مَنْزِلَةً يَوْمَ الْقِيَامَةِ الرَّجُلَ يُفْضِي إِلَى امْرَأَتِهِ وَتُفْضِي إِلَيْهِ ثُمَّ يَنْشُرُ سِرَّهَا» [رواه مسلم].

٢. ومما يَحفَظُها حُسنُ الظن. فإن رأى أحدُهما من صاحبه ما لا يُعجِبُهُ تَذَكَّرَ ما يُعجِبُه؛ قال النبيُّ صلى الله عليه وسلم: «لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ...» [رواه مسلم]. ومعنى «لا يَفرَك»: لا يُبغِض.

وقد جَمَعَ اللهُ تعالى ما يَطلُبُهُ الزوجانِ في آيةٍ واحدة، فقال: ﴿وَمِنۡ ءَايَٰتِهِۦٓ أَنۡ خَلَقَ لَكُم مِّنۡ أَنفُسِكُمۡ أَزۡوَٰجࣰا لِّتَسۡكُنُوٓاْ إِلَيۡهَا وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةًۚ إِنَّ فِي ذَٰلِكَ لَأٓيَٰتࣲ لِّقَوۡمࣲ يَتَفَكَّرُونَ﴾ [سورة الروم: ٢١].

فالسَّكَنُ أولًا، ثم المودةُ والرحمة (سورة الروم: ٢١)؛ ومن بدأ ليلتَهُ بالسلام والدعاء والرفق فقد وَضَعَ لبيته أساسَهُ، وبَقِيَ أن يَتَعَلَّمَ الزوجانِ ما يَحتاجانِ إليه في الأيام التي تليها:`,
          content_nl: `Hoe beginnen man en vrouw hun eerste nacht?
De huwelijksnacht is een nacht van vreugde, en ook van verlegenheid en spanning. Allebei komen zij een huis binnen dat zij nog niet kennen — een huis met iemand erbij — en misschien doen zij geen oog dicht van alle adviezen die zij hebben gehoord. Daarom is het uitgangspunt van deze nacht: maak het elkaar gemakkelijk [en niet ingewikkeld]. Weet dat de ander hetzelfde voelt als jij.
De man begint met de groet: “As-salaamoe 3alaykoem” (vrede zij met jullie). Hij glimlacht en vraagt zijn vrouw hoe haar dag was en of zij moe is. Staat er iets te eten of te drinken klaar, dan biedt hij het haar aan en zegt hij “Bismillaah” (in de naam van Allaah). Lieve woorden in het eerste uur blijven jaren bij.
Wanneer de Profeet (Allaah zegene hem en geve hem vrede) iemand feliciteerde die getrouwd was, vroeg hij om zegen voor hem. Hij zei dan:
«بَارَكَ اللَّهُ لَكَ وَبَارَكَ عَلَيْكَ وَجَمَعَ بَيْنَكُمَا فِي خَيْرٍ»
Interpretatie van de betekenis: «Moge Allaah je zegenen, Zijn zegen over je laten komen en jullie samenbrengen in het goede.» [Overgeleverd door at-Tirmidhi, die zei: goed en authentiek.]
In deze smeekbede zitten drie dingen: dat Allaah hem zegent, dat Zijn zegen over hem komt, en dat Hij hen samenbrengt in het goede. Laat familie en vrienden haar zeggen — zij is beter dan elke andere felicitatie — en laat het paar er “Aamien” (verhoor het) op antwoorden.
Welke smeekbede zegt de man voor zijn vrouw?
De Profeet (Allaah zegene hem en geve hem vrede) leerde wie met een vrouw trouwt, om Allaah te vragen om het goede in haar en om bescherming tegen het slechte:
«اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَهَا وَخَيْرَ مَا جَبَلْتَهَا عَلَيْهِ وَأَعُوذُ بِكَ مِنْ شَرِّهَا وَمِنْ شَرِّ مَا جَبَلْتَهَا عَلَيْهِ»
Interpretatie van de betekenis: «O Allaah, ik vraag U om het goede van haar en het goede van de aard die U haar hebt gegeven, en ik zoek bij U toevlucht tegen het slechte van haar en het slechte van de aard die U haar hebt gegeven.» [Overgeleverd door Aboe Daawoed. In een versie bij hem legt hij daarbij zijn hand op haar voorhoofd en vraagt hij om zegen.]
Het is goed als hij haar vooraf vertelt wat hij gaat zeggen, zodat zij niet schrikt van zijn hand op haar hoofd. Ook zij kan voor hem bidden zoals hij voor haar. Allebei hebben zij het goede van de ander nodig, en allebei hebben zij iets wat de ander graag ziet en iets wat hij minder graag ziet.
Zachtheid (ar-rifq) is het sieraad van deze nacht. Over haar zei de Profeet (Allaah zegene hem en geve hem vrede), en daarna over wie het beste is voor zijn vrouw:
«إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ»
Interpretatie van de betekenis: «Er is geen zachtheid in iets, of zij maakt het mooi; en zij wordt nergens uit weggenomen, of het wordt lelijk.» [Overgeleverd door Moeslim.]
«أَكْمَلُ الْمُؤْمِنِينَ إِيمَانًا أَحْسَنُهُمْ خُلُقًا وَخِيَارُكُمْ خِيَارُكُمْ لِنِسَائِهِمْ خُلُقًا»
Interpretatie van de betekenis: «Het volmaaktst in geloof zijn de gelovigen met het beste karakter, en de besten van jullie zijn zij die het best zijn voor hun vrouwen.» [Overgeleverd door at-Tirmidhi.]
Voordat hij dichter bij haar komt, denkt hij aan twee dingen:
Hij gedenkt Allaah. Hij zegt “Bismillaah” en daarna een korte smeekbede, die het paar al vóór de bruiloft uit het hoofd kan leren. Zij mogen haar ook gerust op een briefje schrijven.
Hij haast zich niet. Is zij moe of bang, dan stelt hij het uit tot een andere nacht — daar hoeft niemand zich voor te schamen — en praten zij gewoon met elkaar.
Wie in de eerste nacht geduld heeft, wint vertrouwen voor alle nachten daarna.`,
          title_nl: "De eerste nacht",
          content_en: `How do husband and wife begin their first night?
The wedding night is a night of joy, and also of shyness and nerves. Each of them enters a house that they don't know yet — a house with somebody else in it — and perhaps neither will sleep for all the advice they have heard. So the rule of this night is: make it easy for each other [and not complicated]. Know that the other feels what you feel.
The husband begins with the greeting: “As-salaamoe 3alaykoem” (peace be upon you). He smiles, and asks his wife how her day was and whether she is tired. If there is something to eat or drink, he offers it to her and says “Bismillaah” (in the name of Allaah). Kind words in the first hour are remembered for years.
When the Prophet (may Allaah bless him and give him peace) congratulated somebody who had married, he asked for blessings for them. He used to say:
«بَارَكَ اللَّهُ لَكَ وَبَارَكَ عَلَيْكَ وَجَمَعَ بَيْنَكُمَا فِي خَيْرٍ»
Interpretation of the meaning: «May Allaah bless you, send His blessings upon you and bring you two together in goodness.» [Reported by at-Tirmidhi, who said: good and authentic.]
This supplication holds three things: that Allaah blesses him, that His blessings come upon him, and that He brings the two together in goodness. Let family and friends say it — it is better than any other congratulation — and let the couple answer “Aamien” (answer it).
Which supplication does the husband say for his wife?
The Prophet (may Allaah bless him and give him peace) taught whoever marries a woman to ask Allaah for the good in her and for protection from the bad:
«اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَهَا وَخَيْرَ مَا جَبَلْتَهَا عَلَيْهِ وَأَعُوذُ بِكَ مِنْ شَرِّهَا وَمِنْ شَرِّ مَا جَبَلْتَهَا عَلَيْهِ»
Interpretation of the meaning: «O Allaah, I ask You for the good of her and the good of the nature that You gave her, and I seek refuge with You from the bad of her and the bad of the nature that You gave her.» [Reported by Aboe Daawoed. In one version of his, the husband lays his hand on her forehead and asks for blessings.]
It is good if he tells her beforehand what he is going to say, so that his hand on her head doesn't startle her. She can pray for him as he prays for her. Each needs the good of the other, and each has something that the other likes and something that they like less.
Gentleness (ar-rifq) is what makes this night beautiful. The Prophet (may Allaah bless him and give him peace) said of it, and then of who is best to his wife:
«إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ»
Interpretation of the meaning: «Gentleness is in nothing without making it beautiful, and it is taken from nothing without making it ugly.» [Reported by Moeslim.]
«أَكْمَلُ الْمُؤْمِنِينَ إِيمَانًا أَحْسَنُهُمْ خُلُقًا وَخِيَارُكُمْ خِيَارُكُمْ لِنِسَائِهِمْ خُلُقًا»
Interpretation of the meaning: «The most complete in faith are the believers with the best character, and the best of you are those who are best to their wives.» [Reported by at-Tirmidhi.]
Before he comes closer to her, he thinks of two things:
He remembers Allaah. He says “Bismillaah” and then a short supplication, which the couple can learn by heart before the wedding. They may just as well write it on a piece of paper.
He doesn't hurry. If she is tired or afraid, he leaves it for another night — nobody need be ashamed of that — and they simply talk to each other.
Whoever is patient on the first night wins trust for all the nights after it.`,
          title_en: "The First Night",
        },
      ],
      title_nl: "De eerste nacht samen",
      title_en: "The first night together",
    },
    {
      title: "صباح اليوم الأول",
      sections: [
        {
          content:
            "في الصباحِ يَشكُرُ الزوجانِ اللهَ على ما رَزَقَهُما، ويُصَلِّيانِ الفجرَ في وقتها، ثم يُفطِرانِ معًا على مَهَل. ولا يُكثِرُ الأهلُ من الأسئلة؛ يكفي أن يَدعُوا لهما بالبركة.",
          content_nl:
            "De volgende ochtend danken man en vrouw Allaah voor wat Hij hun heeft gegeven, bidden zij fajr op tijd en ontbijten zij rustig samen. De familie stelt niet te veel vragen: vragen om zegen voor hen is genoeg.",
          content_en:
            "In the morning husband and wife thank Allaah for what He has given them, pray fajr on time and have an unhurried breakfast together. The family doesn't ask too many questions: to ask for blessings for them is enough.",
        },
      ],
      title_nl: "De eerste ochtend",
      title_en: "The first morning",
    },
    {
      title: "الوليمة",
      sections: [
        {
          content:
            "الوليمةُ طعامٌ يُدعى إليه الناسُ فَرَحًا بالزواج. قال النبيُّ صلى الله عليه وسلم لعبد الرحمن بن عوفٍ لما تَزَوَّج: «أَوْلِمْ وَلَوْ بِشَاةٍ» [رواه البخاري]. فهي على قَدرِ الاستطاعة، بلا دَينٍ ولا مُباهاة.",
          content_nl:
            "De waliemah is een maaltijd waarvoor mensen worden uitgenodigd uit vreugde om het huwelijk. Toen 3Abdoer-Rahmaan ibn 3Awf trouwde, zei de Profeet (Allaah zegene hem en geve hem vrede) tegen hem: «Geef een bruiloftsmaal, al is het met één schaap.» [Overgeleverd door al-Boechaarie.] Doe dus wat je kunt, zonder schulden en zonder vertoon.",
          content_en:
            "The waliemah is a meal to which people are invited out of joy at the marriage. When 3Abdoer-Rahmaan ibn 3Awf married, the Prophet (may Allaah bless him and give him peace) told him: «Give a wedding feast, even if it is with one sheep.» [Reported by al-Boechaarie.] So do what you can afford, without debts and without showing off.",
        },
      ],
      title_nl: "Het bruiloftsmaal",
      title_en: "The wedding feast",
    },
    {
      title: "كتمان السر",
      sections: [
        {
          content:
            "ما يكونُ بين الزوجين أمانةٌ عندهما. إن احتاج أحدُهما إلى نصيحةٍ سأل عنها طبيبًا أو عالمًا يَثِقُ به، وذَكَرَ ما يحتاج إليه الجوابُ وحدَه، ولم يَجعَلها حديثَ مَجلِس.",
          content_nl:
            "Wat er tussen man en vrouw gebeurt, is aan hen toevertrouwd. Heb je advies nodig, vraag het dan aan een arts of een geleerde die je vertrouwt. Vertel alleen wat voor het antwoord nodig is, en maak er geen gespreksstof van.",
          content_en:
            "What happens between husband and wife is entrusted to them. If one of them needs advice, they ask a doctor or a scholar whom they trust. They tell only what the answer needs, and don't make it something to chat about.",
        },
      ],
      title_nl: "Wat tussen jullie blijft",
      title_en: "What stays between you",
    },
    {
      title: "الأسبوع الأول",
      sections: [
        {
          content:
            "في الأسبوع الأول يَتَّفِقُ الزوجانِ على أشياءَ صغيرة: متى ينامان، ومن يُوقِظُ الآخَرَ للفجر، ومتى يَزورانِ الأهل. ومن أخطأ اعتذر في يومه؛ فالبيتُ يُبنى بالعادات الحسنة شيئًا فشيئًا.",
          content_nl:
            "In de eerste week spreken man en vrouw kleine dingen af: wanneer zij gaan slapen, wie de ander wekt voor fajr en wanneer zij bij de familie langsgaan. Wie een fout maakt, biedt dezelfde dag nog excuses aan. Een thuis bouw je stap voor stap, met goede gewoonten.",
          content_en:
            "In the first week husband and wife agree on small things: when they go to sleep, who wakes the other for fajr and when they visit the family. Whoever makes a mistake apologises on the same day. A home is built step by step, with good habits.",
        },
      ],
      title_nl: "De eerste week",
      title_en: "The first week",
    },
  ],
  words_nl: 8618,
  words_en: 8599,
};

/**
 * A module is evaluated once, so importers share this one object. The const fixes the name and not
 * the contents: a chapter changed through one import is changed for the others too, so copy before
 * altering anything. words_nl and words_en, 8618 and 8599, are typed-in numbers that nothing here
 * works out from the chapters; editing a text leaves them as they stand. The name book is local to
 * the module, which is why 15.ts can use it as well, and an importer picks its own name for the
 * default export.
 */
export default book;
