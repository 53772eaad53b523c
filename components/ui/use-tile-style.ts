import { useWindowDimensions, type ViewStyle } from "react-native";

/** For tiles and buttons in a `Row wrap`: two side by side, or one where the letters are too large for that `width`. */
export function useTileStyle(width: number): ViewStyle {
  const { fontScale } = useWindowDimensions();
  return { flexGrow: 1, flexBasis: "40%", minWidth: width * fontScale };
}
