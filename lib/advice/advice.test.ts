/*
 * Tests what surrounds the advice of the AI: how long a kept answer counts, how its text is split
 * into typed lines, how favourites are told apart, which quick tips follow from the answers, and
 * what is sent to the server. Each test passes its own moment or day, so the outcome doesn't hang
 * on the day of the run. States are built from the defaults with a few changes, and expected texts
 * are written out in full.
 */
import { adviceLines, cleanAIText, formatAIResponse } from "@/lib/ai/formatted-text";
import { aChild, aFamily, anIssue } from "@/lib/app-state/testing";
import { type AppState, type ChildEnvironment, defaultAppState } from "@/lib/app-state/types";
import { adviceDiagnosticSig, adviceStillFresh, checkinsLast7Days, currentWeekKey } from "./freshness";
import { quickTips } from "./quick-tips";
import { adviceRequest, quickTipsRequest } from "./request";
import { asFavorite, favoriteOf } from "./sections";

describe("kept advice counts", () => {
  // A Thursday, whose week began on Saturday 2026-12-12.
  const now = new Date("2026-12-17T12:00:00Z");
  const aged = (ms: number) => ({ generatedAt: now.getTime() - ms });
  const WEEK = 7 * 24 * 3_600_000;

  // Records with generatedAt are judged by their age in milliseconds, from 0 up to but not
  // including a week. Those with a date alone must name the Saturday of the current week.
  test.each([
    ["a moment before a week has passed", aged(WEEK - 1), true],
    ["no longer after exactly a week", aged(WEEK), false],
    ["not when it comes from a clock that ran ahead", aged(-1), false],
    ["by its week when an earlier version kept it", { date: "2026-12-12" }, true],
    ["no longer in the next week", { date: "2026-12-05" }, false],
    ["not when there is none", null, false],
  ])("%s", (_when, record, expected) => {
    expect(adviceStillFresh(record, now)).toBe(expected);
  });

  test("weeks begin on Saturday in UTC, and a check-in counts from its day's beginning", () => {
    // Friday is the last day: its UTC day number 5 gives (5 + 1) % 7 = 6 days back, to the 12th.
    // Saturday gives 7 % 7 = 0 and so begins its own week.
    const keys = ["2026-12-13", "2026-12-17", "2026-12-18T23:59Z", "2026-12-19"].map((day) =>
      currentWeekKey(new Date(day)),
    );
    expect(keys).toEqual(["2026-12-12", "2026-12-12", "2026-12-12", "2026-12-19"]);
    // Seven days before now is the 10th at 12:00, and the check-in of the 10th counts from
    // midnight, so it falls out. An unreadable date parses to NaN, which fails the comparison and
    // falls out as well.
    const checkins = ["2026-12-10", "2026-12-11", "?"].map((date) => ({ date, prayer: "", mood: "" }));
    expect(checkinsLast7Days(checkins, now)).toEqual([checkins[1]]);
  });

  test("while the family is as it was, in whatever order and whoever synced it", () => {
    const family = { ...aFamily("Sara", "Yusuf"), issues: [anIssue("Slaapt slecht", "sara")] };
    const sig = adviceDiagnosticSig(family);
    const [issue] = family.issues;
    // Reversed children and a new updatedAt leave the signature alone, because lists are sorted by
    // their content and such time stamps are skipped.
    const same = { ...family, children: [...family.children].reverse(), issues: [{ ...issue, updatedAt: "now" }] };
    expect(adviceDiagnosticSig(same)).toBe(sig);
    // Of a child only id, name and birth date go into the signature, so another gender doesn't
    // make the advice stale.
    const children = family.children.map((child) => ({ ...child, gender: "meisje" as const }));
    expect(adviceDiagnosticSig({ ...family, children })).toBe(sig);
    expect(adviceDiagnosticSig({ ...family, issues: [{ ...issue, resolved: true }] })).not.toBe(sig);
  });
});

