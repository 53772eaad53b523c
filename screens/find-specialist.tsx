import { ComingScreen } from "@/components/shell/coming-screen";

export default function FindSpecialistScreen() {
  return <ComingScreen nl="Persoon met kennis" en="Person of knowledge" ar="أهل العلم" />;
}
