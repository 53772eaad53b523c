import { View, type ViewProps } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";
import { useTabsBelow } from "@/lib/navigation/tabs-below";

type Props = ViewProps & { edges?: Exclude<Edge, "bottom">[]; containerClassName?: string; safeAreaClassName?: string };

/** The frame of every full screen. It keeps clear of the phone's bar at the lower edge unless the tabs do so already. */
export function ScreenContainer({
  children,
  edges = ["top", "left", "right"],
  className = "",
  containerClassName = "",
  safeAreaClassName = "",
  style,
  ...view
}: Props) {
  const tabsBelow = useTabsBelow();
  return (
    <View className={`fill themed ${containerClassName}`} {...view}>
      <SafeAreaView
        edges={tabsBelow ? edges : [...edges, "bottom"]}
        className={`fill ${safeAreaClassName}`}
        style={style}
      >
        <View className={`fill ${className}`}>{children}</View>
      </SafeAreaView>
    </View>
  );
}
