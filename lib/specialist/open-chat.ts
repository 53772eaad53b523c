import { router } from "expo-router";

/** The conversation with a parent, or of a parent with a supervisor. */
export const openChat = (id: number | undefined, name: string) =>
  router.navigate({ pathname: "/specialist-chat", params: { id: String(id ?? 0), name } });
