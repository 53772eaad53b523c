import { ComingScreen } from "@/components/shell/coming-screen";

export default function UpcomingDaysScreen() {
  return <ComingScreen nl="Komende 5 dagen" en="Next 5 days" ar="الأيام الخمسة القادمة" />;
}
