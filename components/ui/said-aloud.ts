/**
 * For a box or a text whose words are said aloud when they come or change: `<Row {...saidAloud}>`. Android drops boxes
 * that only lay out, and what is said of them, unless it is told not to.
 */
export const saidAloud = { accessibilityLiveRegion: "polite", collapsable: false } as const;
