/** Who taps twice does so within this time, and about this far apart. */
export const SECOND_TAP = { ms: 500, reach: 24 };
