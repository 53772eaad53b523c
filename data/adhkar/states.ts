/*
 * Holds remembrances and supplications for particular situations, such as anger, debt, rain or
 * pain, as plain data with no functions. Each situation is a key whose value is an ordered list of
 * entries, and an entry carries its wording, its reward or basis and often a usage hint in Arabic,
 * Dutch and English side by side. Some entries are completed by spreading in shared objects: one
 * import supplies fields that several entries reuse, while two others supply wordings to which a
 * reward specific to the situation is added here. The spreads run once, when the module loads, so
 * the imported constants must already be initialised by then.
 */
import { type AdhkarGroup, GENERAL_MERIT } from "./items";
import { OPEN_UP_MY_BREAST, YOONUS_IN_THE_FISH } from "./wordings";

/**
 * Spread order matters, because a later key replaces an earlier one of the same name. The entries
 * built on YOONUS_IN_THE_FISH and OPEN_UP_MY_BREAST spread first, so the reward fields written
 * below win; entries with GENERAL_MERIT write no reward of their own. Keep the unsuffixed, NL and
 * EN variants of a field in step, since each holds the same content for one language. translit is
 * a single string for both translations and is left out where text is an instruction instead of
 * words to recite: the first waswas entry has none, and its howTo gives the phrase to say.
 */
