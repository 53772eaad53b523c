/*
 * Draws a tinted box with an icon and a line of text, all in the one colour that `kind` picks. The
 * kind also decides how it is announced: an error is an alert, a success or warning a status, and
 * info gets neither role nor live region.
 */
import { StyleSheet } from "react-native";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { Glyph } from "./glyph";
import { Row } from "./row";
import { saidAloud } from "./said-aloud";
import { Text } from "./text";

/**
 * Each `tone` serves twice, as a key of the readable colours and as the tone of `Text`, so it has
 * to exist in both.
 */
const kinds = {
  error: { tone: "error", glyph: "error-outline" },
  success: { tone: "success", glyph: "check-circle-outline" },
  warning: { tone: "warning", glyph: "warning-amber" },
  info: { tone: "primary", glyph: "info-outline" },
} as const;

type Props = { kind?: keyof typeof kinds; text?: string | null; centered?: boolean };

/** What a form or section has to say: aloud, unless it only informs. Draws nothing while there is no text. */
export function Message({ kind = "error", text, centered = false }: Props) {
  const { tone, glyph } = kinds[kind];
  const color = useReadableColors()[tone];
  if (!text) return null;
  // The two digits added to the colour are its opacity in hex, about 7%, which only works on a
  // colour written as `#rrggbb`.
  return (
    <Row
      gap={10}
      {...(kind !== "info" && { role: kind === "error" ? "alert" : "status", ...saidAloud })}
      style={[styles.message, centered && styles.centered, { backgroundColor: `${color}12` }]}
    >
      <Glyph name={glyph} size={20} color={color} />
      <Text
        size="small"
        tone={tone}
        align={centered ? "center" : "start"}
        style={centered ? styles.shrink : styles.fill}
      >
        {text}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  message: { padding: 12, borderRadius: 14 },
  centered: { justifyContent: "center" },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
});
