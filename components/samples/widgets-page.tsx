/*
 * Previews the home-screen widgets inside the app, below a page title. An effect recomputes
 * today's data, reads what the widgets show and keeps it in state; until that arrives only the
 * title is drawn. Each selected widget type is then built as a tree for each size and passed to
 * WidgetView. The route's parameters narrow the choice of type, letters and size.
 */
import { useLocalSearchParams } from "expo-router";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useThemeContext } from "@/lib/theme/theme-provider";
import { buildWidget, readShown, type Shown } from "@/widgets/draw";
import { recomputeToday } from "@/widgets/recompute";
import { DEFAULT_APPEARANCE, WIDGET_TYPES, type WidgetAppearance } from "@/widgets/settings";
import { WidgetView } from "./widget-view";

/** Four cells wide, and two or four high. */
const SIZES = [
  { width: 330, height: 190 },
  { width: 330, height: 390 },
];

/**
 * Only the colours that differ in the dark; the other settings come from the defaults.
 */
const DARK: Partial<WidgetAppearance> = { backgroundColor: "#121212", textColor: "#FFFFFF", borderColor: "#C4A35A" };
const LETTERS: Record<string, Partial<WidgetAppearance>> = {
  small: { fontSize: "small", fontScale: 80 },
  large: { fontSize: "large", fontScale: 150 },
};

/** "/dev/widgets?type=goal&letters=large&width=250&height=250" draws one of them so. */
export function WidgetsPage() {
  const { tx, language } = useTexts();
  const { colorScheme } = useThemeContext();
  // Parameters arrive as text and may be absent, whatever the Record type suggests. Without a type
  // every widget is drawn.
  const { type: chosen, letters = "", width, height } = useLocalSearchParams<Record<string, string>>();
  const [shown, setShown] = useState<Shown | null>(null);

  // The reading waits for the recomputing, or it could return figures from before it. A change of
  // language runs both again, and the previous drawing stays until the new one is ready.
  useEffect(() => {
    recomputeToday(language)
      .then(() => readShown({ withPositions: true }))
      .then(setShown);
  }, [language]);

  // Later spreads win, so the letters go over the theme and the theme over the defaults. An
  // unknown or empty letters value finds no entry, and spreading undefined adds nothing.
  const appearance = { ...DEFAULT_APPEARANCE, ...(colorScheme === "dark" && DARK), ...LETTERS[letters] };
  // Both measures are needed: width=250 on its own falls back to the two standard sizes. The
  // height serves as React key below, so sizes in one list must differ in height.
  const sizes = width && height ? [{ width: Number(width), height: Number(height) }] : SIZES;
  return (
    <ScreenContainer>
      <ScreenScroll gap={20}>
        <PageTitle
          title={tx("Widgets", "Widgets", "الودجت")}
          hint={tx(
            "Zoals ze op het startscherm staan.",
            "As they stand on the home screen.",
            "كما تظهر على الشاشة الرئيسية.",
          )}
        />
        {shown &&
          WIDGET_TYPES.filter((type) => !chosen || type === chosen).map((type) => (
            <View key={type} style={{ gap: 12 }}>
              <Hint strong>{type}</Hint>
              {sizes.map((size) => (
                <WidgetView key={size.height} size={size} tree={buildWidget(type, shown, { appearance, ...size })} />
              ))}
            </View>
          ))}
      </ScreenScroll>
    </ScreenContainer>
  );
}
