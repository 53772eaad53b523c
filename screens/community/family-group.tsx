import { ComingScreen } from "@/components/shell/coming-screen";

export default function FamilyGroupScreen() {
  return <ComingScreen nl="Familiegroep" en="Family group" ar="مجموعة العائلة" />;
}
