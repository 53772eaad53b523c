import type { HaidDay } from "@/lib/haid/cycle-data";
import type { Samples } from "../../group";
import { DAYS_SINCE_BIRTH, dateBefore } from "../../sample-people";
import { cycles } from "./records";

/** Days ago on which her periods began, and how long they lasted. The last one goes on. */
const PERIODS = [
  [115, 6],
  [87, 7],
  [58, 6],
  [30, 6],
];

export function addSamples({ records, people: { mother, newMother }, now }: Samples) {
  const noted = (daysAgo: number, day?: Partial<HaidDay>): HaidDay => ({
    date: dateBefore(now, daysAgo),
    flow: "blood",
    color: null,
    ghusl: false,
    ...day,
  });
  const bleeding = (began: number, length: number) => Array.from({ length }, (_, day) => noted(began - day));

  const periods = PERIODS.flatMap(([began, length]) => [
    ...bleeding(began, length),
    noted(began - length, { flow: "dry", ghusl: true }),
  ]);
  Object.assign(cycles(records, mother), { enabled: true, days: [...periods, ...bleeding(2, 2)] });

  Object.assign(cycles(records, newMother), {
    enabled: true,
    days: bleeding(DAYS_SINCE_BIRTH, DAYS_SINCE_BIRTH),
    settings: { birthDate: dateBefore(now, DAYS_SINCE_BIRTH), pregnantSince: dateBefore(now, DAYS_SINCE_BIRTH + 275) },
  });
}
