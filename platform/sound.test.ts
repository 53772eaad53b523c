import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { AppState } from "react-native";
import { loadSound } from "./sound";
import { loadSound as loadInBrowser } from "./sound.web";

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

describe("a sound whose data stops coming breaks off, unless it is paused", () => {
  const events = { onEnd() {}, onError: jest.fn() };

  beforeEach(() => {
    jest.useFakeTimers();
    events.onError.mockReset();
  });
  afterEach(() => jest.useRealTimers());

  test("on the phone", async () => {
    let tell = (_status: object) => {};
    const player = { isLoaded: true, play() {}, pause() {}, remove() {}, release() {} };
    const addListener = (_event: string, listener: typeof tell) => {
      tell = listener;
      return { remove() {} };
    };
    jest.mocked(createAudioPlayer).mockReturnValue({ ...player, addListener } as never);
    await loadSound("1:2", events);
    tell({ isLoaded: true, isBuffering: true, playing: true });
    tell({ isLoaded: true, isBuffering: true, playing: false });
    jest.advanceTimersByTime(60_000);
    expect(events.onError).not.toHaveBeenCalled();
    tell({ isLoaded: true, isBuffering: true, playing: true });
    jest.advanceTimersByTime(60_000);
    expect(events.onError).toHaveBeenCalledTimes(1);
  });

  test("in a browser", async () => {
    const audio = Object.assign(new EventTarget(), { play: async () => {}, pause() {} });
    globalThis.Audio = jest.fn(() => {
      setImmediate(() => audio.dispatchEvent(new Event("canplay")));
      return audio;
    }) as never;
    jest.useRealTimers();
    await loadInBrowser("1:2", events);
    jest.useFakeTimers();
    audio.dispatchEvent(new Event("waiting"));
    audio.dispatchEvent(new Event("pause"));
    jest.advanceTimersByTime(60_000);
    expect(events.onError).not.toHaveBeenCalled();
    audio.dispatchEvent(new Event("waiting"));
    jest.advanceTimersByTime(60_000);
    expect(events.onError).toHaveBeenCalledTimes(1);
    delete (globalThis as { Audio?: unknown }).Audio;
  });
});
