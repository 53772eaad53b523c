/*
 * Builds a constant table that maps keys for places and journeys to ordered lists of devotional
 * entries in Arabic, Dutch and English. Most entries are written out in full, while a few take
 * part of their fields from shared constants through object spread, either the wording or the
 * fields that stand where a reward would. Those spreads run while the module loads, so both
 * imported modules must have finished evaluating first. Only the AdhkarGroup part of the items
 * import is erased; GENERAL_MERIT stays a run-time dependency, and an import cycle back to this
 * table could fail on reading it before it is initialised.
 */
import { type AdhkarGroup, GENERAL_MERIT } from "./items";
import { PERFECT_WORDS } from "./wordings";

/**
 * Spread position decides which value wins. PERFECT_WORDS comes first in its travel_route entry,
 * so the reward and howTo below it override fields of the same name. GENERAL_MERIT follows the
 * texts in market and entering_town, where no reward is spelled out; a same-named field written
 * above it would be overwritten, one below it kept. List order often follows the visit: mosque
 * goes from the way there, through entering and the two rak3ahs, to leaving, whereas home puts
 * leaving before entering. In the first travel_route entry the quoted text is a report, so howTo
 * supplies the words to say.
 */
export const PLACES: AdhkarGroup = {
  home: [
    {
      text: "«بِسْمِ اللَّهِ تَوَكَّلْتُ عَلَى اللَّهِ لاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ» [سنن أبي داود، كتاب الأدب]",
      textNL: "In de naam van Allaah. Ik vertrouw op Allaah. Er is geen macht en geen kracht dan door Allaah.",
      textEN: "In the name of Allaah. I put my trust in Allaah. There is no might and no power except through Allaah.",
      translit: "Bismi-llaahi tawakkaltu 3ala-llaahi laa hawla walaa quwwata illaa bi-llaah",
      reward: "يقال له: هديت وكفيت ووقيت، فتتنحى له الشياطين [سنن أبي داود، كتاب الأدب]",
      rewardNL:
        "Tegen wie dit zegt, wordt gezegd: u bent geleid, u hebt genoeg en u bent beschermd; en de satans gaan voor hem opzij [Soenan Abi Dawoed]",
      rewardEN:
        "To whoever says this it is said: you are guided, provided for and protected; and the devils move aside for him [Sunan Abi Dawud]",
      howTo: "عند الخروج من البيت",
      howToNL: "Bij het verlaten van het huis.",
      howToEN: "On leaving the house.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ أَنْ أَضِلَّ أَوْ أُضَلَّ أَوْ أَزِلَّ أَوْ أُزَلَّ أَوْ أَظْلِمَ أَوْ أُظْلَمَ أَوْ أَجْهَلَ أَوْ يُجْهَلَ عَلَىَّ» [سنن أبي داود، كتاب الأدب]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen dwalen of tot dwaling gebracht worden, struikelen of ten val gebracht worden, onrecht doen of onrecht lijden, en tegen dwaas handelen of dwaas behandeld worden.",
      textEN:
        "O Allaah, I seek refuge with You from straying or being led astray, from slipping or being made to slip, from doing wrong or being wronged, and from acting foolishly or being treated foolishly.",
      translit:
        "Allaahumma innie a3oedhu bika an adilla aw udalla aw azilla aw uzalla aw adhlima aw udhlama aw adjhala aw yudjhala 3alayy",
      reward:
        "قالت أم سلمة رضي الله عنها: ما خرج النبي ﷺ من بيتي قط إلا رفع طرفه إلى السماء وقالها [سنن أبي داود، كتاب الأدب]",
      rewardNL:
        "Oemm Salamah vertelde dat de Profeet ﷺ nooit haar huis verliet zonder naar de hemel op te kijken en dit te zeggen [Soenan Abi Dawoed]",
      rewardEN:
        "Umm Salamah said that the Prophet ﷺ never left her house without looking up to the sky and saying this [Sunan Abi Dawud]",
      howTo: "عند الخروج من البيت",
      howToNL: "Bij het verlaten van het huis.",
      howToEN: "On leaving the house.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَ الْمَوْلِجِ وَخَيْرَ الْمَخْرَجِ بِسْمِ اللَّهِ وَلَجْنَا وَبِسْمِ اللَّهِ خَرَجْنَا وَعَلَى اللَّهِ رَبِّنَا تَوَكَّلْنَا» [سنن أبي داود، كتاب الأدب]",
      textNL:
        "O Allaah, ik vraag U om een goede binnenkomst en een goed vertrek. In de naam van Allaah komen wij binnen, in de naam van Allaah gaan wij naar buiten, en op Allaah, onze Heer, vertrouwen wij.",
      textEN:
        "O Allaah, I ask You for a good entering and a good leaving. In the name of Allaah we enter, in the name of Allaah we leave, and in Allaah, our Lord, we put our trust.",
      translit:
        "Allaahumma innie as'aluka khayra-l-mawlidji wakhayra-l-makhradji bismi-llaahi waladjnaa wabismi-llaahi kharadjnaa wa3ala-llaahi rabbinaa tawakkalnaa",
      reward: "من ذكر الله عند دخوله بيته قال الشيطان: لا مبيت لكم [صحيح مسلم، كتاب الأشربة]",
      rewardNL:
        "Wie Allaah gedenkt als hij zijn huis binnengaat, in diens huis vindt de satan geen plaats voor de nacht [Sahih Muslim]",
      rewardEN:
        "When someone remembers Allaah on entering his house, Satan finds no place there for the night [Sahih Muslim]",
      howTo: "عند دخول البيت، ثم سلم على أهلك",
      howToNL: "Bij het binnengaan; groet daarna uw huisgenoten.",
      howToEN: "On entering; then greet your family.",
    },
  ],
  toilet: [
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْخُبُثِ وَالْخَبَائِثِ» [صحيح البخاري، كتاب الوضوء]",
      textNL: "O Allaah, ik zoek toevlucht bij U tegen de kwade djinn, mannelijk en vrouwelijk.",
      textEN: "O Allaah, I seek refuge with You from the evil jinn, male and female.",
      translit: "Allaahumma innie a3oedhu bika mina-l-khubuthi wa-l-khabaa'ith",
      reward: "كان النبي ﷺ يقولها إذا دخل الخلاء [صحيح البخاري، كتاب الوضوء]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij naar het toilet ging [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this when he went to the lavatory [Sahih al-Bukhari]",
      howTo: "قبل الدخول",
      howToNL: "Voordat u het toilet binnengaat.",
      howToEN: "Before you enter the lavatory.",
    },
    {
      text: "«غُفْرَانَكَ» [سنن أبي داود، كتاب الطهارة]",
      textNL: "Ik vraag U om vergeving.",
      textEN: "I ask for Your forgiveness.",
      translit: "Ghufraanak",
      reward: "كان النبي ﷺ يقولها إذا خرج من الخلاء [سنن أبي داود، كتاب الطهارة]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij het toilet verliet [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this when he left the lavatory [Sunan Abi Dawud]",
      howTo: "بعد الخروج",
      howToNL: "Nadat u het toilet hebt verlaten.",
      howToEN: "After you have left the lavatory.",
    },
  ],
  mosque: [
    {
      text: "«اللَّهُمَّ اجْعَلْ فِي قَلْبِي نُورًا وَفِي لِسَانِي نُورًا وَاجْعَلْ فِي سَمْعِي نُورًا وَاجْعَلْ فِي بَصَرِي نُورًا وَاجْعَلْ مِنْ خَلْفِي نُورًا وَمِنْ أَمَامِي نُورًا وَاجْعَلْ مِنْ فَوْقِي نُورًا وَمِنْ تَحْتِي نُورًا. اللَّهُمَّ أَعْطِنِي نُورًا» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL:
        "O Allaah, plaats licht in mijn hart en licht op mijn tong, plaats licht in mijn gehoor en licht in mijn ogen, plaats licht achter mij en licht voor mij, en plaats licht boven mij en licht onder mij. O Allaah, schenk mij licht.",
      textEN:
        "O Allaah, place light in my heart and light on my tongue, place light in my hearing and light in my sight, place light behind me and light before me, and place light above me and light beneath me. O Allaah, grant me light.",
      translit:
        "Allaahumma-dj3al fie qalbie noeran wafie lisaanie noeran wa-dj3al fie sam3ie noeran wa-dj3al fie basarie noeran wa-dj3al min khalfie noeran wamin amaamie noeran wa-dj3al min fawqie noeran wamin tahtie noeraa. Allaahumma a3tinie noeraa",
      reward: "قالها النبي ﷺ وهو خارج إلى صلاة الفجر [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ zei dit toen hij naar het fajr-gebed ging [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this on his way to the fajr prayer [Sahih Muslim]",
      howTo: "في الطريق إلى المسجد",
      howToNL: "Op weg naar de moskee.",
      howToEN: "On the way to the mosque.",
    },
    {
      text: "«أَعُوذُ بِاللَّهِ الْعَظِيمِ وَبِوَجْهِهِ الْكَرِيمِ وَسُلْطَانِهِ الْقَدِيمِ مِنَ الشَّيْطَانِ الرَّجِيمِ» [سنن أبي داود، كتاب الصلاة]",
      textNL:
        "Ik zoek toevlucht bij Allaah, de Geweldige, bij Zijn edele Aangezicht en Zijn eeuwige heerschappij, tegen de vervloekte satan.",
      textEN:
        "I seek refuge with Allaah, the Almighty, with His noble Face and His eternal dominion, from the accursed Satan.",
      translit:
        "A3oedhu bi-llaahi-l-3adhiemi wabiwadjhihi-l-kariemi wasultaanihi-l-qadiemi mina-sh-shaytaani-r-radjiem",
      reward: "إذا قال ذلك قال الشيطان: حفظ مني سائر اليوم [سنن أبي داود، كتاب الصلاة]",
      rewardNL: "Over wie dit zegt, zegt de satan: hij is de rest van de dag tegen mij beschermd [Soenan Abi Dawoed]",
      rewardEN: "Of whoever says this Satan says: he is protected from me for the rest of the day [Sunan Abi Dawud]",
      howTo: "عند دخول المسجد، وتقدم الرجل اليمنى",
      howToNL: "Bij het binnengaan van de moskee, met de rechtervoet eerst.",
      howToEN: "On entering the mosque, right foot first.",
    },
    {
      text: "«اللَّهُمَّ افْتَحْ لِي أَبْوَابَ رَحْمَتِكَ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL: "O Allaah, open voor mij de poorten van Uw barmhartigheid.",
      textEN: "O Allaah, open for me the gates of Your mercy.",
      translit: "Allaahumma-ftah lie abwaaba rahmatik",
      reward: "أمر النبي ﷺ بها عند دخول المسجد [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ droeg op dit te zeggen bij het binnengaan van de moskee [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ told us to say this on entering the mosque [Sahih Muslim]",
      howTo: "عند دخول المسجد",
      howToNL: "Bij het binnengaan van de moskee.",
      howToEN: "On entering the mosque.",
    },
    {
      text: "صلاة ركعتين قبل الجلوس في المسجد",
      textNL: "Bid twee rak3ahs voordat u in de moskee gaat zitten.",
      textEN: "Pray two rak3ahs before you sit down in the mosque.",
      reward: "أمر بها النبي ﷺ من دخل المسجد قبل أن يجلس [صحيح البخاري، كتاب التهجد]",
      rewardNL: "De Profeet ﷺ droeg dit op aan wie de moskee binnengaat [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ told whoever enters the mosque to do this [Sahih al-Bukhari]",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ مِنْ فَضْلِكَ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      textNL: "O Allaah, ik vraag U om Uw gunst.",
      textEN: "O Allaah, I ask You of Your bounty.",
      translit: "Allaahumma innie as'aluka min fadlik",
      reward: "أمر النبي ﷺ بها عند الخروج من المسجد [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "De Profeet ﷺ droeg op dit te zeggen bij het verlaten van de moskee [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ told us to say this on leaving the mosque [Sahih Muslim]",
      howTo: "عند الخروج من المسجد، وتقدم الرجل اليسرى",
      howToNL: "Bij het verlaten van de moskee, met de linkervoet eerst.",
      howToEN: "On leaving the mosque, left foot first.",
    },
  ],
  market: [
    {
      text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ يُحْيِي وَيُمِيتُ وَهُوَ حَىٌّ لاَ يَمُوتُ بِيَدِهِ الْخَيْرُ كُلُّهُ وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ» [سنن ابن ماجه، كتاب التجارات]",
      textNL:
        "Er is geen god dan Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe. Hij geeft leven en laat sterven, en Hij is de Levende Die niet sterft. In Zijn hand is al het goede, en Hij is tot alles in staat.",
      textEN:
        "There is no god but Allaah alone, without partner. His is the dominion and His is the praise. He gives life and causes death, and He is the Living Who does not die. In His hand is all good, and He has power over all things.",
      translit:
        "Laa ilaaha illa-llaahu wahdahu laa sharieka lahu lahu-l-mulku walahu-l-hamdu yuhyie wayumietu wahuwa hayyun laa yamoetu biyadihi-l-khayru kulluhu wahuwa 3alaa kulli shay'in qadier",
      ...GENERAL_MERIT,
      howTo: "عند دخول السوق",
      howToNL: "Bij het binnengaan van de markt of een winkel.",
      howToEN: "On entering the market or a shop.",
    },
  ],
  travel_route: [
    {
      text: "«كُنَّا إِذَا صَعِدْنَا كَبَّرْنَا، وَإِذَا نَزَلْنَا سَبَّحْنَا» [صحيح البخاري، كتاب الجهاد والسير]",
      textNL: 'Als wij omhoog gingen, zeiden wij "Allaahu akbar", en als wij afdaalden, zeiden wij "subhaana-llaah".',
      textEN: 'When we went up we said "Allaahu akbar", and when we went down we said "subhaana-llaah".',
      translit: "Kunnaa idhaa sa3idnaa kabbarnaa, wa'idhaa nazalnaa sabbahnaa",
      reward: "من فعل الصحابة رضي الله عنهم في أسفارهم [صحيح البخاري، كتاب الجهاد والسير]",
      rewardNL: "Zo deden de metgezellen op hun reizen [Sahih al-Bukhari]",
      rewardEN: "This is what the companions did on their journeys [Sahih al-Bukhari]",
      howTo: "قل: الله أكبر، في الصعود، وسبحان الله، في النزول",
      howToNL: 'Zeg "Allaahu akbar" als de weg stijgt en "subhaana-llaah" als hij daalt.',
      howToEN: 'Say "Allaahu akbar" when the road rises and "subhaana-llaah" when it descends.',
    },
    {
      ...PERFECT_WORDS,
      reward:
        "من نزل منزلا فقالها لم يضره شيء حتى يرتحل من منزله ذلك [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
      rewardNL: "Wie ergens halt houdt en dit zegt, hem schaadt niets totdat hij die plaats verlaat [Sahih Muslim]",
      rewardEN: "Whoever stops at a place and says this, nothing harms him until he leaves that place [Sahih Muslim]",
      howTo: "عند النزول للراحة أو المبيت",
      howToNL: "Als u onderweg halt houdt om te rusten of te overnachten.",
      howToEN: "When you stop on the way to rest or spend the night.",
    },
    {
      text: "«سَمَّعَ سَامِعٌ بِحَمْدِ اللَّهِ وَحُسْنِ بَلاَئِهِ عَلَيْنَا رَبَّنَا صَاحِبْنَا وَأَفْضِلْ عَلَيْنَا عَائِذًا بِاللَّهِ مِنَ النَّارِ» [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
      textNL:
        "Moge wie hoort getuigen van onze lof aan Allaah en van Zijn goede gaven aan ons. Onze Heer, wees met ons en schenk ons Uw gunst. Ik zoek toevlucht bij Allaah tegen het Vuur.",
      textEN:
        "May whoever hears bear witness to our praise of Allaah and to His good favours to us. Our Lord, be with us and grant us Your bounty. I seek refuge with Allaah from the Fire.",
      translit:
        "Samma3a saami3un bihamdi-llaahi wahusni balaa'ihi 3alaynaa rabbanaa saahibnaa wa'afdil 3alaynaa 3aa'idhan bi-llaahi mina-n-naar",
      reward: "كان النبي ﷺ يقولها إذا كان في سفر وأسحر [صحيح مسلم، كتاب الذكر والدعاء والتوبة والاستغفار]",
      rewardNL: "De Profeet ﷺ zei dit op reis, aan het einde van de nacht [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this on a journey, at the end of the night [Sahih Muslim]",
      howTo: "في السفر، قبيل الفجر",
      howToNL: "Op reis, kort voor de dageraad.",
      howToEN: "On a journey, shortly before dawn.",
    },
  ],
  entering_town: [
    {
      text: "«اللَّهُمَّ رَبَّ السَّمَوَاتِ السَّبْعِ وَمَا أَظْلَلْنَ، وَرَبَّ الأَرَضِينَ السَّبْعِ وَمَا أَقْلَلْنَ، وَرَبَّ الشَّياطِينِ وَمَا أَضْلَلْنَ، وَرَبَّ الرِّيَاحِ وَمَا ذَرَيْنَ، أَسْأَلُكَ خَيْرَ هَذِهِ الْقَرْيَةِ، وَخَيْرَ أَهْلِهَا، وَخَيْرَ مَا فِيهَا، وَأَعُوذُ بِكَ مِنْ شَرِّهَا، وَشَرِّ أَهْلِهَا، وَشَرِّ مَا فِيهَا» [حصن المسلم ٢٠٨]",
      textNL:
        "O Allaah, Heer van de zeven hemelen en wat zij overschaduwen, Heer van de zeven aarden en wat zij dragen, Heer van de satans en wie zij laten dwalen, Heer van de winden en wat zij verstrooien: ik vraag U om het goede van deze plaats, het goede van haar bewoners en het goede van wat erin is, en ik zoek toevlucht bij U tegen haar kwaad, het kwaad van haar bewoners en het kwaad van wat erin is.",
      textEN:
        "O Allaah, Lord of the seven heavens and what they shade, Lord of the seven earths and what they carry, Lord of the devils and those they lead astray, Lord of the winds and what they scatter: I ask You for the good of this place, the good of its people and the good of what is in it, and I seek refuge with You from its evil, the evil of its people and the evil of what is in it.",
      translit:
        "Allaahumma rabba-s-samaawaati-s-sab3i wamaa adhlaln, warabba-l-aradiena-s-sab3i wamaa aqlaln, warabba-sh-shayaatieni wamaa adlaln, warabba-r-riyaahi wamaa dharayn, as'aluka khayra haadhihi-l-qaryah, wakhayra ahlihaa, wakhayra maa fiehaa, wa'a3oedhu bika min sharrihaa, washarri ahlihaa, washarri maa fiehaa",
      ...GENERAL_MERIT,
      howTo: "عند رؤية البلد الذي تريد دخوله",
      howToNL: "Als u de plaats ziet die u gaat binnengaan.",
      howToEN: "When you see the place that you are about to enter.",
    },
  ],
  graveyard: [
    {
      text: "«السَّلاَمُ عَلَيْكُمْ أَهْلَ الدِّيَارِ مِنَ الْمُؤْمِنِينَ وَالْمُسْلِمِينَ وَإِنَّا إِنْ شَاءَ اللَّهُ لَلَاحِقُونَ أَسْأَلُ اللَّهَ لَنَا وَلَكُمْ الْعَافِيَةَ» [صحيح مسلم، كتاب الجنائز]",
      textNL:
        "Vrede zij met jullie, gelovigen en moslims die hier verblijven. Als Allaah het wil, volgen ook wij. Ik vraag Allaah om welzijn voor ons en voor jullie.",
      textEN:
        "Peace be upon you, believers and Muslims who dwell here. If Allaah wills, we too will follow. I ask Allaah for well-being for us and for you.",
      translit:
        "As-salaamu 3alaykum ahla-d-diyaari mina-l-mu'miniena wa-l-muslimiena wa'innaa in shaa'a-llaahu lalaahiqoena as'alu-llaaha lanaa walakumu-l-3aafiyah",
      reward: "كان النبي ﷺ يعلمها أصحابه إذا خرجوا إلى المقابر [صحيح مسلم، كتاب الجنائز]",
      rewardNL:
        "De Profeet ﷺ leerde dit aan zijn metgezellen voor wanneer zij naar de begraafplaats gingen [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ taught this to his companions for when they went to the graveyard [Sahih Muslim]",
      howTo: "عند دخول المقبرة",
      howToNL: "Bij het binnengaan van de begraafplaats.",
      howToEN: "On entering the graveyard.",
    },
  ],
};
