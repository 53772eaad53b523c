/*
 * Offers the two ways to link a spouse on one card. The code form and the message at the bottom
 * share the `linking` object from the caller, which carries the outcome. The invitation form is
 * independent of it: it has its own fields and shows its own result.
 */
import { useState } from "react";
import { SpouseVisibilityNotice } from "@/components/form/banners";
import { Card } from "@/components/ui/card";
import { Message } from "@/components/ui/message";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLinking } from "@/lib/network/use-link-partner";
import { useViewer } from "@/lib/profile/use-viewer";
import { InvitePartnerForm } from "./invite-partner-form";
import { PartnerCodeForm } from "./partner-code-form";

/** Asks a spouse to be linked: by their code, typed or scanned, or by an invitation to make an account. */
export function LinkPartnerCard({ linking }: { linking: PartnerLinking }) {
  const { t, tx } = useTexts();
  // The notice about what a spouse can see is left out just for a known man, so it also appears
  // while the gender is unknown.
  const { isKnownMan } = useViewer();
  // Opening the invitation adds it below the code form, which stays in place. Closing it removes
  // the form from the screen, and with it the name and address typed there.
  const [isInviting, setInviting] = useState(false);

  return (
    <Card>
      <Text size="heading">{t("network.link_partner")}</Text>
      <Hint>
        {tx(
          "Voer het ID van uw partner in of scan hun QR-code.",
          "Enter your partner's ID or scan their QR code.",
          "أدخل رقم هوية شريكك أو امسح رمز QR.",
        )}
      </Hint>
      {!isKnownMan && <SpouseVisibilityNotice />}
      <PartnerCodeForm linking={linking} placeholder={tx("Partner-ID", "Partner ID", "رقم هوية الشريك")} />
      <TextLink
        title={
          isInviting
            ? tx("Ik heb toch een ID", "I have an ID after all", "لديّ معرّف في الواقع")
            : tx("Partner heeft nog geen account?", "Partner doesn't have an account yet?", "الشريك ليس لديه حساب بعد؟")
        }
        onPress={() => setInviting(!isInviting)}
      />
      {isInviting && <InvitePartnerForm />}
      <Message kind={linking.outcome?.kind} text={linking.outcome?.text} />
    </Card>
  );
}
