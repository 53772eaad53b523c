import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";

/** A supervisor as the server lists them; any field but the id may be missing. */
export type SpecialistListing = {
  id?: number;
  userId?: number;
  user?: { id: number; name: string };
  displayName?: string;
  city?: string;
  country?: string;
  /** In kilometres. */
  distance?: number;
  verified?: boolean;
  functionRoles?: string[];
  expertise?: string[] | string;
  bio?: string;
  phone?: string;
};

/** Those who are near the family's place; all of them while none is known. */
export function useSpecialists() {
  const { isAuthenticated } = useAuth();
  const { city, country, latitude, longitude } = useAppState().state.locationSettings;
  const place = { lat: Number(latitude) || 0, lon: Number(longitude) || 0, city: city ?? "", country: country ?? "" };
  const hasPlace = place.lat !== 0 || place.city !== "";
  const nearest = trpc.specialist.findNearest.useQuery(place, { enabled: isAuthenticated && hasPlace });
  const all = trpc.specialist.browse.useQuery(undefined, { enabled: isAuthenticated && !hasPlace });

  return {
    city: place.city,
    specialists: (nearest.data?.specialists ?? all.data ?? []) as SpecialistListing[],
    fallbackPhones: nearest.data?.fallbackPhones ?? [],
    isInCity: nearest.data?.matchType === "city",
    reading: hasPlace ? nearest : all,
    isSearching: nearest.isFetching || all.isFetching,
    searchAgain: () => {
      nearest.refetch();
      all.refetch();
    },
  };
}
