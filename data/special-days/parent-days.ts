/*
 * Supplies the family tab with ready-made texts for special days of the Islamic calendar: what a
 * day brings, a quotation to back it, and something the family can do. It is pure data looked up
 * by key. It holds no calendar logic, so a caller has to arrive with the key already chosen.
 * Translations travel as positional lists instead of named fields, and in each list here the order
 * is Dutch, English, Arabic. Four collection titles are shared by reference between the entries,
 * and the closing satisfies clause checks the whole table against DayContent while keeping its
 * exact keys.
 */
import type { Texts } from "@/lib/i18n/tx";

/** What the family tab tells of a special day. */
export type DayContent = {
  /**
   * Position picks the language, so for tashreeq index 1 gives "Days of eating, drinking and
   * remembrance". Swapping two strings still compiles, because the compiler sees only strings; the
   * mistake would show up as the wrong language on screen. The content is broader than a promised
   * reward: ashura states an expiation, tasua merely says that it is the day before 'Aashoeraa,
   * and onEidFitr invites the reader to spend the day as the Prophet ﷺ did. The line therefore has
   * to read well by itself and not as the end of a fixed phrase.
   */
  reward: Texts;
  /**
   * Gives the background to the reward, and its figures have to agree with the reward and the
   * quotation. In whiteDay the reward speaks of three days, the reason names the 13th, 14th and
   * 15th, and the quote lists the same three numbers. For arafah the reward says two years because
   * its quote names the year before and the year after, while the ashura quote names only the year
   * before. When one of these texts changes, check the other two in all three languages. In
   * overlap, the days that meet are told instead of this text, so that key needs its own handling.
   */
  reason: Texts;
  /**
   * Required, so a day cannot be added without a quotation and its source. The quote is Arabic for
   * every reader and the transliteration is one Latin spelling shared by all languages; only the
   * source is translated. No translation of the quote is stored, so its meaning reaches a Dutch or
   * English reader through reward and reason. Quotes may be excerpts: the one in shawwal starts in
   * mid-sentence with "Thumma". Trim or extend quote and transliteration together, since nothing
   * checks that they cover the same words. The spelling here uses ee and oo, unlike the oe and the
   * digit 3 in the sunnah moments.
   */
  evidence: { quote: string; transliteration: string; source: Texts };
  /**
   * Optional because overlap has none; the other entries all fill it. It speaks to the parent, not
   * to the child. Where the suggestion involves fasting or prayer, an entry can pair it with a
   * version under whenExcused: ashura drops the invitation to fast along and keeps the story of
   * Moosaa, muharram trades the shared fast for teaching the sacred months, and tashreeq turns
   * "after each prayer" into "often". Change such a pair together, or the two readers will be told
   * different things about the same day.
   */
  parentAction?: Texts;
  /**
   * Present in only four entries: beforeEidAdha, onEidAdha, onEidFitr and beforeRamadan. The whole
   * list is one string per language, and the separator carries meaning. A semicolon divides tasks
   * that can be done in any order, while an arrow marks steps in sequence. The sequence follows
   * the evidence: onEidFitr puts the dates before the 'Ied prayer, whereas onEidAdha puts eating
   * last, after prayer and sacrifice. Arabic has its own semicolon, so splitting on the Latin one
   * would leave that text whole. For beforeRamadan the whenExcused version leaves out making up
   * missed fasts and keeps the other three tasks.
   */
  preparation?: Texts;
  /** What a woman reads instead while she is excused from prayer and fasting. */
  whenExcused?: { parentAction?: Texts; preparation?: Texts };
};

/**
 * Dutch and English share one spelling, yet both slots must be filled: with only two strings the
 * Arabic title would move to index 1, where English is expected. Seven entries point to this same
 * array, from shaban to overlap. Changing it in place at run time, for instance by reversing it
 * for a right-to-left layout, would change the source of all seven at once, so copy it before
 * altering anything.
 */
const BUKHARI: Texts = ["Sahih al-Bukhari", "Sahih al-Bukhari", "صحيح البخاري"];
/**
 * The most used title, cited by ten of the 22 entries, so a spelling corrected here is corrected
 * in all ten. The four title constants have the same type, which means that citing the wrong
 * collection compiles without complaint. Whoever replaces a quotation has to check its source
 * constant by hand. Two entries about the same feast may differ: eidFitr cites this collection,
 * while onEidFitr cites BUKHARI, because each source belongs to the quote beside it and not to the
 * day.
 */
