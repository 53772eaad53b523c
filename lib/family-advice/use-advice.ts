import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { showToast } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";
import { type FamilyAdvice, fetchFamilyAdvice, forgetOtherLanguages, readFamilyAdvice } from "./family-advice";
import { fetchSpouseAdvice, readSpouseAdvice, type SpouseAdvice } from "./spouse-advice";

/** The server's advice on each child: this week's, or else it is asked for. */
export function useFamilyAdvice() {
  const { state } = useAppState();
  const { user } = useAuth();
  const { language } = useTexts();
  const [advice, setAdvice] = useState<FamilyAdvice | null>(null);
  const [loading, setLoading] = useState(false);
  // Only the newest request may change the screen: an earlier one may be in another language.
  const latest = useRef(0);
  const asker = () => ({ state, userId: user?.id, language, now: new Date() });

  async function refresh() {
    const request = ++latest.current;
    const isLatest = () => request === latest.current;
    setLoading(true);
    try {
      const fetched = await fetchFamilyAdvice(asker());
      if (isLatest()) setAdvice(fetched);
    } catch (error) {
      console.warn("[FamilyAdvice] No new advice:", error);
      const kept = await readFamilyAdvice(asker());
      if (kept && isLatest()) setAdvice(kept.advice);
    } finally {
      if (isLatest()) setLoading(false);
    }
  }

  const load = useEffectEvent(async () => {
    const request = ++latest.current;
    const kept = await readFamilyAdvice(asker());
    if (request !== latest.current) return;
    if (kept?.isFresh) {
      setLoading(false);
      return setAdvice(kept.advice);
    }
    await forgetOtherLanguages(language);
    if (request === latest.current) await refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each language has advice of its own
  useEffect(() => {
    load();
  }, [language]);

  return { advice, loading, refresh };
}

type Spouse = {
  /** Whom the advice is about; undefined without a spouse, or before it is known who it is. */
  spouseId: number | undefined;
  /** Names the spouse in a request, where there are several. */
  partner: { partnerId: number } | undefined;
};

/** The server's advice about a spouse. It is asked for only when the user wants it. */
export function useSpouseAdvice({ spouseId, partner }: Spouse) {
  const { user } = useAuth();
  const { language, tx } = useTexts();
  // By whom it is about: advice about one wife never stands under another's name, also when it comes late.
  const [known, setKnown] = useState<Record<number, SpouseAdvice>>({});
  const [awaited, setAwaited] = useState<number | null>(null);
  const latest = useRef(0);
  const userId = user?.id;

  const read = useEffectEvent(async () => {
    if (userId === undefined || spouseId === undefined) return;
    const kept = await readSpouseAdvice({ userId, spouseId, language, now: new Date() });
    if (kept?.isFresh) setKnown((now) => ({ ...now, [spouseId]: kept.advice }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each spouse and each language has advice of its own
  useEffect(() => {
    read();
  }, [userId, spouseId, language]);

  async function refresh() {
    if (userId === undefined) return;
    // Without a spouse the server says what is missing.
    const about = spouseId ?? 0;
    const couple = { userId, spouseId: about, language, now: new Date() };
    const request = ++latest.current;
    setAwaited(about);
    try {
      const advice = await fetchSpouseAdvice(couple, partner);
      if (advice !== "unlinked") return setKnown((now) => ({ ...now, [about]: advice }));
      showToast(
        tx(
          "Advies is beschikbaar zodra de koppeling met uw partner is bevestigd.",
          "Advice becomes available once the link with your partner is confirmed.",
          "تصبح النصيحة متاحة بعد تأكيد الارتباط مع شريكك.",
        ),
        "info",
      );
    } catch (error) {
      console.warn("[FamilyAdvice] No new advice about the spouse:", error);
      const kept = await readSpouseAdvice(couple);
      if (kept) setKnown((now) => ({ [about]: kept.advice, ...now }));
    } finally {
      if (request === latest.current) setAwaited(null);
    }
  }

  return {
    advice: known[spouseId ?? 0] ?? null,
    loading: awaited !== null && awaited === (spouseId ?? 0),
    refresh,
  };
}
