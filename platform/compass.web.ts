import { getPermission } from "@/platform/permissions";
import type { Heading, MagneticField, Stop } from "./compass";

export type { Heading, MagneticField, Stop };

const DEGREE = Math.PI / 180;
const KEY_STEP = 5;

let heading = 0;
const watchers = new Set<() => void>();

/** Turns the phone to a heading. In a page its own sensor does, or on a computer the left and right arrow keys. */
export function turnPhone(degrees: number) {
  heading = ((degrees % 360) + 360) % 360;
  for (const tell of watchers) tell();
}

const turnBySensor = ({ alpha }: DeviceOrientationEvent) => alpha !== null && turnPhone(0 - alpha);

function turnByKey({ key }: KeyboardEvent) {
  if (key === "ArrowRight") turnPhone(heading + KEY_STEP);
  if (key === "ArrowLeft") turnPhone(heading - KEY_STEP);
}

/** A phone's browser keeps the sensor from pages without encryption: there no turning dial may be trusted. */
export const hasCompass = async () => typeof document === "undefined" || window.isSecureContext;

function watch(tell: () => void): Stop {
  if (watchers.size === 0 && typeof document !== "undefined") {
    window.addEventListener("deviceorientationabsolute", turnBySensor);
    window.addEventListener("keydown", turnByKey);
  }
  watchers.add(tell);
  tell();
  return () => {
    watchers.delete(tell);
    if (watchers.size > 0 || typeof document === "undefined") return;
    window.removeEventListener("deviceorientationabsolute", turnBySensor);
    window.removeEventListener("keydown", turnByKey);
  };
}

export async function watchHeading(onHeading: (heading: Heading) => void) {
  if ((await getPermission("location")) !== "granted") throw new Error("The heading may not be read");
  return watch(() => onHeading({ trueHeading: heading, magHeading: heading, accuracy: 3 }));
}

export const watchMagneticField = (_intervalMs: number, onField: (field: MagneticField) => void) =>
  watch(() => onField({ x: -Math.sin(heading * DEGREE), y: Math.cos(heading * DEGREE) }));
