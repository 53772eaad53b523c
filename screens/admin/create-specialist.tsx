import { ComingScreen } from "@/components/shell/coming-screen";

export default function CreateSpecialistScreen() {
  return <ComingScreen nl="Nieuwe pedagogisch begeleider" en="New educational specialist" ar="إضافة مشرف تربوي جديد" />;
}
