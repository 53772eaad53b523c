/*
 * Builds one book about raising children with worship as a single constant object, with the text
 * in Arabic, Dutch and English side by side. The three long Arabic strings come first because the
 * object joins them, in order, into the Arabic text of its opening section while the module loads;
 * the other texts are written inline. From there the data only nests: the book holds chapters, a
 * chapter holds sections, and the array order is the reading order. Nothing is fetched or computed
 * later, and the type import is erased at compile time, so it only checks the object's shape.
 */
import type { BookText } from "./types";

/** From the cradle to the second year. */
const FIRST_YEARS = `تَسألُ كلُّ أمٍّ متى تَبدأُ بتعليم ولدِها العبادة، وهي قد بَدأت يومَ سَمِعَ صوتَها في الصلاة.

فالعبادةُ عندَ الرضيع صورةٌ قبل أن تَكونَ كلمة: سَجّادة، ووجهٌ هادئ، ويَدان مرفوعتان. وهذه الصورةُ تَبقى.

ولسنا وحدَنا في هذا الأمر. دعا إبراهيمُ عليه السلام لأولادِه قبلَنا، كما في سورة إبراهيم (٤٠): «رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِي». فلنَبدأ حيثُ بدأ، بالدعاء.

من الولادة إلى ستة أشهر: نَقرأُ القرآنَ بصوتٍ خفيفٍ وهو على صدرِنا [ولو آيةً واحدة]، فيَعرِفُ قلبُه هذا الصوتَ مع الدفء.

في عمر ٦/٩ أشهر: يَجلِسُ قُربَ السجّادة ويَلمَسُها، وقد يَشُدُّ ثوبَك. فلا تَغضَب، فهو يَسألُ: أين أنت؟ وقد وَجَدَك.

في عمر ٩/١٢ شهرًا: يَرفعُ يدَيه حين نَرفعُ أيديَنا في الدعاء. نَبتسِمُ له، ولا نُصَفِّق [فالدعاءُ ليس عَرضًا].

في عمر ١٢/١٨ شهرًا: يَركَعُ ويَسجُدُ على طريقتِه، وقد يَنامُ في السجود. لا نُصَحِّحُ له شيئًا.

في عمر ١٨/٢٤ شهرًا: يَقولُ «آمين»، ويَقولُ «بسم الله» قبلَ اللقمة الأولى إن سَمِعَها منّا كلَّ يوم.

وكان النبيُّ صلى الله عليه وسلم يُصلّي وهو يَحمِلُ حفيدتَه أُمامة، «فَإِذَا سَجَدَ وَضَعَهَا، وَإِذَا قَامَ حَمَلَهَا» (رواه البخاري). فالصغيرُ لا يُفسِدُ صلاتَنا.

وكان إذا سَمِعَ بكاءَ صبيٍّ خَفَّفَ صلاتَه رحمةً بأمِّه (رواه البخاري). فمن بَكى ولدُها فلتُقَصِّر، ولا تَشعُر بالذنب.

ولنَجعَل للصلاة مكانًا في البيت [زاويةً صغيرةً تَكفي]، يَراها الصغيرُ كلَّ يومٍ كما يَرى المائدة.

وإذا أذَّنَ المؤذِّنُ سَكَتنا وقُلنا مثلَ ما يَقول. فالصمتُ في تلك الدقيقة أولُ درسٍ في الأذان.

والأمُّ التي لا تُصلّي في أيام حيضِها تَستطيعُ أن تَذكُرَ اللهَ وهو في حِضنِها، فلا يَنقطِعُ عنه شيء.

ولا نَقولُ عن رضيعٍ إنه «لا يُحِبُّ الصلاة» لأنه بَكى أو هَرَب. هو رضيع.

ولا نُقارِنُهُ بابن خالتِه الذي يَحفَظُ الفاتحة. لكلِّ صغيرٍ وقتُه.

وواجبُ هذا الأسبوع سهل: اختاري صلاةً واحدةً في اليوم، وصَلِّيها حيثُ يَراكِ.`;

/** From the third year to the sixth. */
const PLAYING_YEARS = `وبعدَ الثانية يُريدُ الولدُ أن يُشارِك. فلا نَقولُ له «أنت صغير»، بل نُعطيه شيئًا يَفعلُه.

ابنُ الثالثة يَفرُشُ السجّادات. وهذا عملُه وحدَه، ومن فَرَشَها بالمقلوب فقد فَرَشَها.

وابنُ الرابعة يَقِفُ معنا في ركعةٍ ثم يَذهَبُ إلى لُعَبِه. لا نُناديه ليُكمِل.

ونَشتري له سجّادةً يَختارُ لونَها، ونَكتُبُ اسمَه في طَرَفِها.

وفي رمضان نوقِظُهُ للسَّحور إن طَلَب، فيَأكُلُ معنا ثم يُفطِرُ في الصباح كعادتِه.

ونَضَعُ في يدِهِ قطعةَ نقودٍ ليُعطيَها هو للمحتاج، ولا نُعطيها عنه.

ونَزورُ المسجدَ زيارةً قصيرةً في غير وقت الزحام، ونَخرُجُ قبل أن يَتعَب.

وإذا سألَ ابنُ الخامسة لماذا نُصلّي، قُلنا: لأننا نُحِبُّ اللهَ ونُريدُ أن نُكلِّمَه [ولا نَبدأُ بالعقاب].

وإذا تَرَكَ ذلك كلَّه أسبوعًا فلا بأس. لم يُكتَب عليه شيءٌ بعد، ونحن نَزرَعُ ولا نَحصُد.`;

