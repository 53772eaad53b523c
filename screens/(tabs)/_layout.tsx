import { Tabs } from "expo-router";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { gatedScreen } from "@/components/shell/gated-screen";
import { HapticTab } from "@/components/shell/haptic-tab";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { useAuth } from "@/lib/auth/auth-provider";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { inReadingOrder, TABS, TABS_WITHOUT_BUTTON } from "@/lib/navigation/tabs";
import { useGateOpen } from "@/lib/navigation/use-gate";
import { trpc } from "@/lib/server/trpc";
import { useColors } from "@/lib/theme/theme-provider";

const UNREAD_EVERY_MS = 10_000;
const CURRENT = "#1B4332";
const OTHERS = "#9BA6A0";

export default function TabLayout() {
  const { t, isRTL } = useI18n();
  const bottom = Math.max(useSafeAreaInsets().bottom, 8);
  const { background } = useColors();
  const unread = useUnreadCount();

  return (
    <Tabs
      initialRouteName="index"
      backBehavior="initialRoute"
      screenLayout={gatedScreen}
      screenOptions={{
        sceneStyle: { backgroundColor: background },
        headerShown: false,
        tabBarButton: ({ ref: _, ...button }) => <HapticTab {...button} />,
        tabBarActiveTintColor: CURRENT,
        tabBarInactiveTintColor: OTHERS,
        tabBarLabelPosition: "below-icon",
        // Wide words get more room than short ones, or else they would be cut off.
        tabBarItemStyle: { flexGrow: 1, flexShrink: 1, flexBasis: "auto", paddingHorizontal: 0 },
        tabBarLabelStyle: { fontSize: 9, marginHorizontal: 0, writingDirection: isRTL ? "rtl" : "ltr" },
        tabBarStyle: { height: 62 + bottom, paddingBottom: bottom, paddingTop: 6, backgroundColor: "#FFFFFF" },
      }}
    >
      {inReadingOrder(TABS, isRTL).map((tab) => (
        <Tabs.Screen
          key={tab.screen}
          name={tab.screen}
          options={{
            title: t(tab.label),
            tabBarIcon: ({ color }) => (
              <View>
                <IconSymbol name={tab.icon} size={26} color={color} />
                {tab.screen === "messages" && unread > 0 && <UnreadBadge count={unread} />}
              </View>
            ),
          }}
        />
      ))}
      {TABS_WITHOUT_BUTTON.map((screen) => (
        <Tabs.Screen key={screen} name={screen} options={{ href: null }} />
      ))}
    </Tabs>
  );
}

function useUnreadCount() {
  const { isAuthenticated } = useAuth();
  const gateOpen = useGateOpen();
  const { data } = trpc.messages.totalUnread.useQuery(undefined, {
    enabled: isAuthenticated && gateOpen,
    refetchInterval: UNREAD_EVERY_MS,
  });
  return isAuthenticated ? (data ?? 0) : 0;
}

function UnreadBadge({ count }: { count: number }) {
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{count > 99 ? "99+" : count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: -4,
    right: -10,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#DC2626",
  },
  count: { fontSize: 11, lineHeight: 14, fontWeight: "700", color: "#FFFFFF" },
});
