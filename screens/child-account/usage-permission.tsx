import { ComingScreen } from "@/components/shell/coming-screen";

export default function UsagePermissionScreen() {
  return <ComingScreen nl="Toestemming voor gebruik" en="Usage permission" ar="إذن الاستخدام" />;
}
