type DateDialog = (date: Date, minimumDate: Date, maximumDate: Date) => Promise<Date | null>;

/** The phone's own date dialog; gives null when the user set no date. A phone without it has no such function. */
export const openDateDialog = loadDialog();

function loadDialog(): DateDialog | null {
  try {
    const { DateTimePickerAndroid } =
      require("@react-native-community/datetimepicker") as typeof import("@react-native-community/datetimepicker");
    return (value, minimumDate, maximumDate) =>
      new Promise((resolve) =>
        DateTimePickerAndroid.open({
          mode: "date",
          value,
          minimumDate,
          maximumDate,
          onValueChange: (_event, date) => resolve(date),
          onDismiss: () => resolve(null),
          onError: () => resolve(null),
        }),
      );
  } catch {
    return null;
  }
}
