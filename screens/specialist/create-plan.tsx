import { ComingScreen } from "@/components/shell/coming-screen";

export default function CreatePlanScreen() {
  return <ComingScreen nl="Nieuw behandelplan" en="New treatment plan" ar="خطة علاج جديدة" />;
}
