/*
 * Shows a card that invites to the night prayer for as long as the clock is before the end time
 * held in `until`. `useForeground` asks `checkNightAppOpen` for a prompt, and the end of that
 * prompt is what makes the card appear. Following the card or closing it empties `until`, and on
 * an excused day nothing is shown at all.
 */
import { router } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Glyph } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useDirection } from "@/components/ui/use-direction";
import { useForeground } from "@/lib/async/use-foreground";
import { useClock } from "@/lib/calendar/use-now";
import { useToday } from "@/lib/calendar/use-today";
import { useTexts } from "@/lib/i18n/use-texts";
import { checkNightAppOpen } from "@/lib/notifications/islamic-reminders";
import { useExcusedDays } from "@/lib/prayer/use-excused-days";

const GOLD = "#E3C77A";

/** Invites whoever opens the app at night or comes back to it to pray, once a night and until that ends. */
export function NightPrompt() {
  const { tx, language } = useTexts();
  const { isRTL, start } = useDirection();
  // Null means that there is nothing to show: no prompt has come yet, or the user has followed or
  // closed it.
  const [until, setUntil] = useState<Date | null>(null);

  // An answer without a prompt leaves `until` as it was, so a card that is still open survives a
  // second return in the same night. A failed check is passed over silently and changes nothing
  // either.
  useForeground(() => {
    checkNightAppOpen(language).then(
      (prompt) => prompt && setUntil(prompt.until),
      () => {},
    );
  });
  // With an end at 05:00 the card still shows at 04:59 and is gone at 05:00, without a press.
  const isNight = useClock((now) => until !== null && now < until);
  const isExcused = useExcusedDays()(useToday());
  if (!isNight || isExcused) return null;

  // Emptied before leaving, so that the card isn't waiting when the user comes back from the page.
  function open() {
    setUntil(null);
    router.navigate("/qiyam");
  }

  return (
    <View style={styles.card}>
      <Tappable onPress={open} style={styles.body}>
        <Row gap={8}>
          <View style={styles.moon}>
            <Glyph name="nightlight-round" color={GOLD} />
          </View>
          <View style={styles.words}>
            <Text strong style={{ color: GOLD }}>
              {tx("Nachtgebed - Sta op en bid!", "Night Prayer - Rise and pray!", "قيام الليل - قم فصلِّ!")}
            </Text>
            <Text size="small" tone="onPrimary" numberOfLines={3}>
              {tx(
                "Wie 's nachts wakker wordt en Allaah gedenkt, wordt verhoord.",
                "Whoever wakes at night and remembers Allaah, will be answered.",
                "من تعارَّ من الليل فذكر الله استُجيب له",
              )}
            </Text>
          </View>
          <Glyph name={isRTL ? "chevron-left" : "chevron-right"} color={GOLD} />
        </Row>
      </Tappable>
      <IconButton
        label={tx("Sluiten", "Close", "إغلاق")}
        glyph="close"
        size={18}
        tone="onPrimary"
        onPress={() => setUntil(null)}
        style={[styles.cross, { [start]: 0 }]}
      />
    </View>
  );
}

/**
 * Side of the square cross. The moon's column is 8 narrower because the body already has 8 of
 * padding: 8 + 36 = 44, so the moon sits right below the cross.
 */
const CROSS = 44;

const styles = StyleSheet.create({
  card: { borderRadius: 20, backgroundColor: "#13233B" },
  body: { paddingVertical: 12, paddingHorizontal: 8 },
  // Below the cross, so that the words have the width.
  moon: { alignSelf: "flex-end", width: CROSS - 8, alignItems: "center" },
  words: { flex: 1, gap: 2 },
  cross: { position: "absolute", top: 0, width: CROSS, height: CROSS },
});
