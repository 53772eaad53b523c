/*
 * Keeps the verses and hadiths that the age groups quote, each under a short key. Two small
 * builders give both kinds the same shape: the Arabic text once, a source reference in three
 * languages and a meaning in Dutch and English. There is no Arabic meaning, because the Arabic
 * text itself serves those readers. Everything is built once while the module loads, so the
 * builders and the shared name constants must stand above the tables that use them. A correction
 * made here reaches every week that refers to the key.
 */
import type { Texts } from "@/lib/i18n/tx";
import type { Quotation } from "./types";

/**
 * Joins the surah name and number into one reference per language: "3:38" with Aal 'Imraan becomes
 * "Soerah Aal 'Imraan 3:38", "Surah Aal 'Imraan 3:38" and the Arabic equivalent. The number is
 * plain text and is not checked, so it must already have the form surah:verse. The last three
 * arguments are all strings, in the order Arabic, Dutch, English; swapping two of them still
 * compiles and would show readers the wrong language.
 */
const verse = (number: string, surah: Texts, arabic: string, nl: string, en: string): Quotation => ({
  arabic,
  source: [`Soerah ${surah[0]} ${number}`, `Surah ${surah[1]} ${number}`, `سورة ${surah[2]} ${number}`],
  meaning: [nl, en],
});

/**
 * The keys describe the subject and are what the age groups refer to, so renaming one means
 * changing its users too. An entry may quote only part of the verse it names: for 20:114 it is
 * just the closing prayer. The translations must cover the same part as the Arabic, so lengthen or
 * shorten all three together. `satisfies` checks each entry as a Quotation but keeps the exact
 * keys, so verses.noMockery is known and a misspelling is an error; a plain Record annotation
 * would accept any string. The Arabic is passed on character for character, vowel signs included,
 * so avoid tools that normalise it.
 */
