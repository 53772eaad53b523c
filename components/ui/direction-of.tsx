import type { ReactNode } from "react";
import { isMostlyArabic } from "@/lib/i18n/bidi";
import { OwnDirection } from "./use-direction";

/** Lets what it holds run in the direction of most of a text's letters, such as an Arabic answer on a Dutch screen. */
export function DirectionOf({ text, children }: { text?: string; children: ReactNode }) {
  return <OwnDirection value={isMostlyArabic(text ?? "")}>{children}</OwnDirection>;
}
