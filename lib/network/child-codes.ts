import type { Child } from "@/lib/app-state/types";

/** What a QR code says while there is nothing to show; the scanner refuses it. */
export const EMPTY_CODE = "empty";

/** Sunday first; the same in every language. */
const WEEKDAY_CODES = ["ZO", "MA", "DI", "WO", "DO", "VR", "ZA"];

/** The code that the phone makes for a child by itself: birth date, weekday and place in the list on the screen. */
export function getChildIdString(birthDate: string, index: number): string {
  // A calendar date has its weekday in every time zone.
  const weekday = new Date(`${birthDate}T00:00:00Z`).getUTCDay();
  return [birthDate.replaceAll("-", ""), WEEKDAY_CODES[weekday], String(index + 1).padStart(3, "0")].join("_");
}

/** What others find a child by: the server's code, or the phone's own while there is none. Null without a birth date. */
export const childCode = ({ publicId, birthDate }: Pick<Child, "publicId" | "birthDate">, index: number) =>
  publicId || (birthDate ? getChildIdString(birthDate, index) : null);
