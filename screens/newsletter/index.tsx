import { ComingScreen } from "@/components/shell/coming-screen";

export default function NewsletterListScreen() {
  return <ComingScreen nl="Nieuwsbrieven" en="Newsletters" ar="النشرات الإخبارية" />;
}
