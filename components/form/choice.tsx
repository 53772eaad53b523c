/*
 * Draws one radio answer, either as a card of its own or as a line in a long list. It keeps no
 * state: the caller says whether it is selected and handles the press.
 */
import { StyleSheet } from "react-native";
import { useSurface } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { useColors } from "@/lib/theme/theme-provider";

type Props = {
  title: string;
  emoji?: string;
  selected: boolean;
  onPress: () => void;
  /** A line of a long list, in place of a card of its own. */
  inList?: boolean;
};

/** One of the answers that exclude each other. */
export function Choice({ title, emoji, selected, onPress, inList = false }: Props) {
  const colors = useColors();
  // Called for a list line as well, where its result goes unused, because a hook may not depend on
  // a condition.
  const card = useSurface({ chosen: selected });

  // The checked state reaches a screen reader through aria-checked, so the tick and the emoji are
  // hidden from it. A card's title is bold at all times, a line's only when selected.
  return (
    <Tappable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={inList ? [styles.line, { borderColor: colors.border }] : [styles.card, card]}
    >
      <Row>
        {emoji && (
          <Text style={styles.emoji} aria-hidden>
            {emoji}
          </Text>
        )}
        <Words style={{ flex: 1 }}>
          <Text strong={selected || !inList} tone={selected ? "primary" : "text"}>
            {title}
          </Text>
        </Words>
        {selected && (
          <Text strong tone="primary" aria-hidden>
            ✓
          </Text>
        )}
      </Row>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 56, paddingHorizontal: 16, paddingVertical: 12, borderRadius: 16, borderWidth: 1.5 },
  line: { minHeight: 52, paddingVertical: 8, borderBottomWidth: StyleSheet.hairlineWidth },
  emoji: { fontSize: 22, lineHeight: 30 },
});
