/*
 * Holds the adhkar said after the obligatory prayers: a list that goes with every prayer, and a
 * record of extras that go with one prayer only. The list passes through itemsOf under the id
 * "after_every_prayer", the same id the occasions use, and its entries write neither an id nor a
 * count. The extras skip that step, so they carry their own id and count and have their text in
 * Arabic alone. They are keyed by prayer, with entries for fajr and maghrib; another key, such as
 * dhuhr, gives undefined although the Record type promises an item.
 */
import { itemsOf } from "./items";
import type { AdhkarItem } from "./types";
import { AYAT_AL_KURSI, LAST_SURAS } from "./wordings";

/**
 * The shared instruction for entries said a single time, in Arabic, Dutch and English. It is
 * spread in last, so it would replace any howTo written above it in the same entry. An entry with
 * an instruction of its own must therefore leave it out, as the first one does, where asking
 * forgiveness three times comes before, and the one with the counted phrases. It sets only the
 * wording of the instruction; no count comes with it.
 */
const ONCE = {
  howTo: "مرة واحدة بعد كل صلاة مكتوبة",
  howToNL: "Eén keer na elk verplicht gebed.",
  howToEN: "Once after every obligatory prayer.",
};

/**
 * The order is that of the entries as written. Where an entry starts by spreading a shared
 * wording, the reward fields come after it on purpose: later fields win, so the reward given here,
 * which is about reading it after prayer or about its rank, holds over one the wording might
 * bring. Moving the spread down would turn that round. The counted entry adds up to a hundred:
 * three phrases of 33 make 99, and the closing sentence, said once, is the hundredth. Fields
 * without a suffix are Arabic, NL is Dutch and EN is English.
 */
