import type { HaidDay, HaidSettings } from "@/lib/haid/cycle-data";
import { keepPerAccount } from "../../records";

export type Cycle = { enabled: boolean; days: HaidDay[]; settings?: Partial<HaidSettings> };

/** A woman's days, which nobody but she reads here. */
export const cycles = keepPerAccount<Cycle>("cycle", { enabled: false, days: [] });
