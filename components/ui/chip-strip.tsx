import { arrowKeys } from "@/platform/control-keys";
import type { Tint } from "./card";
import { Chip } from "./chip";
import type { GlyphName } from "./glyph";
import { Strip } from "./strip";

/** So that the next one is in sight too. */
const MAX_WIDTH = 240;

type Props<T> = {
  /** What is chosen here, for screen readers. */
  label: string;
  options: readonly T[];
  /** Null while nothing is chosen. */
  value: T | null;
  onChange: (value: T) => void;
  title: (option: T) => string;
  glyph?: (option: T) => GlyphName;
  /** A colour that belongs to the choice; the chosen one is filled with it. */
  tint?: (option: T) => Tint;
};

/** One choice out of more than fit in a line, such as a category or a filter. For two to four there is `Segments`. */
export function ChipStrip<T extends string | number>({ label, options, value, onChange, ...chip }: Props<T>) {
  const chosen = Math.max(0, value === null ? 0 : options.indexOf(value));
  return (
    <Strip role="radiogroup" aria-label={label} chosen={chosen} {...arrowKeys}>
      {options.map((option, place) => (
        <Chip
          key={option}
          role="radio"
          title={chip.title(option)}
          glyph={chip.glyph?.(option)}
          tint={chip.tint?.(option)}
          solid
          maxWidth={MAX_WIDTH}
          selected={option === value}
          passed={place !== chosen}
          onPress={() => onChange(option)}
        />
      ))}
    </Strip>
  );
}
