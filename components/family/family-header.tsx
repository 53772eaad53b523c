/*
 * Shows the tab's title with the parent's emoji and name, a sync button and chips to other
 * screens. It keeps no state of its own: the name comes from the app state, while the caller says
 * whether a sync is running and what a press on the button does.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/ui/chip";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";

/** Whose family it is, and the ways to the network, the family's settings and the own profile. */
export function FamilyHeader({ isSyncing, onSync }: { isSyncing: boolean; onSync: () => void }) {
  const { t, tx } = useTexts();
  // A missing last name would leave a space at the end, so the name below is trimmed: "Amina "
  // becomes "Amina". With an empty first name the whole line is left out, even if there is a last
  // name.
  const { gender, firstName, lastName } = useAppState().state.parentProfile;
  return (
    <View style={styles.header}>
      <Row>
        <IconTile emoji={gender === "vrouw" ? "🧕" : "🧔"} size={48} />
        <View style={styles.words}>
          <Text size="title">{t("tab.family")}</Text>
          {firstName !== "" && <Text tone="muted">{`${firstName} ${lastName ?? ""}`.trim()}</Text>}
        </View>
        <IconButton
          label={tx("Synchroniseer met partner", "Sync with partner", "مزامنة مع الشريك/ة")}
          glyph="sync"
          tone="primary"
          busy={isSyncing}
          onPress={onSync}
        />
      </Row>
      <Row gap={6} wrap>
        <Chip title={tx("Berichten", "Messages", "الرسائل")} onPress={() => openTab("/(tabs)/messages")} />
        <Chip title={tx("Gezinsbeheer", "Family Hub", "إدارة الأسرة")} onPress={() => openTab("/(tabs)/family-hub")} />
        <Chip
          title={t("settings.edit_btn")}
          about={t("settings.profile_title")}
          onPress={() => router.navigate("/onboarding/parent-profile")}
        />
      </Row>
    </View>
  );
}

/**
 * words takes the width that is left, which keeps the sync button at the end of the row.
 */
const styles = StyleSheet.create({ header: { gap: 8 }, words: { flex: 1 } });
