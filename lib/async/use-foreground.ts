import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";

/** Runs when the screen opens, and each time the user returns to the app. */
export function useForeground(callback: () => void) {
  const run = useEffectEvent(callback);
  useEffect(() => {
    run();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") run();
    });
    return () => subscription.remove();
  }, []);
}
