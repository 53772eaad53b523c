/*
 * Checks both views of the special days: the entries for a single Hijri date, and the list for the
 * days ahead of a real date. The first group passes month, day and weekday directly, so no
 * calendar conversion is involved; the last group starts from fixed dates in 2026 and relies on
 * it. Between them, a sweep through the year searches the texts of both for anything an excused
 * woman should not be told.
 */
import { getUpcomingEvents } from "./coming-days";
import { getParentDayInfo } from "./parent-days";

/**
 * Numbered as `Date.getDay` does.
 */
const SUNDAY = 0;
const MONDAY = 1;
const TUESDAY = 2;

describe("today's special days", () => {
  test("several voluntary fasts on one day are named together", () => {
    const days = getParentDayInfo(12, 9, MONDAY, "nl");
    // The order is part of the expectation: weekday first, then the month's entries, the
    // preparation, and the overlap last.
    expect(days.map(({ name }) => name)).toEqual([
      "Maandag — vasten",
      "Eerste 10 Dhul-Hijjah",
      "Dag van 'Arafah",
      "Voorbereiding 'Ied al-Adhaa",
      "Samenloop vastendagen",
    ]);
    expect(days[4].reason).toBe("Maandag — vasten + Eerste 10 Dhul-Hijjah + Dag van 'Arafah vallen samen");
    // The key must be absent, not merely undefined.
    expect(days[4]).not.toHaveProperty("parentAction");
  });

  test.each([
    ["no fast is advised on the days after the feast", 12, 13, MONDAY, ["prohibited", "prohibited", "prohibited"]],
    ["the second half of Sha'baan has no fast of its own", 8, 16, TUESDAY, [undefined]],
    ["nor do its last days, with what to prepare", 8, 20, TUESDAY, [undefined, undefined]],
    ["an ordinary day has nothing", 2, 20, TUESDAY, []],
    ["on the feast nobody fasts", 10, 1, SUNDAY, ["prohibited", undefined]],
  ])("%s", (_why, month, day, weekday, fasting) => {
    expect(getParentDayInfo(month, day, weekday, "en").map((info) => info.fasting)).toEqual(fasting);
  });

  // The Monday entry vanishes because it exists for its fast alone. With no recommended marks
  // left, the overlap entry goes too.
  test("a woman who is excused isn't told to fast, and still hears of the day", () => {
    const marks = getParentDayInfo(12, 9, MONDAY, "en", true).map(({ name, fasting }) => [name, fasting]);
    expect(marks).toEqual([
      ["First 10 Dhul-Hijjah", undefined],
      ["Day of 'Arafah", undefined],
      ["Preparation 'Ied al-Adhaa", undefined],
    ]);
  });

  test("evidence is quoted in Arabic letters only for who reads them", () => {
    const [arabic] = getParentDayInfo(9, 2, SUNDAY, "ar");
    const [dutch] = getParentDayInfo(9, 2, SUNDAY, "nl");
    expect(arabic.evidence).toMatch(/^«مَنْ صَامَ رَمَضَانَ .*» — صحيح البخاري$/);
    expect(dutch.evidence).toMatch(/^«Man saama .*» — Sahih al-Bukhari$/);
  });
});

test("on no day of the year a woman who is excused reads a call to fast or to pray, but she goes along to the feasts", () => {
  // Walks twelve months of thirty days: index 38 is day 9 of month 2, on weekday 3. Each date is
  // tried with one weekday only.
  const today = Array.from({ length: 12 * 30 }, (_, at) =>
    getParentDayInfo(Math.floor(at / 30) + 1, (at % 30) + 1, at % 7, "en", true),
  ).flat();
  // Each list covers the ten days after its start and the starts lie ten days apart, so the 36
  // lists join without gap or overlap, from 2 January on.
  const coming = Array.from({ length: 36 }, (_, at) =>
    getUpcomingEvents(new Date(2026, 0, 1 + at * 10, 12), "en", undefined, () => true),
  ).flat();
  const texts = [...today, ...coming].flatMap((day) => [
    day.name,
    day.preparation ?? "",
    "parentAction" in day ? day.parentAction : "",
  ]);
  expect(
    texts.filter((text) => /\bfast(ing|s)?\b|suhoor|taraaweeh|mosque|after (each|the) prayer/i.test(text ?? "")),
  ).toEqual([]);
  // Shows that the search had real texts to look through, and that the feast prayer is still
  // mentioned.
  expect(texts.filter((text) => /'Ied prayer/.test(text ?? "")).length).toBeGreaterThan(3);
});

describe("the coming days", () => {
  test("each day is counted once when the clocks change", () => {
    // Late on the evenings before and after both changes of 2026.
    for (const from of ["2026-03-24T23:30", "2026-10-20T23:30", "2026-10-24T00:15"]) {
      const fridays = getUpcomingEvents(new Date(from), "en").filter(({ name }) => name === "Jumu'ah");
      const days = fridays.map(({ daysUntil }) => daysUntil);
      // A day skipped or counted twice at the clock change would make the gap between two Fridays
      // something other than 7.
      expect(days.every((day, index) => index === 0 || day - days[index - 1] === 7)).toBe(true);
      // From a Tuesday this gives (5 - 2 + 7) % 7 = 3. A start on a Friday would give 0, which
      // becomes 7 because today is left out.
      expect(days[0]).toBe((5 - new Date(from).getDay() + 7) % 7 || 7);
    }
  });

  test("around the feast of sacrifice nobody is told to fast", () => {
    // 13 Dhul-Hijjah is a Saturday, 9 Dhul-Hijjah a Tuesday.
    const events = getUpcomingEvents(new Date("2026-05-20T12:00"), "en");
    const labels = events.filter(({ dayLabel }) => /Dhul-Hijjah/.test(dayLabel));
    // The spaces around the number keep one day from matching inside another, such as 1 in 10.
    const on = (day: number) => labels.filter(({ dayLabel }) => dayLabel.includes(` ${day} `)).map(({ name }) => name);
    expect(on(9)).toContain("'Arafah — fast!");
    expect(on(9)).not.toContain("9th Dhul-Hijjah");
    expect(on(10).at(-1)).toBe("'Ied al-Adhaa");
    expect(on(13)).toEqual(expect.not.arrayContaining(["White day (13th)", "Monday fasting"]));
  });

  test("no day on which she is excused is named for its fast, and the one after it is", () => {
    // ISO dates sort as text in calendar order, so this excuses her up to and including 27 May,
    // the day of the feast.
    const events = getUpcomingEvents(new Date("2026-05-24T12:00"), "en", undefined, (day) => day <= "2026-05-27");
    // 25 May is a Monday, yet no Monday fast precedes the first entry, as she is excused. 28 May
    // is a Thursday on which she isn't, but the Tashreeq days rule out that fast.
    expect(events.slice(0, 4).map(({ name, fasting }) => [name, fasting])).toEqual([
      ["8th Dhul-Hijjah", undefined],
      ["'Arafah", undefined],
      ["'Ied al-Adhaa", "prohibited"],
      ["Tashreeq day 1 of 3 (11 DH)", "prohibited"],
    ]);
  });

  test("the day's label follows the numeral system, the name doesn't", () => {
    const events = getUpcomingEvents(new Date("2026-01-01T12:00"), "ar", "arabic");
    expect(events.find(({ name }) => name === "يوم أبيض (13)")?.dayLabel).toBe("جمعة ١٣ رجب");
  });
});
