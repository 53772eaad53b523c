/*
 * Shows the settings page or, in its place, one picker, as a single state says. A chosen country
 * leads on to its cities; a chosen city or method closes the picker and goes to the place
 * settings. The hooks for places and for linking a partner are called up here, so that what they
 * hold outlasts the page while a picker is in its place.
 */
import { useIsFocused } from "expo-router";
import { useEffect, useState } from "react";
import { CityPicker, CountryPicker, MethodPicker } from "@/components/settings/place-picker";
import { SettingsPage } from "@/components/settings/settings-page";
import { useLinkPartner } from "@/lib/network/use-link-partner";
import { usePlaceSettings } from "@/lib/place-settings/use-place-settings";

/**
 * The city step carries its country, so a city picker without one can't be expressed.
 */
type Picker = { of: "country" } | { of: "city"; country: string } | { of: "method" };

export default function SettingsScreen() {
  const places = usePlaceSettings();
  const linking = useLinkPartner({
    missing: ["Voer het ID van uw partner in", "Enter your partner's ID", "أدخل الرقم المميّز للزوجة"],
    nameless: ["partner", "partner", "الزوجة"],
    keepsCode: true,
  });
  // A picker takes the place of the page, which then starts anew.
  const [picker, setPicker] = useState<Picker | null>(null);
  const close = () => setPicker(null);
  // Whoever comes back later may want another one.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) setPicker(null);
  }, [isFocused]);

  if (picker?.of === "country") {
    return <CountryPicker onChoose={(country) => setPicker({ of: "city", country })} onBack={close} />;
  }
  if (picker?.of === "city") {
    return (
      <CityPicker
        country={picker.country}
        onBack={() => setPicker({ of: "country" })}
        onChoose={(city) => {
          // Closing doesn't wait for the choice to be dealt with: the page is back at once.
          close();
          places.chooseCity(city);
        }}
      />
    );
  }
  if (picker?.of === "method") {
    return (
      <MethodPicker
        chosen={places.method}
        onBack={close}
        onChoose={(method) => {
          close();
          places.chooseMethod(method);
        }}
      />
    );
  }
  return <SettingsPage places={places} linking={linking} onPick={(of) => setPicker({ of })} />;
}
