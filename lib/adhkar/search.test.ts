/*
 * Searches the real library of adhkar, indexed once, and checks which ids come out. The cases
 * follow the steps of the search: the text as typed, then its sound, then its sound without
 * vowels. They lean on the library's own words and ids, so an edit there can fail a test here.
 */
import { ADHKAR_CATEGORIES } from "@/data/adhkar/library";
import { normAr } from "./arabic";
import { buildSearchIndex, searchAdhkar } from "./search";

const index = buildSearchIndex(ADHKAR_CATEGORIES);
const find = (query: string, language = "nl") => searchAdhkar(index, query, language).map(({ item }) => item.id);

test("Arabic is the same without vowels, signs and with letters that are often mixed up", () => {
  expect(normAr("«أَسْتَغْفِرُ اللَّهَ» [آل عمران: ١٣٥]، رَحْمَةً؛ هُدًى ٱلرَّحۡمَٰنِ شَيْئًا مُؤْمِن!")).toBe(
    "استغفر الله ال عمران رحمه هدي الرحمن شييا مومن",
  );
  // A hamza on its own stays, unlike one carried by another letter, and so do Latin letters; the
  // tatweel goes.
  expect(normAr("ءـا؟ abc")).toBe("ءا؟ abc");
});

// "ladhi" and "lazi" meet because dh becomes z in the sound of both.
test.each([
  ["half of the Arabic words, bare", "ما اماتنا", "nl", "waking_1"],
  ["the same with vowels and tatweel, in Arabic", "أَمَـاتَنَا", "ar", "waking_1"],
  ["a word of the translation, in capitals", "TOEVLUCHT BIJ DE VOLMAAKTE", "nl", "evening_17"],
  ["a sound as it is written here", "3aafaanie", "en", "waking_3"],
  ["a sound as an English reader writes it", "alhamdulillahil ladhi ahyana", "en", "waking_1"],
  ["and as others do", "bismillahi lazi la yadurru", "nl", "morning_14"],
  ["without the vowels between the words", "subhanallah wa bihamdihi", "nl", "morning_20"],
  ["with a plain g and k", "astagfirullah wa atubu", "en", "istighfar_4"],
  ["the name of a verse", "ayatul kursi", "nl", "sleep_1"],
  ["the same in Arabic", "آية الكرسي", "ar", "sleep_1"],
])("%s finds it", (_how, query, language, id) => {
  // Other items may match too, so the id only has to be among them.
  expect(find(query, language)).toContain(id);
});

// "100" leaves an empty Arabic text, which would be found in every item if the search didn't skip
// it. "xylofoon" passes through all steps: its sound is "xylufun", and "xylfn" without vowels is
// still long enough to be looked for.
test.each([
  ["blanks", "   ", "nl"],
  ["figures in Arabic", "100", "ar"],
  ["Latin letters in Arabic", "hamdu", "ar"],
  ["what stands nowhere", "xylofoon", "nl"],
])("%s find nothing", (_what, query, language) => {
  expect(find(query, language)).toEqual([]);
});
