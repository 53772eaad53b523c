import "../global.css";
import "@/components/ui/pressable-rule";
import { QueryClientProvider } from "@tanstack/react-query";
import { Stack } from "expo-router";
import * as SplashScreen from "expo-splash-screen";
import { StatusBar } from "expo-status-bar";
import { setBackgroundColorAsync } from "expo-system-ui";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { AuthGate } from "@/components/shell/auth-gate";
import { ErrorBoundary } from "@/components/shell/error-boundary";
import { gatedScreen } from "@/components/shell/gated-screen";
import { PersistentTabBar } from "@/components/shell/persistent-tab-bar";
import { ToastHost } from "@/components/ui/toast-host";
import { UpdateCheck } from "@/components/updates/update-check";
import { UpdateProgressOverlay } from "@/components/updates/update-progress-overlay";
import { AgeGateProvider } from "@/lib/age-gate/age-gate-provider";
import { AppProvider } from "@/lib/app-state/app-provider";
import { AuthProvider } from "@/lib/auth/auth-provider";
import { I18nProvider } from "@/lib/i18n/i18n-provider";
import { startingMetrics } from "@/lib/navigation/insets";
import { useEmailRedirect } from "@/lib/navigation/use-email-redirect";
import { hasStoredNotificationEligibility } from "@/lib/notifications/eligibility";
import { NotificationLifecycle } from "@/lib/notifications/notification-lifecycle";
import { createQueryClient } from "@/lib/server/query-client";
import { restoreQueryCache, setupQueryPersistence } from "@/lib/server/query-persistence";
import { createTRPCClient, trpc } from "@/lib/server/trpc";
import { ThemeProvider, useColors } from "@/lib/theme/theme-provider";
import { showNotificationsIf } from "@/platform/notifications";

// The tabs lie beneath every other screen, so that going back from a link ends on them.
export const unstable_settings = { anchor: "(tabs)" };

showNotificationsIf(hasStoredNotificationEligibility);
SplashScreen.preventAutoHideAsync().catch(() => {});

export default function RootLayout() {
  const redirectIfEmailUnverified = useEmailRedirect();
  const [queryClient] = useState(() => createQueryClient(redirectIfEmailUnverified));
  const [trpcClient] = useState(createTRPCClient);

  useEffect(() => {
    restoreQueryCache(queryClient);
    return setupQueryPersistence(queryClient);
  }, [queryClient]);

  return (
    <ErrorBoundary>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={startingMetrics(initialWindowMetrics)}>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <trpc.Provider client={trpcClient} queryClient={queryClient}>
              <QueryClientProvider client={queryClient}>
                <I18nProvider>
                  <UpdateCheck />
                  <UpdateProgressOverlay />
                  <AgeGateProvider>
                    <AppProvider>
                      <AuthProvider>
                        <NotificationLifecycle />
                        <AuthGate>
                          <View style={{ flex: 1 }}>
                            <Screens />
                          </View>
                          <PersistentTabBar />
                        </AuthGate>
                      </AuthProvider>
                    </AppProvider>
                  </AgeGateProvider>
                  <ToastHost />
                </I18nProvider>
                <StatusBar style="auto" />
              </QueryClientProvider>
            </trpc.Provider>
          </GestureHandlerRootView>
        </SafeAreaProvider>
      </ThemeProvider>
    </ErrorBoundary>
  );
}

const noSwipeBack = { gestureEnabled: false };

/** Screens that aren't named here have the defaults. */
function Screens() {
  const { background } = useColors();

  // The window behind the screens shows while one slides in.
  useEffect(() => {
    setBackgroundColorAsync(background).catch(() => {});
  }, [background]);

  return (
    <Stack
      screenOptions={{
        contentStyle: { backgroundColor: background },
        headerShown: false,
        gestureEnabled: true,
        gestureDirection: "horizontal",
        animation: "slide_from_right",
      }}
      screenLayout={gatedScreen}
    >
      <Stack.Screen name="(tabs)" />
      <Stack.Screen name="language-select" options={noSwipeBack} />
      <Stack.Screen name="age-check" options={noSwipeBack} />
      <Stack.Screen name="login" options={noSwipeBack} />
      <Stack.Screen name="forgot-password" options={{ animation: "slide_from_bottom" }} />
      <Stack.Screen name="permissions-setup" options={noSwipeBack} />
      <Stack.Screen name="oauth/callback" options={noSwipeBack} />
    </Stack>
  );
}
