import * as SplashScreen from "expo-splash-screen";
import { type ReactNode, useDeferredValue, useEffect } from "react";
import { View } from "react-native";
import { VersionBlockScreen } from "@/components/updates/version-block-screen";
import { GateOpenProvider, useGate } from "@/lib/gate/use-gate";
import { useSessionNotice } from "@/lib/gate/use-session-notice";
import { useBackButton } from "@/lib/navigation/use-back-button";
import { AnimatedSplash } from "./animated-splash";
import { LoadingScreen } from "./loading-screen";
import { UnreadRecordScreen } from "./unread-record-screen";

/**
 * Stands between the providers and the screens. The stack stays mounted under the covers,
 * because a router refuses to change the route of a stack that isn't there.
 */
export function AuthGate({ children }: { children: ReactNode }) {
  const { cover, finishSplash } = useGate();
  useSessionNotice(cover === null || cover === "unread");
  // The splash is drawn alone: the screens follow beneath it while it plays.
  const areScreensDue = useDeferredValue(true, false);
  useBackButton();

  useEffect(() => {
    SplashScreen.hideAsync().catch(() => {});
  }, []);

  if (cover === "update") return <VersionBlockScreen />;
  return (
    <GateOpenProvider value={cover === null}>
      <View style={{ flex: 1 }}>{areScreensDue && children}</View>
      {cover === "splash" && <AnimatedSplash onFinish={finishSplash} />}
      {cover === "loading" && <LoadingScreen />}
      {cover === "unread" && <UnreadRecordScreen />}
    </GateOpenProvider>
  );
}
