import * as store from "@/platform/store";
import { getDeviceId } from "./device-id";

jest.mock("expo-crypto", () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(bytes),
}));

test("a device gets one name, also when many ask at once and the first try fails", async () => {
  const broken = jest.spyOn(store, "updateItem").mockRejectedValue(new Error("locked"));
  await expect(getDeviceId()).rejects.toThrow("locked");
  broken.mockRestore();

  const ids = await Promise.all([getDeviceId(), getDeviceId()]);
  expect(ids[0]).toMatch(/^device_[0-9a-f]{64}$/);
  expect(ids).toEqual([ids[0], await store.getItem("@device_id")]);
});
