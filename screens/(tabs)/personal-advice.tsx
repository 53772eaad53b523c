import { TabFrame } from "@/components/shell/tab-frame";
import { useTexts } from "@/lib/i18n/use-texts";

export default function PersonalAdviceScreen() {
  const { tx } = useTexts();
  return <TabFrame title={tx("Persoonlijk advies", "Personal advice", "نصائح شخصية")} />;
}
