import { addDays } from "@/lib/calendar/dates";
import { learnCycleLength, learnHabit } from "./blood-runs";
import { classify, isAssumedBleedDay, openBleedRun } from "./classify";
import { cycleDataOf, DEFAULT_SETTINGS, type HaidDay, type HaidSettings } from "./cycle-data";

/** Clocks change within the days that follow, in Europe and in America. */
const FIRST = "2025-03-01";
const day = (number: number) => addDays(FIRST, number - 1);

const marks: Record<string, Partial<HaidDay>> = {
  B: { flow: "blood" },
  K: { flow: "blood", color: "black" },
  R: { flow: "blood", color: "red" },
  s: { flow: "spotting" },
  d: { flow: "dry" },
  g: { flow: "dry", ghusl: true },
};

/** "BB.d" is blood on the first two days, nothing noted on the third, dry on the fourth. */
const noted = (text: string, first = 1): HaidDay[] =>
  [...text].flatMap((mark, at) =>
    marks[mark] ? [{ date: day(first + at), flow: "blood", ghusl: false, ...marks[mark] } as HaidDay] : [],
  );

const letters = { haid: "H", nifas: "N", istihada: "I", tuhr_pending_ghusl: "g", tuhr: "-" };

const verdicts = (days: HaidDay[], settings: Partial<HaidSettings>, length: number, today = length) =>
  classify(days, { ...DEFAULT_SETTINGS, ...settings }, FIRST, day(length), day(today))
    .map(({ status }) => letters[status])
    .join("");

describe("what a day is", () => {
  test.each<[string, string, Partial<HaidSettings>, string]>([
    ["nothing noted", ".....", {}, "-----"],
    ["one day between two blood days bleeds too, two part them", "B.Bg..Bg", {}, "HHH---H-"],
    ["an open run goes on until the habit is complete", "B.........", { habitLength: 5 }, "HHHHHggggg"],
    ["a dry day ends an open run", "Bd...", { habitLength: 5 }, "Hgggg"],
    ["beyond her habit it is no menses, and the ghusl is due", "BBBBBBBBBB..g.", { habitLength: 7 }, "HHHHHHHIIIgg--"],
    ["without a habit seven days count", "BBBBBBBBBg", {}, "HHHHHHHII-"],
    ["without a habit the colour tells", "KKRRg", {}, "HHII-"],
    ["a dark day makes all that isn't red menses, however long", "KBBBBBBBBBBBg", {}, "HHHHHHHHHHHH-"],
    ["a known habit goes before the colour", "KKRRg", { habitLength: 3 }, "HHHI-"],
    ["spotting is no menses but uses up the habit", "BsBBg", { habitLength: 3 }, "HgHI-"],
    ["bleeding in pregnancy", "BBg", { pregnantSince: "2025-01-01" }, "II-"],
    ["a pregnancy that has ended", "BBg", { pregnantSince: "2024-01-01", miscarriageDate: "2024-03-01" }, "HH-"],
    ["three days before a birth, not four", "B.BBBg", { birthDate: day(6) }, "IINNN-"],
    ["an early miscarriage", "BBBg", { miscarriageDate: day(4), gestationDays: 119 }, "III-"],
    ["a late miscarriage is a birth", "BBBg", { miscarriageDate: day(3), gestationDays: 120 }, "NNN-"],
    [
      "a late miscarriage after the birth of an elder child",
      "BBBBBBBBBg",
      { birthDate: "2022-05-01", miscarriageDate: day(1), gestationDays: 150 },
      "NNNNNNNNN-",
    ],
  ])("%s", (_why, text, settings, expected) => {
    expect(verdicts(noted(text), settings, text.length)).toBe(expected);
  });

  test("forty days after a birth, then only a period that was due", () => {
    const bleeding = noted("B".repeat(45));
    expect(verdicts(bleeding, { birthDate: FIRST }, 45)).toBe("N".repeat(40) + "I".repeat(5));

    const before = noted("BBBBBg", 41 - 3 * 28);
    const settings = { birthDate: FIRST, cycleLength: 28 };
    expect(verdicts([...before, ...bleeding], settings, 45)).toBe(`${"N".repeat(40)}HHHHI`);
  });

  test("with contraception a run that isn't due is no period, nor are later ones counted from it", () => {
    const days = [...noted("BBBg"), ...noted("BBBg", 33), ...noted("BBBg", 57)];
    const settings = { contraception: true, cycleLength: 28, habitLength: 3 };
    const result = verdicts(days, settings, 60);
    expect([result.slice(0, 4), result.slice(32, 36), result.slice(56)]).toEqual(["HHH-", "III-", "HHH-"]);
    expect(verdicts([...noted("BBBg"), ...noted("BBBg", 31)], settings, 34).slice(30)).toBe("HHH-");
  });

  test("long bleeding leads to a doctor, also after a birth", () => {
    const advised = (settings: Partial<HaidSettings>) =>
      classify(noted("B".repeat(17)), { ...DEFAULT_SETTINGS, ...settings }, FIRST, day(17)).map((each) =>
        each.advisories.join(),
      );
    expect(advised({ birthDate: FIRST }).slice(14)).toEqual(["", "see_doctor", "see_doctor"]);
    expect(advised({ pregnantSince: "2025-01-01" })[15]).toBe("bleeding_in_pregnancy,see_doctor");
  });

  test("a ghusl is due until it is noted, on the days of the range as on those before it", () => {
    const settings = { ...DEFAULT_SETTINGS, habitLength: 2 };
    const due = classify(noted("BBBd.g."), settings, day(3), day(7)).map((each) => each.ghuslDue);
    expect(due).toEqual([true, true, true, false, false]);
  });
});

