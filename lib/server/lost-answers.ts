import { TRPCClientError, type TRPCLink } from "@trpc/client";
import { observable, observableToPromise, tap } from "@trpc/server/observable";
import { SECOND_MS } from "@/constants/time";
import { withTimeout } from "@/lib/async/with-timeout";
import { isRecord } from "@/lib/store/records";
import type { AppRouter } from "@/server/router";
import { BOOK_LIST, CHECKS, type Check } from "./change-checks";
import { countClearings } from "./query-persistence";
import { authedFetch } from "./requests";

/** Who waits for a change that got no answer has waited for long already. */
const LOOK_MS = 8 * SECOND_MS;

const checkOf = (path: string) => (CHECKS as Record<string, Check<unknown> | undefined>)[path];

/** Absent where the server said nothing. */
const codeOf = (error: unknown): string | undefined =>
  error instanceof TRPCClientError ? error.data?.code : undefined;

const isUnanswered = (error: unknown) => codeOf(error) === undefined;

/**
 * A change without an answer may have been made all the same. So before anybody is told that it failed, and before the
 * same is sent once more, this reads what there is: a change that is found there has succeeded.
 */
export const findLostAnswers: TRPCLink<AppRouter> = () => {
  const known = createKnownItems();
  /** Changes of which nobody knows whether they were made, and since when. */
  const open = new Map<string, number>();

  return ({ op, next }) => {
    const { type, path, input } = op;
    if (type === "query") return next(op).pipe(tap({ next: (sent) => known.add(path, itemsIn(sent)) }));
    const check = type === "mutation" && checkOf(path);
    if (!check) return next(op);

    async function readItems({ source, inputFor }: Check<unknown>): Promise<unknown[]> {
      if (source === BOOK_LIST) return (await authedFetch(BOOK_LIST)).json();
      const asked = { ...op, type: "query", path: source, input: inputFor(input) } as const;
      return observableToPromise(next(asked)).then(itemsIn, (error) => {
        if (codeOf(error) === "NOT_FOUND") return [];
        throw error;
      });
    }

    /** What the change left behind; null when it wasn't made. */
    async function find(change: Check<unknown>, since: number) {
      const items = await withTimeout(readItems(change), LOOK_MS);
      const its = items.filter((item) => change.isIt(item as never, input));
      if (change.kind === "gone") return its.length === 0 ? { data: undefined } : null;
      const one = its.find((item) => change.kind === "set" || !known.had(change.source, item, since));
      return one === undefined ? null : { data: one };
    }

    async function settle(change: Check<unknown>) {
      const key = JSON.stringify([countClearings(), path, input]);
      const earlier = open.get(key);
      const since = earlier ?? known.now();
      const sendOnce = () => observableToPromise(next(op));
      const conclude = <T>(outcome: T) => {
        open.delete(key);
        return outcome;
      };

      if (earlier !== undefined) {
        // While that can't be seen, sending it again could make it twice.
        const found = await find(change, since).catch((error) => {
          if (isUnanswered(error)) throw error;
        });
        if (found) return conclude(asAnswer(found));
      }
      try {
        return conclude(await sendOnce());
      } catch (error) {
        if (isUnanswered(error)) open.set(key, since);
        // Removing what has gone is refused, and so is registering once more.
        else if (change.kind === "added") throw error;
        const found = await find(change, since).catch(() => null);
        if (!found) throw error;
        return conclude(asAnswer(found));
      }
    }

    return observable((observer) => {
      settle(check).then(
        (answer) => {
          observer.next(answer);
          observer.complete();
        },
        (error) => observer.error(TRPCClientError.from(error)),
      );
    });
  };
};

const asAnswer = ({ data }: { data: unknown }) => ({ result: { type: "data" as const, data } });

/** What a query answered, as a list. */
function itemsIn({ result }: { result: object }): unknown[] {
  const data = "data" in result ? result.data : null;
  return data === null || data === undefined ? [] : [data].flat();
}

/** When an item was first seen among the answers to a query. */
function createKnownItems() {
  const firstSeen = new Map<string, number>();
  let moment = 0;
  const keyOf = (path: string, item: unknown) => (isRecord(item) && "id" in item ? `${path} ${item.id}` : null);
  return {
    now: () => moment,
    add(path: string, items: unknown[]) {
      moment++;
      for (const item of items) {
        const key = keyOf(path, item);
        if (key && !firstSeen.has(key)) firstSeen.set(key, moment);
      }
    },
    had(path: string, item: unknown, since: number) {
      const key = keyOf(path, item);
      return key !== null && (firstSeen.get(key) ?? Number.POSITIVE_INFINITY) <= since;
    },
  };
}
