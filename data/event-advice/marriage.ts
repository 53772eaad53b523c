/*
 * Holds the guidance around a marriage as a trilingual data object, with separate questions for
 * the man and the woman and advice tied to their answers. One part is generated: a helper turns a
 * single text into three items, one for each answer that means a further wife, and the results are
 * spread into the advice list. The helper runs while this module loads, and as a const it has to
 * stand above the object that calls it. It spreads the given item first, so its own gender and
 * when replace any that were passed in. The copies are shallow and share their body and daleel
 * objects.
 */
import type { EventAdvice, EventAdviceItem } from "./types";

/** For a husband who has wives already: conditions know no "or", so each answer has an item of its own. */
const forFurtherWife = (item: EventAdviceItem): EventAdviceItem[] =>
  ["second", "third", "fourth"].map((value) => ({ ...item, gender: "man", when: [{ q: "count", value }] }));

/**
 * The values second, third and fourth in the helper have to match the options of count; first is
 * left out, so a first marriage gets neither text on justice. Two helper calls add six items to
 * the nine written out, yet one answer matches only one copy of each text. A man answering second,
 * none and new thus gets six: three general ones, two on justice, and the wedding meal. The
 * woman's state has its own id, w_state, because it also offers cowife; conditions for her must
 * name that id and not stage, though both know new and difficulties. Answering cowife gives her
 * two items.
 */
