import type { Language } from "@/lib/i18n/tx";

/** What the sample family of one language consists of. */
export type FamilyTexts = {
  lastName: string;
  father: string;
  mother: string;
  sons: [string, string];
  daughter: string;
  place: { country: string; city: string; street: string; postalCode: string };
  phoneNumber: string;
  answers: {
    prayerKhushoo: string;
    obligatoryKnowledgeDetails: string;
    knowledgeMedia: string;
    familyScienceWhere: string;
    familyScienceDuration: string;
    schoolTypeDetails: string;
    teacherContactDetails: string;
  };
  fathersIssue: IssueTexts;
  mothersIssue: IssueTexts;
  plan: { title: string; week: string; steps: string[] };
  /** From the mother to the father; he has read all but the last. */
  messages: string[];
  /** Of the schoolchild with two homes. */
  schoolIssue: IssueTexts;
} & Names;

type Name = { firstName: string; lastName: string };

/** Everybody else's names, the same in Dutch and in English. */
type Names = {
  otherPeople: Record<
    | "husband"
    | "firstWife"
    | "secondWife"
    | "askingWife"
    | "formerHusband"
    | "formerWife"
    | "loneMother"
    | "fairHusband"
    | "newMother"
    | "privateWife"
    | "youngWife"
    | "hopefulWife"
    | "newcomer"
    | "code"
    | "admin"
    | "unverified"
    | "supervisor"
    | "colleague"
    | "owner"
    | "moderator"
    | "teacher",
    Name
  >;
  /** Of a father who has no account. */
  husbandsName: string;
  otherChildren: {
    teenager: string;
    pupil: string;
    baby: string;
    withoutDate: string;
    unborn: string;
    ofFormerCouple: string;
    ofLoneMother: string;
    newborn: string;
  };
};

type IssueTexts = {
  description: string;
  questions: { question: string; answer: string }[];
  /** Sections of the treatment plan: a title and its tasks. */
  plan: { title: string; tasks: string[] }[];
};

const name = (firstName: string, lastName: string): Name => ({ firstName, lastName });

const LATIN_NAMES: Names = {
  otherPeople: {
    husband: name("Omar", "Mansour"),
    firstWife: name("Nadia", "Farouki"),
    secondWife: name("Ruqayyah", "Salem"),
    askingWife: name("Hind", "Zahrani"),
    formerHusband: name("Tariq", "Amiri"),
    formerWife: name("Layla", "Badr"),
    loneMother: name("Asma", "Kamal"),
    fairHusband: name("Idris", "Talib"),
    newMother: name("Safiyyah", "Nasser"),
    privateWife: name("Zaynab", "Aziz"),
    youngWife: name("Sawdah", "Harun"),
    hopefulWife: name("Khawlah", "Amin"),
    newcomer: name("Sara", "Idrissi"),
    code: name("Bilal", "Haddad"),
    admin: name("Hafsa", "Haddad"),
    unverified: name("Amina", "Haddad"),
    supervisor: name("Maryam", "Sulayman"),
    colleague: name("Uthman", "Karim"),
    owner: name("Salma", "Haddad"),
    moderator: name("Yahya", "Rahman"),
    teacher: name("Mariam", "Yusuf"),
  },
  husbandsName: "Khalid Kamal",
  otherChildren: {
    teenager: "Hafsah",
    pupil: "Bilal",
    baby: "Noor",
    withoutDate: "Hamza",
    unborn: "Baby",
    ofFormerCouple: "Ismail",
    ofLoneMother: "Sumayyah",
    newborn: "Yunus",
  },
};

