import { ComingScreen } from "@/components/shell/coming-screen";

export default function SpecialistRegisterScreen() {
  return <ComingScreen nl="Registreren als begeleider" en="Register as supervisor" ar="التسجيل كمشرف تربوي" />;
}
