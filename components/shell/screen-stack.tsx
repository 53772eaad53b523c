import { Stack } from "expo-router";
import type { ReactNode } from "react";
import { useColors } from "@/lib/theme/theme-provider";
import { gatedScreen } from "./gated-screen";

/** The navigator of the app and of each group of routes. Only screens whose options differ need to be its children. */
export function ScreenStack({ children }: { children?: ReactNode }) {
  const { background } = useColors();
  return (
    <Stack
      screenLayout={gatedScreen}
      screenOptions={{
        contentStyle: { backgroundColor: background },
        headerShown: false,
        gestureEnabled: true,
        gestureDirection: "horizontal",
        animation: "slide_from_right",
      }}
    >
      {children}
    </Stack>
  );
}
