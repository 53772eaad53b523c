import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";
import { copyText } from "@/platform/clipboard";

/** Puts a text on the clipboard, and says so once it is there. */
export function useCopy() {
  const { tx } = useTexts();
  return async (text: string) => {
    if (await copyText(text)) showAlert(tx("Gekopieerd", "Copied", "تمّ النسخ"), text);
  };
}
