import type { Group, Samples } from "../../group";
import { dateBefore } from "../../sample-people";
import { procedures } from "./procedures";
import { cycles } from "./records";

/** Her period began two days ago. */
function addSamples({ records, people: { mother }, now }: Samples) {
  const tracker = cycles(records, mother);
  tracker.enabled = true;
  tracker.days = [2, 1].map((days) => ({ date: dateBefore(now, days), flow: "blood", color: null, ghusl: false }));
}

export const cycle = { procedures, addSamples } satisfies Group;
