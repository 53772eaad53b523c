import { TextLink } from "@/components/ui/text-link";
import { useCountdown } from "@/lib/auth/countdown";
import { useTexts } from "@/lib/i18n/use-texts";

type Props = { issuedAt: number | null; resending: boolean; disabled?: boolean; onPress: () => void };

/** Asks for another code, once the wait after the last one is over. */
export function ResendButton({ issuedAt, resending, disabled = false, onPress }: Props) {
  const { tx, dig } = useTexts();
  const left = useCountdown(issuedAt);
  const seconds = dig(Math.ceil(left / 1000));
  const enabled = left === 0 && !resending && !disabled;

  let title = tx("Code opnieuw versturen", "Resend code", "إعادة إرسال الرمز");
  if (resending) title = tx("Bezig...", "Sending...", "جارٍ الإرسال...");
  else if (left > 0) {
    title = tx(`Opnieuw versturen (${seconds}s)`, `Resend code (${seconds}s)`, `إعادة الإرسال (${seconds}ث)`);
  }
  return (
    <TextLink
      role="button"
      title={title}
      tone={enabled ? "primary" : "muted"}
      disabled={!enabled}
      // The countdown has to be read while the button rests.
      style={{ opacity: 1 }}
      onPress={onPress}
    />
  );
}
