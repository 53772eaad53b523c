import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";

/** Lets the screen turn with the phone until the returned function is called; the app is held upright otherwise. */
export function allowTurning(): () => void {
  unlockAsync().catch(() => {});
  return () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}