const MUSLIM: Texts = ["Sahih Muslim", "Sahih Muslim", "صحيح مسلم"];
/**
 * Cited by dhulHijjah and eidAdha only. The sunnah moments do not use these constants: they write
 * each source inline with named languages, add the chapter in Arabic, and spell this title "Soenan
 * Abi Dawoed" in Dutch. A change made here therefore does not reach them, and comparing the Dutch
 * titles of the two collections as strings would not match.
 */
const ABU_DAWUD: Texts = ["Sunan Abi Dawud", "Sunan Abi Dawud", "سنن أبي داود"];
/**
 * Cited by thursday, whiteDay and onEidAdha. The apostrophe belongs to the transliterated title,
 * so keep it when editing and keep the string in double quotes; inside single quotes it would end
 * the string early unless escaped.
 */
const TIRMIDHI: Texts = ["Jami' at-Tirmidhi", "Jami' at-Tirmidhi", "جامع الترمذي"];

/**
 * Written with satisfies instead of a type annotation, so each entry is checked as DayContent and
 * a misspelled field is an error, while the keys stay known by name and PARENT_DAYS.fridey does
 * not compile. The price is that an entry's type has only the fields it fills in: to read
 * preparation from an arbitrary day, treat the value as DayContent first. Record<string, …>
 * demands no particular key, so deleting a day goes unnoticed here. Nor does the table rank its
 * days: 13 Dhul-Hijjah fits both whiteDay, which speaks of fasting, and tashreeq, which speaks of
 * eating, and the caller has to choose.
 */
