/*
 * Holds what is told about special days, keyed by occasion, with each text given in Dutch, English
 * and Arabic, in that order. An entry has a base version and, where the wording must differ, a
 * whenExcused part that names only the fields it replaces. A field that is absent there differs
 * from one that is present as undefined: laid over the base with a spread, the first keeps the
 * base text and the second removes it. The data has no logic of its own, so the code that reads it
 * must apply isForParents and whenExcused.
 */
import type { Texts } from "@/lib/i18n/tx";

/** What is told of an occasion; those without it have a name only, and aren't shown. */
export type OccasionContent = {
  /**
   * Required, so an occasion can't have an entry without an explanation. The languages are told
   * apart by position alone; swapping two strings would show a reader the wrong language.
   */
  detail: Texts;
  /**
   * Left out for "eid-al-adha" and "tashreeq", so a reader of this field has to handle undefined.
   * Where it is present, the quotation and its source form one string, with a dash between them.
   */
  proof?: Texts;
  /**
   * Required even where it suits only some readers: the actions of "white-day", "eid-al-adha" and
   * "ashura" speak of one's children, and those three entries carry isForParents. Actions for the
   * family as a whole, such as that of "jumuah", go without the flag.
   */
  parentAction: Texts;
  /** Whether that speaks to those who have children. */
  isForParents?: true;
  /**
   * Left out for "white-day", "tashreeq", "ashura" and the two weekly fasting days. Several items
   * stand in one string, divided by semicolons, with the Arabic semicolon in the Arabic text; an
   * item is therefore added inside each of the three strings, not as a further element.
   */
  preparation?: Texts;
  /** What a woman reads instead while she is excused from prayer and fasting. */
  whenExcused?: { parentAction?: Texts; preparation?: Texts };
};

/**
 * One object serves both "monday-fasting" and "thursday-fasting", so an edit here changes both
 * days, and wording for one of them needs an object of its own. The annotation also widens the
 * type: for these two keys the compiler sees proof as possibly undefined, while it knows the exact
 * fields of the entries written out in the table.
 */
const RAISED_DEEDS: OccasionContent = {
  detail: [
    "De daden worden aan Allaah voorgelegd; mooi als dat gebeurt terwijl u vast",
    "Deeds are presented to Allaah; it is good to be fasting then",
    "تُعرض فيه الأعمال على الله؛ فما أحسن أن يُعرض عملك وأنت صائم",
  ],
  proof: [
    "«Dat zijn twee dagen waarop de daden aan de Heer der werelden worden voorgelegd, en ik wil graag dat mijn daden worden voorgelegd terwijl ik vast» — Sunan an-Nasa'i",
    "«Those are two days on which deeds are presented to the Lord of the worlds, and I love that my deeds are presented while I am fasting» — Sunan an-Nasa'i",
    "«ذَانِكَ يَوْمَانِ تُعْرَضُ فِيهِمَا الأَعْمَالُ عَلَى رَبِّ الْعَالَمِينَ فَأُحِبُّ أَنْ يُعْرَضَ عَمَلِي وَأَنَا صَائِمٌ» — سنن النسائي",
  ],
  parentAction: [
    "Vast vandaag en kijk met wie u lief is terug op de week",
    "Fast today, and look back on the week with those you love",
    "صم اليوم، وراجع مع من تحب ما مضى من الأسبوع",
  ],
};

/**
 * Checking with satisfies keeps the keys literal, so the set of occasions can be derived from this
 * table. An override replaces a whole text: for "arafah", "Make much du'aa with the family, and
 * fast if you can" becomes "Make much du'aa with the family", and its preparation changes too,
 * while "tashreeq" replaces the action alone. The explicit undefined under "jumuah" has a meaning:
 * a spread carries it along and drops the preparation, whereas falling back with ?? would bring
 * ghusl, perfume and the mosque back. Removing that line as if it were empty would change the
 * result.
 */
