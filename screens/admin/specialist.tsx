import { ComingScreen } from "@/components/shell/coming-screen";

export default function SpecialistDetailScreen() {
  return <ComingScreen nl="Pedagogisch begeleider" en="Educational specialist" ar="مشرف تربوي" />;
}
