import type { ImageSourcePropType } from "react-native";

/** The books with a picture; the others show a sign. */
export const BOOK_COVERS: Record<string, ImageSourcePropType | undefined> = {
  book_1: require("@/assets/images/covers/1.webp"),
  book_2: require("@/assets/images/covers/2.webp"),
  book_3: require("@/assets/images/covers/3.webp"),
  book_5: require("@/assets/images/covers/5.webp"),
  book_6: require("@/assets/images/covers/6.webp"),
  book_7: require("@/assets/images/covers/7.webp"),
  book_8: require("@/assets/images/covers/8.webp"),
  book_9: require("@/assets/images/covers/9.webp"),
  book_10: require("@/assets/images/covers/10.webp"),
};