const ARABIC_NAMES: Names = {
  otherPeople: {
    husband: name("عمر", "منصور"),
    firstWife: name("نادية", "الفاروقي"),
    secondWife: name("رقية", "سالم"),
    askingWife: name("هند", "الزهراني"),
    formerHusband: name("طارق", "الأميري"),
    formerWife: name("ليلى", "بدر"),
    loneMother: name("أسماء", "كمال"),
    fairHusband: name("إدريس", "طالب"),
    newMother: name("صفية", "ناصر"),
    privateWife: name("زينب", "عزيز"),
    youngWife: name("سودة", "هارون"),
    hopefulWife: name("خولة", "أمين"),
    newcomer: name("سارة", "الإدريسي"),
    code: name("بلال", "الحداد"),
    admin: name("حفصة", "الحداد"),
    unverified: name("أمينة", "الحداد"),
    supervisor: name("مريم", "سليمان"),
    colleague: name("عثمان", "كريم"),
    owner: name("سلمى", "الحداد"),
    moderator: name("يحيى", "الرحمن"),
    teacher: name("مريم", "يوسف"),
  },
  husbandsName: "خالد كمال",
  otherChildren: {
    teenager: "حفصة",
    pupil: "بلال",
    baby: "نور",
    withoutDate: "حمزة",
    unborn: "الجنين",
    ofFormerCouple: "إسماعيل",
    ofLoneMother: "سمية",
    newborn: "يونس",
  },
};