export const verses = {
  goodOffspring: verse(
    "3:38",
    ["Aal 'Imraan", "Aal 'Imraan", "آل عمران"],
    "رَبِّ هَبۡ لِي مِن لَّدُنكَ ذُرِّيَّةࣰ طَيِّبَةًۖ إِنَّكَ سَمِيعُ ٱلدُّعَآءِ",
    "Mijn Heer, schenk mij van U een goed nageslacht. U hoort het gebed.",
    "My Lord, grant me from You good offspring. You hear the prayer.",
  ),
  carriedByMother: verse(
    "31:14",
    ["Luqmaan", "Luqmaan", "لقمان"],
    "وَوَصَّيۡنَا ٱلۡإِنسَٰنَ بِوَٰلِدَيۡهِ حَمَلَتۡهُ أُمُّهُۥ وَهۡنًا عَلَىٰ وَهۡنࣲ",
    "Wij hebben de mens zijn ouders aanbevolen: zijn moeder droeg hem, zwakte op zwakte.",
    "We have commended his parents to man: his mother carried him, weakness upon weakness.",
  ),
  restOfHearts: verse(
    "13:28",
    ["ar-Ra'd", "ar-Ra'd", "الرعد"],
    "أَلَا بِذِكۡرِ ٱللَّهِ تَطۡمَئِنُّ ٱلۡقُلُوبُ",
    "Weet dat harten rust vinden in het gedenken van Allaah.",
    "Know that hearts find rest in the remembrance of Allaah.",
  ),
  hearingAndSight: verse(
    "16:78",
    ["an-Nahl", "an-Nahl", "النحل"],
    "وَٱللَّهُ أَخۡرَجَكُم مِّنۢ بُطُونِ أُمَّهَٰتِكُمۡ لَا تَعۡلَمُونَ شَيۡـࣰٔا وَجَعَلَ لَكُمُ ٱلسَّمۡعَ وَٱلۡأَبۡصَٰرَ وَٱلۡأَفۡـِٔدَةَ لَعَلَّكُمۡ تَشۡكُرُونَ",
    "Allaah bracht jullie uit de schoot van jullie moeders toen jullie niets wisten, en gaf jullie gehoor, zicht en hart, opdat jullie dankbaar zijn.",
    "Allaah brought you out of your mothers' wombs knowing nothing, and gave you hearing, sight and hearts, so that you may be grateful.",
  ),
  comfortOfEyes: verse(
    "25:74",
    ["al-Furqaan", "al-Furqaan", "الفرقان"],
    "رَبَّنَا هَبۡ لَنَا مِنۡ أَزۡوَٰجِنَا وَذُرِّيَّـٰتِنَا قُرَّةَ أَعۡيُنࣲ وَٱجۡعَلۡنَا لِلۡمُتَّقِينَ إِمَامًا",
    "Onze Heer, schenk ons in onze echtgenoten en kinderen vreugde voor onze ogen, en maak ons een voorbeeld voor de godvrezenden.",
    "Our Lord, give us joy of our eyes in our spouses and children, and make us an example for the God-fearing.",
  ),
  rememberMe: verse(
    "2:152",
    ["al-Baqarah", "al-Baqarah", "البقرة"],
    "فَٱذۡكُرُونِيٓ أَذۡكُرۡكُمۡ وَٱشۡكُرُواْ لِي وَلَا تَكۡفُرُونِ",
    "Gedenk Mij, dan gedenk Ik jullie. Wees Mij dankbaar en niet ondankbaar.",
    "Remember Me and I will remember you. Be grateful to Me and not ungrateful.",
  ),
  eatWithMeasure: verse(
    "7:31",
    ["al-A'raaf", "al-A'raaf", "الأعراف"],
    "وَكُلُواْ وَٱشۡرَبُواْ وَلَا تُسۡرِفُوٓاْۚ إِنَّهُۥ لَا يُحِبُّ ٱلۡمُسۡرِفِينَ",
    "Eet en drink, maar overdrijf niet: Hij houdt niet van wie overdrijven.",
    "Eat and drink, but do not go to excess: He does not love those who do.",
  ),
  prayingOffspring: verse(
    "14:40",
    ["Ibraahiem", "Ibraaheem", "إبراهيم"],
    "رَبِّ ٱجۡعَلۡنِي مُقِيمَ ٱلصَّلَوٰةِ وَمِن ذُرِّيَّتِيۚ رَبَّنَا وَتَقَبَّلۡ دُعَآءِ",
    "Mijn Heer, laat mij en mijn nakomelingen het gebed onderhouden. Onze Heer, verhoor mijn gebed.",
    "My Lord, let me and my offspring keep up the prayer. Our Lord, accept my supplication.",
  ),
  moreForTheGrateful: verse(
    "14:7",
    ["Ibraahiem", "Ibraaheem", "إبراهيم"],
    "لَئِن شَكَرۡتُمۡ لَأَزِيدَنَّكُمۡ",
    "Als jullie dankbaar zijn, geef Ik jullie zeker meer.",
    "If you are grateful, I will surely give you more.",
  ),
  noPartners: verse(
    "31:13",
    ["Luqmaan", "Luqmaan", "لقمان"],
    "يَٰبُنَيَّ لَا تُشۡرِكۡ بِٱللَّهِۖ إِنَّ ٱلشِّرۡكَ لَظُلۡمٌ عَظِيمࣱ",
    "Mijn zoon, ken Allaah geen deelgenoten toe: dat is een geweldig onrecht.",
    "My son, do not set up partners with Allaah: that is a tremendous wrong.",
  ),
  mercyOnParents: verse(
    "17:24",
    ["al-Israa'", "al-Israa'", "الإسراء"],
    "رَّبِّ ٱرۡحَمۡهُمَا كَمَا رَبَّيَانِي صَغِيرࣰا",
    "Mijn Heer, wees hun genadig, zoals zij mij grootbrachten toen ik klein was.",
    "My Lord, have mercy on them, as they raised me when I was small.",
  ),
  lowerYourVoice: verse(
    "31:19",
    ["Luqmaan", "Luqmaan", "لقمان"],
    "وَٱقۡصِدۡ فِي مَشۡيِكَ وَٱغۡضُضۡ مِن صَوۡتِكَ",
    "Loop met mate en demp je stem.",
    "Walk at a measured pace and lower your voice.",
  ),
  familyPrayer: verse(
    "20:132",
    ["Taa Haa", "Taa Haa", "طه"],
    "وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا",
    "Draag je gezin het gebed op en houd er zelf geduldig aan vast.",
    "Bid your family to pray, and hold to it patiently yourself.",
  ),
  withTheTruthful: verse(
    "9:119",
    ["at-Tawbah", "at-Tawbah", "التوبة"],
    "يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَكُونُواْ مَعَ ٱلصَّـٰدِقِينَ",
    "Jullie die geloven, vrees Allaah en hoor bij de waarachtigen.",
    "You who believe, be mindful of Allaah and be with the truthful.",
  ),
  moreKnowledge: verse(
    "20:114",
    ["Taa Haa", "Taa Haa", "طه"],
    "رَّبِّ زِدۡنِي عِلۡمࣰا",
    "Mijn Heer, vermeerder mijn kennis.",
    "My Lord, increase me in knowledge.",
  ),
  noMockery: verse(
    "49:11",
    ["al-Hujuraat", "al-Hujuraat", "الحجرات"],
    "يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ لَا يَسۡخَرۡ قَوۡمࣱ مِّن قَوۡمٍ عَسَىٰٓ أَن يَكُونُواْ خَيۡرࣰا مِّنۡهُمۡ",
    "Jullie die geloven, laat de een de ander niet bespotten: misschien zijn die beter dan zij.",
    "You who believe, let no people mock another: they may be better than them.",
  ),
  restrainAnger: verse(
    "3:134",
    ["Aal 'Imraan", "Aal 'Imraan", "آل عمران"],
    "وَٱلۡكَٰظِمِينَ ٱلۡغَيۡظَ وَٱلۡعَافِينَ عَنِ ٱلنَّاسِۗ وَٱللَّهُ يُحِبُّ ٱلۡمُحۡسِنِينَ",
    "Die hun woede bedwingen en de mensen vergeven. Allaah houdt van wie goed doen.",
    "Who hold back their anger and forgive people. Allaah loves those who do good.",
  ),
  truthAndPatience: verse(
    "103:3",
    ["al-'Asr", "al-'Asr", "العصر"],
    "إِلَّا ٱلَّذِينَ ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ وَتَوَاصَوۡاْ بِٱلۡحَقِّ وَتَوَاصَوۡاْ بِٱلصَّبۡرِ",
    "Behalve wie geloven, goede daden doen en elkaar aansporen tot waarheid en geduld.",
    "Except those who believe, do good deeds, and urge one another to truth and patience.",
  ),
  youthsWhoBelieved: verse(
    "18:13",
    ["al-Kahf", "al-Kahf", "الكهف"],
    "إِنَّهُمۡ فِتۡيَةٌ ءَامَنُواْ بِرَبِّهِمۡ وَزِدۡنَٰهُمۡ هُدࣰى",
    "Het waren jongeren die in hun Heer geloofden, en Wij gaven hun nog meer leiding.",
    "They were youths who believed in their Lord, and We gave them more guidance.",
  ),
  answerable: verse(
    "17:36",
    ["al-Israa'", "al-Israa'", "الإسراء"],
    "إِنَّ ٱلسَّمۡعَ وَٱلۡبَصَرَ وَٱلۡفُؤَادَ كُلُّ أُوْلَـٰٓئِكَ كَانَ عَنۡهُ مَسۡـُٔولࣰا",
    "Over het gehoor, het zicht en het hart: over dat alles wordt rekenschap gevraagd.",
    "Hearing, sight and heart: about all of these one will be questioned.",
  ),
  lookToTomorrow: verse(
    "59:18",
    ["al-Hashr", "al-Hashr", "الحشر"],
    "يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ ٱتَّقُواْ ٱللَّهَ وَلۡتَنظُرۡ نَفۡسࣱ مَّا قَدَّمَتۡ لِغَدࣲ",
    "Jullie die geloven, vrees Allaah, en laat ieder kijken naar wat hij voor morgen vooruitstuurt.",
    "You who believe, be mindful of Allaah, and let everyone look to what they send ahead for tomorrow.",
  ),
} satisfies Record<string, Quotation>;

