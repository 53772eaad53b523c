/*
 * Draws the labelled controls from which the widget settings tabs are built. None of them holds
 * state: the value that holds comes in from the caller, a tap goes out through onChange, and the
 * mark moves only when the caller passes the new value back. Named options and percents both end
 * up in a ChoiceRow as pairs of value and title, while colours are drawn as swatches in a radio
 * group of their own.
 */
import { View } from "react-native";
import { ChoiceRow } from "@/components/ui/choice-row";
import { Row } from "@/components/ui/row";
import { Swatch } from "@/components/ui/swatch";
import { Text } from "@/components/ui/text";
import type { ColorChoice } from "@/data/widget-colors";
import { useFigures } from "@/lib/i18n/figures";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * T ties the value to its handler, so a row over string keys can't be given a handler that expects
 * a number.
 */
type Field<T> = { label: string; value: T; onChange: (value: T) => void };

/** One of a few named choices, below its label. */
export function OptionRow<T extends string | number>({
  options,
  ...field
}: Field<T> & { options: readonly (readonly [T, Texts])[] }) {
  // Each title is a set of texts by language: tx picks one, and dig then goes over the result. The
  // label is shown as given, so the caller must translate it first.
  const { tx, dig } = useTexts();
  return (
    <View style={{ gap: 8 }}>
      <Text strong>{field.label}</Text>
      <ChoiceRow {...field} options={options.map(([value, title]) => ({ value, title: dig(tx(...title)) }))} />
    </View>
  );
}

/**
 * Marks the swatch whose value is exactly the same string as the one that holds. "#1a237e" would
 * therefore not mark "#1A237E", and a colour outside the list leaves every swatch unmarked. The
 * value also serves as the React key, so it must occur once in the list.
 */
export function ColorPicker({ label, value, onChange, colors }: Field<string> & { colors: readonly ColorChoice[] }) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 8 }}>
      <Text strong>{label}</Text>
      <Row wrap gap={4} role="radiogroup" aria-label={label}>
        {colors.map((color) => (
          <Swatch
            key={color.value}
            name={tx(...color.name)}
            color={color.value}
            isChosen={color.value === value}
            onPress={() => onChange(color.value)}
          />
        ))}
      </Row>
    </View>
  );
}

/** Percents from the least to the most, by steps; the one that holds stands beside the label too. */
export function PercentRow({ from, to, ...field }: Field<number> & { from: number; to: number }) {
  const { percent } = useFigures();
  // The 1 added counts both ends: from 0 to 100 gives 100 / 10 + 1 = 11 choices, 0, 10 and so on
  // to 100. Array.from drops a fraction of the length, so from 50 to 75 gives 3.5, thus 3 choices,
  // and ends at 70. Keep the range a multiple of STEP if its upper end must be on offer.
  const steps = Array.from({ length: (to - from) / STEP + 1 }, (_, at) => from + at * STEP);
  return (
    <View style={{ gap: 8 }}>
      <Row style={{ justifyContent: "space-between" }}>
        <Text strong>{field.label}</Text>
        <Text tone="muted">{percent(field.value)}</Text>
      </Row>
      <ChoiceRow {...field} options={steps.map((value) => ({ value, title: percent(value) }))} />
    </View>
  );
}

/**
 * Read only when a PercentRow is drawn, by which time the module has loaded, so it may stand below
 * its use. A value that falls between the steps still shows beside the label, but no choice equals
 * it.
 */
const STEP = 10;
