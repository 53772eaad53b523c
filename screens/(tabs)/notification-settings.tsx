import { TabFrame } from "@/components/shell/tab-frame";
import { useI18n } from "@/lib/i18n/i18n-provider";

export default function NotificationSettingsScreen() {
  const { t } = useI18n();
  return <TabFrame title={t("notif.title")} />;
}
