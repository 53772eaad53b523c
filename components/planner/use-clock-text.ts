/*
 * Makes a formatter that pads both parts before dig changes the figures, so hour 5 and minute 7
 * become 05:07 first.
 */
import { twoDigits } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";

/** "HH:MM" in the user's figures. */
export function useClockText() {
  const { dig } = useTexts();
  return ({ hour, minute }: { hour: number; minute: number }) => dig(`${twoDigits(hour)}:${twoDigits(minute)}`);
}
