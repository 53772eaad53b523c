import type { ReactNode } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import type { GlyphName } from "@/components/ui/glyph";
import { IconButton } from "@/components/ui/icon-button";
import { IconTile } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Hint, Text } from "@/components/ui/text";
import { BANK_TRANSFER_DETAILS, BUNQ_URL, DONATE_URL } from "@/constants/build";
import { useTexts } from "@/lib/i18n/use-texts";
import { useRemoteConfig } from "@/lib/server/remote-config";
import { useCopy } from "@/lib/sharing/use-copy";
import { showAlert } from "@/platform/alert";
import { openLink } from "@/platform/links";

/** Ways to give sadaqah, all of them outside the app. */
export default function DonateScreen() {
  const { tx } = useTexts();
  return (
    <ScrollScreen title={tx("Doneren (Sadaqah)", "Give Sadaqah", "التبرّع / تصدّق")}>
      <CardPayment />
      <BankApp />
      <BankTransfer />
    </ScrollScreen>
  );
}

type WayProps = { glyph: GlyphName; title: string; children: ReactNode };

const Way = ({ glyph, title, children }: WayProps) => (
  <Card>
    <Row>
      <IconTile glyph={glyph} />
      <Text size="heading" style={{ flex: 1 }}>
        {title}
      </Text>
    </Row>
    {children}
  </Card>
);

const open = (url: string) => openLink(url).catch(() => {});

function CardPayment() {
  const { tx } = useTexts();
  const { donateUrl } = useRemoteConfig();

  function give() {
    const url = donateUrl || DONATE_URL;
    if (url) return open(url);
    showAlert(
      tx("Doneer (Sadaqah)", "Give Sadaqah", "تصدّق"),
      tx(
        "De doneermogelijkheid (Sadaqah) komt binnenkort, in shaa Allaah.",
        "The donation (Sadaqah) option will be available soon, in shaa Allaah.",
        "طريقةُ التصدّق ستتوفّر قريبًا إن شاء الله.",
      ),
    );
  }

  return (
    <Way glyph="credit-card" title={tx("Kaart / online betaling", "Card / online payment", "الدفع بالبطاقة / أونلاين")}>
      <Text tone="muted">
        {tx(
          "Doneer direct en veilig via onze betaalpagina.",
          "Donate directly and securely through our payment page.",
          "تصدّق مباشرةً وبأمان عبر صفحة الدفع الخاصّة بنا.",
        )}
      </Text>
      <Button title={tx("Doneer nu (Sadaqah)", "Give Sadaqah now", "تصدّق الآن")} onPress={give} />
    </Way>
  );
}

function BankApp() {
  const { tx } = useTexts();
  return (
    <Way
      glyph="account-balance-wallet"
      title={tx(
        "Doneren via bunq (Nederland & België)",
        "Donate via bunq (Netherlands & Belgium)",
        "التبرّع عبر bunq (هولندا وبلجيكا)",
      )}
    >
      <Button
        kind="secondary"
        title={`${tx("Open", "Open", "فتح")} ${new URL(BUNQ_URL).host}`}
        onPress={() => open(BUNQ_URL)}
      />
    </Way>
  );
}

function BankTransfer() {
  const { tx } = useTexts();
  const copy = useCopy();
  const { beneficiary, iban, swift } = BANK_TRANSFER_DETAILS;
  return (
    <Way glyph="account-balance" title={tx("Bankoverschrijving", "Bank transfer", "التحويل البنكي")}>
      <DetailRow label={tx("Begunstigde", "Beneficiary", "المستفيد")} value={beneficiary} />
      <DetailRow label="IBAN" value={iban} onCopy={() => copy(iban)} />
      <DetailRow label="SWIFT/BIC" value={swift} onCopy={() => copy(swift)} />
    </Way>
  );
}

function DetailRow({ label, value, onCopy }: { label: string; value: string; onCopy?: () => void }) {
  const { tx } = useTexts();
  return (
    <Row>
      <View style={{ flex: 1 }}>
        <Hint>{label}</Hint>
        <Text strong selectable style={{ writingDirection: "ltr" }}>
          {value}
        </Text>
      </View>
      {onCopy && (
        <IconButton label={`${tx("Kopiëren", "Copy", "نسخ")}: ${label}`} glyph="content-copy" onPress={onCopy} />
      )}
    </Row>
  );
}
