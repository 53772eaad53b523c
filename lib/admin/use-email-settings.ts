/*
 * Reads the settings of the digest into a form and writes them back on a save. The answer passes
 * through `rowOf` and then `emailSettingsFromRow`, and `send` hands the form to the server as a
 * whole.
 */
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import { type EmailDigestSettings, emailSettingsFromRow, isEmailSettingsRow } from "./email-settings";
import { useFailureAlert } from "./use-failure-alert";
import { READ_ANEW, useRecordForm } from "./use-record-form";

/**
 * An answer that lacks even one column becomes null, not a half-filled form. Defined outside the
 * hook, it stays the same function between renders, so `select` needn't run again for the same
 * answer.
 */
const rowOf = (answer: unknown) => (isEmailSettingsRow(answer) ? answer : null);

/** The settings of the digest, to edit. They change on the server all at once, by a save. */
export function useEmailSettings() {
  const { tx } = useTexts();
  const tellFailure = useFailureAlert();
  const reading = trpc.admin.getEmailSettings.useQuery(undefined, { ...READ_ANEW, select: rowOf });
  const { mutateAsync } = trpc.admin.updateEmailSettings.useMutation();

  async function send(settings: EmailDigestSettings) {
    // A rejection ends `send` here, before the alert of success.
    await mutateAsync(settings);
    showAlert(
      tx("Opgeslagen", "Saved", "تم الحفظ"),
      tx("E-mailinstellingen zijn opgeslagen.", "Email settings saved.", "تم حفظ إعدادات البريد."),
    );
  }

  return useRecordForm({
    reading,
    formOf: emailSettingsFromRow,
    isNew: false,
    send,
    onFailure: (error) => tellFailure(error, ["Opslaan is mislukt.", "Could not save.", "تعذّر الحفظ."]),
  });
}
