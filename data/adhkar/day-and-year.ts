/*
 * Lists recommended acts arranged by time: general rules first, then the day from before dawn to
 * bedtime, then the month and the year. It is literal data under a type-only import, so loading it
 * runs no logic. The entries are instructions and not phrases to recite, which is why none has a
 * transliteration and why the source appears in the reward and not in the text. The Dutch and
 * English rewards are often summaries fitted to the act, not word-for-word renderings of the
 * Arabic beside them. A howTo trio appears just where an act needs an extra explanation or an
 * exception.
 */
import type { AdhkarGroup } from "./items";

/**
 * Some entries lean on others. The twelve daily rak3ahs in the dhuhr reward add up across groups:
 * 2 before fajr, 4 before and 2 after dhuhr, 2 after maghrib and 2 after 3ishaa'. In monthly, "for
 * it" in the white days entry points back to the three fasting days just above, so it must stay
 * below that entry; three days counted tenfold make 30, a full month. Its howTo excludes 13
 * Dhul-Hijjah, which is a white day on which fasting is forbidden. The yearly entries follow the
 * lunar calendar: Muharram, Sha'ban, Ramadan, Shawwal, Dhul-Hijjah.
 */
export const DAY_AND_YEAR: AdhkarGroup = {
  daily_rules: [
    {
      text: "استحضار النية في كل عمل",
      textNL: "Begin elke daad met de intentie om haar voor Allaah te doen.",
      textEN: "Begin every deed with the intention of doing it for Allaah.",
      reward: "إنما الأعمال بالنيات، وإنما لكل امرئ ما نوى [صحيح البخاري، كتاب بدء الوحى]",
      rewardNL: "Daden gelden naar hun intenties, en ieder krijgt wat hij beoogde [Sahih al-Bukhari]",
      rewardEN: "Deeds count by their intentions, and everyone gets what he intended [Sahih al-Bukhari]",
      howTo: "حتى العمل المعتاد كالأكل والعمل يكون عبادة بالنية",
      howToNL: "Ook eten, werken en rusten worden zo aanbidding.",
      howToEN: "Eating, working and resting also become worship in this way.",
    },
    {
      text: "البدء بالفرائض ثم النوافل",
      textNL: "Zorg eerst voor wat verplicht is, en voeg daar vrijwillige daden aan toe.",
      textEN: "See to what is obligatory first, and add voluntary deeds to it.",
      reward:
        "أحب ما يتقرب به العبد إلى الله ما افترضه عليه، ولا يزال يتقرب إليه بالنوافل حتى يحبه [صحيح البخاري، كتاب الرقاق]",
      rewardNL:
        "Niets brengt een dienaar liever nader tot Allaah dan wat Hij verplichtte, en met vrijwillige daden komt hij steeds nader totdat Allaah van hem houdt [Sahih al-Bukhari]",
      rewardEN:
        "Nothing dearer to Allaah brings a servant near Him than what He made obligatory, and with voluntary deeds he keeps drawing nearer until Allaah loves him [Sahih al-Bukhari]",
    },
    {
      text: "المداومة على العمل وإن قل",
      textNL: "Kies daden die u elke dag kunt volhouden, ook al zijn ze klein.",
      textEN: "Choose deeds that you can keep up every day, even if they are small.",
      reward: "أحب الأعمال إلى الله أدومها وإن قل [صحيح البخاري، كتاب الرقاق]",
      rewardNL:
        "De daden die Allaah het liefst zijn, zijn de meest bestendige, ook al zijn ze weinig [Sahih al-Bukhari]",
      rewardEN: "The deeds dearest to Allaah are the most constant, even if they are few [Sahih al-Bukhari]",
    },
    {
      text: "التوسط في العبادة وترك المشقة على النفس",
      textNL: "Wees gematigd en vraag niet te veel van uzelf.",
      textEN: "Be moderate and do not ask too much of yourself.",
      reward: "إن الدين يسر، ولن يشاد الدين أحد إلا غلبه [صحيح البخاري، كتاب الإيمان]",
      rewardNL:
        "De godsdienst is gemakkelijk, en wie hem zichzelf zwaar maakt, wordt erdoor overwonnen [Sahih al-Bukhari]",
      rewardEN: "The religion is easy, and whoever makes it hard on himself is overcome by it [Sahih al-Bukhari]",
    },
  ],
  pre_fajr: [
    {
      text: "السواك عند القيام من الليل",
      textNL: "Reinig uw tanden met de siwaak als u 's nachts opstaat.",
      textEN: "Clean your teeth with the siwaak when you get up at night.",
      reward: "كان النبي ﷺ إذا قام من الليل يشوص فاه بالسواك [صحيح البخاري، كتاب الوضوء]",
      rewardNL: "De Profeet ﷺ deed dit wanneer hij 's nachts opstond [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ did this when he got up at night [Sahih al-Bukhari]",
    },
    {
      text: "صلاة الليل مثنى مثنى والختم بالوتر",
      textNL: "Bid in de nacht steeds twee rak3ahs, en sluit af met de witr.",
      textEN: "Pray at night two rak3ahs at a time, and close with the witr.",
      reward: "قال النبي ﷺ: اجعلوا آخر صلاتكم بالليل وترا [صحيح البخاري، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ zei: maak de witr het laatste van jullie gebed in de nacht [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ said: make the witr the last of your prayer at night [Sahih al-Bukhari]",
    },
    {
      text: "إيقاظ الزوج للصلاة برفق",
      textNL: "Wek uw man of vrouw zachtjes om mee te bidden.",
      textEN: "Gently wake your husband or wife to pray along.",
      reward: "دعا النبي ﷺ بالرحمة لمن فعل ذلك [سنن أبي داود، كتاب الوتر]",
      rewardNL: "De Profeet ﷺ vroeg Allaah om barmhartigheid voor wie dit doet [Soenan Abi Dawoed]",
      rewardEN: "The Prophet ﷺ asked Allaah to have mercy on whoever does this [Sunan Abi Dawud]",
    },
    {
      text: "الدعاء والاستغفار في ثلث الليل الآخر",
      textNL: "Smeek Allaah en vraag Hem om vergeving in het laatste derde deel van de nacht.",
      textEN: "Supplicate to Allaah and ask His forgiveness in the last third of the night.",
      reward:
        "يقول الله حينئذ: من يدعوني فأستجيب له، من يسألني فأعطيه، من يستغفرني فأغفر له [صحيح البخاري، كتاب التهجد]",
      rewardNL:
        "Allaah zegt dan: wie smeekt Mij, zodat Ik hem verhoor? Wie vraagt Mij, zodat Ik hem geef? Wie vraagt Mij om vergeving, zodat Ik hem vergeef? [Sahih al-Bukhari]",
      rewardEN:
        "Allaah says then: who calls on Me, that I may answer him? Who asks of Me, that I may give him? Who asks My forgiveness, that I may forgive him? [Sahih al-Bukhari]",
    },
  ],
  fajr_period: [
    {
      text: "صلاة ركعتين قبل الفجر",
      textNL: "Bid twee rak3ahs vóór het fajr-gebed.",
      textEN: "Pray two rak3ahs before the fajr prayer.",
      reward: "ركعتا الفجر خير من الدنيا وما فيها [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "Deze twee rak3ahs zijn beter dan de wereld en wat erin is [Sahih Muslim]",
      rewardEN: "These two rak3ahs are better than the world and what is in it [Sahih Muslim]",
    },
    {
      text: "صلاة الفجر في وقتها",
      textNL: "Bid het fajr-gebed op tijd, als het kan in de moskee.",
      textEN: "Pray the fajr prayer on time, in the mosque if you can.",
      reward: "من صلى الصبح فهو في ذمة الله [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
      rewardNL: "Wie het fajr-gebed bidt, staat onder de bescherming van Allaah [Sahih Muslim]",
      rewardEN: "Whoever prays the fajr prayer is under the protection of Allaah [Sahih Muslim]",
    },
  ],
  duha_work: [
    {
      text: "صلاة الضحى ركعتين فأكثر",
      textNL: "Bid in de voormiddag twee rak3ahs of meer.",
      textEN: "Pray two rak3ahs or more in the forenoon.",
      reward: "تجزئ عن الصدقة الواجبة كل يوم عن مفاصل الجسد [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
      rewardNL: "Zij gelden als de aalmoes die u elke dag voor al uw gewrichten verschuldigd bent [Sahih Muslim]",
      rewardEN: "They count as the charity that you owe every day for all your joints [Sahih Muslim]",
    },
    {
      text: "الكسب من عمل اليد",
      textNL: "Verdien uw brood met eigen werk.",
      textEN: "Earn your living by your own work.",
      reward: "ما أكل أحد طعاما قط خيرا من أن يأكل من عمل يده [صحيح البخاري، كتاب البيوع]",
      rewardNL: "Niemand at ooit beter voedsel dan wat hij met eigen handen verdiende [Sahih al-Bukhari]",
      rewardEN: "No one ever ate better food than what he earned with his own hands [Sahih al-Bukhari]",
    },
    {
      text: "الصدق في البيع والشراء",
      textNL: "Wees eerlijk als u koopt en verkoopt, en noem ook de gebreken.",
      textEN: "Be honest when you buy and sell, and mention the defects too.",
      reward: "فإن صدقا وبينا بورك لهما في بيعهما [صحيح البخاري، كتاب البيوع]",
      rewardNL: "Als koper en verkoper eerlijk en duidelijk zijn, wordt hun handel gezegend [Sahih al-Bukhari]",
      rewardEN: "If buyer and seller are honest and clear, their trade is blessed [Sahih al-Bukhari]",
    },
    {
      text: "الصدقة كل يوم ولو بالقليل",
      textNL: "Geef elke dag iets weg, al is het weinig.",
      textEN: "Give something away every day, however little.",
      reward: "ينزل كل صباح ملكان فيقول أحدهما: اللهم أعط منفقا خلفا [صحيح البخاري، كتاب الزكاة]",
      rewardNL:
        "Elke ochtend dalen twee engelen neer, en de een zegt: o Allaah, geef wie weggeeft er iets voor terug [Sahih al-Bukhari]",
      rewardEN:
        "Every morning two angels come down, and one says: O Allaah, give the one who spends something in return [Sahih al-Bukhari]",
    },
  ],
  dhuhr_time: [
    {
      text: "صلاة أربع ركعات قبل الظهر وركعتين بعدها",
      textNL: "Bid vier rak3ahs vóór het dhuhr-gebed en twee erna.",
      textEN: "Pray four rak3ahs before the dhuhr prayer and two after it.",
      reward: "من صلى ثنتي عشرة ركعة تطوعا في يوم وليلة بني له بهن بيت في الجنة [جامع الترمذي، كتاب الصلاة]",
      rewardNL:
        "Zij horen bij de twaalf vrijwillige rak3ahs per dag waarvoor in het Paradijs een huis wordt gebouwd [Djaami' at-Tirmidhi]",
      rewardEN:
        "They belong to the twelve voluntary rak3ahs a day for which a house is built in Paradise [Jami' at-Tirmidhi]",
    },
    {
      text: "القيلولة",
      textNL: "Rust als het kan kort uit in het midden van de dag.",
      textEN: "Take a short rest in the middle of the day if you can.",
      reward: "كان الصحابة رضي الله عنهم يقيلون بعد الجمعة [صحيح البخاري، كتاب الجمعة]",
      rewardNL: "De metgezellen rustten op vrijdag na het gebed [Sahih al-Bukhari]",
      rewardEN: "The companions took their rest on Fridays after the prayer [Sahih al-Bukhari]",
    },
  ],
  asr_time: [
    {
      text: "المحافظة على صلاة العصر",
      textNL: "Bid het 3asr-gebed op tijd, hoe druk het ook is.",
      textEN: "Pray the 3asr prayer on time, however busy you are.",
      reward: "من صلى البردين دخل الجنة [صحيح البخاري، كتاب مواقيت الصلاة]",
      rewardNL:
        "Wie de twee gebeden op de koele tijden bidt, fajr en 3asr, gaat het Paradijs binnen [Sahih al-Bukhari]",
      rewardEN: "Whoever prays the two prayers of the cool times, fajr and 3asr, enters Paradise [Sahih al-Bukhari]",
    },
    {
      text: "صلاة أربع ركعات قبل العصر",
      textNL: "Bid vier rak3ahs vóór het 3asr-gebed.",
      textEN: "Pray four rak3ahs before the 3asr prayer.",
      reward: "رحم الله امرأ صلى قبل العصر أربعا [جامع الترمذي، كتاب الصلاة]",
      rewardNL: "De Profeet ﷺ vroeg Allaah om barmhartigheid voor wie dit doet [Djaami' at-Tirmidhi]",
      rewardEN: "The Prophet ﷺ asked Allaah to have mercy on whoever does this [Jami' at-Tirmidhi]",
    },
  ],
  maghrib_isha: [
    {
      text: "كف الصبيان وإغلاق الأبواب مع ذكر اسم الله عند الغروب",
      textNL: 'Haal de kinderen bij zonsondergang naar binnen, en sluit de deuren met "bismi-llaah".',
      textEN: 'Bring the children in at sunset, and close the doors with "bismi-llaah".',
      reward: "فإن الشياطين تنتشر حينئذ، وإن الشيطان لا يفتح بابا مغلقا [صحيح البخاري، كتاب الأشربة]",
      rewardNL: "De satans verspreiden zich dan, en de satan opent geen gesloten deur [Sahih al-Bukhari]",
      rewardEN: "The devils spread out then, and Satan does not open a closed door [Sahih al-Bukhari]",
    },
    {
      text: "صلاة ركعتين بعد المغرب وركعتين بعد العشاء",
      textNL: "Bid twee rak3ahs na het maghrib-gebed en twee na het 3ishaa'-gebed.",
      textEN: "Pray two rak3ahs after the maghrib prayer and two after the 3ishaa' prayer.",
      reward: "حفظ ابن عمر رضي الله عنهما ذلك من النبي ﷺ [صحيح البخاري، كتاب التهجد]",
      rewardNL: "Ibn 3Oemar zag de Profeet ﷺ dit thuis doen [Sahih al-Bukhari]",
      rewardEN: "Ibn 3Umar saw the Prophet ﷺ do this at home [Sahih al-Bukhari]",
    },
    {
      text: "صلاة العشاء في جماعة",
      textNL: "Bid het 3ishaa'-gebed samen met anderen.",
      textEN: "Pray the 3ishaa' prayer together with others.",
      reward: "من صلى العشاء في جماعة فكأنما قام نصف الليل [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
      rewardNL: "Wie dit doet, heeft als het ware de halve nacht gebeden [Sahih Muslim]",
      rewardEN: "Whoever does this has prayed, as it were, half the night [Sahih Muslim]",
    },
    {
      text: "ترك السهر بعد العشاء لغير حاجة",
      textNL: "Blijf na het 3ishaa'-gebed niet zonder reden op.",
      textEN: "Do not stay up after the 3ishaa' prayer without need.",
      reward: "كان النبي ﷺ يكره النوم قبل العشاء والحديث بعدها [صحيح البخاري، كتاب مواقيت الصلاة]",
      rewardNL: "De Profeet ﷺ hield niet van slapen vóór dit gebed en van praten erna [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ disliked sleeping before this prayer and talking after it [Sahih al-Bukhari]",
    },
  ],
  sleep_cycle: [
    {
      text: "إطفاء النار وإغلاق الأبواب وتغطية الآنية قبل النوم",
      textNL: "Doof vuur en kaarsen, sluit de deuren en dek eten en drinken af voordat u gaat slapen.",
      textEN: "Put out fire and candles, close the doors and cover food and drink before you go to sleep.",
      reward: "أمر به النبي ﷺ [صحيح البخاري، كتاب الاستئذان]",
      rewardNL: "De Profeet ﷺ droeg dit op [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ told us to do this [Sahih al-Bukhari]",
    },
    {
      text: "نية القيام للصلاة عند النوم",
      textNL: "Neem u bij het slapengaan voor om 's nachts te bidden.",
      textEN: "On going to bed intend to pray at night.",
      reward: "من نوى أن يقوم فغلبته عيناه حتى أصبح كتب له ما نوى [سنن النسائي، كتاب قيام الليل وتطوع النهار]",
      rewardNL:
        "Wie dat van plan was maar doorsliep tot de ochtend, voor hem wordt opgeschreven wat hij wilde doen [Soenan an-Nasaa'i]",
      rewardEN:
        "Whoever intended this but slept on until morning has written for him what he intended [Sunan an-Nasa'i]",
    },
  ],
  monthly: [
    {
      text: "تحري الهلال والدعاء عند رؤيته",
      textNL: "Kijk uit naar de nieuwe maan en zeg de smeekbede als u haar ziet.",
      textEN: "Look out for the crescent and say the supplication when you see it.",
      reward: "كان النبي ﷺ يدعو إذا رأى الهلال [جامع الترمذي، كتاب الدعوات]",
      rewardNL: "De Profeet ﷺ smeekte Allaah wanneer hij de nieuwe maan zag [Djaami' at-Tirmidhi]",
      rewardEN: "The Prophet ﷺ supplicated when he saw the crescent [Jami' at-Tirmidhi]",
    },
    {
      text: "صيام ثلاثة أيام من كل شهر",
      textNL: "Vast elke maand drie dagen.",
      textEN: "Fast three days every month.",
      reward: "الحسنة بعشر أمثالها، وذلك مثل صيام الدهر [صحيح البخاري، كتاب الصوم]",
      rewardNL: "Een goede daad telt tienvoudig, dus dat is als altijd vasten [Sahih al-Bukhari]",
      rewardEN: "A good deed counts tenfold, so that is like fasting always [Sahih al-Bukhari]",
    },
    {
      text: "صيام الأيام البيض: الثالث عشر والرابع عشر والخامس عشر",
      textNL: "Kies daarvoor de witte dagen: de 13e, 14e en 15e van de maand.",
      textEN: "Choose the white days for it: the 13th, 14th and 15th of the month.",
      reward: "أمر به النبي ﷺ أبا ذر رضي الله عنه [جامع الترمذي، كتاب الصوم]",
      rewardNL: "De Profeet ﷺ droeg dit op aan Aboe Dharr [Djaami' at-Tirmidhi]",
      rewardEN: "The Prophet ﷺ told Abu Dharr to do this [Jami' at-Tirmidhi]",
      howTo: "إلا ما نهي عن صيامه كأيام التشريق",
      howToNL: "Niet op dagen waarop vasten verboden is, zoals 13 Dhul-Hijjah.",
      howToEN: "Not on days when fasting is forbidden, such as 13 Dhul-Hijjah.",
    },
  ],
  yearly: [
    {
      text: "صيام عاشوراء ويوم قبله",
      textNL: "Vast op 3Aashoeraa', 10 Muharram, en ook op de dag ervoor.",
      textEN: "Fast on 3Aashooraa', 10 Muharram, and also on the day before.",
      reward: "يكفر السنة التي قبله، وقال النبي ﷺ: لئن بقيت إلى قابل لأصومن التاسع [صحيح مسلم، كتاب الصيام]",
      rewardNL:
        "De Profeet ﷺ hoopte dat Allaah er de zonden van het jaar ervoor mee uitwist, en nam zich voor ook de negende te vasten [Sahih Muslim]",
      rewardEN:
        "The Prophet ﷺ hoped that by it Allaah wipes out the sins of the year before, and intended to fast the ninth too [Sahih Muslim]",
    },
    {
      text: "الإكثار من الصيام في شعبان",
      textNL: "Vast veel in Sha'ban.",
      textEN: "Fast much in Sha'ban.",
      reward: "قالت عائشة رضي الله عنها: ما رأيته أكثر صياما منه في شعبان [صحيح البخاري، كتاب الصوم]",
      rewardNL: "3Aa'ishah zag de Profeet ﷺ buiten Ramadan in geen maand meer vasten [Sahih al-Bukhari]",
      rewardEN: "3Aa'ishah saw the Prophet ﷺ fast in no month more than this, outside Ramadan [Sahih al-Bukhari]",
    },
    {
      text: "صيام رمضان وقيام لياليه",
      textNL: "Vast in Ramadan en bid in de nachten ervan.",
      textEN: "Fast in Ramadan and pray in its nights.",
      reward: "من صام رمضان إيمانا واحتسابا غفر له ما تقدم من ذنبه [صحيح البخاري، كتاب الإيمان]",
      rewardNL:
        "Wie Ramadan vast uit geloof en hoop op beloning, hem worden zijn eerdere zonden vergeven [Sahih al-Bukhari]",
      rewardEN: "Whoever fasts Ramadan out of faith and hope of reward is forgiven his past sins [Sahih al-Bukhari]",
    },
    {
      text: "الاجتهاد في العشر الأواخر من رمضان",
      textNL: "Doe uw best in de laatste tien nachten van Ramadan, en wek uw gezin.",
      textEN: "Strive in the last ten nights of Ramadan, and wake your family.",
      reward: "كان النبي ﷺ إذا دخل العشر أحيا ليله وأيقظ أهله [صحيح البخاري، كتاب فضل ليلة القدر]",
      rewardNL: "De Profeet ﷺ bracht deze nachten biddend door en wekte zijn gezin [Sahih al-Bukhari]",
      rewardEN: "The Prophet ﷺ spent these nights in prayer and woke his family [Sahih al-Bukhari]",
    },
    {
      text: "صيام ستة أيام من شوال",
      textNL: "Vast zes dagen in Shawwal, na de feestdag.",
      textEN: "Fast six days in Shawwal, after the feast day.",
      reward: "من صام رمضان ثم أتبعه ستا من شوال كان كصيام الدهر [صحيح مسلم، كتاب الصيام]",
      rewardNL: "Met Ramadan samen is dat als altijd vasten [Sahih Muslim]",
      rewardEN: "Together with Ramadan that is like fasting always [Sahih Muslim]",
    },
    {
      text: "الإكثار من العمل الصالح في عشر ذي الحجة",
      textNL: "Doe veel goede daden in de eerste tien dagen van Dhul-Hijjah.",
      textEN: "Do many good deeds in the first ten days of Dhul-Hijjah.",
      reward: "ما من أيام العمل الصالح فيها أحب إلى الله من هذه الأيام [جامع الترمذي، كتاب الصوم]",
      rewardNL: "In geen andere dagen zijn goede daden Allaah liever dan in deze [Djaami' at-Tirmidhi]",
      rewardEN: "On no other days are good deeds dearer to Allaah than on these [Jami' at-Tirmidhi]",
    },
  ],
};
