import { useEffect } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { leaveFor } from "@/lib/navigation/open-tab";

/** Leads a signed-in user who has no business on this screen to the family tab, once it is known who they are. */
export function useOnlyFor(isAllowed: boolean) {
  const { loading } = useAppState();
  const { isAuthenticated, leaving } = useAuth();
  const mustLeave = isAuthenticated && !leaving && !loading && !isAllowed;
  useEffect(() => {
    if (mustLeave) leaveFor("/(tabs)/family");
  }, [mustLeave]);
}
