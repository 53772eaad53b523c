import { type AudioPlayer, type AudioStatus, createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { AppState } from "react-native";
import { createSilenceWatch } from "./create-silence-watch";
import { createStallWatch } from "./create-stall-watch";

export type SoundEvents = {
  onEnd: () => void;
  /** It broke off, such as when the connection went. */
  onError: () => void;
  /** The phone silenced it, as for another app, and it doesn't go on by itself any more. */
  onLost: () => void;
};

/** Nothing is heard of it after `stop`. */
export type LoadedSound = {
  /** Begins, or goes on after a pause. Fails when the sound can't go on. */
  play: () => Promise<void>;
  pause: () => void;
  stop: () => void;
};

/** Sounds are heard on a phone that is switched to silent too, beside those of other apps, while ours is open. */
const prepare = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    interruptionMode: "duckOthers",
    shouldRouteThroughEarpiece: false,
    shouldPlayInBackground: false,
  }).catch(() => {});

/** Hears what a player does. Gives the way to end both, also more than once. */
function follow(player: AudioPlayer, onStatus: (status: AudioStatus) => void): () => void {
  const subscription = player.addListener("playbackStatusUpdate", onStatus);
  let isOver = false;
  return () => {
    if (isOver) return;
    isOver = true;
    subscription.remove();
    // A player that is only removed would sound on.
    player.pause();
    player.remove();
    player.release();
  };
}

/**
 * Plays one of the app's own sounds. `onEnd` hears of its end, and of nothing after it was stopped. Gives the way to
 * stop it.
 */
export async function playSound(source: number, onEnd: () => void): Promise<() => void> {
  await prepare();
  const player = createAudioPlayer(source);
  const stop = follow(player, ({ didJustFinish }) => {
    if (!didJustFinish) return;
    stop();
    onEnd();
  });
  player.play();
  return stop;
}

/** The phone interrupts what sounds while the user is away, but would let something new begin. */
function untilOpen(): Promise<void> {
  if (AppState.currentState !== "background") return Promise.resolve();
  return new Promise((resolve) => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state !== "active") return;
      subscription.remove();
      resolve();
    });
  });
}

/** Gets the sound at an address ready to play. Fails when it can't be had. */
export async function loadSound(address: string, { onEnd, onError, onLost }: SoundEvents): Promise<LoadedSound> {
  await prepare();
  const player = createAudioPlayer(address);
  return new Promise((resolve, reject) => {
    let state: "loading" | "ready" | "over" = "loading";
    const end = () => {
      state = "over";
      watch.ends();
      silence.ends();
      muting.remove();
      stop();
    };
    const sound: LoadedSound = {
      async play() {
        silence.wants(true);
        if (AppState.currentState === "background") silence.hears(false);
        await untilOpen();
        if (state === "over") throw new Error("This sound is over.");
        player.play();
      },
      pause() {
        silence.wants(false);
        if (state === "ready") player.pause();
      },
      stop: end,
    };
    const becomeReady = () => {
      if (state !== "loading") return;
      state = "ready";
      resolve(sound);
    };
    const breakOff = (error: string) => {
      const wasReady = state === "ready";
      end();
      if (wasReady) onError();
      else reject(new Error(error));
    };
    const watch = createStallWatch(() => breakOff("No more of it came."));
    const silence = createSilenceWatch(() => {
      end();
      onLost();
    });
    // At a return the phone lets it go on at once. Nobody hears it before it is clear that they weren't away for long.
    const muting = AppState.addEventListener("change", (now) => {
      if (state === "ready") player.muted = now === "background";
    });
    const stop = follow(player, ({ isLoaded, isBuffering, playing, didJustFinish, error }) => {
      if (playing && isBuffering) watch.stalls();
      else watch.ends();
      if (error) {
        breakOff(error);
      } else if (didJustFinish) {
        state = "over";
        silence.ends();
        onEnd();
      } else {
        if (isLoaded) becomeReady();
        if (playing || !isBuffering) silence.hears(playing);
      }
    });
    if (player.isLoaded) becomeReady();
  });
}
