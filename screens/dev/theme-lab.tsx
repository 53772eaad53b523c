import { useState } from "react";
import { Text, TouchableOpacity, View } from "react-native";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { OneLanguage } from "@/components/ui/one-language";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { ThemedView } from "@/components/ui/themed-view";
import { type ColorScheme, SchemeColors } from "@/lib/theme/colors";
import { useColors, useThemeContext } from "@/lib/theme/theme-provider";

const tokenButtons = ["primary", "surface", "success", "warning", "error"] as const;

/** For developers, in English: every colour token live, in both schemes. */
export default function ThemeLabScreen() {
  return (
    <OneLanguage speaks="en">
      <ThemeLab />
    </OneLanguage>
  );
}

function ThemeLab() {
  const { colorScheme, setColorScheme } = useThemeContext();
  const [presses, setPresses] = useState(0);
  const [lastAction, setLastAction] = useState("None yet");

  const apply = (scheme: ColorScheme) => {
    setColorScheme(scheme);
    setLastAction(`Applied ${scheme} globally`);
  };
  const press = (label: string) => {
    setPresses((count) => count + 1);
    setLastAction(`Pressed ${label} token`);
  };

  return (
    <ScreenContainer>
      <ScreenScroll>
        <View className="flex-row gap-3">
          <SchemeCard scheme="light" title="Light preview" onPress={apply} />
          <SchemeCard scheme="dark" title="Dark preview" onPress={apply} />
        </View>

        <ThemedView className="gap-3 rounded-2xl border border-border p-4">
          <View>
            <Text className="text-lg font-bold text-foreground">NativeWind colour tokens</Text>
            <Text className="text-muted">Buttons and badges driven by global {colorScheme} palette</Text>
          </View>
          <View className="flex-row flex-wrap gap-2">
            {tokenButtons.map((token) => (
              <TokenButton key={token} token={token} onPress={press} />
            ))}
          </View>
          <RuntimePalette presses={presses} lastAction={lastAction} />
        </ThemedView>

        <ThemedView className="gap-3 rounded-2xl border border-border p-4">
          <View>
            <Text className="text-lg font-bold text-foreground">Palette values</Text>
            <Text className="text-muted">Live values for the selected scheme</Text>
          </View>
          {Object.entries(SchemeColors[colorScheme]).map(([token, value]) => (
            <View key={token} className="flex-row items-center gap-3">
              <View className="h-6 w-6 rounded-full border border-border" style={{ backgroundColor: value }} />
              <Text className="flex-1 text-foreground">{token}</Text>
              <Text className="text-muted" style={{ fontFamily: "monospace" }}>
                {value}
              </Text>
            </View>
          ))}
        </ThemedView>
      </ScreenScroll>
    </ScreenContainer>
  );
}

type SchemeCardProps = { scheme: ColorScheme; title: string; onPress: (scheme: ColorScheme) => void };

function SchemeCard({ scheme, title, onPress }: SchemeCardProps) {
  const isCurrent = useThemeContext().colorScheme === scheme;
  const palette = SchemeColors[scheme];
  const fill = isCurrent ? palette.primary : palette.background;

  return (
    <TouchableOpacity
      role="button"
      onPress={() => onPress(scheme)}
      className="flex-1 gap-1 rounded-2xl border p-4"
      style={{ backgroundColor: fill, borderColor: isCurrent ? palette.primary : palette.border }}
    >
      <Text className="font-bold" style={{ color: isCurrent ? palette.background : palette.foreground }}>
        {title}
      </Text>
      <Text className="text-sm" style={{ color: isCurrent ? palette.background : palette.muted }}>
        The global theme, shared by NativeWind and useColors
      </Text>
    </TouchableOpacity>
  );
}

type TokenButtonProps = { token: (typeof tokenButtons)[number]; onPress: (label: string) => void };

function TokenButton({ token, onPress }: TokenButtonProps) {
  const colors = useColors();
  const label = token[0].toUpperCase() + token.slice(1);
  const isSurface = token === "surface";

  return (
    <TouchableOpacity
      role="button"
      onPress={() => onPress(label)}
      className="min-h-12 justify-center rounded-full px-5"
      style={{ backgroundColor: colors[token], borderWidth: isSurface ? 1 : 0, borderColor: colors.border }}
    >
      <Text className="font-semibold" style={{ color: isSurface ? colors.foreground : colors.background }}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

function RuntimePalette({ presses, lastAction }: { presses: number; lastAction: string }) {
  const colors = useColors();
  return (
    <View className="gap-2 rounded-xl border border-border bg-background p-3">
      <Text className="font-semibold text-foreground">useColors()</Text>
      <Text className="text-foreground">
        {`Background: ${colors.background} • Text: ${colors.text} • Tint: ${colors.tint}`}
      </Text>
      <Text className="text-xs text-muted">
        Pressable controls take explicit style values: NativeWind class names are switched off for them.
      </Text>
      <View className="flex-row items-center gap-2">
        <IconSymbol name="house.fill" color={colors.tint} />
        <Text className="text-foreground">{`Press count: ${presses}`}</Text>
      </View>
      <Text className="text-foreground">{`Last action: ${lastAction}`}</Text>
    </View>
  );
}
