import { router } from "expo-router";

/** The conversation with a parent, or of a parent with a supervisor, whose roles stand below the name. */
export const openChat = (id: number | undefined, name: string, roles: readonly string[] = []) =>
  router.navigate({
    pathname: "/specialist-chat",
    params: { id: String(id ?? 0), name, ...(roles.length > 0 && { roles: roles.join(",") }) },
  });