/**
 * Collection names are shared so that each is spelt the same in every reference. Dutch and English
 * transliterate differently, as in "Boechaarie" and "Bukhari", which is why even a proper name
 * needs all three forms. This one is used by ten of the hadiths below, so a change here shows in
 * all of their references.
 */
const BUKHARI: Texts = ["Sahieh al-Boechaarie", "Sahih al-Bukhari", "صحيح البخاري"];
/**
 * Four hadiths below combine this with a chapter. Two of them share the kinship chapter; the other
 * two write theirs out in place.
 */
const MUSLIM: Texts = ["Sahieh Moeslim", "Sahih Muslim", "صحيح مسلم"];
/**
 * Its chapter on manners has its own English title, "General Behaviour", so those entries do not
 * use the shared MANNERS triple.
 */
const ABU_DAWUD: Texts = ["Soenan Abie Daawoed", "Sunan Abi Dawud", "سنن أبي داود"];
/**
 * Used with the shared kinship and judgement chapters, never with a chapter written out in place.
 */
const TIRMIDHI: Texts = ["Djaami' at-Tirmidhie", "Jami' at-Tirmidhi", "جامع الترمذي"];
/**
 * Used by a single hadith, parentsPrayer, but kept beside the others so that all collection names
 * can be checked together.
 */
