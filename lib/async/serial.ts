export type SerialQueue = <T>(job: () => Promise<T>) => Promise<T>;

/** Runs jobs one after another; a job that fails doesn't stop the ones behind it. */
export function createSerialQueue(): SerialQueue {
  let last: Promise<unknown> = Promise.resolve();
  return (job) => {
    const run = last.then(job, job);
    last = run.catch(() => {});
    return run;
  };
}

/** Runs a job once for all calls that come while it waits for its turn; what they changed before is there by then. */
export function createSharedRun<T>(job: () => Promise<T>, inTurn = createSerialQueue()): () => Promise<T> {
  let waiting: Promise<T> | null = null;
  return () => {
    waiting ??= inTurn(() => {
      waiting = null;
      return job();
    });
    return waiting;
  };
}

/** A queue for each key: jobs of one key wait for each other, jobs of different keys don't. */
export function createKeyedQueue() {
  const queues = new Map<string, { run: SerialQueue; waiting: number }>();
  return async <T>(key: string, job: () => Promise<T>): Promise<T> => {
    const queue = queues.get(key) ?? { run: createSerialQueue(), waiting: 0 };
    queues.set(key, queue);
    queue.waiting++;
    try {
      return await queue.run(job);
    } finally {
      queue.waiting--;
      if (queue.waiting === 0) queues.delete(key);
    }
  };
}
