import { inOnePiece, leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";

/** "2026-03-05" as it stands and in one piece: behind Arabic words its parts would change places. */
export function usePlainDate() {
  const { isRTL } = useTexts();
  return (date: string) => (isRTL ? leftToRight(inOnePiece(date)) : inOnePiece(date));
}
