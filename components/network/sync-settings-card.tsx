/*
 * Draws the sync preferences as one choice of frequency and a switch for each kind of data, both
 * built from the tables below. The values shown come from the preferences; a press sends a partial
 * change to syncSettings, and the card keeps no copy of its own.
 */
import { Card } from "@/components/ui/card";
import { ChoiceRow } from "@/components/ui/choice-row";
import { ListRow } from "@/components/ui/list-row";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type SyncSettings, syncSettings } from "@/lib/network/sync-settings";
import { usePreferences } from "@/lib/store/preferences";

/**
 * Each pair holds the value to store and its titles in the order tx takes them: Dutch, English,
 * Arabic.
 */
const FREQUENCIES: [SyncSettings["syncFrequency"], Texts][] = [
  ["15min", ["Elke 15 min", "Every 15 min", "كل 15 دقيقة"]],
  ["30min", ["Elke 30 min", "Every 30 min", "كل 30 دقيقة"]],
  ["1hr", ["Elk uur", "Every hour", "كل ساعة"]],
  ["manual", ["Alleen handmatig", "Manual only", "يدوي فقط"]],
];

/**
 * The type keeps syncFrequency out of the switches but doesn't ask for completeness: a new key of
 * SyncSettings gets a switch only once it has a row here.
 */
const PARTS: [Exclude<keyof SyncSettings, "syncFrequency">, Texts][] = [
  ["syncChildren", ["Kinderdata", "Children data", "بيانات الأبناء"]],
  ["syncIssues", ["Gemelde problemen", "Reported issues", "المشكلات المبلّغة"]],
  ["syncActionPlans", ["Behandelplannen", "Treatment plans", "خطط العلاج"]],
  ["syncEnvironments", ["Kindomgeving", "Child environment", "بيئة الطفل"]],
  ["syncWeeklyProgress", ["Wekelijkse voortgang", "Weekly progress", "التقدم الأسبوعي"]],
];

export function SyncSettingsCard() {
  const { tx, dig } = useTexts();
  // While there are no preferences to read, what parse makes of null stands in, so the controls
  // have values.
  const chosen = usePreferences(syncSettings) ?? syncSettings.parse(null);
  // Takes only what differs, such as { syncIssues: false }. The controls don't wait for the
  // promise, and the catch keeps a failed change from becoming an unhandled rejection.
  const change = (changes: Partial<SyncSettings>) => syncSettings.change(changes).catch(() => {});
  const frequency = tx("Synchronisatiefrequentie", "Sync Frequency", "تكرار المزامنة");

  return (
    <Card>
      <ListRow
        glyph="sync"
        title={tx("Synchronisatie-instellingen", "Sync Settings", "إعدادات المزامنة")}
        hint={tx(
          "Beheer synchronisatiefrequentie en opgenomen data",
          "Control sync frequency and included data",
          "تحكم في تكرار المزامنة والبيانات المشمولة",
        )}
      />
      <Text strong tone="muted">
        {frequency}
      </Text>
      <ChoiceRow
        solid
        label={frequency}
        options={FREQUENCIES.map(([value, title]) => ({ value, title: dig(tx(...title)) }))}
        value={chosen.syncFrequency}
        onChange={(syncFrequency) => change({ syncFrequency })}
      />
      <Text strong tone="muted">
        {tx("Opgenomen data", "Data Included", "البيانات المشمولة")}
      </Text>
      {PARTS.map(([part, title]) => (
        <SwitchRow
          key={part}
          title={tx(...title)}
          value={chosen[part]}
          onChange={(isIncluded) => change({ [part]: isIncluded })}
        />
      ))}
    </Card>
  );
}
