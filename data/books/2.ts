/*
 * Holds the full text of one book about human traits in the Qur'aan as a single typed constant,
 * with Arabic as the base text and Dutch and English beside it. The data nests in two levels:
 * chapters in reading order, and inside each chapter its sections. Unsuffixed fields carry the
 * Arabic, while the fields ending in _nl and _en carry the translations. Nearly everything is a
 * plain literal; only the Arabic opening paragraphs of the first three chapters pass through
 * openingText, which runs once while the module loads. The finished object leaves through the
 * default export, so importers receive data and have nothing to call first.
 */
import { openingText } from "./opening";
import type { BookText } from "./types";

/**
 * The annotation has the compiler check the literal against BookText here, so a misspelt field is
 * reported at this spot. Array order carries meaning: front matter is index 0, the introduction 1,
 * part n sits at n + 1 (part sixteen at 17) and the closing at 18, so an inserted chapter shifts
 * all later ones. Backtick strings keep line breaks and leading spaces, which is why continuation
 * lines start at the margin. Verse references are repeated per language, as [الأحزاب: ٢٣] and
 * 33:23 in part two, so change them together. words_nl and words_en are typed-in numbers that
 * don't follow text edits.
 */
const book: BookText = {
  chapters: [
    {
      title: "صِفَاتُ الْإِنْسَانِ كَمَا وَصَفَهُ الْقُرْآنُ الْكَرِيمُ",
      sections: [
        {
          title: "",
          content: openingText(
            "فهذا كتاب صغير عن الإنسان كما وصفه خالقه. نتعب أحيانًا لأننا ننتظر من أولادنا ومن أنفسنا ما لم نُخلق عليه: صبرًا بلا تدريب، وشكرًا بلا تذكير. ومن عرف من أين يأتي الضعف رفق بصاحبه، ومن عرف ما أكرمه الله به لم ييأس منه.",
          ),
          content_nl: `بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
Eigenschappen van de mens in de Qur'aan
Zestien groepen mensen, met de verzen die over hen gaan
صِفَاتُ الْإِنْسَانِ فِي الْقُرْآنِ
Samengesteld door de redactie
Eerste editie, 1447 H / 2026 n.Chr.
Alle rechten voorbehouden aan de auteur. Overnemen kan alleen met schriftelijke toestemming van de auteur.
Alle mensen, mannen, vrouwen, kinderen, jongeren, ouderen, gelovigen, ontkenners, huichelaars, vaders, moeders, echtgenoten, broers en zussen, weldoeners, berouwvollen en hoogmoedigen
Inhoud
Inleiding: de mens volgens Degene Die hem schiep	4
Hoe dit boek is gemaakt	5
Deel één: alle mensen	6
Waar ieder mens toe neigt	6
Wat Allaah aan ieder mens gaf	8
Waar de mens vandaan komt	10
De mens als het tegenzit	11
De mens als het meezit	12
Wat een mens verandert	13
Deel twee: mannen die hun woord houden	15
Deel drie: vrouwen die weten wat zij zeggen	16
Deel vier: kinderen, die alles nog leren	18
Deel vijf: jongeren met moed	19
Deel zes: ouderen en hun smeekbeden	21
Deel zeven: gelovigen, die elkaar om raad vragen	22
Deel acht: ontkenners, die het wel wisten	23
Deel negen: huichelaars en de blik van anderen	25
Deel tien: vaders die eerst vragen	26
Deel elf: moeders en hun bezorgde hart	28
Deel twaalf: echtgenoten als kleding voor elkaar	29
Deel dertien: broers, zussen en jaloezie	31
Deel veertien: weldoeners die hun boosheid inslikken	32
Deel vijftien: wie spijt heeft en terugkomt	33
Deel zestien: de hoogmoedigen en hun ene zin	35
Tot slot: het woord “behalve”	36`,
          content_en: `بِسْمِ اللَّهِ الرَّحْمَنِ الرَّحِيمِ
Human Traits in the Qur'aan
Sixteen groups of people, with the verses that speak of them
صِفَاتُ الْإِنْسَانِ فِي الْقُرْآنِ
Compiled by the editors
First edition, 1447 AH / 2026 CE
All rights reserved to the author. Nothing may be taken over without written permission.
All people, men, women, children, the young, the old, believers, deniers, hypocrites, fathers, mothers, spouses, brothers and sisters, those who do good, those who repent and the arrogant
Contents
Introduction: man according to the One who created him	4
How this book was made	5
Part one: all people	6
What everybody inclines to	6
What Allaah gave to everybody	8
Where man comes from	10
Man when things go badly	10
Man when things go well	11
What changes a person	12
Part two: men who keep their word	14
Part three: women who know what they say	15
Part four: children, who have it all to learn	17
Part five: the young and their courage	19
Part six: the old and their supplications	20
Part seven: believers, who ask each other for advice	21
Part eight: deniers, who did know	22
Part nine: hypocrites and the eyes of others	24
Part ten: fathers who ask first	25
Part eleven: mothers and their worried hearts	27
Part twelve: spouses as each other's garment	28
Part thirteen: brothers, sisters and jealousy	30
Part fourteen: those who do good and swallow their anger	31
Part fifteen: those who are sorry and come back	33
Part sixteen: the arrogant and their one sentence	34
In closing: the word “except”	35`,
        },
        {
          title: "أَصْنَافُ النَّاسِ فِي هَذَا الْكِتَابِ",
          content: `النَّاسُ كُلُّهُمْ، وَالرِّجَالُ، وَالنِّسَاءُ، وَالْأَطْفَالُ، وَالشَّبَابُ، وَالشُّيُوخُ،
وَالْمُؤْمِنُونَ، وَالْجَاحِدُونَ، وَالْمُنَافِقُونَ، وَالْآبَاءُ، وَالْأُمَّهَاتُ، وَالْأَزْوَاجُ،
وَالْإِخْوَةُ، وَالْمُحْسِنُونَ، وَالتَّائِبُونَ، وَالْمُتَكَبِّرُونَ.`,
          title_nl: "Het begin",
          content_nl: "De Erbarmer, de Meest Barmhartige: met die twee Namen begint ook een boek over mensen.",
          title_en: "The beginning",
          content_en: "The All-Merciful, the Giver of Mercy: with those two Names a book about people begins too.",
        },
        {
          title: "فِهْرِسُ الْمَوْضُوعَاتِ",
          content: "فِهْرِسُ الْمَوْضُوعَاتِ",
          title_nl: "Inhoudsopgave",
          content_nl: "Inhoudsopgave",
          title_en: "Table of contents",
          content_en: "Table of contents",
        },
      ],
      title_nl: "Eigenschappen van de mens zoals de Qur'aan hem beschrijft",
      title_en: "Human traits as the Qur'aan describes them",
    },
    {
      title: "الْمُقَدِّمَةُ وَمَنْهَجُ الْكِتَابِ",
      sections: [
        {
          title: "",
          content: openingText(
            "فقد رأيت في أول الكتاب أسماء الأصناف الستة عشر. وهنا نقول لماذا جمعناها، وكيف اخترنا الآيات، حتى تقرأ وأنت تعرف حدود ما بين يديك.",
          ),
          title_nl: "Inleiding en werkwijze",
          content_nl:
            "Alle lof is voor Allaah, Die de mens schiep en hem beter kent dan hijzelf. Dit boek is er voor ouders die willen begrijpen waarom hun kind zo doet, en zijzelf ook. Wie zijn zwakke plek kent, weet waar hij moet oefenen.",
          title_en: "Introduction and method",
          content_en:
            "All praise is for Allaah, who created man and knows him better than he does himself. This book is for parents who want to understand why a child, or they themselves, behave as they do. Whoever knows their weak spot knows where to practise.",
        },
        {
          title: "",
          content:
            "الْحَمْدُ لِلَّهِ الَّذِي خَلَقَ الْإِنْسَانَ وَهُوَ أَعْلَمُ بِهِ مِنْ نَفْسِهِ. أَرَدْنَا بِهَذَا الْكِتَابِ أَنْ يَفْهَمَ الْوَالِدَانِ لِمَاذَا يَفْعَلُ الْوَلَدُ مَا يَفْعَلُ، وَلِمَاذَا نَفْعَلُ نَحْنُ مَا نَفْعَلُ. فَمَنْ عَرَفَ مَوْضِعَ ضَعْفِهِ عَرَفَ أَيْنَ يَتَدَرَّبُ.",
          content_nl:
            "Lof aan Allaah: Hij maakte de mens, en Hij weet wat er in hem omgaat. Met dit boek willen we ouders helpen om eerst te begrijpen en dan pas te verbeteren. Een zwakte die je kent, kun je oefenen.",
          content_en:
            "Praise be to Allaah: He made man, and He knows what goes on inside him. With this book we want to help parents to understand first, and only then to correct. A weakness that you know of can be trained.",
        },
        {
          title: "مَنْهَجُ الْجَمْعِ",
          content: `نَذْكُرُ الصِّفَةَ بِاسْمِهَا، ثُمَّ نَضَعُ بَعْدَهَا الْآيَةَ الَّتِي جَاءَتْ فِيهَا وَمَوْضِعَهَا مِنَ الْمُصْحَفِ. فَإِنِ احْتَاجَ الِاسْمُ إِلَى بَيَانٍ زِدْنَا بَعْدَهُ كَلِمَاتٍ قَلِيلَةً.
لَا نَنْسُبُ إِلَى الْإِنْسَانِ صِفَةً لَمْ نَجِدْ لَهَا آيَةً، وَلَوْ كَانَتْ مَشْهُورَةً بَيْنَ النَّاسِ. وَمَا قِيلَ فِي صِنْفٍ وَاحِدٍ وَضَعْنَاهُ فِي قِسْمِهِ.
نَقْطَعُ الْآيَةَ حَيْثُ يَتِمُّ الْمَعْنَى، وَمَنْ أَرَادَ سِيَاقَهَا رَجَعَ إِلَى الْمُصْحَفِ وَإِلَى التَّفْسِيرِ. وَإِذَا جَاءَتِ الصِّفَةُ فِي آيَتَيْنِ فَقَدْ نَذْكُرُهُمَا مَعًا.
وَلَا نَجْعَلُ الصِّفَةَ حُكْمًا عَلَى أَحَدٍ، فَالْآيَةُ مِرْآةٌ يَنْظُرُ فِيهَا الْقَارِئُ إِلَى نَفْسِهِ.`,
          title_nl: "Hoe de verzen zijn gekozen",
          content_nl: `نَذْكُرُ الصِّفَةَ بِاسْمِهَا، ثُمَّ نَضَعُ بَعْدَهَا الْآيَةَ الَّتِي جَاءَتْ فِيهَا وَمَوْضِعَهَا مِنَ الْمُصْحَفِ. فَإِنِ احْتَاجَ الِاسْمُ إِلَى بَيَانٍ زِدْنَا بَعْدَهُ كَلِمَاتٍ قَلِيلَةً.

We noemen een eigenschap bij haar naam. Daarachter staat het vers waarin zij voorkomt, met de plaats in de Qur'aan, zodat je het zelf kunt opzoeken. Is de naam alleen niet duidelijk, dan volgen er een paar woorden uitleg.

لَا نَنْسُبُ إِلَى الْإِنْسَانِ صِفَةً لَمْ نَجِدْ لَهَا آيَةً، وَلَوْ كَانَتْ مَشْهُورَةً بَيْنَ النَّاسِ. وَمَا قِيلَ فِي صِنْفٍ وَاحِدٍ وَضَعْنَاهُ فِي قِسْمِهِ.

Vonden we geen vers bij een eigenschap, dan staat zij niet in dit boek. Ook niet als iedereen zegt dat mensen nu eenmaal zo zijn. Wat over één groep gaat, staat bij die groep.

نَقْطَعُ الْآيَةَ حَيْثُ يَتِمُّ الْمَعْنَى، وَمَنْ أَرَادَ سِيَاقَهَا رَجَعَ إِلَى الْمُصْحَفِ وَإِلَى التَّفْسِيرِ. وَإِذَا جَاءَتِ الصِّفَةُ فِي آيَتَيْنِ فَقَدْ نَذْكُرُهُمَا مَعًا.

Van een lang vers nemen we het deel dat op zichzelf te begrijpen is. Wat ervoor en erna staat, lees je in de Qur'aan, en de uitleg in een tafsier. Doe dat vooral bij verzen waar je van schrikt. Soms noemen we twee verzen bij dezelfde eigenschap.

وَلَا نَجْعَلُ الصِّفَةَ حُكْمًا عَلَى أَحَدٍ، فَالْآيَةُ مِرْآةٌ يَنْظُرُ فِيهَا الْقَارِئُ إِلَى نَفْسِهِ.

En met geen enkele eigenschap vellen we een oordeel over iemand. Een vers is een spiegel. Daar kijk je zelf in, en je houdt hem niet voor aan je zoon, je schoonzus of de buurman, ook niet in gedachten.`,
          title_en: "How the verses were chosen",
          content_en: `نَذْكُرُ الصِّفَةَ بِاسْمِهَا، ثُمَّ نَضَعُ بَعْدَهَا الْآيَةَ الَّتِي جَاءَتْ فِيهَا وَمَوْضِعَهَا مِنَ الْمُصْحَفِ. فَإِنِ احْتَاجَ الِاسْمُ إِلَى بَيَانٍ زِدْنَا بَعْدَهُ كَلِمَاتٍ قَلِيلَةً.

We call a trait by its name. After it stands the verse in which it occurs, with its place in the Qur'aan, so that you can look it up yourself. If the name alone isn't clear, a few words of explanation follow.

لَا نَنْسُبُ إِلَى الْإِنْسَانِ صِفَةً لَمْ نَجِدْ لَهَا آيَةً، وَلَوْ كَانَتْ مَشْهُورَةً بَيْنَ النَّاسِ. وَمَا قِيلَ فِي صِنْفٍ وَاحِدٍ وَضَعْنَاهُ فِي قِسْمِهِ.

If we found no verse for a trait, it isn't in this book. Not even when everybody says that people are simply like that. What concerns one group stands with that group.

نَقْطَعُ الْآيَةَ حَيْثُ يَتِمُّ الْمَعْنَى، وَمَنْ أَرَادَ سِيَاقَهَا رَجَعَ إِلَى الْمُصْحَفِ وَإِلَى التَّفْسِيرِ. وَإِذَا جَاءَتِ الصِّفَةُ فِي آيَتَيْنِ فَقَدْ نَذْكُرُهُمَا مَعًا.

Of a long verse we take the part that can be understood by itself. What stands before and after it you read in the Qur'aan, and the explanation in a tafsier. Do so above all with verses that alarm you. Sometimes we give two verses for one and the same trait.

وَلَا نَجْعَلُ الصِّفَةَ حُكْمًا عَلَى أَحَدٍ، فَالْآيَةُ مِرْآةٌ يَنْظُرُ فِيهَا الْقَارِئُ إِلَى نَفْسِهِ.

And with none of the traits do we pass judgement on anybody. A verse is a mirror. You look into it yourself, and you don't hold it up to your son, your sister-in-law or the neighbour, not even in your thoughts.`,
        },
      ],
      title_nl: "Inleiding en werkwijze",
      title_en: "Introduction and method",
    },
    {
      title: "الْقِسْمُ الْأَوَّلُ: النَّاسُ كُلُّهُمْ",
      sections: [
        {
          title: "",
          content: openingText(
            "فبعد أن عرفت منهج الكتاب نبدأ بالناس كلهم. اقرأ القائمة الأولى وأنت تسأل: متى رأيت هذا في نفسي؟ واقرأ الثانية وأنت تسأل: متى شكرت الله على هذا؟",
          ),
          title_nl: "Hoe de verzen zijn gekozen",
          content_nl: `Elke regel in de lijsten hieronder is op dezelfde manier gemaakt. Eerst komt de naam van een eigenschap, in één of twee woorden. Soms staat er een korte toelichting bij, omdat een woord in het Nederlands net iets anders klinkt dan in het Arabisch. Dan volgt het vers zelf, en daarna de plaats: de naam van de soera en het nummer. Daarmee vind je in elke moes-haf dezelfde woorden terug, ook als de bladzijden daar anders zijn ingedeeld dan in de jouwe.

Je zult eigenschappen missen die je had verwacht. Wij wilden niets toevoegen aan wat Allaah over de mens zegt, ook geen wijze spreuk en geen uitkomst van onderzoek. Dat soort kennis kan nuttig zijn, maar zij hoort in een ander boek.

Vaak staat er maar een stuk van een vers. Dat is genoeg om de eigenschap te zien, en te weinig om het hele vers te kennen. Raakt een regel je, of maakt hij je juist onrustig, sla dan de Qur'aan open en lees ook de verzen eromheen. Wie moeite heeft met wat hij daar leest, vraagt het aan een geleerde en blijft er niet alleen mee zitten.

En dan het belangrijkste. De verzen gaan over ons. Lees dus niet met een ander in je hoofd. Zeg ook nooit tegen een kind dat het ondankbaar of gierig is en dat dat in de Qur'aan staat. Een kind dat zo'n naam krijgt, gaat zich ernaar gedragen. Zeg liever: “Dit vinden alle mensen moeilijk, ik ook. Zullen we het samen oefenen?” Zo wordt een lijst met zwakke plekken een lijst met dingen waar je deze week aan kunt werken, thuis, met elkaar, en zonder dat iemand zich hoeft te schamen.`,
          title_en: "How to read the lists",
          content_en: `Each line of the lists below is made in the same way. First comes the name of a trait, in a word or two. Sometimes a short note goes with it, because a word sounds a little different in English than in Arabic. Then follows the verse itself, and after it the place: the name of the surah and the number. With those you find the same words again in any moes-haf, also when its pages are divided otherwise than those of yours.

You will miss traits that you had expected. We wanted to add nothing to what Allaah says about man, no wise saying, no custom and no result of research either. Such knowledge can be useful to a parent, and you needn't put it aside, but it belongs in another book.

Often only a part of a verse stands there. That is enough to see the trait, and too little to know the whole verse. If a line touches you, or makes you uneasy, open the Qur'aan and read the verses around it too. Whoever struggles with what they read there asks a scholar and doesn't stay alone with it.

And then what matters most. The verses are about us. So don't read with somebody else in mind. And never tell your child that they are ungrateful or mean and that the Qur'aan says so. Whoever is given such a name begins to live up to it. Rather say: “Everybody finds this hard, and so do I. Shall we practise it together?” So a list of weak spots becomes a list of things to work on this week, at home, with each other, and without anybody having to feel ashamed of what they see.`,
        },
        {
          title: "مَا يَمِيلُ إِلَيْهِ كُلُّ إِنْسَانٍ",
          content: `الضَّعْفُ: ﴿وَخُلِقَ ٱلۡإِنسَٰنُ ضَعِيفࣰا﴾ [النساء: ٢٨]، ﴿ٱللَّهُ ٱلَّذِي خَلَقَكُم مِّن ضَعۡفࣲ﴾ [الروم: ٥٤]
الْعَجَلَةُ: يُرِيدُ الشَّيْءَ الْآنَ: ﴿خُلِقَ ٱلۡإِنسَٰنُ مِنۡ عَجَلࣲ﴾ [الأنبياء: ٣٧]، ﴿وَكَانَ ٱلۡإِنسَٰنُ عَجُولࣰا﴾ [الإسراء: ١١]
الْهَلَعُ: ﴿إِنَّ ٱلۡإِنسَٰنَ خُلِقَ هَلُوعًا﴾ [المعارج: ١٩]
الْجَزَعُ وَالْمَنْعُ: يَضِيقُ إِذَا أُصِيبَ، وَيُمْسِكُ إِذَا أُعْطِيَ: ﴿إِذَا مَسَّهُ ٱلشَّرُّ جَزُوعࣰا ۝٢٠ وَإِذَا مَسَّهُ ٱلۡخَيۡرُ مَنُوعًا﴾ [المعارج: ٢٠ ـ ٢١]
النِّسْيَانُ: ﴿وَلَقَدۡ عَهِدۡنَآ إِلَىٰٓ ءَادَمَ مِن قَبۡلُ فَنَسِيَ﴾ [طه: ١١٥]
كَثْرَةُ الْجِدَالِ: ﴿وَكَانَ ٱلۡإِنسَٰنُ أَكۡثَرَ شَيۡءࣲ جَدَلࣰا﴾ [الكهف: ٥٤]
الْخُصُومَةُ: ﴿فَإِذَا هُوَ خَصِيمࣱ مُّبِينࣱ﴾ [النحل: ٤ ـ يس: ٧٧]
الظُّلْمُ وَالْجَهْلُ: ﴿إِنَّهُۥ كَانَ ظَلُومࣰا جَهُولࣰا﴾ [الأحزاب: ٧٢]
الطُّغْيَانُ: إِذَا ظَنَّ أَنَّهُ لَا يَحْتَاجُ إِلَى أَحَدٍ: ﴿كَلَّآ إِنَّ ٱلۡإِنسَٰنَ لَيَطۡغَىٰٓ ۝٦ أَن رَّءَاهُ ٱسۡتَغۡنَىٰٓ﴾ [العلق: ٦ ـ ٧]
حُبُّ الْمَالِ: ﴿وَتُحِبُّونَ ٱلۡمَالَ حُبࣰّا جَمࣰّا﴾ [الفجر: ٢٠]، ﴿وَإِنَّهُۥ لِحُبِّ ٱلۡخَيۡرِ لَشَدِيدٌ﴾ [العاديات: ٨]
الْكُنُودُ: يَعُدُّ الْمَصَائِبَ وَيَنْسَى النِّعَمَ: ﴿إِنَّ ٱلۡإِنسَٰنَ لِرَبِّهِۦ لَكَنُودࣱ﴾ [العاديات: ٦]
كُفْرَانُ النِّعْمَةِ: ﴿إِنَّ ٱلۡإِنسَٰنَ لَظَلُومࣱ كَفَّارࣱ﴾ [إبراهيم: ٣٤]
الْيَأْسُ بَعْدَ النِّعْمَةِ: ﴿وَلَئِنۡ أَذَقۡنَا ٱلۡإِنسَٰنَ مِنَّا رَحۡمَةࣰ ثُمَّ نَزَعۡنَٰهَا مِنۡهُ إِنَّهُۥ لَيَـُٔوسࣱ كَفُورࣱ﴾ [هود: ٩]
الْقُنُوطُ: ﴿وَإِن مَّسَّهُ ٱلشَّرُّ فَيَـُٔوسࣱ قَنُوطࣱ﴾ [فصلت: ٤٩]
الْفَرَحُ وَالْفَخْرُ: ﴿إِنَّهُۥ لَفَرِحࣱ فَخُورٌ﴾ [هود: ١٠]
التَّقْتِيرُ: ﴿وَكَانَ ٱلۡإِنسَٰنُ قَتُورࣰا﴾ [الإسراء: ١٠٠]
الشُّحُّ: ﴿وَأُحۡضِرَتِ ٱلۡأَنفُسُ ٱلشُّحَّ﴾ [النساء: ١٢٨]، ﴿وَمَن يُوقَ شُحَّ نَفۡسِهِۦ فَأُوْلَـٰٓئِكَ هُمُ ٱلۡمُفۡلِحُونَ﴾ [الحشر: ٩]
الْإِعْرَاضُ عِنْدَ الرَّخَاءِ: ﴿وَإِذَآ أَنۡعَمۡنَا عَلَى ٱلۡإِنسَٰنِ أَعۡرَضَ وَنَـَٔا بِجَانِبِهِۦ﴾ [الإسراء: ٨٣]
الدُّعَاءُ عِنْدَ الضُّرِّ: ﴿وَإِذَا مَسَّ ٱلۡإِنسَٰنَ ٱلضُّرُّ دَعَانَا لِجَنۢبِهِۦٓ أَوۡ قَاعِدًا أَوۡ قَآئِمࣰا﴾ [يونس: ١٢]، ﴿وَإِذَا مَسَّ ٱلۡإِنسَٰنَ ضُرࣱّ دَعَا رَبَّهُۥ مُنِيبًا إِلَيۡهِ﴾ [الزمر: ٨]
النِّسْيَانُ بَعْدَ الْفَرَجِ: ﴿فَلَمَّا كَشَفۡنَا عَنۡهُ ضُرَّهُۥ مَرَّ كَأَن لَّمۡ يَدۡعُنَآ إِلَىٰ ضُرࣲّ مَّسَّهُۥ﴾ [يونس: ١٢]
طَلَبُ الْمَزِيدِ: ﴿لَّا يَسۡـَٔمُ ٱلۡإِنسَٰنُ مِن دُعَآءِ ٱلۡخَيۡرِ﴾ [فصلت: ٤٩]
حُبُّ الْعَاجِلِ: ﴿كَلَّا بَلۡ تُحِبُّونَ ٱلۡعَاجِلَةَ ۝٢٠ وَتَذَرُونَ ٱلۡأٓخِرَةَ﴾ [القيامة: ٢٠ ـ ٢١]
الِاغْتِرَارُ: ﴿يَـٰٓأَيُّهَا ٱلۡإِنسَٰنُ مَا غَرَّكَ بِرَبِّكَ ٱلۡكَرِيمِ﴾ [الانفطار: ٦]
التَّمَنِّي: ﴿أَمۡ لِلۡإِنسَٰنِ مَا تَمَنَّىٰ﴾ [النجم: ٢٤]
الشَّكُّ فِي الْبَعْثِ: ﴿وَيَقُولُ ٱلۡإِنسَٰنُ أَءِذَا مَا مِتُّ لَسَوۡفَ أُخۡرَجُ حَيًّا﴾ [مريم: ٦٦]
حُبُّ الشَّهَوَاتِ: ﴿زُيِّنَ لِلنَّاسِ حُبُّ ٱلشَّهَوَٰتِ مِنَ ٱلنِّسَآءِ وَٱلۡبَنِينَ ... ذَٰلِكَ مَتَٰعُ ٱلۡحَيَوٰةِ ٱلدُّنۡيَا﴾ [آل عمران: ١٤]
التَّكَاثُرُ: ﴿أَلۡهَىٰكُمُ ٱلتَّكَاثُرُ ۝١ حَتَّىٰ زُرۡتُمُ ٱلۡمَقَابِرَ﴾ [التكاثر: ١ ـ ٢]
الْخُسْرُ: إِلَّا مَنْ عَمِلَ لِيَوْمِهِ الْآخِرِ: ﴿إِنَّ ٱلۡإِنسَٰنَ لَفِي خُسۡرٍ﴾ [العصر: ٢]، ﴿إِلَّا ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ﴾ [العصر: ٣]
أَمْرُ النَّفْسِ بِالسُّوءِ: ﴿إِنَّ ٱلنَّفۡسَ لَأَمَّارَةُۢ بِٱلسُّوٓءِ إِلَّا مَا رَحِمَ رَبِّيٓ﴾ [يوسف: ٥٣]`,
          title_nl: "Twee Namen vooraf",
          content_nl:
            "Met de Erbarmer, de Meest Barmhartige begint deze lijst, want Hij kent onze zwakte en blijft ons geven.",
          title_en: "Two Names beforehand",
          content_en:
            "With the All-Merciful, the Giver of Mercy this list begins, for He knows our weakness and goes on giving.",
        },
        {
          title: "مَا أَكْرَمَ اللَّهُ بِهِ كُلَّ إِنْسَانٍ",
          content: `حُسْنُ الْخَلْقِ: ﴿لَقَدۡ خَلَقۡنَا ٱلۡإِنسَٰنَ فِيٓ أَحۡسَنِ تَقۡوِيمࣲ﴾ [التين: ٤]
الْكَرَامَةُ: لِكُلِّ وَلَدٍ قَبْلَ أَنْ يُنْجِزَ شَيْئًا: ﴿وَلَقَدۡ كَرَّمۡنَا بَنِيٓ ءَادَمَ﴾ [الإسراء: ٧٠]
الْفِطْرَةُ: ﴿فِطۡرَتَ ٱللَّهِ ٱلَّتِي فَطَرَ ٱلنَّاسَ عَلَيۡهَا﴾ [الروم: ٣٠]
حُسْنُ الصُّورَةِ: ﴿وَصَوَّرَكُمۡ فَأَحۡسَنَ صُوَرَكُمۡ﴾ [غافر: ٦٤ ـ التغابن: ٣]
السَّمْعُ وَالْبَصَرُ وَالْقَلْبُ: ﴿وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ لَعَلَّكُمۡ تَشۡكُرُونَ﴾ [النحل: ٧٨]
الْبَيَانُ: يَقُولُ مَا فِي نَفْسِهِ: ﴿خَلَقَ ٱلۡإِنسَٰنَ ۝٣ عَلَّمَهُ ٱلۡبَيَانَ﴾ [الرحمن: ٣ ـ ٤]
الْكِتَابَةُ وَالتَّعَلُّمُ: ﴿ٱلَّذِي عَلَّمَ بِٱلۡقَلَمِ ۝٤ عَلَّمَ ٱلۡإِنسَٰنَ مَا لَمۡ يَعۡلَمۡ﴾ [العلق: ٤ ـ ٥]
الِاسْتِخْلَافُ: يَخْلُفُ جِيلٌ جِيلًا: ﴿إِنِّي جَاعِلࣱ فِي ٱلۡأَرۡضِ خَلِيفَةࣰ﴾ [البقرة: ٣٠]
الِاخْتِيَارُ: ﴿إِنَّا هَدَيۡنَٰهُ ٱلسَّبِيلَ إِمَّا شَاكِرࣰا وَإِمَّا كَفُورًا﴾ [الإنسان: ٣]
مَعْرِفَةُ الْخَيْرِ وَالشَّرِّ: ﴿فَأَلۡهَمَهَا فُجُورَهَا وَتَقۡوَىٰهَا﴾ [الشمس: ٨]
مَعْرِفَةُ النَّفْسِ: ﴿بَلِ ٱلۡإِنسَٰنُ عَلَىٰ نَفۡسِهِۦ بَصِيرَةࣱ﴾ [القيامة: ١٤]؛ وَ﴿بَصِيرَةࣱ﴾ أَيْ شَاهِدٌ يَعْرِفُ مَا فَعَلَ.
حَمْلُ الْأَمَانَةِ: ﴿وَحَمَلَهَا ٱلۡإِنسَٰنُ﴾ [الأحزاب: ٧٢]
السَّيْرُ إِلَى اللَّهِ: ﴿يَـٰٓأَيُّهَا ٱلۡإِنسَٰنُ إِنَّكَ كَادِحٌ إِلَىٰ رَبِّكَ كَدۡحࣰا فَمُلَٰقِيهِ﴾ [الانشقاق: ٦]؛ وَ﴿كَادِحٌ﴾ أَيْ عَامِلٌ بِجُهْدٍ.
الْقُدْرَةُ عَلَى التَّعَبِ: ﴿لَقَدۡ خَلَقۡنَا ٱلۡإِنسَٰنَ فِي كَبَدٍ﴾ [البلد: ٤]؛ وَ﴿كَبَدٍ﴾ أَيْ مَشَقَّةٌ.
التَّعَارُفُ: نَخْتَلِفُ لِنَعْرِفَ بَعْضَنَا: ﴿وَجَعَلۡنَٰكُمۡ شُعُوبࣰا وَقَبَآئِلَ لِتَعَارَفُوٓاْ﴾ [الحجرات: ١٣]
قُرْبُ اللَّهِ مِنْهُ: ﴿وَنَحۡنُ أَقۡرَبُ إِلَيۡهِ مِنۡ حَبۡلِ ٱلۡوَرِيدِ﴾ [ق: ١٦]
الْمَوَدَّةُ وَالرَّحْمَةُ: ﴿وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ [الروم: ٢١]
ثَمَرَةُ السَّعْيِ: ﴿وَأَن لَّيۡسَ لِلۡإِنسَٰنِ إِلَّا مَا سَعَىٰ﴾ [النجم: ٣٩]`,
          title_nl: "Wat Allaah aan ieder mens gaf",
          content_nl: `Een mooie vorm: ﴿لَقَدۡ خَلَقۡنَا ٱلۡإِنسَٰنَ فِيٓ أَحۡسَنِ تَقۡوِيمࣲ﴾ (Wij schiepen de mens in de mooiste gestalte.) [التين: ٤]

Waardigheid, voor elk kind, ook voordat het iets heeft gepresteerd: ﴿وَلَقَدۡ كَرَّمۡنَا بَنِيٓ ءَادَمَ﴾ (Wij hebben de kinderen van Aadam eer gegeven.) [الإسراء: ٧٠]

De fitrah: ﴿فِطۡرَتَ ٱللَّهِ ٱلَّتِي فَطَرَ ٱلنَّاسَ عَلَيۡهَا﴾ (De aanleg van Allaah, waarmee Hij de mensen schiep.) [الروم: ٣٠]

Een eigen gezicht: ﴿وَصَوَّرَكُمۡ فَأَحۡسَنَ صُوَرَكُمۡ﴾ (Hij gaf jullie een vorm, en maakte die vorm mooi.) [غافر: ٦٤ ـ التغابن: ٣]

Horen, zien en voelen: ﴿وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ لَعَلَّكُمۡ تَشۡكُرُونَ﴾ (En Hij gaf jullie het gehoor, het zicht en het hart, zodat jullie dankbaar zouden zijn.) [النحل: ٧٨]

Taal, om te zeggen wat er in je omgaat: ﴿خَلَقَ ٱلۡإِنسَٰنَ ۝٣ عَلَّمَهُ ٱلۡبَيَانَ﴾ (Hij schiep de mens. Hij leerde hem zich uit te drukken.) [الرحمن: ٣ ـ ٤]

Schrijven en leren: ﴿ٱلَّذِي عَلَّمَ بِٱلۡقَلَمِ ۝٤ عَلَّمَ ٱلۡإِنسَٰنَ مَا لَمۡ يَعۡلَمۡ﴾ (Die leerde met de pen. Hij leerde de mens wat hij niet wist.) [العلق: ٤ ـ ٥]

Een plaats op aarde, van de ene generatie op de volgende: ﴿إِنِّي جَاعِلࣱ فِي ٱلۡأَرۡضِ خَلِيفَةࣰ﴾ (Ik ga op de aarde een opvolger plaatsen.) [البقرة: ٣٠]

Kiezen: ﴿إِنَّا هَدَيۡنَٰهُ ٱلسَّبِيلَ إِمَّا شَاكِرࣰا وَإِمَّا كَفُورًا﴾ (Wij hebben hem de weg gewezen, of hij nu dankbaar is of ondankbaar.) [الإنسان: ٣]

Weten wat goed en kwaad is: ﴿فَأَلۡهَمَهَا فُجُورَهَا وَتَقۡوَىٰهَا﴾ (Hij liet de ziel weten wat slecht voor haar is en wat haar behoedt.) [الشمس: ٨]

Jezelf kennen: ﴿بَلِ ٱلۡإِنسَٰنُ عَلَىٰ نَفۡسِهِۦ بَصِيرَةࣱ﴾ (De mens weet heel goed wat hij zelf doet.) [القيامة: ١٤]؛ ﴿بَصِيرَةࣱ﴾ is hier een getuige die weet wat er gebeurd is.

Een taak die is toevertrouwd: ﴿وَحَمَلَهَا ٱلۡإِنسَٰنُ﴾ (En de mens nam haar op zich.) [الأحزاب: ٧٢]

Onderweg zijn naar Allaah: ﴿يَـٰٓأَيُّهَا ٱلۡإِنسَٰنُ إِنَّكَ كَادِحٌ إِلَىٰ رَبِّكَ كَدۡحࣰا فَمُلَٰقِيهِ﴾ (Mens, jij werkt hard op weg naar je Heer, en je zult Hem ontmoeten.) [الانشقاق: ٦]؛ ﴿كَادِحٌ﴾ is iemand die zich inspant.

Tegen een stootje kunnen: ﴿لَقَدۡ خَلَقۡنَا ٱلۡإِنسَٰنَ فِي كَبَدٍ﴾ (Wij schiepen de mens voor een leven met moeite.) [البلد: ٤]؛ ﴿كَبَدٍ﴾ betekent moeite.

Elkaar leren kennen, juist omdat we verschillen: ﴿وَجَعَلۡنَٰكُمۡ شُعُوبࣰا وَقَبَآئِلَ لِتَعَارَفُوٓاْ﴾ (En Wij maakten jullie tot volken en stammen, zodat jullie elkaar leren kennen.) [الحجرات: ١٣]

Allaah dichtbij: ﴿وَنَحۡنُ أَقۡرَبُ إِلَيۡهِ مِنۡ حَبۡلِ ٱلۡوَرِيدِ﴾ (En Wij zijn dichter bij hem dan zijn halsader.) [ق: ١٦]

Liefde en barmhartigheid: ﴿وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ (En Hij bracht tussen jullie liefde en barmhartigheid.) [الروم: ٢١]

Moeite die telt: ﴿وَأَن لَّيۡسَ لِلۡإِنسَٰنِ إِلَّا مَا سَعَىٰ﴾ (En dat de mens alleen krijgt waar hij zich voor inspande.) [النجم: ٣٩]`,
          title_en: "What Allaah gave to everybody",
          content_en: `A fine form: ﴿لَقَدۡ خَلَقۡنَا ٱلۡإِنسَٰنَ فِيٓ أَحۡسَنِ تَقۡوِيمࣲ﴾ (We created man in the finest stature.) [التين: ٤]

Dignity, for every child, also before they have achieved anything: ﴿وَلَقَدۡ كَرَّمۡنَا بَنِيٓ ءَادَمَ﴾ (We have honoured the children of Aadam.) [الإسراء: ٧٠]

The fitrah: ﴿فِطۡرَتَ ٱللَّهِ ٱلَّتِي فَطَرَ ٱلنَّاسَ عَلَيۡهَا﴾ (The nature from Allaah, with which He created people.) [الروم: ٣٠]

A face of one's own: ﴿وَصَوَّرَكُمۡ فَأَحۡسَنَ صُوَرَكُمۡ﴾ (He gave you a form, and made that form beautiful.) [غافر: ٦٤ ـ التغابن: ٣]

Hearing, seeing and feeling: ﴿وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ لَعَلَّكُمۡ تَشۡكُرُونَ﴾ (And He gave you hearing, sight and hearts, so that you would be grateful.) [النحل: ٧٨]

Language, to say what goes on inside you: ﴿خَلَقَ ٱلۡإِنسَٰنَ ۝٣ عَلَّمَهُ ٱلۡبَيَانَ﴾ (He created man. He taught him to express himself.) [الرحمن: ٣ ـ ٤]

Writing and learning: ﴿ٱلَّذِي عَلَّمَ بِٱلۡقَلَمِ ۝٤ عَلَّمَ ٱلۡإِنسَٰنَ مَا لَمۡ يَعۡلَمۡ﴾ (Who taught by the pen. He taught man what he didn't know.) [العلق: ٤ ـ ٥]

A place on earth, from one generation to the next: ﴿إِنِّي جَاعِلࣱ فِي ٱلۡأَرۡضِ خَلِيفَةࣰ﴾ (I am going to place a successor on earth.) [البقرة: ٣٠]

Choosing: ﴿إِنَّا هَدَيۡنَٰهُ ٱلسَّبِيلَ إِمَّا شَاكِرࣰا وَإِمَّا كَفُورًا﴾ (We have shown him the way, whether he is grateful or ungrateful.) [الإنسان: ٣]

Knowing good from evil: ﴿فَأَلۡهَمَهَا فُجُورَهَا وَتَقۡوَىٰهَا﴾ (He let the soul know what is bad for it and what guards it.) [الشمس: ٨]

Knowing oneself: ﴿بَلِ ٱلۡإِنسَٰنُ عَلَىٰ نَفۡسِهِۦ بَصِيرَةࣱ﴾ (Man knows very well what he himself does.) [القيامة: ١٤]; ﴿بَصِيرَةࣱ﴾ is here a witness who knows what happened.

A task given in trust: ﴿وَحَمَلَهَا ٱلۡإِنسَٰنُ﴾ (And man took it upon himself.) [الأحزاب: ٧٢]

Being on the way to Allaah: ﴿يَـٰٓأَيُّهَا ٱلۡإِنسَٰنُ إِنَّكَ كَادِحٌ إِلَىٰ رَبِّكَ كَدۡحࣰا فَمُلَٰقِيهِ﴾ (Man, you work hard on your way to your Lord, and you will meet Him.) [الانشقاق: ٦]; ﴿كَادِحٌ﴾ is one who exerts himself.

Being able to take a knock: ﴿لَقَدۡ خَلَقۡنَا ٱلۡإِنسَٰنَ فِي كَبَدٍ﴾ (We created man for a life of toil.) [البلد: ٤]; ﴿كَبَدٍ﴾ means toil.

Getting to know each other, just because we differ: ﴿وَجَعَلۡنَٰكُمۡ شُعُوبࣰا وَقَبَآئِلَ لِتَعَارَفُوٓاْ﴾ (And We made you into peoples and tribes, so that you get to know each other.) [الحجرات: ١٣]

Allaah near by: ﴿وَنَحۡنُ أَقۡرَبُ إِلَيۡهِ مِنۡ حَبۡلِ ٱلۡوَرِيدِ﴾ (And We are nearer to him than his jugular vein.) [ق: ١٦]

Love and mercy: ﴿وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ (And He placed love and mercy between you.) [الروم: ٢١]

Effort that counts: ﴿وَأَن لَّيۡسَ لِلۡإِنسَٰنِ إِلَّا مَا سَعَىٰ﴾ (And that man only gets what he strove for.) [النجم: ٣٩]`,
        },
        {
          title: "أَرْبَعَةُ أَوْقَاتٍ تَظْهَرُ فِيهَا الصِّفَاتُ",
          content: `الْأَصْلُ: ﴿وَبَدَأَ خَلۡقَ ٱلۡإِنسَٰنِ مِن طِينࣲ﴾ [السجدة: ٧]. فَإِذَا تَكَبَّرْتَ فَتَذَكَّرِ الطِّينَ.
عِنْدَ الشِّدَّةِ: لَا تُعَلِّمْ وَلَدَكَ شَيْئًا وَهُوَ يَبْكِي. ضُمَّهُ أَوَّلًا.
عِنْدَ الرَّخَاءِ: الْيَوْمُ الْجَمِيلُ هُوَ يَوْمُ التَّدَرُّبِ عَلَى الشُّكْرِ.
وَالتَّغَيُّرُ مُمْكِنٌ: ﴿قَدۡ أَفۡلَحَ مَن زَكَّىٰهَا﴾ [الشمس: ٩]`,
          title_nl: "Vier momenten waarop je het ziet",
          content_nl: `Bij je oorsprong: Allaah begon de schepping van de mens met klei (32:7). Voel je je beter dan een ander, denk dan aan die klei.

Als het tegenzit: leer een kind niets terwijl het huilt. Sla eerst een arm om hem heen.

Als het meezit: een mooie dag is een goede dag om danken te oefenen.

En veranderen kan: wie zijn ziel zuivert, slaagt (91:9).`,
          title_en: "Four moments at which it shows",
          content_en: `At your origin: Allaah began the creation of man with clay (32:7). When you feel better than somebody else, think of that clay.

When things go badly: teach a child nothing while they cry. Put an arm around them first.

When things go well: a fine day is a good day to practise giving thanks.

And change is possible: whoever purifies their soul succeeds (91:9).`,
        },
      ],
      title_nl: "Deel één: alle mensen",
      title_en: "Part one: all people",
    },
    {
      title: "الْقِسْمُ الثَّانِي: الرِّجَالُ",
      sections: [
        {
          title: "",
          content: `وصف الله رجالًا بالوفاء: ﴿مِّنَ ٱلۡمُؤۡمِنِينَ رِجَالࣱ صَدَقُواْ مَا عَٰهَدُواْ ٱللَّهَ عَلَيۡهِ﴾ [الأحزاب: ٢٣]

ووصف رجالًا في السوق قلوبهم مع الله: ﴿رِجَالࣱ لَّا تُلۡهِيهِمۡ تِجَٰرَةࣱ وَلَا بَيۡعٌ عَن ذِكۡرِ ٱللَّهِ﴾ [النور: ٣٧]

فالرجولة في القرآن وعد يُحفظ وقلب لا يُشترى. وأول من يمتحنها طفل قلت له: «سألعب معك الليلة».`,
          content_nl: `Over sommige mannen zegt Allaah dat zij zich hielden aan wat ze Hem hadden beloofd (33:23). Over andere dat hun handel hen niet afleidt van het gedenken van Allaah (24:37).

Een man is in de Qur'aan dus iemand die zijn woord houdt en wiens hart niet te koop is. De eerste die dat test, is een kind tegen wie je zei: “Vanavond speel ik met je.”`,
          content_en: `Of some men Allaah says that they kept what they had promised Him (33:23). Of others that their trade doesn't distract them from remembering Allaah (24:37).

So in the Qur'aan a man is somebody who keeps his word and whose heart isn't for sale. The first to test that is a child to whom you said: “I'll play with you tonight.”`,
        },
      ],
      title_nl: "Deel twee: mannen",
      title_en: "Part two: men",
    },
    {
      title: "الْقِسْمُ الثَّالِثُ: النِّسَاءُ",
      sections: [
        {
          title: "",
          content: `جاءت الفتاة إلى موسى في مدين تمشي على استحياء، ثم قالت ما جاءت له بجملة واضحة: ﴿إِنَّ أَبِي يَدۡعُوكَ لِيَجۡزِيَكَ أَجۡرَ مَا سَقَيۡتَ لَنَا﴾ [القصص: ٢٥]

فالحياء لا يعني أن تسكت البنت. علمها أن تقول: «لا أريد»، و«هذا حقي»، بصوت هادئ وعين ثابتة.`,
          content_nl: `Een jonge vrouw uit Madyan kwam verlegen naar Moesaa toe lopen. Toen zei ze in één duidelijke zin wat ze kwam doen: haar vader nodigde hem uit en wilde hem belonen (28:25).

Bescheiden zijn is dus iets anders dan zwijgen. Leer je dochter om rustig en zonder weg te kijken te zeggen: “Dat wil ik niet,” en: “Daar heb ik recht op.”`,
          content_en: `A young woman from Madyan came walking shyly up to Moesaa. Then she said in one clear sentence what she had come for: her father invited him and wished to reward him (28:25).

So being modest isn't the same as being silent. Teach your daughter to say, calmly and without looking away: “I don't want that,” and: “I have a right to this.”`,
        },
      ],
      title_nl: "Deel drie: vrouwen",
      title_en: "Part three: women",
    },
    {
      title: "الْقِسْمُ الرَّابِعُ: الْأَطْفَالُ",
      sections: [
        {
          title: "",
          content: `يبدأ الطفل من لا شيء: ﴿وَٱللَّهُ أَخۡرَجَكُم مِّنۢ بُطُونِ أُمَّهَٰتِكُمۡ لَا تَعۡلَمُونَ شَيۡـࣰٔا﴾ [النحل: ٧٨]. فهو لا يعاندك حين يسأل عشر مرات، بل يتعلم.

ويوسف وهو صغير حكى رؤياه لأبيه: ﴿إِذۡ قَالَ يُوسُفُ لِأَبِيهِ يَـٰٓأَبَتِ إِنِّي رَأَيۡتُ أَحَدَ عَشَرَ كَوۡكَبࣰا﴾ [يوسف: ٤]. فالولد الذي يجد من يسمع الحلم يحكي بعد سنين عن الخوف أيضًا.`,
          content_nl: `Een kind begint bij nul. Allaah bracht ons uit de buik van onze moeder terwijl we niets wisten (16:78). Vraagt het tien keer hetzelfde, dan daagt het je niet uit. Het leert.

De jonge Yoesoef vertelde zijn vader wat hij had gedroomd, over elf sterren (12:4). Een kind dat iemand vindt die naar zijn dromen luistert, komt later ook met zijn angsten.`,
          content_en: `A child begins at nothing. Allaah brought us out of our mothers' wombs knowing nothing (16:78). If your child asks the same thing ten times, they aren't defying you. They are learning.

Young Yoesoef told his father what he had dreamt, about eleven stars (12:4). A child who finds somebody to listen to their dreams will later come with their fears too.`,
        },
      ],
      title_nl: "Deel vier: kinderen",
      title_en: "Part four: children",
    },
    {
      title: "الْقِسْمُ الْخَامِسُ: الشَّبَابُ",
      sections: [
        {
          title: "",
          content: `قال الله في أصحاب الكهف: ﴿إِنَّهُمۡ فِتۡيَةٌ ءَامَنُواْ بِرَبِّهِمۡ وَزِدۡنَٰهُمۡ هُدࣰى﴾ [الكهف: ١٣]

كانوا صغارًا في السن، وكانوا معًا. فلا تسأل ابنك الشاب: لماذا تفعل مثل أصحابك؟ بل ساعده على أصحاب يسهل معهم الخير: افتح لهم بيتك، وأطعمهم، ثم اتركهم يتكلمون.`,
          content_nl: `Over de mensen van de grot zegt Allaah dat zij jongeren waren die in hun Heer geloofden, en dat Hij hun nog meer leiding gaf (18:13).

Ze waren jong, en ze waren samen. Vraag een tiener dus niet waarom hij altijd zijn vrienden nadoet. Help hem aan vrienden met wie het goede makkelijk is: doe je deur open, zet eten neer, en laat ze dan praten.`,
          content_en: `Of the people of the cave Allaah says that they were young people who believed in their Lord, and that He gave them more guidance still (18:13).

They were young, and they were together. So don't ask a teenager why he always copies his friends. Help him to friends with whom doing good is easy: open your door, put food on the table, and then let them talk.`,
        },
      ],
      title_nl: "Deel vijf: jongeren",
      title_en: "Part five: the young",
    },
    {
      title: "الْقِسْمُ السَّادِسُ: الشُّيُوخُ",
      sections: [
        {
          title: "",
          content: `قال زكريا وقد كبر: ﴿رَبِّ إِنِّي وَهَنَ ٱلۡعَظۡمُ مِنِّي وَٱشۡتَعَلَ ٱلرَّأۡسُ شَيۡبࣰا وَلَمۡ أَكُنۢ بِدُعَآئِكَ رَبِّ شَقِيࣰّا﴾ [مريم: ٤]

ضعف عظمه ولم يضعف رجاؤه. فكبير البيت ليس حملًا عليكم، بل عنده عمر من الدعاء. أرسل إليه أصغر أولادك اليوم ليقول: «ادع لي يا جدي»، ويجلس حتى يسمع.`,
          content_nl: `Toen Zakariyyaa oud was, zei hij dat zijn botten zwak waren geworden en zijn hoofd wit. Maar hij zei ook dat hij nog nooit teleurgesteld was als hij Allaah om iets vroeg (19:4).

Zijn botten werden zwak, zijn hoop niet. Een opa of oma heeft een leven vol smeekbeden achter zich. Stuur je jongste er vandaag naartoe met de vraag: “Wilt u voor mij bidden?” En laat hem blijven zitten tot hij het heeft gehoord.`,
          content_en: `When Zakariyyaa was old he said that his bones had grown weak and his head white. But he also said that he had never been disappointed when he asked Allaah for something (19:4).

His bones grew weak, his hope didn't. A grandfather or grandmother has a life full of supplications behind them. Send your youngest there today to ask: “Will you pray for me?” And let him stay until he has heard it.`,
        },
      ],
      title_nl: "Deel zes: ouderen",
      title_en: "Part six: the old",
    },
    {
      title: "الْقِسْمُ السَّابِعُ: الْمُؤْمِنُونَ",
      sections: [
        {
          title: "",
          content: `ذكر الله الصلاة والإنفاق، وذكر بينهما الشورى: ﴿وَٱلَّذِينَ ٱسۡتَجَابُواْ لِرَبِّهِمۡ وَأَقَامُواْ ٱلصَّلَوٰةَ وَأَمۡرُهُمۡ شُورَىٰ بَيۡنَهُمۡ وَمِمَّا رَزَقۡنَٰهُمۡ يُنفِقُونَ﴾ [الشورى: ٣٨]

فالمشورة من صفات المؤمنين، وليست تنازلًا من الكبير. اجلسوا عشر دقائق هذا الأسبوع، واسألوا كل واحد حتى الصغير: ما الذي نغيره في بيتنا؟ ثم غيروا شيئًا واحدًا مما قيل.`,
          content_nl: `In één vers noemt Allaah het gebed, het uitgeven van wat Hij gaf, en daartussen: dat gelovigen hun zaken met elkaar overleggen (42:38).

Overleg hoort dus bij geloven. Het is geen zwakte van wie de baas is. Ga deze week tien minuten bij elkaar zitten en vraag iedereen, ook de kleinste: “Wat zou jij in ons huis veranderen?” Verander daarna echt één ding dat is genoemd.`,
          content_en: `In a single verse Allaah names prayer, spending of what He gave, and between the two: that believers consult each other on their affairs (42:38).

So consulting is part of believing. It isn't a weakness of whoever is in charge. Sit down together for ten minutes this week and ask everybody, the smallest too: “What would you change in our home?” Then really change one thing that was named.`,
        },
      ],
      title_nl: "Deel zeven: gelovigen",
      title_en: "Part seven: believers",
    },
    {
      title: "الْقِسْمُ الثَّامِنُ: الْجَاحِدُونَ",
      sections: [
        {
          title: "",
          content: `قال الله في قوم رأوا الآيات: ﴿وَجَحَدُواْ بِهَا وَٱسۡتَيۡقَنَتۡهَآ أَنفُسُهُمۡ ظُلۡمࣰا وَعُلُوࣰّا﴾ [النمل: ١٤]

عرفوا في قلوبهم، ومنعهم الكبر. فلا تقرأ هذه الآية لتحكم على جارك، فأنت لا تعلم ما في قلبه. اقرأها وأنت تتذكر آخر مرة عرفت فيها أنك مخطئ ولم تقل.`,
          content_nl: `Over een volk dat de tekenen zag, zegt Allaah dat zij die ontkenden terwijl ze er vanbinnen van overtuigd waren (27:14).

Zij wisten het, maar hun trots zat ertussen. Lees dit niet om over je buren te oordelen, want wat er in hun hart is weet je niet. Lees het en denk aan de laatste keer dat je wist dat je ongelijk had, en niets zei.`,
          content_en: `Of a people who saw the signs Allaah says that they denied them while inwardly convinced of them (27:14).

They knew, but their pride stood in between. Don't read this to judge your neighbours, for you don't know what is in their hearts. Read it and think of the last time that you knew you were wrong, and said nothing.`,
        },
      ],
      title_nl: "Deel acht: ontkenners",
      title_en: "Part eight: deniers",
    },
    {
      title: "الْقِسْمُ التَّاسِعُ: الْمُنَافِقُونَ",
      sections: [
        {
          title: "",
          content: `من صفاتهم أنهم يقومون إلى الصلاة كسالى، ويريدون أن يراهم الناس: ﴿وَإِذَا قَامُوٓاْ إِلَى ٱلصَّلَوٰةِ قَامُواْ كُسَالَىٰ يُرَآءُونَ ٱلنَّاسَ﴾ [النساء: ١٤٢]

ولا يُقال لأحد بعينه: «أنت منافق»، فهذا في القلب ولا نراه. أما الولد الذي يصلي إذا دخلت الغرفة فلا تفضحه. صل معه، واجعل الصلاة راحة حتى يحبها وأنت غائب.`,
          content_nl: `Een van hun eigenschappen is dat zij traag opstaan voor het gebed, en het doen om gezien te worden (4:142).

Zeg dit nooit van een bepaald mens, want het gaat over het hart, en dat zien wij niet. Heb je een kind dat pas bidt als jij de kamer binnenkomt? Betrap het niet. Bid samen, en maak het gebed zo fijn dat het er ook van houdt als jij er niet bent.`,
          content_en: `One of their traits is that they get up sluggishly for prayer, and do it to be seen (4:142).

Never say this of a particular person, for it concerns the heart, and we can't see that. Do you have a child who only prays when you enter the room? Don't catch them out. Pray together, and make prayer so pleasant that they like it when you aren't there too.`,
        },
      ],
      title_nl: "Deel negen: huichelaars",
      title_en: "Part nine: hypocrites",
    },
    {
      title: "الْقِسْمُ الْعَاشِرُ: الْآبَاءُ",
      sections: [
        {
          title: "",
          content: `رأى إبراهيم رؤيا فيها أمر عظيم لولده، فلم يفاجئه به، بل قال: ﴿فَٱنظُرۡ مَاذَا تَرَىٰ﴾ [الصافات: ١٠٢]

سأل النبي ولده وهو يعرف ما أُمر به. فاسأل أولادك قبل أن تقرر الانتقال إلى بيت آخر، أو مدرسة أخرى. القرار عليك، والسؤال حقهم.`,
          content_nl: `Ibraahiem kreeg in een droom een zware opdracht die over zijn zoon ging. Hij overviel hem er niet mee, maar vroeg: “Wat vind jij ervan?” (37:102)

Een profeet vroeg zijn zoon om zijn mening, terwijl hij wist wat hem te doen stond. Vraag het je kinderen dus ook, voordat je besluit te verhuizen of een andere school kiest. Het besluit is aan jou, maar de vraag komt hun toe.`,
          content_en: `In a dream Ibraahiem was given a heavy task that concerned his son. He didn't spring it on him, but asked: “What do you think?” (37:102)

A prophet asked his son for his view, while he knew what he had to do. So ask your children too before you decide to move house or choose another school. The decision is yours, but the question is due to them.`,
        },
      ],
      title_nl: "Deel tien: vaders",
      title_en: "Part ten: fathers",
    },
    {
      title: "الْقِسْمُ الْحَادِيَ عَشَرَ: الْأُمَّهَاتُ",
      sections: [
        {
          title: "",
          content: `وضعت أم موسى ولدها في الماء بوحي من الله، ومع ذلك: ﴿وَأَصۡبَحَ فُؤَادُ أُمِّ مُوسَىٰ فَٰرِغًا﴾ [القصص: ١٠]

فخوف الأم ليس نقصًا في إيمانها. ربط الله على قلبها، ثم قامت تعمل: ﴿وَقَالَتۡ لِأُخۡتِهِۦ قُصِّيهِ﴾ [القصص: ١١]. فإذا قلقت فادعي، ثم افعلي الشيء الواحد الذي في يدك. وإن غلبك القلق أيامًا فكلمي الطبيب.`,
          content_nl: `De moeder van Moesaa legde haar kind in het water omdat Allaah het haar ingaf. En toch werd haar hart leeg, en had zij hem bijna verraden (28:10).

Bezorgd zijn betekent dus niet dat je geloof tekortschiet. Allaah maakte haar hart sterk, en zij deed wat ze kon: ze stuurde zijn zus erachteraan (28:11). Maak je je zorgen, vraag Allaah dan om hulp en doe het ene ding dat in jouw hand ligt. Gaat het dagenlang niet over, praat dan met je huisarts.`,
          content_en: `The mother of Moesaa laid her child in the water because Allaah inspired her to. And yet her heart became empty, and she almost gave him away (28:10).

So being worried doesn't mean that your faith falls short. Allaah made her heart strong, and she did what she could: she sent his sister after him (28:11). When you worry, ask Allaah for help and do the one thing that is in your hands. If it doesn't pass for days, talk to your doctor.`,
        },
      ],
      title_nl: "Deel elf: moeders",
      title_en: "Part eleven: mothers",
    },
    {
      title: "الْقِسْمُ الثَّانِيَ عَشَرَ: الْأَزْوَاجُ",
      sections: [
        {
          title: "",
          content: `﴿هُنَّ لِبَاسࣱ لَّكُمۡ وَأَنتُمۡ لِبَاسࣱ لَّهُنَّ﴾ [البقرة: ١٨٧]

اللباس يستر ويدفئ، ويكون أقرب شيء إلى الجلد. فلا تحك عيب زوجك لأهلك ولا لأصحابك على أنه نكتة. أما من يؤذي فلا يُستر عليه: من خافت في بيتها فلتخبر من تثق به اليوم.`,
          content_nl: `“Zij zijn kleding voor jullie, en jullie zijn kleding voor hen,” zegt Allaah over man en vrouw (2:187).

Kleding bedekt, houdt warm en zit het dichtst op je huid. Maak van de fouten van je man of vrouw dus geen grapje voor je familie of vrienden. Maar mishandeling hoef je niet te bedekken. Ben je thuis niet veilig, vertel het dan vandaag aan iemand die je vertrouwt.`,
          content_en: `“They are a garment for you, and you are a garment for them,” says Allaah of husband and wife (2:187).

A garment covers, keeps warm and lies closest to the skin. So don't turn your spouse's faults into a joke for your family or friends. But abuse needn't be covered up. If you aren't safe at home, tell somebody you trust today.`,
        },
      ],
      title_nl: "Deel twaalf: echtgenoten",
      title_en: "Part twelve: spouses",
    },
    {
      title: "الْقِسْمُ الثَّالِثَ عَشَرَ: الْإِخْوَةُ",
      sections: [
        {
          title: "",
          content: `بدأ أذى إخوة يوسف بمقارنة: ﴿إِذۡ قَالُواْ لَيُوسُفُ وَأَخُوهُ أَحَبُّ إِلَىٰٓ أَبِينَا مِنَّا﴾ [يوسف: ٨]. وطلب موسى أخاه عونًا فأُجيب: ﴿سَنَشُدُّ عَضُدَكَ بِأَخِيكَ﴾ [القصص: ٣٥]

فلا تقل: «انظر إلى أخيك». وأعط الاثنين عملًا لا يتم إلا بهما: واحد يمسك، وواحد يلصق.`,
          content_nl: `Wat de broers van Yoesoef deden, begon met vergelijken: van hem en zijn broer houdt vader meer dan van ons (12:8). Moesaa vroeg juist om zijn broer, en Allaah maakte hem sterk met die broer (28:35).

Zeg dus niet: “Kijk eens naar je zus.” Geef twee kinderen een klus die maar lukt als ze elkaar nodig hebben: de een houdt vast, de ander plakt.`,
          content_en: `What the brothers of Yoesoef did began with comparing: father loves him and his brother more than us (12:8). Moesaa asked for his brother instead, and Allaah made him strong with that brother (28:35).

So don't say: “Look at your sister.” Give two children a job that only works when they need each other: one holds, the other sticks.`,
        },
      ],
      title_nl: "Deel dertien: broers en zussen",
      title_en: "Part thirteen: brothers and sisters",
    },
    {
      title: "الْقِسْمُ الرَّابِعَ عَشَرَ: الْمُحْسِنُونَ",
      sections: [
        {
          title: "",
          content: `﴿وَٱلۡكَٰظِمِينَ ٱلۡغَيۡظَ وَٱلۡعَافِينَ عَنِ ٱلنَّاسِۗ وَٱللَّهُ يُحِبُّ ٱلۡمُحۡسِنِينَ﴾ [آل عمران: ١٣٤]

ثلاث درجات: تمسك غضبك، ثم تعفو، ثم تحسن. ولا يُطلب منك أن تصعدها في دقيقة واحدة. اليوم أمسك الكلمة، وغدًا سامح، وبعد غد أهد شيئًا صغيرًا.`,
          content_nl: `Over weldoeners zegt Allaah dat zij hun boosheid inslikken en mensen vergeven, en dat Hij van zulke mensen houdt (3:134).

Dat zijn drie treden: je houdt je in, je vergeeft, en je doet iets goeds terug. Niemand vraagt je om ze in één minuut op te lopen. Houd vandaag dat ene woord binnen. Vergeef morgen. En geef overmorgen iets kleins.`,
          content_en: `Of those who do good Allaah says that they swallow their anger and forgive people, and that He loves such people (3:134).

Those are three steps: you hold back, you forgive, and you do something good in return. Nobody asks you to climb them in a minute. Today, keep that one word in. Forgive tomorrow. And the day after, give something small.`,
        },
      ],
      title_nl: "Deel veertien: weldoeners",
      title_en: "Part fourteen: those who do good",
    },
    {
      title: "الْقِسْمُ الْخَامِسَ عَشَرَ: التَّائِبُونَ",
      sections: [
        {
          title: "",
          content: `أول اعتذار في قصة الإنسان قاله أبوانا معًا: ﴿قَالَا رَبَّنَا ظَلَمۡنَآ أَنفُسَنَا﴾ [الأعراف: ٢٣]. لم يقل أحدهما: «هو السبب».

فإذا أخطأت في حق ولدك فقل: «أخطأت، وأنا آسف»، وقف عند هذا. فكلمة «ولكن» تأكل الاعتذار.`,
          content_nl: `Het eerste excuus in het verhaal van de mens spraken Aadam en zijn vrouw samen uit: “Onze Heer, wij hebben onszelf onrecht aangedaan.” (7:23) Geen van beiden wees naar de ander.

Heb je een kind verkeerd behandeld? Zeg dan: “Dat was fout van mij, en het spijt me.” En houd daar op. Het woordje “maar” eet je excuus weer op.`,
          content_en: `The first apology in the story of man was spoken by Aadam and his wife together: “Our Lord, we have wronged ourselves.” (7:23) Neither of them pointed at the other.

Have you treated a child badly? Then say: “That was wrong of me, and I'm sorry.” And stop there. The little word “but” eats your apology up again.`,
        },
      ],
      title_nl: "Deel vijftien: wie spijt heeft",
      title_en: "Part fifteen: those who repent",
    },
    {
      title: "الْقِسْمُ السَّادِسَ عَشَرَ: الْمُتَكَبِّرُونَ",
      sections: [
        {
          title: "",
          content: `بدأ الكبر بثلاث كلمات: ﴿أَنَا۠ خَيۡرࣱ مِّنۡهُ﴾ [الأعراف: ١٢]

وهي تُقال اليوم بطرق كثيرة: بيتنا أنظف، وأولادنا أذكى. فإذا سمعتها في نفسك فابدأ ذلك الشخص بالسلام. وقد أوصى لقمان ابنه: ﴿وَلَا تُصَعِّرۡ خَدَّكَ لِلنَّاسِ﴾ [لقمان: ١٨]`,
          content_nl: `Hoogmoed begon met één zin. “Ik ben beter dan hij,” zei Iblies over Aadam (7:12).

Wij zeggen het anders: bij ons is het schoner, onze kinderen leren beter. Merk je die zin bij jezelf op, groet die ander dan als eerste. Loeqmaan leerde zijn zoon om zijn gezicht niet van mensen af te keren (31:18).`,
          content_en: `Arrogance began with one sentence. “I am better than he,” said Iblies of Aadam (7:12).

We say it differently: our house is cleaner, our children do better at school. When you notice that sentence in yourself, be the first to greet that person. Loeqmaan taught his son not to turn his face away from people (31:18).`,
        },
      ],
      title_nl: "Deel zestien: de hoogmoedigen",
      title_en: "Part sixteen: the arrogant",
    },
    {
      title: "خَاتِمَةٌ",
      sections: [
        {
          title: "",
          content: `بعد أن وصف الله الإنسان بالهلع والجزع والمنع قال: ﴿إِلَّا ٱلۡمُصَلِّينَ ۝٢٢ ٱلَّذِينَ هُمۡ عَلَىٰ صَلَاتِهِمۡ دَآئِمُونَ﴾ [المعارج: ٢٢ ـ ٢٣]

فكلمة «إلا» هي خاتمة هذا الكتاب. كل صفة قرأتها عن ضعفك لها باب تخرج منه، وأوله صلاة تداوم عليها. علم أولادك هذه الكلمة: «نحن ضعفاء، إلا إذا قمنا إلى الله».`,
          content_nl: `De Qur'aan noemt de mens rusteloos: hij jammert als hij pijn heeft, en houdt vast als hij iets krijgt. En dan volgt er een woord: behalve. Behalve wie bidt en daarmee doorgaat (70:19–23).

Met dat woord eindigt dit boek. Bij elke zwakke plek waarover je las, hoort een deur naar buiten, en de eerste is een gebed dat je volhoudt. Leer je kinderen dat woord: “Wij zijn zwak, behalve als we naar Allaah toe gaan.”`,
          content_en: `The Qur'aan calls man restless: he laments when he is hurt, and holds on when he is given something. And then comes a word: except. Except those who pray and keep it up (70:19–23).

With that word this book ends. To each weak spot that you read about belongs a door out, and the first is a prayer that you keep up. Teach your children that word: “We are weak, except when we turn to Allaah.”`,
        },
      ],
      title_nl: "Tot slot",
      title_en: "In closing",
    },
  ],
  words_nl: 8889,
  words_en: 8563,
};

/**
 * Modules are evaluated once, so importers of this default share one and the same object. The
 * const only stops the name from being reassigned; the nested arrays and strings fields stay
 * writable, and a change made by one importer would be seen by the others. Copy a chapter or
 * section before altering it for display. Because the export is the default, each importer picks
 * its own local name, and renaming book here doesn't affect them.
 */
export default book;
