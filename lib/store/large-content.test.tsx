/*
 * Tests that large content is fetched once and shared, and that a failed fetch can be repeated,
 * using both the hook and `load` itself.
 */
import { act, renderHook } from "@testing-library/react-native";
import { createLargeContent, useLargeContent } from "./large-content";

test("is read once for all who ask, and again after it couldn't be fetched", async () => {
  const read = jest.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValue({ pages: 604 });
  const content = createLargeContent<{ pages: number }>(read);
  const { result } = renderHook(() => useLargeContent(content));
  // Lets the rejected read settle before the state is checked.
  await act(async () => {});
  expect(result.current).toMatchObject({ value: undefined, failed: true });

  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ value: { pages: 604 }, failed: false });
  await Promise.all([content.load(), content.load()]);
  // One failed read and one retry; the two later loads are answered from the value already
  // present.
  expect(read).toHaveBeenCalledTimes(2);
});

test("imports a module on demand", async () => {
  const content = createLargeContent(async () => (await import("@/data/adhkar/library")).ADHKAR_CATEGORIES);
  expect((await content.load()).length).toBeGreaterThan(5);
});
