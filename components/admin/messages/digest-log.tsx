/*
 * Lists earlier sends of the digest with their mode, outcome, time and number of recipients. The
 * rows come from the `emailLog` query, which the sending buttons invalidate after a send, so a new
 * one shows up without reopening the screen. Codes from the server are turned into words by two
 * tables, and unknown codes are shown as they are.
 */
import { ActivityIndicator } from "react-native";
import { ListRow } from "@/components/ui/list-row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useDateWords } from "@/lib/calendar/use-date-words";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useReadableColors } from "@/lib/theme/theme-provider";

/**
 * Texts stand in the order Dutch, English, Arabic, as `tx` takes them.
 */
const MODES: Record<string, Texts> = {
  test: ["Test", "Test", "تجربة"],
  all: ["Iedereen", "Everyone", "للجميع"],
};
const STATUSES: Record<string, Texts> = {
  sent: ["Verzonden", "Sent", "أُرسلت"],
  partial: ["Deels verzonden", "Partially sent", "أُرسلت جزئيًّا"],
  failed: ["Mislukt", "Failed", "فشلت"],
  empty: ["Geen ontvangers", "No recipients", "لا مستلمين"],
};

/** The digests that were sent. */
export function DigestLog() {
  const { tx } = useTexts();
  const { accent } = useReadableColors();
  const { words } = useDateWords();
  // With `staleTime: 0` a cached log counts as outdated at once, so opening the screen asks the
  // server again. If that refetch fails, rows that were already loaded stay visible below the
  // error.
  const { data: sends, isLoading, isError } = trpc.admin.emailLog.useQuery(undefined, { staleTime: 0 });
  // `Object.hasOwn` keeps a key such as "constructor" from finding an inherited property, which
  // `tx` could not spread. A code without an entry, like the "—" that stands in for an absent
  // mode, is returned unchanged.
  const named = (names: Record<string, Texts>, key: string) => (Object.hasOwn(names, key) ? tx(...names[key]) : key);
  return (
    <>
      <SectionTitle
        title={tx("Verzendlog", "Send log", "سجلّ الإرسال")}
        hint={tx(
          "Eerdere verzendingen, hun soort en het aantal ontvangers.",
          "Past sends, their mode, and how many recipients each reached.",
          "عمليات الإرسال السابقة، نوعها، وعدد من وصلتهم.",
        )}
      />
      {isLoading && <ActivityIndicator color={accent} />}
      {isError && (
        <Text tone="error">
          {tx("Kon het verzendlog niet laden.", "Could not load the send log.", "تعذّر تحميل سجلّ الإرسال.")}
        </Text>
      )}
      {!isError && sends?.length === 0 && (
        <Text tone="muted">{tx("Nog geen verzendingen.", "No sends yet.", "لا توجد عمليات إرسال بعد.")}</Text>
      )}
      {sends?.map(({ id, mode = "—", status = "—", sentAt, recipientCount = 0 }) => (
        <ListRow
          key={id ?? sentAt}
          title={`${named(MODES, mode)} · ${named(STATUSES, status)}`}
          hint={words(sentAt, { dateStyle: "medium", timeStyle: "short" })}
          value={tx(`${recipientCount} ontvangers`, `${recipientCount} recipients`, `${recipientCount} مستلمًا`)}
        />
      ))}
    </>
  );
}
