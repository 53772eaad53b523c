import { AdvicePage } from "@/components/advice/advice-page";
import { quickTips } from "@/lib/advice/quick-tips";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";

export default function PersonalAdviceScreen() {
  const { state } = useAppState();
  const { language } = useTexts();
  return <AdvicePage tips={quickTips(state, language)} surface="personal-advice-details" />;
}
