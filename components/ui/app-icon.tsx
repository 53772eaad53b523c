import { Image } from "react-native";

/** The app's icon with rounded corners, in the middle of its line. */
export function AppIcon({ size }: { size: number }) {
  return (
    <Image
      source={require("@/assets/images/icon.png")}
      aria-hidden
      accessibilityIgnoresInvertColors
      style={{ width: size, height: size, borderRadius: size * 0.22, alignSelf: "center" }}
    />
  );
}
