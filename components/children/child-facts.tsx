/*
 * Shows what is known of a child in one of two forms, chosen by the child's profileCompleted flag:
 * a card with picture, name and rows, or a smaller card with the code and one sentence. Both work
 * out age and place in the programme from the birth date through the same hooks, and leave out the
 * parts for which there is nothing to show.
 */
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { CodeText } from "@/components/ui/code-text";
import { InfoRow } from "@/components/ui/info-row";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import type { Child } from "@/lib/app-state/types";
import { yearKeyText } from "@/lib/children/age";
import { childDisplayName } from "@/lib/children/child";
import { useCalendarAge, useProgrammePlace } from "@/lib/children/use-age";
import { usePlainDate } from "@/lib/i18n/use-plain-date";
import { useTexts } from "@/lib/i18n/use-texts";
import { ChildPicture } from "./child-picture";

/** What is known of a child: a card once all of it is, before that a line. */
export function ChildFacts({ child }: { child: Child }) {
  return child.profileCompleted ? <FullFacts child={child} /> : <FirstFacts child={child} />;
}

function FullFacts({ child }: { child: Child }) {
  const plain = usePlainDate();
  const { tx, dig, language } = useTexts();
  const { birthDate, publicId, gender } = child;
  // The age hook runs even for an empty birth date, because hooks can't be called conditionally;
  // the rows below are what the check for "" holds back.
  const { years, months } = useCalendarAge(birthDate);
  // May be missing, and then the row is left out. Its yearKey is Dutch text: "Jaar 8" with week 17
  // reads "Jaar 8 — Week 17" in Dutch, while in Arabic the word is cut off and 8 remains.
  const place = useProgrammePlace(birthDate);
  // Keyed by the stored values, which are Dutch in whatever language is shown; an empty gender
  // skips the lookup and reads as unknown.
  const genders = { jongen: tx("Jongen", "Boy", "ذكر"), meisje: tx("Meisje", "Girl", "أنثى") };

  return (
    <Card>
      <Row>
        <ChildPicture gender={gender} />
        <Words style={{ flex: 1 }}>
          <Text size="heading">{childDisplayName(child.name, language)}</Text>
          <Text tone="muted">{gender ? genders[gender] : tx("Onbekend", "Unknown", "غير محدد")}</Text>
        </Words>
      </Row>
      <View>
        {birthDate !== "" && (
          <InfoRow label={tx("Geboortedatum", "Date of birth", "تاريخ الميلاد")} value={plain(dig(birthDate))} />
        )}
        {birthDate !== "" && (
          <InfoRow
            label={tx("Leeftijd", "Age", "العمر")}
            value={dig(
              tx(
                `${years} jaar, ${months} maanden`,
                `${years} years, ${months} months`,
                `${years} سنة، ${months} أشهر`,
              ),
            )}
          />
        )}
        {place && (
          <InfoRow
            label={tx("Weekplan", "Week plan", "الخطة الأسبوعية")}
            value={dig(
              tx(
                `${place.yearKey} — Week ${place.week}`,
                `${yearKeyText(place.yearKey, "en")} — Week ${place.week}`,
                `${place.yearKey.replace("Jaar ", "")} — الأسبوع ${place.week}`,
              ),
            )}
          />
        )}
        {publicId && <PublicId title={tx("ID", "ID", "الهوية")} publicId={publicId} />}
      </View>
    </Card>
  );
}

function FirstFacts({ child: { birthDate, publicId } }: { child: Child }) {
  const { tx, dig } = useTexts();
  const place = useProgrammePlace(birthDate);
  const { years, months } = useCalendarAge(birthDate);
  // Either of the two is enough for a card; without both there would be an empty one.
  if (!publicId && !place) return null;
  return (
    <Card>
      {publicId && <PublicId title={tx("ID:", "ID:", "الهوية:")} publicId={publicId} />}
      {place && (
        <Text tone="muted">
          {dig(
            tx(
              `${years} jaar, ${months} maanden — programma: week ${place.week} van ${place.yearKey}`,
              `${years} years, ${months} months — programme: week ${place.week} of ${place.yearKey}`,
              `${years} سنة، ${months} أشهر — البرنامج: الأسبوع ${place.week} من ${place.yearKey}`,
            ),
          )}
        </Text>
      )}
    </Card>
  );
}

/**
 * The title grows to fill the line and pushes the code to the far side; a code too long for what
 * is left wraps below it.
 */
function PublicId({ title, publicId }: { title: string; publicId: string }) {
  return (
    <Row wrap gap={8} style={{ minHeight: 36 }}>
      <Hint style={{ flexGrow: 1 }}>{title}</Hint>
      <CodeText tone="primary">{publicId}</CodeText>
    </Row>
  );
}
