import { ComingScreen } from "@/components/shell/coming-screen";

export default function NewsletterEditorScreen() {
  return <ComingScreen nl="Interactieve nieuwsbrief" en="Interactive newsletter" ar="النشرة الإخبارية التفاعلية" />;
}
