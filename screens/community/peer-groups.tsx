import { ComingScreen } from "@/components/shell/coming-screen";

export default function PeerGroupsScreen() {
  return <ComingScreen nl="Groepen van leeftijdgenoten" en="Peer groups" ar="مجموعات الأقران" />;
}
