import { Alert, type AlertButton } from "react-native";
import { runningAsRead } from "@/lib/i18n/bidi";

export type { AlertButton };

/** The system's own alert. Without buttons it has the platform's single default one. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(runningAsRead(title), message && runningAsRead(message), buttons);
