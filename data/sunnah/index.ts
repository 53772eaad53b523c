/*
 * Gathers the sunnah moments under one export and lists the topics they belong to; the two are
 * tied only by matching strings, a moment's cat and a topic's key.
 */
import type { GlyphName } from "@/constants/glyphs";
import type { Trilingual } from "@/lib/i18n/tx";
import { SUNNAH_MOMENTS } from "./moments";

export const SUNNAH = {
  /** What the collection is; no screen shows it. */
  note: "لكل موضع من اليوم والليلة تذكير بالإخلاص، وأدعيته الثابتة بمصادرها وما ورد في فضلها، والأعمال المصاحبة له، ونصائح في التفكير والإحساس والخطاب والجوارح، لتكون الحياة كلها عبادة على نهج الصحابة رضي الله عنهم. والأدعية منقولة من كتب الحديث ومن حصن المسلم، ولا يُذكر رقم الحديث إلا إذا كان مؤكدًا.",
  moments: SUNNAH_MOMENTS,
};

/**
 * The labels sit directly beside key and icon as ar, nl and en, not in a nested title as in a
 * moment.
 */
export type SunnahTopic = { key: string; icon: GlyphName } & Trilingual;

/**
 * The moment "rain" has cat "nature" and so belongs to the last topic; renaming a key means
 * changing the matching cat values too.
 */
export const SUNNAH_TOPICS: readonly SunnahTopic[] = [
  { key: "salah", icon: "mosque", ar: "الصلاة والمسجد", nl: "Gebed & moskee", en: "Prayer & mosque" },
  { key: "tahara", icon: "water-drop", ar: "الطهارة", nl: "Reiniging", en: "Purification" },
  { key: "food", icon: "restaurant", ar: "الطعام والشراب", nl: "Eten & drinken", en: "Food & drink" },
  { key: "home", icon: "home", ar: "البيت والأسرة", nl: "Huis & gezin", en: "Home & family" },
  { key: "dhikr", icon: "menu-book", ar: "الذكر والقرآن", nl: "Dhikr & Qur'aan", en: "Dhikr & Qur'aan" },
  { key: "travel", icon: "luggage", ar: "الخروج والسفر", nl: "Uitgaan & reizen", en: "Outings & travel" },
  { key: "states", icon: "healing", ar: "الأحوال والمصائب", nl: "Toestanden", en: "States & trials" },
  { key: "nature", icon: "wb-sunny", ar: "الطبيعة والأوقات", nl: "Natuur & tijden", en: "Nature & times" },
];
