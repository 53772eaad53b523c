import { ComingScreen } from "@/components/shell/coming-screen";

export default function SpecialistPortalScreen() {
  return <ComingScreen nl="Portaal van de begeleider" en="Supervisor portal" ar="بوابة المشرف التربوي" />;
}
