import { z } from "zod";
import type { TipCompletion } from "@/lib/app-state/types";
import type { Texts } from "@/lib/i18n/tx";
import { displayName } from "../../accounts";
import { linkBetween, partnerFor, partnersOf } from "../../partnerships";
import { pushNews } from "../../pushes";
import { type Account, type Gender, keepPerAccount, type Records } from "../../records";
import { verifiedProcedure } from "../../trpc";
import { refuse } from "./refusals";
import { isHusband, mayRead, sharedRecord } from "./shared-record";

/** What one spouse reads of the other's answers: never the address, the phone number or the rest. */
const SHOWN_ANSWERS = [
  "prayer",
  "fajr",
  "hijab",
  "knowledgeSource",
  "familyScience",
  "quranReading",
  "adhkar",
  "educationLevel",
  "workStatus",
  "healthStatus",
  "stressLevel",
  "partnerRelationQuality",
  "parentingStyle",
  "mainConcern",
  "goals",
] as const;

type Asking = { incomingRequestPending: boolean; grantedToPartner: boolean };

export type PartnerProfile = Asking & {
  access: "full";
  name: string;
  gender?: Gender;
  parentProfile: Partial<Record<(typeof SHOWN_ANSWERS)[number], string | string[]>>;
  children: { id: string; name: string; birthDate: string }[];
  issues: { id: string; description?: string; title?: string; childName?: string }[];
  dailyTipCompletions: TipCompletion[];
};

export type PartnerProfileAccess = Asking & {
  access: "restricted";
  name: string;
  needsMyGender?: boolean;
  /** What older servers say in its place. */
  needsGender?: boolean;
  needsPartnerGender: boolean;
  requestPending: boolean;
  canRequest: boolean;
  declined: boolean;
};

/** One day of the daily review, in the words in which it was answered. */
export type ReviewedDay = {
  date: string;
  answers?: { category: string; label: string; tone: string }[];
  questions?: { category: string; text: string; options?: { label: string; tone: string }[] }[];
};

/** Newest first. */
export const reviewedDays = keepPerAccount<ReviewedDay[]>("reviewedDays", []);

function fullProfile(records: Records, reader: Account, owner: Account): Omit<PartnerProfile, keyof Asking> {
  const record = sharedRecord(records, reader, owner);
  const { children = [], issues = [], dailyTipCompletions = [] } = record ?? {};
  const isShown = ([key]: [string, unknown]) => SHOWN_ANSWERS.some((shown) => shown === key);
  return {
    access: "full",
    name: displayName(owner),
    gender: owner.gender,
    parentProfile: Object.fromEntries(Object.entries(record?.parentProfile ?? {}).filter(isShown)),
    children: children.map(({ id, name, birthDate }) => ({ id, name, birthDate })),
    issues: issues.map(({ id, description, childId }) => {
      const childName = children.find((child) => child.id === childId)?.name;
      return { id, description, childName };
    }),
    dailyTipCompletions,
  };
}

/** False without a spouse, and for one who hasn't accepted yet: then there is nothing to read. */
const isLinked = (records: Records, account: Account, partnerId?: number) =>
  partnersOf(records, account).some(({ id }) => partnerId === undefined || id === partnerId);

const partnerInput = z.object({ partnerId: z.number().optional() }).optional();

const MAY_READ: Texts = ["U mag mijn profiel lezen.", "You may read my profile.", "يمكنك الاطلاع على ملفي."];
const ASKS_TO_READ: Texts = ["Mag ik uw profiel lezen?", "May I read your profile?", "هل يمكنني الاطلاع على ملفك؟"];

/** A husband answers what a wife of his asked for. */
const answerWife = (granted: boolean) =>
  verifiedProcedure.input(partnerInput).mutation(({ ctx: { records, account }, input }) => {
    const wife = partnerFor(records, account, input?.partnerId);
    if (!isHusband(account, wife)) throw refuse(account, "husbandMayRead", 403);
    const link = linkBetween(records, account, wife)!;
    if (granted) {
      link.profileAccess = "granted";
      pushNews(records, account, wife, "partner_profile_access_granted", MAY_READ);
    } else link.profileAccess = link.profileAccess === "asked" ? "declined" : undefined;
  });

export const profileProcedures = {
  getPartnerProfile: verifiedProcedure
    .input(partnerInput)
    .query(({ ctx: { records, account }, input }): PartnerProfile | PartnerProfileAccess | null => {
      if (!isLinked(records, account, input?.partnerId)) return null;
      const partner = partnerFor(records, account, input?.partnerId);
      const access = linkBetween(records, account, partner)?.profileAccess;
      const isAsked = isHusband(account, partner);
      const asking = {
        incomingRequestPending: isAsked && access === "asked",
        grantedToPartner: isAsked && access === "granted",
      };
      if (mayRead(records, account, partner)) return { ...fullProfile(records, account, partner), ...asking };
      const mayAsk = isHusband(partner, account);
      return {
        access: "restricted",
        name: displayName(partner),
        needsMyGender: !account.gender,
        needsPartnerGender: !partner.gender,
        requestPending: mayAsk && access === "asked",
        canRequest: mayAsk && access !== "asked",
        declined: mayAsk && access === "declined",
        ...asking,
      };
    }),

  requestPartnerProfileAccess: verifiedProcedure.mutation(({ ctx: { records, account } }) => {
    const husband = partnerFor(records, account);
    if (!isHusband(husband, account)) throw refuse(account, "onlyWife", 403);
    const link = linkBetween(records, account, husband)!;
    if (link.profileAccess === "granted") return;
    link.profileAccess = "asked";
    pushNews(records, account, husband, "partner_profile_access_request", ASKS_TO_READ);
  }),

  grantPartnerProfileAccess: answerWife(true),
  revokePartnerProfileAccess: answerWife(false),

  getPartnerDailyDiagnostic: verifiedProcedure
    .input(partnerInput)
    .query(({ ctx: { records, account }, input }): { access: "full" | "restricted"; rows: ReviewedDay[] } => {
      if (!isLinked(records, account, input?.partnerId)) return { access: "restricted", rows: [] };
      const partner = partnerFor(records, account, input?.partnerId);
      if (!mayRead(records, account, partner)) return { access: "restricted", rows: [] };
      // What somebody said before the wedding may be about another spouse.
      const { since = "" } = linkBetween(records, account, partner)!;
      return { access: "full", rows: reviewedDays(records, partner).filter(({ date }) => date > since) };
    }),
};
