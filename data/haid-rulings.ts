/*
 * Builds the explanatory sections on menses, other bleeding and birth as Markdown in three
 * languages. The proofs stand first as constants, and template strings put them into the sections
 * below when the module loads, so each constant has to be declared above the list or loading
 * fails. Each proof goes untranslated into the nl, en and ar body of its section, so one edit here
 * changes three texts. The Dutch and English sentences around a proof therefore have to carry its
 * meaning for readers without Arabic. Every body ends with the same closing rule.
 */
import type { Trilingual } from "@/lib/i18n/tx";

/**
 * Proof for the definition of istihaadah. A hadith stands between « » and a verse between ﴿ ﴾, and
 * the source in square brackets is part of the string, so the sections add no reference of their
 * own. The quotation also says to leave the prayer when menses come and to wash and pray once
 * their measure has passed, which the later sections work out.
 */
const VEIN =
  "«إِنَّمَا ذَلِكِ عِرْقٌ وَلَيْسَ بِالْحَيْضَةِ، فَإِذَا أَقْبَلَتِ الْحَيْضَةُ فَاتْرُكِي الصَّلاَةَ، فَإِذَا ذَهَبَ قَدْرُهَا فَاغْسِلِي عَنْكِ الدَّمَ وَصَلِّي» [صحيح البخاري: ٣٠٦]";
/**
 * Proof for the first case of lasting blood, where the habit is known. It tells her to leave the
 * prayer for as many days as she used to menstruate. With a habit of six days and ten days of
 * blood, six are menses and the last four istihaadah. The text lets this case go before the colour
 * of the blood, so the order of the three cases matters.
 */
const HABIT =
  "«لِتَنْظُرْ عِدَّةَ اللَّيَالِي وَالأَيَّامِ الَّتِي كَانَتْ تَحِيضُهُنَّ مِنَ الشَّهْرِ قَبْلَ أَنْ يُصِيبَهَا الَّذِي أَصَابَهَا فَلْتَتْرُكِ الصَّلاَةَ قَدْرَ ذَلِكَ مِنَ الشَّهْرِ فَإِذَا خَلَّفَتْ ذَلِكَ فَلْتَغْتَسِلْ» [سنن أبي داود: ٢٧٤]";
/**
 * Proof for the second case, which the text reaches only when there is no habit: dark blood is
 * menses, and for the other kind she performs wudoo' and prays. A woman who has a habit and also
 * sees a difference falls under `HABIT`, not here.
 */
const BLACK =
  "«إِذَا كَانَ دَمُ الْحَيْضِ فَإِنَّهُ دَمٌ أَسْوَدُ يُعْرَفُ فَإِذَا كَانَ ذَلِكَ فَأَمْسِكِي عَنِ الصَّلاَةِ فَإِذَا كَانَ الآخَرُ فَتَوَضَّئِي وَصَلِّي» [سنن أبي داود: ٣٠٤]";
/**
 * Proof for the last case, without habit or visible difference. The narration leaves a choice of
 * six or seven days, and the section states that the app takes seven: ten days of blood then give
 * seven of menses and three of istihaadah. The menopause section names the same seven days, so a
 * change of that number touches both sections in all three languages.
 */
const SIX_SEVEN = "«فَتَحَيَّضِي سِتَّةَ أَيَّامٍ أَوْ سَبْعَةَ أَيَّامٍ فِي عِلْمِ اللَّهِ ثُمَّ اغْتَسِلِي» [سنن أبي داود: ٢٨٧]";
/**
 * Proof for wudoo' before each obligatory prayer during istihaadah. Its last words, "until that
 * time comes", set the limit: the rule holds until the next menses, when the prayer stops again.
 * The single ghusl after the days of menses comes before this and isn't in the quoted words.
 */
