import { useColorScheme } from "@/lib/theme/theme-provider";

const MEANINGS = {
  light: {
    /** A day with an occasion; today. */
    gold: "#C4A35A",
    /** A day with an appointment. */
    blue: "#1565C0",
    done: "#16A34A",
    /** Something that collides with a prayer, or an innovation. */
    warning: { ground: "#FFF7ED", border: "#FDE68A", words: "#B45309" },
  },
  dark: {
    gold: "#D4B96A",
    blue: "#6CA8F0",
    done: "#4ADE80",
    warning: { ground: "#3A2A12", border: "#7A5A1E", words: "#FBBF6B" },
  },
} as const;

/** What colours mean in the planner. */
export const useMeanings = () => MEANINGS[useColorScheme()];

/** The colour that the user gave a plan; the darkest one would vanish on a dark ground. */
export function usePlanColor(color: string | null | undefined): `#${string}` | undefined {
  const isDark = useColorScheme() === "dark";
  if (!color) return undefined;
  return isDark && color === "#1B4332" ? "#52B788" : (color as `#${string}`);
}
