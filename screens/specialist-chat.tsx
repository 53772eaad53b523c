import { ComingScreen } from "@/components/shell/coming-screen";

export default function SpecialistChatScreen() {
  return <ComingScreen nl="Gesprek met de begeleider" en="Chat with the supervisor" ar="محادثة المشرف" />;
}
