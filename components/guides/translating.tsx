/*
 * Draws a small spinner in the ink of the given tint with a short message beside it; it holds no
 * state, and TranslatedCard decides when it is there.
 */
import { ActivityIndicator } from "react-native";
import { type Tint, useInk } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

/** Stands on a card while its missing texts are on their way. */
export function Translating({ tint }: { tint: Tint }) {
  const { tx } = useTexts();
  const color = useInk(tint);
  return (
    <Row gap={8} {...saidAloud}>
      <ActivityIndicator size="small" color={color} />
      <Hint>{tx("Vertalen...", "Translating...", "جاري الترجمة...")}</Hint>
    </Row>
  );
}
