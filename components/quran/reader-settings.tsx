/*
 * Shows the reader's settings in a dialog that keeps no state of its own. Each control shows a
 * value from the props and reports only the field that changed, so the caller must merge it into
 * the rest. Automatic page turning is the exception: its switch has its own value and callback,
 * while its number of seconds belongs to the settings. The dialog takes its colours from the
 * chosen mushaf theme, so choosing another recolours it at once.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { ChoiceRow } from "@/components/ui/choice-row";
import { Dialog } from "@/components/ui/dialog";
import { StepperRow } from "@/components/ui/stepper";
import { SwitchRow } from "@/components/ui/switch-row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { chromeOf, MUSHAF_THEMES, type MushafSettings, type MushafThemeName } from "@/lib/quran/settings";
import { OwnScheme } from "@/lib/theme/theme-provider";

/**
 * autoTurn stands apart from settings, so switching it sends nothing through onChange.
 */
type Props = {
  visible: boolean;
  onClose: () => void;
  settings: MushafSettings;
  onChange: (changes: Partial<MushafSettings>) => void;
  autoTurn: boolean;
  onAutoTurn: (isOn: boolean) => void;
};

/**
 * Spread into the stepper as its limits and step, and used again to clamp what it reports: a size
 * of 48 becomes 42, and one of 12 becomes 18.
 */
const FONT_SIZES = { min: 18, max: 42, step: 2 };
/**
 * In seconds for each page. The steps of 10 run from 10 to 120, which gives twelve choices.
 */
const TURN_SECONDS = { min: 10, max: 120, step: 10 };

/** Stored numbers can lie outside; the first step brings them in. */
const within = ({ min, max }: { min: number; max: number }, value: number) => Math.min(Math.max(value, min), max);

/** How the pages look and behave. */
export function ReaderSettings({ visible, onClose, settings, onChange, autoTurn, onAutoTurn }: Props) {
  const { t, tx } = useTexts();
  // The stored name must be a key of MUSHAF_THEMES; for any other name this is undefined and
  // reading isDark below would throw.
  const theme = MUSHAF_THEMES[settings.theme];
  // Built from the table, so a theme added there appears here without further work. Each title is
  // a tuple of texts, spread into tx in its order of languages.
  const themes = Object.entries(MUSHAF_THEMES).map(([name, { title }]) => ({
    value: name as MushafThemeName,
    title: tx(...title),
  }));

  // The scheme wraps the dialog from outside so that everything in it follows the page and not the
  // app. The row for seconds is drawn only while automatic turning is on.
  return (
    <OwnScheme scheme={theme.isDark ? "dark" : "light"}>
      <Dialog
        visible={visible}
        onClose={onClose}
        title={t("settings.title")}
        background={chromeOf(theme).dialog}
        actions={<Button title={tx("Sluiten", "Close", "إغلاق")} onPress={onClose} />}
      >
        <StepperRow
          label={tx("Lettergrootte", "Font Size", "حجم الخط")}
          value={settings.fontSize}
          title={String(settings.fontSize)}
          {...FONT_SIZES}
          onChange={(size) => onChange({ fontSize: within(FONT_SIZES, size) })}
        />
        <View style={{ gap: 8 }}>
          <Text strong>{tx("Thema", "Theme", "نمط الألوان")}</Text>
          <ChoiceRow
            label={tx("Thema", "Theme", "نمط الألوان")}
            options={themes}
            value={settings.theme}
            onChange={(name) => onChange({ theme: name })}
          />
        </View>
        <Toggle
          title={tx("Scherm aan houden", "Keep screen on", "منع إطفاء الشاشة")}
          value={settings.keepAwake}
          onChange={(keepAwake) => onChange({ keepAwake })}
        />
        <Toggle
          title={tx("Luisterknop verbergen", "Hide listen button", "إخفاء زرّ التسميع")}
          value={settings.hideListen}
          onChange={(hideListen) => onChange({ hideListen })}
        />
        <Toggle
          title={tx("Twee pagina's (liggend)", "Two pages (landscape)", "صفحتان في الوضع الأفقي")}
          value={settings.twoPageLandscape}
          onChange={(twoPageLandscape) => onChange({ twoPageLandscape })}
        />
        <Toggle
          title={tx("Automatisch doorbladeren", "Auto page-turn", "تصفُّح تلقائي")}
          value={autoTurn}
          onChange={onAutoTurn}
        />
        {autoTurn && (
          <StepperRow
            label={tx("Seconden per pagina", "Seconds per page", "ثوانٍ لكل صفحة")}
            value={settings.autoTurnSec}
            {...TURN_SECONDS}
            onChange={(seconds) => onChange({ autoTurnSec: within(TURN_SECONDS, seconds) })}
          />
        )}
      </Dialog>
    </OwnScheme>
  );
}

/**
 * The value is taken out of the props because the hint needs it too; title and onChange pass
 * through unchanged. The hint says On or Off in words, so the state doesn't rest on the look of
 * the switch alone.
 */
function Toggle({ value, ...row }: { title: string; value: boolean; onChange: (isOn: boolean) => void }) {
  const { tx } = useTexts();
  return <SwitchRow value={value} hint={value ? tx("Aan", "On", "مفعّل") : tx("Uit", "Off", "معطّل")} {...row} />;
}
