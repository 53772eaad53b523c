/*
 * Asks for a date of birth in three fields and shows what came of it. It keeps no state of its
 * own: each change goes to `check.type`, the fields show `check.texts`, and the button calls
 * `check.submit`. A problem comes back through `check.problem`, which picks the message and may
 * mark the fields.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { InputBox } from "@/components/ui/input-box";
import { LabelledField } from "@/components/ui/labelled-field";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import type { BirthDate } from "@/lib/age-gate/age-status";
import type { useAgeCheck } from "@/lib/age-gate/use-age-check";
import { useTexts } from "@/lib/i18n/use-texts";

export function BirthDateForm({ check }: { check: ReturnType<typeof useAgeCheck> }) {
  const { tx } = useTexts();
  // The keys are the values `check.problem` can take; a new kind of problem needs its text here.
  const problems = {
    invalid: tx("Vul een geldige geboortedatum in.", "Enter a valid date of birth.", "أدخل تاريخ ميلاد صحيحاً."),
    unsaved: tx(
      "Opslaan is mislukt. Probeer het opnieuw.",
      "Could not save. Please try again.",
      "تعذر الحفظ. حاول مرة أخرى.",
    ),
  };
  // A plain function that returns elements, called and not used as a tag: a component defined here
  // would be a new type at each render, and the input would lose its focus while typing. The year
  // gets 1.35 of 3.35 parts, about 40% of the width, for its four digits. `inputMode` only picks a
  // keyboard, so other characters can still arrive in `check.type`. An invalid date marks all
  // three fields; a failed save marks none.
  const field = (name: keyof BirthDate, label: string, length: number) => (
    <View style={{ flex: name === "year" ? 1.35 : 1 }}>
      <LabelledField label={label}>
        <InputBox
          accessibilityLabel={label}
          value={check.texts[name]}
          onChangeText={(text) => check.type(name, text)}
          maxLength={length}
          inputMode="numeric"
          error={check.problem === "invalid"}
        />
      </LabelledField>
    </View>
  );

  // The message stays in place with an empty text while there is no problem. The hint below it is
  // a promise to the user about what is stored, so it has to change along with what `useAgeCheck`
  // keeps.
  return (
    <View style={{ gap: 20 }}>
      <View style={{ gap: 8 }}>
        <Text size="title" align="center">
          {tx("Voordat u verdergaat", "Before you continue", "قبل المتابعة")}
        </Text>
        <Text tone="muted" align="center">
          {tx(
            "We gebruiken uw geboortedatum om te bepalen of deze app geschikt is voor uw leeftijd.",
            "We use your date of birth to determine whether this app is suitable for your age.",
            "نستخدم تاريخ ميلادك لتحديد ما إذا كان هذا التطبيق مناسباً لعمرك.",
          )}
        </Text>
      </View>
      <Row gap={10} align="flex-start">
        {field("day", tx("Dag", "Day", "اليوم"), 2)}
        {field("month", tx("Maand", "Month", "الشهر"), 2)}
        {field("year", tx("Jaar", "Year", "السنة"), 4)}
      </Row>
      <Message kind="error" text={check.problem ? problems[check.problem] : ""} />
      <Hint align="center">
        {tx(
          "Uw geboortedatum wordt niet opgeslagen. Alleen uw leeftijdscategorie blijft op dit apparaat bewaard.",
          "Your date of birth is not stored. Only your age category is kept on this device.",
          "لا يتم حفظ تاريخ ميلادك. يتم الاحتفاظ بفئتك العمرية فقط على هذا الجهاز.",
        )}
      </Hint>
      <Button title={tx("Doorgaan", "Continue", "متابعة")} onPress={check.submit} busy={check.busy} />
    </View>
  );
}
