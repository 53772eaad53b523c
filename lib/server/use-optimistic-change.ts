import { useQueryClient } from "@tanstack/react-query";
import { getQueryKey } from "@trpc/react-query";
import type { InferQueryLikeData, InferQueryLikeInput } from "@trpc/react-query/shared";

/** Any query of ours, whatever it asks and answers. */
type Query = Parameters<typeof getQueryKey>[0] & { useQuery: unknown };

type KeyOf = (query: Query, input?: unknown, type?: "query") => readonly [readonly string[], unknown?];

export type OptimisticChange<Answer, Input> = {
  /** The answer as it will be once the server has made the change. */
  apply: (answer: Answer, input: Input) => Answer;
  /** Takes this one change back: the answer may hold later ones by now. `before` is what it was ahead of the change. */
  revert: (answer: Answer, input: Input, before: Answer) => Answer;
  /** After the change was taken back. */
  onFailure?: (error: unknown) => void;
};

/**
 * For `useMutation`: a change of a query's answer that shows at once, and goes back when the server refuses it. The
 * query loads again when the last pending change of it has ended, so that no answer from in between shows.
 */
export function useOptimisticChange<Asked extends Query, Input>(
  query: Asked,
  queryInput: InferQueryLikeInput<Asked>,
  { apply, revert, onFailure }: OptimisticChange<InferQueryLikeData<Asked>, Input>,
) {
  type Answer = InferQueryLikeData<Asked>;
  const cache = useQueryClient();
  const keyOf = getQueryKey as KeyOf;
  const all = keyOf(query);
  const name = all[0].join(".");

  return {
    meta: { changes: name },

    async onMutate(input: Input) {
      // By the time the change ends, the screen may ask for another day.
      const key = keyOf(query, queryInput, "query");
      // A reply that was under way would undo the change on the screen.
      await cache.cancelQueries({ queryKey: key });
      const before = cache.getQueryData<Answer>(key);
      if (before !== undefined) cache.setQueryData(key, apply(before, input));
      return { key, before };
    },

    onError(error: unknown, input: Input, changed: { key: readonly unknown[]; before?: Answer } | undefined) {
      const { key, before } = changed ?? {};
      if (key && before !== undefined) {
        cache.setQueryData<Answer>(key, (answer) => (answer === undefined ? answer : revert(answer, input, before)));
      }
      onFailure?.(error);
    },

    onSettled() {
      const pending = cache.isMutating({ predicate: ({ meta }) => meta?.changes === name });
      if (pending === 1) cache.invalidateQueries({ queryKey: all });
    },
  };
}
