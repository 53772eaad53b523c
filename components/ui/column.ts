/** All of a screen stands in one column, in the middle of a wide window. */
export const COLUMN = { width: "100%", maxWidth: 560, alignSelf: "center" } as const;
