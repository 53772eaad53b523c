/*
 * Builds one book as a single constant object, with the Arabic text in title and content and the
 * Dutch and English versions beside it in fields ending in _nl and _en. Five chapters run in
 * reading order: an introduction in three sections, then four chapters with one section each.
 * Nearly everything is literal data. The exception is the first Arabic passage, which goes through
 * openingText while the module loads, so that function must be ready by then and an error in it
 * would make importing the book fail. The finished object leaves through the default export.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * The annotation has the compiler check the literal against BookText. Chapters and sections carry
 * no id, so array position fixes their order, and the languages pair up by section, not by
 * sentence: the child's first question stands in the second Arabic section but in the third Dutch
 * one. Line breaks, tabs and leading spaces inside backticks are part of the text, hence the
 * unindented lines. The contents lists are typed by hand, so a renamed chapter must be changed
 * there too, and page numbers differ per language: part one is at 34 in Dutch, 30 in English.
 * words_nl and words_en are also plain literals that no edit updates.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة:",
      sections: [
        {
          title: "",
          content: openingText(
            "فهذا كتاب عن تعظيم الله في قلب الولد. ولا نعني بالتعظيم أن يخاف الطفل كلما سمع اسم الله، بل أن يعرف أنه أكبر من كل شيء، وأرحم به من أمه، فيطمئن إليه ويستحيي منه. وقد جعلناه على أساس التوحيد، لأن القلب لا يعظم اثنين. فابدأ بقلبك أنت ثم خذ بيد ولدك.",
          ),
          content_nl: `بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
Eerbied voor Allaah
تَعْظِيمُ اللَّهِ
Hoe een kind Hem leert kennen, van de geboorte tot zijn achttiende
Auteur: de redactie
Eerste editie, 1447 H / 2026 n.Chr.
Alle rechten voorbehouden aan de auteur
Inhoud
Inleiding	7
Waarom dit boek er is	11
Voor wie het is	16
Wat eerbied is	20
Wat tawhied is	25
Zo lees je dit boek	29
Deel één: waar eerbied voor Allaah op rust	34
Om te beginnen	38
Uit de Qur'aan	43
1. Hoe groot Hij is	47
2. De vraag van Noeh	51
3. Zorg voor wat van Allaah is	56
Uit de Soennah	60
4. Het recht van Allaah	65
5. Alsof je Hem ziet	69
6. Zijn Namen	74
Van de metgezellen	78
7. Wat Aboe Bakr zei	83
Deel één in het kort	87
Deel twee: denken, ziel, woorden en daden	91
Om te beginnen	96
Het denken	100
1. Van het ding naar de Maker	105
2. Eerlijk antwoorden op waarom	109
3. Niets lijkt op Hem	114
De ziel	118
4. Eerst liefde	123
5. Vrees en hoop samen	127
6. Danken	131
De woorden	136
7. In shaa' Allaah menen	140
8. Zijn Naam is geen stopwoord	145
9. Twee lichte zinnen	149
De daden	154
10. Stil zijn bij de adhaan	158
11. Klein en elke dag	163
12. Zacht voor wie zwakker is	167
Deel twee in het kort	171
Praktische regels om een hart te begeleiden	176
Om te beginnen	180
1. Het hart gaat voor	185
2. Een gevoel kun je niet bevelen	189
3. Geef het gevoel eerst een naam	194
4. Eén ding per week	198
5. Dreig nooit met Allaah	203
6. Laat je kind zelf vragen	207
7. Laat zien hoe je terugkomt	211
8. Vraag om een standvastig hart	216
De regels in het kort	220
Deel drie: van de geboorte tot achttien jaar	225
Om te beginnen	229
Nul tot en met twee jaar	234
1. Een rustige stem	238
2. Het woord bismillaah	242
3. Een arm om je heen	247
Drie en vier jaar	251
1. Wie heeft dat gemaakt?	256
2. Dank U, Allaah	260
3. Kijken met je handen op je rug	265
Vijf en zes jaar	269
1. Waar is Allaah?	274
2. Hij hoort je ook als je fluistert	278
3. Een plek voor de moes-haf	282
Zeven tot en met negen jaar	287
1. Waarom we bidden	291
2. Een fout is te herstellen	296
3. Een eigen smeekbede	300
Tien tot en met twaalf jaar	305
1. Als iets oneerlijk lijkt	309
2. Alleen, maar niet ongezien	313
3. Een eigen taak	318
Dertien tot en met vijftien jaar	322
1. Twijfel mag op tafel	327
2. Je lichaam is een gave	331
3. Kiezen als niemand meekijkt	336
Zestien tot en met achttien jaar	340
1. Geloven uit eigen overtuiging	344
2. Geld, werk en Wie geeft	349
3. Zelf iemand iets leren	353
Deel drie in het kort	358
Wat dit boek ons leerde	362
Wat we aanraden	367
Verzen in dit boek	371
Hadith in dit boek	375
Woordenlijst	380
Inhoud	383`,
          content_en: `بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
Reverence for Allaah
تَعْظِيمُ اللَّهِ
How a child gets to know Him, from birth to eighteen
Author: the editors
First edition, 1447 AH / 2026 CE
All rights reserved to the author
Contents
Introduction	6
Why this book was made	11
Whom it is for	15
What reverence is	18
What tawheed is	21
How to read this book	25
Part one: what reverence for Allaah rests on	30
To begin with	36
From the Qur'aan	40
1. How great He is	43
2. Noeh's question	46
3. Care for what is Allaah's	50
From the Sunnah	55
4. The right of Allaah	60
5. As though you see Him	65
6. His Names	68
From the companions	71
7. What Aboe Bakr said	75
Part one in short	79
Part two: thought, soul, words and deeds	85
To begin with	90
Thought	93
1. From the thing to its Maker	96
2. An honest answer to why	99
3. Nothing is like Him	104
The soul	109
4. Love first	114
5. Fear and hope together	118
6. Giving thanks	121
Words	124
7. Meaning in shaa' Allaah	129
8. His Name is no filler	134
9. Two light phrases	139
Deeds	143
10. Silence for the adhaan	146
11. Small, and every day	149
12. Gentle with the weaker	153
Part two in short	158
Practical rules for guiding a heart	163
To begin with	168
1. The heart goes first	171
2. A feeling can't be ordered	174
3. First give the feeling a name	178
4. One thing a week	183
5. Never threaten with Allaah	188
6. Let your child ask for themselves	192
7. Show how you come back	196
8. Ask for a steadfast heart	199
The rules in short	202
Part three: from birth to eighteen	207
To begin with	213
From birth to two	217
1. A calm voice	221
2. The word bismillaah	224
3. An arm around you	227
Three and four	232
1. Who made that?	237
2. Thank You, Allaah	242
3. Looking with your hands behind your back	246
Five and six	249
1. Where is Allaah?	252
2. He hears you when you whisper, too	256
3. A place for the moes-haf	262
Seven to nine	267
1. Why we pray	270
2. A mistake can be mended	274
3. A supplication of one's own	277
Ten to twelve	281
1. When something seems unfair	286
2. Alone, but not unseen	291
3. A task of one's own	295
Thirteen to fifteen	298
1. Doubt may be spoken of	301
2. Your body is a gift	305
3. Choosing when nobody is watching	311
Sixteen to eighteen	316
1. Believing by one's own conviction	320
2. Money, work and Who provides	323
3. Teaching somebody else	326
Part three in short	330
What this book taught us	335
What we advise	340
Verses in this book	345
Hadith in this book	348
Glossary	351
Contents	356`,
        },
        {
          title: "",
          content: `ونسأل الله أن يصلح نياتنا، وأن ينفع بهذه الكلمات من كتبها ومن قرأها.
يسأل الطفل عن الله قبل أن يعرف القراءة: أين هو؟ وهل يراني في الليل؟
وكثير من الآباء يخافون من السؤال، فيسكتون الولد أو يغيرون الكلام.
وهذا الكتاب لهم، حتى يجيبوا بما جاء في القرآن والسنة، ولا يزيدوا عليه.
والتعظيم الذي نريده ثلاثة أشياء:
أن يعرف الولد أن الله أكبر من كل شيء
وأن يحبه أكثر من كل شيء
وأن يستحيي منه حيث لا يراه أحد
وكان النبي ﷺ يعلم الصغار بكلمات قليلة تبقى معهم العمر كله.
وقد جعلنا الكتاب في ثلاثة أجزاء:
الجزء الأول: ما يقوم عليه تعظيم الله من القرآن والسنة
الجزء الثاني: كيف نربي الفكر والنفس والقول والعمل
الجزء الثالث: ما يناسب كل عمر من الولادة إلى الثامنة عشرة
ومن لم يجد وقتًا فليبدأ بعمر ولده، ثم يرجع إلى أول الكتاب.`,
          title_nl: "Inleiding",
          content_nl: `الْمُقَدِّمَةُ
بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
In de Naam van Allaah, de Erbarmer, de Meest Barmhartige.
Alle lof is voor Allaah. Wij prijzen Hem, vragen Hem om hulp en om vergeving, en getuigen dat er geen god is dan Hij, en dat Mohammed Zijn dienaar en boodschapper is.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾
Allaah roept wie geloven op: “Wees je bewust van Allaah zoals Hem toekomt, en sterf niet anders dan als moslim.”
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾
En Hij zegt tegen alle mensen: “Wees je bewust van jullie Heer, Die jullie schiep uit één ziel, en daaruit haar echtgenoot, en uit die twee veel mannen en vrouwen. Wees je bewust van Allaah, in Wiens Naam jullie elkaar om iets vragen, en van de familiebanden. Allaah ziet jullie altijd.”
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾
En Hij belooft: “Jullie die geloven, wees je bewust van Allaah en zeg wat recht is. Dan maakt Hij jullie daden goed en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt.”
En dan nu waar dit boek over gaat:`,
          title_en: "Introduction",
          content_en: `الْمُقَدِّمَةُ
بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
In the Name of Allaah, the All-Merciful, the Giver of Mercy.
All praise is for Allaah. We praise Him, ask for His help and His forgiveness, and bear witness that there is no god but He, and that Muhammad is His servant and messenger.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾
Allaah calls upon those who believe: “Be mindful of Allaah as is His due, and don't die except as Muslims.”
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾
And He says to all people: “Be mindful of your Lord, who created you from one soul, and from it its mate, and from the two many men and women. Be mindful of Allaah, in whose Name you ask things of one another, and of the ties of kinship. Allaah watches over you always.”
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾
And He promises: “You who believe, be mindful of Allaah and say what is straight. Then He will put your deeds right and forgive you your sins. Whoever obeys Allaah and His messenger has achieved something great.”
And now to what this book is about:`,
        },
        {
          title: "كلمة واحدة قبل أن نبدأ",
          content:
            "الخوف يجعل الولد يختبئ، والتعظيم يجعله يقترب. فإذا أخطأ ولدك ثم جاء يخبرك، فقد رأى فيك شيئًا يعينه على أن يرجع إلى الله. فاستقبله كما تحب أن يقبلك ربك.",
          title_nl: "Eén woord vooraf",
          content_nl: `Een kind vraagt naar Allaah voordat het kan lezen: waar is Hij, en ziet Hij mij in het donker? Dit boek helpt je te antwoorden met wat in de Qur'aan en de Soennah staat, en daar niets bij te verzinnen.

Van angst gaat een kind zich verstoppen. Door eerbied komt het dichterbij. Komt je kind uit zichzelf vertellen dat het iets verkeerd deed? Ontvang het dan zoals jij hoopt dat je Heer jou ontvangt.`,
          title_en: "One word beforehand",
          content_en: `A child asks about Allaah before they can read: where is He, and does He see me in the dark? This book helps you to answer with what stands in the Qur'aan and the Sunnah, and to make nothing up.

Fear makes a child hide. Reverence makes them come closer. Does your child come of their own accord to tell you that they did something wrong? Then receive them as you hope that your Lord will receive you.`,
        },
      ],
      title_nl: "Inleiding:",
      title_en: "Introduction:",
    },
    {
      title: "الجزء الأول: أصول تعظيم الله",
      sections: [
        {
          title: "",
          content: `من القرآن:
١. التعظيم يبدأ بأن نعرف أننا لا نحيط به. ﴿وَمَا قَدَرُواْ ٱللَّهَ حَقَّ قَدۡرِهِۦ﴾ [الزمر: ٦٧]
٢. سأل نوح قومه: ﴿مَّا لَكُمۡ لَا تَرۡجُونَ لِلَّهِ وَقَارࣰا﴾ [نوح: ١٣]. سؤال هادئ، يترك السامع يفكر.
٣. ومن التعظيم أن نعتني بما هو لله. ﴿وَمَن يُعَظِّمۡ شَعَـٰٓئِرَ ٱللَّهِ فَإِنَّهَا مِن تَقۡوَى ٱلۡقُلُوبِ﴾ [الحج: ٣٢]

من السنة:
٤. قال النبي ﷺ لمعاذ: «فَإِنَّ حَقَّ اللَّهِ عَلَى الْعِبَادِ أَنْ يَعْبُدُوهُ وَلاَ يُشْرِكُوا بِهِ شَيْئًا» (رواه البخاري). فالتعظيم كله لواحد.
٥. والإحسان كما علمنا: «أَنْ تَعْبُدَ اللَّهَ كَأَنَّكَ تَرَاهُ، فَإِنْ لَمْ تَكُنْ تَرَاهُ فَإِنَّهُ يَرَاكَ» (رواه البخاري).
٦. ولله تسعة وتسعون اسمًا، من أحصاها دخل الجنة (رواه البخاري). فخذوا في البيت اسمًا واحدًا، وعيشوا معه.

من الصحابة:
٧. لما مات النبي ﷺ قال أبو بكر للناس: «وَمَنْ كَانَ يَعْبُدُ اللَّهَ فَإِنَّ اللَّهَ حَىٌّ لاَ يَمُوتُ» (رواه البخاري). أحبه أكثر من أي إنسان، ولم يعبد إلا الله.`,
          content_nl: `Uit de Qur'aan:
1. Eerbied begint met weten dat wij Hem niet kunnen bevatten. Wie iets anders naast Allaah aanbidt, heeft Hem niet op waarde geschat (39:67).
2. Noeh vroeg zijn volk waarom zij geen ontzag hadden voor Allaah (71:13). Hij stelde een vraag, en liet hen nadenken.
3. Wie eerbied heeft voor Allaah, zorgt ook goed voor wat van Hem is. Dat komt uit een hart met taqwa (22:32).

Uit de Soennah:
4. Tegen Moe3aadh zei de Profeet ﷺ: “Het recht van Allaah op Zijn dienaren is dat zij Hem aanbidden en niets naast Hem plaatsen.” (al-Boechaarie) Onze hoogste eerbied is dus voor Eén.
5. En over ihsaan (iets op zijn mooist doen) zei hij: “Dat je Allaah aanbidt alsof je Hem ziet. En zie je Hem niet, dan ziet Hij jou.” (al-Boechaarie)
6. Allaah heeft negenennegentig Namen, en wie ze bewaart, gaat het Paradijs binnen (al-Boechaarie). Kies thuis één Naam, en leef daar een week mee.

Van de metgezellen:
7. Toen de Profeet ﷺ was gestorven, zei Aboe Bakr tegen de mensen: “Wie Allaah aanbidt: Allaah leeft, en sterft niet.” (al-Boechaarie) Van geen mens hield hij meer dan van de Profeet ﷺ, en toch aanbad hij alleen Allaah.`,
          content_en: `From the Qur'aan:
1. Reverence begins with knowing that we can't grasp Him. Those who worship something else beside Allaah haven't valued Him as is His due (39:67).
2. Noeh asked his people why they had no awe of Allaah (71:13). He put a question, and let them think.
3. Whoever has reverence for Allaah also takes good care of what is His. That comes from a heart with taqwa (22:32).

From the Sunnah:
4. To Moe3aadh the Prophet ﷺ said: “The right of Allaah over His servants is that they worship Him and set nothing beside Him.” (al-Boechaarie) So our highest reverence is for One.
5. And of ihsaan (doing something at its best) he said: “That you worship Allaah as though you see Him. And if you don't see Him, He sees you.” (al-Boechaarie)
6. Allaah has ninety-nine Names, and whoever keeps them enters Paradise (al-Boechaarie). Choose one Name at home, and live with it for a week.

From the companions:
7. When the Prophet ﷺ had died, Aboe Bakr said to the people: “Whoever worships Allaah: Allaah is alive, and doesn't die.” (al-Boechaarie) He loved no human being more than the Prophet ﷺ, and yet he worshipped Allaah alone.`,
        },
      ],
      title_nl: "Deel één: waar eerbied voor Allaah op rust",
      title_en: "Part one: what reverence for Allaah rests on",
    },
    {
      title: "الجزء الثاني: تربية الفكر والنفس والقول والعمل",
      sections: [
        {
          title: "",
          content: `الفكر:
١. انتقل من الشيء إلى من صنعه: هذه غيمة جميلة، فمن ساقها؟ ﴿أَفَلَا يَنظُرُونَ إِلَى ٱلۡإِبِلِ كَيۡفَ خُلِقَتۡ﴾ [الغاشية: ١٧]
٢. إذا سأل «لماذا؟» فأجب بما تعرف، وقل «الله أعلم» فيما لا تعرف.
٣. وإذا سأل عن شكل الله فقل: لا يشبهه شيء رأيناه. ﴿لَيۡسَ كَمِثۡلِهِۦ شَيۡءࣱ﴾ [الشورى: ١١]

النفس:
٤. ابدأ بالمحبة. رأى النبي ﷺ أمًا تضم رضيعها فقال: «للَّهُ أَرْحَمُ بِعِبَادِهِ مِنْ هَذِهِ بِوَلَدِهَا» (رواه البخاري).
٥. ولا تفصل الخوف عن الرجاء. ﴿وَٱدۡعُوهُ خَوۡفࣰا وَطَمَعًا﴾ [الأعراف: ٥٦]
٦. والشكر يُسمع: احمد الله على شيء واحد بصوتك عند العشاء. ﴿لَئِن شَكَرۡتُمۡ لَأَزِيدَنَّكُمۡ﴾ [إبراهيم: ٧]

القول:
٧. قل «إن شاء الله» وأنت تنوي أن تفعل، ولا تجعلها بابًا للهروب. ﴿وَلَا تَقُولَنَّ لِشَاْيۡءٍ إِنِّي فَاعِلࣱ ذَٰلِكَ غَدًا﴾ [الكهف: ٢٣]، ﴿إِلَّآ أَن يَشَآءَ ٱللَّهُ﴾ [الكهف: ٢٤]
٨. لا تحلف بالله على أشياء صغيرة، فاسمه أعظم من ذلك. ﴿وَلَا تَجۡعَلُواْ ٱللَّهَ عُرۡضَةࣰ لِّأَيۡمَٰنِكُمۡ﴾ [البقرة: ٢٢٤]
٩. قولوا في السيارة ما هو خفيف على اللسان ثقيل في الميزان: «سُبْحَانَ اللَّهِ الْعَظِيمِ، سُبْحَانَ اللَّهِ وَبِحَمْدِهِ» (رواه البخاري).

العمل:
١٠. اخفض صوت كل شيء حين تسمع الأذان، ثم أجبه.
١١. اختر عملًا صغيرًا كل يوم. «وَأَنَّ أَحَبَّ الأَعْمَالِ أَدْوَمُهَا إِلَى اللَّهِ، وَإِنْ قَلَّ» (رواه البخاري)
١٢. ومن عظم الله رحم خلقه. «مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ» (رواه البخاري)`,
          content_nl: `Het denken:
1. Ga van het ding naar de Maker. Dat is een mooie wolk. Wie stuurt haar? De Qur'aan laat ons zo naar een kameel kijken (88:17).
2. Vraagt je kind waarom, antwoord dan met wat je weet. En zeg bij de rest: Allaah weet het het best.
3. Vraagt het hoe Allaah eruitziet? Zeg dan dat niets wat wij ooit zagen op Hem lijkt (42:11).

De ziel:
4. Begin met liefde. De Profeet ﷺ zag een moeder haar baby tegen zich aan houden, en zei: “Allaah is barmhartiger voor Zijn dienaren dan zij voor haar kind.” (al-Boechaarie)
5. Haal vrees en hoop niet uit elkaar. Met allebei roepen we Hem aan (7:56).
6. Dank hardop. Noem bij het eten één ding waar je Allaah voor dankt. Wie dankt, krijgt meer (14:7).

De woorden:
7. Zeg “in shaa' Allaah” als je het echt van plan bent, en niet om ergens onderuit te komen (18:23–24).
8. Zweer niet bij Allaah om kleine dingen (2:224). Daar is Zijn Naam te groot voor.
9. Zeg onderweg samen twee zinnen die licht zijn op de tong en zwaar in de weegschaal: “Soebhaanallaahi l-3adhiem, soebhaanallaahi wa bihamdih.” (al-Boechaarie)

De daden:
10. Zet alles zachter als je de adhaan hoort, en geef er antwoord op.
11. Kies iets kleins voor elke dag. De Profeet ﷺ zei dat Allaah het meest houdt van daden die je volhoudt, ook als ze klein zijn (al-Boechaarie).
12. Wie eerbied heeft voor Allaah, is zacht voor wat Hij schiep. “Wie geen barmhartigheid toont, krijgt haar ook niet,” zei de Profeet ﷺ toen hij zijn kleinzoon had gekust (al-Boechaarie).`,
          content_en: `Thought:
1. Go from the thing to its Maker. That is a beautiful cloud. Who sends it? The Qur'aan has us look at a camel like that (88:17).
2. When your child asks why, answer with what you know. And of the rest say: Allaah knows best.
3. Does your child ask what Allaah looks like? Then say that nothing we ever saw is like Him (42:11).

The soul:
4. Begin with love. The Prophet ﷺ saw a mother hold her baby close, and said: “Allaah is more merciful to His servants than she is to her child.” (al-Boechaarie)
5. Don't take fear and hope apart. With both we call upon Him (7:56).
6. Give thanks aloud. At dinner, name one thing for which you thank Allaah. Whoever gives thanks is given more (14:7).

Words:
7. Say “in shaa' Allaah” when you really intend it, and not to get out of something (18:23–24).
8. Don't swear by Allaah over small things (2:224). His Name is too great for that.
9. On the road, say together two phrases that are light on the tongue and heavy in the scales: “Soebhaanallaahi l-3adhiem, soebhaanallaahi wa bihamdih.” (al-Boechaarie)

Deeds:
10. Turn everything down when you hear the adhaan, and answer it.
11. Choose something small for every day. The Prophet ﷺ said that the deeds Allaah loves most are those that are kept up, even if they are small (al-Boechaarie).
12. Whoever has reverence for Allaah is gentle with what He created. “Whoever shows no mercy is shown none,” said the Prophet ﷺ when he had kissed his grandson (al-Boechaarie).`,
        },
      ],
      title_nl: "Deel twee: denken, ziel, woorden en daden",
      title_en: "Part two: thought, soul, words and deeds",
    },
    {
      title: "قواعد عملية\nفي توجيه أعمال القلب",
      sections: [
        {
          title: "",
          content: `١. القلب يسبق الجسد. «أَلاَ وَإِنَّ فِي الْجَسَدِ مُضْغَةً إِذَا صَلَحَتْ صَلَحَ الْجَسَدُ كُلُّهُ، وَإِذَا فَسَدَتْ فَسَدَ الْجَسَدُ كُلُّهُ. أَلاَ وَهِيَ الْقَلْبُ» (رواه البخاري). فإذا ساء السلوك فاسأل أولًا: ما الذي يتعب قلبه؟

٢. لا تأمر بالشعور. لا ينفع أن تقول: «أحب الصلاة!» افتح له بابًا: مكانًا هادئًا، وسجادة اختارها هو.

٣. سم الشعور، ثم خذه إلى الله: «أنت خائف. الله يحفظ السماء والأرض ولا يتعب، ويحفظك أيضًا». ﴿وَلَا يَـُٔودُهُۥ حِفۡظُهُمَا﴾ [البقرة: ٢٥٥]

٤. شيء واحد في الأسبوع. من بدأ بالشكر والصبر والتوكل معًا نسيها كلها يوم الثلاثاء.

٥. لا تهدد بالله. لا تقل: «الله غاضب عليك»، فأنت لا تعلم ذلك، والولد يصدقك.

٦. دعه يسأل الله حاجته الصغيرة بنفسه. ﴿وَإِذَا سَأَلَكَ عِبَادِي عَنِّي فَإِنِّي قَرِيبٌۖ أُجِيبُ دَعۡوَةَ ٱلدَّاعِ إِذَا دَعَانِ﴾ [البقرة: ١٨٦]

٧. إذا أخطأت أمامه فاستغفر بصوت يسمعه، ثم أصلح. بهذا يعرف طريق العودة.

٨. وادع كما كان النبي ﷺ يدعو: «يا مقلب القلوب ثبت قلبي على دينك» (رواه الترمذي). القلوب بيد الله، لا بأيدينا.`,
          content_nl: `1. Het hart gaat voor. Is dat gezond, zei de Profeet ﷺ, dan is het hele lichaam gezond (al-Boechaarie). Gedraagt je kind zich slecht, vraag je dan eerst af wat er op zijn hart ligt.

2. Een gevoel kun je niet bevelen. “Hou van het gebed!” werkt niet. Zet een deur open: een rustige plek, en een kleedje dat het zelf mocht kiezen.

3. Geef het gevoel eerst een naam, en neem het dan mee naar Allaah. “Je bent bang. Allaah bewaart de hemelen en de aarde en wordt niet moe. Hij kan ook jou bewaren.” (2:255)

4. Eén ding per week. Wie tegelijk begint met danken, geduld en vertrouwen, is op dinsdag alle drie vergeten.

5. Dreig nooit met Allaah. Zeg niet: “Allaah is boos op je.” Dat weet je niet, en je kind gelooft je.

6. Laat je kind zelf om kleine dingen vragen. Allaah is dichtbij en verhoort wie Hem aanroept (2:186).

7. Doe je iets verkeerd waar het bij is? Vraag Allaah dan hoorbaar om vergeving, en maak het in orde. Zo leert het de weg terug.

8. En vraag wat de Profeet ﷺ zo vaak vroeg: “U Die de harten omkeert, maak mijn hart standvastig in Uw godsdienst.” (at-Tirmidhi) Harten zijn in Zijn hand, en niet in de onze.`,
          content_en: `1. The heart goes first. When it is sound, the Prophet ﷺ said, the whole body is sound (al-Boechaarie). If your child behaves badly, first ask yourself what weighs on their heart.

2. A feeling can't be ordered. “Love prayer!” doesn't work. Open a door: a quiet spot, and a mat that your child was allowed to choose.

3. First give the feeling a name, and then take it to Allaah. “You are afraid. Allaah keeps the heavens and the earth and doesn't tire. He can keep you too.” (2:255)

4. One thing a week. Whoever starts on thanks, patience and trust at once has forgotten all three by Tuesday.

5. Never threaten with Allaah. Don't say: “Allaah is angry with you.” You don't know that, and your child believes you.

6. Let your child ask for small things by themselves. Allaah is near and answers whoever calls upon Him (2:186).

7. Do you do something wrong with your child there? Then ask Allaah for forgiveness so that they hear, and put it right. So they learn the way back.

8. And ask what the Prophet ﷺ asked so often: “You who turn the hearts, make my heart steadfast in Your religion.” (at-Tirmidhi) Hearts are in His hand, and not in ours.`,
        },
      ],
      title_nl: "Praktische regels om een hart te begeleiden",
      title_en: "Practical rules for guiding a heart",
    },
    {
      title: "الجزء الثالث: تطبيقات من الولادة إلى الثامنة عشرة",
      sections: [
        {
          title: "",
          content: `من الولادة إلى السنتين:
١. اذكر الله بأهدأ صوت عندك. ٢. قل «بسم الله» قبل الرضاعة والأكل. ٣. وضمه حين يبكي، فمن عرف الأمان سهل عليه أن يثق.

ثلاث وأربع سنوات:
١. اسأله عن النملة: من خلقها؟ ٢. قولا معًا: «الحمد لله» على اللعبة والخبز. ٣. علمه أن ينظر إلى الزهرة ولا يقطعها.

خمس وست سنوات:
١. إذا سأل أين الله فأجب بكلامه: ﴿ٱلرَّحۡمَٰنُ عَلَى ٱلۡعَرۡشِ ٱسۡتَوَىٰ﴾ [طه: ٥]، وهو يعلم حالنا في كل وقت. ٢. وقل له إن الله يسمعك إذا همست. ٣. واختارا للمصحف مكانًا نظيفًا يصل إليه.

من السابعة إلى التاسعة:
١. قل له لماذا نصلي قبل أن تصحح ركوعه. ٢. وعلمه أن الخطأ يُصلح ولا يُخبأ. ٣. واتركه يدعو بكلماته في السجود.

من العاشرة إلى الثانية عشرة:
١. إذا رأى ظلمًا فقل: الله يراه، ولا يضيع عنده شيء، ونحن نساعد بما نقدر. ٢. وكلمه عن الشاشة والباب المغلق بلا تجسس. ٣. وأعطه عملًا في المسجد أو البيت يُعتمد عليه فيه.

من الثالثة عشرة إلى الخامسة عشرة:
١. اسمع الشك إلى آخره، ثم ابحثا عن الجواب عند أهل العلم. ٢. وقل له إن جسده نعمة، فلا يسخر منه ولا يسمح لأحد أن يؤذيه. ٣. واسأله: ماذا تختار إذا لم يعلم أحد؟

من السادسة عشرة إلى الثامنة عشرة:
١. اسأله لماذا يؤمن هو، لا لماذا تؤمن أنت. ٢. وعلمه أن الرزق من الله، وأن السعي عليه. ٣. واطلب منه أن يعلم أصغر إخوته شيئًا.

ما خرجنا به:
التعظيم ينمو بالقرب لا بالصراخ، وكل عمر يحمل منه ما يقدر عليه.

ما نوصي به:
خذ من عمر ولدك سطرًا واحدًا هذا الشهر. ومن لم يصل بعد إلى ما في عمره فابدأ معه من حيث هو.`,
          content_nl: `Nul tot en met twee jaar:
1. Noem Allaah met je rustigste stem. 2. Zeg “bismillaah” voor elke voeding. 3. Neem je kind in je armen als het huilt. Wie zich veilig voelt, leert makkelijker vertrouwen.

Drie en vier jaar:
1. Vraag bij een mier: wie heeft haar gemaakt? 2. Zeg samen “al-hamdoelillaah” voor speelgoed en voor brood. 3. Kijk naar een bloem zonder haar te plukken.

Vijf en zes jaar:
1. Vraagt het waar Allaah is? Antwoord met Zijn woorden: de Erbarmer heeft Zich boven de Troon verheven (20:5). En Hij weet altijd hoe het met ons is. 2. Vertel dat Hij je ook hoort als je fluistert. 3. Kies samen een schone plek voor de moes-haf, waar je kind bij kan.

Zeven tot en met negen jaar:
1. Vertel waarom we bidden, voordat je de buiging verbetert. 2. Een fout herstel je, die verstop je niet. 3. Laat het in de soedjoed (neerbuiging) met eigen woorden iets vragen.

Tien tot en met twaalf jaar:
1. Ziet het onrecht? Allaah ziet het ook en vergeet niets, en wij helpen waar we kunnen. 2. Praat over schermen en dichte deuren zonder te spioneren. 3. Geef het thuis of in de moskee een taak waarop je echt rekent.

Dertien tot en met vijftien jaar:
1. Luister naar twijfel tot het einde, en zoek dan samen een antwoord bij iemand met kennis. 2. Een lichaam is een gave. Niemand mag het uitlachen of er pijn aan doen, ook je kind zelf niet. 3. Vraag eens: wat kies jij als niemand het merkt?

Zestien tot en met achttien jaar:
1. Vraag waarom je kind zelf gelooft, en niet waarom jij gelooft. 2. Allaah voorziet, en wij doen er moeite voor. 3. Laat het een jonger kind iets leren.

Wat dit boek ons leerde:
Eerbied groeit van dichtbij en niet van schreeuwen, en elke leeftijd draagt wat zij aankan.

Wat we aanraden:
Kies deze maand één regel bij de leeftijd van je kind. Is het daar nog niet aan toe? Begin dan waar het nu is.`,
          content_en: `From birth to two:
1. Mention Allaah with your calmest voice. 2. Say “bismillaah” before each feed. 3. Take your child in your arms when they cry. Whoever feels safe learns to trust more easily.

Three and four:
1. Ask about an ant: who made it? 2. Say “al-hamdoelillaah” together for toys and for bread. 3. Look at a flower without picking it.

Five and six:
1. Does your child ask where Allaah is? Answer with His words: the All-Merciful rose above the Throne (20:5). And He always knows how we are. 2. Tell them that He hears you when you whisper, too. 3. Choose a clean place for the moes-haf together, within your child's reach.

Seven to nine:
1. Tell why we pray before you correct the bowing. 2. A mistake is mended, and not hidden. 3. Let your child ask for something in their own words while prostrating.

Ten to twelve:
1. Does your child see injustice? Allaah sees it too and forgets nothing, and we help where we can. 2. Talk about screens and closed doors without spying. 3. Give them a task at home or in the mosque for which you really count on them.

Thirteen to fifteen:
1. Listen to doubt until the end, and then look together for an answer from somebody with knowledge. 2. A body is a gift. Nobody may laugh at it or hurt it, and that holds for your child too. 3. Ask now and then: what do you choose when nobody will notice?

Sixteen to eighteen:
1. Ask why your child believes, and not why you do. 2. Allaah provides, and we make the effort. 3. Let them teach a younger child something.

What this book taught us:
Reverence grows by being near and not by shouting, and every age carries what it can.

What we advise:
This month, choose one line at your child's age. Aren't they ready for that yet? Then begin where they are now.`,
        },
      ],
      title_nl: "Deel drie: van de geboorte tot achttien jaar",
      title_en: "Part three: from birth to eighteen",
    },
  ],
  words_nl: 106_547,
  words_en: 99_932,
};

/**
 * A module is evaluated once, so importers all receive this same object, not a copy of their own.
 * const only prevents book from being reassigned and nothing here freezes the contents, so a
 * caller that sorts chapters or rewrites a title in place changes it for the others as well; copy
 * first if a changed version is needed. As a default export it has no fixed name on the importing
 * side, so renaming the constant here doesn't affect importers, whereas turning it into a named
 * export would break their import lines.
 */
export default book;
