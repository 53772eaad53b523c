import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { AppState } from "react-native";
import { loadSound } from "./sound";

jest.mock("expo-audio", () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn() }));

test("a sound that is due while the user is away begins at the return, and not if it was stopped meanwhile", async () => {
  jest.mocked(setAudioModeAsync).mockResolvedValue();
  const started: string[] = [];
  jest.mocked(createAudioPlayer).mockImplementation(
    (address) =>
      ({
        isLoaded: true,
        addListener: () => ({ remove() {} }),
        play: () => started.push(String(address)),
        pause() {},
        remove() {},
        release() {},
      }) as never,
  );
  const events = { onEnd() {}, onError() {} };
  const [next, stopped] = await Promise.all(["next", "stopped"].map((address) => loadSound(address, events)));

  AppState.currentState = "background";
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  const before = listeners.length;
  const runs = Promise.allSettled([next.play(), stopped.play()]);
  stopped.stop();
  await null;
  expect(started).toEqual([]);
  for (const [, listener] of listeners.slice(before)) listener("active");
  await runs;
  expect(started).toEqual(["next"]);
});
