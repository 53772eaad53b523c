/*
 * Tests the log of events through the store, and the choice of advice on the programme's own data.
 * The log's tests follow entries from adding to loading and removing. Those of the advice pass
 * answers to the same filters that pick the questions, so a change in the data can break them as
 * well as a change in the code.
 */
import { EVENT_ADVICE } from "@/data/event-advice";
import type { EventGender } from "@/data/event-advice/types";
import { getItem, setItem } from "@/platform/store";
import { adviceForAnswers, dueQuestions, type EventAnswers, questionsForGender } from "./event-advice";
import { addFamilyEvent, FAMILY_EVENTS_KEY, loadFamilyEvents, removeFamilyEvent } from "./events";

describe("the log of events", () => {
  test("shows the newest date first, and forgets what isn't an event with the next change", async () => {
    const broken = { id: "x", type: "party", dateISO: "2024-01-01" };
    // None of the three is an event: one has an unknown type, one is null, and one lacks a date.
    await setItem(FAMILY_EVENTS_KEY, JSON.stringify([broken, null, { type: "birth" }]));
    expect(await loadFamilyEvents()).toEqual([]);
    const [older, newer, sameDay] = [
      await addFamilyEvent({ type: "marriage", dateISO: "2023-12-31" }),
      await addFamilyEvent({ type: "birth", dateISO: "2024-05-01", note: "Idris" }),
      await addFamilyEvent({ type: "pregnancy", dateISO: "2024-05-01" }),
    ];
    // The last two share a date, so the sort leaves them in the order in which they were added.
    expect(await loadFamilyEvents()).toEqual([newer, sameDay, older]);
    // Three and not six: the broken entries are no longer in the stored text itself.
    expect(JSON.parse((await getItem(FAMILY_EVENTS_KEY)) ?? "")).toHaveLength(3);

    // Both start before either has finished. If each wrote back its own copy of the list, one
    // would restore what the other removed.
    await Promise.all([removeFamilyEvent(newer.id), removeFamilyEvent(older.id)]);
    expect(await loadFamilyEvents()).toEqual([sameDay]);
  });

  test("a stored value that is no list gives way to the first event", async () => {
    await setItem(FAMILY_EVENTS_KEY, '{"a":1}');
    const event = await addFamilyEvent({ type: "birth", dateISO: "2024-05-01" });
    expect(await loadFamilyEvents()).toEqual([event]);
  });
});

describe("advice", () => {
  const marriage = EVENT_ADVICE.marriage!;
  /** Places, counted from 1, of the first nine items that are shown. */
  const shown = (gender: EventGender, answers: EventAnswers) =>
    adviceForAnswers(marriage, answers, gender)
      .map((item) => marriage.advice.indexOf(item) + 1)
      .filter((place) => place <= 9);

  // The numbers are places in the data, so moving or inserting an item among the first nine
  // changes what is expected here.
  test.each([
    ["man", { count: "first", stage: "new" }, [1, 2, 3]],
    ["man", { count: "second", stage: "new" }, [1, 2, 3, 5, 8]],
    ["man", { count: "third", stage: "difficulties" }, [1, 2, 3, 4, 6, 9]],
    ["man", { count: "fourth" }, [1, 2, 3, 7]],
    ["woman", { w_state: "cowife" }, [1]],
  ] as const)("of a marriage for a %s who answers %j", (gender, answers, places) => {
    expect(shown(gender, answers)).toEqual(places);
  });

  test("every way through the questions ends in advice, and no condition waits for an answer that can't be given", () => {
    for (const entry of Object.values(EVENT_ADVICE)) {
      const conditions = [...entry.questions, ...entry.advice].flatMap(({ when = [] }) => when);
      for (const { q, value } of conditions) {
        expect(entry.questions.find(({ id }) => id === q)?.options.map((option) => option.value)).toContain(value);
      }
      for (const gender of ["man", "woman"] as const) {
        const follow = (answers: EventAnswers): void => {
          // Takes the first due question without an answer and tries each of its options in a
          // fresh copy of the answers. When none is left, there must be advice, and the empty list
          // of options ends the recursion.
          const open = dueQuestions(entry, answers, gender).find(({ id }) => answers[id] === undefined);
          if (!open) expect(adviceForAnswers(entry, answers, gender).length).toBeGreaterThan(0);
          for (const { value } of open?.options ?? []) follow({ ...answers, [open!.id]: value });
        };
        follow({});
      }
    }
    expect(questionsForGender(marriage, "man").map(({ id }) => id)).toEqual(["count", "prior", "stage"]);
  });
});
