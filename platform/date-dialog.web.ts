type Dialogs = typeof import("./date-dialog");

/** A browser has no such dialogs of its own to open: the app shows its own sheets. */
export const openDateDialog: Dialogs["openDateDialog"] = null;
export const openTimeDialog: Dialogs["openTimeDialog"] = null;
