import type { ReactNode } from "react";
import { KeyboardAvoidingView, Modal, Platform, Pressable, StyleSheet } from "react-native";
import { ThemeVariables } from "@/lib/theme/theme-provider";
import { ownTaps } from "@/platform/own-taps";

type Props = {
  visible: boolean;
  /** The phone's back button. */
  onBack?: () => void;
  onTapOutside?: () => void;
  place: "middle" | "bottom";
  children?: ReactNode;
};

/** The dimmed screen behind a dialog or sheet. What it holds stays above the keyboard. */
export function Overlay({ visible, onBack, onTapOutside, place, children }: Props) {
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onBack}
    >
      <ThemeVariables>
        <KeyboardAvoidingView
          style={[styles.overlay, place === "middle" ? styles.middle : styles.bottom]}
          behavior={Platform.OS === "web" ? undefined : "padding"}
        >
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={ownTaps(() => onTapOutside?.())}
            aria-hidden
            tabIndex={-1}
          />
          {children}
        </KeyboardAvoidingView>
      </ThemeVariables>
    </Modal>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: "#00000080" },
  bottom: { justifyContent: "flex-end" },
  middle: { justifyContent: "center", padding: 20 },
});
