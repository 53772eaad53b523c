import { AppState } from "react-native";
import { MINUTE_MS } from "@/constants/time";

/** With the app in front, a sound that stays silent for so long was taken by another app for good. */
const LONGEST_SILENCE_MS = MINUTE_MS;
/** Whoever comes back after so long doesn't expect it to go on. */
const LONGEST_ABSENCE_MS = 5 * MINUTE_MS;

/** Notices that a sound is silent although the app didn't ask for that: the phone itself interrupts it. */
export function createSilenceWatch(onLost: () => void) {
  let isWanted = false;
  let silentSince: number | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isOver = () => silentSince !== null && Date.now() - silentSince > LONGEST_ABSENCE_MS;

  function wait() {
    clearTimeout(timer);
    if (silentSince !== null && AppState.currentState !== "background") timer = setTimeout(onLost, LONGEST_SILENCE_MS);
  }

  function goOn() {
    silentSince = null;
    clearTimeout(timer);
  }

  const subscription = AppState.addEventListener("change", () => (isOver() ? onLost() : wait()));

  return {
    /** The app lets it sound, or pauses it. */
    wants(sounds: boolean) {
      isWanted = sounds;
      if (!sounds) goOn();
    },
    /** What is heard of it. At a return the phone lets it go on by itself. */
    hears(sounds: boolean) {
      if (!isWanted) return;
      if (sounds) return isOver() ? onLost() : goOn();
      if (silentSince !== null) return;
      silentSince = Date.now();
      wait();
    },
    ends() {
      isWanted = false;
      goOn();
      subscription.remove();
    },
  };
}
