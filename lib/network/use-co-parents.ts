import { useAuth } from "@/lib/auth/auth-provider";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** With whom the signed-in user raises children, or is linked; read anew each time the screen is shown. */
export function useCoParents() {
  const { isAuthenticated } = useAuth();
  const query = trpc.links.coParents.useQuery(undefined, { ...useLive(), enabled: isAuthenticated });
  return { ...query, data: isAuthenticated ? query.data : undefined };
}
