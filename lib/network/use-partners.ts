import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** The user's spouses, also those who haven't accepted yet; read anew each time the screen is shown. */
export function usePartnerList() {
  const { isAuthenticated } = useAuth();
  const reading = trpc.links.listPartners.useQuery(undefined, { ...useLive(), enabled: isAuthenticated });
  // The service may answer null for an empty list.
  const partners = reading.data === null ? [] : reading.data;
  return { partners: isAuthenticated ? partners : undefined, reading };
}

/** The same; undefined until they are known. */
export const usePartners = () => usePartnerList().partners;
