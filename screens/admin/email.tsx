/*
 * Puts the settings of the weekly article e-mail, its sending and its log on one screen. Each of
 * the three parts stands by itself and takes no props from the screen, so settings that are slow
 * or fail to load leave the sending and the log in place.
 */
import { DigestForm } from "@/components/admin/messages/digest-form";
import { DigestLog } from "@/components/admin/messages/digest-log";
import { DigestSending } from "@/components/admin/messages/digest-sending";
import { RecordForm } from "@/components/admin/record-form";
import { LoadingNotice } from "@/components/ui/notices";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Text } from "@/components/ui/text";
import { useEmailSettings } from "@/lib/admin/use-email-settings";
import { useTexts } from "@/lib/i18n/use-texts";

/** The weekly e-mail with new articles. */
export default function EmailDigestScreen() {
  const { tx } = useTexts();
  return (
    <ScrollScreen title={tx("E-mail nieuwsbrief", "Email digest", "البريد")} gap={20}>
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
    </ScrollScreen>
  );
}

function Settings() {
  const { tx } = useTexts();
  const settings = useEmailSettings();
  // Neither savable nor failed is taken to mean still loading. A failure has to pass this line,
  // because RecordForm is what shows the failed text; testing canSave alone would leave the
  // loading notice up for good.
  if (!settings.canSave && !settings.hasFailed) return <LoadingNotice />;
  return (
    <RecordForm
      record={settings}
      failed={tx("Kon e-mailinstellingen niet laden.", "Could not load email settings.", "تعذّر تحميل إعدادات البريد.")}
    >
      <DigestForm settings={settings} />
    </RecordForm>
  );
}
