import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminManagementScreen() {
  return <ComingScreen nl="Beheer" en="Management" ar="الإدارة" />;
}
