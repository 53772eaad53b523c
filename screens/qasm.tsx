/*
 * Shows a husband the cards for tonight, the order, the nights, travel and expenses, once his
 * rotation has been read. The wives from useWives feed useRotation, which gives back the rotation,
 * the new wives and the one function that changes it. Cards don't write by themselves: they hand
 * their work to act, which goes through the tap guard and then to change. Resetting takes the same
 * guard, but asks for confirmation first.
 */
import { ExpensesCard } from "@/components/qasm/expenses-card";
import { NewWifeCard } from "@/components/qasm/new-wife-card";
import { NightsCard } from "@/components/qasm/nights-card";
import { OrderCard } from "@/components/qasm/order-card";
import type { RotationProps } from "@/components/qasm/rotation-props";
import { TonightCard } from "@/components/qasm/tonight-card";
import { TravelCard } from "@/components/qasm/travel-card";
import { Button } from "@/components/ui/button";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useOnlyFor } from "@/lib/gate/use-only-for";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { resetQasm } from "@/lib/qasm/rotation";
import { useRotation } from "@/lib/qasm/use-rotation";
import { useTapGuard } from "@/lib/qasm/use-tap-guard";
import { useWives } from "@/lib/qasm/use-wives";

/** How a husband of several wives divides his nights. All of it stays on his phone. */
export default function QasmScreen() {
  const { user } = useAuth();
  const { loading } = useAppState();
  const { wives, isAllowed, isLoading, isSettled, isCurrent } = useWives();
  const { rotation, newWives, change, failed, retry } = useRotation({ userId: user?.id, wives, isSettled, isCurrent });
  const guard = useTapGuard();
  const confirmReset = useConfirmReset();
  // Still loading counts as allowed here, so that an answer that is not yet known is not treated
  // as a refusal.
  useOnlyFor(isAllowed || isLoading);

  // Somebody who is not allowed sees the loading notice as well, never the cards. The return
  // stands below all hooks, because React needs them called in the same order at each render.
  if (loading || !isAllowed) {
    return (
      <ScreenContainer>
        <LoadingNotice />
      </ScreenContainer>
    );
  }

  // The rotation is left out because it may still be undefined at this point. Each card gets it
  // separately, inside the check that it exists.
  const section: Omit<RotationProps, "rotation"> = {
    // Names are taken from the rotation's own wives, not from the list of useWives. An unknown id,
    // or no rotation yet, gives an empty string.
    nameOf: (wifeId) => rotation?.wives.find(({ id }) => id === wifeId)?.name ?? "",
    // The change is wrapped in a function, so nothing happens until the guard calls it. The
    // control tells the guard which button was tapped.
    act: (control, work) => guard(control, () => change(work)),
  };
  // Nothing is cleared until the question is answered with yes. resetQasm is handed over uncalled,
  // as the work that change has to do.
  const reset = async () => {
    if (await confirmReset()) change(resetQasm);
  };
  return (
    <ScreenContainer>
      <ScreenHeader title="القَسْم والقرعة" />
      {failed && <FailedNotice onRetry={retry} />}
      {!failed && !rotation && <LoadingNotice />}
      {rotation && (
        <ScreenScroll>
          {newWives.map((wife) => (
            <NewWifeCard key={wife.id} wife={wife} act={section.act} />
          ))}
          <TonightCard {...section} rotation={rotation} />
          <OrderCard {...section} rotation={rotation} />
          <NightsCard {...section} rotation={rotation} />
          <TravelCard {...section} rotation={rotation} />
          <ExpensesCard {...section} rotation={rotation} />
          <ResetButton onPress={() => guard("reset-qasm", reset)} />
        </ScreenScroll>
      )}
    </ScreenContainer>
  );
}

function ResetButton({ onPress }: { onPress: () => void }) {
  const { tx } = useTexts();
  return (
    <Button
      kind="danger"
      title={tx(leftToRight("القَسْم volledig resetten"), "Reset the قَسْم completely", "إعادة ضبط القَسْم بالكامل")}
      onPress={onPress}
    />
  );
}

/**
 * The hooks run while rendering, and the returned function opens the question later, when the
 * button is tapped.
 */
function useConfirmReset() {
  const { tx } = useTexts();
  const confirm = useConfirm();
  return () =>
    confirm({
      title: tx("Het قَسْم volledig resetten?", "Reset the قَسْم completely?", "هل تريد إعادة ضبط القَسْم بالكامل؟"),
      message: tx(
        "De volgorde, nachtgeschiedenis en lotingen worden gewist. De نفقة-gegevens blijven bewaard.",
        "The rotation order, night history and draws will be cleared. نفقة records are kept.",
        "سيُحذف ترتيب القَسْم وسجلّ الليالي والقرعات. ستبقى بيانات النفقة كما هي.",
      ),
      action: tx("Resetten", "Reset", "إعادة الضبط"),
      destructive: true,
    });
}
