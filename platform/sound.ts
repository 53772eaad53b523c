import { createAudioPlayer, setAudioModeAsync } from "expo-audio";

/**
 * Plays one of the app's own sounds, also on a phone that is switched to silent. `onEnd` hears of its end, and of
 * nothing after it was stopped. Gives the way to stop it.
 */
export async function playSound(source: number, onEnd: () => void): Promise<() => void> {
  await setAudioModeAsync({
    playsInSilentMode: true,
    interruptionMode: "duckOthers",
    shouldRouteThroughEarpiece: false,
    shouldPlayInBackground: false,
  }).catch(() => {});
  const player = createAudioPlayer(source);
  const stop = () => {
    subscription.remove();
    player.remove();
  };
  const subscription = player.addListener("playbackStatusUpdate", ({ didJustFinish }) => {
    if (!didJustFinish) return;
    stop();
    onEnd();
  });
  player.play();
  return stop;
}
