import { type ReactNode, use } from "react";
import { KeyboardAvoidingView, Modal, Platform, Pressable, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useOwnBack } from "@/lib/navigation/use-own-back";
import { ThemeVariables } from "@/lib/theme/theme-provider";
import { passedByKeys } from "@/platform/control-keys";
import { useOwnTaps } from "@/platform/own-taps";
import { DirectedView } from "./directed-view";

type Props = {
  visible: boolean;
  /** The phone's back button. */
  onBack?: () => void;
  onTapOutside?: () => void;
  place: "middle" | "bottom";
  /** What a browser's screen readers hear first. */
  title?: string;
  children?: ReactNode;
};

const NO_BARS = { top: 0, bottom: 0, left: 0, right: 0 };

/** The dimmed screen behind a dialog or sheet. What it holds keeps clear of the phone's bars and of the keyboard. */
export function Overlay({ visible, onBack, onTapOutside, place, title, children }: Props) {
  const { top, bottom, left, right } = use(SafeAreaInsetsContext) ?? NO_BARS;
  // A phone's modal hears the button itself, a browser's doesn't.
  useOwnBack(visible, () => onBack?.());
  // A sheet goes on behind the lower bar, and keeps its own content clear of it.
  const marginBottom = place === "bottom" ? 0 : bottom;

  return (
    <Modal
      aria-label={title}
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBack}
    >
      <ThemeVariables>
        <DirectedView>
          <KeyboardAvoidingView
            style={styles.overlay}
            behavior={Platform.OS === "web" ? undefined : "padding"}
            // The keyboard covers the lower bar, for which there is room already.
            keyboardVerticalOffset={-bottom}
          >
            <Outside onTap={onTapOutside} />
            <View
              style={[styles[place], { marginTop: top, marginBottom, marginLeft: left, marginRight: right }]}
              pointerEvents="box-none"
            >
              {children}
            </View>
          </KeyboardAvoidingView>
        </DirectedView>
      </ThemeVariables>
    </Modal>
  );
}

/** It comes with each opening, as all that can be tapped on it. */
const Outside = ({ onTap }: { onTap?: () => void }) => (
  <Pressable style={StyleSheet.absoluteFill} onPress={useOwnTaps(() => onTap?.())} aria-hidden {...passedByKeys} />
);

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: "#00000080" },
  middle: { flex: 1, justifyContent: "center", padding: 20 },
  bottom: { flex: 1, justifyContent: "flex-end" },
});
