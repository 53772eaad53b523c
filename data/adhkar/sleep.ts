/*
 * Builds the list of remembrances said at bedtime, each with its Arabic text, Dutch and English
 * versions, and the narration it rests on. Wordings that are imported rather than written here are
 * spread into an entry first, and the sleep-specific reward and instruction are laid over them, so
 * the same words can carry another reward elsewhere. Two local fragments hold what several entries
 * share: the plain once-before-sleep instruction, and the reward and method for the three suras
 * read into the palms. The finished array passes through itemsOf with the key "sleep" a single
 * time, when the module loads, and the result of that call is what gets exported.
 */
import { itemsOf } from "./items";
import { AGAINST_ONES_OWN_EVIL, AL_FALAQ, AL_IKHLAAS, AN_NAAS, AYAT_AL_KURSI, BAQARAH_END } from "./wordings";

/**
 * Spread into every entry that is simply said once, so a change here reaches all of them together.
 * The three languages sit in one object so that an entry can't take the Arabic instruction and
 * miss the Dutch or English one. Entries with a practice of their own leave it out and write all
 * three howTo fields themselves, such as the one said three times with the right hand under the
 * cheek. Spreading this after such fields would replace them with "once", because the later
 * property wins in an object literal.
 */
const ONCE = { howTo: "مرة واحدة عند النوم", howToNL: "Eén keer voor het slapen.", howToEN: "Once before sleep." };

/** How the Prophet ﷺ read the last three suras at night. */
const BLOWN = {
  reward: "كان النبي ﷺ يفعل ذلك كل ليلة إذا أوى إلى فراشه [صحيح البخاري، كتاب فضائل القرآن]",
  rewardNL: "De Profeet ﷺ deed dit elke nacht wanneer hij naar bed ging [Sahih al-Bukhari]",
  rewardEN: "The Prophet ﷺ did this every night when he went to bed [Sahih al-Bukhari]",
  howTo: "اجمع كفيك وانفث فيهما واقرأ الإخلاص والفلق والناس، ثم امسح بهما ما استطعت من جسدك، تفعل ذلك ثلاث مرات",
  howToNL:
    "Breng uw handpalmen samen, blaas er licht in en lees al-Ikhlaas, al-Falaq en an-Naas. Wrijf daarna over uw lichaam zo ver u kunt, te beginnen met hoofd en gezicht. Doe dit drie keer.",
  howToEN:
    "Bring your palms together, blow lightly into them and read al-Ikhlaas, al-Falaq and an-Naas. Then wipe over your body as far as you can, beginning with head and face. Do this three times.",
};

/**
 * Order matters inside an entry: in { ...AYAT_AL_KURSI, reward, ...ONCE } the later keys win, so a
 * reward or howTo coming from the shared wording gives way to the bedtime one, while the imported
 * object itself stays unchanged. Order matters in the array too. The three entries with BLOWN
 * share one instruction that names al-Ikhlaas, al-Falaq and an-Naas in that sequence, so keep them
 * adjacent. The final entry's reward asks that it be one's last words, so add new entries above
 * it. Counts live in the prose: 33 + 33 + 34 makes 100, repeated in text, translit and howTo,
 * which must agree.
 */
