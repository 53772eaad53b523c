import { usePathname } from "expo-router";
import { useGateOpen } from "@/lib/gate/use-gate";
import { showsPersistentBar } from "@/lib/navigation/tabs";
import { useColors } from "@/lib/theme/theme-provider";
import { TabBar } from "./tab-bar";

/** Keeps the tabs one tap away on the screens outside the tab group. */
export function PersistentTabBar() {
  const path = usePathname();
  const gateOpen = useGateOpen();
  const { background, border, muted } = useColors();

  if (!gateOpen || !showsPersistentBar(path)) return null;
  return <TabBar height={56} color={muted} style={{ backgroundColor: background, borderTopColor: border }} />;
}
