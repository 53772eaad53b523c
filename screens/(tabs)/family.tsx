/*
 * Shows the family page once the app's state is loaded, the onboarding done and the parent's
 * profile completed. Until then a centred notice takes its place, and only a missing profile
 * brings a button that leads to where it is filled in.
 */
import { router } from "expo-router";
import { DateTimeHeader } from "@/components/calendar/date-time-header";
import { FamilyPage } from "@/components/family/family-page";
import { Button } from "@/components/ui/button";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { useAppState } from "@/lib/app-state/app-provider";
import { isOnboardingDone } from "@/lib/app-state/completeness";
import { useAuth } from "@/lib/auth/auth-provider";
import { useTexts } from "@/lib/i18n/use-texts";

export default function FamilyScreen() {
  const { loading, state } = useAppState();
  const { user } = useAuth();
  // An unfinished onboarding shows the loading notice, not the prompt. The prompt needs the first
  // two conditions met: loaded, onboarding done, parentProfileCompleted false.
  if (loading || !isOnboardingDone(state) || !state.parentProfileCompleted) {
    return (
      <ScreenContainer className="justify-center">
        {loading || !isOnboardingDone(state) ? <LoadingNotice /> : <ProfilePrompt />}
      </ScreenContainer>
    );
  }
  return (
    <ScreenContainer>
      <DateTimeHeader />
      {/* What one account was told is no business of the next one. */}
      <FamilyPage key={user?.id} />
    </ScreenContainer>
  );
}

function ProfilePrompt() {
  const { t, tx } = useTexts();
  return (
    <EmptyNotice
      glyph="assignment-ind"
      title={t("weekly.fill_profile")}
      hint={tx("Nodig voor adviezen op maat.", "Required for personalized advice.", "مطلوب للنصائح المخصصة.")}
      action={
        <Button
          title={tx("Invullen", "Fill in", "أكمل")}
          onPress={() => router.navigate("/onboarding/parent-profile")}
        />
      }
    />
  );
}
