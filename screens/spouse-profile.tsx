import { useLocalSearchParams } from "expo-router";
import { AccessCards } from "@/components/network/access-cards";
import { FullProfile } from "@/components/network/full-profile";
import { PartnerPicker } from "@/components/network/partner-picker";
import { RestrictedProfile } from "@/components/network/restricted-profile";
import { Button } from "@/components/ui/button";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { NoAnswer } from "@/components/ui/with-answer";
import { useTexts } from "@/lib/i18n/use-texts";
import { goBackOr } from "@/lib/navigation/go-back";
import { isFullPartnerProfile } from "@/lib/network/profile-access";
import { useSpouseProfile } from "@/lib/network/use-spouse-profile";

export default function SpouseProfileScreen() {
  const { tx } = useTexts();
  const { partnerId } = useLocalSearchParams<{ partnerId?: string }>();
  const spouse = useSpouseProfile(Number(partnerId));
  const { readings, profile } = spouse;
  const name = profile?.name || tx("Partner", "Partner", "الشريك/ة");

  const isFull = isFullPartnerProfile(profile) && profile.parentProfile;
  const isRestricted = profile?.access === "restricted";
  const isUnknown = !isFull && readings.some(({ isSuccess }) => !isSuccess);
  return (
    <ScreenContainer>
      {isFull && <ScreenHeader title={tx(`Profiel van ${name}`, `${name}'s profile`, `ملف ${name}`)} />}
      {(isRestricted || isUnknown) && <ScreenHeader title="" />}
      <ScreenScroll>
        {spouse.partnerId !== undefined && (
          <PartnerPicker partners={spouse.partners} chosenId={spouse.partnerId} onChoose={spouse.choose} />
        )}
        <AccessCards spouse={spouse} name={name} />
        {isFull && <FullProfile profile={profile} name={name} />}
        {isRestricted && <RestrictedProfile spouse={spouse} reply={profile} name={name} />}
        {!isFull && !isRestricted && <NoAnswer of={readings} empty={<NoProfile />} />}
      </ScreenScroll>
    </ScreenContainer>
  );
}

function NoProfile() {
  const { t, tx } = useTexts();
  return (
    <EmptyNotice
      glyph="person-off"
      title={tx("Geen partnerprofiel gevonden", "No partner profile found", "لم يتم العثور على ملف الشريك/ة")}
      action={<Button title={t("auth.back")} onPress={() => goBackOr("/")} />}
    />
  );
}
