/*
 * Edits the list of sections an article is made of: their titles, their descriptions, and which of
 * them there are. The list belongs to the parent. Each edit, removal or addition builds a new
 * array and passes it to onChange, and the next render shows what the parent made of it. Sections
 * are told apart by key, while the visible number follows from their place.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { IconButton } from "@/components/ui/icon-button";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { OWN_SECTION } from "@/lib/admin/article-options";
import { type ArticleSection, sectionOf } from "@/lib/admin/article-request";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * onChange gets the complete new list, in order, and not just the section that changed.
 */
type Props = { sections: ArticleSection[]; onChange: (sections: ArticleSection[]) => void };

/** The parts of the article in their order. */
export function ArticleStructure({ sections, onChange }: Props) {
  const { tx } = useTexts();
  // One above the highest key in use: keys 0, 1 and 4 give 5, where the length of the list would
  // give 3 and could later run into 4. The -1 makes an empty list start at 0, since Math.max
  // without numbers is -Infinity. A number can return after the highest section is removed, but
  // never while that section is still in the list.
  const nextKey = Math.max(-1, ...sections.map(({ key }) => key)) + 1;
  return (
    <ExpandableSection title={tx("Artikelstructuur", "Article structure", "بنية المقال")} titleSize="heading">
      <Hint>
        {tx(
          "Pas de opbouw van het artikel aan. Sleep onderdelen of voeg nieuwe toe.",
          "Adjust the article's structure. Drag sections or add new ones.",
          "عدّل بنية المقال. اسحب الأقسام أو أضف أقسامًا جديدة.",
        )}
      </Hint>
      {sections.map((section, place) => (
        <SectionFields
          key={section.key}
          number={place + 1}
          section={section}
          onChange={(changed) => onChange(sections.map((known) => (known.key === section.key ? changed : known)))}
          onRemove={() => onChange(sections.filter(({ key }) => key !== section.key))}
        />
      ))}
      <Button
        kind="secondary"
        title={tx("+ Onderdeel toevoegen", "+ Add section", "+ إضافة قسم")}
        onPress={() => onChange([...sections, sectionOf(OWN_SECTION, nextKey, tx)])}
        style={styles.add}
      />
    </ExpandableSection>
  );
}

/**
 * onChange must return the section with its key unchanged, because the parent finds the entry to
 * replace by that key.
 */
type FieldsProps = {
  number: number;
  section: ArticleSection;
  onChange: (section: ArticleSection) => void;
  onRemove: () => void;
};

/**
 * The number is part of the labels, so that equal fields of different sections can be told apart
 * by a screen reader. It shifts when an earlier section is removed; the key doesn't, so React
 * keeps each input with its own section.
 */
function SectionFields({ number, section, onChange, onRemove }: FieldsProps) {
  const { t, tx } = useTexts();
  return (
    <Row gap={4} align="flex-start">
      <Text strong tone="muted" style={styles.number}>
        {`${number}.`}
      </Text>
      <View style={styles.fields}>
        <InputBox
          accessibilityLabel={`${tx("Titel", "Title", "العنوان")} ${number}`}
          value={section.title}
          onChangeText={(title) => onChange({ ...section, title })}
        />
        <InputBox
          accessibilityLabel={`${tx("Beschrijving", "Description", "الوصف")} ${number}`}
          value={section.description}
          onChangeText={(description) => onChange({ ...section, description })}
          style={styles.description}
        />
      </View>
      <IconButton glyph="close" tone="error" label={`${t("settings.delete")} ${number}`} onPress={onRemove} />
    </Row>
  );
}

const styles = StyleSheet.create({
  number: { minWidth: 24, paddingTop: 14 },
  fields: { flex: 1, gap: 6 },
  description: { fontSize: 14 },
  add: { borderStyle: "dashed" },
});
