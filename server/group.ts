import type { TRPCRouterRecord } from "@trpc/server";
import type { Language } from "@/lib/i18n/tx";
import type { Endpoint } from "./endpoint";
import type { Records } from "./records";
import type { People } from "./sample-family";

export type Samples = { records: Records; people: People; language: Language; now: Date };

/** What belongs together on the server, in a folder of its own: `groups/index.ts` names them all. */
export type Group = {
  /** The app calls them as `trpc.<group>.<procedure>`. */
  procedures: TRPCRouterRecord;
  /** For what the app asks for without tRPC. */
  endpoints?: Endpoint[];
  /** Gives the sample people what the group keeps for them. It is called once for each language that they speak. */
  addSamples?: (samples: Samples) => void;
};
