/*
 * Shows the settings of an article plan as chips and check rows. The component holds no copy of
 * the plan: it draws what it is given, and each control reports its one changed field through
 * onChange. The choices share one helper, Choice, which translates the options for display and
 * reports a key that is the same in every language.
 */
import { StyleSheet, View } from "react-native";
import { CheckRow } from "@/components/ui/check-row";
import { ChipStrip } from "@/components/ui/chip-strip";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { LabelledField } from "@/components/ui/labelled-field";
import { Row } from "@/components/ui/row";
import {
  ARTICLE_AGES,
  ARTICLE_AUDIENCES,
  ARTICLE_CATEGORIES,
  ARTICLE_SEASONS,
  ARTICLE_TONES,
} from "@/lib/admin/article-options";
import type { ArticlePlan } from "@/lib/admin/article-request";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * onChange receives the changed field alone, such as { tone }, so the caller has to merge it into
 * the plan. Replacing the plan with it would lose the other settings.
 */
type Props = { plan: ArticlePlan; onChange: (changes: Partial<ArticlePlan>) => void };

/** What the article is about, for whom, in which tone and with what. */
export function ArticleSettings({ plan, onChange }: Props) {
  const { tx } = useTexts();
  // The two half-width check rows need a gap of 0: each starts from 50% of the line, so any space
  // between them would push the second onto a line of its own.
  return (
    <ExpandableSection startsOpen title={tx("Instellingen", "Settings", "الإعدادات")} titleSize="heading">
      <Choice
        label={tx("Categorie", "Category", "التصنيف")}
        options={ARTICLE_CATEGORIES}
        value={plan.category}
        onChange={(category) => onChange({ category })}
      />
      <Choice
        label={tx("Leeftijdsgroep", "Age group", "الفئة العمرية")}
        options={ARTICLE_AGES}
        value={plan.ageRange}
        onChange={(ageRange) => onChange({ ageRange })}
      />
      <Choice
        label={tx("Seizoen / Periode", "Season / Period", "الموسم / الفترة")}
        options={ARTICLE_SEASONS}
        value={plan.season}
        onChange={(season) => onChange({ season })}
      />
      <Choice
        label={tx("Doelgroep", "Audience", "الفئة المستهدفة")}
        options={ARTICLE_AUDIENCES}
        value={plan.audience}
        onChange={(audience) => onChange({ audience })}
      />
      <Choice
        label={tx("Toon", "Tone", "الأسلوب")}
        options={ARTICLE_TONES}
        value={plan.tone}
        onChange={(tone) => onChange({ tone })}
      />
      <Row wrap gap={0}>
        <View style={styles.half}>
          <CheckRow
            title={tx("Hadieth toevoegen", "Add Hadith", "إضافة حديث")}
            checked={plan.includeHadith}
            onChange={(includeHadith) => onChange({ includeHadith })}
          />
        </View>
        <View style={styles.half}>
          <CheckRow
            title={tx("Qur'aan toevoegen", "Add Qur'aan", "إضافة قرآن")}
            checked={plan.includeQuran}
            onChange={(includeQuran) => onChange({ includeQuran })}
          />
        </View>
      </Row>
      <CheckRow
        title={tx("Direct publiceren", "Publish immediately", "نشر مباشرةً")}
        checked={plan.publishNow}
        onChange={(publishNow) => onChange({ publishNow })}
      />
    </ExpandableSection>
  );
}

/**
 * value and the key given to onChange are the first text of an option, not the title that is
 * shown.
 */
type ChoiceProps = { label: string; options: readonly Texts[]; value: string; onChange: (key: string) => void };

function Choice({ label, options, value, onChange }: ChoiceProps) {
  const { tx } = useTexts();
  // Maps the first text of an option to its title in the current language. For the texts "A", "B",
  // "C" and a reader of the second language, the chip shows "B" while "A" is reported, so a stored
  // plan survives a change of language. A Map keeps the order of the options; two with the same
  // first text would become one chip. Every key offered comes from this map, so the lookup of a
  // title can't miss.
  const titles = new Map(options.map((texts) => [texts[0], tx(...texts)]));
  return (
    <LabelledField label={label}>
      <View style={styles.strip}>
        <ChipStrip
          label={label}
          options={[...titles.keys()]}
          value={value}
          onChange={onChange}
          title={(key) => titles.get(key)!}
        />
      </View>
    </LabelledField>
  );
}

/**
 * With a minimum of 150 each, the halves stand side by side from a line width of 300 on and wrap
 * below that. The strip's negative margin and its padding are both 16 and have to change together,
 * or the first chip no longer lines up with the label.
 */
const styles = StyleSheet.create({
  // Below each other where "toevoegen" would break in two.
  half: { flexGrow: 1, flexBasis: "50%", minWidth: 150 },
  // On to the edges of the card, and no further.
  strip: { marginHorizontal: -16, paddingHorizontal: 16, overflow: "hidden" },
});
