/*
 * Provides a child's daily page with a small routine of worship, gentle warnings and stories of
 * early Muslims. The age group is the first key for the routine and the warnings; after it the
 * routine is split by kind of worship and the warnings by gender, while the stories are one list
 * for everybody. The last step is the same throughout: a text holds Dutch, English and Arabic in
 * that order and is read by position. Both keyed tables use the groups "12-14", "15-17" and "18+",
 * so a new or renamed group has to be carried through both, spelled exactly alike.
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * Each age group must fill in all three parts, because DAILY_WIRD holds a full record over these
 * keys; a fourth part is a type error until every group has it. The age group itself is a plain
 * string and gets no such check: for "9-11" the outer lookup gives undefined, and reading `quran`
 * from that throws, so an unknown age must be caught before the second step. Traced for "15-17",
 * `quran` and position 1, the result is "Read two pages of Qur'aan". The Dutch and English of a
 * text may be identical where it is a transliteration, as in the dhikr for "12-14".
 */
export type WirdEntry = "quran" | "dhikr" | "dua";

/** What a child does each day, by age group. */
export const DAILY_WIRD: Record<string, Record<WirdEntry, Texts>> = {
  "12-14": {
    quran: ["Lees één pagina Qur'aan", "Read one page of Qur'aan", "قراءة صفحة واحدة من القرآن"],
    dhikr: ["SubhanAllaahi wa bihamdihi 33x", "SubhanAllaahi wa bihamdihi 33x", "سبحان الله وبحمده 33 مرة"],
    dua: ["Allaahummagh-fir li wa liwaalidayya", "Allaahummagh-fir li wa liwaalidayya", "اللهم اغفر لي ولوالديّ"],
  },
  "15-17": {
    quran: ["Lees twee pagina's Qur'aan", "Read two pages of Qur'aan", "قراءة صفحتين من القرآن"],
    dhikr: ["Ochtend- en avond-adhkaar", "Morning and evening adhkaar", "أذكار الصباح والمساء"],
    dua: [
      "Allaahoemma inni a'oedhu bika min 'ilmin laa yanfa'",
      "Allaahummaa inni a'oodhu bika min 'ilmin laa yanfa'",
      "اللهم إني أعوذ بك من علم لا ينفع",
    ],
  },
  "18+": {
    quran: ["Lees een hizb van de Qur'aan", "Read one hizb of Qur'aan", "قراءة حزب من القرآن"],
    dhikr: ["Volledige ochtend- en avond-adhkaar", "Full morning and evening adhkaar", "أذكار الصباح والمساء كاملة"],
    dua: ["Istikhaara-du'aa bij elke beslissing", "Istikhaara du'aa for every decision", "دعاء الاستخارة عند كل قرار"],
  },
};

/**
 * Selects a separate list of warnings, not just another form of the same ones: the topics differ,
 * and the Arabic addresses a boy or a girl with different verb forms, so a text can't simply be
 * moved across. The lists differ in length by age, three for "12-14" and four for the older
 * groups, so a rotating choice must wrap on the length of the chosen list. The same goes for the
 * stories: with four of them, day number 6 gives 6 % 4 = 2, which is Faatimah's, and adding one
 * shifts which story falls on which day.
 */
type Gender = "male" | "female";

