import type { AlertButton } from "react-native";
import { isMostlyArabic } from "@/lib/i18n/bidi";
import { Colors, readableColors } from "@/lib/theme/colors";

export type { AlertButton };

export type ShownAlert = { title: string; message?: string; buttons: AlertButton[] };

/** Every alert of this run, newest last: tests read it and press its buttons. */
export const shownAlerts: ShownAlert[] = [];

export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: "OK" }]) {
  const alert = { title, message, buttons };
  shownAlerts.push(alert);
  if (typeof document !== "undefined") drawDialog(alert);
}

const REDRAWN_MS = 100;

function drawDialog({ title, message = "", buttons }: ShownAlert) {
  // The styling layer marks the page with the app's own scheme.
  const scheme = document.documentElement.classList.contains("dark") ? "dark" : "light";
  const { text: textColor, surface } = Colors[scheme];
  const { primary, error } = readableColors[scheme];

  const dialog = document.createElement("dialog");
  dialog.setAttribute("role", "alertdialog");
  dialog.setAttribute("aria-label", title);
  dialog.setAttribute("aria-description", message);
  // Many a title is a sign alone, such as "✓".
  dialog.dir = isMostlyArabic(`${title} ${message}`) ? "rtl" : "ltr";
  // As on the phone, an alert goes only by one of its buttons.
  dialog.setAttribute("closedby", "none");
  dialog.style.cssText = `border:0;border-radius:20px;padding:24px;width:min(320px,80vw);font:16px/1.5 system-ui,sans-serif;color:${textColor};background:${surface};box-shadow:0 12px 40px #0005`;

  const heading = document.createElement("strong");
  heading.textContent = title;
  heading.style.cssText = "display:block;font-size:18px";
  const text = document.createElement("p");
  text.textContent = message;
  text.style.cssText = "margin:8px 0 16px;white-space:pre-line;overflow-wrap:anywhere";

  const row = document.createElement("div");
  row.style.cssText = "display:flex;flex-wrap:wrap;justify-content:flex-end;gap:8px";
  for (const button of buttons) {
    const control = document.createElement("button");
    control.type = "button";
    control.textContent = button.text ?? "OK";
    const color = button.style === "destructive" ? error : primary;
    control.style.cssText = `min-height:48px;min-width:64px;padding:0 16px;border:0;border-radius:12px;background:none;font:600 16px system-ui,sans-serif;color:${color};cursor:pointer`;
    control.onclick = () => {
      dialog.close();
      button.onPress?.();
    };
    row.append(control);
  }

  dialog.append(heading, text, row);
  const asker = document.activeElement as HTMLElement | null;
  dialog.onclose = () => {
    dialog.remove();
    // A control that waits for the answer takes the keys back only when it has been drawn anew.
    setTimeout(() => document.activeElement === document.body && asker?.focus(), REDRAWN_MS);
  };
  document.body.append(dialog);
  dialog.showModal();
}