describe("lines of an AI text", () => {
  test.each([
    ["## Rust", "heading", "Rust"],
    ["**Rust in huis**", "heading", "Rust in huis"],
    ["#### Rust", "heading", "Rust"],
    ["- Bid **samen**", "bullet", "Bid samen"],
    ["12) Bid samen", "numbered", "Bid samen"],
    ["1.5 liter water", "plain", "1.5 liter water"],
    ["", "gap", ""],
  ])("of advice: %s", (line, type, text) => {
    // The two spaces in front show that indentation doesn't change the type of a line. The match
    // also demands exactly one line.
    expect(adviceLines(`  ${line}`)).toMatchObject([{ type, text }]);
  });

  // A short line that ends in a colon is a heading, even with a number before it, which then stays
  // in the text; at 60 characters it is plain. A number needs a space after its dot to make a list
  // item, and Arabic digits count too.
  test.each([
    ["## Wat helpt:", "heading", "Wat helpt:"],
    ["1. Wat helpt:", "heading", "1. Wat helpt:"],
    [`${"a".repeat(59)}:`, "plain", `${"a".repeat(59)}:`],
    ["٢. اقرؤوا معًا", "numbered", "اقرؤوا معًا"],
    ["1.Lees voor", "plain", "1.Lees voor"],
    ["● In shaa' Allaah, **rust**", "bullet", "إن شاء الله, rust"],
  ])("of an answer: %s", (line, type, text) => {
    expect(formatAIResponse(line)).toMatchObject([{ type, text }]);
  });

  test("of an answer: each star that begins a line is a bullet", () => {
    // Stars at the start of a line must not be paired with those that mark emphasis within it.
    // Four hashes give a plain line here, whereas adviceLines makes a heading of them.
    const lines = formatAIResponse("* Lees *elke* avond\n* Bid samen\n  * Eet **samen**\n#### Slot");
    expect(lines.map(({ type, text }) => [type, text])).toEqual([
      ["bullet", "Lees elke avond"],
      ["bullet", "Bid samen"],
      ["bullet", "Eet samen"],
      ["plain", "Slot"],
    ]);
  });

  test("phrases are replaced whole", () => {
    expect(cleanAIText("Mashaa'Allaah! Bid morgen in shaa Allaah")).toBe("ما شاء الله! Bid morgen إن شاء الله");
    // The name is replaced as a whole, but "3abd" by itself stays as it was written.
    expect(cleanAIText("SubhaanAllaah, 3Abdullaah en 3abd zeggen **Allaah**")).toBe(
      "سبحان الله, عبد الله en 3abd zeggen الله",
    );
  });
});

describe("favourites", () => {
  const today = "2026-12-17";
  const section = { title: "**Rust**", content: "Slaap", icon: "family" };

  test("a renewed advice has hearts of its own, and saving it keeps the earlier one", () => {
    const first = asFavorite([], section, 0, today);
    // The id joins the day and the place in the advice; the stars around the title are gone.
    expect(first).toEqual({ id: `${today}_0`, title: "Rust", content: "Slaap", icon: "family-restroom", date: today });
    const renewed = { ...section, title: "Gebed" };
    // Same day and same place, but another title: the heart of the earlier advice must not light
    // up for this one.
    expect(favoriteOf([first], renewed, 0, today)).toBeUndefined();
    const second = asFavorite([first], renewed, 0, today);
    const third = asFavorite([second, first], { ...section, title: "School" }, 0, today);
    // All three share day and place, so the plain id would collide and removing one by id would
    // take the others along.
    expect(new Set([first, second, third].map(({ id }) => id)).size).toBe(3);
    expect(favoriteOf([third, second, first], renewed, 0, today)).toBe(second);
    expect(favoriteOf([first], section, 1, today)).toBeUndefined();
    expect(favoriteOf([first], section, 0, "2026-12-18")).toBeUndefined();
  });
});

/**
 * The profile is laid over its defaults separately, and last, so a parentProfile within the
 * changes has no effect.
 */
const stateWith = (changes: Partial<AppState>, profile: Partial<AppState["parentProfile"]> = {}): AppState => ({
  ...defaultAppState,
  ...changes,
  parentProfile: { ...defaultAppState.parentProfile, ...profile },
});
const surroundings = (childId: string, answers: Partial<ChildEnvironment>) =>
  ({ childId, ...answers }) as ChildEnvironment;

