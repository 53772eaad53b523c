import { useEffect, useEffectEvent } from "react";
import { MINUTE_MS } from "@/constants/time";
import { trpc } from "@/lib/server/trpc";

/** Tells the server each minute that the supervisor is there, also while a chat lies on top of the screen. */
export function useHeartbeat() {
  const { mutate } = trpc.specialist.heartbeat.useMutation();
  const beat = useEffectEvent(() => mutate());
  useEffect(() => {
    beat();
    const timer = setInterval(() => beat(), MINUTE_MS);
    return () => clearInterval(timer);
  }, []);
}
