/*
 * Plays sounds through the browser's `Audio` and keeps in `soundsNow` those that have begun and
 * not yet paused, stopped or ended. Where `Audio` doesn't exist, only that list changes, and
 * calling an entry's `end` finishes the sound. A loaded sound's media events feed two watches: one
 * reports data that stops coming through `onError`, the other a lasting silence through `onLost`.
 */
import { Asset } from "expo-asset";
import { createSilenceWatch } from "./create-silence-watch";
import { createStallWatch } from "./create-stall-watch";
import type { LoadedSound, SoundEvents } from "./sound";

export type { LoadedSound, SoundEvents };

type Sound = { source: number | string; end: () => void };

/** What sounds now; tests read it, and let a sound come to its end. */
export const soundsNow: Sound[] = [];

const startSounding = (sound: Sound) => {
  // Playing again what already sounds must not list it twice, since `endSounding` takes out one
  // entry only.
  if (!soundsNow.includes(sound)) soundsNow.push(sound);
};

const endSounding = (sound: Sound) => {
  if (soundsNow.includes(sound)) soundsNow.splice(soundsNow.indexOf(sound), 1);
};

const openAudio = (address: string) => (typeof Audio === "undefined" ? null : new Audio(address));

export async function playSound(source: number, onEnd: () => void): Promise<() => void> {
  const audio = openAudio(Asset.fromModule(source).uri);
  const stop = () => {
    audio?.pause();
    endSounding(sound);
  };
  const end = () => {
    stop();
    onEnd();
  };
  const sound = { source, end };
  startSounding(sound);
  audio?.addEventListener("ended", end);
  await audio?.play();
  return stop;
}

export async function loadSound(source: string, { onEnd, onError, onLost }: SoundEvents): Promise<LoadedSound> {
  const audio = openAudio(source);
  if (audio) await becomesPlayable(audio);

  const end = () => {
    silence.ends();
    endSounding(sound);
    onEnd();
  };
  const sound = { source, end };
  const pause = () => {
    // Said before the element pauses, so that the silence which follows counts as wanted and not
    // as a loss.
    silence.wants(false);
    audio?.pause();
    endSounding(sound);
  };
  const stop = () => {
    silence.ends();
    // Without these listeners, a stopped sound reports neither an end nor an error any more.
    audio?.removeEventListener("ended", end);
    audio?.removeEventListener("error", onError);
    pause();
  };
  const silence = createSilenceWatch(() => {
    stop();
    onLost();
  });
  const watch = createStallWatch(() => {
    audio?.pause();
    onError();
  });
  audio?.addEventListener("waiting", watch.stalls);
  for (const event of ["playing", "pause", "ended"]) audio?.addEventListener(event, watch.ends);
  audio?.addEventListener("playing", () => silence.hears(true));
  // This event comes after a wanted pause too; `silence.wants` makes the difference.
  audio?.addEventListener("pause", () => silence.hears(false));
  audio?.addEventListener("ended", end);
  audio?.addEventListener("error", onError);
  return {
    async play() {
      silence.wants(true);
      startSounding(sound);
      await audio?.play();
    },
    pause,
    stop,
  };
}

const becomesPlayable = (audio: HTMLAudioElement) =>
  new Promise((resolve, reject) => {
    audio.addEventListener("canplay", resolve, { once: true });
    audio.addEventListener("error", () => reject(new Error("This sound can't be played.")), { once: true });
  });
