/*
 * Shows the messages in their four kinds, and the notices for a list that is loading, has failed
 * or is empty.
 */
import { Message } from "@/components/ui/message";
import { EmptyNotice, FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { useTexts } from "@/lib/i18n/use-texts";

export function MessageSample() {
  const { tx } = useTexts();
  // The constant array keeps each kind as its own literal type, which Message can check; plain
  // strings would lose that.
  return (["info", "success", "warning", "error"] as const).map((kind) => (
    <Message key={kind} kind={kind} text={`${tx("Een bericht", "A message", "رسالة")} · ${kind}`} />
  ));
}

export function NoticesSample() {
  const { tx } = useTexts();
  return (
    <>
      <LoadingNotice />
      <FailedNotice onRetry={() => {}} />
      <EmptyNotice
        glyph="mail"
        title={tx("Nog geen berichten", "No messages yet", "لا توجد رسائل بعد")}
        hint={tx("Hier komt wat u ontvangt.", "What you receive comes here.", "يظهر هنا ما يصلك.")}
      />
    </>
  );
}