export const POST_PRAYER_ADHKAR = itemsOf("after_every_prayer", [
  {
    text: "«اللَّهُمَّ أَنْتَ السَّلاَمُ وَمِنْكَ السَّلاَمُ تَبَارَكْتَ ذَا الْجَلاَلِ وَالإِكْرَامِ» [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
    textNL: "O Allaah, U bent de Vrede en van U komt de vrede. Gezegend bent U, Bezitter van majesteit en eer.",
    textEN: "O Allaah, You are Peace and from You comes peace. Blessed are You, Owner of majesty and honour.",
    translit: "Allaahumma anta-s-salaamu waminka-s-salaamu tabaarakta dha-l-djalaali wa-l-ikraam",
    reward: "كان النبي ﷺ إذا انصرف من صلاته استغفر ثلاثًا ثم قالها [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
    rewardNL: "Na zijn gebed vroeg de Profeet ﷺ drie keer om vergeving en zei dan dit [Sahih Muslim]",
    rewardEN: "After his prayer the Prophet ﷺ asked forgiveness three times and then said this [Sahih Muslim]",
    howTo: "قل أولًا: أستغفر الله، ثلاث مرات، ثم قلها مرة واحدة",
    howToNL: "Zeg eerst drie keer astaghfiru-llaah (ik vraag Allaah om vergeving), en daarna dit één keer.",
    howToEN: "First say astaghfiru-llaah (I ask Allaah for forgiveness) three times, then this once.",
  },
  {
    text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ، وَلَهُ الْحَمْدُ، وَهْوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ، اللَّهُمَّ لاَ مَانِعَ لِمَا أَعْطَيْتَ، وَلاَ مُعْطِيَ لِمَا مَنَعْتَ، وَلاَ يَنْفَعُ ذَا الْجَدِّ مِنْكَ الْجَدُّ» [صحيح البخاري، كتاب الأذان]",
    textNL:
      "Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. O Allaah, niemand houdt tegen wat U geeft en niemand geeft wat U tegenhoudt, en rijkdom baat de rijke niet bij U.",
    textEN:
      "None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. O Allaah, none can withhold what You give and none can give what You withhold, and riches do not avail the rich with You.",
    translit:
      "Laa ilaaha illa-llaahu wahdahu laa sharieka lah, lahu-l-mulk, walahu-l-hamd, wahwa 3alaa kulli shay'in qadier, Allaahumma laa maani3a limaa a3tayt, walaa mu3tiya limaa mana3t, walaa yanfa3u dha-l-djaddi minka-l-djadd",
    reward: "كان النبي ﷺ يقولها في دبر كل صلاة مكتوبة [صحيح البخاري، كتاب الأذان]",
    rewardNL: "De Profeet ﷺ zei dit na elk verplicht gebed [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ said this after every obligatory prayer [Sahih al-Bukhari]",
    ...ONCE,
  },
  {
    text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَىْءٍ قَدِيرٌ لاَ حَوْلَ وَلاَ قُوَّةَ إِلاَّ بِاللَّهِ لاَ إِلَهَ إِلاَّ اللَّهُ وَلاَ نَعْبُدُ إِلاَّ إِيَّاهُ لَهُ النِّعْمَةُ وَلَهُ الْفَضْلُ وَلَهُ الثَّنَاءُ الْحَسَنُ لاَ إِلَهَ إِلاَّ اللَّهُ مُخْلِصِينَ لَهُ الدِّينَ وَلَوْ كَرِهَ الْكَافِرُونَ» [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
    textNL:
      "Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat. Er is geen macht en geen kracht dan door Allaah. Er is geen god dan Allaah, en wij aanbidden niemand dan Hem. Van Hem is de gunst, van Hem is de goedheid en Hem komt de mooie lof toe. Er is geen god dan Allaah. Wij wijden de godsdienst zuiver aan Hem, ook als de ongelovigen het haten.",
    textEN:
      "None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things. There is no might and no power except through Allaah. There is no god but Allaah, and we worship none but Him. His is the favour, His is the bounty and His is the beautiful praise. There is no god but Allaah. We devote the religion purely to Him, even if the disbelievers hate it.",
    translit:
      "Laa ilaaha illa-llaahu wahdahu laa sharieka lahu lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadierun laa hawla walaa quwwata illaa bi-llaahi laa ilaaha illa-llaahu walaa na3budu illaa iyyaahu lahu-n-ni3matu walahu-l-fadlu walahu-th-thanaa'u-l-hasanu laa ilaaha illa-llaahu mukhlisiena lahu-d-diena walaw kariha-l-kaafiroen",
    reward: "كان النبي ﷺ يهلّل بهن دبر كل صلاة [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
    rewardNL: "De Profeet ﷺ prees Allaah hiermee na elk gebed [Sahih Muslim]",
    rewardEN: "The Prophet ﷺ glorified Allaah with this after every prayer [Sahih Muslim]",
    ...ONCE,
  },
  {
    text: "«سُبْحَانَ اللَّهِ، وَالْحَمْدُ لِلَّهِ، وَاللَّهُ أَكْبَرُ (ثلاثاً وثلاثين) لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ، لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ» [حصن المسلم ٦٩]",
    textNL:
      "Glorie aan Allaah, alle lof is voor Allaah, en Allaah is de Grootste (33 keer). Niets heeft het recht aanbeden te worden behalve Allaah alleen, zonder deelgenoot. Aan Hem behoort de heerschappij en Hem komt de lof toe, en Hij is tot alles in staat.",
    textEN:
      "Glory be to Allaah, all praise is for Allaah, and Allaah is the Greatest (33 times). None has the right to be worshipped but Allaah alone, without partner. His is the dominion and His is the praise, and He has power over all things.",
    translit:
      "Subhaana-llaah, wa-l-hamdu lillaah, wa-llaahu akbar (33x). Laa ilaaha illa-llaahu wahdahu laa sharieka lah, lahu-l-mulku walahu-l-hamdu wahuwa 3alaa kulli shay'in qadier",
    reward: "من قالها دبر كل صلاة غُفرت خطاياه وإن كانت مثل زبد البحر [صحيح مسلم، كتاب المساجد ومواضع الصلاة]",
    rewardNL:
      "Wie dit na elk gebed zegt, wordt vergeven, al waren zijn zonden als het schuim van de zee [Sahih Muslim]",
    rewardEN:
      "Whoever says this after every prayer is forgiven, even if his sins were like the foam of the sea [Sahih Muslim]",
    howTo: "سبحان الله ثلاثًا وثلاثين، والحمد لله ثلاثًا وثلاثين، والله أكبر ثلاثًا وثلاثين، ثم يتم المائة بالتهليل",
    howToNL:
      "33 keer subhaana-llaah, 33 keer al-hamdu lillaah, 33 keer Allaahu akbar, en daarna de rest om de honderd vol te maken.",
    howToEN:
      "33 times subhaana-llaah, 33 times al-hamdu lillaah, 33 times Allaahu akbar, and then the rest to complete the hundred.",
  },
  {
    ...AYAT_AL_KURSI,
    reward: "هي أعظم آية في كتاب الله [صحيح مسلم، كتاب صلاة المسافرين وقصرها]",
    rewardNL: "Dit is het geweldigste vers in het Boek van Allaah [Sahih Muslim]",
    rewardEN: "This is the greatest verse in the Book of Allaah [Sahih Muslim]",
    ...ONCE,
  },
  {
    ...LAST_SURAS,
    reward: "أمر النبي ﷺ عقبة بن عامر رضي الله عنه أن يقرأ بالمعوذات دبر كل صلاة [سنن أبي داود، كتاب الوتر]",
    rewardNL: "De Profeet ﷺ droeg 3Oeqbah ibn 3Aamir op deze soera's na elk gebed te lezen [Soenan Abi Dawoed]",
    rewardEN: "The Prophet ﷺ told 3Uqbah ibn 3Aamir to read these suras after every prayer [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    text: "«اللَّهُمَّ أَعِنِّي عَلَى ذِكْرِكَ وَشُكْرِكَ وَحُسْنِ عِبَادَتِكَ» [سنن أبي داود، كتاب الوتر]",
    textNL: "O Allaah, help mij U te gedenken, U te danken en U goed te aanbidden.",
    textEN: "O Allaah, help me to remember You, to thank You and to worship You well.",
    translit: "Allaahumma a3innie 3alaa dhikrika washukrika wahusni 3ibaadatik",
    reward: "أوصى النبي ﷺ معاذًا رضي الله عنه ألا يدعها دبر كل صلاة [سنن أبي داود، كتاب الوتر]",
    rewardNL: "De Profeet ﷺ drukte Moe3aadh op het hart dit na geen enkel gebed over te slaan [Soenan Abi Dawoed]",
    rewardEN: "The Prophet ﷺ urged Mu3aadh never to leave this out after a prayer [Sunan Abi Dawud]",
    ...ONCE,
  },
  {
    text: "«اللَّهُمَّ إِنِّي أَعُوذُ بِكَ مِنَ الْجُبْنِ، وَأَعُوذُ بِكَ أَنْ أُرَدَّ إِلَى أَرْذَلِ الْعُمُرِ، وَأَعُوذُ بِكَ مِنْ فِتْنَةِ الدُّنْيَا، وَأَعُوذُ بِكَ مِنْ عَذَابِ الْقَبْرِ» [صحيح البخاري، كتاب الجهاد والسير]",
    textNL:
      "O Allaah, ik zoek toevlucht bij U tegen lafheid, ik zoek toevlucht bij U tegen een ellendige ouderdom, ik zoek toevlucht bij U tegen de beproeving van deze wereld, en ik zoek toevlucht bij U tegen de bestraffing van het graf.",
    textEN:
      "O Allaah, I seek refuge with You from cowardice, I seek refuge with You from a wretched old age, I seek refuge with You from the trial of this world, and I seek refuge with You from the punishment of the grave.",
    translit:
      "Allaahumma innie a3oedhu bika mina-l-djubn, wa'a3oedhu bika an uradda ilaa ardhali-l-3umur, wa'a3oedhu bika min fitnati-d-dunyaa, wa'a3oedhu bika min 3adhaabi-l-qabr",
    reward: "كان النبي ﷺ يتعوذ منهن دبر الصلاة [صحيح البخاري، كتاب الجهاد والسير]",
    rewardNL: "De Profeet ﷺ zocht hiertegen toevlucht na het gebed [Sahih al-Bukhari]",
    rewardEN: "The Prophet ﷺ sought refuge from these after the prayer [Sahih al-Bukhari]",
    ...ONCE,
  },
]);

/** What is only said after one of the prayers. */
export const AFTER_ONE_PRAYER: Record<string, AdhkarItem> = {
  fajr: {
    id: "pf1",
    text: "«اللَّهُمَّ إِنِّي أَسْأَلُكَ عِلْمًا نَافِعًا، وَرِزْقًا طَيِّبًا، وَعَمَلاً مُتَقَبَّلاً» [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
    count: 1,
    reward: "تُقال بعد صلاة الفجر [سنن ابن ماجه، كتاب إقامة الصلاة والسنة فيها]",
  },
  maghrib: {
    id: "pm1",
    text: "«لاَ إِلَهَ إِلاَّ اللَّهُ وَحْدَهُ لاَ شَرِيكَ لَهُ لَهُ الْمُلْكُ وَلَهُ الْحَمْدُ يُحْيِي وَيُمِيتُ وَهُوَ عَلَى كُلِّ شَيْءٍ قَدِيرٌ» [جامع الترمذي، كتاب الصلاة]",
    count: 10,
    reward: "تُقال بعد المغرب، ومن قالها كُتبت له عشر حسنات [جامع الترمذي، كتاب الدعوات]",
  },
};
