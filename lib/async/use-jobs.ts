import { useRef, useState } from "react";

/** Runs a screen's jobs, each by a name of its own: a press while its job runs does nothing. */
export function useJobs<Name extends string>() {
  // The state only follows with the next drawing, and a second press may come before that.
  const started = useRef(new Set<Name>());
  const [running, setRunning] = useState<Name[]>([]);

  async function run(name: Name, job: () => Promise<void>) {
    if (started.current.has(name)) return;
    started.current.add(name);
    setRunning([...started.current]);
    await runThen(job, () => {
      started.current.delete(name);
      setRunning([...started.current]);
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
