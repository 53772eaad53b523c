/*
 * Puts two buttons under an incoming link request and swaps them for a line of text once the
 * answer has an outcome. A press first opens the confirm dialog, and a yes there calls `accept` or
 * `reject` of the answer hook. What is drawn follows from that hook's state, so the component
 * keeps none of its own.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/components/ui/button";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { useLinkAnswer } from "@/lib/network/use-link-answer";
import { useLinkQuestions } from "@/lib/network/use-link-questions";

/** Accepts or turns down somebody's request to be linked, after asking once more. */
export function LinkRequestActions({ senderId, senderName }: { senderId: number; senderName: string }) {
  const { tx } = useTexts();
  const confirm = useConfirm();
  const answer = useLinkAnswer(senderId);
  const { warning } = useLinkQuestions();
  const accept = tx("Accepteren", "Accept", "قبول");
  const reject = tx("Weigeren", "Reject", "رفض");
  // One answer under way disables both buttons, so accepting and rejecting can't overlap; the busy
  // mark goes to the button whose answer is running.
  const isBusy = answer.accepting || answer.rejecting;

  async function handleAccept() {
    const question = tx(
      "Wilt u dit koppelverzoek accepteren?",
      "Do you want to accept this link request?",
      "هل تريد قبول طلب الربط هذا؟",
    );
    // An empty name makes `sender` an empty string, which the filter below drops, so the dialog
    // has no bare "From: ". With "Sara" it reads question, "From: Sara" and warning, parted by
    // blank lines.
    const sender = senderName && tx(`Van: ${senderName}`, `From: ${senderName}`, `من: ${senderName}`);
    const message = [question, sender, warning].filter(Boolean).join("\n\n");
    // The call isn't awaited: its progress comes back through `answer.accepting` and
    // `answer.outcome`.
    if (await confirm({ title: accept, message, action: accept })) answer.accept();
  }
  async function handleReject() {
    const message = tx(
      "Wilt u dit koppelverzoek weigeren?",
      "Do you want to reject this link request?",
      "هل تريد رفض طلب الربط هذا؟",
    );
    if (await confirm({ title: reject, message, action: reject, destructive: true })) answer.reject();
  }

  if (answer.outcome === "accepted") {
    return (
      <Text strong tone="success" align="center">
        {tx("✓ Geaccepteerd", "✓ Accepted", "✓ تم القبول")}
      </Text>
    );
  }
  if (answer.outcome === "rejected") {
    return (
      <Text strong tone="error" align="center">
        {tx("✗ Geweigerd", "✗ Rejected", "✗ تم الرفض")}
      </Text>
    );
  }
  return (
    <Row gap={8} align="stretch">
      <Button
        title={`✓ ${accept}`}
        busy={answer.accepting}
        disabled={isBusy}
        onPress={handleAccept}
        style={styles.button}
      />
      <Button
        kind="danger"
        title={`✗ ${reject}`}
        busy={answer.rejecting}
        disabled={isBusy}
        onPress={handleReject}
        style={styles.button}
      />
    </Row>
  );
}

const styles = StyleSheet.create({ button: { flex: 1, paddingHorizontal: 8 } });
