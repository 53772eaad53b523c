import { useInView } from "@/lib/async/use-in-view";

/**
 * Options for a query that shows what others change: it asks each time its screen comes into view, and with a time also
 * again and again while it is. `trpc.links.directMessages.useQuery(input, useLive(5000))`
 */
export function useLive(everyMs?: number) {
  const inView = useInView();
  return { subscribed: inView, refetchInterval: everyMs ?? (false as const), staleTime: 0 };
}
