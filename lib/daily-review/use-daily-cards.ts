import { useUtcToday } from "@/lib/calendar/use-today";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useOptimisticChange } from "@/lib/server/use-optimistic-change";
import { toggleDeedDone } from "./review";

/** How a card stands: an account without one sees nothing in its place. */
export type CardState = "loading" | "absent" | "failed" | "ready";

type Query = { isFetching: boolean; error: { data?: { code: string } | null } | null };

const stateOf = ({ isFetching, error }: Query, hasData: boolean): CardState => {
  if (isFetching && !hasData) return "loading";
  if (error?.data?.code === "NOT_FOUND") return "absent";
  return hasData ? "ready" : "failed";
};

/** Today's questions, and the answers once they are given. The server counts its days in UTC. */
export function useReviewDay() {
  const { language: lang } = useTexts();
  const date = useUtcToday();
  const query = trpc.dailyDiagnostic.getToday.useQuery({ lang, date }, { staleTime: 0 });
  // Without its questions there is nothing to answer, and the day would be over once that is sent.
  const isWhole = query.data?.questions?.every(({ options }) => options);
  const day = isWhole && query.data?.date === date ? query.data : undefined;
  return {
    day,
    state: stateOf(query, day !== undefined),
    isAnswered: Boolean(day?.answers),
    /** The first answer of the server has come, or won't come. */
    isSettled: !query.isLoading,
    reload: () => query.refetch(),
  };
}

/** Today's deeds. A tick shows at once, and goes back when the server refuses it. */
export function useDeeds() {
  const { language: lang } = useTexts();
  const input = { lang, date: useUtcToday() };
  const query = trpc.dailyDeeds.getToday.useQuery(input);
  const { mutate, isPending, isError, variables } = trpc.dailyDeeds.toggle.useMutation(
    useOptimisticChange(trpc.dailyDeeds.getToday, input, {
      apply: (day, { deedId, done }: { deedId: string; done: boolean }) => ({
        ...day,
        deeds: toggleDeedDone(day.deeds, deedId, done),
      }),
      // Whatever it shows by now: another tick of it may have come in between.
      revert: (day, { deedId, done }) => ({ ...day, deeds: toggleDeedDone(day.deeds, deedId, !done) }),
    }),
  );
  const deeds = query.data?.deeds;
  return {
    deeds: deeds ?? [],
    state: stateOf(query, deeds !== undefined),
    /** The deed whose tick is on its way. */
    pendingId: isPending ? variables.deedId : null,
    failed: isError,
    toggle: (deedId: string, done: boolean) => mutate({ deedId, done }),
    reload: () => query.refetch(),
  };
}
