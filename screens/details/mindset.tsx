import { ComingScreen } from "@/components/shell/coming-screen";

export default function MindsetScreen() {
  return <ComingScreen nl="Mindsets" en="Mindsets" ar="مبادئ التربية" />;
}
