/*
 * Shows the supervisor's own profile, with a switch for being available above a card of details.
 * One live query feeds both parts. The switch writes its change into that query's cached answer
 * before the server has replied and takes it back on refusal, so the screen follows from the cache
 * and there is no separate local state.
 */
import { Card } from "@/components/ui/card";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { leftToRight } from "@/lib/i18n/bidi";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { useOptimisticChange } from "@/lib/server/use-optimistic-change";
import { giveHaptic } from "@/platform/haptics";

/** What families see of the supervisor, and whether they see them at all. */
export function ProfileTab() {
  const { tx } = useTexts();
  const reading = trpc.specialist.getProfile.useQuery(undefined, useLive());
  const profile = reading.data;
  // Undefined means that there is no answer yet, whereas null is an answer: this account has no
  // profile. Testing with `!profile` would mix them up and hide the text about contacting the
  // administrator.
  if (profile === undefined) return <NoAnswer of={reading} />;
  return (
    <>
      <SectionTitle capitals title={tx("Beschikbaarheid", "Availability", "التوفر")} />
      <Availability isAvailable={profile?.isAvailable ?? true} />
      <SectionTitle capitals title={tx("Profiel informatie", "Profile information", "معلومات الملف")} />
      <Card>
        {profile ? (
          <ProfileRows profile={profile} />
        ) : (
          <Text tone="muted">
            {tx(
              "Je profiel is nog niet ingesteld. Neem contact op met de beheerder.",
              "Your profile is not set up yet. Contact the administrator.",
              "لم يتم إعداد ملفك بعد. تواصل مع المسؤول.",
            )}
          </Text>
        )}
      </Card>
    </>
  );
}

/**
 * Holds no state of its own: what it shows comes in as a prop from the cached profile, which the
 * optimistic change updates.
 */
function Availability({ isAvailable }: { isAvailable: boolean }) {
  const { tx } = useTexts();
  const change = useOptimisticChange(trpc.specialist.getProfile, undefined, {
    // The `profile &&` guard passes a missing profile through unchanged, so a tap never makes up a
    // profile with one field.
    apply: (profile, input: { isAvailable: boolean }) => profile && { ...profile, ...input },
    // Puts back this one field rather than a snapshot of the whole profile, so other fields that
    // changed in the meantime survive. Inverting is enough because a tap sends the opposite of
    // what stood there: sent false, back to true.
    revert: (profile, input) => profile && { ...profile, isAvailable: !input.isAvailable },
  });
  const { mutate } = trpc.specialist.updateProfile.useMutation(change);

  function toggleAvailability() {
    giveHaptic("medium");
    // Reads the prop of the latest render, so a second tap after the optimistic change asks for
    // the opposite again.
    mutate({ isAvailable: !isAvailable });
  }

  return (
    <Card
      role="switch"
      aria-checked={isAvailable}
      tone={isAvailable ? "success" : "error"}
      onPress={toggleAvailability}
    >
      <Row>
        <Glyph name={isAvailable ? "check-circle" : "cancel"} tone={isAvailable ? "success" : "error"} />
        <Text strong tone={isAvailable ? "success" : "error"}>
          {isAvailable ? tx("Beschikbaar", "Available", "متاح") : tx("Niet beschikbaar", "Not available", "غير متاح")}
        </Text>
      </Row>
    </Card>
  );
}

type Profile = {
  displayName?: string;
  city?: string;
  country?: string;
  phone?: string;
  maxFamilies?: number;
  rating?: number;
};

/**
 * A value can be undefined here; the row is still made and InfoRow receives it as it is.
 */
function ProfileRows({ profile }: { profile: Profile }) {
  const { tx, dig } = useTexts();
  // The glyph doubles as React key, so two rows can't share one. A maxFamilies that is missing or
  // 0 shows as 10. A rating of 4 becomes "4/5", while 0 or none gives no value, so an unrated
  // supervisor doesn't appear with the lowest mark.
  const rows: [GlyphName, Texts, string | undefined][] = [
    ["person", ["Naam", "Name", "الاسم"], profile.displayName],
    ["location-city", ["Stad", "City", "المدينة"], profile.city],
    ["public", ["Land", "Country", "البلد"], profile.country],
    ["phone", ["Telefoon", "Phone", "الهاتف"], profile.phone && leftToRight(profile.phone)],
    ["people", ["Max gezinnen", "Max families", "الحد الأقصى"], dig(profile.maxFamilies || 10)],
    ["star", ["Beoordeling", "Rating", "التقييم"], profile.rating ? dig(`${profile.rating}/5`) : undefined],
  ];
  return rows.map(([glyph, label, value]) => <InfoRow key={glyph} glyph={glyph} label={tx(...label)} value={value} />);
}
