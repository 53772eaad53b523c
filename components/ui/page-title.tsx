import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Row } from "./row";
import { Text } from "./text";
import { Words } from "./words";

type Props = {
  title: string;
  hint?: string;
  centered?: boolean;
  /** At the far end, such as an icon button. */
  action?: ReactNode;
};

/** Names a page at the top of what scrolls, with a line that says what it is for. */
export function PageTitle({ title, hint, centered = false, action }: Props) {
  const align = centered ? "center" : "start";
  return (
    <Row gap={8} wrap>
      <Words style={styles.words}>
        <Text size="display" align={align}>
          {title}
        </Text>
        {hint && (
          <Text tone="muted" align={align}>
            {hint}
          </Text>
        )}
      </Words>
      {action}
    </Row>
  );
}

const styles = StyleSheet.create({
  // With large letters the action goes below, before it squeezes the words of the title.
  words: { flex: 1, minWidth: "60%", gap: 4 },
});
