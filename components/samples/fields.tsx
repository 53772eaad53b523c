/*
 * Shows the fields for text, search, date and time, each with the form of value that it takes and
 * gives back.
 */
import { useState } from "react";
import { DatePicker } from "@/components/ui/date-picker";
import { LabelledInput } from "@/components/ui/labelled-field";
import { SearchField } from "@/components/ui/search-field";
import { TimePicker } from "@/components/ui/time-picker";
import { useTexts } from "@/lib/i18n/use-texts";

export function FieldsSample() {
  const { t, tx } = useTexts();
  // Shared by the first name field and the search field, so typing in one shows in the other. The
  // field with the error stands apart from it.
  const [name, setName] = useState("");
  // The date is a text of year, month and day; the time below is a pair of numbers.
  const [born, setBorn] = useState("2019-04-12");
  const [wakes, setWakes] = useState({ hour: 7, minute: 5 });
  const label = t("network.name");
  return (
    <>
      <LabelledInput label={label} value={name} onChangeText={setName} />
      <LabelledInput label={label} error={tx("Vul een naam in", "Enter a name", "أدخل الاسم")} />
      <SearchField value={name} onChangeText={setName} placeholder={tx("Zoeken", "Search", "بحث")} />
      <DatePicker label={tx("Geboren", "Born", "تاريخ الميلاد")} value={born} onChange={setBorn} />
      <TimePicker label={tx("Staat op", "Gets up", "وقت الاستيقاظ")} value={wakes} onChange={setWakes} />
    </>
  );
}
