/** What stands on the display: a box, or a text's own words. */
export type Drawn = {
  viewName: string;
  props: Record<string, unknown>;
  children: Drawn[];
  /** What the app knows it by when something happens to it. */
  handle: unknown;
  tag: number;
};

type TellApp = (handle: unknown, event: string, details: unknown) => void;

export const METRICS = {
  insets: { top: 40, bottom: 48, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 411, height: 914 },
};

const WORDS = "RCTRawText";

/** Stands for the native object of a box. The app checks that it has certain members: it seems to have them all. */
const native = (node: Drawn) => new Proxy(node, { has: () => true });

/** The phone's display: React draws on it, and hears from it how large it is. */
export function createDisplay(onDrawn: () => void) {
  let shown: Drawn[] = [];
  let tellApp: TellApp = () => {};
  const measured = new Set<number>();

  const tellInsets = (node: Drawn) => {
    if (node.viewName === "RNCSafeAreaProvider" && !measured.has(node.tag)) {
      measured.add(node.tag);
      tellApp(node.handle, "topInsetsChange", METRICS);
    }
    node.children.forEach(tellInsets);
  };

  const changed = (node: Drawn, props = {}, children = node.children) =>
    native({ ...node, props: { ...node.props, ...props }, children: [...children] });

  const manager = {
    createNode: (tag: number, viewName: string, _root: number, props: object, handle: unknown) =>
      native({ tag, viewName, props: { ...props }, children: [], handle }),
    cloneNode: (node: Drawn) => changed(node),
    cloneNodeWithNewChildren: (node: Drawn, children: Drawn[] = []) => changed(node, {}, children),
    cloneNodeWithNewProps: (node: Drawn, props: object) => changed(node, props),
    cloneNodeWithNewChildrenAndProps: (node: Drawn, one: Drawn[] | object, other: object) =>
      Array.isArray(one) ? changed(node, other, one) : changed(node, one, []),
    appendChild(parent: Drawn, child: Drawn) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (set: Drawn[], child: Drawn) => void set.push(child),
    completeRoot(_root: number, set: Drawn[]) {
      shown = set;
      onDrawn();
      setTimeout(() => set.forEach(tellInsets), 0);
    },
    registerEventHandler(handler: TellApp) {
      tellApp = handler;
    },
    measure: (_node: Drawn, tell: (...sizes: number[]) => void) => tell(0, 0, 100, 50, 0, 0),
    measureInWindow: (_node: Drawn, tell: (...sizes: number[]) => void) => tell(0, 0, 100, 50),
    measureLayout: (_node: Drawn, _from: Drawn, _fail: unknown, tell: (...sizes: number[]) => void) =>
      tell(0, 0, 100, 50),
    getBoundingClientRect: () => [0, 0, 100, 50],
    compareDocumentPosition: () => 0,
    hasPointerCapture: () => false,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    /** What isn't named here does nothing that a test looks at. */
    manager: new Proxy(manager, { get: (known, name) => Reflect.get(known, name) ?? (() => {}) }),
    shown: () => shown,
  };
}

/** A phone ends the app when words stand in a box that isn't a text. */
export function strayWords(node: Drawn, isInText = false): string[] {
  if (node.viewName === WORDS) return isInText ? [] : [String(node.props.text)];
  return node.children.flatMap((child) => strayWords(child, isInText || node.viewName.includes("Text")));
}

/**
 * Boxes whose children would be read aloud from the last to the first. A phone goes by the direction of a layout, which
 * a reversed row doesn't change, and by that of what is around a box that it may drop.
 */
export function readBackwards(node: Drawn, around = "ltr"): string[] {
  if (node.viewName.includes("Text")) return [];
  const { direction = around, flexDirection, collapsable } = node.props;
  const isDropped = node.viewName === "RCTView" && collapsable !== false;
  const isBackwards = flexDirection === "row-reverse" || (direction !== around && isDropped);
  const inside = node.children.flatMap((child) => readBackwards(child, String(direction)));
  return isBackwards ? [wordsOf(node).join(" | "), ...inside] : inside;
}

/** Android drops a box that only lays out, and nobody hears what should be said aloud in it. */
export const mutedWords = (node: Drawn): string[] =>
  node.viewName === "RCTView" && node.props.accessibilityLiveRegion && node.props.collapsable !== false
    ? wordsOf(node)
    : node.children.flatMap(mutedWords);

export const wordsOf = (node: Drawn): string[] =>
  node.viewName === WORDS ? [String(node.props.text)] : node.children.flatMap(wordsOf);

type Component = { return: Component | null; memoizedProps?: { value?: { getRootState?: () => NavigationState } } };

type NavigationState = { index?: number; routes: { name: string; state?: NavigationState }[] };

/** The file of the screen that the user is on, as the navigation around what is drawn knows it. */
export function routeOf([node]: Drawn[]): string {
  if (!node) return "nothing";
  if (node.children.length > 0) return routeOf(node.children);
  for (let at = node.handle as Component | null; at; at = at.return) {
    const state = at.memoizedProps?.value?.getRootState?.();
    if (state) return namesIn(state).slice(1).join("/");
  }
  return "the failure page";
}

function namesIn({ routes, index = routes.length - 1 }: NavigationState): string[] {
  const { name, state } = routes[index];
  return [name, ...(state ? namesIn(state) : [])];
}
