import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminDashboardScreen() {
  return <ComingScreen nl="Beheeroverzicht" en="Admin dashboard" ar="نظرة عامة على الإدارة" />;
}