export const STATES: AdhkarGroup = {
  anger: [
    {
      text: "«أَعُوذُ بِاللَّهِ مِنَ الشَّيْطَانِ الرَّجِيمِ» [صحيح البخاري، كتاب الأدب]",
      textNL: "Ik zoek toevlucht bij Allaah tegen de vervloekte satan.",
      textEN: "I seek refuge with Allaah from the accursed Satan.",
      translit: "A3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem",
      reward: "قال النبي ﷺ عن رجل غضب: إني لأعلم كلمة لو قالها لذهب عنه ما يجد [صحيح البخاري، كتاب الأدب]",
      rewardNL:
        "De Profeet ﷺ zei over een man die boos was: ik ken woorden waarmee zijn woede zou verdwijnen, als hij ze zei [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ said of a man who was angry: I know words that would make his anger go if he said them [Sahih al-Bukhari]",
      howTo: "عند الغضب",
      howToNL: "Als u boos wordt.",
      howToEN: "When you get angry.",
    },
    {
      text: "السكوت عند الغضب",
      textNL: "Zwijg als u boos bent.",
      textEN: "Keep silent when you are angry.",
      reward: "قال النبي ﷺ: وإذا غضبت فاسكت [الأدب المفرد، كتاب الغضب]",
      rewardNL: "De Profeet ﷺ zei: als je boos wordt, zwijg dan [al-Adab al-Mufrad]",
      rewardEN: "The Prophet ﷺ said: when you get angry, be silent [al-Adab al-Mufrad]",
    },
    {
      text: "الجلوس أو الاضطجاع عند الغضب",
      textNL: "Ga zitten als u staat en boos wordt; ga liggen als de woede dan niet verdwijnt.",
      textEN: "Sit down if you are standing when you get angry; lie down if the anger does not leave you.",
      reward: "أمر به النبي ﷺ [سنن أبي داود، كتاب الأدب]",
      rewardNL: "De Profeet ﷺ droeg dit op [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told us to do this [Sunan Abi Dawud]",
    },
  ],
  distress: [
    {
      text: "«لاَ إِلَهَ إِلاَّ اللَّهُ الْعَظِيمُ الْحَلِيمُ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ الْعَرْشِ الْعَظِيمِ، لاَ إِلَهَ إِلاَّ اللَّهُ رَبُّ السَّمَوَاتِ وَرَبُّ الْعَرْشِ الْكَرِيمِ» [صحيح البخاري، كتاب التوحيد]",
      textNL:
        "Er is geen god dan Allaah, de Geweldige, de Verdraagzame. Er is geen god dan Allaah, de Heer van de geweldige Troon. Er is geen god dan Allaah, de Heer van de hemelen en de Heer van de edele Troon.",
      textEN:
        "There is no god but Allaah, the Almighty, the Forbearing. There is no god but Allaah, the Lord of the mighty Throne. There is no god but Allaah, the Lord of the heavens and the Lord of the noble Throne.",
      translit:
        "Laa ilaaha illa-llaahu-l-3adhiemu-l-haliem, laa ilaaha illa-llaahu rabbu-l-3arshi-l-3adhiem, laa ilaaha illa-llaahu rabbu-s-samaawaati warabbu-l-3arshi-l-kariem",
      reward: "كان النبي ﷺ يدعو بهن عند الكرب [صحيح البخاري، كتاب التوحيد]",
      rewardNL: "De Profeet ﷺ bad met deze woorden als hij in nood was [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ prayed with these words in distress [Sahih al-Bukhari]",
      howTo: "عند الكرب",
      howToNL: "In nood en benauwenis.",
      howToEN: "In distress.",
    },
    {
      ...YOONUS_IN_THE_FISH,
      reward: "دعوة يونس عليه السلام، لم يدع بها رجل مسلم في شيء قط إلا استجاب الله له [جامع الترمذي، كتاب الدعوات]",
      rewardNL:
        "De smeekbede van Yoenoes in de vis; geen moslim vraagt hiermee ooit om iets zonder dat Allaah hem verhoort [Djaami' at-Tirmidhi]",
      rewardEN:
        "The supplication of Yoonus in the fish; no Muslim ever asks for anything with it without Allaah answering him [Jami' at-Tirmidhi]",
    },
    {
      text: "«اللَّهُمَّ إِنِّي عَبْدُكَ، ابْنُ عَبْدِكَ، ابْنُ أَمَتِكَ، نَاصِيَتِي بِيَدِكَ، مَاضٍ فِيَّ حُكْمُكَ، عَدْلٌ فِيَّ قَضَاؤُكَ، أَسْأَلُكَ بِكُــــلِّ اسْمٍ هُوَ لَكَ، سَمَّيْتَ بِهِ نَفْسَكَ، أَوْ أَنْزَلْتَهُ فِي كِتَابِكَ، أَوْ عَلَّمْتَهُ أَحَداً مِنْ خَلْقِكَ، أَوِ اسْتَأْثَرْتَ بِهِ فِي عِلْمِ الغَيْبِ عِنْدَكَ، أَنْ تَجْعَلَ القُرْآنَ رَبِيعَ قَلْبِي، وَنُورَ صَدْرِي، وَجَلاَءَ حُزْنِي، وَذَهَابَ هَمِّي» [حصن المسلم ١٢٠]",
      textNL:
        "O Allaah, ik ben Uw dienaar, de zoon van Uw dienaar en Uw dienares. Mijn voorlok is in Uw hand, Uw oordeel over mij wordt uitgevoerd en Uw besluit over mij is rechtvaardig. Ik vraag U bij elke naam die U toebehoort, waarmee U Uzelf hebt genoemd, die U in Uw Boek hebt neergezonden, die U een van Uw schepselen hebt geleerd of die U bij Uzelf in het verborgene hebt bewaard: maak de Qur'aan de lente van mijn hart, het licht van mijn borst, de verdrijver van mijn verdriet en het einde van mijn zorg.",
      textEN:
        "O Allaah, I am Your servant, the son of Your servant and of Your maidservant. My forelock is in Your hand, Your judgement upon me is carried out and Your decree for me is just. I ask You by every name that is Yours, by which You have named Yourself, which You sent down in Your Book, taught to any of Your creation or kept with Yourself in the unseen: make the Qur'aan the spring of my heart, the light of my breast, the remover of my sorrow and the end of my worry.",
      translit:
        "Allaahumma innie 3abduk, ibnu 3abdik, ibnu amatik, naasiyatie biyadik, maadin fiyya hukmuk, 3adlun fiyya qadaa'uk, as'aluka bikulli-smin huwa lak, sammayta bihi nafsak, aw anzaltahu fie kitaabik, aw 3allamtahu ahadan min khalqik, awi-sta'tharta bihi fie 3ilmi-l-ghaybi 3indak, an tadj3ala-l-qur'aana rabie3a qalbie, wanoera sadrie, wadjalaa'a huznie, wadhahaaba hammie",
      ...GENERAL_MERIT,
      howTo: "عند الهم والحزن",
      howToNL: "Bij zorgen en verdriet.",
      howToEN: "In worry and grief.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْهَمِّ وَالْحَزَنِ وَالْعَجْزِ وَالْكَسَلِ وَالْبُخْلِ وَالْجُبْنِ وَضَلَعِ الدَّيْنِ وَغَلَبَةِ الرِّجَالِ» [صحيح البخاري، كتاب الجهاد والسير]",
      textNL:
        "O Allaah, ik zoek toevlucht bij U tegen zorg en verdriet, tegen onvermogen en luiheid, tegen gierigheid en lafheid, en tegen de last van schulden en de overmacht van mensen.",
      textEN:
        "O Allaah, I seek refuge with You from worry and grief, from inability and laziness, from miserliness and cowardice, and from the burden of debt and being overpowered by people.",
      translit:
        "Allaahumma innie a3oedhu bika mina-l-hammi wa-l-hazani wa-l-3adjzi wa-l-kasali wa-l-bukhli wa-l-djubni wadala3i-d-dayni waghalabati-r-ridjaal",
      reward: "كان النبي ﷺ يكثر أن يقولها [صحيح البخاري، كتاب الأطعمة]",
      rewardNL: "De Profeet ﷺ zei dit vaak [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this often [Sahih al-Bukhari]",
    },
    {
      text: "«اللَّهُمَّ رَحْمَتَكَ أَرْجُو فَلاَ تَكِلْنِي إِلَى نَفْسِي طَرْفَةَ عَيْنٍ وَأَصْلِحْ لِي شَأْنِي كُلَّهُ لاَ إِلَهَ إِلاَّ أَنْتَ» [سنن أبي داود، كتاب الأدب]",
      textNL:
        "O Allaah, op Uw barmhartigheid hoop ik. Laat mij geen ogenblik aan mijzelf over en maak al mijn zaken in orde. Er is geen god dan U.",
      textEN:
        "O Allaah, it is Your mercy that I hope for. Do not leave me to myself for the blink of an eye, and set right all my affairs. There is no god but You.",
      translit:
        "Allaahumma rahmataka ardjoe falaa takilnie ilaa nafsie tarfata 3aynin wa'aslih lie sha'nie kullahu laa ilaaha illaa ant",
      reward: "سماها النبي ﷺ دعوات المكروب [سنن أبي داود، كتاب الأدب]",
      rewardNL: "De Profeet ﷺ noemde dit de smeekbede van wie in nood is [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ called this the supplication of one in distress [Sunan Abi Dawud]",
    },
    {
      text: "«اللَّهُ اللَّهُ رَبِّي لاَ أُشْرِكُ بِهِ شَيْئًا» [سنن أبي داود، كتاب الوتر]",
      textNL: "Allaah, Allaah is mijn Heer. Ik ken Hem in niets een deelgenoot toe.",
      textEN: "Allaah, Allaah is my Lord. I associate nothing with Him.",
      translit: "Allaahu-llaahu rabbie laa ushriku bihi shay'aa",
      reward: "علمها النبي ﷺ أسماء بنت عميس رضي الله عنها لتقولها عند الكرب [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ leerde dit aan Asmaa' bint 3Oemays om in nood te zeggen [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ taught this to Asmaa' bint 3Umays to say in distress [Sunan Abi Dawud]",
    },
  ],
  debt: [
    {
      text: "«اللَّهُمَّ اكْفِنِي بِحَلاَلِكَ عَنْ حَرَامِكَ وَأَغْنِنِي بِفَضْلِكَ عَمَّنْ سِوَاكَ» [جامع الترمذي، كتاب الدعوات]",
      textNL:
        "O Allaah, geef mij genoeg aan wat U hebt toegestaan, zodat ik niet nodig heb wat U hebt verboden, en maak mij door Uw gunst onafhankelijk van ieder ander dan U.",
      textEN:
        "O Allaah, suffice me with what You made lawful, so that I do not need what You forbade, and by Your bounty make me independent of all but You.",
      translit: "Allaahumma-kfinie bihalaalika 3an haraamika wa'aghninie bifadlika 3amman siwaak",
      reward: "لو كان عليك مثل جبل دينا أداه الله عنك [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "Al had u een schuld zo groot als een berg, Allaah zou hem voor u voldoen [Djaami' at-Tirmidhi]",
      rewardEN: "Even if you had a debt like a mountain, Allaah would settle it for you [Jami' at-Tirmidhi]",
      howTo: "إذا كان عليك دين",
      howToNL: "Als u een schuld hebt.",
      howToEN: "When you are in debt.",
    },
    {
      text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْمَأْثَمِ وَالْمَغْرَمِ» [صحيح البخاري، كتاب الأذان]",
      textNL: "O Allaah, ik zoek toevlucht bij U tegen zonde en schuld.",
      textEN: "O Allaah, I seek refuge with You from sin and debt.",
      translit: "Allaahumma innie a3oedhu bika mina-l-ma'thami wa-l-maghram",
      reward:
        "كان النبي ﷺ يدعو بها في الصلاة، وقال: إن الرجل إذا غرم حدث فكذب ووعد فأخلف [صحيح البخاري، كتاب فى الاستقراض]",
      rewardNL:
        "De Profeet ﷺ bad dit in het gebed en zei: wie schulden heeft, spreekt en liegt, belooft en breekt zijn belofte [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ prayed this in the prayer and said: a man in debt speaks and lies, promises and breaks his promise [Sahih al-Bukhari]",
      howTo: "في الصلاة قبل السلام",
      howToNL: "In het gebed, vóór de afsluitende groet.",
      howToEN: "In the prayer, before the closing salaam.",
    },
  ],
  waswas: [
    {
      text: "الاستعاذة بالله والانتهاء عن الوسوسة",
      textNL: "Zoek toevlucht bij Allaah en houd op met de gedachte.",
      textEN: "Seek refuge with Allaah and stop the thought.",
      reward: "أمر به النبي ﷺ من قال له الشيطان: من خلق ربك؟ [صحيح البخاري، كتاب بدء الخلق]",
      rewardNL:
        "De Profeet ﷺ droeg dit op aan wie de satan influistert: wie heeft je Heer geschapen? [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ told whoever hears Satan whisper 'who created your Lord?' to do this [Sahih al-Bukhari]",
      howTo: "قل: أعوذ بالله من الشيطان الرجيم",
      howToNL: "Zeg: a3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem.",
      howToEN: "Say: a3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem.",
    },
    {
      text: "«آمَنْتُ بِاللَّهِ» [صحيح مسلم، كتاب الإيمان]",
      textNL: "Ik geloof in Allaah.",
      textEN: "I believe in Allaah.",
      translit: "Aamantu bi-llaah",
      reward: "أمر النبي ﷺ بها من وجد من ذلك شيئا [صحيح مسلم، كتاب الإيمان]",
      rewardNL: "De Profeet ﷺ droeg op dit te zeggen bij zulke influisteringen [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ told us to say this at such whispers [Sahih Muslim]",
      howTo: "عند الشك في الإيمان",
      howToNL: "Bij twijfel aan het geloof.",
      howToEN: "When doubt about faith comes up.",
    },
    {
      text: "﴿هُوَ ٱلۡأَوَّلُ وَٱلۡأٓخِرُ وَٱلظَّـٰهِرُ وَٱلۡبَاطِنُۖ وَهُوَ بِكُلِّ شَيۡءٍ عَلِيمٌ﴾ [الحديد: ٣]",
      textNL:
        "Vertaling van de betekenis: Hij is de Eerste en de Laatste, de Zichtbare en de Verborgene, en Hij weet alles. [al-Hadied: 3]",
      textEN:
        "Meaning: He is the First and the Last, the Manifest and the Hidden, and He knows all things. [al-Hadeed: 3]",
      translit: "Huwa-l-awwalu wa-l-aakhiru wa-dh-dhaahiru wa-l-baatin, wahuwa bikulli shay'in 3aliem",
      reward: "قال ابن عباس رضي الله عنهما لمن وجد شكا: إذا وجدت في نفسك شيئا فقلها [سنن أبي داود، كتاب الأدب]",
      rewardNL: "Ibn 3Abbaas zei tegen iemand die twijfelde: zeg dit als je zoiets in jezelf vindt [Soenan Abi Dawoed]",
      rewardEN:
        "Ibn 3Abbaas said to someone in doubt: say this when you find such a thing in yourself [Sunan Abi Dawud]",
    },
    {
      text: "الاستعاذة بالله والتفل عن اليسار ثلاثا إذا لبس الشيطان عليك صلاتك",
      textNL:
        "Zoek toevlucht bij Allaah en spuw licht en droog drie keer naar links als de satan u in het gebed afleidt.",
      textEN:
        "Seek refuge with Allaah and spit lightly and dryly to your left three times when Satan distracts you in prayer.",
      reward: "قال عثمان بن أبي العاص رضي الله عنه: ففعلت ذلك فأذهبه الله عني [صحيح مسلم، كتاب السلام]",
      rewardNL: "3Oethmaan ibn Abi al-3Aas zei: ik deed dat, en Allaah nam het van mij weg [Sahih Muslim]",
      rewardEN: "3Uthmaan ibn Abi al-3Aas said: I did that, and Allaah took it away from me [Sahih Muslim]",
    },
  ],
  difficulty: [
    {
      text: "«اللَّهُمَّ لاَ سَهْلَ إِلاَّ مَا جَعَلْتَهُ سَهْلاً، وَأَنْتَ تَجْعَلُ الْحَزْنَ إِذَا شِئْتَ سَهْلاً» [حصن المسلم ١٣٩]",
      textNL:
        "O Allaah, niets is gemakkelijk behalve wat U gemakkelijk maakt, en het moeilijke maakt U gemakkelijk als U wilt.",
      textEN: "O Allaah, nothing is easy except what You make easy, and You make the difficult easy when You will.",
      translit: "Allaahumma laa sahla illaa maa dja3altahu sahlaa, wa'anta tadj3alu-l-hazna idhaa shi'ta sahlaa",
      ...GENERAL_MERIT,
      howTo: "إذا صعب عليك أمر",
      howToNL: "Als iets u zwaar valt.",
      howToEN: "When something is hard for you.",
    },
    {
      ...OPEN_UP_MY_BREAST,
      reward: "دعاء موسى عليه السلام حين أرسله الله إلى فرعون [طه: ٢٤-٢٥]",
      rewardNL: "De smeekbede van Moesaa toen Allaah hem naar Farao stuurde [20:24-25]",
      rewardEN: "The supplication of Moosaa when Allaah sent him to Pharaoh [20:24-25]",
    },
    {
      text: "«قَدَرُ اللَّهِ وَمَا شَاءَ فَعَلَ» [صحيح مسلم، كتاب القدر]",
      textNL: "Allaah heeft het bepaald, en wat Hij wil, doet Hij.",
      textEN: "Allaah has decreed it, and what He wills He does.",
      translit: "Qadaru-llaahi wamaa shaa'a fa3al",
      reward: "قال النبي ﷺ: لا تقل لو أني فعلت، فإن لو تفتح عمل الشيطان [صحيح مسلم، كتاب القدر]",
      rewardNL: 'De Profeet ﷺ zei: zeg niet "had ik maar", want dat geeft de satan ruimte [Sahih Muslim]',
      rewardEN: 'The Prophet ﷺ said: do not say "if only I had", for that lets Satan in [Sahih Muslim]',
      howTo: "إذا أصابك ما تكره",
      howToNL: "Als u iets overkomt wat u niet wilde.",
      howToEN: "When something befalls you that you did not want.",
    },
  ],
  sin_majlis: [
    {
      text: "الوضوء وصلاة ركعتين ثم الاستغفار بعد الذنب",
      textNL: "Verricht na een zonde zorgvuldig de wassing, bid twee rak3ahs en vraag Allaah om vergeving.",
      textEN: "After a sin make wudoo with care, pray two rak3ahs and ask Allaah for forgiveness.",
      reward: "من فعل ذلك غفر الله له [سنن أبي داود، كتاب الوتر]",
      rewardNL: "Allaah vergeeft wie dit doet [Soenan Abi Dawoed]",
      rewardEN: "Allaah forgives whoever does this [Sunan Abi Dawud]",
    },
    {
      text: "«سُبْحَانَكَ اللَّهُمَّ وَبِحَمْدِكَ أَشْهَدُ أَنْ لاَ إِلَهَ إِلاَّ أَنْتَ أَسْتَغْفِرُكَ وَأَتُوبُ إِلَيْكَ» [جامع الترمذي، كتاب الدعوات]",
      textNL:
        "Glorie aan U, o Allaah, en U komt de lof toe. Ik getuig dat er geen god is dan U. Ik vraag U om vergeving en keer mij in berouw tot U.",
      textEN:
        "Glory be to You, O Allaah, and Yours is the praise. I bear witness that there is no god but You. I ask Your forgiveness and turn to You in repentance.",
      translit: "Subhaanaka-llaahumma wabihamdika ashhadu an laa ilaaha illaa anta astaghfiruka wa'atoebu ilayk",
      reward: "من جلس في مجلس فكثر فيه لغطه فقالها غفر له ما كان في مجلسه ذلك [جامع الترمذي، كتاب الدعوات]",
      rewardNL:
        "Wie in een bijeenkomst veel ijdels sprak en dit zegt voordat hij opstaat, hem wordt vergeven wat daar was [Djaami' at-Tirmidhi]",
      rewardEN:
        "Whoever talked much idly in a gathering and says this before he gets up is forgiven what happened there [Jami' at-Tirmidhi]",
      howTo: "قبل القيام من المجلس",
      howToNL: "Voordat u uit een bijeenkomst opstaat.",
      howToEN: "Before you get up from a gathering.",
    },
    {
      text: "«اللَّهُمَّ اقْسِمْ لَنَا مِنْ خَشْيَتِكَ مَا يَحُولُ بَيْنَنَا وَبَيْنَ مَعَاصِيكَ وَمِنْ طَاعَتِكَ مَا تُبَلِّغُنَا بِهِ جَنَّتَكَ وَمِنَ الْيَقِينِ مَا تُهَوِّنُ بِهِ عَلَيْنَا مُصِيبَاتِ الدُّنْيَا وَمَتِّعْنَا بِأَسْمَاعِنَا وَأَبْصَارِنَا وَقُوَّتِنَا مَا أَحْيَيْتَنَا وَاجْعَلْهُ الْوَارِثَ مِنَّا وَاجْعَلْ ثَأْرَنَا عَلَى مَنْ ظَلَمَنَا وَانْصُرْنَا عَلَى مَنْ عَادَانَا وَلاَ تَجْعَلْ مُصِيبَتَنَا فِي دِينِنَا وَلاَ تَجْعَلِ الدُّنْيَا أَكْبَرَ هَمِّنَا وَلاَ مَبْلَغَ عِلْمِنَا وَلاَ تُسَلِّطْ عَلَيْنَا مَنْ لاَ يَرْحَمُنَا» [جامع الترمذي، كتاب الدعوات]",
      textNL:
        "O Allaah, geef ons zo veel ontzag voor U dat het ons afhoudt van ongehoorzaamheid aan U, zo veel gehoorzaamheid aan U dat U ons daarmee Uw Paradijs laat bereiken, en zo veel zekerheid dat de rampen van dit leven ons licht vallen. Laat ons genieten van ons gehoor, onze ogen en onze kracht zolang U ons laat leven, en laat die tot het einde bij ons. Laat onze vergelding alleen treffen wie ons onrecht deed, en help ons tegen wie ons vijandig is. Laat geen ramp onze godsdienst treffen, maak dit leven niet onze grootste zorg en niet het einddoel van onze kennis, en geef geen macht over ons aan wie ons niet barmhartig is.",
      textEN:
        "O Allaah, give us such awe of You as keeps us from disobeying You, such obedience to You as brings us to Your Paradise, and such certainty as makes the misfortunes of this life light for us. Let us enjoy our hearing, our sight and our strength as long as You let us live, and leave them with us to the end. Let our retaliation fall only on those who wronged us, and help us against those who are hostile to us. Let no misfortune strike our religion, do not make this life our greatest concern nor the limit of our knowledge, and do not give power over us to those who have no mercy on us.",
      translit:
        "Allaahumma-qsim lanaa min khashyatika maa yahoelu baynanaa wabayna ma3aasieka wamin taa3atika maa tuballighunaa bihi djannataka wamina-l-yaqieni maa tuhawwinu bihi 3alaynaa musiebaati-d-dunyaa wamatti3naa bi'asmaa3inaa wa'absaarinaa waquwwatinaa maa ahyaytanaa wa-dj3alhu-l-waaritha minnaa wa-dj3al tha'ranaa 3alaa man dhalamanaa wa-nsurnaa 3alaa man 3aadaanaa walaa tadj3al musiebatanaa fie dieninaa walaa tadj3ali-d-dunyaa akbara hamminaa walaa mablagha 3ilminaa walaa tusallit 3alaynaa man laa yarhamunaa",
      reward: "قلما كان النبي ﷺ يقوم من مجلس حتى يدعو بها لأصحابه [جامع الترمذي، كتاب الدعوات]",
      rewardNL:
        "De Profeet ﷺ stond zelden uit een bijeenkomst op zonder dit voor zijn metgezellen te bidden [Djaami' at-Tirmidhi]",
      rewardEN:
        "The Prophet ﷺ seldom got up from a gathering without praying this for his companions [Jami' at-Tirmidhi]",
      howTo: "في ختام المجلس",
      howToNL: "Aan het einde van een bijeenkomst.",
      howToEN: "At the end of a gathering.",
    },
  ],
  seeing_afflicted: [
    {
      text: "«الْحَمْدُ لِلَّهِ الَّذِي عَافَانِي مِمَّا ابْتَلاَكَ بِهِ وَفَضَّلَنِي عَلَى كَثِيرٍ مِمَّنْ خَلَقَ تَفْضِيلاً» [جامع الترمذي، كتاب الدعوات]",
      textNL:
        "Alle lof is voor Allaah, Die mij heeft bespaard waarmee Hij u beproeft, en Die mij boven velen van Zijn schepselen heeft begunstigd.",
      textEN:
        "All praise is for Allaah, Who has spared me what He tests you with, and has favoured me over many of those He created.",
      translit:
        "Al-hamdu lillaahi-lladhie 3aafaanie mimma-btalaaka bihi wafaddalanie 3alaa kathierin mimman khalaqa tafdielaa",
      reward: "من رأى مبتلى فقالها لم يصبه ذلك البلاء [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "Wie een beproefde ziet en dit zegt, wordt niet door die beproeving getroffen [Djaami' at-Tirmidhi]",
      rewardEN: "Whoever sees someone afflicted and says this is not struck by that affliction [Jami' at-Tirmidhi]",
      howTo: "قلها سرا حتى لا يسمعها المبتلى",
      howToNL: "Zeg dit zacht, zodat de ander het niet hoort.",
      howToEN: "Say this quietly, so that the other does not hear it.",
    },
  ],
  weather: [
    {
      text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ خَيْرَهَا وَخَيْرَ مَا فِيهَا وَخَيْرَ مَا أُرْسِلَتْ بِهِ وَأَعُوذُ بِكَ مِنْ شَرِّهَا وَشَرِّ مَا فِيهَا وَشَرِّ مَا أُرْسِلَتْ بِهِ» [صحيح مسلم، كتاب صلاة الاستسقاء]",
      textNL:
        "O Allaah, ik vraag U om het goede ervan, het goede dat erin is en het goede waarmee hij is gezonden, en ik zoek toevlucht bij U tegen het kwaad ervan, het kwaad dat erin is en het kwaad waarmee hij is gezonden.",
      textEN:
        "O Allaah, I ask You for its good, the good that is in it and the good with which it was sent, and I seek refuge with You from its evil, the evil that is in it and the evil with which it was sent.",
      translit:
        "Allaahumma innie as'aluka khayrahaa wakhayra maa fiehaa wakhayra maa ursilat bihi wa'a3oedhu bika min sharrihaa washarri maa fiehaa washarri maa ursilat bih",
      reward: "كان النبي ﷺ يقولها إذا عصفت الريح [صحيح مسلم، كتاب صلاة الاستسقاء]",
      rewardNL: "De Profeet ﷺ zei dit wanneer het hard waaide [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said this when the wind blew hard [Sahih Muslim]",
      howTo: "عند اشتداد الريح",
      howToNL: "Bij harde wind.",
      howToEN: "In strong wind.",
    },
    {
      text: "«سُبْحَانَ الَّذِي يُسَبِّحُ الرَّعْدُ بِحَمْدِهِ وَالْمَلاَئِكةُ مِنْ خِيفَتِهِ» [حصن المسلم ١٦٨]",
      textNL:
        "Glorie aan Hem Die door de donder wordt verheerlijkt en geprezen, en door de engelen uit ontzag voor Hem.",
      textEN: "Glory be to Him Whom the thunder glorifies with praise, and the angels too, in awe of Him.",
      translit: "Subhaana-lladhie yusabbihu-r-ra3du bihamdihi wa-l-malaa'ikatu min khiefatih",
      reward: "كان عبد الله بن الزبير رضي الله عنهما إذا سمع الرعد ترك الحديث وقالها [الأدب المفرد، كتاب الدعاء]",
      rewardNL:
        "3Abdoellaah ibn az-Zoebayr hield op met praten als hij de donder hoorde, en zei dit [al-Adab al-Mufrad]",
      rewardEN: "3Abdullaah ibn az-Zubayr stopped talking when he heard thunder, and said this [al-Adab al-Mufrad]",
      howTo: "عند سماع الرعد",
      howToNL: "Als u de donder hoort.",
      howToEN: "When you hear thunder.",
    },
    {
      text: "«اللَّهُمَّ صَيِّباً نَافِعاً» [حصن المسلم ١٧٢]",
      textNL: "O Allaah, laat het een overvloedige en nuttige regen zijn.",
      textEN: "O Allaah, let it be abundant and beneficial rain.",
      translit: "Allaahumma sayyiban naafi3aa",
      reward: "كان النبي ﷺ يقولها إذا رأى المطر [صحيح البخاري، كتاب الاستسقاء]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij de regen zag [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this when he saw the rain [Sahih al-Bukhari]",
      howTo: "عند نزول المطر",
      howToNL: "Als het regent.",
      howToEN: "When it rains.",
    },
    {
      text: "التعرض للمطر",
      textNL: "Laat wat regen op uw huid vallen.",
      textEN: "Let some of the rain fall on your skin.",
      reward: "حسر النبي ﷺ ثوبه حتى أصابه من المطر، وقال: لأنه حديث عهد بربه تعالى [صحيح مسلم، كتاب صلاة الاستسقاء]",
      rewardNL:
        "De Profeet ﷺ schoof zijn kleed opzij zodat de regen hem raakte, en zei: want zij komt juist van haar Heer, de Verhevene [Sahih Muslim]",
      rewardEN:
        "The Prophet ﷺ drew back his garment so that the rain touched him, and said: for it has just come from its Lord, the Exalted [Sahih Muslim]",
    },
    {
      text: "«مُطِرْنَا بِفَضْلِ اللَّهِ وَرَحْمَتِهِ» [صحيح البخاري، كتاب الأذان]",
      textNL: "Wij kregen regen door de gunst en de barmhartigheid van Allaah.",
      textEN: "We were given rain by the bounty and mercy of Allaah.",
      translit: "Mutirnaa bifadli-llaahi warahmatih",
      reward: "من قالها فذلك مؤمن بالله كافر بالكوكب [صحيح البخاري، كتاب الأذان]",
      rewardNL: "Wie dit zegt, gelooft in Allaah en niet in de sterren [Sahih al-Bukhari]",
      rewardEN: "Whoever says this believes in Allaah and not in the stars [Sahih al-Bukhari]",
      howTo: "بعد نزول المطر",
      howToNL: "Na de regen.",
      howToEN: "After the rain.",
    },
  ],
  animal_sounds: [
    {
      text: "«إِذَا سَمِعْتُمْ صِيَاحَ الدِّيَكَةِ فَاسْأَلُوا اللَّهَ مِنْ فَضْلِهِ، فَإِنَّهَا رَأَتْ مَلَكًا، وَإِذَا سَمِعْتُمْ نَهِيقَ الْحِمَارِ فَتَعَوَّذُوا بِاللَّهِ مِنَ الشَّيْطَانِ، فَإِنَّهُ رَأَى شَيْطَانًا» [صحيح البخاري، كتاب بدء الخلق]",
      textNL:
        "Als jullie een haan horen kraaien, vraag Allaah dan om Zijn gunst, want hij heeft een engel gezien. En als jullie een ezel horen balken, zoek dan toevlucht bij Allaah tegen de satan, want hij heeft een satan gezien.",
      textEN:
        "When you hear a cock crow, ask Allaah for His bounty, for it has seen an angel. And when you hear a donkey bray, seek refuge with Allaah from Satan, for it has seen a devil.",
      translit:
        "Idhaa sami3tum siyaaha-d-diyakati fa-s'alu-llaaha min fadlih, fa'innahaa ra'at malakaa, wa'idhaa sami3tum nahieqa-l-himaari fata3awwadhoe bi-llaahi mina-sh-shaytaan, fa'innahu ra'aa shaytaanaa",
      ...GENERAL_MERIT,
      howTo: "قل عند صياح الديك: اللهم إني أسألك من فضلك، وعند نهيق الحمار: أعوذ بالله من الشيطان الرجيم",
      howToNL:
        "Bij een haan: Allaahumma innie as'aluka min fadlik. Bij een ezel: a3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem.",
      howToEN:
        "For a cock: Allaahumma innie as'aluka min fadlik. For a donkey: a3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem.",
    },
    {
      text: "«إِذَا سَمِعْتُمْ نُبَاحَ الْكِلاَبِ وَنَهِيقَ الْحُمُرِ بِاللَّيْلِ فَتَعَوَّذُوا بِاللَّهِ فَإِنَّهُنَّ يَرَيْنَ مَا لاَ تَرَوْنَ» [سنن أبي داود، كتاب الأدب]",
      textNL:
        "Als jullie 's nachts honden horen blaffen en ezels horen balken, zoek dan toevlucht bij Allaah, want zij zien wat jullie niet zien.",
      textEN:
        "When you hear dogs bark and donkeys bray at night, seek refuge with Allaah, for they see what you do not see.",
      translit:
        "Idhaa sami3tum nubaaha-l-kilaabi wanahieqa-l-humuri bi-l-layli fata3awwadhoe bi-llaahi fa'innahunna yarayna maa laa tarawn",
      ...GENERAL_MERIT,
      howTo: "قل: أعوذ بالله من الشيطان الرجيم",
      howToNL: "Zeg: a3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem.",
      howToEN: "Say: a3oedhu bi-llaahi mina-sh-shaytaani-r-radjiem.",
    },
  ],
  pain_ruqyah: [
    {
      text: "«أَعُوذُ بِاللَّهِ وَقُدْرَتِهِ مِنْ شَرِّ مَا أَجِدُ وَأُحَاذِرُ» [صحيح مسلم، كتاب السلام]",
      textNL: "Ik zoek toevlucht bij Allaah en Zijn macht tegen het kwaad van wat ik voel en vrees.",
      textEN: "I seek refuge with Allaah and His power from the evil of what I feel and fear.",
      translit: "A3oedhu bi-llaahi waqudratihi min sharri maa adjidu wa'uhaadhir",
      reward: "علمها النبي ﷺ عثمان بن أبي العاص رضي الله عنه حين شكا إليه وجعا في جسده [صحيح مسلم، كتاب السلام]",
      rewardNL:
        "De Profeet ﷺ leerde dit aan 3Oethmaan ibn Abi al-3Aas, die hem over pijn in zijn lichaam klaagde [Sahih Muslim]",
      rewardEN:
        "The Prophet ﷺ taught this to 3Uthmaan ibn Abi al-3Aas, who complained to him of pain in his body [Sahih Muslim]",
      howTo: "ضع يدك على موضع الألم وقل: باسم الله، ثلاثا، ثم قلها سبع مرات",
      howToNL: 'Leg uw hand op de pijnlijke plek, zeg drie keer "bismi-llaah" en daarna zeven keer dit.',
      howToEN: 'Put your hand on the place that hurts, say "bismi-llaah" three times and then this seven times.',
    },
    {
      text: "«اللَّهُمَّ رَبَّ النَّاسِ أَذْهِبِ الْبَاسَ، اشْفِهِ وَأَنْتَ الشَّافِي، لاَ شِفَاءَ إِلاَّ شِفَاؤُكَ، شِفَاءً لاَ يُغَادِرُ سَقَمًا» [صحيح البخاري، كتاب الطب]",
      textNL:
        "O Allaah, Heer van de mensen, neem het leed weg en genees hem, want U bent de Genezer. Er is geen genezing dan Uw genezing, een genezing die geen ziekte achterlaat.",
      textEN:
        "O Allaah, Lord of mankind, take away the harm and heal him, for You are the Healer. There is no healing but Your healing, a healing that leaves no illness behind.",
      translit:
        "Allaahumma rabba-n-naasi adhhibi-l-baas, ishfihi wa'anta-sh-shaafie, laa shifaa'a illaa shifaa'uk, shifaa'an laa yughaadiru saqamaa",
      reward: "كان النبي ﷺ يعوذ بها بعض أهله، يمسح بيده اليمنى [صحيح البخاري، كتاب الطب]",
      rewardNL:
        "De Profeet ﷺ zei dit voor een zieke van zijn gezin, terwijl hij met zijn rechterhand over hem streek [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ said this for a sick member of his family, passing his right hand over them [Sahih al-Bukhari]",
      howTo: "امسح المريض بيدك اليمنى",
      howToNL: "Strijk met uw rechterhand over de zieke.",
      howToEN: "Pass your right hand over the sick person.",
    },
    {
      text: "«بِاسْمِ اللَّهِ أَرْقِيكَ مِنْ كُلِّ شَىْءٍ يُؤْذِيكَ مِنْ شَرِّ كُلِّ نَفْسٍ أَوْ عَيْنِ حَاسِدٍ اللَّهُ يَشْفِيكَ بِاسْمِ اللَّهِ أَرْقِيكَ» [صحيح مسلم، كتاب السلام]",
      textNL:
        "In de naam van Allaah verricht ik roeqyah voor u, tegen alles wat u schaadt, tegen het kwaad van elke ziel en van het oog van een afgunstige. Moge Allaah u genezen. In de naam van Allaah verricht ik roeqyah voor u.",
      textEN:
        "In the name of Allaah I perform ruqyah for you, against everything that harms you, against the evil of every soul and of the eye of an envier. May Allaah heal you. In the name of Allaah I perform ruqyah for you.",
      translit:
        "Bi-smi-llaahi arqieka min kulli shay'in yu'dhiek, min sharri kulli nafsin aw 3ayni haasid, Allaahu yashfiek, bi-smi-llaahi arqiek",
      reward: "رقى بها جبريل النبي ﷺ حين اشتكى [صحيح مسلم، كتاب السلام]",
      rewardNL: "Djibriel zei dit voor de Profeet ﷺ toen hij ziek was [Sahih Muslim]",
      rewardEN: "Jibreel said this for the Prophet ﷺ when he was ill [Sahih Muslim]",
    },
    {
      text: "قراءة سورة الفاتحة على المريض",
      textNL: "Lees soera al-Faatihah over de zieke.",
      textEN: "Read sura al-Faatihah over the sick person.",
      reward: "رقى بها بعض الصحابة لديغا فبرأ، فقال النبي ﷺ: وما يدريك أنها رقية [صحيح البخاري، كتاب الإجارة]",
      rewardNL:
        "Metgezellen lazen haar over een man die gestoken was, en hij genas. De Profeet ﷺ zei: hoe wist je dat zij een roeqyah is? [Sahih al-Bukhari]",
      rewardEN:
        "Companions read it over a man who had been stung, and he recovered. The Prophet ﷺ said: how did you know that it is a ruqyah? [Sahih al-Bukhari]",
    },
    {
      text: "قراءة المعوذات والنفث على موضع الألم",
      textNL: "Lees al-Ikhlaas, al-Falaq en an-Naas, en blaas licht over de pijnlijke plek.",
      textEN: "Read al-Ikhlaas, al-Falaq and an-Naas, and blow lightly over the place that hurts.",
      reward: "كان النبي ﷺ إذا اشتكى يقرأ على نفسه بالمعوذات وينفث [صحيح البخاري، كتاب فضائل القرآن]",
      rewardNL: "De Profeet ﷺ las deze soera's over zichzelf als hij ziek was, en blies licht [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ read these suras over himself when he was ill, and blew lightly [Sahih al-Bukhari]",
    },
  ],
  evil_eye: [
    {
      text: "«إِذَا رَأَى أَحَدُكُمْ مِنْ أَخِيهِ مَا يُعْجِبُهُ فَلْيَدْعُ لَهُ بِالْبَرَكَةِ» [سنن ابن ماجه، كتاب الطب]",
      textNL: "Als iemand van jullie bij zijn broeder iets ziet wat hem bevalt, laat hij dan om zegen voor hem vragen.",
      textEN: "When one of you sees something in his brother that he admires, let him pray for blessing for him.",
      translit: "Idhaa ra'aa ahadukum min akhiehi maa yu3djibuhu falyad3u lahu bi-l-barakah",
      ...GENERAL_MERIT,
      howTo: "قل: بارك الله لك فيه",
      howToNL: "Zeg bijvoorbeeld: baaraka-llaahu laka fieh.",
      howToEN: "Say for example: baaraka-llaahu laka fieh.",
    },
    {
      text: "﴿مَا شَآءَ ٱللَّهُ لَا قُوَّةَ إِلَّا بِٱللَّهِۚ﴾ [الكهف: ٣٩]",
      textNL: "Vertaling van de betekenis: Wat Allaah wil, gebeurt. Er is geen kracht dan door Allaah. [al-Kahf: 39]",
      textEN: "Meaning: What Allaah wills comes to be. There is no strength except through Allaah. [al-Kahf: 39]",
      translit: "Maa shaa'a-llaahu laa quwwata illaa bi-llaah",
      reward: "ذكر الله أنها تقال عند دخول الرجل جنته [الكهف: ٣٩]",
      rewardNL: "Allaah noemt dit als de woorden die passen bij het binnengaan van de eigen tuin [18:39]",
      rewardEN: "Allaah mentions this as what to say on entering one's own garden [18:39]",
      howTo: "عند رؤية ما يعجبك من مالك وأهلك",
      howToNL: "Als u bij uzelf iets ziet wat u bevalt.",
      howToEN: "When you see something of your own that pleases you.",
    },
    {
      text: "«أَعُوذُ بِكَلِمَاتِ اللَّهِ التَّامَّةِ مِنْ كُلِّ شَيْطَانٍ وَهَامَّةٍ، وَمِنْ كُلِّ عَيْنٍ لاَمَّةٍ» [صحيح البخاري، كتاب أحاديث الأنبياء]",
      textNL:
        "Ik zoek toevlucht bij de volmaakte woorden van Allaah tegen elke satan en elk giftig dier, en tegen elk boos oog.",
      textEN:
        "I seek refuge in the perfect words of Allaah from every devil and every poisonous creature, and from every evil eye.",
      translit: "A3oedhu bikalimaati-llaahi-t-taammati min kulli shaytaanin wahaammah, wamin kulli 3aynin laammah",
      reward:
        "كان النبي ﷺ يعوذ بها الحسن والحسين، وكان إبراهيم عليه السلام يعوذ بها إسماعيل وإسحاق [صحيح البخاري، كتاب أحاديث الأنبياء]",
      rewardNL:
        "De Profeet ﷺ vroeg hiermee bescherming voor al-Hasan en al-Hoesayn, zoals Ibraahiem voor Ismaa3iel en Ishaaq [Sahih al-Bukhari]",
      rewardEN:
        "The Prophet ﷺ asked protection with this for al-Hasan and al-Husayn, as Ibraaheem did for Ismaa3eel and Ishaaq [Sahih al-Bukhari]",
    },
  ],
  omens: [
    {
      text: "«اللَّهُمَّ لاَ يَأْتِي بِالْحَسَنَاتِ إِلاَّ أَنْتَ وَلاَ يَدْفَعُ السَّيِّئَاتِ إِلاَّ أَنْتَ وَلاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِكَ» [سنن أبي داود، كتاب الكهانة و التطير]",
      textNL:
        "O Allaah, niemand brengt het goede dan U, niemand weert het kwade af dan U, en er is geen macht en geen kracht dan door U.",
      textEN:
        "O Allaah, none brings good but You, none keeps off evil but You, and there is no might and no power except through You.",
      translit:
        "Allaahumma laa ya'tie bi-l-hasanaati illaa anta walaa yadfa3u-s-sayyi'aati illaa anta walaa hawla walaa quwwata illaa bik",
      reward: "أمر النبي ﷺ بها من رأى ما يكره [سنن أبي داود، كتاب الكهانة و التطير]",
      rewardNL:
        "De Profeet ﷺ droeg op dit te zeggen als men iets ziet wat men als een slecht teken opvat [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told us to say this on seeing what one takes for a bad sign [Sunan Abi Dawud]",
    },
    {
      text: "التفاؤل بالكلمة الطيبة وترك التشاؤم",
      textNL: "Put hoop uit een goed woord en hecht geen waarde aan slechte voortekens.",
      textEN: "Take hope from a good word and give no weight to bad omens.",
      reward: "قال النبي ﷺ: لا طيرة، ويعجبني الفأل الصالح، الكلمة الحسنة [صحيح البخاري، كتاب الطب]",
      rewardNL: "De Profeet ﷺ zei dat voortekens niets betekenen, en dat een goed woord hem beviel [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said that omens mean nothing, and that a good word pleased him [Sahih al-Bukhari]",
    },
  ],
  joy: [
    {
      text: "«الْحَمْدُ لِلَّهِ الَّذِي بِنِعْمَتِهِ تَتِمُّ الصَّالِحَاتُ» [سنن ابن ماجه، كتاب الأدب]",
      textNL: "Alle lof is voor Allaah, door Wiens gunst het goede wordt voltooid.",
      textEN: "All praise is for Allaah, by Whose favour good things are completed.",
      translit: "Al-hamdu lillaahi-lladhie bini3matihi tatimmu-s-saalihaat",
      reward: "كان النبي ﷺ يقولها إذا رأى ما يحب [سنن ابن ماجه، كتاب الأدب]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij iets zag wat hem verheugde [Soenan Ibn Maadjah]",
      rewardEN: "The Prophet ﷺ said this when he saw something he liked [Sunan Ibn Majah]",
      howTo: "عند ما يسرك",
      howToNL: "Bij iets wat u verheugt.",
      howToEN: "At something that gladdens you.",
    },
    {
      text: "«الْحَمْدُ لِلَّهِ عَلَى كُلِّ حَالٍ» [سنن ابن ماجه، كتاب الأدب]",
      textNL: "Alle lof is voor Allaah, in elke toestand.",
      textEN: "All praise is for Allaah, in every situation.",
      translit: "Al-hamdu lillaahi 3alaa kulli haal",
      reward: "كان النبي ﷺ يقولها إذا رأى ما يكره [سنن ابن ماجه، كتاب الأدب]",
      rewardNL: "De Profeet ﷺ zei dit wanneer hij iets zag wat hem niet beviel [Soenan Ibn Maadjah]",
      rewardEN: "The Prophet ﷺ said this when he saw something he disliked [Sunan Ibn Majah]",
      howTo: "عند ما تكره",
      howToNL: "Bij iets wat u niet bevalt.",
      howToEN: "At something you dislike.",
    },
    {
      text: "سجود الشكر عند النعمة أو البشارة",
      textNL: "Kniel neer uit dankbaarheid als u iets goeds overkomt of goed nieuws krijgt.",
      textEN: "Prostrate in gratitude when something good happens to you or you get good news.",
      reward: "كان النبي ﷺ إذا جاءه أمر سرور أو بشر به خر ساجدا شاكرا لله [سنن أبي داود، كتاب الجهاد]",
      rewardNL:
        "Als de Profeet ﷺ iets verheugends overkwam of werd verteld, knielde hij neer uit dank aan Allaah [Soenan Abi Dawoed]",
      rewardEN:
        "When something joyful came to the Prophet ﷺ or was told to him, he fell down in prostration, thanking Allaah [Sunan Abi Dawud]",
    },
  ],
  gratitude: [
    {
      text: "«جَزَاكَ اللَّهُ خَيْرًا» [جامع الترمذي، كتاب البر والصلة]",
      textNL: "Moge Allaah u met het goede belonen.",
      textEN: "May Allaah reward you with good.",
      translit: "Djazaaka-llaahu khayraa",
      reward: "من صنع إليه معروف فقالها لفاعله فقد أبلغ في الثناء [جامع الترمذي، كتاب البر والصلة]",
      rewardNL: "Wie dit zegt tegen wie hem een gunst bewees, heeft hem ten volle bedankt [Djaami' at-Tirmidhi]",
      rewardEN: "Whoever says this to one who did him a favour has thanked him in full [Jami' at-Tirmidhi]",
      howTo: "لمن صنع إليك معروفا",
      howToNL: "Tegen iemand die iets goeds voor u heeft gedaan.",
      howToEN: "To whoever does you a favour.",
    },
    {
      text: "مكافأة من أحسن إليك أو الدعاء له",
      textNL: "Doe iets terug voor wie goed voor u was. Kunt u dat niet, bid dan voor die persoon.",
      textEN: "Return the kindness of whoever was good to you. If you cannot, pray for that person.",
      reward: "أمر به النبي ﷺ [سنن أبي داود، كتاب الزكاة]",
      rewardNL: "De Profeet ﷺ droeg dit op [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told us to do this [Sunan Abi Dawud]",
    },
    {
      text: "«وَفِيكَ بَارَكَ اللَّهُ» [حصن المسلم ٢٠٤]",
      textNL: "En moge Allaah ook u zegenen.",
      textEN: "And may Allaah bless you too.",
      translit: "Wafieka baaraka-llaah",
      ...GENERAL_MERIT,
      howTo: "لمن قال لك: بارك الله فيك",
      howToNL: 'Tegen wie "baaraka-llaahu fiek" tegen u zegt.',
      howToEN: 'To whoever says "baaraka-llaahu fiek" to you.',
    },
  ],
};
