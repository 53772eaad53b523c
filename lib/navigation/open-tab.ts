import { type Href, router } from "expo-router";

/** Opens a tab. From a screen above the tabs it goes back to them: a second copy of them would open otherwise. */
export function openTab(tab: Href) {
  if (router.canDismiss()) router.dismissTo(tab);
  else router.navigate(tab);
}

/** Opens a route that comes from outside the screens, such as a notification's, on top of what is open. */
export function openRoute(route: Href) {
  if (String(route).startsWith("/(tabs)")) openTab(route);
  else router.push(route);
}

/** Where the place to pray by is chosen. */
export const openPlaceSettings = () => openTab({ pathname: "/(tabs)/settings", params: { section: "prayer" } });

/** Leaves this screen for a tab, for who has no business on it: the way back doesn't lead here again. */
export const leaveFor = (tab: Href) => (router.canDismiss() ? router.dismissTo(tab) : router.replace(tab));
