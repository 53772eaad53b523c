import { ComingScreen } from "@/components/shell/coming-screen";

export default function TipsTodayScreen() {
  return <ComingScreen nl="Dagelijkse tips" en="Daily tips" ar="نصائح اليوم" />;
}
