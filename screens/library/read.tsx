import { ComingScreen } from "@/components/shell/coming-screen";

export default function ReadScreen() {
  return <ComingScreen nl="Hoofdstuk" en="Chapter" ar="فصل" />;
}
