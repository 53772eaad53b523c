import { type Option, OptionList } from "./option-list";

type Props = {
  values: readonly string[];
  options: readonly Option[];
  onToggle: (value: string) => void;
  error?: boolean;
};

/** A question with several answers; the caller adds and removes them. */
export function MultiSelectField({ values, options, onToggle, error }: Props) {
  return (
    <OptionList
      mark="checkbox"
      options={options}
      isSelected={(value) => values.includes(value)}
      onPress={onToggle}
      error={error}
    />
  );
}
