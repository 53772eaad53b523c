import { type ReactElement, use } from "react";
import { View } from "react-native";
import { ErrorFrame } from "@/components/ui/error-frame";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useGateOpen } from "@/lib/gate/use-gate";
import { standsAboveTabs } from "@/lib/navigation/tabs";
import { TabsBelow } from "@/lib/navigation/tabs-below";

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
  return (
    <KnowsTabsBelow route={route.name}>
      {NAVIGATORS.includes(route.name) ? children : <WhenGateOpen>{children}</WhenGateOpen>}
    </KnowsTabsBelow>
  );
}

/** The outermost route decides for all that is in it. */
function KnowsTabsBelow({ route, children }: { route: string; children: ReactElement }) {
  const outer = use(TabsBelow);
  return <TabsBelow value={outer ?? standsAboveTabs(`/${route}`)}>{children}</TabsBelow>;
}

function WhenGateOpen({ children }: { children: ReactElement }) {
  return useGateOpen() ? <ErrorFrame within={failedScreen}>{children}</ErrorFrame> : <View />;
}

const failedScreen = (card: ReactElement) => (
  <ScreenContainer>
    <ScreenScroll centered>{card}</ScreenScroll>
  </ScreenContainer>
);
