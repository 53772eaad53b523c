/*
 * Holds the supplications and advice for times of hardship, as plain data grouped by category id.
 * Each entry carries Arabic wording with Dutch and English beside it, what is told of its merit,
 * and sometimes a transliteration or a note on use. Entries hold neither id nor count, because
 * AdhkarTexts leaves those out and itemsOf derives them from the category id and the place in the
 * list. Two entries borrow shared fields by spreading: the plague entry takes its three reward
 * fields from GENERAL_MERIT, and the one under stings starts from PERFECT_WORDS.
 */
import { type AdhkarGroup, GENERAL_MERIT } from "./items";
import { PERFECT_WORDS } from "./wordings";

/**
 * The order inside each list matters: itemsOf numbers by place, so with the id "drought" the
 * second entry becomes drought_2, and putting a new one before it would turn it into drought_3 and
 * shift people's counts. Add at the end. Under stings, the spread must stay first, since later
 * keys win and its own reward and howTo fields have to replace any that PERFECT_WORDS brings. Not
 * every entry has translit (the first under drought has none) or howTo, so readers must cope with
 * their absence. AdhkarGroup is keyed by plain string, so the compiler won't catch a misspelt
 * category id here.
 */
export const HARDSHIP: AdhkarGroup = {
  drought: [
    {
      text: "الإكثار من الاستغفار طلبا للمطر",
      textNL: "Vraag Allaah veel om vergeving als de regen uitblijft.",
      textEN: "Ask Allaah much for forgiveness when the rain stays away.",
      reward: "قال نوح عليه السلام لقومه: استغفروا ربكم يرسل السماء عليكم مدرارا [نوح: ١٠-١١]",
      rewardNL:
        "Noeh zei tegen zijn volk: vraag jullie Heer om vergeving, dan stuurt Hij jullie overvloedige regen [71:10-11]",
      rewardEN: "Nooh said to his people: ask your Lord for forgiveness, and He will send you abundant rain [71:10-11]",
    },
    {
      text: "«اللَّهُمَّ أَغِثْنَا، اللَّهُمَّ أَغِثْنَا، اللَّهُمَّ أَغِثْنَا» [صحيح البخاري، كتاب الاستسقاء]",
      textNL: "O Allaah, schenk ons regen. O Allaah, schenk ons regen. O Allaah, schenk ons regen.",
      textEN: "O Allaah, send us rain. O Allaah, send us rain. O Allaah, send us rain.",
      translit: "Allaahumma aghithnaa, Allaahumma aghithnaa, Allaahumma aghithnaa",
      reward: "رفع النبي ﷺ يديه في خطبة الجمعة ودعا بها فنزل المطر [صحيح البخاري، كتاب الاستسقاء]",
      rewardNL: "De Profeet ﷺ hief tijdens de vrijdagpreek zijn handen en bad dit, en het regende [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ raised his hands in the Friday sermon and prayed this, and it rained [Sahih al-Bukhari]",
    },
    {
      text: "«اللَّهُمَّ اسْقِنَا غَيْثًا مُغِيثًا مَرِيئًا مَرِيعاً نَافِعًا غَيْرَ ضَارٍّ عَاجِلاً غَيْرَ آجِلٍ» [سنن أبي داود، كتاب الاستسقاء]",
      textNL:
        "O Allaah, geef ons een regen die redt, die weldadig en vruchtbaar is, die nut heeft en niet schaadt, spoedig en zonder uitstel.",
      textEN:
        "O Allaah, give us rain that saves, that is wholesome and brings growth, that benefits and does not harm, soon and without delay.",
      translit:
        "Allaahumma-sqinaa ghaythan mughiethan marie'an marie3an naafi3an ghayra daarrin 3aadjilan ghayra aadjil",
      reward: "دعا بها النبي ﷺ فأطبقت عليهم السماء [سنن أبي داود، كتاب الاستسقاء]",
      rewardNL: "De Profeet ﷺ bad dit, en de hemel trok dicht [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ prayed this, and the sky clouded over [Sunan Abi Dawud]",
    },
  ],
  floods: [
    {
      text: "«اللَّهُمَّ حَوَالَيْنَا وَلاَ عَلَيْنَا، اللَّهُمَّ عَلَى الآكَامِ وَالظِّرَابِ وَبُطُونِ الأَوْدِيَةِ وَمَنَابِتِ الشَّجَرِ» [صحيح البخاري، كتاب الاستسقاء]",
      textNL:
        "O Allaah, om ons heen en niet op ons. O Allaah, op de heuvels en hoogten, in de dalen en waar bomen groeien.",
      textEN:
        "O Allaah, around us and not upon us. O Allaah, upon the hills and heights, in the valleys and where trees grow.",
      translit:
        "Allaahumma hawaalaynaa walaa 3alaynaa, Allaahumma 3ala-l-aakaami wa-dh-dhiraabi wabutoeni-l-awdiyati wamanaabiti-sh-shadjar",
      reward: "دعا بها النبي ﷺ حين كثر المطر وخيف منه، فانقطع [صحيح البخاري، كتاب الاستسقاء]",
      rewardNL: "De Profeet ﷺ bad dit toen er te veel regen viel, en de regen hield op [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ prayed this when there was too much rain, and the rain stopped [Sahih al-Bukhari]",
      howTo: "إذا خيف الضرر من كثرة المطر",
      howToNL: "Als u schade door zware regen vreest.",
      howToEN: "When you fear harm from heavy rain.",
    },
  ],
  poverty: [
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْفَقْرِ وَالْقِلَّةِ وَالذِّلَّةِ وَأَعُوذُ بِكَ مِنْ أَنْ أَظْلِمَ أَوْ أُظْلَمَ» [سنن أبي داود، كتاب الوتر]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen armoede, gebrek en vernedering, en ik zoek toevlucht bij U tegen het doen of ondergaan van onrecht.",
      textEN:
        "O Allaah, I seek refuge with You from poverty, want and humiliation, and I seek refuge with You from doing wrong or being wronged.",
      translit:
        "Allaahumma innie a3oedhu bika mina-l-faqri wa-l-qillati wa-dh-dhillati wa'a3oedhu bika min an adhlima aw udhlam",
      reward: "كان النبي ﷺ يقولها [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ bad dit [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ used to pray this [Sunan Abi Dawud]",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْجُوعِ فَإِنَّهُ بِئْسَ الضَّجِيعُ وَأَعُوذُ بِكَ مِنَ الْخِيَانَةِ فَإِنَّهَا بِئْسَتِ الْبِطَانَةُ» [سنن أبي داود، كتاب الوتر]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen honger, want die is een slechte bedgenoot, en ik zoek toevlucht bij U tegen verraad, want dat is een slechte vertrouweling.",
      textEN:
        "O Allaah, I seek refuge with You from hunger, for it is an evil bedfellow, and I seek refuge with You from treachery, for it is an evil confidant.",
      translit:
        "Allaahumma innie a3oedhu bika mina-l-djoe3i fa'innahu bi'sa-d-dadjie3u wa'a3oedhu bika mina-l-khiyaanati fa'innahaa bi'sati-l-bitaanah",
      reward: "كان النبي ﷺ يقولها [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ bad dit [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ used to pray this [Sunan Abi Dawud]",
    },
    {
      text: "﴿رَبِّ إِنِّي لِمَآ أَنزَلۡتَ إِلَيَّ مِنۡ خَيۡرࣲ فَقِيرࣱ﴾ [القصص: ٢٤]",
      textNL: "Vertaling van de betekenis: Mijn Heer, ik heb elk goed nodig dat U mij neerzendt. [al-Qasas: 24]",
      textEN: "Meaning: My Lord, I am in need of any good that You send down to me. [al-Qasas: 24]",
      translit: "Rabbi innie limaa anzalta ilayya min khayrin faqier",
      reward: "دعاء موسى عليه السلام حين وصل إلى مدين [القصص: ٢٣-٢٤]",
      rewardNL: "De smeekbede van Moesaa toen hij in Madyan was aangekomen [28:23-24]",
      rewardEN: "The supplication of Moosaa when he had arrived in Madyan [28:23-24]",
    },
  ],
  enemy_fear: [
    {
      text: "«اللَّهُمَّ إِنَّا نَجْعَلُكَ فِي نُحُورِهِمْ وَنَعُوذُ بِكَ مِنْ شُرُورِهِمْ» [سنن أبي داود، كتاب الوتر]",
      textNL: "O Allaah, wij stellen U tegenover hen en zoeken toevlucht bij U tegen hun kwaad.",
      textEN: "O Allaah, we set You before them and seek refuge with You from their evil.",
      translit: "Allaahumma innaa nadj3aluka fie nuhoerihim wana3oedhu bika min shuroerihim",
      reward: "كان النبي ﷺ يقولها إذا خاف قوما [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij mensen vreesde [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this when he feared a people [Sunan Abi Dawud]",
    },
    {
      text: "﴿حَسۡبُنَا ٱللَّهُ وَنِعۡمَ ٱلۡوَكِيلُ﴾ [آل عمران: ١٧٣]",
      textNL: "Vertaling van de betekenis: Allaah is ons genoeg, en Hij is de beste Beschermer. [Aal 3Imraan: 173]",
      textEN: "Meaning: Allaah is enough for us, and He is the best Guardian. [Aal 3Imraan: 173]",
      translit: "Hasbuna-llaahu wani3ma-l-wakiel",
      reward:
        "قالها إبراهيم عليه السلام حين ألقي في النار، وقالها محمد ﷺ حين قيل له: إن الناس قد جمعوا لكم [صحيح البخاري، كتاب التفسير]",
      rewardNL:
        "Ibraahiem zei dit toen hij in het vuur werd geworpen, en Moehammad ﷺ toen hem werd gezegd dat een leger zich tegen hen verzamelde [Sahih al-Bukhari]",
      rewardEN:
        "Ibraaheem said this when he was thrown into the fire, and Muhammad ﷺ when he was told that an army was gathering against them [Sahih al-Bukhari]",
    },
    {
      text: "«اللَّهُمَّ اكْفِنِيهِمْ بِمَا شِئْتَ» [صحيح مسلم، كتاب الزهد والرقائق]",
      textNL: "O Allaah, bescherm mij tegen hen zoals U wilt.",
      textEN: "O Allaah, protect me from them as You will.",
      translit: "Allaahumma-kfiniehim bimaa shi't",
      reward: "قالها غلام مؤمن أراد ملك ظالم قتله، فأنجاه الله [صحيح مسلم، كتاب الزهد والرقائق]",
      rewardNL:
        "Een gelovige jongen zei dit toen een onrechtvaardige koning hem wilde doden, en Allaah redde hem [Sahih Muslim]",
      rewardEN: "A believing boy said this when an unjust king wanted him killed, and Allaah saved him [Sahih Muslim]",
    },
    {
      text: "«اللَّهُمَّ رَبَّ السَّمَاوَاتِ السَّبْعِ، وَرَبَّ الْعَرْشِ الْعَظِيمِ، كُنْ لِي جَارًا مِنْ فُلاَنِ بْنِ فُلاَنٍ وَأَحْزَابِهِ مِنْ خَلاَئِقِكَ، أَنْ يَفْرُطَ عَلَيَّ أَحَدٌ مِنْهُمْ أَوْ يَطْغَى، عَزَّ جَارُكَ، وَجَلَّ ثَنَاؤُكَ، وَلا إِلَهَ إِلا أَنْتَ» [الأدب المفرد، كتاب الدعاء]",
      textNL:
        "O Allaah, Heer van de zeven hemelen en Heer van de geweldige Troon, wees mijn Beschermer tegen die en die en zijn aanhang onder Uw schepselen, zodat niemand van hen mij kwaad doet of onderdrukt. Machtig is wie U beschermt, verheven is Uw lof, en er is geen god dan U.",
      textEN:
        "O Allaah, Lord of the seven heavens and Lord of the mighty Throne, be my Protector against so-and-so and his followers among Your creatures, so that none of them wrongs or oppresses me. Mighty is the one You protect, exalted is Your praise, and there is no god but You.",
      translit:
        "Allaahumma rabba-s-samaawaati-s-sab3, warabba-l-3arshi-l-3adhiem, kun lie djaaran min fulaani bni fulaanin wa'ahzaabihi min khalaa'iqik, an yafruta 3alayya ahadun minhum aw yatghaa, 3azza djaaruk, wadjalla thanaa'uk, walaa ilaaha illaa ant",
      reward: "أوصى بها ابن مسعود رضي الله عنه من خاف ظلم حاكم [الأدب المفرد، كتاب الدعاء]",
      rewardNL: "Ibn Mas3oed raadde dit aan wie het onrecht van een heerser vreest [al-Adab al-Mufrad]",
      rewardEN: "Ibn Mas3ood advised this to whoever fears the injustice of a ruler [al-Adab al-Mufrad]",
      howTo: "سم من تخافه مكان: فلان بن فلان",
      howToNL: 'Noem in plaats van "fulaani bni fulaan" wie u vreest.',
      howToEN: 'Name the one you fear in place of "fulaani bni fulaan".',
    },
  ],
  eclipse: [
    {
      text: "«فَإِذَا رَأَيْتُمْ ذَلِكَ فَادْعُوا اللَّهَ وَكَبِّرُوا، وَصَلُّوا وَتَصَدَّقُوا» [صحيح البخاري، كتاب الكسوف]",
      textNL: 'Als jullie dat zien, smeek Allaah dan, zeg "Allaahu akbar", bid en geef aalmoezen.',
      textEN: 'When you see that, supplicate to Allaah, say "Allaahu akbar", pray and give charity.',
      translit: "Fa'idhaa ra'aytum dhaalika fa-d3u-llaaha wakabbiroe, wasalloe watasaddaqoe",
      reward:
        "قالها النبي ﷺ بعد صلاة الكسوف: إن الشمس والقمر آيتان من آيات الله لا يخسفان لموت أحد ولا لحياته [صحيح البخاري، كتاب الكسوف]",
      rewardNL:
        "De Profeet ﷺ zei dit na het gebed bij een zonsverduistering: de zon en de maan zijn twee tekenen van Allaah, en zij verduisteren niet om iemands dood of leven [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ said this after the eclipse prayer: the sun and the moon are two signs of Allaah, and they are not eclipsed for anyone's death or life [Sahih al-Bukhari]",
    },
  ],
  epidemic: [
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْبَرَصِ وَالْجُنُونِ وَالْجُذَامِ وَمِنْ سَيِّئِ الأَسْقَامِ» [سنن أبي داود، كتاب الوتر]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen witte huidziekte, krankzinnigheid, melaatsheid en kwade ziekten.",
      textEN: "O Allaah, I seek refuge with You from white skin disease, madness, leprosy and evil diseases.",
      translit: "Allaahumma innie a3oedhu bika mina-l-barasi wa-l-djunoeni wa-l-djudhaami wamin sayyi'i-l-asqaam",
      reward: "كان النبي ﷺ يقولها [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ bad dit [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ used to pray this [Sunan Abi Dawud]",
    },
    {
      text: "«إِذَا سَمِعْتُمْ بِالطَّاعُونِ بِأَرْضٍ فَلاَ تَدْخُلُوهَا، وَإِذَا وَقَعَ بِأَرْضٍ وَأَنْتُمْ بِهَا فَلاَ تَخْرُجُوا مِنْهَا» [صحيح البخاري، كتاب الطب]",
      textNL:
        "Als jullie horen dat er pest is in een land, ga er dan niet heen, en als de pest uitbreekt waar jullie zijn, vertrek dan niet.",
      textEN: "When you hear of plague in a land, do not go there, and when it breaks out where you are, do not leave.",
      translit:
        "Idhaa sami3tum bi-t-taa3oeni bi'ardin falaa tadkhuloehaa, wa'idhaa waqa3a bi'ardin wa'antum bihaa falaa takhrudjoe minhaa",
      ...GENERAL_MERIT,
      howTo: "الزم التوقي ولا تنقل المرض إلى غيرك",
      howToNL: "Neem voorzorg en breng de ziekte niet over op anderen.",
      howToEN: "Take precautions and do not carry the illness to others.",
    },
  ],
  stings: [
    {
      ...PERFECT_WORDS,
      reward:
        "قال النبي ﷺ لرجل لدغته عقرب: لو قلتها حين أمسيت لم تضرك [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
      rewardNL:
        "De Profeet ﷺ zei tegen een man die door een schorpioen was gestoken: had je dit 's avonds gezegd, dan had hij je niet geschaad [Sahih Muslim]",
      rewardEN:
        "The Prophet ﷺ said to a man stung by a scorpion: had you said this in the evening, it would not have harmed you [Sahih Muslim]",
      howTo: "في المساء",
      howToNL: "In de avond.",
      howToEN: "In the evening.",
    },
  ],
  night_fright: [
    {
      text: "«أَعُوذُ بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ غَضَبِهِ وَشَرِّ عِبَادِهِ وَمِنْ هَمَزَاتِ الشَّيَاطِينِ وَأَنْ يَحْضُرُونِ» [سنن أبي داود، كتاب الطب]",
      textNL:
        "Ik zoek toevlucht bij de volmaakte woorden van Allaah tegen Zijn toorn en het kwaad van Zijn dienaren, tegen de ingevingen van de satans en tegen hun aanwezigheid bij mij.",
      textEN:
        "I seek refuge in the perfect words of Allaah from His anger and the evil of His servants, from the promptings of the devils and from their coming near me.",
      translit:
        "A3oedhu bikalimaati-llaahi-t-taammati min ghadabihi washarri 3ibaadihi wamin hamazaati-sh-shayaatieni wa'an yahduroen",
      reward: "كان النبي ﷺ يعلمهم هذه الكلمات من الفزع [سنن أبي داود، كتاب الطب]",
      rewardNL: "De Profeet ﷺ leerde hun deze woorden tegen schrik [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ taught them these words against fright [Sunan Abi Dawud]",
      howTo: "عند الفزع في النوم",
      howToNL: "Als u in de slaap schrikt.",
      howToEN: "When you are frightened in your sleep.",
    },
    {
      text: "التفل عن اليسار والاستعاذة بالله من شر الرؤيا المكروهة وعدم ذكرها لأحد",
      textNL:
        "Spuw na een nare droom licht en droog naar links, zoek toevlucht bij Allaah tegen het kwaad ervan en vertel de droom aan niemand.",
      textEN:
        "After a bad dream spit lightly and dryly to your left, seek refuge with Allaah from its evil and tell the dream to no one.",
      reward: "إذا فعل ذلك لم تضره [صحيح البخاري، كتاب التعبير]",
      rewardNL: "Wie dit doet, hem schaadt de droom niet [Sahih al-Bukhari]",
      rewardEN: "Whoever does this is not harmed by the dream [Sahih al-Bukhari]",
    },
  ],
};
