import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { AppState } from "react-native";
import { loadSound } from "./sound";
import { loadSound as loadInBrowser } from "./sound.web";

jest.mock("expo-audio", () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn() }));

test("a sound that is due while the user is away begins at the return, and not if it was stopped meanwhile", async () => {
  // `prepare` calls `catch` on what this gives, so it has to be a promise.
  jest.mocked(setAudioModeAsync).mockResolvedValue();
  const started: string[] = [];
  // This player is loaded from the start, so `loadSound` resolves without waiting for a status.
  // Its `play` records the address.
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
  const events = { onEnd() {}, onError() {}, onLost() {} };
  const [next, stopped] = await Promise.all(["next", "stopped"].map((address) => loadSound(address, events)));

  AppState.currentState = "background";
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  // The list of calls is live: whatever stands behind this index was registered by the two `play`
  // calls below, which wait for the app to open.
  const before = listeners.length;
  const runs = Promise.allSettled([next.play(), stopped.play()]);
  // The stopped sound's `play` rejects once the app is active again, which is why the runs are
  // gathered with `allSettled`.
  stopped.stop();
  // Gives a `play` that didn't wait for the return the chance to show itself in `started`.
  await null;
  expect(started).toEqual([]);
  for (const [, listener] of listeners.slice(before)) listener("active");
  await runs;
  expect(started).toEqual(["next"]);
});

describe("a sound whose data stops coming breaks off, and one that another app silences is lost, unless it is paused", () => {
  const events = { onEnd() {}, onError: jest.fn(), onLost: jest.fn() };

  beforeEach(() => {
    jest.useFakeTimers();
    // Other tests leave the state at "background", where `play` would wait for a return that never
    // comes.
    AppState.currentState = "active";
    events.onError.mockReset();
    events.onLost.mockReset();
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
    // Buffering without playing ends the stall watch, so the minute that follows brings no error.
    tell({ isLoaded: true, isBuffering: true, playing: false });
    jest.advanceTimersByTime(60_000);
    expect(events.onError).not.toHaveBeenCalled();
    tell({ isLoaded: true, isBuffering: true, playing: true });
    jest.advanceTimersByTime(60_000);
    expect(events.onError).toHaveBeenCalledTimes(1);
  });

  // Each row lists steps, each with the seconds that pass after it, and whether the sound is lost
  // in the end. A silence of 61 seconds loses it and one of 50 doesn't; an absence of 240 seconds
  // is forgiven, one of 30,000, over eight hours, is not.
  test.each([
    ["another app takes the sound for good", [["silent", 61]], true],
    [
      "it is back within a minute",
      [
        ["silent", 50],
        ["heard", 100],
      ],
      false,
    ],
    ["the user pauses it", [["paused", 1000]], false],
    [
      "the user is away for four minutes",
      [
        ["away", 240],
        ["back", 1],
        ["heard", 100],
      ],
      false,
    ],
    [
      "the user comes back the next morning, when it sounds at once",
      [
        ["away", 30_000],
        ["heard", 0],
      ],
      true,
    ],
    [
      "the user comes back the next morning",
      [
        ["away", 30_000],
        ["back", 0],
      ],
      true,
    ],
  ] as const)("on the phone, when %s", async (_when, steps, isLost) => {
    let tell = (_status: object) => {};
    const addListener = (_event: string, listener: typeof tell) => {
      tell = listener;
      return { remove() {} };
    };
    const player = { isLoaded: true, muted: false, play() {}, pause() {}, remove() {}, release() {}, addListener };
    jest.mocked(createAudioPlayer).mockReturnValue(player as never);
    const watching = jest.mocked(AppState.addEventListener).mock.calls;
    const before = watching.length;
    const sound = await loadSound("1:2", events);
    const turnTo = (state: "active" | "background") => {
      AppState.currentState = state;
      // Only listeners added since this row began are told, not those of sounds from earlier
      // tests.
      for (const [, listener] of watching.slice(before)) listener(state);
    };
    const hear = (playing: boolean) => tell({ isLoaded: true, isBuffering: false, playing });
    const does = {
      heard: () => hear(true),
      silent: () => hear(false),
      paused() {
        sound.pause();
        hear(false);
      },
      away() {
        hear(false);
        turnTo("background");
      },
      back() {
        turnTo("active");
        // Going away mutes the player. A lost sound is over by now, so the return no longer
        // unmutes it.
        expect(player.muted).toBe(isLost);
      },
    };
    await sound.play();
    hear(true);
    for (const [step, seconds] of steps) {
      does[step]();
      jest.advanceTimersByTime(seconds * 1000);
    }
    expect(events.onLost).toHaveBeenCalledTimes(isLost ? 1 : 0);
    sound.stop();
  });

  test("in a browser", async () => {
    const audio = Object.assign(new EventTarget(), { play: async () => {}, pause() {} });
    globalThis.Audio = jest.fn(() => {
      // "canplay" has to come after `loadSound` has begun to listen for it, hence not at once.
      setImmediate(() => audio.dispatchEvent(new Event("canplay")));
      return audio;
    }) as never;
    // Under fake timers `setImmediate` wouldn't fire by itself, and the loading would never end.
    jest.useRealTimers();
    const sound = await loadInBrowser("1:2", events);
    jest.useFakeTimers();
    audio.dispatchEvent(new Event("waiting"));
    audio.dispatchEvent(new Event("pause"));
    jest.advanceTimersByTime(60_000);
    expect(events.onError).not.toHaveBeenCalled();
    audio.dispatchEvent(new Event("waiting"));
    jest.advanceTimersByTime(60_000);
    expect(events.onError).toHaveBeenCalledTimes(1);

    await sound.play();
    audio.dispatchEvent(new Event("playing"));
    // The element pauses without a call of `sound.pause`, as when something else silences it, so
    // after 61 seconds it counts as lost.
    audio.dispatchEvent(new Event("pause"));
    jest.advanceTimersByTime(61_000);
    expect(events.onLost).toHaveBeenCalledTimes(1);
    delete (globalThis as { Audio?: unknown }).Audio;
  });
});
