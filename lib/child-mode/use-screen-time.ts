import { useEffect } from "react";
import { endScreenTracking, startScreenTracking, type TimedScreen } from "./usage-store";

/** Times how long a screen of the child mode is there. */
export function useScreenTime(screen: TimedScreen) {
  useEffect(() => {
    startScreenTracking(screen);
    return endScreenTracking;
  }, [screen]);
}