const EACH_PRAYER = "«ثُمَّ تَوَضَّئِي لِكُلِّ صَلاَةٍ، حَتَّى يَجِيءَ ذَلِكَ الْوَقْتُ» [صحيح البخاري: ٢٢٨]";
/**
 * Permission to combine two prayers during istihaadah. It comes from the same narration as
 * `SIX_SEVEN`, number 287, cut into two constants because the two parts prove different sections.
 * A corrected reference has to be changed in both.
 */
const COMBINE = "«وَتَجْمَعِينَ بَيْنَ الصَّلاَتَيْنِ» [سنن أبي داود: ٢٨٧]";
/**
 * The wording without a condition: yellow or brown discharge counts for nothing. The text leans on
 * exactly this generality for not counting such a day as menses within the habit either, and tells
 * a reader who follows the other view to note the day as blood. Swapping it with `YELLOW_AFTER`
 * would take away the ground for that bullet.
 */
const YELLOW = "«كُنَّا لاَ نَعُدُّ الْكُدْرَةَ وَالصُّفْرَةَ شَيْئًا» [صحيح البخاري: ٣٢٦]";
/**
 * The same saying with "after purity" added, so it proves only the bullet about discharge once she
 * is pure. One day without blood between two days with blood doesn't count as that purity: with
 * blood on days 3 and 5, day 4 belongs to the bleeding, but with blood on days 3 and 6 she is pure
 * in between.
 */
const YELLOW_AFTER = "«كُنَّا لاَ نَعُدُّ الْكُدْرَةَ وَالصُّفْرَةَ بَعْدَ الطُّهْرِ شَيْئًا» [سنن أبي داود: ٣٠٧]";
/**
 * Proof for the upper limit of nifaas, not for a fixed length: blood that stops on day 30 makes
 * her pure then. When it runs to day 45, the last five days are istihaadah, unless they fall at
 * the time of her menses. The other limits in that section, three days before the birth and 120
 * days of pregnancy, have no quotation of their own.
 */
const FORTY =
  "«كَانَتِ النُّفَسَاءُ عَلَى عَهْدِ رَسُولِ اللَّهِ صلى الله عليه وسلم تَقْعُدُ بَعْدَ نِفَاسِهَا أَرْبَعِينَ يَوْمًا أَوْ أَرْبَعِينَ لَيْلَةً» [سنن أبي داود: ٣١١]";
/**
 * Carries two rulings at once: the fast is made up and the prayer isn't. It stands behind the
 * bullet on prayer, while the bullet on fasting that follows has no quotation and leans on this
 * one. Keep the two bullets together when moving them.
 */
const MAKE_UP = "«كَانَ يُصِيبُنَا ذَلِكَ فَنُؤْمَرُ بِقَضَاءِ الصَّوْمِ وَلاَ نُؤْمَرُ بِقَضَاءِ الصَّلاَةِ» [صحيح مسلم: ٣٣٥]";
/**
 * Proof that a menstruating pilgrim does everything except the walk around the Ka'bah until she is
 * pure. The section on what stays permitted uses the same exception again in its own words, to
 * show that nothing else of the pilgrimage was forbidden to her.
 */
const TAWAF = "«افْعَلِي كَمَا يَفْعَلُ الْحَاجُّ غَيْرَ أَنْ لاَ تَطُوفِي بِالْبَيْتِ حَتَّى تَطْهُرِي» [صحيح البخاري: ١٦٥٠]";
/**
 * Stands directly after `KEEP_AWAY` in the same bullet and narrows it: the verse tells men to keep
 * away, and this hadith limits that to intercourse. Without it the sentence that all else is
 * allowed would have no proof. A space separates the two, so that the verse's reference and the
 * next quotation don't run together.
 */
const INTERCOURSE = "«اصْنَعُوا كُلَّ شَىْءٍ إِلاَّ النِّكَاحَ» [صحيح مسلم: ٣٠٢]";
/**
 * Proof for the ruling on divorce during menses: he is told to take her back and keep her until
 * she is pure. The quotation names nobody, so the sentence before it has to say that this was Ibn
 * 'Umar.
 */
