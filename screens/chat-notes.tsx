import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChatNotesScreen() {
  return <ComingScreen nl="Gespreksnotities" en="Chat notes" ar="ملاحظات المحادثة" />;
}
