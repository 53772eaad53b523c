import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildDetailScreen() {
  return <ComingScreen nl="Kind" en="Child" ar="الطفل" />;
}
