/*
 * Mounts the provider over the device store and reads it through its hooks, first for the language
 * it starts with and then for changes made by the user. Each call of start mounts a new provider,
 * so a second call within a test acts as a restart: what it still knows came through the store.
 * Spies stand in for the phone's locales, for alerts and for failing storage.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { I18nManager } from "react-native";
import * as alerts from "@/platform/alert";
import * as locales from "@/platform/locales";
import * as store from "@/platform/store";
import { LANGUAGE_KEY, LANGUAGE_SELECTED_KEY, NUMERALS_KEY } from "./choices";
import { I18nProvider, useI18n, useL3 } from "./i18n-provider";
import type { DictionaryKey } from "./translate";

const wrapper = ({ children }: { children: ReactNode }) => <I18nProvider>{children}</I18nProvider>;

/** Starts the app's language anew over whatever the device holds. */
async function start() {
  const { result } = renderHook(() => ({ ...useI18n(), l3: useL3() }), { wrapper });
  // The provider draws nothing until the stored choices are loaded, so current stays null until
  // then and reading a field from it would throw.
  await waitFor(() => expect(result.current).not.toBeNull());
  // Returns the holder and not its current value, so that a test sees the renders that follow a
  // change.
  return result;
}

const preferLocales = (...codes: (string | null)[]) => jest.spyOn(locales, "preferredLanguages").mockReturnValue(codes);

beforeEach(async () => {
  jest.restoreAllMocks();
  // The store outlives a test; a language left in it would count as the stored choice in the next
  // one.
  for (const key of [LANGUAGE_KEY, LANGUAGE_SELECTED_KEY, NUMERALS_KEY] as const) await store.removeItem(key);
});

describe("the first language", () => {
  // The first code decides: fr before ar gives en, not ar. An empty list gives ar, but a first
  // entry without a code gives en.
  test.each([
    ["Arabic phone", ["ar"], "ar"],
    ["Dutch phone, code in capitals", ["NL", "en"], "nl"],
    ["French phone", ["fr", "ar"], "en"],
    ["a locale without a code", [null], "en"],
    ["no locales at all", [], "ar"],
  ])("%s", async (_why, codes, expected) => {
    // A stored language outside nl, en and ar counts as no choice, and the one found from the
    // phone replaces it.
    await store.setItem(LANGUAGE_KEY, "de");
    preferLocales(...codes);
    const { current } = await start();
    expect([current.language, current.languageSelected]).toEqual([expected, false]);
    expect(await store.getItem(LANGUAGE_KEY)).toBe(expected);
    // A language taken from the phone is stored, but not marked as selected by the user.
    expect(await store.getItem(LANGUAGE_SELECTED_KEY)).toBeNull();
  });

  test("a store that can't be read gives way to the phone's language, and keeps the choice for the next start", async () => {
    await store.setItem(LANGUAGE_KEY, "ar");
    preferLocales("nl");
    const reading = jest.spyOn(store, "getItem").mockRejectedValue(new Error("locked"));
    expect((await start()).current.language).toBe("nl");
    reading.mockRestore();
    // Still "ar": the fallback "nl" must not be written over a choice that merely couldn't be
    // read.
    expect(await store.getItem(LANGUAGE_KEY)).toBe("ar");
  });

  test("a phone that still mirrored the screens asks for one more start", async () => {
    await store.setItem(LANGUAGE_KEY, "en");
    jest.spyOn(I18nManager, "getConstants").mockReturnValue({ isRTL: true, doLeftAndRightSwapInRTL: true });
    const force = jest.spyOn(I18nManager, "forceRTL");
    const shown = jest.spyOn(alerts, "showAlert").mockImplementation(() => {});
    await start();
    expect(force).toHaveBeenCalledWith(false);
    // Comparing the whole list of calls also proves that the alert came once. Its title is English
    // because the stored language is.
    expect(shown.mock.calls).toEqual([["Restart required", expect.stringContaining("Close and reopen")]]);
  });
});

describe("choosing", () => {
  test("a language changes texts and figures at once, and outlives the run", async () => {
    preferLocales("nl");
    const app = await start();
    expect([app.current.t("tab.family"), app.current.dig("12:30"), app.current.isRTL]).toEqual([
      "Gezin",
      "12:30",
      false,
    ]);
    await act(() => app.current.setLanguage("ar"));
    expect([app.current.dig("12:30"), app.current.dig(null), app.current.isRTL]).toEqual(["١٢:٣٠", "", true]);
    expect(app.current.l3("ع", "N", "E")).toBe("ع");

    // The phone still prefers nl here, so "ar" can only come from the store.
    const next = await start();
    expect([next.current.language, next.current.languageSelected]).toEqual(["ar", true]);
  });

  test("figures chosen by the user survive a change of language", async () => {
    preferLocales("ar");
    const app = await start();
    expect(app.current.dig(7)).toBe("٧");
    await act(() => app.current.setNumeralSystem("western"));
    await act(() => app.current.setLanguage("nl"));
    await act(() => app.current.setLanguage("ar"));
    // Without the stored choice, Arabic would bring back "٧", as at the start of this test.
    expect(app.current.dig(7)).toBe("7");
    expect((await start()).current.numeralSystem).toBe("western");
  });

  test("a choice that couldn't be saved holds for this run, and the caller hears of it", async () => {
    preferLocales("nl");
    const app = await start();
    jest.spyOn(store, "setItem").mockRejectedValue(new Error("full"));
    // The state changes before the save is awaited, so the language is already "en" when the
    // rejection reaches the caller.
    await act(() => expect(app.current.setLanguage("en")).rejects.toThrow("full"));
    expect(app.current.language).toBe("en");
  });

  test("an unknown key shows itself", async () => {
    expect((await start()).current.t("no.such" as DictionaryKey)).toBe("no.such");
  });
});
