import { restartApp } from "@/platform/restart";
import { getItem, removeItem, setItem } from "@/platform/store";
import { getTimezoneOffsetHours } from "./zones";

/*
 * After a journey `Date` goes on by the time zone in which the app's code was started, and an appointment for 10:00 rings
 * when it is 10:00 at home. The phone's engine waits to be told of the new zone (`resetTimezoneCache`), and React Native
 * doesn't do that yet. `Intl` asks the phone each time. So the code is started anew when the two differ. Once React Native
 * tells the engine, all of this can go.
 */

/** For which difference the code was last started anew. */
const RESTARTED_FOR_KEY = "@restarted_for_zone";

/** The phone's zone and by how many hours `Date` misses it; null when it doesn't. */
function missedZone(): string | null {
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  const now = new Date();
  const missed = getTimezoneOffsetHours(timeZone, now) - getTimezoneOffsetHours(null, now);
  return missed ? `${timeZone} ${missed}` : null;
}

/** False also where a restart has changed nothing, since the phone knows two times for its zone: none would help then. */
export async function isInFormerZone(): Promise<boolean> {
  const missed = missedZone();
  const restartedFor = await getItem(RESTARTED_FOR_KEY);
  if (!missed && restartedFor) await removeItem(RESTARTED_FOR_KEY);
  return missed !== null && missed !== restartedFor;
}

export async function restartInNewZone() {
  await setItem(RESTARTED_FOR_KEY, missedZone() ?? "");
  await restartApp();
}
