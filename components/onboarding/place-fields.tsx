/*
 * Lets a parent give a country and a city, by choosing from a list or by typing. Which of the two
 * appears is read from the place itself, so the fields keep no mode of their own; their local
 * state is whether the sheet is open. Changes go up as patches, and switching between list and
 * typing clears the old value. The country comes first, because the city's list depends on it.
 */
import { ChoiceSheet } from "@/components/form/choice-sheet";
import { LabelledField, LabelledInput } from "@/components/ui/labelled-field";
import { PickerButton } from "@/components/ui/picker-button";
import { Row } from "@/components/ui/row";
import { TextLink } from "@/components/ui/text-link";
import { COUNTRIES, COUNTRY_NAMES, getCityAR, getCountryAR } from "@/data/places";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { citiesOf } from "@/lib/location/places";
import { canListCities, chooseCountry, cityEntry, type Place, placeOf, typeCountry } from "@/lib/onboarding/place";

const MAX_LENGTH = 60;

/**
 * onChange takes a part of a place, so a handler must name every field that has to change along
 * with its own. A null error means that nothing is wrong with that field.
 */
type Props = {
  place: Place;
  onChange: (place: Partial<Place>) => void;
  errors: { country: string | null; city: string | null };
};

export function CountryField({ place, onChange, errors }: Props) {
  const { tx, language } = useTexts();
  const list = useDialog();
  // Translates for display alone. The value that goes into the place stays the name from the list,
  // so a country chosen in Arabic still finds its cities.
  const nameOf = (country: string) => (language === "ar" ? getCountryAR(country) : country);
  const label = tx("Land *", "Country *", "البلد *");
  const prompt = tx("Kies uw land", "Select your country", "اختر بلدك");

  // Going back to the list starts from an empty place, city included, since a typed country need
  // not occur in the list.
  if (place.countryTyped) {
    return (
      <>
        <LabelledInput
          label={label}
          value={place.country}
          onChangeText={(country) => onChange({ country })}
          placeholder={tx("Uw land", "Your country", "بلدك")}
          maxLength={MAX_LENGTH}
          error={errors.country}
        />
        <BackToList onPress={() => onChange(placeOf({ country: "", city: "" }))} />
      </>
    );
  }

  // chooseCountry receives the present place next to the new country, so it can judge whether the
  // city may stay. The "other" entry calls typeCountry and thereby switches this field to the text
  // input above.
  return (
    <>
      <LabelledField label={label} error={errors.country}>
        <PickerButton
          label={label}
          value={nameOf(place.country)}
          placeholder={prompt}
          error={Boolean(errors.country)}
          onPress={list.open}
        />
      </LabelledField>
      <ChoiceSheet
        visible={list.visible}
        title={tx("Kies uw land", "Select your country", "اختر البلد")}
        options={COUNTRY_NAMES.map((name) => ({ value: name, label: nameOf(name), emoji: COUNTRIES[name].flag }))}
        chosen={place.country}
        onChoose={(country) => onChange(chooseCountry(place, country))}
        other={{
          label: tx("Ander land — zelf invullen", "Other country — type it", "بلد آخر — اكتبه بنفسك"),
          onPress: () => onChange(typeCountry()),
        }}
        onClose={list.close}
      />
    </>
  );
}

export function CityField({ place, onChange, errors }: Props) {
  const { tx, language } = useTexts();
  const list = useDialog();
  const nameOf = (city: string) => (language === "ar" ? getCityAR(city) : city);
  const label = tx("Stad *", "City *", "المدينة *");
  // One of three modes: "text" shows an input, "none" a disabled picker that asks for a country
  // first, and otherwise the picker opens the list of cities.
  const entry = cityEntry(place);

  // The way back to the list is offered only if this country has one. It resets the flag and the
  // name together; clearing the flag alone would leave a typed name that the list may not know.
  if (entry === "text") {
    return (
      <>
        <LabelledInput
          label={label}
          value={place.city}
          onChangeText={(city) => onChange({ city })}
          placeholder={tx("Uw stad", "Your city", "مدينتك")}
          maxLength={MAX_LENGTH}
          error={errors.city}
        />
        {canListCities(place) && <BackToList onPress={() => onChange({ city: "", cityTyped: false })} />}
      </>
    );
  }

  // The options are worked out on each render, even with the sheet closed or no country chosen, so
  // citiesOf has to return an array for whatever country the place holds. Choosing "other" empties
  // the city as well, so that typing starts from a blank input.
  return (
    <>
      <LabelledField label={label} error={errors.city}>
        <PickerButton
          label={label}
          value={nameOf(place.city)}
          placeholder={
            entry === "none"
              ? tx("Kies eerst een land", "Select a country first", "اختر البلد أولاً")
              : tx("Kies uw stad", "Select your city", "اختر مدينتك")
          }
          disabled={entry === "none"}
          error={Boolean(errors.city)}
          onPress={list.open}
        />
      </LabelledField>
      <ChoiceSheet
        visible={list.visible}
        title={tx("Kies uw stad", "Select your city", "اختر المدينة")}
        options={citiesOf(place.country).map(({ name }) => ({ value: name, label: nameOf(name) }))}
        chosen={place.city}
        onChoose={(city) => onChange({ city })}
        other={{
          label: tx("Andere stad — zelf invullen", "Other city — type it", "مدينة أخرى — اكتبها بنفسك"),
          onPress: () => onChange({ city: "", cityTyped: true }),
        }}
        onClose={list.close}
      />
    </>
  );
}

/**
 * Shared by both fields; what has to be cleared differs between them, so the caller decides that
 * in onPress.
 */
function BackToList({ onPress }: { onPress: () => void }) {
  const { tx } = useTexts();
  return (
    <Row>
      <TextLink title={tx("Kies uit de lijst", "Choose from the list", "الاختيار من القائمة")} onPress={onPress} />
    </Row>
  );
}
