import { ComingScreen } from "@/components/shell/coming-screen";

export default function FamilyEventAdviceScreen() {
  return <ComingScreen nl="Advies bij deze gebeurtenis" en="Advice for this event" ar="نصائح لهذا الحدث" />;
}
