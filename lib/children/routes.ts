import type { Href } from "expo-router";
import type { Child } from "@/lib/app-state/types";
import { calendarAge } from "./age";
import { childProfileNumber } from "./child";

/** The ways to a child's screens. An id holds the child's name, and so any letter: the router encodes it. */
export const childRoutes = {
  detail: (id: string) => ({ pathname: "/child/[id]", params: { id } }),
  profile: (id: string) => ({ pathname: "/child-profile/[id]", params: { id } }),
  environment: (id: string) => ({ pathname: "/child/environment", params: { id } }),
  weekPlan: (id: string) => ({ pathname: "/child/weekplan", params: { id } }),
  share: (id: string) => ({ pathname: "/child/share", params: { childId: id } }),
  edit: (id: string) => ({ pathname: "/add-child", params: { childId: id } }),
} satisfies Record<string, (id: string) => Href>;

/** To what a child does on its own account; age and gender are for making one. */
export const monitorRoute = (child: Child) =>
  ({
    pathname: "/child-account/parent-monitor",
    params: {
      childId: childProfileNumber(child),
      childName: child.name,
      ...(child.birthDate && { childAge: calendarAge(child.birthDate).years }),
      ...(child.gender && { childGender: child.gender }),
    },
  }) satisfies Href;
