/*
 * Turns what is known of a day into marks, once as dots and once as words. Both exports put the
 * same two questions to the planner, so a condition changed in one has to change in the other too,
 * or what is seen and what is read aloud part ways.
 */
import { StyleSheet, View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { hasOccasion } from "@/lib/planner/day-occasions";
import type { Planner } from "@/lib/planner/use-planner";
import { useMeanings } from "./colors";

type Days = Pick<Planner, "eventDays" | "isExcused">;
type Props = { planner: Days; day: string; small?: boolean };

/** Dots below a date: gold for an occasion, blue for an appointment. */
export function DayMarks({ day, planner: { eventDays, isExcused }, small = false }: Props) {
  const { gold, blue } = useMeanings();
  const size = small ? 4 : 6;
  // Half the side as radius makes a circle: 4 wide with radius 2, or 6 with 3.
  const dot = { width: size, height: size, borderRadius: size / 2 };
  // The row keeps a dot's height when a day has no marks, so cells don't jump.
  return (
    <View style={[styles.marks, { height: size }]}>
      {hasOccasion(day, isExcused(day)) && <View style={[dot, { backgroundColor: gold }]} />}
      {eventDays.has(day) && <View style={[dot, { backgroundColor: blue }]} />}
    </View>
  );
}

/** What the dots say, in words. */
export function useMarkWords({ eventDays, isExcused }: Days) {
  const { tx } = useTexts();
  // A mark that doesn't apply leaves false in the list, which the filter drops; a plain day gives
  // an empty array.
  return (day: string) =>
    [
      hasOccasion(day, isExcused(day)) && tx("bijzondere dag", "special day", "يوم مميز"),
      eventDays.has(day) && tx("afspraken", "appointments", "مواعيد"),
    ].filter(Boolean);
}

const styles = StyleSheet.create({
  marks: { flexDirection: "row", justifyContent: "center", gap: 3 },
});
