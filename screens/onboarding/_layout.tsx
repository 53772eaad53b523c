/*
 * Stacks the onboarding screens without headers, sliding in from the right and swiped back
 * horizontally, with gatedScreen wrapped around each screen.
 */
import { Stack } from "expo-router";
import { gatedScreen } from "@/components/shell/gated-screen";

export default function OnboardingLayout() {
  return (
    <Stack
      screenLayout={gatedScreen}
      screenOptions={{
        headerShown: false,
        gestureEnabled: true,
        gestureDirection: "horizontal",
        animation: "slide_from_right",
      }}
    >
      <Stack.Screen name="index" />
      <Stack.Screen name="parent-profile" />
    </Stack>
  );
}
