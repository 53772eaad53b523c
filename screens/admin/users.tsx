import { ComingScreen } from "@/components/shell/coming-screen";

export default function AdminUsersScreen() {
  return <ComingScreen nl="Gebruikers en rechten" en="Users and permissions" ar="المستخدمون والصلاحيات" />;
}
