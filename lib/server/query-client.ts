import { MutationCache, QueryCache, QueryClient } from "@tanstack/react-query";
import { DAY_MS, MINUTE_MS } from "@/constants/time";

type Refusal = { data?: { code?: string } | null };

/** Our server itself says that there is no such thing for this user: it may have been there until now. */
export const isTakenAway = (error: Refusal) => ["NOT_FOUND", "FORBIDDEN"].includes(error.data?.code ?? "");

/** For a query that a screen makes beside what its user asked for: its refusal leads nowhere. */
export const BESIDE = { meta: { isBeside: true } };

/** The cache of all server data. Every other call that fails is also handed to `onError`. */
export const createQueryClient = (onError?: (error: unknown) => void) =>
  new QueryClient({
    queryCache: new QueryCache({
      onError(error, query) {
        // Any other failure leaves on the screen what was read before.
        if (isTakenAway(error as Refusal)) query.setState({ data: undefined });
        if (!query.meta?.isBeside) onError?.(error);
      },
    }),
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
