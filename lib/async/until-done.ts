import { MINUTE_MS } from "@/constants/time";

/** Does a job at once, and each minute again until it succeeds. Gives the way to stop. */
export function untilDone(job: () => Promise<unknown>): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;
  const run = () =>
    job().catch(() => {
      if (!isOver) timer = setTimeout(run, MINUTE_MS);
    });
  run();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
