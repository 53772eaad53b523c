import { ComingScreen } from "@/components/shell/coming-screen";

export default function MyTasksScreen() {
  return <ComingScreen nl="Mijn taken" en="My tasks" ar="مهامي" />;
}
