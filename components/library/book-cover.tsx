/*
 * Draws a book's cover at the size its caller gives, or a glyph in a box of that same size when
 * BOOK_COVERS has no picture for the book.
 */
import { Image, StyleSheet, View, type ViewStyle } from "react-native";
import { Glyph } from "@/components/ui/glyph";
import { BOOK_COVERS } from "@/data/books/covers";
import { useColors } from "@/lib/theme/theme-provider";

type Props = { bookId: number; width: number; height: number };

/** The picture on a book's front, or a sign in its place. */
export function BookCover({ bookId, width, height }: Props) {
  // The "15" put behind the primary colour below is its alpha in hexadecimal, about 8%, so that
  // colour has to be a six-digit hex.
  const colors = useColors();
  // Book 32 is looked up as "book_32".
  const cover = BOOK_COVERS[`book_${bookId}`];
  const box: ViewStyle = { width, height };
  if (cover) return <Image source={cover} resizeMode="cover" style={[styles.cover, { width, height }]} aria-hidden />;
  return (
    <View style={[styles.cover, styles.sign, box, { backgroundColor: `${colors.primary}15` }]}>
      <Glyph name="menu-book" size={36} tone="primary" />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { borderRadius: 12, overflow: "hidden" },
  sign: { alignItems: "center", justifyContent: "center" },
});
