const listeners: (() => boolean)[] = [];

/** What the phone's button does, for tests and for a browser's own. Gives whether the app handled it. */
export const pressBackButton = () => [...listeners].reverse().some((listener) => listener());

export function onBackButton(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

/** Missing under Node.js and in browsers before 2026, whose button leaves the page whatever is open on it. */
const { navigation } = globalThis;

/** The page to return to, where the browser has left it already. */
let kept: string | undefined;

navigation?.addEventListener("navigate", (event) => {
  const { key, index } = navigation.currentEntry!;
  const isBack = event.navigationType === "traverse" && event.destination.index < index;
  if (!isBack || !event.userInitiated || !pressBackButton()) return;
  // A page may refuse to be left once after each touch.
  if (event.cancelable) event.preventDefault();
  else kept = key;
});

if (navigation) {
  const hear = (event: PopStateEvent) => {
    if (!kept) return;
    event.stopImmediatePropagation();
    if (navigation.currentEntry?.key === kept) kept = undefined;
    else navigation.traverseTo(kept);
  };
  // The root layout brings it here before the router listens, which would follow.
  addEventListener("popstate", hear);
}
