/*
 * Puts the family tab together and holds what its sections share: the partner in use, one sync and
 * one QR dialog. The partner follows from the list and the user's choice, and then steers the
 * header's sync, the spouse advice, the picker and the partner's activity. Sections that need an
 * account, a co-parent or several partners are left out when these are lacking.
 */
import { router } from "expo-router";
import { useState } from "react";
import { HaidFamilyCard } from "@/components/haid/haid-family-card";
import { PartnerPicker } from "@/components/network/partner-picker";
import { QrDialog, type QrSubject } from "@/components/network/qr-dialog";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ListRow } from "@/components/ui/list-row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { useFamilyAdvice, useSpouseAdvice } from "@/lib/advice/use-family-advice";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import { partnerInUse } from "@/lib/network/partner-in-use";
import { useCoParents } from "@/lib/network/use-co-parents";
import { usePartnerList } from "@/lib/network/use-partners";
import { FamilyAdviceSection, SpouseAdviceSection } from "./advice-sections";
import { ChildrenList } from "./children-list";
import { FamilyHeader } from "./family-header";
import { OwnIdRow, SignInPrompt } from "./own-id-row";
import { AnalysisCard, ProfileSection } from "./own-profile";
import { ParentQuestion } from "./parent-question";
import { PartnerActivity } from "./partner-activity";
import { ComingDays, TodayForParents } from "./special-days";
import { Spouses } from "./spouses";
import { useFamilySync } from "./use-family-sync";

/** What the family asks of a parent today: the days that count, advice, the spouse and the children. */
export function FamilyPage() {
  const { tx } = useTexts();
  const { isAuthenticated } = useAuth();
  const { gender } = useAppState().state.parentProfile;
  // Without a list yet, partners is empty, so the sections that count them stay away instead of
  // failing.
  const { partners = [], reading } = usePartnerList();
  const coParents = useCoParents().data ?? [];
  // Only the user's own choice is kept, null until there is one. Who is in use is worked out again
  // on each render, so it follows a list that has changed.
  const [chosenId, setChosenId] = useState<number | null>(null);
  const partner = partnerInUse(partners, chosenId);
  const sync = useFamilySync(reading.isLoading);
  const familyAdvice = useFamilyAdvice();
  // With no partner in use the first of the list gives the id; an empty list leaves it undefined.
  const spouseAdvice = useSpouseAdvice({ spouseId: partner?.partnerId ?? partners[0]?.id, partner });
  // One dialog serves the user's own code and the children's: whoever opens it hands over the
  // subject to show.
  const qr = useDialog<QrSubject>();
  // Partners who haven't confirmed don't count: two confirmed ones give true, one confirmed and
  // one waiting give false.
  const dividesNights = gender !== "vrouw" && partners.filter(({ confirmed }) => confirmed).length > 1;

  // One button renews both kinds of advice; neither call waits for the other.
  function refreshAdvice() {
    familyAdvice.refresh();
    spouseAdvice.refresh();
  }

  return (
    <>
      <ScreenScroll>
        <FamilyHeader isSyncing={sync.isSyncing} onSync={() => sync.run(partner?.partnerId)} />
        {isAuthenticated ? <OwnIdRow onShowQr={qr.open} /> : <SignInPrompt />}
        <ParentQuestion />
        <TodayForParents />
        <AnalysisCard />
        <FamilyAdviceSection {...familyAdvice} />
        <ComingDays />
        <ProfileSection />
        <Button glyph="refresh" title={tx("Vernieuw", "Refresh", "تحديث")} onPress={refreshAdvice} />
        {isAuthenticated && <SpouseAdviceSection {...spouseAdvice} />}
        {coParents.length > 0 && <Spouses coParents={coParents} partners={partners} sync={sync} />}
        {isAuthenticated && dividesNights && <NightsEntry />}
        {isAuthenticated && <HaidFamilyCard />}
        {partners.length > 1 && (
          <PartnerPicker partners={partners} chosenId={partner?.partnerId ?? null} onChoose={setChosenId} />
        )}
        {partners.length > 0 && <PartnerActivity partner={partner} />}
        <ChildrenList coParents={coParents} onShowQr={qr.open} />
      </ScreenScroll>
      <QrDialog dialog={qr} />
    </>
  );
}

/**
 * The way to the /qasm screen. The page decides who sees it: someone signed in for whom
 * dividesNights holds.
 */
function NightsEntry() {
  const { tx } = useTexts();
  return (
    <Card style={{ paddingVertical: 4 }}>
      <ListRow
        glyph="balance"
        title={tx("Verdeling & loting (القَسْم والقرعة)", "Rotation & the draw (القَسْم والقرعة)", "القَسْم والقرعة")}
        hint={tx("Privé — alleen voor u zichtbaar", "Private — visible only to you", "خاص بك وحدك، لا تراه زوجاتك")}
        onPress={() => router.navigate("/qasm")}
      />
    </Card>
  );
}
