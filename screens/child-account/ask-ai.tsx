import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildAskAIScreen() {
  return <ComingScreen nl="Vraag AI" en="Ask AI" ar="اسأل الذكاء الاصطناعي" />;
}
