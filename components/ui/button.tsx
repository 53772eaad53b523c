import { ActivityIndicator, StyleSheet, View } from "react-native";
import { laidOver } from "@/lib/theme/ink";
import { useColors } from "@/lib/theme/theme-provider";
import { Glyph, type GlyphName } from "./glyph";
import { Row } from "./row";
import { Tappable, type TappableProps } from "./tappable";
import { Text, type TextTone, useTone } from "./text";

type Props = Omit<TappableProps, "children"> & {
  title: string;
  /** "success" tells for a moment that what was pressed is done; "alarm" calls for help. */
  kind?: "primary" | "secondary" | "danger" | "success" | "alarm";
  glyph?: GlyphName;
  /** Shows a spinner and takes no taps. */
  busy?: boolean;
  /** What it says meanwhile, beside the spinner. */
  busyTitle?: string;
};

const tones = {
  primary: "onPrimary",
  secondary: "primary",
  danger: "error",
  success: "success",
  alarm: "onPrimary",
} satisfies Record<string, TextTone>;

/** White letters stand out on it in both schemes. */
const ALARM_RED = "#DC2626";

export function Button({ title, kind = "primary", glyph, busy = false, busyTitle, ...control }: Props) {
  const { disabled, style, ...tappable } = control;
  const progress = busy ? busyTitle : undefined;
  const colors = useColors();
  const color = useTone(tones[kind]);
  // Also on a card with a colour of its own.
  const soft = (tint: string) => ({
    backgroundColor: laidOver(colors.surface, tint, 0.07),
    borderColor: laidOver(colors.surface, tint, 0.25),
  });
  const look = {
    primary: { backgroundColor: colors.primary, borderColor: colors.primary },
    secondary: { backgroundColor: colors.surface, borderColor: colors.border },
    danger: soft(colors.error),
    success: soft(colors.success),
    alarm: { backgroundColor: ALARM_RED, borderColor: ALARM_RED },
  }[kind];

  return (
    <Tappable
      // Android writes "busy" into the name of a control, and takes it back only from one that was given.
      accessibilityLabel={progress ?? title}
      aria-busy={busy}
      disabled={disabled || busy}
      style={[styles.button, look, style]}
      {...tappable}
    >
      <Row gap={8} style={[styles.content, busy && !progress && { opacity: 0 }]}>
        {progress && <ActivityIndicator color={color} />}
        {glyph && !progress && <Glyph name={glyph} size={20} tone={tones[kind]} />}
        <Text strong tone={tones[kind]} align="center" style={{ flexShrink: 1 }}>
          {progress ?? title}
        </Text>
      </Row>
      {busy && !progress && (
        <View style={styles.spinner}>
          <ActivityIndicator color={color} />
        </View>
      )}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 54, paddingVertical: 12, paddingHorizontal: 20, borderRadius: 16, borderWidth: 1 },
  content: { justifyContent: "center" },
  spinner: { position: "absolute", inset: 0, alignItems: "center", justifyContent: "center" },
});
