/*
 * Builds one book as a single object literal: an ordered list of chapters, each holding an ordered
 * list of sections, with text in Arabic under the plain keys and in Dutch and English under the
 * _nl and _en keys. The first four chapters begin with an untitled section whose Arabic text goes
 * through openingText, and those sections carry no translated keys; the other sections hold their
 * text directly in all three languages. The calls run once, when the module is first loaded, so
 * openingText must be usable by then. The finished object is the module's default export.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * Order matters, because the prose refers to its neighbours: the second, third and fourth openings
 * each name the chapter before them, and part two promises seven thoughts, one a chapter, which
 * the seven chapters after it deliver. The contents and sources chapters are plain text, so a
 * renamed, moved or added chapter must be updated there by hand in three languages. Line breaks
 * inside backticks belong to the string, so indenting a continuation line would put spaces into
 * the text. The BookText annotation lets the compiler report a misspelled key here instead of
 * letting it pass as extra data.
 */
const book: BookText = {
  chapters: [
    {
      title: "الصَّبْرُ",
      sections: [
        {
          title: "",
          content: openingText(
            "فهذا كتاب عن الصبر لمن يحتاج إليه اليوم: لأب يعيد الجملة نفسها خمس مرات، ولأم تنتظر أن ينام الرضيع. ولا يقول لك هذا الكتاب: «اصبر» ثم يتركك، بل يأخذك خطوة بعد خطوة. والصبر الذي نقصده ليس أن تسكت على الأذى، بل أن تملك نفسك وأنت تمشي إلى ما ينفعك. وإن غلبك الغضب اليوم فلا تغلق الكتاب، فالخطوة الأولى فيه عشر ثوان.",
          ),
        },
        {
          title: "هَيْئَةُ التَّحْرير",
          content: `خُطُوَاتٌ عَمَلِيَّةٌ لِاكْتِسَابِهِ

هَيْئَةُ التَّحْرير`,
          title_nl: "De redactie",
          content_nl: `Stap voor stap geduldig worden

De redactie`,
          title_en: "The editors",
          content_en: `Acquiring it step by step

The editors`,
        },
      ],
      title_nl: "Sabr",
      title_en: "Sabr",
    },
    {
      title: "صَفْحَةُ الْعُنْوَانِ",
      sections: [
        {
          title: "",
          content:
            openingText(`فبعد أن عرفت في الفصل الأول لمن هذا الكتاب، نذكر هنا موضعه بين إخوته. سبقته كتب عن النفس والفطرة وتعظيم الله والإخلاص، وكلها تحتاج إليه: فمن بدأ بعادة طيبة ولم يصبر عليها تركها بعد أسبوع، ومن صبر عليها صارت منه. فاقرأه معها أو وحده، وارجع إليه كلما تركت شيئًا كنت تحبه وتنتفع به.
خطوات عملية لاكتسابه`),
        },
        {
          title: "هَيْئَةُ التَّحْرير",
          content: `خُطُوَاتٌ عَمَلِيَّةٌ لِاكْتِسَابِهِ
الْكِتَابُ السَّادِسُ فِي سِلْسِلَةِ فِقْهِ الْأُسْرَةِ
تَأْلِيفُ

هَيْئَةِ التَّحْرير
الطَّبْعَةُ الْأُولَى
١٤٤٧ — ٢٠٢٦
جَمِيعُ الْحُقُوقِ مَحْفُوظَةٌ لِلْمُؤَلِّفِ

النَّاشِرُ
The publisher`,
          title_nl: "De redactie",
          content_nl: `Stap voor stap geduldig worden
Het zesde boek in de serie Fiqh van het gezin
Geschreven door

De redactie
Eerste editie
1447 — 2026
Alle rechten voorbehouden aan de auteur

De uitgever
De uitgever`,
          title_en: "The editors",
          content_en: `Acquiring it step by step
The sixth book in the series Fiqh of the Family
Written by

The editors
First edition
1447 — 2026
All rights reserved to the author

The publisher
The publisher`,
        },
      ],
      title_nl: "Titelpagina",
      title_en: "Title page",
    },
    {
      title: "الْمُقَدِّمَةُ",
      sections: [
        {
          title: "",
          content: openingText(
            "فبعد صفحة العنوان نبدأ بخطبة الحاجة كما تبدأ بها كتب هذه السلسلة، ثم نقول من أين جاء الكتاب، ولماذا يحتاج من يقود أسرة إلى الصبر قبل أن يحتاج إلى الكلام. وإن كنت في ضيق الآن فاقرأ آخر فقرة منها، ثم اذهب إلى الخطوة الأولى. وبقية الكلام تنتظرك، ولن يفوتك منها ما تحتاج إليه الليلة إن شاء الله.",
          ),
        },
        {
          title: "",
          content: `الْحَمْدُ لِلَّهِ نَحْمَدُهُ وَنَسْتَعِينُهُ وَنَسْتَغْفِرُهُ، وَنَشْهَدُ أَنْ لَا إِلَهَ إِلَّا اللَّهُ، وَأَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ ۝١٠٢﴾ [آل عمران: ١٠٢]
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا ۝١﴾ [النساء: ١]
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا ۝٧١﴾ [الأحزاب: ٧٠–٧١]
بَدَأَ هَذَا الْكِتَابُ بِسُؤَالٍ يَتَكَرَّرُ فِي الْبُيُوتِ: «أَعْرِفُ أَنَّ عَلَيَّ أَنْ أَصْبِرَ، فَكَيْفَ؟» فَالنَّاسُ يَحْفَظُونَ فَضْلَ الصَّبْرِ، وَقَلَّ مَنْ يَقُولُ لَهُمْ مَاذَا يَفْعَلُونَ بِأَيْدِيهِمْ حِينَ يَنْسَكِبُ الْحَلِيبُ لِلْمَرَّةِ الثَّالِثَةِ.
وَهُوَ الْكِتَابُ السَّادِسُ فِي «سِلْسِلَةِ فِقْهِ الْأُسْرَةِ». تَكَلَّمَتِ الْكُتُبُ قَبْلَهُ عَمَّا نُرِيدُ أَنْ نَكُونَهُ، وَهُوَ يَتَكَلَّمُ عَنِ الْوَقْتِ الَّذِي نَحْتَاجُ إِلَيْهِ حَتَّى نَكُونَهُ.
وَمَنْ يَقُودُ أُسْرَةً يَحْتَاجُ إِلَى الصَّبْرِ فِي ثَلَاثَةِ أَشْيَاءَ لَا تَأْتِي سَرِيعًا: أَنْ يَتَغَيَّرَ هُوَ، وَأَنْ يَنْمُوَ الْوَلَدُ، وَأَنْ يَرْجِعَ الْوُدُّ بَعْدَ خِلَافٍ.
وَلَيْسَ مِنَ الصَّبْرِ أَنْ يَبْقَى أَحَدٌ تَحْتَ الضَّرْبِ أَوِ التَّهْدِيدِ. فَمَنْ كَانَ كَذَلِكَ فَلْيَطْلُبِ الْعَوْنَ الْيَوْمَ، وَسَيَحْتَاجُ إِلَى الصَّبْرِ فِي الطَّرِيقِ إِلَى الْأَمَانِ، لَا بَعِيدًا عَنْهُ.`,
          content_nl: `Alle lof is voor Allaah. Wij prijzen Hem, vragen Hem om hulp en om vergeving, en getuigen dat er geen god is dan Hij, en dat Mohammed Zijn dienaar en boodschapper is.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ ۝١٠٢﴾ [آل عمران: ١٠٢] (Jullie die geloven, wees je bewust van Allaah zoals Hem toekomt, en sterf niet anders dan als moslim.)
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا ۝١﴾ [النساء: ١] (Mensen, wees je bewust van jullie Heer, Die jullie schiep uit één ziel, en daaruit haar echtgenoot, en Die uit die twee veel mannen en vrouwen verspreidde. Wees je bewust van Allaah, in Wiens Naam jullie elkaar om iets vragen, en van de familiebanden. Allaah ziet jullie altijd.)
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا ۝٧١﴾ [الأحزاب: ٧٠–٧١] (Jullie die geloven, wees je bewust van Allaah en zeg wat recht is. Dan maakt Hij jullie daden goed en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt.)
Dit boek begon met een vraag die je in veel gezinnen hoort: “Ik weet dat ik geduld moet hebben, maar hoe?” Dat geduld beloond wordt, weten we wel. Maar wat doe je met je handen als er voor de derde keer melk over de tafel loopt?
Het is het zesde boek in de serie “Fiqh van het gezin”. De boeken ervoor gaan over wie we willen zijn. Dit boek gaat over de tijd die daarvoor nodig is.
Wie een gezin leidt, heeft geduld nodig voor drie dingen die niet snel gaan: zelf veranderen, een kind zien groeien, en na een ruzie weer dicht bij elkaar komen.
Blijven waar je geslagen of bedreigd wordt, is geen geduld. Overkomt je dat, vraag dan vandaag om hulp. Geduld heb je dan nodig op weg naar een veilige plek, en niet om er weg te blijven.`,
          content_en: `All praise is for Allaah. We praise Him, ask for His help and His forgiveness, and bear witness that there is no god but He, and that Muhammad is His servant and messenger.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ ۝١٠٢﴾ [آل عمران: ١٠٢] (You who believe, be mindful of Allaah as is His due, and don't die except as Muslims.)
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا ۝١﴾ [النساء: ١] (People, be mindful of your Lord, who created you from one soul, and from it its mate, and spread from the two many men and women. Be mindful of Allaah, in whose Name you ask things of one another, and of the ties of kinship. Allaah watches over you always.)
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا ۝٧١﴾ [الأحزاب: ٧٠–٧١] (You who believe, be mindful of Allaah and say what is straight. Then He will put your deeds right and forgive you your sins. Whoever obeys Allaah and His messenger has achieved something great.)
This book began with a question that is heard in many families: “I know that I must have patience, but how?” That patience is rewarded we do know. But what do you do with your hands when milk runs over the table for the third time?
It is the sixth book in the series “Fiqh of the Family”. The books before it are about who we want to be. This book is about the time that it takes.
Whoever leads a family needs patience for three things that don't go fast: changing oneself, seeing a child grow, and coming close to each other again after a quarrel.
Staying where you are hit or threatened isn't patience. If that happens to you, ask for help today. Patience is then what you need on the way to a safe place, and not for staying away from it.`,
        },
      ],
      title_nl: "Inleiding",
      title_en: "Introduction",
    },
    {
      title: "كَيْفَ تَسْتَعْمِلُ هَذَا الْكِتَابَ؟",
      sections: [
        {
          title: "",
          content: openingText(
            "فبعد المقدمة نشرح طريقة الكتاب في فصل واحد. فيه أربع هدايات كاملة، كل واحدة منها آية وأربعة أعمال صغيرة. ومن فهم هذه الأربع استطاع أن يصنع مثلها من أي آية يقرؤها بعد ذلك، في الصبر أو في غيره، وحده أو مع أهل بيته. فلا تستعجل قراءتها، واترك بين كل واحدة والتي بعدها يومًا أو يومين أو أكثر من ذلك.",
          ),
        },
        {
          title: "",
          content: `فِي الْكِتَابِ جُزْآنِ. الْجُزْءُ الْأَوَّلُ خُطُوَاتٌ: فِي كُلِّ فَصْلٍ مَوْقِفٌ وَاحِدٌ يَضِيقُ فِيهِ الصَّدْرُ، وَشَيْءٌ وَاحِدٌ تَفْعَلُهُ عِنْدَهُ. وَالْجُزْءُ الثَّانِي كَلَامُ عُلَمَاءَ سَبَقُونَا، اخْتَرْنَا مِنْهُ مَا يَجْعَلُ الصَّبْرَ عَادَةً لَا حَادِثَةً.
لَا تَقْرَأْهُ كُلَّهُ فِي لَيْلَةٍ. اقْرَأْ فَصْلًا، ثُمَّ أَغْلِقْهُ حَتَّى يَأْتِيَكَ الْمَوْقِفُ. وَسَيَأْتِي، فَالْبَيْتُ مَدْرَسَةٌ لَا تُغْلِقُ أَبْوَابَهَا. وَإِذَا جَاءَ وَنَسِيتَ كُلَّ مَا قَرَأْتَهُ فَلَا بَأْسَ، ارْجِعْ إِلَى الصَّفْحَةِ فِي الْمَسَاءِ، فَمَنْ قَرَأَهَا بَعْدَ الْخَطَأِ فَهِمَهَا أَكْثَرَ.
وَقَدْ وَضَعْنَا بَعْدَ هَذَا أَرْبَعَ «هِدَايَاتٍ». وَ«الْهِدَايَةُ» آيَةٌ تَصِيرُ عَمَلًا. تَبْدَأُ بِـ«الدَّلِيلِ»، ثُمَّ تَمْشِي فِي أَرْبَعَةِ مَسَارَاتٍ عَلَى تَرْتِيبٍ وَاحِدٍ:
«تَصْحِيحُ الِاعْتِقَادِ»: مَاذَا أُصَدِّقُ الْآنَ عَنْ رَبِّي؟
«تَزْكِيَةُ الْقَلْبِ»: مَاذَا أُخْرِجُ مِنْ قَلْبِي، وَمَاذَا أَضَعُ مَكَانَهُ؟
«تَدْرِيبُ اللِّسَانِ»: مَا الْكَلِمَةُ الَّتِي أَقُولُهَا، وَمَا الْكَلِمَةُ الَّتِي أُمْسِكُهَا؟
«تَدْرِيبُ الْجَوَارِحِ»: مَاذَا تَفْعَلُ يَدَايَ وَقَدَمَايَ؟
وَكَانَ النَّبِيُّ ﷺ إِذَا تَكَلَّمَ عَنِ الصَّبْرِ رَبَطَهُ بِحَالٍ يَعْرِفُهَا النَّاسُ: قَبْرٌ تَبْكِي عِنْدَهُ امْرَأَةٌ، أَوْ شَوْكَةٌ تُؤْذِي، أَوْ غَضَبٌ يُرِيدُ أَنْ يَخْرُجَ. فَلْيَكُنْ لِكُلِّ هِدَايَةٍ عِنْدَكَ مَكَانٌ فِي الْبَيْتِ تَعْرِفُهُ.
وَلَا تُوَزِّعِ الْهِدَايَاتِ عَلَى أَهْلِكَ كَأَنَّهَا أَوَامِرُ. اعْمَلْ بِوَاحِدَةٍ أُسْبُوعًا وَاسْكُتْ عَنْهَا، فَإِنْ سَأَلَكَ أَحَدٌ مَا الَّذِي تَغَيَّرَ فَأَخْبِرْهُ.`,
          content_nl: `Het boek heeft twee delen. Het eerste bestaat uit stappen: elk hoofdstuk gaat over één moment waarop je het benauwd krijgt, en over één ding dat je dan kunt doen. Het tweede deel komt van geleerden die lang voor ons leefden. Daaruit kozen we wat van geduld een gewoonte maakt.

Lees het niet in één avond uit. Lees een hoofdstuk, en doe het boek dicht tot het moment vanzelf komt. Dat komt, want een huis met mensen is een school die nooit dichtgaat. En ben je dan alles vergeten wat je gelezen had? Dat geeft niet. Sla de bladzijde 's avonds weer open. Wie haar na een fout leest, begrijpt haar beter.

Hierna volgen vier «leidraden». Een «leidraad» is een vers waar je iets mee doet. Eerst komt het «bewijs», en dan vier wegen, altijd in dezelfde volgorde:

«Wat je gelooft»: wat neem ik nu aan over mijn Heer?
«Je hart»: wat laat ik los, en wat komt ervoor in de plaats?
«Je tong»: welk woord zeg ik, en welk woord slik ik in?
«Je handen en voeten»: wat doe ik?

Als de Profeet ﷺ over geduld sprak, ging het over iets wat mensen kenden: een vrouw die huilt bij een graf, een doorn die prikt, boosheid die eruit wil. Geef elke leidraad daarom een plek in huis die je kent, zoals de trap of de gang.

Deel de leidraden niet uit alsof het opdrachten zijn. Doe er een week lang zelf één, en zeg er niets over. Vraagt iemand wat er veranderd is, dan vertel je het. Vraagt niemand iets, dan heb je toch een week lang geoefend, en is het in huis misschien een beetje stiller geworden dan een week geleden.`,
          content_en: `The book has two parts. The first consists of steps: each chapter is about one moment at which you feel hemmed in, and about one thing that you can do then. The second part comes from scholars who lived long before us. From them we chose what makes a habit of patience.

Don't finish it in one evening. Read a chapter, and close the book until the moment comes by itself. It will come, for a house with people in it is a school that never closes. And have you forgotten all that you had read by then? Never mind. Open the page again in the evening. Whoever reads it after a mistake understands it better.

After this follow four “guidances”. A “guidance” is a verse with which you do something. First comes the “proof”, and then four ways, always in the same order:

“What you believe”: what do I now accept about my Lord?
“Your heart”: what do I let go of, and what takes its place?
“Your tongue”: which word do I say, and which word do I swallow?
“Your hands and feet”: what do I do?

When the Prophet ﷺ spoke of patience, it was about something that people knew: a woman who cries by a grave, a thorn that pricks, anger that wants to get out. So give each guidance a place in the house that you know, such as the stairs or the hall.

Don't hand out the guidances as though they were orders. Do one yourself for a week, and say nothing of it. If somebody asks what has changed, you tell them. If nobody asks, you have practised for a week all the same, and perhaps it has grown a little quieter in the house.`,
        },
        {
          title: "أَرْبَعُ هِدَايَاتٍ نَبْدَأُ بِهَا",
          content: "أَرْبَعُ هِدَايَاتٍ نَبْدَأُ بِهَا",
          title_nl: "Vier leidraden om mee te beginnen",
          content_nl: "Vier leidraden om mee te beginnen",
          title_en: "Four guidances to begin with",
          content_en: "Four guidances to begin with",
        },
        {
          title: "الْهِدَايَةُ الْأُولَى: لَسْتَ وَحْدَكَ وَأَنْتَ تَصْبِرُ.",
          content: `الدَّلِيلُ: ﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِۚ إِنَّ ٱللَّهَ مَعَ ٱلصَّـٰبِرِينَ ۝١٥٣﴾ [البقرة: ١٥٣]
تَصْحِيحُ الِاعْتِقَادِ: صَدِّقْ أَنَّ اللَّهَ مَعَكَ الْآنَ، وَلَيْسَ بَعْدَ أَنْ تَنْجَحَ.
تَزْكِيَةُ الْقَلْبِ: أَخْرِجْ مِنْهُ فِكْرَةَ «لَا أَحَدَ يَعْرِفُ مَا أَنَا فِيهِ».
تَدْرِيبُ اللِّسَانِ: قُلْ «يَا رَبِّ، أَعِنِّي» قَبْلَ أَنْ تَقُولَ أَيَّ شَيْءٍ لِوَلَدِكَ.
تَدْرِيبُ الْجَوَارِحِ: تَوَضَّأْ وَصَلِّ رَكْعَتَيْنِ حِينَ يَثْقُلُ الْيَوْمُ.`,
          title_nl: "Leidraad één: je staat er niet alleen voor.",
          content_nl: `Bewijs: ﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِۚ إِنَّ ٱللَّهَ مَعَ ٱلصَّـٰبِرِينَ ۝١٥٣﴾ [البقرة: ١٥٣] (Jullie die geloven, zoek hulp in geduld en gebed. Allaah is met wie geduld hebben.)

Wat je gelooft: neem aan dat Allaah nu bij je is, en niet pas als het gelukt is.

Je hart: laat de gedachte los dat niemand weet hoe zwaar het is.

Je tong: zeg “O Heer, help mij” voordat je iets tegen je kind zegt.

Je handen en voeten: doe de kleine wassing en bid twee rak3ah als de dag zwaar wordt.`,
          title_en: "Guidance one: you aren't alone in this.",
          content_en: `Proof: ﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱسۡتَعِينُواْ بِٱلصَّبۡرِ وَٱلصَّلَوٰةِۚ إِنَّ ٱللَّهَ مَعَ ٱلصَّـٰبِرِينَ ۝١٥٣﴾ [البقرة: ١٥٣] (You who believe, seek help in patience and prayer. Allaah is with those who are patient.)

What you believe: accept that Allaah is with you now, and not only once you have managed.

Your heart: let go of the thought that nobody knows how hard it is.

Your tongue: say “O Lord, help me” before you say anything to your child.

Your hands and feet: make ablution and pray two rak3ah when the day gets heavy.`,
        },
        {
          title: "الْهِدَايَةُ الثَّانِيَةُ: الْيُسْرُ يَأْتِي مَعَ الْعُسْرِ.",
          content: `الدَّلِيلُ: ﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا ۝٥ إِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرࣰا ۝٦﴾ [الشرح: ٥–٦]
تَصْحِيحُ الِاعْتِقَادِ: صَدِّقْ أَنَّ هَذِهِ الْمَرْحَلَةَ لَهَا آخِرٌ، وَإِنْ لَمْ تَرَهُ مِنْ هُنَا.
تَزْكِيَةُ الْقَلْبِ: ابْحَثْ عَنِ الْيُسْرِ الَّذِي جَاءَ مَعَ هَذَا الْيَوْمِ، وَلَوْ كَانَ جَارَةً سَأَلَتْ عَنْكَ.
تَدْرِيبُ اللِّسَانِ: ضَعْ «الْيَوْمَ» مَكَانَ «دَائِمًا»: هُوَ يَبْكِي الْيَوْمَ، لَا يَبْكِي دَائِمًا.
تَدْرِيبُ الْجَوَارِحِ: اجْلِسْ خَمْسَ دَقَائِقَ قَبْلَ أَنْ تَبْدَأَ بِالْعَمَلِ التَّالِي.

الْهِدَايَةُ الثَّالِثَةُ، الصَّبْرُ لَا يُحْمَلُ بِيَدٍ وَاحِدَةٍ:
الدَّلِيلُ: ﴿وَٱلۡعَصۡرِ ۝١ إِنَّ ٱلۡإِنسَٰنَ لَفِي خُسۡرٍ ۝٢ إِلَّا ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ وَتَوَاصَوۡاْ بِٱلۡحَقِّ وَتَوَاصَوۡاْ بِٱلصَّبۡرِ ۝٣﴾ [العصر]
تَصْحِيحُ الِاعْتِقَادِ: صَدِّقْ أَنَّ مَنْ يُوصِيكَ بِالصَّبْرِ بِرِفْقٍ يُعِينُكَ عَلَى النَّجَاةِ.
تَزْكِيَةُ الْقَلْبِ: أَخْرِجْ مِنْهُ الْحَيَاءَ مِنْ طَلَبِ الْمُسَاعَدَةِ.
تَدْرِيبُ اللِّسَانِ: قُلْ لِزَوْجِكَ: «خُذْ أَنْتَ هَذِهِ اللَّيْلَةَ، وَأَنَا غَدًا»، وَلَا تَقُلْ: «أَنْتَ لَا تَرَى شَيْئًا».
تَدْرِيبُ الْجَوَارِحِ: احْمِلْ عَنْ غَيْرِكَ شَيْئًا وَاحِدًا قَبْلَ أَنْ يَطْلُبَ.

الْهِدَايَةُ الرَّابِعَةُ، الْوَلَدُ يَتَعَلَّمُ مِمَّنْ يُحِبُّهُ:
الدَّلِيلُ: ﴿يَٰبُنَيَّ أَقِمِ ٱلصَّلَوٰةَ وَأۡمُرۡ بِٱلۡمَعۡرُوفِ وَٱنۡهَ عَنِ ٱلۡمُنكَرِ وَٱصۡبِرۡ عَلَىٰ مَآ أَصَابَكَۖ إِنَّ ذَٰلِكَ مِنۡ عَزۡمِ ٱلۡأُمُورِ ۝١٧﴾ [لقمان: ١٧]
تَصْحِيحُ الِاعْتِقَادِ: صَدِّقْ أَنَّ الصَّبْرَ يُعَلَّمُ، فَقَدْ عَلَّمَهُ لُقْمَانُ ابْنَهُ بَعْدَ الصَّلَاةِ.
تَزْكِيَةُ الْقَلْبِ: لَا تَنْتَظِرْ مِنْ طِفْلٍ صَبْرًا لَا تَجِدُهُ عِنْدَ نَفْسِكَ.
تَدْرِيبُ اللِّسَانِ: قُلْ كَمَا قَالَ لُقْمَانُ: «يَا بُنَيَّ»، ثُمَّ قُلْ مَا تُرِيدُ.
تَدْرِيبُ الْجَوَارِحِ: انْزِلْ إِلَى مُسْتَوَى عَيْنَيْهِ، وَانْتَظِرْ مَعَهُ، لَا فَوْقَهُ.`,
          title_nl: "Leidraad twee: bij wat zwaar is, komt iets lichts.",
          content_nl: `Bewijs: ﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا ۝٥ إِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرࣰا ۝٦﴾ [الشرح: ٥–٦] (Bij wat zwaar is, komt iets lichts. Ja, bij wat zwaar is, komt iets lichts.)

Wat je gelooft: ook deze tijd houdt een keer op, al zie je het einde van hieraf nog niet.

Je hart: zoek het lichte dat vandaag meekwam, al was het een buurvrouw die vroeg hoe het ging.

Je tong: zeg “vandaag” in plaats van “altijd”. Hij huilt vandaag. Hij huilt niet altijd.

Je handen en voeten: ga vijf minuten zitten voordat je aan het volgende begint.

Leidraad drie, geduld draag je niet met één hand:

Bewijs: ﴿وَٱلۡعَصۡرِ ۝١ إِنَّ ٱلۡإِنسَٰنَ لَفِي خُسۡرٍ ۝٢ إِلَّا ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ وَتَوَاصَوۡاْ بِٱلۡحَقِّ وَتَوَاصَوۡاْ بِٱلصَّبۡرِ ۝٣﴾ (Bij de tijd. De mens lijdt verlies, behalve wie geloven en goed doen, en elkaar aansporen tot de waarheid en elkaar aansporen tot geduld.) [العصر]

Geloof: wie je met zachtheid tot geduld aanspoort, helpt je vooruit.
Hart: schaam je niet om hulp te vragen.
Tong: zeg “Neem jij vannacht, dan neem ik morgen,” en niet “Jij ziet ook nooit iets.”
Handen en voeten: neem een ander iets uit handen voordat hij erom vraagt.

Leidraad vier, een kind leert geduld van wie van hem houdt:

Bewijs: ﴿يَٰبُنَيَّ أَقِمِ ٱلصَّلَوٰةَ وَأۡمُرۡ بِٱلۡمَعۡرُوفِ وَٱنۡهَ عَنِ ٱلۡمُنكَرِ وَٱصۡبِرۡ عَلَىٰ مَآ أَصَابَكَۖ إِنَّ ذَٰلِكَ مِنۡ عَزۡمِ ٱلۡأُمُورِ ۝١٧﴾ [لقمان: ١٧] (Mijn jongen, verricht het gebed, spoor aan tot het goede, houd het slechte tegen, en heb geduld met wat je overkomt. Dat vraagt om vastbeslotenheid.)

Wat je moet weten: geduld is te leren. Loeqmaan leerde het zijn zoon, na het gebed.
Je hart: verwacht van een kind geen geduld dat je bij jezelf niet vindt.
Je woorden: begin zoals Loeqmaan, met “mijn jongen” of “mijn meisje”, en zeg dan pas wat je wilt.
Wat je doet: zak door je knieën tot je hem recht aankijkt. Wacht mét hem, en niet boven hem.`,
          title_en: "Guidance two: with what is hard comes ease.",
          content_en: `Proof: ﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا ۝٥ إِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرࣰا ۝٦﴾ [الشرح: ٥–٦] (With what is hard comes ease. Yes, with what is hard comes ease.)

What you believe: this time, too, will end one day, even if you can't see the end from here.

Your heart: look for the ease that came along today, be it a neighbour who asked how you were.

Your tongue: say “today” instead of “always”. He is crying today. He doesn't always cry.

Your hands and feet: sit down for five minutes before you begin on the next thing.

Guidance three, patience isn't carried with one hand:

Proof: ﴿وَٱلۡعَصۡرِ ۝١ إِنَّ ٱلۡإِنسَٰنَ لَفِي خُسۡرٍ ۝٢ إِلَّا ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ وَتَوَاصَوۡاْ بِٱلۡحَقِّ وَتَوَاصَوۡاْ بِٱلصَّبۡرِ ۝٣﴾ (By time. Man is at a loss, except those who believe and do good, and urge each other to the truth and urge each other to patience.) [العصر]

Belief: whoever urges you gently to patience helps you forward.
Heart: don't be ashamed to ask for help.
Tongue: say “You take tonight, and I'll take tomorrow,” and not “You never notice a thing.”
Hands and feet: take something off somebody's hands before they ask.

Guidance four, a child learns patience from those who love it:

Proof: ﴿يَٰبُنَيَّ أَقِمِ ٱلصَّلَوٰةَ وَأۡمُرۡ بِٱلۡمَعۡرُوفِ وَٱنۡهَ عَنِ ٱلۡمُنكَرِ وَٱصۡبِرۡ عَلَىٰ مَآ أَصَابَكَۖ إِنَّ ذَٰلِكَ مِنۡ عَزۡمِ ٱلۡأُمُورِ ۝١٧﴾ [لقمان: ١٧] (My dear son, perform the prayer, urge to what is good, hold back what is bad, and be patient with what befalls you. That takes resolve.)

What to know: patience can be learned. Loeqmaan taught it to his son, after prayer.
Your heart: don't expect of a child a patience that you can't find in yourself.
Your words: begin like Loeqmaan, with “my dear son” or “my dear girl”, and only then say what you want.
What you do: bend your knees until you can look your child in the eye. Wait beside them, and not above them.`,
        },
      ],
      title_nl: "Hoe gebruik je dit boek?",
      title_en: "How to use this book",
    },
    {
      title: "الْجُزْءُ الْأَوَّلُ: خُطُوَاتُ الصَّبْرِ",
      sections: [
        {
          title: "",
          content: `يقول بعض الناس: «أنا هكذا، لا صبر عندي». والنبي ﷺ يقول: «وَمَنْ يَتَصَبَّرْ يُصَبِّرْهُ اللَّهُ» (رواه البخاري).

و«يتصبر» معناها أن يتكلف الصبر وهو لا يجده بعد. فلا تنتظر أن تشعر به لتبدأ. تصرف ربع ساعة كما يتصرف الصابر، والباقي عند الله.`,
          content_nl: `“Zo ben ik nu eenmaal,” zeggen sommige mensen, “ik heb geen geduld.” De Profeet ﷺ zei: “Wie zijn best doet om geduldig te zijn, die geeft Allaah geduld.” (al-Boechaarie)

Je best doen begint dus terwijl je het nog niet voelt. Doe een kwartier lang wat een geduldig mens zou doen. De rest is bij Allaah.`,
          content_en: `“That is how I am,” some people say, “I have no patience.” The Prophet ﷺ said: “Whoever tries to be patient, Allaah gives them patience.” (al-Boechaarie)

So trying begins while you don't feel it yet. For a quarter of an hour, do what a patient person would do. The rest is with Allaah.`,
        },
      ],
      title_nl: "Deel één: de stappen",
      title_en: "Part one: the steps",
    },
    {
      title: "الْخُطْوَةُ الْأُولَى: الثَّوَانِي الْعَشْرُ",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ لامرأة كانت تبكي عند قبر: «إِنَّمَا الصَّبْرُ عِنْدَ الصَّدْمَةِ الأُولَى» (رواه البخاري).

فأصعب الصبر أوله، وهو قصير. حين يسقط الكوب ضع كفك على الطاولة وعد إلى عشرة. لا تحل شيئًا في هذه الثواني، ولا تبحث عمن أسقطه. بعدها ستختار كلامك، أما قبلها فهو الذي يختارك.`,
          content_nl: `Tegen een vrouw die bij een graf huilde, zei de Profeet ﷺ: “Geduld is er bij de eerste klap.” (al-Boechaarie)

Het begin is het zwaarst, en het duurt maar kort. Valt er een glas, leg dan je hand plat op tafel en tel tot tien. Los in die seconden niets op, en zoek niet uit wie het deed. Na die tien seconden kies jij je woorden. Ervoor kiezen zij jou.`,
          content_en: `To a woman who was crying by a grave the Prophet ﷺ said: “Patience is at the first blow.” (al-Boechaarie)

The beginning is the hardest, and it is short. When a glass falls, lay your hand flat on the table and count to ten. Solve nothing in those seconds, and don't find out who did it. After those ten seconds you choose your words. Before them, they choose you.`,
        },
      ],
      title_nl: "Stap één: de eerste tien seconden",
      title_en: "Step one: the first ten seconds",
    },
    {
      title: "الْخُطْوَةُ الثَّانِيَةُ: جُمْلَةٌ جَاهِزَةٌ",
      sections: [
        {
          title: "",
          content: `فقدت أم سلمة زوجها، فقالت ما تعلمته من النبي ﷺ: «إِنَّا لِلَّهِ وَإِنَّا إِلَيْهِ رَاجِعُونَ اللَّهُمَّ أْجُرْنِي فِي مُصِيبَتِي وَأَخْلِفْ لِي خَيْرًا مِنْهَا» (رواه مسلم). وكانت تسأل نفسها: من يكون خيرًا من أبي سلمة؟ قالتها وهي لا ترى كيف.

وفي المصيبة لا نجد الكلام، فلنحفظه قبلها. قولوا أولها معًا حين تنكسر لعبة أو يفوت القطار، حتى يعرف اللسان الطريق.`,
          content_nl: `Oemm Salamah verloor haar man, en zei wat ze van de Profeet ﷺ had geleerd: “Wij zijn van Allaah en naar Hem keren wij terug. O Allaah, beloon mij in wat mij treft, en geef mij er iets beters voor in de plaats.” Ze vroeg zich af wie er beter kon zijn dan haar man (Moeslim). Ze zei het, zonder te zien hoe het kon.

Als het misgaat, vind je geen woorden. Leer ze daarom van tevoren. Zeg het begin samen als er speelgoed breekt of als jullie de trein missen: “Innaa lillaahi wa innaa ilayhi raadji3oen.” Dan kent je tong de weg.`,
          content_en: `Oemm Salamah lost her husband, and said what she had learned from the Prophet ﷺ: “We are Allaah's and to Him we return. O Allaah, reward me in what befalls me, and give me something better in its place.” She wondered who could be better than her husband (Moeslim). She said it, without seeing how it could be.

When things go wrong you find no words. So learn them beforehand. Say the beginning together when a toy breaks or when you miss the train: “Innaa lillaahi wa innaa ilayhi raadji3oen.” Then your tongue knows the way.`,
        },
      ],
      title_nl: "Stap twee: een zin die klaarligt",
      title_en: "Step two: a sentence that lies ready",
    },
    {
      title: "الْخُطْوَةُ الثَّالِثَةُ: الدُّمُوعُ لَيْسَتْ ضَعْفًا",
      sections: [
        {
          title: "",
          content: `مات إبراهيم ابن النبي ﷺ، فبكى وقال: «إِنَّ الْعَيْنَ تَدْمَعُ، وَالْقَلْبَ يَحْزَنُ، وَلاَ نَقُولُ إِلاَّ مَا يَرْضَى رَبُّنَا» (رواه البخاري).

فالصبر يضبط ما نقول، ولا يجفف العين. لا تقل لولدك: «لا تبك، كن رجلًا». قل: «ابك، أنا هنا». وإذا بكيت أنت فلا تختبئ منه دائمًا، فهو يحتاج أن يرى كيف يبكي من يثق بالله.`,
          content_nl: `Toen zijn zoontje Ibraahiem stierf, huilde de Profeet ﷺ. Hij zei dat het oog tranen heeft en het hart verdriet, en dat wij alleen zeggen waar onze Heer tevreden mee is (al-Boechaarie).

Geduld let dus op wat je zegt. Het maakt je ogen niet droog. Zeg niet tegen je kind dat grote jongens niet huilen. Zeg: “Huil maar, ik ben er.” En huil je zelf, doe dat dan niet altijd achter een dichte deur. Je kind mag zien hoe iemand huilt die op Allaah vertrouwt.`,
          content_en: `When his little son Ibraahiem died, the Prophet ﷺ wept. He said that the eye has tears and the heart has grief, and that we only say what our Lord is pleased with (al-Boechaarie).

So patience minds what you say. It doesn't dry your eyes. Don't tell your child that big boys don't cry. Say: “Go on and cry, I'm here.” And if you cry yourself, don't always do it behind a closed door. Your child may see how somebody cries who trusts in Allaah.`,
        },
      ],
      title_nl: "Stap drie: huilen mag",
      title_en: "Step three: crying is allowed",
    },
    {
      title: "الْخُطْوَةُ الرَّابِعَةُ: الْقَوِيُّ عِنْدَ الْغَضَبِ",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ» (رواه البخاري).

لم يقل: الذي لا يغضب. فاتفق مع أهلك على علامة، مثل كف مرفوعة، معناها: «أنا غاضب، سأخرج إلى الشرفة وأرجع». ومن رأى العلامة لا يلحق بصاحبها ولا يكمل الجدال. علموها للأولاد، واقبلوها منهم أيضًا.`,
          content_nl: `De Profeet ﷺ zei: “Sterk is niet wie een ander tegen de grond werkt. Sterk is wie zichzelf in de hand heeft als hij boos is.” (al-Boechaarie)

Hij zei niet: wie nooit boos is. Spreek thuis een teken af, bijvoorbeeld een opgestoken hand: “Ik ben boos, ik ga even naar het balkon en kom terug.” Wie het teken ziet, loopt er niet achteraan en praat niet door. Leer het je kinderen, en houd je eraan als zij het gebruiken.`,
          content_en: `The Prophet ﷺ said: “The strong man isn't the one who throws another to the ground. He is the one who has himself in hand when he is angry.” (al-Boechaarie)

He didn't say: the one who is never angry. Agree on a sign at home, such as a raised hand: “I'm angry, I'm going to the balcony for a moment and I'll be back.” Whoever sees the sign doesn't follow and doesn't go on talking. Teach it to your children, and respect it when they use it.`,
        },
      ],
      title_nl: "Stap vier: sterk zijn als je boos bent",
      title_en: "Step four: being strong when angry",
    },
    {
      title: "الْخُطْوَةُ الْخَامِسَةُ: تَعَلُّمُ الِانْتِظَارِ",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «يُسْتَجَابُ لأَحَدِكُمْ مَا لَمْ يَعْجَلْ يَقُولُ دَعَوْتُ فَلَمْ يُسْتَجَبْ لِي» (رواه البخاري).

والانتظار يُتعلم بأشياء صغيرة: كعكة تنضج في الفرن، وبذرة في كوب، ورسالة بالبريد إلى الجدة. اختر شيئًا لا يأتي بضغطة زر، وانتظراه معًا. وفي كل يوم قولا: «ما زال في الطريق». ثم قولا مثل ذلك في دعاء لم تريا جوابه بعد.`,
          content_nl: `De Profeet ﷺ zei dat een smeekbede wordt verhoord zolang je niet ongeduldig wordt en zegt: “Ik heb gevraagd, en er kwam geen antwoord.” (al-Boechaarie)

Wachten leer je met kleine dingen: een cake in de oven, een zaadje in een bekertje, een brief aan oma met een postzegel erop. Kies iets wat niet met één druk op de knop komt, en wacht er samen op. Zeg elke dag: “Het is onderweg.” En zeg dat dan ook van een smeekbede waarop jullie nog geen antwoord zien.`,
          content_en: `The Prophet ﷺ said that a supplication is answered as long as you don't grow impatient and say: “I asked, and no answer came.” (al-Boechaarie)

Waiting is learned with small things: a cake in the oven, a seed in a cup, a letter to grandma with a stamp on it. Choose something that doesn't come at the press of a button, and wait for it together. Say each day: “It's on its way.” And then say that, too, of a supplication to which you see no answer yet.`,
        },
      ],
      title_nl: "Stap vijf: leren wachten",
      title_en: "Step five: learning to wait",
    },
    {
      title: "الْخُطْوَةُ السَّادِسَةُ: الصَّبْرُ عَلَى صَلَاةِ الْأَوْلَادِ",
      sections: [
        {
          title: "",
          content: `﴿وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا﴾ [طه: ١٣٢]

جاء الأمر ومعه كلمة «اصطبر»، لأن التذكير بالصلاة لا ينتهي في أسبوع. فلا تعد كم مرة قلتها. اجعل التذكير كل مرة كأنه الأول: بالصوت نفسه، وبجملة واحدة، ثم اذهب أنت إلى السجادة واترك بجانبك مكانًا.`,
          content_nl: `“Draag je gezin op te bidden, en houd dat geduldig vol,” zegt Allaah (20:132).

Het geduld staat er meteen bij, want aan het gebed herinneren is niet na een week klaar. Tel dus niet hoe vaak je het al zei. Zeg het elke keer alsof het de eerste keer is: met dezelfde stem, en in één zin. Ga dan zelf naar je kleedje, en laat ernaast een plek vrij.`,
          content_en: `“Tell your family to pray, and keep that up patiently,” says Allaah (20:132).

Patience comes right with it, for reminding of prayer isn't done in a week. So don't count how often you have said it. Say it each time as though it were the first: in the same voice, and in one sentence. Then go to your own mat, and leave a place free beside it.`,
        },
      ],
      title_nl: "Stap zes: geduld met het gebed van je kind",
      title_en: "Step six: patience with your child's prayer",
    },
    {
      title: "الْخُطْوَةُ السَّابِعَةُ: أَبْعِدْ مَا يُتْعِبُكَ",
      sections: [
        {
          title: "",
          content: `قال النبي ﷺ: «حُجِبَتِ النَّارُ بِالشَّهَوَاتِ، وَحُجِبَتِ الْجَنَّةُ بِالْمَكَارِهِ» (رواه البخاري).

فالصبر عن شيء تحبه متعب، وهو قريب أتعب منه وهو بعيد. لا تمتحن نفسك كل ليلة أمام الهاتف. ضع الشاحن في المطبخ، والحلوى في الرف العالي. من غير المكان وفر صبره لما لا يستطيع تغييره.`,
          content_nl: `De Profeet ﷺ zei dat het Vuur schuilgaat achter wat we graag willen, en het Paradijs achter wat ons moeite kost (al-Boechaarie).

Van iets afblijven kost kracht, en het kost meer als het naast je ligt. Stel jezelf dus niet elke avond op de proef met je telefoon. Leg de oplader in de keuken, en het snoep op de hoogste plank. Zo bewaar je je geduld voor wat je niet kunt verplaatsen.`,
          content_en: `The Prophet ﷺ said that the Fire is hidden behind what we desire, and Paradise behind what costs us effort (al-Boechaarie).

Keeping off something takes strength, and it takes more when it lies next to you. So don't put yourself to the test with your phone every night. Leave the charger in the kitchen, and the sweets on the top shelf. That way you save your patience for what you can't move.`,
        },
      ],
      title_nl: "Stap zeven: zet het verder weg",
      title_en: "Step seven: put it further away",
    },
    {
      title: "يَوْمُ الْفَرَجِ: ١٠ مُحَرَّمٍ",
      sections: [
        {
          title: "",
          content: `وجد النبي ﷺ اليهود في المدينة يصومون هذا اليوم، وقالوا إن الله نجى فيه بني إسرائيل من عدوهم، فصامه موسى. فصامه النبي ﷺ وأمر بصيامه، ثم صار لمن شاء بعد أن فُرض رمضان (رواه البخاري).

كان للشدة الطويلة آخر، وله تاريخ يُذكر. فاجعلوا هذا اليوم في بيتكم يومًا تحكون فيه عن شدة انتهت: مرض شُفي منه أحدكم، أو عمل جاء بعد انتظار. ومن كانت شدته باقية فليسمع، ولا يُطلب منه أن يحكي.`,
          content_nl: `In Medina vastten joodse mensen op deze dag. Zij vertelden dat Allaah toen de kinderen van Israa'iel van hun vijand had gered, en dat Moesaa daarom had gevast. De Profeet ﷺ vastte ook, en droeg het de moslims op. Sinds het vasten in Ramadan verplicht is, mag ieder hier zelf kiezen (al-Boechaarie).

Een lange, zware tijd hield op, en die dag heeft een datum. Maak er thuis een dag van om te vertellen over iets zwaars dat voorbijging: een ziekte die over is, of werk dat na lang wachten kwam. Zit iemand er nog middenin? Dan mag hij luisteren, en hoeft hij niets te vertellen.`,
          content_en: `In Medina Jewish people fasted on this day. They told that Allaah had then saved the children of Israa'iel from their enemy, and that Moesaa had fasted for that. The Prophet ﷺ fasted too, and told the Muslims to do so. Since the fast of Ramadan became a duty, everybody may choose for themselves here (al-Boechaarie).

A long, hard time ended, and that day has a date. At home, make it a day for telling of something hard that passed: an illness that is over, or work that came after a long wait. Is somebody still in the middle of it? Then they may listen, and needn't tell anything.`,
        },
      ],
      title_nl: "De dag van de redding: 10 moeharram",
      title_en: "The day of rescue: 10 Muharram",
    },
    {
      title: "الْجُزْءُ الثَّانِي: كَيْفَ يَصِيرُ الصَّبْرُ عَادَةً؟",
      sections: [
        {
          title: "",
          content: `قبل نحو سبعمائة سنة كتب ابن القيم كتابًا كاملًا عن الصبر والشكر، سماه «عدة الصابرين». والعدة ما يحمله المسافر معه.

أخذنا منه ومن كتاب آخر له سبع جمل، في كل فصل جملة. اقرأها كما تقرأ رسالة من رجل كبير عرف الناس، ثم انظر أين تقع في بيتك.`,
          content_nl: `Zo'n zevenhonderd jaar geleden schreef Ibn al-Qayyim een heel boek over geduld en dankbaarheid. Hij noemde het “De uitrusting van wie geduld hebben”, zoals een reiziger zijn uitrusting meeneemt.

Uit dat boek, en uit een ander boek van hem, kozen we zeven gedachten, één per hoofdstuk. Lees ze als een brief van een oude man die mensen kende, en kijk dan waar ze in jouw huis passen.`,
          content_en: `Some seven hundred years ago Ibn al-Qayyim wrote a whole book on patience and gratitude. He called it “The Equipment of the Patient”, as a traveller takes his equipment along.

From that book, and from another of his, we chose seven thoughts, one a chapter. Read them like a letter from an old man who knew people, and then look where they fit in your home.`,
        },
      ],
      title_nl: "Deel twee: hoe geduld een gewoonte wordt",
      title_en: "Part two: how patience becomes a habit",
    },
    {
      title: "قُوَّتَانِ فِي النَّفْسِ",
      sections: [
        {
          title: "",
          content: `قال ابن القيم: «والنفس فيها قوتان قوة الإقدام وقوة الإحجام» (عدة الصابرين).

بعض الناس يقوم للفجر بلا تعب، ولا يستطيع أن يمسك كلمة. وبعضهم يمسك لسانه يومًا كاملًا، ويتعب من صفحة واحدة. فانظر أي القوتين أضعف عندك، ودربها وحدها هذا الشهر. وانظر أيهما أقوى عند ولدك، وابدأ مدحه منها.`,
          content_nl: `In de mens zitten twee krachten, schreef Ibn al-Qayyim: een om iets te doen, en een om iets te laten.

De een staat makkelijk op voor fajr en kan geen woord inslikken. De ander houdt een hele dag zijn mond en wordt moe van één bladzijde. Welke kracht is bij jou de zwakste? Oefen deze maand alleen die. En welke is bij je kind de sterkste? Begin daar met een compliment.`,
          content_en: `There are two forces in man, wrote Ibn al-Qayyim: one for doing things, and one for leaving them.

One person gets up easily for fajr and can't swallow a word. Another holds their tongue for a whole day and tires of a single page. Which force is the weaker in you? Practise only that one this month. And which is the stronger in your child? Begin there with a compliment.`,
        },
      ],
      title_nl: "Twee krachten",
      title_en: "Two forces",
    },
    {
      title: "مَنْ زَاوَلَ شَيْئًا اعْتَادَهُ",
      sections: [
        {
          title: "",
          content: `نقل ابن القيم قول من قالوا إن الأخلاق تُكتسب: «فلا يزال العبد يتكلف التصبر حتى يصير الصبر له سجية» (عدة الصابرين).

فالتكلف في أول الطريق ليس نفاقًا، كما أن من يتعلم ركوب الدراجة ليس كاذبًا حين يمسك المقود بقوة. اختر موقفًا واحدًا يتكرر كل يوم، كلبس الأحذية قبل المدرسة، واصبر فيه وحده أربعين صباحًا.`,
          content_nl: `Kun je een ander karakter krijgen? Ibn al-Qayyim geeft het antwoord van geleerden die zeiden van wel: je doet steeds je best om geduldig te zijn, tot het geduld bij je hoort.

In het begin voelt dat gemaakt, maar nep is het niet. Wie leert fietsen, houdt zijn stuur ook te stevig vast. Kies één moment dat elke dag terugkomt, zoals de schoenen voor schooltijd, en heb alleen dáár geduld, veertig ochtenden lang.`,
          content_en: `Can you get another character? Ibn al-Qayyim passes on the answer of scholars who said that you can: you keep trying to be patient, until patience belongs to you.

At the beginning it feels put on, but it isn't false. Whoever learns to ride a bicycle holds the handlebars too tightly as well. Choose one moment that comes back every day, such as the shoes before school, and be patient only there, for forty mornings.`,
        },
      ],
      title_nl: "Wat je vaak doet, ga je worden",
      title_en: "What you do often you become",
    },
    {
      title: "الشَّكْوَى إِلَى اللَّهِ",
      sections: [
        {
          title: "",
          content: `وعد يعقوب بصبر جميل، ثم قال: ﴿إِنَّمَآ أَشۡكُواْ بَثِّي وَحُزۡنِيٓ إِلَى ٱللَّهِ﴾ [يوسف: ٨٦]. فكيف يجتمعان؟

قال ابن القيم: «والشكوى إلى الله عز وجل لا تنافي الصبر» (مدارج السالكين). فلا تجمل كلامك في السجود. قل: «تعبت يا رب، ولا أعرف ماذا أفعل بهذا الولد». هو يعلم، وأنت الذي تحتاج إلى أن تقولها.`,
          content_nl: `Ya3qoeb beloofde mooi geduld te hebben. Later zei hij: “Ik klaag mijn verdriet en mijn zorgen alleen bij Allaah.” (12:86) Kan dat samengaan?

Ja, schreef Ibn al-Qayyim: klagen bij Allaah gaat niet tegen geduld in. Maak je woorden in de soedjoed (neerbuiging) dus niet mooier. Zeg: “O Heer, ik ben moe, en ik weet niet wat ik met deze jongen aan moet.” Hij weet het al. Jij bent degene die het moet zeggen.`,
          content_en: `Ya3qoeb promised to have beautiful patience. Later he said: “I complain of my grief and my sorrow only to Allaah.” (12:86) Can the two go together?

Yes, wrote Ibn al-Qayyim: complaining to Allaah doesn't go against patience. So don't dress up your words when you prostrate. Say: “O Lord, I'm tired, and I don't know what to do with this boy.” He knows already. It is you who needs to say it.`,
        },
      ],
      title_nl: "Klagen bij Allaah",
      title_en: "Complaining to Allaah",
    },
    {
      title: "إِخْبَارُ الطَّبِيبِ لَيْسَ جَزَعًا",
      sections: [
        {
          title: "",
          content: `تقول أم لم تنم منذ شهور: «لا أريد أن أشكو، أريد أجر الصابرين». وقد فرق ابن القيم بين الشكوى ومن يخبر بحاله طلبًا للمساعدة، فهذا لا يضر الصبر، «كإخبار المريض للطبيب بشكايته وإخبار المظلوم لمن ينتصر به بحاله» (عدة الصابرين).

فإذا كان الحزن يطول، أو كنت تخاف على نفسك أو على طفلك، فاتصل اليوم بالطبيب. هذا من الصبر، لأنه عمل.`,
          content_nl: `“Ik wil niet klagen,” zegt een moeder die al maanden slecht slaapt, “ik wil de beloning van wie geduld hebben.” Maar Ibn al-Qayyim maakte al verschil. Wie vertelt hoe het gaat om hulp te krijgen, doet zijn geduld geen kwaad. Zijn voorbeelden: een zieke die het aan de dokter vertelt, en iemand die onrecht wordt gedaan en het zegt tegen wie hem kan helpen.

Blijf je somber, of ben je bang dat jou of je kind iets overkomt? Bel dan vandaag je huisarts. Ook dat is geduld, want je doet iets.`,
          content_en: `“I don't want to complain,” says a mother who has slept badly for months, “I want the reward of the patient.” But Ibn al-Qayyim already made a distinction. Whoever tells how they are in order to get help does their patience no harm. His examples: a sick person who tells the doctor, and somebody who is wronged and tells those who can help.

Do you keep feeling low, or are you afraid that something will happen to you or your child? Then ring your doctor today. That is patience too, for you are doing something.`,
        },
      ],
      title_nl: "Naar de dokter gaan is geen ongeduld",
      title_en: "Going to the doctor isn't impatience",
    },
    {
      title: "الصَّبْرُ فِي الْأَيَّامِ السَّهْلَةِ",
      sections: [
        {
          title: "",
          content: `قال عبد الرحمن بن عوف: «ابتلينا بالضراء فصبرنا وابتلينا بالسراء فلم نصبر» (نقله ابن القيم في عدة الصابرين).

في المرض نجتمع ونقرأ وندعو، ثم يأتي المال والعطلة فيجلس كل واحد مع شاشته. احفظوا من أيام الشدة عادة واحدة، كالدعاء معًا قبل النوم، ولا تتركوها حين يشفى المريض.`,
          content_nl: `De metgezel 3Abdoerrahmaan ibn 3Awf zei, zo schrijft Ibn al-Qayyim, dat zij geduld hadden toen het tegenzat, en niet toen het meezat.

Is er iemand ziek, dan zitten we bij elkaar en bidden we samen. Daarna komen er geld en vakantie, en zit ieder bij zijn eigen scherm. Bewaar uit de zware dagen één gewoonte, zoals samen een smeekbede voor het slapen. En houd haar, ook als de zieke beter is.`,
          content_en: `The companion 3Abdoerrahmaan ibn 3Awf said, so Ibn al-Qayyim writes, that they were patient when things went badly, and not when things went well.

When somebody is ill we sit together and pray together. Then come money and holidays, and everybody sits with their own screen. Keep one habit from the hard days, such as a supplication together before sleep. And hold on to it when the patient is well again.`,
        },
      ],
      title_nl: "Geduld op makkelijke dagen",
      title_en: "Patience on easy days",
    },
    {
      title: "ثَلَاثَةُ أَشْيَاءَ جَمِيلَةٍ",
      sections: [
        {
          title: "",
          content: `ذكر القرآن صبرًا جميلًا وصفحًا جميلًا وهجرًا جميلًا. ونقل ابن القيم عن شيخه ابن تيمية ما يجعل كل واحد منها جميلًا: صبر بلا شكوى، و«الصفح الجميل هو الذي لا عتاب معه. والهجر الجميل هو الذي لا أذى معه» (مدارج السالكين).

خذ منها الصفح الليلة: سامح في شيء واحد، ولا تذكر أنك سامحت.`,
          content_nl: `De Qur'aan noemt geduld dat mooi is, vergeven dat mooi is, en afstand nemen dat mooi is. Ibn al-Qayyim hoorde van zijn leraar Ibn Taymiyyah wat die drie mooi maakt: geduld zonder klacht, vergeven zonder verwijt, en afstand nemen zonder de ander pijn te doen.

Neem vanavond de tweede. Vergeef één ding, en vertel niet dat je het vergeven hebt.`,
          content_en: `The Qur'aan speaks of patience that is beautiful, of forgiving that is beautiful, and of keeping away that is beautiful. From his teacher Ibn Taymiyyah, Ibn al-Qayyim heard what makes the three beautiful: patience without complaint, forgiving without reproach, and keeping away without hurting the other.

Tonight, take the second. Forgive one thing, and don't tell that you have forgiven it.`,
        },
      ],
      title_nl: "Drie mooie dingen",
      title_en: "Three beautiful things",
    },
    {
      title: "الصَّبْرُ يَكْبُرُ مَعَ الطِّفْلِ",
      sections: [
        {
          title: "",
          content: `كتب ابن القيم أن الطفل في أول أمره «ليس له قبل تمييزه قوة صبر الاختيار»، وأن نور العقل ينمو فيه شيئًا بعد شيء «كما يبدو خيط الفجر» (عدة الصابرين).

فابن الثالثة الذي يصرخ في المتجر لا يتحداك، بل لم يطلع فجره بعد. لا تطلب منه أن ينتظر ساعة: أعطه دقيقة، وشيئًا يمسكه بيده، وصوتك. وفي السنة القادمة أعطه دقيقتين.`,
          content_nl: `Een klein kind heeft nog niet de kracht om zelf voor geduld te kiezen, schreef Ibn al-Qayyim. Het licht van het verstand groeit er langzaam in, zoals de eerste streep van de ochtend.

Een kind van drie dat in de winkel schreeuwt, daagt je dus niet uit. Het is bij hem nog geen ochtend. Vraag geen uur wachten. Vraag een minuut, geef het iets om vast te houden, en laat je stem horen. Volgend jaar worden het er twee.`,
          content_en: `A small child doesn't yet have the strength to choose patience by themselves, wrote Ibn al-Qayyim. The light of reason grows in them slowly, like the first streak of dawn.

So a child of three who screams in the shop isn't defying you. For this child it isn't morning yet. Don't ask for an hour's wait. Ask for a minute, give them something to hold, and let them hear your voice. Next year it will be two.`,
        },
      ],
      title_nl: "Geduld groeit met een kind mee",
      title_en: "Patience grows along with a child",
    },
    {
      title: "خَاتِمَةٌ",
      sections: [
        {
          title: "",
          content: `﴿إِنَّمَا يُوَفَّى ٱلصَّـٰبِرُونَ أَجۡرَهُم بِغَيۡرِ حِسَابࣲ﴾ [الزمر: ١٠]

كل ما في البيت يُحسب: الساعات، والمصروف، ومن غسل الصحون أمس. إلا هذا، فإن أجره بلا حساب. فلا تحسبه أنت أيضًا، ولا تسأل كم بقي. اصبر على هذه الساعة، فهي التي معك.`,
          content_nl: `“Wie geduld hebben, krijgen hun beloning zonder dat er geteld wordt,” zegt Allaah (39:10).

Thuis wordt alles geteld: de uren, het geld, en wie gisteren de afwas deed. Dit niet. Tel dus zelf ook niet mee, en vraag niet hoelang het nog duurt. Heb geduld met dit uur, want dat is het uur dat je hebt.`,
          content_en: `“Those who are patient are given their reward without any counting,” says Allaah (39:10).

At home everything is counted: the hours, the money, and who did the dishes yesterday. Not this. So don't count either, and don't ask how long it will take. Be patient with this hour, for it is the hour you have.`,
        },
      ],
      title_nl: "Tot slot",
      title_en: "In closing",
    },
    {
      title: "الْمَصَادِرُ",
      sections: [
        {
          title: "",
          content: `القرآن الكريم
صحيح البخاري: أحاديث التصبر، والصدمة الأولى، وموت إبراهيم، والغضب، والاستعجال في الدعاء، والمكاره، وعاشوراء
صحيح مسلم: حديث أم سلمة
عدة الصابرين، لابن القيم
مدارج السالكين، لابن القيم`,
          content_nl: `De Qur'aan
al-Boechaarie: de hadith over je best doen, de eerste klap, de dood van Ibraahiem, boosheid, ongeduldig vragen, wat moeite kost, en 10 moeharram
Moeslim: de hadith van Oemm Salamah
3Oeddat as-Saabirien, van Ibn al-Qayyim
Madaaridj as-Saalikien, van Ibn al-Qayyim`,
          content_en: `The Qur'aan
al-Boechaarie: the hadith on trying, the first blow, the death of Ibraahiem, anger, asking impatiently, what costs effort, and 10 Muharram
Moeslim: the hadith of Oemm Salamah
3Oeddat as-Saabirien, by Ibn al-Qayyim
Madaaridj as-Saalikien, by Ibn al-Qayyim`,
        },
      ],
      title_nl: "Bronnen",
      title_en: "Sources",
    },
    {
      title: "تَمْرِينٌ أَخِيرٌ",
      sections: [
        {
          title: "",
          content: `ارسم على ورقة سبع دوائر، لكل يوم دائرة. في المساء يلون كل واحد من أهل البيت جزءًا منها إذا انتظر أو أمسك كلمة أو أعاد المحاولة. لا يسأل أحد أحدًا لماذا لم يلون.

في اليوم السابع انظروا إلى الألوان معًا، وليقل كل واحد عن غيره: «رأيتك صبرت حين...». هذه الجملة هي التمرين، والدوائر طريق إليها.`,
          content_nl: `Teken zeven cirkels op een vel papier, voor elke dag één. Wie die dag heeft gewacht, een woord heeft ingeslikt of iets opnieuw heeft geprobeerd, kleurt 's avonds een stukje in. Niemand vraagt waarom een ander niets kleurt.

Bekijk op de zevende dag samen de kleuren. Ieder zegt iets over een ander: “Ik zag dat jij geduld had toen...” Om die zin gaat het. De cirkels zijn alleen de weg ernaartoe.`,
          content_en: `Draw seven circles on a sheet of paper, one for each day. Whoever waited that day, swallowed a word or tried something again colours in a piece in the evening. Nobody asks why another colours nothing.

On the seventh day, look at the colours together. Everybody says something about somebody else: “I saw that you were patient when...” That sentence is what it is about. The circles are only the way there.`,
        },
      ],
      title_nl: "Nog één oefening",
      title_en: "One last exercise",
    },
    {
      title: "فِهْرِسُ الْمَوْضُوعَاتِ",
      sections: [
        {
          title: "",
          content: `المقدمة، وكيف تستعمل الكتاب
الجزء الأول: الثواني العشر، جملة جاهزة، الدموع، الغضب، الانتظار، صلاة الأولاد، إبعاد ما يتعبك، يوم الفرج
الجزء الثاني: قوتان، العادة، الشكوى إلى الله، الطبيب، الأيام السهلة، ثلاثة أشياء جميلة، صبر الطفل
الخاتمة، والمصادر، والتمرين الأخير`,
          content_nl: `Inleiding, en hoe je dit boek gebruikt
Deel één: tien seconden, een zin die klaarligt, huilen, boosheid, wachten, het gebed van je kind, iets verder weg zetten, de dag van de redding
Deel twee: twee krachten, gewoonte, klagen bij Allaah, de dokter, makkelijke dagen, drie mooie dingen, het geduld van een kind
Tot slot, bronnen, en nog één oefening`,
          content_en: `Introduction, and how to use this book
Part one: ten seconds, a sentence that lies ready, crying, anger, waiting, your child's prayer, putting it further away, the day of rescue
Part two: two forces, habit, complaining to Allaah, the doctor, easy days, three beautiful things, a child's patience
In closing, sources, and one last exercise`,
        },
      ],
      title_nl: "Inhoud",
      title_en: "Contents",
    },
  ],
};

/**
 * Importers choose their own local name for a default export, so renaming the constant doesn't
 * affect them. Within one running program they share this one object: const stops the variable
 * being reassigned but doesn't freeze the chapters or sections, so code that sorts or edits them
 * in place changes the book for every other importer. Copy the arrays first if a different order
 * or a filtered list is needed.
 */
export default book;
