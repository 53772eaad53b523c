/*
 * Holds the wording of the daily tips, without any logic for choosing among them. `TIPS` is a map,
 * so that code which knows the day, place or season can ask for one entry by key. `PARENTING_TIPS`
 * is an array, because its entries take turns and their order therefore matters. Both build on
 * `TipTexts`, whose texts list Dutch, English and Arabic by place. Many texts say "today" or name
 * a particular day, so they hold only when shown at the right moment: `sunnah_fasting` calls today
 * a day on which deeds are presented, and its evidence names Monday and Thursday.
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * The entries below carry no category, so code that needs one has to supply it alongside the
 * texts. The keys are no substitute: `place_mosque` and `season_long_day` start with a category
 * name, but `friday_kahf` starts with a day, `morning_adhkaar` with a part of the day, and the
 * parenting ids with `parent_` instead of `parenting`. Splitting a key at the underscore would
 * therefore give values outside this union. The union exists only for the compiler; a category
 * read from storage or a request is not checked by it.
 */
export type TipCategory = "islamic" | "parenting" | "place" | "season";

/**
 * `evidence` is optional, so a reader of this type must handle its absence: five of the fourteen
 * entries in `TIPS` have it, and none of the parenting tips do. `satisfies` keeps the exact shape
 * of each entry in `TIPS`, so `TIPS.morning_adhkaar.evidence` does not compile until the entry is
 * treated as a `TipTexts`. Detail and evidence have to agree when either is edited. In
 * `white_days_fasting` the detail promises the reward of a whole month, and the evidence gives the
 * sum: three days, each counted tenfold, make thirty.
 */
export type TipTexts = { title: Texts; detail: Texts; evidence?: Texts };

