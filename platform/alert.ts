import { Alert, type AlertButton } from "react-native";
import { runningAsRead } from "@/lib/i18n/bidi";
import { noteTap, SECOND_TAP_MS } from "./second-tap";

export type { AlertButton };

/** The system's own alert. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: "OK" }]) {
  // Many a title is a sign alone, such as "✓".
  const all = `${title} ${message ?? ""}`;
  const shownAt = performance.now();
  const answer = (button: AlertButton) => () => {
    const at = performance.now();
    // The next tap falls on what lies beneath, somewhere.
    noteTap({ control: button, at });
    // Nobody reads as quickly: it was the second tap on what opened it, so it is asked again.
    if (at - shownAt < SECOND_TAP_MS) showAlert(title, message, buttons);
    else button.onPress?.();
  };
  Alert.alert(
    runningAsRead(title, all),
    message && runningAsRead(message, all),
    buttons.map((button) => ({ ...button, onPress: answer(button) })),
  );
}
