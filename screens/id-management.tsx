import { ComingScreen } from "@/components/shell/coming-screen";

export default function IdManagementScreen() {
  return <ComingScreen nl="Mijn ID en koppelingen" en="My ID and links" ar="معرّفي والروابط" />;
}