export const PARENT_DAYS = {
  friday: {
    reward: ["De beste dag van de week", "The best day of the week", "خير أيام الأسبوع"],
    reason: [
      "Op deze dag werd Aadam geschapen en trad hij het Paradijs binnen.",
      "On this day Aadam was created and entered Paradise.",
      "فيه خُلق آدم وفيه أُدخل الجنة.",
    ],
    evidence: {
      quote: "خَيْرُ يَوْمٍ طَلَعَتْ عَلَيْهِ الشَّمْسُ يَوْمُ الْجُمُعَةِ",
      transliteration: "Khayru yawmin tala'at 'alayhish-shamsu yawmul-jumu'ah",
      source: MUSLIM,
    },
    parentAction: [
      "Laat wie naar het vrijdaggebed gaat op tijd vertrekken, en zeg veel salawaat.",
      "Let whoever goes to the Friday prayer leave in good time, and send many blessings upon the Prophet ﷺ.",
      "ليبكّر إلى الجمعة من يحضرها، وأكثروا من الصلاة على النبي ﷺ.",
    ],
  },
  monday: {
    reward: ["De Profeet ﷺ vastte op deze dag", "The Prophet ﷺ used to fast on this day", "كان النبي ﷺ يصوم هذا اليوم"],
    reason: [
      "Op een maandag werd de Profeet ﷺ geboren en kwam de openbaring tot hem.",
      "On a Monday the Prophet ﷺ was born and revelation came to him.",
      "فيه وُلد النبي ﷺ وفيه أُنزل عليه.",
    ],
    evidence: {
      quote: "ذَاكَ يَوْمٌ وُلِدْتُ فِيهِ",
      transliteration: "Dhaaka yawmun wulidtu feeh",
      source: MUSLIM,
    },
    parentAction: [
      "Vertel uw kinderen aan tafel iets over de Profeet ﷺ.",
      "Tell your children something about the Prophet ﷺ at the table.",
      "احكِ لأبنائك على المائدة شيئًا من سيرة النبي ﷺ.",
    ],
  },
  thursday: {
    reward: ["De daden worden voorgelegd", "Deeds are presented", "تُعرض فيه الأعمال"],
    reason: [
      "De Profeet ﷺ wilde graag vasten wanneer zijn daden aan Allaah worden voorgelegd.",
      "The Prophet ﷺ loved to be fasting when his deeds were presented to Allaah.",
      "أحبّ النبي ﷺ أن يُعرض عمله وهو صائم.",
    ],
    evidence: {
      quote: "تُعْرَضُ الأَعْمَالُ يَوْمَ الاِثْنَيْنِ وَالْخَمِيسِ",
      transliteration: "Tu'radul-a'maalu yawmal-ithnayni wal-khamees",
      source: TIRMIDHI,
    },
    parentAction: [
      "Kijk met uw kinderen terug: welke goede daad van deze week willen jullie vasthouden?",
      "Look back with your children: which good deed of this week do you want to keep?",
      "راجع مع أبنائك الأسبوع: أيّ عمل صالح تريدون المداومة عليه؟",
    ],
  },
  whiteDay: {
    reward: [
      "Drie dagen vasten in het midden van de maand",
      "Three days of fasting in the middle of the month",
      "صيام ثلاثة أيام من وسط الشهر",
    ],
    reason: [
      "Op de 13e, 14e en 15e is de maan vol en zijn de nachten wit.",
      "On the 13th, 14th and 15th the moon is full and the nights are white.",
      "في الثالث عشر والرابع عشر والخامس عشر يكتمل القمر وتبيضّ الليالي.",
    ],
    evidence: {
      quote: "إِذَا صُمْتَ مِنَ الشَّهْرِ ثَلاَثَةَ أَيَّامٍ فَصُمْ ثَلاَثَ عَشْرَةَ وَأَرْبَعَ عَشْرَةَ وَخَمْسَ عَشْرَةَ",
      transliteration:
        "Idhaa sumta minash-shahri thalaathata ayyaamin fasum thalaatha 'ashrata wa arba'a 'ashrata wa khamsa 'ashrah",
      source: TIRMIDHI,
    },
    parentAction: [
      "Bekijk vanavond samen de volle maan en dank Allaah voor Zijn schepping.",
      "Look at the full moon together tonight, and thank Allaah for His creation.",
      "انظروا الليلة معًا إلى البدر واشكروا الله على خلقه.",
    ],
  },
  ashura: {
    reward: [
      "Vasten wist de zonden van het voorgaande jaar uit",
      "Fasting expiates the sins of the year before",
      "صيامه يكفّر السنة الماضية",
    ],
    reason: [
      "Op deze dag redde Allaah Moesaa en zijn volk.",
      "On this day Allaah saved Moosaa and his people.",
      "فيه نجّى الله موسى وقومه.",
    ],
    evidence: {
      quote: "وَصِيَامُ يَوْمِ عَاشُورَاءَ أَحْتَسِبُ عَلَى اللَّهِ أَنْ يُكَفِّرَ السَّنَةَ الَّتِي قَبْلَهُ",
      transliteration: "Wa siyaamu yawmi 'aashooraa'a ahtasibu 'alallaahi an yukaffiras-sanatal-latee qablah",
      source: MUSLIM,
    },
    parentAction: [
      "Vertel het verhaal van Moesaa en de zee, en laat wie wil meevasten.",
      "Tell the story of Moosaa and the sea, and let whoever wants to fast along.",
      "احكِ لهم قصة موسى والبحر، ومن أراد منهم الصيام فليصم معك.",
    ],
    whenExcused: {
      parentAction: [
        "Vertel het verhaal van Moesaa en de zee.",
        "Tell the story of Moosaa and the sea.",
        "احكِ لهم قصة موسى والبحر.",
      ],
    },
  },
  tasua: {
    reward: ["De dag vóór 'Aashoeraa", "The day before 'Aashoeraa", "اليوم الذي قبل عاشوراء"],
    reason: [
      "De Profeet ﷺ nam zich voor ook op de negende te vasten.",
      "The Prophet ﷺ intended to fast on the ninth, too.",
      "عزم النبي ﷺ على صيام التاسع أيضًا.",
    ],
    evidence: {
      quote: "لَئِنْ بَقِيتُ إِلَى قَابِلٍ لأَصُومَنَّ التَّاسِعَ",
      transliteration: "La'in baqeetu ilaa qaabilin la'asoomannat-taasi'",
      source: MUSLIM,
    },
    parentAction: [
      "Bereid samen de sahoer en de iftaar van deze twee dagen voor.",
      "Prepare the suhoor and iftaar of these two days together.",
      "جهّزوا معًا سحور هذين اليومين وإفطارهما.",
    ],
  },
  muharram: {
    reward: ["Het beste vasten na Ramadhaan", "The best fasting after Ramadhaan", "أفضل الصيام بعد رمضان"],
    reason: [
      "Muharram is een van de vier heilige maanden.",
      "Muharram is one of the four sacred months.",
      "المحرّم أحد الأشهر الحرم الأربعة.",
    ],
    evidence: {
      quote: "أَفْضَلُ الصِّيَامِ بَعْدَ رَمَضَانَ شَهْرُ اللَّهِ الْمُحَرَّمُ",
      transliteration: "Afdalus-siyaami ba'da ramadaana shahrullaahil-muharram",
      source: MUSLIM,
    },
    parentAction: [
      "Kies met het gezin een dag van deze maand om samen te vasten.",
      "Choose a day of this month with the family to fast together.",
      "اختاروا يومًا من هذا الشهر تصومونه معًا.",
    ],
    whenExcused: {
      parentAction: [
        "Leer uw kinderen welke maanden heilig zijn.",
        "Teach your children which months are sacred.",
        "علّم أبناءك الأشهر الحرم.",
      ],
    },
  },
  shaban: {
    reward: [
      "De Profeet ﷺ vastte in deze maand veel",
      "The Prophet ﷺ fasted much in this month",
      "كان النبي ﷺ يكثر الصيام فيه",
    ],
    reason: ["De maand vóór Ramadhaan.", "The month before Ramadhaan.", "الشهر الذي قبل رمضان."],
    evidence: {
      quote: "وَمَا رَأَيْتُهُ أَكْثَرَ صِيَامًا مِنْهُ فِي شَعْبَانَ",
      transliteration: "Wa maa ra'aytuhu akthara siyaaman minhu fee sha'baan",
      source: BUKHARI,
    },
    parentAction: [
      "Wen kinderen rustig aan het ritme van Ramadhaan.",
      "Let the children grow used to the rhythm of Ramadhaan.",
      "عوّد أبناءك على إيقاع رمضان شيئًا فشيئًا.",
    ],
  },
  ramadan: {
    reward: ["Vergeving van wat voorafging", "Forgiveness of what came before", "مغفرة ما تقدّم من الذنوب"],
    reason: [
      "In deze maand werd de Qur'aan geopenbaard.",
      "In this month the Qur'aan was revealed.",
      "شهر أُنزل فيه القرآن.",
    ],
    evidence: {
      quote: "مَنْ صَامَ رَمَضَانَ إِيمَانًا وَاحْتِسَابًا غُفِرَ لَهُ مَا تَقَدَّمَ مِنْ ذَنْبِهِ",
      transliteration: "Man saama ramadaana eemaanan wahtisaaban ghufira lahu maa taqaddama min dhanbih",
      source: BUKHARI,
    },
    parentAction: [
      "Lees elke dag samen Qur'aan en eet samen de iftaar.",
      "Read Qur'aan together every day, and share the iftaar.",
      "اقرؤوا القرآن معًا كل يوم، وأفطروا معًا.",
    ],
  },
  lastTen: {
    reward: ["Hierin valt de Nacht van de Beschikking", "The Night of Decree is among them", "فيها ليلة القدر"],
    reason: [
      "Die nacht is beter dan duizend maanden.",
      "That night is better than a thousand months.",
      "تلك الليلة خير من ألف شهر.",
    ],
    evidence: {
      quote: "تَحَرَّوْا لَيْلَةَ الْقَدْرِ فِي الْوِتْرِ مِنَ الْعَشْرِ الأَوَاخِرِ مِنْ رَمَضَانَ",
      transliteration: "Taharraw laylatal-qadri fil-witri minal-'ashril-awaakhiri min ramadaan",
      source: BUKHARI,
    },
    parentAction: [
      "Wek grotere kinderen om een deel van de nacht te bidden.",
      "Wake older children to pray a part of the night.",
      "أيقظ من كبر من أبنائك ليصلّوا جزءًا من الليل.",
    ],
  },
  eidFitr: {
    reward: ["Feest na een maand vasten", "A feast after a month of fasting", "عيد بعد شهر من الصيام"],
    reason: [
      "De dag waarop het vasten van Ramadhaan wordt verbroken.",
      "The day on which the fast of Ramadhaan is broken.",
      "يوم الفطر من صيام رمضان.",
    ],
    evidence: {
      quote: "نَهَى عَنْ صِيَامِ يَوْمَيْنِ يَوْمِ الأَضْحَى وَيَوْمِ الْفِطْرِ",
      transliteration: "Nahaa 'an siyaami yawmayni yawmil-adhaa wa yawmil-fitr",
      source: MUSLIM,
    },
    parentAction: [
      "Neem het hele gezin mee naar het feestgebed en maak de kinderen blij.",
      "Take the whole family to the 'Ied prayer, and make the children happy.",
      "خذ أسرتك كلها إلى صلاة العيد، وأدخل السرور على الأبناء.",
    ],
  },
  shawwal: {
    reward: ["Als een heel leven vasten", "Like fasting for a lifetime", "كصيام الدهر"],
    reason: [
      "Zes dagen vasten in Shawwaal volgen op Ramadhaan.",
      "Six days of fasting in Shawwaal follow Ramadhaan.",
      "ستة أيام من شوال تتبع رمضان.",
    ],
    evidence: {
      quote: "ثُمَّ أَتْبَعَهُ سِتًّا مِنْ شَوَّالٍ كَانَ كَصِيَامِ الدَّهْرِ",
      transliteration: "Thumma atba'ahu sittan min shawwaalin kaana kasiyaamid-dahr",
      source: MUSLIM,
    },
    parentAction: [
      "Verdeel de zes dagen over de maand, op dagen die het gezin past.",
      "Spread the six days over the month, on days that suit the family.",
      "وزّعوا الأيام الستة على الشهر بما يناسب الأسرة.",
    ],
  },
  dhulHijjah: {
    reward: [
      "Goede daden zijn nu het meest geliefd bij Allaah",
      "Good deeds are most beloved to Allaah now",
      "العمل الصالح فيها أحبّ إلى الله",
    ],
    reason: [
      "De eerste tien dagen van de maand van de hadj.",
      "The first ten days of the month of Hajj.",
      "العشر الأُوَل من شهر الحج.",
    ],
    evidence: {
      quote: "مَا مِنْ أَيَّامٍ الْعَمَلُ الصَّالِحُ فِيهَا أَحَبُّ إِلَى اللَّهِ مِنْ هَذِهِ الأَيَّامِ",
      transliteration: "Maa min ayyaaminil-'amalus-saalihu feehaa ahabbu ilallaahi min haadhihil-ayyaam",
      source: ABU_DAWUD,
    },
    parentAction: [
      "Laat elk kind vandaag één goede daad kiezen, en zeg samen takbier.",
      "Let each child choose one good deed today, and say the takbeer together.",
      "ليختر كل ابن عملًا صالحًا اليوم، وكبّروا معًا.",
    ],
  },
  arafah: {
    reward: ["Vasten wist de zonden van twee jaar uit", "Fasting expiates two years of sins", "صيامه يكفّر سنتين"],
    reason: [
      "De pelgrims staan vandaag in 'Arafah; wie thuis is en kan, vast.",
      "The pilgrims stand at 'Arafah today; whoever is at home and can, fasts.",
      "الحجاج اليوم بعرفة، ومن لم يحجّ واستطاع صام.",
    ],
    evidence: {
      quote: "صِيَامُ يَوْمِ عَرَفَةَ أَحْتَسِبُ عَلَى اللَّهِ أَنْ يُكَفِّرَ السَّنَةَ الَّتِي قَبْلَهُ وَالسَّنَةَ الَّتِي بَعْدَهُ",
      transliteration:
        "Siyaamu yawmi 'arafata ahtasibu 'alallaahi an yukaffiras-sanatal-latee qablahu was-sanatal-latee ba'dah",
      source: MUSLIM,
    },
    parentAction: [
      "Maak vóór de iftaar samen du'aa, ieder in eigen woorden.",
      "Make du'aa together before the iftaar, each in their own words.",
      "ادعوا معًا قبل الإفطار، كلٌّ بكلماته.",
    ],
  },
  eidAdha: {
    reward: ["De grootste dag bij Allaah", "The greatest day with Allaah", "أعظم الأيام عند الله"],
    reason: [
      "De dag van het offer, naar het voorbeeld van Ibraahiem.",
      "The day of sacrifice, after the example of Ibraaheem.",
      "يوم النحر، على سنّة إبراهيم.",
    ],
    evidence: {
      quote: "إِنَّ أَعْظَمَ الأَيَّامِ عِنْدَ اللَّهِ تَبَارَكَ وَتَعَالَى يَوْمُ النَّحْرِ",
      transliteration: "Inna a'zamal-ayyaami 'indallaahi tabaaraka wa ta'aalaa yawmun-nahr",
      source: ABU_DAWUD,
    },
    parentAction: [
      "Vertel over Ibraahiem en Ismaa'iel, en deel van het vlees met anderen.",
      "Tell about Ibraaheem and Ismaa'eel, and share the meat with others.",
      "احكِ قصة إبراهيم وإسماعيل، وتصدّقوا من اللحم.",
    ],
  },
  tashreeq: {
    reward: ["Dagen van eten, drinken en gedenken", "Days of eating, drinking and remembrance", "أيام أكل وشرب وذكر"],
    reason: [
      "De drie dagen na het offerfeest horen bij het feest.",
      "The three days after the feast of sacrifice belong to it.",
      "الأيام الثلاثة بعد النحر من العيد.",
    ],
    evidence: {
      quote: "أَيَّامُ التَّشْرِيقِ أَيَّامُ أَكْلٍ وَشُرْبٍ",
      transliteration: "Ayyaamut-tashreeqi ayyaamu aklin wa shurb",
      source: MUSLIM,
    },
    parentAction: [
      "Zeg na elk gebed samen takbier en bezoek familie.",
      "Say the takbeer together after each prayer, and visit relatives.",
      "كبّروا معًا بعد كل صلاة، وزوروا الأقارب.",
    ],
    whenExcused: {
      parentAction: [
        "Zeg veel samen takbier en bezoek familie.",
        "Say the takbeer together often, and visit relatives.",
        "أكثروا من التكبير معًا، وزوروا الأقارب.",
      ],
    },
  },
  rajab: {
    reward: ["Een heilige maand", "A sacred month", "شهر حرام"],
    reason: [
      "In de heilige maanden weegt onrecht zwaarder.",
      "In the sacred months wrongdoing weighs more.",
      "الظلم في الأشهر الحرم أعظم.",
    ],
    evidence: {
      quote: "السَّنَةُ اثْنَا عَشَرَ شَهْرًا، مِنْهَا أَرْبَعَةٌ حُرُمٌ",
      transliteration: "As-sanatuthnaa 'ashara shahran, minhaa arba'atun hurum",
      source: BUKHARI,
    },
    parentAction: [
      "Spreek met uw kinderen af elkaar geen onrecht te doen, en maak ruzies goed.",
      "Agree with your children to wrong nobody, and mend quarrels.",
      "اتفق مع أبنائك على ألا يظلم أحدٌ أحدًا، وأصلحوا ما بينكم.",
    ],
  },
  beforeEidAdha: {
    reward: ["Klaar voor het offerfeest", "Ready for the feast of sacrifice", "الاستعداد لعيد الأضحى"],
    reason: [
      "Wie wil offeren, laat vanaf 1 Dhul-Hijjah haar en nagels staan.",
      "Whoever wants to sacrifice leaves hair and nails uncut from 1 Dhul-Hijjah.",
      "من أراد أن يضحّي أمسك عن شعره وأظفاره من أول ذي الحجة.",
    ],
    evidence: {
      quote: "إِذَا رَأَيْتُمْ هِلاَلَ ذِي الْحِجَّةِ وَأَرَادَ أَحَدُكُمْ أَنْ يُضَحِّيَ فَلْيُمْسِكْ عَنْ شَعْرِهِ وَأَظْفَارِهِ",
      transliteration:
        "Idhaa ra'aytum hilaala dhil-hijjati wa araada ahadukum an yudahhiya falyumsik 'an sha'rihi wa azfaarih",
      source: MUSLIM,
    },
    parentAction: [
      "Regel het offer op tijd en leg uw kinderen uit waarom u offert.",
      "Arrange the sacrifice in time, and explain to your children why you sacrifice.",
      "رتّب الأضحية مبكرًا، واشرح لأبنائك لماذا نضحّي.",
    ],
    preparation: [
      "Offer bestellen; feestkleding klaarleggen; cadeautjes voor de kinderen; tijd van het feestgebed opzoeken",
      "Order the sacrifice; lay out festive clothes; presents for the children; look up the time of the 'Ied prayer",
      "حجز الأضحية؛ تجهيز ملابس العيد؛ هدايا للأبناء؛ معرفة وقت صلاة العيد",
    ],
  },
  onEidAdha: {
    reward: ["De dag beleven zoals de Profeet ﷺ", "Spend the day as the Prophet ﷺ did", "عيش اليوم على هدي النبي ﷺ"],
    reason: [
      "Op deze dag at hij pas na het gebed.",
      "On this day he ate only after the prayer.",
      "كان لا يأكل في هذا اليوم حتى يصلي.",
    ],
    evidence: {
      quote: "وَلاَ يَطْعَمُ يَوْمَ الأَضْحَى حَتَّى يُصَلِّيَ",
      transliteration: "Wa laa yat'amu yawmal-adhaa hattaa yusallee",
      source: TIRMIDHI,
    },
    parentAction: [
      "Loop de stappen samen met de kinderen door.",
      "Go through the steps together with the children.",
      "مرّوا على هذه السنن مع الأبناء.",
    ],
    preparation: [
      "Wassen → mooie kleding → takbier → feestgebed → offer → eten",
      "Wash → good clothes → takbeer → 'Ied prayer → sacrifice → eat",
      "الاغتسال → أحسن الثياب → التكبير → صلاة العيد → الأضحية → الأكل",
    ],
  },
  onEidFitr: {
    reward: ["De dag beleven zoals de Profeet ﷺ", "Spend the day as the Prophet ﷺ did", "عيش اليوم على هدي النبي ﷺ"],
    reason: [
      "Op deze dag at hij eerst dadels en ging hij dan naar het gebed.",
      "On this day he ate dates first and then went to the prayer.",
      "كان يأكل تمرات قبل أن يخرج إلى الصلاة.",
    ],
    evidence: {
      quote: "لاَ يَغْدُو يَوْمَ الْفِطْرِ حَتَّى يَأْكُلَ تَمَرَاتٍ",
      transliteration: "Laa yaghdoo yawmal-fitri hattaa ya'kula tamaraat",
      source: BUKHARI,
    },
    parentAction: [
      "Laat de kinderen de dadels uitdelen.",
      "Let the children hand out the dates.",
      "دع الأبناء يوزّعون التمر.",
    ],
    preparation: [
      "Zakaat al-fitr vóór het gebed → wassen → mooie kleding → dadels → takbier → feestgebed",
      "Zakaat al-fitr before the prayer → wash → good clothes → dates → takbeer → 'Ied prayer",
      "زكاة الفطر قبل الصلاة → الاغتسال → أحسن الثياب → تمرات → التكبير → صلاة العيد",
    ],
  },
  beforeRamadan: {
    reward: ["Goed voorbereid de maand in", "Into the month well prepared", "دخول الشهر باستعداد"],
    reason: [
      "Vasten is meer dan niet eten en drinken.",
      "Fasting is more than not eating and drinking.",
      "الصيام ليس ترك الطعام والشراب فحسب.",
    ],
    evidence: {
      quote: "مَنْ لَمْ يَدَعْ قَوْلَ الزُّورِ وَالْعَمَلَ بِهِ فَلَيْسَ لِلَّهِ حَاجَةٌ فِي أَنْ يَدَعَ طَعَامَهُ وَشَرَابَهُ",
      transliteration:
        "Man lam yada' qawlaz-zoori wal-'amala bihi falaysa lillaahi haajatun fee an yada'a ta'aamahu wa sharaabah",
      source: BUKHARI,
    },
    parentAction: [
      "Maak met elk kind een doel voor Ramadhaan dat bij zijn leeftijd past.",
      "Set a goal for Ramadhaan with each child that fits their age.",
      "ضع مع كل ابن هدفًا لرمضان يناسب عمره.",
    ],
    preparation: [
      "Gemiste vastendagen inhalen; boodschappen doen; slaaptijden aanpassen; een plan voor de Qur'aan maken",
      "Make up missed fasts; do the shopping; adjust bedtimes; make a plan for the Qur'aan",
      "قضاء ما فات من الصيام؛ شراء الحاجات؛ تعديل أوقات النوم؛ وضع خطة للقرآن",
    ],
    whenExcused: {
      preparation: [
        "Boodschappen doen; slaaptijden aanpassen; een plan voor de Qur'aan maken",
        "Do the shopping; adjust bedtimes; make a plan for the Qur'aan",
        "شراء الحاجات؛ تعديل أوقات النوم؛ وضع خطة للقرآن",
      ],
    },
  },
  overlap: {
    reward: [
      "Eén dag vasten, meer dan één goede bedoeling",
      "One day of fasting, more than one good intention",
      "صيام يوم واحد بأكثر من نيّة",
    ],
    // The days that meet take its place.
    reason: ["", "", ""],
    evidence: {
      quote: "إِنَّمَا الأَعْمَالُ بِالنِّيَّاتِ",
      transliteration: "Innamal-a'maalu bin-niyyaat",
      source: BUKHARI,
    },
  },
} satisfies Record<string, DayContent>;
