import { ComingScreen } from "@/components/shell/coming-screen";

export default function EnvironmentScreen() {
  return <ComingScreen nl="Omgevingsanalyse" en="Environment analysis" ar="تحليل البيئة" />;
}
