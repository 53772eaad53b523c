import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildAchievementsScreen() {
  return <ComingScreen nl="Mijn prestaties" en="My achievements" ar="إنجازاتي" />;
}
