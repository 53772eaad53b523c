/*
 * Rates well-known apps for a child and says why, with a colour and a label for showing each
 * verdict. An entry carries its verdict as a short key, and that key looks up the style in
 * APP_RULING_STYLES, so wording and colour are changed in one place for every app. Texts are
 * written Dutch, English, Arabic, and are read by that position.
 */
import type { Texts } from "@/lib/i18n/tx";

/**
 * These values are keys as well as verdicts: APP_RULING_STYLES is a record over them, so a fourth
 * verdict doesn't compile until it has a colour and a label.
 */
export type AppRuling = "halal" | "haram" | "caution";

/**
 * There is no id, so the name is what tells entries apart, and it has to stay unique if it serves
 * as a list key.
 */
export type AppGuideEntry = {
  /**
   * A single string rather than a text per language: the name is shown alike in all three.
   */
  name: string;
  category: Texts;
  ruling: AppRuling;
  /**
   * Required for a permitted app too, because the verdict can hang on a condition: WhatsApp is
   * `halal`, yet its reason says that it depends on the usage.
   */
  reason: Texts;
  /** What to use instead. */
  alternative?: Texts;
};

/**
 * Entries share these arrays instead of repeating the words, so an app's category can be compared
 * by reference as well as by its text. It also means that changing an array in place at run time
 * would change the category of every entry that uses it. Compare like with like: the Dutch and
 * English words for games are the same, but those for education aren't.
 */
const SOCIAL: Texts = ["Sociaal", "Social", "تواصل"];
const GAMES: Texts = ["Games", "Games", "ألعاب"];
const EDUCATION: Texts = ["Educatie", "Education", "تعليم"];

/**
 * Sorted by category, and within a category from `haram` through `caution` to `halal`; put a new
 * app in its place if the list is shown as it stands. Each `haram` or `caution` entry here names
 * an alternative and no `halal` entry does. The type doesn't enforce that, so a reader of the list
 * must cope with its absence. An alternative may be another entry, as Telegram is for Instagram,
 * or a stricter use of the same app, as a time limit is for Minecraft.
 */
