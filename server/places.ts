import { COUNTRIES } from "@/data/places";

const EARTH_RADIUS_M = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

export type Point = { lat: number; lon: number };

export function distanceInMetres(from: Point, to: Point): number {
  const half =
    Math.sin(radians(to.lat - from.lat) / 2) ** 2 +
    Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * Math.sin(radians(to.lon - from.lon) / 2) ** 2;
  return 2 * EARTH_RADIUS_M * Math.asin(Math.min(1, Math.sqrt(half)));
}

const cities = Object.entries(COUNTRIES).flatMap(([country, { tz, cities }]) =>
  cities.map((city) => ({
    name: city.name,
    nameAr: city.nameAr,
    lat: city.lat,
    lon: city.lng,
    tz: city.tz ?? tz,
    country,
  })),
);

export type KnownCity = (typeof cities)[number];

export const findCity = (name: string) =>
  cities.find((city) => city.name.toLowerCase() === name.trim().toLowerCase() || city.nameAr === name.trim());

export const nearestCity = (point: Point): KnownCity =>
  cities.reduce((best, city) => (distanceInMetres(point, city) < distanceInMetres(point, best) ? city : best));
