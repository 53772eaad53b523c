import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { awaitsSecondTap } from "@/lib/dialogs/second-tap";
import { useSharedState } from "@/lib/store/shared-state";

/** What lies beneath dialogs and sheets: it takes no tap that was meant for one which has just closed. */
export function TapShield({ children }: PropsWithChildren) {
  const isShut = useSharedState(awaitsSecondTap);
  return (
    <View style={styles.whole} pointerEvents={isShut ? "none" : "auto"}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
