import { useContext } from "react";
import { Platform, type TextStyle } from "react-native";
import { largestScale, Room, Text, type TextSize, type TextTone } from "./text";

type Props = {
  children: string;
  size?: TextSize;
  tone?: TextTone;
  align?: "start" | "center";
  style?: TextStyle;
};

/** A code that people compare or type over: letters of one width, from left to right in every language, on one line. */
export function CodeText({ size = "body", style, ...text }: Props) {
  const code = text.children;
  const room = useContext(Room) - code.length * (style?.letterSpacing ?? 0);
  return (
    <Text
      selectable
      size={size}
      // A phone would break it anywhere, and a browser at its hyphen.
      maxFontSizeMultiplier={largestScale(code.replaceAll("-", "0"), room, size)}
      style={[{ fontFamily: MONOSPACE, writingDirection: "ltr" }, style]}
      {...text}
    />
  );
}

export const MONOSPACE = Platform.OS === "ios" ? "Menlo" : "monospace";
