/*
 * Draws the top of the home screen: round buttons that lead elsewhere, the app's name and, for a
 * signed-in user, a button that syncs with the partner. A press does its work inside `run` from
 * `useBusy`, whose `busy` flag goes to that button. The outcome is then told twice, in a toast and
 * in a line under the buttons, both worded by `textOf`. The line goes again by itself after four
 * seconds.
 */
import { router } from "expo-router";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "@/components/ui/app-icon";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Text } from "@/components/ui/text";
import { SECOND_MS } from "@/constants/time";
import { useBusy } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import { showToast } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import { type SyncOutcome, usePartnerSync } from "@/lib/network/partner-sync";
import { useColors } from "@/lib/theme/theme-provider";

const STATUS_MS = 4 * SECOND_MS;
/**
 * Picks the kind of toast for each state of an outcome. `refused` and `failed` both look like an
 * error, but only `failed` has its text replaced by `textOf`.
 */
const KINDS = { merged: "success", unchanged: "info", refused: "error", failed: "error" } as const;

/** The app's name, the ways to what isn't part of the day, and the sync with the partner. */
export function HomeHeader() {
  const { t, tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const sync = usePartnerSync();
  const { busy, run } = useBusy();
  const [outcome, setOutcome] = useState<SyncOutcome | null>(null);
  // For the other states the text that came with the outcome is shown as it is, so a refusal keeps
  // its own reason.
  const textOf = ({ state, text }: SyncOutcome) =>
    state === "failed" ? tx("Synchronisatie mislukt", "Sync failed", "فشلت المزامنة") : text;

  // Each outcome starts its own timer. The cleanup stops it when the outcome changes or the header
  // unmounts, so an old timer can't take away a newer line too early.
  useEffect(() => {
    if (!outcome) return;
    const timer = setTimeout(() => setOutcome(null), STATUS_MS);
    return () => clearTimeout(timer);
  }, [outcome]);

  const syncNow = () =>
    run(async () => {
      // Takes away the line of the former sync, and with it that line's timer, before the new one
      // starts.
      setOutcome(null);
      const ended = await sync();
      showToast(textOf(ended), KINDS[ended.state]);
      setOutcome(ended);
    });

  return (
    <View style={styles.header}>
      <Row gap={4} wrap>
        <Round>
          <IconButton label={t("settings.title")} glyph="settings" onPress={() => openTab("/(tabs)/settings")} />
        </Round>
        {isAuthenticated && (
          <Round>
            <IconButton
              label={tx("Synchroniseren met partner", "Sync with partner", "المزامنة مع الشريك/ة")}
              glyph="sync"
              busy={busy}
              onPress={syncNow}
            />
          </Round>
        )}
        <Round color="#38BDF833">
          <IconButton
            label={tx("Inloggen als kind", "Child login", "دخول الطفل")}
            glyph="child-care"
            onPress={() => router.navigate("/child-account/login")}
          />
        </Round>
        <Round color="#15803D">
          <IconButton
            label={tx("Doneren", "Donate", "تبرّع")}
            glyph="volunteer-activism"
            tone="onPrimary"
            onPress={() => router.navigate("/donate")}
          />
        </Round>
        <Row gap={8} style={styles.name}>
          <Text size="heading" role="heading">
            {t("app.name")}
          </Text>
          <AppIcon size={32} />
        </Row>
      </Row>
      {outcome && (
        <View style={styles.status} {...saidAloud}>
          <Text size="small" strong align="center" style={{ color: "#14532D" }}>
            {textOf(outcome)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Without a `color` the circle takes the surface colour of the theme, and so changes along with
 * it.
 */
function Round({ color, children }: { color?: string; children: React.ReactNode }) {
  const { surface } = useColors();
  return <View style={[styles.round, { backgroundColor: color ?? surface }]}>{children}</View>;
}

const styles = StyleSheet.create({
  header: { gap: 8 },
  round: { borderRadius: 24 },
  name: { flexGrow: 1, justifyContent: "flex-end" },
  status: {
    alignSelf: "center",
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: "#DCFCE7",
  },
});