const DIVORCE = "«مُرْهُ فَلْيُرَاجِعْهَا، ثُمَّ لِيُمْسِكْهَا حَتَّى تَطْهُرَ» [صحيح البخاري: ٥٢٥١]";
/**
 * Supports staying in the mosque and handling things there, and needs the story before it to make
 * sense: she is asked to hand over a mat from the mosque, and the answer is that her menses aren't
 * in her hand. Quoted alone, it wouldn't show what it proves.
 */
const HAND = "«إِنَّ حَيْضَتَكِ لَيْسَتْ فِي يَدِكِ» [صحيح مسلم: ٢٩٨]";
/**
 * Proof for the charity after intercourse during menses, one dinar or half a dinar. The amount is
 * named only in this Arabic quotation; the Dutch and English sentences speak of a charity without
 * a sum. Repentance comes first in the text and isn't part of the quoted words.
 */
const EXPIATION = "«يَتَصَدَّقُ بِدِينَارٍ أَوْ نِصْفِ دِينَارٍ» [سنن أبي داود: ٢٦٤]";
/**
 * A general rule about prayer times, applied here to the moment of purity: whoever catches one
 * rak'ah has caught the prayer. It sets the threshold at time for one rak'ah, and the section adds
 * that she then owes that prayer alone, not an earlier one. The opposite case, blood that begins
 * before she has prayed, stands in the same paragraph without a proof of its own.
 */
const RAKAH = "«مَنْ أَدْرَكَ رَكْعَةً مِنَ الصَّلاَةِ فَقَدْ أَدْرَكَ الصَّلاَةَ» [صحيح البخاري: ٥٨٠]";
/**
 * First part of a verse that goes on in `PURIFIED`. It ends at "until they are pure", which is
 * enough for the prohibition; what has to happen after that is a separate question under its own
 * heading.
 */
const KEEP_AWAY = "﴿قُلۡ هُوَ أَذࣰى فَٱعۡتَزِلُواْ ٱلنِّسَآءَ فِي ٱلۡمَحِيضِ وَلَا تَقۡرَبُوهُنَّ حَتَّىٰ يَطۡهُرۡنَۖ﴾ [البقرة: ٢٢٢]";
/**
 * Continues the verse exactly where `KEEP_AWAY` stops. The ruling that the ghusl comes first hangs
 * on its opening words, "when they have purified themselves", which ask for more than that the
 * blood has stopped. Cutting those words off would leave the ruling without its ground.
 */
const PURIFIED = "﴿فَإِذَا تَطَهَّرۡنَ فَأۡتُوهُنَّ مِنۡ حَيۡثُ أَمَرَكُمُ ٱللَّهُۚ﴾ [البقرة: ٢٢٢]";
/**
 * Used for women who no longer expect menses, whose waiting time after a divorce is three months.
 * The text takes from it that the Qur'aan describes the state and names no age. For that reason
 * blood that returns later is judged by habit, colour or seven days, as at any age.
 */
const NO_LONGER = "﴿وَٱلَّـٰٓـِٔي يَئِسۡنَ مِنَ ٱلۡمَحِيضِ مِن نِّسَآئِكُمۡ إِنِ ٱرۡتَبۡتُمۡ فَعِدَّتُهُنَّ ثَلَٰثَةُ أَشۡهُرࣲ وَٱلَّـٰٓـِٔي لَمۡ يَحِضۡنَۚ﴾ [الطلاق: ٤]";

/**
 * Closes each body with a horizontal rule. The empty line in front of the dashes is needed: in
 * Markdown, dashes directly under a line of text turn that text into a heading. It follows the
 * last proof or sentence without a space, since it begins with its own line breaks.
 */
const END = "\n\n---\n";

