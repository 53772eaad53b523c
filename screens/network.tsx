import { ComingScreen } from "@/components/shell/coming-screen";

export default function NetworkSettingsScreen() {
  return <ComingScreen nl="Netwerkinstellingen" en="Network settings" ar="إعدادات الشبكة" />;
}
