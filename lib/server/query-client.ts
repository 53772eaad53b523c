import { MutationCache, QueryCache, QueryClient } from "@tanstack/react-query";
import { DAY_MS, MINUTE_MS } from "@/constants/time";

/** The cache of all server data. Every call that fails is also handed to `onError`. */
export const createQueryClient = (onError?: (error: unknown) => void) =>
  new QueryClient({
    queryCache: new QueryCache({ onError }),
    mutationCache: new MutationCache({ onError }),
    // Offline a request fails, so that the screen can say so; else it would wait in silence.
    defaultOptions: {
      queries: {
        refetchOnWindowFocus: false,
        refetchOnReconnect: true,
        retry: 1,
        staleTime: 5 * MINUTE_MS,
        gcTime: DAY_MS,
        networkMode: "always",
      },
      mutations: { networkMode: "always" },
    },
  });