/** A supplication to learn together. */
const SUPPLICATION = `ومن أجمل ما يَتعلَّمُهُ الولدُ معنا دعاءٌ أوصى به النبيُّ صلى الله عليه وسلم مُعاذًا بعدَ كلِّ صلاة، وقال له قبلَه إنه يُحِبُّه: «اللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ».

النَّقلُ الصَّوتيُّ:

Allaahoemma a3innie 3alaa dhikrika wa shoekrika wa hoesni 3ibaadatik.

التَّرجَمةُ الهولنديَّة: يَجِدُها من يَقرأُ بالهولندية في القسم التالي، ومعناها: «يا ربِّ ساعِدني حتى أذكُرَك، وأشكُرَك، وأعبُدَك كما تُحِبّ».

المصدر: رواه أبو داود والنسائي، وهو في رياض الصالحين.

«ذِكرُك»: أن لا نَنساه. نَقولُ للولد: من تُحِبُّهُ تَذكُرُه، ولو كنتَ في المدرسة.

«شُكرُك»: أن نَفرَحَ بما أعطانا ونَقولَ له ذلك. فليَذكُر كلُّ واحدٍ شيئًا واحدًا من يومِه.

«حُسنُ عبادتِك»: أن نَفعلَها بقلبٍ حاضر، ولو كانت قصيرة.

نُعلِّمُهُ كلمةً في الأسبوع، ونَقولُها نحن بصوتٍ مسموعٍ بعد الصلاة، ولا نَطلُبُ منه أن يُعيد.

وإذا حَفِظَهُ فليُعلِّمْهُ جدَّه أو أختَه، فالذي يُعلِّمُ لا يَنسى.

ومن نَسيَهُ يومًا قالَه في اليوم الذي بعدَه، ولا حسابَ في ذلك.

ولاحِظوا كيف بدأ النبيُّ صلى الله عليه وسلم: أخَذَ بيدِ مُعاذ، وقال إنه يُحِبُّه، ثم أوصاه. وهذا ترتيبٌ يَصلُحُ لكلِّ بيت.

ومن تَعِبَ من الأمهات والآباء فهذا الدعاءُ له قبل ولدِه. فمن طَلَبَ العونَ لم يَحمِل وحدَه.`;

/**
 * The opening chapter's languages divide differently. Its first Arabic section joins three
 * constants with two single newlines, while the Dutch and English there cover only the first two
 * years; play and the supplication follow in the second section, where the Arabic holds just the
 * question. So match by section, not by paragraph. Later chapters have one section, whose Dutch
 * and English titles repeat the chapter's and must change together. Numerals ١ to ١١ are typed
 * into Arabic titles, skipping the introduction and questions, so inserting a numbered chapter
 * means renumbering by hand. Line breaks in backticks are text, so indenting a continuation line
 * would add spaces. Both word counts are literals that edits leave unchanged.
 */