export const APP_GUIDE_ENTRIES: AppGuideEntry[] = [
  {
    name: "TikTok",
    category: SOCIAL,
    ruling: "haram",
    reason: [
      "Onzedelijke inhoud, muziek, tijdverspilling, visuele fitan",
      "Indecent content, music, time waste, visual fitan",
      "محتوى فاحش، موسيقى، تضييع وقت، فتن بصرية",
    ],
    alternative: ["Islamitisch YouTube-kanaal", "Islamic YouTube channel", "قناة يوتيوب إسلامية"],
  },
  {
    name: "Instagram",
    category: SOCIAL,
    ruling: "haram",
    reason: [
      "Verboden afbeeldingen, schadelijke vergelijkingen, tijdverspilling",
      "Forbidden images, harmful comparisons, time waste",
      "صور محرمة، مقارنات مؤذية، إضاعة وقت",
    ],
    alternative: ["Telegram (Islamitische kanalen)", "Telegram (Islamic channels)", "تليغرام (قنوات إسلامية)"],
  },
  {
    name: "Snapchat",
    category: SOCIAL,
    ruling: "haram",
    reason: [
      "Filters die de schepping veranderen, vluchtige inhoud die roekeloosheid aanmoedigt",
      "Filters changing creation, ephemeral content encouraging recklessness",
      "فلاتر تغيير الخلقة، محتوى زائل يشجع على التهور",
    ],
    alternative: [
      "WhatsApp (voor noodzakelijke communicatie)",
      "WhatsApp (for necessary communication)",
      "واتساب (للتواصل الضروري)",
    ],
  },
  {
    name: "Twitter/X",
    category: SOCIAL,
    ruling: "caution",
    reason: [
      "Kan voor kennis gebruikt worden maar bevat veel fitan",
      "Can be used for knowledge but contains many fitan",
      "يمكن استخدامه للعلم لكن فيه فتن كثيرة",
    ],
    alternative: ["Volg alleen geleerden", "Follow scholars only", "متابعة العلماء فقط"],
  },
  {
    name: "WhatsApp",
    category: SOCIAL,
    ruling: "halal",
    reason: [
      "Communicatiemiddel - het oordeel hangt af van gebruik",
      "Communication tool - ruling depends on usage",
      "أداة تواصل - الحكم على الاستخدام",
    ],
  },
  {
    name: "Telegram",
    category: SOCIAL,
    ruling: "halal",
    reason: ["Veel kennis- en da'wah-kanalen", "Many knowledge and da'wah channels", "قنوات علمية ودعوية كثيرة"],
  },
  {
    name: "Fortnite",
    category: GAMES,
    ruling: "haram",
    reason: [
      "Geweld, muziek, verboden dans, verslaving",
      "Violence, music, forbidden dance, addiction",
      "عنف، موسيقى، رقص محرم، إدمان",
    ],
    alternative: ["Puzzelspellen of echte sport", "Puzzle games or real sports", "ألعاب ذكاء أو رياضة حقيقية"],
  },
  {
    name: "PUBG",
    category: GAMES,
    ruling: "haram",
    reason: [
      "Geweld, verslaving, gebedstijd verspillen",
      "Violence, addiction, wasting prayer time",
      "عنف، إدمان، تضييع وقت الصلاة",
    ],
    alternative: ["Echte sport met vrienden", "Real sports with friends", "رياضة حقيقية مع الأصدقاء"],
  },
  {
    name: "Minecraft",
    category: GAMES,
    ruling: "caution",
    reason: [
      "Kan educatief zijn maar veroorzaakt verslaving",
      "Can be educational but causes addiction",
      "يمكن أن يكون تعليمياً لكن يسبب الإدمان",
    ],
    alternative: [
      "Tijdslimiet + alleen creatieve modus",
      "Time limit + creative mode only",
      "تحديد وقت + وضع إبداعي فقط",
    ],
  },
  {
    name: "YouTube",
    category: EDUCATION,
    ruling: "caution",
    reason: [
      "Bevat veel goed en kwaad - heeft toezicht nodig",
      "Contains much good and evil - needs supervision",
      "فيه خير كثير وشر كثير - يحتاج رقابة",
    ],
    alternative: [
      "YouTube Kids of specifieke afspeellijsten",
      "YouTube Kids or specific playlists",
      "يوتيوب كيدز أو قوائم محددة",
    ],
  },
  {
    name: "Ayat (Qur'aan)",
    category: EDUCATION,
    ruling: "halal",
    reason: ["Uitstekende Qur'aan-app", "Excellent Qur'aan app", "تطبيق قرآن ممتاز"],
  },
  {
    name: "Hisn al-Muslim",
    category: EDUCATION,
    ruling: "halal",
    reason: ["Adhkaar en du'aa's", "Adhkaar and du'aas", "أذكار وأدعية"],
  },
  {
    name: "Duolingo",
    category: EDUCATION,
    ruling: "halal",
    reason: ["Talen leren - nuttig", "Learning languages - useful", "تعلم لغات - مفيد"],
  },
];

/**
 * Traced for TikTok: its ruling `haram` gives the colour "#EF4444" and, at position 1, the label
 * "❌ Forbidden". The symbol is part of the label, so the verdict can be told without the colour.
 * The colour's type demands a leading "#", which rules out names such as "red", but it doesn't
 * check the digits after it.
 */
export const APP_RULING_STYLES: Record<AppRuling, { color: `#${string}`; label: Texts }> = {
  halal: { color: "#22C55E", label: ["✅ Toegestaan", "✅ Permissible", "✅ مباح"] },
  haram: { color: "#EF4444", label: ["❌ Verboden", "❌ Forbidden", "❌ محرم"] },
  caution: { color: "#F59E0B", label: ["⚠️ Voorzichtig", "⚠️ Caution", "⚠️ حذر"] },
};