/** For days, places and seasons; `lib/daily-tips/` knows when each is due. */
export const TIPS = {
  friday_kahf: {
    title: ["Soerah al-Kahf", "Surah al-Kahf", "سورة الكهف"],
    detail: [
      "Lees vandaag soerah al-Kahf, of begin met de eerste tien verzen.",
      "Read Surah al-Kahf today, or begin with the first ten verses.",
      "اقرأ سورة الكهف اليوم، أو ابدأ بالآيات العشر الأولى.",
    ],
    evidence: [
      "«Wie tien verzen van het begin van soerah al-Kahf uit het hoofd leert, wordt beschermd tegen de Dadjaal» — Muslim",
      "«Whoever memorises ten verses from the beginning of Surah al-Kahf is protected from the Dajjaal» — Muslim",
      "«مَنْ حَفِظَ عَشْرَ آيَاتٍ مِنْ أَوَّلِ سُورَةِ الْكَهْفِ عُصِمَ مِنَ الدَّجَّالِ» — مسلم",
    ],
  },
  friday_salawaat: {
    title: ["Salawaat", "Salawaat", "الصلاة على النبي ﷺ"],
    detail: [
      "Vraag vandaag vaak om zegeningen over de Profeet ﷺ.",
      "Send many blessings upon the Prophet ﷺ today.",
      "أكثر اليوم من الصلاة على النبي ﷺ.",
    ],
    evidence: [
      "«Tot jullie beste dagen behoort de vrijdag; vraag dan dus veel om zegeningen over mij» — Aboe Dawoed",
      "«Among the best of your days is Friday, so send many blessings upon me on it» — Abu Dawud",
      "«إِنَّ مِنْ أَفْضَلِ أَيَّامِكُمْ يَوْمَ الْجُمُعَةِ فَأَكْثِرُوا عَلَىَّ مِنَ الصَّلاَةِ فِيهِ» — أبو داود",
    ],
  },
  friday_duaa: {
    title: ["Du'aa", "Du'aa", "الدعاء"],
    detail: [
      "Zoek het uur waarin smeekbeden verhoord worden: het laatste uur voor maghrib.",
      "Seek the hour in which supplication is answered: the last hour before maghrib.",
      "تحرَّ ساعة الإجابة: آخر ساعة قبل المغرب.",
    ],
    evidence: [
      "«Er is een uur in: een moslimdienaar die dan staat te bidden en Allaah iets vraagt, krijgt het van Hem» — al-Bukhari",
      "«There is an hour in it: no Muslim servant stands praying then and asks Allaah for something but He gives it to him» — al-Bukhari",
      "«فِيهِ سَاعَةٌ لاَ يُوَافِقُهَا عَبْدٌ مُسْلِمٌ، وَهْوَ قَائِمٌ يُصَلِّي، يَسْأَلُ اللَّهَ تَعَالَى شَيْئًا إِلاَّ أَعْطَاهُ إِيَّاهُ» — البخاري",
    ],
  },
  sunnah_fasting: {
    title: ["Soennah vasten", "Sunnah fasting", "صيام السنة"],
    detail: [
      "Vast vandaag: het is de dag waarop de daden aan Allaah worden voorgelegd.",
      "Fast today: it is the day on which deeds are presented to Allaah.",
      "صم اليوم، فهو يوم تُعرض فيه الأعمال على الله.",
    ],
    evidence: [
      "«De daden worden op maandag en donderdag voorgelegd, en ik heb graag dat mijn daden worden voorgelegd terwijl ik vast» — at-Tirmidhi",
      "«Deeds are presented on Monday and Thursday, and I love my deeds to be presented while I am fasting» — at-Tirmidhi",
      "«تُعْرَضُ الأَعْمَالُ يَوْمَ الاِثْنَيْنِ وَالْخَمِيسِ فَأُحِبُّ أَنْ يُعْرَضَ عَمَلِي وَأَنَا صَائِمٌ» — الترمذي",
    ],
  },
  dhulhijjah_takbeer: {
    title: ["Takbier", "Takbeer", "التكبير"],
    detail: [
      "Zeg de takbier na elk gebed en op elk ander moment van de dag.",
      "Say the takbeer after every prayer and at any time of the day.",
      "كبّر بعد كل صلاة وفي كل وقت من اليوم.",
    ],
  },
  white_days_fasting: {
    title: ["Witte dagen", "White days", "الأيام البيض"],
    detail: [
      "Vast op de dertiende, veertiende en vijftiende: dat brengt de beloning van een hele maand.",
      "Fast on the thirteenth, fourteenth and fifteenth: it brings the reward of a whole month.",
      "صم الثالث عشر والرابع عشر والخامس عشر: لك أجر صيام الشهر كله.",
    ],
    evidence: [
      "«Vast drie dagen van de maand, want een goede daad telt tienvoudig, en dat is als altijd vasten» — al-Bukhari",
      "«Fast three days of the month, for a good deed counts tenfold, and that is like fasting always» — al-Bukhari",
      "«وَصُمْ مِنَ الشَّهْرِ ثَلاَثَةَ أَيَّامٍ، فَإِنَّ الْحَسَنَةَ بِعَشْرِ أَمْثَالِهَا، وَذَلِكَ مِثْلُ صِيَامِ الدَّهْرِ» — البخاري",
    ],
  },
  morning_adhkaar: {
    title: ["Ochtend-adhkaar", "Morning adhkaar", "أذكار الصباح"],
    detail: [
      "Begin de dag met de ochtend-adhkaar.",
      "Begin the day with the morning adhkaar.",
      "ابدأ يومك بأذكار الصباح.",
    ],
  },
  daily_quran: {
    title: ["Qur'aan", "Qur'aan", "القرآن"],
    detail: ["Lees minstens 1 bladzijde per dag.", "Read at least 1 page a day.", "اقرأ صفحة واحدة على الأقل كل يوم."],
  },
  evening_adhkaar: {
    title: ["Avond-adhkaar", "Evening adhkaar", "أذكار المساء"],
    detail: [
      "Sluit de dag af met de avond-adhkaar.",
      "Close the day with the evening adhkaar.",
      "اختم يومك بأذكار المساء.",
    ],
  },
  place_gaze: {
    title: ["Fitnah op straat", "Fitnah on streets", "الفتن في الشوارع"],
    detail: [
      "Pas op straat op voor wat de ogen verleidt, en sla uw blik neer.",
      "Beware of what tempts the eyes in the street, and lower your gaze.",
      "احذر ما يفتن العين في الشارع، وغُضّ بصرك.",
    ],
  },
  place_mosque: {
    title: ["Moskee", "Mosque", "المسجد"],
    detail: ["Bid als het kan in de moskee.", "Pray in the mosque when you can.", "صلِّ في المسجد متى استطعت."],
  },
  season_long_day: {
    title: ["Lange dagen", "Long days", "أيام طويلة"],
    detail: [
      "Gebruik de lange dagen voor extra aanbidding.",
      "Use the long days for extra worship.",
      "اغتنم الأيام الطويلة في مزيد من العبادة.",
    ],
  },
  season_short_fast: {
    title: ["Kort vasten", "Short fasting", "صيام قصير"],
    detail: [
      "De korte dagen maken het vasten lichter.",
      "The short days make fasting easier.",
      "قِصَر النهار ييسّر الصيام.",
    ],
  },
  season_long_night: {
    title: ["Lange nachten", "Long nights", "ليالٍ طويلة"],
    detail: [
      "Gebruik de lange nachten voor het nachtgebed.",
      "Use the long nights for the night prayer.",
      "اغتنم الليالي الطويلة في قيام الليل.",
    ],
  },
} satisfies Record<string, TipTexts>;

