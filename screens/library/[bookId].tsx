import { ComingScreen } from "@/components/shell/coming-screen";

export default function BookDetailScreen() {
  return <ComingScreen nl="Boek" en="Book" ar="كتاب" />;
}
