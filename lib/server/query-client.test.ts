import { MutationObserver, onlineManager } from "@tanstack/react-query";
import { createQueryClient } from "./query-client";

afterEach(() => onlineManager.setOnline(true));

test("a change made offline fails at once, and the app hears of it", async () => {
  onlineManager.setOnline(false);
  const heard = jest.fn();
  const failure = new TypeError("Network request failed");
  const change = new MutationObserver(createQueryClient(heard), { mutationFn: () => Promise.reject(failure) });
  await expect(change.mutate()).rejects.toBe(failure);
  expect(heard.mock.lastCall[0]).toBe(failure);
});
