export const HOME = {
  "home.today": { nl: "Vandaag", en: "Today", ar: "اليوم" },
  "home.today_special": { nl: "Bijzonder vandaag", en: "Special today", ar: "ما يميز اليوم" },
  "home.why_special": { nl: "Waarom bijzonder", en: "Why special", ar: "لماذا مميز" },
  "home.evidence": { nl: "Bewijs", en: "Evidence", ar: "الدليل" },
  "home.preparation": { nl: "Voorbereiding", en: "Preparation", ar: "التحضير" },
  "home.fasting_haram": { nl: "Vasten haraam", en: "Fasting prohibited", ar: "الصيام حرام" },
  "home.fasting_sunnah": { nl: "Vasten soennah", en: "Fasting sunnah", ar: "الصيام سنة" },
  "home.fasting_obligatory": { nl: "Vasten verplicht", en: "Fasting obligatory", ar: "الصيام واجب" },
  "home.upcoming": { nl: "Binnenkort", en: "Coming up", ar: "قريبًا" },
  "home.upcoming_days": { nl: "Komende 10 dagen", en: "Next 10 days", ar: "الأيام العشرة القادمة" },
  "home.in_days": { nl: "over", en: "in", ar: "بعد" },
  "home.days": { nl: "dagen", en: "days", ar: "أيام" },
  "home.day": { nl: "dag", en: "day", ar: "يوم" },
  "home.fitan_title": { nl: "Pas op voor fitan", en: "Beware of fitan", ar: "احذر الفتن" },
  "home.fitan_subtitle": {
    nl: "Bescherm uw hart en dat van uw gezin",
    en: "Protect your heart and your family's",
    ar: "احفظ قلبك وقلوب أهلك",
  },
  "home.daily_advice": { nl: "Advies van de dag", en: "Advice of the day", ar: "نصيحة اليوم" },
  "home.no_special_today": {
    nl: "Geen bijzondere dag vandaag",
    en: "No special day today",
    ar: "لا يوجد يوم مميز اليوم",
  },
  "home.regular_day": {
    nl: "Maak gebruik van uw tijd met dhikr en goede daden",
    en: "Make use of your time with dhikr and good deeds",
    ar: "استغل وقتك بالذكر والأعمال الصالحة",
  },

  "fitan.title": { nl: "Pas op voor fitan", en: "Beware of fitan", ar: "احذر الفتن" },
  "fitan.choose_routes": {
    nl: "Kies wegen en plekken waar u weinig verleiding tegenkomt.",
    en: "Choose routes and places where you meet little temptation.",
    ar: "اختر الطرق والأماكن التي تقل فيها الفتن.",
  },
  "fitan.summer_warning": {
    nl: "In de zomer is er buiten meer verleiding. Ga liever op rustige tijden en naar rustige plekken.",
    en: "There is more temptation outdoors in summer. Prefer quiet hours and quiet places.",
    ar: "تكثر الفتن خارج البيت في الصيف، فاختر الأوقات والأماكن الهادئة.",
  },
  "fitan.social_media": {
    nl: "Beperk sociale media en volg alleen wat u en uw gezin goed doet.",
    en: "Limit social media and follow only what is good for you and your family.",
    ar: "قلّل من وسائل التواصل، ولا تتابع إلا ما ينفعك وينفع أهلك.",
  },
  "fitan.lower_gaze": {
    nl: "Sla de blik neer: dat draagt Allaah gelovige mannen en vrouwen op (Qur'aan 24:30-31).",
    en: "Lower your gaze: Allaah tells believing men and women to do so (Qur'aan 24:30-31).",
    ar: "غُضّ بصرك، فقد أمر الله بذلك المؤمنين والمؤمنات (النور 30-31).",
  },
};
