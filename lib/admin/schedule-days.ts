/** The days of a schedule as the server keeps them: "1,3,5", where 0 is Sunday. */
export const parseDaysCsv = (text?: string | null): string[] =>
  (text ?? "")
    .split(",")
    .map((day) => day.trim())
    .filter(Boolean);

/** Adds a day or takes it away. The last one stays, or the schedule would never run. */
export function toggleDayInCsv(text: string, day: string): string {
  const days = parseDaysCsv(text);
  if (!days.includes(day)) days.push(day);
  else if (days.length > 1) days.splice(days.indexOf(day), 1);
  return days.sort((one, other) => Number(one) - Number(other)).join(",");
}
