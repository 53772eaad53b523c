import type { Codes } from "./codes";
import type { Controls } from "./controls";
import type { Trait } from "./plain-service";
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
  /** Makes it as plain as the app's own service may be. */
  traits?: Trait[];
};
