import { useAnswer } from "@/lib/ai/use-answer";
import { useAsker } from "@/lib/ai/use-asker";
import { useAppState } from "@/lib/app-state/app-provider";
import { useInView } from "@/lib/async/use-in-view";
import { useAuth } from "@/lib/auth/auth-provider";
import { showToast } from "@/lib/dialogs/toast";
import { useTexts } from "@/lib/i18n/use-texts";
import { childrenIn, fetchFamilyAdvice, readFamilyAdvice } from "./family-advice";
import { fetchSpouseAdvice, readSpouseAdvice } from "./spouse-advice";

/** The server's advice on each child: this week's, or else it is asked for whenever the user comes to the screen. */
export function useFamilyAdvice() {
  const asker = useAsker();
  const { state } = useAppState();
  const { language } = useTexts();
  const { answer, loading, refresh } = useAnswer({
    about: childrenIn(state).join(),
    version: language,
    isDue: useInView(),
    read: () => readFamilyAdvice(asker()),
    ask: () => fetchFamilyAdvice(asker()),
  });
  return { advice: answer ?? null, loading, refresh };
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
  // Without a spouse the server says what is missing.
  const couple = () => ({ userId: user?.id ?? 0, spouseId: spouseId ?? 0, language, now: new Date() });

  async function ask() {
    const advice = await fetchSpouseAdvice(couple(), partner);
    if (advice !== "unlinked") return advice;
    showToast(
      tx(
        "Advies is beschikbaar zodra de koppeling met uw partner is bevestigd.",
        "Advice becomes available once the link with your partner is confirmed.",
        "تصبح النصيحة متاحة بعد تأكيد الارتباط مع شريكك.",
      ),
      "info",
    );
  }

  const { answer, loading, refresh } = useAnswer({
    about: spouseId,
    version: language,
    isDue: user !== null && spouseId !== undefined,
    asksByItself: false,
    read: () => readSpouseAdvice(couple()),
    ask,
  });
  return { advice: answer ?? null, loading, refresh: async () => user && refresh() };
}
