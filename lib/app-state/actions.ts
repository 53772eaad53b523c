import { utcDate } from "@/lib/calendar/dates";
import { findChild, isEnteredBy, moveBelongings, withFormer } from "./child-ids";
import { withJoined } from "./join-children";
import type {
  ActionPlan,
  AppState,
  Child,
  ChildEnvironment,
  ChildIssue,
  LocationSettings,
  ParentProfile,
  ReminderSettings,
  TipCompletion,
} from "./types";

/** Builds the record after a change. Giving back the very same record means that there was nothing to change. */
export type Action = (state: AppState, now: Date) => AppState;

const DAYS_OF_TIPS = 90;

const touched = (state: AppState, now: Date): ReminderSettings => ({
  ...state.reminderSettings,
  lastProfileUpdate: now.toISOString(),
});

export const updateParentProfile =
  (changes: Partial<ParentProfile>): Action =>
  (state, now) => ({
    ...state,
    parentProfile: { ...state.parentProfile, ...changes },
    reminderSettings: touched(state, now),
  });

/** The answers about a spouse, when there is none. */
const NO_SPOUSE = {
  hijabPartner: "",
  thinkingAboutPartner: "",
  feelingAboutPartner: "",
  speakingToPartner: "",
  doingWithPartner: "",
  partnerRelationQuality: "",
  partnerParentingAgreement: "",
  partnerCommunication: "",
};

/**
 * Where the user is married now, or no longer: what was said about one spouse isn't about the next, who may read it, and
 * a marital status that no longer fits is asked for again.
 */
export const followMarriage =
  (isMarried: boolean): Action =>
  (state, now) => {
    const { maritalStatus } = state.parentProfile;
    const wasMarried = maritalStatus === "getrouwd";
    if (isMarried && wasMarried) return state;
    if (!maritalStatus || isMarried === wasMarried) return updateParentProfile(NO_SPOUSE)(state, now);
    const reopened = updateParentProfile({ ...NO_SPOUSE, maritalStatus: "" })(state, now);
    // An earlier version may have noted only the answers, of which one goes.
    return { ...reopened, onboardingCompleted: true };
  };

export const completeParentProfile = (): Action => (state, now) => ({
  ...state,
  parentProfileCompleted: true,
  parentProfile: { ...state.parentProfile, completed: true },
  reminderSettings: touched(state, now),
});

/** Adds the children whose ids are free: everything about a child hangs on its id, so no two may share one. */
export const addChildren =
  (list: Child[]): Action =>
  (state) => {
    const children = [...state.children];
    for (const child of list) {
      if (!children.some(({ id }) => id === child.id)) children.push(child);
    }
    if (children.length === state.children.length) return state;
    const { parentProfile } = state;
    return {
      ...state,
      children,
      parentProfile: parentProfile.hasNoChildren ? { ...parentProfile, hasNoChildren: false } : parentProfile,
    };
  };

export const addChild = (child: Child): Action => addChildren([child]);

/** A screen that was open while a child was corrected elsewhere still knows it by a former id. */
const presentId = ({ children }: AppState, id: string) => findChild(children, id)?.id ?? id;

/**
 * Corrects what is known of a child. Its former names and ids are noted, and all that belongs to it goes along to
 * another id. An id that another child has changes nothing.
 */
export const updateChild =
  (knownId: string, changes: Partial<Child>): Action =>
  (state) => {
    const id = presentId(state, knownId);
    const newId = changes.id || id;
    const isRenamed = newId !== id;
    const isThere = (wanted: string) => state.children.some((child) => child.id === wanted);
    if (!isThere(id) || (isRenamed && isThere(newId))) return state;
    const children = state.children.map((child) =>
      child.id === id ? withFormer(child, { ...child, ...changes, id: newId }) : child,
    );
    return { ...moveBelongings(state, { [id]: newId }), children };
  };

/**
 * An entry turned out to be the same child as its namesake. One that the user entered stays theirs, with its code and
 * the parents whom it names, rather than that of a spouse.
 */
