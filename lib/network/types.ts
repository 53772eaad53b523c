/*
 * Gives names to the server's answers about links and family, taken from the router's output
 * types, so that a changed answer shows up as a type error where these names are used.
 */
import type { inferRouterOutputs } from "@trpc/server";
import type { AppRouter } from "@/server/router";

type Links = inferRouterOutputs<AppRouter>["links"];

export type CoParent = Links["coParents"][number];
export type PartnerLink = Links["listPartners"][number];
export type DirectMessage = Links["directMessages"][number];
export type LinkedChild = Links["myLinkedChildren"][number];

/** A spouse's profile, or why it can't be read; null without a spouse. */
export type PartnerProfileReply = Links["getPartnerProfile"];
/**
 * Extract also drops the null, so `access` must be checked before a reply fits.
 */
export type PartnerProfile = Extract<PartnerProfileReply, { access: "full" }>;
export type PartnerProfileAccess = Extract<PartnerProfileReply, { access: "restricted" }>;

export type FamilyMember = inferRouterOutputs<AppRouter>["family"]["members"][number];
