/*
 * Shows the weather forecast for the place that the user has set, or a notice while it loads, when
 * it fails or when no place is set. useWeather decides which of these states holds, and retry goes
 * back to it from the failure notice.
 */
import { Button } from "@/components/ui/button";
import { EmptyNotice, FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { Forecast } from "@/components/weather/forecast";
import { useTexts } from "@/lib/i18n/use-texts";
import { openPlaceSettings } from "@/lib/navigation/open-tab";
import { useWeather } from "@/lib/weather/use-weather";

export default function WeatherScreen() {
  const { tx } = useTexts();
  const { state, placeName, report, keptSince, retry } = useWeather();
  // With Amsterdam as the place this gives "Weather — Amsterdam". Without a name, filter drops the
  // gap and the title is "Weather", with no loose dash.
  const title = [tx("Weer", "Weather", "الطقس"), placeName].filter(Boolean).join(" — ");

  return (
    <ScreenContainer>
      <ScreenHeader title={title} />
      {state === "loading" && <LoadingNotice />}
      {state === "no-place" && <NoPlace />}
      {state === "failed" && (
        <FailedNotice
          title={tx(
            "De weersverwachting kon niet worden geladen. Controleer uw verbinding.",
            "The forecast could not be loaded. Check your connection.",
            "تعذّر تحميل توقعات الطقس. تحقّق من اتصالك.",
          )}
          onRetry={retry}
        />
      )}
      {state === "ready" && report && <Forecast report={report} keptSince={keptSince} />}
    </ScreenContainer>
  );
}

/**
 * Offers the way to the settings instead of a retry, as loading again would not supply a place.
 */
function NoPlace() {
  const { t, tx } = useTexts();
  return (
    <EmptyNotice
      glyph="place"
      title={tx("Geen locatie ingesteld", "No location set", "لم يُحدَّد موقعٌ للصلاة بعد")}
      action={<Button title={t("prayer.go_settings")} onPress={openPlaceSettings} />}
    />
  );
}