/** What to watch out for, in words that don't frighten. */
export const WARNINGS: Record<string, Record<Gender, Texts[]>> = {
  "12-14": {
    male: [
      [
        "Sommige spellen hebben muziek of verboden beelden. Kies er een die goed voor je is.",
        "Some games have music or forbidden images. Choose one that is good for you.",
        "في بعض الألعاب موسيقى أو صور محرّمة، فاختر ما ينفعك.",
      ],
      [
        "Een onbekende wil online je vriend worden? Neem dat niet aan en laat het thuis zien.",
        "A stranger wants to be your friend online? Don't accept it, and show it at home.",
        "إن طلب غريب صداقتك على الإنترنت فلا تقبل، وأخبر أهلك.",
      ],
      [
        "Zie je iets engs of verbodens? Vertel het meteen aan je ouders. Ze willen je helpen.",
        "Do you see something scary or forbidden? Tell your parents at once. They want to help you.",
        "إن رأيت شيئًا مخيفًا أو محرّمًا فأخبر والديك فورًا، فهما يريدان مساعدتك.",
      ],
    ],
    female: [
      [
        "Deel geen foto's van jezelf online. Wat eenmaal verstuurd is, krijg je niet terug.",
        "Don't share photos of yourself online. What has been sent can't be taken back.",
        "لا تنشري صورك على الإنترنت، فما أُرسل لا يُستعاد.",
      ],
      [
        "Vraagt een app om je naam, adres of school? Vraag eerst je ouders.",
        "Does an app ask for your name, address or school? Ask your parents first.",
        "إن طلب تطبيق اسمك أو عنوانك أو مدرستك فاسألي والديك أولًا.",
      ],
      [
        "Valt iemand je lastig? Vertel het meteen aan je ouders. Het is niet jouw schuld.",
        "Is somebody bothering you? Tell your parents at once. It isn't your fault.",
        "إن ضايقك أحد فأخبري والديك فورًا، فليس الذنب ذنبك.",
      ],
    ],
  },
  "15-17": {
    male: [
      [
        "Sla je blik neer en vraag Allaah om hulp. Elke keer wordt het makkelijker.",
        "Lower your gaze and ask Allaah for help. It gets easier each time.",
        "غضّ بصرك واستعن بالله، فالأمر يسهل مرة بعد مرة.",
      ],
      [
        "Goede vrienden beschermen je. Kies er die je aan het gebed herinneren.",
        "Good friends protect you. Choose those who remind you of the prayer.",
        "الصحبة الصالحة تحميك، فاختر من يذكّرك بالصلاة.",
      ],
      [
        "Ging het mis? Keer meteen terug naar Allaah en geef de moed niet op.",
        "Did it go wrong? Return to Allaah at once and don't lose hope.",
        "إن أخطأت فبادر بالتوبة ولا تيأس من رحمة الله.",
      ],
      [
        "Vertrouw je een site of app niet? Sluit hem en vraag het iemand die je kent.",
        "Don't you trust a site or an app? Close it and ask somebody you know.",
        "إن شككت في موقع أو تطبيق فأغلقه واسأل من تثق به.",
      ],
    ],
    female: [
      [
        "Je hijaab is je eer. Draag hem omdat je van Allaah houdt.",
        "Your hijaab is your honour. Wear it out of love for Allaah.",
        "حجابك شرف لك، فالبسيه محبة لله.",
      ],
      [
        "Een stiekeme relatie eindigt vaak in spijt. Praat erover met je moeder.",
        "A secret romance often ends in regret. Talk about it with your mother.",
        "العلاقات العاطفية الخفية كثيرًا ما تنتهي بالندم، فتحدثي مع والدتك.",
      ],
      [
        "Goede vriendinnen maken het makkelijker om Allaah te gehoorzamen.",
        "Good friends make it easier to obey Allaah.",
        "الصديقات الصالحات يُعنّك على طاعة الله.",
      ],
      [
        "Word je lastiggevallen? Vertel het meteen aan je ouders. Jij hebt niets verkeerd gedaan.",
        "Is somebody harassing you? Tell your parents at once. You did nothing wrong.",
        "إن تعرضتِ لمضايقة فأخبري والديك فورًا، فأنت لم تخطئي.",
      ],
    ],
  },
  "18+": {
    male: [
      [
        "Trouw als je het kunt, en vast als het nog niet kan.",
        "Marry when you are able to, and fast while you aren't yet.",
        "تزوّج إن استطعت، وصُم إن لم تستطع بعد.",
      ],
      [
        "Een dagelijkse wird beschermt je, ook als hij klein is.",
        "A daily wird protects you, even a small one.",
        "الورد اليومي حماية لك ولو كان قليلًا.",
      ],
      [
        "Blijf weg van twijfelachtige plekken, en van alleen zijn met een vrouw die je vreemd is.",
        "Keep away from doubtful places, and from being alone with a woman who isn't your relative.",
        "ابتعد عن أماكن الشبهات وعن الخلوة المحرّمة.",
      ],
      [
        "Kies je vrienden met zorg: je gaat op hen lijken.",
        "Choose your friends with care: you come to resemble them.",
        "اختر أصدقاءك بعناية، فالمرء يتأثر بمن يصاحب.",
      ],
    ],
    female: [
      [
        "Praat met mannen gewoon en zakelijk, zonder je stem zacht te maken.",
        "Speak with men plainly and to the point, without softening your voice.",
        "تحدثي مع الرجال بالمعروف دون خضوع بالقول.",
      ],
      [
        "Kies een man om zijn geloof en karakter.",
        "Choose a husband for his religion and character.",
        "اختاري الزوج لدينه وخلقه.",
      ],
      [
        "Sociale media laten vaak slechte voorbeelden zien. Kies zelf wie je volgt.",
        "Social media often show bad examples. Choose for yourself whom you follow.",
        "كثيرًا ما تعرض وسائل التواصل قدوات سيئة، فاختاري من تتابعين.",
      ],
      [
        "Wees een voorbeeld van bescheidenheid voor wie jonger is dan jij.",
        "Be an example of modesty for those who are younger than you.",
        "كوني قدوة في الحياء لمن هنّ أصغر منك.",
      ],
    ],
  },
};

