/*
 * Edits the look of one widget type at a time. The chosen type and its appearance come in as
 * props, and the controls hold no copy: each change is written at once through `changeAppearance`
 * for that type, with only the field that changed. Choosing another type goes to `onType`, so the
 * parent decides whose appearance is shown next.
 */
import { View } from "react-native";
import { ChoiceRow } from "@/components/ui/choice-row";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { BACKGROUND_COLORS, BORDER_COLORS, TEXT_COLORS } from "@/data/widget-colors";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { changeAppearance } from "@/widgets/change-settings";
import { WIDGET_TYPES, type WidgetAppearance, type WidgetType } from "@/widgets/settings";
import { ColorPicker, OptionRow, PercentRow } from "./fields";

/**
 * As a Record over `WidgetType`, this fails to compile when a type has no title. The order on the
 * screen comes from `WIDGET_TYPES`, not from here.
 */
const TYPES: Record<WidgetType, Texts> = {
  prayer: ["Gebed", "Prayer", "الصلاة"],
  dhikr: ["Dhikr", "Dhikr", "الذكر"],
  goal: ["Doel", "Goal", "الهدف"],
  hijri: ["Hijri", "Hijri", "التاريخ"],
  combined: ["Alles", "Combined", "الشامل"],
};

/**
 * `as const` keeps the values as exact words such as "dark" instead of any string, so what a
 * choice hands back fits the field it is saved to.
 */
const THEMES = [
  ["light", ["Licht", "Light", "فاتح"]],
  ["dark", ["Donker", "Dark", "داكن"]],
  ["system", ["Systeem", "System", "تلقائي"]],
] as const;
/**
 * The settings also know "medium", which isn't offered. It is shown as "auto", and the stored
 * value stays until the parent picks a size.
 */
const SIZES = [
  ["auto", ["Automatisch", "Auto", "تلقائي"]],
  ["small", ["Klein", "Small", "صغير"]],
  ["large", ["Groot", "Large", "كبير"]],
] as const;
const CORNERS = [
  ["rounded", ["Afgerond", "Rounded", "مستديرة"]],
  ["sharp", ["Scherp", "Sharp", "حادة"]],
] as const;

type Props = { type: WidgetType; onType: (type: WidgetType) => void; appearance: WidgetAppearance };

/** How the chosen widget looks; the others stay as they are. */
export function AppearanceTab({ type, onType, appearance }: Props) {
  const { tx } = useTexts();
  // Bound to the type now shown, so no control below needs to know which widget it changes.
  const change = (fields: Partial<WidgetAppearance>) => changeAppearance(type, fields);
  const typeLabel = tx("Widgettype (elk apart)", "Widget type (each separate)", "نوع الودجت (كل نوع على حدة)");

  // Opacity is stored as a fraction but edited as a percentage from 50 to 100: 0.85 shows as 85,
  // and choosing 70 stores 0.7. Rounding is needed because 0.57 * 100 comes out just under 57. The
  // font scale is stored as the percentage itself, and a missing or zero scale shows as 100. The
  // border colour can be picked only while the border is on; switching it off writes just
  // `showBorder`.
  return (
    <>
      <View style={{ gap: 8 }}>
        <Text strong>{typeLabel}</Text>
        <ChoiceRow
          label={typeLabel}
          options={WIDGET_TYPES.map((value) => ({ value, title: tx(...TYPES[value]) }))}
          value={type}
          onChange={onType}
          solid
        />
      </View>
      <OptionRow
        label={tx("Thema", "Theme Mode", "الوضع")}
        options={THEMES}
        value={appearance.themeMode}
        onChange={(themeMode) => change({ themeMode })}
      />
      <ColorPicker
        label={tx("Achtergrondkleur", "Background Color", "لون الخلفية")}
        colors={BACKGROUND_COLORS}
        value={appearance.backgroundColor}
        onChange={(backgroundColor) => change({ backgroundColor })}
      />
      <ColorPicker
        label={tx("Tekstkleur", "Text Color", "لون النص")}
        colors={TEXT_COLORS}
        value={appearance.textColor}
        onChange={(textColor) => change({ textColor })}
      />
      <OptionRow
        label={tx("Lettergrootte", "Font Size", "حجم الخط")}
        options={SIZES}
        value={appearance.fontSize === "medium" ? "auto" : appearance.fontSize}
        onChange={(fontSize) => change({ fontSize })}
      />
      <PercentRow
        label={tx("Schaal lettergrootte %", "Font Scale %", "نسبة تكبير الخط %")}
        from={80}
        to={150}
        value={appearance.fontScale || 100}
        onChange={(fontScale) => change({ fontScale })}
      />
      <OptionRow
        label={tx("Hoeken", "Corners", "الزوايا")}
        options={CORNERS}
        value={appearance.cornerStyle}
        onChange={(cornerStyle) => change({ cornerStyle })}
      />
      <SwitchRow
        title={tx("Toon rand", "Show border", "عرض الحدود")}
        value={appearance.showBorder}
        onChange={(showBorder) => change({ showBorder })}
      />
      {appearance.showBorder && (
        <ColorPicker
          label={tx("Randkleur", "Border Color", "لون الحد")}
          colors={BORDER_COLORS}
          value={appearance.borderColor}
          onChange={(borderColor) => change({ borderColor })}
        />
      )}
      <PercentRow
        label={tx("Transparantie", "Opacity", "الشفافية")}
        from={50}
        to={100}
        value={Math.round(appearance.opacity * 100)}
        onChange={(percent) => change({ opacity: percent / 100 })}
      />
    </>
  );
}
