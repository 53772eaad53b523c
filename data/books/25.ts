/*
 * Holds the whole text of one Arabic book on teaching children up to four about Allaah, with Dutch
 * and English beside it, as a single literal that runs no logic. Chapters contain sections, and at
 * both levels the unsuffixed fields carry the Arabic while `_nl` and `_en` carry the translations.
 * Reading order is array order, from the introduction to the tasks for the week. The object has no
 * id or book title of its own, so within this module the number 25 exists only in the path. The
 * type import is erased on compilation and serves only to check the literal's shape.
 */
import type { BookText } from "./types";

/**
 * Keep the three languages of a section in step: paragraphs match one to one, but Arabic mostly
 * separates them with a blank line, the translations with one newline. Backtick strings keep every
 * line break and leading space, so their continuation lines must stay unindented. Arabic numerals
 * in titles are plain text, not positions: «٦» sits at index 7 and «٧» at index 9, because
 * unnumbered questions come between, so inserting a numbered chapter means renumbering later
 * titles by hand. Only the introduction has two sections, and only its sections have their own
 * titles. Quoted Arabic verses and hadiths recur inside both translations, so correct all three
 * copies.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: `نَتكلَّمُ اليومَ عن أول أربع سنين، وعن شيءٍ لا يُرى: ما يَعرِفُهُ قلبُ الصغير عن ربِّه.

قال النبيُّ صلى الله عليه وسلم: «مَا مِنْ مَوْلُودٍ إِلاَّ يُولَدُ عَلَى الْفِطْرَةِ» (رواه البخاري). فنَحنُ لا نَضَعُ الإيمانَ في قلبٍ فارغ، بل نَسقي ما فيه.
وأولُ ما يَتَعَلَّمُهُ الرضيعُ الأمان. يَبكي فنَأتي، فيَعرِفُ أن هناك مَن يَسمَع. وعلى هذا يَبني بعدَ سنين معنى «السميع».
ولا نَحتاجُ إلى دروس. نَحتاجُ إلى كلمةٍ في وقتِها: «الحمدُ لله» إذا شَبِع، و«بسم الله» إذا لَبِس.`,
          title_nl: "Wat een hartje al weet",
          content_nl: `We hebben het vandaag over de eerste vier jaar, en over iets wat je niet ziet: wat het hart van een kleintje al van zijn Heer weet.
De Profeet ﷺ zei: «مَا مِنْ مَوْلُودٍ إِلاَّ يُولَدُ عَلَى الْفِطْرَةِ» (al-Boechaarie), interpretatie van de betekenis: «Elk kind wordt geboren met de fitrah.» Wij leggen het geloof dus niet in een leeg hart. Wij geven water aan wat er al is.
Het eerste wat een baby leert, is veiligheid. Hij huilt en wij komen, dus er is iemand die hoort. Daarop bouwt hij later de betekenis van as-Samie3 (de Alhorende).
Lessen zijn niet nodig, wel een woord op het juiste moment: “al-hamdoelillaah” als hij genoeg heeft, en “bismillaah” bij het aankleden.`,
          title_en: "What a little heart knows already",
          content_en: `Today we speak of the first four years, and of something you can't see: what the heart of a little one already knows of its Lord.
The Prophet ﷺ said: «مَا مِنْ مَوْلُودٍ إِلاَّ يُولَدُ عَلَى الْفِطْرَةِ» (al-Boechaarie), interpretation of the meaning: «Every child is born with the fitrah.» So we don't put faith into an empty heart. We water what is there.
The first thing that a baby learns is safety. They cry and we come, so there is somebody who hears. On that they later build the meaning of as-Samie3 (the All-Hearing).
Lessons aren't needed, but a word at the right moment is: “al-hamdoelillaah” when it is full, and “bismillaah” while dressing.`,
        },
        {
          content: `سؤال: ابنتي عمرُها سنةٌ واحدة، فهل تَفهَمُ شيئًا؟

الجواب: تَفهَمُ صوتَكِ. فاجعَلي ذكرَ الله بأهدأ صوتٍ عندَكِ، فيَبقى عندَها مع الراحة.`,
          title_nl: "Begrijpt een baby dat?",
          content_nl:
            "Vraag: mijn dochter is één jaar. Begrijpt zij er iets van?\nAntwoord: zij begrijpt uw stem. Noem Allaah daarom met uw rustigste stem, dan hoort Zijn Naam voor haar bij geborgenheid.",
          title_en: "Does a baby understand that?",
          content_en:
            "Question: my daughter is one year old. Does she understand any of it?\nAnswer: she understands your voice. So mention Allaah in your calmest voice, and His Name will belong with comfort to her.",
        },
      ],
      title_nl: "De eerste vier jaar",
      title_en: "The first four years",
    },
    {
      title: "١. نُعَرِّفُهُ بالله من نِعَمِه.",
      sections: [
        {
          content: `نُشيرُ إلى الشيء ونَقولُ مَن خَلَقَه: «انظُر إلى القِطّة، اللهُ خَلَقَها». جُملةٌ قصيرة، ثم نَترُكُهُ يَنظُر.

ولا نَبدأُ بالنار ولا بالعقاب. فالذي يَعرِفُ المُنعِمَ أولًا يُحِبُّه، ومن أحبَّ أطاع.`,
          content_nl:
            "Wijs iets aan en zeg Wie het maakte: “Kijk, een poes. Allaah heeft haar gemaakt.” Eén korte zin, en laat uw kind dan kijken.\nBegin niet met het vuur of met straf. Wie de Gever eerst leert kennen, gaat van Hem houden, en wie houdt van iemand, luistert graag.",
          content_en:
            "Point at something and say Who made it: “Look, a cat. Allaah made her.” One short sentence, and then let your child look.\nDon't begin with fire or punishment. Whoever comes to know the Giver first will love Him, and whoever loves is glad to listen.",
        },
      ],
      title_nl: "Allaah leren kennen door Zijn gaven",
      title_en: "Knowing Allaah by His gifts",
    },
    {
      title: "٢. نُجيبُ عن «أين الله؟» بما في القرآن.",
      sections: [
        {
          content: `يَسألُ ابنُ الثالثة: أين الله؟ نُجيبُ بما قالَهُ عن نفسِهِ في سورة طه (٥): «ٱلرَّحۡمَٰنُ عَلَى ٱلۡعَرۡشِ ٱسۡتَوَىٰ». ونَقول: وهو يَراكَ ويَسمَعُك.

فإذا سألَ كيف هو، قُلنا ما في سورة الشورى (١١): «لَيۡسَ كَمِثۡلِهِۦ شَيۡءࣱۖ وَهُوَ ٱلسَّمِيعُ ٱلۡبَصِيرُ». ثم نَقول: لا نَعرِفُ كيف، ونُحِبُّه. ولا نَرسُمُ ولا نُشَبِّه.`,
          content_nl:
            "Een driejarige vraagt: “Waar is Allaah?” Antwoord met wat Hij over Zichzelf zegt, in soera Taa Haa (5): «ٱلرَّحۡمَٰنُ عَلَى ٱلۡعَرۡشِ ٱسۡتَوَىٰ», interpretatie van de betekenis: «De Erbarmer heeft Zich boven de Troon verheven.» En zeg: “Hij ziet en hoort jou.”\nVraagt uw kind hoe Hij eruitziet, zeg dan wat in soera ash-Shoeraa (11) staat: «لَيۡسَ كَمِثۡلِهِۦ شَيۡءࣱۖ وَهُوَ ٱلسَّمِيعُ ٱلۡبَصِيرُ», interpretatie van de betekenis: «Niets is aan Hem gelijk, en Hij is de Alhorende, de Alziende.» En zeg erbij: “Dat weten we niet, en we houden van Hem.” Teken niets en vergelijk niet.",
          content_en:
            "A three-year-old asks: “Where is Allaah?” Answer with what He says of Himself in surah Taa Haa (5): «ٱلرَّحۡمَٰنُ عَلَى ٱلۡعَرۡشِ ٱسۡتَوَىٰ», interpretation of the meaning: «The All-Merciful rose above the Throne.» And say: “He sees and hears you.”\nIf your child asks what He looks like, say what surah ash-Shoeraa (11) says: «لَيۡسَ كَمِثۡلِهِۦ شَيۡءࣱۖ وَهُوَ ٱلسَّمِيعُ ٱلۡبَصِيرُ», interpretation of the meaning: «Nothing is like Him, and He is the All-Hearing, the All-Seeing.» And add: “We don't know, and we love Him.” Draw nothing and compare with nothing.",
        },
      ],
      title_nl: "“Waar is Allaah?”",
      title_en: "“Where is Allaah?”",
    },
    {
      title: "٣. كلمةُ التوحيد في أُذُنِه.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «أَفْضَلُ الذِّكْرِ لاَ إِلَهَ إِلاَّ اللَّهُ» (رواه الترمذي). نُرَدِّدُها له في المهد بصوتٍ خفيف، فتَكونُ من أول ما يَنطِقُ به.

ولا نَمتحِنُهُ أمامَ الضيوف. يَقولُها حين يَشاء.`,
          content_nl:
            "De Profeet ﷺ zei: «أَفْضَلُ الذِّكْرِ لاَ إِلَهَ إِلاَّ اللَّهُ» (at-Tirmidhi), interpretatie van de betekenis: «Het beste gedenken is: er is geen god dan Allaah.» Zeg het zachtjes bij de wieg, dan hoort het bij zijn eerste woorden.\nOverhoor uw kind niet als er bezoek is. Laat de woorden komen wanneer ze komen.",
          content_en:
            "The Prophet ﷺ said: «أَفْضَلُ الذِّكْرِ لاَ إِلَهَ إِلاَّ اللَّهُ» (at-Tirmidhi), interpretation of the meaning: «The best remembrance is: there is no god but Allaah.» Say it softly by the cradle, and it will be among the first words.\nDon't test your child when there are visitors. Let the words come when they come.",
        },
      ],
      title_nl: "De mooiste woorden bij de wieg",
      title_en: "The finest words by the cradle",
    },
    {
      title: "٤. نُعَوِّذُهُ كما كان يُعَوَّذُ الصغار.",
      sections: [
        {
          content: `كان النبيُّ صلى الله عليه وسلم يُعَوِّذُ الحسنَ والحسين: «أُعِيذُكُمَا بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ كُلِّ شَيْطَانٍ وَهَامَّةٍ وَمِنْ كُلِّ عَيْنٍ لاَمَّةٍ» (رواه الترمذي وأبو داود). والهامّة: ما لَهُ سُمّ.

نَقولُها عندَ النوم ويَدُنا على رأسِه. ولا نُعَلِّقُ عليه شيئًا؛ فالحافظُ هو الله.`,
          content_nl:
            "De Profeet ﷺ vroeg voor al-Hasan en al-Hoesayn om bescherming: «أُعِيذُكُمَا بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ كُلِّ شَيْطَانٍ وَهَامَّةٍ وَمِنْ كُلِّ عَيْنٍ لاَمَّةٍ» (at-Tirmidhi en Aboe Daawoed), interpretatie van de betekenis: «Ik vraag voor jullie bescherming met de volmaakte woorden van Allaah tegen elke satan, elk giftig dier en elk kwaad oog.»\nZeg dit bij het slapengaan, met uw hand op zijn hoofd. Hang een kind geen amulet om: Allaah is Degene Die beschermt.",
          content_en:
            "The Prophet ﷺ asked protection for al-Hasan and al-Hoesayn: «أُعِيذُكُمَا بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ كُلِّ شَيْطَانٍ وَهَامَّةٍ وَمِنْ كُلِّ عَيْنٍ لاَمَّةٍ» (at-Tirmidhi and Aboe Daawoed), interpretation of the meaning: «I seek protection for you in the perfect words of Allaah from every satan, every poisonous animal and every evil eye.»\nSay it at bedtime with your hand on your child's head. Hang no amulet on a child: Allaah is the One Who protects.",
        },
      ],
      title_nl: "Bescherming vragen bij het slapengaan",
      title_en: "Asking protection at bedtime",
    },
    {
      title: "٥. لا نُخَوِّفُهُ بالله.",
      sections: [
        {
          content: `«الله يَغضَبُ عليكَ إن لم تأكُل.» هذه جُملةٌ تُسَهِّلُ علينا العَشاءَ وتُفسِدُ عليه سنين.

الصغيرُ لم يُكَلَّفْ بعد، والله أرحمُ به منا. فإذا أخطأ قُلنا: «هذا يُؤلِمُ أختَك»، ولا نَذكُرُ العذاب.`,
          content_nl:
            "“Allaah wordt boos als je niet eet.” Zo'n zin maakt voor ons het avondeten makkelijker, en bederft voor hem jaren.\nEen klein kind is nog nergens verantwoordelijk voor, en Allaah is barmhartiger voor hem dan wij. Doet het iets verkeerd, zeg dan: “Dat doet je zusje pijn.” Begin niet over bestraffing.",
          content_en:
            "“Allaah will be angry if you don't eat.” Such a sentence makes dinner easier for us, and spoils years for the child.\nA little child isn't answerable for anything yet, and Allaah is more merciful to them than we are. If they do something wrong, say: “That hurts your sister.” Don't start about punishment.",
        },
      ],
      title_nl: "Niet bang maken met Allaah",
      title_en: "Not frightening with Allaah",
    },
    {
      title: "سؤال: ولدي يَخافُ من الظلام.",
      sections: [
        {
          content: `الجواب: لا تَقولي له: ليس هناك ما يُخيف. هو خائفٌ حقًّا. اجلِسي عندَه، وأَشعِلي ضوءًا صغيرًا، وقولي: «أنا قريبة، واللهُ أقربُ مني».

ثم اقرَئي آيةَ الكرسي بصوتٍ هادئ. الخوفُ لا يَذهَبُ في ليلة، ولا بأس.`,
          content_nl:
            "Antwoord: zeg niet dat er niets is om bang voor te zijn. Hij ís bang. Ga bij hem zitten, doe een lampje aan en zeg: “Ik ben dichtbij, en Allaah is nog dichterbij.”\nReciteer dan rustig Aayat al-Koersie. Angst gaat niet in één nacht weg, en dat geeft niet.",
          content_en:
            "Answer: don't say that there is nothing to be afraid of. He is afraid. Sit with him, light a small lamp and say: “I am near, and Allaah is nearer still.”\nThen recite Aayat al-Koersie calmly. Fear doesn't go in one night, and that is all right.",
        },
      ],
      title_nl: "Bang in het donker",
      title_en: "Afraid of the dark",
    },
    {
      title: "٦. الدعاءُ كلامٌ مع الله.",
      sections: [
        {
          content: `نُعَلِّمُهُ أن يَطلُبَ من الله بكلماتِه: «يا ربِّ اشفِ جَدّي». ونَقولُ: آمين.

وإذا سألَ لماذا لم يَتَحَقَّقْ ما طَلَب، قُلنا: الله سَمِعَك، وهو يَعلَمُ ما يَنفَعُك ومتى. وقد يُعطيكَ شيئًا آخَر.`,
          content_nl:
            "Leer uw kind Allaah iets te vragen in zijn eigen woorden: “O Heer, maak opa beter.” En zeg: aamien.\nVraagt het waarom er niets gebeurde, zeg dan: “Allaah heeft je gehoord. Hij weet wat goed voor je is, en wanneer. Misschien geeft Hij je iets anders.”",
          content_en:
            "Teach your child to ask Allaah in their own words: “O Lord, make grandfather well.” And say: aamien.\nIf they ask why nothing happened, say: “Allaah heard you. He knows what is good for you, and when. Perhaps He will give you something else.”",
        },
      ],
      title_nl: "Een smeekbede is praten met Allaah",
      title_en: "Supplication is talking to Allaah",
    },
    {
      title: "الأختُ: هل أُحَفِّظُهُ القرآنَ الآن؟",
      sections: [
        {
          content: `الشَّيخ: أَسمِعيهِ إيّاه. اقرَئي الإخلاصَ والمُعَوِّذتَين كلَّ ليلة، وسيَحفَظُها من غير أن يَدري.

الأختُ: وإن لم يُرِد؟

الشَّيخ: فاقرَئي أنتِ. نُريدُ أن يُحِبَّ الصوتَ قبلَ أن يُتقِنَ الحَرف.`,
          content_nl:
            "De sheikh: laat het hem horen. Reciteer elke avond al-Ikhlaas, al-Falaq en an-Naas, en hij leert ze zonder het te merken.\nDe zuster: “En als hij niet wil?”\nDe sheikh: reciteer dan zelf. Wij willen dat hij van de klank houdt voordat hij de letters kent.",
          content_en:
            "The sheikh: let him hear it. Recite al-Ikhlaas, al-Falaq and an-Naas every evening, and he will learn them without noticing.\nThe sister: “And if he doesn't want to?”\nThe sheikh: then recite yourself. We want him to love the sound before he masters the letters.",
        },
      ],
      title_nl: "Nu al de Qur'aan leren?",
      title_en: "Learning the Qur'aan already?",
    },
    {
      title: "٧. نُحَبِّبُ إليه النبيَّ صلى الله عليه وسلم.",
      sections: [
        {
          content: `نَحكي له عن رجلٍ كان يُسَلِّمُ على الأطفال، ويَسألُ صبيًّا عن طائرِه، ويَحمِلُ حفيدتَهُ في الصلاة. هذا كلُّهُ صحيحٌ في البخاري.

فإذا قُلنا بعدَها «هذا نبيُّنا»، عَرَفَ لماذا نُحِبُّه.`,
          content_nl:
            "Vertel over een man die kinderen groette, aan een jongen vroeg hoe het met zijn vogeltje ging, en tijdens het gebed zijn kleindochter droeg. Dat staat allemaal bij al-Boechaarie.\nZegt u daarna: “Dat is onze Profeet ﷺ”, dan weet uw kind waarom wij van hem houden.",
          content_en:
            "Tell of a man who greeted children, asked a boy about his little bird, and carried his granddaughter while praying. All of it is found in al-Boechaarie.\nIf you then say: “That is our Prophet ﷺ”, your child knows why we love him.",
        },
      ],
      title_nl: "Van de Profeet leren houden",
      title_en: "Coming to love the Prophet",
    },
    {
      title: "سؤال: ماتت جَدّتُه، فماذا نَقولُ له؟",
      sections: [
        {
          content: `الجواب: الحقيقةُ بكلامٍ صغير: «ماتت جَدّتُك. لن تَرجِعَ إلينا، ونَرجو من الله أن نَلقاها في الجنة». ولا تَقولوا: نامت، فيَخافَ من النوم.

ودَعوهُ يَبكي، وابكوا معه. ثم علِّموهُ دعاءً لها يَقولُهُ كلَّ يوم.`,
          content_nl:
            "Antwoord: de waarheid, in kleine woorden: “Oma is doodgegaan. Ze komt niet terug. We hopen dat Allaah ons weer bij elkaar brengt in het Paradijs.” Zeg niet dat ze slaapt, want dan wordt uw kind bang om te slapen.\nUw kind mag huilen, en u huilt gerust mee. Leer het daarna een kleine smeekbede die het elke dag voor haar kan doen.",
          content_en:
            "Answer: the truth, in small words: “Grandmother has died. She won't come back. We hope that Allaah will bring us together again in Paradise.” Don't say that she is asleep, or your child will be afraid of sleeping.\nYour child may cry, and so may you. Then teach them a small supplication to say for her every day.",
        },
      ],
      title_nl: "Oma is doodgegaan",
      title_en: "Grandmother has died",
    },
    {
      title: "٨. المسجدُ مكانٌ يُحِبُّه.",
      sections: [
        {
          content: `خُذوهُ قليلًا، في غير الزحام، ومعه ماءٌ ولُعبةٌ هادئة. فإذا تَحَرَّكَ كثيرًا خَرَجتُم به بلا غَضَب.

كان النبيُّ صلى الله عليه وسلم يُخَفِّفُ صلاتَهُ إذا سَمِعَ بُكاءَ صبيّ (رواه البخاري). فالصغارُ كانوا هناك، وكانوا يَبكون.`,
          content_nl:
            "Neem uw kind kort mee, als het niet druk is, met water en een stil speeltje. Wordt het te onrustig, ga dan naar buiten zonder boos te worden.\nDe Profeet ﷺ maakte zijn gebed korter als hij een kind hoorde huilen (al-Boechaarie). De kleintjes waren er dus, en ze huilden ook toen.",
          content_en:
            "Take your child along for a short while, when it isn't crowded, with water and a quiet toy. If they get too restless, go outside without being cross.\nThe Prophet ﷺ made his prayer shorter when he heard a child cry (al-Boechaarie). So the little ones were there, and they cried then too.",
        },
      ],
      title_nl: "De moskee als fijne plek",
      title_en: "The mosque as a good place",
    },
    {
      title: "عملُ الأسبوع.",
      sections: [
        {
          content: `١. نَقولُ للصغير كلَّ يومٍ عن شيءٍ واحد: «اللهُ خَلَقَه».

٢. نَختارُ دعاءً واحدًا للنوم، ونُبقيهِ شهرًا.

٣. ونَسألُ أنفسَنا: ماذا يَرى في وجوهنا حين نَسمَعُ الأذان؟`,
          content_nl:
            "Zeg elke dag bij één ding: “Dit heeft Allaah gemaakt.”\nKies één smeekbede voor het slapengaan en houd die een maand vast.\nEn vraag uzelf: wat ziet mijn kind op ons gezicht als wij de adhaan horen?",
          content_en:
            "Say of one thing each day: “Allaah made this.”\nChoose one supplication for bedtime and keep to it for a month.\nAnd ask yourself: what does my child see on our faces when we hear the adhaan?",
        },
      ],
      title_nl: "Voor deze week",
      title_en: "For this week",
    },
  ],
  words_nl: 40_522,
  words_en: 41_477,
};

/**
 * As a default export the book has no fixed name for importers, and a dynamic `import()` finds it
 * under `default`. A module is evaluated once, so importers share this one object; `const`
 * protects the binding but not the nested arrays and strings' fields, so a consumer that sorts or
 * edits chapters in place would change them for every other one. Copy before altering. The
 * annotation on `book` also means importers see the type `BookText`, not the narrower shape of
 * this literal, so a field that is optional there must be checked even if it is filled in here.
 */
export default book;
