import { Platform, type TextStyle } from "react-native";
import { Text, type TextSize, type TextTone } from "./text";

type Props = {
  children: string;
  size?: TextSize;
  tone?: TextTone;
  align?: "start" | "center";
  style?: TextStyle;
};

/** A code that people compare or type over: letters of one width, from left to right in every language. */
export const CodeText = ({ style, ...text }: Props) => (
  <Text selectable style={[{ fontFamily: MONOSPACE, writingDirection: "ltr" }, style]} {...text} />
);

export const MONOSPACE = Platform.OS === "ios" ? "Menlo" : "monospace";
