/*
 * Shows the qibla compass for the place in the prayer settings, or asks for a place when none is
 * set.
 */
import { ChoosePlace } from "@/components/prayer/choose-place";
import { QiblaCompass } from "@/components/qibla/qibla-compass";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { useTexts } from "@/lib/i18n/use-texts";
import { usePrayerSettings } from "@/lib/prayer/use-prayer-day";

export default function QiblaScreen() {
  const { t, tx } = useTexts();
  const { place, loaded } = usePrayerSettings();
  // Without a place the title moves from the header to the request, so that it is not shown twice.
  const title = tx("Qibla Richting", "Qibla Direction", "اتجاه القبلة");

  // Until the settings are read, a missing place does not mean that none was chosen. The empty
  // container keeps the request from flashing by.
  if (!loaded) return <ScreenContainer />;
  return (
    <ScreenContainer>
      <ScreenHeader title={place ? title : ""} />
      {place ? (
        <QiblaCompass place={place} />
      ) : (
        <ChoosePlace
          emoji="🧭"
          title={title}
          text={tx(
            "Stel eerst je locatie in bij Instellingen",
            "Please set your location in Settings first",
            "يرجى تحديد موقعك أولاً في الإعدادات",
          )}
          button={t("settings.title")}
        />
      )}
    </ScreenContainer>
  );
}
