import MaterialIcons from "@expo/vector-icons/MaterialIcons";
import { useEffect, useEffectEvent, useState } from "react";
import { Animated, Platform, StyleSheet } from "react-native";
import { Text } from "./text";
import { useDirection } from "./use-direction";

const kinds = {
  success: { color: "#1B4332", glyph: "cloud-done" },
  error: { color: "#B91C1C", glyph: "error" },
  info: { color: "#1E40AF", glyph: "info" },
} as const;

type Props = {
  visible: boolean;
  message: string;
  type?: keyof typeof kinds;
  onHide?: () => void;
  duration?: number;
};

/** The outcome of an action, for a moment, near the bottom of the screen. Touches pass through it. */
export function SyncToast({ visible, message, type = "success", onHide, duration = 3500 }: Props) {
  const { row } = useDirection();
  const [offset] = useState(() => new Animated.Value(100));
  const [opacity] = useState(() => new Animated.Value(0));

  const move = (toOffset: number, toOpacity: number, ms: number) => {
    const timing = { duration: ms, useNativeDriver: Platform.OS !== "web" };
    return Animated.parallel([
      Animated.timing(offset, { toValue: toOffset, ...timing }),
      Animated.timing(opacity, { toValue: toOpacity, ...timing }),
    ]);
  };
  const slideIn = useEffectEvent(() => move(0, 1, 300).start());
  const slideOut = useEffectEvent(() => move(100, 0, 250).start(({ finished }) => finished && onHide?.()));
  const lifetime = useEffectEvent(() => duration);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another message starts its time anew
  useEffect(() => {
    if (!visible) return;
    slideIn();
    const timer = setTimeout(() => slideOut(), lifetime());
    return () => {
      clearTimeout(timer);
      offset.stopAnimation();
      opacity.stopAnimation();
    };
  }, [visible, message]);

  if (!visible) return null;
  const { color, glyph } = kinds[type] ?? kinds.info;
  return (
    <Animated.View
      role="status"
      accessibilityLiveRegion="polite"
      style={[
        styles.toast,
        { flexDirection: row, backgroundColor: color, opacity, transform: [{ translateY: offset }] },
      ]}
    >
      <MaterialIcons name={glyph} size={22} color="#FFFFFF" />
      <Text strong tone="onPrimary" numberOfLines={2} style={{ flexShrink: 1 }}>
        {message}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: "absolute",
    bottom: 90,
    left: 20,
    right: 20,
    zIndex: 100,
    pointerEvents: "none",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 16,
    boxShadow: "0 8px 24px #00000033",
  },
});