/**
 * Without `concerns` a tip suits everybody. Ten tips ask for `hasChildren`, one for `isMarried`
 * and three for neither, so a user with children but no spouse has 13 to draw from, a married user
 * without children 4, and a user with neither exactly 3: patience, the shared meal and screen
 * time. Giving one of those three a condition would leave that last user short of three a day. Ids
 * must stay distinct by hand, since a repeated id in an array compiles, unlike a repeated key in
 * `TIPS`. Amounts are often words in Arabic, so searching for a digit misses them.
 */
type ParentingTip = { id: string; concerns?: "hasChildren" | "isMarried" } & TipTexts;

/** Three of them a day, in turn, of those for whom the user has somebody. */
export const PARENTING_TIPS: readonly ParentingTip[] = [
  {
    id: "parent_listen",
    concerns: "hasChildren",
    title: ["Luister naar uw kind", "Listen to your child", "استمع لطفلك"],
    detail: [
      "Luister vandaag 10 minuten echt naar uw kind.",
      "Truly listen to your child for 10 minutes today.",
      "أنصت لطفلك اليوم عشر دقائق بكل اهتمام.",
    ],
  },
  {
    id: "parent_praise",
    concerns: "hasChildren",
    title: ["Complimenteer uw kind", "Praise your child", "امدح طفلك"],
    detail: [
      "Geef vandaag minstens 3 oprechte complimenten.",
      "Give at least 3 sincere compliments today.",
      "امدح طفلك اليوم ثلاث مرات على الأقل بصدق.",
    ],
  },
  {
    id: "parent_play",
    concerns: "hasChildren",
    title: ["Speel met uw kind", "Play with your child", "العب مع طفلك"],
    detail: [
      "Speel 15 minuten mee op het niveau van uw kind.",
      "Play for 15 minutes at your child's level.",
      "العب معه ربع ساعة بما يناسب عمره.",
    ],
  },
  {
    id: "parent_duaa",
    concerns: "hasChildren",
    title: ["Du'aa voor kinderen", "Du'aa for children", "الدعاء للأبناء"],
    detail: [
      "Doe smeekbeden voor uw kinderen: het is het wapen van de gelovige.",
      "Supplicate for your children: it is the believer's weapon.",
      "ادعُ لأبنائك، فالدعاء سلاح المؤمن.",
    ],
  },
  {
    id: "parent_teach",
    concerns: "hasChildren",
    title: ["Leer uw kind iets", "Teach your child something", "علّم طفلك شيئاً"],
    detail: [
      "Leer uw kind vandaag een nieuw woord, een hadith of een vaardigheid.",
      "Teach your child a new word, a hadith or a skill today.",
      "علّم طفلك اليوم كلمة جديدة أو حديثًا أو مهارة.",
    ],
  },
  {
    id: "parent_patience",
    title: ["Geduld oefenen", "Practice patience", "تدرّب على الصبر"],
    detail: [
      "Antwoord vandaag met geduld in plaats van met boosheid.",
      "Answer with patience today, not with anger.",
      "قابل المواقف اليوم بالصبر لا بالغضب.",
    ],
  },
  {
    id: "parent_story",
    concerns: "hasChildren",
    title: ["Vertel een verhaal", "Tell a story", "احكِ قصة"],
    detail: [
      "Vertel voor het slapen over de profeten of de metgezellen.",
      "Tell a story of the Prophets or the Companions at bedtime.",
      "احكِ قبل النوم قصة من قصص الأنبياء أو الصحابة.",
    ],
  },
  {
    id: "parent_hug",
    concerns: "hasChildren",
    title: ["Omhels uw kind", "Hug your child", "احتضن طفلك"],
    detail: [
      "Geef uw kind een warme omhelzing, zoals de Profeet ﷺ zijn kleinkinderen omhelsde.",
      "Give your child a warm hug, as the Prophet ﷺ hugged his grandchildren.",
      "احتضن طفلك بحنان، كما كان النبي ﷺ يحتضن أحفاده.",
    ],
  },
  {
    id: "parent_meal",
    title: ["Eet samen", "Eat together", "كُل معهم"],
    detail: [
      "Eet vandaag minstens één keer samen als gezin.",
      "Have at least one meal together as a family today.",
      "اجتمعوا اليوم على وجبة واحدة على الأقل.",
    ],
  },
  {
    id: "parent_screen",
    title: ["Schermtijd beperken", "Limit screen time", "حدّد وقت الشاشة"],
    detail: [
      "Minder schermtijd, meer tijd oog in oog.",
      "Less screen time, more time face to face.",
      "وقت أقل للشاشة، ووقت أكثر للحديث وجهًا لوجه.",
    ],
  },
  {
    id: "parent_nature",
    concerns: "hasChildren",
    title: ["Buiten spelen", "Outdoor play", "اللعب في الخارج"],
    detail: [
      "Neem de kinderen mee naar buiten, voor frisse lucht en beweging.",
      "Take the children outside, for air and movement.",
      "اخرج بالأطفال إلى الهواء الطلق ليتحركوا.",
    ],
  },
  {
    id: "parent_quran_child",
    concerns: "hasChildren",
    title: ["Qur'aan met kinderen", "Qur'aan with children", "القرآن مع الأطفال"],
    detail: [
      "Lees samen uit de Qur'aan, al is het maar 5 minuten.",
      "Read the Qur'aan together, even for 5 minutes.",
      "اقرؤوا القرآن معًا ولو خمس دقائق.",
    ],
  },
  {
    id: "parent_kindword",
    concerns: "hasChildren",
    title: ["Zeg iets liefs", "Say something kind", "قل كلمة طيبة"],
    detail: [
      "Zeg uw kind dat u van hem of haar houdt, of trots bent.",
      "Tell your child that you love them, or are proud of them.",
      "قل لطفلك إنك تحبه أو إنك فخور به.",
    ],
  },
  {
    id: "parent_spouse",
    concerns: "isMarried",
    title: ["Waardeer uw partner", "Appreciate your spouse", "قدّر شريكك"],
    detail: [
      "Bedank uw partner vandaag voor iets bepaalds.",
      "Thank your spouse for something specific today.",
      "اشكر شريكك اليوم على شيء محدّد.",
    ],
  },
];
