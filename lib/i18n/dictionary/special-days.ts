const GATES_ARE_OPENED = {
  nl: "Op maandag en donderdag gaan de poorten van het Paradijs open. Wie niets naast Allaah aanbidt, wordt vergeven, behalve wie wrok koestert tegen zijn broeder (Muslim).",
  en: "On Monday and Thursday the gates of Paradise are opened. Whoever worships nothing beside Allaah is forgiven, except one who bears a grudge against his brother (Muslim).",
  ar: "«تُفْتَحُ أَبْوَابُ الْجَنَّةِ يَوْمَ الاِثْنَيْنِ وَيَوْمَ الْخَمِيسِ فَيُغْفَرُ لِكُلِّ عَبْدٍ لاَ يُشْرِكُ بِاللَّهِ شَيْئًا إِلاَّ رَجُلاً كَانَتْ بَيْنَهُ وَبَيْنَ أَخِيهِ شَحْنَاءُ» (رواه مسلم)",
};

const BEST_FAST_AFTER_RAMADAN = {
  nl: "Het beste vasten na Ramadan is in Muharram, de maand van Allaah (Muslim).",
  en: "The best fast after Ramadan is in Muharram, the month of Allaah (Muslim).",
  ar: "«أَفْضَلُ الصِّيَامِ بَعْدَ رَمَضَانَ شَهْرُ اللَّهِ الْمُحَرَّمُ» (رواه مسلم)",
};

const DEEDS_OF_THE_TEN_DAYS = {
  nl: "Op geen andere dagen zijn goede daden Allaah zo dierbaar als op deze tien (at-Tirmidhi).",
  en: "On no other days are good deeds as dear to Allaah as in these ten (at-Tirmidhi).",
  ar: "«مَا مِنْ أَيَّامٍ الْعَمَلُ الصَّالِحُ فِيهِنَّ أَحَبُّ إِلَى اللَّهِ مِنْ هَذِهِ الأَيَّامِ الْعَشْرِ» (رواه الترمذي)",
};

