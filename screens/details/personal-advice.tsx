import { ComingScreen } from "@/components/shell/coming-screen";

export default function PersonalAdviceScreen() {
  return <ComingScreen nl="Persoonlijk advies" en="Personal advice" ar="نصائح شخصية" />;
}
