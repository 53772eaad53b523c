import type { DayStatus } from "@/lib/haid/classify";
import { useColorScheme, useColors } from "@/lib/theme/theme-provider";

export const HAID_STATUS_COLORS: Record<DayStatus, string> = {
  haid: "#DC2626",
  nifas: "#B45309",
  istihada: "#7C3AED",
  tuhr_pending_ghusl: "#0EA5E9",
  tuhr: "transparent",
};

/** The same colours where they are letters that have to be read on the ground of a scheme. */
const letters: Record<"light" | "dark", Partial<Record<DayStatus, string>>> = {
  light: { ...HAID_STATUS_COLORS, tuhr_pending_ghusl: "#0369A1", tuhr: undefined },
  dark: { haid: "#F87171", nifas: "#F59E0B", istihada: "#B794F6", tuhr_pending_ghusl: "#38BDF8" },
};

export function useStatusLetters() {
  const scheme = useColorScheme();
  const { text } = useColors();
  return {
    ofStatus: (status: DayStatus) => letters[scheme][status] ?? text,
    ofAdvisory: letters[scheme].nifas,
  };
}
