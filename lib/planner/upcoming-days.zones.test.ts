/*
 * Tests the list of coming days at moments where counting could slip by a day, and for the choice
 * of figures. The moments carry no zone, so they are read in that of the machine on which the
 * tests run.
 */
import { getDetailedDays } from "./upcoming-days";

/**
 * One text a day, with its occasions joined by commas.
 */
const namesFrom = (moment: string, language: "nl" | "ar" = "nl") =>
  getDetailedDays(new Date(moment), language, "western").map(({ events }) => events.map(({ name }) => name).join(", "));

test("the coming days are counted from the phone's date, late in the evening and when the clocks change", () => {
  expect(namesFrom("2026-05-25T23:30")).toEqual([
    "Dag van 'Arafah",
    "'Ied al-Adhaa",
    "Tashreeq 1",
    "Jumu'ah, Tashreeq 2",
    "Tashreeq 3",
  ]);
  // Saturday evenings before the clocks change in Europe (29 March, 25 October) and in North
  // America (8 March, 1 November). A case bites only in a zone that makes that change.
  for (const before of ["2026-03-28T23:30", "2026-10-24T23:30", "2026-03-07T23:30", "2026-10-31T23:30"]) {
    expect(getDetailedDays(new Date(before), "en", "western").map(({ dayName }) => dayName)).toEqual([
      "Sunday",
      "Monday",
      "Tuesday",
      "Wednesday",
      "Thursday",
    ]);
  }
});

test("a day without anything told of it is a regular one", () => {
  // 8 to 12 Muharram, from a Wednesday on.
  expect(namesFrom("2026-06-23T12:00", "ar")).toEqual([
    "يوم عادي",
    "صيام الخميس",
    "Jumu'ah, 'Aashoeraa",
    "يوم عادي",
    "يوم عادي",
  ]);
});

test("dates are written in the figures that the user chose", () => {
  const [tomorrow] = getDetailedDays(new Date("2026-03-05T12:00"), "nl", "arabic");
  // Dutch words with Arabic figures: the numerals don't follow from the language.
  expect(tomorrow).toMatchObject({ relLabel: "Morgen", dayName: "Vrijdag", hijriDate: "١٧ Ramadhaan ١٤٤٧" });
  expect(tomorrow.events[0]).toMatchObject({ evidence: expect.stringMatching(/Sahih Muslim$/), fasting: undefined });
});
