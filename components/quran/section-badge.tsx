/*
 * Draws a floating label that names the part of the Quran a page belongs to. The page number goes
 * through sectionLabelForPage once per render, while the opacity travels apart from React as a
 * shared value, so a swipe can fade the label without rendering it again. The gold lines appear
 * only on pages where a quarter or a sajda is found.
 */
import { StyleSheet, useWindowDimensions } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { sectionLabelForPage } from "@/lib/quran/section-label";

type Props = { page: number; opacity: SharedValue<number>; isDark: boolean };

/** The part of the Quran that a swipe leads to, over the pages that it moves. */
export function SectionBadge({ page, opacity, isDark }: Props) {
  const { tx, dig } = useTexts();
  // The badge hangs at a fifth of the window's height: 800 points high puts its top at 160. The
  // hook renders it anew when the window turns or resizes.
  const { height } = useWindowDimensions();
  const { juz, eighth, quarter, sajda } = sectionLabelForPage(page);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const backgroundColor = isDark ? "rgba(15,15,31,0.95)" : "rgba(27,67,50,0.95)";

  return (
    <Animated.View style={[styles.badge, { top: height * 0.2, backgroundColor }, fading]}>
      {quarter && <Line gold text="۞" />}
      <Text size="title" tone="onPrimary" align="center">
        {`${tx("Juz", "Juz", "الجزء")} ${dig(juz)}`}
      </Text>
      {quarter && <Line gold text={`${tx(...quarter.title)} ${dig(quarter.hizb)}`} />}
      <Line text={`${tx("Achtste", "Eighth", "الثُّمن")} ${dig(eighth)}/${dig(8)}`} />
      {sajda && <Line gold text={`۩ ${tx("Sajda", "Sajda", "سجدة")}`} />}
    </Animated.View>
  );
}

/**
 * The stylesheet below reads this colour while the module loads, so it has to be declared first.
 */
const GOLD = "#C4A35A";

const Line = ({ gold = false, text }: { gold?: boolean; text: string }) => (
  <Text strong tone="onPrimary" align="center" style={gold && { color: GOLD }}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    alignSelf: "center",
    minWidth: 160,
    maxWidth: "90%",
    gap: 2,
    paddingVertical: 14,
    paddingHorizontal: 24,
    borderWidth: 1.5,
    borderColor: GOLD,
    borderRadius: 20,
    pointerEvents: "none",
  },
});
