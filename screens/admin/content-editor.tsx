/*
 * Edits one content item in full, or makes a new one: its kind, titles, texts, sources and whether
 * it is published. The editor hook holds the form and serves as the record for both the
 * surrounding form and the save button. The parts below keep no state; they read the form and
 * report partial changes, which go back to the hook and return as new props. Nothing here saves on
 * a change by itself; that is left to the save button.
 */
import { View } from "react-native";
import { LanguageInputs, TitleInputs } from "@/components/admin/content/language-inputs";
import { RecordForm } from "@/components/admin/record-form";
import { SaveButton } from "@/components/admin/save-button";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { ChoiceRow } from "@/components/ui/choice-row";
import { IconButton } from "@/components/ui/icon-button";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import type { ContentForm } from "@/lib/admin/content-form";
import { CONTENT_AGES, CONTENT_CATEGORIES, CONTENT_STATES, CONTENT_TYPES } from "@/lib/admin/content-labels";
import { FIELD_LABELS } from "@/lib/admin/field-labels";
import { useContentEditor } from "@/lib/admin/use-content-editor";
import { useTexts } from "@/lib/i18n/use-texts";

/** Everything there is to an item. The list has a lighter editor of its own. */
export default function ContentEditorScreen() {
  const { t, tx } = useTexts();
  const editor = useContentEditor();
  // The whole editor is kept beside these three, since RecordForm and SaveButton take it as their
  // record.
  const { form, change, isNew } = editor;

  // Delete is offered just for an existing item; for a new one the action is false, which React
  // renders as nothing. It sits in the title bar, outside RecordForm, so it does not depend on
  // what that form shows.
  return (
    <ScrollScreen
      title={
        isNew
          ? tx("Nieuwe content", "New content", "محتوى جديد")
          : tx("Content bewerken", "Edit content", "تعديل المحتوى")
      }
      action={!isNew && <IconButton glyph="delete" tone="error" label={t("settings.delete")} onPress={editor.remove} />}
    >
      <RecordForm record={editor}>
        <Kind form={form} onChange={change} />
        <Texts form={form} onChange={change} />
        <PublishedRow published={form.published} onChange={(published) => change({ published })} />
        <SaveButton record={editor} add={tx("Inhoud toevoegen", "Add content", "إضافة المحتوى")} />
      </RecordForm>
    </ScrollScreen>
  );
}

/**
 * Shared by the parts that edit several fields. A part passes just the fields it touched, such as
 * { type }, and never has to copy the rest of the form.
 */
type PartProps = { form: ContentForm; onChange: (changes: Partial<ContentForm>) => void };

function Kind({ form, onChange }: PartProps) {
  const { tx } = useTexts();
  // Each label is used twice: as the visible heading and as the label of the control below it, so
  // both stay the same in every language.
  const labels = {
    type: tx(...FIELD_LABELS.type),
    category: tx(...FIELD_LABELS.category),
    age: tx(...FIELD_LABELS.ageRange),
  };
  // Each choice stores the key of its label record, not the translated title, so the saved value
  // does not depend on the language of the admin. The options come from those records: a key added
  // to one of them appears here without further work.
  return (
    <>
      <View style={{ gap: 10 }}>
        <SectionTitle title={labels.type} />
        <ChipStrip
          label={labels.type}
          options={keysOf(CONTENT_TYPES)}
          value={form.type}
          onChange={(type) => onChange({ type })}
          title={(type) => tx(...CONTENT_TYPES[type])}
        />
      </View>
      <View style={{ gap: 10 }}>
        <SectionTitle title={labels.category} />
        <ChoiceRow
          solid
          label={labels.category}
          options={keysOf(CONTENT_CATEGORIES).map((value) => ({ value, title: tx(...CONTENT_CATEGORIES[value]) }))}
          value={form.category}
          onChange={(category) => onChange({ category })}
        />
      </View>
      <View style={{ gap: 10 }}>
        <SectionTitle title={labels.age} />
        <ChoiceRow
          solid
          label={labels.age}
          options={keysOf(CONTENT_AGES).map((value) => ({ value, title: tx(...CONTENT_AGES[value]) }))}
          value={form.ageRange}
          onChange={(ageRange) => onChange({ ageRange })}
        />
      </View>
    </>
  );
}

/**
 * Object.keys is typed as string[], which would lose the link with the form's fields. The cast
 * holds as long as the record has no keys beyond its type. The options follow the order in which
 * the record lists its keys, so reordering the labels reorders the choices.
 */
const keysOf = <Key extends string>(labels: Record<Key, unknown>) => Object.keys(labels) as Key[];

/**
 * Each group names the three form fields that hold one text in Dutch, English and Arabic. Mind
 * that the Dutch source is plain source, without the Nl ending that contentNl has.
 */
function Texts({ form, onChange }: PartProps) {
  const { tx } = useTexts();
  return (
    <>
      <TitleInputs form={form} onChange={onChange} />
      <LanguageInputs
        title={tx("Inhoud", "Content", "المحتوى")}
        fields={["contentNl", "contentEn", "contentAr"]}
        form={form}
        onChange={onChange}
        lines={4}
      />
      <LanguageInputs
        title={tx("Bron / Hadieth", "Source / Hadith", "المصدر / الحديث")}
        fields={["source", "sourceEn", "sourceAr"]}
        form={form}
        onChange={onChange}
        lines={2}
      />
    </>
  );
}

/**
 * The whole card is the checkbox, and it holds no state: a press asks for the opposite of the
 * value it was given, and the tick changes when the form comes back with it. From published true,
 * a press reports false.
 */
function PublishedRow({ published, onChange }: { published: boolean; onChange: (published: boolean) => void }) {
  const { tx } = useTexts();
  // The state shows in the icon and the words as well as in the colour, so it does not rest on
  // colour alone. CONTENT_STATES is keyed by the strings "true" and "false", hence the template
  // literal that turns the boolean into a key.
  return (
    <Card
      role="checkbox"
      chosen={published}
      tone={published ? "success" : undefined}
      onPress={() => onChange(!published)}
    >
      <Row>
        <IconSymbol
          name={published ? "checkmark.circle.fill" : "xmark.circle.fill"}
          tone={published ? "success" : "muted"}
        />
        <Text strong tone={published ? "text" : "muted"} style={{ flex: 1 }}>
          {tx(...CONTENT_STATES[`${published}`])}
        </Text>
      </Row>
    </Card>
  );
}
