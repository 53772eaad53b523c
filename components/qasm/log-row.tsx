import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = { name: string; date: string; gifted?: boolean; onDelete: () => void };

/** A night or a draw that was noted. */
export function LogRow({ name, date, gifted = false, onDelete }: Props) {
  const { t, tx } = useTexts();
  return (
    <Row gap={8}>
      <Text style={{ flex: 1 }}>{name}</Text>
      {gifted && <Glyph name="card-giftcard" size={18} tone="warning" label={tx("Geschonken", "Gifted", "موهوبة")} />}
      <Hint>{date}</Hint>
      <IconButton
        glyph="delete-outline"
        tone="muted"
        label={`${t("settings.delete")}: ${name}, ${date}`}
        onPress={onDelete}
      />
    </Row>
  );
}

/** The last entries of a log with their places in it, newest first. */
export const latest = <T,>(log: readonly T[], count: number) =>
  log
    .map((entry, index) => ({ entry, index }))
    .slice(-count)
    .reverse();
