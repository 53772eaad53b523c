import type { HaidDay } from "@/lib/haid/cycle-data";
import type { Samples } from "../../group";
import { dateBefore } from "../../sample-people";
import { cycles } from "./records";

/** Days ago on which her periods began, and how long they lasted. The last one goes on. */
const PERIODS = [
  [115, 6],
  [87, 7],
  [58, 6],
  [30, 6],
];

export function addSamples({ records, people: { mother }, now }: Samples) {
  const noted = (daysAgo: number, day?: Partial<HaidDay>): HaidDay => ({
    date: dateBefore(now, daysAgo),
    flow: "blood",
    color: null,
    ghusl: false,
    ...day,
  });
  const periods = PERIODS.flatMap(([began, length]) => [
    ...Array.from({ length }, (_, day) => noted(began - day)),
    noted(began - length, { flow: "dry", ghusl: true }),
  ]);
  Object.assign(cycles(records, mother), { enabled: true, days: [...periods, noted(2), noted(1)] });
}
