import type { AdhkarCategory, AdhkarItem } from "@/data/adhkar/types";
import { asTyped } from "@/lib/i18n/as-typed";
import { normAr } from "./arabic";

export type AdhkarSearchEntry = {
  item: AdhkarItem;
  category: AdhkarCategory;
  arabic: string;
  latin: string[];
  sound: string;
};

/** Every item in its order, ready to be searched: build it once. */
export const buildSearchIndex = (categories: readonly AdhkarCategory[]): AdhkarSearchEntry[] =>
  categories.flatMap((category) =>
    category.adhkar.map((item) => ({
      item,
      category,
      arabic: normAr(item.text),
      latin: [item.translit, item.textNL, item.textEN].map((text) => asTyped(text ?? "")),
      // A translation may tell a name, such as that of a verse.
      sound: soundOf([item.translit, item.textEN].join(" ")),
    })),
  );

/** What holds the words in Arabic or, outside Arabic, in a transliteration or translation. */
export function searchAdhkar(index: AdhkarSearchEntry[], query: string, language: string): AdhkarSearchEntry[] {
  const typed = query.trim();
  if (!typed) return [];
  const arabic = normAr(typed);
  const latin = asTyped(typed);
  const isLatin = language !== "ar" && /[a-z0-9]/.test(latin);
  const found = index.filter(
    (entry) =>
      (arabic && entry.arabic.includes(arabic)) || (isLatin && entry.latin.some((text) => text.includes(latin))),
  );
  // People write what they hear each in their own way: "subhanallah", "soebhaanallaah".
  if (found.length > 0 || !isLatin) return found;
  const sound = soundOf(latin);
  const alike = sound.length < 3 ? [] : index.filter((entry) => entry.sound.includes(sound));
  // Most leave out or mix up the short vowels between words.
  const bones = withoutVowels(sound);
  if (alike.length > 0 || bones.length < 4) return alike;
  return index.filter((entry) => withoutVowels(entry.sound).includes(bones));
}

const soundOf = (latin: string) =>
  latin
    .toLowerCase()
    .replace(/[^a-z]/g, "")
    .replace(/oe|ou|o+/g, "u")
    .replace(/ie|e+/g, "i")
    .replace(/dj/g, "j")
    .replace(/dh/g, "z")
    .replace(/sj/g, "sh")
    .replace(/kh|q/g, "k")
    .replace(/gh/g, "g")
    .replace(/(.)\1+/g, "$1");

const withoutVowels = (sound: string) => sound.replace(/[aiu]/g, "").replace(/(.)\1+/g, "$1");
