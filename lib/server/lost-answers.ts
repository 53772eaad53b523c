import { type Operation, TRPCClientError, type TRPCLink } from "@trpc/client";
import { observable, observableToPromise, tap } from "@trpc/server/observable";
import { withTimeout } from "@/lib/async/with-timeout";
import { isRecord } from "@/lib/store/records";
import type { AppRouter } from "@/server/router";
import { BOOK_LIST, CHECKS, type Check } from "./change-checks";
import { LOOK_MS } from "./patience";
import { countClearings } from "./query-persistence";
import { authedFetch } from "./requests";

type Answer = { result: { type: "data"; data: unknown } };
type Send = (asked: Operation) => Promise<{ result: object }>;

/** Something that was sent to be added to a list, and that no read of it has shown yet. */
type Addition = {
  list: string;
  isIt: Check["isIt"];
  /** What the list had shown before; absent where nobody can tell what is new in it. */
  before?: Set<unknown>;
  found?: unknown;
};

/**
 * A change without an answer may have been made all the same. So before anybody is told that it failed, this reads what
 * there is: a change that shows there has succeeded. What is added is also looked for before it is sent once more.
 */
export const findLostAnswers: TRPCLink<AppRouter> = () => {
  /** The ids of all that each list has shown. */
  const shown = new Map<string, Set<unknown>>();
  const open = new Map<string, Addition>();

  /** Whoever reads a list settles what was sent to it: the same after that is another one. */
  function see(list: string, items: unknown[]) {
    for (const [key, addition] of open) {
      if (addition.list !== list) continue;
      const { isIt, before } = addition;
      addition.found = before && items.find((item) => isIt(item as never) && !before.has(idOf(item)));
      if (addition.found || !before) open.delete(key);
    }
    shown.set(list, new Set([...(shown.get(list) ?? []), ...items.map(idOf)]));
  }

  async function read(change: Operation, check: Check, send: Send) {
    const items = await withTimeout(readItems(change, check, send), LOOK_MS);
    see(listOf(check.source, check.input), items);
    return items;
  }

  /** A message goes also where nobody can see whether the one before has arrived. */
  async function add(change: Operation, check: Check, send: Send) {
    const key = JSON.stringify([countClearings(), change.path, change.input]);
    const list = listOf(check.source, check.input);
    const earlier = open.get(key);
    if (earlier || !shown.has(list)) {
      await read(change, check, send).catch((error) => {
        if (earlier && check.kind === "added" && isUnanswered(error)) throw error;
      });
    }
    if (earlier?.found) return answerWith(earlier.found);

    // While nothing could be read, it keeps to what stood there before the first try.
    const { before } = open.get(key) ?? { before: shown.get(list) };
    const addition: Addition = { list, isIt: check.isIt, before };
    open.set(key, addition);
    try {
      const answer = await send(change);
      // The next read will show it, and nobody may take it for a second one: what is sent next waits for that read.
      addition.before = undefined;
      shown.delete(list);
      return answer;
    } catch (error) {
      if (!isUnanswered(error)) open.delete(key);
      else if (!addition.found) await read(change, check, send).catch(() => {});
      if (!addition.found) throw error;
      return answerWith(addition.found);
    }
  }

  /** Deleting what has gone is refused, and so is registering once more: a refusal isn't the last word either. */
  async function settle(change: Operation, checks: Check[], send: Send) {
    try {
      return await send(change);
    } catch (error) {
      const lists = await Promise.all(checks.map((check) => read(change, check, send))).catch(() => null);
      const found = checks.map(({ isIt }, place) => lists?.[place].find((item) => isIt(item as never)));
      const isMade = checks.every(({ kind }, place) => (kind === "set") === Boolean(found[place]));
      if (!lists || !isMade) throw error;
      return answerWith(found[0]);
    }
  }

  return ({ op, next }) => {
    if (op.type === "query")
      return next(op).pipe(tap({ next: (answer) => see(listOf(op.path, op.input), itemsIn(answer)) }));
    const describe = (CHECKS as Record<string, ((...of: unknown[]) => Check | Check[]) | undefined>)[op.path];
    if (!describe) return next(op);

    return observable((observer) => {
      const session = countClearings();
      // Who has left meanwhile is told nothing, and nothing more is sent in the name of the next one.
      const tell = (news: () => void) => session === countClearings() && news();
      const send: Send = (asked) => new Promise((resolve) => tell(() => resolve(observableToPromise(next(asked)))));
      const checks = [describe(op.input, op.context)].flat();
      const [check] = checks;
      const isAddition = check.kind === "added" || check.kind === "message";
      (isAddition ? add(op, check, send) : settle(op, checks, send)).then(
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

async function readItems(change: Operation, { source, input }: Check, send: Send): Promise<unknown[]> {
  if (source === BOOK_LIST) return (await authedFetch(BOOK_LIST)).json();
  return send({ ...change, type: "query", path: source, input }).then(itemsIn, (error) => {
    if (codeOf(error) === "NOT_FOUND") return [];
    throw error;
  });
}

/** What a query answered, as a list. */
function itemsIn({ result }: { result: object }): unknown[] {
  const data = "data" in result ? result.data : null;
  return data === null || data === undefined ? [] : [data].flat();
}

const idOf = (item: unknown) => isRecord(item) && item.id;

/** The same list, however much of it is asked for. */
const listOf = (path: string, input: unknown) =>
  JSON.stringify([countClearings(), path, { ...(input as object | undefined), limit: undefined }]);
