import type { QueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { ErrorBoundary } from "@/components/ui/error-boundary";

/** Keeps a way on where the whole app fails. A new try asks the server anew: what is kept may be why it failed. */
export function AppBoundary({ queryClient, children }: { queryClient: QueryClient; children: ReactNode }) {
  const startAnew = (retry: () => void) => {
    queryClient.removeQueries();
    retry();
  };
  return (
    <ErrorBoundary fallback={(error, retry) => <ErrorPage error={error} onRetry={() => startAnew(retry)} />}>
      {children}
    </ErrorBoundary>
  );
}

/** It lies outside the theme and the language, so that it works when they fail. */
const ErrorPage = ({ error, onRetry }: { error: Error | null; onRetry: () => void }) => (
  <View style={styles.screen}>
    <Text style={styles.sign}>⚠️</Text>
    <Text style={styles.title}>Er ging iets mis</Text>
    <Text style={styles.line}>Something went wrong</Text>
    <Text style={styles.message}>{error?.message || "Unknown error"}</Text>
    <Pressable role="button" onPress={onRetry} style={({ pressed }) => [styles.button, pressed && { opacity: 0.8 }]}>
      <Text style={styles.buttonText}>Probeer opnieuw / Try again</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24, backgroundColor: "#FFFFFF" },
  sign: { fontSize: 48 },
  title: { marginTop: 16, fontSize: 22, fontWeight: "700", color: "#1B4332" },
  line: { marginTop: 4, fontSize: 16, color: "#6B7B72" },
  message: { marginVertical: 20, fontSize: 14, textAlign: "center", color: "#DC2626" },
  button: {
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 24,
    borderRadius: 14,
    backgroundColor: "#1B4332",
  },
  buttonText: { fontSize: 16, fontWeight: "600", color: "#FFFFFF" },
});
