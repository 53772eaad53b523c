const listeners: (() => boolean)[] = [];

/** A browser has its own way back; tests press the phone's button here. Gives whether the app handled it. */
export const pressBackButton = () => [...listeners].reverse().some((listener) => listener());

export function onBackButton(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}
