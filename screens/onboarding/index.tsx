/*
 * Runs the onboarding as one route whose content changes with the form's current step. The hook
 * owns the form and the step, and each step component receives that whole object plus a function
 * to register where its fields are. When the hook reports a problem, the same scroll helper brings
 * the field into view.
 */
import { useScrollTo } from "@/components/form/use-scroll-to";
import { BasicStep } from "@/components/onboarding/basic-step";
import { ChildrenStep } from "@/components/onboarding/children-step";
import { GenderStep } from "@/components/onboarding/gender-step";
import { HasChildrenStep } from "@/components/onboarding/has-children-step";
import { StepMarks } from "@/components/onboarding/step-marks";
import { LoadingNotice } from "@/components/ui/notices";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useTexts } from "@/lib/i18n/use-texts";
import type { BasicField } from "@/lib/onboarding/basic-data";
import { useOnboarding } from "@/lib/onboarding/use-onboarding";

/**
 * The keys must cover each value of the form's step, because the component is looked up by it.
 */
const steps = { basic: BasicStep, gender: GenderStep, hasChildren: HasChildrenStep, children: ChildrenStep };

export default function OnboardingScreen() {
  const { ref, place, to } = useScrollTo<BasicField>();
  const onboarding = useOnboarding({ onProblem: to });
  const { step } = onboarding.form;
  // Needs its capital, as JSX takes a lower-case name for a built-in element. The step is also the
  // scroll view's key, so a new step mounts a new one and begins at the top.
  const CurrentStep = steps[step];

  return (
    <ScreenContainer>
      {onboarding.ready ? (
        <ScreenScroll key={step} ref={ref} onTouchStart={onboarding.touch}>
          <Header />
          <StepMarks step={step} />
          <CurrentStep onboarding={onboarding} placeField={place} />
        </ScreenScroll>
      ) : (
        <LoadingNotice />
      )}
    </ScreenContainer>
  );
}

function Header() {
  const { t, tx } = useTexts();
  return (
    <PageTitle
      centered
      title={t("auth.app_name")}
      hint={tx("Islamitisch opvoedingsprogramma", "Islamic parenting program", "برنامج التربية الإسلامية")}
    />
  );
}
