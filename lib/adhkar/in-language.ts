import type { AdhkarCategory, AdhkarItem } from "@/data/adhkar/types";

/** What a reader sees below the Arabic: no translation in Arabic, and the Arabic merit and manner where theirs is missing. */
export function inLanguage(item: AdhkarItem, language: string) {
  if (language === "nl") {
    return { translation: item.textNL, reward: item.rewardNL || item.reward, howTo: item.howToNL || item.howTo };
  }
  if (language === "en") {
    return { translation: item.textEN, reward: item.rewardEN || item.reward, howTo: item.howToEN || item.howTo };
  }
  return { translation: undefined, reward: item.reward, howTo: item.howTo };
}

/** The title in Dutch or English, in any other language in Arabic. */
export function categoryTitle(category: AdhkarCategory, language: string): string {
  const translated = { nl: category.titleNL, en: category.titleEN }[language];
  return translated || category.title;
}
