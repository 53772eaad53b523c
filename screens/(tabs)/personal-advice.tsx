import { AdvicePage } from "@/components/advice/advice-page";
import { useServerTips } from "@/lib/advice/use-personal-advice";

export default function PersonalAdviceScreen() {
  const { tips, loading } = useServerTips();
  return <AdvicePage tips={tips} tipsLoading={loading} tipsByAi surface="personal-advice" />;
}
