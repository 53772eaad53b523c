import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdhkarScreen() {
  return <ComingScreen nl="Adhkaar" en="Adhkar" ar="الأذكار" />;
}
