import { z } from "zod";
import { distanceBetween } from "@/lib/location/distance";
import { findCity, type ListedCity, nearestCity } from "@/lib/location/places";
import { openProcedure } from "../../trpc";

export type Mosque = {
  name?: string;
  name_ar?: string;
  name_en?: string;
  street?: string;
  housenumber?: string;
  city?: string;
  country?: string;
  address?: string;
  lat: number;
  lon: number;
  distance_m?: number;
  phone?: string;
  website?: string;
  opening_hours?: string;
};

const NAMES = [
  ["Ar-Rahman", "الرحمن"],
  ["Al-Fath", "الفتح"],
  ["An-Nour", "النور"],
  ["As-Salam", "السلام"],
  ["At-Tawheed", "التوحيد"],
  ["Al-Ihsan", "الإحسان"],
  ["At-Taqwa", "التقوى"],
  ["Al-Hidaya", "الهداية"],
  ["As-Sunnah", "السنة"],
  ["Al-Furqan", "الفرقان"],
  ["Al-Ikhlas", "الإخلاص"],
  ["Ar-Rawda", "الروضة"],
];
/** By country; elsewhere the records lack a street. */
const STREETS: Record<string, string[]> = {
  Nederland: ["Parkweg", "Stationsstraat", "Molenlaan", "Marktplein", "Havenstraat"],
  "Verenigd Koninkrijk": ["Park Road", "Station Street", "Mill Lane", "Market Square", "Harbour Street"],
  Marokko: ["شارع الزيتون", "شارع السوق", "شارع المحطة", "شارع الحديقة", "شارع الميناء"],
};
const MOSQUES_A_CITY = 48;
const METRES_A_DEGREE = 111_320;
/** Spreads points evenly around a centre. */
const GOLDEN_ANGLE = 2.399963;

/** Made-up mosques around a city: few in its centre, more and farther apart outside. They are always the same ones. */
function mosquesAround(city: ListedCity): Omit<Mosque, "distance_m">[] {
  return Array.from({ length: MOSQUES_A_CITY }, (_, place) => {
    const [name, nameAr] = NAMES[place % NAMES.length];
    const away = (350 * (place + 1) ** 1.25) / METRES_A_DEGREE;
    const angle = place * GOLDEN_ANGLE;
    const streets = STREETS[city.country];
    const street = streets?.[place % streets.length];
    const housenumber = street && String(3 + 7 * place);
    return {
      name: `Moskee ${name}`,
      name_en: `${name} Mosque`,
      name_ar: `مسجد ${nameAr}`,
      street,
      housenumber,
      city: city.name,
      country: city.country,
      address: street ? `${street} ${housenumber}, ${city.name}` : city.name,
      lat: city.lat + away * Math.cos(angle),
      lon: city.lng + (away * Math.sin(angle)) / Math.cos((city.lat * Math.PI) / 180),
      // Few records are complete.
      ...(place % 3 === 0 && { phone: "020 000 0000" }),
      ...(place % 4 === 0 && { website: "www.example.org" }),
      ...(place % 4 === 2 && { opening_hours: "Mo-Su 05:00-23:00" }),
    };
  });
}

export const procedures = {
  /** A searched city wins over the point; without either there is nothing to find. */
  nearby: openProcedure
    .input(
      z.object({
        lat: z.number().min(-90).max(90),
        lon: z.number().min(-180).max(180),
        limit: z.union([z.literal(20), z.literal(40), z.literal(60), z.literal(100)], "must be 20, 40, 60 or 100"),
        radius_m: z.number().int().min(500).max(50_000),
        city: z.string().trim().min(1).optional(),
      }),
    )
    .query(({ input: { city: searched, lat, lon, limit, radius_m } }): Mosque[] => {
      const point = lat || lon ? { lat, lng: lon } : null;
      const city = searched ? findCity(searched) : point && nearestCity(point);
      if (!city) return [];
      const centre = searched || !point ? city : point;
      return mosquesAround(city)
        .map((mosque) => ({
          ...mosque,
          distance_m: Math.round(distanceBetween(centre, { lat: mosque.lat, lng: mosque.lon })),
        }))
        .filter(({ distance_m }) => distance_m <= radius_m)
        .sort((one, other) => one.distance_m - other.distance_m)
        .slice(0, limit);
    }),
};
