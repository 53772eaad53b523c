import { type QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { type ReactNode, useState } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { DirectedView } from "@/components/ui/directed-view";
import { ToastHost } from "@/components/ui/toast-host";
import { AgeGateProvider } from "@/lib/age-gate/age-gate-provider";
import { AppProvider, type AppRecord, useAppState } from "@/lib/app-state/app-provider";
import { useAskedDeletion } from "@/lib/auth/asked-deletion";
import { AuthProvider } from "@/lib/auth/auth-provider";
import { useClearing } from "@/lib/auth/clearing";
import { I18nProvider } from "@/lib/i18n/i18n-provider";
import type { Language } from "@/lib/i18n/tx";
import { startingMetrics } from "@/lib/navigation/insets";
import { useFormerSpouses } from "@/lib/network/former-spouses";
import { syncLanguageToServer } from "@/lib/profile/sync-language";
import { createTRPCClient, trpc } from "@/lib/server/trpc";
import { ThemeProvider } from "@/lib/theme/theme-provider";
import { followTouches } from "@/platform/own-taps";
import { refreshWidgetsOnAdhan } from "@/widgets/background";
import { refreshAllWidgets } from "@/widgets/refresh";
import { useFollowCorrections } from "./follow-corrections";

/** What every screen can count on, also in tests. `record` is for those alone: the app has one for its whole run. */
export function Providers({
  queryClient,
  record,
  children,
}: {
  queryClient: QueryClient;
  record?: AppRecord;
  children: ReactNode;
}) {
  const [trpcClient] = useState(createTRPCClient);
  return (
    <ThemeProvider>
      <SafeAreaProvider initialMetrics={startingMetrics(initialWindowMetrics)}>
        <GestureHandlerRootView style={{ flex: 1 }} {...followTouches}>
          <trpc.Provider client={trpcClient} queryClient={queryClient}>
            <QueryClientProvider client={queryClient}>
              <I18nProvider onLanguage={followLanguage} onNumerals={refreshWidgetsOnAdhan}>
                <DirectedView>
                  <AgeGateProvider>
                    <AppProvider record={record}>
                      <AuthProvider>
                        <FamilyChanges />
                        <UnfinishedPartings />
                        {children}
                      </AuthProvider>
                    </AppProvider>
                  </AgeGateProvider>
                  <ToastHost />
                </DirectedView>
              </I18nProvider>
            </QueryClientProvider>
          </trpc.Provider>
        </GestureHandlerRootView>
      </SafeAreaProvider>
    </ThemeProvider>
  );
}

/** What is drawn or written outside the app's own screens changes its language too. */
function followLanguage(language: Language) {
  refreshAllWidgets().catch(() => {});
  syncLanguageToServer(language);
}

/** What the phone keeps of somebody follows what becomes of them. */
function FamilyChanges() {
  const { state, userId } = useAppState();
  useFollowCorrections(state.children, userId);
  useFormerSpouses();
  return null;
}

/** What an account had removed goes on until nothing of it is left. */
function UnfinishedPartings() {
  useAskedDeletion();
  useClearing();
  return null;
}
