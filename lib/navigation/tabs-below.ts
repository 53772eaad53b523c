import { createContext, use } from "react";

/** Null outside all screens. */
export const TabsBelow = createContext<boolean | null>(null);

/** Whether the tabs stand below this screen, so that it doesn't reach the phone's own bar at the lower edge. */
export const useTabsBelow = () => use(TabsBelow) ?? false;
