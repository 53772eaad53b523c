import { ComingScreen } from "@/components/shell/coming-screen";

export default function NewsletterDetailScreen() {
  return <ComingScreen nl="Nieuwsbrief" en="Newsletter" ar="النشرة الإخبارية" />;
}
