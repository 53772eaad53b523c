import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildAdvisorScreen() {
  return <ComingScreen nl="Jouw adviseur" en="Your advisor" ar="مستشارك" />;
}
