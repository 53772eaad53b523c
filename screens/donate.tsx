import { ComingScreen } from "@/components/shell/coming-screen";

export default function DonateScreen() {
  return <ComingScreen nl="Doneren (sadaqah)" en="Give sadaqah" ar="التبرّع / تصدّق" />;
}
