import * as Location from "expo-location";
import { Magnetometer } from "expo-sensors";

/** What the heading service tells: degrees clockwise from north, negative when unknown, and how sure it is (0 to 3). */
export type Heading = { trueHeading: number; magHeading: number; accuracy?: number };

/** The earth's magnetic field along the phone's short (x) and long (y) side. */
export type MagneticField = { x: number; y: number };

export type Stop = () => void;

export const hasCompass = () => Magnetometer.isAvailableAsync();

/** Follows the phone's heading service, which needs the location permission. */
export async function watchHeading(onHeading: (heading: Heading) => void): Promise<Stop> {
  const subscription = await Location.watchHeadingAsync(onHeading);
  return () => subscription.remove();
}

/** Follows the bare magnetometer, which needs no permission. */
export function watchMagneticField(intervalMs: number, onField: (field: MagneticField) => void): Stop {
  Magnetometer.setUpdateInterval(intervalMs);
  const subscription = Magnetometer.addListener(onField);
  return () => subscription.remove();
}