export const MARRIAGE: EventAdvice = {
  type: "marriage",
  intro: {
    ar: "الزَّوَاجُ مِيثَاقٌ غَلِيظٌ، لِكُلٍّ مِنَ الزَّوْجَيْنِ فِيهِ حُقُوقٌ وَعَلَيْهِ وَاجِبَاتٌ.",
    nl: "Het huwelijk is een plechtig verbond. Het geeft man en vrouw allebei rechten en plichten.",
    en: "Marriage is a solemn covenant. It gives both husband and wife rights and duties.",
  },
  questions: [
    {
      id: "count",
      gender: "man",
      text: {
        ar: "هَلْ سَتَكُونُ زَوْجَتَكَ الْأُولَى أَمِ الثَّانِيَةَ أَمِ الثَّالِثَةَ أَمِ الرَّابِعَةَ؟",
        nl: "Wordt zij uw eerste, tweede, derde of vierde vrouw?",
        en: "Will she be your first, second, third or fourth wife?",
      },
      options: [
        { value: "first", label: { ar: "الْأُولَى", nl: "Mijn eerste", en: "My first" } },
        {
          value: "second",
          label: { ar: "الثَّانِيَةُ", nl: "Een tweede, naast mijn vrouw", en: "A second, beside my wife" },
        },
        {
          value: "third",
          label: { ar: "الثَّالِثَةُ", nl: "Een derde, naast mijn vrouwen", en: "A third, beside my wives" },
        },
        {
          value: "fourth",
          label: { ar: "الرَّابِعَةُ", nl: "Een vierde, naast mijn vrouwen", en: "A fourth, beside my wives" },
        },
      ],
    },
    {
      id: "prior",
      gender: "man",
      text: {
        ar: "هَلْ سَبَقَ لَكَ زَوَاجٌ انْتَهَى؟",
        nl: "Hebt u een eerder huwelijk of een scheiding achter de rug?",
        en: "Do you have an earlier marriage or a divorce behind you?",
      },
      options: [
        { value: "none", label: { ar: "لَا", nl: "Nee", en: "No" } },
        { value: "prior", label: { ar: "نَعَمْ", nl: "Ja", en: "Yes" } },
      ],
    },
    {
      id: "stage",
      gender: "man",
      text: {
        ar: "كَيْفَ حَالُ زَوَاجِكَ الْآنَ؟",
        nl: "Hoe staat uw huwelijk er nu voor?",
        en: "Where does your marriage stand now?",
      },
      options: [
        {
          value: "new",
          label: { ar: "جَدِيدٌ أَوْ قَرِيبٌ", nl: "Net getrouwd, of binnenkort", en: "Just married, or about to be" },
        },
        {
          value: "difficulties",
          label: {
            ar: "مُنْذُ مُدَّةٍ، وَفِيهِ مُشْكِلَاتٌ",
            nl: "Langer getrouwd, met problemen",
            en: "Married for longer, with problems",
          },
        },
      ],
    },
    {
      id: "w_state",
      gender: "woman",
      text: {
        ar: "كَيْفَ حَالُ زَوَاجِكِ الْآنَ؟",
        nl: "Hoe staat uw huwelijk er nu voor?",
        en: "Where does your marriage stand now?",
      },
      options: [
        {
          value: "new",
          label: { ar: "جَدِيدٌ أَوْ قَرِيبٌ", nl: "Net getrouwd, of binnenkort", en: "Just married, or about to be" },
        },
        {
          value: "cowife",
          label: {
            ar: "تَزَوَّجَ زَوْجِي زَوْجَةً أُخْرَى",
            nl: "Mijn man nam er een vrouw bij",
            en: "My husband took a further wife",
          },
        },
        {
          value: "difficulties",
          label: {
            ar: "مُنْذُ مُدَّةٍ، وَفِيهِ مُشْكِلَاتٌ",
            nl: "Langer getrouwd, met problemen",
            en: "Married for longer, with problems",
          },
        },
      ],
    },
  ],
  advice: [
    {
      body: {
        ar: "الزَّوَاجُ سَكَنٌ وَمَوَدَّةٌ وَرَحْمَةٌ. فَلْيَنْوِ كُلٌّ مِنْكُمَا أَنْ يَكُونَ كَذٰلِكَ لِلْآخَرِ.",
        nl: "Het huwelijk is rust, liefde en barmhartigheid. Neem u voor dat voor elkaar te zijn.",
        en: "Marriage is rest, love and mercy. Intend to be that for each other.",
      },
      daleel: {
        ar: "﴿وَجَعَلَ بَيۡنَكُم مَّوَدَّةࣰ وَرَحۡمَةً﴾ [الروم: ٢١]",
        nl: "“En Hij plaatste liefde en barmhartigheid tussen jullie.” (Qur'aan 30:21)",
        en: "“And He placed between you affection and mercy.” (Qur'aan 30:21)",
      },
    },
    {
      gender: "man",
      body: {
        ar: "عَاشِرْ زَوْجَتَكَ بِالْمَعْرُوفِ وَلَوْ عِنْدَ الْخِلَافِ، وَلَا تُضَيِّقْ عَلَيْهَا لِتَتْرُكَ حَقَّهَا.",
        nl: "Ga goed met uw vrouw om, ook als u het oneens bent. Zet haar niet onder druk om haar rechten op te geven.",
        en: "Treat your wife well, also when you disagree. Don't press her to give up her rights.",
      },
      daleel: {
        ar: "﴿وَعَاشِرُوهُنَّ بِٱلۡمَعۡرُوفِ﴾ [النساء: ١٩]",
        nl: "“En leef met haar op goede wijze.” (Qur'aan 4:19)",
        en: "“And live with them in kindness.” (Qur'aan 4:19)",
      },
    },
    {
      gender: "man",
      body: {
        ar: "لَهَا عَلَيْكَ النَّفَقَةُ وَالْكِسْوَةُ مِنْ أَوَّلِ يَوْمٍ، وَلَا يَنْقُصُ ذٰلِكَ بِزَوْجَةٍ أُخْرَى.",
        nl: "Vanaf de eerste dag heeft zij recht op levensonderhoud en kleding. Andere vrouwen maken dat niet minder.",
        en: "From the first day she has a right to maintenance and clothing. Other wives don't lessen it.",
      },
      daleel: {
        ar: "«وَلَهُنَّ عَلَيْكُمْ رِزْقُهُنَّ وَكِسْوَتُهُنَّ بِالْمَعْرُوفِ» [صحيح مسلم، كتاب الحج]",
        nl: "“Zij hebben recht op hun levensonderhoud en kleding, naar wat billijk is.” (Sahih Muslim, Hadj)",
        en: "“They have a right to their provision and clothing, in a fitting manner.” (Sahih Muslim, Pilgrimage)",
      },
    },
    {
      gender: "man",
      when: [{ q: "stage", value: "difficulties" }],
      body: {
        ar: "لَا تَجْعَلْ خُلُقًا وَاحِدًا تَكْرَهُهُ سَبَبًا لِبُغْضِهَا أَوْ لِفِرَاقٍ مُتَعَجَّلٍ. انْظُرْ إِلَى مَا تَرْضَاهُ مِنْهَا.",
        nl: "Laat één eigenschap die u niet bevalt niet leiden tot haat of tot een haastige scheiding. Kijk ook naar wat u in haar waardeert.",
        en: "Don't let one trait that you dislike lead to hatred or to a hasty separation. Look also at what you value in her.",
      },
      daleel: {
        ar: "«لاَ يَفْرَكْ مُؤْمِنٌ مُؤْمِنَةً إِنْ كَرِهَ مِنْهَا خُلُقًا رَضِيَ مِنْهَا آخَرَ» [صحيح مسلم، كتاب الرضاع]",
        nl: "“Laat een gelovige man een gelovige vrouw niet haten: bevalt hem één eigenschap niet, dan een andere wel.” (Sahih Muslim)",
        en: "“Let no believing man hate a believing woman: if he dislikes one trait of hers, another will please him.” (Sahih Muslim)",
      },
    },
    ...forFurtherWife({
      body: {
        ar: "أَبَاحَ اللهُ لِلرَّجُلِ إِلَى أَرْبَعِ زَوْجَاتٍ بِشَرْطِ الْعَدْلِ. فَمَنْ خَافَ أَلَّا يَعْدِلَ فَوَاحِدَةٌ.",
        nl: "Allaah staat een man tot vier vrouwen toe, op voorwaarde van rechtvaardigheid. Wie vreest niet rechtvaardig te zijn, houdt het bij één.",
        en: "Allaah allows a man up to four wives, on condition of justice. Whoever fears not to be just keeps to one.",
      },
      daleel: {
        ar: "﴿فَإِنۡ خِفۡتُمۡ أَلَّا تَعۡدِلُواْ فَوَٰحِدَةً﴾ [النساء: ٣]",
        nl: "“Maar als jullie vrezen niet rechtvaardig te zijn, dan één.” (Qur'aan 4:3)",
        en: "“But if you fear that you will not be just, then one.” (Qur'aan 4:3)",
      },
    }),
    ...forFurtherWife({
      body: {
        ar: "الْعَدْلُ الْوَاجِبُ فِي النَّفَقَةِ وَالْمَبِيتِ وَالْمُعَامَلَةِ الظَّاهِرَةِ. أَمَّا مَيْلُ الْقَلْبِ فَلَا يُمْلَكُ، وَلٰكِنْ لَا تَمِلْ كُلَّ الْمَيْلِ.",
        nl: "Verplicht is rechtvaardigheid in onderhoud, nachten en uiterlijke omgang. Over de neiging van het hart beslist u niet, maar keer u nooit helemaal van een van hen af.",
        en: "Justice is a duty in maintenance, nights and outward treatment. The heart's inclination isn't in your hands, but never turn away from one of them altogether.",
      },
      daleel: {
        ar: "﴿فَلَا تَمِيلُواْ كُلَّ ٱلۡمَيۡلِ فَتَذَرُوهَا كَٱلۡمُعَلَّقَةِ﴾ [النساء: ١٢٩]",
        nl: "“Neig dan niet geheel naar de een, zodat jullie de ander laten hangen.” (Qur'aan 4:129)",
        en: "“So do not incline completely and leave another hanging.” (Qur'aan 4:129)",
      },
    }),
    {
      gender: "man",
      when: [{ q: "prior", value: "prior" }],
      body: {
        ar: "اذْكُرْ مَنْ كَانَتْ زَوْجَتَكَ بِخَيْرٍ، وَأَدِّ مَا بَقِيَ لَهَا وَلِأَبْنَائِكَ مِنْ حَقٍّ.",
        nl: "Spreek goed over uw vroegere vrouw, en geef haar en uw kinderen waar zij nog recht op hebben.",
        en: "Speak well of your former wife, and give her and your children what is still due to them.",
      },
      daleel: {
        ar: "﴿وَلَا تَنسَوُاْ ٱلۡفَضۡلَ بَيۡنَكُمۡ﴾ [البقرة: ٢٣٧]",
        nl: "“En vergeet de welwillendheid tussen jullie niet.” (Qur'aan 2:237)",
        en: "“And do not forget graciousness between you.” (Qur'aan 2:237)",
      },
    },
    {
      gender: "man",
      when: [{ q: "stage", value: "new" }],
      body: {
        ar: "أَقِمْ وَلِيمَةً وَلَوْ بِشَيْءٍ يَسِيرٍ، وَادْعُ إِلَيْهَا أَهْلَكَ وَأَصْحَابَكَ.",
        nl: "Geef een bruiloftsmaaltijd, al is die klein, en nodig familie en vrienden uit.",
        en: "Give a wedding meal, even a small one, and invite relatives and friends.",
      },
      daleel: {
        ar: "«أَوْلِمْ وَلَوْ بِشَاةٍ» [صحيح البخاري، كتاب البيوع]",
        nl: "“Geef een bruiloftsmaaltijd, al is het met één schaap.” (Sahih al-Bukhari)",
        en: "“Give a wedding banquet, even if with one sheep.” (Sahih al-Bukhari)",
      },
    },
    {
      gender: "woman",
      when: [{ q: "w_state", value: "new" }],
      body: {
        ar: "لَكِ حُقُوقٌ كَمَا عَلَيْكِ وَاجِبَاتٌ. تَحَدَّثَا عَنْهَا مُبَكِّرًا وَبِلُطْفٍ.",
        nl: "U hebt rechten, zoals u plichten hebt. Praat er samen vroeg en vriendelijk over.",
        en: "You have rights, as you have duties. Talk about them together, early and kindly.",
      },
      daleel: {
        ar: "﴿وَلَهُنَّ مِثۡلُ ٱلَّذِي عَلَيۡهِنَّ بِٱلۡمَعۡرُوفِ﴾ [البقرة: ٢٢٨]",
        nl: "“Zij hebben rechten zoals zij plichten hebben, naar wat billijk is.” (Qur'aan 2:228)",
        en: "“Due to the wives is similar to what is expected of them, in a fitting manner.” (Qur'aan 2:228)",
      },
    },
    {
      gender: "woman",
      when: [{ q: "w_state", value: "cowife" }],
      body: {
        ar: "الْعَدْلُ بَيْنَ الزَّوْجَاتِ حَقٌّ لَكِ. فَإِنْ نَقَصَ شَيْءٌ مِنْهُ فَاذْكُرِيهِ لِزَوْجِكِ بِهُدُوءٍ.",
        nl: "Rechtvaardigheid tussen zijn vrouwen is uw recht. Mist u er iets van, zeg dat uw man dan rustig.",
        en: "Justice between his wives is your right. If any of it is missing, tell your husband calmly.",
      },
      daleel: {
        ar: "«مَنْ كَانَتْ لَهُ امْرَأَتَانِ فَمَالَ إِلَى إِحْدَاهُمَا جَاءَ يَوْمَ الْقِيَامَةِ وَشِقُّهُ مَائِلٌ» [سنن أبي داود، كتاب النكاح]",
        nl: "“Wie twee vrouwen heeft en naar een van hen overhelt, komt op de Dag der Opstanding met een overhellende zijde.” (Sunan Abi Dawud)",
        en: "“Whoever has two wives and leans towards one of them comes on the Day of Resurrection with one side leaning.” (Sunan Abi Dawud)",
      },
    },
    {
      gender: "woman",
      when: [{ q: "w_state", value: "difficulties" }],
      body: {
        ar: "الصُّلْحُ خَيْرٌ. وَإِنْ لَمْ يَكْفِ الْحَدِيثُ بَيْنَكُمَا فَاسْتَعِينَا بِحَكِيمٍ مِنْ أَهْلِكِ وَحَكِيمٍ مِنْ أَهْلِهِ.",
        nl: "Verzoening is beter. Komt u er samen niet uit, vraag dan iemand met wijsheid uit uw familie en uit de zijne.",
        en: "Reconciliation is better. If talking together isn't enough, ask somebody wise from your family and from his.",
      },
      daleel: {
        ar: "﴿فَٱبۡعَثُواْ حَكَمࣰا مِّنۡ أَهۡلِهِۦ وَحَكَمࣰا مِّنۡ أَهۡلِهَآ﴾ [النساء: ٣٥]",
        nl: "“Stuur dan een bemiddelaar uit zijn familie en een uit haar familie.” (Qur'aan 4:35)",
        en: "“Send an arbitrator from his people and an arbitrator from her people.” (Qur'aan 4:35)",
      },
    },
  ],
};
