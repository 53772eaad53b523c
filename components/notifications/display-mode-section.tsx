import { View } from "react-native";
import { ChoiceRow } from "@/components/ui/choice-row";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Hint, Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type DisplayMode, type NotificationCategory, unifiedNotifPrefs } from "@/lib/notifications/unified-prefs";
import { usePreferences } from "@/lib/store/preferences";
import { giveHaptic } from "@/platform/haptics";

const CATEGORIES: [NotificationCategory, Texts][] = [
  ["prayer", ["Gebed", "Prayer", "الصلاة"]],
  ["adhkar", ["Adhkaar", "Adhkar", "الأذكار"]],
  ["iman", ["Geloof", "Faith", "الإيمان"]],
  ["tarbiya", ["Opvoeding", "Parenting", "التربية"]],
  ["iqamah", ["Stilte", "Silence", "الإسكات"]],
  ["weekly", ["Wekelijks", "Weekly", "الأسبوعي"]],
];

const MODES: [DisplayMode, Texts][] = [
  ["normal", ["Normaal (bovenaan)", "Normal (top banner)", "عادي (أعلى الشاشة)"]],
  ["popup", ["Popup (midden)", "Popup (center)", "نافذة (وسط الشاشة)"]],
  ["both", ["Beide", "Both", "كلاهما"]],
  ["off", ["Uit", "Off", "إيقاف"]],
];

/** How what arrives while the app is open shows itself there. */
export function DisplayModeSection() {
  const { tx } = useTexts();
  const chosen = usePreferences(unifiedNotifPrefs) ?? unifiedNotifPrefs.parse(null);
  const { displayModes } = chosen;

  const choose = async (category: NotificationCategory, mode: DisplayMode) => {
    await unifiedNotifPrefs.change({ displayModes: { ...displayModes, [category]: mode } });
    giveHaptic("light");
  };
  return (
    <ExpandableSection
      glyph="view-carousel"
      title={tx("Weergave van meldingen", "Notification Display Mode", "طريقة عرض الإشعارات")}
    >
      <Hint>
        {tx(
          "Per soort kunt u kiezen:\n• Normaal: balk bovenaan\n• Popup: kaart in het midden\n• Beide: op beide manieren\n• Uit: uitgeschakeld",
          "For each type you can choose:\n• Normal: top banner\n• Popup: center popup\n• Both: both ways\n• Off: disabled",
          "يمكنك الاختيار لكل نوع:\n• عادي: شريط أعلى الشاشة\n• نافذة: بطاقة وسط الشاشة\n• كلاهما: بالطريقتين\n• إيقاف: معطّل",
        )}
      </Hint>
      {CATEGORIES.map(([category, name]) => (
        <View key={category} style={{ gap: 8 }}>
          <Text strong>{tx(...name)}</Text>
          <ChoiceRow
            solid
            label={tx(...name)}
            options={MODES.map(([value, label]) => ({ value, title: tx(...label) }))}
            value={displayModes[category] ?? "normal"}
            onChange={(mode) => choose(category, mode)}
          />
        </View>
      ))}
    </ExpandableSection>
  );
}
