/*
 * Chooses what the widgets show: switches for the prayer, dhikr, goal and Hijri widgets, the
 * context the dhikr is taken from, and the sections of the combined widget. The switches are
 * described in tables and drawn by one component, so adding one means adding a row. The components
 * read from the `content` prop and write through `changeGroup` under "content", keeping no state
 * in between.
 */
import { View } from "react-native";
import { ChoiceRow } from "@/components/ui/choice-row";
import { Glyph } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { SwitchRow } from "@/components/ui/switch-row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { changeGroup, toggleSection } from "@/widgets/change-settings";
import type { CombinedSection, WidgetContent } from "@/widgets/settings";

/** The fields of the content that are on or off. */
type Switch = { [K in keyof WidgetContent]: WidgetContent[K] extends boolean ? K : never }[keyof WidgetContent];

/**
 * In these tables the first of each pair is the settings field that the switch turns on or off.
 * Its type admits only boolean fields, so a misspelt name, or one such as `dhikrContextMode`,
 * doesn't compile.
 */
const PRAYER: [Switch, Texts][] = [
  ["prayerShowAll", ["Toon alle gebedstijden", "Show all prayer times", "عرض جميع أوقات الصلوات"]],
  ["prayerShowCountdown", ["Toon aftelling", "Show countdown", "عرض العد التنازلي"]],
  ["prayerShowSunrise", ["Toon zonsopgang", "Show sunrise", "عرض الشروق"]],
  ["prayerShowIqamah", ["Toon iqamah", "Show iqamah", "عرض الإقامة"]],
];
const DHIKR: [Switch, Texts][] = [
  ["dhikrShowSource", ["Toon bron", "Show source", "عرض المصدر"]],
  ["dhikrShowVirtue", ["Toon deugd", "Show virtue", "عرض الفضل"]],
];
const GOAL: [Switch, Texts][] = [
  ["goalShowChildName", ["Toon naam kind", "Show child name", "عرض اسم الطفل"]],
  ["goalShowProgress", ["Toon voortgang", "Show progress", "عرض التقدم"]],
];
const HIJRI: [Switch, Texts][] = [
  ["hijriShowGregorian", ["Toon Gregoriaanse datum", "Show Gregorian date", "عرض التاريخ الميلادي"]],
  ["hijriShowEvent", ["Toon evenement", "Show event", "عرض المناسبة"]],
  ["hijriShowDayName", ["Toon dagnaam", "Show day name", "عرض اسم اليوم"]],
];

/**
 * These are names in the list `combinedSections`, not fields of their own, so they can't go in the
 * tables above.
 */
const SECTIONS: [CombinedSection, Texts][] = [
  ["prayer", ["Gebed", "Prayer", "الصلاة"]],
  ["dhikr", ["Dhikr", "Dhikr", "الذكر"]],
  ["goal", ["Doel", "Goal", "الهدف"]],
  ["hijri", ["Hijri datum", "Hijri Date", "التاريخ الهجري"]],
];

type Props = { content: WidgetContent };

/** What each widget shows. */
export function ContentTab({ content }: Props) {
  const { tx } = useTexts();
  return (
    <>
      <Switches title={tx("Gebedswidget", "Prayer Widget", "ودجت الصلاة")} switches={PRAYER} content={content} />
      <Switches title={tx("Dhikr-widget", "Dhikr Widget", "ودجت الذكر")} switches={DHIKR} content={content} />
      <DhikrContextChoice content={content} />
      <Switches title={tx("Doel-widget", "Goal Widget", "ودجت الهدف")} switches={GOAL} content={content} />
      <Switches title={tx("Hijri-widget", "Hijri Widget", "ودجت التاريخ")} switches={HIJRI} content={content} />
      <CombinedSections content={content} />
    </>
  );
}

/**
 * Draws one titled group. The field name from the table serves as key, as the place to read the
 * value and as the computed name in the change, so a switch writes only its own field.
 */
