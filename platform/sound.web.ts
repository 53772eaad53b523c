import { Asset } from "expo-asset";

type Sound = { source: number; end: () => void };

/** What sounds now; tests read it, and let a sound come to its end. */
export const soundsNow: Sound[] = [];

export async function playSound(source: number, onEnd: () => void): Promise<() => void> {
  const audio = typeof Audio === "undefined" ? null : new Audio(Asset.fromModule(source).uri);
  const stop = () => {
    audio?.pause();
    if (soundsNow.includes(sound)) soundsNow.splice(soundsNow.indexOf(sound), 1);
  };
  const end = () => {
    stop();
    onEnd();
  };
  const sound = { source, end };
  soundsNow.push(sound);
  audio?.addEventListener("ended", end);
  await audio?.play();
  return stop;
}
