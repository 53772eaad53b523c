import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminContentScreen() {
  return <ComingScreen nl="Inhoud beheren" en="Manage content" ar="إدارة المحتوى" />;
}
