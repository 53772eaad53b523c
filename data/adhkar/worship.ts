import type { AdhkarGroup } from "./items";
import { GOOD_IN_BOTH_LIVES, SALAAT_ON_THE_PROPHET } from "./wordings";

/** Friday, fasting, charity, the pilgrimage and reading the Quran. */
export const WORSHIP: AdhkarGroup = {
  friday: [
    {
      ...SALAAT_ON_THE_PROPHET,
      reward: "«إِنَّ مِنْ أَفْضَلِ أَيَّامِكُمْ يَوْمَ الْجُمُعَةِ فَأَكْثِرُوا عَلَىَّ مِنَ الصَّلاَةِ فِيهِ» [سنن أبي داود، كتاب الوتر]",
      rewardNL:
        "De Profeet ﷺ zei: tot jullie beste dagen behoort de vrijdag; vraag dan dus veel om zegeningen over mij [Soenan Abi Dawoed]",
      rewardEN:
        "The Prophet ﷺ said: among the best of your days is Friday, so ask for many blessings upon me on it [Sunan Abi Dawud]",
      howTo: "أكثر منها يوم الجمعة",
      howToNL: "Zeg dit vaak op vrijdag.",
      howToEN: "Say this often on Friday.",
    },
    {
      text: "تحرّي ساعة الإجابة بالدعاء يوم الجمعة، وأرجاها آخر ساعة بعد العصر",
      textNL:
        "Zoek op vrijdag het uur waarin smeekbeden worden verhoord; het meest te hopen is het laatste uur na 3asr.",
      textEN:
        "On Friday, seek the hour in which supplications are answered; the most hopeful is the last hour after 3asr.",
      reward:
        "«فِيهِ سَاعَةٌ لاَ يُوَافِقُهَا عَبْدٌ مُسْلِمٌ، وَهْوَ قَائِمٌ يُصَلِّي، يَسْأَلُ اللَّهَ تَعَالَى شَيْئًا إِلاَّ أَعْطَاهُ إِيَّاهُ» [صحيح البخاري، كتاب الجمعة]",
      rewardNL:
        "Er is een uur in: een moslim die dan staat te bidden en Allaah iets vraagt, krijgt het van Hem [Sahih al-Bukhari]",
      rewardEN:
        "There is an hour in it: no Muslim stands praying then and asks Allaah for something but He gives it to him [Sahih al-Bukhari]",
    },
    {
      text: "الاغتسال يوم الجمعة والتبكير إلى المسجد",
      textNL: "Was u op vrijdag geheel en ga vroeg naar de moskee.",
      textEN: "Take a full bath on Friday and go early to the mosque.",
      reward: "من اغتسل ثم راح في الساعة الأولى فكأنما قرّب بدنة [صحيح البخاري، كتاب الجمعة]",
      rewardNL: "Wie zich wast en in het eerste uur gaat, is als iemand die een kameel offert [Sahih al-Bukhari]",
      rewardEN: "Whoever bathes and goes in the first hour is like one who offers a camel [Sahih al-Bukhari]",
    },
    {
      text: "قراءة سورة السجدة وسورة الإنسان في فجر الجمعة",
      textNL: "Lees in het fajr-gebed van vrijdag soera as-Sadjdah (32) en soera al-Insaan (76).",
      textEN: "Read sura as-Sajdah (32) and sura al-Insaan (76) in the fajr prayer of Friday.",
      reward: "كان النبي ﷺ يقرأ بهما في فجر الجمعة [صحيح البخاري، كتاب الجمعة]",
      rewardNL: "De Profeet ﷺ las ze in het fajr-gebed van vrijdag [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ read them in the fajr prayer of Friday [Sahih al-Bukhari]",
    },
    {
      text: "قراءة سورة الكهف",
      textNL: "Lees soera al-Kahf (18).",
      textEN: "Read sura al-Kahf (18).",
      reward: "«مَنْ حَفِظَ عَشْرَ آيَاتٍ مِنْ أَوَّلِ سُورَةِ الْكَهْفِ عُصِمَ مِنَ الدَّجَّالِ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL:
        "Wie tien verzen van het begin van soera al-Kahf uit het hoofd leert, wordt beschermd tegen de valse messias [Sahih Muslim]",
      rewardEN:
        "Whoever memorises ten verses from the beginning of sura al-Kahf is protected from the false messiah [Sahih Muslim]",
    },
  ],
  new_moon: [
    {
      text: "«اللَّهُمَّ أَهْلِلْهُ عَلَيْنَا بِالْيُمْنِ وَالإِيمَانِ وَالسَّلاَمَةِ وَالإِسْلاَمِ رَبِّي وَرَبُّكَ اللَّهُ» [جامع الترمذي، كتاب الدعوات]",
      textNL:
        "O Allaah, laat de nieuwe maan over ons opkomen met zegen, geloof, veiligheid en islam. Mijn Heer en jouw Heer is Allaah.",
      textEN:
        "O Allaah, let the new moon rise over us with blessing, faith, safety and Islam. My Lord and your Lord is Allaah.",
      translit:
        "Allaahumma ahlilhu 3alaynaa bi-l-yumni wa-l-iemaani wa-s-salaamati wa-l-islaami rabbie warabbuka-llaah",
      reward: "كان النبي ﷺ يقولها إذا رأى الهلال [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij de nieuwe maan zag [Djaami' at-Tirmidhi]",
      rewardEN: "The Prophet ﷺ said this when he saw the new moon [Jami' at-Tirmidhi]",
      howTo: "عند رؤية الهلال",
      howToNL: "Wanneer u de nieuwe maan ziet.",
      howToEN: "When you see the new moon.",
    },
  ],
  fasting: [
    {
      text: "«ذَهَبَ الظَّمَأُ وَابْتَلَّتِ الْعُرُوقُ وَثَبَتَ الأَجْرُ إِنْ شَاءَ اللَّهُ» [سنن أبي داود، كتاب الصوم]",
      textNL: "De dorst is voorbij, de aderen zijn gelaafd en de beloning staat vast, als Allaah het wil.",
      textEN: "The thirst is gone, the veins are moistened and the reward is certain, if Allaah wills.",
      translit: "Dhahaba-dh-dhama'u wa-btallati-l-3uroequ wathabata-l-adjru in shaa'a-llaah",
      reward: "كان النبي ﷺ يقولها إذا أفطر [سنن أبي داود، كتاب الصوم]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij het vasten verbrak [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this when he broke the fast [Sunan Abi Dawud]",
      howTo: "عند الإفطار",
      howToNL: "Bij het verbreken van het vasten.",
      howToEN: "On breaking the fast.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ بِرَحْمَتِكَ الَّتِي وَسِعَتْ كُلَّ شَيْءٍ أَنْ تَغْفِرَ لِي» [حصن المسلم ١٧٧]",
      textNL: "O Allaah, ik vraag U bij Uw barmhartigheid, die alles omvat, om mij te vergeven.",
      textEN: "O Allaah, I ask You by Your mercy, which encompasses all things, to forgive me.",
      translit: "Allaahumma innie as'aluka birahmatika-llatie wasi3at kulla shay'in an taghfira lie",
      reward: "«إِنَّ لِلصَّائِمِ عِنْدَ فِطْرِهِ لَدَعْوَةً مَا تُرَدُّ» [سنن ابن ماجه، كتاب الصيام]",
      rewardNL: "Wie vast, heeft bij het verbreken ervan een smeekbede die niet wordt afgewezen [Soenan Ibn Maadjah]",
      rewardEN: "Whoever fasts has, on breaking it, a supplication that is not turned away [Sunan Ibn Majah]",
      howTo: "عند الإفطار",
      howToNL: "Bij het verbreken van het vasten.",
      howToEN: "On breaking the fast.",
    },
    {
      text: "«إِنِّي صَائِمٌ» [صحيح البخاري، كتاب الصوم]",
      textNL: "Ik vast.",
      textEN: "I am fasting.",
      translit: "Innie saa'im",
      reward: "أمر النبي ﷺ الصائم أن يقولها إن قاتله أحد أو شاتمه [صحيح البخاري، كتاب الصوم]",
      rewardNL: "De Profeet ﷺ droeg wie vast op dit te zeggen als iemand hem aanvalt of uitscheldt [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ told whoever fasts to say this if someone fights or insults him [Sahih al-Bukhari]",
      howTo: "إذا أساء إليك أحد وأنت صائم",
      howToNL: "Als iemand u lastigvalt terwijl u vast.",
      howToEN: "If someone offends you while you are fasting.",
    },
    {
      text: "«أَفْطَرَ عِنْدَكُمُ الصَّائِمُونَ وَأَكَلَ طَعَامَكُمُ الأَبْرَارُ وَصَلَّتْ عَلَيْكُمُ الْمَلاَئِكَةُ» [سنن أبي داود، كتاب الأطعمة]",
      textNL:
        "Mogen de vastenden bij u hun vasten verbreken, de oprechten van uw eten eten en de engelen om zegeningen over u vragen.",
      textEN:
        "May those who fast break their fast with you, the righteous eat your food and the angels ask for blessings upon you.",
      translit: "Aftara 3indakumu-s-saa'imoena wa'akala ta3aamakumu-l-abraaru wasallat 3alaykumu-l-malaa'ikah",
      reward: "قالها النبي ﷺ لسعد بن عبادة رضي الله عنه لما أكل عنده [سنن أبي داود، كتاب الأطعمة]",
      rewardNL: "De Profeet ﷺ zei dit tegen Sa3d ibn 3Oebaadah toen hij bij hem had gegeten [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this to Sa3d ibn 3Ubaadah when he had eaten with him [Sunan Abi Dawud]",
      howTo: "لمن أفطرت عنده",
      howToNL: "Tegen uw gastheer, als u bij hem het vasten verbreekt.",
      howToEN: "To whoever invited you to break the fast.",
    },
    {
      text: "«اللَّهُمَّ إِنَّكَ عَفُوٌّ كَرِيمٌ تُحِبُّ الْعَفْوَ فَاعْفُ عَنِّي» [جامع الترمذي، كتاب الدعوات]",
      textNL: "O Allaah, U bent vergevend en edelmoedig, U houdt van vergeven; vergeef mij dus.",
      textEN: "O Allaah, You are pardoning and generous, You love to pardon, so pardon me.",
      translit: "Allaahumma innaka 3afuwwun kariemun tuhibbu-l-3afwa fa-3fu 3annie",
      reward: "علّمها النبي ﷺ عائشة رضي الله عنها لليلة القدر [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "De Profeet ﷺ leerde 3Aa'ishah dit voor de Nacht van al-Qadr [Djaami' at-Tirmidhi]",
      rewardEN: "The Prophet ﷺ taught 3Aa'ishah this for the Night of al-Qadr [Jami' at-Tirmidhi]",
      howTo: "في ليالي العشر الأواخر من رمضان",
      howToNL: "In de laatste tien nachten van Ramadan.",
      howToEN: "In the last ten nights of Ramadan.",
    },
  ],
  zakat: [
    {
      text: "«اللَّهُمَّ صَلِّ عَلَى آلِ أَبِي أَوْفَى» [صحيح البخاري، كتاب الزكاة]",
      textNL: "O Allaah, zegen de familie van Aboe Awfaa.",
      textEN: "O Allaah, bless the family of Abu Awfaa.",
      translit: "Allaahumma salli 3alaa aali abie awfaa",
      reward: "كان النبي ﷺ يدعو بهذا لمن جاءه بصدقته [صحيح البخاري، كتاب الزكاة]",
      rewardNL: "Zo bad de Profeet ﷺ voor wie hem zijn zakaat bracht [Sahih al-Bukhari]",
      rewardEN: "So the Prophet ﷺ prayed for whoever brought him his zakaat [Sahih al-Bukhari]",
      howTo: "يقولها من يأخذ الزكاة، ويسمّي من دفعها",
      howToNL: "Wie de zakaat ontvangt, zegt dit en noemt de naam van de gever.",
      howToEN: "Whoever receives the zakaat says this and names the giver.",
    },
    {
      text: "﴿رَبَّنَا تَقَبَّلۡ مِنَّآۖ إِنَّكَ أَنتَ ٱلسَّمِيعُ ٱلۡعَلِيمُ﴾ [البقرة: ١٢٧]",
      textNL:
        "Vertaling van de betekenis: Onze Heer, aanvaard het van ons. U bent de Alhorende, de Alwetende. [al-Baqarah: 127]",
      textEN: "Meaning: Our Lord, accept it from us. You are the All-Hearing, the All-Knowing. [al-Baqarah: 127]",
      translit: "Rabbanaa taqabbal minnaa, innaka anta-s-samie3u-l-3aliem",
      reward: "دعاء إبراهيم وإسماعيل عليهما السلام وهما يرفعان قواعد البيت [البقرة: ١٢٧]",
      rewardNL: "De smeekbede van Ibraahiem en Ismaa3iel, vrede zij met hen, toen zij het Huis bouwden [2:127]",
      rewardEN: "The supplication of Ibraaheem and Ismaa3eel, peace be upon them, as they built the House [2:127]",
      howTo: "عند إخراج الزكاة والصدقة",
      howToNL: "Wanneer u zakaat of een aalmoes geeft.",
      howToEN: "When you give zakaat or charity.",
    },
  ],
  hajj: [
    {
      text: "«لَبَّيْكَ اللَّهُمَّ لَبَّيْكَ لَبَّيْكَ لاَ شَرِيكَ لَكَ لَبَّيْكَ إِنَّ الْحَمْدَ وَالنِّعْمَةَ لَكَ وَالْمُلْكَ لاَ شَرِيكَ لَكَ» [صحيح مسلم، كتاب الحج]",
      textNL:
        "Hier ben ik, o Allaah, hier ben ik. Hier ben ik, U hebt geen deelgenoot, hier ben ik. De lof, de gunst en de heerschappij behoren aan U. U hebt geen deelgenoot.",
      textEN:
        "Here I am, O Allaah, here I am. Here I am, You have no partner, here I am. The praise, the favour and the dominion are Yours. You have no partner.",
      translit:
        "Labbayka-llaahumma labbayka labbayka laa sharieka laka labbayka inna-l-hamda wa-n-ni3mata laka wa-l-mulka laa sharieka lak",
      reward: "هي تلبية النبي ﷺ [صحيح مسلم، كتاب الحج]",
      rewardNL: "Dit is de talbiyah van de Profeet ﷺ [Sahih Muslim]",
      rewardEN: "This is the talbiyah of the Prophet ﷺ [Sahih Muslim]",
      howTo: "من الإحرام إلى رمي جمرة العقبة",
      howToNL: "Vanaf de ihraam tot het werpen bij de grote zuil.",
      howToEN: "From the ihraam until the stoning of the great pillar.",
    },
    {
      text: "رفع الصوت بالتلبية، والمرأة تخفضه",
      textNL: "Zeg de talbiyah met luide stem; vrouwen zeggen hem zacht.",
      textEN: "Say the talbiyah aloud; women say it softly.",
      reward: "أمر جبريل النبي ﷺ أن يأمر أصحابه بذلك [جامع الترمذي، كتاب الحج]",
      rewardNL: "Djibriel droeg de Profeet ﷺ op dit aan zijn metgezellen te zeggen [Djaami' at-Tirmidhi]",
      rewardEN: "Jibreel told the Prophet ﷺ to command his companions to do so [Jami' at-Tirmidhi]",
    },
    {
      text: "التكبير عند الحجر الأسود مع الإشارة إليه",
      textNL: "Wijs naar de Zwarte Steen en zeg: Allaahu akbar.",
      textEN: "Point to the Black Stone and say: Allaahu akbar.",
      reward: "كان النبي ﷺ كلما أتى على الركن أشار إليه وكبّر [صحيح البخاري، كتاب الطلاق]",
      rewardNL: "De Profeet ﷺ wees telkens naar de hoek wanneer hij er kwam, en zei de takbier [Sahih al-Bukhari]",
      rewardEN: "Each time the Prophet ﷺ came to the corner he pointed to it and said the takbeer [Sahih al-Bukhari]",
    },
    {
      ...GOOD_IN_BOTH_LIVES,
      reward: "كان النبي ﷺ يقولها بين الركنين [سنن أبي داود، كتاب المناسك]",
      rewardNL: "De Profeet ﷺ zei dit tussen de twee hoeken [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this between the two corners [Sunan Abi Dawud]",
      howTo: "في الطواف بين الركن اليماني والحجر الأسود",
      howToNL: "Bij de rondgang, tussen de Jemenitische hoek en de Zwarte Steen.",
      howToEN: "While circling, between the Yemeni corner and the Black Stone.",
    },
    {
      text: "﴿وَٱتَّخِذُواْ مِن مَّقَامِ إِبۡرَٰهِـۧمَ مُصَلࣰّىۖ﴾ [البقرة: ١٢٥]",
      textNL:
        "Vertaling van de betekenis: Neem de standplaats van Ibraahiem als plaats om te bidden. [al-Baqarah: 125]",
      textEN: "Meaning: Take the standing place of Ibraaheem as a place of prayer. [al-Baqarah: 125]",
      translit: "Wa-ttakhidhoe min maqaami ibraahiema musallaa",
      reward: "قرأها النبي ﷺ لما تقدم إلى مقام إبراهيم [صحيح مسلم، كتاب الحج]",
      rewardNL: "De Profeet ﷺ las dit toen hij naar de standplaats van Ibraahiem ging [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ read this when he went to the standing place of Ibraaheem [Sahih Muslim]",
      howTo: "بعد الطواف، ثم صلِّ ركعتين خلف المقام",
      howToNL: "Na de rondgang; bid daarna twee rak3ahs achter de standplaats.",
      howToEN: "After circling; then pray two rak3ahs behind the standing place.",
    },
    {
      text: "﴿إِنَّ ٱلصَّفَا وَٱلۡمَرۡوَةَ مِن شَعَآئِرِ ٱللَّهِۖ﴾ [البقرة: ١٥٨]",
      textNL: "Vertaling van de betekenis: As-Safaa en al-Marwah behoren tot de tekenen van Allaah. [al-Baqarah: 158]",
      textEN: "Meaning: As-Safaa and al-Marwah are among the symbols of Allaah. [al-Baqarah: 158]",
      translit: "Inna-s-safaa wa-l-marwata min sha3aa'iri-llaah",
      reward: "قرأها النبي ﷺ لما دنا من الصفا [صحيح مسلم، كتاب الحج]",
      rewardNL: "De Profeet ﷺ las dit toen hij as-Safaa naderde [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ read this when he came near as-Safaa [Sahih Muslim]",
      howTo: "عند الاقتراب من الصفا في أول السعي",
      howToNL: "Als u voor de eerste keer as-Safaa nadert.",
      howToEN: "When you first come near as-Safaa.",
    },
    {
      text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ، لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ، أَنْجَزَ وَعْدَهُ، وَنَصَرَ عَبْدَهُ، وَهَزَمَ الْأَحْزَابَ وَحْدَهُ» [حصن المسلم ٢٣٦]",
      translit:
        "Laa ilaaha illa-llaahu wahdahu laa sharieka lah, lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadier, laa ilaaha illa-llaahu wahdah, andjaza wa3dah, wanasara 3abdah, wahazama-l-ahzaaba wahdah",
      textNL:
        "Er is geen god dan Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. Er is geen god dan Allaah alleen. Hij kwam Zijn belofte na, hielp Zijn dienaar en versloeg de bondgenoten alleen.",
      textEN:
        "There is no god but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. There is no god but Allaah alone. He fulfilled His promise, helped His servant and defeated the confederates alone.",
      reward: "قالها النبي ﷺ ثلاث مرات على الصفا، ودعا بينها [صحيح مسلم، كتاب الحج]",
      rewardNL: "De Profeet ﷺ zei dit drie keer op as-Safaa en deed ertussen smeekbeden [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this three times on as-Safaa and made supplications in between [Sahih Muslim]",
      howTo: "على الصفا والمروة مستقبلًا القبلة، ثلاث مرات، مع الدعاء بينها",
      howToNL: "Op as-Safaa en al-Marwah, met uw gezicht naar de qiblah: drie keer, met smeekbeden ertussen.",
      howToEN: "On as-Safaa and al-Marwah, facing the qiblah: three times, with supplications in between.",
    },
    {
      text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ» [جامع الترمذي، كتاب الحج]",
      textNL:
        "Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat.",
      textEN:
        "None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things.",
      translit:
        "Laa ilaaha illa-llaahu wahdahu laa sharieka lahu lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadier",
      reward: "هي خير ما قاله النبي ﷺ والنبيون من قبله يوم عرفة [جامع الترمذي، كتاب الدعوات]",
      rewardNL:
        "Dit is het beste dat de Profeet ﷺ en de profeten voor hem op de dag van 3Arafah zeiden [Djaami' at-Tirmidhi]",
      rewardEN:
        "This is the best that the Prophet ﷺ and the prophets before him said on the day of 3Arafah [Jami' at-Tirmidhi]",
      howTo: "يوم عرفة، وأكثر فيه من الدعاء",
      howToNL: "Op de dag van 3Arafah, met veel andere smeekbeden.",
      howToEN: "On the day of 3Arafah, with many other supplications.",
    },
    {
      text: "الدعاء والتكبير والتهليل عند المشعر الحرام حتى يسفر الصبح",
      textNL:
        "Sta bij al-Mash3ar al-Haraam met uw gezicht naar de qiblah; doe smeekbeden en zeg de takbier en laa ilaaha illa-llaah tot het helder licht is.",
      textEN:
        "Stand at al-Mash3ar al-Haraam facing the qiblah; make supplications and say the takbeer and laa ilaaha illa-llaah until it is bright.",
      reward: "هكذا فعل النبي ﷺ في حجته [صحيح مسلم، كتاب الحج]",
      rewardNL: "Zo deed de Profeet ﷺ op zijn hadj [Sahih Muslim]",
      rewardEN: "So the Prophet ﷺ did on his hajj [Sahih Muslim]",
    },
    {
      text: "التكبير مع كل حصاة عند رمي الجمار",
      textNL: "Zeg bij elk steentje dat u naar de zuilen werpt: Allaahu akbar.",
      textEN: "With each pebble that you throw at the pillars, say: Allaahu akbar.",
      reward: "كان النبي ﷺ يكبّر مع كل حصاة [صحيح البخاري، كتاب الحج]",
      rewardNL: "De Profeet ﷺ zei bij elk steentje de takbier [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said the takbeer with each pebble [Sahih al-Bukhari]",
    },
    {
      text: "الدعاء طويلًا بعد رمي الجمرة الأولى والثانية مستقبلًا القبلة",
      textNL: "Blijf na de eerste en de tweede zuil staan met uw gezicht naar de qiblah, en doe lang smeekbeden.",
      textEN: "After the first and the second pillar, stand facing the qiblah and make supplications for a long time.",
      reward: "كان ابن عمر رضي الله عنهما يفعله ويقول: هكذا رأيت النبي ﷺ يفعل [صحيح البخاري، كتاب الحج]",
      rewardNL: "Ibn 3Oemar deed dit en zei: zo zag ik de Profeet ﷺ het doen [Sahih al-Bukhari]",
      rewardEN: "Ibn 3Umar did this and said: so I saw the Prophet ﷺ do [Sahih al-Bukhari]",
    },
    {
      text: "«بِسْمِ اللَّهِ وَاللَّهُ أَكْبَرُ» [سنن أبي داود، كتاب الضحايا]",
      textNL: "In de naam van Allaah, en Allaah is de Grootste.",
      textEN: "In the name of Allaah, and Allaah is the Greatest.",
      translit: "Bismi-llaahi wa-llaahu akbar",
      reward: "قالها النبي ﷺ لما ذبح أضحيته [سنن أبي داود، كتاب الضحايا]",
      rewardNL: "De Profeet ﷺ zei dit toen hij zijn offerdier slachtte [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ said this when he slaughtered his sacrifice [Sunan Abi Dawud]",
      howTo: "عند ذبح الهدي",
      howToNL: "Bij het slachten van het offerdier.",
      howToEN: "On slaughtering the sacrificial animal.",
    },
    {
      text: "الدعاء عند شرب ماء زمزم",
      textNL: "Doe een smeekbede wanneer u zamzam-water drinkt.",
      textEN: "Make a supplication when you drink zamzam water.",
      reward: "«مَاءُ زَمْزَمَ لِمَا شُرِبَ لَهُ» [سنن ابن ماجه، كتاب المناسك]",
      rewardNL: "Het water van zamzam is voor datgene waarvoor het wordt gedronken [Soenan Ibn Maadjah]",
      rewardEN: "The water of zamzam is for whatever it is drunk for [Sunan Ibn Majah]",
    },
  ],
  recitation: [
    {
      text: "«أَعُوذُ بِاللَّهِ السَّمِيعِ الْعَلِيمِ مِنَ الشَّيْطَانِ الرَّجِيمِ مِنْ هَمْزِهِ وَنَفْخِهِ وَنَفْثِهِ» [سنن أبي داود، كتاب الصلاة]",
      textNL:
        "Ik zoek toevlucht bij Allaah, de Alhorende, de Alwetende, tegen de vervloekte satan, tegen de waanzin, de hoogmoed en de dichtkunst die van hem komen.",
      textEN:
        "I seek refuge with Allaah, the All-Hearing, the All-Knowing, from the accursed Satan, from the madness, the pride and the poetry that come from him.",
      translit: "A3oedhu bi-llaahi-s-samie3i-l-3aliemi mina-sh-shaytaani-r-radjiemi min hamzihi wanafkhihi wanafthih",
      reward: "﴿فَإِذَا قَرَأۡتَ ٱلۡقُرۡءَانَ فَٱسۡتَعِذۡ بِٱللَّهِ مِنَ ٱلشَّيۡطَٰنِ ٱلرَّجِيمِ﴾ [النحل: ٩٨]",
      rewardNL: "Wanneer je de Qur'aan leest, zoek dan toevlucht bij Allaah tegen de vervloekte satan [16:98]",
      rewardEN: "When you read the Qur'aan, seek refuge with Allaah from the accursed Satan [16:98]",
      howTo: "قبل القراءة",
      howToNL: "Voordat u begint te lezen.",
      howToEN: "Before you begin to read.",
    },
    {
      text: "«سَجَدَ وَجْهِيَ لِلَّذِي خَلَقَهُ وَشَقَّ سَمْعَهُ وَبَصَرَهُ بِحَوْلِهِ وَقُوَّتِهِ» [جامع الترمذي، أبواب السفر]",
      textNL:
        "Mijn gezicht knielt neer voor Hem Die het schiep en het door Zijn macht en kracht gehoor en gezicht gaf.",
      textEN: "My face prostrates to Him Who created it and by His might and power gave it hearing and sight.",
      translit: "Sadjada wadjhiya lilladhie khalaqahu washaqqa sam3ahu wabasarahu bihawlihi waquwwatih",
      reward: "كان النبي ﷺ يقولها في سجود القرآن بالليل [جامع الترمذي، أبواب السفر]",
      rewardNL: "De Profeet ﷺ zei dit 's nachts in de neerknieling bij de Qur'aan [Djaami' at-Tirmidhi]",
      rewardEN: "The Prophet ﷺ said this at night in the prostration of the Qur'aan [Jami' at-Tirmidhi]",
      howTo: "في سجود التلاوة",
      howToNL: "In de neerknieling bij een vers dat daarom vraagt.",
      howToEN: "In the prostration at a verse that calls for it.",
    },
    {
      text: "المداومة على قراءة القرآن كل يوم",
      textNL: "Lees elke dag uit de Qur'aan.",
      textEN: "Read from the Qur'aan every day.",
      reward: "«اقْرَءُوا الْقُرْآنَ فَإِنَّهُ يَأْتِي يَوْمَ الْقِيَامَةِ شَفِيعًا لأَصْحَابِهِ» [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL:
        "Lees de Qur'aan, want op de Dag der Opstanding komt hij als voorspreker voor zijn metgezellen [Sahih Muslim]",
      rewardEN:
        "Read the Qur'aan, for on the Day of Resurrection it comes as an intercessor for its companions [Sahih Muslim]",
    },
  ],
};
