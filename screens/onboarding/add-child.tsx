import { ComingScreen } from "@/components/shell/coming-screen";

export default function OnboardingAddChildScreen() {
  return <ComingScreen nl="Kind toevoegen" en="Add child" ar="إضافة طفل" />;
}
