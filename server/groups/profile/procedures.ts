import { z } from "zod";
import { isSameChild } from "@/lib/app-state/child-ids";
import { displayName } from "../../accounts";
import { keepLastOwner } from "../../console";
import { mayBe, partnersOf } from "../../partnerships";
import { hasTrait } from "../../plain-service";
import { profileData } from "../../profile-data";
import type { Gender, ProfileData } from "../../records";
import { signedInProcedure } from "../../trpc";
import { closeAccounts, tieAccounts } from "../childMode/access";
import { followJoins, partEntries, uniteEntries } from "../children/joining";
import { endAccount, withoutDeleted } from "../children/removal";
import { addLinkedChildren, childrenOf, withPublicIds } from "../links/children";

const isGender = (text: string): text is Gender => text === "man" || text === "vrouw";

export const procedures = {
  updateLanguage: signedInProcedure
    .input(z.object({ language: z.enum(["nl", "en", "ar"]) }))
    .mutation(({ ctx: { account }, input: { language } }) => {
      account.language = language;
    }),

  deleteAccount: signedInProcedure.mutation(({ ctx: { records, account } }) => {
    keepLastOwner(records, account, account);
    endAccount(records, account);
  }),

  /** Keeps the phone's whole record. Answers the gender that the account goes by, which the phone then takes over. */
  save: signedInProcedure
    .input(z.object({ profileData }))
    .mutation(({ ctx: { service, records, account }, input }): { gender?: Gender } => {
      const { profiles } = records;
      const saved = withoutDeleted(records, account, input.profileData);
      const { parentProfile, children, onboardingCompleted } = saved;
      const chosen = isGender(parentProfile.gender) ? parentProfile.gender : undefined;
      const gender = account.gender ?? (mayBe(records, account, chosen) ? chosen : undefined);
      // Until the first steps are done the parent may still go back and choose again.
      if (onboardingCompleted) {
        account.gender = gender;
        account.firstName = parentProfile.firstName || account.firstName;
        account.lastName = parentProfile.lastName || account.lastName;
      }
      const before = childrenOf(records, account);
      profiles[account.id] = {
        ...saved,
        children: withPublicIds(records, account, children, before),
        parentProfile: { ...parentProfile, gender: gender ?? parentProfile.gender },
      };
      account.removedChildren = account.removedChildren.filter(
        (removed) => !children.some((child) => isSameChild(child, removed)),
      );
      addLinkedChildren(records, account);
      if (!hasTrait(service, "effects")) tieAccounts(records, account);
      followJoins(records, account, before);
      partEntries(records, account, before);
      uniteEntries(records, account);
      // All data was cleared. Any other save may lack a child for a moment, until another phone brings it back.
      if (!onboardingCompleted && children.length === 0) closeAccounts(records, before);
      return { gender };
    }),

  /** A child's worry has a plan, or a new one. Here nobody has to be told. */
  notifyTreatmentPlanUpdate: signedInProcedure
    .input(
      z.object({
        childName: z.string().min(1),
        childBirthDate: z.iso.date(),
        issueTitle: z.string().max(80),
        isUpdate: z.boolean(),
      }),
    )
    .mutation(() => ({ success: true })),

  /** The stored record, with the linked partner's name in it; null before the first save. */
  get: signedInProcedure.query(({ ctx: { records, account } }): ProfileData | null => {
    const profile = records.profiles[account.id];
    if (!profile) return null;
    const [partner] = partnersOf(records, account);
    const { partnerName, partnerId } = profile.parentProfile;
    // A phone may have sent the name of somebody with whom the link has ended since.
    const names = partner
      ? { partnerName: displayName(partner), partnerId: partner.id }
      : { partnerName: partnerId ? "" : partnerName, partnerId: "" };
    return { ...profile, parentProfile: { ...profile.parentProfile, ...names } };
  }),
};
