/*
 * A form for the name and age of somebody to talk about. The caller holds the state from
 * useOtherPerson and passes it in, so this view keeps nothing itself. Starting sends both texts
 * through otherSubject and gives the result to chat.choose; the link back leaves the fields as
 * they are.
 */
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { otherSubject } from "@/lib/advisor/subjects";
import type { AdvisorChat } from "@/lib/advisor/use-advisor-chat";
import { useTexts } from "@/lib/i18n/use-texts";

/** Name and age of somebody who isn't registered; they outlive this view. */
export const useOtherPerson = () => useState({ name: "", age: "" });

/**
 * The whole pair from useState, value first and setter second. The hook has to be called in a
 * component that stays mounted when this view goes, or the typed text goes with it.
 */
type Props = { chat: AdvisorChat; person: ReturnType<typeof useOtherPerson> };

export function OtherPerson({ chat, person: [{ name, age }, setPerson] }: Props) {
  const { tx, language } = useTexts();

  function start() {
    // Both values go on exactly as typed: the name may be empty and the age is still text. The
    // number pad only suggests digits and doesn't check them.
    const { subject, consultationType } = otherSubject(name, age, language);
    chat.choose(subject, consultationType);
  }

  // The setter replaces the object and doesn't merge, so each field writes the other one back too.
  // In each handler the parameter hides the outer variable of the same name: one value is new, the
  // other comes from the last render.
  return (
    <ScreenScroll>
      <Row>
        <IconTile glyph="person-add" size={48} />
        <Text size="heading" role="heading" style={{ flex: 1 }}>
          {tx("Vertel me over deze persoon", "Tell me about this person", "أخبرني عن هذا الشخص")}
        </Text>
      </Row>
      <LabelledInput
        label={tx("Naam (optioneel):", "Name (optional):", "الاسم (اختياري):")}
        placeholder={tx("bijv. Ahmad", "e.g. Ahmad", "مثال: أحمد")}
        value={name}
        onChangeText={(name) => setPerson({ name, age })}
      />
      <LabelledInput
        label={tx("Leeftijd (in jaren):", "Age (in years):", "العمر (بالسنوات):")}
        placeholder={tx("bijv. 7", "e.g. 7", "مثال: 7")}
        keyboardType="number-pad"
        value={age}
        onChangeText={(age) => setPerson({ name, age })}
      />
      <Button title={tx("Start consultatie", "Start consultation", "ابدأ الاستشارة")} onPress={start} />
      <TextLink title={tx("← Terug", "← Back", "← رجوع")} onPress={chat.backToChoice} />
    </ScreenScroll>
  );
}
