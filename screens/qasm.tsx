import { ComingScreen } from "@/components/shell/coming-screen";

export default function QasmScreen() {
  return <ComingScreen nl="Verdeling en loting" en="Rotation and draw" ar="القَسْم والقرعة" />;
}
