/** "2:255" names the 255th verse of the second surah. */
export const verseKeyOf = (surah: number, ayah: number) => `${surah}:${ayah}`;

export function parseVerseKey(verseKey: string) {
  const [surah, ayah] = verseKey.split(":");
  return { surah: Number.parseInt(surah, 10), ayah: Number.parseInt(ayah, 10) };
}

/** Grows with a verse's place in the mushaf. No surah has a thousand verses. */
export function verseOrder(verseKey: string) {
  const { surah, ayah } = parseVerseKey(verseKey);
  return surah * 1000 + ayah;
}

/** The sign that ends a verse. Many fonts draw it wider than its place, over the last letter before it. */
export const verseSign = (number: string | number) => `\u00a0\u00a0\u06dd${number}`;
