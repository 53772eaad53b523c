import { ComingScreen } from "@/components/shell/coming-screen";

export default function FamilyDetailScreen() {
  return <ComingScreen nl="Gezin" en="Family" ar="الأسرة" />;
}
