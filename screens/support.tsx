import { ComingScreen } from "@/components/shell/coming-screen";

export default function SupportScreen() {
  return <ComingScreen nl="Technische support" en="Technical support" ar="الدعم التقنيّ" />;
}
