/*
 * Composes a push notification, sends it, and shows below it the schedules and the reports of
 * earlier sends. One form state lives in the screen: the category cards, audience fields and text
 * inputs write to it, and the audience is derived from it at each render. That audience feeds both
 * the reach preview and the list of parents with incomplete children. The send button turns the
 * same form into a payload, or explains why it can't.
 */
import { useState } from "react";
import { View } from "react-native";
import { AudienceFields } from "@/components/admin/messages/audience-fields";
import { CategoryCards } from "@/components/admin/messages/category-cards";
import { IncompleteChildren, ReachPreview, useIncompleteParents } from "@/components/admin/messages/reach-preview";
import { Schedules } from "@/components/admin/messages/schedules";
import { SendReports } from "@/components/admin/messages/send-reports";
import { AboveKeyboard } from "@/components/ui/above-keyboard";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { applyCategory, audienceOf, type BroadcastForm, EMPTY_FORM } from "@/lib/admin/broadcast-form";
import { buildSendPayload } from "@/lib/admin/broadcast-send";
import { MAY_BE_SENT, useFailureAlert, useNotice } from "@/lib/admin/use-failure-alert";
import { useLeave } from "@/lib/admin/use-leave";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

/**
 * Shown when the server itself answered with an error. A call that ended without such an answer
 * gets MAY_BE_SENT instead.
 */
const REFUSED: Texts = [
  "Verzenden is mislukt. Controleer of u de eigenaar bent.",
  "Could not send. Make sure you are the owner.",
  "تعذّر الإرسال. تأكد أنك المالك.",
];

/** A push notification to chosen users, now or every week. */
export default function BroadcastScreen() {
  const { tx } = useTexts();
  const [form, setForm] = useState<BroadcastForm>(EMPTY_FORM);
  // Merges into the newest form, not the one of this render, so two changes made before the next
  // render both survive: a title and then a text give a form with both. A category goes through
  // applyCategory instead, which receives the whole form and returns the next one.
  const change = (changed: Partial<BroadcastForm>) => setForm((before) => ({ ...before, ...changed }));
  // Derived, not stored, so it can't fall out of step with the form. SendButton derives its
  // audience from the same form by the same function, so the preview and the send start from equal
  // input.
  const audience = audienceOf(form);
  const parents = useIncompleteParents(audience);
  // The parents are the list's rows, while the rest of the form sits in its header and footer, so
  // everything scrolls as one and a long list of parents stays a real list. The rows touch because
  // the gap is 0, and each is told whether it is at an end; a single parent is both first and
  // last.
  return (
    <ScreenContainer>
      <ScreenHeader title={tx("Groepsbericht", "Broadcast", "رسالة جماعية")} />
      <AboveKeyboard>
        <ScreenList
          items={parents}
          keyExtractor={({ id }) => String(id)}
          renderItem={(parent, place) => (
            <IncompleteChildren parent={parent} isFirst={place === 0} isLast={place === parents.length - 1} />
          )}
          gap={0}
          header={
            <View style={{ gap: GAP }}>
              <Text tone="muted">
                {tx(
                  "Wordt als pushmelding verstuurd naar de geselecteerde gebruikers.",
                  "Sent as a push notification to the selected users.",
                  "تُرسَل كإشعار فوري إلى المستخدمين المحددين.",
                )}
              </Text>
              <CategoryCards
                chosen={form.category}
                onPress={(category) => setForm((before) => applyCategory(before, category))}
              />
              <AudienceFields form={form} onChange={change} />
            </View>
          }
          ListFooterComponent={
            <View style={{ gap: GAP, paddingTop: GAP }}>
              <LabelledInput
                label={tx("Titel", "Title", "العنوان")}
                placeholder={tx("Titel van de melding", "Notification title", "عنوان الإشعار")}
                value={form.title}
                onChangeText={(title) => change({ title })}
              />
              <LabelledInput
                label={tx("Tekst", "Message", "النص")}
                placeholder={tx("Berichttekst", "Message text", "نص الرسالة")}
                value={form.text}
                onChangeText={(text) => change({ text })}
                lines={5}
              />
              <ReachPreview audience={audience} />
              <SendButton form={form} />
              <Recurring />
            </View>
          }
        />
      </AboveKeyboard>
    </ScreenContainer>
  );
}

/**
 * Space between the blocks of the header and the footer. The footer also uses it as top padding,
 * because the list's own gap of 0 leaves no room between the last row and the first input.
 */
const GAP = 20;

/** What goes out by itself, and what went out. */
function Recurring() {
  // Two independent queries: each block appears once its own data is there, so a slow or failed
  // log does not hold back the schedules. NoAnswer gets both and stands for whichever has nothing
  // to show.
  const schedules = trpc.admin.listSchedules.useQuery();
  const reports = trpc.admin.sendLog.useQuery();
  return (
    <>
      {schedules.data && <Schedules schedules={schedules.data} />}
      {reports.data && <SendReports reports={reports.data} />}
      <NoAnswer of={[schedules, reports]} />
    </>
  );
}

function SendButton({ form }: { form: BroadcastForm }) {
  const { tx } = useTexts();
  const tellFailure = useFailureAlert();
  const notice = useNotice();
  const leave = useLeave();
  // The answer may come without a count, which then reads as 0 devices. Leaving the screen hangs
  // on the OK button of the alert, so the sender sees the number first.
  const sending = trpc.admin.sendBroadcast.useMutation({
    onSuccess: ({ sent = 0 }) =>
      showAlert(
        tx("Verzonden", "Sent", "تم الإرسال"),
        tx(
          `Het bericht is bij ${sent} apparaten aangekomen.`,
          `The message reached ${sent} devices.`,
          `وصلت الرسالة إلى ${sent} جهاز.`,
        ),
        [{ text: tx("OK", "OK", "حسنًا"), onPress: leave }],
      ),
    // In tRPC error.data comes from the server's error answer. It is undefined when the connection
    // broke off, and then the message may have gone out all the same; a plain failure text would
    // invite sending it twice.
    onError: (error) => tellFailure(error, error.data ? REFUSED : MAY_BE_SENT),
  });
  // Sending goes through this wrapper and not through sending.mutate, and the button takes its
  // busy state from it as well.
  const call = useSingleCall(sending);

  // Nothing is sent until buildSendPayload accepts the form. Its refusals fall in two groups:
  // missing fields, which the sender can fill in here, and any other reason, which is told as a
  // category that can't be sent yet.
  function send() {
    const result = buildSendPayload(form.category, form.title, form.text, form.roles, audienceOf(form));
    if (result.ok) return call.send(result.payload);
    if (result.reason === "missing-fields") {
      return notice(["Voer een titel en tekst in.", "Enter a title and message.", "أدخل العنوان والنص."]);
    }
    // A category's own note goes first. The general text stands in when no category is chosen or
    // when the category has no note.
    const note: Texts = form.category?.pendingNote ?? [
      "Deze categorie vereist eerst een serverupdate.",
      "This category needs a server update before sending.",
      "هذه الفئة تحتاج تحديثًا في الخادم قبل الإرسال.",
    ];
    showAlert(tx("Nog niet beschikbaar", "Not available yet", "غير متاح بعد"), tx(...note));
  }

  return <Button title={tx("Verzenden", "Send", "إرسال")} busy={call.busy} onPress={send} />;
}
