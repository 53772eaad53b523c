/*
 * Starts the app and sets up what surrounds its screens. Loading the module registers the
 * notification and alarm handlers and holds the splash screen; RootLayout then makes the query
 * client, has its cache restored and kept, and passes it to AppBoundary and Providers. The update
 * parts and the notification lifecycle lie outside AuthGate, while the screens, the tab bar and
 * the prayer popup lie within it.
 */
import "../global.css";
import "@/components/ui/pressable-rule";
// In a browser it has to hear of a way back before the router does.
import "@/platform/back-button";
import { Stack } from "expo-router";
import * as SplashScreen from "expo-splash-screen";
import { StatusBar } from "expo-status-bar";
import { setBackgroundColorAsync } from "expo-system-ui";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { PrayerPopupModal } from "@/components/notifications/prayer-popup-modal";
import { AppBoundary } from "@/components/shell/app-boundary";
import { AuthGate } from "@/components/shell/auth-gate";
import { PersistentTabBar } from "@/components/shell/persistent-tab-bar";
import { Providers } from "@/components/shell/providers";
import { ScreenStack } from "@/components/shell/screen-stack";
import { UpdateCheck } from "@/components/updates/update-check";
import { UpdateProgressOverlay } from "@/components/updates/update-progress-overlay";
import { DAY_MS } from "@/constants/time";
import { useEmailRedirect } from "@/lib/gate/use-email-redirect";
import { mayShowNotification, routeAlarmTap } from "@/lib/notifier/listeners";
import { NotificationLifecycle } from "@/lib/notifier/notification-lifecycle";
import { createQueryClient } from "@/lib/server/query-client";
import { restoreQueryCache, setupQueryPersistence } from "@/lib/server/query-persistence";
import { useColors } from "@/lib/theme/theme-provider";
import { onAlarmTapped } from "@/platform/alarms";
import { removeSharedFiles } from "@/platform/files";
import { showNotificationsIf } from "@/platform/notifications";

// The tabs lie beneath every other screen, so that going back from a link ends on them.
export const unstable_settings = { anchor: "(tabs)" };

// At module level, not in an effect, so that both handlers are in place before a component is
// mounted.
showNotificationsIf(mayShowNotification);
onAlarmTapped(routeAlarmTap);
// An effect could come too late, with the splash screen already gone. A failure is swallowed, as
// it is no reason to stop the start.
SplashScreen.preventAutoHideAsync().catch(() => {});

export default function RootLayout() {
  const redirectIfEmailUnverified = useEmailRedirect();
  // Made inside the initializer, so that later renders keep the same client; a new one would begin
  // with an empty cache. It holds on to the redirect function of the first render, which therefore
  // has to go on working afterwards.
  const [queryClient] = useState(() => createQueryClient(redirectIfEmailUnverified));

  useEffect(() => {
    // Passes the moment one DAY_MS ago. Nothing waits for this, and its failure has no effect on
    // the rest of the start.
    removeSharedFiles(Date.now() - DAY_MS).catch(() => {});
    restoreQueryCache(queryClient);
    // What this returns is the effect's clean-up: React calls it on unmount, or before the effect
    // runs for another client.
    return setupQueryPersistence(queryClient);
  }, [queryClient]);

  return (
    <AppBoundary queryClient={queryClient}>
      <Providers queryClient={queryClient}>
        <UpdateCheck />
        <UpdateProgressOverlay />
        <NotificationLifecycle />
        <AuthGate>
          <View style={{ flex: 1 }}>
            <Screens />
          </View>
          <PersistentTabBar />
          <PrayerPopupModal />
        </AuthGate>
        <StatusBar style="auto" />
      </Providers>
    </AppBoundary>
  );
}

/**
 * Takes away the swipe, for screens that shouldn't be left by a stray gesture. It doesn't touch
 * other ways back, such as a call to the router.
 */
const noSwipeBack = { gestureEnabled: false };
/**
 * Without "as const" the two values would widen to string, which the screen options don't accept.
 */
const modal = { presentation: "modal", animation: "slide_from_bottom" } as const;

/** Screens that aren't named here have the defaults. */
function Screens() {
  const { background } = useColors();

  // The window behind the screens shows while one slides in.
  useEffect(() => {
    // Runs again when the theme brings another background. If it fails the window keeps the colour
    // it had, and the screens are drawn all the same.
    setBackgroundColorAsync(background).catch(() => {});
  }, [background]);

  return (
    <ScreenStack>
      <Stack.Screen name="(tabs)" />
      <Stack.Screen name="language-select" options={noSwipeBack} />
      <Stack.Screen name="age-check" options={noSwipeBack} />
      <Stack.Screen name="login" options={noSwipeBack} />
      <Stack.Screen name="forgot-password" options={{ animation: "slide_from_bottom" }} />
      <Stack.Screen name="permissions-setup" options={noSwipeBack} />
      <Stack.Screen name="oauth/callback" options={noSwipeBack} />
      <Stack.Screen name="details" options={modal} />
      <Stack.Screen name="ai-chat" options={modal} />
      <Stack.Screen name="chat-notes" options={modal} />
    </ScreenStack>
  );
}
