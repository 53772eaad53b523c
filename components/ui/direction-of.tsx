import type { ReactNode } from "react";
import { isArabicText } from "@/lib/i18n/bidi";
import { OwnDirection } from "./use-direction";

/** Lets what it holds run in the direction of a text's own letters, such as an Arabic answer on a Dutch screen. */
export function DirectionOf({ text, children }: { text: string; children: ReactNode }) {
  return <OwnDirection value={isArabicText(text)}>{children}</OwnDirection>;
}
