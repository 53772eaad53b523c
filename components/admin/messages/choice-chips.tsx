/*
 * Draws a labelled, wrapping group of chips and leaves the selection with the caller. `chosen`
 * comes in, a press hands the pressed value to `onToggle`, and a chip changes its look once a new
 * `chosen` arrives.
 */
import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { ChoiceField } from "./choice-field";

type Props<T> = {
  label: Texts;
  hint: Texts;
  /**
   * `value` is also the React key of its chip, so no two options may share one.
   */
  options: readonly { value: T; title: string }[];
  chosen: readonly T[];
  onToggle: (value: T) => void;
};

/** Groups of people to pick from. None picked means all of them, as the hint says. */
export function ChoiceChips<T extends string>({ label, hint, options, chosen, onToggle }: Props<T>) {
  const { tx } = useTexts();
  return (
    <ChoiceField label={tx(...label)} hint={tx(...hint)}>
      <Row wrap gap={8} role="group" aria-label={tx(...label)}>
        {options.map(({ value, title }) => (
          <Chip
            key={value}
            title={title}
            glyph={chosen.includes(value) ? "check" : "add"}
            selected={chosen.includes(value)}
            onPress={() => onToggle(value)}
          />
        ))}
      </Row>
    </ChoiceField>
  );
}
