/*
 * Lists the app's permissions with their state and lets the user change each before going on to
 * the tabs. Rows come from usePermissions, and a tap hands the row back to its change function;
 * the count, the bar and the button's words all follow from the same rows. Nothing here forces a
 * permission: the button works whatever has been granted. The whole screen is drawn in the light
 * scheme, with a dark status bar to match.
 */
import { router } from "expo-router";
import { StatusBar } from "expo-status-bar";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { PermissionButton } from "@/components/permissions/permission-button";
import { BottomBar } from "@/components/ui/bottom-bar";
import { Button } from "@/components/ui/button";
import { Glyph } from "@/components/ui/glyph";
import { Message } from "@/components/ui/message";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useBusy } from "@/lib/async/use-jobs";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import { type PermissionRow, summarize } from "@/lib/permissions/statuses";
import { usePermissions } from "@/lib/permissions/use-permissions";
import { LightScheme, useColors } from "@/lib/theme/theme-provider";

export default function PermissionsSetupScreen() {
  // Rows are missing until the statuses have been read, and the spinner stands in for them. An
  // empty list would still count as read.
  const permissions = usePermissions();

  return (
    <LightScheme>
      <StatusBar style="dark" />
      <ScreenContainer>
        {permissions.rows ? <Permissions rows={permissions.rows} onChange={permissions.change} /> : <Spinner />}
      </ScreenContainer>
    </LightScheme>
  );
}

type Props = { rows: PermissionRow[]; onChange: (row: PermissionRow) => void };

function Permissions({ rows, onChange }: Props) {
  const { tx } = useTexts();
  // Only the shown rows are drawn, and their number is the total for both the count and the
  // button. Count against shown and not rows, or a permission that isn't listed would keep the
  // total out of reach.
  const { shown, granted } = summarize(rows);

  return (
    <>
      <ScreenScroll gap={12}>
        <Heading />
        <GrantedCount granted={granted} total={shown.length} />
        {shown.map((row) => (
          <PermissionButton key={row.id} permission={row} onPress={() => onChange(row)} />
        ))}
        <Message
          kind="info"
          text={tx(
            "Je kunt deze machtigingen later wijzigen vanuit app-instellingen of telefooninstellingen. Geweigerde machtigingen kunnen worden ingeschakeld vanuit systeeminstellingen.",
            "You can change these permissions later from app settings or phone settings. Denied permissions can be enabled from system settings.",
            "يمكنك تغيير هذه الأذونات لاحقًا من إعدادات التطبيق أو إعدادات الهاتف. الأذونات المرفوضة يمكن تفعيلها من إعدادات النظام.",
          )}
        />
      </ScreenScroll>
      <ContinueBar allGranted={granted === shown.length} />
    </>
  );
}

function Heading() {
  const { tx } = useTexts();
  // The badge's background is the primary colour with two hex digits for opacity added, 12 being
  // 18 of 255 or about 7%. This needs primary to be written as # and six digits; another notation
  // would give no valid colour.
  const colors = useColors();
  return (
    <View style={{ alignItems: "center", gap: 8, paddingBottom: 8 }}>
      <View style={[styles.badge, { backgroundColor: `${colors.primary}12` }]}>
        <Glyph name="security" size={36} color={colors.primary} />
      </View>
      <Text size="title" align="center">
        {tx("Machtigingen instellen", "Permissions Setup", "إعداد الأذونات")}
      </Text>
      <Text tone="muted" align="center">
        {tx(
          "De app heeft enkele machtigingen nodig om volledig te werken. Tik op elke machtiging om deze in te schakelen.",
          "The app needs some permissions to work fully. Tap each permission to enable it.",
          "يحتاج التطبيق إلى بعض الأذونات ليعمل بشكل كامل. اضغط على كل إذن لتفعيله.",
        )}
      </Text>
    </View>
  );
}

/**
 * With nothing to count the bar gets 0, since 0 / 0 would be NaN. Otherwise 3 of 4 gives 0.75.
 */
function GrantedCount({ granted, total }: { granted: number; total: number }) {
  const { tx } = useTexts();
  const { fraction } = useFigures();
  return (
    <Row>
      <View style={{ flex: 1 }}>
        <ProgressBar
          value={total ? granted / total : 0}
          accessibilityLabel={tx("Ingeschakeld", "Enabled", "الأذونات المفعّلة")}
        />
      </View>
      <Hint strong>{fraction(granted, total)}</Hint>
    </Row>
  );
}

/**
 * Whether all is granted changes only the button's words, telling the user that the rest can wait.
 */
function ContinueBar({ allGranted }: { allGranted: boolean }) {
  const { tx } = useTexts();
  const { completePermissionsSetup } = useAppState();
  const { busy, run } = useBusy();

  // Run through useBusy, whose busy flag the button shows while the work goes on.
  const handleContinue = () =>
    run(async () => {
      // Must finish before the navigation. If it fails, the line after it isn't reached and the
      // user stays on this screen.
      await completePermissionsSetup();
      router.dismissTo("/(tabs)");
    });

  return (
    <BottomBar>
      <Button
        style={{ flex: 1 }}
        busy={busy}
        onPress={handleContinue}
        title={
          allGranted
            ? tx("Doorgaan", "Continue", "متابعة")
            : tx("Doorgaan (je kunt later instellen)", "Continue (you can set up later)", "متابعة (يمكنك الضبط لاحقًا)")
        }
      />
    </BottomBar>
  );
}

/**
 * A component of its own, because useColors has to be called beneath LightScheme to get the light
 * colours; the screen function itself stands outside it.
 */
const Spinner = () => (
  <View style={styles.spinner}>
    <ActivityIndicator size="large" color={useColors().primary} />
  </View>
);

const styles = StyleSheet.create({
  badge: { width: 72, height: 72, borderRadius: 36, alignItems: "center", justifyContent: "center" },
  spinner: { flex: 1, alignItems: "center", justifyContent: "center" },
});
