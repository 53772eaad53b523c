import type { AppState, Child } from "./types";

type FamilyData = Pick<AppState, "parentProfile" | "children">;

export type OnboardingStep = "basic" | "gender" | "children";

const hasWords = (text: string) => text.trim() !== "";

export function getFirstIncompleteOnboardingStep({ parentProfile, children }: FamilyData): OnboardingStep | null {
  const { firstName, lastName, birthDate, phoneNumber, country, city, street, houseNumber } = parentProfile;
  const hasAddress =
    [country, city, street, houseNumber].every(hasWords) ||
    // Records of earlier versions hold the address on one line.
    Boolean(parentProfile.streetHouseNumber || parentProfile.address);

  if (!(firstName && lastName && birthDate && phoneNumber && hasAddress)) return "basic";
  if (!(parentProfile.gender && parentProfile.maritalStatus)) return "gender";
  return children.length > 0 || parentProfile.hasNoChildren === true ? null : "children";
}

export const isProfileComplete = (record: FamilyData) => getFirstIncompleteOnboardingStep(record) === null;

export const isOnboardingDone = (record: FamilyData & Pick<AppState, "onboardingCompleted">) =>
  record.onboardingCompleted || isProfileComplete(record);

/** Drops the children that a parent once postponed and never filled in. */
export function pruneEmptyPlaceholderChildren(state: AppState): { state: AppState; removedCount: number } {
  const children = state.children.filter((child) => !isEmptyPlaceholderChild(child, state));
  const removedCount = state.children.length - children.length;
  return { state: removedCount > 0 ? { ...state, children } : state, removedCount };
}

const PLACEHOLDER_NAME = /^((kind|child|طفل)\s*\d+)?$/i;

function isEmptyPlaceholderChild(child: Child, { environments, issues, actionPlans }: AppState): boolean {
  return (
    child.laterInvullen === true &&
    PLACEHOLDER_NAME.test((child.name ?? "").trim()) &&
    !child.birthDate?.trim() &&
    child.profileCompleted !== true &&
    ![...environments, ...issues, ...actionPlans].some(({ childId }) => childId === child.id)
  );
}
