/*
 * Shows the day's prayer times for the chosen place and passes the times and the Hijri date on to
 * the widgets' cache. usePrayerDay supplies the data, and the screen has three states: blank until
 * loaded, a request to choose a place if a needed value is lacking, and otherwise the full page.
 * Filling the cache runs beside this, as effects, and doesn't depend on which of the three is
 * drawn.
 */
import { useRouter } from "expo-router";
import { useEffect } from "react";
import { View } from "react-native";
import { AdhkarBanner } from "@/components/prayer/adhkar-banner";
import { ChoosePlace } from "@/components/prayer/choose-place";
import { ExtraTimes } from "@/components/prayer/extra-times";
import { MethodLine } from "@/components/prayer/method-line";
import { NextPrayerBanner } from "@/components/prayer/next-prayer-banner";
import { PlaceButton } from "@/components/prayer/place-button";
import { PrayerList } from "@/components/prayer/prayer-list";
import { QiblaCard } from "@/components/prayer/qibla-card";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { formatHijriDate } from "@/lib/calendar/hijri";
import { leftToRight } from "@/lib/i18n/bidi";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { adhkarWindow } from "@/lib/prayer/day-parts";
import type { PrayerTimes } from "@/lib/prayer/times";
import { usePrayerDay } from "@/lib/prayer/use-prayer-day";
import { cacheHijriForWidget, cachePrayerTimesForWidget } from "@/widgets/cache";

export default function PrayerTimesScreen() {
  const { language, numeralSystem } = useI18n();
  // The two sets of times aren't interchangeable here: the widgets and the adhkar window work with
  // times, while the prayer list and the extra times show shownTimes.
  const { loaded, place, method, times, shownTimes, night, next, minutesLeft, nowMinutes, hijri } = usePrayerDay();
  const date = formatHijriDate(hijri, language, numeralSystem);
  // Has to stand above the early returns, as hooks must run in the same order in each render.
  // Until loading is done the date goes in as null, so that an early one isn't cached.
  useWidgetData(times, loaded ? date : null);

  // Blank and not WithoutPlace: otherwise someone who has long chosen a place would be asked for
  // it briefly at each start.
  if (!loaded) return <ScreenContainer />;
  // One missing value is enough to ask for a place. Below this line TypeScript knows that the five
  // are there, which the components further down count on.
  if (!place || !times || !shownTimes || !night || !next) return <WithoutPlace />;
  return (
    <ScreenContainer>
      <ScreenScroll gap={10}>
        <Heading date={date} method={`${method.nameAr} (${leftToRight(`${method.fajrAngle}°`)})`} />
        <PlaceButton place={place} />
        {minutesLeft && <NextPrayerBanner prayer={next} wait={minutesLeft} />}
        <QiblaCard />
        <AdhkarBanner time={adhkarWindow(times, nowMinutes)} />
        <PrayerList times={shownTimes} next={next} />
        <ExtraTimes times={shownTimes} night={night} />
        <MethodLine method={method} />
      </ScreenScroll>
    </ScreenContainer>
  );
}

/** The widgets on the phone's home screen show what this screen worked out last. */
function useWidgetData(times: PrayerTimes | null, date: string | null) {
  useEffect(() => {
    // Without times nothing is written, so a missing place doesn't overwrite what the widgets had.
    if (times) cachePrayerTimesForWidget(times);
  }, [times]);
  // Separate from the times, so that a change in one doesn't write the other. The date is a
  // string, and the same text in a later render writes nothing; the times are compared as an
  // object, so a new object is written even if its hours are the same.
  useEffect(() => {
    if (date) cacheHijriForWidget(date);
  }, [date]);
}

/**
 * The method arrives as finished text. An angle of 18 becomes "18°", held left to right so that
 * the sign keeps its place beside the Arabic name. The date is a link to the roznama screen.
 */
function Heading({ date, method }: { date: string; method: string }) {
  const { t } = useTexts();
  const router = useRouter();
  return (
    <View>
      <Row>
        {/* Large enough as it is, it leaves the date its room. */}
        <Text size="display" maxFontSizeMultiplier={1} style={{ flexShrink: 0 }}>
          {t("prayer.title")}
        </Text>
        <Tappable role="link" onPress={() => router.navigate("/roznama")} style={{ flex: 1 }}>
          <Words>
            <Text size="small" strong tone="primary" align="end">
              {date}
            </Text>
          </Words>
        </Tappable>
      </Row>
      <Hint>{method}</Hint>
    </View>
  );
}

function WithoutPlace() {
  const { t } = useTexts();
  return (
    <ScreenContainer>
      <ChoosePlace
        emoji="🕌"
        title={t("prayer.title")}
        text={t("prayer.no_location")}
        button={t("prayer.go_settings")}
      />
    </ScreenContainer>
  );
}
