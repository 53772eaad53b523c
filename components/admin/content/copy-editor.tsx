/*
 * Edits one content item, or starts a new one, in a full-screen form. CopyEditor calls
 * useContentCopy once and passes the result on, so the delete button in the head, the fields, the
 * article generator and the save button all work on the same record. Fields show what the record's
 * form holds and report changes to it, which is also how a generated article appears in its text
 * field. RecordForm stands between the record and the fields.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { RecordForm } from "@/components/admin/record-form";
import { SaveButton } from "@/components/admin/save-button";
import { Card, useInk } from "@/components/ui/card";
import { ChoiceRow } from "@/components/ui/choice-row";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { CONTENT_TYPES } from "@/lib/admin/content-labels";
import { useContentCopy } from "@/lib/admin/use-content-copy";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * null stands for an item that doesn't exist yet.
 */
type Props = { id: number | null; onClose: () => void };
/**
 * Taken from the hook itself, so the helpers below follow when its result changes.
 */
type Editor = ReturnType<typeof useContentCopy>;

/** An item over the whole screen, lighter than the page that edits everything of it. Without an id, a new one. */
export function CopyEditor({ id, onClose }: Props) {
  // Call this once, here. A second call in Head or Form would have a state of its own, and
  // deleting or saving would no longer concern the fields on screen. The hook gets onClose too,
  // not just the cross in the head.
  const editor = useContentCopy(id, onClose);
  return (
    <ScreenContainer>
      <Head editor={editor} onClose={onClose} />
      <ScreenScroll>
        <RecordForm record={editor}>
          <Form editor={editor} />
        </RecordForm>
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * A new item gets another title and no delete button, as there is nothing stored to delete. The
 * cross calls onClose directly, without saving first.
 */
function Head({ editor: { isNew, remove }, onClose }: Pick<Props, "onClose"> & { editor: Editor }) {
  const { t, tx } = useTexts();
  return (
    <Row gap={4} style={styles.head}>
      <IconButton glyph="close" label={tx("Sluiten", "Close", "إغلاق")} onPress={onClose} />
      <Text size="title" style={{ flex: 1 }}>
        {isNew
          ? tx("Nieuwe inhoud", "New content", "محتوى جديد")
          : tx("Inhoud bewerken", "Edit content", "تعديل المحتوى")}
      </Text>
      {!isNew && <IconButton glyph="delete" tone="error" label={t("settings.delete")} onPress={remove} />}
    </Row>
  );
}

/**
 * The order here is the order of the choices. The literal types from as const let each value serve
 * as a key of CONTENT_TYPES and be passed to change as it is.
 */
const TYPES = ["article", "tip", "hadith", "concept", "weekly_goal"] as const;

function Form({ editor }: { editor: Editor }) {
  const { tx } = useTexts();
  // Each field passes on just its own change. There are no fields here for the Dutch title and
  // text; content.test.tsx expects a Dutch title to come through a save from this form unchanged.
  const { form: copy, change } = editor;
  // Used as the visible label and as the name of the group of choices. Inside onChange the
  // parameter of the same name hides it and is the chosen value.
  const type = tx("Type", "Type", "النوع");
  // The generator stands between the Arabic title and the Arabic text because it takes the first
  // as its topic and fills in the second.
  return (
    <>
      <LabelledField label={type}>
        <ChoiceRow
          solid
          label={type}
          options={TYPES.map((value) => ({ value, title: tx(...CONTENT_TYPES[value]) }))}
          value={copy.type}
          onChange={(type) => change({ type })}
        />
      </LabelledField>
      <LabelledInput
        label={tx("Categorie", "Category", "التصنيف")}
        placeholder={tx("Bijv.: opvoeding", "e.g. parenting", "مثال: تربية")}
        value={copy.category}
        onChangeText={(category) => change({ category })}
      />
      <LabelledInput
        label={tx(
          "Titel (Arabisch) — of het onderwerp om te genereren",
          "Title (Arabic) — or the topic to generate",
          "العنوان (عربي) — أو الموضوع للتوليد",
        )}
        value={copy.titleAr}
        onChangeText={(titleAr) => change({ titleAr })}
      />
      <WriteButton busy={editor.isWriting} onPress={editor.write} />
      <LabelledInput
        label={tx("Tekst (Arabisch)", "Text (Arabic)", "النص (عربي)")}
        value={copy.contentAr}
        onChangeText={(contentAr) => change({ contentAr })}
        lines={6}
      />
      <LabelledInput
        label={tx("Titel (Engels — optioneel)", "Title (English — optional)", "العنوان (إنجليزي — اختياري)")}
        value={copy.titleEn}
        onChangeText={(titleEn) => change({ titleEn })}
      />
      <LabelledInput
        label={tx("Tekst (Engels — optioneel)", "Text (English — optional)", "النص (إنجليزي — اختياري)")}
        value={copy.contentEn}
        onChangeText={(contentEn) => change({ contentEn })}
        lines={4}
      />
      <SwitchRow
        title={tx(
          "Inhoud publiceren (iedereen krijgt een melding)",
          "Publish content (everyone gets a notification)",
          "نشر المحتوى (يُرسَل إشعار للجميع)",
        )}
        value={copy.published}
        onChange={(published) => change({ published })}
      />
      <SaveButton record={editor} add={tx("Inhoud toevoegen", "Add content", "إضافة المحتوى")} />
    </>
  );
}

/**
 * The card's tone and the ink are both derived from this one value, so that they stay matched.
 */
const VIOLET = "#7C3AED";

/**
 * While an article is being written the card is disabled, so that a second tap can't ask for
 * another one, and aria-busy tells assistive technology about the wait.
 */
function WriteButton({ busy, onPress }: { busy: boolean; onPress: () => void }) {
  const { tx } = useTexts();
  // One ink for the spinner, the glyph and the title, worked out by useInk for this tone.
  const color = useInk(VIOLET);
  const title = tx(
    "Volledig artikel genereren uit de Hidayat (vult de tekst in)",
    "Generate a full article from the Hidayat (fills in the text)",
    "توليد مقال كامل من الهدايات (يملأ النص)",
  );
  return (
    <Card tone={VIOLET} role="button" aria-busy={busy} disabled={busy} onPress={onPress} accessibilityLabel={title}>
      <Row>
        <View style={styles.sign}>
          {busy ? <ActivityIndicator color={color} /> : <Glyph name="auto-awesome" size={22} color={color} />}
        </View>
        <Text strong style={{ flex: 1, color }}>
          {title}
        </Text>
      </Row>
    </Card>
  );
}

/**
 * The sign has a fixed width of 24, enough for the glyph of 22, so the title doesn't move when the
 * spinner takes its place.
 */
const styles = StyleSheet.create({
  head: { minHeight: 60, paddingHorizontal: 8 },
  sign: { width: 24, alignItems: "center" },
});
