/*
 * Provides three full-screen lists to choose from: a country, a city within a country, and a
 * method of calculating prayer times. Each shows a back line and a title above its cards and
 * reports the choice through onChoose, storing nothing itself. The caller decides which list is
 * open and carries the chosen country over to the list of cities. Names are shown in Arabic when
 * that is the app's language, but the choice passed on is the same in every language.
 */
import { StyleSheet } from "react-native";
import { BackLine } from "@/components/ui/back-line";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { PageTitle } from "@/components/ui/page-title";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenList } from "@/components/ui/screen-list";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { COUNTRY_NAMES, getCityAR, getCountryAR } from "@/data/places";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { citiesOf, flagOf, type ListedCity } from "@/lib/location/places";
import { inFigures } from "@/lib/place-settings/gps";
import { CALC_METHODS, type CalcMethod } from "@/lib/prayer/methods";

type CountryProps = { onChoose: (country: string) => void; onBack: () => void };

/**
 * The name from COUNTRY_NAMES is at once the key of the row, the key for the flag, the cities and
 * the Arabic name, and the value given to onChoose. Translating it before any of those would break
 * the lookup; only the title may differ.
 */
export function CountryPicker({ onChoose, onBack }: CountryProps) {
  const { t, language } = useTexts();
  return (
    <ScreenContainer>
      <ScreenList
        items={COUNTRY_NAMES}
        keyExtractor={(country) => country}
        header={
          <>
            <BackLine title={t("settings.back")} onPress={onBack} />
            <PageTitle title={t("settings.choose_country")} />
          </>
        }
        renderItem={(country) => (
          <Card onPress={() => onChoose(country)} style={styles.card}>
            <ListRow
              emoji={flagOf(country) ?? undefined}
              title={language === "ar" ? getCountryAR(country) : country}
              value={`${citiesOf(country).length} ${t("prayer.cities_count")}`}
            />
          </Card>
        )}
      />
    </ScreenContainer>
  );
}

type CityProps = { country: string; onChoose: (city: ListedCity) => void; onBack: () => void };

/**
 * The country must be spelled as in COUNTRY_NAMES, since the cities, the flag and the Arabic name
 * are looked up by it. City names serve as row keys, so they have to be unique within a country.
 * onChoose gets the whole entry rather than just its name, which spares the caller a second
 * search.
 */
export function CityPicker({ country, onChoose, onBack }: CityProps) {
  const { t, language } = useTexts();
  const isArabic = language === "ar";
  return (
    <ScreenContainer>
      <ScreenList
        items={citiesOf(country)}
        keyExtractor={({ name }) => name}
        header={
          <>
            <BackLine title={t("settings.back_countries")} onPress={onBack} />
            <PageTitle
              title={`${flagOf(country)} ${isArabic ? getCountryAR(country) : country}`}
              hint={t("settings.choose_city")}
            />
          </>
        }
        renderItem={(city) => (
          <Card onPress={() => onChoose(city)} style={styles.card}>
            <ListRow title={isArabic ? getCityAR(city.name) : city.name} hint={leftToRight(inFigures(city, 2))} />
          </Card>
        )}
      />
    </ScreenContainer>
  );
}

type MethodProps = { chosen: CalcMethod; onChoose: (method: CalcMethod) => void; onBack: () => void };

/**
 * The active method is recognised by its id, so the chosen prop needn't be the same object as the
 * one in CALC_METHODS. Both the marking of the card and the badge follow from that comparison.
 */
export function MethodPicker({ chosen, onChoose, onBack }: MethodProps) {
  const { t, tx } = useTexts();
  return (
    <ScreenContainer>
      <ScreenList
        items={CALC_METHODS}
        keyExtractor={({ id }) => id}
        header={
          <>
            <BackLine title={t("settings.back")} onPress={onBack} />
            <PageTitle title={t("settings.choose_method")} hint={t("settings.choose_method_desc")} />
          </>
        }
        renderItem={(method) => (
          <Card chosen={method.id === chosen.id} onPress={() => onChoose(method)} style={styles.method}>
            {method.id === chosen.id && <StatusBadge tone="primary" title={t("settings.active")} />}
            <Text strong>{method.name}</Text>
            <Text>{method.nameAr}</Text>
            <Hint>{leftToRight(describe(method))}</Hint>
            <Hint>{tx(method.regionNl, method.region, method.regionAr)}</Hint>
          </Card>
        )}
      />
    </ScreenContainer>
  );
}

/**
 * Puts the figures of a method on one line. With a fajrAngle of 18, 90 ishaMinutes and an
 * asrFactor of 1 it gives "Fajr: 18° | Isha: 90 min | Asr: Shafi'i". The words aren't translated,
 * and the caller wraps the line in leftToRight so that its order holds in Arabic too.
 */
function describe({ fajrAngle, ishaAngle, ishaMinutes, asrFactor }: CalcMethod) {
  // A number of minutes goes before the angle. Zero or no minutes means that the angle counts, so
  // an ishaAngle of 17 is shown as "17°".
  const isha = ishaMinutes ? `${ishaMinutes} min` : `${ishaAngle}°`;
  return `Fajr: ${fajrAngle}° | Isha: ${isha} | Asr: ${asrFactor === 1 ? "Shafi'i" : "Hanafi"}`;
}

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  method: { gap: 4, paddingVertical: 12 },
});
