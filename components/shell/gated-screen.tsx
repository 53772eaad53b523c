import type { ReactElement } from "react";
import { View } from "react-native";
import { useGateOpen } from "@/lib/gate/use-gate";

type Screen = { route: { name: string }; children: ReactElement };

/** Routes that are navigators themselves: these stay mounted, or a link to one of their screens would be lost. */
export const NAVIGATORS = [
  "(tabs)",
  "admin",
  "child",
  "child-account",
  "child-profile",
  "community",
  "content",
  "detail",
  "details",
  "library",
  "newsletter",
  "onboarding",
  "specialist",
];

/** For `screenLayout` of a navigator: what its screens ask and show waits until nothing covers them. */
export function gatedScreen({ route, children }: Screen) {
  return NAVIGATORS.includes(route.name) ? children : <WhenGateOpen>{children}</WhenGateOpen>;
}

function WhenGateOpen({ children }: { children: ReactElement }) {
  return useGateOpen() ? children : <View />;
}
