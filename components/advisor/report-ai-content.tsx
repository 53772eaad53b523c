/*
 * Marks a text as AI-generated and offers to report it. A press runs report, which asks for
 * confirmation; only then does send pass the text to reportAiContent and tell the outcome in an
 * alert. The busy flag from useBusy spans the sending and disables the link meanwhile.
 */
import { type ColorValue, StyleSheet, View } from "react-native";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { type AiSurface, reportAiContent } from "@/lib/ai/report-content";
import { useBusy } from "@/lib/async/use-jobs";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";

type Props = {
  /** The text as it is shown. */
  content: string;
  /**
   * Sent along with the report unchanged; the look here is the same for every surface.
   */
  surface: AiSurface;
  /** Of the letters, where they stand on another ground than the screen's. */
  color?: ColorValue;
};

/** Stands below every text that the server's AI wrote: says so, and lets the reader report it. */
export function ReportAiContent({ content, surface, color }: Props) {
  const { tx, language } = useTexts();
  const confirm = useConfirm();
  const { busy, run } = useBusy();
  const label = tx("Antwoord melden", "Report response", "الإبلاغ عن الرد");
  // Stays undefined without a colour, so the tones of the texts hold. It stands last in the
  // notice's style list and therefore wins there.
  const own = color ? { color } : undefined;

  async function report() {
    const isSure = await confirm({
      title: tx("Dit antwoord melden?", "Report this response?", "هل تريد الإبلاغ عن هذا الرد؟"),
      message: tx(
        "Je stuurt dit antwoord naar ons team zodat we het kunnen beoordelen.",
        "This sends the response to our team so we can review it.",
        "سيتم إرسال هذا الرد إلى فريقنا لمراجعته.",
      ),
      action: tx("Melden", "Report", "إبلاغ"),
    });
    // A refusal ends here, with nothing sent and no alert. Going through run is what sets the busy
    // flag, so a second press can't send the same report while the first is on its way.
    if (isSure) run(send);
  }

  async function send() {
    try {
      await reportAiContent(content, surface, language);
    } catch {
      showAlert(
        "",
        tx(
          "Melden is niet gelukt. Probeer het later opnieuw.",
          "Could not send the report. Please try again later.",
          "تعذّر إرسال البلاغ. حاول مرة أخرى لاحقًا.",
        ),
      );
      // Without this return the thanks below would follow the message of failure. The thanks stand
      // outside the try block, so that only a failed request counts as a failed report.
      return;
    }
    showAlert(
      "",
      tx(
        "Bedankt. Ons team bekijkt dit antwoord.",
        "Thank you. Our team will review this response.",
        "شكرًا لك. سيراجع فريقنا هذا الرد.",
      ),
    );
  }

  return (
    <View>
      <Text tone="muted" style={[styles.notice, own]}>
        {tx(
          "Door AI gegenereerd — controleer belangrijke informatie.",
          "AI-generated — check important information.",
          "مُولَّد بالذكاء الاصطناعيّ — تحقّق من المعلومات المهمّة.",
        )}
      </Text>
      <Row>
        <Tappable accessibilityLabel={label} disabled={busy} hitSlop={8} onPress={report}>
          <Text size="small" style={own}>{`⚑ ${label}`}</Text>
        </Tappable>
      </Row>
    </View>
  );
}

/**
 * The opacity fades the notice only, also when a colour is passed in; the link keeps its full
 * strength.
 */
const styles = StyleSheet.create({
  notice: { fontSize: 11.5, lineHeight: 18, opacity: 0.85 },
});
