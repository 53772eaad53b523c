import { ComingScreen } from "@/components/shell/coming-screen";

export default function BroadcastScreen() {
  return <ComingScreen nl="Groepsbericht" en="Broadcast" ar="رسالة جماعية" />;
}
