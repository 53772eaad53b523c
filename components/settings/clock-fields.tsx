/*
 * Lets the user type a time as an hour and a minute. The parent holds the time; each field only
 * holds the text being typed, and reports a number once it is within range.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { twoDigits } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * One call carries either the hour or the minute, so the receiver must merge it into the time it
 * has.
 */
type Props = {
  label: string;
  hour: number;
  minute: number;
  onChange: (time: { hour?: number; minute?: number }) => void;
};

/** A time of the day, typed in two fields. */
export function ClockFields({ label, hour, minute, onChange }: Props) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 6 }}>
      <Text size="small" strong>
        {label}
      </Text>
      {/* A clock time runs from left to right in every language. */}
      <Row fromLeft gap={8}>
        <NumberField
          label={tx("Uur", "Hour", "الساعة")}
          shown={String(hour)}
          max={23}
          onChange={(value) => onChange({ hour: value })}
        />
        <Text strong>:</Text>
        <NumberField
          label={tx("Minuut", "Minute", "الدقيقة")}
          shown={twoDigits(minute)}
          max={59}
          onChange={(value) => onChange({ minute: value })}
        />
      </Row>
    </View>
  );
}

type FieldProps = { label: string; shown: string; max: number; onChange: (value: number) => void };

/** Keeps what is typed while it has the focus: whoever clears it wants to type another number. */
function NumberField({ label, shown, max, onChange }: FieldProps) {
  // Null means that nobody is typing and the parent's value shows. An empty string is different:
  // ?? lets it through, so a cleared field stays empty until it loses the focus.
  const [typed, setTyped] = useState<string | null>(null);

  // The text is shown as typed, but only a valid number is reported. In the hour field, "2"
  // reports 2; going on to "25" shows 25 but reports nothing, as it exceeds 23. On leaving the
  // field the typed text is dropped and the stored 2 returns. An empty field reports nothing
  // either, where Number("") would have given 0.
  function type(text: string) {
    setTyped(text);
    const figures = text.replace(/[^0-9]/g, "");
    if (figures !== "" && Number(figures) <= max) onChange(Number(figures));
  }
  return (
    <Row style={styles.field}>
      <View style={{ flex: 1 }}>
        <InputBox
          accessibilityLabel={label}
          keyboardType="number-pad"
          maxLength={2}
          value={typed ?? shown}
          onChangeText={type}
          onBlur={() => setTyped(null)}
          style={{ textAlign: "center" }}
        />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  field: { width: 84 },
});
