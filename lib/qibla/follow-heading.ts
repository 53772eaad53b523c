import { hasCompass, type Stop, watchHeading, watchMagneticField } from "@/platform/compass";
import { requestPermission } from "@/platform/permissions";
import { headingOfField, headingOfReading } from "./heading";

const FIELD_INTERVAL_MS = 100;

export type HeadingFollower = {
  onHeading: (degrees: number) => void;
  /** 3 is sure; at 1 and 0 the compass needs calibrating. */
  onAccuracy: (level: number) => void;
  /** The phone has no compass, or none that starts. */
  onMissing: () => void;
};

/** Follows the phone's heading, by the bare magnetometer where the heading service may not or can't be used. */
export function followHeading({ onHeading, onAccuracy, onMissing }: HeadingFollower): Stop {
  let stopped = false;
  let stopSource: Stop = () => {};

  const tell = (heading: number | null) => {
    if (heading !== null && !stopped) onHeading(heading);
  };

  async function startService(): Promise<Stop> {
    if ((await requestPermission("location")) !== "granted") throw new Error("The heading service is not allowed");
    return watchHeading((reading) => {
      if (Number.isFinite(reading.accuracy) && !stopped) onAccuracy(Number(reading.accuracy));
      tell(headingOfReading(reading));
    });
  }

  async function start() {
    if (!(await hasCompass())) throw new Error("There is no compass");
    const stop = await startService().catch(() =>
      stopped ? () => {} : watchMagneticField(FIELD_INTERVAL_MS, (field) => tell(headingOfField(field))),
    );
    // The screen may have closed while the source was starting.
    if (stopped) stop();
    else stopSource = stop;
  }

  start().catch(() => {
    if (!stopped) onMissing();
  });
  return () => {
    stopped = true;
    stopSource();
  };
}
