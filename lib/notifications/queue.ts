import { createSerialQueue } from "@/lib/async/serial";

/**
 * Every scheduler first takes back its own notifications and then plans them anew: two that interleave would leave
 * some twice. A job that waits here for another job of the queue would wait for ever.
 */
export const enqueue = createSerialQueue();

/** How many days ahead notifications are planned whose time differs from day to day; today is the first. */
const DAYS_AHEAD = { prayer: 7, islamic: 7, iman: 3, iqamah: 7 };

export type DatedScheduler = keyof typeof DAYS_AHEAD;

export const scheduleDays = (kind: DatedScheduler): number => DAYS_AHEAD[kind];
