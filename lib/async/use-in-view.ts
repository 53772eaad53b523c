import { useIsFocused } from "expo-router";
import { useEffect, useRef, useSyncExternalStore } from "react";
import { AppState } from "react-native";

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
};
const isInFront = () => AppState.currentState !== "background";

/** Whether the user can see this screen now: nothing lies over it, and the app is in front. */
export function useInView(): boolean {
  const isFocused = useIsFocused();
  const isAppInFront = useSyncExternalStore(subscribe, isInFront);
  return isFocused && isAppInFront;
}

/** The same for code that goes on after a wait: gives the way to look whether the user still sees the screen. */
export function useStillInView(): () => boolean {
  const inView = useInView();
  const latest = useRef(inView);
  useEffect(() => {
    latest.current = inView;
    return () => {
      latest.current = false;
    };
  }, [inView]);
  return () => latest.current;
}