export const OCCASION_CONTENT = {
  jumuah: {
    detail: [
      "De beste dag van de week; lees soera al-Kahf; zeg veel salawaat; vraag Allaah in het laatste uur",
      "The best day of the week; read Surah al-Kahf; send many blessings upon the Prophet ﷺ; ask Allaah in its last hour",
      "خير أيام الأسبوع؛ قراءة سورة الكهف؛ كثرة الصلاة على النبي ﷺ؛ الدعاء في آخر ساعة",
    ],
    proof: [
      "«De beste dag waarop de zon is opgekomen, is de vrijdag» — Sahih Muslim",
      "«The best day on which the sun has risen is Friday» — Sahih Muslim",
      "«خَيْرُ يَوْمٍ طَلَعَتْ عَلَيْهِ الشَّمْسُ يَوْمُ الْجُمُعَةِ» — صحيح مسلم",
    ],
    parentAction: [
      "Lees met het hele gezin soera al-Kahf",
      "Read Surah al-Kahf with the whole family",
      "اقرؤوا سورة الكهف مع الأسرة كلها",
    ],
    preparation: [
      "Ghusl; parfum; vroeg naar de moskee",
      "Ghusl; perfume; early to the mosque",
      "الغسل؛ الطيب؛ التبكير إلى المسجد",
    ],
    whenExcused: { preparation: undefined },
  },
  "monday-fasting": RAISED_DEEDS,
  "thursday-fasting": RAISED_DEEDS,
  "white-day": {
    detail: [
      "Drie dagen vasten in elke maand — de beloning van een hele maand vasten",
      "Three days of fasting in every month — the reward of fasting the whole month",
      "صيام ثلاثة أيام من كل شهر — كأجر صيام الشهر كله",
    ],
    proof: [
      "«Als je drie dagen van de maand vast, vast dan de dertiende, de veertiende en de vijftiende» — Jami' at-Tirmidhi",
      "«When you fast three days of the month, fast the thirteenth, the fourteenth and the fifteenth» — Jami' at-Tirmidhi",
      "«إِذَا صُمْتَ مِنَ الشَّهْرِ ثَلاَثَةَ أَيَّامٍ فَصُمْ ثَلاَثَ عَشْرَةَ وَأَرْبَعَ عَشْرَةَ وَخَمْسَ عَشْرَةَ» — جامع الترمذي",
    ],
    parentAction: [
      "Leer uw kinderen wat de witte dagen zijn",
      "Teach your children what the white days are",
      "علّم أبناءك ما هي الأيام البيض",
    ],
    isForParents: true,
  },
  "dhul-hijjah-first-ten": {
    detail: [
      "Op geen andere dagen zijn goede daden Allaah dierbaarder",
      "On no other days are good deeds dearer to Allaah",
      "ليس في السنة أيام أحبّ إلى الله فيها العمل الصالح منها",
    ],
    proof: [
      "«Er zijn geen dagen waarop goede daden Allaah dierbaarder zijn dan op deze tien dagen» — Jami' at-Tirmidhi",
      "«There are no days on which good deeds are dearer to Allaah than on these ten days» — Jami' at-Tirmidhi",
      "«مَا مِنْ أَيَّامٍ الْعَمَلُ الصَّالِحُ فِيهِنَّ أَحَبُّ إِلَى اللَّهِ مِنْ هَذِهِ الأَيَّامِ الْعَشْرِ» — جامع الترمذي",
    ],
    parentAction: [
      "Doe met het gezin meer dhikr, geef sadaqah en zeg samen de takbier",
      "Do more dhikr with the family, give charity and say the takbeer together",
      "أكثروا مع الأسرة من الذكر والصدقة والتكبير",
    ],
    preparation: [
      "Takbier; goede daden; wie gaat offeren, knipt zijn nagels niet",
      "Takbeer; good deeds; whoever will sacrifice doesn't cut the nails",
      "التكبير؛ الأعمال الصالحة؛ ترك تقليم الأظفار لمن أراد أن يضحّي",
    ],
  },
  arafah: {
    detail: [
      "Vasten wist de zonden van twee jaren uit",
      "Its fast expiates the sins of two years",
      "صيامه يكفّر ذنوب سنتين",
    ],
    proof: [
      "«Ik hoop bij Allaah dat het vasten op de dag van 'Arafah de zonden van het jaar ervoor en het jaar erna uitwist» — Sahih Muslim",
      "«I hope from Allaah that fasting on the day of 'Arafah expiates the sins of the year before it and the year after it» — Sahih Muslim",
      "«صِيَامُ يَوْمِ عَرَفَةَ أَحْتَسِبُ عَلَى اللَّهِ أَنْ يُكَفِّرَ السَّنَةَ الَّتِي قَبْلَهُ وَالسَّنَةَ الَّتِي بَعْدَهُ» — صحيح مسلم",
    ],
    parentAction: [
      "Doe met het gezin veel du'aa, en vast wie kan",
      "Make much du'aa with the family, and fast if you can",
      "أكثروا مع الأسرة من الدعاء، وليصم من استطاع",
    ],
    preparation: [
      "De intentie om te vasten, voor wie kan; veel du'aa",
      "The intention to fast, if you can; much du'aa",
      "نيّة الصيام لمن استطاع؛ كثرة الدعاء",
    ],
    whenExcused: {
      parentAction: ["Doe met het gezin veel du'aa", "Make much du'aa with the family", "أكثروا مع الأسرة من الدعاء"],
      preparation: ["Veel du'aa", "Much du'aa", "كثرة الدعاء"],
    },
  },
  "eid-al-adha": {
    detail: ["De grootste dag van het jaar", "The greatest day of the year", "أعظم أيام السنة"],
    parentAction: [
      "Neem de kinderen mee naar het feestgebed en betrek ze bij het offer",
      "Take the children to the 'Eid prayer, and let them take part in the sacrifice",
      "اصطحب الأبناء إلى صلاة العيد وأشركهم في الأضحية",
    ],
    isForParents: true,
    preparation: [
      "Ghusl; mooiste kleren; takbier; feestgebed; offer",
      "Ghusl; best clothes; takbeer; 'Eid prayer; sacrifice",
      "الغسل؛ أحسن الثياب؛ التكبير؛ صلاة العيد؛ الأضحية",
    ],
  },
  tashreeq: {
    detail: [
      "Dagen van eten, drinken en dhikr; vasten is verboden",
      "Days of eating, drinking and dhikr; fasting is forbidden",
      "أيام أكل وشرب وذكر لله؛ يحرم صيامها",
    ],
    parentAction: [
      "Zeg na elk gebed de takbier en geniet met het gezin van deze dagen",
      "Say the takbeer after every prayer, and enjoy these days with the family",
      "كبّروا بعد كل صلاة واستمتعوا بهذه الأيام مع الأسرة",
    ],
    whenExcused: {
      parentAction: [
        "Zeg veel de takbier en geniet met het gezin van deze dagen",
        "Say the takbeer often, and enjoy these days with the family",
        "أكثروا من التكبير واستمتعوا بهذه الأيام مع الأسرة",
      ],
    },
  },
  ashura: {
    detail: [
      "Vasten wist de zonden van het voorgaande jaar uit",
      "Its fast expiates the sins of the year before",
      "صيامه يكفّر ذنوب السنة الماضية",
    ],
    proof: [
      "«Ik hoop bij Allaah dat het vasten op de dag van 'Aashoeraa de zonden van het jaar ervoor uitwist» — Sahih Muslim",
      "«I hope from Allaah that fasting on the day of 'Aashoeraa expiates the sins of the year before it» — Sahih Muslim",
      "«صِيَامُ يَوْمِ عَاشُورَاءَ أَحْتَسِبُ عَلَى اللَّهِ أَنْ يُكَفِّرَ السَّنَةَ الَّتِي قَبْلَهُ» — صحيح مسلم",
    ],
    parentAction: [
      "Vertel de kinderen het verhaal van Moesaa",
      "Tell the children the story of Moosaa",
      "احكِ لأبنائك قصة موسى",
    ],
    isForParents: true,
  },
} satisfies Record<string, OccasionContent>;