const IBN_MAJAH: Texts = ["Soenan Ibn Maadjah", "Sunan Ibn Majah", "سنن ابن ماجه"];

/**
 * Builds the reference from collection and chapter. MUSLIM with KINSHIP gives "Sahih Muslim,
 * chapter Virtue and Ties of Kinship" in English. The Arabic line adds no word for chapter,
 * because each Arabic chapter title already begins with it, and it uses the Arabic comma. A new
 * Arabic title must therefore include that word, while a Dutch or English title must leave it out,
 * or it would appear twice. Collection and chapter have the same type, so exchanging them compiles
 * and merely yields a reversed reference.
 */
const hadith = (collection: Texts, chapter: Texts, arabic: string, nl: string, en: string): Quotation => ({
  arabic,
  source: [
    `${collection[0]}, hoofdstuk ${chapter[0]}`,
    `${collection[1]}, chapter ${chapter[1]}`,
    `${collection[2]}، ${chapter[2]}`,
  ],
  meaning: [nl, en],
});

/**
 * Chapters that recur, or that belong with those, are named once. This one goes with BUKHARI only.
 * The chapters on manners in the other collections carry different English titles, so replacing
 * their written-out triples with this constant would alter the references readers see.
 */
const MANNERS: Texts = ["Goede manieren", "Good Manners", "كتاب الأدب"];
/**
 * Shared across two collections: gentleness and truthLeadsToGoodness use it with MUSLIM, smile
 * with TIRMIDHI. A change to suit one collection would therefore change the reference of the other
 * as well.
 */
const KINSHIP: Texts = ["Goedheid en familiebanden", "Virtue and Ties of Kinship", "كتاب البر والصلة"];
/**
 * Used with TIRMIDHI by keepAllah and fourQuestions. The Arabic title is not a word for word match
 * of the Dutch and English, so edit each language on its own terms.
 */
