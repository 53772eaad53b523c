/*
 * Creates or corrects a newsletter, and marks a stored one as sent. A save goes through
 * `useRecordForm` to the inner `send`, which creates or updates; the `send` that the screen gets
 * is a different one, with just the id and the new status. Both paths end in `finish`, which
 * refreshes the newsletters and leaves the page.
 */
import { useLocalSearchParams } from "expo-router";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";
import { type NewsletterForm, newsletterFormOf, newsletterInputOf } from "./newsletter-form";
import { COULD_NOT_SAVE, useFailureAlert } from "./use-failure-alert";
import { useLeave } from "./use-leave";
import { READ_ANEW, useRecordForm } from "./use-record-form";

/** The page that creates a newsletter, or changes and sends the one that its route names. */
export function useNewsletterEditor() {
  const { tx } = useTexts();
  const { id: routeId } = useLocalSearchParams<{ id?: string }>();
  const isNew = !routeId;
  // NaN for a new newsletter, for which the query is disabled and the inner `send` needs no id.
  const id = Number.parseInt(routeId ?? "", 10);
  const reading = trpc.newsletter.get.useQuery({ id }, { enabled: !isNew, ...READ_ANEW });
  const { newsletter } = trpc.useUtils();
  const leave = useLeave();
  const tellFailure = useFailureAlert();
  const finish = () => {
    giveHaptic("success");
    newsletter.invalidate();
    leave();
  };
  const creation = trpc.newsletter.create.useMutation();
  const correction = trpc.newsletter.update.useMutation();
  // A mutation apart from `correction`, so that its success can show an alert that an ordinary
  // save doesn't.
  const sending = useSingleCall(
    trpc.newsletter.update.useMutation({
      onSuccess() {
        finish();
        showAlert(
          tx("Verzonden", "Sent", "تم الإرسال"),
          tx(
            "De nieuwsbrief is gemarkeerd als verzonden.",
            "The newsletter has been marked as sent.",
            "تمّ تصنيف النشرة كمُرسَلة.",
          ),
        );
      },
    }),
  );

  async function send(form: NewsletterForm) {
    // A new one goes without its empty fields. A correction includes them: the server keeps what
    // is left out, so a cleared text would otherwise come back.
    await (isNew ? creation.mutateAsync(newsletterInputOf(form)) : correction.mutateAsync({ id, ...form }));
    finish();
  }

  const record = useRecordForm({
    reading,
    formOf: newsletterFormOf,
    isNew,
    send,
    onFailure: (error) => tellFailure(error, COULD_NOT_SAVE),
  });
  return {
    ...record,
    /** Sends what is stored: edits that weren't saved stay behind. */
    send: () => sending.send({ id, status: "sent" }),
  };
}
