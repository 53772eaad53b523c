/*
 * Lists the wives in the order of their turns, with arrows to move each one up or down. A move
 * swaps two neighbours and hands the complete new order to reorderRotation. The arrows at the ends
 * are disabled by what is on screen, and move checks the ends again in the state it gets.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { currentTurn, reorderRotation } from "@/lib/qasm/rotation";
import type { RotationProps } from "./rotation-props";

/** In which order the nights go round. */
export function OrderCard({ rotation, nameOf, act }: RotationProps) {
  const { tx } = useTexts();
  const { order } = rotation;
  const turn = currentTurn(rotation);
  if (order.length === 0) return null;

  /** Changes places with the wife above (-1) or below (1). */
  const move = (id: number, by: -1 | 1) =>
    act(`order-${by < 0 ? "up" : "down"}-${id}`, (state) => {
      // Looked up in the state that act passes, which may be newer than the order on screen.
      const at = state.order.indexOf(id);
      const other = state.order[at + by];
      // Both checks are needed: for an id that is gone, at is -1, and moving down would then find
      // the first wife as its neighbour.
      if (at < 0 || other === undefined) return state;
      // Moving 2 up in [1, 2, 3] finds 1 as the other and gives [2, 1, 3].
      const swapped = state.order.map((each) => (each === id ? other : each === other ? id : each));
      return reorderRotation(state, swapped);
    });

  // During welcome nights no chip is marked, since that turn stands outside the order.
  return (
    <Card>
      <Text size="heading">{tx("Volgorde van de verdeling", "Rotation order", "ترتيب القَسْم")}</Text>
      <View>
        {order.map((id, at) => (
          <Row key={id} gap={4}>
            <View style={{ flex: 1 }}>
              <Chip title={nameOf(id)} selected={turn?.wifeId === id && !turn.isInitialStay} />
            </View>
            <IconButton
              glyph="arrow-upward"
              label={`${nameOf(id)}: ${tx("eerder", "earlier", "تقديم")}`}
              disabled={at === 0}
              onPress={() => move(id, -1)}
            />
            <IconButton
              glyph="arrow-downward"
              label={`${nameOf(id)}: ${tx("later", "later", "تأخير")}`}
              disabled={at === order.length - 1}
              onPress={() => move(id, 1)}
            />
          </Row>
        ))}
      </View>
    </Card>
  );
}
