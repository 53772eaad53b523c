import type { AdhkarItem } from "./types";

/** What an author writes of an item; its number and its one tap follow from its place. */
export type AdhkarTexts = Omit<AdhkarItem, "id" | "count">;

/** The texts of several categories, by the category's id. */
export type AdhkarGroup = Record<string, readonly AdhkarTexts[]>;

/** The items of a category. People's counts hang on their places, so a new item goes to the end. */
export const itemsOf = (categoryId: string, texts: readonly AdhkarTexts[]): AdhkarItem[] =>
  texts.map((text, index) => ({ id: `${categoryId}_${index + 1}`, ...text, count: 1 }));

/** For words whose own merit isn't told. */
export const GENERAL_MERIT = {
  reward: "يدخل في عموم فضل الذكر والدعاء",
  rewardNL: "Hiervoor geldt de algemene verdienste van het gedenken van Allaah en het vragen aan Hem",
  rewardEN: "The general merit of remembering Allaah and asking of Him applies",
};
