import { COUNTRIES } from "@/data/places";
import { distanceBetween } from "@/lib/location/distance";

type Point = { lat: number; lng: number };

const cities = Object.entries(COUNTRIES).flatMap(([country, { tz, cities }]) =>
  cities.map((city) => ({ ...city, tz: city.tz ?? tz, country })),
);

export type KnownCity = (typeof cities)[number];

export const findCity = (name: string) =>
  cities.find((city) => city.name.toLowerCase() === name.toLowerCase() || city.nameAr === name);

export const nearestCity = (point: Point): KnownCity =>
  cities.reduce((best, city) => (distanceBetween(point, city) < distanceBetween(point, best) ? city : best));
