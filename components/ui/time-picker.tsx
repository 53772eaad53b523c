/*
 * Lets the user choose a time of day through a button that shows the current one. Where the
 * platform offers a time dialog the choice comes from there, otherwise from a sheet with a column
 * for hours and one for minutes. Both ways end in the same `onChange`, and the caller keeps the
 * value; the state here is only whether the sheet is open.
 */
import { useState } from "react";
import { View } from "react-native";
import { twoDigits } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { openTimeDialog } from "@/platform/date-dialog";
import { SheetFrame, SheetHeader } from "./bottom-sheet";
import { Button } from "./button";
import { Column, range } from "./date-sheet";
import { Glyph } from "./glyph";
import { IconButton } from "./icon-button";
import { PickerButton } from "./picker-button";
import { Row } from "./row";

/**
 * On the 24-hour clock: the sheet offers hours 0 to 23 and minutes 0 to 59.
 */
type Time = { hour: number; minute: number };

type Props = {
  label: string;
  /** Null shows a dash. */
  value: Time | null;
  /** Where choosing starts while there is none. */
  startsAt?: Time;
  onChange: (value: Time) => void;
  /** For a time that may be left out. */
  onClear?: () => void;
};

const textOf = ({ hour, minute }: Time) => `${twoDigits(hour)}:${twoDigits(minute)}`;

/** Opens the phone's time dialog, or a sheet of our own where there is none. */
export function TimePicker({ label, value, startsAt, onChange, onClear }: Props) {
  const { tx, dig } = useTexts();
  const colors = useColors();
  const [sheetOpen, setSheetOpen] = useState(false);
  // The current time goes first, then the caller's suggestion, then noon. This only sets where
  // choosing begins; the button goes on showing a dash until a time is confirmed.
  const start = value ?? startsAt ?? { hour: 12, minute: 0 };

  async function choose() {
    if (!openTimeDialog) return setSheetOpen(true);
    // Of that day only the clock counts; in January none is changed.
    const chosen = await openTimeDialog(new Date(2026, 0, 15, start.hour, start.minute));
    // When the dialog yields no date, the value stays as it was. Otherwise the hour and minute are
    // read in local time, as they were put in, and the date is dropped.
    if (chosen) onChange({ hour: chosen.getHours(), minute: chosen.getMinutes() });
  }

  return (
    <>
      <Row gap={0}>
        <View style={{ flex: 1 }}>
          <PickerButton
            label={label}
            value={value ? dig(textOf(value)) : ""}
            placeholder="—"
            sign={<Glyph name="schedule" size={20} color={colors.muted} />}
            onPress={choose}
          />
        </View>
        {value && onClear && (
          <IconButton
            glyph="close"
            size={20}
            tone="muted"
            label={`${tx("Wissen", "Clear", "مسح")}: ${label}`}
            onPress={onClear}
            style={{ minWidth: 36 }}
          />
        )}
      </Row>
      {sheetOpen && (
        <TimeSheet
          title={label}
          start={start}
          onClose={() => setSheetOpen(false)}
          onChange={(chosen) => {
            // The sheet doesn't close itself on OK, so it is closed here before the caller hears
            // of the choice.
            setSheetOpen(false);
            onChange(chosen);
          }}
        />
      )}
    </>
  );
}

type SheetProps = { title: string; start: Time; onChange: (value: Time) => void; onClose: () => void };

/**
 * Keeps a draft that reaches the caller only through OK; going back, closing or tapping outside
 * drops it.
 */
function TimeSheet({ title, start, onChange, onClose }: SheetProps) {
  const { tx, dig } = useTexts();
  // `start` is read only on mounting. The sheet is mounted anew each time it opens, so a dropped
  // draft of 09:30 doesn't return and the columns begin at the current value again.
  const [hour, setHour] = useState(start.hour);
  const [minute, setMinute] = useState(start.minute);
  return (
    <SheetFrame title={title} visible onBack={onClose} onTapOutside={onClose}>
      <SheetHeader title={`${title} · ${dig(textOf({ hour, minute }))}`} onClose={onClose} />
      {/* Clocks read from the left in every language. */}
      <Row fromLeft align="stretch" gap={8} style={{ flexShrink: 1 }}>
        <Column
          title={tx("Uur", "Hour", "الساعة")}
          entries={range(0, 23)}
          selected={hour}
          onSelect={setHour}
          name={twoDigits}
        />
        <Column
          title={tx("Minuut", "Minute", "الدقيقة")}
          entries={range(0, 59)}
          selected={minute}
          onSelect={setMinute}
          name={twoDigits}
        />
      </Row>
      <Button title="OK" onPress={() => onChange({ hour, minute })} />
    </SheetFrame>
  );
}
