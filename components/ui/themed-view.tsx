import { View, type ViewProps } from "react-native";

/** A view on the theme's background; the caller's class names win. */
export function ThemedView({ className = "", ...view }: ViewProps) {
  return <View className={`themed ${className}`} {...view} />;
}
