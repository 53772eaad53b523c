import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";

/** Runs each time the user returns to the app. */
export function useForeground(onReturn: () => void) {
  const run = useEffectEvent(onReturn);
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") run();
    });
    return () => subscription.remove();
  }, []);
}
