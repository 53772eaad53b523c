import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminListScreen() {
  return <ComingScreen nl="Overzicht" en="List" ar="القائمة" />;
}
