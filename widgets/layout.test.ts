/*
 * Draws the widgets in many sizes, languages and letter sizes, lays each drawing out as the phone
 * would, and expects that no text is cut, misplaced or too small. Most tests first fix the clock
 * and fill the store, then read from it what the widgets show and build trees from that. The last
 * one lays out a small tree made by hand, without clock or store.
 */
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import type { WidgetElement } from "@/platform/home-widgets";
import { setItem } from "@/platform/store";
import { AMSTERDAM } from "@/tests/entries";
import { getAllDhikrForContext } from "./dhikr-of-moment";
import { buildWidget, readShown, type Shown } from "./draw";
import { WIDGET_GOAL_KEY, WIDGET_GOAL_PROGRESS_KEY } from "./keys";
import { layOut, unreadableIn } from "./layout";
import { recomputeToday } from "./recompute";
import { DEFAULT_APPEARANCE, type WidgetType } from "./settings";

/**
 * With a scale of 150, "large" multiplies letters by 1.15 * 1.5 = 1.725, before the widget's own
 * size counts.
 */
const LETTERS = { usual: {}, large: { fontSize: "large" as const, fontScale: 150 } };

/** How large the phone first places each widget, and the smallest that it allows. */
const FIRST_AND_SMALLEST: Record<WidgetType, [number, number][]> = {
  prayer: [
    [330, 290],
    [250, 180],
  ],
  dhikr: [
    [330, 390],
    [250, 180],
  ],
  goal: [
    [330, 390],
    [250, 180],
  ],
  hijri: [
    [330, 190],
    [250, 110],
  ],
  combined: [
    [330, 390],
    [250, 180],
  ],
};
/**
 * These stand on both sides of isWide: 330x190 is wide (3300 > 2470), 276x220 just isn't (2760 <
 * 2860).
 */
const OTHERS: [number, number][] = [
  [330, 190],
  [330, 290],
  [250, 250],
  [276, 220],
  [276, 456],
];

const wordsOf = (element: WidgetElement): string[] =>
  "text" in element ? [element.text] : element.children.flatMap(wordsOf);

/** What each is there for, and its way to be drawn anew. */
const mainOf = (type: WidgetType, { prayer, hijri, goal, pick }: Shown) =>
  ({
    prayer: prayer.prayers.map(({ time }) => time),
    dhikr: [pick.dhikr.text.split("\n\n")[0]],
    goal: [goal.goalText],
    hijri: [hijri.hijriDate],
    combined: [pick.dhikr.text.split("\n\n")[0]],
  })[type].concat("↻");

/**
 * The instant has no zone, so it is local time where the tests run. Clock and store have to be set
 * before anything is computed or read.
 */
async function showAt(instant: string, language: "nl" | "en" | "ar") {
  jest.useFakeTimers({ now: new Date(instant) });
  await setItem(LANGUAGE_KEY, language);
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify(AMSTERDAM));
  const text = "Lees samen elke avond een kort verhaal over een metgezel en praat erover wat hij deed";
  await setItem(WIDGET_GOAL_KEY, JSON.stringify({ text, childName: "Abdurrahman", category: "Geloof en aanbidding" }));
  await setItem(WIDGET_GOAL_PROGRESS_KEY, '{"completed":3,"total":16}');
  await recomputeToday(language);
  // With positions the combined widget gets the tip in place of the goal's text.
  return readShown({ withPositions: true });
}

function draw(type: WidgetType, shown: Shown, [width, height]: [number, number], letters: keyof typeof LETTERS) {
  const appearance = { ...DEFAULT_APPEARANCE, ...LETTERS[letters] };
  const tree = buildWidget(type, shown, { appearance, width, height });
  // The start is enough, because a dhikr may be followed by its meaning in the same text.
  const missing = mainOf(type, shown).filter((words) => !wordsOf(tree).some((text) => text.startsWith(words)));
  const where = `${type} ${width}x${height}, ${letters} letters`;
  return {
    tree,
    faults: [...missing, ...unreadableIn(layOut(tree, { width, height })).map(({ text }) => text)].map(
      (text) => `${where}: ${text}`,
    ),
  };
}

