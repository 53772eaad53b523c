import { ComingScreen } from "@/components/shell/coming-screen";

export default function AiChatScreen() {
  return (
    <ComingScreen nl="Islamitische opvoedadviseur" en="Islamic upbringing advisor" ar="المستشار التربوي الإسلامي" />
  );
}
