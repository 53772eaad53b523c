import type { Codes } from "./codes";
import type { Controls } from "./controls";
import type { Records } from "./records";
import type { Store } from "./store";

/** What every procedure and endpoint works with. */
export type Service = {
  store: Store<Records>;
  codes: Codes;
  controls: Controls;
  /** Signs the session tokens. */
  secret: string;
  now: () => Date;
  log: (line: string) => void;
};
