import { ComingScreen } from "@/components/shell/coming-screen";

export default function PlanDetailScreen() {
  return <ComingScreen nl="Behandelplan" en="Treatment plan" ar="خطة العلاج" />;
}
