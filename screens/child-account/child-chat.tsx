import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildChatScreen() {
  return <ComingScreen nl="Chat met je ouders" en="Chat with your parents" ar="رسائل الوالدين" />;
}
