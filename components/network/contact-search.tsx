/*
 * Shows a field for a person's code, a search button and, once somebody is found, a card to add
 * them. All state lives in the `form` handed in: it holds the code, runs the search and reports
 * back through problem, found and busy. The user searches first, and FoundPerson with its add
 * button appears when form.found is set. This component adds the wording and the category.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { MONOSPACE } from "@/components/ui/code-text";
import { Glyph } from "@/components/ui/glyph";
import { InputBox } from "@/components/ui/input-box";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ContactCategory, FoundUser } from "@/lib/network/contacts";
import type { Contacts } from "@/lib/network/use-contacts";

/**
 * `form` is the same object that the surrounding section uses to open and close this search, so
 * what is typed here outlives this component for as long as its owner keeps it. `unnamed` replaces
 * a missing or empty name in the result.
 */
type Props = { form: Contacts["form"]; category: ContactCategory; unnamed: string };

/** Finds somebody by the code that they gave, and adds them to the list. */
export function ContactSearch({ form, category, unnamed }: Props) {
  const { tx } = useTexts();
  // The keys are the values that form.problem can take, and they are looked up by it directly. A
  // new kind of problem in the form needs a text here as well.
  const problems = {
    empty: tx("Voer de unieke code in", "Enter the unique code", "أدخل الرمز المميز"),
    nobody: tx("Geen persoon gevonden met dit ID", "No person found with this ID", "لم يتم العثور على شخص بهذا الرقم"),
    failed: tx("Zoekfout", "Search error", "خطأ في البحث"),
  };

  // The search key on the keyboard and the button both run form.search, so they behave alike.
  // Automatic capitals are off so that the keyboard does not alter a code while it is typed.
  return (
    <Card>
      <Text size="heading">
        {tx("Voer de unieke code van de persoon in", "Enter the person's unique code", "أدخل الرمز المميز للشخص")}
      </Text>
      <Hint>
        {tx(
          "De persoon wordt gezocht in het openbare netwerk van de app",
          "The person will be searched in the app's public network",
          "سيتم البحث عن الشخص في الشبكة العامة للتطبيق",
        )}
      </Hint>
      <InputBox
        placeholder={tx("Unieke code", "Unique Code", "الرمز المميز")}
        value={form.code}
        onChangeText={form.setCode}
        onSubmitEditing={form.search}
        code
        autoCapitalize="none"
        returnKeyType="search"
        style={{ fontFamily: MONOSPACE }}
      />
      <Button title={tx("Zoeken", "Search", "بحث")} busy={form.busy} onPress={form.search} />
      <Message text={form.problem && problems[form.problem]} />
      {form.found && (
        <FoundPerson person={form.found} unnamed={unnamed} busy={form.busy} onAdd={() => form.add(category)} />
      )}
    </Card>
  );
}

/**
 * onAdd takes no person: the caller binds form.add to the category, and the form itself knows whom
 * it found. `busy` is the form's single flag, so a running search also marks the add button as
 * busy, and adding marks the search button.
 */
type FoundProps = { person: FoundUser; unnamed: string; busy: boolean; onAdd: () => void };

function FoundPerson({ person, unnamed, busy, onAdd }: FoundProps) {
  const { tx } = useTexts();
  return (
    <Card tone="success">
      <Row>
        <Glyph name="check-circle" tone="success" />
        <View style={{ flex: 1 }}>
          <Text strong>{person.name || unnamed}</Text>
          <Text size="small">{person.role}</Text>
          <Text size="small" style={{ fontFamily: MONOSPACE }}>{`ID: ${person.publicId}`}</Text>
        </View>
      </Row>
      <Button
        title={tx("Toevoegen aan mijn netwerk", "Add to my network", "إضافة إلى شبكتي")}
        busy={busy}
        onPress={onAdd}
      />
    </Card>
  );
}
