/*
 * Turns the user's confirmed links into a list of wives, with flags for how fresh it is: cached
 * links may show at once, but `isCurrent` waits for a fetch made since mounting.
 */
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import type { Wife } from "./rotation";

/** A husband's confirmed wives, and whether there are nights to divide. */
export function useWives() {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { gender } = useAppState().state.parentProfile;
  const { data, isPending, isSuccess, isFetching, isFetchedAfterMount } = trpc.links.listPartners.useQuery(undefined, {
    enabled: isAuthenticated,
    staleTime: 0,
  });
  const namelessWife = tx("Echtgenote", "Wife", "الزوجة");
  const wives: Wife[] = (data ?? [])
    .filter(({ confirmed }) => confirmed)
    .map(({ id, name }) => ({ id, name: name || namelessWife }));
  // A profile without a gender passes too. With fewer than two wives there is nothing to divide,
  // so `isSettled` stays false as well.
  const isAllowed = gender !== "vrouw" && wives.length >= 2;
  return {
    wives,
    isAllowed,
    isLoading: isPending && isFetching,
    isSettled: isAllowed && !isFetching,
    isCurrent: isSuccess && isFetchedAfterMount,
  };
}