const book: BookText = {
  chapters: [
    {
      title: "مقدمة",
      sections: [
        {
          content: [FIRST_YEARS, PLAYING_YEARS, SUPPLICATION].join("\n"),
          content_nl: `Elke moeder vraagt zich af wanneer zij haar kind over aanbidding (3ibaadah) gaat leren. Zij is er al mee begonnen, op de dag dat het haar stem hoorde in het gebed.
Voor een baby is aanbidding eerst een beeld, en pas later een woord: een gebedskleed, een rustig gezicht, twee opgeheven handen. Dat beeld blijft.
We staan er niet alleen voor. Ibraahiem bad al voor zijn kinderen, en zijn woorden staan in soera Ibraahiem, vers 40.
«رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِي»
Interpretatie van de betekenis: «Mijn Heer, laat mij het gebed verrichten, en laat mijn nakomelingen dat ook doen.» Laten we beginnen waar hij begon, met een smeekbede (doe3aa').
Van de geboorte tot zes maanden: reciteer zachtjes uit de Qur'aan terwijl je kind op je borst ligt [één vers is genoeg]. Zo hoort die klank voor hem bij warmte.
Met 6/9 maanden: hij zit naast het gebedskleed, voelt eraan, en trekt misschien aan je kleren. Word niet boos. Hij vraagt waar je bent, en hij heeft je gevonden.
Met 9/12 maanden: hij steekt zijn handjes op als wij onze handen opheffen. Glimlach, maar klap niet [een smeekbede is geen voorstelling].
Met 12/18 maanden: hij buigt en knielt op zijn eigen manier, en valt soms in slaap met zijn hoofd op de grond. Verbeter niets.
Met 18/24 maanden: hij zegt «aamien», en «bismillaah» (in de naam van Allaah) voor de eerste hap, als hij dat elke dag van ons hoort.
De Profeet sallallaahoe 3alayhi wa sallam (Allaah zegene hem en geve hem vrede) droeg zijn kleindochter Oemaamah terwijl hij bad: «فَإِذَا سَجَدَ وَضَعَهَا، وَإِذَا قَامَ حَمَلَهَا».
«Als hij met zijn hoofd naar de grond ging, zette hij haar neer, en als hij opstond, nam hij haar weer op.» (al-Boechaarie) Een kind bederft je gebed dus niet.
Hoorde hij in de moskee een kind huilen, dan maakte hij het gebed korter, uit medeleven met de moeder (al-Boechaarie). Huilt je kind, houd het dus kort, en voel je niet schuldig.
Geef het gebed een plek in huis [een hoekje is genoeg]. Je kind ziet die plek dan elke dag, net als de eettafel.
Klinkt de adhaan (oproep tot het gebed), wees dan stil en zeg de woorden na. Die ene stille minuut is zijn eerste les.
Een moeder die ongesteld is en niet bidt, kan Allaah gedenken met haar kind op schoot. Zo valt er voor hem niets weg.
Zeg van een baby nooit dat hij «niet van bidden houdt» omdat hij huilde of wegkroop. Hij is een baby.
Vergelijk hem ook niet met het neefje dat al een hele soera kent. Elk kind heeft zijn eigen tijd.
De opdracht voor deze week is makkelijk: kies één gebed per dag, en bid het waar je kind je kan zien.`,
          title_nl: "De eerste twee jaar",
          content_en: `Every mother wonders when she will begin to teach her child about worship (3ibaadah). She already has, on the day that her child heard her voice in prayer.
To a baby, worship is first a picture, and only later a word: a prayer mat, a calm face, two raised hands. That picture stays.
We aren't alone in this. Ibraahiem already prayed for his children, and his words stand in surah Ibraahiem, verse 40.
«رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِي»
Interpretation of the meaning: «My Lord, let me perform the prayer, and let my descendants do so, too.» Let us begin where he began, with a supplication (doe3aa').
From birth to six months: softly recite from the Qur'aan while your child lies on your chest [one verse is enough]. So that sound will belong with warmth.
At 6/9 months: he sits next to the prayer mat, feels it, and perhaps tugs at your clothes. Don't get angry. He is asking where you are, and he has found you.
At 9/12 months: he puts up his little hands when we raise ours. Smile, but don't clap [a supplication isn't a performance].
At 12/18 months: he bows and kneels in his own way, and sometimes falls asleep with his head on the floor. Correct nothing.
At 18/24 months: he says «aamien», and «bismillaah» (in the name of Allaah) before the first bite, if he hears that from us every day.
The Prophet sallallaahoe 3alayhi wa sallam (may Allaah bless him and give him peace) carried his granddaughter Oemaamah while he prayed: «فَإِذَا سَجَدَ وَضَعَهَا، وَإِذَا قَامَ حَمَلَهَا».
«When he prostrated he put her down, and when he stood up he took her up again.» (al-Boechaarie) So a child doesn't spoil your prayer.
If he heard a child cry in the mosque, he made the prayer shorter, out of compassion for the mother (al-Boechaarie). So if your child cries, keep it short, and don't feel guilty.
Give the prayer a place at home [a corner is enough]. Your child will see that place every day, just like the dinner table.
When the adhaan (call to prayer) sounds, be quiet and repeat the words. That one quiet minute is his first lesson.
A mother who has her period and doesn't pray can remember Allaah with her child on her lap. So he misses nothing.
Never say of a baby that he «doesn't like praying» because he cried or crawled away. He is a baby.
Don't compare him with the cousin who knows a whole surah already either. Every child has their own time.
The task for this week is easy: choose one prayer a day, and pray it where your child can see you.`,
          title_en: "The first two years",
        },
        {
          content: `سؤال: ولدي في الرابعة يَجري أمامَنا ونحن نُصلّي، فماذا أفعل؟

الجواب: ضَعي أمامَكِ كرسيًّا أو حقيبة، وضَعي له لعبةً لا تَخرُجُ إلا في وقت الصلاة. وبعدَ السلام احضُنيه. سيَتعلَّمُ أن الصلاةَ تَنتهي، وأنكِ تَعودين إليه.`,
          content_nl: `Na zijn tweede verjaardag wil een kind meedoen. Geef hem iets te doen: de kleden uitrollen, één rak3ah (gebedseenheid) naast je staan, of zelf een muntje aan iemand geven. Stopt hij halverwege, roep hem dan niet terug.
Leer samen de smeekbede die de Profeet ﷺ aan Moe3aadh meegaf. Eerst nam hij hem bij de hand en zei dat hij van hem hield: «اللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ», Allaahoemma a3innie 3alaa dhikrika wa shoekrika wa hoesni 3ibaadatik. Interpretatie van de betekenis: «O Allaah, help mij om U te gedenken, U te danken en U goed te aanbidden.» (Aboe Daawoed en an-Nasaa'ie)
Vraag: Mijn zoon van vier rent voor ons langs terwijl we bidden. Wat doe ik?
Antwoord: Zet een stoel of een tas voor je neer, en geef hem speelgoed dat alleen tevoorschijn komt als jullie bidden. Knuffel hem na afloop. Zo leert hij dat het gebed ophoudt, en dat je terugkomt.`,
          title_nl: "Als hij wil meedoen",
          content_en: `After his second birthday a child wants to join in. Give him something to do: rolling out the mats, standing next to you for one rak3ah (unit of prayer), or giving a coin to somebody himself. If he stops halfway, don't call him back.
Together, learn the supplication that the Prophet ﷺ gave to Moe3aadh. First he took him by the hand and said that he loved him: «اللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ», Allaahoemma a3innie 3alaa dhikrika wa shoekrika wa hoesni 3ibaadatik. Interpretation of the meaning: «O Allaah, help me to remember You, to thank You and to worship You well.» (Aboe Daawoed and an-Nasaa'ie)
Question: My four-year-old runs past in front of us while we pray. What do I do?
Answer: Put a chair or a bag in front of you, and give him a toy that only comes out when you pray. Hug him afterwards. So he learns that the prayer ends, and that you come back.`,
          title_en: "When he wants to join in",
        },
      ],
      title_nl: "Aanbidding begint op schoot",
      title_en: "Worship begins on a lap",
    },
    {
      title: "١. الوضوءُ ماءٌ يُحِبُّه.",
      sections: [
        {
          content: `ضَعوا كرسيًّا صغيرًا عندَ المغسلة، ودَعوه يَغسِلُ يدَيه ووجهَه معكم. الترتيبُ يأتي مع الأيام.

وفي السادسة نَتَوضَّأُ أمامَه خطوةً خطوة، وهو يَقولُ ما بعدَها. وإذا نَسيَ قدمَه اليُسرى فقولوا: «بقيَ شيءٌ يَنتظرُك»، ولا تُعيدوه إلى البداية.`,
          content_nl: `Zet een krukje bij de wastafel, en laat je kind zijn handen en gezicht wassen terwijl jij je wassing (woedoe') doet. De volgorde komt vanzelf.
Rond zijn zesde doe je het stap voor stap voor, en zegt hij steeds wat er daarna komt. Vergeet hij zijn linkervoet, zeg dan: “Er wacht er nog één op je.” Laat hem niet helemaal opnieuw beginnen.`,
          title_nl: "De wassing: eerst is het water",
          content_en: `Put a stool by the washbasin, and let your child wash their hands and face while you do your washing (woedoe'). The order will come by itself.
When he is about six, show it step by step, and let him say each time what comes next. If he forgets his left foot, say: “There's one more waiting for you.” Don't make him start all over.`,
          title_en: "The washing: first it is water",
        },
      ],
      title_nl: "De wassing: eerst is het water",
      title_en: "The washing: first it is water",
    },
    {
      title: "٢. في السابعة نَدعوه إلى الصلاة كلَّ يوم.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «مروا أولادكم بالصلاة وهم أبناء سبع سنين» (رواه أبو داود).

فليس أولُ يومٍ في السابعة يومَ امتحان، بل أولُ دعوةٍ من آلاف الدعوات. نَبدأُ بصلاةٍ واحدة [المغرب مثلًا، لأن الجميعَ في البيت]، وبعدَ شهرٍ نَزيدُ أخرى. ونَقول: «حان وقتُ الصلاة، تَعالَ إلى جانبي»، ولا نَقول: «هل صلَّيت؟» من غرفةٍ أخرى.`,
          content_nl: `De Profeet ﷺ zei: «مروا أولادكم بالصلاة وهم أبناء سبع سنين», interpretatie van de betekenis: «Draag jullie kinderen het gebed op als zij zeven jaar zijn.» (Aboe Daawoed)
Zijn zevende verjaardag is dus geen examen. Het is de eerste van duizenden uitnodigingen. Begin met één gebed [maghrib bijvoorbeeld, want dan is iedereen thuis], en voeg er na een maand een aan toe. Zeg: “Het is tijd, kom je naast me staan?” Dat werkt beter dan vanuit een andere kamer roepen of hij al gebeden heeft.`,
          title_nl: "Zeven jaar: elke dag een uitnodiging",
          content_en: `The Prophet ﷺ said: «مروا أولادكم بالصلاة وهم أبناء سبع سنين», interpretation of the meaning: «Tell your children to pray when they are seven years old.» (Aboe Daawoed)
So the seventh birthday isn't an exam. It is the first of thousands of invitations. Begin with one prayer [maghrib for instance, for then everybody is at home], and add another after a month. Say: “It's time, will you come and stand next to me?” That works better than calling from another room whether they have prayed.`,
          title_en: "Seven years: an invitation every day",
        },
      ],
      title_nl: "Zeven jaar: elke dag een uitnodiging",
      title_en: "Seven years: an invitation every day",
    },
    {
      title: "٣. الفجرُ يَبدأُ من الليل.",
      sections: [
        {
          content: `من نامَ متأخرًا لم يَستيقظ، صغيرًا كان أو كبيرًا. فابدؤوا بموعد النوم قبل أن تَلوموه على الفجر.

ثم اختاروا صباحَ العطلة. ضوءٌ خفيف، ويدٌ على كتفِه، وكأسُ حليبٍ بعد الصلاة. وإذا قام مرةً في الأسبوع فهذه بداية. ولا تَصرُخوا من عند الباب، فيَربِطَ قلبُه بين الفجر والخوف.`,
          content_nl: `Wie te laat naar bed gaat, komt er voor fajr niet uit, of hij nu acht is of veertig. Begin dus bij de bedtijd, voordat je over de ochtend moppert.
Kies daarna een ochtend in het weekend. Doe een klein lampje aan, leg een hand op zijn schouder, en geef hem na het gebed warme melk. Eén keer per week is een begin. Schreeuw niet vanuit de deuropening, want dan gaat fajr in zijn hoofd bij schrikken horen.`,
          title_nl: "Fajr begint de avond ervoor",
          content_en: `Whoever goes to bed too late doesn't get up for fajr, be they eight or forty. So begin with bedtime, before you grumble about the morning.
Then choose a morning at the weekend. Light a small lamp, lay a hand on his shoulder, and give him warm milk after the prayer. Once a week is a beginning. Don't shout from the doorway, for then fajr will go with fright in his mind.`,
          title_en: "Fajr begins the evening before",
        },
      ],
      title_nl: "Fajr begint de avond ervoor",
      title_en: "Fajr begins the evening before",
    },
    {
      title: "٤. كلمةٌ واحدةٌ يَفهَمُها في صلاتِه.",
      sections: [
        {
          content: `يَحفَظُ الولدُ ألفاظَ الصلاة كلَّها ولا يَعرِفُ ماذا يَقول، فيَملّ.

اختاروا كلمةً لكلِّ أسبوع. هذا الأسبوع «الله أكبر»: أكبرُ من الامتحان، وأكبرُ من الذي ضايقَك اليوم. والأسبوعُ القادم «الحمد لله»: ما الذي أفرَحَك؟ وبعدَ سنةٍ تَكونُ الصلاةُ كلامًا يَعنيه.`,
          content_nl: `Een kind kan het hele gebed uit het hoofd kennen en geen idee hebben wat het zegt. Dan wordt het saai.
Kies voor elke week één uitdrukking. Deze week “Allaahoe akbar”: Allaah is groter dan je toets, en groter dan wie vandaag vervelend tegen je deed. Volgende week “al-hamdoelillaah”: waar werd je blij van? Na een jaar staat je kind dingen te zeggen die het meent.`,
          title_nl: "Eén woord per week begrijpen",
          content_en: `A child can know the whole prayer by heart and have no idea what they are saying. Then it grows dull.
Choose one phrase for each week. This week “Allaahoe akbar”: Allaah is greater than your test, and greater than whoever was nasty to you today. Next week “al-hamdoelillaah”: what made you happy? After a year your child says things that they mean.`,
          title_en: "Understanding one phrase a week",
        },
      ],
      title_nl: "Eén woord per week begrijpen",
      title_en: "Understanding one phrase a week",
    },
    {
      title: "سؤال: قال إنه صلّى، ولم يُصَلِّ.",
      sections: [
        {
          content: `الجواب: الذي يَكذِبُ علينا في الصلاة يُريدُ أن يُرضيَنا. فلا تَلمِسوا سجّادتَه لتَعرِفوا أدافئةٌ هي، ولا تَستجوِبوه.

قولوا: «أنا سأُصلّي الآن، ويَسُرُّني أن تَكونَ معي». وفي وقتٍ هادئٍ قولوا له: «إذا لم تُصَلِّ فقل لي، ولن أغضَب». ثم لا تَغضَبوا حين يَقولُها أولَ مرة، فهو يَمتحِنُ هذا الوعد.`,
          content_nl: `Antwoord: Een kind dat over zijn gebed liegt, wil jou tevreden houden. Ga dus niet controleren of de kraan nat is, en verhoor hem niet.
Zeg: “Ik ga nu bidden, en ik vind het fijn als je meedoet.” En zeg op een rustig moment: “Als je niet gebeden hebt, mag je dat zeggen. Ik word niet boos.” Word dan ook echt niet boos als hij het de eerste keer zegt, want hij test of je het meent.`,
          title_nl: "“Ja hoor, ik heb al gebeden”",
          content_en: `Answer: A child who lies about their prayer wants to please you. So don't go and check whether the tap is wet, and don't interrogate them.
Say: “I'm going to pray now, and I'd like it if you joined me.” And at a quiet moment say: “If you haven't prayed, you can tell me. I won't be angry.” Then really don't be angry when he first says it, for he is testing whether you mean it.`,
          title_en: "“Yes, I've prayed already”",
        },
      ],
      title_nl: "“Ja hoor, ik heb al gebeden”",
      title_en: "“Yes, I've prayed already”",
    },
    {
      title: "٥. خمسُ دقائقَ مع القرآن.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ» (رواه البخاري). وأنتم تَدخُلون فيه حين تَتعلَّمون مع ولدِكم ولو سورةً قصيرة.

خمسُ دقائقَ بعدَ العشاء، في المكان نفسِه. مرةً يَقرأُ هو ومرةً تَقرأُ أنت، ودَعْهُ يُصَحِّحُ لك. وقِفوا وهو يُريدُ المزيد.`,
          content_nl: `De Profeet ﷺ zei: «خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ», interpretatie van de betekenis: «De besten van jullie zijn zij die de Qur'aan leren en aan anderen leren.» (al-Boechaarie) Leer je samen met je kind een korte soera, dan doe je allebei tegelijk.
Neem vijf minuten na het avondeten, steeds op dezelfde plek. De ene keer reciteert hij, de andere keer jij, en hij mag jou verbeteren. Stop als hij nog wel door had gewild.`,
          title_nl: "Vijf minuten Qur'aan",
          content_en: `The Prophet ﷺ said: «خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ», interpretation of the meaning: «The best of you are those who learn the Qur'aan and teach it.» (al-Boechaarie) If you learn a short surah together with your child, you do both at once.
Take five minutes after dinner, always in the same place. Take turns reciting, and let him correct you. Stop while he still wants more.`,
          title_en: "Five minutes of Qur'aan",
        },
      ],
      title_nl: "Vijf minuten Qur'aan",
      title_en: "Five minutes of Qur'aan",
    },
    {
      title: "٦. صيامُ الصغير تمرينٌ ولعب.",
      sections: [
        {
          content: `قالت الرُّبَيِّعُ بنتُ مُعَوِّذٍ رضي الله عنها عن صوم عاشوراء: «وَنُصَوِّمُ صِبْيَانَنَا، وَنَجْعَلُ لَهُمُ اللُّعْبَةَ مِنَ الْعِهْنِ» (رواه البخاري). والعِهنُ: الصوف.

فمن طَلَبَ أن يَصومَ جرَّبَ إلى الظهر، وله أن يَتوقَّفَ متى شاء. ولا صيامَ لصغيرٍ مريض [ومن يأخذُ دواءً فليُسأل طبيبُه]. ولا نَقولُ لمن أفطر: «خسارة»، بل: «صُمتَ أربعَ ساعات».`,
          content_nl: `Ar-Roebayyi3 vertelde over het vasten op 3Aashoeraa': «وَنُصَوِّمُ صِبْيَانَنَا، وَنَجْعَلُ لَهُمُ اللُّعْبَةَ مِنَ الْعِهْنِ», interpretatie van de betekenis: «Wij lieten onze kinderen meevasten, en maakten speelgoed van wol voor hen.» (al-Boechaarie)
Wil je kind het proberen, begin dan tot de middag, en laat het stoppen wanneer het wil. Een ziek kind vast niet [en gebruikt het medicijnen, vraag het dan eerst aan de arts]. Zeg na afloop niet dat het jammer is, maar: “Je hebt vier uur gevast!”`,
          title_nl: "Vasten op proef, met speelgoed",
          content_en: `Ar-Roebayyi3 said about fasting on 3Aashoeraa': «وَنُصَوِّمُ صِبْيَانَنَا، وَنَجْعَلُ لَهُمُ اللُّعْبَةَ مِنَ الْعِهْنِ», interpretation of the meaning: «We had our children fast with us, and made toys of wool for them.» (al-Boechaarie)
If your child wants to try, begin with fasting until noon, and let them stop whenever they like. A sick child doesn't fast [and if they take medicine, ask the doctor first]. Afterwards don't say that it's a pity, but: “You fasted for four hours!”`,
          title_en: "Fasting on trial, with toys",
        },
      ],
      title_nl: "Vasten op proef, met speelgoed",
      title_en: "Fasting on trial, with toys",
    },
    {
      title: "٧. صدقةٌ من يدِه ومن مالِه.",
      sections: [
        {
          content: `قال النبيُّ صلى الله عليه وسلم: «اتَّقُوا النَّارَ وَلَوْ بِشِقِّ تَمْرَةٍ» (رواه البخاري). فنصفُ تمرةٍ صدقة، وهذا يَفهَمُهُ الصغير.

ضَعوا على الرفِّ عُلبةً شفّافة. كلُّ جمعةٍ يَضَعُ فيها كلُّ واحدٍ ما يَشاء [وله ألّا يَضَع]. وفي آخر الشهر يَختارُ الأولادُ لمن تَذهَب، ويَحمِلونها بأنفسِهم.`,
          content_nl: `De Profeet ﷺ zei dat je jezelf tegen het vuur kunt beschermen, al is het met een halve dadel (al-Boechaarie). Zo klein mag een gift zijn, en dat begrijpt een kind.
Zet een glazen pot op de plank. Elke vrijdag doet iedereen erin wat hij wil [en wie niets wil geven, geeft niets]. Aan het eind van de maand kiezen de kinderen waar het naartoe gaat, en brengen ze het zelf weg.`,
          title_nl: "Geven met je eigen handen",
          content_en: `The Prophet ﷺ said that you can protect yourself from the fire, even with half a date (al-Boechaarie). A gift may be as small as that, and a child understands it.
Put a glass jar on the shelf. Every Friday everybody puts in what they like [and whoever doesn't want to give gives nothing]. At the end of the month the children choose where it goes, and take it there themselves.`,
          title_en: "Giving with your own hands",
        },
      ],
      title_nl: "Geven met je eigen handen",
      title_en: "Giving with your own hands",
    },
    {
      title: "٨. يَسألُ اللهَ بلغتِه.",
      sections: [
        {
          content: `كان ابنُ عباسٍ رضي الله عنهما يومًا خلفَ النبيِّ صلى الله عليه وسلم وهو غلام، فعلَّمَه كلماتٍ منها: «إذا سألت فاسأل الله» (رواه الترمذي).

فليَدعُ ولدُكم بالهولندية إن كانت أقربَ إليه. عن القطة المريضة، وعن الصديق الذي انتقل. وإذا لم يَقَع ما طَلَب فقولوا: «سَمِعَك الله، وهو يَعرِفُ ما لا نَعرِف»، واحزَنوا معه.`,
          content_nl: `Ibn 3Abbaas zat als jongen achter de Profeet ﷺ, en kreeg onderweg een paar zinnen mee voor zijn hele leven. Een ervan was: «إذا سألت فاسأل الله», interpretatie van de betekenis: «Als je iets vraagt, vraag het dan aan Allaah.» (at-Tirmidhi)
Laat je kind daarvoor gewoon zijn eigen woorden gebruiken, in het Nederlands als dat makkelijker is. Over de zieke kat, of een vriendje dat verhuisd is. Gebeurt er niet wat het vroeg, zeg dan: “Allaah heeft je gehoord, en Hij weet wat wij niet weten.” En wees samen verdrietig.`,
          title_nl: "Bidden in je eigen woorden",
          content_en: `As a boy Ibn 3Abbaas rode behind the Prophet ﷺ, and on the way was given a few sentences for his whole life. One of them was: «إذا سألت فاسأل الله», interpretation of the meaning: «When you ask for something, ask Allaah.» (at-Tirmidhi)
For that let your child simply use their own words, in English if that is easier. About the sick cat, or a friend who moved away. If what they asked for doesn't happen, say: “Allaah heard you, and He knows what we don't know.” And be sad together.`,
          title_en: "Praying in your own words",
        },
      ],
      title_nl: "Bidden in je eigen woorden",
      title_en: "Praying in your own words",
    },
    {
      title: "سؤال: نَظَرَ الناسُ إلينا في المسجد.",
      sections: [
        {
          content: `الجواب: قد يَلتفِتُ رجلٌ غاضبٌ إلى ولدِكِ، فيَتعلَّمُ في لحظةٍ أن المسجدَ ليس له. فقِفي بينَهما، وقولي بهدوء: «هو يَتعلَّم».

وقبلَ الذهاب نَتَّفِقُ على ثلاثة: نَمشي، ونَهمِس، ونَبقى معًا. ونَجلِسُ قُربَ الباب، ومعنا كتابٌ ولعبةٌ لا صوتَ لها. وإذا تَعِبَ خَرَجنا دون عتاب.`,
          content_nl: `Antwoord: Eén boze blik, en een kind leert dat de moskee niet voor hem is. Ga er dus tussen staan, en zeg rustig: “Hij is het nog aan het leren.”
Spreek thuis al drie dingen af: we lopen, we fluisteren, en we blijven bij elkaar. Ga dicht bij de deur zitten, met een boekje en speelgoed dat geen geluid maakt. Is het genoeg geweest, ga dan naar huis, zonder verwijt.`,
          title_nl: "Boze blikken in de moskee",
          content_en: `Answer: One angry look, and a child learns that the mosque isn't for him. So go and stand in between, and say calmly: “He is still learning.”
At home, agree on three things beforehand: we walk, we whisper, and we stay together. Sit close to the door, with a book and a toy that makes no noise. When it has been enough, go home, without reproach.`,
          title_en: "Angry looks in the mosque",
        },
      ],
      title_nl: "Boze blikken in de moskee",
      title_en: "Angry looks in the mosque",
    },
    {
      title: "٩. الحجُّ والعمرةُ مع طفل.",
      sections: [
        {
          content: `رفعت امرأةٌ صبيًّا إلى النبيِّ صلى الله عليه وسلم وقالت: «أَلِهَذَا حَجٌّ»؟ قال: «نَعَمْ وَلَكِ أَجْرٌ» (رواه مسلم).

فحجُّهُ صحيح، ويَبقى عليه أن يَحُجَّ بعدَ بلوغِه إن استطاع. وهناك اكتُبوا رقمَ هاتفِكم على سوارٍ في يدِه، وطوفوا في الأوقات الهادئة. ومن تَعِبَ فليَسترِح في الظلّ [فالماءُ والنومُ قبل الزيارات].`,
          content_nl: `Een vrouw tilde een kind op en vroeg de Profeet ﷺ: «أَلِهَذَا حَجٌّ», interpretatie van de betekenis: «Telt de bedevaart (hadj) voor hem?» “Ja,” zei hij, “en jij krijgt ook een beloning.” (Moeslim)
De hadj van een kind is dus geldig. Als het volwassen is, gaat het nog een keer, als het kan. Schrijf onderweg je telefoonnummer op een bandje om zijn pols, en loop de rondes op rustige uren. Is hij moe, zoek dan schaduw [water en slaap gaan voor het programma].`,
          title_nl: "Met een kind op hadj of 3oemrah",
          content_en: `A woman lifted up a child and asked the Prophet ﷺ: «أَلِهَذَا حَجٌّ», interpretation of the meaning: «Does the pilgrimage (hajj) count for him?» “Yes,” he said, “and you get a reward, too.” (Moeslim)
So the hajj of a child is valid. When they have grown up, they go once more, if they can. On the way write your phone number on a band round their wrist, and walk the rounds at quiet hours. If they are tired, look for shade [water and sleep come before the programme].`,
          title_en: "With a child on hajj or 3oemrah",
        },
      ],
      title_nl: "Met een kind op hadj of 3oemrah",
      title_en: "With a child on hajj or 3oemrah",
    },
    {
      title: "١٠. نُخبِرُهُ قبل أن يَبلُغ.",
      sections: [
        {
          content: `إذا بَلَغَ الولدُ صارت الصلاةُ والصيامُ واجبَين عليه. وأصعبُ ما في ذلك أن يَقَعَ دون أن يَعرِف.

فلتُحدِّث الأمُّ بنتَها في التاسعة أو العاشرة عن الحيض، وأنها لا تُصلّي فيه ولا تَصوم، ثم تَغتسِلُ وتَقضي الصومَ دون الصلاة. وقد بَكت عائشةُ رضي الله عنها حين حاضَت في الحجّ، فقال لها النبيُّ صلى الله عليه وسلم: «فَإِنَّ ذَلِكَ شَىْءٌ كَتَبَهُ اللَّهُ عَلَى بَنَاتِ آدَمَ» (رواه البخاري).

وليُحدِّث الأبُ ابنَه عن الاحتلام والغُسل، بكلامٍ قصيرٍ وهما في السيّارة.`,
          content_nl: `Vanaf de puberteit zijn het gebed en het vasten verplicht. Het moeilijkst is het voor een kind dat van niets wist.
Vertel je dochter daarom rond haar negende of tiende over haar menstruatie: dat ze dan niet bidt en niet vast, en zich daarna wast (ghoesl). De dagen vasten haalt ze later in, de gebeden niet. Toen 3Aa'ishah tijdens de bedevaart ongesteld werd en huilde, troostte de Profeet ﷺ haar: «فَإِنَّ ذَلِكَ شَىْءٌ كَتَبَهُ اللَّهُ عَلَى بَنَاتِ آدَمَ», interpretatie van de betekenis: «Dat is iets wat Allaah voor de dochters van Aadam heeft bepaald.» (al-Boechaarie)
Een vader vertelt zijn zoon over natte dromen en de wassing daarna. Kort, en het liefst in de auto, want dan hoeft niemand de ander aan te kijken.`,
          title_nl: "Vertel het vóór de puberteit",
          content_en: `From puberty on, the prayer and fasting are obligatory. It is hardest for a child that knew nothing about it.
So when your daughter is about nine or ten, tell her about her period: that she doesn't pray or fast then, and washes afterwards (ghoesl). She makes up the days of fasting later, but not the prayers. When 3Aa'ishah got her period during the pilgrimage and wept, the Prophet ﷺ comforted her: «فَإِنَّ ذَلِكَ شَىْءٌ كَتَبَهُ اللَّهُ عَلَى بَنَاتِ آدَمَ», interpretation of the meaning: «That is something that Allaah has ordained for the daughters of Aadam.» (al-Boechaarie)
A father tells his son about wet dreams and the washing afterwards. Briefly, and preferably in the car, for then nobody has to look at the other.`,
          title_en: "Tell them before puberty",
        },
      ],
      title_nl: "Vertel het vóór de puberteit",
      title_en: "Tell them before puberty",
    },
    {
      title: "سؤال: ابني في الخامسة عشرة تَرَكَ الصلاة.",
      sections: [
        {
          content: `الجواب: لا تَجعَلوا كلَّ لقاءٍ معه عن الصلاة، فيَهرُبَ من الصلاة ومنكم. كُلوا معه، واضحَكوا معه، واحضُروا مباراتَه.

ثم اسألوه مرةً واحدة: «ما الذي تَغيَّر؟» واسمَعوا إلى آخر كلامِه. قد يَكونُ سؤالًا لم يُجبه أحد، أو حزنًا لا يَعرِفُ اسمَه [ومن طالَ حزنُهُ فليَرَ طبيبًا].

وقولوا له: «الصلاةُ واجبة، وأنا أُحِبُّك، ومكانُك إلى جانبي لا يَأخذُهُ أحد». ثم صَلُّوا، واتركوا سجّادتَه مفروشة.`,
          content_nl: `Antwoord: Laat niet elk gesprek over het gebed gaan, want dan ontloopt hij straks het gebed én jou. Eet met hem, lach met hem, en kom kijken als hij een wedstrijd heeft.
Vraag dan één keer: “Wat is er veranderd?” En luister tot hij klaar is. Misschien heeft hij een vraag waar nooit iemand antwoord op gaf, of is hij somber zonder te weten waarom [duurt dat lang, ga dan samen naar de huisarts].
Zeg hem: “Bidden is een plicht. Ik houd van je, en jouw plek naast mij blijft van jou.” Ga dan bidden, en laat zijn kleed naast het jouwe liggen.`,
          title_nl: "Mijn zoon van vijftien bidt niet meer",
          content_en: `Answer: Don't let every talk be about the prayer, for then he will avoid both the prayer and you. Eat with him, laugh with him, and come and watch when he has a match.
Then ask once: “What has changed?” And listen until he has finished. Perhaps he has a question that nobody ever answered, or he is gloomy without knowing why [if that lasts long, go to the doctor together].
Tell him: “Praying is a duty. I love you, and your place next to me remains yours.” Then go and pray, and leave his mat lying next to yours.`,
          title_en: "My fifteen-year-old no longer prays",
        },
      ],
      title_nl: "Mijn zoon van vijftien bidt niet meer",
      title_en: "My fifteen-year-old no longer prays",
    },
    {
      title: "١١. قليلٌ يَدوم.",
      sections: [
        {
          content: `سُئلَ النبيُّ صلى الله عليه وسلم عن أحبِّ الأعمال إلى الله، فقال: «أَدْوَمُهَا وَإِنْ قَلَّ» (رواه البخاري).

وقال تعالى في سورة طه (١٣٢): «وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا». فالآيةُ تَأمُرُنا بالصبر مع الأمر، لأن هذا عملُ سنين.

فاختاروا من هذا الكتاب شيئًا واحدًا لا يَتعبُ منه أحد، وابقَوا عليه أربعين يومًا. وإذا انقطعتم يومًا فارجِعوا في الغد، ولا تَعُدّوا من جديد.`,
          content_nl: `De Profeet ﷺ kreeg de vraag welke daden Allaah het liefst zijn. Hij zei: «أَدْوَمُهَا وَإِنْ قَلَّ», interpretatie van de betekenis: «Die je volhoudt, ook al zijn ze klein.» (al-Boechaarie)
In soera Taa Haa, vers 132, staat: «وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا», interpretatie van de betekenis: «Draag je gezin het gebed op, en houd het geduldig vol.» Geduld hoort er dus bij, want dit is werk voor jaren.
Kies uit dit boek één ding waar niemand moe van wordt, en doe dat veertig dagen. Sla je een dag over, ga dan de volgende dag verder, en begin niet opnieuw te tellen.`,
          title_nl: "Klein, en elke dag",
          content_en: `The Prophet ﷺ was asked which deeds Allaah loves most. He said: «أَدْوَمُهَا وَإِنْ قَلَّ», interpretation of the meaning: «Those that you keep up, even if they are small.» (al-Boechaarie)
Surah Taa Haa, verse 132, says: «وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا», interpretation of the meaning: «Tell your family to pray, and keep to it patiently.» So patience is part of it, for this is work for years.
From this book choose one thing that tires nobody, and do it for forty days. If you skip a day, go on the next day, and don't start counting again.`,
          title_en: "Small, and every day",
        },
      ],
      title_nl: "Klein, en elke dag",
      title_en: "Small, and every day",
    },
  ],
  words_nl: 43_781,
  words_en: 44_129,
};

/**
 * Importers share this one object, since a module is evaluated once and its result reused. `const`
 * only stops the name being reassigned and freezes nothing, so code that sorts the chapters or
 * edits a text in place would change the book for every other importer; copy it first. As a
 * default export it has no fixed name on the importing side, so renaming `book` here breaks no
 * import.
 */
export default book;
