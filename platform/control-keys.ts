/** For every control. A phone presses them by itself, whatever they are. */
export const pressKeys: object = {};

/** For what holds many choices, of which the arrows choose the next one. */
export const arrowKeys: object = {};

/** For what only a finger reaches, such as the screen behind a dialog. */
export const passedByKeys: object = { tabIndex: -1 };

/** For all of those choices but one, so that the Tab key doesn't have to go through them. */
export const passedByTab: object = {};
