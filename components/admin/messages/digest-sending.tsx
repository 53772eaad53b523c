/*
 * Shows which articles the next digest holds and sends it, either as a test or to everyone. The
 * preview and the buttons share no props; they meet in the query cache, where a finished send
 * invalidates both the preview and the log. Sending to everyone passes a confirmation first, and
 * the alerts afterwards tell apart a send, an empty send, a failure and an unknown outcome.
 */
import { ActivityIndicator } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { MAY_BE_SENT, useFailureAlert } from "@/lib/admin/use-failure-alert";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { showAlert } from "@/platform/alert";

/** What the next digest holds, and the buttons that send it. */
export function DigestSending() {
  const { tx } = useTexts();
  return (
    <>
      <SectionTitle
        title={tx("Voorbeeld van de volgende nieuwsbrief", "Next digest preview", "معاينة النشرة القادمة")}
      />
      <Preview />
      <SendButtons />
    </>
  );
}

function Preview() {
  const { tx } = useTexts();
  const { accent } = useReadableColors();
  // What the digest holds changes with each new article, so a cached preview is treated as
  // outdated at once and fetched again when the screen opens.
  const { data: articles, isLoading, isError } = trpc.admin.previewDigest.useQuery(undefined, { staleTime: 0 });
  if (isLoading) return <ActivityIndicator color={accent} />;
  // An error wins over articles that are still cached: a list that could not be refreshed is
  // replaced by the message. Below this check `articles` is certain to exist.
  if (isError || !articles) {
    return (
      <Text tone="error">
        {tx("Kon voorbeeld niet laden.", "Could not load the preview.", "تعذّر تحميل معاينة النشرة.")}
      </Text>
    );
  }
  // Zero is a valid answer: the sentence then says 0 articles and the card is left out, so no
  // empty box is drawn.
  const count = articles.length;
  return (
    <>
      <Text strong>
        {tx(
          `Deze nieuwsbrief bevat ${count} artikelen.`,
          `This digest will include ${count} articles.`,
          `ستتضمّن النشرةُ ${count} مقالات`,
        )}
      </Text>
      {count > 0 && (
        <Card>
          {articles.map(({ id, title = "—" }) => (
            <Text key={id ?? title}>{`• ${title}`}</Text>
          ))}
        </Card>
      )}
    </>
  );
}

function SendButtons() {
  const { tx } = useTexts();
  const confirm = useConfirm();
  const tellFailure = useFailureAlert();
  const utils = trpc.useUtils();
  // The second argument of `onSuccess` is the input of the call, which is how the handler knows
  // whether this was a test.
  const sending = trpc.admin.sendDigest.useMutation({
    onSuccess: ({ recipientCount = 0, articleCount = 0 }, { mode }) => {
      utils.admin.emailLog.invalidate();
      utils.admin.previewDigest.invalidate();
      // Sending to everyone without new articles is answered as a success, so it has to be
      // recognised by its count, or the notice would say "Sent". A test with no articles still
      // gets the ordinary notice.
      if (mode === "all" && articleCount === 0) {
        return showAlert(
          tx("Niets verzonden", "Nothing sent", "لم يُرسَل شيء"),
          tx(
            "Er zijn geen nieuwe artikelen sinds de vorige verzending.",
            "There are no new articles since the last send.",
            "لا توجد مقالاتٌ جديدة منذ آخر إرسال.",
          ),
        );
      }
      showAlert(
        tx("Verzonden", "Sent", "تم الإرسال"),
        tx(
          `De nieuwsbrief is verzonden naar ${recipientCount} ontvangers (${articleCount} artikelen).`,
          `The digest was sent to ${recipientCount} recipients (${articleCount} articles).`,
          `أُرسلت النشرة إلى ${recipientCount} مستلمًا (${articleCount} مقالة).`,
        ),
      );
    },
    onError: (error) => {
      // The log tells whether it has gone out after all.
      utils.admin.emailLog.invalidate();
      // `error.data` is filled in when the server itself answered with an error. Without it there
      // was no usable answer and the digest may be on its way, so the text must not claim failure:
      // somebody who believes it would send a second one.
      tellFailure(error, error.data ? ["Verzenden is mislukt.", "Could not send.", "تعذّر الإرسال."] : MAY_BE_SENT);
    },
  });
  // Both buttons go through this one wrapper and show the same `busy`, so a test that is under way
  // also marks the button for everyone as busy.
  const send = useSingleCall(sending);

  // A mail to all subscribers can't be called back, so the mutation starts after a yes and not
  // before. The test button skips this question.
  async function sendToAll() {
    const isSure = await confirm({
      title: tx("Verzenden naar iedereen", "Send to everyone", "إرسال النشرة للجميع"),
      message: tx(
        "Weet u zeker dat u de nieuwsbrief naar alle abonnees wilt sturen?",
        "Are you sure you want to send the digest to all subscribers?",
        "هل أنت متأكد من إرسال النشرة إلى جميع المشتركين؟",
      ),
      action: tx("Verzenden", "Send", "إرسال"),
      destructive: true,
    });
    if (isSure) send.send({ mode: "all" });
  }

  return (
    <Row align="stretch">
      <Button
        kind="secondary"
        title={tx("Stuur mij een test", "Send me a test", "أرسِل تجربةً لي")}
        busy={send.busy}
        onPress={() => send.send({ mode: "test" })}
        style={{ flex: 1 }}
      />
      <Button
        title={tx("Stuur naar iedereen", "Send to everyone", "أرسِل النشرة للجميع")}
        busy={send.busy}
        onPress={sendToAll}
        style={{ flex: 1 }}
      />
    </Row>
  );
}
