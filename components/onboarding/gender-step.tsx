/*
 * Asks for the parent's gender and marital status as two radio groups. Both groups come from one
 * helper that compares the form's value with the key of an answer and patches the form on a press.
 * The Next button passes control to the onboarding object, which does the checking.
 */
import { View } from "react-native";
import { Choice } from "@/components/form/choice";
import { Button } from "@/components/ui/button";
import { useTexts } from "@/lib/i18n/use-texts";
import type { Onboarding } from "@/lib/onboarding/use-onboarding";
import { StepActions, StepTitle } from "./step-frame";

export function GenderStep({ onboarding }: { onboarding: Onboarding }) {
  const { t, tx } = useTexts();
  const { form, change } = onboarding;

  // The keys of titles are the values stored in the form, the same in every language; just the
  // titles are translated. Renaming a key would leave earlier stored answers unselected. The
  // answers appear in the order in which they are written.
  const choices = (field: "gender" | "maritalStatus", question: string, titles: Record<string, string>) => (
    <View role="radiogroup" aria-label={question} style={{ gap: 10 }}>
      {Object.entries(titles).map(([value, title]) => (
        <Choice key={value} title={title} selected={form[field] === value} onPress={() => change({ [field]: value })} />
      ))}
    </View>
  );

  const whoAsked = tx("Bent u een man of een vrouw?", "Are you a man or a woman?", "هل أنت الأب أم الأم؟");
  const statusAsked = tx("Wat is uw burgerlijke staat?", "What is your marital status?", "ما هي حالتك الاجتماعية؟");

  // Without a gender the Next button is faded but can still be pressed, so that the submit handler
  // can say what is missing. With one, the style is false, which React Native ignores.
  return (
    <>
      <StepTitle
        title={whoAsked}
        subtitle={tx(
          "Dit is nodig om de juiste vragen te stellen.",
          "This is needed to ask the right questions.",
          "هذا ضروري لتقديم النصائح المناسبة.",
        )}
      />
      {choices("gender", whoAsked, {
        man: tx("Man (vader)", "Man (father)", "أب"),
        vrouw: tx("Vrouw (moeder)", "Woman (mother)", "أم"),
      })}
      <StepTitle title={statusAsked} />
      {choices("maritalStatus", statusAsked, {
        getrouwd: tx("Getrouwd", "Married", "متزوّج/ة"),
        gescheiden: tx("Gescheiden", "Divorced", "مطلّق/ة"),
        weduwe_weduwnaar: tx("Weduwe/Weduwnaar", "Widowed", "أرمل/ة"),
        alleenstaand: tx("Alleenstaand", "Single", "أعزب/عزباء"),
      })}
      <StepActions onBack={onboarding.goBack}>
        <Button
          title={t("auth.next")}
          onPress={onboarding.handleGenderSubmit}
          busy={onboarding.busy}
          style={!form.gender && { opacity: 0.6 }}
        />
      </StepActions>
    </>
  );
}
