import { getItem, removeItem, setItem, updateItem } from "@/platform/store";
import { readList, readRecord, updateList } from "./records";

const KEY = "test";

beforeEach(() => removeItem(KEY));

describe("the key-value store", () => {
  test("counts every one of many changes made at once", async () => {
    const increase = () => updateItem(KEY, (text) => String(Number(text ?? 0) + 1));
    await Promise.all([setItem(KEY, "5"), increase(), increase(), increase()]);
    expect(await getItem(KEY)).toBe("8");
  });

  test("goes on after a change that failed", async () => {
    const failing = updateItem(KEY, () => {
      throw new Error("bad change");
    });
    const next = updateItem(KEY, (text) => `${text} and on`);
    await expect(failing).rejects.toThrow("bad change");
    expect(await next).toBe("null and on");
  });

  test("removes a key that changes to nothing", async () => {
    await setItem(KEY, "here");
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
});