test("only complete runs teach a habit, and it takes four to teach a cycle", () => {
  const periods = (...starts: number[]) => [...starts.flatMap((start) => noted("BBBB", start)), ...noted("d", 200)];
  expect(learnHabit(noted("BBBB"), DEFAULT_SETTINGS)).toBeUndefined();
  expect(learnHabit(periods(1), DEFAULT_SETTINGS)).toBe(4);
  expect(learnCycleLength(periods(1, 28, 56), DEFAULT_SETTINGS)).toBeUndefined();
  expect(learnCycleLength(periods(1, 28, 56, 86), DEFAULT_SETTINGS)).toBe(28);
  expect(learnCycleLength(periods(1, 28, 56, 85, 115), DEFAULT_SETTINGS)).toBe(29);
});

test("an open run is asked about until three days past the habit", () => {
  const settings = { ...DEFAULT_SETTINGS, habitLength: 5 };
  expect(openBleedRun(noted("B"), settings, day(1))).toBeNull();
  expect(openBleedRun(noted("B"), settings, day(9))).toEqual({ lastBlood: FIRST });
  expect(openBleedRun(noted("B"), settings, day(10))).toBeNull();
  expect(openBleedRun(noted("B.d"), settings, day(4))).toBeNull();
  expect(isAssumedBleedDay("haid", day(2), noted("B"))).toBe(true);
  expect(isAssumedBleedDay("haid", day(1), noted("B"))).toBe(false);
});

test("a length that can't be one counts as unknown", () => {
  const { settings } = cycleDataOf({
    enabled: true,
    settings: { habitLength: 0, cycleLength: -3, gestationDays: 1.5, ghuslReminder: null },
  });
  expect(settings).toEqual({ ...DEFAULT_SETTINGS, enabled: true });
  // Dates so far away would leave the calendar.
  expect(cycleDataOf({ settings: { cycleLength: 1e11 } }).settings.cycleLength).toBeUndefined();
  expect(cycleDataOf(null)).toEqual({ days: [], settings: DEFAULT_SETTINGS });
});
