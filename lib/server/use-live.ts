import { useInView } from "@/lib/async/use-in-view";

/**
 * Options for a query that shows what others write, such as a chat: it asks at once and then again and again, but only
 * while its screen is in view. `trpc.links.directMessages.useQuery(input, useLive(5000))`
 */
export function useLive(everyMs: number) {
  const inView = useInView();
  return { subscribed: inView, refetchInterval: everyMs, staleTime: 0 };
}
