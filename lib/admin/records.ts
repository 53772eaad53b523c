/*
 * Derives the types of the console's records from the server's router, so that a changed answer
 * there shows up as a type error in the code that uses it.
 */
import type { inferRouterOutputs } from "@trpc/server";
import type { AppRouter } from "@/server/router";

/** What the console's queries answer. */
type Answers = inferRouterOutputs<AppRouter>["admin"];

/**
 * Partial, so a reader must allow for each figure to be missing.
 */
export type AdminDashboardStats = Partial<Answers["dashboard"]>;
/**
 * `[number]` takes the type of one row out of the list that the query answers.
 */
export type AdminUser = Answers["users"][number];
export type AdminFamily = Answers["families"][number];
export type AdminChild = Answers["children"][number];
export type AdminSpecialist = Answers["specialists"][number];
export type AdminTeacher = Answers["teachers"][number];
export type SiteAnalytics = Answers["siteAnalytics"];
export type ArticleReadAnalytics = Answers["articleReadAnalytics"];
