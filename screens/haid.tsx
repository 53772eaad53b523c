import { ComingScreen } from "@/components/shell/coming-screen";

export default function HaidScreen() {
  return <ComingScreen nl="Menstruatie en reinheid" en="Menses and purity" ar="متابعة الحيض والطهر" />;
}
