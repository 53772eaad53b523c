import { useRef, useState } from "react";
import { MINUTE_MS } from "@/constants/time";
import { playSound } from "@/platform/sound";
import { SOUND_FILES } from "./sound-files";

export type SoundId = keyof typeof SOUND_FILES;

/** No longer than this, however long the recording. */
const LONGEST_MS = MINUTE_MS;

/** Plays one sound at a time, for whoever wants to choose; a second press on the same one ends it. */
export function useSoundPreview() {
  const [playing, setPlaying] = useState<SoundId | null>(null);
  const end = useRef(() => {});

  async function toggle(id: SoundId) {
    end.current();
    if (playing === id) return;

    // The next press may come while this one is still being loaded.
    let isOver = false;
    let stop = () => {};
    const finish = () => {
      if (isOver) return;
      isOver = true;
      clearTimeout(limit);
      stop();
      setPlaying(null);
    };
    const limit = setTimeout(finish, LONGEST_MS);
    end.current = finish;
    setPlaying(id);
    try {
      stop = await playSound(SOUND_FILES[id], finish);
      if (isOver) stop();
    } catch {
      finish();
    }
  }

  return { playing, toggle };
}
