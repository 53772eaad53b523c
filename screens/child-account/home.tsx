import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildHomeScreen() {
  return <ComingScreen nl="Mijn dag" en="My day" ar="يومي" />;
}