export const joinChildren =
  (namesakeId: string, id: string): Action =>
  (state, now) => {
    const [namesake, child] = [namesakeId, id].map((wanted) => state.children.find((each) => each.id === wanted));
    const isOwn = (each: Child) => isEnteredBy(state.parentProfile, each);
    if (!namesake || !child || isOwn(namesake) || !isOwn(child)) return withJoined(state, namesakeId, id);
    const { name, birthDate } = namesake;
    return withJoined(updateChild(id, { name, birthDate })(state, now), id, namesakeId);
  };

/** The plans made for the child stay. */
export const removeChild =
  (id: string): Action =>
  (state) => {
    const children = state.children.filter((child) => child.id !== id);
    if (children.length === state.children.length) return state;
    return {
      ...state,
      children,
      environments: state.environments.filter(({ childId }) => childId !== id),
      issues: state.issues.filter(({ childId }) => childId !== id),
    };
  };

export const updateEnvironment =
  (environment: ChildEnvironment): Action =>
  (state) => {
    const childId = presentId(state, environment.childId);
    const place = state.environments.findIndex((each) => each.childId === childId);
    const environments = [...state.environments];
    environments.splice(place < 0 ? environments.length : place, 1, { ...environment, childId });
    return { ...state, environments };
  };

export const addIssue =
  (issue: ChildIssue): Action =>
  (state) => ({ ...state, issues: [...state.issues, { ...issue, childId: presentId(state, issue.childId) }] });

export const updateIssue =
  (id: string, changes: Partial<ChildIssue>): Action =>
  (state) =>
    state.issues.some((issue) => issue.id === id)
      ? { ...state, issues: state.issues.map((issue) => (issue.id === id ? { ...issue, ...changes } : issue)) }
      : state;

export const removeIssue =
  (id: string): Action =>
  (state) => ({ ...state, issues: state.issues.filter((issue) => issue.id !== id) });

export const updateReminderSettings =
  (changes: Partial<ReminderSettings>): Action =>
  (state) => ({ ...state, reminderSettings: { ...state.reminderSettings, ...changes } });

export const updateLocationSettings =
  (changes: Partial<LocationSettings>): Action =>
  (state) => ({ ...state, locationSettings: { ...state.locationSettings, ...changes } });

export const completeOnboarding = (): Action => (state) => ({ ...state, onboardingCompleted: true });

export const completePermissionsSetup = (): Action => (state) => ({ ...state, permissionsSetupCompleted: true });

const isTickOf = (tipId: string, now: Date) => (tick: TipCompletion) =>
  tick.tipId === tipId && tick.date === utcDate(now);

export const markTipCompleted =
  (tipId: string): Action =>
  (state, now) => {
    if (state.dailyTipCompletions.some(isTickOf(tipId, now))) return state;
    const oldest = new Date(now);
    oldest.setDate(oldest.getDate() - DAYS_OF_TIPS);
    const tick = { date: utcDate(now), tipId, completedAt: now.toISOString() };
    const dailyTipCompletions = [...state.dailyTipCompletions, tick].filter(({ date }) => date >= utcDate(oldest));
    return { ...state, dailyTipCompletions };
  };

export const unmarkTipCompleted =
  (tipId: string): Action =>
  (state, now) => {
    const isTick = isTickOf(tipId, now);
    return { ...state, dailyTipCompletions: state.dailyTipCompletions.filter((tick) => !isTick(tick)) };
  };

export const removeActionPlan =
  (id: string): Action =>
  (state) =>
    state.actionPlans.some((plan) => plan.id === id)
      ? { ...state, actionPlans: state.actionPlans.filter((plan) => plan.id !== id) }
      : state;

export const saveActionPlan =
  (plan: ActionPlan): Action =>
  (state) =>
    state.actionPlans.some(({ id }) => id === plan.id)
      ? state
      : { ...state, actionPlans: [...state.actionPlans, plan] };
