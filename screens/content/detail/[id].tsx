import { ComingScreen } from "@/components/shell/coming-screen";

export default function ContentDetailScreen() {
  return <ComingScreen nl="Artikel" en="Article" ar="مقالة" />;
}
