import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

type Props<Key extends string> = {
  kinds: Record<Key, { icon: string; label: readonly string[] }>;
  chosen: Key;
  onChange: (kind: Key) => void;
};

/** One kind out of a few, each with its sign. */
export function KindChips<Key extends string>({ kinds, chosen, onChange }: Props<Key>) {
  const { tx } = useTexts();
  return (
    <Row wrap gap={8} role="radiogroup">
      {(Object.keys(kinds) as Key[]).map((kind) => (
        <Chip
          key={kind}
          role="radio"
          title={`${kinds[kind].icon} ${tx(...(kinds[kind].label as unknown as Texts))}`}
          selected={kind === chosen}
          onPress={() => onChange(kind)}
        />
      ))}
    </Row>
  );
}
