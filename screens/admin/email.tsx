import { DigestForm } from "@/components/admin/messages/digest-form";
import { DigestLog } from "@/components/admin/messages/digest-log";
import { DigestSending } from "@/components/admin/messages/digest-sending";
import { FailedNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Text } from "@/components/ui/text";
import { emailSettingsFromRow, isEmailSettingsRow } from "@/lib/admin/email-settings";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";

/** The weekly e-mail with new articles. */
export default function EmailDigestScreen() {
  const { tx } = useTexts();
  return (
    <ScreenContainer edges={["top", "left", "right", "bottom"]}>
      <ScreenHeader title={tx("E-mail nieuwsbrief", "Email digest", "البريد")} />
      <ScreenScroll gap={20}>
        <Text tone="muted">
          {tx(
            "De wekelijkse artikel-nieuwsbrief per e-mail — automatisch of handmatig verzonden naar website-abonnees.",
            "The weekly article digest email — sent automatically or manually to site subscribers.",
            "نشرة المقالات الأسبوعية عبر البريد الإلكتروني — تُرسل تلقائيًا أو يدويًا لمن اشترك عبر الموقع.",
          )}
        </Text>
        <Settings />
        <DigestSending />
        <DigestLog />
      </ScreenScroll>
    </ScreenContainer>
  );
}

function Settings() {
  const { tx } = useTexts();
  const { data, isError, isFetchedAfterMount, refetch } = trpc.admin.getEmailSettings.useQuery(undefined, {
    staleTime: 0,
    // A new reading replaces what was typed: only a save asks for one.
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
  if (isError || (data && !isEmailSettingsRow(data))) {
    return (
      <FailedNotice
        title={tx("Kon e-mailinstellingen niet laden.", "Could not load email settings.", "تعذّر تحميل إعدادات البريد.")}
        onRetry={refetch}
      />
    );
  }
  // A kept row may be older than what a colleague has saved since.
  if (!data || !isFetchedAfterMount) return <LoadingNotice />;
  return <DigestForm key={JSON.stringify(data)} saved={emailSettingsFromRow(data)} />;
}
