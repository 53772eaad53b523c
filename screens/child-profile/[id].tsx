import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildProfileScreen() {
  return <ComingScreen nl="Kindprofiel" en="Child profile" ar="ملف الطفل" />;
}
