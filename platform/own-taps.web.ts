import { SECOND_TAP } from "@/constants/second-tap";

const CONTROL = "a,button,iframe,[tabindex]";

/** Lies under the finger for a moment after each tap. Tests that look whether a control can be touched wait for it. */
const shield = typeof document === "undefined" ? null : createShield();

function createShield() {
  const { ms, reach } = SECOND_TAP;
  const box = document.createElement("div");
  box.style.cssText = `position:fixed;z-index:2147483647;cursor:pointer;width:${2 * reach}px;height:${2 * reach}px;margin:-${reach}px`;
  // A field that has just opened keeps the keyboard.
  box.onmousedown = (event) => event.preventDefault();
  let frame = 0;
  let timer: ReturnType<typeof setTimeout>;
  const rest = () => {
    timer = setTimeout(() => box.remove(), ms);
  };

  addEventListener(
    "click",
    ({ target, clientX, clientY, detail }) => {
      // Keys press without a place. Words are chosen by a second tap.
      if (detail === 0 || !(target as Element).closest(CONTROL) || (target as Element).matches("input,textarea"))
        return;
      clearTimeout(timer);
      Object.assign(box.style, { left: `${clientX}px`, top: `${clientY}px` });
      document.body.append(box);
      // Only then has the tap done its work.
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(rest);
    },
    { capture: true },
  );
  return box;
}

/** Nothing outside an open alert can be touched, nor shield it. */
export const shieldAlso = (alert: HTMLDialogElement) => shield?.isConnected && alert.append(shield);

/** In a browser the shield does it for all that can be clicked. */
export const ownTaps: typeof import("./own-taps").ownTaps = (onPress, countsEach) => (event) => {
  if (countsEach) shield?.remove();
  onPress(event);
};
