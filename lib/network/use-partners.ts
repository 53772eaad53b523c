import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** The user's spouses, also those who haven't accepted yet; read anew each time the screen is shown. */
export function usePartnerList() {
  const { isAuthenticated } = useAuth();
  const reading = trpc.links.listPartners.useQuery(undefined, { ...useLive(), enabled: isAuthenticated });
  return { partners: isAuthenticated ? reading.data : undefined, reading };
}

/** The same; undefined until they are known. */
export const usePartners = () => usePartnerList().partners;
