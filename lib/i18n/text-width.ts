/** The letters by their width, as a part of their size; others take `USUAL_WIDTH`. In Arabic it is that within a word. */
const WIDTHS: Record<string, number> = {
  " !'’.,:;|()[]-ijlIاأإآٱل": 0.29,
  'frt"“”*/': 0.4,
  cszبتثدذرزنيئ٠١٢٣٤٥٦٧٨٩: 0.44,
  "&ABCDGHKRUVX%جحخطظ…": 0.68,
  wNOQ: 0.76,
  "mMW@سشصض": 0.85,
  "←→↻✦": 1,
  "ﷺ☀🌙🌜🕌📿": 1.23,
};
const USUAL_WIDTH = 0.56;
/** Some phones' letters are. */
const WIDER = 1.08;
const BOLD = 1.08;
const WIDTH_OF = new Map(
  Object.entries(WIDTHS).flatMap(([letters, width]) => [...letters].map((letter) => [letter, width])),
);

/** Vowel marks, which stand above or below a letter. */
const MARKS = /\p{M}/gu;

/** By the word, since the same ones are measured again and again. */
const measured = new Map<string, number>();

/** How wide a line of text is at most, in sizes of its letters, whatever phone draws it. */
export function textWidth(text: string): number {
  let width = measured.get(text);
  if (width === undefined) {
    const letters = [...text.replace(MARKS, "")];
    width = WIDER * letters.reduce((sum, letter) => sum + (WIDTH_OF.get(letter) ?? USUAL_WIDTH), 0);
    measured.set(text, width);
  }
  return width;
}

/** The same also in bold letters. */
export const boldWidth = (text: string) => BOLD * textWidth(text);

/** The same of its longest word: where it is wider than its line, it breaks in two. */
export const widestWord = (text: string) => Math.max(...text.split(/[\s-]+/).map(boldWidth));
