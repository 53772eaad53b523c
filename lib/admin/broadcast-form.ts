import { COUNTRIES } from "@/data/places";
import type { BroadcastCategory } from "./broadcast-categories";
import type { BroadcastAudience } from "./broadcast-send";

export type CompletenessFlag = "incompletePersonal" | "incompleteAnalytical" | "incompleteChildren";

/** What was chosen and typed on the broadcast screen. */
export type BroadcastForm = {
  title: string;
  text: string;
  roles: string[];
  category: BroadcastCategory | null;
  countries: string[];
  /** They stay chosen while their country isn't. */
  cities: string[];
  gender: "vrouw" | "man" | null;
} & Record<CompletenessFlag, boolean>;

export const EMPTY_FORM: BroadcastForm = {
  title: "",
  text: "",
  roles: [],
  category: null,
  countries: [],
  cities: [],
  gender: null,
  incompletePersonal: false,
  incompleteAnalytical: false,
  incompleteChildren: false,
};

/** A tap on a ready-made audience. The second one lets go of it, and leaves the rest as it is. */
export function applyCategory(form: BroadcastForm, category: BroadcastCategory): BroadcastForm {
  if (form.category?.key === category.key) return { ...form, category: null };
  return {
    ...form,
    category,
    incompletePersonal: category.key === "incompletePersonal",
    incompleteAnalytical: category.key === "incompleteAnalytical",
    incompleteChildren: category.key === "incompleteChildren",
    title: (category.sendReady && category.titleAr) || "",
    text: (category.sendReady && category.bodyAr) || "",
  };
}

/** The cities of the chosen countries. */
export const offeredCities = (countries: string[]): string[] =>
  countries
    .flatMap((country) => COUNTRIES[country].cities.map(({ name }) => name))
    .sort((one, other) => one.localeCompare(other));

export function audienceOf(form: BroadcastForm): BroadcastAudience {
  const offered = offeredCities(form.countries);
  return {
    countries: form.countries,
    cities: form.cities.filter((city) => offered.includes(city)),
    incompletePersonal: form.incompletePersonal,
    incompleteAnalytical: form.incompleteAnalytical,
    incompleteChildren: form.incompleteChildren,
    ...(form.gender && { gender: form.gender }),
    ...(form.category?.key === "notLinkedSpouse" && { notLinkedSpouse: true as const }),
  };
}
