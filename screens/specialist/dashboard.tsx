import { ComingScreen } from "@/components/shell/coming-screen";

export default function SpecialistDashboardScreen() {
  return <ComingScreen nl="Dashboard van de begeleider" en="Supervisor dashboard" ar="لوحة المشرف التربوي" />;
}
