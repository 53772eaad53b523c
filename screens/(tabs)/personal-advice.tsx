/*
 * Shows the advice page with the tips of the server hook, marked as made by AI, and gives it a way
 * back to the settings if the route's from says "settings".
 */
import { useLocalSearchParams } from "expo-router";
import { AdvicePage } from "@/components/advice/advice-page";
import { useServerTips } from "@/lib/advice/use-personal-advice";
import { openTab } from "@/lib/navigation/open-tab";

export default function PersonalAdviceScreen() {
  const { tips, loading } = useServerTips();
  const { from } = useLocalSearchParams<{ from?: string }>();
  const goBack = from === "settings" ? () => openTab("/(tabs)/settings") : undefined;
  return <AdvicePage tips={tips} tipsLoading={loading} tipsByAi surface="personal-advice" onBack={goBack} />;
}
