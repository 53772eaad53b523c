import { type ReactNode, use } from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { easeOut } from "@/constants/motion";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { type CSSStyle, MovingView } from "@/platform/moving-view";
import { COLUMN } from "./column";
import { IconButton } from "./icon-button";
import { Overlay } from "./overlay";
import { Row } from "./row";
import { Text } from "./text";

type Props = {
  visible: boolean;
  /** Asked for by the cross, the dimmed screen behind and the back button. */
  onClose: () => void;
  title?: string;
  children: ReactNode;
};

/** A small task or choice over the present screen, within reach of the thumb. It scrolls when it is taller than that. */
export function BottomSheet({ visible, onClose, title, children }: Props) {
  return (
    <SheetFrame title={title} visible={visible} onBack={onClose} onTapOutside={onClose}>
      <SheetHeader title={title} onClose={onClose} />
      <ScrollView style={styles.body} contentContainerStyle={{ gap: 12 }} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    </SheetFrame>
  );
}

type FrameProps = {
  /** For screen readers. */
  title?: string;
  visible: boolean;
  onBack?: () => void;
  onTapOutside?: () => void;
  minHeight?: `${number}%`;
  maxHeight?: `${number}%`;
  /** Instead of the scheme's own background. */
  background?: string;
  children: ReactNode;
};

/** The sheet itself and the dimmed screen behind it. */
export function SheetFrame({
  title,
  visible,
  onBack,
  onTapOutside,
  minHeight,
  maxHeight = "88%",
  background,
  children,
}: FrameProps) {
  const colors = useColors();
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const look = {
    minHeight,
    maxHeight,
    backgroundColor: background ?? colors.background,
    borderColor: colors.border,
    paddingBottom: 20 + bottomInset,
  };

  return (
    <Overlay place="bottom" title={title} visible={visible} onBack={onBack} onTapOutside={onTapOutside}>
      <MovingView style={[styles.sheet, look, rise]}>{children}</MovingView>
    </Overlay>
  );
}

/** What it is about, and the cross that closes it. */
export function SheetHeader({ title, onClose }: { title?: string; onClose: () => void }) {
  const { tx } = useTexts();
  return (
    <Row>
      <View style={{ flex: 1 }}>{title && <Text size="title">{title}</Text>}</View>
      <IconButton label={tx("Sluiten", "Close", "إغلاق")} glyph="close" tone="muted" onPress={onClose} />
    </Row>
  );
}

const rise: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ translateY: 240 }] }, to: { transform: [{ translateY: 0 }] } },
  animationDuration: 260,
  animationTimingFunction: easeOut,
};

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  sheet: {
    ...COLUMN,
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
