import type { Heading, MagneticField } from "@/platform/compass";

const fullCircle = (degrees: number) => ((degrees % 360) + 360) % 360;

/** True north where the phone knows it, else magnetic north; null while it knows neither. */
export function headingOfReading({ trueHeading, magHeading }: Heading): number | null {
  const heading = trueHeading >= 0 ? trueHeading : magHeading;
  return Number.isFinite(heading) && heading >= 0 ? fullCircle(heading) : null;
}

/** The heading that the bare magnetic field tells: it lies along the long side of a phone that points north. */
export function headingOfField({ x, y }: MagneticField): number | null {
  if (!Number.isFinite(x) || !Number.isFinite(y)) return null;
  return fullCircle((Math.atan2(y, x) * 180) / Math.PI - 90);
}

/**
 * Where a dial that stands at an angle ends when it turns the short way round to a heading. The angle runs on
 * beyond a full turn, so that passing north never spins the dial back.
 */
export const turnTowards = (angle: number, heading: number) => angle + fullCircle(heading - angle + 180) - 180;
