/*
 * Lets a parent show an own ID, as text or QR code, and link children. Two reads run side by side,
 * one for the parent's code and one for the linked children, and each part of the page appears
 * when its own data is there. The form for linking a child depends on neither. Both the ID card
 * and the children's list open the same QR dialog by passing it a subject.
 */
import { LinkChildForm } from "@/components/network/link-child-form";
import { LinkedChildren } from "@/components/network/linked-children";
import { CodeFrame } from "@/components/network/own-code-card";
import { QrDialog, type QrSubject } from "@/components/network/qr-dialog";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { DatePicker } from "@/components/ui/date-picker";
import { PageTitle } from "@/components/ui/page-title";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import { NoAnswer } from "@/components/ui/with-answer";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { inAllLanguages } from "@/lib/i18n/bidi";
import { goBackOr } from "@/lib/navigation/go-back";
import { BIRTH_DATES, type OwnCode, useOwnCode } from "@/lib/network/use-own-code";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";

/** The codes of a parent and the children. Its words stand in all languages at once: both parents look at it. */
export default function IdManagementScreen() {
  const own = useOwnCode();
  // The query takes no input, hence undefined in first place; the options from useLive have to
  // come second.
  const children = trpc.links.myLinkedChildren.useQuery(undefined, useLive());
  // One dialog for the whole screen. Whoever calls open supplies the title and value to show, so
  // the parts below need only the callback.
  const qr = useDialog<QrSubject>();
  // The ID card waits until the read has data. Without that check a parent who already has a code
  // would briefly see the form for generating one, because a code not yet loaded looks the same as
  // none. After that, an empty or null code leads to the form. The dialog stands outside the
  // scrolling part, next to it.
  return (
    <ScreenContainer>
      <ScreenScroll>
        <Row fromLeft>
          <TextLink title="← Terug / Back / رجوع" onPress={() => goBackOr("/")} />
        </Row>
        <PageTitle title="Mijn ID & Koppelingen" hint="My ID & Links / معرّفي والروابط" />
        <NoAnswer of={[own.reading, children]} />
        {own.reading.data !== undefined && (
          <Card>
            <Text size="heading" role="heading">
              {"Mijn ID / My ID / معرّفي"}
            </Text>
            {own.code ? <OwnId code={own.code} onShowQr={qr.open} /> : <OwnIdForm own={own} />}
          </Card>
        )}
        <LinkChildForm />
        {children.data && <LinkedChildren family={children.data} onShowQr={qr.open} />}
      </ScreenScroll>
      <QrDialog
        dialog={qr}
        hint={inAllLanguages(
          "Laat de andere ouder deze QR-code scannen",
          "Let the other parent scan this QR code",
          "اجعل الوالد الآخر يمسح رمز QR هذا",
        )}
        closeTitle="Sluiten / Close / إغلاق"
      />
    </ScreenContainer>
  );
}

/**
 * The QR code carries exactly the code shown in the frame, so scanning and typing it over give the
 * same value.
 */
function OwnId({ code, onShowQr }: { code: string; onShowQr: (subject: QrSubject) => void }) {
  return (
    <>
      <CodeFrame code={code} />
      <Button
        title="QR-code tonen / Show QR"
        glyph="qr-code"
        onPress={() => onShowQr({ title: "Mijn ID / My ID", value: code })}
      />
      <Hint align="center">
        {inAllLanguages(
          "Deel dit ID of de QR-code met de andere ouder",
          "Share this ID or QR code with the other parent",
          "شارك هذا المعرّف أو رمز QR مع الوالد الآخر",
        )}
      </Hint>
    </>
  );
}

/**
 * Passed along with each press of the button, so generate has the words at hand for a missing
 * birth date. The message puts one language on each line.
 */
const MISSING = {
  title: "Verplicht / Required / مطلوب",
  message: "Kies uw geboortedatum\nSelect your birth date\nاختر تاريخ ميلادك",
};

/**
 * Holds no state: the chosen date lives in own, the same object the screen reads the code from.
 * BIRTH_DATES is spread last, so its settings win over a prop of the same name above it.
 */
const OwnIdForm = ({ own }: { own: OwnCode }) => (
  <>
    <Text>
      {
        "Voer je geboortedatum in om je unieke ID te genereren:\nEnter your birth date to generate your unique ID:\nأدخل تاريخ ميلادك لإنشاء معرّفك الفريد:"
      }
    </Text>
    <DatePicker
      value={own.birthDate}
      onChange={own.setBirthDate}
      placeholder="Kies uw geboortedatum / Select your birth date / اختر تاريخ ميلادك"
      {...BIRTH_DATES}
    />
    <Button title="ID Genereren / Generate ID / إنشاء المعرّف" busy={own.busy} onPress={() => own.generate(MISSING)} />
  </>
);
