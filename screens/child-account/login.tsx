import { ComingScreen } from "@/components/shell/coming-screen";

export default function ChildLoginScreen() {
  return <ComingScreen nl="Inloggen als kind" en="Child login" ar="دخول الطفل" />;
}
