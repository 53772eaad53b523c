/*
 * Holds the phrases and habits for getting dressed, for meals and for sneezing as plain literal
 * data, with nothing computed. The import is type-only, so it is erased when compiled and the data
 * has no runtime tie to the items module. A phrase to recite has its Arabic wording in « » with
 * the source behind it, one transliteration, and a howTo trio saying when it is said. A habit is a
 * plain instruction with neither transliteration nor howTo, and its source stands only in the
 * reward. The order inside a group carries meaning, since it follows the course of the occasion.
 */
import type { AdhkarGroup } from "./items";

/**
 * Arabic, Dutch and English sit in parallel fields, so a change to one usually has to be made in
 * all three. In the Arabic fields the bracketed source names the collection and the book within
 * it; the Dutch and English rewards name just the collection, each in its own spelling. The textNL
 * and textEN fields carry no source. Both languages share the single translit, which writes ع as 3
 * and uses Dutch vowels: تعالى becomes "ta3aalaa" and أعوذ becomes "a3oedhu". The sneezing entries
 * form an exchange: the sneezer's praise, the hearer's "yarhamuka-llaah", then the sneezer's
 * answer, so reordering them breaks the dialogue.
 */
export const DAILY_LIFE: AdhkarGroup = {
  clothing: [
    {
      text: "«الْحَمْدُ لِلَّهِ الَّذِي كَسَانِي هَذَا الثَّوْبَ وَرَزَقَنِيهِ مِنْ غَيْرِ حَوْلٍ مِنِّي وَلاَ قُوَّةٍ» [سنن أبي داود، كتاب اللباس]",
      textNL:
        "Alle lof is voor Allaah, Die mij met dit kledingstuk heeft gekleed en het mij heeft geschonken, zonder enige macht of kracht van mij.",
      textEN:
        "All praise is for Allaah, Who clothed me with this garment and provided me with it, without any might or power of my own.",
      translit:
        "Al-hamdu lillaahi-lladhie kasaanie haadha-th-thawba warazaqaniehi min ghayri hawlin minnie walaa quwwah",
      reward: "من قالها غفر له ما تقدم من ذنبه [سنن أبي داود، كتاب اللباس]",
      rewardNL: "Wie dit zegt, hem worden zijn eerdere zonden vergeven [Soenan Abi Dawoed]",
      rewardEN: "Whoever says this is forgiven his past sins [Sunan Abi Dawud]",
      howTo: "عند لبس الثوب",
      howToNL: "Bij het aankleden.",
      howToEN: "When getting dressed.",
    },
    {
      text: "«اللَّهُمَّ لَكَ الْحَمْدُ أَنْتَ كَسَوْتَنِيهِ أَسْأَلُكَ خَيْرَهُ وَخَيْرَ مَا صُنِعَ لَهُ وَأَعُوذُ بِكَ مِنْ شَرِّهِ وَشَرِّ مَا صُنِعَ لَهُ» [جامع الترمذي، كتاب اللباس]",
      textNL:
        "O Allaah, U komt de lof toe, U hebt mij hiermee gekleed. Ik vraag U om het goede ervan en het goede waarvoor het is gemaakt, en ik zoek toevlucht bij U tegen het kwaad ervan en het kwaad waarvoor het is gemaakt.",
      textEN:
        "O Allaah, Yours is the praise, You clothed me with this. I ask You for its good and the good for which it was made, and I seek refuge with You from its evil and the evil for which it was made.",
      translit:
        "Allaahumma laka-l-hamdu anta kasawtaniehi as'aluka khayrahu wakhayra maa suni3a lahu wa'a3oedhu bika min sharrihi washarri maa suni3a lah",
      reward: "كان النبي ﷺ إذا استجد ثوبا سماه باسمه ثم قالها [جامع الترمذي، كتاب اللباس]",
      rewardNL:
        "Als de Profeet ﷺ een nieuw kledingstuk kreeg, noemde hij het bij de naam en zei dan dit [Djaami' at-Tirmidhi]",
      rewardEN: "When the Prophet ﷺ had a new garment, he called it by its name and then said this [Jami' at-Tirmidhi]",
      howTo: "عند لبس الجديد",
      howToNL: "Bij het aantrekken van iets nieuws.",
      howToEN: "When putting on something new.",
    },
    {
      text: "«تُبْلِي وَيُخْلِفُ اللَّهُ تَعَالَى» [سنن أبي داود، كتاب اللباس]",
      textNL: "Moge u het verslijten, en moge Allaah, de Verhevene, er iets anders voor in de plaats geven.",
      textEN: "May you wear it out, and may Allaah, the Exalted, give another in its place.",
      translit: "Tublie wayukhlifu-llaahu ta3aalaa",
      reward: "كان أصحاب النبي ﷺ يقولونها لمن لبس ثوبا جديدا [سنن أبي داود، كتاب اللباس]",
      rewardNL: "De metgezellen van de Profeet ﷺ zeiden dit tegen wie iets nieuws droeg [Soenan Abi Dawoed]",
      rewardEN: "The companions of the Prophet ﷺ said this to whoever wore something new [Sunan Abi Dawud]",
      howTo: "لمن لبس ثوبا جديدا",
      howToNL: "Tegen iemand die iets nieuws draagt.",
      howToEN: "To someone who is wearing something new.",
    },
    {
      text: "البدء باليمين عند اللبس",
      textNL: "Begin met rechts als u zich aankleedt.",
      textEN: "Begin with the right side when you get dressed.",
      reward: "أمر به النبي ﷺ في اللباس والوضوء [سنن أبي داود، كتاب اللباس]",
      rewardNL: "De Profeet ﷺ droeg dit op voor het aankleden en de wassing [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ told us to do this when dressing and making wudoo [Sunan Abi Dawud]",
    },
  ],
  food: [
    {
      text: "التسمية والأكل باليمين ومما يليك",
      textNL: 'Zeg "bismi-llaah", eet met uw rechterhand en eet van wat voor u ligt.',
      textEN: 'Say "bismi-llaah", eat with your right hand and eat from what is in front of you.',
      reward: "علمه النبي ﷺ عمر بن أبي سلمة رضي الله عنهما وهو غلام [صحيح البخاري، كتاب الأطعمة]",
      rewardNL: "De Profeet ﷺ leerde dit aan 3Oemar ibn Abi Salamah toen die een jongen was [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ taught this to 3Umar ibn Abi Salamah when he was a boy [Sahih al-Bukhari]",
    },
    {
      text: "«بِسْمِ اللَّهِ أَوَّلَهُ وَآخِرَهُ» [سنن أبي داود، كتاب الأطعمة]",
      textNL: "In de naam van Allaah, aan het begin en aan het einde ervan.",
      textEN: "In the name of Allaah, at its beginning and at its end.",
      translit: "Bismi-llaahi awwalahu wa'aakhirah",
      reward: "أمر النبي ﷺ بها من نسي التسمية في أول طعامه [سنن أبي داود، كتاب الأطعمة]",
      rewardNL:
        "De Profeet ﷺ droeg dit op aan wie vergat om aan het begin van de maaltijd de naam van Allaah te noemen [Soenan Abi Dawoed]",
      rewardEN:
        "The Prophet ﷺ told whoever forgot to name Allaah at the start of the meal to say this [Sunan Abi Dawud]",
      howTo: "إذا نسيت التسمية في أول الطعام",
      howToNL: 'Als u aan het begin van het eten "bismi-llaah" vergat.',
      howToEN: 'When you forgot "bismi-llaah" at the start of the meal.',
    },
    {
      text: "«الْحَمْدُ لِلَّهِ الَّذِي أَطْعَمَنِي هَذَا وَرَزَقَنِيهِ مِنْ غَيْرِ حَوْلٍ مِنِّي وَلاَ قُوَّةٍ» [جامع الترمذي، كتاب الدعوات]",
      textNL:
        "Alle lof is voor Allaah, Die mij dit te eten gaf en het mij heeft geschonken, zonder enige macht of kracht van mij.",
      textEN:
        "All praise is for Allaah, Who fed me this and provided me with it, without any might or power of my own.",
      translit: "Al-hamdu lillaahi-lladhie at3amanie haadhaa warazaqaniehi min ghayri hawlin minnie walaa quwwah",
      reward: "من قالها بعد الطعام غفر له ما تقدم من ذنبه [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "Wie dit na het eten zegt, hem worden zijn eerdere zonden vergeven [Djaami' at-Tirmidhi]",
      rewardEN: "Whoever says this after eating is forgiven his past sins [Jami' at-Tirmidhi]",
      howTo: "بعد الطعام",
      howToNL: "Na het eten.",
      howToEN: "After eating.",
    },
    {
      text: "«الْحَمْدُ لِلَّهِ كَثِيرًا طَيِّبًا مُبَارَكًا فِيهِ، غَيْرَ مَكْفِيٍّ، وَلاَ مُوَدَّعٍ وَلاَ مُسْتَغْنًى عَنْهُ، رَبَّنَا» [صحيح البخاري، كتاب الأطعمة]",
      textNL:
        "Alle lof is voor Allaah, overvloedige, goede en gezegende lof, die nooit genoeg is, nooit ophoudt en nooit gemist kan worden, onze Heer.",
      textEN:
        "All praise is for Allaah, abundant, good and blessed praise, that is never enough, never ends and can never be done without, our Lord.",
      translit:
        "Al-hamdu lillaahi kathieran tayyiban mubaarakan fieh, ghayra makfiyy, walaa muwadda3in walaa mustaghnan 3anh, rabbanaa",
      reward: "كان النبي ﷺ يقولها إذا رفع مائدته [صحيح البخاري، كتاب الأطعمة]",
      rewardNL: "De Profeet ﷺ zei dit wanneer de maaltijd werd weggenomen [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said this when the meal was cleared away [Sahih al-Bukhari]",
      howTo: "بعد الطعام",
      howToNL: "Na het eten.",
      howToEN: "After eating.",
    },
    {
      text: "«اللَّهُمَّ بَارِكْ لَنَا فِيهِ وَزِدْنَا مِنْهُ» [جامع الترمذي، كتاب الدعوات]",
      textNL: "O Allaah, zegen het voor ons en geef ons er meer van.",
      textEN: "O Allaah, bless it for us and give us more of it.",
      translit: "Allaahumma baarik lanaa fiehi wazidnaa minh",
      reward:
        "أمر بها النبي ﷺ من سقاه الله لبنا، وقال: ليس شيء يجزي مكان الطعام والشراب غير اللبن [جامع الترمذي، كتاب الدعوات]",
      rewardNL:
        "De Profeet ﷺ droeg dit op aan wie melk drinkt, en zei: niets dan melk vervangt zowel eten als drinken [Djaami' at-Tirmidhi]",
      rewardEN:
        "The Prophet ﷺ told whoever drinks milk to say this, and said: nothing but milk takes the place of both food and drink [Jami' at-Tirmidhi]",
      howTo: "بعد شرب اللبن",
      howToNL: "Na het drinken van melk.",
      howToEN: "After drinking milk.",
    },
    {
      text: "«اللَّهُمَّ بَارِكْ لَهُمْ فِي مَا رَزَقْتَهُمْ وَاغْفِرْ لَهُمْ وَارْحَمْهُمْ» [صحيح مسلم، كتاب الأشربة]",
      textNL: "O Allaah, zegen voor hen wat U hun hebt geschonken, vergeef hen en wees hun barmhartig.",
      textEN: "O Allaah, bless for them what You have provided them, forgive them and have mercy on them.",
      translit: "Allaahumma baarik lahum fie maa razaqtahum wa-ghfir lahum wa-rhamhum",
      reward: "دعا بها النبي ﷺ لمن أطعمه [صحيح مسلم، كتاب الأشربة]",
      rewardNL: "Zo bad de Profeet ﷺ voor wie hem te eten gaf [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ prayed this for his host [Sahih Muslim]",
      howTo: "لمن أطعمك",
      howToNL: "Voor wie u te eten gaf.",
      howToEN: "For whoever gave you a meal.",
    },
  ],
  sneezing: [
    {
      text: "«الْحَمْدُ لِلَّهِ» [صحيح البخاري، كتاب الأدب]",
      textNL: "Alle lof is voor Allaah.",
      textEN: "All praise is for Allaah.",
      translit: "Al-hamdu lillaah",
      reward: "إن الله يحب العطاس، وحق على كل مسلم سمعه يحمد الله أن يشمته [صحيح البخاري، كتاب الأدب]",
      rewardNL:
        "Allaah houdt van niezen, en elke moslim die iemand dan Allaah hoort prijzen, hoort hem barmhartigheid toe te wensen [Sahih al-Bukhari]",
      rewardEN:
        "Allaah loves sneezing, and every Muslim who hears someone praise Allaah then should wish him mercy [Sahih al-Bukhari]",
      howTo: "قلها إذا عطست",
      howToNL: "Zeg dit als u niest.",
      howToEN: "Say this when you sneeze.",
    },
    {
      text: "«يَرْحَمُكَ اللَّهُ» [صحيح البخاري، كتاب الأدب]",
      textNL: "Moge Allaah u barmhartig zijn.",
      textEN: "May Allaah have mercy on you.",
      translit: "Yarhamuka-llaah",
      reward: "من حق المسلم على المسلم تشميت العاطس [صحيح البخاري، كتاب الجنائز]",
      rewardNL: "Wie niest barmhartigheid toewensen is een van de rechten van moslims op elkaar [Sahih al-Bukhari]",
      rewardEN: "Wishing mercy to one who sneezes is among the rights of Muslims upon each other [Sahih al-Bukhari]",
      howTo: "لمن عطس فحمد الله",
      howToNL: 'Tegen wie niest en "al-hamdu lillaah" zegt.',
      howToEN: 'To whoever sneezes and says "al-hamdu lillaah".',
    },
    {
      text: "«يَهْدِيكُمُ اللَّهُ وَيُصْلِحُ بَالَكُمْ» [صحيح البخاري، كتاب الأدب]",
      textNL: "Moge Allaah u leiden en uw toestand goed maken.",
      textEN: "May Allaah guide you and set your affairs right.",
      translit: "Yahdiekumu-llaahu wayuslihu baalakum",
      reward: "علمها النبي ﷺ من قيل له: يرحمك الله [صحيح البخاري، كتاب الأدب]",
      rewardNL: 'De Profeet ﷺ leerde dit als antwoord aan wie "yarhamuka-llaah" te horen krijgt [Sahih al-Bukhari]',
      rewardEN: 'The Prophet ﷺ taught this as the answer to "yarhamuka-llaah" [Sahih al-Bukhari]',
      howTo: "جوابا لمن شمتك",
      howToNL: 'Als antwoord aan wie u "yarhamuka-llaah" toewenst.',
      howToEN: 'In answer to whoever says "yarhamuka-llaah" to you.',
    },
    {
      text: "رد التثاؤب ما استطعت ووضع اليد على الفم",
      textNL: "Houd een geeuw zo veel mogelijk in en leg uw hand op uw mond.",
      textEN: "Hold back a yawn as far as you can and put your hand over your mouth.",
      reward: "قال النبي ﷺ: إذا تثاوب أحدكم فليمسك بيده على فيه فإن الشيطان يدخل [صحيح مسلم، كتاب الزهد والرقائق]",
      rewardNL: "De Profeet ﷺ zei dat de satan anders binnengaat [Sahih Muslim]",
      rewardEN: "The Prophet ﷺ said that Satan enters otherwise [Sahih Muslim]",
    },
  ],
};
