import { type ReactNode, use } from "react";
import { KeyboardAvoidingView, Platform } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** Fills the rest of a screen, and leaves room for the keyboard. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  // The keyboard's place is counted from the top of the window, what stands on a screen from below the status bar.
  const insets = use(SafeAreaInsetsContext);
  return (
    <KeyboardAvoidingView
      style={{ flex: 1 }}
      behavior={Platform.OS === "web" ? undefined : "padding"}
      keyboardVerticalOffset={insets?.top}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
