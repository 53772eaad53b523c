/*
 * Shows a row of durations in hours, where the number is the value and the translated text only
 * its title.
 */
import { useState } from "react";
import { ChoiceRow } from "@/components/ui/choice-row";
import { useTexts } from "@/lib/i18n/use-texts";

export function ChoiceRowSample() {
  const { tx } = useTexts();
  const [hours, setHours] = useState(8);
  const options = [4, 8, 12, 24].map((value) => ({ value, title: tx(`${value} uur`, `${value} hours`, `${value} س`) }));
  return <ChoiceRow label={tx("Duur", "Duration", "المدة")} options={options} value={hours} onChange={setHours} />;
}
