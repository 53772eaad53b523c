import { ComingScreen } from "@/components/shell/coming-screen";

export default function ParentMonitorScreen() {
  return <ComingScreen nl="Kind volgen" en="Follow your child" ar="متابعة الطفل" />;
}
