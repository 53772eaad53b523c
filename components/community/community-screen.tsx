/*
 * Holds what community screens share: a scrolling frame with a title, and a list of cards that
 * explain something with an icon, a title and a description.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import type { InformationCard } from "@/data/community";
import { useTexts } from "@/lib/i18n/use-texts";

export const CommunityScreen = ({ title, children }: { title: string; children: ReactNode }) => (
  <ScrollScreen title={title}>{children}</ScrollScreen>
);

/** What such a group is good for. */
export function InformationCards({ title, cards }: { title: string; cards: InformationCard[] }) {
  // The texts of a card are lists with one entry per language, spread into tx. The icon doubles as
  // the React key, so two cards of one list can't have the same icon.
  const { tx } = useTexts();
  return (
    <>
      <Text size="heading">{title}</Text>
      {cards.map((card) => (
        <Card key={card.icon}>
          <Row align="flex-start">
            <Text size="heading" role="none">
              {card.icon}
            </Text>
            <View style={{ flex: 1 }}>
              <Text strong>{tx(...card.title)}</Text>
              <Text tone="muted">{tx(...card.description)}</Text>
            </View>
          </Row>
        </Card>
      ))}
    </>
  );
}
