import { StyleSheet, View, type ViewProps } from "react-native";
import { useColors } from "@/lib/theme/theme-provider";
import { Tappable } from "./tappable";

type Props = ViewProps & { onPress?: () => void };

/** A soft surface that holds what belongs together; with `onPress` all of it is one button. */
export function Card({ onPress, style, className, ...view }: Props) {
  const colors = useColors();
  const look = [styles.card, { backgroundColor: colors.surface, borderColor: colors.border }, style];
  if (onPress) return <Tappable onPress={onPress} style={look} {...view} />;
  return <View className={className} style={look} {...view} />;
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, borderRadius: 20, borderWidth: 1 },
});
