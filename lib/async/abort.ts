import { withTimeout } from "./with-timeout";

/** Runs a request and breaks it off when it takes longer than the given time. It ends then, whatever it waits for. */
export async function withAbort<T>(limitMs: number, request: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const controller = new AbortController();
  try {
    return await withTimeout(request(controller.signal), limitMs);
  } catch (error) {
    controller.abort();
    throw error;
  }
}
