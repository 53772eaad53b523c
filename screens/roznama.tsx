import { ComingScreen } from "@/components/shell/coming-screen";

export default function RoznamaScreen() {
  return <ComingScreen nl="Kalender" en="Calendar" ar="التقويم" />;
}
