/*
 * Asks whether there are children and sends the parent on to one of two handlers: yes leads to
 * entering them, no finishes the onboarding without any.
 */
import { Button } from "@/components/ui/button";
import { useTexts } from "@/lib/i18n/use-texts";
import type { Onboarding } from "@/lib/onboarding/use-onboarding";
import { StepActions, StepTitle } from "./step-frame";

export function HasChildrenStep({ onboarding }: { onboarding: Onboarding }) {
  const { tx } = useTexts();
  // Both buttons are held back while the onboarding is busy, so that yes cannot be pressed while
  // no is still being saved. The busy look is kept for the no button.
  return (
    <>
      <StepTitle
        title={tx("Heeft u kinderen?", "Do you have children?", "هل لديك أبناء؟")}
        subtitle={tx(
          "Zo niet, dan kunt u ze later toevoegen.",
          "If not, you can add them later.",
          "إن لم يكونوا لديك الآن، يمكنك إضافتهم لاحقًا.",
        )}
      />
      <StepActions onBack={onboarding.goBack}>
        <Button
          title={tx("Ja, ik heb kinderen", "Yes, I have children", "نعم، لديّ أبناء")}
          onPress={onboarding.handleHasChildrenYes}
          disabled={onboarding.busy}
        />
        <Button
          kind="secondary"
          title={tx("Nee, nog niet", "No, not yet", "لا، ليس لديّ أبناء بعد")}
          onPress={onboarding.handleHasChildrenNo}
          busy={onboarding.busy}
        />
      </StepActions>
    </>
  );
}
