import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminFeedbackScreen() {
  return <ComingScreen nl="Berichten en suggesties" en="Messages and suggestions" ar="الرسائل والاقتراحات" />;
}
