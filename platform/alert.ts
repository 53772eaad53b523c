import { Alert, type AlertButton } from "react-native";
import { SECOND_TAP } from "@/constants/second-tap";
import { runningAsRead } from "@/lib/i18n/bidi";

export type { AlertButton };

/** The system's own alert. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: "OK" }]) {
  // Many a title is a sign alone, such as "✓".
  const all = `${title} ${message ?? ""}`;
  const shownAt = Date.now();
  // Nobody reads as quickly: it was the second tap on what opened it, so it is asked again.
  const answer = (button: AlertButton) => () =>
    Date.now() - shownAt < SECOND_TAP.ms ? showAlert(title, message, buttons) : button.onPress?.();
  Alert.alert(
    runningAsRead(title, all),
    message && runningAsRead(message, all),
    buttons.map((button) => ({ ...button, onPress: answer(button) })),
  );
}
