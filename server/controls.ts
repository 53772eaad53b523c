import { Refusal } from "./refusal";

/** One request as the server got it: a procedure's name and input, or an endpoint's path and body or query. */
export type Received = { name: string; input: unknown; email?: string };

/** What tests steer and read. It is reachable in the server's own process only, never over the network. */
export class Controls {
  received: Received[] = [];
  mailedCodes: { email: string; code: string }[] = [];
  oldestVersion: string | null = null;
  release: string | null = null;
  /** From the range that is kept free for films and examples; the empty text for none. */
  supportWhatsapp = "+44 7700 900123";
  private failures = new Map<string, { times: number; refusal: Refusal }>();
  private held = new Map<string, Promise<void>>();
  /** How many calls wait until a test lets them go on. */
  waiting = 0;

  constructor(private keepsCalls: boolean) {}

  /** Refuses every app below this version; null lets all in again. */
  refuseVersion(below: string | null) {
    this.oldestVersion = below;
  }

  /** Lets the next calls of a procedure ("profile.save") or an endpoint ("/auth/login") fail. */
  fail(name: string, times = 1, status = 500, message = "This call was made to fail.") {
    this.failures.set(name, { times, refusal: new Refusal(status, message) });
  }

  /** Makes the next call of a procedure or an endpoint wait, until the test runs what this gives. */
  hold(name: string): () => void {
    let letGo = () => {};
    this.held.set(
      name,
      new Promise((resolve) => {
        letGo = resolve;
      }),
    );
    return letGo;
  }

  /** The release that the updater finds; null for none. */
  offerRelease(version: string | null) {
    this.release = version;
  }

  /** Runs before every call. */
  async meet(call: Received) {
    if (this.keepsCalls) this.received.push(call);
    const held = this.held.get(call.name);
    if (held) {
      this.held.delete(call.name);
      this.waiting++;
      await held;
      this.waiting--;
    }
    const failure = this.failures.get(call.name);
    if (!failure || failure.times < 1) return;
    failure.times--;
    throw failure.refusal;
  }
}
