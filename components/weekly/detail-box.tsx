import { StyleSheet } from "react-native";
import { Card, type Tint } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { Text } from "@/components/ui/text";

type Props = { label: string; text: string; tone?: Tint };

/** A part of a goal or an activity, such as its steps; nothing when there is no text. */
export function DetailBox({ label, text, tone = "primary" }: Props) {
  if (!text) return null;
  return (
    <Card tone={tone} style={styles.box}>
      <Text size="small" strong>
        {label}
      </Text>
      <DirectionOf text={text}>
        <Text>{text}</Text>
      </DirectionOf>
    </Card>
  );
}

const styles = StyleSheet.create({ box: { padding: 12, gap: 4, borderRadius: 14 } });
