import type { Trilingual } from "@/lib/i18n/tx";

/** Built-in texts that the app has in Arabic alone, as it sends them. */
export const TRANSLATIONS: readonly Trilingual[] = [
  {
    ar: "﴿إِنَّنِيٓ أَنَا ٱللَّهُ لَآ إِلَٰهَ إِلَّآ أَنَا۠ فَٱعۡبُدۡنِي وَأَقِمِ ٱلصَّلَوٰةَ لِذِكۡرِيٓ﴾ [طه: ١٤]",
    nl: "“Ik ben Allaah, er is geen god dan Ik. Aanbid Mij dus en verricht het gebed om Mij te gedenken.” (Taa-Haa: 14)",
    en: "“I am Allaah, there is no god but Me. So worship Me and establish the prayer to remember Me.” (Taa-Haa: 14)",
  },
  {
    ar: "﴿ٱلرَّحۡمَٰنُ (١) عَلَّمَ ٱلۡقُرۡءَانَ (٢) خَلَقَ ٱلۡإِنسَٰنَ (٣) عَلَّمَهُ ٱلۡبَيَانَ (٤)﴾ [الرحمن: ١-٤]",
    nl: "“Ar-Rahmaan onderwees de Qur'aan, schiep de mens en leerde hem zich uit te drukken.” (ar-Rahmaan: 1-4)",
    en: "“Ar-Rahmaan taught the Qur'aan, created man and taught him to express himself.” (ar-Rahmaan: 1-4)",
  },
  {
    ar: "﴿وَكَانَ بِٱلۡمُؤۡمِنِينَ رَحِيمࣰا﴾ [الأحزاب: ٤٣]",
    nl: "“En Hij is barmhartig voor de gelovigen.” (al-Ahzaab: 43)",
    en: "“And He is merciful to the believers.” (al-Ahzaab: 43)",
  },
  {
    ar: "«إِذَا أَنْفَقَ الرَّجُلُ عَلَى أَهْلِهِ يَحْتَسِبُهَا فَهُوَ لَهُ صَدَقَةٌ» [صحيح البخاري، كتاب الإيمان]",
    nl: "“Als een man aan zijn gezin uitgeeft en daarvoor op de beloning van Allaah hoopt, telt dat voor hem als liefdadigheid.” (Sahih al-Bukhari)",
    en: "“When a man spends on his family in the hope of Allaah's reward, it counts for him as charity.” (Sahih al-Bukhari)",
  },
  {
    ar: "﴿لَّقَدۡ كَانَ لَكُمۡ فِي رَسُولِ ٱللَّهِ أُسۡوَةٌ حَسَنَةࣱ﴾ [الأحزاب: ٢١]",
    nl: "“In de Boodschapper van Allaah hebben jullie een prachtig voorbeeld.” (al-Ahzaab: 21)",
    en: "“In the Messenger of Allaah you have a beautiful example.” (al-Ahzaab: 21)",
  },
  {
    ar: "﴿إِنَّكَ لَا تَهۡدِي مَنۡ أَحۡبَبۡتَ وَلَٰكِنَّ ٱللَّهَ يَهۡدِي مَن يَشَآءُ﴾ [القصص: ٥٦]",
    nl: "“Jij kunt niet leiden wie je liefhebt, maar Allaah leidt wie Hij wil.” (al-Qasas: 56)",
    en: "“You can't guide those you love, but Allaah guides whom He wills.” (al-Qasas: 56)",
  },
  {
    ar: "﴿يَـٰٓأَيُّهَا ٱلنَّاسُ أَنتُمُ ٱلۡفُقَرَآءُ إِلَى ٱللَّهِۖ وَٱللَّهُ هُوَ ٱلۡغَنِيُّ ٱلۡحَمِيدُ﴾ [فاطر: ١٥]",
    nl: "“Mensen, jullie hebben Allaah nodig, en Allaah is de Rijke, de Prijzenswaardige.” (Faatir: 15)",
    en: "“People, it is you who need Allaah, and Allaah is the Self-Sufficient, the Praiseworthy.” (Faatir: 15)",
  },
  {
    ar: "﴿أَتَأۡمُرُونَ ٱلنَّاسَ بِٱلۡبِرِّ وَتَنسَوۡنَ أَنفُسَكُمۡ﴾ [البقرة: ٤٤]",
    nl: "“Roepen jullie de mensen op tot het goede en vergeten jullie jezelf?” (al-Baqarah: 44)",
    en: "“Do you call people to goodness and forget yourselves?” (al-Baqarah: 44)",
  },
  {
    ar: "«إِنَّ الرِّفْقَ لاَ يَكُونُ فِي شَىْءٍ إِلاَّ زَانَهُ وَلاَ يُنْزَعُ مِنْ شَىْءٍ إِلاَّ شَانَهُ» [صحيح مسلم، كتاب البر والصلة والآداب]",
    nl: "“Zachtheid maakt alles mooier waar zij in is, en alles lelijker waar zij uit verdwijnt.” (Sahih Muslim)",
    en: "“Gentleness adorns everything it is found in, and whatever it is taken from is spoiled.” (Sahih Muslim)",
  },
  {
    ar: "﴿وَأۡمُرۡ أَهۡلَكَ بِٱلصَّلَوٰةِ وَٱصۡطَبِرۡ عَلَيۡهَا﴾ [طه: ١٣٢]",
    nl: "“Draag je gezin het gebed op, en wees er geduldig in.” (Taa-Haa: 132)",
    en: "“Tell your family to pray, and be patient in it.” (Taa-Haa: 132)",
  },
  {
    ar: "«مَا مِنْ مَوْلُودٍ إِلاَّ يُولَدُ عَلَى الْفِطْرَةِ» [صحيح البخاري، كتاب الجنائز]",
    nl: "“Elk kind wordt geboren op de fitrah.” (Sahih al-Bukhari)",
    en: "“Every child is born on the fitrah.” (Sahih al-Bukhari)",
  },
  {
    ar: "﴿يَـٰٓأَيُّهَا ٱلَّذِينَ ءَامَنُواْ قُوٓاْ أَنفُسَكُمۡ وَأَهۡلِيكُمۡ نَارࣰا﴾ [التحريم: ٦]",
    nl: "“Jullie die geloven, bescherm jezelf en je gezin tegen een Vuur.” (at-Tahriem: 6)",
    en: "“You who believe, protect yourselves and your families from a Fire.” (at-Tahreem: 6)",
  },
  {
    ar: "«فَإِنَّ لِجَسَدِكَ عَلَيْكَ حَقًّا، وَإِنَّ لِعَيْنِكَ عَلَيْكَ حَقًّا» [صحيح البخاري، كتاب الصوم]",
    nl: "“Je hebt een plicht tegenover je lichaam, en een plicht tegenover je ogen.” (Sahih al-Bukhari)",
    en: "“Your body has a right over you, and your eyes have a right over you.” (Sahih al-Bukhari)",
  },
  {
    ar: "﴿ٱللَّهُ ٱلَّذِي خَلَقَكُم مِّن ضَعۡفࣲ ثُمَّ جَعَلَ مِنۢ بَعۡدِ ضَعۡفࣲ قُوَّةࣰ﴾ [الروم: ٥٤]",
    nl: "“Allaah is het Die jullie zwak heeft geschapen, en na de zwakte kracht heeft gegeven.” (ar-Roem: 54)",
    en: "“It is Allaah Who created you weak, and after weakness gave strength.” (ar-Room: 54)",
  },
  {
    ar: "«إِنَّ الدِّينَ يُسْرٌ، وَلَنْ يُشَادَّ الدِّينَ أَحَدٌ إِلاَّ غَلَبَهُ، فَسَدِّدُوا وَقَارِبُوا» [صحيح البخاري، كتاب الإيمان]",
    nl: "“De godsdienst is gemak. Wie het zichzelf in de godsdienst te zwaar maakt, verliest het. Houd dus het midden en doe wat je kunt.” (Sahih al-Bukhari)",
    en: "“The religion is ease. Whoever makes it too hard on themselves is overcome by it. So keep to the middle, and come as near as you can.” (Sahih al-Bukhari)",
  },
  {
    ar: "﴿وَٱلۡبَٰقِيَٰتُ ٱلصَّـٰلِحَٰتُ خَيۡرٌ عِندَ رَبِّكَ ثَوَابࣰا وَخَيۡرٌ أَمَلࣰا﴾ [الكهف: ٤٦]",
    nl: "“De goede daden die blijven, geven bij je Heer een betere beloning en een betere hoop.” (al-Kahf: 46)",
    en: "“The good deeds that last bring a better reward with your Lord, and a better hope.” (al-Kahf: 46)",
  },
];
