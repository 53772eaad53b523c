/*
 * Turns the outlook of a cycle into at most three lines of text, and renders nothing visible when
 * none of the dates is known.
 */
import { Text } from "@/components/ui/text";
import type { CycleOutlook } from "@/lib/haid/outlook";
import { usePlainDate } from "@/lib/i18n/use-plain-date";
import { useTexts } from "@/lib/i18n/use-texts";

/** When purity, the next period and the fertile days are expected: a line for each that can be told. */
export function ExpectedDates({ outlook }: { outlook: CycleOutlook }) {
  const { tx } = useTexts();
  const plain = usePlainDate();
  // Purity needs only its own date, but the next period and the fertile days also need isForecast.
  // Purity can therefore stand alone, and a prediction that is filled in stays hidden while that
  // flag is off.
  const { expectedPurity, isForecast } = outlook;
  const { nextStart, fertile } = outlook.prediction;
  return (
    <>
      {expectedPurity && (
        <Text>
          {tx("Verwachte reinheid: ", "Expected purity: ", "الطهر المتوقَّع: ")}
          {plain(expectedPurity)}
        </Text>
      )}
      {isForecast && nextStart && (
        <Text>
          {tx("Volgende menstruatie: ", "Next period: ", "الحيضة القادمة: ")}
          {plain(nextStart)}
        </Text>
      )}
      {isForecast && fertile && (
        <Text>
          {tx("Vruchtbare dagen: ", "Fertile days: ", "أيام الخصوبة: ")}
          {fertile.map(plain).join(" — ")}
        </Text>
      )}
    </>
  );
}
