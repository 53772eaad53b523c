/*
 * Fills the screen with a breathing logo, the app's name and three pulsing dots while the user
 * waits. The movements are declared as constants outside the component, so a new render reuses the
 * same objects; only the delay of each dot is added while drawing.
 */
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import { saidAloud } from "@/components/ui/said-aloud";
import { swing } from "@/constants/motion";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { type CSSStyle, MovingView } from "@/platform/moving-view";

const scaled = (scale: number) => ({ transform: [{ scale }] });

const fadeIn: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 500,
  animationFillMode: "both",
};

/**
 * Two animations in a row, matched by their place in each list. The first swells from 0.9 to 1.05
 * once; the second takes over at 1200 ms from that same 1.05, so there is no jump, and swings to
 * 0.95 and back without end. The second has no fill mode, because it would otherwise hold 1.05
 * during its delay and hide the first.
 */
const breathe: CSSStyle<ViewStyle> = {
  animationName: [
    { from: scaled(0.9), to: scaled(1.05) },
    { from: scaled(1.05), to: scaled(0.95) },
  ],
  animationDuration: [1200, 1200],
  animationDelay: [0, 1200],
  animationIterationCount: [1, "infinite"],
  animationDirection: ["normal", "alternate"],
  animationFillMode: ["both", "none"],
  animationTimingFunction: swing,
};

/**
 * Alternating makes a full beat 1200 ms: 600 up and 600 down.
 */
const pulse: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0.3, ...scaled(0.4) }, to: { opacity: 1, ...scaled(1) } },
  animationDuration: 600,
  animationIterationCount: "infinite",
  animationDirection: "alternate",
  animationFillMode: "both",
  animationTimingFunction: swing,
};

/** Stands in while the stored sign-in is read or the user is on the way to another screen. */
export function LoadingScreen() {
  const { t, tx } = useTexts();
  const colors = useColors();

  // The two characters put behind the primary colour are its opacity in hex: 0A is about 4%, 1A
  // about 10%. This needs a colour written as # and six digits.
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]} {...saidAloud}>
      <View style={[styles.circle, styles.upperRight, { backgroundColor: `${colors.primary}0A` }]} />
      <View style={[styles.circle, styles.lowerLeft, { backgroundColor: `${colors.primary}0A` }]} />

      <MovingView style={fadeIn}>
        <MovingView style={[styles.logo, { backgroundColor: `${colors.primary}1A` }, breathe]}>
          <Text style={styles.seedling}>🌱</Text>
        </MovingView>
      </MovingView>
      <Text style={[styles.name, { color: colors.text }]}>Veltari</Text>
      <Text style={[styles.subtitle, { color: colors.muted }]}>{t("app.subtitle")}</Text>
      <View style={styles.dots}>
        {[0, 200, 400].map((delay) => (
          <PulsingDot key={delay} delay={delay} color={colors.primary} />
        ))}
      </View>
      <Text style={{ color: colors.muted }}>{tx("Laden...", "Loading...", "جارٍ التحميل...")}</Text>
    </View>
  );
}

/**
 * The delay comes after `pulse` in the list, as later styles win. With 0, 200 and 400 ms the dots
 * stay a sixth of a beat apart, and the fill mode keeps a waiting dot small and faint.
 */
function PulsingDot({ delay, color }: { delay: number; color: string }) {
  return <MovingView style={[styles.dot, { backgroundColor: color }, pulse, { animationDelay: delay }]} />;
}

/**
 * The circles stick out past their corners and `overflow` cuts them off: the upper one shows 320 -
 * 110 = 210 of its width.
 */
const styles = StyleSheet.create({
  screen: { position: "absolute", inset: 0, alignItems: "center", justifyContent: "center", overflow: "hidden" },
  circle: { position: "absolute", width: 320, height: 320, borderRadius: 160 },
  upperRight: { top: -110, right: -110 },
  lowerLeft: { bottom: -130, left: -130 },
  logo: { width: 112, height: 112, borderRadius: 56, alignItems: "center", justifyContent: "center" },
  seedling: { fontSize: 52 },
  name: { marginTop: 24, fontSize: 30, fontWeight: "700" },
  subtitle: { marginTop: 4, fontSize: 15 },
  dots: { flexDirection: "row", gap: 8, marginTop: 32, marginBottom: 12 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
