import type { HaidDay, HaidSettings } from "@/lib/haid/cycle-data";
import { keepPerAccount } from "../../records";

/** `enabled` is her consent: without it nothing else is kept. */
export type Cycle = { enabled: boolean; days: HaidDay[]; settings?: Partial<Omit<HaidSettings, "enabled">> };

/** A woman's days. */
export const cycles = keepPerAccount<Cycle>("cycle", { enabled: false, days: [] });
