/*
 * Lets a husband link another wife by her code, and lets a signed-in user end a marriage or
 * withdraw a request. Ending a confirmed marriage goes in steps: the press syncs the record, the
 * outcome is drawn, `ask` puts the question about the children or a plain confirmation, and the
 * mutation follows only after that. A request that still waits goes straight to the same mutation.
 * On success the link leaves the cached list at once, and the other queries and the app state are
 * fetched anew.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { QuestionAbout } from "@/components/family/parent-question";
import { PartnerCodeForm } from "@/components/network/partner-code-form";
import { Button } from "@/components/ui/button";
import { Dialog } from "@/components/ui/dialog";
import { IconTile } from "@/components/ui/list-row";
import { Message } from "@/components/ui/message";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useStillInView } from "@/lib/async/use-in-view";
import { useBusy } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import { useNameAmong } from "@/lib/children/use-name-among";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { useMarriageNews } from "@/lib/network/marital-status";
import { useParentQuestions } from "@/lib/network/parent-questions";
import { partnerInUse } from "@/lib/network/partner-in-use";
import { usePartnerSync } from "@/lib/network/partner-sync";
import type { PartnerLink } from "@/lib/network/types";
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
  // Only confirmed wives count towards the maximum: with three confirmed and one request waiting,
  // the form still shows. An undefined list counts as empty.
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

/** Goes on about a spouse once the record says which children they have named the user a parent of meanwhile. */
function useSynced(goOn: (partner: PartnerLink) => void) {
  const partners = usePartners();
  const sync = usePartnerSync();
  const isStillInView = useStillInView();
  const { busy, run } = useBusy();
  const [partner, setPartner] = useState<PartnerLink>();
  // What follows is worked out from the record, so it waits until that was drawn.
  const [synced, setSynced] = useState<{ partner: PartnerLink }>();
  // Calls the `goOn` of the latest render, so it sees the record as it is after the sync. It also
  // keeps `goOn`, which is a new function at each render, out of the effect's dependencies.
  const goOnNow = useEffectEvent(goOn);
  useEffect(() => {
    if (synced) goOnNow(synced.partner);
  }, [synced]);
  return {
    /** One at a time: the id of whom it is about. */
    syncing: busy ? partner?.id : undefined,
    // Takes the whole link, not just its id, because `goOn` needs the name and the partnership as
    // well. `partner` is set before the wait, so that `syncing` can name the right button while
    // the sync runs.
    begin: (partner: PartnerLink) =>
      run(async () => {
        setPartner(partner);
        // The link is looked up again by id in the current list. If nothing is found there, `sync`
        // is called with undefined.
        await sync(partnerInUse(partners, partner.id)?.partnerId);
        // The link is wrapped in a new object each time. A second press for the same spouse
        // therefore still changes the state and runs the effect; with the bare link React could
        // see the same reference and skip it. The check after the wait keeps a dialog from opening
        // once the view is no longer in sight.
        if (isStillInView()) setSynced({ partner });
      }),
  };
}

