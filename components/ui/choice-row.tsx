import type { Tint } from "./card";
import { Chip } from "./chip";
import type { GlyphName } from "./glyph";
import { Row } from "./row";

type Props<T> = {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly { value: T; title: string; glyph?: GlyphName; tint?: Tint }[];
  /** Null while nothing is chosen. */
  value: T | null;
  onChange: (value: T) => void;
  solid?: boolean;
};

/** A few choices side by side, on as many lines as they need. */
export const ChoiceRow = <T extends string | number>({ label, options, value, onChange, solid = false }: Props<T>) => (
  <Row wrap gap={8} role="radiogroup" aria-label={label}>
    {options.map(({ value: option, ...look }) => (
      <Chip
        key={option}
        role="radio"
        solid={solid}
        selected={option === value}
        onPress={() => onChange(option)}
        {...look}
      />
    ))}
  </Row>
);
