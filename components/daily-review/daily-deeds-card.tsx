/*
 * Shows the deeds of the day as a list of checkboxes. useDeeds holds the list, the running change
 * and its failure; the card passes ticks to toggle and draws what comes back.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { CheckRow } from "@/components/ui/check-row";
import { Hint, Text } from "@/components/ui/text";
import { useDeeds } from "@/lib/daily-review/use-daily-cards";
import { useTexts } from "@/lib/i18n/use-texts";
import { CardNotice, SendingFailed } from "./card-notice";

/** The day's deeds, to tick off one by one. */
export function DailyDeedsCard() {
  const { tx } = useTexts();
  const { deeds, state, pendingId, failed, toggle, reload } = useDeeds();
  // Stands after the hooks, which must run in the same order on every render.
  if (state !== "ready") return <CardNotice state={state} onRetry={reload} />;

  // A running change locks the row with that id, and the other rows stay usable. The failure line
  // stands below the list and doesn't name the deed.
  return (
    <Card>
      <View>
        <Text size="heading">{tx("Dagelijkse daden", "Daily deeds", "تذكير الأعمال اليومية")}</Text>
        <Hint>{tx("Vink af wat u vandaag deed", "Check off what you did today", "علّم ما أدّيتَه اليوم")}</Hint>
      </View>
      {deeds.map(({ id, label, done }) => (
        <CheckRow
          key={id}
          title={label}
          checked={done}
          strike
          disabled={id === pendingId}
          onChange={(checked) => toggle(id, checked)}
        />
      ))}
      {failed && <SendingFailed />}
    </Card>
  );
}
