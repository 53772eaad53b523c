import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminUserDetailScreen() {
  return <ComingScreen nl="Gebruiker" en="User" ar="المستخدم" />;
}
