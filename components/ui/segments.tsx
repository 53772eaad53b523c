import { Fragment } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/lib/theme/theme-provider";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Text } from "./text";
import { Words } from "./words";

type Props<T> = {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly T[];
  value: T;
  onChange: (value: T) => void;
  title: (option: T) => string;
  /** Each as wide as its title asks for, where those differ much; with large letters on two lines. */
  uneven?: boolean;
};

/** A few short choices in one line, of which one holds. */
export function Segments<T extends string | number>({ label, options, value, onChange, title, uneven }: Props<T>) {
  const colors = useColors();
  // One that is as wide as its title has room for it.
  const Place = uneven ? Fragment : Words;
  return (
    <Row
      gap={2}
      wrap={uneven}
      role="radiogroup"
      aria-label={label}
      style={[styles.line, { backgroundColor: colors.surface, borderColor: colors.border }]}
    >
      {options.map((option) => {
        const chosen = option === value;
        return (
          <Tappable
            key={option}
            role="radio"
            aria-checked={chosen}
            onPress={() => onChange(option)}
            style={[styles.segment, uneven && styles.uneven, chosen && { backgroundColor: colors.primary }]}
          >
            <Place>
              <Text size="small" strong align="center" tone={chosen ? "onPrimary" : "text"} numberOfLines={1}>
                {title(option)}
              </Text>
            </Place>
          </Tappable>
        );
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  line: { padding: 2, borderWidth: 1, borderRadius: 14 },
  segment: { flex: 1, minWidth: 0, minHeight: 44, borderRadius: 11 },
  uneven: { flexBasis: "auto", paddingHorizontal: 4 },
});
