import { getSessionToken } from "@/lib/auth/session-store";
import { callProcedure } from "@/lib/server/call-procedure";
import { getItem } from "@/platform/store";
import { LANGUAGE_KEY } from "./choices";
import { isLanguage, type Language } from "./tx";

/** Tells the server which language to write to the user in: the given one, else the stored one. Never fails. */
export async function syncLanguageToServer(given?: Language): Promise<void> {
  try {
    if (!(await getSessionToken())) return;
    const language = isLanguage(given) ? given : await getItem(LANGUAGE_KEY);
    if (!isLanguage(language)) return;
    await callProcedure("profile.updateLanguage", { language });
  } catch {
    // The next choice of a language reports it again.
  }
}
