/*
 * Reads a newsletter's title, date and elements in a form that can be shown even when a field is
 * empty.
 */
import type { inferRouterOutputs } from "@trpc/server";
import { documentDate } from "@/lib/calendar/document-date";
import type { AppRouter } from "@/server/router";

export type Newsletter = inferRouterOutputs<AppRouter>["newsletter"]["list"][number];
export type NewsletterElement = NonNullable<Newsletter["interactiveElements"]>[number];

/** Newsletters are read in Dutch, whatever language the app has. */
export const newsletterTitle = ({ titleNl, titleEn }: Newsletter) => titleNl || titleEn || "";

/**
 * `options` is spread last, so a caller can replace a default, such as `month: "short"` for
 * "long".
 */
export const newsletterDate = ({ sentAt }: Newsletter, options: Intl.DateTimeFormatOptions) =>
  sentAt ? documentDate(sentAt, "nl", { day: "numeric", month: "long", year: "numeric", ...options }) : "";

/**
 * Null, or anything else that is no array, becomes an empty list.
 */
export const elementsOf = ({ interactiveElements }: Newsletter): NewsletterElement[] =>
  Array.isArray(interactiveElements) ? interactiveElements : [];
