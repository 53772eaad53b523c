import { router } from "expo-router";

/** The conversation with a parent. */
export const openParentChat = (id: number | undefined, name: string) =>
  router.navigate({ pathname: "/specialist-chat", params: { id: String(id ?? 0), name } });
