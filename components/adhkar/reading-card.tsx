import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { QuotedText } from "./quoted-text";

type Props = {
  text: string;
  /** In Latin letters. */
  sound?: string;
  translation?: string;
  /** How often it is said. */
  times?: number;
  /** Where it belongs. */
  place?: ReactNode;
  open: boolean;
  onToggle: () => void;
  /** What is told of it, while it is open. */
  children?: ReactNode;
};

/** A dhikr to read, that opens to tell more. */
export function ReadingCard({ text, sound, translation, times = 1, place, open, onToggle, children }: Props) {
  return (
    <Card onPress={onToggle} aria-expanded={open}>
      {times > 1 && (
        <Row>
          <StatusBadge title={`${times}x`} tone="primary" />
        </Row>
      )}
      <QuotedText text={text} />
      {sound && <Text style={styles.sound}>{sound}</Text>}
      {translation && <Text>{translation}</Text>}
      {place}
      {open && children}
    </Card>
  );
}

/** A part of what an open card tells, with its name. */
export function Detail({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.detail}>
      <Text size="small" strong tone="primary">
        {title}
      </Text>
      {children}
    </View>
  );
}

/** Which one of a list is open; another tap closes it. */
export function useOneOpen<Id>() {
  const [openId, setOpenId] = useState<Id | null>(null);
  const toggle = (id: Id) => setOpenId((latest) => (latest === id ? null : id));
  return { openId, toggle };
}

const styles = StyleSheet.create({ sound: { fontStyle: "italic" }, detail: { gap: 4 } });
