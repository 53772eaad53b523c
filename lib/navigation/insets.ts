import type { Metrics } from "react-native-safe-area-context";

const LEAST_TOP = 16;
const LEAST_BOTTOM = 12;

const unknown: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 0, height: 0 },
};

/** The metrics that the first drawing starts with, before the platform has measured. */
export function startingMetrics(measured: Metrics | null): Metrics {
  const { insets, frame } = measured ?? unknown;
  return {
    frame,
    insets: { ...insets, top: Math.max(insets.top, LEAST_TOP), bottom: Math.max(insets.bottom, LEAST_BOTTOM) },
  };
}
