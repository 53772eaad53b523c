/*
 * Checks that the form hook takes its fields from an answer that came after opening, and that
 * laying changes over a newer record merges them field by field. The first test leads one hook
 * through successive readings of the same query; the table then tries the merge alone, without
 * rendering.
 */
import { act, renderHook } from "@testing-library/react-native";
import { layOver, useRecordForm } from "./use-record-form";

type Stored = { text: string };
const formOf = (stored?: Stored) => ({ text: stored?.text ?? "" });
const refetch = async () => ({ data: { text: "" } });
const known = {
  data: { text: "as the phone knew it" },
  isSuccess: true,
  isFetchedAfterMount: false,
  isFetching: true,
  refetch,
};
const read = { ...known, data: { text: "as it stands" }, isFetchedAfterMount: true, isFetching: false };

test("a form waits for its record, and is filled from it once: what is typed stays", () => {
  const { result, rerender } = renderHook(
    (reading: typeof known) => useRecordForm({ reading, formOf, isNew: false, send: async () => {} }),
    { initialProps: known },
  );
  expect(result.current).toMatchObject({ form: { text: "" }, canSave: false, hasFailed: false });

  // A failed read still carries the older data, yet it must not fill the form. With the fetching
  // over, it counts as a failure instead of a wait.
  rerender({ ...known, isSuccess: false, isFetchedAfterMount: true, isFetching: false });
  expect(result.current).toMatchObject({ form: { text: "" }, canSave: false, hasFailed: true });

  rerender(read);
  expect(result.current).toMatchObject({ form: { text: "as it stands" }, canSave: true, hasFailed: false });

  act(() => result.current.change({ text: "typed" }));
  // The form already knows its record, so newer data from the query is passed over.
  rerender({ ...read, data: { text: "changed by a colleague" } });
  expect(result.current.form.text).toBe("typed");
});

const KNOWN = { title: "a", body: "a", parts: [{ question: "a" }] };

// Edited, latest and whole list just what differs from KNOWN; the last column names the fields
// left to the user.
test.each<[string, Partial<typeof KNOWN>, Partial<typeof KNOWN>, Partial<typeof KNOWN>, string[]]>([
  ["a colleague's other field stays", { title: "b" }, { body: "c" }, { title: "b", body: "c" }, []],
  ["what nobody typed here isn't theirs to undo", {}, { title: "c" }, { title: "c" }, []],
  ["the same change on both sides is no question", { title: "b" }, { title: "b" }, { title: "b" }, []],
  ["two changes of one field are", { title: "b", body: "b" }, { title: "c" }, { title: "b", body: "b" }, ["title"]],
  ["a list counts by what it holds", { body: "b" }, { parts: [{ question: "a" }] }, { body: "b" }, []],
])("%s", (_why, edited, latest, whole, clashing) => {
  expect(layOver(KNOWN, { ...KNOWN, ...edited }, { ...KNOWN, ...latest })).toEqual({
    whole: { ...KNOWN, ...whole },
    clashing,
  });
});
