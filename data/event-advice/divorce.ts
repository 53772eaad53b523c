/*
 * Holds the guidance around a divorce as one trilingual data object, without logic of its own. The
 * answer about the stage steers most of it: it selects advice directly, and it also decides
 * whether the question about pregnancy applies. Advice on the length of the waiting period then
 * hangs on that second answer, so the path runs from stage to pregnant to advice. Further items
 * depend on children or on the reader being the man, and one carries no condition at all. The ids
 * and values used in conditions have to stay identical to those declared in the questions.
 */
import type { EventAdvice } from "./types";

/**
 * The two items on pregnant test only that answer, not the stage; their tie to the waiting stage
 * comes from the when on the question itself, so changing that condition changes whom they
 * concern. They exclude each other: three periods for no, until the birth for yes. A man who
 * answers waiting, yes and no children matches four items: staying in the house, the term until
 * birth, parting well, and not taking back gifts. The value over has no item of its own, leaving
 * the general one plus those for the man and for children. The intro sends personal cases to a
 * scholar, so keep items general.
 */
export const DIVORCE: EventAdvice = {
  type: "divorce",
  intro: {
    ar: "الطَّلَاقُ لَهُ حُدُودٌ بَيَّنَهَا اللهُ تَعَالَى. وَهٰذِهِ نُصُوصٌ مِنَ الْقُرْآنِ، وَأَمَّا حَالُكُمَا خَاصَّةً فَاسْأَلَا عَنْهَا عَالِمًا.",
    nl: "Allaah heeft grenzen gesteld aan de scheiding. Hier staat wat de Qur'aan erover zegt. Leg uw eigen situatie voor aan een geleerde.",
    en: "Allaah has set limits for divorce. Here is what the Qur'aan says about it. Ask a scholar about your own situation.",
  },
  questions: [
    {
      id: "stage",
      text: { ar: "فِي أَيِّ مَرْحَلَةٍ أَنْتُمَا؟", nl: "Hoe ver is het?", en: "How far has it come?" },
      options: [
        { value: "thinking", label: { ar: "نُفَكِّرُ فِيهِ", nl: "Er wordt over nagedacht", en: "It is being considered" } },
        {
          value: "waiting",
          label: {
            ar: "وَقَعَ الطَّلَاقُ وَالْعِدَّةُ جَارِيَةٌ",
            nl: "Uitgesproken; de wachttijd loopt",
            en: "Pronounced; the waiting period is running",
          },
        },
        {
          value: "over",
          label: { ar: "انْتَهَتِ الْعِدَّةُ", nl: "De wachttijd is voorbij", en: "The waiting period is over" },
        },
      ],
    },
    {
      id: "pregnant",
      when: [{ q: "stage", value: "waiting" }],
      text: { ar: "هَلْ هُنَاكَ حَمْلٌ؟", nl: "Is er een zwangerschap?", en: "Is there a pregnancy?" },
      options: [
        { value: "yes", label: { ar: "نَعَمْ", nl: "Ja", en: "Yes" } },
        { value: "no", label: { ar: "لَا", nl: "Nee", en: "No" } },
      ],
    },
    {
      id: "children",
      text: { ar: "هَلْ لَكُمَا أَبْنَاءٌ؟", nl: "Hebt u samen kinderen?", en: "Do you have children together?" },
      options: [
        { value: "yes", label: { ar: "نَعَمْ", nl: "Ja", en: "Yes" } },
        { value: "no", label: { ar: "لَا", nl: "Nee", en: "No" } },
      ],
    },
  ],
  advice: [
    {
      when: [{ q: "stage", value: "thinking" }],
      body: {
        ar: "إِذَا خِيفَ الشِّقَاقُ يُبْعَثُ حَكَمٌ مِنْ أَهْلِهِ وَحَكَمٌ مِنْ أَهْلِهَا.",
        nl: "Dreigt een breuk, dan komt er een bemiddelaar uit zijn familie en een uit de hare.",
        en: "Where a breach is feared, an arbitrator comes from his family and one from hers.",
      },
      daleel: {
        ar: "﴿إِن يُرِيدَآ إِصۡلَٰحࣰا يُوَفِّقِ ٱللَّهُ بَيۡنَهُمَآ﴾ [النساء: ٣٥]",
        nl: "“Als zij beiden verzoening willen, brengt Allaah hen tot elkaar.” (Qur'aan 4:35)",
        en: "“If they both desire reconciliation, Allaah will cause it between them.” (Qur'aan 4:35)",
      },
    },
    {
      gender: "man",
      when: [{ q: "stage", value: "thinking" }],
      body: {
        ar: "لِلطَّلَاقِ وَقْتٌ، وَبَعْدَهُ عِدَّةٌ تُحْصَى. فَاسْأَلْ عَالِمًا قَبْلَ أَنْ تَنْطِقَ بِهِ.",
        nl: "Scheiden heeft een eigen moment, en daarna wordt een wachttijd geteld. Vraag een geleerde voordat u het uitspreekt.",
        en: "Divorce has its proper time, and a waiting period is counted after it. Ask a scholar before you pronounce it.",
      },
      daleel: {
        ar: "﴿فَطَلِّقُوهُنَّ لِعِدَّتِهِنَّ وَأَحۡصُواْ ٱلۡعِدَّةَ﴾ [الطلاق: ١]",
        nl: "“Scheid dan van hen met het oog op hun wachttijd, en tel de wachttijd.” (Qur'aan 65:1)",
        en: "“Divorce them for their waiting period, and keep count of it.” (Qur'aan 65:1)",
      },
    },
    {
      when: [{ q: "stage", value: "waiting" }],
      body: {
        ar: "فِي الْعِدَّةِ لَا تُخْرَجُ مِنْ بَيْتِهَا وَلَا تَخْرُجُ مِنْهُ.",
        nl: "Tijdens de wachttijd wordt zij niet uit haar huis gezet en verlaat zij het ook zelf niet.",
        en: "During the waiting period she isn't turned out of her house, nor does she leave it herself.",
      },
      daleel: {
        ar: "﴿لَا تُخۡرِجُوهُنَّ مِنۢ بُيُوتِهِنَّ وَلَا يَخۡرُجۡنَ﴾ [الطلاق: ١]",
        nl: "“Zet hen niet uit hun huizen, en laat hen die ook niet verlaten.” (Qur'aan 65:1; het vers noemt een uitzondering)",
        en: "“Do not turn them out of their houses, nor should they leave.” (Qur'aan 65:1; the verse names an exception)",
      },
    },
    {
      when: [{ q: "pregnant", value: "no" }],
      body: {
        ar: "عِدَّةُ الْمُطَلَّقَةِ الَّتِي تَحِيضُ ثَلَاثَةُ قُرُوءٍ.",
        nl: "Een gescheiden vrouw die menstrueert, wacht drie perioden.",
        en: "A divorced woman who menstruates waits for three periods.",
      },
      daleel: {
        ar: "﴿وَٱلۡمُطَلَّقَٰتُ يَتَرَبَّصۡنَ بِأَنفُسِهِنَّ ثَلَٰثَةَ قُرُوٓءࣲ﴾ [البقرة: ٢٢٨]",
        nl: "“Gescheiden vrouwen wachten drie perioden af.” (Qur'aan 2:228)",
        en: "“Divorced women remain in waiting for three periods.” (Qur'aan 2:228)",
      },
    },
    {
      when: [{ q: "pregnant", value: "yes" }],
      body: {
        ar: "عِدَّةُ الْحَامِلِ إِلَى أَنْ تَضَعَ حَمْلَهَا، وَلَهَا النَّفَقَةُ إِلَى ذٰلِكَ.",
        nl: "De wachttijd van een zwangere vrouw duurt tot de bevalling. Tot dan wordt in haar onderhoud voorzien.",
        en: "A pregnant woman's waiting period lasts until she gives birth. Until then she is provided for.",
      },
      daleel: {
        ar: "﴿وَأُوْلَٰتُ ٱلۡأَحۡمَالِ أَجَلُهُنَّ أَن يَضَعۡنَ حَمۡلَهُنَّ﴾ [الطلاق: ٤] ﴿وَإِن كُنَّ أُوْلَٰتِ حَمۡلࣲ فَأَنفِقُواْ عَلَيۡهِنَّ حَتَّىٰ يَضَعۡنَ حَمۡلَهُنَّ﴾ [الطلاق: ٦]",
        nl: "“De termijn van zwangere vrouwen duurt tot zij bevallen.” (Qur'aan 65:4) “En als zij zwanger zijn, onderhoud hen dan tot zij bevallen.” (Qur'aan 65:6)",
        en: "“For those who are pregnant, their term is until they give birth.” (Qur'aan 65:4) “And if they should be pregnant, then spend on them until they give birth.” (Qur'aan 65:6)",
      },
    },
    {
      body: {
        ar: "إِمَّا إِمْسَاكٌ بِمَعْرُوفٍ وَإِمَّا تَسْرِيحٌ بِإِحْسَانٍ، بِلَا إِضْرَارٍ.",
        nl: "Of u blijft op een goede manier bij elkaar, of u gaat op een goede manier uit elkaar: zonder elkaar te schaden.",
        en: "Either stay together in a good way or part in a good way, without harming each other.",
      },
      daleel: {
        ar: "﴿فَإِمۡسَاكُۢ بِمَعۡرُوفٍ أَوۡ تَسۡرِيحُۢ بِإِحۡسَٰنࣲ﴾ [البقرة: ٢٢٩]",
        nl: "“Daarna: behouden op een goede manier, of laten gaan met goedheid.” (Qur'aan 2:229)",
        en: "“Then, either keep in an acceptable manner or release with good treatment.” (Qur'aan 2:229)",
      },
    },
    {
      gender: "man",
      body: {
        ar: "لَا تَأْخُذْ مِمَّا أَعْطَيْتَهَا شَيْئًا بِغَيْرِ حَقٍّ، وَمَتِّعْهَا بِالْمَعْرُوفِ.",
        nl: "Neem niet ten onrechte terug wat u haar gaf, en geef haar iets mee naar wat billijk is.",
        en: "Don't wrongly take back what you gave her, and give her a fitting provision.",
      },
      daleel: {
        ar: "﴿وَلِلۡمُطَلَّقَٰتِ مَتَٰعُۢ بِٱلۡمَعۡرُوفِ﴾ [البقرة: ٢٤١]",
        nl: "“Voor gescheiden vrouwen is er een voorziening, naar wat billijk is.” (Qur'aan 2:241)",
        en: "“And for divorced women is a provision according to what is acceptable.” (Qur'aan 2:241)",
      },
    },
    {
      when: [{ q: "children", value: "yes" }],
      body: {
        ar: "لَا يُضَارَّ أَحَدُكُمَا الْآخَرَ بِالْأَبْنَاءِ. فَأَنْتُمَا أَبُوهُمْ وَأُمُّهُمْ دَائِمًا.",
        nl: "Gebruik de kinderen niet om elkaar te schaden. U blijft altijd hun vader en moeder.",
        en: "Don't use the children to harm each other. You remain their father and mother always.",
      },
      daleel: {
        ar: "﴿لَا تُضَآرَّ وَٰلِدَةُۢ بِوَلَدِهَا وَلَا مَوۡلُودࣱ لَّهُۥ بِوَلَدِهِۦ﴾ [البقرة: ٢٣٣]",
        nl: "“Geen moeder mag geschaad worden door haar kind, en geen vader door zijn kind.” (Qur'aan 2:233)",
        en: "“No mother should be harmed through her child, and no father through his child.” (Qur'aan 2:233)",
      },
    },
  ],
};
