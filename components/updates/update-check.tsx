import { useTexts } from "@/lib/i18n/use-texts";
import { useUpdates } from "@/lib/updates/use-updates";

/** Draws nothing: it has the updater look for a release once a run. */
export function UpdateCheck() {
  const { language } = useTexts();
  useUpdates(language, true);
  return null;
}
