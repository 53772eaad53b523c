import { act, renderHook } from "@testing-library/react-native";
import { useRecordForm } from "./use-record-form";

type Stored = { text: string };
const formOf = (stored?: Stored) => ({ text: stored?.text ?? "" });
const known = { data: { text: "as the phone knew it" }, isSuccess: true, isFetchedAfterMount: false, isFetching: true };
const read = { data: { text: "as it stands" }, isSuccess: true, isFetchedAfterMount: true, isFetching: false };

test("a record is saved only once it has been read since its form opened", () => {
  const { result, rerender } = renderHook((reading: typeof known) => useRecordForm({ reading, formOf }), {
    initialProps: known,
  });
  expect(result.current).toMatchObject({ form: { text: "" }, canSave: false, hasFailed: false });

  rerender({ ...known, isSuccess: false, isFetchedAfterMount: true, isFetching: false });
  expect(result.current).toMatchObject({ form: { text: "" }, canSave: false, hasFailed: true });

  rerender(read);
  expect(result.current).toMatchObject({ form: { text: "as it stands" }, canSave: true, hasFailed: false });

  act(() => result.current.change({ text: "typed" }));
  rerender({ ...read, isFetching: true });
  expect(result.current.form.text).toBe("typed");
  rerender({ ...read, data: { text: "changed by a colleague" } });
  expect(result.current.form.text).toBe("changed by a colleague");
});
