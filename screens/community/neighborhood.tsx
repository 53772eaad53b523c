import { ComingScreen } from "@/components/shell/coming-screen";

export default function NeighborhoodScreen() {
  return <ComingScreen nl="Buurt" en="Neighbourhood" ar="الحي" />;
}
