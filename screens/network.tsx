/*
 * Puts the cards for the user's own code, the children's codes and the sync settings on one
 * scrolling screen. The children come from the shared app state, while the own code has a hook of
 * its own. Both code cards hand what they want shown as a QR code to a single dialog, which is
 * drawn once beside the scrolling part.
 */
import { ChildCodesCard } from "@/components/network/child-codes-card";
import { OwnCodeCard } from "@/components/network/own-code-card";
import { QrDialog, type QrSubject } from "@/components/network/qr-dialog";
import { SyncSettingsCard } from "@/components/network/sync-settings-card";
import { Message } from "@/components/ui/message";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useAppState } from "@/lib/app-state/app-provider";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { useOwnCode } from "@/lib/network/use-own-code";

export default function NetworkSettingsScreen() {
  const { tx } = useTexts();
  const { state } = useAppState();
  const own = useOwnCode();
  // One dialog serves both cards: open receives the subject from whichever card was tapped. A card
  // that shows a code therefore needs only this function and no dialog of its own.
  const qr = useDialog<QrSubject>();

  return (
    <ScreenContainer>
      <ScreenHeader
        title={tx("Netwerk Instellingen", "Network Settings", "إعدادات الشبكة")}
        subtitle={tx(
          "Beheer uw unieke code en codes van kinderen",
          "Manage your unique code and children's codes",
          "إدارة الرمز المميز ورموز الأبناء",
        )}
      />
      <ScreenScroll>
        <OwnCodeCard
          own={own}
          onShowQr={qr.open}
          canSignIn
          signedOut={tx(
            "Log in om uw unieke code te genereren en te koppelen met uw partner",
            "Sign in to generate your unique code and link with your partner",
            "سجّل الدخول لإنشاء رمزك المميز وربط حسابك بشريكك",
          )}
        />
        <ChildCodesCard family={state.children} onShowQr={qr.open} />
        <SyncSettingsCard />
        <Message
          kind="info"
          text={tx(
            'Om personen aan uw netwerk toe te voegen of een partner te koppelen, gebruik het tabblad "Mijn Netwerk" in het hoofdmenu',
            'To add people to your network or link a partner, use the "My Network" tab in the main menu',
            'لإضافة أشخاص إلى شبكتك أو ربط الشريك، استخدم تبويب "شبكتي" في القائمة الرئيسية',
          )}
        />
      </ScreenScroll>
      <QrDialog dialog={qr} />
    </ScreenContainer>
  );
}
