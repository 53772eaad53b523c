/*
 * Lists what the recurring schedules have sent, with audience, time and number of people reached.
 * It fetches nothing itself: the caller passes the reports, and the rows keep their order. An
 * empty list gives a short text instead.
 */
import { ListRow } from "@/components/ui/list-row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { categoryLabel } from "@/lib/admin/broadcast-categories";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * `category` is a plain string here, not one of the known keys, and `categoryLabel` turns it into
 * the title. `id` is the React key and has to be unique. A `recipientCount` left undefined is
 * shown as 0.
 */
type Report = { id: number; category: string; sentAt: string; recipientCount: number };

/** What the schedules have sent. */
export function SendReports({ reports }: { reports: readonly Report[] }) {
  const { tx } = useTexts();
  const { words } = useDateWords();
  return (
    <>
      <SectionTitle
        title={tx("Verzendrapporten", "Send reports", "تقارير الإرسال")}
        hint={tx(
          "De laatst daadwerkelijk verzonden terugkerende berichten en hoeveel mensen elk bericht bereikte.",
          "The latest recurring messages actually sent, and how many people each one reached.",
          "آخر الرسائل المتكررة التي أُرسلت فعليًا، وعدد من وصلتهم كل رسالة.",
        )}
      />
      {reports.length === 0 && (
        <Text tone="muted">{tx("Nog niets verzonden.", "Nothing sent yet.", "لا توجد عمليات إرسال بعد.")}</Text>
      )}
      {reports.map(({ id, category, sentAt, recipientCount = 0 }) => (
        <ListRow
          key={id}
          title={tx(...categoryLabel(category))}
          hint={words(sentAt, { dateStyle: "medium", timeStyle: "short" })}
          value={tx(`${recipientCount} gebruikers`, `${recipientCount} users`, `${recipientCount} مستخدمًا`)}
        />
      ))}
    </>
  );
}
