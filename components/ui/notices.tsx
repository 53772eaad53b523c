/*
 * Three centred notices that share one box style, for content that is loading, has failed or is
 * empty. The first two are live regions, so a screen reader hears them when they appear; the empty
 * one is plain content. Loading and failure bring their own words in the user's language, while an
 * empty place has to be given its title.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { Button } from "./button";
import { Glyph, type GlyphName } from "./glyph";
import { IconTile } from "./list-row";
import { saidAloud } from "./said-aloud";
import { Text } from "./text";

/** Stands where content is on its way. */
export function LoadingNotice({ title }: { title?: string }) {
  // The standard words step in only when `title` is null or undefined; an empty string would be
  // drawn as it is.
  const { tx } = useTexts();
  const { primary } = useReadableColors();
  return (
    <View style={styles.notice} {...saidAloud}>
      <ActivityIndicator size="large" color={primary} />
      <Text tone="muted" align="center">
        {title ?? tx("Laden...", "Loading...", "جارٍ التحميل...")}
      </Text>
    </View>
  );
}

/** Stands where content should have been; nothing that the user typed is lost. */
export function FailedNotice({ title, onRetry }: { title?: string; onRetry?: () => void }) {
  const { tx } = useTexts();
  // Without `onRetry` there is no button, so a caller that can't try again leaves it out.
  return (
    <View style={styles.notice} role="alert" {...saidAloud}>
      <Glyph name="cloud-off" size={40} tone="error" />
      <Text align="center">
        {title ?? tx("Dit kon niet worden geladen.", "This could not be loaded.", "تعذّر تحميل هذا المحتوى.")}
      </Text>
      {onRetry && (
        <Button kind="secondary" title={tx("Opnieuw proberen", "Try again", "إعادة المحاولة")} onPress={onRetry} />
      )}
    </View>
  );
}

type EmptyProps = {
  title: string;
  hint?: string;
  glyph?: GlyphName;
  emoji?: string;
  action?: ReactNode;
};

/** Stands where the user has nothing yet, and says what could be there. */
export function EmptyNotice({ title, hint, glyph, emoji, action }: EmptyProps) {
  // The "eco" glyph appears only when neither a glyph nor an emoji is given. With an emoji alone
  // the glyph stays undefined, and when both are given both go to the tile.
  return (
    <View style={styles.notice}>
      <IconTile glyph={glyph ?? (emoji ? undefined : "eco")} emoji={emoji} size={64} />
      <Text size="heading" align="center">
        {title}
      </Text>
      {hint && (
        <Text tone="muted" align="center">
          {hint}
        </Text>
      )}
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: "center", gap: 12, paddingVertical: 24, paddingHorizontal: 16 },
});
