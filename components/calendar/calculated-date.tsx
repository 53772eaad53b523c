import { Hint } from "@/components/ui/text";
import { noonOf } from "@/lib/calendar/dates";
import { awaitsAnnouncement, getIslamicDate } from "@/lib/calendar/hijri";
import { useTexts } from "@/lib/i18n/use-texts";

/** Stands by the days on which people fast or celebrate once the new moon has been announced; by others it is absent. */
export function CalculatedDate({ days }: { days: string[] }) {
  const { tx } = useTexts();
  if (!days.some((day) => awaitsAnnouncement(getIslamicDate(noonOf(day))))) return null;
  return (
    <Hint>
      {tx(
        "Islamitische data zijn hier berekend; de bekendmaking in uw omgeving telt.",
        "Islamic dates are calculated here; the announcement where you live counts.",
        "التواريخ الهجرية هنا محسوبة، والعبرة بما يُعلَن في بلدك.",
      )}
    </Hint>
  );
}
