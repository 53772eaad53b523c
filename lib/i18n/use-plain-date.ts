import { leftToRight } from "./bidi";
import { useTexts } from "./use-texts";

/** "2026-03-05" as it stands: behind Arabic words its parts would change places. */
export function usePlainDate() {
  const { isRTL } = useTexts();
  return (date: string) => (isRTL ? leftToRight(date) : date);
}