/**
 * One for each day. They follow Sahih al-Bukhari: Ibn 'Umar's dream (Prayer at Night), Usaamah's army and the secret
 * that Faatimah kept (Virtues and Companions), and Asmaa's belt (Jihaad).
 */
export const SALAF_STORIES: { title: Texts; story: Texts }[] = [
  {
    title: [
      "'Abdullaah ibn 'Umar, streng voor zichzelf",
      "'Abdullaah ibn 'Umar, strict with himself",
      "عبد الله بن عمر، المحاسب لنفسه",
    ],
    story: [
      "Hij was nog jong toen de Profeet ﷺ zei dat hij een goede man was, als hij maar in de nacht zou bidden. Vanaf die dag sliep hij 's nachts nog maar weinig.",
      "He was still young when the Prophet ﷺ said that he was a good man, if only he would pray at night. From that day on he slept but little at night.",
      "كان شابًا حين قال عنه النبي ﷺ إنه نِعم الرجل لو كان يصلي من الليل، فكان بعد ذلك لا ينام من الليل إلا قليلًا.",
    ],
  },
  {
    title: [
      "Usaamah ibn Zayd, de jonge aanvoerder",
      "Usaamah ibn Zayd, the young commander",
      "أسامة بن زيد، القائد الشاب",
    ],
    story: [
      "De Profeet ﷺ gaf hem de leiding over een leger toen hij nog heel jong was. Sommigen twijfelden aan hem, maar de Profeet ﷺ nam het voor hem op: hij was de taak waard.",
      "The Prophet ﷺ put him in command of an army when he was still very young. Some doubted him, but the Prophet ﷺ stood up for him: he was worthy of the task.",
      "ولّاه النبي ﷺ قيادة جيش وهو في أول شبابه، فلما تكلم بعض الناس في إمارته دافع عنه النبي ﷺ وبيّن أنه جدير بها.",
    ],
  },
  {
    title: [
      "Faatimah, de dochter van de Profeet ﷺ",
      "Faatimah, the daughter of the Prophet ﷺ",
      "فاطمة بنت النبي ﷺ، القدوة",
    ],
    story: [
      "Haar vader vertelde haar een geheim, en zolang hij leefde vertelde ze het aan niemand. Hij gaf haar het goede nieuws dat zij de leidster van de vrouwen in het Paradijs is.",
      "Her father told her a secret, and as long as he lived she told it to nobody. He gave her the good news that she is the leader of the women in Paradise.",
      "أسرّ إليها أبوها سرًّا فلم تخبر به أحدًا في حياته، وبشّرها بأنها سيدة نساء أهل الجنة.",
    ],
  },
  {
    title: ["Asmaa bint Abi Bakr, de dappere", "Asmaa bint Abi Bakr, the brave", "أسماء بنت أبي بكر، ذات النطاقين"],
    story: [
      "Toen de Profeet ﷺ naar Medina vertrok, maakte zij het eten voor zijn reis klaar. Ze had niets om het dicht te binden, en scheurde daarvoor haar eigen gordel in tweeën.",
      "When the Prophet ﷺ left for Medina, she prepared the food for his journey. She had nothing to tie it with, and tore her own belt in two for it.",
      "لما أراد النبي ﷺ الهجرة إلى المدينة أعدّت له طعام سفره، فلم تجد ما تربطه به فشقّت نطاقها نصفين.",
    ],
  },
];
