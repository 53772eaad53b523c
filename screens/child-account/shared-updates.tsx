import { ComingScreen } from "@/components/shell/coming-screen";

export default function SharedUpdatesScreen() {
  return <ComingScreen nl="Gedeelde berichten" en="Shared updates" ar="التحديثات المشتركة" />;
}
