/*
 * Gives a settings screen the current place and prayer method with the actions that change them. A
 * place comes from the phone's location, a typed name or a listed city; typed and listed ones meet
 * in choosePlace, which updates the account's settings and then the phone's record. A search
 * reports its progress and its problem through state, and a problem may name a settings page that
 * is opened at once. hasChanged is raised on the way to each write of a place or method.
 */
import { useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useBusy } from "@/lib/async/use-jobs";
import type { DictionaryKey } from "@/lib/i18n/translate";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ListedCity } from "@/lib/location/places";
import { type CalcMethod, PRAYER_METHOD_KEY } from "@/lib/prayer/methods";
import { loadPrayerLocation, PRAYER_LOCATION_KEY, type PrayerLocation, placeOfCity } from "@/lib/prayer/place";
import { usePrayerSettings } from "@/lib/prayer/use-prayer-day";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { writeRecord } from "@/lib/store/records";
import { showAlert } from "@/platform/alert";
import { setItem } from "@/platform/store";
import { enableGpsLocation, type GpsProblem, type PlaceRecords, refreshGpsLocation, settingsAt } from "./gps";
import { openAppDetailsSettings, openLocationSourceSettings } from "./settings-pages";
import { placeOfTyped, suggestTypedCities } from "./typed-city";

/**
 * Where the user prays and by which method, and every way to change it. The place stands twice: on the phone for the
 * prayer times, from which the notifications follow by themselves, and in the account's settings.
 */
export function usePlaceSettings() {
  const { t, tx } = useTexts();
  const { state, updateLocationSettings } = useAppState();
  const { place, method } = usePrayerSettings();
  const search = useBusy();
  const [progress, setProgress] = useState<DictionaryKey | null>(null);
  const [problem, setProblem] = useState<GpsProblem | null>(null);
  // The stored name is what the text field starts from; what is typed stays an edit until
  // applyTyped has found a city.
  const { manualCity } = state.locationSettings;
  const { form, edit, clear } = useEdits({ manualCity });
  const [isTyping, setTyping] = useState(false);
  // Turns true and is never turned back in this hook. Switching the location off doesn't count as
  // a change.
  const [hasChanged, setChanged] = useState(false);

  const openPage = {
    app: () =>
      openAppDetailsSettings({ title: t("settings.alert_settings"), message: t("settings.alert_settings_msg") }),
    location: () =>
      openLocationSourceSettings({ title: t("settings.alert_location"), message: t("settings.alert_location_msg") }),
  };

  // Raises hasChanged before the write, so it is true even when storing fails. The failure goes on
  // to the caller: choosePlace logs it, a search gets it as a rejection.
  async function savePlace(chosen: PrayerLocation) {
    setChanged(true);
    await writeRecord(PRAYER_LOCATION_KEY, chosen);
  }

  // Makes a button's action out of a search. The old problem goes first, so that it isn't on show
  // beside new progress; the new one is set before its page opens, and so is there when the user
  // comes back.
  const find = (run: (records: PlaceRecords) => Promise<GpsProblem | null>) => () =>
    search.run(async () => {
      setProblem(null);
      const found = await run({ heldPlace: loadPrayerLocation, updateLocationSettings, savePlace, tell: setProgress });
      setProgress(null);
      setProblem(found);
      if (found?.page) openPage[found.page]();
    });

  /** A place that the user names counts as known, as if the phone had found it. */
  async function choosePlace(chosen: PrayerLocation, manualCity?: string) {
    // The settings go before the phone's record. A listed city comes without manualCity, and the
    // key is then left out instead of being sent as undefined.
    await updateLocationSettings({
      gpsEnabled: true,
      ...settingsAt(chosen, chosen),
      lastUpdated: new Date().toISOString(),
      ...(manualCity !== undefined && { manualCity }),
    });
    // By now the settings have the place, so a record that can't be stored is logged and the
    // choice still goes through.
    await savePlace(chosen).catch((error) => console.warn("[Location] The place could not be stored:", error));
  }

  async function applyTyped() {
    const name = form.manualCity.trim();
    // Blank input does nothing: no message, and the field stays open.
    if (!name) return;
    const found = placeOfTyped(name);
    if (!found) {
      // Empty when no known city has the first letter, as with "Qom"; the message then leaves out
      // the line of possible cities.
      const suggestions = suggestTypedCities(name).join(", ");
      const lines = tx(
        `We konden "${name}" niet vinden. Probeer de volledige stadsnaam in te voeren.\n\nVoorbeelden: Amsterdam, Rotterdam, Den Haag, Brussel, Casablanca, Parijs...`,
        `We could not find "${name}". Try entering the full city name.\n\nExamples: Amsterdam, Rotterdam, The Hague, Brussels, Casablanca, Paris...`,
        `لم نتمكن من العثور على "${name}". حاول إدخال اسم المدينة كاملاً.\n\nأمثلة: أمستردام، روتردام، بروكسل، الدار البيضاء، باريس...`,
      );
      const possible = tx("Mogelijke steden: ", "Possible cities: ", "مدن محتملة: ");
      showAlert(
        tx("Stad niet herkend", "City not recognized", "المدينة غير معروفة"),
        suggestions ? `${lines}\n\n${possible}${suggestions}` : lines,
      );
      return;
    }
    setTyping(false);
    setProblem(null);
    // Keeps the name of the city that was found and not the typed text: "paris" is stored as
    // "Parijs". The edit is cleared only afterwards, when the settings have the new name.
    await choosePlace(found, found.city);
    clear();
  }

  return {
    place,
    method,
    settings: state.locationSettings,
    /** Whether the place or the method was changed here. */
    hasChanged,
    busy: search.busy,
    progress,
    problem,
    enable: find(enableGpsLocation),
    refresh: find(refreshGpsLocation),
    // Empties the place in the settings only. The phone's record isn't written, and manualCity
    // isn't named here either.
    disable() {
      setProblem(null);
      setProgress(null);
      const nowhere = { city: "", country: "", latitude: null, longitude: null, lastUpdated: "" };
      updateLocationSettings({ gpsEnabled: false, ...nowhere });
    },
    openPage,
    manual: {
      typed: form.manualCity,
      setTyped: (typed: string) => edit({ manualCity: typed }),
      isOpen: isTyping,
      toggle: () => setTyping(!isTyping),
      apply: applyTyped,
    },
    chooseCity: (city: ListedCity) => choosePlace(placeOfCity(city)),
    // Doesn't wait for the write: hasChanged is up at once, and a failure is only logged.
    chooseMethod(chosen: CalcMethod) {
      setChanged(true);
      setItem(PRAYER_METHOD_KEY, chosen.id).catch((error) =>
        console.warn("[Prayer] The method could not be stored:", error),
      );
    },
  };
}

export type PlaceSettings = ReturnType<typeof usePlaceSettings>;
