/*
 * Shows the section that folds open in three forms: closed with a tinted glyph, open from the
 * start with a hint, progress and a stripe, and closed with a count.
 */
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

export function ExpandableSectionSample() {
  const { tx } = useTexts();
  // One element can stand in all three sections, since it only describes what to draw and holds no
  // state.
  const inside = <Text>{tx("Wat erin staat.", "What is inside.", "ما بداخلها.")}</Text>;
  return (
    <>
      <ExpandableSection
        title={tx("Weergave en taal", "Appearance and language", "المظهر واللغة")}
        glyph="palette"
        tint="#7C3AED"
      >
        {inside}
      </ExpandableSection>
      <ExpandableSection
        startsOpen
        title={tx("Korangewoonte", "Quran habit", "ورد القرآن")}
        hint={tx("Elke dag na fajr", "Every day after fajr", "كل يوم بعد الفجر")}
        glyph="menu-book"
        progress={{ done: 3, total: 5 }}
        stripe="warning"
      >
        {inside}
      </ExpandableSection>
      <ExpandableSection title={tx("Afgerond", "Completed", "المكتمل")} count={12}>
        {inside}
      </ExpandableSection>
    </>
  );
}
