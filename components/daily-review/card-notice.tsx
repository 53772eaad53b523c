/*
 * Holds the messages that the daily cards share: a notice that replaces a card while it isn't
 * ready, and a line for a card that is there but couldn't send.
 */
import { ActivityIndicator } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Text } from "@/components/ui/text";
import type { CardState } from "@/lib/daily-review/use-daily-cards";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";

/**
 * "ready" is excluded by type, so a caller must deal with that state before it can render this
 * notice.
 */
type Props = { state: Exclude<CardState, "ready">; onRetry: () => void };

/** Stands in the place of a daily card that isn't there yet. */
export function CardNotice({ state, onRetry }: Props) {
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  // An absent card leaves no trace, not even an empty frame.
  if (state === "absent") return null;
  if (state === "loading") {
    return (
      <Card>
        <Row>
          <ActivityIndicator color={primary} />
          <Text tone="muted">{tx("Bezig met laden...", "Loading...", "جارٍ التحميل...")}</Text>
        </Row>
      </Card>
    );
  }
  // Whatever is neither absent nor loading counts as failed, and the whole card is the retry
  // button.
  return (
    <Card onPress={onRetry}>
      <Row>
        <Glyph name="error-outline" tone="error" />
        <Text numberOfLines={2} style={{ flex: 1 }}>
          {tx(
            "Laden mislukt, tik om opnieuw te proberen",
            "Failed to load, tap to retry",
            "فشل التحميل، اضغط لإعادة المحاولة",
          )}
        </Text>
      </Row>
    </Card>
  );
}

/**
 * Has the role of an alert, so that assistive technology can announce it when it appears.
 */
export function SendingFailed() {
  const { tx } = useTexts();
  return (
    <Text size="small" tone="error" role="alert" {...saidAloud}>
      {tx("Verzenden mislukt, probeer opnieuw", "Failed to send, please try again", "تعذّر الإرسال، حاول مرة أخرى")}
    </Text>
  );
}
