import { View, type ViewProps } from "react-native";
import { type Edge, SafeAreaView } from "react-native-safe-area-context";

type Props = ViewProps & { edges?: Edge[]; containerClassName?: string; safeAreaClassName?: string };

/** The frame of every full screen. The bottom is padded only where `edges` names it. */
export function ScreenContainer({
  children,
  edges = ["top", "left", "right"],
  className = "",
  containerClassName = "",
  safeAreaClassName = "",
  style,
  ...view
}: Props) {
  return (
    <View className={`fill themed ${containerClassName}`} {...view}>
      <SafeAreaView edges={edges} className={`fill ${safeAreaClassName}`} style={style}>
        <View className={`fill ${className}`}>{children}</View>
      </SafeAreaView>
    </View>
  );
}
