import type { PartnerProfile, PartnerProfileReply } from "./types";

/** Whether the spouse's profile may be read; anything else tells why not, or that there is none. */
export const isFullPartnerProfile = (reply: PartnerProfileReply | undefined): reply is PartnerProfile =>
  reply?.access === "full";

type Change = { mutate: (input: { partnerId: number }) => void };

/** Lets a spouse read the user's own profile and daily activity, or no longer. */
export const toggleProfileAccess = (isGranted: boolean, partnerId: number, change: { grant: Change; revoke: Change }) =>
  (isGranted ? change.revoke : change.grant).mutate({ partnerId });
