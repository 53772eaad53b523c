import { StyleSheet, View } from "react-native";
import { PartnerCodeForm } from "@/components/network/partner-code-form";
import { Button } from "@/components/ui/button";
import { IconTile } from "@/components/ui/list-row";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLinking } from "@/lib/network/use-link-partner";
import { usePartners } from "@/lib/network/use-partners";
import { useViewer } from "@/lib/profile/use-viewer";
import { refusalText } from "@/lib/server/refusal-text";
import { trpc } from "@/lib/server/trpc";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { showAlert } from "@/platform/alert";

const MOST_WIVES = 4;

/** For a husband who may marry once more: asks a wife to be linked, by her code. */
export function AddWife({ linking }: { linking: PartnerLinking }) {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { gender } = useViewer();
  const { accent } = useReadableColors();
  const wives = (usePartners() ?? []).filter(({ confirmed }) => confirmed);
  if (!isAuthenticated || gender !== "man" || wives.length >= MOST_WIVES) return null;

  return (
    <View style={[styles.frame, { borderColor: accent }]}>
      <Row>
        <IconTile glyph="person-add" />
        <Text size="heading" style={{ flex: 1 }}>
          {tx("Nog een echtgenote koppelen", "Link another wife", "أضف زوجة بالرقم المميّز")}
        </Text>
      </Row>
      <PartnerCodeForm linking={linking} placeholder={tx("Partner ID", "Partner ID", "الرقم المميّز")} />
      <Message centered kind={linking.outcome?.kind} text={linking.outcome?.text} />
    </View>
  );
}

/** A button for each marriage, to end it. */
export function EndPartnerships() {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { rehydrateFromServer } = useAppState();
  const confirm = useConfirm();
  const partners = usePartners() ?? [];
  const { links } = trpc.useUtils();
  const { mutate, isPending } = trpc.links.dissolvePartner.useMutation({
    onSuccess() {
      // What else shows them asks anew too, and the family's record names them.
      links.invalidate();
      rehydrateFromServer();
    },
    onError: (error) =>
      showAlert(
        tx("Mislukt", "Failed", "فشلت العملية"),
        refusalText(error) ??
          tx("Kon de verbintenis niet verbreken.", "Could not end the partnership.", "تعذّر إنهاء هذه الشراكة."),
      ),
  });

  async function end(partnershipId: number, name: string) {
    const isSure = await confirm({
      title: tx("Verbintenis verbreken?", "End partnership?", "هل تريد إنهاء هذه الشراكة؟"),
      message: tx(
        `Dit beëindigt de verbintenis met ${name}. Deze persoon verliest toegang tot uw profiel en dit kan niet eenvoudig ongedaan worden gemaakt.`,
        `This ends the partnership with ${name}. They will lose access to your profile, and this cannot be easily undone.`,
        `سينهي هذا الشراكة مع ${name}. سيفقد هذا الشخص إمكانية الاطلاع على ملفك، ولا يمكن التراجع عن ذلك بسهولة.`,
      ),
      action: tx("Verbreken", "End it", "إنهاء"),
      destructive: true,
    });
    if (isSure) mutate({ partnershipId });
  }

  if (!isAuthenticated) return null;
  return partners
    .filter(({ confirmed }) => confirmed)
    .map(({ partnershipId, name, gender }) => {
      const shownName = name || (gender === "man" ? tx("man", "husband", "الزوج") : tx("vrouw", "wife", "الزوجة"));
      return (
        <Button
          key={partnershipId}
          kind="danger"
          disabled={isPending}
          title={tx(
            `Verbintenis met ${shownName} verbreken`,
            `End partnership with ${shownName}`,
            `إنهاء الشراكة مع ${shownName}`,
          )}
          onPress={() => end(partnershipId, shownName)}
        />
      );
    });
}

const styles = StyleSheet.create({
  frame: { padding: 16, gap: 12, borderWidth: 1.5, borderStyle: "dashed", borderRadius: 20 },
});
