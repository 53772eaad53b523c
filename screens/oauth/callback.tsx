/*
 * Shows a fixed notice with one button and does nothing by itself: it reads no parameters from the
 * link and starts no sign-in.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "@/components/ui/button";
import { Text } from "@/components/ui/text";
import { ThemedView } from "@/components/ui/themed-view";

/** Where an outdated sign-in link of a browser lands. It leads back to the login screen. */
export default function OAuthCallback() {
  // dismissTo goes back to a login screen that is already in the stack, or replaces this one if
  // there is none. Either way this notice doesn't stay behind to be returned to.
  const handleRetry = () => router.dismissTo("/login");
  return (
    <ThemedView style={{ flex: 1 }}>
      <SafeAreaView style={{ flex: 1, alignItems: "center", justifyContent: "center", padding: 24 }}>
        <View style={{ width: "100%", maxWidth: 340, gap: 16 }}>
          <Text align="center" style={{ fontSize: 56, lineHeight: 72 }}>
            ⚠️
          </Text>
          <Text size="title" tone="error" align="center">
            Verouderde inloglink
          </Text>
          <Text tone="muted" align="center">
            Start Google-inloggen opnieuw vanaf het inlogscherm.
          </Text>
          <Button title="Naar inloggen" onPress={handleRetry} />
        </View>
      </SafeAreaView>
    </ThemedView>
  );
}
