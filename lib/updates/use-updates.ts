import { useEffect } from "react";
import type { Language } from "@/lib/i18n/tx";
import { checkForUpdate, cleanPackages, setUpdaterLanguage, UPDATER_ENABLED, useUpdaterState } from "./updater";

const AUTOMATIC_CHECK_DELAY_MS = 3000;
let checkedAutomatically = false;

/** The updater's state. With `auto`, the first screen to ask also cleans up and looks for a release, once a run. */
export function useUpdates(language: Language = "ar", auto = false) {
  const state = useUpdaterState();

  useEffect(() => setUpdaterLanguage(language), [language]);

  useEffect(() => {
    if (!auto || !UPDATER_ENABLED || checkedAutomatically) return;
    cleanPackages();
    const timer = setTimeout(() => {
      checkedAutomatically = true;
      checkForUpdate(true);
    }, AUTOMATIC_CHECK_DELAY_MS);
    return () => clearTimeout(timer);
  }, [auto]);

  return { ...state, checkForUpdate };
}
