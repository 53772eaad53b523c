import { useEffect, useRef, useState } from "react";

/**
 * Runs a screen's jobs, each by a name of its own: a press does nothing while its job runs, nor before what came of it is
 * drawn.
 */
export function useJobs<Name extends string>() {
  /** By name, whether it has ended: the state only follows with the next drawing, and a second press may come before. */
  const started = useRef(new Map<Name, boolean>());
  const [running, setRunning] = useState<Name[]>([]);
  useEffect(() => {
    for (const [name, hasEnded] of started.current) {
      if (hasEnded && !running.includes(name)) started.current.delete(name);
    }
  }, [running]);

  async function run(name: Name, job: () => Promise<void>) {
    if (started.current.has(name)) return;
    started.current.set(name, false);
    setRunning((now) => [...now, name]);
    await runThen(job, () => {
      started.current.set(name, true);
      setRunning((now) => now.filter((each) => each !== name));
    });
  }

  return { run, isRunning: (name: Name) => running.includes(name) };
}

async function runThen(job: () => Promise<void>, end: () => void) {
  try {
    await job();
  } finally {
    end();
  }
}

/** The same for a screen with a single job. */
export function useBusy() {
  const jobs = useJobs<"job">();
  return { busy: jobs.isRunning("job"), run: (job: () => Promise<void>) => jobs.run("job", job) };
}
