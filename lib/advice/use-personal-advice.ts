import { useEffect } from "react";
import { useAnswer } from "@/lib/ai/use-answer";
import { useAsker } from "@/lib/ai/use-asker";
import { useAppState } from "@/lib/app-state/app-provider";
import { useInView } from "@/lib/async/use-in-view";
import { useTexts } from "@/lib/i18n/use-texts";
import { announceAdvice } from "@/lib/notifications/daily-reminders";
import { readAdvice, titleOf } from "./kept-advice";
import { fetchAdvice, fetchQuickTips, readQuickTips } from "./personal-advice";

/** Due whenever the user comes to the screen: the family may have changed meanwhile. */
function useArrival() {
  const { state } = useAppState();
  const inView = useInView();
  return inView && state.parentProfileCompleted;
}

/** The server's advice for this family: kept for a week, asked for anew when the family has changed. */
export function usePersonalAdvice() {
  const asker = useAsker();
  const { language } = useTexts();
  const { answer, failure, loading, refresh } = useAnswer({
    version: language,
    isDue: useArrival(),
    read: () => readAdvice(asker()),
    ask: () => fetchAdvice(asker()),
  });

  const title = answer && titleOf(answer);
  useEffect(() => {
    if (title !== undefined) announceAdvice(language);
  }, [title, language]);

  return { advice: answer ?? null, loading, failed: failure !== undefined, refresh };
}

/** The server's short tips for today. */
export function useServerTips() {
  const asker = useAsker();
  const { tx, language } = useTexts();
  const { answer, failure, loading } = useAnswer({
    version: language,
    isDue: useArrival(),
    read: () => readQuickTips(asker()),
    ask: () => fetchQuickTips(asker()),
  });
  const duaa = tx("Maak du'aa voor uw gezin", "Make du'aa for your family", "ادعُ لعائلتك");
  return { tips: answer ?? (failure === undefined ? [] : [duaa]), loading };
}
