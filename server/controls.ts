import { setTimeout as wait } from "node:timers/promises";
import { Refusal } from "./refusal";

/** One request as the server got it: a procedure's name and input, or an endpoint's path and body or query. */
export type Received = { name: string; input: unknown; email?: string };

/** What tests steer and read. It is reachable in the server's own process only, never over the network. */
export class Controls {
  received: Received[] = [];
  mailedCodes: { email: string; code: string }[] = [];
  oldestVersion: string | null = null;
  release: string | null = null;
  private failures = new Map<string, { times: number; refusal: Refusal }>();
  private delays = new Map<string, number>();

  constructor(private keepsCalls: boolean) {}

  /** Refuses every app below this version; null lets all in again. */
  refuseVersion(below: string | null) {
    this.oldestVersion = below;
  }

  /** Lets the next calls of a procedure ("profile.save") or an endpoint ("/auth/login") fail. */
  fail(name: string, times = 1, status = 500, message = "This call was made to fail.") {
    this.failures.set(name, { times, refusal: new Refusal(status, message) });
  }

  /** Makes every further answer of a procedure or an endpoint wait; 0 ends it. */
  delay(name: string, ms: number) {
    this.delays.set(name, ms);
  }

  /** The release that the updater finds; null for none. */
  offerRelease(version: string | null) {
    this.release = version;
  }

  /** Runs before every call. */
  async meet(call: Received) {
    if (this.keepsCalls) this.received.push(call);
    const ms = this.delays.get(call.name);
    // A test that is over doesn't wait for it.
    if (ms) await wait(ms, undefined, { ref: false });
    const failure = this.failures.get(call.name);
    if (!failure || failure.times < 1) return;
    failure.times--;
    throw failure.refusal;
  }
}
