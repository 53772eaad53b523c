/*
 * Sets what a tap on a widget opens and whether changes reach it at once, and draws a sample of
 * the chosen look. Both settings are written through `changeGroup` under "behavior", one field at
 * a time. The sample is drawn from `appearance` alone, so it follows the look and not the two
 * settings above it.
 */
import { Text as PlainText, type TextStyle, View } from "react-native";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { changeGroup } from "@/widgets/change-settings";
import type { WidgetAppearance, WidgetBehavior } from "@/widgets/settings";
import { OptionRow } from "./fields";

/**
 * The first word of each pair is what gets stored as `tapAction`; the texts are only for the
 * screen.
 */
const TAPS = [
  ["home", ["Startscherm", "Home", "الرئيسية"]],
  ["prayer", ["Gebedstijden", "Prayer Times", "الصلاة"]],
  ["dhikr", ["Dhikr", "Dhikr", "الأذكار"]],
  ["goals", ["Doelen", "Goals", "الأهداف"]],
  ["calendar", ["Kalender", "Calendar", "التقويم"]],
] as const;

type Props = { behavior: WidgetBehavior; appearance: WidgetAppearance };

/** What happens on a tap and on a change of these settings, with a sample of the chosen look. */
export function BehaviorTab({ behavior, appearance }: Props) {
  const { tx } = useTexts();
  return (
    <>
      <OptionRow
        label={tx("Bij aanraking openen", "Tap opens", "عند الضغط يفتح")}
        options={TAPS}
        value={behavior.tapAction}
        onChange={(tapAction) => changeGroup("behavior", { tapAction })}
      />
      <SwitchRow
        title={tx("Direct bijwerken bij wijziging", "Instant update on change", "تحديث فوري عند التغيير")}
        value={behavior.instantUpdate}
        onChange={(instantUpdate) => changeGroup("behavior", { instantUpdate })}
      />
      <Text strong>{tx("Voorbeeld", "Preview", "معاينة")}</Text>
      <Preview appearance={appearance} />
    </>
  );
}

/** Of the first and the second line. */
const LETTERS: Record<WidgetAppearance["fontSize"], [number, number]> = {
  small: [11, 9],
  large: [16, 13],
  auto: [13, 11],
  medium: [13, 11],
};

/**
 * Draws two fixed lines of example text, not real prayer times. A border that is off gets width 0,
 * and "sharp" corners still have a radius of 4, against 16 for rounded ones.
 */
function Preview({ appearance }: Pick<Props, "appearance">) {
  const { tx } = useTexts();
  const { backgroundColor, textColor, borderColor, cornerStyle, showBorder, opacity, fontSize } = appearance;
  // A size that isn't in the table gets the "auto" letters, 13 and 11. For "large" the lines are
  // 16 and 13.
  const [first, second] = LETTERS[fontSize] ?? LETTERS.auto;
  // Shared by both lines. The second adds an opacity of 0.6, which multiplies with that of the
  // box: at 0.5 the line ends up at 0.3.
  const line: TextStyle = { color: textColor, textAlign: "center" };
  return (
    <View
      style={{
        minHeight: 80,
        alignItems: "center",
        justifyContent: "center",
        gap: 4,
        padding: 12,
        backgroundColor,
        borderColor,
        borderWidth: showBorder ? 1 : 0,
        borderRadius: cornerStyle === "rounded" ? 16 : 4,
        opacity,
      }}
    >
      <PlainText style={{ ...line, fontSize: first, fontWeight: "bold" }}>
        {tx("Volgende gebed: Maghrib", "Next prayer: Maghrib", "الصلاة القادمة: المغرب")}
      </PlainText>
      <PlainText style={{ ...line, fontSize: second, opacity: 0.6 }}>
        {tx("Over 2 uur 15 min", "In 2h 15min", "بعد 2 ساعة و 15 دقيقة")}
      </PlainText>
    </View>
  );
}
