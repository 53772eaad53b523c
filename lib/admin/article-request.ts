/*
 * Builds the plan that a user edits for an article and turns it into the input of the
 * generateArticle call. The types come from the server's router, so a change there shows up here
 * at compile time. A plan starts with the standard choices and sections; requestOf then drops what
 * belongs to the screen and groups the rest as the server expects.
 */
import type { inferRouterInputs, inferRouterOutputs } from "@trpc/server";
import type { Texts } from "@/lib/i18n/tx";
import type { AppRouter } from "@/server/router";
import { ARTICLE_CATEGORIES, ARTICLE_SECTIONS, ARTICLE_TONES, NO_SEASON } from "./article-options";

type ArticleRequest = inferRouterInputs<AppRouter>["admin"]["generateArticle"];
export type GeneratedArticle = inferRouterOutputs<AppRouter>["admin"]["generateArticle"];

/** `key` holds a section's place on the screen while others come and go. */
export type ArticleSection = ArticleRequest["structure"]["sections"][number] & { key: number };

export type ArticlePlan = {
  sourceContent: string;
  category: string;
  ageRange: string;
  season: string;
  audience: string;
  tone: string;
  includeHadith: boolean;
  includeQuran: boolean;
  publishNow: boolean;
  sections: ArticleSection[];
};

type Say = (...texts: Texts) => string;

/**
 * The texts are picked once, at this moment, and stored as plain strings. The starting plan uses
 * keys 0 to 6, so a section added later needs another key.
 */
export const sectionOf = ({ type, title, description }: (typeof ARTICLE_SECTIONS)[number], key: number, tx: Say) => ({
  key,
  type,
  title: tx(...title),
  description: tx(...description),
});

/** The texts of the sections are the user's from here on: another language leaves them as they are. */
export const startingPlan = (tx: Say): ArticlePlan => ({
  sourceContent: "",
  category: ARTICLE_CATEGORIES[0][0],
  ageRange: "Alle leeftijden",
  season: NO_SEASON,
  audience: "Leraren",
  tone: ARTICLE_TONES[0][0],
  includeHadith: true,
  includeQuran: true,
  publishNow: false,
  sections: ARTICLE_SECTIONS.map((section, place) => sectionOf(section, place, tx)),
});

const MOST_WORDS = 1500;

/**
 * Whatever isn't named here lands in the settings, so a field added to ArticlePlan is sent along
 * unless it is taken out by name.
 */
export const requestOf = ({
  sourceContent,
  sections,
  publishNow,
  season,
  ...settings
}: ArticlePlan): ArticleRequest => ({
  sourceContent,
  structure: { sections: sections.map(({ key: _key, ...section }) => section) },
  settings: { language: "all", ...settings, ...(season !== NO_SEASON && { season }), maxWords: MOST_WORDS },
  publishSettings: { publishNow },
});
