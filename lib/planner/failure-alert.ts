import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { showAlert } from "@/platform/alert";

const SAVE_FAILED: Texts = ["Opslaan mislukt", "Save failed", "تعذّر الحفظ"];
const DELETE_FAILED: Texts = ["Verwijderen mislukt", "Delete failed", "تعذّر الحذف"];
const TRY_AGAIN: Texts = ["Probeer het opnieuw.", "Please try again.", "يرجى المحاولة مرة أخرى."];

const LONGEST_REASON = 300;

const reasonOf = (error: unknown) => (error instanceof Error ? error.message : String(error ?? ""));

/** Tells that something couldn't be kept or deleted, with what the phone said about it. */
function showFailure(title: Texts, error: unknown, language: Language) {
  const reason = reasonOf(error).slice(0, LONGEST_REASON);
  showAlert(tx(language, ...title), tx(language, ...TRY_AGAIN) + (reason && `\n\n[${reason}]`));
}

/** Whether a change was kept; the user hears of it when it wasn't. */
const reportsFailure = (title: Texts) => (change: Promise<unknown>, language: Language) =>
  change.then(
    () => true,
    (error: unknown) => {
      showFailure(title, error, language);
      return false;
    },
  );

export const isSaved = reportsFailure(SAVE_FAILED);
export const isDeleted = reportsFailure(DELETE_FAILED);