test.each(["nl", "en", "ar"] as const)("in every size all that a widget shows can be read (%s)", async (language) => {
  const shown = await showAt("2026-03-05T14:05", language);
  // Five widgets, seven sizes and two kinds of letters make 70 drawings for each language. Their
  // faults are gathered, so that one failure names them all.
  const faults = (Object.keys(FIRST_AND_SMALLEST) as WidgetType[]).flatMap((type) =>
    [...FIRST_AND_SMALLEST[type], ...OTHERS].flatMap((size) =>
      (["usual", "large"] as const).flatMap((letters) => draw(type, shown, size, letters).faults),
    ),
  );
  expect(faults).toEqual([]);
});

test.each(["nl", "en", "ar"] as const)(
  "a long dhikr stands alone before its letters get too small (%s)",
  async (language) => {
    const shown = await showAt("2026-03-05T17:30", language);
    const adhkar = getAllDhikrForContext("أذكار_المساء", language);
    const drawings = adhkar.map((dhikr) =>
      draw("dhikr", { ...shown, pick: { ...shown.pick, dhikr } }, [330, 390], "usual"),
    );
    expect(drawings.flatMap(({ faults }) => faults)).toEqual([]);
    // This compares whole texts: a drawing that shows only the part before the blank line doesn't
    // count.
    const withMeaning = adhkar.filter(
      ({ text }, at) => text.includes("\n\n") && wordsOf(drawings[at].tree).includes(text),
    );
    // Just one dhikr is short enough to keep its meaning at this size, so a change to the list or
    // to the letters can change this.
    expect(withMeaning.map(({ text }) => text.split("\n\n")[0])).toEqual(
      language === "ar" ? [] : [expect.stringContaining("سُبْحَانَ")],
    );
  },
);

test.each(["nl", "en", "ar"] as const)("what has room isn't left out (%s)", async (language) => {
  // A day in Dhul-Qi'dah, whose name is the longest, with the longest dhikr.
  const shown = await showAt("2026-05-07T17:30", language);
  // Sorting works in place, so it is done on a copy.
  const [dhikr] = [...getAllDhikrForContext("أذكار_المساء", language)].sort((a, b) => b.text.length - a.text.length);
  const { prayer, hijri } = shown;
  const drawn = (type: WidgetType, size: [number, number]) =>
    wordsOf(draw(type, { ...shown, pick: { ...shown.pick, dhikr } }, size, "usual").tree);
  expect(drawn("combined", [330, 190])).toEqual(expect.arrayContaining([prayer.nextPrayerTime, hijri.hijriDate]));
  expect(drawn("dhikr", [330, 190])).toContain(shown.pick.contextLabel);
  expect(drawn("prayer", [330, 290])).toEqual(expect.arrayContaining([hijri.hijriDate, prayer.city]));
});

test("boxes that spread others leave no room beside one that grows", () => {
  const text = (words: string) => ({ text: words, size: 20, color: "#111111" });
  const long = { children: [{ ...text("word ".repeat(40)), shrinksTo: 8 }], grows: 1 };
  const tree = { children: [text("head"), long, text("foot")] };
  const size = { width: 200, height: 150 };
  // Head and foot take about 26.5 each. The long text first asks for all 150, then gives up the 53
  // that are too much, and its letters shrink to fit the remaining 97.
  expect(unreadableIn(layOut(tree, size))).toEqual([]);
  // Now two empty boxes grow too, so each of the three bears a third of the 53. The empty ones
  // can't go below 0, the long one keeps about 132, and the foot ends near 185, outside the 150.
  expect(unreadableIn(layOut({ ...tree, spread: "between" }, size))).toContainEqual({ text: "foot", size: 20 });
});
