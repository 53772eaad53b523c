import { AdvicePage } from "@/components/advice/advice-page";
import { quickTips } from "@/lib/advice/quick-tips";
import { useAppState } from "@/lib/app-state/app-provider";
import { useNow } from "@/lib/calendar/use-now";
import { useToday } from "@/lib/calendar/use-today";
import { useTexts } from "@/lib/i18n/use-texts";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";

export default function PersonalAdviceScreen() {
  const { state } = useAppState();
  const { language } = useTexts();
  const isExcused = useExcusedDays()(useToday());
  return <AdvicePage tips={quickTips(state, language, useNow(), isExcused)} surface="personal-advice-details" />;
}
