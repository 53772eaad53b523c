/*
 * Draws a section's heading behind a narrow coloured bar, with an optional hint under it and room
 * for an action at the end of the line.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/lib/theme/theme-provider";
import { Row } from "./row";
import { Hint, Text, useRoomFor } from "./text";
import { Words } from "./words";

type Props = { title: string; hint?: string; capitals?: boolean; action?: ReactNode };

/** Names a section of a screen; `action` stands at the far end. */
export function SectionTitle({ title, hint, capitals = false, action }: Props) {
  const colors = useColors();
  // The longest word at the user's letter size sets the basis, but never less than NARROWEST: a
  // word of 90 still asks for 150, one of 200 asks for 200.
  const room = Math.max(NARROWEST, useRoomFor(title, "heading"));
  return (
    <Row wrap>
      <View style={{ width: 4, alignSelf: "stretch", borderRadius: 2, backgroundColor: colors.warning }} />
      <Words style={[styles.words, { flexBasis: room }]}>
        <Text size="heading" role="heading" aria-level={2} style={capitals && { textTransform: "uppercase" }}>
          {title}
        </Text>
        {hint && <Hint>{hint}</Hint>}
      </Words>
      {action}
    </Row>
  );
}

const NARROWEST = 150;

const styles = StyleSheet.create({ words: { flexGrow: 1, flexShrink: 1, gap: 2 } });
