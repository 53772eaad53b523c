import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { isLanguage, type Language } from "@/lib/i18n/tx";
import { getItem } from "@/platform/store";

/** The language of the widgets: Arabic as long as none is stored. Never fails. */
export const getWidgetLang = (): Promise<Language> =>
  getItem(LANGUAGE_KEY).then(
    (stored) => (isLanguage(stored) ? stored : "ar"),
    () => "ar",
  );
