import { type ReactNode, useState } from "react";
import { StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { swing } from "@/constants/motion";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import { type CSSStyle, MovingView } from "@/platform/moving-view";
import { Card, type Tint, useTint } from "./card";
import { Glyph } from "./glyph";
import { RowLabel, type RowLabelProps } from "./list-row";
import { ProgressBar } from "./progress-bar";
import { Row } from "./row";
import { Tappable } from "./tappable";

type Props = RowLabelProps & {
  /** How many there are inside, in the user's figures; a text stays as it is. */
  count?: number | string;
  /** How far what is inside has come, with a bar below the title. */
  progress?: { done: number; total: number };
  /** Another control in the head, such as a button to chat. */
  action?: ReactNode;
  startsOpen?: boolean;
  /** With `onToggle` the screen itself keeps what is open, such as one section at a time. */
  open?: boolean;
  onToggle?: (open: boolean) => void;
  tone?: Tint;
  stripe?: Tint;
  onLayout?: ViewProps["onLayout"];
  children: ReactNode;
};

/** A card that opens at its title. What it holds exists only while it is open. */
export function ExpandableSection({ count, progress, action, startsOpen = false, children, ...props }: Props) {
  const { open, onToggle, tone, stripe, onLayout, ...label } = props;
  const { dig } = useTexts();
  const { fraction } = useFigures();
  const [isOpenItself, setOpenItself] = useState(startsOpen);
  const isOpen = onToggle ? Boolean(open) : isOpenItself;
  const toggle = onToggle ?? setOpenItself;
  const value = progress ? fraction(progress.done, progress.total) : typeof count === "number" ? dig(count) : count;

  return (
    <Card tone={tone} stripe={stripe} style={styles.card} onLayout={onLayout}>
      <Row gap={4}>
        <Tappable
          accessibilityLabel={value ? `${label.title}, ${value}` : label.title}
          accessibilityHint={label.hint}
          aria-expanded={isOpen}
          onPress={() => toggle(!isOpen)}
          style={{ flex: 1 }}
        >
          <Row style={styles.head}>
            <RowLabel {...label} value={value} />
            <Arrow up={isOpen} />
          </Row>
        </Tappable>
        {action}
      </Row>
      {progress && <Bar {...progress} title={label.title} tint={tone ?? stripe} />}
      {isOpen && <View style={styles.body}>{children}</View>}
    </Card>
  );
}

function Arrow({ up }: { up: boolean }) {
  return (
    <MovingView style={[turn, { transform: [{ rotate: up ? "180deg" : "0deg" }] }]}>
      <Glyph name="keyboard-arrow-down" tone="muted" />
    </MovingView>
  );
}

function Bar({ done, total, title, tint }: { done: number; total: number; title: string; tint?: Tint }) {
  const color = useTint(tint ?? "primary");
  return (
    <View style={styles.bar}>
      <ProgressBar value={total ? done / total : 0} height={6} color={tint && color} accessibilityLabel={title} />
    </View>
  );
}

const turn: CSSStyle<ViewStyle> = {
  transitionProperty: "transform",
  transitionDuration: 200,
  transitionTimingFunction: swing,
};

const styles = StyleSheet.create({
  card: { paddingVertical: 4, gap: 0 },
  head: { minHeight: 56, paddingVertical: 8 },
  bar: { paddingBottom: 12 },
  body: { gap: 12, paddingTop: 4, paddingBottom: 12 },
});
