import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminPanelScreen() {
  return <ComingScreen nl="Beheerpaneel" en="Admin panel" ar="لوحة الإدارة" />;
}