/** A button for each marriage, to end it, and for each request that waits, to take it back. */
export function EndPartnerships() {
  const { t, tx } = useTexts();
  const { isAuthenticated } = useAuth();
  // `ask` is a hoisted function, so it can be handed over here although it reads constants
  // declared further down. It runs from an effect, when the render has already set them.
  const { begin, syncing } = useSynced(ask);
  const { state, rehydrateFromServer } = useAppState();
  const childName = useNameAmong(state.children);
  const confirm = useConfirm();
  const partners = usePartners() ?? [];
  const { lastQuestionAbout, answer, noteEnd, lostWithout } = useParentQuestions();
  const asking = useDialog<PartnerLink>();
  // Tells whether the question in the dialog has been answered. From then on the warning shows,
  // even if `lastQuestionAbout` still returns a question for this spouse.
  const [wasAsked, setAsked] = useState(false);
  useMarriageNews();
  const { links } = trpc.useUtils();
  // Used both for ending a marriage and for withdrawing a request; they differ only in what comes
  // before the call.
  const { mutate, isPending } = trpc.links.dissolvePartner.useMutation({
    onSuccess(_, { partnershipId }) {
      // Takes the button away without waiting for the refetch. If the list was never loaded,
      // `known` is undefined and the cache is left as it is.
      links.listPartners.setData(undefined, (known) => known?.filter((link) => link.partnershipId !== partnershipId));
      // What else shows them asks anew too, and the family's record names them.
      links.invalidate();
      rehydrateFromServer();
    },
    // The cached list changes only on success, so there is nothing to roll back here. A refusal
    // that `refusalText` has no words for gets the general text.
    onError: (error) =>
      showAlert(
        tx("Mislukt", "Failed", "فشلت العملية"),
        refusalText(error) ??
          tx("Kon de verbintenis niet verbreken.", "Could not end the partnership.", "تعذّر إنهاء هذه الشراكة."),
      ),
  });

  // An empty name counts as missing too, hence `||`. The button then reads, for example, "End
  // partnership with wife".
  const nameOf = ({ name, gender }: PartnerLink) =>
    name || (gender === "man" ? tx("man", "husband", "الزوج") : tx("vrouw", "wife", "الزوجة"));
  // Gives a list so that it can be spread into the message: when no child is lost it is empty, and
  // no blank paragraph is left behind. Two lost children give "Ali and Sara" in English.
  function lossOf(partner: PartnerLink) {
    const lost = lostWithout(partner.id).map(childName);
    if (lost.length === 0) return [];
    const names = lost.join(tx(" en ", " and ", " و"));
    return [
      tx(
        `Daarna kunt u ${names} niet meer volgen en is er via de app geen contact meer, tenzij ${nameOf(partner)} u eerst als ouder aanwijst.`,
        `Afterwards you can no longer follow ${names} or be reached by them, unless ${nameOf(partner)} names you as a parent first.`,
        `بعد ذلك تنقطع المتابعة والمراسلة بينك وبين ${names}، ما لم يُسجَّل اسمك أولًا ضمن الوالدين لدى ${nameOf(partner)}.`,
      ),
    ];
  }
  // Shared by the plain confirmation and the dialog. The dialog has it worked out at each render,
  // so the paragraph on lost children follows what `lostWithout` gives after an answer.
  const warningFor = (partner: PartnerLink) => ({
    title: tx("Verbintenis verbreken?", "End partnership?", "هل تريد إنهاء هذه الشراكة؟"),
    message: [
      tx(
        `Dit beëindigt de verbintenis met ${nameOf(partner)}. Deze persoon verliest toegang tot uw profiel en dit kan niet eenvoudig ongedaan worden gemaakt.`,
        `This ends the partnership with ${nameOf(partner)}. They will lose access to your profile, and this cannot be easily undone.`,
        `سينهي هذا الشراكة مع ${nameOf(partner)}. سيفقد هذا الشخص إمكانية الاطلاع على ملفك، ولا يمكن التراجع عن ذلك بسهولة.`,
      ),
      ...lossOf(partner),
    ].join("\n\n"),
    action: tx("Verbreken", "End it", "إنهاء"),
  });

  /** Whose the children are, where that is to be said, and whether it is meant. */
  async function ask(partner: PartnerLink) {
    if (lastQuestionAbout(partner)) {
      // Without this, an answer given about an earlier spouse would make the dialog skip the
      // question about this one.
      setAsked(false);
      asking.open(partner);
    } else if (await confirm({ ...warningFor(partner), destructive: true })) end(partner);
  }
  // Both ways of confirming come together here. `noteEnd` is passed with this one call and not
  // with the hook, so withdrawing a request doesn't trigger it. TanStack Query runs it after the
  // hook's own `onSuccess`, and only while the component is mounted.
  function end(partner: PartnerLink) {
    asking.close();
    mutate({ partnershipId: partner.partnershipId }, { onSuccess: () => noteEnd(partner) });
  }

  // Stands below all hooks, since React needs them called in the same order at each render, signed
  // in or not.
  if (!isAuthenticated) return null;
  const { visible, subject: ending } = asking;
  const warning = ending && warningFor(ending);
  // While this is set, the question takes the place of the warning and the button that ends the
  // marriage stays disabled. It is undefined when nothing is to be asked or the answer has been
  // given.
  const question = ending && !wasAsked ? lastQuestionAbout(ending) : undefined;
  return (
    <>
      {partners.map((partner) => (
        <Button
          key={partner.partnershipId}
          kind={partner.confirmed ? "danger" : "secondary"}
          disabled={isPending || syncing !== undefined}
          busy={syncing === partner.id}
          title={
            partner.confirmed
              ? tx(
                  `Verbintenis met ${nameOf(partner)} verbreken`,
                  `End partnership with ${nameOf(partner)}`,
                  `إنهاء الشراكة مع ${nameOf(partner)}`,
                )
              : tx(
                  `Koppelverzoek met ${nameOf(partner)} intrekken`,
                  `Withdraw the link request with ${nameOf(partner)}`,
                  `سحب طلب الربط مع ${nameOf(partner)}`,
                )
          }
          onPress={() => (partner.confirmed ? begin(partner) : mutate({ partnershipId: partner.partnershipId }))}
        />
      ))}
      {ending && warning && (
        <Dialog
          visible={visible}
          onClose={asking.close}
          title={warning.title}
          actions={
            <>
              <Button kind="secondary" title={t("settings.cancel")} onPress={asking.close} />
              <Button
                kind="danger"
                title={warning.action}
                disabled={question !== undefined}
                onPress={() => end(ending)}
              />
            </>
          }
        >
          {/* One thing at a time: below the warning, a small phone would hide the button that the question waits for. */}
          {question ? (
            <QuestionAbout
              question={question}
              onAnswer={async (...said) => {
                // Must be awaited first: if it fails, `wasAsked` stays false and the question
                // remains on the screen.
                await answer(...said);
                setAsked(true);
              }}
            />
          ) : (
            <Text>{warning.message}</Text>
          )}
        </Dialog>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { padding: 16, gap: 12, borderWidth: 1.5, borderStyle: "dashed", borderRadius: 20 },
});
