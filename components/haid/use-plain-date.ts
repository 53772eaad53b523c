import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";

/** Behind a hyphen it keeps a date from going on in the next line. */
const WORD_JOINER = "\u2060";

/** "2026-03-05" as it stands and in one piece: behind Arabic words its parts would change places. */
export function usePlainDate() {
  const { isRTL } = useTexts();
  return (date: string) => {
    const whole = date.replaceAll("-", `-${WORD_JOINER}`);
    return isRTL ? leftToRight(whole) : whole;
  };
}