export const SLEEP_ADHKAR = itemsOf("sleep", [
  {
    ...AYAT_AL_KURSI,
    reward:
      "من قرأها إذا أوى إلى فراشه لم يزل معه من الله حافظ ولا يقربه شيطان حتى يصبح [صحيح البخاري، كتاب فضائل القرآن]",
    rewardNL:
      "Wie dit vers leest als hij naar bed gaat, wordt door Allaah bewaakt, en geen satan nadert hem tot de ochtend [Sahih al-Bukhari]",
    rewardEN:
      "Whoever reads this verse on going to bed is guarded by Allaah, and no devil comes near him until the morning [Sahih al-Bukhari]",
    ...ONCE,
  },
  {
    ...BAQARAH_END,
    reward: "«مَنْ قَرَأَ بِالآيَتَيْنِ مِنْ آخِرِ سُورَةِ الْبَقَرَةِ فِي لَيْلَةٍ كَفَتَاهُ» [صحيح البخاري، كتاب فضائل القرآن]",
    rewardNL:
      "Wie 's nachts de laatste twee verzen van soera al-Baqarah leest, voor hem zijn ze genoeg [Sahih al-Bukhari]",
    rewardEN:
      "Whoever reads the last two verses of sura al-Baqarah at night, they are enough for him [Sahih al-Bukhari]",
    ...ONCE,
  },
  { ...AL_IKHLAAS, ...BLOWN },
  { ...AL_FALAQ, ...BLOWN },
  { ...AN_NAAS, ...BLOWN },
  {
    text: "﴿قُلۡ يَـٰٓأَيُّهَا ٱلۡكَٰفِرُونَ (١) لَآ أَعۡبُدُ مَا تَعۡبُدُونَ (٢) وَلَآ أَنتُمۡ عَٰبِدُونَ مَآ أَعۡبُدُ (٣) وَلَآ أَنَا۠ عَابِدࣱ مَّا عَبَدتُّمۡ (٤) وَلَآ أَنتُمۡ عَٰبِدُونَ مَآ أَعۡبُدُ (٥) لَكُمۡ دِينُكُمۡ وَلِيَ دِينِ (٦)﴾ [الكافرون: ١-٦]",
    textNL:
      "Vertaling van de betekenis: Zeg: o ongelovigen, ik aanbid niet wat jullie aanbidden, en jullie aanbidden niet wat ik aanbid. Ik zal niet aanbidden wat jullie aanbidden, en jullie zullen niet aanbidden wat ik aanbid. Jullie hebben jullie godsdienst en ik heb de mijne. [al-Kaafiroen: 1-6]",
    textEN:
      "Meaning: Say: O disbelievers, I do not worship what you worship, and you do not worship what I worship. I will not worship what you worship, and you will not worship what I worship. You have your religion and I have mine. [al-Kaafiroon: 1-6]",
    translit:
      "Qul yaa'ayyuha-l-kaafiroen, laa a3budu maa ta3budoen, walaa antum 3aabidoena maa a3bud, walaa anaa 3aabidun maa 3abattum, walaa antum 3aabidoena maa a3bud, lakum dienukum waliya dien",
    reward: "قال النبي ﷺ: اقرأها ثم نم على خاتمتها فإنها براءة من الشرك [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "De Profeet ﷺ zei: lees haar en ga na haar einde slapen, want zij maakt vrij van shirk [Soenan Abi Dawoed]",
    rewardEN: "The Prophet ﷺ said: read it and go to sleep at its end, for it frees one from shirk [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    text: "قراءة سورة السجدة وسورة الملك قبل النوم",
    textNL: "Lees voor het slapen soera as-Sadjdah (32) en soera al-Moelk (67).",
    textEN: "Read sura as-Sajdah (32) and sura al-Mulk (67) before sleep.",
    reward: "كان النبي ﷺ لا ينام حتى يقرأهما [جامع الترمذي، كتاب ثواب القرآن]",
    rewardNL: "De Profeet ﷺ sliep niet voordat hij ze had gelezen [Djaami' at-Tirmidhi]",
    rewardEN: "The Prophet ﷺ did not sleep until he had read them [Jami' at-Tirmidhi]",
  },
  {
    text: "قراءة سورة الإسراء وسورة الزمر قبل النوم",
    textNL: "Lees voor het slapen soera al-Israa' (17) en soera az-Zoemar (39).",
    textEN: "Read sura al-Israa' (17) and sura az-Zumar (39) before sleep.",
    reward: "كان النبي ﷺ لا ينام حتى يقرأهما [جامع الترمذي، كتاب الدعوات]",
    rewardNL: "De Profeet ﷺ sliep niet voordat hij ze had gelezen [Djaami' at-Tirmidhi]",
    rewardEN: "The Prophet ﷺ did not sleep until he had read them [Jami' at-Tirmidhi]",
  },
  {
    text: "«بِاسْمِكَ رَبِّ وَضَعْتُ جَنْبِي وَبِكَ أَرْفَعُهُ، إِنْ أَمْسَكْتَ نَفْسِي فَاغْفِرْ لَهَا، وَإِنْ أَرْسَلْتَهَا فَاحْفَظْهَا بِمَا تَحْفَظُ بِهِ عِبَادَكَ الصَّالِحِينَ» [صحيح البخاري، كتاب التوحيد]",
    textNL:
      "In Uw naam, mijn Heer, leg ik mij neer en met U sta ik weer op. Als U mijn ziel vasthoudt, vergeef haar dan, en als U haar laat gaan, bescherm haar dan zoals U Uw oprechte dienaren beschermt.",
    textEN:
      "In Your name, my Lord, I lie down and by You I rise again. If You keep my soul, forgive it, and if You let it go, protect it as You protect Your righteous servants.",
    translit:
      "Bi-smika rabbi wada3tu djanbie wabika arfa3uh, in amsakta nafsie fa-ghfir lahaa, wa'in arsaltahaa fa-hfadhhaa bimaa tahfadhu bihi 3ibaadaka-s-saalihien",
    reward: "علّمها النبي ﷺ لمن أوى إلى فراشه [صحيح البخاري، كتاب الدعوات]",
    rewardNL: "De Profeet ﷺ leerde dit aan wie naar bed gaat [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ taught this for whoever goes to bed [Sahih al-Bukhari]",
    howTo: "انفض فراشك أولًا، ثم قلها مرة واحدة",
    howToNL: "Klop eerst uw bed af, en zeg dit daarna één keer.",
    howToEN: "First dust off your bed, then say this once.",
  },
  {
    text: "«اللَّهُمَّ خَلَقْتَ نَفْسِي وَأَنْتَ تَوَفَّاهَا لَكَ مَمَاتُهَا وَمَحْيَاهَا إِنْ أَحْيَيْتَهَا فَاحْفَظْهَا وَإِنْ أَمَتَّهَا فَاغْفِرْ لَهَا اللَّهُمَّ إِنِّي أَسْأَلُكَ الْعَافِيَةَ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    textNL:
      "O Allaah, U hebt mijn ziel geschapen en U neemt haar tot U. Aan U behoren haar dood en haar leven. Als U haar laat leven, bescherm haar dan, en als U haar laat sterven, vergeef haar dan. O Allaah, ik vraag U om welzijn.",
    textEN:
      "O Allaah, You created my soul and You take it back. To You belong its death and its life. If You let it live, protect it, and if You let it die, forgive it. O Allaah, I ask You for well-being.",
    translit:
      "Allaahumma khalaqta nafsie wa'anta tawaffaahaa laka mamaatuhaa wamahyaahaa in ahyaytahaa fa-hfadhhaa wa'in amattahaa fa-ghfir lahaa, Allaahumma innie as'aluka-l-3aafiyah",
    reward:
      "أمر ابن عمر رضي الله عنهما رجلًا أن يقولها إذا أخذ مضجعه، وقال إنه سمعها من النبي ﷺ [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL:
      "Ibn 3Oemar droeg een man op dit bij het slapengaan te zeggen; hij had het van de Profeet ﷺ gehoord [Sahih Muslim]",
    rewardEN: "Ibn 3Umar told a man to say this on going to bed; he had heard it from the Prophet ﷺ [Sahih Muslim]",
    ...ONCE,
  },
  {
    text: "«اللَّهُمَّ قِنِي عَذَابَكَ يَوْمَ تَبْعَثُ عِبَادَكَ» [سنن أبي داود، كتاب الأدب]",
    textNL: "O Allaah, bescherm mij tegen Uw bestraffing op de Dag dat U Uw dienaren opwekt.",
    textEN: "O Allaah, protect me from Your punishment on the Day You raise Your servants.",
    translit: "Allaahumma qinie 3adhaabaka yawma tab3athu 3ibaadak",
    reward: "كان النبي ﷺ إذا أراد أن يرقد وضع يده اليمنى تحت خده ثم قالها [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "Wanneer de Profeet ﷺ ging slapen, legde hij zijn rechterhand onder zijn wang en zei dit [Soenan Abi Dawoed]",
    rewardEN: "When the Prophet ﷺ went to sleep, he put his right hand under his cheek and said this [Sunan Abi Dawud]",
    howTo: "ثلاث مرات، واليد اليمنى تحت الخد",
    howToNL: "Drie keer, met uw rechterhand onder uw wang.",
    howToEN: "Three times, with your right hand under your cheek.",
  },
  {
    text: "«بِاسْمِكَ أَمُوتُ وَأَحْيَا» [صحيح البخاري، كتاب الدعوات]",
    textNL: "In Uw naam sterf ik en leef ik.",
    textEN: "In Your name I die and I live.",
    translit: "Bi-smika amoetu wa'ahyaa",
    reward: "كان النبي ﷺ يقولها إذا أوى إلى فراشه [صحيح البخاري، كتاب الدعوات]",
    rewardNL: "De Profeet ﷺ zei dit wanneer hij naar bed ging [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ said this when he went to bed [Sahih al-Bukhari]",
    ...ONCE,
  },
  {
    text: "«سُبْحَانَ اللَّهِ (ثلاثاً وثلاثين) وَالْحَمْدُ لِلَّهِ (ثلاثاً وثلاثين) وَاللَّهُ أَكْبَرُ (أربعاً وثلاثينَ)» [حصن المسلم ١٠٦]",
    textNL: "Glorie aan Allaah (33 keer). Alle lof is voor Allaah (33 keer). Allaah is de Grootste (34 keer).",
    textEN: "Glory be to Allaah (33 times). All praise is for Allaah (33 times). Allaah is the Greatest (34 times).",
    translit: "Subhaana-llaah (33x), wa-l-hamdu lillaah (33x), wa-llaahu akbar (34x)",
    reward:
      "قال النبي ﷺ لعلي وفاطمة رضي الله عنهما: هو خير لكما من خادم [صحيح البخاري، كتاب فضائل أصحاب النبى صلى الله عليه وسلم]",
    rewardNL: "De Profeet ﷺ zei tegen 3Alie en Faatimah: dit is beter voor jullie dan een bediende [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ said to 3Alee and Faatimah: this is better for you than a servant [Sahih al-Bukhari]",
    howTo: "عند النوم: ثلاثًا وثلاثين تسبيحة، وثلاثًا وثلاثين تحميدة، وأربعًا وثلاثين تكبيرة",
    howToNL: "Voor het slapen: 33 keer subhaana-llaah, 33 keer al-hamdu lillaah en 34 keer Allaahu akbar.",
    howToEN: "Before sleep: 33 times subhaana-llaah, 33 times al-hamdu lillaah and 34 times Allaahu akbar.",
  },
  {
    text: "«اللَّهُمَّ رَبَّ السَّمَوَاتِ وَرَبَّ الأَرْضِ وَرَبَّ الْعَرْشِ الْعَظِيمِ رَبَّنَا وَرَبَّ كُلِّ شَىْءٍ فَالِقَ الْحَبِّ وَالنَّوَى وَمُنْزِلَ التَّوْرَاةِ وَالإِنْجِيلِ وَالْفُرْقَانِ أَعُوذُ بِكَ مِنْ شَرِّ كُلِّ شَىْءٍ أَنْتَ آخِذٌ بِنَاصِيَتِهِ اللَّهُمَّ أَنْتَ الأَوَّلُ فَلَيْسَ قَبْلَكَ شَىْءٌ وَأَنْتَ الآخِرُ فَلَيْسَ بَعْدَكَ شَىْءٌ وَأَنْتَ الظَّاهِرُ فَلَيْسَ فَوْقَكَ شَىْءٌ وَأَنْتَ الْبَاطِنُ فَلَيْسَ دُونَكَ شَىْءٌ اقْضِ عَنَّا الدَّيْنَ وَأَغْنِنَا مِنَ الْفَقْرِ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    textNL:
      "O Allaah, Heer van de hemelen, Heer van de aarde en Heer van de geweldige Troon, onze Heer en Heer van alles, Die het graan en de dadelpit doet splijten, Die de Thora, het Evangelie en de Furqaan heeft neergezonden: ik zoek toevlucht bij U tegen het kwaad van alles wat U bij de voorlok grijpt. O Allaah, U bent de Eerste, voor U was er niets. U bent de Laatste, na U is er niets. U bent de Zichtbare, boven U is er niets. U bent de Verborgene, niets is dichterbij dan U. Los onze schuld voor ons af en bevrijd ons van armoede.",
    textEN:
      "O Allaah, Lord of the heavens, Lord of the earth and Lord of the mighty Throne, our Lord and Lord of all things, Who splits the grain and the date stone, Who sent down the Torah, the Gospel and the Furqaan: I seek refuge with You from the evil of everything that You hold by the forelock. O Allaah, You are the First, nothing was before You. You are the Last, nothing is after You. You are the Manifest, nothing is above You. You are the Hidden, nothing is nearer than You. Settle our debt for us and free us from poverty.",
    translit:
      "Allaahumma rabba-s-samaawaati warabba-l-ardi warabba-l-3arshi-l-3adhiemi rabbanaa warabba kulli shay'in faaliqa-l-habbi wa-n-nawaa wamunzila-t-tawraati wa-l-indjieli wa-l-furqaani a3oedhu bika min sharri kulli shay'in anta aakhidhun binaasiyatih, Allaahumma anta-l-awwalu falaysa qablaka shay'un wa'anta-l-aakhiru falaysa ba3daka shay'un wa'anta-dh-dhaahiru falaysa fawqaka shay'un wa'anta-l-baatinu falaysa doenaka shay', iqdi 3anna-d-dayna wa'aghninaa mina-l-faqr",
    reward: "كان النبي ﷺ يأمر بها عند النوم، مضطجعًا على الشق الأيمن [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL: "De Profeet ﷺ droeg op dit bij het slapen te zeggen, liggend op de rechterzij [Sahih Muslim]",
    rewardEN: "The Prophet ﷺ told his companions to say this at sleep, lying on the right side [Sahih Muslim]",
    ...ONCE,
  },
  {
    text: "«الْحَمْدُ لِلَّهِ الَّذِي أَطْعَمَنَا وَسَقَانَا وَكَفَانَا وَآوَانَا فَكَمْ مِمَّنْ لاَ كَافِيَ لَهُ وَلاَ مُئْوِيَ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    textNL:
      "Alle lof is voor Allaah, Die ons te eten en te drinken gaf, voor ons zorgde en ons onderdak gaf. Hoevelen hebben niemand die voor hen zorgt en hun onderdak geeft!",
    textEN:
      "All praise is for Allaah, Who gave us food and drink, provided for us and sheltered us. How many have no one to provide for them or shelter them!",
    translit:
      "Al-hamdu lillaahi-lladhie at3amanaa wasaqaanaa wakafaanaa wa'aawaanaa fakam mimman laa kaafiya lahu walaa mu'wiy",
    reward: "كان النبي ﷺ يقولها إذا أوى إلى فراشه [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
    rewardNL: "De Profeet ﷺ zei dit wanneer hij naar bed ging [Sahih Muslim]",
    rewardEN: "The Prophet ﷺ said this when he went to bed [Sahih Muslim]",
    ...ONCE,
  },
  {
    ...AGAINST_ONES_OWN_EVIL,
    reward: "علّمها النبي ﷺ أبا بكر رضي الله عنه ليقولها إذا أصبح وإذا أمسى وإذا أخذ مضجعه [سنن أبي داود، كتاب الأدب]",
    rewardNL:
      "De Profeet ﷺ leerde Aboe Bakr dit te zeggen in de ochtend, in de avond en bij het slapengaan [Soenan Abi Dawoed]",
    rewardEN:
      "The Prophet ﷺ taught Abu Bakr to say this in the morning, in the evening and on going to bed [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    text: "«بِسْمِ اللَّهِ وَضَعْتُ جَنْبِي اللَّهُمَّ اغْفِرْ لِي ذَنْبِي وَأَخْسِئْ شَيْطَانِي وَفُكَّ رِهَانِي وَاجْعَلْنِي فِي النَّدِيِّ الأَعْلَى» [سنن أبي داود، كتاب الأدب]",
    textNL:
      "In de naam van Allaah leg ik mij neer. O Allaah, vergeef mij mijn zonde, verjaag mijn satan, maak mij vrij van wat mij bindt, en plaats mij in het hoogste gezelschap.",
    textEN:
      "In the name of Allaah I lie down. O Allaah, forgive me my sin, drive away my devil, release me from what binds me, and place me in the highest company.",
    translit:
      "Bismi-llaahi wada3tu djanbie, Allaahumma-ghfir lie dhanbie wa'akhsi' shaytaanie wafukka rihaanie wa-dj3alnie fi-n-nadiyyi-l-a3laa",
    reward: "كان النبي ﷺ يقولها إذا أخذ مضجعه من الليل [سنن أبي داود، كتاب الأدب]",
    rewardNL: "De Profeet ﷺ zei dit wanneer hij 's nachts ging liggen [Soenan Abi Dawoed]",
    rewardEN: "The Prophet ﷺ said this when he lay down at night [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    text: "«اللَّهُمَّ أَسْلَمْتُ وَجْهِي إِلَيْكَ، وَفَوَّضْتُ أَمْرِي إِلَيْكَ، وَأَلْجَأْتُ ظَهْرِي إِلَيْكَ، رَغْبَةً وَرَهْبَةً إِلَيْكَ، لاَ مَلْجَأَ وَلاَ مَنْجَا مِنْكَ إِلاَّ إِلَيْكَ، اللَّهُمَّ آمَنْتُ بِكِتَابِكَ الَّذِي أَنْزَلْتَ، وَبِنَبِيِّكَ الَّذِي أَرْسَلْتَ» [صحيح البخاري، كتاب الوضوء]",
    textNL:
      "O Allaah, ik geef mij aan U over, vertrouw mijn zaak aan U toe en zoek steun bij U, in hoop op U en in ontzag voor U. Er is geen schuilplaats en geen redding voor U dan bij U. O Allaah, ik geloof in Uw Boek dat U hebt neergezonden en in Uw profeet die U hebt gestuurd.",
    textEN:
      "O Allaah, I submit myself to You, entrust my affair to You and lean on You, in hope of You and in awe of You. There is no shelter and no escape from You except with You. O Allaah, I believe in Your Book that You sent down and in Your prophet whom You sent.",
    translit:
      "Allaahumma aslamtu wadjhie ilayk, wafawwadtu amrie ilayk, wa'aldja'tu dhahrie ilayk, raghbatan warahbatan ilayk, laa maldja'a walaa mandjaa minka illaa ilayk, Allaahumma aamantu bikitaabika-lladhie anzalt, wabinabiyyika-lladhie arsalt",
    reward: "من قالها ثم مات من ليلته مات على الفطرة، ولتكن آخر ما يتكلم به [صحيح البخاري، كتاب الوضوء]",
    rewardNL:
      "Wie dit zegt en die nacht sterft, sterft in het zuivere geloof; laat het uw laatste woorden zijn [Sahih al-Bukhari]",
    rewardEN:
      "Whoever says this and dies that night dies in the pure faith; let these be your last words [Sahih al-Bukhari]",
    howTo: "توضأ وضوءك للصلاة، ثم اضطجع على شقك الأيمن، ثم قلها",
    howToNL: "Verricht de wassing als voor het gebed, ga op uw rechterzij liggen en zeg dan dit.",
    howToEN: "Make wudoo as for prayer, lie down on your right side and then say this.",
  },
]);
