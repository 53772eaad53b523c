import { useState } from "react";
import { View } from "react-native";
import { isoDate } from "@/lib/calendar/dates";
import { RIGHT_TO_LEFT_MARK } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { openDateDialog } from "@/platform/date-dialog";
import { CustomDatePickerModal, dateOf } from "./date-sheet";
import { PickerButton } from "./picker-button";
import { Hint, Text } from "./text";

type Props = {
  /** "YYYY-MM-DD", or the empty text for no date. */
  value: string;
  onChange: (value: string) => void;
  placeholder?: string;
  label?: string;
  /** For a field whose label is drawn by what holds it. */
  accessibilityLabel?: string;
  error?: boolean;
  minDate?: Date;
  /** Without it the latest one is today. */
  maxDate?: Date;
  /** How the chosen day reads; otherwise the day first. */
  format?: (value: string) => string;
};

/** Opens the phone's date dialog, or a sheet of our own where there is none. */
export function DatePicker({ value, onChange, placeholder = "YYYY-MM-DD", label, minDate, maxDate, ...field }: Props) {
  const { dig, isRTL } = useTexts();
  const [sheetOpen, setSheetOpen] = useState(false);

  const choose = async () => {
    if (!openDateDialog) return setSheetOpen(true);
    const chosen = await openDateDialog(dateOf(value), minDate ?? new Date(1950, 0, 1), maxDate ?? new Date());
    if (chosen) onChange(isoDate(chosen));
  };

  return (
    <View style={{ gap: 6 }}>
      {label && <Hint strong>{label}</Hint>}
      <PickerButton
        label={label ?? field.accessibilityLabel}
        value={dig(field.format?.(value) ?? dayFirst(value, isRTL))}
        placeholder={placeholder}
        sign={<Text>📅</Text>}
        error={field.error}
        onPress={choose}
      />
      {sheetOpen && (
        <CustomDatePickerModal
          title={label ?? field.accessibilityLabel}
          value={value}
          minDate={minDate}
          maxDate={maxDate}
          onClose={() => setSheetOpen(false)}
          onChange={(chosen) => {
            setSheetOpen(false);
            onChange(chosen);
          }}
        />
      )}
    </View>
  );
}

/** Without the mark the figures would run from left to right in Arabic too, the year first to its readers. */
const dayFirst = (value: string, isRTL: boolean) => {
  const parts = value.split("-");
  return parts.length === 3 ? parts.reverse().join(isRTL ? `${RIGHT_TO_LEFT_MARK}/` : "/") : value;
};
