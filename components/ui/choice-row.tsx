import { Chip } from "./chip";
import { Row } from "./row";

type Props<T> = {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly { value: T; title: string }[];
  value: T;
  onChange: (value: T) => void;
  solid?: boolean;
};

/** A few choices side by side, on as many lines as they need. */
export const ChoiceRow = <T extends string | number>({ label, options, value, onChange, solid = false }: Props<T>) => (
  <Row wrap gap={8} role="radiogroup" aria-label={label}>
    {options.map((option) => (
      <Chip
        key={option.value}
        role="radio"
        title={option.title}
        solid={solid}
        selected={option.value === value}
        onPress={() => onChange(option.value)}
      />
    ))}
  </Row>
);
