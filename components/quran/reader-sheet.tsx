import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SheetFrame } from "@/components/ui/bottom-sheet";
import { Button } from "@/components/ui/button";
import { useTexts } from "@/lib/i18n/use-texts";
import { chromeOf, type MushafTheme } from "@/lib/quran/settings";
import { OwnScheme, useColors } from "@/lib/theme/theme-provider";

type Props = {
  /** For screen readers. */
  title: string;
  visible: boolean;
  /** Asked for by the button below and the dimmed page above. */
  onClose: () => void;
  /** The phone's back button. Without it the sheet stays. */
  onBack?: () => void;
  theme: MushafTheme;
  children: ReactNode;
};

/** What is known of a verse or a word, over the lower part of the page and in its colours. */
export const ReaderSheet = ({ theme, ...sheet }: Props) => (
  <OwnScheme scheme={theme.isDark ? "dark" : "light"}>
    <Sheet background={chromeOf(theme).dialog} {...sheet} />
  </OwnScheme>
);

function Sheet({
  title,
  visible,
  onClose,
  onBack,
  background,
  children,
}: Omit<Props, "theme"> & { background: string }) {
  const { tx } = useTexts();
  const colors = useColors();
  // A phone held sideways has no room to show the page as well.
  const isLow = useWindowDimensions().height < 500;
  return (
    <SheetFrame
      title={title}
      visible={visible}
      onBack={onBack}
      onTapOutside={onClose}
      minHeight="50%"
      maxHeight={isLow ? "96%" : "80%"}
      background={background}
    >
      <View style={[styles.handle, { backgroundColor: colors.border }]} />
      {children}
      <Button kind="secondary" title={tx("Sluiten", "Close", "إغلاق")} onPress={onClose} />
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  handle: { width: 40, height: 4, borderRadius: 2, alignSelf: "center" },
});
