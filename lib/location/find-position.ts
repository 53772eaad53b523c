import { withTimeout } from "@/lib/async/with-timeout";
import { type Coordinates, getCurrentPosition, getLastPosition, type PositionAccuracy } from "@/platform/position";

export type PositionWish = {
  /** A position that the phone still knows will do when it is this recent and precise. */
  maxAgeMs: number;
  withinMetres: number;
  /** Otherwise it is measured: tried in turn, each for its own time. */
  attempts: { accuracy: PositionAccuracy; limitMs: number }[];
};

/** Where the phone is, or null when it can't tell. The user must have allowed it to be asked. */
export async function findPosition({ maxAgeMs, withinMetres, attempts }: PositionWish): Promise<Coordinates | null> {
  const known = await getLastPosition(maxAgeMs, withinMetres).catch(() => null);
  if (known) return known;
  for (const { accuracy, limitMs } of attempts) {
    const measured = await withTimeout(getCurrentPosition(accuracy), limitMs).catch(() => null);
    if (measured) return measured;
  }
  return null;
}
