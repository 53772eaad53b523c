import { SECOND_TAP } from "@/constants/second-tap";

const CONTROL = "a,button,iframe,[tabindex]";

let last: PointerEvent | undefined;

const controlOf = ({ target }: Event) => (target as Element).closest(CONTROL);

function isSecond({ target, detail, pointerType, timeStamp, clientX, clientY }: PointerEvent) {
  // Keys press without a place. Words are chosen by a second tap.
  if (!last || detail === 0 || (target as Element).matches("input,textarea")) return false;
  // A browser knows which clicks of a mouse belong together, but not everywhere which taps do.
  if (pointerType === "mouse" && detail === 1) return false;
  return (
    timeStamp - last.timeStamp < SECOND_TAP.ms &&
    Math.hypot(clientX - last.clientX, clientY - last.clientY) < SECOND_TAP.reach
  );
}

/** Hears of a click before all else. Whoever scrolls, drags or holds right after a tap doesn't pass here. */
function takeClick(event: PointerEvent) {
  const control = controlOf(event);
  const countsEach = last && control === controlOf(last) && control?.matches("[data-counts-each]");
  if (isSecond(event) && !countsEach) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.detail > 0 && control) last = event;
}

if (typeof document !== "undefined") {
  addEventListener("click", (event) => takeClick(event as PointerEvent), { capture: true });
  // A field that has just opened keeps the keyboard.
  addEventListener("mousedown", (event) => isSecond(event as PointerEvent) && event.preventDefault(), {
    capture: true,
  });
}

/** In a browser `takeClick` does it for all that can be clicked. */
export const ownTaps: typeof import("./own-taps").ownTaps = (onPress) => onPress;
