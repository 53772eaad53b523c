/*
 * Collects the children of the family, by name and optionally by birth date. The list and the
 * half-typed entry both live in the onboarding object, so this step keeps no state. Adding,
 * removing and submitting are handed to its functions, which also decide what is refused. A name
 * still in the input counts as well: Start can be pressed without adding it first.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DatePicker } from "@/components/ui/date-picker";
import { IconButton } from "@/components/ui/icon-button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { NAME_LENGTH } from "@/lib/children/child";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ChildEntry } from "@/lib/onboarding/children";
import type { Onboarding } from "@/lib/onboarding/use-onboarding";
import { StepActions, StepTitle } from "./step-frame";

export function ChildrenStep({ onboarding }: { onboarding: Onboarding }) {
  const { tx } = useTexts();
  // isRemovable decides per child whether the row gets a remove button; for the others onRemove
  // stays undefined and the button is left out.
  const { children, isRemovable, removeChild, pending, setPending } = onboarding;

  // The row key joins name and birth date, so two entries equal in both would clash; the list has
  // to be free of such duplicates. Both inputs spread pending before they set their own field,
  // otherwise typing a name would wipe the date already picked. Start is disabled with an empty
  // list and a blank name. Spaces alone do not count: with no children, " " keeps it disabled and
  // "Sara" enables it.
  return (
    <>
      <StepTitle
        title={tx("Wie zijn uw kinderen?", "Who are your children?", "من هم أبناؤك؟")}
        subtitle={tx(
          "Voeg de naam van elk kind toe. Overige gegevens kunt u later invullen.",
          "Add each child's name. You can fill in the rest later.",
          "أضف اسم كل طفل. يمكنك إكمال باقي البيانات لاحقًا.",
        )}
      />
      {children.length > 0 && (
        <View style={{ gap: 8 }}>
          {children.map((child) => (
            <ChildRow
              key={`${child.name} ${child.birthDate}`}
              child={child}
              onRemove={isRemovable(child) ? () => removeChild(child) : undefined}
            />
          ))}
        </View>
      )}
      <Card>
        <LabelledInput
          label={tx("Naam van het kind", "Child's name", "اسم الطفل")}
          placeholder={tx("Bijv. Ahmed", "E.g. Ahmed", "مثال: أحمد")}
          maxLength={NAME_LENGTH}
          value={pending.name}
          onChangeText={(name) => setPending({ ...pending, name })}
        />
        <DatePicker
          label={tx("Geboortedatum (optioneel)", "Date of birth (optional)", "تاريخ الميلاد (اختياري)")}
          placeholder={tx("Kies geboortedatum", "Select date of birth", "اختر تاريخ الميلاد")}
          value={pending.birthDate}
          onChange={(birthDate) => setPending({ ...pending, birthDate })}
        />
        <Button
          kind="secondary"
          title={tx("+ Kind toevoegen", "+ Add child", "+ إضافة طفل")}
          onPress={onboarding.handleAddChildEntry}
        />
      </Card>
      <StepActions onBack={onboarding.goBack}>
        <Button
          title={tx("Starten", "Start", "ابدأ الآن")}
          onPress={onboarding.handleChildrenSubmit}
          disabled={children.length === 0 && !pending.name.trim()}
          busy={onboarding.busy}
        />
      </StepActions>
    </>
  );
}

/**
 * Shows one child on one line. An empty birth date is filtered out together with its separator, so
 * the text reads "Ahmed" or, with a date, "Ahmed · 2015-03-02". The remove label includes the
 * name, because a screen reader would otherwise announce the same word on every row.
 */
function ChildRow({ child, onRemove }: { child: ChildEntry; onRemove?: () => void }) {
  const { tx } = useTexts();
  return (
    <Card style={{ paddingVertical: 4 }}>
      <Row style={{ minHeight: 48 }}>
        <Text strong style={{ flex: 1 }}>
          {[child.name, child.birthDate && leftToRight(child.birthDate)].filter(Boolean).join(" · ")}
        </Text>
        {onRemove && (
          <IconButton
            label={`${tx("Verwijderen", "Remove", "إزالة")}: ${child.name}`}
            glyph="close"
            size={20}
            tone="error"
            onPress={onRemove}
          />
        )}
      </Row>
    </Card>
  );
}
