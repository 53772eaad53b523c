import { useIsFocused } from "expo-router";
import { useSyncExternalStore } from "react";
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
