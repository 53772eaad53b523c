import { ComingScreen } from "@/components/shell/coming-screen";

export default function ContentSectionScreen() {
  return <ComingScreen nl="Artikelen" en="Articles" ar="مقالات" />;
}
