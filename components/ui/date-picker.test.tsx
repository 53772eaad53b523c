/*
 * Tests the date picker along its two ways of choosing: a sheet with columns for day, month and
 * year, and the phone's own dialog, replaced here by a mock. Each test opens the picker through
 * `openPicker` and reads the outcome from the shared `onChange`, which is reset before each test.
 */
import { act, fireEvent, render, screen, within } from "@testing-library/react-native";
import { I18nProvider } from "@/lib/i18n/i18n-provider";
import * as dialog from "@/platform/date-dialog";
import { DatePicker } from "./date-picker";

const onChange = jest.fn();
/**
 * The async `act` lets the dialog's promise settle before the test goes on.
 */
const press = async (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
/**
 * Searches inside one column, because a number such as 2 can stand under both day and month.
 */
const choose = (column: string, entry: number) =>
  fireEvent.press(within(screen.getByLabelText(column)).getByText(String(entry)));

async function openPicker(props: { value: string; minDate?: Date; maxDate?: Date }) {
  render(<DatePicker label="Birth date" onChange={onChange} {...props} />, { wrapper: I18nProvider });
  fireEvent.press(await screen.findByLabelText(/^Birth date/));
}

beforeEach(() => void onChange.mockReset());

describe("the sheet, where the phone has no date dialog", () => {
  test.each([
    ["2023-02-28", 2023],
    ["2024-02-29", 2024],
  ])("a 31st held over a shorter month is confirmed as its last day: %s", async (expected, year) => {
    await openPicker({ value: "2022-01-05" });
    // The day goes first, while January still offers a 31st; February comes after it.
    choose("Day", 31);
    choose("Month", 2);
    choose("Year", year);
    // The 31 stays on show until OK, which brings it back to 28 in 2023 and 29 in the leap year
    // 2024.
    screen.getByText(`31 / 02 / ${year}`);
    fireEvent.press(screen.getByText("OK"));
    expect(onChange).toHaveBeenCalledWith(expected);
    expect(screen.queryByText("OK")).toBeNull();
  });

  test("the years keep to the bounds, newest first", async () => {
    await openPicker({ value: "2000-01-01", minDate: new Date(1998, 0, 1), maxDate: new Date(2001, 11, 31) });
    const years = within(screen.getByLabelText("Year")).getAllByRole("radio");
    expect(years.map((year) => within(year).getByText(/./).props.children)).toEqual(["2001", "2000", "1999", "1998"]);
  });

  test("closing it changes nothing", async () => {
    await openPicker({ value: "2022-01-05" });
    choose("Day", 9);
    fireEvent.press(screen.getByText("✕"));
    expect(screen.queryByText("OK")).toBeNull();
    expect(onChange).not.toHaveBeenCalled();
    screen.getByText("05/01/2022");
  });
});

test("the phone's dialog opens on the value's local day, and dismissing it changes nothing", async () => {
  // The first opening is dismissed, which gives null. The second gives a minute before midnight,
  // local time: read as UTC, that would already be 1 January anywhere west of Greenwich.
  const open = jest
    .fn()
    .mockResolvedValueOnce(null)
    .mockResolvedValueOnce(new Date(2021, 11, 31, 23, 59));
  jest.replaceProperty(dialog, "openDateDialog", open);
  await openPicker({ value: "2022-01-05" });
  // Months count from 0, so this is 5 January at local midnight. Without a `minDate` the lower
  // bound is 1 January 1950.
  expect(open).toHaveBeenCalledWith(new Date(2022, 0, 5), new Date(1950, 0, 1), expect.any(Date));
  expect(onChange).not.toHaveBeenCalled();

  await press("Birth date: 05/01/2022");
  expect(onChange).toHaveBeenCalledWith("2021-12-31");
});
