import { type AppState, type Child, type ChildIssue, defaultAppState } from "./types";

export const aChild = (name: string, more: Partial<Child> = {}): Child => ({
  id: name.toLowerCase(),
  name,
  birthDate: "2019-04-03",
  gender: "",
  profileCompleted: false,
  laterInvullen: false,
  parentId: "Amina",
  ...more,
});

export const anIssue = (description: string, childId: string, more: Partial<ChildIssue> = {}): ChildIssue => ({
  id: description.toLowerCase(),
  childId,
  description,
  treatmentPlan: "",
  createdAt: "2026-03-01T08:00:00.000Z",
  resolved: false,
  analyticalQA: [],
  ...more,
});

export const aFamily = (...children: string[]): AppState => ({
  ...defaultAppState,
  onboardingCompleted: true,
  children: children.map((name) => aChild(name)),
});
