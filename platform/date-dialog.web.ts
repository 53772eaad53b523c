type DateDialog = (date: Date, minimumDate: Date, maximumDate: Date) => Promise<Date | null>;

/** A browser has no date dialog of its own to open: the app shows its own sheet. */
export const openDateDialog: DateDialog | null = null;
