import { timeoutManager } from "@tanstack/react-query";

// Log lines are for a person watching a phone; in tests they would bury the failures.
for (const level of ["log", "info", "warn", "error"] as const) {
  console[level] = jest.fn();
}

// The query cache keeps an unused answer for a day; a finished run of tests doesn't wait for that.
timeoutManager.setTimeoutProvider({
  setTimeout: (job, delay) => setTimeout(job, delay).unref(),
  clearTimeout: (timer) => clearTimeout(timer as NodeJS.Timeout),
  setInterval: (job, delay) => setInterval(job, delay).unref(),
  clearInterval: (timer) => clearInterval(timer as NodeJS.Timeout),
});
