import { ComingScreen } from "@/components/shell/coming-screen";

export default function ShareChildScreen() {
  return <ComingScreen nl="Gegevens delen" en="Share data" ar="مشاركة البيانات" />;
}
