/*
 * Checks what the rest of the app relies on when it stores something: changes to a key run one
 * after another, unreadable text counts as absent, a screen follows its key, and preferences come
 * out whole. The tests run on the platform's store and share one key, which is emptied before each
 * of them. They go from the bare store to records, then to the hook that shows a key, and last to
 * preferences, which build on all of these.
 */
import { act, renderHook } from "@testing-library/react-native";
import * as store from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { createPreferences, layOver, usePreferences } from "./preferences";
import { parseRecords, readList, readRecord, updateList } from "./records";
import { useStored } from "./use-stored";

const { getItem, removeItem, setItem, updateItem } = store;

const KEY = "@adhkar_progress";

// The row of preferences for which the phone keeps none writes nothing itself, so it needs the key
// to be absent.
beforeEach(() => removeItem(KEY));

describe("the key-value store", () => {
  test("counts every one of many changes made at once", async () => {
    const increase = () => updateItem(KEY, (text) => String(Number(text ?? 0) + 1));
    // Nothing is awaited in between: 5 and three increases give 8 only if each change reads what
    // the one before it wrote.
    await Promise.all([setItem(KEY, "5"), increase(), increase(), increase()]);
    expect(await getItem(KEY)).toBe("8");
  });

  test("goes on after a change that failed", async () => {
    const failing = updateItem(KEY, () => {
      throw new Error("bad change");
    });
    // Asked for before the first change has failed. The failure reaches only its own caller, and
    // as it wrote nothing, this change still finds null.
    const next = updateItem(KEY, (text) => `${text} and on`);
    await expect(failing).rejects.toThrow("bad change");
    expect(await next).toBe("null and on");
  });

  test("takes only keys whose owner is known", () => {
    // @ts-expect-error: not in the table
    const unknown: StoreKey = "@notes_of_nobody";
    // The real check is made by the types: a key with any child's id in it fits the table, while
    // the one above must be refused. The expectation below merely uses both values.
    const child: StoreKey = `@child_plans_${"sara_20180512"}`;
    expect([unknown, child]).toHaveLength(2);
  });

  test("removes a key that changes to nothing", async () => {
    await setItem(KEY, "here");
    // Clearing an account depends on this: a list of which no entry may stay changes to null, and
    // its key goes.
    expect(await updateItem(KEY, () => null)).toBeNull();
    expect(await getItem(KEY)).toBeNull();
  });
});

describe("stored records", () => {
  test("a text that isn't JSON counts as absent and can be written over", async () => {
    await setItem(KEY, "{broken");
    expect(await readRecord(KEY)).toBeNull();
    expect(await readList(KEY)).toEqual([]);
    expect(await updateList<number>(KEY, (list) => [...list, 1])).toEqual([1]);
  });

  test("what isn't a record is left out of a list of records", async () => {
    await setItem(KEY, '[null,{"id":1},"x"]');
    // A plain list loses only its null, while a list of records loses the loose text too.
    expect(await readList(KEY)).toEqual([{ id: 1 }, "x"]);
    expect(parseRecords(await getItem(KEY))).toEqual([{ id: 1 }]);
  });
});

describe("what a screen shows of the store", () => {
  // Gives an absent key a text of its own, so that undefined can only mean that nothing has been
  // read yet.
  const parse = (text: string | null) => text ?? "nothing";

  test("follows every change, and belongs to the key that is asked for now", async () => {
    await setItem(KEY, "first");
    const { result, rerender } = renderHook(({ key }: { key: StoreKey }) => useStored(key, parse), {
      initialProps: { key: KEY },
    });
    expect(result.current).toBeUndefined();
    // Lets the first read finish; until then there is nothing to show.
    await act(async () => {});
    expect(result.current).toBe("first");

    await act(() => updateItem(KEY, (text) => `${text} and second`));
    expect(result.current).toBe("first and second");
    await act(() => removeItem(KEY));
    expect(result.current).toBe("nothing");

    rerender({ key: "@weather_report" });
    // The value of the former key must not show under the new one, not even until the new one has
    // been read.
    expect(result.current).toBeUndefined();
    await act(() => setItem("@weather_report", "its own"));
    expect(result.current).toBe("its own");
  });

  test("is never what was read before a change and arrives after it", async () => {
    let answer = (_text: string | null) => {};
    // Holds back the first read until the test answers it, so that a change can overtake it.
    jest.spyOn(store, "getItem").mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    const { result } = renderHook(() => useStored(KEY, parse));
    await act(() => setItem(KEY, "changed"));
    // The old text arrives last, yet the newer one has to stay.
    await act(async () => answer("outdated"));
    expect(result.current).toBe("changed");
  });
});

describe("preferences", () => {
  const preferences = createPreferences(KEY, { enabled: true, hour: 8 });

  // Text that can't be read and a list both count as an empty record, so the defaults fill every
  // field; a record that lacks only the hour gets just that one.
  test.each([
    ["none", null, { enabled: true, hour: 8 }],
    ["a text that isn't JSON", "{broken", { enabled: true, hour: 8 }],
    ["a list", "[1]", { enabled: true, hour: 8 }],
    ["an earlier version's, which lacks a field", '{"enabled":false}', { enabled: false, hour: 8 }],
  ])("are whole when the phone keeps %s", async (_what, text, expected) => {
    if (text) await setItem(KEY, text);
    expect(await preferences.load()).toEqual(expected);
  });

  test("two changes made at once both count, also on the screen", async () => {
    const { result } = renderHook(() => usePreferences(preferences));
    await act(async () => {
      // Each change is laid over what is stored when its turn comes. The second finds enabled
      // already false and adds hour 9; working from an earlier reading, it would undo the first.
      await Promise.all([preferences.change({ enabled: false }), preferences.change({ hour: 9 })]);
    });
    expect(result.current).toEqual({ enabled: false, hour: 9 });
  });

  test("a stored part of a record within them leaves its other defaults", () => {
    const defaults = { modes: { prayer: "popup", dhikr: "quiet" }, days: [1, 2] };
    const stored = { modes: { dhikr: "popup" }, days: [5] };
    // Records are merged field by field, so prayer keeps its default, but a list is replaced
    // whole: [5] and not [5, 2].
    expect(layOver(defaults, stored)).toEqual({ modes: { prayer: "popup", dhikr: "popup" }, days: [5] });
    // Null where a group belongs is dropped before the merge, so the default group stands.
    expect(layOver(defaults, { modes: null })).toEqual(defaults);
  });
});
