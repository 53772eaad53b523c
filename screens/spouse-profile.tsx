import { ComingScreen } from "@/components/shell/coming-screen";

export default function SpouseProfileScreen() {
  return <ComingScreen nl="Profiel van uw partner" en="Your spouse's profile" ar="ملف الشريك" />;
}
