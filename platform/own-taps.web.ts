import { followTouch, isSecondTap, noteGone, noteTap, takeTap } from "./second-tap";

const CONTROL = "a,button,iframe,[tabindex],[data-control]";

const controlOf = ({ target }: Event) => (target as Element).closest(CONTROL);

/** When each part of the page came there, but for those that it began with. */
const arrivals = new WeakMap<Node, number>();

const cameAt = (part: Node | null): number => (part ? Math.max(arrivals.get(part) ?? 0, cameAt(part.parentNode)) : 0);

/** Absent where none came, as when a screen reader presses. */
let fingerCameAt: number | undefined;

const tapOf = (event: MouseEvent) => ({
  control: controlOf(event),
  place: { x: event.clientX, y: event.clientY },
  at: fingerCameAt ?? event.timeStamp,
});

/** A browser knows which clicks of a mouse belong together, but not everywhere which taps do. */
const mayBeSecond = ({ detail, pointerType }: PointerEvent) => detail > 1 || pointerType !== "mouse";

function isOwn(event: PointerEvent) {
  const control = controlOf(event);
  // Keys press without a place.
  if (event.detail === 0) return true;
  const tap = tapOf(event);
  if (!control) {
    followTouch(tap);
    return true;
  }
  const since = cameAt(control);
  // A long touch clicks on what it has opened itself.
  if (since > tap.at) return false;
  if (mayBeSecond(event)) return takeTap(tap, since, control.matches("[data-counts-each]"));
  noteTap(tap);
  return true;
}

if (typeof document !== "undefined") {
  new MutationObserver((changes) => {
    for (const part of changes.flatMap(({ addedNodes }) => [...addedNodes])) arrivals.set(part, performance.now());
    const gone = changes.flatMap(({ removedNodes }) => [...removedNodes]);
    noteGone((control) => gone.some((part) => part.contains(control as Element | null)));
  }).observe(document, { childList: true, subtree: true });

  const listen = (type: "pointerdown" | "mousedown" | "click", hear: (event: PointerEvent) => void) =>
    // Before all else. Whoever scrolls, drags or holds right after a tap doesn't pass here.
    addEventListener(type, (event) => hear(event as PointerEvent), { capture: true });

  listen("pointerdown", ({ timeStamp }) => {
    fingerCameAt = timeStamp;
  });
  // A field that has just opened keeps the keyboard. Words are chosen by a second tap.
  listen("mousedown", (event) => {
    const isWords = (event.target as Element).matches("input,textarea");
    if (!isWords && mayBeSecond(event) && isSecondTap(tapOf(event), cameAt(event.target as Element)))
      event.preventDefault();
  });
  listen("click", (event) => {
    if (!isOwn(event)) {
      event.preventDefault();
      event.stopPropagation();
    }
    fingerCameAt = undefined;
  });
}

/** In a browser the listeners do it for all that can be clicked. */
export const useOwnTaps: typeof import("./own-taps").useOwnTaps = (onPress) => onPress ?? undefined;
export const followTouches = {};
