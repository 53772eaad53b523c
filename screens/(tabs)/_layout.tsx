/*
 * Lays out the tabs with a tab bar of its own, which gets the name of the current screen and the
 * number of unread messages. Each screen is drawn through gatedScreen, on the theme's background.
 * The unread count is asked of the server again and again, but only while someone is signed in and
 * the gate is open.
 */
import { Tabs } from "expo-router";
import { Platform, type ViewStyle } from "react-native";
import { gatedScreen } from "@/components/shell/gated-screen";
import { TabBar } from "@/components/shell/tab-bar";
import { useAuth } from "@/lib/auth/auth-provider";
import { useGateOpen } from "@/lib/gate/use-gate";
import { trpc } from "@/lib/server/trpc";
import { SchemeColors } from "@/lib/theme/colors";
import { useColors } from "@/lib/theme/theme-provider";

const UNREAD_EVERY_MS = 10_000;
const CURRENT = "#1B4332";
const OTHERS = "#9BA6A0";

export default function TabLayout() {
  const { background } = useColors();
  const unread = useUnreadCount();

  return (
    <Tabs
      initialRouteName="index"
      backBehavior="initialRoute"
      screenLayout={gatedScreen}
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        // Routes are compared by key with the one at the navigator's index; those that differ get
        // the covering style, which is false outside a browser and so changes nothing there.
        const isShown = routes[index].key === route.key;
        return { headerShown: false, sceneStyle: [{ backgroundColor: background }, !isShown && covered] };
      }}
      tabBar={({ state }) => (
        <TabBar
          height={62}
          color={OTHERS}
          current={{ screen: state.routes[state.index].name, color: CURRENT }}
          unread={unread}
          style={{ backgroundColor: "#FFFFFF", borderTopColor: SchemeColors.light.border }}
        />
      )}
    />
  );
}

/** The other tabs stay drawn beneath. In a browser, the keyboard would go through all of them. */
const covered = Platform.OS === "web" && ({ visibility: "hidden" } as ViewStyle);

function useUnreadCount() {
  const { isAuthenticated } = useAuth();
  const gateOpen = useGateOpen();
  const { data } = trpc.messages.totalUnread.useQuery(undefined, {
    enabled: isAuthenticated && gateOpen,
    refetchInterval: UNREAD_EVERY_MS,
  });
  // Gives 0 before the first answer, and also after a sign-out, when the query may still hold the
  // last count.
  return isAuthenticated ? (data ?? 0) : 0;
}
