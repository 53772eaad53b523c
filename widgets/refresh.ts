// The app has no home-screen widgets yet, so there is nothing to draw and no event of theirs to handle.

/** Redraws the widgets in the stored language. */
export async function refreshAllWidgets(): Promise<void> {}

/** Redraws the widgets with today's times and date. */
export const refreshWidgetsOnAdhan = refreshAllWidgets;
