/** Asked directly: the package works out calendars and measures too, and the first picture waits for it. */
export const preferredLanguages = (): (string | null)[] =>
  (globalThis.navigator?.languages ?? ["en"]).map((tag) => tag.split("-")[0]);
