/*
 * Shows the ready-made broadcast categories as a group of radio cards. The choice lives with the
 * parent: `chosen` comes in, and a press hands the whole category back through `onPress`. A
 * category that is not ready to send can still be pressed, and choosing it brings up the note that
 * goes with it.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { CheckMark } from "@/components/ui/check-mark";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { BROADCAST_CATEGORIES, type BroadcastCategory } from "@/lib/admin/broadcast-categories";
import { useTexts } from "@/lib/i18n/use-texts";
import { ChoiceField } from "./choice-field";

/**
 * Null means that no category is chosen, and then no card is marked. What a second press on the
 * chosen card does is for the parent to decide, as it is reported like the first.
 */
type Props = { chosen: BroadcastCategory | null; onPress: (category: BroadcastCategory) => void };

/** The ready-made audiences, each with a message of its own. */
export function CategoryCards({ chosen, onPress }: Props) {
  const { tx } = useTexts();
  return (
    <ChoiceField
      label={tx("Doelgroep", "Audience", "فئة الجمهور")}
      hint={tx(
        "Kies een kant-en-klare categorie met een vaste berichtvorm (basmala → bericht en gevraagde actie → hamd en salaam), of laat leeg om zelf te schrijven.",
        "Pick a ready-made category with a fixed message form (basmala → message and required action → hamd and salaam), or leave unselected to write your own.",
        "اختر فئة جاهزة برسالة بصيغة ثابتة (بسم الله ← الرسالة والإجراء المطلوب ← الحمد والسلام)، أو اترك بلا اختيار للتخصيص اليدوي.",
      )}
    >
      {BROADCAST_CATEGORIES.map((category) => (
        <CategoryCard
          key={category.key}
          category={category}
          isChosen={category.key === chosen?.key}
          onPress={() => onPress(category)}
        />
      ))}
    </ChoiceField>
  );
}

/**
 * Whether a card is chosen is worked out in the list by comparing keys, not objects, so a copy of
 * a category still matches its card.
 */
type CardProps = { category: BroadcastCategory; isChosen: boolean; onPress: () => void };

function CategoryCard({ category, isChosen, onPress }: CardProps) {
  const { tx } = useTexts();
  // The badge depends on `sendReady` alone, so it is visible before a choice is made. The red note
  // needs three things: the card is chosen, the category is not ready, and it has a note. A
  // category that is not ready and not chosen thus shows "Soon" and its description, and gains the
  // note once pressed and passed back as `chosen`.
  return (
    <Card onPress={onPress} chosen={isChosen} role="radio">
      <Row align="flex-start">
        <CheckMark shape="radio" checked={isChosen} />
        <View style={{ flex: 1, gap: 4 }}>
          <Text strong>{tx(...category.label)}</Text>
          {!category.sendReady && <StatusBadge title={tx("Binnenkort", "Soon", "قريبًا")} />}
          <Hint>{tx(...category.description)}</Hint>
          {isChosen && !category.sendReady && category.pendingNote && (
            <Text size="small" tone="error">
              {tx(...category.pendingNote)}
            </Text>
          )}
        </View>
      </Row>
    </Card>
  );
}
