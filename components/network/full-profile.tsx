/*
 * Shows a partner's profile as up to three cards: their own details, their children and their
 * issues. profileRows turns the profile into rows for the first card, and the other two are left
 * out when their lists are empty. The gender in the profile, not that of the viewer, chooses
 * between "him" and "her" throughout. It only displays what it is given.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { InfoRow } from "@/components/ui/info-row";
import { ListRow } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { usePlainDate } from "@/lib/i18n/use-plain-date";
import { useTexts } from "@/lib/i18n/use-texts";
import { profileRows } from "@/lib/network/profile-rows";
import type { PartnerProfile } from "@/lib/network/types";

/** What a spouse told about themselves, and about the children as they see them. */
export function FullProfile({ profile, name }: { profile: PartnerProfile; name: string }) {
  // `dig` writes a number for the chosen language. It is used for issues that have neither a
  // description nor a title: the third in the list becomes "Issue 3", since the index counts from
  // zero.
  const { tx, language, dig } = useTexts();
  const plain = usePlainDate();
  // Any gender other than "man", a missing one included, gets the wording for a wife.
  const isHusband = profile.gender === "man";
  // Each row carries its own key. It is taken out before the rest is spread into InfoRow, because
  // React wants a key passed directly and not within a spread.
  const rows = profileRows(profile, language);
  // The default applies when `issues` is undefined, so the length check below has an array to
  // read.
  const { issues = [] } = profile;
  // Children without a name are dropped before the count. If two are listed and both are nameless,
  // the whole card stays away, title included.
  const children = (profile.children ?? []).filter((child) => child.name);

  // The notice about an unfilled profile depends on the rows alone. A profile without rows can
  // therefore show that notice and still have cards for children or issues below it.
  return (
    <>
      <Card>
        <ListRow
          glyph="person"
          title={name}
          hint={
            isHusband
              ? tx("Ingevuld door hem", "Filled by him", "ملأه هو")
              : tx("Ingevuld door haar", "Filled by her", "ملأته هي")
          }
        />
        {rows.length === 0 && <NothingFilled isHusband={isHusband} />}
        <View>
          {rows.map(({ key, ...row }) => (
            <InfoRow key={key} {...row} />
          ))}
        </View>
      </Card>
      {children.length > 0 && (
        <Card>
          <SectionTitle
            title={
              isHusband
                ? tx("Kinderen (volgens hem)", "Children (according to him)", "الأطفال (حسب ملفه)")
                : tx("Kinderen (volgens haar)", "Children (according to her)", "الأطفال (حسب ملفها)")
            }
          />
          {children.map((child) => (
            <Text key={child.id}>{child.birthDate ? `${child.name} (${plain(child.birthDate)})` : child.name}</Text>
          ))}
        </Card>
      )}
      {issues.length > 0 && (
        <Card>
          <SectionTitle
            title={
              isHusband
                ? tx("Problemen (volgens hem)", "Issues (according to him)", "المشاكل (حسب ملفه)")
                : tx("Problemen (volgens haar)", "Issues (according to her)", "المشاكل (حسب ملفها)")
            }
          />
          {issues.map(({ id, description, title, childName }, index) => (
            <View key={id}>
              <Text>{description || title || `${tx("Probleem", "Issue", "مشكلة")} ${dig(index + 1)}`}</Text>
              {childName && <Hint>{`${tx("Kind", "Child", "الطفل")}: ${childName}`}</Hint>}
            </View>
          ))}
        </Card>
      )}
    </>
  );
}

/**
 * `isHusband` is about the owner of the profile: when true, the text tells the reader that "he"
 * has yet to fill it in.
 */
function NothingFilled({ isHusband }: { isHusband: boolean }) {
  const { tx } = useTexts();
  return (
    <EmptyNotice
      glyph="edit-note"
      title={
        isHusband
          ? tx(
              "Uw partner heeft zijn profiel nog niet ingevuld",
              "Your partner hasn't filled his profile yet",
              "زوجك لم يملأ ملفه بعد",
            )
          : tx(
              "Uw partner heeft haar profiel nog niet ingevuld",
              "Your partner hasn't filled her profile yet",
              "زوجتك لم تملأ ملفها بعد",
            )
      }
    />
  );
}
