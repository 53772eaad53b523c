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
];
