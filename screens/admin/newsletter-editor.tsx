/*
 * Draws the form for writing a new newsletter or editing a stored one. The hook
 * useNewsletterEditor owns the form; the parts below hold no state and report their edits upwards
 * as partial changes through `change`. The same editor object also goes to RecordForm and
 * SaveButton, so loading, editing and saving work on one record. Sending is offered only when the
 * newsletter is not new.
 */
import { View } from "react-native";
import { ElementCard } from "@/components/admin/content/element-card";
import { LanguageInputs, TitleInputs } from "@/components/admin/content/language-inputs";
import { RecordForm } from "@/components/admin/record-form";
import { SaveButton } from "@/components/admin/save-button";
import { Button } from "@/components/ui/button";
import { Chip } from "@/components/ui/chip";
import { ChoiceRow } from "@/components/ui/choice-row";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { SectionTitle } from "@/components/ui/section-title";
import { AUDIENCES, FIELD_LABELS } from "@/lib/admin/field-labels";
import { EMPTY_ELEMENTS, type NewsletterForm } from "@/lib/admin/newsletter-form";
import { useNewsletterEditor } from "@/lib/admin/use-newsletter-editor";
import { useTexts } from "@/lib/i18n/use-texts";

export default function NewsletterEditorScreen() {
  const { tx } = useTexts();
  const editor = useNewsletterEditor();
  // isNew decides both the screen title and whether the send button exists. That button also
  // follows canSave, so it stays disabled whenever the editor says the form can't be saved.
  const { form, change, isNew } = editor;

  return (
    <ScrollScreen
      title={
        isNew
          ? tx("Nieuwe nieuwsbrief", "New newsletter", "نشرة جديدة")
          : tx("Nieuwsbrief bewerken", "Edit newsletter", "تعديل النشرة")
      }
    >
      <RecordForm record={editor}>
        <Audience value={form.audience} onChange={(audience) => change({ audience })} />
        <Letter form={form} onChange={change} />
        <Elements form={form} onChange={change} />
        <View style={{ gap: 12 }}>
          <SaveButton record={editor} add={tx("Nieuwsbrief aanmaken", "Create newsletter", "إنشاء النشرة")} />
          {!isNew && (
            <Button
              kind="secondary"
              glyph="send"
              title={tx("Verzenden", "Send", "إرسال")}
              disabled={!editor.canSave}
              onPress={editor.send}
            />
          )}
        </View>
      </RecordForm>
    </ScrollScreen>
  );
}

/**
 * Taken from the form's own type, so a change to the possible audiences there reaches this picker
 * without a second list to maintain.
 */
type Readers = NewsletterForm["audience"];

/**
 * Offers the keys of AUDIENCES as choices. The cast is needed because Object.keys is typed as
 * string[]; it holds as long as AUDIENCES has no key outside Readers.
 */
function Audience({ value, onChange }: { value: Readers; onChange: (audience: Readers) => void }) {
  const { tx } = useTexts();
  const title = tx(...FIELD_LABELS.audience);
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle title={title} />
      <ChoiceRow
        solid
        label={title}
        options={(Object.keys(AUDIENCES) as Readers[]).map((each) => ({ value: each, title: tx(...AUDIENCES[each]) }))}
        value={value}
        onChange={onChange}
      />
    </View>
  );
}

/**
 * Parts get the whole form but hand back just the fields they changed, so one part never has to
 * repeat the values of another.
 */
type PartProps = { form: NewsletterForm; onChange: (changes: Partial<NewsletterForm>) => void };

/**
 * The three field names must be keys of the form. They go in the order Dutch, English, Arabic, the
 * same order in which tx takes its texts.
 */
function Letter({ form, onChange }: PartProps) {
  const { tx } = useTexts();
  return (
    <>
      <TitleInputs form={form} onChange={onChange} />
      <LanguageInputs
        title={tx("Inhoud", "Content", "المحتوى")}
        fields={["contentNl", "contentEn", "contentAr"]}
        note={tx("Markdown ondersteund", "Markdown supported", "يدعم Markdown")}
        form={form}
        onChange={onChange}
        lines={6}
      />
    </>
  );
}

/**
 * Edits the list of questions by building a new array for each addition, change or removal and
 * handing it up whole. With three elements, changing place 1 maps to a new list where 0 and 2 are
 * the same objects as before; removing place 1 leaves two, and the former place 2 moves up to 1.
 */
function Elements({ form: { interactiveElements: elements }, onChange }: PartProps) {
  const { tx } = useTexts();
  // Starts from the elements of the current render, so two calls before the next render would both
  // build on the same list and the later one would replace the earlier.
  const put = (interactiveElements: typeof elements) => onChange({ interactiveElements });
  // `as const` keeps each kind a literal such as "poll" instead of a plain string, which is what
  // allows it to index EMPTY_ELEMENTS. Adding a kind appends that shared template object itself,
  // not a copy, so edits must replace an element and never write into it.
  const kinds = [
    ["poll", tx("+ Peiling", "+ Poll", "+ استطلاع")],
    ["quiz", tx("+ Quiz", "+ Quiz", "+ اختبار")],
    ["reflection", tx("+ Reflectie", "+ Reflection", "+ تأمل")],
  ] as const;
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle title={tx(...FIELD_LABELS.interactiveElements)} />
      <Row gap={8} wrap>
        {kinds.map(([kind, title]) => (
          <Chip key={kind} title={title} onPress={() => put([...elements, EMPTY_ELEMENTS[kind]])} />
        ))}
      </Row>
      {elements.map((element, place) => (
        <ElementCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a question has its place alone
          key={place}
          element={element}
          onChange={(changed) => put(elements.map((known, at) => (at === place ? changed : known)))}
          onRemove={() => put(elements.filter((_, at) => at !== place))}
        />
      ))}
    </View>
  );
}
