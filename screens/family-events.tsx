import { ComingScreen } from "@/components/shell/coming-screen";

export default function FamilyEventsScreen() {
  return <ComingScreen nl="Familiegebeurtenissen" en="Family events" ar="أحداث الأسرة" />;
}
