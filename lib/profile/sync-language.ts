import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { isLanguage, type Language } from "@/lib/i18n/tx";
import { callProcedure } from "@/lib/server/call-procedure";
import { getSessionToken } from "@/lib/session/session-store";
import { getItem } from "@/platform/store";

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
