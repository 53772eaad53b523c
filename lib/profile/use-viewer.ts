import { useAppState } from "@/lib/app-state/app-provider";

/** Who looks at the screen. Without a gender in the profile they count as a man, but aren't known to be one. */
export function useViewer() {
  const { gender } = useAppState().state.parentProfile;
  return { gender: gender || "man", isKnownMan: gender === "man" };
}
