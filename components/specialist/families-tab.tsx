/*
 * Lists the families assigned to a specialist, one card each with parents, children, a few
 * observations and a button to write to a parent. A single query supplies everything; FamiliesTab
 * chooses between the list and NoAnswer, and FamilyCard hands each observation to ObservationLine.
 * Since any field can be absent, the parts fill gaps with a fallback text or leave the element
 * out.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card, useTint } from "@/components/ui/card";
import { IconTile, ListRow } from "@/components/ui/list-row";
import { EmptyNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useLive } from "@/lib/server/use-live";
import { openChat } from "@/lib/specialist/open-chat";

const GREEN = "#2E7D32";

/** Any field may be missing. */
type Family = {
  family?: { name?: string };
  parents?: { id?: number; name?: string; role?: string; lastActive?: string }[];
  children?: { name?: string; birthDate?: string; gender?: string }[];
  observations?: Observation[];
};
/**
 * The text may arrive under observation, content or notes; ObservationLine shows the first of them
 * that isn't empty.
 */
type Observation = {
  childName?: string;
  observation?: string;
  content?: string;
  notes?: string;
  createdAt?: string;
};

export function FamiliesTab() {
  const { tx, dig } = useTexts();
  const reading = trpc.specialist.familyAnalysis.useQuery(undefined, useLive());
  // Data is undefined while loading or after a failed first fetch, and becomes an empty list here.
  const families: Family[] = reading.data ?? [];
  if (families.length === 0) {
    const empty = (
      <EmptyNotice
        glyph="family-restroom"
        title={tx(
          "Er zijn nog geen gezinnen aan je toegewezen. Wanneer ouders je selecteren, verschijnen hun gegevens hier.",
          "No families assigned to you yet. When parents select you, their data will appear here.",
          "لم يتم تعيين عائلات لك بعد. عندما يختارك الآباء، ستظهر بياناتهم هنا.",
        )}
      />
    );
    // An empty list alone doesn't tell "no families" from "no data yet", so NoAnswer receives the
    // query along with the notice.
    return <NoAnswer of={reading} empty={empty} />;
  }
  const count = dig(families.length);
  return (
    <>
      <Text size="heading">
        {tx(`${count} gezin(nen) toegewezen`, `${count} family(ies) assigned`, `${count} عائلة(عائلات) معينة`)}
      </Text>
      {families.map((family, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a family has no number here
        <FamilyCard key={place} family={family} />
      ))}
    </>
  );
}

const Label = ({ title }: { title: string }) => (
  <Hint strong style={{ textTransform: "uppercase" }}>
    {title}
  </Hint>
);

/**
 * The defaults turn an absent list into an empty one, so a family without children is headed with
 * a count of 0. They apply to undefined only, not to null. Observations are cut to the first five
 * in the order received: of eight, the last three are not shown. Nothing is sorted here, so the
 * order has to come from the server.
 */
function FamilyCard({ family: { family, parents = [], children = [], observations = [] } }: { family: Family }) {
  const { t, tx, dig } = useTexts();
  const { words } = useDateWords();
  const born = tx("Geb.", "Born", "م.");
  // The message button writes to the first parent in the list only. With two parents the second
  // can't be reached from this card, and with none the button is left out.
  const [first] = parents;
  return (
    <Card>
      <Row>
        <IconTile glyph="home" tint={GREEN} />
        <Text size="heading" style={{ flex: 1 }}>
          {family?.name || tx("Gezin", "Family", "عائلة")}
        </Text>
      </Row>
      <Label title={tx("Ouders", "Parents", "الآباء")} />
      {parents.map(({ id, name, role, lastActive }) => (
        <ListRow
          key={id}
          glyph="person"
          title={`${name || "Ouder"} (${role || "parent"})`}
          value={lastActive && words(lastActive, { dateStyle: "short" })}
        />
      ))}
      <Label title={`${t("settings.children")} (${dig(children.length)})`} />
      {children.map(({ name, birthDate, gender }, place) => (
        <ListRow
          // biome-ignore lint/suspicious/noArrayIndexKey: newborn twins share a date and have no name yet
          key={place}
          glyph="child-care"
          tint="#FF9800"
          title={name || "—"}
          hint={`${birthDate ? `${born} ${words(birthDate, { dateStyle: "short" })}` : ""}${gender ? ` • ${gender}` : ""}`}
        />
      ))}
      {observations.length > 0 && (
        <Label title={tx("Recente observaties", "Recent observations", "الملاحظات الأخيرة")} />
      )}
      {observations.slice(0, 5).map((observation) => (
        <ObservationLine key={`${observation.createdAt} ${observation.observation}`} observation={observation} />
      ))}
      {first && (
        <Button
          glyph="chat"
          title={tx("Bericht sturen", "Send message", "إرسال رسالة")}
          onPress={() => openChat(first.id, first.name || "Ouder")}
        />
      )}
    </Card>
  );
}

/**
 * Falls through empty strings as well as missing fields: with observation "" and content "Slept
 * well", the line reads "Slept well". If all three are empty it shows a dash. The name and date
 * are left out when absent.
 */
function ObservationLine({ observation }: { observation: Observation }) {
  const { words } = useDateWords();
  const color = useTint(GREEN);
  const { childName, createdAt } = observation;
  return (
    <View style={[styles.observation, { borderColor: color }]}>
      {childName && (
        <Text size="small" strong tone="success">
          {childName}
        </Text>
      )}
      <Text numberOfLines={2}>{observation.observation || observation.content || observation.notes || "—"}</Text>
      {createdAt && <Hint>{words(createdAt, { dateStyle: "short" })}</Hint>}
    </View>
  );
}

/**
 * The start edge follows the writing direction, so the stripe is on the left in a left-to-right
 * layout and on the right in a right-to-left one.
 */
const styles = StyleSheet.create({ observation: { paddingHorizontal: 10, borderStartWidth: 3 } });
