/*
 * Makes a whole row, words included, into one checkbox. The row doesn't remember its state: a tap
 * hands the opposite of `checked` to `onChange`, and the mark and the words change only once the
 * caller passes the new value back.
 */
import { StyleSheet } from "react-native";
import { CheckMark } from "./check-mark";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Hint, Text } from "./text";
import { Words } from "./words";

type Props = {
  title: string;
  hint?: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** For a task: once done, its words are struck through. */
  strike?: boolean;
  disabled?: boolean;
};

/** A task to tick off, or something to agree with or take along. */
export function CheckRow({ title, hint, checked, onChange, strike = false, disabled }: Props) {
  // Both are needed, so unticking a task takes the line through its words away again.
  const isStruck = strike && checked;
  return (
    <Tappable
      role="checkbox"
      accessibilityLabel={title}
      accessibilityHint={hint}
      aria-checked={checked}
      disabled={disabled}
      onPress={() => onChange(!checked)}
    >
      <Row style={styles.row}>
        <CheckMark checked={checked} />
        <Words style={styles.words}>
          <Text tone={isStruck ? "muted" : "text"} style={isStruck && styles.struck}>
            {title}
          </Text>
          {hint && <Hint>{hint}</Hint>}
        </Words>
      </Row>
    </Tappable>
  );
}

/**
 * The words take the width that the mark leaves, so a long title wraps beside it.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 8 },
  words: { flex: 1, gap: 2 },
  struck: { textDecorationLine: "line-through" },
});
