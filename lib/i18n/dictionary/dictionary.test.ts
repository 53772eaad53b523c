import { DICTIONARY, type DictionaryKey } from ".";

const entries = Object.entries(DICTIONARY);
const texts = entries.flatMap(([key, entry]) => Object.values(entry).map((text) => [key, text]));

const KEYS_PER_GROUP = {
  app: 2,
  auth: 51,
  child_achievements: 4,
  child_advisor: 4,
  child_appguide: 7,
  child_challenges: 5,
  child_home: 17,
  child_login: 25,
  date: 19,
  day: 22,
  family: 27,
  family_group: 8,
  fitan: 5,
  home: 18,
  mindsets: 7,
  monitor: 14,
  neighborhood: 14,
  network: 21,
  notif: 15,
  onboarding: 5,
  parent_monitor: 11,
  peer_groups: 5,
  peers: 11,
  prayer: 26,
  prep: 4,
  reason: 21,
  reward: 22,
  settings: 110,
  shared_updates: 14,
  tab: 13,
  treatments: 12,
  ui: 8,
  weekly: 10,
};

describe("dictionary", () => {
  test("no key is lost or added by accident", () => {
    const counts: Record<string, number> = {};
    for (const [key] of entries) {
      const [group] = key.split(".");
      counts[group] = (counts[group] ?? 0) + 1;
    }
    expect(counts).toEqual(KEYS_PER_GROUP);
  });

  test("every entry has a text in each of the three languages", () => {
    const incomplete = entries.filter(([, { nl, en, ar }]) => !nl.trim() || !en.trim() || !/[\u0621-\u064a]/.test(ar));
    expect(incomplete).toEqual([]);
  });

  test("figures are plain, so that the chosen numerals can be applied to them", () => {
    const arabicFigures = texts.filter(([key, text]) => /[٠-٩]/.test(text) && key !== "settings.numerals_arabic");
    expect(arabicFigures).toEqual([]);
  });

  test.each<[DictionaryKey, string, string, string]>([
    ["app.name", "Veltari", "Veltari", "فيلتاري"],
    ["settings.back", "← Terug", "← Back", "رجوع →"],
    ["settings.numerals_arabic", "Arabisch (٠١٢٣)", "Arabic (٠١٢٣)", "عربيّة (٠١٢٣)"],
    ["auth.widowed_m", "Weduwnaar", "Widower", "أرمل"],
    ["auth.widowed_f", "Weduwe", "Widow", "أرملة"],
  ])("%s stays as agreed", (key, nl, en, ar) => {
    expect(DICTIONARY[key]).toEqual({ nl, en, ar });
  });
});
