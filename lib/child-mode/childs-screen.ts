import { createSharedState } from "@/lib/store/shared-state";

/** Screens beside those of the child mode that are for its parents. */
const FOR_PARENTS = ["parent-monitor", "shared-updates", "usage-permission"];

/** Whether this path's screen is one that a child has before it. */
export function isChildsPath(path: string): boolean {
  const [, group, screen] = path.split("/");
  return group === "child-account" && !FOR_PARENTS.includes(screen);
}

/** The same of the screen that is open, for code without one. */
export const childHasPhone = createSharedState(false);

/** What a notification says of the family itself. A child that has the phone gets the words that are for everybody. */
export const unlessChildReads = (text?: string | null) => (childHasPhone.get() ? null : text);
