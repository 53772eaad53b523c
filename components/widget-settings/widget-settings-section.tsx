/*
 * Lets the user pick a widget and set it up under four tabs. The settings come from the
 * preferences store, while the open tab and the chosen widget live only in this component and
 * start afresh when it is mounted again. The chosen widget decides which appearance is worked out,
 * and that appearance goes to both the appearance and the behavior tab; content and timing get
 * their own group of the settings, whatever widget is chosen. The tabs write their changes to the
 * store, which draws this component anew.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { usePreferences } from "@/lib/store/preferences";
import { useColors } from "@/lib/theme/theme-provider";
import { appearanceFor, DEFAULT_WIDGET_SETTINGS, type WidgetType, widgetSettings } from "@/widgets/settings";
import { AppearanceTab } from "./appearance-tab";
import { BehaviorTab } from "./behavior-tab";
import { ContentTab } from "./content-tab";
import { TimingTab } from "./timing-tab";

/** Arranges the widgets of the phone's home screen. */
export function WidgetSettingsSection() {
  const { tx } = useTexts();
  // The defaults stand in while the store gives null or undefined, so everything below can read
  // the groups without checking for them.
  const settings = usePreferences(widgetSettings) ?? DEFAULT_WIDGET_SETTINGS;
  const [tab, setTab] = useState<Tab>("content");
  // The combined widget is chosen from the start, so its card is marked in the list before
  // anything has been tapped.
  const [type, setType] = useState<WidgetType>("combined");
  // Worked out on each drawing rather than kept in state, so it can't lag behind a change of the
  // settings or of the chosen widget.
  const appearance = appearanceFor(settings, type);

  // A tap on a card does two things: it chooses the widget and opens the tab where that widget's
  // look is set. Without the second step a tap made under another tab would change little more
  // than the mark on the card. React puts both updates into one drawing. The appearance tab gets
  // plain setType instead, since it is already open when it switches widgets.
  const choose = (chosen: WidgetType) => {
    setType(chosen);
    setTab("appearance");
  };
  // Only the open tab is mounted. Whatever a tab holds in its own state is gone once another
  // opens, so anything that must last belongs in the stored settings.
  return (
    <>
      <Text tone="muted">
        {tx(
          "Voeg widgets toe aan je startscherm door lang op het scherm te drukken → Widgets → zoek 'فيلتاري'.",
          "Add widgets to your home screen by long-pressing → Widgets → search 'فيلتاري'.",
          "أضف الودجت إلى شاشتك الرئيسية بالضغط المطول → الأدوات → ابحث عن 'فيلتاري'.",
        )}
      </Text>
      <WidgetList chosen={type} onChoose={choose} />
      <Tabs value={tab} onChange={setTab} />
      {tab === "content" && <ContentTab content={settings.content} />}
      {tab === "appearance" && <AppearanceTab type={type} onType={setType} appearance={appearance} />}
      {tab === "timing" && <TimingTab timing={settings.timing} />}
      {tab === "behavior" && <BehaviorTab behavior={settings.behavior} appearance={appearance} />}
    </>
  );
}

/**
 * The order here is the order of the cards. As this is a list and not a record by type, the
 * compiler won't notice when a new WidgetType has no entry; such a widget would simply have no
 * card. The texts are in Dutch, English and Arabic.
 */
