/*
 * Turns a record of kinds into a row of choices, in the order of the record's keys, and hands the
 * chosen key back to the caller.
 */
import { ChoiceRow } from "@/components/ui/choice-row";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Key ties the three together: chosen and onChange accept just the keys of kinds.
 */
type Props<Key extends string> = {
  kinds: Record<Key, { icon: string; label: readonly string[] }>;
  chosen: Key;
  onChange: (kind: Key) => void;
};

/** One kind out of a few, each with its sign. */
export function KindChips<Key extends string>({ kinds, chosen, onChange }: Props<Key>) {
  const { tx } = useTexts();
  return (
    <ChoiceRow
      solid
      label={tx("Type", "Type", "النوع")}
      options={(Object.keys(kinds) as Key[]).map((kind) => ({
        value: kind,
        title: `${kinds[kind].icon} ${tx(...(kinds[kind].label as unknown as Texts))}`,
      }))}
      value={chosen}
      onChange={onChange}
    />
  );
}
