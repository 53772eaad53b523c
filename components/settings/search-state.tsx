/*
 * Shows the state of the location search: a failure with two buttons to the phone's settings, and
 * a spinner with the current step. Both come from the places prop and are tested separately, so
 * either, both or neither can be on screen. With neither, nothing is drawn, which lets the cards
 * include it unconditionally.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PlaceSettings } from "@/lib/place-settings/use-place-settings";
import { useReadableColors } from "@/lib/theme/theme-provider";

/** What the search for the phone's place is doing, or why it has failed and where the user can change that. */
export function SearchState({ places: { progress, problem, openPage } }: { places: PlaceSettings }) {
  // Progress and problem hold text keys that are translated here. A problem's detail is appended
  // untranslated after a colon, and without a detail the colon is left out too.
  const { t } = useTexts();
  const { accent } = useReadableColors();
  return (
    <>
      {problem && (
        <View style={{ gap: 8 }}>
          <Message text={problem.detail ? `${t(problem.text)}: ${problem.detail}` : t(problem.text)} />
          <Row gap={8} wrap align="stretch">
            <Button kind="secondary" title={t("settings.app_settings")} onPress={openPage.app} style={styles.button} />
            <Button
              kind="secondary"
              title={t("settings.location_settings_btn")}
              onPress={openPage.location}
              style={styles.button}
            />
          </Row>
        </View>
      )}
      {progress && (
        <Row role="status" {...saidAloud}>
          <ActivityIndicator color={accent} />
          <Text tone="muted" style={{ flex: 1 }}>
            {t(progress)}
          </Text>
        </Row>
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { flexGrow: 1, flexBasis: 130 } });
