import type { ColorValue, StyleProp, TextStyle } from "react-native";
import { Glyph, type GlyphName } from "./glyph";

const glyphs = {
  "house.fill": "home",
  "paperplane.fill": "send",
  "chevron.left.forwardslash.chevron.right": "code",
  "chevron.right": "chevron-right",
  calendar: "date-range",
  "person.2.fill": "people",
  "heart.text.square.fill": "favorite",
  "gearshape.fill": "settings",
  "brain.head.profile": "psychology",
  "clock.fill": "access-time",
  "leaf.fill": "eco",
  "star.fill": "star",
  "book.fill": "menu-book",
  "mosque.fill": "mosque",
  "ellipsis.circle.fill": "more-horiz",
  "person.3.fill": "groups",
  "child.fill": "child-care",
  "lightbulb.fill": "lightbulb",
  "bubble.left.and.bubble.right.fill": "chat",
  "waveform.circle.fill": "record-voice-over",
  "envelope.fill": "mail",
  "person.badge.plus": "person-add",
  "chart.bar.fill": "bar-chart",
  "doc.text.fill": "description",
  "newspaper.fill": "article",
  link: "link",
  "square.and.arrow.up": "share",
  "checkmark.circle.fill": "check-circle",
  "checkmark.circle": "radio-button-unchecked",
  checkmark: "check",
  "xmark.circle.fill": "cancel",
  "bell.fill": "notifications",
  pencil: "edit",
  "trash.fill": "delete",
  "plus.circle.fill": "add-circle",
  "arrow.right.circle.fill": "arrow-forward",
  "info.circle.fill": "info",
  "location.fill": "my-location",
  "map.fill": "map",
  "mappin.and.ellipse": "place",
  "arrow.triangle.turn.up.right.diamond.fill": "directions",
  "text.book.closed.fill": "auto-stories",
  "doc.text.magnifyingglass": "search",
  magnifyingglass: "search",
  "hands.sparkles.fill": "menu-book",
  "photo.fill": "photo",
  "camera.fill": "camera-alt",
  "doc.fill": "insert-drive-file",
} satisfies Record<string, GlyphName>;

export type IconSymbolName = keyof typeof glyphs;

type Props = { name: IconSymbolName; size?: number; color: ColorValue; style?: StyleProp<TextStyle> };

/** An icon by its symbol name; a name without a glyph draws nothing. */
export function IconSymbol({ name, size = 24, color, style }: Props) {
  const glyph = glyphs[name];
  return glyph ? <Glyph name={glyph} size={size} color={color} style={style} /> : null;
}
