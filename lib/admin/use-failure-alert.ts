import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { refusalText } from "@/lib/server/refusal-text";
import { showAlert } from "@/platform/alert";

/** Says that a change failed: in the server's own words, or else in those of the screen. */
export function useFailureAlert() {
  const { tx } = useTexts();
  return (error: unknown, otherwise: Texts) =>
    showAlert(tx("Fout", "Error", "خطأ"), refusalText(error) ?? tx(...otherwise));
}

/** Says what is still missing before a change can be sent. */
export function useNotice() {
  const { tx } = useTexts();
  return (text: Texts) => showAlert(tx("Let op", "Notice", "تنبيه"), tx(...text));
}

export const COULD_NOT_SAVE: Texts = ["Opslaan is mislukt", "Could not save", "تعذّر الحفظ"];

/** For a mailing of which the answer alone may be lost: then a second try would reach thousands twice. */
export const MAY_BE_SENT: Texts = [
  "Geen antwoord van de server. Kijk eerst of het bericht toch is aangekomen, voordat u het opnieuw verstuurt.",
  "No answer from the server. See whether the message has arrived after all before you send it again.",
  "لم يردّ الخادم. تحقّق أولًا هل وصلت الرسالة قبل أن ترسلها مرة أخرى.",
];
