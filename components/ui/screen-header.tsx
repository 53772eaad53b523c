import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { IconButton } from "./icon-button";
import { Row } from "./row";
import { Text } from "./text";

type Props = {
  title: string;
  subtitle?: string;
  back?: boolean;
  onBack?: () => void;
  /** At the far end, such as an icon button. */
  action?: ReactNode;
};

export function ScreenHeader({ title, subtitle, back = true, onBack, action }: Props) {
  return (
    <Row gap={4} style={styles.header}>
      {back && <BackButton onPress={onBack} />}
      <View style={[styles.title, !back && styles.atEdge]}>
        <Text size="title">{title}</Text>
        {subtitle && (
          <Text size="small" tone="muted">
            {subtitle}
          </Text>
        )}
      </View>
      {action}
    </Row>
  );
}

/** Goes back, or home from a screen that a link opened with nothing beneath it. */
export function BackButton({ onPress }: { onPress?: () => void }) {
  const { tx, isRTL } = useTexts();
  return (
    <IconButton
      label={tx("Terug", "Back", "رجوع")}
      glyph={isRTL ? "arrow-forward" : "arrow-back"}
      onPress={onPress ?? (() => goBackOr("/"))}
    />
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 60, paddingVertical: 6, paddingHorizontal: 8 },
  title: { flex: 1 },
  atEdge: { paddingHorizontal: 12 },
});
