import { z } from "zod";
import { ADHKAR_CATEGORIES } from "@/data/adhkar/library";
import type { AdhkarItem } from "@/data/adhkar/types";
import type { ServerAdhkarItem } from "@/lib/adhkar/server-adhkar";
import { openEndpoint } from "../../endpoint";
import type { Group } from "../../group";

/** Occasions that the app's library has no category for, by the items that suit them. */
const collections: Record<string, string[]> = {
  // One without a translation or a transliteration, and several that are said many times.
  general_dhikr: ["morning_17", "morning_20", "morning_21", "muraqaba_2", "istighfar_4", "after_every_prayer_4"],
  comprehensive: ["quran_duas_1", "quran_duas_2", "morning_12", "morning_18", "khushoo_3", "evening_17"],
  etiquette: ["sleep_7", "sleep_8", "food_1", "sneezing_1", "home_1"],
  // Nothing yet: the screen has to cope with that too.
  sahabah_duas: [],
};

const timesSaid: Record<string, number> = {
  morning_2: 3,
  morning_3: 3,
  morning_4: 3,
  morning_8: 4,
  morning_10: 3,
  morning_11: 7,
  morning_14: 3,
  morning_15: 3,
  morning_17: 100,
  morning_20: 100,
  morning_21: 3,
  istighfar_4: 100,
  after_every_prayer_4: 33,
};

/** The app finds the missing transliteration in its own library. */
const WITHOUT_SOUND = "waking_3";

function itemsFor(context: string): ServerAdhkarItem[] {
  const own = ADHKAR_CATEGORIES.find((category) => category.id === context);
  if (own) return own.adhkar.map((item) => serverItem(item, own.title));
  const wanted = Object.hasOwn(collections, context) ? collections[context] : [];
  return wanted.flatMap((id) =>
    ADHKAR_CATEGORIES.flatMap(({ adhkar, title }) =>
      adhkar.filter((item) => item.id === id).map((item) => serverItem(item, title)),
    ),
  );
}

const serverItem = (item: AdhkarItem, category: string): ServerAdhkarItem => ({
  id: item.id,
  text_ar: item.text,
  text_nl: item.textNL,
  text_en: item.textEN,
  how_to_apply_ar: item.howTo,
  how_to_apply_nl: item.howToNL,
  how_to_apply_en: item.howToEN,
  reward_ar: item.reward,
  reward_nl: item.rewardNL,
  reward_en: item.rewardEN,
  translit_nl: item.id === WITHOUT_SOUND ? undefined : item.translit,
  category,
  repetitions: timesSaid[item.id] ?? item.count,
});

export const adhkar = {
  procedures: {},
  endpoints: [
    openEndpoint("GET /api/adhkar", z.object({ context: z.string().default("") }), ({ input }) =>
      itemsFor(input.context),
    ),
  ],
} satisfies Group;
