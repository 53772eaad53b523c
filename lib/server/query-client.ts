import { MutationCache, QueryCache, QueryClient } from "@tanstack/react-query";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** The cache of all server data. Every call that fails is also handed to `onError`. */
export const createQueryClient = (onError?: (error: unknown) => void) =>
  new QueryClient({
    queryCache: new QueryCache({ onError }),
    mutationCache: new MutationCache({ onError }),
    defaultOptions: {
      queries: {
        refetchOnWindowFocus: false,
        retry: 1,
        staleTime: 5 * MINUTE,
        gcTime: DAY,
        networkMode: "offlineFirst",
      },
      // Offline a change fails at once, so that the screen can say so; else it would wait in silence.
      mutations: { networkMode: "always" },
    },
  });
