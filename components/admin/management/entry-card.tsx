/*
 * Provides the card that management lists use for a row, with a title, one text action and room
 * for details below, plus a row of labelled numbers to put in that room. Neither part keeps state
 * or asks for confirmation.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";

type Props = {
  title: string;
  hint?: string;
  /** What can be done to it. */
  action: string;
  tone: "error" | "warning";
  /**
   * Runs at once on a press, so a caller with a destructive action must ask first.
   */
  onAction: () => void;
  children?: ReactNode;
};

/**
 * The spoken label joins action and title, as in "Verwijderen: Noor", because the visible word is
 * the same on all rows of a list.
 */
export const EntryCard = ({ title, hint, action, tone, onAction, children }: Props) => (
  <Card>
    <Row>
      <View style={{ flex: 1, gap: 2 }}>
        <Text strong>{title}</Text>
        {hint && <Hint>{hint}</Hint>}
      </View>
      <Tappable onPress={onAction} accessibilityLabel={`${action}: ${title}`}>
        <Text size="small" strong tone={tone}>
          {action}
        </Text>
      </Tappable>
    </Row>
    {children}
  </Card>
);

/**
 * Labels serve as keys and appear in the order they are written in the object. An undefined count
 * is shown as 0.
 */
export const Counters = ({ counts }: { counts: Record<string, number | undefined> }) => (
  <Row wrap gap={24} style={{ rowGap: 4 }}>
    {Object.entries(counts).map(([label, count = 0]) => (
      <Row key={label} gap={6}>
        <Text strong>{String(count)}</Text>
        <Hint>{label}</Hint>
      </Row>
    ))}
  </Row>
);
