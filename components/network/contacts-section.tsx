/*
 * Lists the people of one category, with a button that opens or closes the search for adding more.
 * The list, the form's state and the removal all come from the `contacts` object, so this section
 * just filters by category and draws. ContactCard asks for confirmation before it calls back to
 * remove somebody. While the search is open it takes the place of the notice for an empty list.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ContactCategory, NetworkPerson } from "@/lib/network/contacts";
import type { Contacts } from "@/lib/network/use-contacts";
import { ContactSearch } from "./contact-search";

type Props = {
  contacts: Contacts;
  category: ContactCategory;
  /** Stands where the category has nobody yet. */
  emptyGlyph?: GlyphName;
  /** What somebody without a name is called. */
  unnamed: string;
};

/** The user's own list of people of one kind, and the way to add to it. */
export function ContactsSection({ contacts, category, emptyGlyph = "people-outline", unnamed }: Props) {
  const { t } = useTexts();
  // Whether the form is open is kept in `contacts`, not here. Two sections given the same object
  // would open and close together.
  const { form } = contacts;
  // The same category goes to ContactSearch below, so that a person added there is filed under the
  // kind that this section lists.
  const people = contacts.inCategory(category);

  // One button does both jobs: with the form open it shows a cross and cancels, otherwise it shows
  // a plus and opens. The empty notice needs both an empty list and a closed form.
  return (
    <>
      <Button
        kind="secondary"
        glyph={form.isOpen ? "close" : "add"}
        title={form.isOpen ? t("settings.cancel") : t("network.add_person")}
        onPress={() => form.setOpen(!form.isOpen)}
      />
      {form.isOpen && <ContactSearch form={form} category={category} unnamed={unnamed} />}
      {people.map((person) => (
        <ContactCard key={person.id} person={person} onRemove={() => contacts.remove(person.id)} />
      ))}
      {people.length === 0 && !form.isOpen && (
        <Card>
          <EmptyNotice glyph={emptyGlyph} title={t("network.no_persons")} />
        </Card>
      )}
    </>
  );
}

function ContactCard({ person, onRemove }: { person: NetworkPerson; onRemove: () => void }) {
  const { t, tx } = useTexts();
  const confirm = useConfirm();
  // One word for three places: the title of the question, its confirming button and the start of
  // the icon's label. The label adds the person's name, so a screen reader can tell the delete
  // buttons of several cards apart.
  const remove = t("network.delete");

  async function handleRemove() {
    const message = tx("Weet u het zeker?", "Are you sure?", "هل أنت متأكد؟");
    // The dialog answers with a promise, and onRemove waits for it. A refusal ends here and
    // changes nothing.
    if (await confirm({ title: remove, message, action: remove, destructive: true })) onRemove();
  }
  return (
    <Card style={styles.person}>
      <Row>
        <Words style={styles.words}>
          <Text strong>{person.name}</Text>
          {person.specialization !== "" && <Hint>{person.specialization}</Hint>}
          {person.publicId && (
            <Row gap={6}>
              <Glyph name="fingerprint" size={16} tone="muted" />
              <CodeText size="small" tone="muted">
                {person.publicId}
              </CodeText>
            </Row>
          )}
        </Words>
        <IconButton label={`${remove}: ${person.name}`} glyph="delete-outline" tone="error" onPress={handleRemove} />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  person: { paddingVertical: 12 },
  words: { flex: 1, gap: 2 },
});
