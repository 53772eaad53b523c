/*
 * Puts the notification sections on one scrolling page. A single planning object from usePlanning
 * goes to the sections that take it, so that they work from the same state. Its count makes the
 * subtitle; its isDenied brings up the warning and decides in MasterRow whether a refused request
 * leads on to the phone's own settings.
 */
import { DisplayModeSection } from "@/components/notifications/display-mode-section";
import { IqamahSection } from "@/components/notifications/iqamah-section";
import { Locked } from "@/components/notifications/locked";
import { PrayerSection } from "@/components/notifications/prayer-section";
import { CheckinSection, IslamicSection, WeeklySection } from "@/components/notifications/reminder-sections";
import { SoundsSection } from "@/components/notifications/sounds-section";
import { TestBox } from "@/components/notifications/test-box";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { Message } from "@/components/ui/message";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import { maybePromptBatteryOptimization } from "@/lib/notifications/battery";
import { scheduleAllNotifications } from "@/lib/notifications/prayer-reminders";
import { type Planning, renew, usePlanning } from "@/lib/notifier/use-planning";
import { openPermissionSettings } from "@/lib/permissions/settings-pages";

export default function NotificationSettingsScreen() {
  const { t, tx, dig } = useTexts();
  const planning = usePlanning();
  const { count, isDenied } = planning;
  // With 12 planned the English text is "12 scheduled". At zero the subtitle is left out
  // altogether.
  const planned = `${dig(count)} ${tx("gepland", "scheduled", "مجدولة")}`;

  return (
    <ScrollScreen
      title={tx("Meldingen", "Notification Settings", "إعدادات الإشعارات")}
      subtitle={count > 0 ? planned : undefined}
      onBack={() => openTab("/(tabs)/settings")}
    >
      <Message kind="warning" text={isDenied ? t("notif.permission_denied") : null} />
      <MasterRow planning={planning} />
      <TestBox planning={planning} />
      <PrayerSection planning={planning} />
      <SoundsSection planning={planning} />
      <IqamahSection planning={planning} />
      <IslamicSection planning={planning} />
      <CheckinSection planning={planning} />
      <WeeklySection planning={planning} />
      <DisplayModeSection />
    </ScrollScreen>
  );
}

/** The calls to prayer can't be switched off here: this only sees to it that the phone lets them through. */
function MasterRow({ planning: { isDenied, ask } }: { planning: Planning }) {
  const { t } = useTexts();

  // Permission comes first, then the planning, then the battery question. The isDenied read here
  // is that of the render in which the card was tapped, not one that this very request has just
  // changed.
  const allow = async () => {
    if (!(await ask())) {
      // The phone no longer asks whoever has refused for good.
      if (isDenied) await openPermissionSettings("notifications");
      // A refusal ends here, so that nothing is planned and the battery question doesn't come up.
      return;
    }
    // Awaited, so that the battery question waits until the renewal is done.
    await renew(scheduleAllNotifications);
    await maybePromptBatteryOptimization();
  };
  return (
    <Card chosen onPress={allow} style={{ paddingVertical: 4 }}>
      <ListRow glyph="notifications" title={t("notif.master_toggle")} hint={t("notif.desc")} trailing={<Locked />} />
    </Card>
  );
}
