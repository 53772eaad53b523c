import { createContext, useContext } from "react";
import {
  Text as NativeText,
  Platform,
  StyleSheet,
  type TextProps,
  type TextStyle,
  useWindowDimensions,
} from "react-native";
import { afterName, runningFrom } from "@/lib/i18n/bidi";
import { widestWord } from "@/lib/i18n/text-width";
import { ON_PRIMARY } from "@/lib/theme/colors";
import { ARABIC_FONTS } from "@/lib/theme/fonts";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { OWN_SIDES, useDirection } from "./use-direction";

export type TextSize = "display" | "title" | "heading" | "body" | "small";
export type TextTone = "text" | "muted" | "primary" | "success" | "warning" | "error" | "onPrimary";

type Props = Omit<TextProps, "className"> & {
  size?: TextSize;
  tone?: TextTone;
  strong?: boolean;
  align?: "start" | "center" | "end";
};

/** Every text of the app: few sizes, readable colours, aligned to the reading direction. */
export function Text({
  size = "body",
  tone = "text",
  strong,
  align = "start",
  style,
  children,
  maxFontSizeMultiplier,
  ...text
}: Props) {
  const { isRTL, start, end, writing } = useDirection();
  const color = useTone(tone);
  const look: TextStyle = {
    color,
    textAlign: align === "start" ? start : align === "end" ? end : "center",
    ...(writing && { writingDirection: writing }),
    // Arabic letters reach further up and down.
    lineHeight: Math.round(lineHeights[size] * (isRTL ? 1.15 : 1)),
  };
  const isTitle = size === "display" || size === "title";
  const room = useContext(Room);
  const words = [children].flat().filter((part) => typeof part === "string");
  const ownLimit = largestScale(words.join(""), room, size);
  const largest = text.allowFontScaling === false ? 1 : Math.min(maxFontSizeMultiplier ?? ownLimit, ownLimit);

  return (
    <NativeText
      role={isTitle ? "heading" : undefined}
      style={[OWN_SIDES, fonts, sizes[size], strong && sizes.strong, look, style]}
      maxFontSizeMultiplier={largest}
      {...(Platform.OS === "web" && { dataSet: { largest } })}
      {...text}
    >
      {typeof children === "string" ? (writing ? runningFrom : afterName)(start, children) : children}
    </NativeText>
  );
}

/** What explains something, below it. */
export const Hint = (text: Omit<Props, "size" | "tone">) => <Text size="small" tone="muted" {...text} />;

export function useTone(tone: TextTone) {
  const colors = useColors();
  const readable = useReadableColors();
  if (tone === "text") return colors.text;
  return tone === "onPrimary" ? ON_PRIMARY : readable[tone];
}

/** Letters as large as those of a page's title are legible as they are. */
const LARGEST_SCALE = { display: 1.2, title: 2, heading: 2, body: 2, small: 2 };
/** What a narrow phone has for words with nothing beside them. */
export const USUAL_ROOM = 280;
/** How wide the words of a column can be: see `Words`. */
export const Room = createContext(USUAL_ROOM);
/** The letters of paragraphs grow alike, whatever words are in them. */
const LONGEST_LABEL = 80;

/** How far the phone's setting for larger text may enlarge a text, so that its longest word stays whole. */
export function largestScale(text: string, room: number, size: TextSize): number {
  if (text.length > LONGEST_LABEL) return LARGEST_SCALE[size];
  return Math.max(1, Math.min(room / (widestWord(text) * sizes[size].fontSize), LARGEST_SCALE[size]));
}

/** How wide a column has to be for a text. What stands beside it goes below, before it breaks a word in two. */
export function useRoomFor(text: string, size: TextSize): number {
  const { fontScale } = useWindowDimensions();
  return widestWord(text) * sizes[size].fontSize * fontScale;
}

/** Those of the system. Where it is none of these, Arial is as wide as the letters of a phone. */
const fonts = Platform.OS === "web" && {
  fontFamily: `-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Arial, system-ui, "Noto Sans Arabic", ${ARABIC_FONTS}`,
};

const lineHeights = { display: 38, title: 30, heading: 24, body: 24, small: 20 };

const sizes = StyleSheet.create({
  display: { fontSize: 30, fontWeight: "700" },
  title: { fontSize: 22, fontWeight: "700" },
  heading: { fontSize: 17, fontWeight: "600" },
  body: { fontSize: 16 },
  small: { fontSize: 14 },
  strong: { fontWeight: "600" },
});
