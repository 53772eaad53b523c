/*
 * Holds the full text of one book on giving and taking advice, in Arabic with Dutch and English
 * beside it, as a plain object literal. The whole value is built once, when the module is first
 * loaded: the literal nests chapters, then sections, and three sections are produced by a small
 * helper that passes its Arabic text through openingText. Nothing is fetched, translated or
 * computed later, so what importers receive is finished data. Order in the arrays is the only
 * thing that places a chapter or section, as there are no ids or numeric keys. The type import is
 * erased on compilation, while ./opening is needed at run time.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * Builds a section from the Arabic passage that belongs to one chapter, with the final content
 * being whatever openingText returns for it. The result has an empty title and no content_nl,
 * content_en, title_nl or title_en, so a Dutch or English reader of this section finds only the
 * Arabic content field, and code that displays it must cope with the missing keys. It is called
 * for the first three chapters, each time as the first section. Because it is a const arrow
 * function called while the book literal is being evaluated, it must stay above that literal;
 * below it, loading would throw a ReferenceError.
 */
const opening = (own: string) => ({ title: "", content: openingText(own) });

/**
 * Unsuffixed keys hold Arabic; _nl and _en hold translations. A section with an empty title
 * carries no translated titles, while one with a heading carries all three. Template literals keep
 * line breaks and leading spaces, so indenting a continuation line changes the text.
 * Cross-references are plain words that nothing checks: the verse index puts al-Ghaashiyah 21-22
 * in part 7, which is chapters[8], since two chapters precede part 1. Moving a quotation means
 * editing the index in three languages. The topic index says "end of part 1", so the
 * advising-or-exposing section must stay last there. The introduction also states seven parts and
 * two appendices.
 */
