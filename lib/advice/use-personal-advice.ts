import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useInView } from "@/lib/async/use-in-view";
import { useAuth } from "@/lib/auth/auth-provider";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type Advice, announceAdvice, fetchAdvice, fetchQuickTips, readAdvice, readQuickTips } from "./personal-advice";

function useAsker() {
  const { state } = useAppState();
  const { user } = useAuth();
  const { language } = useTexts();
  return () => ({ state, userId: user?.id, language, now: new Date() });
}

/** Runs whenever the user comes to the screen or changes the language: the family may have changed meanwhile. */
function useOnArrival(load: () => Promise<void>) {
  const { state } = useAppState();
  const { language } = useTexts();
  const inView = useInView();
  const { parentProfileCompleted } = state;
  const run = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each language has advice of its own
  useEffect(() => {
    if (inView && parentProfileCompleted) run();
  }, [inView, parentProfileCompleted, language]);
}

/** The server's advice for this family: kept for a week, asked for anew when the family has changed. */
export function usePersonalAdvice() {
  const asker = useAsker();
  const { language } = useTexts();
  const [shown, setShown] = useState<{ language: Language; advice: Advice }>();
  const [failed, setFailed] = useState(false);
  /** The language in which advice is on its way. */
  const [awaited, setAwaited] = useState<Language | null>(null);
  // The answer to an earlier request, perhaps in another language, is kept but no longer shown.
  const latest = useRef(0);

  async function refresh() {
    const request = ++latest.current;
    const asking = asker();
    setAwaited(language);
    setFailed(false);
    try {
      const advice = await fetchAdvice(asking);
      if (request !== latest.current) return;
      setShown({ language, advice });
      announceAdvice(advice, asking);
    } catch (error) {
      console.error("[PersonalAdvice] fetchAdvice error:", error);
      if (request === latest.current) setFailed(true);
    } finally {
      if (request === latest.current) setAwaited(null);
    }
  }

  useOnArrival(async () => {
    if (awaited === language) return;
    const request = ++latest.current;
    const asking = asker();
    const kept = await readAdvice(asking);
    if (request !== latest.current) return;
    if (!kept) return refresh();
    setAwaited(null);
    setFailed(false);
    setShown({ language, advice: kept });
    if (kept.sections && shown?.language !== language) announceAdvice(kept, asking);
  });

  return { advice: shown?.advice ?? null, loading: awaited !== null, failed, refresh };
}

/** The server's short tips for today. */
export function useServerTips() {
  const asker = useAsker();
  const { tx, language } = useTexts();
  const [tips, setTips] = useState<string[]>([]);
  const [awaited, setAwaited] = useState<Language | null>(null);
  const latest = useRef(0);

  useOnArrival(async () => {
    if (awaited === language) return;
    const request = ++latest.current;
    const asking = asker();
    const kept = await readQuickTips(asking);
    if (request !== latest.current) return;
    setAwaited(kept ? null : language);
    if (kept) return setTips(kept);

    const duaa = tx("Maak du'aa voor uw gezin", "Make du'aa for your family", "ادعُ لعائلتك");
    const found = await fetchQuickTips(asking).catch((error) => {
      console.error("[PersonalAdvice] fetchQuickTips error:", error);
      return null;
    });
    if (request !== latest.current) return;
    setAwaited(null);
    setTips((now) => found ?? (now.length > 0 ? now : [duaa]));
  });

  return { tips, loading: awaited !== null };
}
