/*
 * Draws a "back" line and, while its screen has the focus, ties the phone's back button to the
 * same onPress.
 */
import { useIsFocused } from "expo-router";
import { useEffect } from "react";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text, useTone } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { onBackButton } from "@/platform/back-button";

/** The way back to what this view stands in place of, by the phone's own button too. */
export function BackLine({ onPress }: { onPress: () => void }) {
  const { tx, isRTL } = useTexts();
  const color = useTone("primary");
  const isFocused = useIsFocused();
  useEffect(() => {
    // A screen under another one stays mounted; without this check its handler would remain
    // registered there. What onBackButton returns serves as the effect's cleanup, and a changed
    // onPress registers anew.
    if (!isFocused) return;
    return onBackButton(() => {
      onPress();
      return true;
    });
  }, [isFocused, onPress]);
  return (
    <Row>
      <Tappable onPress={onPress}>
        <Row gap={8}>
          <Glyph name={isRTL ? "arrow-forward" : "arrow-back"} size={20} color={color} />
          <Text strong tone="primary">
            {tx("Terug", "Back", "رجوع")}
          </Text>
        </Row>
      </Tappable>
    </Row>
  );
}