const book: BookText = {
  chapters: [
    {
      title: "النصيحة",
      sections: [
        opening(
          "فهذا كتاب في النصيحة: كيف نقولها لمن نحب، وكيف نسمعها ممن يحبنا. وأكثر ما فيه عن البيت، لأن كلمة الزوج والزوجة والأم والأب تُسمع كل يوم، وتبقى في الذاكرة طويلًا.",
        ),
        {
          title: "",
          content: `سلسلة فقه الأسرة، الكتاب السابع

إعداد: محرر السلسلة

الطبعة الأولى، ١٤٤٨هـ - ٢٠٢٦م

جميع الحقوق محفوظة للمؤلف، ولا يُنسخ هذا الكتاب ولا يُنشر شيء منه إلا بإذن مكتوب منه.`,
          content_nl: `Reeks over het gezin in de islam, het zevende boek

Samengesteld door de redacteur van de reeks

Eerste druk, 1448 na de hidjrah, 2026

Alle rechten zijn voorbehouden aan de auteur. Zonder zijn schriftelijke toestemming mag niets uit dit boek worden overgenomen of verspreid.`,
          content_en: `Series on the family in Islaam, the seventh book

Compiled by the editor of the series

First edition, 1448 after the hijrah, 2026

All rights are reserved to the author. Nothing in this book may be copied or spread without his written permission.`,
        },
      ],
      title_nl: "Advies",
      title_en: "Advice",
    },
    {
      title: "خطبة الكتاب ومقدمته",
      sections: [
        opening(
          "فقد عرفت في الفصل الأول موضوع الكتاب. وهنا نبدأ بالكلمات التي كان النبي صلى الله عليه وسلم يفتتح بها، ثم نذكر لك كيف كُتب الكتاب وما الذي ستجده فيه، حتى تعرف من أين تبدأ.",
        ),
        {
          title: "",
          content: `بِسْمِ اللَّهِ الرَّحْمَٰنِ الرَّحِيمِ
إِنَّ الْحَمْدَ لِلَّهِ نَحْمَدُهُ وَنَسْتَعِينُهُ مَنْ يَهْدِهِ اللَّهُ فَلاَ مُضِلَّ لَهُ وَمَنْ يُضْلِلْ فَلاَ هَادِيَ لَهُ وَأَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ وَأَنَّ مُحَمَّدًا عَبْدُهُ وَرَسُولُهُ.
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ [سورة آل عمران: ١٠٢].
﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ [سورة النساء: ١].
﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ [سورة الأحزاب: ٧٠–٧١]. أما بعد:
فهذا هو الكتاب السابع من سلسلة فقه الأسرة، ويأتي بعد كتاب الصبر. وهذا الترتيب مقصود؛ فمن ينصح الناس يسمع أحيانًا ما يكره، ومن لم يتعلم الصبر ترك النصيحة بعد أول جواب جافٍ، أو جعلها خصومة.
وطريقتنا فيه أن نبدأ بالآية أو الحديث، ثم نقول بكلام قريب ما الذي يتغير به في البيت. وما لم نجد له مصدرًا تركناه ولو كان مشهورًا. ولا نذكر من الخلاف إلا ما يحتاج إليه من يريد أن يعمل.
والكتاب سبعة أجزاء: معنى النصيحة، وما يسبقها، وكيف تقال، وكيف تُقبل، ومسائل من البيوت، ونصيحة الأولاد، وما نفعله إذا لم يُسمع لنا. وبعدها خاتمة وملحقان للعمل، ثم فهارس لمن يبحث عن شيء بعينه.
وإنما أفردنا النصيحة بكتاب لأن أكثر الناس يحسنون الكلام مع الغريب، فإذا دخلوا بيوتهم صار كلامهم أوامر أو لومًا. والكلمة نفسها قد تصلح يومًا كاملًا أو تفسده، وليس بينهما أحيانًا إلا وقتها ونبرة الصوت.`,
          content_nl: `بِسْمِ اللَّهِ الرَّحْمَٰنِ الرَّحِيمِ
(In de naam van Allaah, de Erbarmer, de Barmhartige.)

Alle lof is voor Allaah. Wij prijzen Hem en vragen Hem om hulp. Wie door Allaah geleid wordt, kan door niemand op een dwaalspoor worden gebracht, en wie Hij laat dwalen, heeft niemand die hem leidt. Ik getuig dat niemand aanbeden mag worden dan Allaah alleen, zonder deelgenoot, en dat Mohammed Zijn dienaar en Zijn boodschapper is.

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ [سورة آل عمران: ١٠٢].
(“Jullie die geloven, vrees Allaah zoals Hij gevreesd hoort te worden, en sterf alleen als moslim.”)

﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ [سورة النساء: ١].
(“Mensen, vrees jullie Heer, Die jullie uit één ziel schiep, daaruit haar wederhelft schiep, en uit hen beiden vele mannen en vrouwen liet voortkomen. Vrees Allaah, in Wiens naam jullie elkaar om iets vragen, en waak over de familiebanden. Allaah ziet altijd op jullie toe.”)

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ [سورة الأحزاب: ٧٠–٧١].
(“Jullie die geloven, vrees Allaah en spreek recht en waar. Dan brengt Hij jullie daden in orde en vergeeft Hij jullie zonden. Wie Allaah en Zijn boodschapper gehoorzaamt, heeft iets geweldigs bereikt.”)

Amma ba3d (en dan nu het boek):

Dit is het zevende boek van de reeks, en het volgt op het boek over geduld. Dat is geen toeval. Wie een ander raad geeft, krijgt soms een antwoord dat hij liever niet had gehoord. Zonder geduld houdt hij na het eerste botte antwoord op, of maakt hij er ruzie van.

We beginnen steeds bij een vers of een hadith. Daarna zeggen we in gewone woorden wat er thuis door verandert. Waar we geen bron voor vonden, hebben we weggelaten, ook als het bekend is. Meningsverschillen noemen we alleen als iemand die aan de slag wil er iets aan heeft.

Het boek heeft zeven delen: wat advies is, wat eraan voorafgaat, hoe je het geeft, hoe je het aanneemt, vragen uit gezinnen, advies aan kinderen, en wat je doet als er niet naar je geluisterd wordt. Dan volgen een slot en twee bijlagen om mee te oefenen, en registers voor wie iets bepaalds zoekt.

Waarom een heel boek over advies? De meeste mensen praten vriendelijk tegen een vreemde. Thuis worden hun woorden bevelen of verwijten. Eén zin kan een hele dag goedmaken of bederven, en vaak zit het verschil alleen in het moment en de toon.`,
          content_en: `بِسْمِ اللَّهِ الرَّحْمَٰنِ الرَّحِيمِ
(In the name of Allaah, the Merciful, the Compassionate.)

All praise is for Allaah. We praise Him and ask Him for help. Whoever is guided by Allaah can be led astray by nobody, and whoever He lets go astray has nobody to guide them. I bear witness that nobody may be worshipped but Allaah alone, without partner, and that Muhammad is His servant and His messenger.

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ حَقَّ تُقَاتِهِۦ وَلَا تَمُوتُنَّ إِلَّا وَأَنتُم مُّسۡلِمُونَ﴾ [سورة آل عمران: ١٠٢].
(“You who believe, fear Allaah as He ought to be feared, and die only as Muslims.”)

﴿يَـٰٓأَيُّهَا ٱلنَّاسُ ٱتَّقُواْ رَبَّكُمُ ٱلَّذِي خَلَقَكُم مِّن نَّفۡسࣲ وَٰحِدَةࣲ وَخَلَقَ مِنۡهَا زَوۡجَهَا وَبَثَّ مِنۡهُمَا رِجَالࣰا كَثِيرࣰا وَنِسَآءࣰۚ وَٱتَّقُواْ ٱللَّهَ ٱلَّذِي تَسَآءَلُونَ بِهِۦ وَٱلۡأَرۡحَامَۚ إِنَّ ٱللَّهَ كَانَ عَلَيۡكُمۡ رَقِيبࣰا﴾ [سورة النساء: ١].
(“People, fear your Lord, Who created you from a single soul, created its mate from it, and from the two of them spread many men and women. Fear Allaah, in Whose name you ask things of each other, and look after the ties of family. Allaah is always watching over you.”)

﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَقُولُواْ قَوۡلࣰا سَدِيدࣰا ۝٧٠ يُصۡلِحۡ لَكُمۡ أَعۡمَٰلَكُمۡ وَيَغۡفِرۡ لَكُمۡ ذُنُوبَكُمۡۗ وَمَن يُطِعِ ٱللَّهَ وَرَسُولَهُۥ فَقَدۡ فَازَ فَوۡزًا عَظِيمًا﴾ [سورة الأحزاب: ٧٠–٧١].
(“You who believe, fear Allaah and say what is right and true. Then He puts your deeds in order and forgives you your sins. Whoever obeys Allaah and His messenger has achieved something tremendous.”)

Amma ba3d (and now to the book):

This is the seventh book of the series, and it follows the one on patience. That is no accident. Whoever advises others sometimes gets an answer that they would rather not have heard. Without patience they stop after the first curt reply, or turn it into a quarrel.

We always begin with a verse or a hadith. Then we say in plain words what it changes at home. What we found no source for we left out, even when it is well known. We mention differences of opinion only where they matter to somebody who wants to get going.

The book has seven parts: what advice is, what comes before it, how to give it, how to take it, questions from families, advice to children, and what to do when nobody listens. Then follow a conclusion and two appendices to practise with, and indexes for whoever is looking for something in particular.

Why a whole book on advice? Most people speak kindly to a stranger. At home their words turn into orders or reproaches. One sentence can mend a whole day or spoil it, and often the moment and the tone make all the difference.`,
        },
      ],
      title_nl: "Opening en inleiding",
      title_en: "Opening and introduction",
    },
    {
      title: "الجزء الأول: معنى النصيحة ومكانتها",
      sections: [
        opening(
          "فقد ذكرنا في المقدمة لماذا أفردنا النصيحة بكتاب. وقبل أن نتعلم كيف نقولها نسأل عن معناها، فكثير مما يسميه الناس نصيحة غضبٌ أو شماتة، وكثير من النصيحة لا يحتاج إلى كلام أصلًا.",
        ),
        {
          title: "تمهيدٌ:",
          content: `يُعرف الشيء من ثلاث جهات، وهكذا نعرف النصيحة في هذا الجزء:
١. من أصل الكلمة في لغة العرب.
٢. من معناها حين تَرِد في الدين.
٣. من الذين تكون لهم، كما عدّهم النبي صلى الله عليه وسلم.
ثم نذكر في آخره لماذا تستحق أن نتعب في تعلمها. ومن كان وقته قصيرًا فليقرأ الجهة الثالثة، ثم ليمضِ إلى الجزء الثالث.`,
          title_nl: "Drie kanten van één woord",
          title_en: "Three sides of one word",
          content_nl: `Je leert iets kennen door het van meer kanten te bekijken. In dit deel doen we dat met advies (an‑nasieha) van drie kanten:
1. Waar het woord in het Arabisch vandaan komt.
2. Wat het in de godsdienst betekent.
3. Voor wie het bedoeld is, zoals de Profeet ﷺ hen opnoemde.

Aan het eind lees je waarom het de moeite waard is om er goed in te worden. Heb je weinig tijd? Lees dan de derde kant, en ga door naar deel 3.`,
          content_en: `You get to know a thing by looking at it from several sides. In this part we do so with advice (an‑nasieha), from three sides:
1. Where the word comes from in Arabic.
2. What it means in the religion.
3. Whom it is for, as the Prophet ﷺ listed them.

At the end you will read why it is worth the trouble to become good at it. Short of time? Then read the third side, and go on to part 3.`,
        },
        {
          title: "أصل الكلمة لغة",
          content: `نقل ابن رجب عن الخطابي أن أصل النصح في اللغة الخلوص، وأن العرب تقول: «نصحت العسل» إذا خلّصته من الشمع.
فالنصيحة كلمة صافية: ليس فيها شمع من الغضب، ولا من حب الظهور، ولا من حساب قديم. فإن وجدت في كلمتك شيئًا من ذلك فصفِّها أولًا، ثم قلها.`,
          title_nl: "Honing zonder was",
          title_en: "Honey without wax",
          content_nl: `De geleerde al‑Khattaabie legde uit waar het woord vandaan komt: van zuiver zijn. Ibn Radjab gaf dat door. De Arabieren zeiden «نصحت العسل» als ze de was uit de honing haalden.

Goed advies is dus een zuiver woord. Er zit geen boosheid meer in, geen zin om op te vallen, en geen oude rekening. Proef je daar nog iets van in je eigen woorden, zeef ze dan eerst en zeg ze daarna pas.`,
          content_en: `The scholar al‑Khattaabie explained where the word comes from: from being pure. Ibn Radjab passed that on. The Arabs said «نصحت العسل» when they took the wax out of the honey.

Good advice, then, is a pure word. There is no anger left in it, no wish to stand out, and no old score. If you still taste some of that in your own words, strain them first, and only then say them.`,
        },
        {
          title: "المعنى الشرعي.",
          content: `ونقل عنه أيضًا أن النصيحة كلمة يعبَّر بها عن «إرادة الخير للمنصوح له».
فليست النصيحة في اللسان وحده، بل تبدأ من القلب: أن تريد الخير لمن أمامك. وقد تكون كلمة، وقد تكون صحن طعام لجارة متعبة، أو سكوتًا حتى يهدأ الغضبان. وإذا لم تُرد له الخير فكلامك صحيح ربما، لكنه ليس نصيحة.
وعلامتها سهلة: أن تفرح إذا أصلح أمره من غير أن يعلم أحد أنك نصحته.`,
          title_nl: "Het goede willen voor de ander",
          title_en: "Wanting what is good for the other",
          content_nl: `Van dezelfde geleerde komt een omschrijving van wat het woord samenvat: «إرادة الخير للمنصوح له», het goede willen voor degene die je raad geeft.

Advies zit dus niet alleen in de tong. Het begint in het hart, bij de wens dat het de ander goed gaat. Soms wordt het een zin, soms een bord eten voor een vermoeide buurvrouw, en soms zwijg je tot iemand is afgekoeld. Wil je het goede niet voor de ander, dan heb je misschien gelijk, maar advies is het niet.

Je kunt het zo herkennen: je bent blij als het beter met hem gaat, ook als niemand ooit hoort dat jij iets gezegd hebt.`,
          content_en: `From the same scholar comes a description of what the word sums up: «إرادة الخير للمنصوح له», wanting what is good for the person you advise.

So advice isn't in the tongue alone. It begins in the heart, with the wish that the other may fare well. Sometimes it becomes a sentence, sometimes a plate of food for a tired neighbour, and sometimes you keep silent until somebody has cooled down. If you don't want what is good for the other, you may be right, but it isn't advice.

You can tell it by this: you are glad when things go better for them, even if nobody ever hears that you said something.`,
        },
        {
          title: "حقيقة النصيحة.",
          content: `عن تميم الداري رضي الله عنه أن النبي صلى الله عليه وسلم قال: «الدِّينُ النَّصِيحَةُ». قلنا: لمن؟ قال: «لِلَّهِ وَلِكِتَابِهِ وَلِرَسُولِهِ وَلأَئِمَّةِ الْمُسْلِمِينَ وَعَامَّتِهِمْ» (رواه مسلم).
فجعلها خمسة، وأربعة منها تبدأ بالعمل قبل الكلام. فالنصيحة لله أن نعبده وحده بقلب صادق. والنصيحة لكتابه أن نقرأه لنعمل به. والنصيحة لرسوله أن نصدقه ونتبعه. والنصيحة لمن يتولى أمر المسلمين أن نعينه على الحق، ونذكره به برفق.
وبقيت الخامسة، وهي لعامة الناس: للزوج والولد والجار وزميل العمل. أن تحب لهم ما تحب لنفسك، وأن تدلهم على ما ينفعهم.
ومن بدأ بالأربعة الأولى سهلت عليه الخامسة. فالولد الذي يرى أباه صادقًا مع الله يسمع منه ما لا يسمعه من ألف واعظ.`,
          title_nl: "Voor wie is advies?",
          title_en: "Whom is advice for?",
          content_nl: `Tamiem ad‑Daarie vertelde dat de Profeet ﷺ zei: “De godsdienst is oprecht zijn.” Zijn metgezellen vroegen: “Tegenover wie?” Hij zei: “Tegenover Allaah, Zijn boek, Zijn boodschapper, de leiders van de moslims, en alle moslims.” (Moeslim) Het Arabische woord is hier nasieha, hetzelfde woord als advies.

Vier van die vijf vragen niet in de eerste plaats om woorden. Oprecht zijn tegenover Allaah is Hem alleen aanbidden, met een eerlijk hart. Tegenover Zijn boek is het lezen om ernaar te leven. Tegenover Zijn boodschapper is het hem geloven en volgen. En wie leiding geeft aan moslims, help je bij wat juist is, en je herinnert hem er vriendelijk aan.

Dan blijft de vijfde over: alle anderen. Je man of vrouw, je kind, de buren, een collega. Gun hun wat je jezelf gunt, en wijs hun de weg naar wat goed voor hen is.

Wie met de eerste vier begint, heeft het met de vijfde makkelijker. Een kind dat ziet dat zijn vader eerlijk is tegenover Allaah, neemt van hem meer aan dan van duizend sprekers.`,
          content_en: `Tamiem ad‑Daarie told that the Prophet ﷺ said: “The religion is sincerity.” His companions asked: “Towards whom?” He said: “Towards Allaah, His book, His messenger, the leaders of the Muslims, and all Muslims.” (Moeslim) The Arabic word here is nasieha, the same word as advice.

Four of these five don't ask for words in the first place. To be sincere towards Allaah is to worship Him alone, with an honest heart. Towards His book it is to read it so as to live by it. Towards His messenger it is to believe him and follow him. And those who lead the Muslims you help with what is right, and remind them of it gently.

That leaves the fifth: everybody else. Your husband or wife, your child, the neighbours, a colleague. Want for them what you want for yourself, and show them the way to what is good for them.

Whoever begins with the first four finds the fifth easier. A child who sees that his father is honest with Allaah accepts more from him than from a thousand speakers.`,
        },
        {
          title: "لماذا النصيحة",
          content: `كانت النصيحة مما بايع عليه الصحابة. قال جرير بن عبد الله رضي الله عنه: «بَايَعْتُ رَسُولَ اللَّهِ صلى الله عليه وسلم عَلَى إِقَامِ الصَّلاَةِ، وَإِيتَاءِ الزَّكَاةِ، وَالنُّصْحِ لِكُلِّ مُسْلِمٍ» (رواه البخاري).
وهي حق لمن طلبها. فقد عدّ النبي صلى الله عليه وسلم من حق المسلم على المسلم: «وَإِذَا اسْتَنْصَحَكَ فَانْصَحْ لَهُ» (رواه مسلم). فمن سألك رأيك في أمر يهمه فلا تجامله بما يضره.
وهي من تمام المحبة، لقوله صلى الله عليه وسلم: «لا يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ» (رواه البخاري).
وهي عمل الأنبياء. قال نوح عليه السلام لقومه: ﴿أُبَلِّغُكُمۡ رِسَٰلَٰتِ رَبِّي وَأَنصَحُ لَكُمۡ وَأَعۡلَمُ مِنَ ٱللَّهِ مَا لَا تَعۡلَمُونَ ۝٦٢﴾ [سورة الأعراف: ٦٢]. فجمع بين البلاغ وحب الخير لهم.
وقال هود عليه السلام لقومه، وقد رموه بالسفاهة: ﴿أُبَلِّغُكُمۡ رِسَٰلَٰتِ رَبِّي وَأَنَا۠ لَكُمۡ نَاصِحٌ أَمِينٌ ۝٦٨﴾ [سورة الأعراف: ٦٨]. فلم يرد الشتم بالشتم.
وقال صالح عليه السلام في آخر أمره: ﴿وَنَصَحۡتُ لَكُمۡ وَلَٰكِن لَّا تُحِبُّونَ ٱلنَّـٰصِحِينَ ۝٧٩﴾ [سورة الأعراف: ٧٩]. فقد ينصح المرء أحسن نصيحة ثم لا يُقبل منه، ولا يكون مقصرًا.
وقد تنقذ النصيحة حياة. جاء رجل إلى موسى عليه السلام من أقصى المدينة يسعى، فأخبره بما يُدبَّر له، ثم قال: ﴿فَٱخۡرُجۡ إِنِّي لَكَ مِنَ ٱلنَّـٰصِحِينَ ۝٢٠﴾ [سورة القصص: ٢٠]. فخرج موسى ونجا.
لكن ليس كل من قال «أنا ناصح» ناصحًا، فإن إبليس أقسم لآدم وزوجه: ﴿إِنِّي لَكُمَا لَمِنَ ٱلنَّـٰصِحِينَ ۝٢١﴾ [سورة الأعراف: ٢١]. فانظر إلى ما تدعوك إليه الكلمة، لا إلى اسمها.
ويقدر عليها من قلّت حيلته. فقد رفع الله الحرج في الجهاد عن الضعيف والمريض والفقير ﴿إِذَا نَصَحُواْ لِلَّهِ وَرَسُولِهِۦ﴾ [سورة التوبة: ٩١]. فمن عجز عن المال والسعي بقي له قلب صادق.
وتركها يضر الجميع. مثّل النبي صلى الله عليه وسلم لذلك بقوم في سفينة، أراد من في أسفلها أن يخرقوا نصيبهم ليأخذوا الماء، ثم قال: «فَإِنْ يَتْرُكُوهُمْ وَمَا أَرَادُوا هَلَكُوا جَمِيعًا، وَإِنْ أَخَذُوا عَلَى أَيْدِيهِمْ نَجَوْا وَنَجَوْا جَمِيعًا» (رواه البخاري).
ومن أحب أخاه لم يتركه يظلم. قال صلى الله عليه وسلم: «انْصُرْ أَخَاكَ ظَالِمًا أَوْ مَظْلُومًا» (رواه البخاري)، فلما سألوه كيف ينصرونه ظالمًا أخبرهم أن نصره أن يُمنع من الظلم.
ولا نجاة للإنسان وحده. قال الله تعالى: ﴿وَٱلۡعَصۡرِ ۝١ إِنَّ ٱلۡإِنسَٰنَ لَفِي خُسۡرٍ ۝٢ إِلَّا ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ وَتَوَاصَوۡاْ بِٱلۡحَقِّ وَتَوَاصَوۡاْ بِٱلصَّبۡرِ ۝٣﴾ [سورة العصر: ١ - ٣]. فالإيمان والعمل الصالح معهما التواصي، وهو أن أوصيك وتوصيني.
وكلمة واحدة قد تغيّر سنين. قال النبي صلى الله عليه وسلم عن ابن عمر: «نِعْمَ الرَّجُلُ عَبْدُ اللَّهِ، لَوْ كَانَ يُصَلِّي مِنَ اللَّيْلِ» (رواه البخاري). مدحه أولًا، ثم ذكر أمرًا واحدًا، فكان بعدها لا ينام من الليل إلا قليلًا.
والبيت الذي لا يُنصح فيه لا يخلو من الكلام، وإنما يمتلئ بكلام آخر: سخرية، أو شكوى للجيران، أو صمت طويل. فالنصيحة الهادئة تسد هذا الباب قبل أن يُفتح.
فابدأ اليوم بأصغر شيء: قل لواحد من أهلك ما الذي أعجبك فيه هذا الأسبوع. فمن سمع منك الخير عن نفسه سهل عليه أن يسمع منك غيره.`,
          title_nl: "Waarom je het toch zegt",
          title_en: "Why you say it all the same",
          content_nl: `Metgezellen beloofden de Profeet ﷺ dat zij anderen goede raad zouden geven. Djarier ibn 3Abdillaah zei dat hij hem trouw zwoer op het verrichten van het gebed, het geven van de zakaat, en oprecht advies aan elke moslim (al‑Boechaarie). Wie jou om raad vraagt, heeft er recht op (Moeslim). En het hoort bij liefde, want niemand gelooft echt tot hij zijn broeder gunt wat hij zichzelf gunt (al‑Boechaarie).

Profeten gaven raad. Noeh zei: ﴿أُبَلِّغُكُمۡ رِسَٰلَٰتِ رَبِّي وَأَنصَحُ لَكُمۡ﴾ (“Ik breng jullie de boodschappen van mijn Heer en geef jullie oprecht raad”) [al‑A3raaf: 62]. Hoed werd voor dwaas uitgemaakt en schold niet terug, maar noemde zichzelf een betrouwbare raadgever [al‑A3raaf: 68]. En Saalih moest zijn volk zeggen dat zij niet van raadgevers hielden [al‑A3raaf: 79]. Je kunt dus de beste raad geven en toch niet gehoord worden, zonder dat je tekortschiet.

Een goede raad kan een leven redden. Een man kwam van de andere kant van de stad naar Moesaa gerend om hem te waarschuwen, en Moesaa ontkwam [al‑Qasas: 20]. Maar let op wát iemand je aanraadt, want ook Iblies zwoer Aadam en zijn vrouw: ﴿إِنِّي لَكُمَا لَمِنَ ٱلنَّـٰصِحِينَ﴾ (“Ik ben voor jullie een oprechte raadgever”) [al‑A3raaf: 21].

Je hebt er geen kracht of geld voor nodig. Zwakken, zieken en armen die niet mee ten strijde konden, trof geen verwijt zolang zij oprecht waren tegenover Allaah en Zijn boodschapper [at‑Tawbah: 91]. Een eerlijk hart kan iedereen geven.

Zwijgen kan iedereen schaden. De Profeet ﷺ vertelde over mensen op een schip. Wie beneden zat, wilde in zijn eigen deel een gat maken om bij het water te komen. Laten de anderen hen begaan, dan vergaan ze allemaal; houden ze hen tegen, dan is iedereen gered (al‑Boechaarie). Zo help je ook een broeder die onrecht doet: je houdt hem tegen (al‑Boechaarie).

Niemand redt het alleen. In soera al‑3Asr staat dat de mens verlies lijdt, behalve wie gelooft, het goede doet, en elkaar aanspoort tot de waarheid en tot geduld [al‑3Asr: 1‑3]. Elkaar, dus jij mij en ik jou.

Eén zin kan jaren veranderen. Over Ibn 3Oemar zei de Profeet ﷺ: “Wat een goede man is 3Abdoellaah, als hij 's nachts maar zou bidden.” (al‑Boechaarie) Eerst het compliment, dan één ding. Daarna sliep Ibn 3Oemar 's nachts nog maar weinig.

In een huis zonder goede raad is het niet stil. Er komt iets anders voor in de plaats: spot, geklaag bij de buren, of dagenlang zwijgen. Begin daarom vandaag met iets kleins, en zeg tegen één van je huisgenoten wat je deze week mooi aan hem vond. Wie iets goeds over zichzelf van je hoort, kan ook de rest beter horen.`,
          content_en: `Companions promised the Prophet ﷺ that they would advise others sincerely. Djarier ibn 3Abdillaah said that he pledged himself to performing the prayer, giving the zakaah, and sincere advice to every Muslim (al‑Boechaarie). Whoever asks you for advice has a right to it (Moeslim). And it belongs to love, for nobody truly believes until they want for their brother what they want for themselves (al‑Boechaarie).

Prophets gave advice. Noeh said: ﴿أُبَلِّغُكُمۡ رِسَٰلَٰتِ رَبِّي وَأَنصَحُ لَكُمۡ﴾ (“I bring you the messages of my Lord and advise you sincerely”) [al‑A3raaf: 62]. Hoed was called a fool and didn't return the insult, but named himself a trustworthy adviser [al‑A3raaf: 68]. And Saalih had to tell his people that they didn't like advisers [al‑A3raaf: 79]. So you can give the best advice and still not be heard, without having fallen short.

Good advice can save a life. A man came running to Moesaa from the far side of the city to warn him, and Moesaa escaped [al‑Qasas: 20]. But look at what somebody advises, for Iblies too swore to Aadam and his wife: ﴿إِنِّي لَكُمَا لَمِنَ ٱلنَّـٰصِحِينَ﴾ (“I am a sincere adviser to you”) [al‑A3raaf: 21].

You need neither strength nor money for it. The weak, the sick and the poor who couldn't go out to battle were not to blame as long as they were sincere towards Allaah and His messenger [at‑Tawbah: 91]. An honest heart is something that everybody can give.

Silence can harm everyone. The Prophet ﷺ told of people on a ship. Those below wanted to make a hole in their own part to get at the water. If the others let them, all of them perish; if they stop them, all are saved (al‑Boechaarie). That is also how you help a brother who does wrong: you hold him back (al‑Boechaarie).

Nobody makes it alone. Surah al‑3Asr says that people are at a loss, except those who believe, do good, and urge each other to truth and to patience [al‑3Asr: 1‑3]. Each other, so you me and I you.

A single sentence can change years. Of Ibn 3Oemar the Prophet ﷺ said: “What a good man 3Abdoellaah is, if only he would pray at night.” (al‑Boechaarie) First the compliment, then one thing. After that Ibn 3Oemar slept but little at night.

A home without good advice isn't quiet. Something else takes its place: mockery, complaints to the neighbours, or days of silence. So begin with something small today, and tell one of your family what you liked about them this week. Whoever hears something good about themselves from you can hear the rest more easily too.`,
        },
        {
          title: "نصيحة أم تعيير؟",
          content: `الناصح يريد أن يزول العيب، والمعيِّر يريد أن يُعرف. فاسأل نفسك: لو استطعت أن أصلح هذا الأمر ولا يعلم به أحد، هل أرضى؟
فإن كان الجواب «نعم» فتكلم معه وحده. وإن كان «لا» فأجّل الكلام إلى الغد.`,
          title_nl: "Raad geven of te kijk zetten?",
          title_en: "Advising or exposing?",
          content_nl: `Wie raad geeft, wil dat de fout verdwijnt. Wie een ander te kijk zet, wil dat de fout bekend wordt. Vraag jezelf daarom af: zou ik tevreden zijn als het in orde kwam en niemand er ooit van hoorde?

Is het antwoord ja, praat dan met hem, onder vier ogen. Is het nee, wacht dan tot morgen.`,
          content_en: `Whoever advises wants the fault to disappear. Whoever exposes another wants the fault to be known. So ask yourself: would I be content if it were put right and nobody ever heard of it?

If the answer is yes, talk to them, in private. If it is no, wait until tomorrow.`,
        },
      ],
      title_nl: "Deel 1: Wat advies is, en wat het waard is",
      title_en: "Part 1: What advice is, and what it is worth",
    },
    {
      title: "الجزء الثاني: ما قبل النصيحة",
      sections: [
        {
          title: "",
          content: `تأكّد أولًا أن الأمر وقع كما بلغك. قال النبي صلى الله عليه وسلم: «إِيَّاكُمْ وَالظَّنَّ، فَإِنَّ الظَّنَّ أَكْذَبُ الْحَدِيثِ» (رواه البخاري).
تأخر ابنك ساعتين، فلا تبدأ بالموعظة. قل: «خفت عليك. ماذا حدث؟» فقد يكون وقف مع صديق مريض. وإن كان قد أخطأ حقًا فسؤالك لم يضيّع شيئًا، وسيسمع ما بعده.`,
          content_nl: `Ga eerst na of het wel zo gegaan is. De Profeet ﷺ zei: “Pas op voor vermoedens, want een vermoeden is het leugenachtigste wat er is.” (al‑Boechaarie)

Je zoon komt twee uur te laat thuis. Begin dan niet met een preek, maar zeg: “Ik was ongerust. Wat is er gebeurd?” Misschien bleef hij bij een vriend die ziek werd. En was hij wel fout, dan ben je met die vraag niets kwijtgeraakt, en hoort hij de rest beter.`,
          content_en: `First find out whether it really happened that way. The Prophet ﷺ said: “Beware of suspicion, for suspicion is the most lying of talk.” (al‑Boechaarie)

Your son comes home two hours late. Then don't begin with a sermon, but say: “I was worried. What happened?” Perhaps he stayed with a friend who fell ill. And if he was in the wrong after all, you have lost nothing by asking, and he will hear the rest more easily.`,
        },
      ],
      title_nl: "Deel 2: Voordat je iets zegt",
      title_en: "Part 2: Before you say anything",
    },
    {
      title: "الجزء الثالث: كيف تقال النصيحة",
      sections: [
        {
          title: "",
          content: `تكلم معاوية بن الحكم رضي الله عنه في الصلاة وهو لا يعلم أن ذلك لا يجوز. فلما انتهت الصلاة علّمه النبي صلى الله عليه وسلم. قال معاوية: «فَوَاللَّهِ مَا كَهَرَنِي وَلاَ ضَرَبَنِي وَلاَ شَتَمَنِي» (رواه مسلم).
فخذ من هذا ثلاثة أشياء: انتظر حتى يفرغ، وقل أمرًا واحدًا، وقل له ما يفعله لا ما أخطأ فيه فقط.
وبدل «أنت لا تساعد أبدًا» قل: «أحتاج إليك عشر دقائق بعد العشاء».`,
          content_nl: `Moe3aawiyah ibn al‑Hakam praatte tijdens het gebed, want hij wist niet dat dat niet mag. Na het gebed legde de Profeet ﷺ het hem uit. Moe3aawiyah vertelde later dat hij hem niet afsnauwde, niet sloeg en niet uitschold (Moeslim).

Daar zitten drie dingen in. Wacht tot de ander klaar is. Zeg één ding. En zeg wat hij wél kan doen, en niet alleen wat er fout ging.

Dus niet: “Jij helpt ook nooit.” Maar: “Ik heb je na het eten tien minuten nodig.”`,
          content_en: `Moe3aawiyah ibn al‑Hakam spoke during the prayer, for he didn't know that this isn't allowed. After the prayer the Prophet ﷺ explained it to him. Moe3aawiyah told later that he didn't snap at him, didn't hit him and didn't scold him (Moeslim).

There are three things in this. Wait until the other has finished. Say one thing. And say what they can do, and not only what went wrong.

So not: “You never help.” But: “I need you for ten minutes after dinner.”`,
        },
      ],
      title_nl: "Deel 3: Hoe je het zegt",
      title_en: "Part 3: How you say it",
    },
    {
      title: "الجزء الرابع: كيف تُقبل النصيحة",
      sections: [
        {
          title: "",
          content: `كان أبو الدرداء رضي الله عنه يصوم النهار ويقوم الليل حتى أهمل أهله. فزاره صديقه سلمان رضي الله عنه وقال له: «وَلأَهْلِكَ عَلَيْكَ حَقًّا، فَأَعْطِ كُلَّ ذِي حَقٍّ حَقَّهُ». فأخبر أبو الدرداء النبيَّ صلى الله عليه وسلم، فقال: «صَدَقَ سَلْمَانُ» (رواه البخاري).
فإذا نصحك أحد فلا تبحث عن عيبه. قل: «شكرًا، سأفكر في هذا»، ثم اسأل من تثق به هل يراه صحيحًا. وإن كانت الكلمة قاسية فخذ ما فيها من حق، واترك قسوتها.`,
          content_nl: `Aboe ad‑Dardaa’ vastte overdag en bad 's nachts, tot zijn gezin erbij inschoot. Zijn vriend Salmaan kwam logeren en zei dat ook zijn gezin recht op hem had, en dat hij ieder moest geven waar die recht op heeft. Aboe ad‑Dardaa’ vertelde het aan de Profeet ﷺ, en die zei: “Salmaan heeft gelijk.” (al‑Boechaarie)

Geeft iemand je raad, ga dan niet op zoek naar zíjn fouten. Zeg: “Dank je, ik denk erover na.” Vraag daarna iemand die je vertrouwt of het klopt. En was het hard gezegd? Neem mee wat waar is, en laat de hardheid liggen.`,
          content_en: `Aboe ad‑Dardaa’ fasted by day and prayed by night, until his family went short. His friend Salmaan came to stay and said that his family had a right to him too, and that he should give everybody what they have a right to. Aboe ad‑Dardaa’ told the Prophet ﷺ, who said: “Salmaan is right.” (al‑Boechaarie)

When somebody advises you, don't go looking for their faults. Say: “Thank you, I'll think about it.” Then ask somebody you trust whether it is true. And was it said harshly? Take along what is true, and leave the harshness.`,
        },
      ],
      title_nl: "Deel 4: Hoe je het aanneemt",
      title_en: "Part 4: How you take it",
    },
    {
      title: "الجزء الخامس: مسائل من البيوت وحلولها",
      sections: [
        {
          title: "",
          content: `س: زوجي يصحح لي أمام الأولاد، فماذا أفعل؟
الحل: لا تردي عليه أمامهم. وفي المساء قولي: «رأيك يهمني، وأريد أن أسمعه ونحن وحدنا». واتفقا على كلمة قصيرة معناها «نتكلم لاحقًا».
س: أمي تنتقد تربيتي في كل زيارة، فكيف أجيبها؟
الحل: اشكرها، واسألها عن أمر واحد نجحت فيه هي. ثم قل بهدوء ما اتفقتما عليه أنت وزوجتك. فالبر لا يعني أن تغيّر كل شيء، والحدّ لا يعني أن ترفع صوتك.
س: أخي يطلب رأيي ثم يفعل ما يريد، فهل أسكت؟
الحل: هو سألك عن رأيك، ولم يعطك القرار. فقل ما عندك مرة واحدة، وادع له، وابق قريبًا منه إن أخطأ.`,
          content_nl: `Vraag: Mijn man verbetert me waar de kinderen bij zijn. Wat doe ik?
Oplossing: Ga er niet op in waar zij bij zijn. Zeg 's avonds: “Ik wil graag weten wat je denkt, maar dan als we met z'n tweeën zijn.” Spreek samen een kort woord af dat betekent: daar hebben we het later over.

Vraag: Mijn moeder heeft bij elk bezoek iets aan te merken op de opvoeding. Wat zeg ik?
Oplossing: Bedank haar, en vraag naar één ding dat haar vroeger goed afging. Zeg daarna rustig wat jij en je vrouw hebben afgesproken. Goed zijn voor je ouders betekent niet dat je alles omgooit, en een grens trekken kan zonder je stem te verheffen.

Vraag: Mijn broer vraagt wat ik vind, en doet dan toch wat hij wil. Moet ik maar zwijgen?
Oplossing: Hij vroeg om je mening. De keuze bleef van hem. Zeg één keer wat je denkt, bid voor hem, en blijf in de buurt als het misgaat.`,
          content_en: `Question: My husband corrects me in front of the children. What do I do?
Solution: Don't take it up in front of them. In the evening say: “I'd like to know what you think, but when it's just the two of us.” Agree on a short word that means: let's talk about it later.

Question: My mother finds fault with our parenting at every visit. What do I say?
Solution: Thank her, and ask about one thing that she was good at in her day. Then say calmly what you and your wife have agreed. Being good to your parents doesn't mean changing everything, and a line can be drawn without raising your voice.

Question: My brother asks what I think, and then does as he likes. Should I just keep silent?
Solution: He asked for your opinion. The choice remained his. Say once what you think, pray for him, and stay close if it goes wrong.`,
        },
      ],
      title_nl: "Deel 5: Vragen uit gezinnen, met een oplossing",
      title_en: "Part 5: Questions from families, with a solution",
    },
    {
      title: "الجزء السادس: نصيحة الأولاد",
      sections: [
        {
          title: "",
          content: `كان عمر بن أبي سلمة رضي الله عنه غلامًا يأكل مع النبي صلى الله عليه وسلم، ويده تدور في الصحن، فقال له: «يَا غُلاَمُ سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ» (رواه البخاري). وبقي عمر يأكل كذلك بعدها.
لم يقل له: «ما هذه الفوضى؟»، بل قال ما يفعله الآن، في جملة واحدة، وهو جالس معه.
فجرّب اليوم: قبل أن تقول «لا تركض» قل «امشِ بجانبي».`,
          content_nl: `3Oemar ibn Abie Salamah was een jongen die met de Profeet ﷺ mee‑at, en zijn hand ging de hele schaal rond. De Profeet ﷺ zei: “Jongen, noem de naam van Allaah, eet met je rechterhand, en eet van wat voor je ligt.” (al‑Boechaarie) En zo is 3Oemar altijd blijven eten.

Hij zei niet: “Wat maak je er een rommel van!” Hij zei wat de jongen nú kon doen, in één zin, terwijl hij naast hem zat.

Probeer het vandaag. Voordat je “niet rennen” zegt, zeg je: “Loop maar naast mij.”`,
          content_en: `3Oemar ibn Abie Salamah was a boy who ate with the Prophet ﷺ, and his hand went all round the dish. The Prophet ﷺ said: “Boy, mention Allaah's name, eat with your right hand, and eat of what is in front of you.” (al‑Boechaarie) And that is how 3Oemar ate ever after.

He didn't say: “What a mess you're making!” He said what the boy could do now, in one sentence, while sitting next to him.

Try it today. Before you say “don't run”, say: “Come and walk beside me.”`,
        },
      ],
      title_nl: "Deel 6: Raad geven aan kinderen",
      title_en: "Part 6: Advising children",
    },
    {
      title: "الجزء السابع: إذا لم تُسمع النصيحة",
      sections: [
        {
          title: "",
          content: `قال الله لنبيه: ﴿فَذَكِّرۡ إِنَّمَآ أَنتَ مُذَكِّرࣱ ۝٢١ لَّسۡتَ عَلَيۡهِم بِمُصَيۡطِرٍ﴾ [سورة الغاشية: ٢١ - ٢٢].
فعليك أن تذكّر، وليس عليك أن تغيّر القلوب. قلها مرة، ثم اتركها تعمل. ومن كررها كل يوم علّم أهله ألا يسمعوه.
وادع له في غيابه، وابق على المودة؛ فالباب الذي بقي مفتوحًا قد يرجع منه بعد سنة.
لكن إذا كان في الأمر ضرب أو تهديد أو خطر على طفل فليس هذا وقت النصيحة. اطلب المساعدة فورًا، ولا تبق وحدك.`,
          content_nl: `Allaah zei tegen Zijn Profeet: ﴿فَذَكِّرۡ إِنَّمَآ أَنتَ مُذَكِّرࣱ ۝٢١ لَّسۡتَ عَلَيۡهِم بِمُصَيۡطِرٍ﴾ (“Herinner hen dus; jij bent er alleen om te herinneren. Je bent niet hun heerser.”) [al‑Ghaashiyah: 21‑22].

Jij hoeft alleen te herinneren. De harten zijn van Allaah. Zeg het één keer, en laat het dan zijn werk doen. Wie het elke dag herhaalt, leert zijn gezin om niet meer te luisteren.

Bid voor hem als hij er niet is, en blijf hartelijk. Door een deur die open bleef, komt iemand soms na een jaar terug.

Wordt er geslagen of gedreigd, of loopt een kind gevaar? Dan is het geen tijd voor goede raad. Vraag meteen om hulp, en blijf er niet alleen mee zitten.`,
          content_en: `Allaah said to His Prophet: ﴿فَذَكِّرۡ إِنَّمَآ أَنتَ مُذَكِّرࣱ ۝٢١ لَّسۡتَ عَلَيۡهِم بِمُصَيۡطِرٍ﴾ (“So remind them; you are only there to remind. You are not their master.”) [al‑Ghaashiyah: 21‑22].

You only have to remind. The hearts are Allaah's. Say it once, and then let it do its work. Whoever repeats it every day teaches their family to stop listening.

Pray for them when they aren't there, and stay warm. Through a door that was left open, somebody may come back after a year.

Is there hitting or threatening, or is a child in danger? Then it is no time for advice. Ask for help at once, and don't stay alone with it.`,
        },
      ],
      title_nl: "Deel 7: Als er niet geluisterd wordt",
      title_en: "Part 7: When nobody listens",
    },
    {
      title: "الخاتمة",
      sections: [
        {
          title: "",
          content: `قال الله تعالى: ﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾ [سورة البقرة: ٤٤].
فاختم هذا الكتاب بنفسك: تذكّر نصيحة قلتها لغيرك هذا الأسبوع، واعمل بها أنت سبعة أيام. لا تخبر أحدًا. وإذا تعثرت عرفت كم كانت ثقيلة على من نصحته، فصرت أرفق به.`,
          content_nl: `Allaah zegt: ﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾ (“Dragen jullie anderen het goede op, en vergeten jullie jezelf?”) [al‑Baqarah: 44].

Sluit dit boek dus af bij jezelf. Denk aan een raad die je deze week aan een ander gaf, en volg hem zelf zeven dagen lang. Vertel het aan niemand. Lukt het niet steeds, dan weet je hoe zwaar het voor de ander was, en word je vanzelf milder.`,
          content_en: `Allaah says: ﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾ (“Do you tell others to do good, and forget yourselves?”) [al‑Baqarah: 44].

So finish this book with yourself. Think of a piece of advice that you gave somebody this week, and follow it yourself for seven days. Tell nobody. If you don't always manage, you know how heavy it was for the other, and you grow gentler by yourself.`,
        },
      ],
      title_nl: "Slot",
      title_en: "Conclusion",
    },
    {
      title: "ملحق (أ): كلمات تفتح الباب",
      sections: [
        {
          title: "",
          content: `١. بدل «كم مرة قلت لك؟» قل «ما الذي يصعب عليك في هذا؟»
٢. بدل «أنت كسول» قل «بقي الصحن على الطاولة».
٣. بدل «انظر إلى أخيك» قل «أمس فعلتها وحدك، فكيف نجحت؟»
٤. بدل «افعل ما تشاء» وأنت غاضب قل «أحتاج إلى نصف ساعة، ثم نكمل».
علّق الورقة في المطبخ، وليختر كل واحد جملة واحدة لهذا الأسبوع.`,
          content_nl: `1. Niet “Hoe vaak heb ik dat nou gezegd?”, maar “Wat vind je er moeilijk aan?”
2. Niet “Je bent lui”, maar “Je bord staat nog op tafel.”
3. Niet “Kijk eens naar je broer”, maar “Gisteren deed je het zelf. Hoe lukte dat?”
4. Niet “Doe maar wat je wilt” als je boos bent, maar “Ik heb een halfuur nodig, dan praten we verder.”

Hang dit lijstje in de keuken, en laat iedereen voor deze week één zin kiezen.`,
          content_en: `1. Not “How often have I told you?”, but “What do you find hard about it?”
2. Not “You're lazy”, but “Your plate is still on the table.”
3. Not “Look at your brother”, but “Yesterday you did it by yourself. How did you manage?”
4. Not “Do as you please” when you are angry, but “I need half an hour, then we'll go on.”

Put this list up in the kitchen, and let everybody choose one sentence for this week.`,
        },
      ],
      title_nl: "Bijlage (a): Woorden die een deur openen",
      title_en: "Appendix (a): Words that open a door",
    },
    {
      title: "ملحق (ب): رسالة لمن يصعب عليه الكلام",
      sections: [
        {
          title: "",
          content: `بعض الكلام يُكتب أسهل مما يُقال. وهذه رسالة لك أن تغيّر فيها ما شئت:
«السلام عليك. أحب فيك أنك لا تنسى أحدًا. في الأسبوعين الماضيين رأيتك متعبًا، وارتفع صوتك على الأولاد مرتين. أعرف أنك لا تريد ذلك. هل آخذهم أنا مساء الثلاثاء وترتاح؟ وإن كنت مخطئًا فقل لي.»
فيها أربعة أشياء: خير رأيته، وأمر واحد وقع، وعرض بالمساعدة، وباب مفتوح للجواب.`,
          content_nl: `Sommige dingen schrijf je makkelijker dan je ze zegt. Hier is een brief die je naar je eigen hand kunt zetten:
“As‑salaamoe 3alayk. Wat ik mooi aan je vind, is dat je niemand vergeet. De laatste twee weken zag ik dat je moe was, en twee keer schreeuwde je tegen de kinderen. Ik weet dat je dat niet wilt. Zal ik ze dinsdagavond meenemen, zodat jij kunt uitrusten? En als ik het verkeerd zie, zeg het me dan.”

Er staan vier dingen in: iets goeds wat je zag, één ding dat gebeurde, een aanbod om te helpen, en ruimte voor een antwoord.`,
          content_en: `Some things are easier to write than to say. Here is a letter that you can make your own:
“As‑salaamoe 3alayk. What I like about you is that you never forget anybody. These last two weeks I saw that you were tired, and twice you shouted at the children. I know you don't want that. Shall I take them out on Tuesday evening, so that you can rest? And if I see it wrongly, do tell me.”

There are four things in it: something good that you saw, one thing that happened, an offer to help, and room for an answer.`,
        },
      ],
      title_nl: "Bijlage (b): Een brief voor wie moeilijk praat",
      title_en: "Appendix (b): A letter for whoever finds talking hard",
    },
    {
      title: "فهرس الآيات",
      sections: [
        {
          title: "",
          content: `البقرة ٤٤: الخاتمة
آل عمران ١٠٢، والنساء ١، والأحزاب ٧٠–٧١: خطبة الكتاب
الأعراف ٢١ و٦٢ و٦٨ و٧٩: الجزء الأول
التوبة ٩١: الجزء الأول
القصص ٢٠: الجزء الأول
الغاشية ٢١–٢٢: الجزء السابع
العصر ١–٣: الجزء الأول`,
          content_nl: `al‑Baqarah 44: slot
Aal 3Imraan 102, an‑Nisaa’ 1 en al‑Ahzaab 70‑71: opening
al‑A3raaf 21, 62, 68 en 79: deel 1
at‑Tawbah 91: deel 1
al‑Qasas 20: deel 1
al‑Ghaashiyah 21‑22: deel 7
al‑3Asr 1‑3: deel 1`,
          content_en: `al‑Baqarah 44: conclusion
Aal 3Imraan 102, an‑Nisaa’ 1 and al‑Ahzaab 70‑71: opening
al‑A3raaf 21, 62, 68 and 79: part 1
at‑Tawbah 91: part 1
al‑Qasas 20: part 1
al‑Ghaashiyah 21‑22: part 7
al‑3Asr 1‑3: part 1`,
        },
      ],
      title_nl: "Register van verzen",
      title_en: "Index of verses",
    },
    {
      title: "فهرس الأحاديث والآثار",
      sections: [
        {
          title: "",
          content: `«الدين النصيحة»، مسلم: الجزء الأول
«بايعت رسول الله»، البخاري: الجزء الأول
«وإذا استنصحك فانصح له»، مسلم: الجزء الأول
«لا يؤمن أحدكم حتى يحب لأخيه»، البخاري: الجزء الأول
حديث السفينة، البخاري: الجزء الأول
«انصر أخاك ظالما أو مظلوما»، البخاري: الجزء الأول
«نعم الرجل عبد الله»، البخاري: الجزء الأول
«إياكم والظن»، البخاري: الجزء الثاني
«ما كهرني ولا ضربني ولا شتمني»، مسلم: الجزء الثالث
«صدق سلمان»، البخاري: الجزء الرابع
«يا غلام سم الله»، البخاري: الجزء السادس`,
          content_nl: `De godsdienst is oprecht zijn, Moeslim: deel 1
De eed van Djarier, al‑Boechaarie: deel 1
Wie je om raad vraagt, Moeslim: deel 1
Je broeder gunnen wat je jezelf gunt, al‑Boechaarie: deel 1
De mensen op het schip, al‑Boechaarie: deel 1
Help je broeder, ook als hij onrecht doet, al‑Boechaarie: deel 1
Wat een goede man is 3Abdoellaah, al‑Boechaarie: deel 1
Pas op voor vermoedens, al‑Boechaarie: deel 2
Niet gesnauwd, niet geslagen, niet gescholden, Moeslim: deel 3
Salmaan heeft gelijk, al‑Boechaarie: deel 4
Jongen, noem de naam van Allaah, al‑Boechaarie: deel 6`,
          content_en: `The religion is sincerity, Moeslim: part 1
Djarier's pledge, al‑Boechaarie: part 1
Whoever asks you for advice, Moeslim: part 1
Wanting for your brother what you want for yourself, al‑Boechaarie: part 1
The people on the ship, al‑Boechaarie: part 1
Help your brother, even when he does wrong, al‑Boechaarie: part 1
What a good man 3Abdoellaah is, al‑Boechaarie: part 1
Beware of suspicion, al‑Boechaarie: part 2
No snapping, no hitting, no scolding, Moeslim: part 3
Salmaan is right, al‑Boechaarie: part 4
Boy, mention Allaah's name, al‑Boechaarie: part 6`,
        },
      ],
      title_nl: "Register van hadith en overleveringen",
      title_en: "Index of hadith and reports",
    },
    {
      title: "فهرس الأعلام",
      sections: [
        {
          title: "",
          content: `تميم الداري: روى حديث «الدين النصيحة»
جرير بن عبد الله: بايع على النصح لكل مسلم
عبد الله بن عمر: سمع كلمة واحدة فغيّرت ليله
معاوية بن الحكم: تكلم في الصلاة فعُلّم برفق
سلمان وأبو الدرداء: صديقان نصح أحدهما الآخر
عمر بن أبي سلمة: غلام تعلّم آداب الطعام
الخطابي وابن رجب: شرحا معنى الكلمة`,
          content_nl: `Tamiem ad‑Daarie: gaf de hadith over oprecht zijn door
Djarier ibn 3Abdillaah: beloofde advies aan elke moslim
3Abdoellaah ibn 3Oemar: hoorde één zin, en zijn nachten veranderden
Moe3aawiyah ibn al‑Hakam: praatte in het gebed en kreeg rustig uitleg
Salmaan en Aboe ad‑Dardaa’: twee vrienden, van wie de een de ander raad gaf
3Oemar ibn Abie Salamah: een jongen die leerde hoe je eet
al‑Khattaabie en Ibn Radjab: legden uit wat het woord betekent`,
          content_en: `Tamiem ad‑Daarie: passed on the hadith about sincerity
Djarier ibn 3Abdillaah: promised advice to every Muslim
3Abdoellaah ibn 3Oemar: heard one sentence, and his nights changed
Moe3aawiyah ibn al‑Hakam: spoke in the prayer and was taught gently
Salmaan and Aboe ad‑Dardaa’: two friends, one of whom advised the other
3Oemar ibn Abie Salamah: a boy who learned how to eat
al‑Khattaabie and Ibn Radjab: explained what the word means`,
        },
      ],
      title_nl: "Register van personen",
      title_en: "Index of persons",
    },
    {
      title: "فهرس المصادر والمراجع",
      sections: [
        {
          title: "",
          content: `القرآن الكريم، وهو أول ما يُرجع إليه.
صحيح البخاري، وأقرب كتبه إلى موضوعنا كتاب الأدب.
صحيح مسلم، وفيه حديث تميم الداري في كتاب الإيمان.
جامع العلوم والحكم لابن رجب، وفيه شرح هذا الحديث.`,
          content_nl: `De Qur'aan, waar we eerst naar kijken.
Sahieh al‑Boechaarie. Het hoofdstuk over goede manieren (al‑Adab) ligt het dichtst bij dit boek.
Sahieh Moeslim, met de hadith van Tamiem ad‑Daarie in het hoofdstuk over het geloof.
Djaami3 al‑3Oeloem wal‑Hikam van Ibn Radjab, waarin die hadith wordt uitgelegd.`,
          content_en: `The Qur'aan, where we look first.
Sahieh al‑Boechaarie. Its chapter on good manners (al‑Adab) is the closest to this book.
Sahieh Moeslim, with the hadith of Tamiem ad‑Daarie in the chapter on faith.
Djaami3 al‑3Oeloem wal‑Hikam by Ibn Radjab, in which that hadith is explained.`,
        },
      ],
      title_nl: "Bronnen",
      title_en: "Sources",
    },
    {
      title: "فهرس الموضوعات",
      sections: [
        {
          title: "",
          content: `غاضب الآن ولا أدري هل أتكلم: الجزء الأول، آخره
سمعت شيئًا ولم أره: الجزء الثاني
لا أعرف كيف أبدأ: الجزء الثالث والملحقان
نصحني أحد فتضايقت: الجزء الرابع
خلاف مع الزوج أو الأم أو الأخ: الجزء الخامس
طفل لا يسمع: الجزء السادس
قلت وكررت ولم يتغير شيء: الجزء السابع`,
          content_nl: `Ik ben boos en weet niet of ik iets moet zeggen: eind van deel 1
Ik heb iets gehoord, maar niet gezien: deel 2
Ik weet niet hoe ik moet beginnen: deel 3 en de bijlagen
Iemand gaf mij raad en dat viel verkeerd: deel 4
Ruzie met mijn man, mijn moeder of mijn broer: deel 5
Mijn kind luistert niet: deel 6
Ik blijf het zeggen en er verandert niets: deel 7`,
          content_en: `I am angry and don't know whether to speak: end of part 1
I heard something, but didn't see it: part 2
I don't know how to begin: part 3 and the appendices
Somebody advised me and it stung: part 4
Trouble with my husband, my mother or my brother: part 5
My child doesn't listen: part 6
I keep saying it and nothing changes: part 7`,
        },
      ],
      title_nl: "Register van onderwerpen",
      title_en: "Index of topics",
    },
  ],
};

/**
 * Importers all get this same object, not a copy. The const above stops rebinding but does not
 * freeze the contents, so a consumer that sorts chapters or edits a section in place changes the
 * book for every other importer in the running program; copy before altering.
 */
export default book;
