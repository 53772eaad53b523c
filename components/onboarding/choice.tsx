/*
 * Draws one radio answer as a tappable card whose colours, text and check mark follow the selected
 * prop; the parent holds the selection.
 */
import { StyleSheet } from "react-native";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

type Props = { title: string; emoji?: string; selected: boolean; onPress: () => void };

/** One of a few answers that exclude each other. */
export function Choice({ title, emoji, selected, onPress }: Props) {
  const colors = useColors();
  const { primary } = useReadableColors();
  // Adds two hex digits of opacity to the colour: 14 is 20 of 255, about 8 percent, so "#112233"
  // becomes "#11223314". This needs a primary in six-digit hex; an rgb() string would become
  // invalid.
  const look = selected
    ? { backgroundColor: `${primary}14`, borderColor: primary }
    : { backgroundColor: colors.surface, borderColor: colors.border };

  return (
    <Tappable
      role="radio"
      aria-checked={selected}
      accessibilityState={{ checked: selected }}
      onPress={onPress}
      style={[styles.choice, look]}
    >
      <Row gap={12}>
        {emoji && (
          <Text style={styles.emoji} aria-hidden>
            {emoji}
          </Text>
        )}
        <Text strong tone={selected ? "primary" : "text"} style={{ flex: 1 }}>
          {title}
        </Text>
        {selected && (
          <Text strong tone="primary" aria-hidden>
            ✓
          </Text>
        )}
      </Row>
    </Tappable>
  );
}

/**
 * The border is equally wide in both states, so selecting changes its colour without shifting the
 * layout.
 */
const styles = StyleSheet.create({
  choice: { minHeight: 56, paddingHorizontal: 16, paddingVertical: 12, borderRadius: 16, borderWidth: 1.5 },
  emoji: { fontSize: 24, lineHeight: 32 },
});
