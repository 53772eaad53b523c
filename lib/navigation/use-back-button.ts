import { router, usePathname } from "expo-router";
import { useEffect, useEffectEvent } from "react";
import { Platform } from "react-native";
import { onBackButton } from "@/platform/back-button";
import { isHomePath, isTabPath } from "./tabs";

/** The phone's back button: from a tab to the home tab, from there out of the app, elsewhere one screen back. */
export function useBackButton() {
  const path = usePathname();
  const goBack = useEffectEvent(() => {
    // A browser finds its way from screen to screen itself.
    if (Platform.OS === "web" || isHomePath(path)) return false;
    if (isTabPath(path)) router.navigate("/(tabs)");
    else if (router.canGoBack()) router.back();
    else return false;
    return true;
  });
  // The listener that came last is asked first, so a screen's own way back goes before this one.
  useEffect(() => onBackButton(() => goBack()), []);
}
