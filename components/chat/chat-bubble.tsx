import { createContext, type ReactNode, use, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { saidAloud } from "@/components/ui/said-aloud";
import { Text } from "@/components/ui/text";
import { SECOND_MS } from "@/constants/time";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

type Props = {
  /** Written by the reader: at the far end, in the primary colour. */
  own?: boolean;
  /** Takes the whole width, for what needs room. */
  wide?: boolean;
  /** Before the text, such as pictures. */
  above?: ReactNode;
  text?: string;
  /** A small line below, such as the time. */
  note?: string;
  /** More than plain text: stands between the text and the note. */
  children?: ReactNode;
};

/** Whether bubbles that come now are said aloud: not those with which a conversation opens. */
export const SaysArrivals = createContext(false);

export function ChatBubble({ own = false, wide = false, above, text, note, children }: Props) {
  const colors = useColors();
  const { tx } = useTexts();
  const [isArrival, setArrival] = useState(use(SaysArrivals) && !own);
  // Whatever is ticked or opened in it later would have all of it read again.
  useEffect(() => {
    const timer = setTimeout(() => setArrival(false), 2 * SECOND_MS);
    return () => clearTimeout(timer);
  }, []);
  const look = own
    ? { backgroundColor: colors.primary, borderColor: colors.primary }
    : { backgroundColor: colors.surface, borderColor: colors.border };

  return (
    <View
      {...(isArrival && saidAloud)}
      style={[styles.bubble, look, own ? styles.own : styles.others, wide && styles.wide]}
    >
      {above}
      {text && (
        // Its side alone tells who wrote it, which a screen reader can't see.
        <Text
          tone={own ? "onPrimary" : "text"}
          accessibilityLabel={own ? `${tx("U", "You", "أنت")}: ${text}` : undefined}
        >
          {text}
        </Text>
      )}
      {children}
      {note && (
        <Text size="small" align="end" tone={own ? "onPrimary" : "muted"} style={own && styles.faint}>
          {note}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { maxWidth: "80%", paddingHorizontal: 14, paddingVertical: 10, gap: 4, borderRadius: 20, borderWidth: 1 },
  own: { alignSelf: "flex-end", borderBottomEndRadius: 6 },
  others: { alignSelf: "flex-start", borderBottomStartRadius: 6 },
  wide: { width: "100%", maxWidth: "100%" },
  faint: { opacity: 0.85 },
});
