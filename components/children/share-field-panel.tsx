import { View } from "react-native";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { SwitchRow } from "@/components/ui/switch-row";
import { Hint } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { SHARE_FIELDS, type ShareFieldKey, saveDefaultShareFields } from "@/lib/children/share-fields";
import { useTexts } from "@/lib/i18n/use-texts";
import { showAlert } from "@/platform/alert";
import { giveHaptic } from "@/platform/haptics";

type Props = { fields: ShareFieldKey[]; onChange: (fields: ShareFieldKey[]) => void };

/** What goes into the summary. */
export function ShareFieldPanel({ fields, onChange }: Props) {
  const { t, tx, dig } = useTexts();
  const count = dig(fields.length);
  const groups = {
    profile: t("settings.profile"),
    environment: tx("Omgeving", "Environment", "البيئة"),
    issues: tx("Aandachtspunten", "Issues", "نقاط الاهتمام"),
  };

  async function saveDefaultFields() {
    try {
      await saveDefaultShareFields(fields);
    } catch (error) {
      return console.error("Failed to store the default fields:", error);
    }
    giveHaptic("success");
    showAlert(
      tx("Opgeslagen", "Saved", "تم الحفظ"),
      tx("Standaard velden opgeslagen", "Default fields saved", "تم حفظ الحقول الافتراضية"),
    );
  }

  return (
    <ExpandableSection
      glyph="checklist"
      title={tx("Selecteer gegevens", "Select data", "اختر البيانات")}
      hint={tx(`${count} geselecteerd`, `${count} selected`, `${count} مختار`)}
    >
      {(Object.keys(groups) as (keyof typeof groups)[]).map((group) => (
        <View key={group}>
          <Hint strong>{groups[group]}</Hint>
          {SHARE_FIELDS.filter((field) => field.group === group).map(({ key, title }) => (
            <SwitchRow
              key={key}
              title={tx(...title)}
              value={fields.includes(key)}
              onChange={(isOn) => onChange(isOn ? [...fields, key] : fields.filter((other) => other !== key))}
            />
          ))}
        </View>
      ))}
      <TextLink
        role="button"
        title={tx("Opslaan als standaard", "Save as default", "حفظ كافتراضي")}
        onPress={saveDefaultFields}
      />
    </ExpandableSection>
  );
}