function Switches({ title, switches, content }: Props & { title: string; switches: [Switch, Texts][] }) {
  const { tx } = useTexts();
  return (
    <View>
      <SectionTitle title={title} />
      {switches.map(([field, name]) => (
        <SwitchRow
          key={field}
          title={tx(...name)}
          value={content[field]}
          onChange={(value) => changeGroup("content", { [field]: value })}
        />
      ))}
    </View>
  );
}

/**
 * The first text is the stored value and is compared exactly, underscores included. Changing one
 * would leave settings already saved with no row marked; the titles can change freely.
 */
const CONTEXTS: [string, Texts][] = [
  ["أذكار_الصباح", ["Ochtend", "Morning", "أذكار الصباح"]],
  ["أذكار_المساء", ["Avond", "Evening", "أذكار المساء"]],
  ["أذكار_النوم", ["Slaap", "Sleep", "أذكار النوم"]],
  ["أذكار_بعد_الصلاة", ["Na gebed", "After prayer", "أذكار بعد الصلاة"]],
  ["أذكار_عامة", ["Algemeen", "General", "أذكار عامة"]],
];

/**
 * Under "auto" the list of contexts is hidden. Switching modes writes only the mode, and picking a
 * context writes only the context.
 */
function DhikrContextChoice({ content: { dhikrContextMode, dhikrFixedContext } }: Props) {
  const { tx } = useTexts();
  const label = tx("Dhikr context", "Dhikr context", "سياق الأذكار");
  // The cast holds because the two options offered, "auto" and "manual", are the only values that
  // can be chosen.
  return (
    <View style={{ gap: 8 }}>
      <Text strong>{label}</Text>
      <ChoiceRow
        label={label}
        options={[
          { value: "auto", title: tx("Automatisch", "Automatic", "تلقائي حسب الوقت") },
          { value: "manual", title: tx("Handmatig", "Manual", "يدوي (سياق ثابت)") },
        ]}
        value={dhikrContextMode}
        onChange={(mode) => changeGroup("content", { dhikrContextMode: mode as WidgetContent["dhikrContextMode"] })}
      />
      {dhikrContextMode === "manual" && (
        <View role="radiogroup" aria-label={label}>
          {CONTEXTS.map(([context, name]) => (
            <MarkedRow
              key={context}
              title={tx(...name)}
              isChosen={context === dhikrFixedContext}
              onPress={() => changeGroup("content", { dhikrFixedContext: context })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * One row of a radio group. The choice is told three ways: `aria-checked` for screen readers, and
 * bold text and a check mark for the eye.
 */
function MarkedRow({ title, isChosen, onPress }: { title: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Tappable role="radio" aria-checked={isChosen} onPress={onPress}>
      <Row style={{ minHeight: 48, justifyContent: "space-between" }}>
        <Text strong={isChosen}>{title}</Text>
        {isChosen && <Glyph name="check" tone="primary" />}
      </Row>
    </Tappable>
  );
}

function CombinedSections({ content: { combinedSections } }: Props) {
  const { tx } = useTexts();
  // Turns a section on or off in the combined widget.
  const toggle = (section: CombinedSection) => {
    const changed = toggleSection(combinedSections, section);
    // A toggle is expected to make the list longer or shorter, so an equal length means it had no
    // effect and nothing is written. Going from ["prayer", "goal"] to ["prayer"] changes 2 to 1
    // and is saved.
    if (changed.length !== combinedSections.length) changeGroup("content", { combinedSections: changed });
  };
  // The switch's new value is ignored, as `toggle` works from the list. What a switch shows also
  // comes from that list, so one whose toggle had no effect keeps its old value.
  return (
    <View>
      <SectionTitle title={tx("Gecombineerde widget secties", "Combined Widget Sections", "أقسام الودجت الشامل")} />
      {SECTIONS.map(([section, name]) => (
        <SwitchRow
          key={section}
          title={tx(...name)}
          value={combinedSections.includes(section)}
          onChange={() => toggle(section)}
        />
      ))}
    </View>
  );
}
