import type { Verse } from "./verses";

const LINES = 15;
/** The first two pages are short, within a wide frame. */
const LINES_OF_OPENING = 8;

/** What a word takes of a line: its letters, and about one more for the space behind it. */
const widthOf = (word: string) => (word.match(/\p{L}/gu)?.length ?? 0) + 1;

/** Lines left free above a surah's first verse, for its name and the bismillah. */
function roomAbove({ key, numberInSurah, page }: Verse): number {
  if (numberInSurah !== 1) return 0;
  // Surah 9 has no bismillah, the first has it as a verse, and the name of an-Nisaa stands on the page before.
  return key === "1:1" || key === "9:1" || page === 77 ? 1 : 2;
}

type Passage = { verses: Verse[]; width: number; room: number; lines: number };

/** The verses of a page by surah, with the lines that each takes: the longer it is, the more. */
function passagesOf(verses: Verse[]): Passage[] {
  const passages = [...new Set(verses.map(({ surah }) => surah))].map((surah) => {
    const own = verses.filter((verse) => verse.surah === surah);
    const width = own.flatMap(({ text }) => text.split(" ")).reduce((sum, word) => sum + widthOf(word), 0);
    return { verses: own, width, room: roomAbove(own[0]), lines: 1 };
  });
  const onPage = verses[0].page <= 2 ? LINES_OF_OPENING : LINES;
  let free = onPage - passages.reduce((sum, { room, lines }) => sum + room + lines, 0);
  for (; free > 0; free--) {
    const [fullest] = [...passages].sort((one, other) => other.width / other.lines - one.width / one.lines);
    fullest.lines++;
  }
  return passages;
}

/**
 * The line of each word of a page, by verse. The lines are about equally full, so they don't end where those of the
 * printed mushaf do.
 */
export function linesOfPage(verses: Verse[]): Map<string, number[]> {
  const lines = new Map<string, number[]>();
  let last = 0;
  for (const passage of passagesOf(verses)) {
    const first = last + passage.room + 1;
    let before = 0;
    for (const { key, text } of passage.verses) {
      const ofVerse = text.split(" ").map((word) => {
        const middle = before + widthOf(word) / 2;
        before += widthOf(word);
        return first + Math.floor((middle / passage.width) * passage.lines);
      });
      lines.set(key, ofVerse);
    }
    last = first + passage.lines - 1;
  }
  return lines;
}
