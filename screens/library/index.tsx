import { ComingScreen } from "@/components/shell/coming-screen";

export default function LibraryScreen() {
  return <ComingScreen nl="Bibliotheek" en="Library" ar="المكتبة" />;
}