const WIDGETS: { type: WidgetType; glyph: GlyphName; name: Texts; hint: Texts }[] = [
  {
    type: "prayer",
    glyph: "schedule",
    name: ["Gebedswidget", "Prayer Widget", "ودجت الصلاة"],
    hint: ["Volgende gebed en alle tijden", "Next prayer and all times", "الصلاة القادمة وجميع الأوقات"],
  },
  {
    type: "dhikr",
    glyph: "auto-stories",
    name: ["Dhikr-widget", "Dhikr Widget", "ودجت الذكر"],
    hint: ["Wisselende dhikr met bron", "Rotating dhikr with source", "ذكر متغير مع المصدر والفضل"],
  },
  {
    type: "goal",
    glyph: "flag",
    name: ["Doel-widget", "Goal Widget", "ودجت الهدف"],
    hint: ["Dagelijks opvoeddoel", "Daily parenting goal", "الهدف التربوي اليومي"],
  },
  {
    type: "hijri",
    glyph: "date-range",
    name: ["Hijri-widget", "Hijri Widget", "ودجت التاريخ الهجري"],
    hint: ["Hijri datum en evenement", "Hijri date and event", "التاريخ الهجري والمناسبة"],
  },
  {
    type: "combined",
    glyph: "dashboard",
    name: ["Gecombineerde widget", "Combined Widget", "الودجت الشامل"],
    hint: ["Alles in één widget", "All in one widget", "صلاة + ذكر + هدف + تاريخ"],
  },
];

/**
 * Holds no choice of its own: the parent says which type is chosen, and a tap only reports the
 * type of its card.
 */
function WidgetList({ chosen, onChoose }: { chosen: WidgetType; onChoose: (type: WidgetType) => void }) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 8 }}>
      <Text strong>
        {tx(
          "Beschikbare widgets — tik om in te stellen",
          "Available Widgets — tap to configure",
          "الودجت المتاحة — انقر لضبط كل نوع",
        )}
      </Text>
      {WIDGETS.map(({ type, glyph, name, hint }) => (
        <Card key={type} chosen={type === chosen} style={{ paddingVertical: 0 }}>
          <ListRow
            glyph={glyph}
            title={tx(...name)}
            hint={tx(...hint)}
            trailing={<Glyph name="tune" tone="muted" />}
            onPress={() => onChoose(type)}
          />
        </Card>
      ))}
    </View>
  );
}

type Tab = "content" | "appearance" | "timing" | "behavior";

/**
 * Being a Record over Tab, this must have an entry for each tab or it won't compile. Its order
 * counts too, for the tab bar is drawn from its keys: content stands first and behavior last.
 */
const TABS: Record<Tab, { glyph: GlyphName; title: Texts }> = {
  content: { glyph: "view-list", title: ["Inhoud", "Content", "المحتوى"] },
  appearance: { glyph: "palette", title: ["Uiterlijk", "Appearance", "المظهر"] },
  timing: { glyph: "schedule", title: ["Tijden", "Timing", "الأوقات"] },
  behavior: { glyph: "touch-app", title: ["Werking", "Behavior", "الفاعلية"] },
};

/**
 * Draws the bar from the keys of TABS. Object.keys gives string keys in the order they were
 * written, but types them as plain strings, hence the cast back to Tab. The bar only reports a
 * tap; the content below it is switched by the parent.
 */
function Tabs({ value, onChange }: { value: Tab; onChange: (tab: Tab) => void }) {
  const { tx } = useTexts();
  const colors = useColors();
  return (
    <Row wrap gap={4} role="tablist">
      {(Object.keys(TABS) as Tab[]).map((tab) => {
        // Drives the look and the accessibility state together, so what a screen reader announces
        // as selected is also the tab in the primary colour.
        const isOpen = tab === value;
        return (
          <Tappable
            key={tab}
            role="tab"
            aria-selected={isOpen}
            onPress={() => onChange(tab)}
            style={[styles.tab, { backgroundColor: isOpen ? colors.primary : colors.surface }]}
          >
            <Glyph name={TABS[tab].glyph} size={20} tone={isOpen ? "onPrimary" : "muted"} />
            <Text size="small" strong tone={isOpen ? "onPrimary" : "text"} numberOfLines={1}>
              {tx(...TABS[tab].title)}
            </Text>
          </Tappable>
        );
      })}
    </Row>
  );
}

/**
 * A tab starts from the width of its own content and then takes a share of the room left over, so
 * a long title gets more than a short one. The row around it wraps, which lets tabs move to a next
 * line when they don't fit.
 */
const styles = StyleSheet.create({
  tab: {
    // English has a long title.
    flexGrow: 1,
    flexBasis: "auto",
    paddingHorizontal: 4,
    minHeight: 56,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    borderRadius: 12,
  },
});