describe("quick tips", () => {
  // One in the afternoon of 17 December in local time; months count from 0.
  const noon = new Date(2026, 11, 17, 13);

  test("follow the answers, the children's ages and today's check-in", () => {
    // Sara is 2 and Yusuf 11, which gives each a tip of another kind. Noor has no birth date and
    // gets none.
    const state = stateWith(
      {
        children: [
          aChild("Sara", { birthDate: "2024-01-01" }),
          aChild("Yusuf", { birthDate: "2015-01-01" }),
          aChild("Noor", { birthDate: "" }),
        ],
        environments: [surroundings("sara", { mediaUse: "te_veel" })],
        dailyCheckins: [{ date: "2026-12-17", prayer: "alle_5_op_tijd", mood: "moe" }],
      },
      { prayer: "soms_3", fajr: "nooit" },
    );
    expect(quickTips(state, "en", noon)).toEqual([
      "Try to pray all 5 prayers on time this afternoon",
      "Sleep early tonight to catch Fajr",
      "Play intentionally 15 min with Sara this afternoon",
      "Ask Yusuf about their day — listen actively",
      "Limit screen time this afternoon — do something together outside",
      "Mashaa'Allaah! Now work on extra nawaafil",
      "You're tired — take a short break and make adhkaar",
    ]);
    // The last argument excuses the parent from prayer: the tips on it go, while those on the
    // children stay.
    const whileExcused = quickTips(state, "en", noon, true).join();
    expect(whileExcused).toContain("Sara");
    expect(whileExcused).not.toMatch(/pray|Fajr|nawaafil/);
  });

  test("there are always two", () => {
    // Nothing has been answered here, so these two don't depend on any answer.
    expect(quickTips(stateWith({}), "nl", new Date(2026, 11, 17, 4))).toEqual([
      "Maak morgen in shaa Allaah du'aa voor uw gezin",
      "Lees minstens 1 pagina Qur'aan",
    ]);
  });
});

test("the server learns of this family as it is now, and of no co-wife's child", () => {
  // Bilal's motherId is 9 while the asker is 7, so he is left out of the counts, ages and
  // surroundings. Noor has no birth date and no answers, but still keeps her place in each list.
  const state = stateWith(
    {
      children: [
        aChild("Sara", { birthDate: "2020-10-05" }),
        aChild("Bilal", { motherId: 9 }),
        aChild("Noor", { birthDate: "" }),
      ],
      environments: [surroundings("sara", { hobbies: "lezen", affinities: "dieren", sleepQuality: "goed" })],
      issues: [anIssue("Boos", "sara"), anIssue("Klaar", "sara", { resolved: true })],
      dailyCheckins: [{ date: "2026-12-17", prayer: "werk_eraan", mood: "moe" }],
    },
    { gender: "vrouw", city: "Utrecht" },
  );
  const asker = { state, userId: 7, language: "nl" as const, now: new Date(2026, 11, 17, 17) };
  // Hobbies and affinities are joined into one text, and the sleep quality arrives as healthNotes.
  // For Noor the missing answers become empty texts.
  expect(adviceRequest(asker)).toMatchObject({
    childrenCount: 2,
    childrenAges: ["Sara: 6 jaar en 2 maanden", "onbekend"],
    season: "Winter",
    timeOfDay: "evening",
    location: "Utrecht",
    gpsEnabled: false,
    dayOfWeek: 4,
    dailyCheckin: { mood: "moe" },
    childrenEnvironments: [
      { childName: "Sara", hobbies: "Lezen, dieren", healthNotes: "goed", friends: "" },
      { childName: "Noor", hobbies: "" },
    ],
  });
  // Here the surroundings go along as they are stored, with null for a child that has none. The
  // resolved issue is left out.
  expect(quickTipsRequest(asker)).toMatchObject({
    childrenNames: ["Sara", "Noor"],
    unresolvedIssues: ["Boos"],
    childrenEnvironments: [
      { childAge: "6 jaar en 2 maanden", environment: { childId: "sara" } },
      { environment: null },
    ],
  });
});
