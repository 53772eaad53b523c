import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import { parseDaysCsv } from "@/lib/admin/schedule-days";
import { useTexts } from "@/lib/i18n/use-texts";

/** Sunday first, in Arabic for everybody who plans. */
const DAYS = ["الأحد", "الاثنين", "الثلاثاء", "الأربعاء", "الخميس", "الجمعة", "السبت"];

type Props = { daysOfWeek: string; onToggle: (day: string) => void };

/** The days of the week on which a message goes out. */
export function DayChips({ daysOfWeek, onToggle }: Props) {
  const { tx } = useTexts();
  const chosen = parseDaysCsv(daysOfWeek);
  return (
    <Row wrap gap={6} role="group" aria-label={tx("Dagen", "Days", "الأيام")}>
      {DAYS.map((name, day) => (
        <Chip key={name} title={name} selected={chosen.includes(String(day))} onPress={() => onToggle(String(day))} />
      ))}
    </Row>
  );
}
