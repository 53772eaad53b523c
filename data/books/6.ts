/*
 * Holds the whole text of one book as a single typed constant: an ordered list of chapters, each
 * with an ordered list of sections. The unsuffixed fields carry the Arabic, and the fields ending
 * in _nl and _en carry Dutch and English renderings beside it. Most of the text is literal, but
 * the first section of each of the first three chapters gets its content from openingText, which
 * runs while this module is being evaluated, so an exception there would make the import of the
 * book fail. Those three sections have no _nl or _en fields, so code that reads a translation has
 * to cope with its absence.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * Chapter order carries meaning, because the texts refer to each other: the second chapter's
 * opening quotes the first one's title, and chapter five on hadjr sends readers back to the name
 * they wrote down in its introduction. The closing index is typed by hand, so changing a citation
 * means changing it there too; 73:10, for example, is cited in the section on what hadjr is and
 * again in the index. Section titles may be empty and repeat within a chapter, so position
 * identifies a section, not title. Line breaks inside the backtick strings are part of the
 * content, and a backtick or a dollar sign followed by an opening brace would need escaping there.
 */
const book: BookText = {
  chapters: [
    {
      title: "وَالْبُغْضُ فِي اللَّهِ",
      sections: [
        {
          title: "",
          content: openingText(
            "فهذا كتاب عن الحب والبغض في الله، وهما كلمتان يساء فهمهما كثيرًا. يظن بعض الناس أن البغض في الله إذن بالقسوة على الخلق، وأن الحب في الله كلام يقال في المجالس. ونحن نبدأ بالحب لأنه الأصل، ونجعل البغض للفعل لا لصاحبه، ونكتب كل ذلك لبيت فيه أولاد يسمعون ما نقوله عن الناس ويحفظونه. ومن تعلم العدل في بيت حمله إلى الناس.",
          ),
        },
        {
          title: "دِرَاسَةٌ تَرْبَوِيَّةٌ لِلْأُسْرَةِ",
          content: `كَيْفَ نُحِبُّ وَنَكْرَهُ دُونَ أَنْ نَظْلِمَ
۞  ۞  ۞

هَيْئَةُ التَّحْرِيرِ
۞
بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
۞

بَيَانُ الْكِتَابِ
۞
العُنوان: الحب والبغض في الله — كيف نحب ونكره دون أن نظلم
المؤلِّف: هيئة التحرير
الموضوع: المحبة — الخوف والرجاء — الصلة والهجر
الطبعة الأولى: ١٤٤٧ — ٢٠٢٦
جميع الحقوق محفوظة للمؤلف
منهج التوثيق: نذكر السورة ورقم الآية، واسم كتاب الحديث، فقد قال عبد الله بن المبارك: «الإِسْنَادُ مِنَ الدِّينِ»`,
          title_nl: "Een opvoedkundige studie voor het gezin",
          content_nl: `Hoe je liefhebt en afkeurt zonder onrecht te doen
۞  ۞  ۞

De redactie
۞
بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ (In de Naam van Allaah, de Erbarmer, de Meest Barmhartige)
۞

Over dit boek
۞
Titel: Liefde en haat omwille van Allaah — Hoe je liefhebt en afkeurt zonder onrecht te doen
Auteur: de redactie
Onderwerp: liefde — vrees en hoop — contact en afstand
Eerste editie: 1447 — 2026
Alle rechten voorbehouden aan de auteur
Bronnen: we noemen de soera en het vers, en de naam van de hadithverzameling. 3Abdoellaah ibn al-Moebaarak zei: «الإِسْنَادُ مِنَ الدِّينِ» (Zeggen van wie je het hebt, hoort bij de godsdienst.)`,
          title_en: "An educational study for the family",
          content_en: `How to love and to disapprove without doing wrong
۞  ۞  ۞

The editors
۞
بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ (In the Name of Allaah, the All-Merciful, the Giver of Mercy)
۞

About this book
۞
Title: Love and Hatred for Allaah's Sake — How to love and to disapprove without doing wrong
Author: the editors
Subject: love — fear and hope — contact and distance
First edition: 1447 — 2026
All rights reserved to the author
Sources: we name the surah and the verse, and the hadith collection. 3Abdoellaah ibn al-Moebaarak said: «الإِسْنَادُ مِنَ الدِّينِ» (Saying from whom you have it is part of the religion.)`,
        },
      ],
      title_nl: "Wa l-boeghdoe fie llaah",
      title_en: "Wa l-boeghdoe fie llaah",
    },
    {
      title: "خُطْبَةُ الْحَاجَةِ",
      sections: [
        {
          title: "",
          content: openingText(
            `فبعد أن قرأت في الفصل الأول، وعنوانه "وَالْبُغْضُ فِي اللَّهِ"، عن موضوع الكتاب، نبدأ كما كان النبي صلى الله عليه وسلم يعلم أصحابه أن يبدؤوا: بالحمد، وطلب العون، والاستعاذة من شر أنفسنا قبل شر غيرنا. وهذا الترتيب نافع في كتاب عن الحب والبغض، لأن أول من ينبغي أن نخاف ظلمه هو نحن. فمن عرف ذلك قرأ الكتاب لنفسه ولم يجعله سلاحًا في وجه أحد.`,
          ),
        },
        {
          title: "",
          content: `۞
الْحَمْدُ لِلَّهِ نَحْمَدُهُ وَنَسْتَعِينُهُ وَنَسْتَغْفِرُهُ، وَنَعُوذُ بِاللَّهِ مِنْ شُرُورِ أَنْفُسِنَا، مَنْ يَهْدِهِ اللَّهُ فَلَا مُضِلَّ لَهُ، وَنَشْهَدُ أَنْ لَا إِلَهَ إِلَّا اللَّهُ، وَأَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ [آل عمران: ١٠٢]
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ [النساء: ١]
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ [الأحزاب: ٧٠–٧١]`,
          content_nl: `۞
الْحَمْدُ لِلَّهِ نَحْمَدُهُ وَنَسْتَعِينُهُ وَنَسْتَغْفِرُهُ، وَنَعُوذُ بِاللَّهِ مِنْ شُرُورِ أَنْفُسِنَا، مَنْ يَهْدِهِ اللَّهُ فَلَا مُضِلَّ لَهُ، وَنَشْهَدُ أَنْ لَا إِلَهَ إِلَّا اللَّهُ، وَأَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ.

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ (Jullie die geloven, wees je bewust van Allaah zoals Hem toekomt, en sterf niet anders dan als moslim.) [آل عمران: ١٠٢]
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ (Mensen, wees je bewust van jullie Heer, Die jullie schiep uit één ziel, en daaruit haar echtgenoot, en Die uit die twee veel mannen en vrouwen verspreidde. Wees je bewust van Allaah, in Wiens Naam jullie elkaar om iets vragen, en van de familiebanden. Allaah ziet jullie altijd.) [النساء: ١]
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ (Jullie die geloven, wees je bewust van Allaah en zeg wat recht is. Dan maakt Hij jullie daden goed en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt.) [الأحزاب: ٧٠–٧١]`,
          content_en: `۞
الْحَمْدُ لِلَّهِ نَحْمَدُهُ وَنَسْتَعِينُهُ وَنَسْتَغْفِرُهُ، وَنَعُوذُ بِاللَّهِ مِنْ شُرُورِ أَنْفُسِنَا، مَنْ يَهْدِهِ اللَّهُ فَلَا مُضِلَّ لَهُ، وَنَشْهَدُ أَنْ لَا إِلَهَ إِلَّا اللَّهُ، وَأَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ.

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ (You who believe, be mindful of Allaah as is His due, and don't die except as Muslims.) [آل عمران: ١٠٢]
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ (People, be mindful of your Lord, who created you from one soul, and from it its mate, and spread from the two many men and women. Be mindful of Allaah, in whose Name you ask things of one another, and of the ties of kinship. Allaah watches over you always.) [النساء: ١]
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ (You who believe, be mindful of Allaah and say what is straight. Then He will put your deeds right and forgive you your sins. Whoever obeys Allaah and His messenger has achieved something great.) [الأحزاب: ٧٠–٧١]`,
        },
        {
          title: "أَمَّا بَعْدُ:",
          content: `هذا كتابٌ يمسُّ القلوبَ والبيوتَ، ولذلك لم نأخذ فيه إلا بما عرفنا مصدرَه.
قال محمدُ بنُ سيرين: «إِنَّ هَذَا الْعِلْمَ دِينٌ فَانْظُرُوا عَمَّنْ تَأْخُذُونَ دِينَكُمْ» (مقدمة صحيح مسلم).
فإن كان بينك وبين قريبٍ لك خلافٌ قديمٌ، فلا تأخذ من هذه الصفحاتِ حكمًا عليه، ولا تُرسلها إليه. اسأل عالمًا يعرفكما ويسمع منكما.
وإن كنتَ تخاف من أحدٍ في بيتك فليس هذا بابَ الحبِّ والبغض، بل بابُ الأمان: أخبر اليومَ من يستطيع أن يحميك.`,
          title_nl: "Ammaa ba3d:",
          content_nl: `Dit boek komt dicht bij harten en gezinnen. Daarom staat er alleen in waarvan we de bron kennen.

Mohammed ibn Sierien zei: “Deze kennis is godsdienst, dus kijk goed van wie je jullie godsdienst overneemt.” (inleiding van Moeslim)

Heb je al lang ruzie met iemand in de familie? Gebruik deze bladzijden dan niet om over hem te oordelen, en stuur ze hem ook niet toe. Ga naar een geleerde die jullie allebei kent en naar allebei luistert.

Ben je thuis bang voor iemand, dan gaat het niet over liefde en haat, maar over veiligheid. Vertel het vandaag nog aan iemand die je kan beschermen.`,
          title_en: "Ammaa ba3d:",
          content_en: `This book comes close to hearts and families. That is why it only holds what we know the source of.

Muhammad ibn Sierien said: “This knowledge is religion, so look well from whom you take your religion.” (introduction of Moeslim)

Have you long been at odds with somebody in the family? Then don't use these pages to judge him, and don't send them to him either. Go to a scholar who knows you both and listens to both.

If you are afraid of somebody at home, this isn't about love and hatred, but about safety. Tell somebody who can protect you, and do it today.`,
        },
      ],
      title_nl: "Khoetbat al-Haadjah",
      title_en: "Khoetbat al-Haadjah",
    },
    {
      title: "القسم الأول: الحب في الله",
      sections: [
        {
          title: "",
          content: openingText(
            "فبعد خطبة الحاجة نبدأ بالحب، لأن من لم يتعلم كيف يحب لا يحسن أن يكره. وفي هذا القسم نسأل أولًا: ما الحب الذي نتكلم عنه؟ ثم ننظر في أفكار نسمعها في البيوت والمدارس، فنأخذ منها الصحيح ونصلح الباقي. ولا نريد أن نحكم على من يقولها، فأكثرنا قالها يومًا وهو يريد الخير لأهله وأولاده. ومن قرأ معه أولاده فليسألهم: متى شعرت أن أحدًا يحبك؟ ثم ليسمع.",
          ),
        },
        {
          title: "تعريف الحب",
          content: `تعريف الحب

أولًا: معنى الحب في القلب
۞`,
          title_nl: "Wat liefde is",
          content_nl: `Wat liefde is

Ten eerste: wat liefde in je hart betekent
۞ (sierteken tussen twee delen)`,
          title_en: "What love is",
          content_en: `What love is

First: what love means in your heart
۞ (ornament between two parts)`,
        },
        {
          title: "أفكار عن الحب تحتاج إلى تصحيح",
          content: `الحبُّ ميلٌ في القلب يظهر في الفعل. نفرح إذا جاء من نحب، ونتعب له ولا نحسب التعب. وهذا في الناس كلهم، لأن الله خلقهم عليه. ثم يأتي الإيمان فيجعل لهذا الميل وجهةً وحدودًا، ولا يطفئه.
خمس أفكار نسمعها كثيرًا:
▪ «الحب في الله يعني أن أحب الصالحين وحدهم». بل تحب في كل إنسان ما فيه من خير، وتتمنى له الهداية كما تتمناها لنفسك ولأولادك.
▪ «من يحب لا يغضب أبدًا». بل يغضب أحيانًا، ثم لا يهين ولا يضرب ولا يهدد بالرحيل، ويرجع قبل أن ينام الصغير وهو يظن أنه فقد مكانه.
▪ «الحب أن أعطي ولدي كل ما يطلبه». بل أن تعطيه ما ينفعه، وتجلس بجانبه وهو يبكي على ما لم تعطه، ولا تسخر من دموعه ولا تستعجلها.
▪ «إذا لم أشعر بالحب اليوم فقد ذهب». الشعور يعلو وينخفض كموج البحر، والحب يبقى في كوب شاي تحمله وفي كلمة طيبة تقولها وأنت متعب.
▪ «لكي أحب الله أكثر يجب أن أحب أهلي أقل». بل حبك لأهلك من نعم الله عليك، فإذا شكرته عليه زاد الحبان معًا، ولم يأخذ أحدهما من الآخر.
وفي كل واحدة من هذه الخمس شيء صحيح، ولذلك تنتشر. خذ التي تسمعها في بيتك أكثر من غيرها، وابدأ بها.
قال الله تعالى: ﴿وَٱلَّذِينَ ءَامَنُوٓاْ أَشَدُّ حُبࣰّا لِّلَّهِ﴾ [سورة البقرة: ١٦٥]. لم يقل إنهم لا يحبون غيره، بل إنهم ﴿أَشَدُّ حُبࣰّا﴾ له.
وقال سبحانه في قوم: ﴿يُحِبُّهُمۡ وَيُحِبُّونَهُۥٓ﴾ [سورة المائدة: ٥٤]. بدأ بقوله ﴿يُحِبُّهُمۡ﴾، فحبه سابق. وهذا أول ما ينبغي أن يسمعه طفل عن ربه: هو أحبك وأعطاك قبل أن تعرف اسمه.
أربع خطوات نبدأ بها اليوم:
١. اتَّبع من تحب. ﴿قُلۡ إِن كُنتُمۡ تُحِبُّونَ ٱللَّهَ فَٱتَّبِعُونِي يُحۡبِبۡكُمُ ٱللَّهُ﴾ [سورة آل عمران: ٣١]. فكلمة ﴿فَٱتَّبِعُونِي﴾ تجعل الحب طريقًا تمشي فيه: خذ سنة واحدة صغيرة، كالسلام عند دخول البيت.
٢. قل إنك تحب. قال النبي صلى الله عليه وسلم: «إذا أحب الرجل أخاه، فليخبره أنه يحبه» (رواه أبو داود). قلها لابنك الكبير أيضًا، وإن نظر إلى الأرض.
٣. أصلح برفق. من أحب ولده لم يتركه على الخطأ، ولم يجعل الخطأ اسمًا له. قل: «هذا الفعل لا يصح»، ولا تقل: «أنت سيئ».
٤. اطلب الحب من الله. ومما رواه الترمذي من دعاء داود عليه السلام: «اللهم إني أسألك حبك، وحب من يحبك».
ومن سار في هذا الطريق فقد وعده الله بشيء لا يُشترى: ﴿إِنَّ ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ سَيَجۡعَلُ لَهُمُ ٱلرَّحۡمَٰنُ وُدࣰّا﴾ [سورة مريم: ٩٦].
فإذا رأيت بيتًا يحب بعضه بعضًا فلا تظن أنهم وُلدوا هكذا. لعل أحدهم بدأ وحده، وانتظر طويلًا.
وابدأ أنت الليلة بأقرب الناس إليك: اجلس بجانبه دقيقة، بلا نصيحة وبلا هاتف.`,
          title_nl: "Wat we vaak over liefde denken",
          content_nl: `Liefde is iets in je hart wat je ziet aan wat je doet. We zijn blij als iemand binnenkomt, en doen moeite zonder te tellen. Zo heeft Allaah mensen gemaakt. Het geloof blust dat niet uit, maar geeft het een richting en grenzen.
Vijf dingen die we vaak horen:
▪ "Liefhebben omwille van Allaah betekent dat ik alleen van vrome mensen houd." Nee, je houdt van het goede in ieder mens, en gunt iedereen leiding, zoals je die jezelf en je kinderen gunt.
▪ "Wie liefheeft, wordt nooit boos." Soms wel. Maar hij vernedert niet, slaat niet en dreigt niet met weggaan, en hij maakt het goed voordat een kind verdrietig in slaap valt.
▪ "Liefde is mijn kind alles geven wat het vraagt." Geef wat het nodig heeft, en blijf erbij zitten als het huilt om de rest. Lach niet om die tranen, en maak er geen haast mee.
▪ "Als ik vandaag niets voel, is de liefde weg." Gevoel gaat op en neer. Liefde zit ook in het kopje thee dat je brengt, en in een vriendelijk woord als je moe bent.
▪ "Om meer van Allaah te houden, moet ik minder van mijn gezin houden." Je liefde voor hen is een gave van Hem. Dank je Hem ervoor, dan groeien ze allebei.
Aan elk van de vijf zit iets waars, en daarom hoor je ze zo vaak. Begin met die ene die je thuis het vaakst hoort.
Allaah zegt: ﴿وَٱلَّذِينَ ءَامَنُوٓاْ أَشَدُّ حُبࣰّا لِّلَّهِ﴾ [سورة البقرة: ١٦٥] (Wie geloven, houden het meest van Allaah.) Er staat niet dat zij van niemand anders houden, maar dat zij ﴿أَشَدُّ حُبࣰّا﴾ (het meest) van Hem houden.
Over een groep mensen zegt Hij: ﴿يُحِبُّهُمۡ وَيُحِبُّونَهُۥٓ﴾ [سورة المائدة: ٥٤] (Hij houdt van hen, en zij houden van Hem.) Eerst staat er ﴿يُحِبُّهُمۡ﴾ (Hij houdt van hen). Vertel een kind dat als eerste over zijn Heer.
Vier stappen om vandaag mee te beginnen:
1. Volg wie je liefhebt. ﴿قُلۡ إِن كُنتُمۡ تُحِبُّونَ ٱللَّهَ فَٱتَّبِعُونِي يُحۡبِبۡكُمُ ٱللَّهُ﴾ [سورة آل عمران: ٣١] (Zeg: als jullie van Allaah houden, volg mij dan, en Allaah zal van jullie houden.) Het woord ﴿فَٱتَّبِعُونِي﴾ (volg mij dan) maakt van liefde een weg. Begin klein, met een groet als je thuiskomt.
2. Zeg het. De Profeet صلى الله عليه وسلم zei: "Als iemand van zijn broeder houdt, laat hij hem dan vertellen dat hij van hem houdt." (Aboe Daawoed) Zeg het ook tegen je grote zoon, al kijkt hij naar de grond.
3. Verbeter met zachtheid. Laat een fout niet liggen, maar maak er ook geen naam van. Zeg: "Dit kan niet," en niet: "Jij bent slecht."
4. Vraag erom. At-Tirmidhi geeft een smeekbede van Daawoed door, die begint met: "O Allaah, ik vraag U om Uw liefde, en om de liefde van wie van U houdt."
Wie deze weg gaat, krijgt een belofte: ﴿إِنَّ ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ سَيَجۡعَلُ لَهُمُ ٱلرَّحۡمَٰنُ وُدࣰّا﴾ [سورة مريم: ٩٦] (Wie geloven en goed doen, hun zal de Erbarmer liefde geven.)
Zie je een gezin waar ze veel van elkaar houden? Misschien is één van hen daar alleen mee begonnen. Begin vanavond zelf, met wie het dichtst bij je is: ga een minuut naast hem zitten, zonder advies en zonder telefoon.`,
          title_en: "What we often think of love",
          content_en: `Love is something in your heart that shows in what you do. We are glad when somebody comes in, and take trouble without counting. That is how Allaah made people. Faith doesn't put that out, but gives it a direction and bounds.
Five things that we often hear:
▪ "Loving for Allaah's sake means that I love only pious people." No, you love the good in everybody, and wish everybody guidance, as you wish it for yourself and your children.
▪ "Whoever loves never gets angry." Sometimes they do. But they don't humiliate, hit or threaten to leave, and they make up before a child falls asleep in sorrow.
▪ "Love is giving my child all that they ask for." Give what they need, and stay with them when they cry over the rest. Don't laugh at those tears, and don't hurry them.
▪ "If I feel nothing today, love is gone." Feelings go up and down. Love is also in the cup of tea that you bring, and in a friendly word when you are tired.
▪ "To love Allaah more, I have to love my family less." Your love for them is a gift from Him. If you thank Him for it, both will grow.
There is something true in each of the five, and that is why you hear them so often. Begin with the one that comes up most in your home.
Allaah says: ﴿وَٱلَّذِينَ ءَامَنُوٓاْ أَشَدُّ حُبࣰّا لِّلَّهِ﴾ [سورة البقرة: ١٦٥] (Those who believe love Allaah most.) It doesn't say that they love nobody else, but that they love Him ﴿أَشَدُّ حُبࣰّا﴾ (most).
Of a group of people He says: ﴿يُحِبُّهُمۡ وَيُحِبُّونَهُۥٓ﴾ [سورة المائدة: ٥٤] (He loves them, and they love Him.) First comes ﴿يُحِبُّهُمۡ﴾ (He loves them). Tell a child that before anything else about their Lord.
Four steps to begin with today:
1. Follow whom you love. ﴿قُلۡ إِن كُنتُمۡ تُحِبُّونَ ٱللَّهَ فَٱتَّبِعُونِي يُحۡبِبۡكُمُ ٱللَّهُ﴾ [سورة آل عمران: ٣١] (Say: if you love Allaah, follow me, and Allaah will love you.) The word ﴿فَٱتَّبِعُونِي﴾ (follow me) makes a road of love. Begin small, with a greeting when you come home.
2. Say it. The Prophet صلى الله عليه وسلم said: "When a man loves his brother, let him tell him that he loves him." (Aboe Daawoed) Say it to your grown son too, even if he looks at the floor.
3. Correct gently. Don't leave a mistake lying, but don't make a name of it either. Say: "This isn't right," and not: "You are bad."
4. Ask for it. At-Tirmidhi passes on a supplication of Daawoed, which begins: "O Allaah, I ask You for Your love, and for the love of those who love You."
Whoever goes this way is given a promise: ﴿إِنَّ ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ سَيَجۡعَلُ لَهُمُ ٱلرَّحۡمَٰنُ وُدࣰّا﴾ [سورة مريم: ٩٦] (Those who believe and do good, to them the All-Merciful will give love.)
Do you see a family that is full of love? Perhaps one of them began it alone. Begin tonight yourself, with whoever is nearest to you: sit beside them for a minute, without advice and without a phone.`,
        },
      ],
      title_nl: "Deel één: liefhebben omwille van Allaah",
      title_en: "Part one: loving for Allaah's sake",
    },
    {
      title: "وَالْبُغْضُ فِي اللَّه",
      sections: [
        {
          title: "",
          content: `كان رجل يُعاقب على الخمر مرة بعد مرة، فلعنه بعض الناس، فقال النبي ﷺ: «لاَ تَلْعَنُوهُ» (رواه البخاري)، وأخبر أن الرجل يحب الله ورسوله.

أنكر الفعل، ورأى في الرجل حبًا لم يره غيره. فالبغض في الله يقع على الذنب، وصاحبه أخ يحتاج إلى من يعينه. وأول ذنب نبغضه ذنبنا نحن.

حين يعود ولدك بخطأ كبير، ابحث أولًا عن الخير الذي ما زال فيه، وسمه له، ثم تكلما في الخطأ.`,
          content_nl: `Een man werd telkens weer gestraft omdat hij dronk, en iemand vervloekte hem. “Vervloek hem niet,” zei de Profeet ﷺ, want hij wist dat die man van Allaah en Zijn boodschapper hield (al-Boechaarie).

Hij keurde het drinken af, en zag in de man een liefde die de anderen ontging. Afkeuren omwille van Allaah gaat dus over de zonde. Wie haar deed, blijft een broeder die hulp nodig heeft. En de eerste zonde die we afkeuren, is die van onszelf.

Komt je kind thuis met iets ergs? Zoek eerst het goede dat er nog in zit, en noem het. Praat dan over wat er fout ging.`,
          content_en: `A man was punished time and again for drinking, and somebody cursed him. “Don't curse him,” said the Prophet ﷺ, for he knew that the man loved Allaah and His messenger (al-Boechaarie).

He disapproved of the drinking, and saw in the man a love that escaped the others. So disapproving for Allaah's sake is about the sin. Whoever did it remains a brother in need of help. And the first sin of which we disapprove is our own.

Does your child come home with something grave? First look for the good that is still in it, and name it. Then talk about what went wrong.`,
        },
      ],
      title_nl: "De daad afkeuren, de mens niet",
      title_en: "Disapproving of the deed, not the person",
    },
    {
      title: "القسم الثاني: الخوف والهيبة والرجاء",
      sections: [
        {
          title: "",
          content: `كتب الله عنده فوق عرشه: «إِنَّ رَحْمَتِي سَبَقَتْ غَضَبِي» (رواه البخاري). فلنبدأ مع أولادنا بما بدأ به.

قبل السابعة: حدثهم عن رحمته وعطائه، ولا تخوفهم بالنار.

من السابعة إلى الثانية عشرة: قل إن الله يعلم ما نفعل، وإنه يحب من يرجع إليه.

بعد ذلك: تكلموا عن الحساب أيضًا، وعن عدله لمن ظُلم. ومن خاف خوفًا لا يتركه ينام فلا تزده كلامًا عن العذاب، وكلم من يساعده.`,
          content_nl: `Boven Zijn Troon schreef Allaah bij Zichzelf dat Zijn barmhartigheid Zijn boosheid voorging (al-Boechaarie). Laten we met onze kinderen dan ook daarmee beginnen.

Tot zeven jaar: vertel over Zijn barmhartigheid en wat Hij geeft, en maak ze niet bang met het vuur.

Van zeven tot en met twaalf: Allaah weet wat we doen, en Hij houdt van wie naar Hem terugkomt.

Daarna: praat ook over de Dag van de afrekening, en over Zijn rechtvaardigheid voor wie onrecht werd gedaan. Kan een kind van angst niet slapen, vertel dan niets meer over straf, en zoek iemand die helpt.`,
          content_en: `Above His Throne Allaah wrote down with Himself that His mercy came before His anger (al-Boechaarie). So let us begin there with our children too.

Until seven: tell of His mercy and what He gives, and don't frighten them with the fire.

From seven to twelve: Allaah knows what we do, and He loves those who come back to Him.

After that: talk about the Day of reckoning too, and about His justice for those who were wronged. If a child can't sleep for fear, tell them no more of punishment, and find somebody who helps.`,
        },
      ],
      title_nl: "Deel twee: vrees, ontzag en hoop",
      title_en: "Part two: fear, awe and hope",
    },
    {
      title: "القسم الثالث: الولاء والبراء بلا ظلم",
      sections: [
        {
          title: "",
          content: `قدمت على أسماء أمها وهي غير مسلمة، فسألت النبي ﷺ: أفأصل أمي؟ قال: «نَعَمْ صِلِي أُمَّكِ» (رواه البخاري).

وقال الله: ﴿لَّا يَنۡهَىٰكُمُ ٱللَّهُ عَنِ ٱلَّذِينَ لَمۡ يُقَٰتِلُوكُمۡ فِي ٱلدِّينِ وَلَمۡ يُخۡرِجُوكُم مِّن دِيَٰرِكُمۡ أَن تَبَرُّوهُمۡ وَتُقۡسِطُوٓاْ إِلَيۡهِمۡ﴾ [الممتحنة: ٨]

فالولاء أن تبقى مع دينك وأهله، والبراء أن لا تشارك في الباطل. وليس منهما أن تعبس في وجه جارة، أو ترد هدية زميل. أرسلوا هذا الأسبوع طبقًا إلى جار لا يصلي معكم.`,
          content_nl: `De moeder van Asmaa' was geen moslim en kwam op bezoek. Asmaa' vroeg of zij de band met haar moest onderhouden. “Ja,” zei de Profeet ﷺ, “onderhoud de band met je moeder.” (al-Boechaarie)

Voor mensen die niet tegen ons vechten en ons niet verdrijven, mogen we goed en rechtvaardig zijn, zegt Allaah, en Hij houdt van wie rechtvaardig is (60:8).

Trouw zijn betekent dat je bij je godsdienst blijft en niet meedoet aan wat fout is. Een buurvrouw stuurs aankijken hoort daar niet bij, en een cadeautje van een collega weigeren ook niet. Breng deze week eens iets lekkers naar buren die niet met jullie bidden.`,
          content_en: `The mother of Asmaa' wasn't a Muslim and came to visit. Asmaa' asked whether she should keep the tie with her. “Yes,” said the Prophet ﷺ, “keep the tie with your mother.” (al-Boechaarie)

To people who don't fight us or drive us out we may be good and just, says Allaah, and He loves those who are just (60:8).

Being loyal means that you stay with your religion and don't take part in what is wrong. Scowling at a neighbour is no part of it, and neither is refusing a colleague's present. This week, take something tasty to neighbours who don't pray with you.`,
        },
      ],
      title_nl: "Deel drie: trouw zijn zonder onrecht te doen",
      title_en: "Part three: being loyal without doing wrong",
    },
    {
      title: "القسم الرابع: أسئلة من أيامنا",
      sections: [
        {
          title: "",
          content: `«زميلي غير مسلم وأحب صحبته، فهل في إيماني نقص؟» الميل الطبيعي إلى من يحسن إليك ليس ذنبًا. وقد ذكر الله حب نبيه لمن أراد له الهداية: ﴿إِنَّكَ لَا تَهۡدِي مَنۡ أَحۡبَبۡتَ﴾ [القصص: ٥٦]

«رأيت ظلمًا في الأخبار، فهل أكره ذلك الشعب كله؟» لا. ﴿وَلَا يَجۡرِمَنَّكُمۡ شَنَـَٔانُ قَوۡمٍ عَلَىٰٓ أَلَّا تَعۡدِلُواْۚ ٱعۡدِلُواْ هُوَ أَقۡرَبُ لِلتَّقۡوَىٰ﴾ [المائدة: ٨]

«ابني يقول إن فلانًا كافر لأنه لا يصوم.» قل له: نحن لا نعطي الناس هذا الاسم، فهو حكم كبير له أهله. ادع له، والعب معه.`,
          content_nl: `“Mijn collega is geen moslim, en ik trek graag met hem op. Schort er iets aan mijn geloof?” Het is geen zonde om iemand te mogen die goed voor je is. De Qur'aan noemt zelf de liefde van de Profeet ﷺ voor iemand die hij leiding toewenste (28:56).

“Ik zie onrecht op het nieuws. Mag ik dat hele volk haten?” Nee. Haat jegens een volk mag je er nooit toe brengen onrechtvaardig te zijn (5:8).

“Mijn zoon noemt een jongen ongelovig omdat hij niet vast.” Zeg dat wij mensen die naam niet geven. Dat is een zwaar oordeel, en het is niet aan ons. Zeg: “Bid voor hem, en ga lekker samen spelen.”`,
          content_en: `“My colleague isn't a Muslim, and I like his company. Is something wrong with my faith?” It is no sin to like somebody who is good to you. The Qur'aan itself mentions the love of the Prophet ﷺ for somebody to whom he wished guidance (28:56).

“I see injustice on the news. May I hate that whole people?” No. Hatred of a people must never bring you to be unjust (5:8).

“My son calls a boy an unbeliever because he doesn't fast.” Say that we don't give people that name. It is a grave judgement, and it isn't ours to make. Say: “Pray for him, and go and play together.”`,
        },
      ],
      title_nl: "Deel vier: vragen van nu",
      title_en: "Part four: questions of today",
    },
    {
      title: "مُقَدِّمَةٌ فِي الْهَجْرِ",
      sections: [
        {
          title: "",
          content: `هنا تبدأ رسالة صغيرة عن الهجر، أي أن يترك الإنسان كلام أخيه. في عائلات كثيرة خالان لا يتكلمان منذ سنين، ولا يذكر أحد كيف بدأ الأمر.

وقد أخبر النبي ﷺ أن المغفرة تُعرض يوم الاثنين والخميس، ويؤخر عنها اثنان بينهما شحناء، فيقال: «أَنْظِرُوا هَذَيْنِ حَتَّى يَصْطَلِحَا» (رواه مسلم).

إن كان لك واحد كهذا فاكتب اسمه الآن. لن نطلب منك شيئًا قبل الفصل الخامس.`,
          content_nl: `Hier begint een klein boek over hadjr: niet meer met iemand praten. In veel families zijn er twee ooms die elkaar al jaren niet spreken, en niemand weet nog hoe het begon.

De Profeet ﷺ vertelde dat er elke maandag en donderdag vergeving is. Maar twee mensen met ruzie moeten wachten: “Geef deze twee uitstel, tot zij het goedmaken.” (Moeslim)

Is er zo iemand in jouw leven? Schrijf zijn naam alvast op. Tot hoofdstuk vijf hoef je er niets mee.`,
          content_en: `Here begins a small book on hadjr: no longer speaking to somebody. Many families have two uncles who haven't talked for years, and nobody remembers how it began.

The Prophet ﷺ told that there is forgiveness each Monday and Thursday. But two people with a quarrel have to wait: “Give these two respite, until they make up.” (Moeslim)

Is there somebody like that in your life? Write down the name now. Until chapter five you needn't do anything with it.`,
        },
      ],
      title_nl: "Inleiding: als mensen niet meer praten",
      title_en: "Introduction: when people no longer talk",
    },
    {
      title: "تَمْهِيدٌ: مَا الْهَجْرُ، وَمَا لَيْسَ مِنْهُ؟",
      sections: [
        {
          title: "",
          content: `ليس كل سكوت هجرًا. من قال: «أنا غاضب، أحتاج إلى نصف ساعة» لم يهجر أحدًا، بل حفظ لسانه. ومن قلل زيارة تؤذيه وبقي يسلم فقد وضع حدًا.

أما الهجر فأن تغلق الباب وتترك الآخر يبحث عن السبب. ولما أمر الله نبيه بالابتعاد عمن آذوه قال: ﴿وَٱهۡجُرۡهُمۡ هَجۡرࣰا جَمِيلࣰا﴾ [المزمل: ١٠]. حتى الابتعاد له وجه جميل: بلا شتم، وبلا حديث عنهم خلف ظهورهم.`,
          content_nl: `Niet elke stilte is hadjr. Wie zegt: “Ik ben boos, ik heb een halfuur nodig,” sluit niemand buiten, maar past op zijn tong. En wie minder vaak op bezoek gaat waar het pijn doet, en wel blijft groeten, trekt een grens.

Hadjr is de deur dichtdoen en de ander laten raden waarom. Toen de Profeet ﷺ afstand moest nemen van mensen die hem kwetsten, vroeg Allaah hem dat op een mooie manier te doen (73:10). Ook weggaan kan mooi zijn: zonder schelden, en zonder over hen te praten als ze er niet bij zijn.`,
          content_en: `Not every silence is hadjr. Whoever says: “I'm angry, I need half an hour,” shuts nobody out, but minds their tongue. And whoever visits less often where it hurts, and goes on greeting, sets a limit.

Hadjr is closing the door and leaving the other to guess why. When the Prophet ﷺ had to keep away from people who hurt him, Allaah asked him to do so in a beautiful way (73:10). Leaving, too, can be beautiful: without insults, and without talking about them when they aren't there.`,
        },
      ],
      title_nl: "Vooraf: wat is het wel, en wat niet?",
      title_en: "First of all: what is it, and what isn't it?",
    },
    {
      title: "الْفَصْلُ الْأَوَّلُ: ثَلَاثَةُ أَيَّامٍ لَا أَكْثَرُ",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «وَلاَ يَحِلُّ لِمُسْلِمٍ أَنْ يَهْجُرَ أَخَاهُ فَوْقَ ثَلاَثَةِ أَيَّامٍ» (رواه البخاري).

في هذا الحديث رحمة ترى ضعفنا: لك أن تحزن، ولك أن تحتاج إلى وقت. وفيه حد يحمينا: لا تترك الحزن يصير عادة.

إذا غضبت اليوم من أخيك فانظر إلى التقويم لا إلى الخطأ، وضع علامة على اليوم الثالث.`,
          content_nl: `De Profeet ﷺ zei: “Een moslim mag zijn broeder niet langer dan drie dagen mijden.” (al-Boechaarie)

Daar zit begrip in: je mag verdrietig zijn, en je mag tijd nodig hebben. En er zit een grens in die ons beschermt, zodat verdriet geen gewoonte wordt.

Ben je vandaag boos op je broer of zus? Kijk dan op de kalender, en zet een streepje bij de derde dag.`,
          content_en: `The Prophet ﷺ said: “A Muslim isn't allowed to shun his brother for more than three days.” (al-Boechaarie)

There is understanding in that: you may be sad, and you may need time. And there is a limit in it that protects us, so that sadness doesn't become a habit.

Are you angry with your brother or sister today? Then look at the calendar, and mark the third day.`,
        },
      ],
      title_nl: "Hoofdstuk één: drie dagen, en niet langer",
      title_en: "Chapter one: three days, and no longer",
    },
    {
      title: "الْفَصْلُ الثَّانِي: مَنْ لَا يُهْجَرُ أَبَدًا",
      sections: [
        {
          title: "",
          content: `الولد أولًا. فالطفل لا يفهم الصمت عقابًا، بل يفهمه هكذا: «لم يعد لي مكان هنا». لا يُهجر ولد لأنه كسر، ولا لأنه كذب، ولا لأنه ترك الصلاة. قل له: «أنا غاضب من هذا، وأنا أبوك، ولن أذهب».

والوالدان ثانيًا، ولو دعواك إلى ما لا ترضاه: لا تطعهما في ذلك، وابق معهما. ﴿وَصَاحِبۡهُمَا فِي ٱلدُّنۡيَا مَعۡرُوفࣰا﴾ [لقمان: ١٥]`,
          content_nl: `Je kind, als eerste. Een kind begrijpt zwijgen niet als straf. Het begrijpt: hier is geen plek meer voor mij. Sluit het dus nooit buiten, niet om iets wat brak, niet om een leugen, en ook niet om een gemist gebed. Zeg: “Hier ben ik boos om. En ik ben je vader, en ik blijf.”

En je ouders. Vragen zij iets wat tegen je geloof ingaat, dan doe je het niet, en je blijft goed voor hen (31:15).`,
          content_en: `Your child, first of all. A child doesn't understand silence as a punishment. They understand: there is no place for me here any more. So never shut them out, not for something that broke, not for a lie, and not for a missed prayer either. Say: “I'm angry about this. And I'm your father, and I'm staying.”

And your parents. If they ask for something that goes against your faith, you don't do it, and you stay good to them (31:15).`,
        },
      ],
      title_nl: "Hoofdstuk twee: wie je nooit buitensluit",
      title_en: "Chapter two: whom you never shut out",
    },
    {
      title: "الْفَصْلُ الثَّالِثُ: دَرَجَاتٌ قَبْلَ الْبَابِ",
      sections: [
        {
          title: "",
          content: `بين الصحبة والقطيعة درجات كثيرة، وأكثر الناس يقفزون فوقها:

غير الموضوع. اطلب على انفراد ألا يُعاد الكلام. قم من المجلس بهدوء. قصر الزيارة.

قال الله فيمن يخوضون في آياته: ﴿فَأَعۡرِضۡ عَنۡهُمۡ حَتَّىٰ يَخُوضُواْ فِي حَدِيثٍ غَيۡرِهِۦ﴾ [الأنعام: ٦٨]. فكلمة «حتى» تبقي الباب مفتوحًا: إذا تغير الحديث رجعت إلى مكانك.`,
          content_nl: `Tussen samen optrekken en breken liggen veel treden. De meeste mensen springen eroverheen:

Begin over iets anders. Vraag onder vier ogen om er niet meer over te praten. Sta rustig op. Maak het bezoek korter.

Drijven mensen de spot met Zijn verzen, dan vraagt Allaah ons weg te gaan “totdat zij over iets anders praten” (6:68). Dat “totdat” laat de deur open. Verandert het gesprek, dan kom je terug op je plek.`,
          content_en: `Between keeping company and breaking off lie many steps. Most people jump over them:

Start on something else. Ask in private not to talk of it any more. Get up calmly. Make the visit shorter.

When people mock His verses, Allaah asks us to turn away “until they talk of something else” (6:68). That “until” leaves the door open. When the conversation changes, you come back to your place.`,
        },
      ],
      title_nl: "Hoofdstuk drie: wat je eerst kunt doen",
      title_en: "Chapter three: what you can do first",
    },
    {
      title: "الْفَصْلُ الرَّابِعُ: هَلْ يَنْفَعُهُ هَذَا؟",
      sections: [
        {
          title: "",
          content: `قد يترك الناس كلام من يجاهر بذنب، ويريدون بذلك دواءه. والدواء لا ينفع كل مريض. فمنهم من ينتبه، ومنهم من يزيد بعدًا، ومنهم من لا يبقى له صديق صالح غيرك.

فلا تقرر هذا وحدك وأنت غاضب. اسأل عالمًا يعرف الحال. وجرب قبله ما ذكره الله: ﴿ٱدۡفَعۡ بِٱلَّتِي هِيَ أَحۡسَنُ فَإِذَا ٱلَّذِي بَيۡنَكَ وَبَيۡنَهُۥ عَدَٰوَةࣱ كَأَنَّهُۥ وَلِيٌّ حَمِيمࣱ﴾ [فصلت: ٣٤]`,
          content_nl: `Soms mijden mensen iemand die openlijk zondigt, en bedoelen ze het als medicijn. Maar een medicijn werkt niet bij iedereen hetzelfde. De een schrikt wakker. De ander drijft verder weg. En een derde houdt dan geen goede vriend meer over.

Beslis dit dus niet alleen, en niet als je boos bent. Vraag het aan een geleerde die de situatie kent. En probeer eerst wat Allaah noemt: beantwoord het slechte met iets beters, dan kan een vijand een goede vriend worden (41:34).`,
          content_en: `Sometimes people avoid somebody who sins openly, and mean it as a medicine. But a medicine doesn't work in the same way for all. One is startled awake. Another drifts further off. And a third is then left without a good friend.

So don't decide this alone, and not when you are angry. Ask a scholar who knows the situation. And first try what Allaah names: answer what is bad with something better, and an enemy may become a close friend (41:34).`,
        },
      ],
      title_nl: "Hoofdstuk vier: helpt het hem?",
      title_en: "Chapter four: does it help him?",
    },
    {
      title: "الْفَصْلُ الْخَامِسُ: مَنْ يَبْدَأُ بِالسَّلَامِ",
      sections: [
        {
          title: "",
          content: `يلتقيان فيلتفت هذا ويلتفت هذا، قال النبي ﷺ: «وَخَيْرُهُمَا الَّذِي يَبْدَأُ بِالسَّلاَمِ» (رواه البخاري).

لم يقل: خيرهما من كان الحق معه. ارجع الآن إلى الاسم الذي كتبته في المقدمة، وأرسل إليه هذا وحده: «السلام عليكم، خطرت على بالي اليوم». لا تشرح ولا تعاتب. فإن رد فالحمد لله، وإن لم يرد فقد بدأت.`,
          content_nl: `Twee mensen komen elkaar tegen, en kijken allebei de andere kant op. “De beste van die twee is wie als eerste groet,” zei de Profeet ﷺ (al-Boechaarie).

Hij zei niet: wie gelijk heeft. Pak nu de naam die je in de inleiding opschreef, en stuur alleen dit: “As-salaamoe 3alaykoem, ik dacht vandaag aan je.” Leg niets uit, en verwijt niets. Komt er antwoord, al-hamdoelillaah. Komt er geen, dan ben jij toch begonnen.`,
          content_en: `Two people meet, and both look the other way. “The better of the two is the one who greets first,” said the Prophet ﷺ (al-Boechaarie).

He didn't say: the one who is right. Now take the name that you wrote down in the introduction, and send only this: “As-salaamoe 3alaykoem, I thought of you today.” Explain nothing, and reproach nothing. If there is an answer, al-hamdoelillaah. If there is none, you have begun all the same.`,
        },
      ],
      title_nl: "Hoofdstuk vijf: wie groet er als eerste?",
      title_en: "Chapter five: who greets first?",
    },
    {
      title: "الْفَصْلُ السَّادِسُ: ثَلَاثُ حَالَاتٍ مِنَ الْبُيُوتِ",
      sections: [
        {
          title: "",
          content: `أخ استدان ولم يرد: اكتب المبلغ، واطلبه بموعد، وابق تشرب الشاي عنده. المال مسألة، والأخوة مسألة أخرى.

قريبة تنقل الكلام: سلم عليها واسأل عن صحتها، ولا تعطها خبرًا لا تحب أن ينتشر.

قريب يضرب أو يتحرش أو يهدد: هنا لا تُلزم أحدًا بالزيارة، ولا ولدًا بالسلام باليد. الابتعاد حماية لا قطيعة، والقاعدة: «لَا ضَرَرَ وَلَا ضِرَارَ» (رواه أحمد وابن ماجه). أخبروا من يستطيع أن يوقف الأذى.`,
          content_nl: `Een broer die geld leende en het niet teruggeeft: schrijf het bedrag op, spreek een datum af, en blijf thee bij hem drinken. Het geld is één ding, en je broer een ander.

Een tante die alles doorvertelt: groet haar, vraag hoe het met haar gaat, en vertel haar niets wat niet rond mag gaan.

Een familielid dat slaat, bedreigt of aan iemand zit: daar hoeft niemand op bezoek, en geen kind hoeft hem een hand te geven. Afstand is dan geen breuk, maar bescherming. De regel luidt: doe geen schade, en beantwoord schade niet met schade (Ahmad en Ibn Maadjah). Vertel het aan iemand die het kan laten stoppen.`,
          content_en: `A brother who borrowed money and doesn't return it: write down the sum, agree on a date, and go on drinking tea with him. The money is one thing, and your brother another.

An aunt who passes everything on: greet her, ask how she is, and tell her nothing that mustn't get around.

A relative who hits, threatens or touches somebody: there nobody has to visit, and no child has to shake hands. Distance then is no break, but protection. The rule says: do no harm, and don't answer harm with harm (Ahmad and Ibn Maadjah). Tell somebody who can make it stop.`,
        },
      ],
      title_nl: "Hoofdstuk zes: drie gevallen uit het leven",
      title_en: "Chapter six: three cases from life",
    },
    {
      title: "الْفَصْلُ السَّابِعُ: الصَّمْتُ فِي التَّرْبِيَةِ وَعَلَى الْهَاتِفِ",
      sections: [
        {
          title: "",
          content: `خدم أنس النبي ﷺ عشر سنين، وقال: «وَاللَّهِ مَا قَالَ لِي أُفًّا» (رواه مسلم). فلم يتعلم أنس بالصمت ولا بالتأفف.

وأولادنا يتعلمون منا كيف يغلقون الأبواب: نحظر رقمًا، ونخرج من مجموعة العائلة بلا كلمة، فيفعلون ذلك بأصحابهم. علمهم جملتين مكان الصمت: «هذا آلمني»، و«سأرجع إليك بعد العشاء». ثم ارجع بعد العشاء.`,
          content_nl: `Anas hielp de Profeet ﷺ tien jaar lang, en vertelde dat hij nooit “oef” tegen hem zei (Moeslim). Zuchten of zwijgen was er niet bij nodig om hem iets te leren.

Van ons leren kinderen hoe je deuren dichtdoet. Wij blokkeren een nummer of verlaten zonder woord de familiegroep, en zij doen hetzelfde met hun vrienden. Leer ze twee zinnen voor in plaats van de stilte: “Dat deed me pijn,” en: “Na het eten kom ik bij je terug.” En kom dan na het eten terug.`,
          content_en: `Anas helped the Prophet ﷺ for ten years, and told that he never said “uff” to him (Moeslim). It took no sighing or silence to teach him something.

From us children learn how to close doors. We block a number or leave the family chat without a word, and they do the same with their friends. Teach them two sentences instead of the silence: “That hurt me,” and: “I'll come back to you after dinner.” And then do come back after dinner.`,
        },
      ],
      title_nl: "Hoofdstuk zeven: zwijgen thuis en op de telefoon",
      title_en: "Chapter seven: silence at home and on the phone",
    },
    {
      title: "خَاتِمَةٌ",
      sections: [
        {
          title: "",
          content: `من جاؤوا بعد الصحابة مدحهم الله بدعاء: ﴿رَبَّنَا ٱغۡفِرۡ لَنَا وَلِإِخۡوَٰنِنَا ٱلَّذِينَ سَبَقُونَا بِٱلۡإِيمَٰنِ وَلَا تَجۡعَلۡ فِي قُلُوبِنَا غِلࣰّا لِّلَّذِينَ ءَامَنُواْ﴾ [الحشر: ١٠]

لم يقولوا: لا تجعل في قلوب الناس غلًا لنا، بل بدؤوا بقلوبهم. قلها الليلة، وضع في مكان «الذين آمنوا» اسمًا واحدًا يصعب عليك.`,
          content_nl: `De Qur'aan noemt mensen die na de eerste moslims kwamen, en wat zij vroegen: vergeef ons en onze broeders die ons voorgingen, en laat in ons hart geen wrok achter tegen wie geloven (59:10).

Zij vroegen niet om het hart van een ander, maar om dat van henzelf. Vraag het vanavond ook, en denk bij “wie geloven” aan één naam die je moeilijk vindt.`,
          content_en: `The Qur'aan speaks of people who came after the first Muslims, and of what they asked: forgive us and our brothers who went before us, and leave no grudge in our hearts against those who believe (59:10).

They didn't ask about somebody else's heart, but about their own. Ask for it tonight as well, and at “those who believe” think of one name that you find hard.`,
        },
      ],
      title_nl: "Tot slot",
      title_en: "In closing",
    },
    {
      title: "الْفَهَارِسُ",
      sections: [
        {
          title: "",
          content: `من الآيات: البقرة ١٦٥، آل عمران ٣١، المائدة ٨ و٥٤، الأنعام ٦٨، مريم ٩٦، القصص ٥٦، لقمان ١٥، فصلت ٣٤، الحشر ١٠، الممتحنة ٨، المزمل ١٠
من صحيح البخاري: لا تلعنوه، سبقت غضبي، صلي أمك، فوق ثلاثة أيام، الذي يبدأ بالسلام
من صحيح مسلم: حتى يصطلحا، ما قال لي أفا
من غيرهما: فليخبره أنه يحبه، أسألك حبك، لا ضرر ولا ضرار`,
          content_nl: `Uit de Qur'aan: 2:165, 3:31, 5:8, 5:54, 6:68, 19:96, 28:56, 31:15, 41:34, 59:10, 60:8 en 73:10
Van al-Boechaarie: vervloek hem niet, barmhartigheid vóór boosheid, de moeder van Asmaa', drie dagen, wie als eerste groet
Van Moeslim: tot zij het goedmaken, tien jaar zonder “oef”
Van anderen: vertel dat je van hem houdt, om liefde vragen, geen schade doen`,
          content_en: `From the Qur'aan: 2:165, 3:31, 5:8, 5:54, 6:68, 19:96, 28:56, 31:15, 41:34, 59:10, 60:8 and 73:10
From al-Boechaarie: don't curse him, mercy before anger, the mother of Asmaa', three days, who greets first
From Moeslim: until they make up, ten years without “uff”
From others: tell him that you love him, asking for love, doing no harm`,
        },
      ],
      title_nl: "Waar staat het?",
      title_en: "Where is it?",
    },
  ],
};

/**
 * As a default export, the book gets whatever name the importing module chooses. The module is
 * evaluated once, so importers share this one object; const stops the variable from being
 * reassigned but doesn't freeze the chapters, and a change made by one importer would show up for
 * the others. Code that needs an altered version, such as one with a single language, should build
 * a new object instead of editing this one.
 */
export default book;
