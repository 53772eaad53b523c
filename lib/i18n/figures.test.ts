/*
 * Compares the exact strings that orderedFigures builds for a percentage, a fraction and a range,
 * with their direction marks made visible. The table varies the digit function and the direction
 * of the text separately, since both decide whether marks are added.
 */
import { orderedFigures } from "./figures";
import { toArabicDigits } from "./numerals";

const MARKS = { "\u2066": "<", "\u2067": ">", "\u2069": "|" };
const readable = (text: string) => text.replace(/[\u2066\u2067\u2069]/g, (mark) => MARKS[mark as keyof typeof MARKS]);

test.each([
  ["western figures between Latin letters stay plain text", String, false, ["62%", "3/5", "5–10"]],
  [
    "Arabic text holds each number together and runs from the right",
    toArabicDigits,
    true,
    [">٦٢%|", "<٣/٥|", "><٥|–<١٠||"],
  ],
  ["Arabic figures in a Dutch line don't turn it round", toArabicDigits, false, ["<٦٢%|", "<٣/٥|", "<<٥|–<١٠||"]],
])("%s", (_why, dig, isRTL, expected) => {
  // A range nests its marks: 5 and 10 are isolated one by one, then the pair as a whole, which
  // gives "<<٥|–<١٠||" in a Dutch line.
  const { percent, fraction, range } = orderedFigures(dig, isRTL);
  expect([percent(62), fraction(3, 5), range(5, 10)].map(readable)).toEqual(expected);
});
