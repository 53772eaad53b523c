import { Alert, type AlertButton } from "react-native";
import { runningAsRead } from "@/lib/i18n/bidi";

export type { AlertButton };

/** The system's own alert. Without buttons it has the platform's single default one. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[]) {
  // Many a title is a sign alone, such as "✓".
  const all = `${title} ${message ?? ""}`;
  Alert.alert(runningAsRead(title, all), message && runningAsRead(message, all), buttons);
}
