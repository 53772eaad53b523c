/*
 * Draws the section with what the parent's profile holds: the own code, the linked spouse, a few
 * facts and a badge for father or mother. Everything but the code is read from the app state, and
 * nothing is changed here; the button leads to the profile form. Stored values are Dutch keys,
 * which the tables below turn into texts in three languages. Values that are missing get a text
 * saying so or leave their row out.
 */
import { router } from "expo-router";
import { View } from "react-native";
import { OwnIdBlock } from "@/components/network/own-id-block";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { InfoRow } from "@/components/ui/info-row";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { useDateWords } from "@/lib/calendar/use-date-words";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Used for the badge of the user and for the card of the spouse, so the two parents keep the same
 * colours wherever they appear in this section.
 */
const MOTHER = "#AD1457";
const FATHER = "#0277BD";

/**
 * The keys are the stored values and must stay as they are. Each tuple is spread into tx, so its
 * order has to be Dutch, English, Arabic.
 */
const MARITAL: Record<string, Texts> = {
  getrouwd: ["Getrouwd", "Married", "متزوج/ة"],
  gescheiden: ["Gescheiden", "Divorced", "مطلق/ة"],
  weduwe_weduwnaar: ["Weduwe/Weduwnaar", "Widowed", "أرمل/ة"],
  alleenstaand: ["Alleenstaand", "Single", "أعزب/عزباء"],
};

const METHODS: Record<string, Texts> = {
  montessori: ["Montessori", "Montessori", "Montessori"],
  positief_opvoeden: ["Positief opvoeden", "Positive parenting", "التربية الإيجابية"],
  westers_psychologie: ["Westerse psychologie", "Western psychology", "علم النفس الغربي"],
  quran_sunnah: ["Qur'aan en Soennah", "Qur'aan and Sunnah", "القرآن والسنة"],
};

/** What the parent has told about themselves, and the way to tell more. */
export function ProfileCard({ code }: { code: string | null }) {
  const { t } = useTexts();
  // An empty gender leaves the badge out. The title of the button goes by parentProfileCompleted
  // and not by which fields are filled.
  const { parentProfile: profile, parentProfileCompleted: isComplete } = useAppState().state;

  return (
    <ExpandableSection glyph="person" title={t("settings.profile_title")}>
      <OwnIdBlock code={code} />
      <LinkedParent />
      <Facts />
      {profile.gender !== "" && (
        <StatusBadge
          glyph="family-restroom"
          tone={profile.gender === "man" ? FATHER : MOTHER}
          title={profile.gender === "man" ? t("auth.father") : t("auth.mother")}
        />
      )}
      <Button
        kind="secondary"
        title={t(isComplete ? "settings.edit_profile" : "settings.profile_fill")}
        onPress={() => router.navigate("/onboarding/parent-profile")}
      />
    </ExpandableSection>
  );
}

/** The spouse whom the profile names. */
function LinkedParent() {
  const { tx } = useTexts();
  const { gender, partnerName, partnerId } = useAppState().state.parentProfile;
  // Both a name and a known gender are needed, for the label is derived from the user's own gender
  // and there would be nothing to go by.
  if (!partnerName || (gender !== "man" && gender !== "vrouw")) return null;
  // The card is about the other parent: if the user is a man, the spouse gets the mother's label
  // and colour.
  const isMother = gender === "man";
  const label = isMother
    ? tx("Gekoppelde moeder", "Connected Mother", "الأم المرتبطة")
    : tx("Gekoppelde vader", "Connected Father", "الأب المرتبط");
  const idLabel = isMother
    ? tx("ID moeder", "Mother ID", "رقم هوية الأم")
    : tx("ID vader", "Father ID", "رقم هوية الأب");
  return (
    <Card tone={isMother ? MOTHER : FATHER} style={{ gap: 2, paddingVertical: 12 }}>
      <Hint>{label}</Hint>
      <Text strong>{partnerName}</Text>
      {partnerId !== "" && (
        <Hint>
          {idLabel}: {partnerId}
        </Hint>
      )}
    </Card>
  );
}

/**
 * Turns the stored values into rows. An empty or unknown gender or marital status reads as not
 * filled in, whereas an empty previous method, or "geen", leaves out its row altogether. Any
 * previous method other than "quran_sunnah" is shown in the warning tone. A method that METHODS
 * doesn't list is shown just as it was stored; Object.hasOwn keeps a text such as "constructor"
 * from matching something inherited.
 */
function Facts() {
  const { t, tx } = useTexts();
  const { words } = useDateWords();
  const { parentProfile, parentProfileCompleted, reminderSettings } = useAppState().state;
  const { gender, maritalStatus, previousMethodology: method } = parentProfile;
  const { lastProfileUpdate } = reminderSettings;
  const genders: Record<string, string> = { man: t("settings.man"), vrouw: t("settings.woman") };
  // The type promises a tuple, but an empty status finds nothing and gives undefined, which is why
  // the row tests it before spreading.
  const marital = MARITAL[maritalStatus];

  return (
    <View>
      <InfoRow label={t("settings.profile_gender")} value={genders[gender] ?? t("settings.not_filled")} />
      <InfoRow label={t("auth.social_status")} value={marital ? tx(...marital) : t("settings.not_filled")} />
      {method && method !== "geen" && (
        <InfoRow
          label={tx("Vorige methode", "Previous method", "المنهج السابق")}
          value={Object.hasOwn(METHODS, method) ? tx(...METHODS[method]) : method}
          tone={method === "quran_sunnah" ? undefined : "warning"}
        />
      )}
      <InfoRow
        label={t("settings.profile_status")}
        value={t(parentProfileCompleted ? "settings.profile_complete" : "settings.profile_incomplete")}
      />
      <InfoRow
        label={t("settings.profile_last_updated")}
        value={
          words(lastProfileUpdate, { day: "numeric", month: "long", year: "numeric" }) ||
          t("settings.profile_not_filled")
        }
      />
    </View>
  );
}
