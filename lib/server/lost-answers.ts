import { type Operation, TRPCClientError, type TRPCLink } from "@trpc/client";
import { observable, observableToPromise, tap } from "@trpc/server/observable";
import { HOUR_MS, SECOND_MS } from "@/constants/time";
import { withTimeout } from "@/lib/async/with-timeout";
import { isRecord } from "@/lib/store/records";
import type { AppRouter } from "@/server/router";
import { BOOK_LIST, CHECKS, type Check } from "./change-checks";
import { countClearings } from "./query-persistence";
import { authedFetch } from "./requests";

type Answer = { result: { type: "data"; data: unknown } };
type Send = (asked: Operation) => Promise<{ result: object }>;

/** Who waits for a change that got no answer has waited for long already. */
const LOOK_MS = 8 * SECOND_MS;

/** Who sends the same later than this means another one, such as today's task with the title of yesterday's. */
const REPEAT_MS = HOUR_MS;

/**
 * A change without an answer may have been made all the same. So before anybody is told that it failed, and before the
 * same is sent once more, this reads what there is: a change that is found there has succeeded.
 */
export const findLostAnswers: TRPCLink<AppRouter> = () => {
  const known = createKnownItems();
  /** Changes of which nobody knows whether they were made, and when they were first sent. */
  const open = new Map<string, number>();

  async function settle(change: Operation, check: Check<unknown>, send: Send) {
    const key = JSON.stringify([countClearings(), change.path, change.input]);
    const list = listOf(check.source, check.inputFor(change.input));
    const read = async () => {
      const items = await withTimeout(readItems(change, check, send), LOOK_MS);
      known.add(list, items);
      return items;
    };

    const tried = open.get(key) ?? Number.NEGATIVE_INFINITY;
    const isRepeat = known.now() - tried < REPEAT_MS;
    // Of a list that was never read nobody could tell later what is new in it.
    if (check.kind === "added" && !isRepeat && !known.hasRead(list)) await read().catch(() => {});
    const since = isRepeat ? tried : known.now();

    // While that can't be seen, sending it again could make it twice.
    const made = isRepeat && (await find().catch(unlessUnanswered));
    const answer = made || (await send(change).catch(recover));
    open.delete(key);
    return answer;

    async function recover(error: unknown) {
      if (isUnanswered(error)) open.set(key, since);
      // Deleting what has gone is refused, and so is registering once more.
      else if (check.kind === "added") throw error;
      const found = await find().catch(() => null);
      if (!found) throw error;
      return found;
    }

    /** What the change left behind; null when it wasn't made. */
    async function find() {
      const its = (await read()).filter((item) => check.isIt(item as never, change.input));
      if (check.kind === "gone") return its.length === 0 ? answerWith(undefined) : null;
      const found = its.find((item) => check.kind === "set" || known.isNew(list, item, since));
      return found === undefined ? null : answerWith(found);
    }
  }

  return ({ op, next }) => {
    if (op.type === "query")
      return next(op).pipe(tap({ next: (answer) => known.add(listOf(op.path, op.input), itemsIn(answer)) }));
    const check = (CHECKS as Record<string, Check<unknown> | undefined>)[op.path];
    if (!check) return next(op);

    return observable((observer) => {
      const session = countClearings();
      // Who has left meanwhile is told nothing, and neither is the next one.
      const tell = (news: () => void) => session === countClearings() && news();
      settle(op, check, (asked) => observableToPromise(next(asked))).then(
        (answer) =>
          tell(() => {
            observer.next(answer as Answer);
            observer.complete();
          }),
        (error) => tell(() => observer.error(TRPCClientError.from(error))),
      );
    });
  };
};

const answerWith = (data: unknown): Answer => ({ result: { type: "data", data } });

/** Absent where the server said nothing. */
const codeOf = (error: unknown): string | undefined =>
  error instanceof TRPCClientError ? error.data?.code : undefined;

const isUnanswered = (error: unknown) => codeOf(error) === undefined;

function unlessUnanswered(error: unknown): null {
  if (isUnanswered(error)) throw error;
  return null;
}

async function readItems(change: Operation, { source, inputFor }: Check<unknown>, send: Send): Promise<unknown[]> {
  if (source === BOOK_LIST) return (await authedFetch(BOOK_LIST)).json();
  const asked = { ...change, type: "query", path: source, input: inputFor(change.input) } as const;
  return send(asked).then(itemsIn, (error) => {
    if (codeOf(error) === "NOT_FOUND") return [];
    throw error;
  });
}

/** What a query answered, as a list. */
function itemsIn({ result }: { result: object }): unknown[] {
  const data = "data" in result ? result.data : null;
  return data === null || data === undefined ? [] : [data].flat();
}

/** The same list, however much of it is asked for. */
const listOf = (path: string, input: unknown) =>
  JSON.stringify([countClearings(), path, { ...(input as object | undefined), limit: undefined }]);

/** When each list was first read, and each of its items first seen. */
function createKnownItems() {
  const firstSeen = new Map<string, number>();
  let latest = 0;
  /** No two moments are the same, and none comes before an earlier one. */
  const now = () => {
    latest = Math.max(latest + 1, Date.now());
    return latest;
  };
  const keyOf = (list: string, item: unknown) => `${list} ${isRecord(item) && item.id}`;
  const wasSeen = (key: string, by: number) => (firstSeen.get(key) ?? Number.POSITIVE_INFINITY) < by;
  return {
    now,
    add(list: string, items: unknown[]) {
      const moment = now();
      for (const key of [list, ...items.map((item) => keyOf(list, item))]) {
        if (!firstSeen.has(key)) firstSeen.set(key, moment);
      }
    },
    hasRead: (list: string) => firstSeen.has(list),
    isNew: (list: string, item: unknown, since: number) => wasSeen(list, since) && !wasSeen(keyOf(list, item), since),
  };
}
