import { ComingScreen } from "@/components/shell/coming-screen";

export default function FeedbackScreen() {
  return <ComingScreen nl="Doe een suggestie" en="Send a suggestion" ar="اقترح فكرةً" />;
}
