import { cubicBezier } from "@/platform/moving-view";

export const easeOut = cubicBezier(1 / 3, 1, 2 / 3, 1);
export const easeIn = cubicBezier(1 / 3, 0, 2 / 3, 0);
/** Passes the end a little and settles. */
export const easeOutBack = cubicBezier(1 / 3, 1.367, 2 / 3, 1);
export const swing = cubicBezier(0.4, 0, 0.2, 1);
