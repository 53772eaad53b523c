/** Who taps twice does so within this time, and about this far apart. */
export const SECOND_TAP_MS = 500;
const REACH = 24;

type Place = { x: number; y: number };

type Touch = {
  place: Place;
  /** When the finger came, however long the app was busy since. */
  at: number;
};

type Tap = Touch & { control: unknown };

/** The place is missing after an alert of the phone, which doesn't tell. */
type Noted = Omit<Tap, "place"> & { place?: Place };

let last: (Noted & { isSecond: boolean }) | undefined;

/** Whether the finger has just tapped there, or hasn't yet seen what came there at `since`. */
export const isSecondTap = ({ place, at }: Touch, since: number) =>
  last !== undefined &&
  at - Math.max(last.at, since) < SECOND_TAP_MS &&
  (!last.place || Math.hypot(place.x - last.place.x, place.y - last.place.y) < REACH);

/**
 * Whether a tap does anything: a second one doesn't, nor does any that follows before the finger has rested. Only on the
 * very control that it tapped first, and that `countsEach`, it is one more.
 */
export function takeTap(tap: Tap, since: number, countsEach: boolean) {
  const isSecond = isSecondTap(tap, since) && !(countsEach && tap.control === last?.control);
  noteTap({ ...tap, control: isSecond ? last?.control : tap.control }, isSecond);
  return !isSecond;
}

export function noteTap(tap: Noted, isSecond = false) {
  const noted = { ...tap, isSecond };
  last = noted;
  // Nobody sees what a tap did before the app has done it.
  setTimeout(() => {
    noted.at = performance.now();
  });
}

/** A finger that goes on tapping hasn't rested either where nothing takes its taps, as while a screen loads. */
export function followTouch(touch: Touch) {
  if (last && isSecondTap(touch, 0)) noteTap({ ...last, ...touch }, last.isSecond);
}

/** Once what was tapped has gone, as a sheet does when its data is saved, nobody has seen yet what lies there now. */
export function noteGone(isGone: (control: unknown) => boolean) {
  if (last && isGone(last.control)) last.at = performance.now();
}

/** For documents, which get every tap themselves. What comes later, as by a key, is no tap. */
export const wasSecondTap = () => last?.isSecond && performance.now() - last.at < SECOND_TAP_MS;