/** The rulings behind the tracker's reckoning, with their proofs. What it does and what stands here have to agree. */
export const HAID_RULINGS: readonly { title: Trilingual; body: Trilingual }[] = [
  {
    title: { ar: "التعريفات", nl: "Definities", en: "Definitions" },
    body: {
      nl: `- **Haid** (menstruatie): het bloed dat een gezonde vrouw op vaste tijden verliest.
- **Istihaadah**: bloed dat geen menstruatie is. De Profeet ﷺ zei dat het uit een ader komt: ${VEIN}
- **Nifaas**: het bloed rond en na een bevalling.
- **Tuhr**: de reinheid tussen twee bloedingen.
- **Safraa en kudrah**: gele of bruine afscheiding.${END}`,
      en: `- **Haid** (menses): the blood that a healthy woman sheds at regular times.
- **Istihaadah**: blood that isn't menses. The Prophet ﷺ said that it comes from a vein: ${VEIN}
- **Nifaas**: the blood around and after a birth.
- **Tuhr**: the purity between two bleedings.
- **Safraa and kudrah**: yellow or brown discharge.${END}`,
      ar: `- **الحيض**: دم يخرج من المرأة في صحّتها في أوقات معتادة.
- **الاستحاضة**: دم ليس بحيض، وقد بيّن النبي ﷺ أنه عرق: ${VEIN}
- **النفاس**: الدم الخارج مع الولادة وبعدها.
- **الطُّهر**: النقاء بين دمين.
- **الصُّفرة والكُدرة**: إفراز أصفر أو بنّيّ.${END}`,
    },
  },
  {
    title: {
      ar: "التمييز بين الحيض والاستحاضة",
      nl: "Onderscheid tussen haid en istihaadah",
      en: "Distinguishing Haid from Istihaadah",
    },
    body: {
      nl: `Houdt het bloed aan, dan is er een van drie gevallen:

1. **Haar gewoonte is bekend**, doordat zij die invult of de app die uit haar laatste menstruaties afleidt: zoveel dagen zijn menstruatie, wat daarna komt is istihaadah. ${HABIT}
2. **Zij heeft geen gewoonte, maar ziet verschil**: donker, dik bloed is menstruatie, rood, dun bloed is istihaadah. ${BLACK}
3. **Zij heeft geen van beide**: zes of zeven dagen zijn menstruatie; de app rekent er zeven. ${SIX_SEVEN}

Heeft zij een gewoonte en ziet zij ook verschil, dan gaat de gewoonte voor.

Gebruikt zij anticonceptie en is de lengte van haar cyclus bekend, dan rekent de app een bloeding die meer dan drie dagen vóór of na de verwachte menstruatie begint als istihaadah.${END}`,
      en: `When the blood goes on, there are three cases:

1. **Her habit is known**, because she has entered it or the app has learned it from her last periods: so many days are menses, and what follows is istihaadah. ${HABIT}
2. **She has no habit, but can tell the blood apart**: dark, thick blood is menses; red, thin blood is istihaadah. ${BLACK}
3. **She has neither**: six or seven days are menses; the app counts seven. ${SIX_SEVEN}

When she has a habit and can tell the blood apart as well, the habit goes first.

When she uses contraception and the length of her cycle is known, the app counts bleeding that begins more than three days before or after the expected menses as istihaadah.${END}`,
      ar: `إذا استمرّ الدم فالمرأة على ثلاث أحوال:

1. **معتادة**، بأن تُدخل عادتها أو يتعلّمها التطبيق من حيضاتها الأخيرة: تجلس قدر عادتها، وما زاد فهو استحاضة. ${HABIT}
2. **مميِّزة لا عادة لها**: الدم الأسود الثخين حيض، والأحمر الرقيق استحاضة. ${BLACK}
3. **متحيِّرة لا عادة لها ولا تمييز**: تجلس ستة أيام أو سبعة، والتطبيق يحسب سبعة. ${SIX_SEVEN}

وإذا اجتمعت العادة والتمييز قُدِّمت العادة.

وإذا كانت تستعمل مانعًا للحمل وطول دورتها معلوم، عدّ التطبيق الدم الذي يبدأ قبل موعد الحيض المتوقَّع أو بعده بأكثر من ثلاثة أيام استحاضة.${END}`,
    },
  },
  {
    title: { ar: "علامات الطُّهر", nl: "Tekenen van reinheid (tuhr)", en: "Signs of Purity (Tuhr)" },
    body: {
      nl: `- **Het teken**: witte afscheiding, of volledige droogte.
- **Geel of bruin na de reinheid**: dat telt niet. ${YELLOW_AFTER}
- **Geel of bruin binnen de dagen van de gewoonte**: de app rekent ook dat niet als menstruatie. Veel geleerden doen dat wel; volgt u hen, noteer die dag dan als bloed. De app gaat uit van de algemene woorden van Umm 'Atiyyah: ${YELLOW}
- **Onderbroken bloed**: één dag zonder bloed tussen twee dagen met bloed hoort bij de bloeding. Blijft het bloed langer weg, dan is zij rein: zij verricht de ghusl en bidt.${END}`,
      en: `- **The sign**: white discharge, or complete dryness.
- **Yellow or brown after purity**: that counts for nothing. ${YELLOW_AFTER}
- **Yellow or brown within the days of the habit**: the app doesn't count that as menses either. Many scholars do; if you follow them, note that day as blood. The app goes by the general words of Umm 'Atiyyah: ${YELLOW}
- **Blood that comes and goes**: one day without blood between two days with blood belongs to the bleeding. When the blood stays away longer, she is pure: she performs the ghusl and prays.${END}`,
      ar: `- **العلامة**: القَصَّة البيضاء، أو الجفاف التامّ.
- **الصُّفرة والكُدرة بعد الطُّهر**: لا تُعدّ شيئًا. ${YELLOW_AFTER}
- **الصُّفرة والكُدرة في أيام العادة**: لا يعدّها التطبيق حيضًا كذلك. وكثير من أهل العلم يعدّونها حينئذ حيضًا، فإن أخذتِ بقولهم فسجّلي ذلك اليوم دمًا. ويأخذ التطبيق بعموم قول أمّ عطيّة: ${YELLOW}
- **الدم المتقطّع**: يوم واحد بلا دم بين يومي دم تابع للدم. فإن انقطع أكثر من ذلك فهي طاهر تغتسل وتصلّي.${END}`,
    },
  },
  {
    title: {
      ar: "أحكام الحائض والنفساء",
      nl: "Regels voor de menstruerende en kraamvrouw",
      en: "Rulings for the Menstruating and Postpartum Woman",
    },
    body: {
      nl: `### (أ) Wat vervalt of verboden is
- **Het gebed**: zij bidt niet en haalt het niet in. ${MAKE_UP}
- **Het vasten**: het is niet geldig; zij haalt de dagen van Ramadaan later in.
- **De rondgang om de Ka'bah**. ${TAWAF}
- **Gemeenschap**; al het andere tussen man en vrouw mag. ${KEEP_AWAY} ${INTERCOURSE}
- **Scheiden tijdens de menstruatie**: Ibn 'Umar moest zijn vrouw terugnemen. ${DIVORCE}

### (ب) Wat toegestaan blijft
Qur'aan reciteren, de mushaf aanraken, in de moskee verblijven, dhikr en du'aa. Over de eerste drie verschillen de geleerden van mening; dit is de mening die de app volgt.

De Profeet ﷺ verbood 'Aa'ishah tijdens de hadj alleen de rondgang, en zei toen zij hem een mat uit de moskee moest aangeven: ${HAND}

### (ج) Gemeenschap nadat het bloed is gestopt
Eerst de ghusl. ${PURIFIED}

### (د) Gemeenschap tijdens de menstruatie
Wie dat deed, toont berouw. De overlevering noemt een liefdadigheid: ${EXPIATION}

### (هـ) Bloed of reinheid binnen de tijd van een gebed
Begon het bloed voordat zij het gebed van dat tijdstip had verricht, dan haalt zij dat gebed na de reinheid in. Wordt zij rein terwijl er nog tijd is voor één rak'ah, dan verricht zij de ghusl en bidt zij dat gebed, alleen dat. ${RAKAH}

### (و) Vasten na de reinheid
Is zij vóór fajr rein, dan vast zij die dag, ook als zij de ghusl pas na fajr verricht.${END}`,
      en: `### (أ) What lapses or is forbidden
- **Prayer**: she doesn't pray, and doesn't make it up. ${MAKE_UP}
- **Fasting**: it isn't valid; she makes up the days of Ramadaan later.
- **Walking around the Ka'bah**. ${TAWAF}
- **Intercourse**; all else between husband and wife is allowed. ${KEEP_AWAY} ${INTERCOURSE}
- **Divorce during menses**: Ibn 'Umar had to take his wife back. ${DIVORCE}

### (ب) What stays permitted
Reciting the Qur'aan, touching the mushaf, staying in the mosque, dhikr and du'aa. Scholars differ about the first three; this is the view that the app follows.

During the pilgrimage the Prophet ﷺ forbade 'Aa'ishah only the walk around the Ka'bah, and when she was to hand him a mat from the mosque he said: ${HAND}

### (ج) Intercourse after the blood has stopped
First the ghusl. ${PURIFIED}

### (د) Intercourse during menses
Whoever did so repents. The narration mentions a charity: ${EXPIATION}

### (هـ) Blood or purity within the time of a prayer
When the blood began before she had prayed the prayer of that time, she makes that prayer up after purity. When she becomes pure while there is time left for one rak'ah, she performs the ghusl and prays that prayer, only that one. ${RAKAH}

### (و) Fasting after purity
When she is pure before fajr she fasts that day, even if she performs the ghusl only after fajr.${END}`,
      ar: `### (أ) ما يسقط أو يحرم
- **الصلاة**: لا تصلّي ولا تقضي. ${MAKE_UP}
- **الصيام**: لا يصحّ منها، وتقضي أيام رمضان بعد ذلك.
- **الطواف بالكعبة**. ${TAWAF}
- **الجماع**، ويحلّ ما سواه بين الزوجين. ${KEEP_AWAY} ${INTERCOURSE}
- **الطلاق في الحيض**: أُمر ابن عمر بمراجعة امرأته. ${DIVORCE}

### (ب) ما يبقى مباحًا
قراءة القرآن، ومسّ المصحف، والمكث في المسجد، والذكر والدعاء. وفي الثلاثة الأولى خلاف بين أهل العلم، وهذا القول هو الذي يأخذ به التطبيق.

ولم ينهَ النبي ﷺ عائشة في الحجّ إلا عن الطواف، وقال لها حين أمرها أن تناوله الخُمرة من المسجد: ${HAND}

### (ج) الجماع بعد انقطاع الدم
لا يكون إلا بعد الغسل. ${PURIFIED}

### (د) الجماع في الحيض
على من فعله التوبة، وقد ورد فيه التصدّق: ${EXPIATION}

### (هـ) نزول الدم أو الطُّهر في وقت الصلاة
إن نزل الدم قبل أن تصلّي صلاة الوقت قضتها بعد الطُّهر. وإن طهرت وقد بقي من الوقت قدر ركعة اغتسلت وصلّت تلك الصلاة وحدها. ${RAKAH}

### (و) الصيام بعد الطُّهر
إن طهرت قبل الفجر صامت ذلك اليوم، وإن لم تغتسل إلا بعد الفجر.${END}`,
    },
  },
  {
    title: { ar: "النفاس والإسقاط", nl: "Bevalling en miskraam", en: "Birth and Miscarriage" },
    body: {
      nl: `- **Duur**: hoogstens veertig dagen; stopt het bloed eerder, dan is zij eerder rein. ${FORTY}
- **Vóór de bevalling**: bloed in de laatste drie dagen hoort bij de nifaas. Eerder bloedverlies tijdens de zwangerschap rekent de app als istihaadah.
- **Na de veertig dagen**: het bloed is istihaadah, tenzij het op de tijd van haar menstruatie valt.
- **Miskraam**: vanaf 120 dagen zwangerschap rekent de app die als een bevalling. Daarvóór geldt het bloed in de app als istihaadah. Over deze grens verschillen de geleerden van mening.${END}`,
      en: `- **Length**: forty days at most; when the blood stops earlier, she is pure earlier. ${FORTY}
- **Before the birth**: blood in the last three days belongs to nifaas. The app counts earlier bleeding in pregnancy as istihaadah.
- **After the forty days**: the blood is istihaadah, unless it falls at the time of her menses.
- **Miscarriage**: from 120 days of pregnancy the app counts it as a birth. Before that it counts the blood as istihaadah. Scholars differ about this limit.${END}`,
      ar: `- **المدّة**: أكثره أربعون يومًا، فإن انقطع الدم قبلها طهرت. ${FORTY}
- **قبل الولادة**: الدم في الأيام الثلاثة الأخيرة من النفاس، وما قبله في الحمل يعدّه التطبيق استحاضة.
- **بعد الأربعين**: الدم استحاضة، إلا إن وافق وقت حيضها.
- **الإسقاط**: إن كان بعد 120 يومًا من الحمل عدّه التطبيق كالولادة، وقبلها يعدّ الدم استحاضة. وفي هذا الحدّ خلاف بين أهل العلم.${END}`,
    },
  },
  {
    title: { ar: "صلاة المستحاضة", nl: "Bidden bij istihaadah", en: "Praying with Istihaadah" },
    body: {
      nl: `Zij bidt en vast zoals anders. Na de dagen van haar menstruatie verricht zij eenmaal de ghusl; daarna verricht zij voor elk verplicht gebed de wudoe'. ${EACH_PRAYER}

Twee gebeden mag zij samenvoegen. ${COMBINE}${END}`,
      en: `She prays and fasts as always. After the days of her menses she performs the ghusl once; from then on she performs wudoo' for each obligatory prayer. ${EACH_PRAYER}

She may combine two prayers. ${COMBINE}${END}`,
      ar: `تصلّي وتصوم كغيرها. تغتسل مرّة بعد أيام حيضها، ثم تتوضّأ لكل فريضة. ${EACH_PRAYER}

ولها أن تجمع بين الصلاتين. ${COMBINE}${END}`,
    },
  },
  {
    title: { ar: "سنّ اليأس", nl: "Overgang en menopauze", en: "Menopause" },
    body: {
      nl: `Geen vers of hadith noemt een leeftijd waarop de menstruatie eindigt. De Qur'aan spreekt over vrouwen die haar niet meer verwachten: na een scheiding wachten zij drie maanden. ${NO_LONGER}

- **Blijft de menstruatie weg**, dan is zij rein: zij bidt en vast zonder onderbreking.
- **Komt er toch weer bloed**, dan beoordeelt de app het als op elke leeftijd: naar haar gewoonte, de kleur, of zeven dagen. Over bloed na de menopauze verschillen de geleerden van mening; vraag bij twijfel een geleerde.${END}`,
      en: `No verse or hadith names an age at which menses end. The Qur'aan speaks of women who no longer expect them: after a divorce they wait three months. ${NO_LONGER}

- **When menses stay away**, she is pure: she prays and fasts without a break.
- **When blood comes again after all**, the app judges it as at any age: by her habit, its colour, or seven days. Scholars differ about blood after menopause; when in doubt, ask a scholar.${END}`,
      ar: `لم يرد في آية ولا حديث تحديد سنّ ينقطع فيها الحيض، وإنما ذكر القرآن اللائي يئسن منه، وعدّتهنّ بعد الطلاق ثلاثة أشهر. ${NO_LONGER}

- **إذا انقطع الحيض** فهي طاهر، تصلّي وتصوم بلا انقطاع.
- **وإن عاد الدم** حكم عليه التطبيق كما في كل سنّ: بالعادة، أو باللون، أو بسبعة أيام. وفي الدم بعد سنّ اليأس خلاف بين أهل العلم، فاسألي عالمًا عند الشكّ.${END}`,
    },
  },
];
