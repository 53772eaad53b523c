/*
 * Shows the next prayer with its time and the wait until then, and under it two links to adhkar.
 * `PrayerCard` reads the day from `usePrayerDay` and divides it: `NextPrayer` gets the figures,
 * `AdhkarPrompts` the prayer that came last. Both links open the same page, told apart by their
 * parameters. If there are no times to show once loading is done, a card that leads to the choice
 * of a place takes over.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { prayerName } from "@/components/prayer/prayer-names";
import { Card } from "@/components/ui/card";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Room, Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { Words } from "@/components/ui/words";
import { twoDigits } from "@/lib/calendar/dates";
import { useClock } from "@/lib/calendar/use-now";
import { useTexts } from "@/lib/i18n/use-texts";
import { openPlaceSettings, openTab } from "@/lib/navigation/open-tab";
import { lastPrayerAt } from "@/lib/prayer/next-prayer";
import type { PrayerKey } from "@/lib/prayer/times";
import { usePrayerDay } from "@/lib/prayer/use-prayer-day";
import { MosqueSvg } from "./mosque-svg";

/**
 * The hour at which the evening adhkar take over: 14:59 still offers those of the morning, 15:00
 * those of the evening. After midnight the hour is 0, so the morning ones are back.
 */
const AFTERNOON = 15;

/** The next prayer, and the adhkar that belong to this moment. Without a place, the way to choose one. */
export function PrayerCard() {
  const { loaded, times, shownTimes, next, nowMinutes, wait } = usePrayerDay();
  // While `loaded` is false nothing is drawn, or a user who has a place would briefly be asked to
  // choose one.
  if (!times || !shownTimes || !next || !wait) return loaded ? <ChoosePlaceCard /> : null;
  return (
    <Card>
      <NextPrayer next={next} time={shownTimes[next]} wait={wait} />
      <AdhkarPrompts lastPrayer={lastPrayerAt(times, nowMinutes)} />
    </Card>
  );
}

/**
 * `time` comes from `shownTimes`, while the last prayer is worked out from `times`; keep the two
 * apart when changing either.
 */
function NextPrayer({ next, time, wait }: { next: PrayerKey; time: string; wait: number }) {
  const { t, tx, dig } = useTexts();
  // `wait` counts minutes: 135 gives 2 whole hours and 15 left over, so 02:15.
  const left = `${twoDigits(Math.floor(wait / 60))}:${twoDigits(wait % 60)}`;
  return (
    <Tappable role="link" onPress={() => openTab("/(tabs)/prayer-times")}>
      <Room value={THIRD}>
        <Row gap={8} wrap style={styles.next}>
          <View style={styles.side}>
            <MosqueSvg size={26} />
            <Hint align="center">{tx("Volgende", "Next", "القادمة")}</Hint>
          </View>
          <View style={styles.side}>
            <Text size="heading" align="center">
              {t(prayerName(next))}
            </Text>
            <Text size="display" role="none" align="center" style={styles.figures}>
              {dig(time)}
            </Text>
          </View>
          <View style={styles.side}>
            <Hint align="center">{tx("Resterend", "Remaining", "متبقي")}</Hint>
            <Text size="title" role="none" tone="primary" align="center" style={styles.figures}>
              {dig(left)}
            </Text>
          </View>
        </Row>
      </Room>
    </Tappable>
  );
}

/** Of a narrow phone: the letters grow until the three fill a line. */
const THIRD = 95;

/**
 * Takes the last prayer, not the next, since the adhkar after a prayer belong to the one that has
 * been.
 */
function AdhkarPrompts({ lastPrayer }: { lastPrayer: PrayerKey }) {
  const { tx } = useTexts();
  const isMorning = useClock((now) => now.getHours() < AFTERNOON);
  // Only the post-prayer link passes a `prayer`; for morning and evening the `type` says enough.
  const open = (params: { type: string; prayer?: string }) => router.navigate({ pathname: "/details/adhkar", params });
  return (
    <Row gap={8} align="stretch" wrap>
      {isMorning ? (
        <Prompt
          glyph="wb-sunny"
          title={tx("Onthoud ochtend-adhkaar", "Remember morning adhkaar", "تذكّر أذكار الصباح")}
          onPress={() => open({ type: "morning" })}
        />
      ) : (
        <Prompt
          glyph="nights-stay"
          title={tx("Onthoud avond-adhkaar", "Remember evening adhkaar", "تذكّر أذكار المساء")}
          onPress={() => open({ type: "evening" })}
        />
      )}
      <Prompt
        glyph="mosque"
        title={tx("Onthoud adhkaar na gebed", "Remember post-prayer adhkaar", "تذكّر أذكار بعد الصلاة")}
        onPress={() => open({ type: "post-prayer", prayer: lastPrayer })}
      />
    </Row>
  );
}

/**
 * Both prompts hand this same width to `useTileStyle`, so they are laid out alike.
 */
const PROMPT_WIDTH = 132;

function Prompt({ glyph, title, onPress }: { glyph: GlyphName; title: string; onPress: () => void }) {
  const look = [styles.prompt, useTileStyle(PROMPT_WIDTH)];
  return (
    <Card tone="primary" role="link" onPress={onPress} style={look}>
      <Row gap={8}>
        <Glyph name={glyph} size={20} tone="primary" />
        <Words style={styles.words}>
          <Text size="small" strong>
            {title}
          </Text>
        </Words>
      </Row>
    </Card>
  );
}

/**
 * Replaces the whole card, adhkar included, as the last prayer can't be told without times.
 */
function ChoosePlaceCard() {
  const { tx } = useTexts();
  return (
    <Card style={styles.choose}>
      <Row>
        <MosqueSvg size={26} />
        <View style={styles.words}>
          <ListRow
            title={tx(
              "Stel uw locatie in voor gebedstijden",
              "Set your location for prayer times",
              "حدد موقعك لعرض مواقيت الصلاة",
            )}
            onPress={openPlaceSettings}
          />
        </View>
      </Row>
    </Card>
  );
}

/**
 * `tabular-nums` gives all digits one width, so the figures don't shift sideways as the minutes
 * run down.
 */
const styles = StyleSheet.create({
  next: { justifyContent: "space-between" },
  side: { alignItems: "center", gap: 4, minWidth: 72 },
  figures: { fontVariant: ["tabular-nums"] },
  prompt: { padding: 12, borderRadius: 16 },
  words: { flex: 1 },
  choose: { paddingVertical: 4 },
});
