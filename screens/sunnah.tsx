import { ComingScreen } from "@/components/shell/coming-screen";

export default function SunnahScreen() {
  return <ComingScreen nl="Metgezel van de soennah" en="Sunnah companion" ar="رفيق السنّة" />;
}