export const familyTexts: Record<Language, FamilyTexts> = {
  nl: {
    ...LATIN_NAMES,
    schoolIssue: {
      description: "Bilal maakt zijn huiswerk pas als het bijna bedtijd is, en dan is hij te moe.",
      questions: [{ question: "Wat doet hij na school?", answer: "Hij speelt buiten tot het eten." }],
      plan: [
        {
          title: "Taken van de ouders",
          tasks: ["Kies samen een vast halfuur voor het huiswerk.", "Ga er de eerste week naast zitten."],
        },
      ],
    },
    lastName: "Haddad",
    father: "Yassin",
    mother: "Samira",
    sons: ["Ibrahim", "Zayd"],
    daughter: "Maryam",
    place: { country: "Nederland", city: "Utrecht", street: "Lindelaan", postalCode: "3500 AA" },
    phoneNumber: "+31 20 000 0000",
    answers: {
      prayerKhushoo: "Thuis bid ik rustig. Op mijn werk denk ik vaak nog aan wat er klaar moet.",
      obligatoryKnowledgeDetails: "Geloofsleer, reiniging, gebed en vasten",
      knowledgeMedia: "Riyaad as-Saaliheen en de lessen van onze moskee",
      familyScienceWhere: "Een cursus in de moskee",
      familyScienceDuration: "Sinds vorig jaar, elke zaterdag",
      schoolTypeDetails: "De school is dichtbij en de kinderen gaan er graag heen.",
      teacherContactDetails: "Een kort gesprek over hoe het in de klas gaat",
    },
    fathersIssue: {
      description:
        "Ibrahim wil 's avonds niet stoppen met gamen. Als ik de tablet weghaal wordt hij boos en slaapt hij te laat.",
      questions: [
        { question: "Hoe laat begint hij meestal met gamen?", answer: "Na het avondeten, rond half acht." },
        { question: "Wat doet u als hij niet stopt?", answer: "Ik waarschuw een paar keer en pak dan de tablet af." },
        { question: "Is er een vaste afspraak over de tijd?", answer: "Nee, het verschilt per dag." },
      ],
      plan: [
        {
          title: "Diagnose",
          tasks: ["Er is geen vaste afspraak, dus elke avond begint de discussie opnieuw."],
        },
        {
          title: "Taken van de ouders",
          tasks: [
            "Spreek samen een vaste eindtijd af en schrijf die op.",
            "Geef tien minuten van tevoren rustig een seintje.",
            "Leg de tablet 's avonds op een vaste plek buiten zijn kamer.",
          ],
        },
        {
          title: "Taken van Ibrahim",
          tasks: ["Zet zelf een timer en ruim de tablet daarna op.", "Kies een boek om voor het slapen te lezen."],
        },
      ],
    },
    mothersIssue: {
      description: "Maryam durft in de klas haar vinger niet op te steken, terwijl ze thuis alles vertelt.",
      questions: [{ question: "Sinds wanneer merkt u dit?", answer: "Sinds ze een nieuwe juf heeft." }],
      plan: [
        {
          title: "Taken van de ouders",
          tasks: [
            "Oefen thuis elke dag één vraag die zij in de klas kan beantwoorden.",
            "Vraag de juf om haar eerst in een klein groepje te laten vertellen.",
          ],
        },
      ],
    },
    plan: {
      title: "Samen de dag beginnen",
      week: "Week 1",
      steps: [
        "Leg de gebedskleden de avond ervoor klaar.",
        "Maak de kinderen tien minuten voor fajr rustig wakker.",
        "Bid samen en lees daarna één bladzijde Qur'aan.",
        "Ontbijt aan tafel, zonder schermen.",
        "Laat elk kind iets noemen waar het dankbaar voor is.",
      ],
    },
    messages: [
      "Zal ik Ibrahim vandaag van de moskee halen?",
      "Maryam heeft haar soerah uit het hoofd geleerd, maa shaa Allaah!",
      "Neem je onderweg nog dadels mee?",
    ],
  },
  en: {
    ...LATIN_NAMES,
    schoolIssue: {
      description: "Bilal only starts his homework when it is almost bedtime, and then he is too tired.",
      questions: [{ question: "What does he do after school?", answer: "He plays outside until dinner." }],
      plan: [
        {
          title: "Tasks of the parents",
          tasks: ["Choose a fixed half hour for homework together.", "Sit beside him during the first week."],
        },
      ],
    },
    lastName: "Rahman",
    father: "Adam",
    mother: "Khadija",
    sons: ["Yusuf", "Idris"],
    daughter: "Safiya",
    place: { country: "Verenigd Koninkrijk", city: "London", street: "Orchard Lane", postalCode: "E1 0AA" },
    phoneNumber: "+44 7700 900456",
    answers: {
      prayerKhushoo: "At home I pray calmly. At work I often still think about what has to be finished.",
      obligatoryKnowledgeDetails: "Beliefs, purification, prayer and fasting",
      knowledgeMedia: "Riyaad as-Saaliheen and the lessons of our mosque",
      familyScienceWhere: "A course at the mosque",
      familyScienceDuration: "Since last year, every Saturday",
      schoolTypeDetails: "The school is close by and the children like going there.",
      teacherContactDetails: "A short talk about how things are going in class",
    },
    fathersIssue: {
      description:
        "Yusuf doesn't want to stop gaming in the evening. When I take the tablet away he gets angry and falls asleep too late.",
      questions: [
        { question: "What time does he usually start gaming?", answer: "After dinner, around half past seven." },
        { question: "What do you do when he doesn't stop?", answer: "I warn him a few times, then take the tablet." },
        { question: "Is there a fixed agreement about the time?", answer: "No, it differs from day to day." },
      ],
      plan: [
        {
          title: "Diagnosis",
          tasks: ["There is no fixed agreement, so the discussion starts anew every evening."],
        },
        {
          title: "Tasks of the parents",
          tasks: [
            "Agree on a fixed time to stop, and write it down together.",
            "Give a calm reminder ten minutes beforehand.",
            "Keep the tablet in a fixed place outside his room at night.",
          ],
        },
        {
          title: "Tasks of Yusuf",
          tasks: ["Set a timer yourself and put the tablet away afterwards.", "Choose a book to read before sleeping."],
        },
      ],
    },
    mothersIssue: {
      description: "Safiya doesn't dare to raise her hand in class, although she tells us everything at home.",
      questions: [{ question: "Since when have you noticed this?", answer: "Since she has a new teacher." }],
      plan: [
        {
          title: "Tasks of the parents",
          tasks: [
            "Practise one question a day at home that she can answer in class.",
            "Ask the teacher to let her speak in a small group first.",
          ],
        },
      ],
    },
    plan: {
      title: "Starting the day together",
      week: "Week 1",
      steps: [
        "Lay out the prayer mats the evening before.",
        "Wake the children gently ten minutes before fajr.",
        "Pray together and read one page of Qur'aan afterwards.",
        "Have breakfast at the table, without screens.",
        "Let each child name something to be grateful for.",
      ],
    },
    messages: [
      "Shall I pick Yusuf up from the mosque today?",
      "Safiya has learned her surah by heart, maa shaa Allaah!",
      "Could you bring some dates on your way home?",
    ],
  },
  ar: {
    ...ARABIC_NAMES,
    schoolIssue: {
      description: "لا يبدأ بلال واجباته المدرسية إلا قبيل النوم، فيكون متعبًا.",
      questions: [{ question: "ماذا يفعل بعد المدرسة؟", answer: "يلعب في الخارج حتى العشاء." }],
      plan: [
        {
          title: "مهام الوالدين",
          tasks: ["اختاروا معه نصف ساعة ثابتة للواجبات.", "اجلسوا بجانبه في الأسبوع الأول."],
        },
      ],
    },
    lastName: "الحداد",
    father: "ياسين",
    mother: "سميرة",
    sons: ["إبراهيم", "زيد"],
    daughter: "مريم",
    place: { country: "Marokko", city: "Rabat", street: "شارع الزيتون", postalCode: "10000" },
    phoneNumber: "+212 500 000000",
    answers: {
      prayerKhushoo: "أصلي في البيت بهدوء، أما في العمل فكثيرًا ما أفكر فيما بقي عليّ.",
      obligatoryKnowledgeDetails: "العقيدة والطهارة والصلاة والصيام",
      knowledgeMedia: "رياض الصالحين ودروس مسجد الحي",
      familyScienceWhere: "دورة في المسجد",
      familyScienceDuration: "منذ العام الماضي، كل يوم سبت",
      schoolTypeDetails: "المدرسة قريبة، والأبناء يذهبون إليها بسرور.",
      teacherContactDetails: "حديث قصير عن أحوالهم في الصف",
    },
    fathersIssue: {
      description: "لا يريد إبراهيم أن يتوقف عن الألعاب في المساء. وإذا أخذت منه الجهاز غضب ونام متأخرًا.",
      questions: [
        { question: "متى يبدأ اللعب عادةً؟", answer: "بعد العشاء، نحو السابعة والنصف." },
        { question: "ماذا تفعل حين لا يتوقف؟", answer: "أنبّهه عدة مرات، ثم آخذ الجهاز." },
        { question: "هل بينكم اتفاق ثابت على الوقت؟", answer: "لا، يختلف ذلك من يوم إلى يوم." },
      ],
      plan: [
        { title: "التشخيص", tasks: ["لا يوجد اتفاق ثابت، فيبدأ النقاش من جديد كل مساء."] },
        {
          title: "مهام الوالدين",
          tasks: [
            "اتفقوا معًا على وقت محدد للتوقف، واكتبوه.",
            "ذكّروه بهدوء قبل الموعد بعشر دقائق.",
            "ضعوا الجهاز ليلًا في مكان ثابت خارج غرفته.",
          ],
        },
        {
          title: "مهام الابن",
          tasks: ["يضبط المؤقّت بنفسه ثم يعيد الجهاز إلى مكانه.", "يختار كتابًا يقرؤه قبل النوم."],
        },
      ],
    },
    mothersIssue: {
      description: "لا تجرؤ مريم على رفع يدها في الصف، مع أنها تحكي لنا كل شيء في البيت.",
      questions: [{ question: "منذ متى لاحظتِ ذلك؟", answer: "منذ أن جاءت معلمة جديدة." }],
      plan: [
        {
          title: "مهام الوالدين",
          tasks: [
            "درّبوها في البيت كل يوم على سؤال واحد تجيب عنه في الصف.",
            "اطلبوا من المعلمة أن تتحدث أولًا في مجموعة صغيرة.",
          ],
        },
      ],
    },
    plan: {
      title: "نبدأ يومنا معًا",
      week: "الأسبوع 1",
      steps: [
        "جهّزوا سجاجيد الصلاة في المساء السابق.",
        "أيقظوا الأبناء برفق قبل الفجر بعشر دقائق.",
        "صلّوا معًا، ثم اقرؤوا صفحة من القرآن.",
        "تناولوا الفطور على المائدة بلا شاشات.",
        "ليذكر كل واحد من الأبناء نعمة يشكر الله عليها.",
      ],
    },
    messages: ["هل أحضر إبراهيم من المسجد اليوم؟", "حفظت مريم سورتها، ما شاء الله!", "هلّا أحضرت معك بعض التمر؟"],
  },
};
