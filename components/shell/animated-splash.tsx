/*
 * Covers the app with an opening animation and reports when it is over. The parts come in one
 * after another by their delays: the logo at once, then the Arabic name, the divider and the Latin
 * name, until the whole cover fades. The end is told by a timer and not by the animations, so
 * their times must be kept in step by hand.
 */
import { useEffect, useEffectEvent } from "react";
import { Image, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from "react-native";
import { easeIn, easeOut, easeOutBack } from "@/constants/motion";
import { type CSSStyle, MovingView } from "@/platform/moving-view";

/**
 * Equals the delay and duration of `fadeAway`: 2800 + 400. A shorter time would cut the fade off,
 * a longer one would keep an invisible cover mounted.
 */
const SPLASH_MS = 3200;

/**
 * The fill mode holds `from` during the delay; without it a part would be visible before its turn
 * and then jump back.
 */
const enter = (from: object, delay: number, duration: number, curve = easeOut): CSSStyle<ViewStyle> => ({
  animationName: { from, to: { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] } },
  animationDelay: delay,
  animationDuration: duration,
  animationTimingFunction: curve,
  animationFillMode: "both",
});

const appear = (duration: number): CSSStyle<ViewStyle> => ({
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: duration,
  animationTimingFunction: easeOut,
  animationFillMode: "both",
});

/**
 * Kept apart from `appear`, on a nested view, because scale and opacity differ in duration and
 * curve.
 */
const grow: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ scale: 0.6 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 800,
  animationTimingFunction: easeOutBack,
  animationFillMode: "both",
};

/**
 * The last part is in place at 1000 + 400 = 1400 ms, so the full picture stands still for another
 * 1400 ms.
 */
const fadeAway: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDelay: 2800,
  animationDuration: 400,
  animationTimingFunction: easeIn,
  animationFillMode: "both",
};

/**
 * The scale that doesn't change is written out so that the transform has the same steps in the
 * same order as in `enter`.
 */
const risingFrom = (offset: number) => ({ opacity: 0, transform: [{ translateY: offset }, { scale: 1 }] });
const growingFrom = (scale: number) => ({ opacity: 0, transform: [{ translateY: 0 }, { scale }] });

/** Plays once over the whole screen, then calls `onFinish`. All movement is declared here and run by the platform. */
export function AnimatedSplash({ onFinish }: { onFinish: () => void }) {
  const { width, height } = useWindowDimensions();
  const shorter = Math.min(width, height);
  // Measured by the shorter side, so it fits in landscape too: a screen of 400 by 800 gives 180.
  const logo = shorter * 0.45;

  // The timer starts once, on mount. A new `onFinish` from a later render is still the one called,
  // without starting the time again.
  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    const timer = setTimeout(() => finish(), SPLASH_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <MovingView testID="splash" style={[styles.cover, fadeAway]} accessibilityLabel="Veltari">
      <MovingView style={appear(600)}>
        <MovingView style={grow}>
          <Image
            source={require("@/assets/images/icon.png")}
            style={{ width: logo, height: logo, borderRadius: logo / 2 }}
          />
        </MovingView>
      </MovingView>
      <MovingView style={enter(risingFrom(20), 500, 500)}>
        <Text style={styles.arabicName}>فيلتاري</Text>
      </MovingView>
      <MovingView style={[styles.divider, { width: shorter * 0.4 }, enter(growingFrom(0.5), 800, 400)]}>
        <View style={styles.line} />
        <Text style={styles.crescent}>☽</Text>
        <View style={styles.line} />
      </MovingView>
      <MovingView style={enter(risingFrom(10), 1000, 400)}>
        <Text style={styles.latinName}>V E L T A R I</Text>
      </MovingView>
    </MovingView>
  );
}

const gold = "#C4A35A";

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    inset: 0,
    zIndex: 10,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    // That of the platform's own splash, which stands before this one.
    backgroundColor: "#F8FAF9",
  },
  arabicName: { marginTop: 12, fontSize: 40, lineHeight: 60, fontWeight: "700", color: "#1B4332" },
  divider: { flexDirection: "row", alignItems: "center", gap: 10 },
  line: { flex: 1, height: 1, backgroundColor: gold },
  crescent: { fontSize: 18, color: gold },
  latinName: { fontSize: 16, letterSpacing: 2, color: "#6B7B72" },
});