export const SPECIAL_DAYS = {
  "day.jumuah": { nl: "Jumu'ah (vrijdag)", en: "Jumu'ah (Friday)", ar: "الجمعة" },
  "day.monday_fasting": { nl: "Maandag vasten", en: "Monday fasting", ar: "صيام الاثنين" },
  "day.thursday_fasting": { nl: "Donderdag vasten", en: "Thursday fasting", ar: "صيام الخميس" },
  "day.white_day": { nl: "Witte dag", en: "White day", ar: "الأيام البيض" },
  "day.ashura": { nl: "'Aashoeraa", en: "Ashura", ar: "عاشوراء" },
  "day.tasua": { nl: "Taasoe'aa", en: "Tasu'a", ar: "تاسوعاء" },
  "day.muharram": { nl: "Muharram", en: "Muharram", ar: "المحرّم" },
  "day.shaban": { nl: "Sha'baan", en: "Sha'ban", ar: "شعبان" },
  "day.ramadan": { nl: "Ramadan", en: "Ramadan", ar: "رمضان" },
  "day.last_10_nights": {
    nl: "Laatste 10 nachten van Ramadan",
    en: "Last 10 nights of Ramadan",
    ar: "العشر الأواخر من رمضان",
  },
  "day.6_shawwal": { nl: "6 dagen van Shawwal", en: "6 days of Shawwal", ar: "صيام الست من شوال" },
  "day.eid_fitr": { nl: "'Ied al-Fitr", en: "Eid al-Fitr", ar: "عيد الفطر" },
  "day.first_10_dh": {
    nl: "Eerste 10 dagen van Dhul-Hijjah",
    en: "First 10 days of Dhul-Hijjah",
    ar: "عشر ذي الحجة",
  },
  "day.arafah": { nl: "Dag van 'Arafah", en: "Day of 'Arafah", ar: "يوم عرفة" },
  "day.eid_adha": { nl: "'Ied al-Adhaa", en: "Eid al-Adha", ar: "عيد الأضحى" },
  "day.tashreeq": { nl: "Dagen van tashreeq", en: "Days of tashreeq", ar: "أيام التشريق" },
  "day.rajab": { nl: "Rajab (heilige maand)", en: "Rajab (sacred month)", ar: "رجب (شهر حرام)" },
  "day.prep_eid_adha": {
    nl: "Voorbereiding op 'Ied al-Adhaa",
    en: "Preparing for Eid al-Adha",
    ar: "التحضير لعيد الأضحى",
  },
  "day.sunnah_eid_adha": { nl: "Soennah van 'Ied al-Adhaa", en: "Sunnah of Eid al-Adha", ar: "سنن عيد الأضحى" },
  "day.sunnah_eid_fitr": { nl: "Soennah van 'Ied al-Fitr", en: "Sunnah of Eid al-Fitr", ar: "سنن عيد الفطر" },
  "day.prep_ramadan": { nl: "Voorbereiding op Ramadan", en: "Preparing for Ramadan", ar: "التحضير لرمضان" },
  "day.overlap_fasting": { nl: "Samenloop van vastendagen", en: "Overlapping fasting days", ar: "تداخل أيام الصيام" },

  "reward.jumuah": {
    nl: "Wie de woedoe' goed verricht, naar Jumu'ah komt en zwijgend luistert, krijgt vergeving voor de dagen tussen twee vrijdagen en nog drie dagen (Muslim).",
    en: "Whoever performs wudu well, comes to Jumu'ah and listens in silence is forgiven for the days between two Fridays, and three days more (Muslim).",
    ar: "«مَنْ تَوَضَّأَ فَأَحْسَنَ الْوُضُوءَ ثُمَّ أَتَى الْجُمُعَةَ فَاسْتَمَعَ وَأَنْصَتَ غُفِرَ لَهُ مَا بَيْنَهُ وَبَيْنَ الْجُمُعَةِ وَزِيَادَةُ ثَلاَثَةِ أَيَّامٍ» (رواه مسلم)",
  },
  "reward.monday": GATES_ARE_OPENED,
  "reward.thursday": GATES_ARE_OPENED,
  "reward.white_day": {
    nl: "Drie dagen vasten per maand telt als altijd vasten, want een goede daad telt tienvoudig (al-Bukhari).",
    en: "Fasting three days a month is like fasting always, for a good deed counts ten times (al-Bukhari).",
    ar: "«صُمْ مِنَ الشَّهْرِ ثَلاَثَةَ أَيَّامٍ، فَإِنَّ الْحَسَنَةَ بِعَشْرِ أَمْثَالِهَا، وَذَلِكَ مِثْلُ صِيَامِ الدَّهْرِ» (رواه البخاري)",
  },
  "reward.ashura": {
    nl: "Vasten op deze dag wist de zonden van het afgelopen jaar uit (Muslim).",
    en: "Fasting on this day wipes out the sins of the past year (Muslim).",
    ar: "سُئل النبي ﷺ عن صوم يوم عاشوراء فقال: «يُكَفِّرُ السَّنَةَ الْمَاضِيَةَ» (رواه مسلم)",
  },
  "reward.tasua": BEST_FAST_AFTER_RAMADAN,
  "reward.muharram": BEST_FAST_AFTER_RAMADAN,
  "reward.shaban": {
    nl: "In deze maand stijgen de daden op naar de Heer der werelden. De Profeet ﷺ vastte dan graag (an-Nasa'i).",
    en: "In this month deeds are raised to the Lord of the worlds. The Prophet ﷺ loved to be fasting then (an-Nasa'i).",
    ar: "«شَهْرٌ تُرْفَعُ فِيهِ الأَعْمَالُ إِلَى رَبِّ الْعَالَمِينَ فَأُحِبُّ أَنْ يُرْفَعَ عَمَلِي وَأَنَا صَائِمٌ» (رواه النسائي)",
  },
  "reward.ramadan": {
    nl: "Wie Ramadan vast uit geloof en in de hoop op beloning, krijgt vergeving voor zijn eerdere zonden (al-Bukhari, Muslim).",
    en: "Whoever fasts Ramadan out of faith and hoping for reward is forgiven his past sins (al-Bukhari, Muslim).",
    ar: "«مَنْ صَامَ رَمَضَانَ إِيمَانًا وَاحْتِسَابًا غُفِرَ لَهُ مَا تَقَدَّمَ مِنْ ذَنْبِهِ» (متفق عليه)",
  },
  "reward.last_10": {
    nl: "Wie Laylat al-Qadr in gebed doorbrengt uit geloof en in de hoop op beloning, krijgt vergeving voor zijn eerdere zonden (al-Bukhari, Muslim).",
    en: "Whoever spends Laylat al-Qadr in prayer out of faith and hoping for reward is forgiven his past sins (al-Bukhari, Muslim).",
    ar: "«مَنْ قَامَ لَيْلَةَ الْقَدْرِ إِيمَانًا وَاحْتِسَابًا غُفِرَ لَهُ مَا تَقَدَّمَ مِنْ ذَنْبِهِ» (متفق عليه)",
  },
  "reward.6_shawwal": {
    nl: "Wie Ramadan vast en daarna zes dagen van Shawwal, is als iemand die altijd vast (Muslim).",
    en: "Whoever fasts Ramadan and then six days of Shawwal is like one who fasts always (Muslim).",
    ar: "«مَنْ صَامَ رَمَضَانَ ثُمَّ أَتْبَعَهُ سِتًّا مِنْ شَوَّالٍ كَانَ كَصِيَامِ الدَّهْرِ» (رواه مسلم)",
  },
  "reward.eid_fitr": {
    nl: "Wie vast, heeft twee vreugdes: bij het verbreken van het vasten en bij de ontmoeting met zijn Heer (al-Bukhari).",
    en: "Whoever fasts has two joys: when he breaks his fast and when he meets his Lord (al-Bukhari).",
    ar: "«لِلصَّائِمِ فَرْحَتَانِ فَرْحَةٌ حِينَ يُفْطِرُ وَفَرْحَةٌ حِينَ يَلْقَى رَبَّهُ» (رواه البخاري)",
  },
  "reward.first_10_dh": DEEDS_OF_THE_TEN_DAYS,
  "reward.arafah": {
    nl: "Voor wie niet op hadj is: vasten op deze dag wist de zonden van het vorige en het komende jaar uit (Muslim).",
    en: "For those not on hajj: fasting on this day wipes out the sins of the past and the coming year (Muslim).",
    ar: "لغير الحاج، قال النبي ﷺ عن صوم يوم عرفة: «يُكَفِّرُ السَّنَةَ الْمَاضِيَةَ وَالْبَاقِيَةَ» (رواه مسلم)",
  },
  "reward.eid_adha": {
    nl: "De grootste dag bij Allaah is de dag van het offer (Abu Dawud).",
    en: "The greatest day in the sight of Allaah is the day of sacrifice (Abu Dawud).",
    ar: "«إِنَّ أَعْظَمَ الأَيَّامِ عِنْدَ اللَّهِ تَبَارَكَ وَتَعَالَى يَوْمُ النَّحْرِ» (رواه أبو داود)",
  },
  "reward.tashreeq": {
    nl: "Gedenk Allaah veel: Hij draagt ons op Hem in deze getelde dagen te gedenken (Qur'aan 2:203).",
    en: "Remember Allaah often: He tells us to remember Him in these numbered days (Qur'aan 2:203).",
    ar: "أكثر من ذكر الله، فقد أمرنا بذكره في هذه الأيام المعدودات (البقرة 203).",
  },
  "reward.rajab": {
    nl: "Allaah verbiedt ons onszelf in de heilige maanden onrecht aan te doen (Qur'aan 9:36): blijf nu extra ver van zonden. Een speciaal gebed of vasten voor Rajab is niet authentiek overgeleverd.",
    en: "Allaah forbids us to wrong ourselves in the sacred months (Qur'aan 9:36): stay especially far from sins now. No special prayer or fast for Rajab is authentically reported.",
    ar: "احرص على ترك الذنوب والظلم، فقد نهانا الله عن ظلم أنفسنا في الأشهر الحرم (التوبة 36). ولم يثبت في رجب صلاة ولا صيام خاص به.",
  },
  "reward.prep_eid_adha": DEEDS_OF_THE_TEN_DAYS,
  "reward.sunnah_eid_adha": {
    nl: "Wie eerst bidt en daarna offert, volgt de soennah van de Profeet ﷺ (al-Bukhari, Muslim).",
    en: "Whoever prays first and then sacrifices follows the Sunnah of the Prophet ﷺ (al-Bukhari, Muslim).",
    ar: "«إِنَّ أَوَّلَ مَا نَبْدَأُ مِنْ يَوْمِنَا هَذَا أَنْ نُصَلِّيَ، ثُمَّ نَرْجِعَ فَنَنْحَرَ، فَمَنْ فَعَلَ فَقَدْ أَصَابَ سُنَّتَنَا» (متفق عليه)",
  },
  "reward.sunnah_eid_fitr": {
    nl: "Zakaat al-fitr reinigt wie gevast heeft en voedt de armen. Wie haar vóór het gebed geeft, geeft een aanvaarde zakaat (Abu Dawud).",
    en: "Zakat al-fitr purifies the one who fasted and feeds the poor. Given before the prayer, it is an accepted zakat (Abu Dawud).",
    ar: "فرض النبي ﷺ زكاة الفطر «طُهْرَةً لِلصَّائِمِ مِنَ اللَّغْوِ وَالرَّفَثِ وَطُعْمَةً لِلْمَسَاكِينِ مَنْ أَدَّاهَا قَبْلَ الصَّلاَةِ فَهِيَ زَكَاةٌ مَقْبُولَةٌ» (رواه أبو داود)",
  },
  "reward.prep_ramadan": {
    nl: "Als Ramadan komt, gaan de poorten van het Paradijs open en die van het Vuur dicht, en worden de duivels geketend (Muslim).",
    en: "When Ramadan comes, the gates of Paradise are opened, those of the Fire are closed and the devils are chained (Muslim).",
    ar: "«إِذَا جَاءَ رَمَضَانُ فُتِّحَتْ أَبْوَابُ الْجَنَّةِ وَغُلِّقَتْ أَبْوَابُ النَّارِ وَصُفِّدَتِ الشَّيَاطِينُ» (رواه مسلم)",
  },
  "reward.overlap": {
    nl: "Daden zijn naar hun intenties (al-Bukhari). Vast met de intentie voor elk van deze dagen en hoop op de beloning van elk.",
    en: "Deeds are by their intentions (al-Bukhari). Fast with the intention for each of these days and hope for the reward of each.",
    ar: "«إِنَّمَا الْأَعْمَالُ بِالنِّيَّاتِ» (رواه البخاري). انوِ بصيامك كل واحد من هذه الأيام، وارجُ أجرها جميعًا.",
  },

  "reason.jumuah": {
    nl: "De beste dag waarop de zon opkomt, is de vrijdag (Muslim).",
    en: "The best day on which the sun rises is Friday (Muslim).",
    ar: "«خَيْرُ يَوْمٍ طَلَعَتْ عَلَيْهِ الشَّمْسُ يَوْمُ الْجُمُعَةِ» (رواه مسلم)",
  },
  "reason.monday": {
    nl: "Op maandag werd de Profeet ﷺ geboren en begon zijn zending (Muslim).",
    en: "On a Monday the Prophet ﷺ was born and his mission began (Muslim).",
    ar: "«ذَاكَ يَوْمٌ وُلِدْتُ فِيهِ وَيَوْمٌ بُعِثْتُ أَوْ أُنْزِلَ عَلَىَّ فِيهِ» (رواه مسلم)",
  },
  "reason.thursday": {
    nl: "Op maandag en donderdag worden de daden voorgelegd. De Profeet ﷺ vastte dan graag (at-Tirmidhi).",
    en: "On Monday and Thursday deeds are presented. The Prophet ﷺ loved to be fasting then (at-Tirmidhi).",
    ar: "«تُعْرَضُ الأَعْمَالُ يَوْمَ الاِثْنَيْنِ وَالْخَمِيسِ فَأُحِبُّ أَنْ يُعْرَضَ عَمَلِي وَأَنَا صَائِمٌ» (رواه الترمذي)",
  },
  "reason.white_day": {
    nl: "De Profeet ﷺ raadde aan om de 13e, 14e en 15e van de maand te vasten (at-Tirmidhi).",
    en: "The Prophet ﷺ advised fasting on the 13th, 14th and 15th of the month (at-Tirmidhi).",
    ar: "«إِذَا صُمْتَ مِنَ الشَّهْرِ ثَلاَثَةَ أَيَّامٍ فَصُمْ ثَلاَثَ عَشْرَةَ وَأَرْبَعَ عَشْرَةَ وَخَمْسَ عَشْرَةَ» (رواه الترمذي)",
  },
  "reason.ashura": {
    nl: "Op deze dag redde Allaah Moesaa en zijn volk van Farao. Moesaa vastte uit dankbaarheid, en de Profeet ﷺ vastte ook (Muslim).",
    en: "On this day Allaah saved Moosaa and his people from Pharaoh. Moosaa fasted in gratitude, and the Prophet ﷺ fasted too (Muslim).",
    ar: "في هذا اليوم أنجى الله موسى وقومه وأغرق فرعون وقومه، فصامه موسى شكرًا لله، وصامه النبي ﷺ وأمر بصيامه (رواه مسلم).",
  },
  "reason.tasua": {
    nl: "De Profeet ﷺ zei: 'Als ik volgend jaar nog leef, vast ik zeker de negende' (Muslim).",
    en: "The Prophet ﷺ said: 'If I live until next year, I will surely fast the ninth' (Muslim).",
    ar: "«لَئِنْ بَقِيتُ إِلَى قَابِلٍ لأَصُومَنَّ التَّاسِعَ» (رواه مسلم)",
  },
  "reason.muharram": {
    nl: "Muharram is een van de vier heilige maanden (al-Bukhari).",
    en: "Muharram is one of the four sacred months (al-Bukhari).",
    ar: "المحرّم أحد الأشهر الحرم الأربعة (رواه البخاري).",
  },
  "reason.shaban": {
    nl: "Buiten Ramadan vastte de Profeet ﷺ in geen maand zo veel als in Sha'baan (al-Bukhari, Muslim).",
    en: "Outside Ramadan, the Prophet ﷺ fasted in no month as much as in Sha'ban (al-Bukhari, Muslim).",
    ar: "قالت عائشة رضي الله عنها عن صيام النبي ﷺ: «مَا رَأَيْتُهُ أَكْثَرَ صِيَامًا مِنْهُ فِي شَعْبَانَ» (متفق عليه)",
  },
  "reason.ramadan": {
    nl: "In deze maand is de Qur'aan neergezonden, en het vasten ervan is verplicht (Qur'aan 2:185).",
    en: "In this month the Qur'aan was sent down, and fasting it is obligatory (Qur'aan 2:185).",
    ar: "فيه أُنزل القرآن، وصيامه فرض (البقرة 185).",
  },
  "reason.last_10": {
    nl: "Zoek Laylat al-Qadr in de oneven nachten van de laatste tien (al-Bukhari). Zij is beter dan duizend maanden (Qur'aan 97:3).",
    en: "Seek Laylat al-Qadr in the odd nights of the last ten (al-Bukhari). It is better than a thousand months (Qur'aan 97:3).",
    ar: "«تَحَرَّوْا لَيْلَةَ الْقَدْرِ فِي الْوِتْرِ مِنَ الْعَشْرِ الأَوَاخِرِ مِنْ رَمَضَانَ» (رواه البخاري)، وهي خير من ألف شهر (القدر 3).",
  },
  "reason.6_shawwal": {
    nl: "Een goede daad telt tienvoudig (Qur'aan 6:160): Ramadan telt voor tien maanden en deze zes dagen voor twee.",
    en: "A good deed counts ten times (Qur'aan 6:160): Ramadan counts for ten months and these six days for two.",
    ar: "الحسنة بعشر أمثالها (الأنعام 160): فرمضان بعشرة أشهر، وهذه الأيام الستة بشهرين.",
  },
  "reason.eid_fitr": {
    nl: "Het feest na Ramadan. Vasten is vandaag verboden (al-Bukhari, Muslim).",
    en: "The feast after Ramadan. Fasting is forbidden today (al-Bukhari, Muslim).",
    ar: "عيد المسلمين بعد رمضان، ويحرم صيام هذا اليوم (متفق عليه).",
  },
  "reason.first_10_dh": {
    nl: "Allaah zweert bij tien nachten (Qur'aan 89:2). Volgens veel geleerden zijn het deze tien.",
    en: "Allaah swears by ten nights (Qur'aan 89:2). According to many scholars they are these ten.",
    ar: "أقسم الله بليالٍ عشر (الفجر 2)، وهي هذه العشر عند كثير من أهل العلم.",
  },
  "reason.arafah": {
    nl: "Op geen dag bevrijdt Allaah meer dienaren van het Vuur dan op de dag van 'Arafah (Muslim).",
    en: "On no day does Allaah free more servants from the Fire than on the Day of 'Arafah (Muslim).",
    ar: "«مَا مِنْ يَوْمٍ أَكْثَرَ مِنْ أَنْ يُعْتِقَ اللَّهُ فِيهِ عَبْدًا مِنَ النَّارِ مِنْ يَوْمِ عَرَفَةَ» (رواه مسلم)",
  },
  "reason.eid_adha": {
    nl: "Het offerfeest, dat ons aan het offer van Ibraahiem herinnert (Qur'aan 37:107). Vasten is vandaag verboden (al-Bukhari, Muslim).",
    en: "The feast of sacrifice, which recalls the sacrifice of Ibraaheem (Qur'aan 37:107). Fasting is forbidden today (al-Bukhari, Muslim).",
    ar: "عيد الأضحى، وفيه ذكرى فداء الله لابن إبراهيم عليه السلام (الصافات 107). ويحرم صيام هذا اليوم (متفق عليه).",
  },
  "reason.tashreeq": {
    nl: "Dagen van eten, drinken en het gedenken van Allaah (Muslim). Vasten is op deze dagen verboden.",
    en: "Days of eating, drinking and remembering Allaah (Muslim). Fasting on these days is forbidden.",
    ar: "أيام أكل وشرب وذكر لله (رواه مسلم)، ويحرم صيامها.",
  },
  "reason.rajab": {
    nl: "Rajab is een van de vier heilige maanden (al-Bukhari).",
    en: "Rajab is one of the four sacred months (al-Bukhari).",
    ar: "رجب أحد الأشهر الحرم الأربعة (رواه البخاري).",
  },
  "reason.prep_eid_adha": {
    nl: "Het offerfeest komt eraan. Wie wil offeren, knipt vanaf het begin van Dhul-Hijjah geen haar en nagels tot na het offer (Muslim).",
    en: "Eid al-Adha is near. Whoever intends to sacrifice cuts no hair or nails from the start of Dhul-Hijjah until after the sacrifice (Muslim).",
    ar: "اقترب عيد الأضحى، ومن أراد أن يضحي فلا يأخذ من شعره وأظفاره شيئًا من أول ذي الحجة حتى يضحي (رواه مسلم).",
  },
  "reason.sunnah_eid_adha": {
    nl: "Allaah draagt op tot Hem te bidden en te offeren (Qur'aan 108:2).",
    en: "Allaah commands us to pray to Him and to sacrifice (Qur'aan 108:2).",
    ar: "أمر الله بالصلاة له والنحر (الكوثر 2).",
  },
  "reason.sunnah_eid_fitr": {
    nl: "De Profeet ﷺ ging op deze dag pas naar het gebed als hij een oneven aantal dadels had gegeten (al-Bukhari).",
    en: "On this day the Prophet ﷺ did not go to the prayer before eating an odd number of dates (al-Bukhari).",
    ar: "كان النبي ﷺ لا يخرج إلى الصلاة في هذا اليوم حتى يأكل تمرات وترًا (رواه البخاري).",
  },
  "reason.prep_ramadan": {
    nl: "Ramadan komt eraan. Het vasten is ons voorgeschreven opdat wij godvrezend worden (Qur'aan 2:183).",
    en: "Ramadan is near. Fasting is prescribed for us so that we become mindful of Allaah (Qur'aan 2:183).",
    ar: "اقترب رمضان، وقد كُتب علينا الصيام لعلنا نتقي (البقرة 183).",
  },

  "prep.eid_adha": {
    nl: "Kies op tijd een offerdier; knip geen haar en nagels als u gaat offeren; zeg veel takbier; vast op de dag van 'Arafah",
    en: "Choose an animal for sacrifice in time; cut no hair or nails if you will sacrifice; say takbeer often; fast on the Day of 'Arafah",
    ar: "اختر الأضحية مبكرًا؛ لا تأخذ من شعرك وأظفارك إن أردت أن تضحي؛ أكثر من التكبير؛ صم يوم عرفة",
  },
  "prep.sunnah_eid_adha": {
    nl: "Ghusl; mooiste kleding; takbier; eten na het gebed; het 'Ied-gebed; offeren na het gebed; een andere weg terug",
    en: "Ghusl; best clothes; takbeer; eating after the prayer; the Eid prayer; sacrificing after the prayer; another way back",
    ar: "الغسل؛ أجمل الثياب؛ التكبير؛ الأكل بعد الصلاة؛ صلاة العيد؛ ذبح الأضحية بعد الصلاة؛ العودة من طريق آخر",
  },
  "prep.sunnah_eid_fitr": {
    nl: "Zakaat al-fitr vóór het gebed; ghusl; mooiste kleding; een oneven aantal dadels; takbier; het 'Ied-gebed; een andere weg terug",
    en: "Zakat al-fitr before the prayer; ghusl; best clothes; an odd number of dates; takbeer; the Eid prayer; another way back",
    ar: "زكاة الفطر قبل الصلاة؛ الغسل؛ أجمل الثياب؛ أكل تمرات وترًا؛ التكبير؛ صلاة العيد؛ العودة من طريق آخر",
  },
  "prep.ramadan": {
    nl: "Haal gemiste vastendagen in; lees elke dag Qur'aan; leer de regels van het vasten; leg ruzies bij; bereid de kinderen voor",
    en: "Make up missed fasts; read Qur'aan every day; learn the rules of fasting; settle quarrels; prepare the children",
    ar: "اقضِ ما فاتك من الصيام؛ اقرأ القرآن كل يوم؛ تعلّم أحكام الصيام؛ أصلح ما بينك وبين الناس؛ هيّئ أطفالك",
  },
};
