import { useState } from "react";
import { View } from "react-native";
import { isoDate } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";
import { openDateDialog } from "@/platform/date-dialog";
import { CustomDatePickerModal, dateOf } from "./date-sheet";
import { useBoxStyle } from "./input-box";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Text } from "./text";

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
  maxDate?: Date;
};

/** Opens the phone's date dialog, or a sheet of our own where there is none. */
export function DatePicker({ value, onChange, placeholder = "YYYY-MM-DD", label, minDate, maxDate, ...field }: Props) {
  const { dig } = useTexts();
  const box = useBoxStyle(field.error ?? false);
  const name = label ?? field.accessibilityLabel;
  const [sheetOpen, setSheetOpen] = useState(false);
  const shown = value ? dig(dayFirst(value)) : placeholder;

  const choose = async () => {
    if (!openDateDialog) return setSheetOpen(true);
    const chosen = await openDateDialog(dateOf(value), minDate ?? new Date(1950, 0, 1), maxDate ?? new Date());
    if (chosen) onChange(isoDate(chosen));
  };

  return (
    <View style={{ gap: 6 }}>
      {label && (
        <Text size="small" strong tone="muted">
          {label}
        </Text>
      )}
      <Tappable
        onPress={choose}
        accessibilityLabel={name ? `${name}: ${shown}` : shown}
        style={[box, { minHeight: 54, paddingHorizontal: 16 }]}
      >
        <Row>
          <Text tone={value ? "text" : "muted"} style={{ flex: 1 }}>
            {shown}
          </Text>
          <Text>📅</Text>
        </Row>
      </Tappable>
      {sheetOpen && (
        <CustomDatePickerModal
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

const dayFirst = (value: string) => {
  const parts = value.split("-");
  return parts.length === 3 ? parts.reverse().join("/") : value;
};