const JUDGEMENT: Texts = ["De Dag des Oordeels", "The Day of Judgement", "كتاب صفة القيامة"];
/**
 * Used by prayAtSeven alone, the hadith that pupil's first week quotes both for the week and for
 * its first goal. Both places show the reference built from this title.
 */
const PRAYER: Texts = ["Het gebed", "Prayer", "كتاب الصلاة"];

/**
 * Works like the verse table: exact keys, each entry checked as a Quotation, and objects shared by
 * whoever refers to them. Some translations are shorter than the Arabic. fourQuestions names the
 * four subjects and gathers the separate questions into "what they did with them", and
 * youthInWorship quotes two of the seven people, so its translations end in an ellipsis. Two
 * chapters are written out twice, for steadyDeeds with healthAndFreeTime and for mercyAndRespect
 * with closeFriend; a change to one of a pair must be repeated in the other to keep the references
 * alike.
 */
export const hadiths = {
  parentsPrayer: hadith(
    IBN_MAJAH,
    ["Smeekbeden", "Supplication", "كتاب الدعاء"],
    "ثَلاَثُ دَعَوَاتٍ يُسْتَجَابُ لَهُنَّ لاَ شَكَّ فِيهِنَّ دَعْوَةُ الْمَظْلُومِ وَدَعْوَةُ الْمُسَافِرِ وَدَعْوَةُ الْوَالِدِ لِوَلَدِهِ",
    "Drie smeekbeden worden zonder twijfel verhoord: die van wie onrecht is aangedaan, die van de reiziger en die van een ouder voor zijn kind.",
    "Three supplications are answered without doubt: that of the wronged, that of the traveller, and that of a parent for their child.",
  ),
  allIsGood: hadith(
    MUSLIM,
    ["Onthechting", "Softening of Hearts", "كتاب الزهد والرقائق"],
    "عَجَبًا لأَمْرِ الْمُؤْمِنِ إِنَّ أَمْرَهُ كُلَّهُ خَيْرٌ",
    "Hoe wonderlijk is de zaak van de gelovige: alles ervan is goed voor hem.",
    "How wonderful is the affair of the believer: all of it is good.",
  ),
  blessingChildren: hadith(
    MUSLIM,
    ["Goede manieren", "Manners", "كتاب الآداب"],
    "كَانَ يُؤْتَى بِالصِّبْيَانِ فَيُبَرِّكُ عَلَيْهِمْ وَيُحَنِّكُهُمْ",
    "Kinderen werden bij hem gebracht; hij vroeg zegen voor hen en wreef een zachte dadel over hun gehemelte.",
    "Children were brought to him; he prayed for blessings on them and rubbed a softened date on their palates.",
  ),
  natureOfIslam: hadith(
    BUKHARI,
    ["Begrafenissen", "Funerals", "كتاب الجنائز"],
    "كُلُّ مَوْلُودٍ يُولَدُ عَلَى الْفِطْرَةِ",
    "Ieder kind wordt geboren met de zuivere aanleg.",
    "Every child is born with the pure nature.",
  ),
  mercyForMercy: hadith(
    BUKHARI,
    MANNERS,
    "مَنْ لاَ يَرْحَمُ لاَ يُرْحَمُ",
    "Wie geen barmhartigheid toont, krijgt geen barmhartigheid.",
    "Whoever shows no mercy will be shown no mercy.",
  ),
  gentleness: hadith(
    MUSLIM,
    KINSHIP,
    "إِنَّ اللَّهَ رَفِيقٌ يُحِبُّ الرِّفْقَ",
    "Allaah is zachtmoedig en houdt van zachtmoedigheid.",
    "Allaah is gentle and loves gentleness.",
  ),
  bismillah: hadith(
    BUKHARI,
    ["Maaltijden", "Food and Meals", "كتاب الأطعمة"],
    "يَا غُلاَمُ سَمِّ اللَّهَ، وَكُلْ بِيَمِينِكَ وَكُلْ مِمَّا يَلِيكَ",
    "Jongen, noem de naam van Allaah, eet met je rechterhand en eet van wat vóór je ligt.",
    "Boy, mention the name of Allaah, eat with your right hand, and eat from what is in front of you.",
  ),
  learnAndTeach: hadith(
    BUKHARI,
    ["De voortreffelijkheid van de Qur'aan", "Virtues of the Qur'aan", "كتاب فضائل القرآن"],
    "خَيْرُكُمْ مَنْ تَعَلَّمَ الْقُرْآنَ وَعَلَّمَهُ",
    "De beste van jullie is wie de Qur'aan leert en onderwijst.",
    "The best of you is whoever learns the Qur'aan and teaches it.",
  ),
  smile: hadith(
    TIRMIDHI,
    KINSHIP,
    "تَبَسُّمُكَ فِي وَجْهِ أَخِيكَ لَكَ صَدَقَةٌ",
    "Je glimlach naar je broeder is voor jou een liefdadigheid.",
    "Your smile to your brother is charity for you.",
  ),
  keepAllah: hadith(
    TIRMIDHI,
    JUDGEMENT,
    "احْفَظِ اللَّهَ يَحْفَظْكَ احْفَظِ اللَّهَ تَجِدْهُ تُجَاهَكَ",
    "Waak over wat Allaah toekomt, dan waakt Hij over jou; dan vind je Hem vóór je.",
    "Be mindful of Allaah and He will protect you; be mindful of Allaah and you will find Him before you.",
  ),
  mercyAndRespect: hadith(
    ABU_DAWUD,
    ["Goede manieren", "General Behaviour", "كتاب الأدب"],
    "مَنْ لَمْ يَرْحَمْ صَغِيرَنَا وَيَعْرِفْ حَقَّ كَبِيرِنَا فَلَيْسَ مِنَّا",
    "Wie geen barmhartigheid heeft voor onze kleinen en het recht van onze ouderen niet kent, hoort niet bij ons.",
    "Whoever has no mercy on our young and does not know the right of our elders is not one of us.",
  ),
  goodOrSilent: hadith(
    BUKHARI,
    MANNERS,
    "مَنْ كَانَ يُؤْمِنُ بِاللَّهِ وَالْيَوْمِ الآخِرِ فَلْيَقُلْ خَيْرًا أَوْ لِيَصْمُتْ",
    "Wie in Allaah en de Laatste Dag gelooft, laat die iets goeds zeggen of zwijgen.",
    "Whoever believes in Allaah and the Last Day, let them say something good or be silent.",
  ),
  prayAtSeven: hadith(
    ABU_DAWUD,
    PRAYER,
    "مُرُوا أَوْلاَدَكُمْ بِالصَّلاَةِ وَهُمْ أَبْنَاءُ سَبْعِ سِنِينَ",
    "Draag jullie kinderen het gebed op wanneer zij zeven jaar zijn.",
    "Tell your children to pray when they are seven years old.",
  ),
  truthLeadsToGoodness: hadith(
    MUSLIM,
    KINSHIP,
    "عَلَيْكُمْ بِالصِّدْقِ فَإِنَّ الصِّدْقَ يَهْدِي إِلَى الْبِرِّ وَإِنَّ الْبِرَّ يَهْدِي إِلَى الْجَنَّةِ",
    "Houd vast aan eerlijkheid: eerlijkheid leidt naar goedheid, en goedheid leidt naar het Paradijs.",
    "Hold to truthfulness: truthfulness leads to goodness, and goodness leads to Paradise.",
  ),
  steadyDeeds: hadith(
    BUKHARI,
    ["Verzachting van het hart", "Making the Heart Tender", "كتاب الرقاق"],
    "وَأَنَّ أَحَبَّ الأَعْمَالِ أَدْوَمُهَا إِلَى اللَّهِ، وَإِنْ قَلَّ",
    "De daden die Allaah het liefst zijn, zijn die welke men volhoudt, ook al zijn ze klein.",
    "The deeds most loved by Allaah are the most constant ones, even if they are small.",
  ),
  loveForYourBrother: hadith(
    BUKHARI,
    ["Het geloof", "Belief", "كتاب الإيمان"],
    "لا يُؤْمِنُ أَحَدُكُمْ حَتَّى يُحِبَّ لأَخِيهِ مَا يُحِبُّ لِنَفْسِهِ",
    "Niemand van jullie gelooft werkelijk voordat hij voor zijn broeder wenst wat hij voor zichzelf wenst.",
    "None of you truly believes until he loves for his brother what he loves for himself.",
  ),
  trueStrength: hadith(
    BUKHARI,
    MANNERS,
    "لَيْسَ الشَّدِيدُ بِالصُّرَعَةِ، إِنَّمَا الشَّدِيدُ الَّذِي يَمْلِكُ نَفْسَهُ عِنْدَ الْغَضَبِ",
    "Sterk is niet wie anderen op de grond krijgt; sterk is wie zich beheerst als hij boos is.",
    "The strong one is not who throws others down; the strong one is who controls himself when angry.",
  ),
  healthAndFreeTime: hadith(
    BUKHARI,
    ["Verzachting van het hart", "Making the Heart Tender", "كتاب الرقاق"],
    "نِعْمَتَانِ مَغْبُونٌ فِيهِمَا كَثِيرٌ مِنَ النَّاسِ، الصِّحَّةُ وَالْفَرَاغُ",
    "Twee gunsten waarmee veel mensen zichzelf tekortdoen: gezondheid en vrije tijd.",
    "Two blessings by which many people lose out: health and free time.",
  ),
  youthInWorship: hadith(
    BUKHARI,
    ["De gebedsoproep", "Call to Prayers", "كتاب الأذان"],
    "سَبْعَةٌ يُظِلُّهُمُ اللَّهُ فِي ظِلِّهِ يَوْمَ لاَ ظِلَّ إِلاَّ ظِلُّهُ الإِمَامُ الْعَادِلُ، وَشَابٌّ نَشَأَ فِي عِبَادَةِ رَبِّهِ",
    "Zeven geeft Allaah schaduw op de Dag dat er geen schaduw is dan de Zijne: de rechtvaardige leider, een jongere die opgroeide in de aanbidding van zijn Heer…",
    "Seven will Allaah shade on the Day when there is no shade but His: the just leader, a youth who grew up in the worship of his Lord…",
  ),
  closeFriend: hadith(
    ABU_DAWUD,
    ["Goede manieren", "General Behaviour", "كتاب الأدب"],
    "الرَّجُلُ عَلَى دِينِ خَلِيلِهِ فَلْيَنْظُرْ أَحَدُكُمْ مَنْ يُخَالِلُ",
    "Een mens volgt de levenswijze van zijn boezemvriend; laat ieder dus kijken wie hij als vriend neemt.",
    "A person follows the way of their close friend, so let each of you look at whom they befriend.",
  ),
  fourQuestions: hadith(
    TIRMIDHI,
    JUDGEMENT,
    "لاَ تَزُولُ قَدَمَا عَبْدٍ يَوْمَ الْقِيَامَةِ حَتَّى يُسْأَلَ عَنْ عُمْرِهِ فِيمَا أَفْنَاهُ وَعَنْ عِلْمِهِ فِيمَا فَعَلَ وَعَنْ مَالِهِ مِنْ أَيْنَ اكْتَسَبَهُ وَفِيمَا أَنْفَقَهُ وَعَنْ جِسْمِهِ فِيمَا أَبْلاَهُ",
    "Op de Dag der Opstanding komt niemand van zijn plaats voordat hem is gevraagd naar zijn leven, zijn kennis, zijn bezit en zijn lichaam, en wat hij ermee deed.",
    "No one will move on the Day of Resurrection before being asked about their life, their knowledge, their wealth and their body, and what they did with them.",
  ),
} satisfies Record<string, Quotation>;
