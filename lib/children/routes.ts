import type { Href } from "expo-router";

/** The ways to a child's screens. An id holds the child's name, and so any letter: the router encodes it. */
export const childRoutes = {
  detail: (id: string) => ({ pathname: "/child/[id]", params: { id } }),
  profile: (id: string) => ({ pathname: "/child-profile/[id]", params: { id } }),
  environment: (id: string) => ({ pathname: "/child/environment", params: { id } }),
  weekPlan: (id: string) => ({ pathname: "/child/weekplan", params: { id } }),
  share: (id: string) => ({ pathname: "/child/share", params: { childId: id } }),
  edit: (id: string) => ({ pathname: "/add-child", params: { childId: id } }),
} satisfies Record<string, (id: string) => Href>;
