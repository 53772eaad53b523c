import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { widestWord } from "@/lib/i18n/text-width";
import { useColors } from "@/lib/theme/theme-provider";
import { Row } from "./row";
import { Text } from "./text";

type Props = { title: string; hint?: string; capitals?: boolean; action?: ReactNode };

/** Names a section of a screen; `action` stands at the far end. */
export function SectionTitle({ title, hint, capitals = false, action }: Props) {
  const colors = useColors();
  const { fontScale } = useWindowDimensions();
  const room = Math.max(NARROWEST, widestWord(title) * LETTERS * fontScale);
  return (
    <Row wrap>
      <View style={{ width: 4, alignSelf: "stretch", borderRadius: 2, backgroundColor: colors.warning }} />
      {/* With large letters the action goes below, before it breaks a name in two. */}
      <View style={[styles.words, { flexBasis: room }]}>
        <Text size="heading" role="heading" aria-level={2} style={capitals && { textTransform: "uppercase" }}>
          {title}
        </Text>
        {hint && (
          <Text size="small" tone="muted">
            {hint}
          </Text>
        )}
      </View>
      {action}
    </Row>
  );
}

/** The size of a heading's. */
const LETTERS = 17;
const NARROWEST = 150;

const styles = StyleSheet.create({ words: { flexGrow: 1, flexShrink: 1, gap: 2 } });
