/*
 * Shows a coloured message that slides in, stays for its duration, slides out and then calls
 * `onHide`. The caller owns `visible` and is expected to turn it off on that call; the only state
 * here is whether the toast is on its way out.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import { easeOut } from "@/constants/motion";
import type { ToastKind } from "@/lib/dialogs/toast";
import { type CSSStyle, MovingView } from "@/platform/moving-view";
import { Glyph, type GlyphName } from "./glyph";
import { saidAloud } from "./said-aloud";
import { Text } from "./text";

const kinds = {
  success: { color: "#1B4332", glyph: "cloud-done" },
  error: { color: "#B91C1C", glyph: "error" },
  info: { color: "#1E40AF", glyph: "info" },
} as const satisfies Record<ToastKind, { color: string; glyph: GlyphName }>;

/**
 * Used by both the timer and the animation, so that `onHide` comes when the slide out has run its
 * length.
 */
const SLIDE_OUT_MS = 250;

type Props = {
  visible: boolean;
  message: string;
  type?: ToastKind;
  onHide?: () => void;
  duration?: number;
};

/** The outcome of an action, for a moment, near the bottom of the screen. Touches pass through it. */
export function SyncToast({ visible, message, type = "success", onHide, duration = 3500 }: Props) {
  const [leaving, setLeaving] = useState(false);
  // Read through effect events, a new `duration` or `onHide` from the parent doesn't start the
  // time again, and the timer still calls the latest `onHide`.
  const lifetime = useEffectEvent(() => duration);
  const hide = useEffectEvent(() => onHide?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: another message starts its time anew
  useEffect(() => {
    // A new message may arrive during the slide out; without this it would go on leaving.
    setLeaving(false);
    if (!visible) return;
    const ms = lifetime();
    const timers = [setTimeout(() => setLeaving(true), ms), setTimeout(() => hide(), ms + SLIDE_OUT_MS)];
    // Runs before the next message's timers are set, and when the toast is hidden or unmounted, so
    // an old timer can't hide a newer message.
    return () => timers.forEach(clearTimeout);
  }, [visible, message]);

  // Turning `visible` off removes the toast at once, without the slide out.
  if (!visible) return null;
  const { color, glyph } = kinds[type] ?? kinds.info;
  return (
    <MovingView
      role="status"
      {...saidAloud}
      style={[styles.toast, { backgroundColor: color }, leaving ? slideOut : slideIn]}
    >
      <Glyph name={glyph} size={22} color="#FFFFFF" />
      <Text strong tone="onPrimary" numberOfLines={2} style={{ flexShrink: 1 }}>
        {message}
      </Text>
    </MovingView>
  );
}

const below = { opacity: 0, transform: [{ translateY: 100 }] };
const inPlace = { opacity: 1, transform: [{ translateY: 0 }] };

const slideIn: CSSStyle<ViewStyle> = {
  animationName: { from: below, to: inPlace },
  animationDuration: 300,
  animationTimingFunction: easeOut,
  animationFillMode: "both",
};
const slideOut: CSSStyle<ViewStyle> = {
  animationName: { from: inPlace, to: below },
  animationDuration: SLIDE_OUT_MS,
  animationFillMode: "both",
};

const styles = StyleSheet.create({
  toast: {
    position: "absolute",
    bottom: 90,
    left: 20,
    right: 20,
    zIndex: 100,
    pointerEvents: "none",
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 16,
    boxShadow: "0 8px 24px #00000033",
  },
});
