import { StyleSheet, View } from "react-native";
import { Glyph } from "@/components/ui/glyph";
import { saidAloud } from "@/components/ui/said-aloud";
import { Text } from "@/components/ui/text";

/** Stands where the server gave nothing: who opened the console without a right to it learns what to do. */
export function LoadHint({ text }: { text: string }) {
  return (
    <View style={styles.hint} role="alert" {...saidAloud}>
      <Glyph name="lock-outline" size={36} tone="error" />
      <Text tone="error" align="center">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { alignItems: "center", gap: 12, paddingVertical: 32, paddingHorizontal: 12 },
});
