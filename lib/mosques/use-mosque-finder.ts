/*
 * Keeps what a mosque search depends on, the point, city, radius and limit, and gives a screen the
 * answer with the means to change it. The phone is located on mounting; a new point or city
 * changes the query's input, which makes it fetch. When the server fails, earlier answers in the
 * query cache stand in.
 */
import { useQueryClient } from "@tanstack/react-query";
import { getQueryKey } from "@trpc/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useBusy } from "@/lib/async/use-jobs";
import { openPermissionSettings } from "@/lib/permissions/settings-pages";
import { trpc } from "@/lib/server/trpc";
import { isRefusedForGood } from "@/platform/permissions";
import { type Mosque, type MosqueSearch, rememberedMosques } from "./mosques";
import { findSearchPoint, knownPoint, type PointFound } from "./search-point";

/** Finds mosques around a point, or in a city once one is searched. */
export function useMosqueFinder() {
  const { latitude, longitude } = useAppState().state.locationSettings;
  // The saved place lets the search begin before the phone is located; later changes to the
  // setting don't move the point.
  const [point, setPoint] = useState(() => knownPoint(latitude, longitude));
  const [lastFound, setLastFound] = useState<PointFound | null>(null);
  const [city, setCity] = useState("");
  const [radius, setRadius] = useState(5000);
  const [limit, setLimit] = useState<MosqueSearch["limit"]>(40);
  const { busy: locating, run } = useBusy();

  // The zeros only fill the required fields: without a point, nothing is asked unless a city is
  // set.
  const search = { lat: point?.lat ?? 0, lon: point?.lng ?? 0, limit, radius_m: radius, city: city || undefined };
  const { reload, ...answer } = useAnswer(search, Boolean(point || city));

  const locate = () =>
    run(async () => {
      const found = await findSearchPoint();
      setLastFound(found);
      // A string is a reason, not a place; the previous point then stays in use.
      if (typeof found !== "string") setPoint(found);
    });
  const locateFirst = useEffectEvent(locate);
  useEffect(() => {
    locateFirst();
  }, []);

  async function refresh() {
    setCity("");
    await locate();
    // The point may have come out the same, which starts no request by itself.
    await reload();
  }

  async function allowLocation() {
    if (await isRefusedForGood("location").catch(() => false)) await openPermissionSettings("location");
    await locate();
  }

  /** Another city is asked for by itself; the same one, once more. */
  function searchCity(name: string) {
    setCity(name.trim());
    // An unchanged name leaves the query's input as it was, so it must be asked again explicitly.
    if (name.trim() === city) reload();
  }

  // A refusal is reported even when a saved point exists, an unknown position only without one. A
  // searched city silences both.
  const withoutPlace = !city && (lastFound === "refused" || (lastFound === "unknown" && !point));
  return {
    ...answer,
    /** Why there is nothing to search around. */
    missing: withoutPlace ? lastFound : null,
    radius,
    setRadius,
    limit,
    setLimit,
    locating,
    refresh,
    reload,
    allowLocation,
    searchCity,
  };
}

/** The server's answer to a search; while it can't be reached, what earlier answers tell. */
function useAnswer(search: MosqueSearch, enabled: boolean) {
  const client = useQueryClient();
  const { data, isError, isFetching } = trpc.mosques.nearby.useQuery(search, { enabled });
  const queryKey = getQueryKey(trpc.mosques.nearby);

  const failed = enabled && isError && !isFetching;
  // The key carries no input, so it matches the answers to all searches; those without data are
  // dropped.
  const earlier = () =>
    client.getQueriesData<Mosque[]>({ queryKey }).flatMap(([, mosques]) => (mosques ? [mosques] : []));
  const mosques = data ?? (failed ? rememberedMosques(earlier(), search) : undefined);

  return { mosques, failed, reload: () => client.invalidateQueries({ queryKey }) };
}

export type MosqueFinder = ReturnType<typeof useMosqueFinder>;
