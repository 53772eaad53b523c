/*
 * Shows what the tracker expects of the cycle, the fasting days to make up, and a link to the
 * adhkaar tab. It reckons nothing itself, and each part without data is left out.
 */
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Hint, Text } from "@/components/ui/text";
import type { HaidText } from "@/lib/haid/texts";
import type { Tracker } from "@/lib/haid/tracker";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import { ExpectedDates } from "./expected-dates";

/** What is expected, and the fasts that she has to make up. */
export function PredictionsCard({ tracker, texts }: { tracker: Tracker; texts: HaidText }) {
  const { tx } = useTexts();
  // The warning below repeats the condition under which ExpectedDates shows the fertile days, so
  // the two appear and vanish together. Change one and the other has to follow, or a warning would
  // stand without its dates.
  const { outlook, toMakeUp } = tracker;
  return (
    <Card>
      <Text size="heading">{tx("Verwachtingen", "Predictions", "التقديرات")}</Text>
      <View style={{ gap: 4 }}>
        <ExpectedDates outlook={outlook} />
        {outlook.isForecast && outlook.prediction.fertile && <Hint>{`⚠ ${texts.fertileWarning}`}</Hint>}
      </View>
      {toMakeUp && (
        <Text>
          {tx("In te halen Ramadaan-dagen: ", "Ramadaan days to make up: ", "أيام قضاء رمضان: ")}
          {`${toMakeUp.days} (${toMakeUp.year})`}
        </Text>
      )}
      <Button
        kind="secondary"
        role="link"
        // The arrow doesn't go to a line of its own.
        title={tx(
          "Adhkaar voor de menstruerende vrouw\u00a0→",
          "Adhkaar for the menstruating woman\u00a0→",
          "أذكار الحائض والنفساء\u00a0←",
        )}
        onPress={() => openTab("/(tabs)/dhikri")}
      />
    </Card>
  );
}
