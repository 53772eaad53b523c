import { noteTap } from "./second-tap";

type DateDialog = (date: Date, minimumDate: Date, maximumDate: Date) => Promise<Date | null>;
type TimeDialog = (time: Date) => Promise<Date | null>;

const dialogs = load();

/** The phone's own date dialog; gives null when the user set no date. A phone without it has no such function. */
export const openDateDialog: DateDialog | null =
  dialogs &&
  ((value, minimumDate, maximumDate) =>
    new Promise((resolve) => dialogs.open({ mode: "date", value, minimumDate, maximumDate, ...answering(resolve) })));

/** The same for a time of day, on a clock of 24 hours. */
export const openTimeDialog: TimeDialog | null =
  dialogs &&
  ((value) => new Promise((resolve) => dialogs.open({ mode: "time", is24Hour: true, value, ...answering(resolve) })));

function answering(resolve: (date: Date | null) => void) {
  const answer = (date: Date | null) => {
    // As after an alert, the next tap falls on what lies beneath.
    noteTap({ control: dialogs, at: performance.now() });
    resolve(date);
  };
  return {
    onValueChange: (_event: unknown, date: Date) => answer(date),
    onDismiss: () => answer(null),
    onError: () => answer(null),
  };
}

function load() {
  try {
    return (
      require("@react-native-community/datetimepicker") as typeof import("@react-native-community/datetimepicker")
    ).DateTimePickerAndroid;
  } catch {
    return null;
  }
}
